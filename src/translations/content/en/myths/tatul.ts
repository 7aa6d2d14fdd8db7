import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'The maenads tore Orpheus apart. The Thracians gathered what was left of him and carried it to the highest rock, so that he need not go down to the shadows again. They carved him a bed under the stars. Hades waited, for everyone comes down. This one did not. Once, they say, the lord of the dead climbed up himself and stopped by the bed of stone. It was empty. It was warm. And above the rock, too high to be seen, a bird was singing.',
  historyBg:
    'The Thracians turned the hill into a sanctuary: at the very top they carved a tomb, below it niches and steps, and later they enclosed it with a wall of huge blocks. Who lay there is written nowhere.',
  funFactBg:
    'The dead usually lie under the ground. The man of Tatul stayed on the summit, closer to the sun than all the living around.',
  folkTaleBg:
    'A shepherd boy spent the night in the stone bed, because it was just his size. In his sleep someone with long fingers set his hands right on the whistle: "Here you breathe. Here you wait." In the morning he began to play, and the goats lay down. He was frightened and hid the whistle in a niche. Only his grandchildren found it. It was like any other, they swore, except that around the holes the wood was worn by fingers twice as long as a man\'s.',
  beliefsBg:
    "You don't lie down in the tomb, not even for fun: whoever turns out to be the right size begins to sing in their sleep. On the eve of Midsummer people climb up in silence and wait for the sun. The first to speak tells stories for a whole year.",
};
