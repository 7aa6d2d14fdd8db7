import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Perun lived on Vihren and counted his peaks every evening. Once one was missing. A samodiva had covered it with her shift, because it was the smallest and always cold. The Thunderer raised his lightning. "Strike," she said. "Only it has just fallen asleep." Perun stood for a long time with his arm in the air. Then he blew out the lightning like a candle. That\'s why, they say, it sometimes flashes over Pirin without thunder. Someone up there is being careful.',
  historyBg:
    'Vihren is 2,914 meters high, the highest peak in Pirin and the second in Bulgaria after Musala. The summit is of marble, and the name of the mountain is linked to Perun, the god of thunder.',
  funFactBg:
    "Baykushev's pine grows at its foot. It's about thirteen hundred years old, as old as the Bulgarian state.",
  folkTaleBg:
    'A goatherd boy climbed up to look for a goat and found a samodiva trembling on the summit. "Perun is angry with me," she said. The child put his little sheepskin coat on her inside out, with the fleece outside. Then thunder broke out on all sides, only not around them. Perun, goatherds laugh, spent the whole night looking for the samodiva and saw two goats, one of them very meek. In the morning the coat lay folded on the boy\'s doorstep. It had been mended with thread that shone in the dark.',
  beliefsBg:
    "On the summit you take off your own hat before the wind asks for it. You don't go up after a quarrel: Perun looks for the guilty one. Sometimes, say the shepherds, he finds both.",
};
