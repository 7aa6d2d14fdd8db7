import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    "Robbers chased four sisters across the field near Beli Plast. The eldest turned around and cut down their leader with her kindling axe. The others were twenty. The sisters stood back to back and begged the sky not to give them up. When the dust settled, four stones with hats stood in the field. The falcon that used to perch on the eldest girl's shoulder perched on the tallest. They say his great-grandchildren still perch there.",
  historyBg:
    'The rocks near the village of Beli Plast are volcanic ash that piled up on the floor of a shallow sea. The soft base has crumbled, and the hard layer on top has stayed on like a hat.',
  funFactBg:
    'The pink in the stems comes from a mineral called clinoptilolite. The mushrooms manage to pronounce it, because they have the time.',
  folkTaleBg:
    'A she-dragon decided to grow mushrooms. She sowed four stones, watered them with hot ash, and they grew big and pink, with hats. She invited her sisters to lunch. They took a bite, broke a tooth each and quarreled forever. They say that is why she-dragons in the Rhodopes live each on her own peak. And the teeth still turn up in the fields: sharp, clear little stones that people pick up and take for quartz.',
  beliefsBg:
    "After rain you pass a step away from the stones: that's when, they say, they grow, and they don't like being watched. If sisters join hands around the tallest mushroom, no road will part them for long.",
};
