import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'When Tarnovo fell, the victors invited a hundred and ten boyars to a church. Nobody came out. One was late because he was locking the gate of his tower, and he found the doorstep red. He went back to unlock it, but the city had no doors anymore. Since then he has walked the walls with a big iron key. If he meets someone, he asks just one thing: "Are you going in or coming out?" Take your time with the answer.',
  historyBg:
    'Tsarevets was the royal hill of the Second Bulgarian Empire until 1393. Then the city fell after a siege of three months, and their contemporary Gregory Tsamblak wrote of the boyars killed in the church.',
  funFactBg:
    'The rock from which those condemned for treason were thrown is called Lobnata. In 1300 even a patriarch ended his road there.',
  folkTaleBg:
    "Under the palace there was a secret passage to the Yantra. They say that on the last night a blacksmith led the children of the quarter through it, holding on to one rope. He counted them at the top: thirty-two. He counted them halfway: thirty-three. He did not dare to light a candle. By the river there were thirty-two again, and on the last knot of the rope hung a boyar's buckle such as nobody had worn for a hundred years.",
  beliefsBg:
    "If you hear steps on the wall after sunset, make way on the side of the drop, for boyars walk on the inside. A coin found on the hill isn't pocketed before you have asked aloud whose it is.",
};
