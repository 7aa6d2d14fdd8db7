import { seededRandom } from '@/rules/seededRandom';

import { computeAnimation, createAnimation } from '../motion/viewAnimation';
import { startAt, spring, timing, valueTrack, getValueAt } from '../motion/timeline';

/** Milliseconds until the venue can be rated. */
export const RATING_DELAY_MS = 1100;
/** Milliseconds between the confirmation of a rating and the end of the celebration. */
export const CLOSE_DELAY_MS = 950;

export const STAMP_SIZE = 220;
const SPARK_COUNT = 12;

const glow = valueTrack(0, startAt(200, timing(0.6, 400)));

export const ANIMATIONS = {
  backdrop: createAnimation({ opacity: valueTrack(0, startAt(0, timing(1, 300))) }),
  glow: createAnimation({ opacity: glow }),
  stamp: createAnimation({
    opacity: valueTrack(0, startAt(200, timing(1, 200))),
    scale: valueTrack(3, startAt(200, spring(1, 8, 120))),
    rotate: valueTrack(-15, startAt(200, spring(0, 10, 80))),
  }),
  name: createAnimation({ opacity: valueTrack(0, startAt(700, timing(1, 400))) }),
  rate: createAnimation({ opacity: valueTrack(0, startAt(0, timing(1, 400))) }),
  confirm: createAnimation({
    opacity: valueTrack(0, startAt(0, timing(1, 160))),
    y: valueTrack(8, startAt(0, timing(0, 160))),
  }),
  /** After the rating is confirmed. */
  flare: createAnimation({ opacity: valueTrack(0.6, startAt(0, timing(1, 200), timing(0.3, 400))) }),
  leaving: createAnimation({ opacity: valueTrack(1, startAt(600, timing(0, 300))) }),
};

/** Around the stamp, one after the other, clockwise from the right. */
export const SPARK_ANIMATIONS = Array.from({ length: SPARK_COUNT }, (_, i) => {
  const start = 400 + 80 * i;
  const angle = (i / SPARK_COUNT) * 2 * Math.PI;
  const distance = 0.55 * STAMP_SIZE + 30 * seededRandom(i + 1);
  const opacity = valueTrack(0, startAt(start, timing(1, 300), timing(0, 600)));
  const scale = valueTrack(0, startAt(start, spring(1.2, 4, 100)), startAt(start + 300, timing(0, 600)));
  return computeAnimation([opacity, scale], (ms) => ({
    x: Math.cos(angle) * distance,
    y: Math.sin(angle) * distance,
    opacity: getValueAt(opacity, ms),
    scale: Math.max(0, getValueAt(scale, ms)),
  }));
});

/** The SVG path of one ray, pointed at both ends. */
function createRayPath(angle: number, innerRadius: number, outerRadius: number, width: number): string {
  const point = (radius: number, offset: number) => {
    const pointAngle = angle + offset / radius;
    return `${(Math.cos(pointAngle) * radius).toFixed(1)} ${(Math.sin(pointAngle) * radius).toFixed(1)}`;
  };
  const [start, end] = [point(innerRadius, 0), point(outerRadius, 0)];
  const widestRadius = innerRadius + (outerRadius - innerRadius) * 0.42;
  return `M${start}Q${point(widestRadius, width)} ${end}Q${point(widestRadius, -width)} ${start}Z`;
}

/** Rays behind the stamp, alternately short and long. None of them points down, where the name is. */
export const SUNRISE_PATH = Array.from({ length: 29 }, (_, i) => {
  const isShort = i % 2 === 1;
  const angle = Math.PI * (0.92 + (i / 28) * 1.16);
  return createRayPath(angle, 128 + (i % 3) * 9, isShort ? 186 : 218, isShort ? 5 : 8);
}).join('');
