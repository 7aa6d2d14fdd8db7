import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'A snake bit Eurydice in the grass, and the song of Orpheus broke off. He took his lyre and went down after her, to where the river roars and nothing living returns. He played so that the shadows forgot to weep. "Take her," said Hades, "but don\'t look back." Above, it was already growing light. Three steps were left. And behind him Orpheus heard nothing. He turned around. She was there.',
  historyBg:
    'The river of Trigrad plunges forty-two meters underground and vanishes in the dark. The Thracians took such places for doors to the underworld. Today you reach the waterfall through a tunnel cut in the rock.',
  funFactBg:
    'The branches and trees the river carries into the cave have never come out on the other side. Dye poured into the water does, but only after more than an hour.',
  folkTaleBg:
    "Three years in a row the river ran dry at harvest time. The old men knew why: the lamia in the Throat curled up into a ball and blocked it until they threw her a lamb. In the fourth year a goatherd boy stuffed a lamb's skin with quicklime. The lamia swallowed it whole, caught fire inside and drank half the river to put it out. Then came a bang. They say it has roared down there ever since, but no longer from hunger.",
  beliefsBg:
    "Whoever throws a twig into the river doesn't wait for it on the other side: what the Throat takes it doesn't give back. Shepherds don't whistle with their backs to the entrance, and lovers climb the steps side by side, never one behind the other.",
};
