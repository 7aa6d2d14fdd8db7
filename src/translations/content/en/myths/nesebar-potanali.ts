import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'On still mornings fishermen see streets beneath their boats. They say the anchor of one of them caught on something. He pulled, and from below something pulled back. He dived and saw a gate with an iron ring, shiny as if it were touched every day. He knocked. Not out of courage, out of good manners. Nothing happened. But that same evening, three streets from the shore, his wife heard a voice under the floor: "Who is it?"',
  historyBg:
    'The sea has carried off whole quarters of the ancient city. Under water divers have found fortress walls, gates and towers. Old Nesebar has been on the UNESCO list since 1983.',
  funFactBg:
    'Tradition counts forty churches in the little town. Scholars have found fewer, but nobody has counted the ones under water.',
  folkTaleBg:
    'A gray sea lamia lay down before the harbor and would not let the ships pass. They threw her bread, they threw her barrels of wine, and she wanted more. Then the sexton lowered her the bell of the sunken church. The lamia swallowed it and from then on rang at every move. She could neither lie in wait nor hide. Out of shame she left for the deep. In a dead swell, fishermen swear, the bell still tolls, and the women on the shore cross themselves without asking for whom.',
  beliefsBg:
    "A coin found in the shallows is thrown back. If the wave returns it three times, it's yours. Newlyweds walk around the town on the side of the water, so that those below know too that there's a wedding above.",
};
