import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Two stonecutters were digging the well in the rock: one above, the other below, with the rope between them growing longer and longer. "Is there water?" the man above called one day. "There is," answered a voice from the bottom. He pulled up a full bucket. And then he saw his mate coming over the bridge with a loaf under his arm. He had overslept. They say that since then the rope above the well pulls taut by itself whenever someone leans over.',
  historyBg:
    'Ovech stands on a sheer plateau above Provadia and is reached by a bridge over a ravine. The well was cut dozens of meters down into the rock, so that the fortress would have water in a siege.',
  funFactBg:
    "The plateau looks like a ship of stone run aground above the town. It's perhaps the only ship with a well on board.",
  folkTaleBg:
    'Krali Marko let the bucket down into the well, and the talasam caught it from below. "Let go!" "You let go!" They tugged from morning to evening, until the rope was as thin as a hair. "Listen," said Marko, growing tired, "come up and drink with me, it\'s no pleasure on my own." There was silence in the well. The bucket came up full, and in it floated a little clay bowl. Someone down there, they say in Provadia, had been waiting a hundred years to be asked.',
  beliefsBg:
    'At noon you don\'t look into the well: you see your face, and sometimes it blinks at the wrong moment. When someone drops a pebble, the old people count. If water is heard before ten, they say: "The master is at home."',
};
