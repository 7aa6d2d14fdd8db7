import { Dimensions } from 'react-native';

import { VICTORY_STAMPS } from '@/data/victoryStamps';
import { cdnImage } from '@/services/media';
import { seededRandom } from '@/rules/seededRandom';

import { computeAnimation, createAnimation, type ViewState } from '../motion/viewAnimation';
import {
  startAt,
  repeatForever,
  getCurveValue,
  spring,
  timing,
  valueTrack,
  getValueAt,
  type Curve,
} from '../motion/timeline';

// prettier-ignore
export const TIMELINE = {
  overlayOpacity: valueTrack(0, startAt(0, timing(1, 800))),
  phase: valueTrack(0, startAt(600, timing(1, 5000, 'outCubic'))),
  logoOpacity: valueTrack(0, startAt(3000, timing(1, 800))),
  logoScale: valueTrack(0, startAt(3000, spring(1, 8, 80))),
  glowPulse: valueTrack(0, startAt(3500, ...repeatForever(timing(1, 2500, 'standard'), timing(0, 2500, 'standard')))),
  titleOpacity: valueTrack(0, startAt(5800, timing(1, 700))),
  titleY: valueTrack(30, startAt(5800, spring(0, 12, 100))),
  inkDripProgress: valueTrack(0, startAt(6000, timing(1, 2000, 'outCubic'))),
  bodyOpacity: valueTrack(0, startAt(6800, timing(1, 800))),
  certOpacity: valueTrack(0, startAt(8000, timing(1, 800))),
  certY: valueTrack(40, startAt(8000, spring(0, 12, 100))),
  buttonsOpacity: valueTrack(0, startAt(9500, timing(1, 600))),
  secretOpacity: valueTrack(0, startAt(10500, timing(1, 800))),
  counterOpacity: valueTrack(0, startAt(11500, timing(1, 600))),
};
const T = TIMELINE;

export const VICTORY_PALETTE = {
  parchment: '#F5E6C8',
  inkDark: '#1A0E08',
  inkBrown: '#3E2723',
  gold: '#C8A84E',
  goldDark: '#8B6914',
  red: '#8B1A1A',
} as const;

const STAMP_COUNT = 20;
const OUTER_RING = 12;
const CAROUSEL_ROTATIONS = 3;

/** Sizes and positions in a window of this size. */
export function getVictoryLayout(width: number, height: number) {
  const circleRadius = Math.min(0.38 * width, 155);
  return {
    circleRadius,
    innerRadius: 0.58 * circleRadius,
    carouselRadius: Math.min(0.32 * width, 130),
    circleSide: 2 * circleRadius + 82,
    inkDots: Array.from({ length: 20 }, (_, i) => ({
      x: width / 2 + (seededRandom(31 * i + 7) - 0.5) * 0.7 * width,
      y: 300 + (seededRandom(37 * i + 11) - 0.5) * 0.3 * height,
      size: 3 + 8 * seededRandom(41 * i + 13),
      opacity: 0.1 + 0.2 * seededRandom(43 * i + 17),
    })),
  };
}

const FULL_CIRCLE = 2 * Math.PI;
const clampToOne = (value: number) => Math.min(Math.max(value, 0), 1);
// prettier-ignore
const growthCurve: Curve = [[0, 0.15], [0.3, 0.5], [0.7, 0.9], [1, 1]];

/** A stamp grows in the centre, moves out in a spiral, circles around and settles in one of two rings. */
export function getStampState(
  i: number,
  phase: number,
  layout: ReturnType<typeof getVictoryLayout>,
): ViewState {
  const isOuter = i < OUTER_RING;
  const [place, ringSize] = isOuter ? [i, OUTER_RING] : [i - OUTER_RING, STAMP_COUNT - OUTER_RING];
  const ringAngle = (place / ringSize) * FULL_CIRCLE - FULL_CIRCLE / 4;
  const ringRadius = isOuter ? layout.circleRadius : layout.innerRadius;

  const appeared = clampToOne(phase / 0.15);
  const riding = clampToOne((phase - 0.1) / 0.55);
  const settled = 1 - (1 - clampToOne((phase - 0.65) / 0.35)) ** 3;
  const angle = (i / STAMP_COUNT) * FULL_CIRCLE + (1 - (1 - riding) ** 2) * CAROUSEL_ROTATIONS * FULL_CIRCLE;
  const radius = layout.carouselRadius * Math.min(1, 2 * riding);

  const between = (carousel: number, ring: number) => carousel * (1 - settled) + ring * settled;
  return {
    x: between(radius * Math.cos(angle), ringRadius * Math.cos(ringAngle)),
    y: between(radius * Math.sin(angle), ringRadius * Math.sin(ringAngle)),
    scale: between(getCurveValue(growthCurve, riding), isOuter ? 0.85 : 0.75) * appeared,
    opacity: appeared,
  };
}

const { width, height } = Dimensions.get('window');
export const VICTORY_LAYOUT = getVictoryLayout(width, height);

export const STAMP_ANIMATIONS = Array.from({ length: STAMP_COUNT }, (_, i) => ({
  image: cdnImage(VICTORY_STAMPS[i % VICTORY_STAMPS.length]!),
  animation: computeAnimation([T.phase], (ms) => getStampState(i, getValueAt(T.phase, ms), VICTORY_LAYOUT)),
}));

export const ANIMATIONS = {
  overlay: createAnimation({ opacity: T.overlayOpacity }),
  ink: computeAnimation([T.inkDripProgress], (ms) => ({ opacity: 0.3 * getValueAt(T.inkDripProgress, ms) })),
  logo: createAnimation({ opacity: T.logoOpacity, scale: T.logoScale }),
  glow: computeAnimation([T.glowPulse], (ms) => {
    const pulse = getValueAt(T.glowPulse, ms);
    return { opacity: 0.15 + 0.3 * pulse, scale: 1 + 0.2 * pulse };
  }),
  title: createAnimation({ opacity: T.titleOpacity, y: T.titleY }),
  body: createAnimation({ opacity: T.bodyOpacity }),
  certificate: createAnimation({ opacity: T.certOpacity, y: T.certY }),
  buttons: createAnimation({ opacity: T.buttonsOpacity }),
  secret: createAnimation({ opacity: T.secretOpacity }),
  counter: createAnimation({ opacity: T.counterOpacity }),
};

/** Fades out, starting at the opacity that the screen has reached. */
export const createFadeOut = (shownForMs: number) =>
  createAnimation({
    opacity: valueTrack(getValueAt(T.overlayOpacity, shownForMs), startAt(0, timing(0, 500))),
  });
