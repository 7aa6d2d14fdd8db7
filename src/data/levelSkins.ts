/** An alternative set of names and pictures for the levels. The pictures are part of the app. */
export interface LevelSkin {
  id: string;
  nameBg: string;
  descriptionBg: string;
  previewImage: string;
  levelImages: Readonly<Record<number, string>>;
  levelNamesBg: Readonly<Record<number, string>>;
}

export const LEVEL_SKINS: readonly LevelSkin[] = [
  {
    id: 'warrior',
    nameBg: 'Кръстоносец',
    descriptionBg: 'Поеми по пътя на средновековния рицар — от начинаещ боец до легендарен кръстоносец.',
    previewImage: 'assets/images/level/skins/warrior/preview.webp',
    levelImages: {
      1: 'assets/images/level/skins/warrior/level-1.webp',
      2: 'assets/images/level/skins/warrior/level-2.webp',
      3: 'assets/images/level/skins/warrior/level-3.webp',
      4: 'assets/images/level/skins/warrior/level-4.webp',
      5: 'assets/images/level/skins/warrior/level-5.webp',
      6: 'assets/images/level/skins/warrior/level-6.webp',
      7: 'assets/images/level/skins/warrior/level-7.webp',
      8: 'assets/images/level/skins/warrior/level-8.webp',
      9: 'assets/images/level/skins/warrior/level-9.webp',
    },
    levelNamesBg: {
      1: 'Начинаещ боец',
      2: 'Обучен войник',
      3: 'Лек рицар',
      4: 'Рицар',
      5: 'Елитен рицар',
      6: 'Командир',
      7: 'Военначалник',
      8: 'Легендарен рицар',
      9: 'Кръстоносец',
    },
  },
];

export const getSkinById = (id: string): LevelSkin | undefined => LEVEL_SKINS.find((skin) => skin.id === id);
