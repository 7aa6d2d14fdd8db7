/**
 * To change a celebration, change its table in `tables/`. To let the badge fall slower, raise the 450 in `badgeY` of
 * `tables/badge.ts`, and by as much every 650 there: that is the moment of the impact.
 * A **track** is the life of one value: where it rests, then what happens to it when. `valueAt` reads it at any
 * moment. A **look** is how a view lies at one moment: opacity, place, turn, size. A **film** makes looks from
 * tracks. It is cut into **reels** of key frames, one that plays once and one that goes round for ever.
 */

export type Ease = keyof typeof eases;

type Step =
  | { kind: 'to'; to: number; ms: number; ease: Ease; repeat?: boolean }
  | { kind: 'spring'; to: number; damping: number; stiffness: number; repeat?: boolean }
  | { kind: 'wait'; ms: number; repeat?: boolean };

type Run = { at: number; steps: Step[] };
export type Track = { reset: number; runs: Run[] };

/** A value's life: where it rests at first, then its runs in order of time. A later run takes over from the earlier. */
export const track = (reset: number, ...runs: Run[]): Track => ({ reset, runs });
export const at = (ms: number, ...steps: Step[]): Run => ({ at: ms, steps });
export const to = (value: number, ms: number, ease: Ease = 'inOutQuad'): Step => ({
  kind: 'to',
  to: value,
  ms,
  ease,
});
export const spring = (value: number, damping: number, stiffness: number): Step => ({
  kind: 'spring',
  to: value,
  damping,
  stiffness,
});
export const wait = (ms: number): Step => ({ kind: 'wait', ms });
/** The last steps of a run, over and over. They end where they began. */
export const forever = (...steps: Step[]): Step[] => steps.map((step) => ({ ...step, repeat: true }));

const inQuad = (t: number) => t * t;
const outQuad = (t: number) => 1 - (1 - t) ** 2;

export const eases = {
  linear: (t: number) => t,
  inQuad,
  outQuad,
  outCubic: (t: number) => 1 - (1 - t) ** 3,
  inOutQuad: (t: number) => (t < 0.5 ? 2 * t * t : 1 - 2 * (1 - t) ** 2),
  inOutSine: (t: number) => (1 - Math.cos(Math.PI * t)) / 2,
  /** The ease of ordinary dialogs: a Bézier ease-in, then its mirror. */
  standard: (t: number) =>
    t < 0.5 ? bezier(0.42, 0, 1, 1, 2 * t) / 2 : 1 - bezier(0.42, 0, 1, 1, 2 - 2 * t) / 2,
  swell: (t: number) => bezier(0.25, 0.1, 0.25, 1, t),
};

/** Height of a cubic Bézier curve where it has come `x` of its way. */
function bezier(x1: number, y1: number, x2: number, y2: number, x: number): number {
  const along = (a: number, b: number, s: number) =>
    3 * a * s * (1 - s) ** 2 + 3 * b * s * s * (1 - s) + s ** 3;
  let [low, high] = [0, 1];
  for (let round = 0; round < 20; round++) {
    const middle = (low + high) / 2;
    if (along(x1, x2, middle) < x) low = middle;
    else high = middle;
  }
  return along(y1, y2, (low + high) / 2);
}

/** A spring counts as settled when it swings by less than this share of its way, or by less than half a unit. */
const rest = (way: number) => Math.min(0.005, 0.5 / Math.max(Math.abs(way), 1));

const length = (step: Step, from: number): number =>
  step.kind === 'spring' ? (-2000 * Math.log(rest(step.to - from))) / step.damping : step.ms;

function valueInStep(step: Step, from: number, ms: number): number {
  if (step.kind === 'wait') return from;
  if (step.kind === 'to') return from + (step.to - from) * eases[step.ease](ms / step.ms);
  // A mass of 1 that starts at rest. All our springs are soft enough to swing.
  const decay = step.damping / 2;
  const speed = Math.sqrt(step.stiffness - decay ** 2);
  const swing = Math.cos(speed * (ms / 1000)) + (decay / speed) * Math.sin(speed * (ms / 1000));
  return step.to + (from - step.to) * Math.exp(-decay * (ms / 1000)) * swing;
}

// Thousands of moments are read before a celebration starts: plain loops, so that a cheap phone begins in time.
function along(steps: Step[], from: number, ms: number): number {
  let value = from;
  let left = ms;
  for (let index = 0; index < steps.length; index++) {
    const step = steps[index]!;
    if (step.repeat) {
      const round = steps.slice(index).map((one) => ({ ...one, repeat: false }));
      return along(round, value, left % round.reduce((sum, one) => sum + length(one, 0), 0));
    }
    const lasts = length(step, value);
    if (left < lasts) return valueInStep(step, value, left);
    left -= lasts;
    if (step.kind !== 'wait') value = step.to;
  }
  return value;
}

export function valueAt({ reset, runs }: Track, ms: number): number {
  let value = reset;
  for (let index = 0; index < runs.length; index++) {
    const run = runs[index]!;
    if (ms < run.at) break;
    const next = runs[index + 1]?.at ?? Infinity;
    value = along(run.steps, value, Math.min(ms, next) - run.at);
  }
  return value;
}

export type Span = {
  from: number;
  until: number;
  /** From here to the end it goes round for ever. */
  loop?: number;
};

const divisor = (a: number, b: number): number => (b ? divisor(b, a % b) : a);

/** The stretch of time in which any of these values moves. */
export function spanOf(tracks: Track[]): Span {
  let [from, until, loop, round] = [Infinity, 0, 0, 0];
  for (const { reset, runs } of tracks) {
    const last = runs.at(-1);
    if (!last) continue;
    from = Math.min(from, runs[0]!.at);
    let [end, value] = [last.at, valueAt({ reset, runs }, last.at)];
    let lap = 0;
    for (const step of last.steps) {
      if (step.repeat) lap += length(step, 0);
      else end += length(step, value);
      if (step.kind !== 'wait') value = step.to;
    }
    if (lap) [loop, round] = [Math.max(loop, end), round ? (round * lap) / divisor(round, lap) : lap];
    // A moment later, when springs lie exactly where they should.
    until = Math.max(until, end + 1);
  }
  if (from === Infinity) return { from: 0, until: 1 };
  return round
    ? { from, loop: Math.max(loop, until), until: Math.max(loop, until) + round }
    : { from, until };
}

/** Straight lines between points, level before the first and after the last. */
export type Curve = readonly (readonly [at: number, value: number])[];

export function onCurve(curve: Curve, x: number): number {
  let after = 0;
  while (after < curve.length && curve[after]![0] < x) after++;
  const b = curve[Math.min(after, curve.length - 1)]!;
  const a = curve[Math.max(after - 1, 0)]!;
  return a === b ? b[1] : a[1] + ((b[1] - a[1]) * (x - a[0])) / (b[0] - a[0]);
}
