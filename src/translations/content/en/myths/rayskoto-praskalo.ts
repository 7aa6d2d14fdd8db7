import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    "A samodiva fell in love with a shepherd. He grew old; she did not. She climbed to the very top and asked the sky for a little of the water that brings back years. The sky poured it into her hands. While she was coming down, the water ran out between her fingers and fell from the rock. She went back for more. And for more. The shepherd is long gone. But samodivi, they say, don't know how to count years, and she goes on carrying.",
  historyBg:
    'The waterfall below Botev Peak is a hundred and twenty-four and a half meters high, more than any other permanent waterfall in Bulgaria. Below it is the Ray hut, and around it begins the Dzhendema reserve.',
  funFactBg:
    'Ray means paradise and Dzhendem means hell. So in these mountains paradise and hell are neighbors, with a marked path between them.',
  folkTaleBg:
    'A mother fell ill, and her three children set out for the water of life. The first filled a pitcher where the fall was wildest. The second filled one where it was clearest. The third sat down and waited. "What are you waiting for?" "For it to stop hurrying." At noon the water hung still in the air for a moment. The boy took three drops. The mother took a sip, sat up in bed and, they laugh in Kalofer, first of all asked why this child was soaked through.',
  beliefsBg:
    "The first handful of water is given back to the rock, the second is for the eyes, the third is for the road. If you see the rainbow in the spray, don't make a wish aloud: samodivi love to grant things to the letter.",
};
