/** Colours by role. Text on paper: ink, text2, goldDark, madder. Text on oak: cream, cream2, gold, goldLight. */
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
  /** Won, and not looked at yet. */
  fresh: '#FFD700',

  madder: '#9B2D20',
  green: '#2E7D32',
  /** The same on a dark ground. */
  greenLight: '#4CAF50',
  red: '#B71C1C',
  blue: '#1565C0',
  /** The days of a trip, on its map and in its list. */
  days: ['#9B2D20', '#23506B', '#3F5A36'],
  /** Places to eat and to sleep. */
  eat: '#BF4B00',
  stay: '#3949AB',
  discount: '#E65100',
  facebook: '#1877F2',
  facebookEdge: '#0F55B3',

  errorGround: '#F9E0D6',
  errorText: '#8E1414',
  fact: { ground: '#F6E7B8', edge: '#D9BE74' },
  myth: { ground: '#EFE6F2', edge: '#C4A9CF', title: '#4A148C', icon: '#6A1B9A', text: '#4E3560' },
  done: { ground: '#E9F0DC', edge: '#A9C08A', text: '#1F6B26' },

  white: '#FFFFFF',
  black: '#000000',
  clear: 'transparent',
} as const;

const channels = (hex: string) => [1, 3, 5].map((at) => parseInt(hex.slice(at, at + 2), 16));

function luminance(hex: string): number {
  const [r = 0, g = 0, b = 0] = channels(hex).map((value) => {
    const part = value / 255;
    return part <= 0.03928 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
  });
  return r * 0.2126 + g * 0.7152 + b * 0.0722;
}

export function contrast(one: string, other: string): number {
  const [light = 0, dark = 0] = [luminance(one), luminance(other)].sort((a, b) => b - a);
  return (light + 0.05) / (dark + 0.05);
}

/** `share` of a colour laid over a ground, as a solid colour. */
export function mix(color: string, ground: string, share: number): string {
  const below = channels(ground);
  const parts = channels(color).map((value, index) =>
    Math.round(value * share + (below[index] ?? 0) * (1 - share)),
  );
  return `#${parts.map((part) => part.toString(16).padStart(2, '0')).join('')}`;
}

/** A colour that a category, level or rarity brings along can be read on one of the two grounds: this one. */
export function groundFor(color: string): string {
  return contrast(color, colors.ink) > contrast(color, colors.paper) ? colors.ink : colors.paper;
}

/** The same colour as a tint over its ground, for chips and the squares behind icons. */
export const tintFor = (color: string): string => mix(color, groundFor(color), 0.19);

/** `#RRGGBB` with an opacity from 0 to 1. */
export const fade = (color: string, opacity: number): string =>
  color +
  Math.round(opacity * 255)
    .toString(16)
    .padStart(2, '0');
