/**
 * How a celebration moves is described by its table in `../tables`:
 *
 *     badgeY: valueTrack(-500, startAt(200, timing(0, 450, 'inQuad')), startAt(650, spring(0, 10, 250)))
 *
 * The badge begins 500 points above its place. After 200 ms it falls for 450 ms, and 650 ms after the start a spring
 * takes over. To let it fall more slowly, raise the 450, and every 650 in that table by as much: that is the impact.
 *
 * - A value track describes how one value, such as the opacity of a view, changes over time.
 * - A view state holds everything that can move in a view at one moment: position, scale, rotation and opacity.
 * - A view animation turns value tracks into keyframes, which the phone or the browser plays by itself.
 */

export type EasingName = keyof typeof EASINGS;

type Step =
  | { kind: 'timing'; target: number; ms: number; ease: EasingName; repeats?: boolean }
  | { kind: 'spring'; target: number; damping: number; stiffness: number; repeats?: boolean }
  | { kind: 'delay'; ms: number; repeats?: boolean };

type Sequence = { startMs: number; steps: Step[] };
export type ValueTrack = { initialValue: number; sequences: Sequence[] };

/** Sequences are in order of time. A later one interrupts the one before. */
export const valueTrack = (initialValue: number, ...sequences: Sequence[]): ValueTrack => ({
  initialValue,
  sequences,
});
export const startAt = (startMs: number, ...steps: Step[]): Sequence => ({ startMs, steps });
export const timing = (target: number, ms: number, ease: EasingName = 'inOutQuad'): Step => ({
  kind: 'timing',
  target,
  ms,
  ease,
});
export const spring = (target: number, damping: number, stiffness: number): Step => ({
  kind: 'spring',
  target,
  damping,
  stiffness,
});
export const delay = (ms: number): Step => ({ kind: 'delay', ms });
/** Repeats the last steps of a sequence. They must end at the value with which they begin. */
export const repeatForever = (...steps: Step[]): Step[] => steps.map((step) => ({ ...step, repeats: true }));
/** A short shake of the screen, from one offset to the next. */
export const shake = (...offsets: number[]): Step[] => offsets.map((offset) => timing(offset, 30));

const inQuad = (t: number) => t * t;
const outQuad = (t: number) => 1 - (1 - t) ** 2;

const EASINGS = {
  linear: (t: number) => t,
  inQuad,
  outQuad,
  outCubic: (t: number) => 1 - (1 - t) ** 3,
  inOutQuad: (t: number) => (t < 0.5 ? 2 * t * t : 1 - 2 * (1 - t) ** 2),
  inOutSine: (t: number) => (1 - Math.cos(Math.PI * t)) / 2,
  /** A Bézier ease-in, then its mirror image. */
  standard: (t: number) =>
    t < 0.5 ? bezier(0.42, 0, 1, 1, 2 * t) / 2 : 1 - bezier(0.42, 0, 1, 1, 2 - 2 * t) / 2,
  swell: (t: number) => bezier(0.25, 0.1, 0.25, 1, t),
};

/** The y of a cubic Bézier curve at a given x. */
function bezier(x1: number, y1: number, x2: number, y2: number, x: number): number {
  const coordinate = (a: number, b: number, s: number) =>
    3 * a * s * (1 - s) ** 2 + 3 * b * s * s * (1 - s) + s ** 3;
  let [low, high] = [0, 1];
  for (let round = 0; round < 20; round++) {
    const middle = (low + high) / 2;
    if (coordinate(x1, x2, middle) < x) low = middle;
    else high = middle;
  }
  return coordinate(y1, y2, (low + high) / 2);
}

/** A spring has settled when it moves by less than this share of its way, or by less than half a unit. */
const restThreshold = (distance: number) => Math.min(0.005, 0.5 / Math.max(Math.abs(distance), 1));

const durationOf = (step: Step, from: number): number =>
  step.kind === 'spring' ? (-2000 * Math.log(restThreshold(step.target - from))) / step.damping : step.ms;

function valueInStep(step: Step, from: number, ms: number): number {
  if (step.kind === 'delay') return from;
  if (step.kind === 'timing') return from + (step.target - from) * EASINGS[step.ease](ms / step.ms);
  // An underdamped spring with a mass of 1, released from rest.
  const decay = step.damping / 2;
  const frequency = Math.sqrt(step.stiffness - decay ** 2);
  const seconds = ms / 1000;
  const swing = Math.cos(frequency * seconds) + (decay / frequency) * Math.sin(frequency * seconds);
  return step.target + (from - step.target) * Math.exp(-decay * seconds) * swing;
}

// Thousands of values are computed before a celebration starts. Plain loops keep that short on slow phones.
function valueInSequence(steps: Step[], from: number, ms: number): number {
  let value = from;
  let remaining = ms;
  for (let index = 0; index < steps.length; index++) {
    const step = steps[index]!;
    if (step.repeats) {
      const round = steps.slice(index).map((repeated) => ({ ...repeated, repeats: false }));
      return valueInSequence(
        round,
        value,
        remaining % round.reduce((sum, repeated) => sum + durationOf(repeated, 0), 0),
      );
    }
    const duration = durationOf(step, value);
    if (remaining < duration) return valueInStep(step, value, remaining);
    remaining -= duration;
    if (step.kind !== 'delay') value = step.target;
  }
  return value;
}

export function getValueAt({ initialValue, sequences }: ValueTrack, ms: number): number {
  let value = initialValue;
  for (let index = 0; index < sequences.length; index++) {
    const { startMs, steps } = sequences[index]!;
    if (ms < startMs) break;
    const nextStart = sequences[index + 1]?.startMs ?? Infinity;
    value = valueInSequence(steps, value, Math.min(ms, nextStart) - startMs);
  }
  return value;
}

export type TimeSpan = {
  startMs: number;
  endMs: number;
  /** From here to the end, everything repeats. */
  loopStartMs?: number;
};

const greatestCommonDivisor = (a: number, b: number): number => (b ? greatestCommonDivisor(b, a % b) : a);
const leastCommonMultiple = (a: number, b: number) => (a * b) / greatestCommonDivisor(a, b);

/** When one value starts to move, comes to rest or begins to repeat, and how long each round takes. */
function timesOf({ initialValue, sequences }: ValueTrack) {
  const first = sequences[0]!;
  const last = sequences.at(-1)!;
  let value = getValueAt({ initialValue, sequences }, last.startMs);
  let endMs = last.startMs;
  let roundMs = 0;
  for (const step of last.steps) {
    if (step.repeats) roundMs += durationOf(step, 0);
    else endMs += durationOf(step, value);
    if (step.kind !== 'delay') value = step.target;
  }
  // One millisecond later, springs are exactly at their target.
  return { startMs: first.startMs, endMs: endMs + 1, roundMs };
}

/** The time in which any of these values moves. */
export function getTimeSpan(tracks: ValueTrack[]): TimeSpan {
  const moving = tracks.filter(({ sequences }) => sequences.length).map(timesOf);
  if (!moving.length) return { startMs: 0, endMs: 1 };
  const startMs = Math.min(...moving.map((times) => times.startMs));
  const endMs = Math.max(...moving.map((times) => times.endMs));
  const rounds = moving.map(({ roundMs }) => roundMs).filter((roundMs) => roundMs > 0);
  if (!rounds.length) return { startMs, endMs };
  // Values that repeat at different speeds begin together again after a common multiple of their rounds.
  return { startMs, loopStartMs: endMs, endMs: endMs + rounds.reduce(leastCommonMultiple) };
}

/** A value at certain points between 0 and 1, with straight lines in between. */
export type Curve = readonly (readonly [x: number, value: number])[];

export function getCurveValue(curve: Curve, x: number): number {
  let index = 0;
  while (index < curve.length && curve[index]![0] < x) index++;
  const next = curve[Math.min(index, curve.length - 1)]!;
  const previous = curve[Math.max(index - 1, 0)]!;
  if (previous === next) return next[1];
  return previous[1] + ((next[1] - previous[1]) * (x - previous[0])) / (next[0] - previous[0]);
}
