import { drawCircle, fillPath, taperedStroke, strokePath } from './kit';

/**
 * The lion of the medieval tsars, standing upright and looking left, some 190 wide and 200 high around the origin. Its
 * parts go from the farthest to the nearest, so that paint and metal can each draw their own edges.
 */
const lionTailPath = 'M20 40Q66 50 66 8Q64 -20 82 -38';
export const lionBodyPaths = [
  // tip of the tail, raised foot, upper paw
  'M72 -34Q60 -64 90 -92Q90 -76 108 -74Q108 -50 86 -30Z',
  'M4 22Q-34 16 -46 40L-66 40L-78 52L-70 64L-42 64Q-20 60 -4 48Z',
  'M-22 -30L-58 -36L-70 -54L-80 -46L-94 -50L-92 -34L-80 -26Q-60 -12 -22 -8Z',
  // trunk and standing leg
  'M-34 -34Q-40 8 -12 32Q0 44 2 56Q0 70 -12 78L-16 94H28L26 78Q50 60 46 30Q48 -10 24 -40Z',
  // lower paw
  'M-18 -14Q-40 0 -58 -4L-72 -14L-80 -2L-94 2L-84 16L-68 20Q-36 22 -8 8Z',
] as const;
export const lionManePath =
  'M-32 -98L-14 -94L0 -104L6 -88L24 -90L22 -72L38 -64L28 -50L40 -34L24 -28L28 -8L10 -12L4 6L-10 -8L-24 4L-30 -14L-46 -12L-42 -30L-54 -40Z';
export const lionFacePath =
  'M-24 -92Q-48 -100 -58 -82L-80 -78Q-90 -66 -78 -60L-60 -58L-76 -50Q-72 -38 -54 -40Q-34 -40 -24 -56Q-14 -76 -24 -92Z';
export const lionCrownPath = 'M-54 -90L-66 -112L-48 -104L-38 -122L-26 -104L-8 -110L-14 -90Q-34 -98 -54 -90Z';

/** Eye, nostril, tongue, claws and the strokes that shade the limbs. */
export const drawLionDetails = (ink: string, shine: string) =>
  fillPath('M-62 -57Q-84 -54 -98 -62Q-92 -46 -74 -50Z', '#C4301F') +
  drawCircle(-52, -76, 4, ink) +
  fillPath(taperedStroke(-82, -74, 0.4, 12, 3), ink) +
  fillPath(
    taperedStroke(-14, -86, 1.1, 40, 3.4) +
      taperedStroke(0, -84, 1.1, 46, 3.4) +
      taperedStroke(-12, -64, 1.3, 44, 3.4) +
      taperedStroke(6, -60, 1.2, 40, 3) +
      taperedStroke(-28, -44, 1.3, 30, 3),
    shine,
  ) +
  fillPath(
    taperedStroke(18, 0, 1.5, 50, 3.4) +
      taperedStroke(30, 6, 1.6, 40, 3) +
      taperedStroke(-12, 10, 0.8, 26, 3) +
      taperedStroke(-84, -40, 0.6, 14, 3) +
      taperedStroke(-84, 8, 0.2, 14, 3) +
      taperedStroke(-70, 54, 0, 16, 3) +
      taperedStroke(0, 86, 1.57, 8, 3) +
      taperedStroke(12, 86, 1.57, 8, 3),
    ink,
  );

export const drawLionTail = (color: string, ink: string, width = 9) =>
  strokePath(lionTailPath, ink, width + 10, 'stroke-linecap="round"') +
  strokePath(lionTailPath, color, width, 'stroke-linecap="round"');

export interface LionColors {
  coat: string;
  /** Mane, far legs and the tip of the tail. */
  dark: string;
  cut: string;
  ink: string;
}

/** The lion of monuments and rebel flags, walking left with a raised paw, some 220 wide and 130 high. */
export function drawWalkingLion({ coat, dark, cut, ink }: LionColors): string {
  const part = (path: string, color: string) =>
    `<path d="${path}" fill="${color}" stroke="${ink}" stroke-width="4" stroke-linejoin="round"/>`;
  return (
    strokePath('M72 -68Q104 -62 100 -88Q96 -104 110 -114', ink, 14, 'stroke-linecap="round"') +
    strokePath('M72 -68Q104 -62 100 -88Q96 -104 110 -114', coat, 7, 'stroke-linecap="round"') +
    part('M100 -108Q96 -128 122 -136Q116 -122 128 -112Q116 -96 100 -108Z', dark) +
    part('M-34 -60L-66 -58L-76 -38L-90 -36Q-94 -26 -84 -24H-64L-52 -42L-26 -40Z', dark) +
    part('M34 -48L28 -26L32 -8L20 -6V0H46L48 -28L60 -44Z', dark) +
    part(
      'M-42 -86Q0 -92 40 -84Q80 -82 82 -50Q82 -36 74 -26L78 -8V0H50V-7L62 -11L58 -28Q44 -32 36 -42Q14 -32 -8 -38L-12 -10V0H-42V-7L-30 -12L-34 -42Z',
      coat,
    ) +
    part(
      'M-26 -126L-14 -116L-14 -102L0 -94L-8 -80L2 -66L-12 -58L-12 -42L-28 -44L-38 -32L-48 -44L-62 -40L-62 -56L-72 -62L-62 -80L-66 -100L-58 -118L-42 -114L-38 -128Z',
      dark,
    ) +
    part(
      'M-44 -114Q-62 -120 -70 -102L-88 -94Q-96 -84 -88 -76L-74 -74Q-78 -62 -64 -60Q-48 -60 -42 -76Q-36 -98 -44 -114Z',
      coat,
    ) +
    part('M-44 -112Q-48 -126 -36 -126Q-28 -118 -36 -108Z', coat) +
    fillPath(
      'M-92 -92Q-98 -84 -92 -80L-84 -86Z' +
        taperedStroke(-74, -98, 0.25, 14, 4) +
        taperedStroke(-88, -76, -0.1, 24, 3),
      ink,
    ) +
    fillPath(
      taperedStroke(-30, -116, 1.25, 40, 3.4) +
        taperedStroke(-34, -94, 1.3, 42, 3.6) +
        taperedStroke(-20, -98, 1.1, 36, 3.2) +
        taperedStroke(-50, -56, 0.9, 16, 3) +
        taperedStroke(14, -76, 0.1, 46, 3.4) +
        taperedStroke(60, -70, 1.3, 32, 3.4) +
        taperedStroke(-24, -36, 1.6, 26, 3),
      cut,
    )
  );
}
