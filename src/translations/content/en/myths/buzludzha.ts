import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    "Hadzhi Dimitar lay wounded on the peak, and above him stood a hala, waiting for his last breath, to drink it up like the wheat. But by day an eagle kept him in the shade and a wolf licked his wound, and at night samodivi sang to him. The hala began to listen. On the third morning there was no breath, yet the song went on. They say she drew back. There's a spot up there where the grass doesn't bend even in the strongest wind.",
  historyBg:
    'In 1868 the band of Hadzhi Dimitar fell near the peak. In 1891 the socialist party of Bulgaria was founded here, and the concrete memorial house opened in 1981.',
  funFactBg:
    'Buzludzha comes from the Turkish word for ice. Since 1942 the peak has been called Hadzhi Dimitar, but in the mountains new names climb slowly.',
  folkTaleBg:
    'A shepherd was chasing a lost ewe and walked into a cloud. It was dry and quiet inside, and in the middle of the mist sat a hala, crying: an eagle had dried up one of her throats. "How many have you left?" "Nine hundred and ninety-nine." "You\'ll manage," said the man, and gave her his handkerchief. That summer the hail gave his sheepfold a wide berth. Only the ewe, he swore, came back a little absent-minded and bleated at clouds to the end of her days.',
  beliefsBg:
    "On the peak you don't whistle into the wind, or the hala will think she is being called. For the fallen you leave a pebble, not a picked flower: enough has fallen young up there already.",
};
