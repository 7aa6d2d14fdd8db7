import { colors } from '@/theme';

/** Colors of the AR gallery, which is drawn as a wooden cabinet. */
export const galleryColors = {
  frame: '#5A3A30',
  inside: '#2E1A14',
  shine: '#7A5244',
  /** Upper edge of an empty compartment. */
  shade: '#140A08',
  missing: '#9E9E9E',
  turn: colors.blue,
  turning: '#0D47A1',
  ar: colors.myth.icon,
} as const;
