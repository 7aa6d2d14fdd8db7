import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    "A giant and a giantess loved each other so much that the snow melted under their steps. Evil powers raised a ridge of stone between them, right up to the clouds. He beat it with his fists on this side; she wept on the other. Seven nights, seven lakes. On the eighth morning the blows stopped. The giantess held her breath to hear whether they would begin again. That's why the water up there is so still to this day.",
  historyBg:
    'The lakes were hollowed out by a glacier and are joined by streams. From top to bottom they are the Tear, the Eye, the Kidney, the Twin, the Trefoil, the Fish Lake and the Lower Lake.',
  funFactBg: 'The Eye is more than thirty-seven meters deep. No other cirque lake in Bulgaria is as deep.',
  folkTaleBg:
    'A shepherd dropped his whistle into the Eye. In autumn he found it on the shore of the Kidney, dry, and it knew one song more. The next year he let go of a comb. It came back with a long green hair. The third year he wrote on a little board: "Who are you?" He waited until the first snow. One night the lake froze all at once. They say that on the underside of the ice a fingernail had written: "The one who returns your things. Give me back my hair."',
  beliefsBg:
    'No stones are thrown and no hands washed in the Tear: there sorrow is still pure. Whoever goes around the seven lakes without an unkind word comes down from the mountain lighter. Shepherds claim that so far only one donkey has managed it.',
};
