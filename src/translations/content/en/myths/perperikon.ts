import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'The priest did not ask who was coming. He poured wine into the fire and watched how high the flame leaped. Most flames only sighed. Before young Alexander the fire rose above the roof and lit up the mountain. For nearly three centuries nobody saw another like it. Then a Roman came to ask about his son. The priest tilted the cup, and the sky turned red again. "He will hold the world," whispered the old man. The boy was later called Augustus.',
  historyBg:
    'People have been climbing this hill for thousands of years. The Thracians carved halls, stairs and altars in the rock, and later a fortress grew above them. Whether the famous oracle of Dionysus was here, scholars still argue.',
  funFactBg:
    'The name Perperikon is linked to the hyperpyron, a Byzantine gold coin. The word means "passed through fire," because that is how gold was refined.',
  folkTaleBg:
    'A treasure hunter dug for three nights under the stone throne. On the first he heard a horse snort underground. On the second he saw light in the cracks. On the third the rock opened, and inside stood a dragon harnessed to a golden chariot. "Take it," said the dragon, "but you get into the yoke in my place." They say the man came down to the village with white hair and never lifted a pickaxe again. The chariot is still there. So is the dragon.',
  beliefsBg:
    "On the eve of Midsummer no fire is lit at the top, because another one is burning then that can't be seen. People wash their eyes with rainwater from the hollows in the rock for clear sight, but nobody drinks it: that cup is someone else's.",
};
