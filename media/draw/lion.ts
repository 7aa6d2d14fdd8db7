import { circle, fill, gouge, line } from './kit';

/**
 * The lion of the tsars, upright, looking to the left, some 190 wide and 200 high about the origin. It is drawn in
 * parts from the farthest to the nearest, so that paint and struck metal can each give them edges of their own.
 */
export const lionTail = 'M20 40Q66 50 66 8Q64 -20 82 -38';
export const lionBody = [
  // tuft, raised foot, upper paw
  'M72 -34Q60 -64 90 -92Q90 -76 108 -74Q108 -50 86 -30Z',
  'M4 22Q-34 16 -46 40L-66 40L-78 52L-70 64L-42 64Q-20 60 -4 48Z',
  'M-22 -30L-58 -36L-70 -54L-80 -46L-94 -50L-92 -34L-80 -26Q-60 -12 -22 -8Z',
  // trunk and the leg he stands on
  'M-34 -34Q-40 8 -12 32Q0 44 2 56Q0 70 -12 78L-16 94H28L26 78Q50 60 46 30Q48 -10 24 -40Z',
  // lower paw
  'M-18 -14Q-40 0 -58 -4L-72 -14L-80 -2L-94 2L-84 16L-68 20Q-36 22 -8 8Z',
] as const;
export const lionMane =
  'M-32 -98L-14 -94L0 -104L6 -88L24 -90L22 -72L38 -64L28 -50L40 -34L24 -28L28 -8L10 -12L4 6L-10 -8L-24 4L-30 -14L-46 -12L-42 -30L-54 -40Z';
export const lionFace =
  'M-24 -92Q-48 -100 -58 -82L-80 -78Q-90 -66 -78 -60L-60 -58L-76 -50Q-72 -38 -54 -40Q-34 -40 -24 -56Q-14 -76 -24 -92Z';
export const lionCrown = 'M-54 -90L-66 -112L-48 -104L-38 -122L-26 -104L-8 -110L-14 -90Q-34 -98 -54 -90Z';

/** Eye, nostril, tongue, claws and the cuts that round his limbs. */
export const lionDetails = (ink: string, shine: string) =>
  fill('M-62 -57Q-84 -54 -98 -62Q-92 -46 -74 -50Z', '#C4301F') +
  circle(-52, -76, 4, ink) +
  fill(gouge(-82, -74, 0.4, 12, 3), ink) +
  fill(
    gouge(-14, -86, 1.1, 40, 3.4) +
      gouge(0, -84, 1.1, 46, 3.4) +
      gouge(-12, -64, 1.3, 44, 3.4) +
      gouge(6, -60, 1.2, 40, 3) +
      gouge(-28, -44, 1.3, 30, 3),
    shine,
  ) +
  fill(
    gouge(18, 0, 1.5, 50, 3.4) +
      gouge(30, 6, 1.6, 40, 3) +
      gouge(-12, 10, 0.8, 26, 3) +
      gouge(-84, -40, 0.6, 14, 3) +
      gouge(-84, 8, 0.2, 14, 3) +
      gouge(-70, 54, 0, 16, 3) +
      gouge(0, 86, 1.57, 8, 3) +
      gouge(12, 86, 1.57, 8, 3),
    ink,
  );

export const lionTailLine = (colour: string, ink: string, width = 9) =>
  line(lionTail, ink, width + 10, 'stroke-linecap="round"') +
  line(lionTail, colour, width, 'stroke-linecap="round"');
