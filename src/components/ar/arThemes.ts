import type { DustEffectName } from '@/components/model/three/dustEffects';
import { colors } from '@/theme';

/** The colors and particles of a camera view. */
export interface ARTheme {
  accent: string;
  light: string;
  /** The backgrounds of the badge in the top bar and of the name label. */
  badgeBackground: string;
  labelBackground: string;
  /** The background and the buttons of messages that replace the camera picture. */
  messageBackground: string;
  button: string;
  /** The light colors from above and from the side. */
  lightColors: readonly [above: string, side: string];
  particles: readonly DustEffectName[];
}

const gold: ARTheme = {
  accent: '#C8A84E',
  light: '#E8D48B',
  badgeBackground: 'rgba(62,39,35,0.85)',
  labelBackground: 'rgba(62,39,35,0.9)',
  messageBackground: '#3E2723',
  button: '#C8A84E',
  lightColors: ['#FFE4B5', '#FFF5E0'],
  particles: ['golden', 'sparkles'],
};

export const AR_THEMES = {
  gold,
  purple: {
    accent: '#7B1FA2',
    light: '#D0B0FF',
    badgeBackground: 'rgba(13,10,26,0.85)',
    labelBackground: 'rgba(13,10,26,0.85)',
    messageBackground: '#0D0A1A',
    button: '#7B1FA2',
    lightColors: ['#D0B0FF', '#E0D0FF'],
    particles: ['mystic'],
  },
  monument: {
    ...gold,
    badgeBackground: 'rgba(0,0,0,0.6)',
    labelBackground: 'rgba(0,0,0,0.6)',
    messageBackground: colors.black,
  },
  item: { ...gold, messageBackground: '#1A1330', particles: ['still'] },
} as const satisfies Record<string, ARTheme>;
