import { paletteColors } from '../kit';

/** Skin colors: in the light, in the shade, and for the thin strokes in young faces. */
export interface SkinColors {
  light: string;
  shade: string;
  deep: string;
  blush: string;
  lip: string;
  lipDark: string;
}

export const skinColors = {
  fair: {
    light: '#F0CFA2',
    shade: '#D09A6C',
    deep: '#A96A48',
    blush: '#E3A27C',
    lip: '#B5473A',
    lipDark: '#7A2A22',
  },
  tan: {
    light: '#EBC796',
    shade: '#BF7F50',
    deep: '#A3623F',
    blush: '#DF9A72',
    lip: '#A8483A',
    lipDark: '#7A2A22',
  },
  weathered: {
    light: '#DDAF7C',
    shade: '#A0683F',
    deep: '#85502F',
    blush: '#CE8760',
    lip: '#9C4435',
    lipDark: '#6B251D',
  },
  pale: {
    light: '#EFDDBE',
    shade: '#BC9C7C',
    deep: '#9A7659',
    blush: '#DDA88C',
    lip: '#A3584B',
    lipDark: '#70332B',
  },
  dark: {
    light: '#B9824F',
    shade: '#7E4D2C',
    deep: '#623820',
    blush: '#A8643F',
    lip: '#8C3B2E',
    lipDark: '#57201A',
  },
  /** Skin colors of ghosts, fairies and monsters. */
  moonlit: {
    light: '#CFE0DC',
    shade: '#8FB0B4',
    deep: '#6C8E98',
    blush: '#B9A9C4',
    lip: '#7E4F6B',
    lipDark: '#4A2748',
  },
  drowned: {
    light: '#A9C4B4',
    shade: '#6E9488',
    deep: '#4E746C',
    blush: '#8FB09C',
    lip: '#4E6470',
    lipDark: '#2A3C48',
  },
  bloated: {
    light: '#D88A78',
    shade: '#A04E48',
    deep: '#7E3430',
    blush: '#C4604E',
    lip: '#7A1F1A',
    lipDark: '#4A1010',
  },
} satisfies Record<string, SkinColors>;

/** Hair is one dark shape (`mass`) with light strokes (`cut`). */
export interface HairColors {
  mass: string;
  cut: string;
}

export const hairColors = {
  black: { mass: paletteColors.ink, cut: '#8E5A3C' },
  brown: { mass: '#4A2C1E', cut: '#A9683F' },
  chestnut: { mass: '#6B3A20', cut: '#C9854A' },
  fair: { mass: '#A8702F', cut: '#E8BC6A' },
  red: { mass: '#8A3D1C', cut: '#DB8A48' },
  grizzled: { mass: '#5B4A44', cut: '#D8C3A0' },
  grey: { mass: '#8A7C70', cut: '#E4D8C0' },
  white: { mass: '#CDC0A8', cut: '#F8EFD6' },
  water: { mass: '#24444A', cut: '#6FA39A' },
  moss: { mass: '#7D8A42', cut: '#D2D68A' },
} satisfies Record<string, HairColors>;

export const eyeWhiteColor = '#F8EED3';
