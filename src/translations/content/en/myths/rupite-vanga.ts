import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Under Kozhuh hill sleeps a lamia, and her breath comes out of the ground as steam. Once she demanded a singer every year, because the fire inside her was a torment and only a song could ease it. In the end a blind old woman came. "I don\'t sing," she said, "but I can listen." The lamia talked all night, and when she had talked her fill, she fell asleep. Since then, they say, people don\'t come to Rupite for a miracle, but to be heard.',
  historyBg:
    'Kozhuh is what is left of a volcano that died long ago, and the water beside it is as hot as 75 °C. At its foot lies the ancient city of Heraclea Sintica, and in the 20th century the seer Vanga received people here.',
  funFactBg:
    'Whoever went to see Vanga brought a lump of sugar that had lain under their pillow. She took it in her hand and began to speak.',
  folkTaleBg:
    'Vanga used to say there was a city under Rupite. Its people were tall, their clothes shone, and winged beasts guarded the gate. One October day the hill opened, and the fire caught them in the middle of a word. Later archaeologists really did dig up streets, shops and clay masks with open mouths beside the hill. The local people were not surprised. "Is the steam warm?" they ask. "Well, there you are, they\'re still breathing."',
  beliefsBg:
    "A sore spot is bathed three times in warm water, and then you give thanks aloud. Grass by the spring isn't picked, and a pebble from here is only borrowed: whoever returns it gives back their worries too.",
};
