import { colors } from '@/theme';

/** What the cabinet is made of, and what its cards say by colour. */
export const cabinet = {
  frame: '#5A3A30',
  inside: '#2E1A14',
  shine: '#7A5244',
  /** The upper edge of a hollow, where no light falls. */
  shade: '#140A08',
  missing: '#9E9E9E',
  turn: colors.blue,
  turning: '#0D47A1',
  ar: colors.myth.icon,
} as const;
