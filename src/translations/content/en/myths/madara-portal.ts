import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    "In the rock at Madara there is a place as smooth as a closed door. They say the dragons passed through it to sleep on the other side of time. A shepherd boy saw the stone bend like a curtain and pushed in his crook to keep it from closing. He took fright and pulled it out at once. The wood was rotten, and on the handle was his own name, carved by an old man's trembling knife.",
  historyBg:
    'Under the sheer cliffs there is a cave of the nymphs, a pagan shrine and traces of early churches. The Horseman was carved at the beginning of the 8th century and is under the protection of UNESCO.',
  funFactBg:
    'The inscriptions around the horseman are in Greek and tell of treaties, gifts and gold. The oldest mentions Khan Tervel.',
  folkTaleBg:
    'Under Madara a dragon guarded water such as could not be found on the whole plain. Khan Asparuh sent him three gifts: a saber, gold and an empty pitcher. The dragon returned the saber, because he had claws. He returned the gold, because he had more. He turned the pitcher over for a long time. "And what is this for?" "So that someone will be waiting for you," answered the envoy. Since then, they insist in Madara, the water comes down the rock by itself, and the dragon takes care that the pitchers below never stand empty.',
  beliefsBg:
    "At sunrise you stand with your palm on the rock and say nothing: whatever you dream that night has happened on the other side. The water in the cave is drunk without speaking, so that the nymphs don't hear your voice and want it.",
};
