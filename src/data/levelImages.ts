/** The picture of each level. */
export const LEVEL_IMAGES: Readonly<Record<number, string>> = {
  1: 'assets/images/level/1 turist.webp',
  2: 'assets/images/level/2 pateshestvenik.webp',
  3: 'assets/images/level/3 izsledovatel.webp',
  4: 'assets/images/level/4 istorik.webp',
  5: 'assets/images/level/5 hero.webp',
  6: 'assets/images/level/6 pazitel.webp',
  7: 'assets/images/level/7 cahn.webp',
  8: 'assets/images/level/8 tsar.webp',
  9: 'assets/images/level/legend.webp',
};
