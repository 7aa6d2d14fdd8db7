import { getTimeSpan, getValueAt, type ValueTrack } from './timeline';

/** Everything that can move in a view. Other properties would lay out the whole screen again in every frame. */
export type ViewState = {
  opacity?: number;
  x?: number;
  y?: number;
  /** Degrees, clockwise. */
  rotate?: number;
  scale?: number;
  scaleY?: number;
  /** Degrees around the vertical axis. */
  rotateY?: number;
};

/** A state at `offset`, from 0 at the start of its segment to 1 at the end. Between two of them, values change evenly. */
export type ViewKeyframe = { offset: number; state: ViewState };
export type KeyframeSegment = {
  delayMs: number;
  durationMs: number;
  repeats: boolean;
  keyframes: ViewKeyframe[];
};

export type ViewAnimation = {
  /** A part that plays once and, in some animations, one that repeats after it. */
  segments: KeyframeSegment[];
  endState: ViewState;
};

/** Differences that nobody notices. */
const TOLERANCE: Required<ViewState> = {
  opacity: 0.03,
  x: 1,
  y: 1,
  rotate: 1.5,
  scale: 0.02,
  scaleY: 0.02,
  rotateY: 3,
};
const SAMPLE_INTERVAL_MS = 200;
const MIN_INTERVAL_MS = 6;

type GetState = (ms: number) => ViewState;
type Sample = { ms: number; state: ViewState };
const keysOf = (state: ViewState) => Object.keys(state) as (keyof ViewState)[];

/** Whether a straight line between two samples is close enough to the real movement. */
const isStraight = (start: Sample, end: Sample, getState: GetState) =>
  [0.5, 0.25, 0.75].every((share) => {
    const actual = getState(start.ms + (end.ms - start.ms) * share);
    return keysOf(actual).every((key) => {
      const [from, to] = [start.state[key]!, end.state[key]!];
      return Math.abs(from + (to - from) * share - actual[key]!) <= TOLERANCE[key];
    });
  });

const isUnchanged = (first: Sample, ...others: Sample[]) =>
  others.every(({ state }) => keysOf(state).every((key) => state[key] === first.state[key]));

/** As few samples as follow the movement closely. */
function sampleClosely(getState: GetState, startMs: number, endMs: number): Sample[] {
  const sample = (ms: number): Sample => ({ ms, state: getState(ms) });
  const samplesAfter = (start: Sample, end: Sample): Sample[] => {
    if (end.ms - start.ms < MIN_INTERVAL_MS || isStraight(start, end, getState)) return [end];
    const middle = sample((start.ms + end.ms) / 2);
    return [...samplesAfter(start, middle), ...samplesAfter(middle, end)];
  };
  const samples = [sample(startMs)];
  for (let ms = startMs; ms < endMs; ms += SAMPLE_INTERVAL_MS) {
    const next = sample(Math.min(ms + SAMPLE_INTERVAL_MS, endMs));
    const [beforeLast, last] = samples.slice(-2);
    if (beforeLast && last && isUnchanged(beforeLast, last, next)) samples.pop();
    samples.push(...samplesAfter(samples.at(-1)!, next));
  }
  return samples;
}

const SPARK_INTERVALS = 22;

/** Enough for small sparks: few samples, and most of them early, where sparks are fast. */
export const sampleCoarsely = (getState: GetState, startMs: number, endMs: number): Sample[] =>
  Array.from({ length: SPARK_INTERVALS + 1 }, (_, i) => {
    const ms = startMs + (endMs - startMs) * (i / SPARK_INTERVALS) ** 2;
    return { ms, state: getState(ms) };
  });

/**
 * An animation of states that are computed from some tracks. Its keyframes are created when it is first shown. Native
 * code or the browser then plays them, even while JavaScript is busy, and everything that is mounted together stays in
 * step.
 */
export function computeAnimation(
  tracks: ValueTrack[],
  getState: GetState,
  sample = sampleClosely,
): ViewAnimation {
  const { startMs, loopStartMs, endMs } = getTimeSpan(tracks);
  const createSegment = (delayMs: number, until: number, repeats: boolean): KeyframeSegment => {
    const durationMs = until - delayMs;
    const samples = sample(getState, delayMs, until);
    const keyframes = samples.map(({ ms, state }) => ({ offset: (ms - delayMs) / durationMs, state }));
    return { delayMs, durationMs, repeats, keyframes };
  };
  let segments: KeyframeSegment[] | undefined;
  return {
    get segments() {
      segments ??=
        loopStartMs === undefined
          ? [createSegment(startMs, endMs, false)]
          : [createSegment(startMs, loopStartMs, false), createSegment(loopStartMs, endMs, true)];
      return segments;
    },
    endState: getState(endMs),
  };
}

/** An animation with one track for each value that moves. */
export function createAnimation(tracks: { [Key in keyof ViewState]: ValueTrack }): ViewAnimation {
  const entries = Object.entries(tracks) as [keyof ViewState, ValueTrack][];
  return computeAnimation(Object.values(tracks), (ms) =>
    Object.fromEntries(entries.map(([key, track]) => [key, getValueAt(track, ms)])),
  );
}
