import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'A traveler was walking through the pass in the mist and heard steps, many and slow. He stood aside to let them by. Soldiers were passing, their eyebrows white with frost, and none of them looked at him. Last came a boy without gloves. "Will we hold out?" he asked. "You held out," said the traveler. The boy laughed and ran to tell the others. They say the mist lifted all at once. There was snow on the man\'s shoulder. It was July.',
  historyBg:
    'In August 1877 Russian soldiers and Bulgarian volunteers defended the pass. In the winter that followed, the cold took more people than the bullets. The monument on the peak opened in 1934.',
  funFactBg:
    'When the cartridges ran out, the defenders met the enemy with stones and trees. Vazov heard of it from the volunteers themselves.',
  folkTaleBg:
    'Every autumn an old woman from the village of Shipka knitted socks and left them on the doorstep. In the morning they were gone. "The cat drags them off," grumbled the old man. Once she dusted the doorstep with flour. Bare footprints came from the pass, and shod ones went back. She knitted to her last day. They buried her in the first snow. The next morning, the village remembers, hundreds of prints of stockinged feet could be seen around the grave, in straight rows, as on parade.',
  beliefsBg:
    'After dark you go through the pass without singing. If someone shows for a moment in the mist, you say only: "Good evening, boys." You light a candle for the one whose name you don\'t know too, for he is the very one looking for it.',
};
