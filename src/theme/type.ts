import type { TextStyle } from 'react-native';

/** Android cannot choose the weight of a custom font, so each weight is a font family of its own. */
export const faces = {
  bold: 'Alegreya_700Bold',
  extraBold: 'Alegreya_800ExtraBold',
  black: 'Alegreya_900Black',
  verse: 'Alegreya_500Medium_Italic',
} as const;

const title = (fontFamily: string, fontSize: number, lineHeight: number): TextStyle =>
  // By default the digits of Alegreya reach below the baseline.
  ({ fontFamily, fontSize, lineHeight, fontVariant: ['lining-nums'] });

const system = (fontWeight: '400' | '500' | '700', fontSize: number, lineHeight: number): TextStyle => ({
  fontWeight,
  fontSize,
  lineHeight,
});

/** Text styles in Alegreya, for titles, names and important numbers. */
export const titleKinds = {
  brand: title(faces.black, 52, 60),
  display: title(faces.extraBold, 32, 36),
  title: title(faces.extraBold, 26, 30),
  heading: title(faces.extraBold, 21, 26),
  name: title(faces.bold, 18, 22),
  number: title(faces.extraBold, 24, 28),
  rowNumber: title(faces.extraBold, 20, 24),
  /** For poems and quotes of heroes. */
  verse: title(faces.verse, 20, 30),
  verseSmall: title(faces.verse, 16, 21),
} as const;

/** Text styles in the font of the phone, for everything else. */
export const ownKinds = {
  body: system('400', 16, 24),
  strong: system('700', 16, 22),
  sub: system('400', 14, 20),
  subStrong: system('700', 14, 20),
  label: system('500', 12, 16),
  labelStrong: system('700', 12, 16),
  tab: system('700', 10, 13),
} as const;

export type TextKind = keyof typeof titleKinds | keyof typeof ownKinds;

/** How many times larger the phone's text size setting may make a text. */
export const stretch = { title: 1.4, own: 2, none: 1 } as const;

/** From this font scale on, layouts give texts more room. */
export const LARGE = 1.3;
