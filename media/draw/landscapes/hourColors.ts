import { mixColors } from '../kit';
import type { MountainLook, WaterLook } from '../motifs/nature';

type SlopeColors = Required<Pick<MountainLook, 'lit' | 'shade' | 'cut'>>;

/** The colors of a time of day. Distant things take on the colors of the sky. */
export interface HourColors {
  /** From the top to the horizon. */
  sky: readonly string[];
  sun: string;
  moon?: boolean;
  far: SlopeColors;
  near: SlopeColors;
  forest: readonly [color: string, cut: string];
  ground: readonly [color: string, cut: string, dark: string];
  path: readonly [color: string, cut: string];
  /** The dark plants in the foreground. */
  foreground: readonly [color: string, cut: string];
  water: WaterLook;
  /** Multiplied with the colors of the figures. */
  light: string;
  snow: string;
  hidesTraveller?: boolean;
  /** Drawn in the sky behind everything, centred on the origin and some 800 wide. */
  apparition?: string;
}

interface HourPalette {
  sky: readonly string[];
  sun: string;
  moon?: boolean;
  /** Mixed into distant and shaded things. */
  shadow: string;
  earth: string;
  leaves: string;
  water: string;
  light: string;
  /** How dark the foreground is, from 0 to 1. */
  depth?: number;
}

function createHour({
  sky,
  sun,
  moon,
  shadow,
  earth,
  leaves,
  water,
  light,
  depth = 0.75,
}: HourPalette): HourColors {
  const horizon = sky[sky.length - 1]!;
  const low = sky[sky.length - 2]!;
  const air = (share: number) => mixColors(mixColors(horizon, low, 0.5), shadow, share);
  const dark = mixColors(shadow, '#15141C', 0.45);
  return {
    sky,
    sun,
    moon,
    far: { lit: air(0.34), shade: air(0.56), cut: air(0.2) },
    near: { lit: air(0.62), shade: air(0.86), cut: air(0.44) },
    forest: [mixColors(leaves, shadow, 0.42), mixColors(leaves, horizon, 0.34)],
    ground: [mixColors(earth, shadow, 0.12), mixColors(earth, horizon, 0.46), mixColors(earth, shadow, 0.55)],
    path: [mixColors(horizon, '#C99A62', 0.42), mixColors(shadow, '#8F5A45', 0.5)],
    foreground: [mixColors(mixColors(leaves, dark, depth), '#0F1114', 0.3), mixColors(leaves, horizon, 0.5)],
    water: {
      water,
      deep: mixColors(water, shadow, 0.55),
      light: mixColors(water, horizon, 0.42),
      glitter: mixColors(sun, '#FFFFFF', 0.1),
    },
    light,
    snow: mixColors('#FBF6E6', horizon, 0.3),
  };
}

export const hourColors = {
  dawn: createHour({
    sky: ['#55608C', '#9C7F9C', '#E0A08C', '#F7D2A4'],
    sun: '#FCEBC2',
    shadow: '#4B4A72',
    earth: '#7E8A5E',
    leaves: '#53704F',
    water: '#5F7F98',
    light: '#FFEFE0',
  }),
  morning: createHour({
    sky: ['#4F7C86', '#8DAA9C', '#D9CFA0', '#F3DDA4'],
    sun: '#FBF0CB',
    shadow: '#35585F',
    earth: '#8A9A58',
    leaves: '#4C6F48',
    water: '#2F6570',
    light: '#FFFAF0',
  }),
  noon: createHour({
    sky: ['#2E6F92', '#62A2B2', '#A9CDC0', '#E9E4BE'],
    sun: '#FFF6D6',
    shadow: '#2F5A6B',
    earth: '#8FA650',
    leaves: '#47713F',
    water: '#2C7A8C',
    light: '#FFFFFF',
  }),
  clear: createHour({
    sky: ['#3F6B78', '#86AFA6', '#CFD9B4', '#F4E6B8'],
    sun: '#FCF2D0',
    shadow: '#34565E',
    earth: '#7C8F54',
    leaves: '#3F6B50',
    water: '#2F6F74',
    light: '#FFFDF4',
  }),
  gold: createHour({
    sky: ['#6F8F86', '#BFB27E', '#EBBE6C', '#F8DE9E'],
    sun: '#FFF3CC',
    shadow: '#6A5140',
    earth: '#B39A4C',
    leaves: '#6F7A3C',
    water: '#4F7F7C',
    light: '#FFF2D6',
  }),
  sunset: createHour({
    sky: ['#33395C', '#6D4A63', '#B85C48', '#E39A54', '#F2CD88'],
    sun: '#F8E7B4',
    shadow: '#41344F',
    earth: '#5E5A4C',
    leaves: '#3B4248',
    water: '#5A4A66',
    light: '#FBE2C4',
    depth: 0.9,
  }),
  dusk: createHour({
    sky: ['#232B4E', '#44406E', '#7A5A82', '#C98A86', '#EDBE9A'],
    sun: '#F6DDBB',
    shadow: '#2C2A4C',
    earth: '#54586A',
    leaves: '#344458',
    water: '#3F4C74',
    light: '#E9CFCB',
    depth: 0.9,
  }),
  night: createHour({
    sky: ['#131A33', '#1D2A4E', '#2E426E', '#506A94'],
    sun: '#F5EBCB',
    moon: true,
    shadow: '#17203C',
    earth: '#3A4A5A',
    leaves: '#2B4148',
    water: '#27406A',
    light: '#A9B4CE',
    depth: 0.95,
  }),
  storm: createHour({
    sky: ['#3D4C4E', '#6B7A70', '#A3A98C', '#DAD5AE'],
    sun: '#F3EFD2',
    shadow: '#34403F',
    earth: '#707A50',
    leaves: '#3F5A44',
    water: '#40605E',
    light: '#EFEDDC',
    depth: 0.85,
  }),
  winter: createHour({
    sky: ['#4A7090', '#8BADBF', '#C6D8D8', '#F3EBD8'],
    sun: '#FFF8E2',
    shadow: '#48617E',
    earth: '#E6E6DC',
    leaves: '#3C5F60',
    water: '#5C8CA0',
    light: '#F4F6F6',
  }),
  autumn: createHour({
    sky: ['#3F6A76', '#8FA68E', '#E0C480', '#F5DFA6'],
    sun: '#FFF2CC',
    shadow: '#5A4640',
    earth: '#B58A44',
    leaves: '#B4622E',
    water: '#40707A',
    light: '#FFF4DE',
  }),
  legend: createHour({
    sky: ['#1A1638', '#2B2456', '#46357A', '#6A4C93', '#9A76B8'],
    sun: '#F3E6C2',
    moon: true,
    shadow: '#231B45',
    earth: '#44406A',
    leaves: '#2E3A5E',
    water: '#37367A',
    light: '#B8A8D8',
    depth: 0.95,
  }),
} satisfies Record<string, HourColors>;

export type HourName = keyof typeof hourColors;
