import type { DustName } from '@/components/model/three/dust';
import { colors } from '@/theme';

/** The colours and particles of a camera view. */
export interface Mood {
  accent: string;
  light: string;
  /** The backgrounds of the badge in the top bar and of the name label. */
  badge: string;
  plaque: string;
  /** The background and the buttons of messages that replace the camera picture. */
  ground: string;
  button: string;
  /** The light colours from above and from the side. */
  lamps: readonly [above: string, side: string];
  dust: readonly DustName[];
}

const gold: Mood = {
  accent: '#C8A84E',
  light: '#E8D48B',
  badge: 'rgba(62,39,35,0.85)',
  plaque: 'rgba(62,39,35,0.9)',
  ground: '#3E2723',
  button: '#C8A84E',
  lamps: ['#FFE4B5', '#FFF5E0'],
  dust: ['golden', 'sparkles'],
};

export const MOODS = {
  gold,
  purple: {
    accent: '#7B1FA2',
    light: '#D0B0FF',
    badge: 'rgba(13,10,26,0.85)',
    plaque: 'rgba(13,10,26,0.85)',
    ground: '#0D0A1A',
    button: '#7B1FA2',
    lamps: ['#D0B0FF', '#E0D0FF'],
    dust: ['mystic'],
  },
  monument: { ...gold, badge: 'rgba(0,0,0,0.6)', plaque: 'rgba(0,0,0,0.6)', ground: colors.black },
  item: { ...gold, ground: '#1A1330', dust: ['still'] },
} as const satisfies Record<string, Mood>;
