/**
 * Text on light backgrounds uses ink, text2, goldDark or madder. Text on dark backgrounds (oak) uses cream, cream2,
 * gold or goldLight.
 */
export const colors = {
  ink: '#2A1916',
  oak: '#3E2723',
  oakLight: '#4E342E',
  text2: '#5D4037',
  placeholder: '#6D4F3F',

  parchment: '#E9DBB8',
  paper: '#FBF4E1',
  field: '#FFFBEF',
  paperDim: '#F1E4C3',
  track: '#E3D09C',
  trackDark: '#1E110E',
  line: '#DCC997',
  edge: '#C6AE78',

  cream: '#F5E6C8',
  cream2: '#DCC8A0',
  gold: '#C8A84E',
  goldLight: '#E8D48B',
  goldDark: '#8B6914',
  goldEdge: '#8A6A24',
  /** The label of rewards that the player has not opened yet. */
  newLabel: '#FFD700',

  madder: '#9B2D20',
  green: '#2E7D32',
  /** Green for dark backgrounds. */
  greenLight: '#4CAF50',
  red: '#B71C1C',
  blue: '#1565C0',
  /** One color for each day of a trip. */
  tripDays: ['#9B2D20', '#23506B', '#3F5A36'],
  /** Restaurants and hotels. */
  restaurant: '#BF4B00',
  hotel: '#3949AB',
  discount: '#E65100',
  facebook: '#1877F2',
  facebookEdge: '#0F55B3',

  errorBackground: '#F9E0D6',
  errorText: '#8E1414',
  fact: { ground: '#F6E7B8', edge: '#D9BE74' },
  myth: { ground: '#EFE6F2', edge: '#C4A9CF', title: '#4A148C', icon: '#6A1B9A', text: '#4E3560' },
  done: { ground: '#E9F0DC', edge: '#A9C08A', text: '#1F6B26' },

  white: '#FFFFFF',
  black: '#000000',
  transparent: 'transparent',
} as const;

/** "#RRGGBB" as three numbers from 0 to 255. */
const parseHex = (hex: string) => [1, 3, 5].map((start) => parseInt(hex.slice(start, start + 2), 16));

/** The relative luminance of WCAG 2. */
function luminance(hex: string): number {
  const [r = 0, g = 0, b = 0] = parseHex(hex).map((value) => {
    const channel = value / 255;
    return channel <= 0.03928 ? channel / 12.92 : ((channel + 0.055) / 1.055) ** 2.4;
  });
  return r * 0.2126 + g * 0.7152 + b * 0.0722;
}

/** The contrast ratio of WCAG 2, from 1 to 21. */
export function getContrast(color: string, otherColor: string): number {
  const [light = 0, dark = 0] = [luminance(color), luminance(otherColor)].sort((a, b) => b - a);
  return (light + 0.05) / (dark + 0.05);
}

/** The solid color that `color` with this opacity gives on a background. */
export function mixColors(color: string, background: string, opacity: number): string {
  const backgroundChannels = parseHex(background);
  const mixed = parseHex(color).map((value, index) =>
    Math.round(value * opacity + (backgroundChannels[index] ?? 0) * (1 - opacity)),
  );
  return `#${mixed.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
}

/** The light or the dark background, whichever has more contrast with the color. */
export function getReadableBackground(color: string): string {
  return getContrast(color, colors.ink) > getContrast(color, colors.paper) ? colors.ink : colors.paper;
}

/** A faint tint of the color, for the background of chips and icons. */
export const getTintedBackground = (color: string): string =>
  mixColors(color, getReadableBackground(color), 0.19);

/** Adds an opacity from 0 to 1 to a color "#RRGGBB". */
export const withOpacity = (color: string, opacity: number): string =>
  color +
  Math.round(opacity * 255)
    .toString(16)
    .padStart(2, '0');
