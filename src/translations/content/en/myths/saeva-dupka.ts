import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Two brothers hid in the cave from their pursuers and blew out the candle. Outside, straw was set alight, and the smoke came in after them. They felt their way along. Somewhere ahead a staff was tapping: once for straight on, twice for a turn. They came out alive the next day, when the pursuers had gone. "A good thing you thought of the staff," said the younger. "What staff?" asked the elder. "You were tapping in front of me."',
  historyBg:
    'The cave near Brestnitsa is only about two hundred meters long, but its five halls hold more stalactites than much longer ones. The coins found here suggest that people were already hiding in it in Roman times.',
  funFactBg:
    'The sound in the halls is so fine that concerts have been sung underground. The audience wears coats, and one of the drips always claps at the wrong moment.',
  folkTaleBg:
    'In one of the halls the upper and the lower stone almost touch. There, they say, sits the Black Elder and asks every drop: "Are you in a hurry?" The drop is ashamed and falls to one side. Sly Peter decided to outwit him. He filled his cap with drops and poured them out all at once: "There, I\'ve finished it for you!" "Very good," said the old man. "Now just sit down until it sets." Peter sat for a while. Then he left and never boasted of it.',
  beliefsBg:
    "In the cave you don't hurry and you don't break off a stone: as much as you take, that much time will be missing from you later. A drop on the forehead is for health, on the neck for luck, and in the eye because you were gaping.",
};
