import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    "The samodivi used to bathe here and throw their shifts over the rock. They say a young man came after dark to steal just one, the prettiest girl's. He reached out, and there were thousands of shifts, one on top of another, all of them wet. He took the first. It was stiff and cold. At dawn the samodivi left, and the shifts turned to stone the way they had been thrown. The young man is still looking for hers. Can you hear it dripping? He is wringing them out one by one.",
  historyBg:
    'The cascades near Krushuna are made of travertine, limestone that the water piles up by itself. In the 14th century hesychast monks lived in the caves above them and looked for the light in silence.',
  funFactBg:
    "Travertine covers with stone everything that doesn't move: twigs, leaves and moss. So it is best to rest on a bench here.",
  folkTaleBg:
    'A monk kept silence in his cave above the water. Every evening a samodiva sat down opposite and asked him something: about his name, about his mother, about the stars. He did not answer. On the thousand and first evening she asked nothing. Midnight passed. "Aren\'t you going to ask?" the monk burst out. The samodiva laughed and jumped into the pool. That laugh, they say in Krushuna, made the water green, and the monk spent his whole life confessing a single question.',
  beliefsBg:
    "Whoever washes in the upper pool grows beautiful, and whoever washes in the lower one sleeps well. You don't step on wet footprints on the path: someone is still following them back to her shift.",
};
