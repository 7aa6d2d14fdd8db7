import type { TextStyle } from 'react-native';

/** Android cannot choose the weight of a custom font, so each weight is a font family of its own. */
export const fontFamilies = {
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
export const titleTextStyles = {
  brand: title(fontFamilies.black, 52, 60),
  display: title(fontFamilies.extraBold, 32, 36),
  title: title(fontFamilies.extraBold, 26, 30),
  heading: title(fontFamilies.extraBold, 21, 26),
  name: title(fontFamilies.bold, 18, 22),
  number: title(fontFamilies.extraBold, 24, 28),
  rowNumber: title(fontFamilies.extraBold, 20, 24),
  /** For poems and quotes of heroes. */
  verse: title(fontFamilies.verse, 20, 30),
  verseSmall: title(fontFamilies.verse, 16, 21),
} as const;

/** Text styles in the font of the phone, for everything else. */
export const bodyTextStyles = {
  body: system('400', 16, 24),
  strong: system('700', 16, 22),
  sub: system('400', 14, 20),
  subStrong: system('700', 14, 20),
  label: system('500', 12, 16),
  labelStrong: system('700', 12, 16),
  tab: system('700', 10, 13),
} as const;

export type TextVariant = keyof typeof titleTextStyles | keyof typeof bodyTextStyles;

/** How many times larger the phone's text size setting may make a text. */
export const maxFontScale = { title: 1.4, body: 2, none: 1 } as const;

/** From this font scale on, layouts give texts more room. */
export const LARGE_FONT_SCALE = 1.25;
