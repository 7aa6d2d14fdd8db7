import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Once people did not know when to sow and when to bring down the flocks, for there was nobody to read the sky. A priest lay down on his back on the rock and stayed like that for a whole year. For every star that looked at him he hollowed out a little pit. On the last night a star rose that nobody knew, and it stopped right above him. In the morning the priest was gone. They say that one of the pits still matches nothing in our sky.',
  historyBg:
    "The plateau is dotted with round pits, channels and two larger basins. It's linked to the Bessi, the keepers of the sanctuary of Dionysus. Whether the pits are a map of the stars or sockets for wooden beams, nobody has proved.",
  funFactBg:
    'The name is explained in different ways: for some Belintash is "the white stone," for others "the stone of knowledge." A silver plaque was found nearby, and many recognize the god Sabazius on it.',
  folkTaleBg:
    'When the flood covered the Rhodopes, only this rock stood out of the water, no bigger than a doorstep. Noah threw a rope and tied the ark to an iron ring. The animals came off two by two, and last of all a she-dragon nobody remembered getting on. "Where were you traveling?" asked Noah. "Underneath," she said. "I was keeping you from sinking." That\'s why, say the old people, she-dragons are never chased off Belintash.',
  beliefsBg:
    "Whoever lies down here to watch the stars doesn't count them aloud: one mistake, and they'll be starting over until dawn. The water in the pits heals, say the old people, if you take it in your hand and not in a vessel.",
};
