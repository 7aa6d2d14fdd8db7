import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    "The wind lifted the veil, and the father-in-law saw the bride. He envied his son only for a moment, but the moment was enough. He was the first to turn to stone, with his hand held out, and then the guests, laughing as they were. The bride begged to be left alive a little longer, just to finish crying. They say the little while isn't over yet: there's water before her even in the worst drought. Only the bridegroom looks straight ahead. He doesn't understand yet.",
  historyBg:
    'The rocks near Zimzelen are volcanic ash laid down in a shallow sea tens of millions of years ago. Wind and rain carved pink, yellow and greenish wedding guests out of it.',
  funFactBg:
    'In the morning the wedding guests are pale, by noon they turn pink, and toward evening they are red. No other wedding changes its clothes so slowly.',
  folkTaleBg:
    'The piper at the wedding had promised his last song to a samodiva. When everyone turned to stone, the bagpipe stayed soft, because the song was still inside it. The samodiva came and played in his place. The rocks began to sway, and in one night the wedding was finished: they danced, wept and forgave each other. At dawn they went back to their places. In the morning, shepherds swear, the grass around was trodden flat, and the stone piper had a fresh wreath on his head.',
  beliefsBg:
    'Newlyweds pass the stone bride in silence and leave her a little water, so that she need not waste her tears. Whoever walks around the wedding the wrong way will be late for their own, by exactly as much as these are.',
};
