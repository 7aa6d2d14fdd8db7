import type { PerfRating } from '@/services/performance';

export type StressResult = {
  name: string;
  fps: number;
  slowFrames: number;
  totalFrames: number;
  durationMs: number;
  rating: PerfRating;
};

type Count = Pick<StressResult, 'slowFrames' | 'totalFrames' | 'durationMs'>;

const MEASURED_MS = 4000;
/** A screen that draws sixty times a second has 16.7 ms for each frame. */
const SLOW_FRAME_MS = 18;

/** Counts frames for four seconds. The returned function cancels the count. */
export function countFrames(onEnd: (count: Count) => void): () => void {
  const startedAt = Date.now();
  const count = { slowFrames: 0, totalFrames: 0 };
  let last = 0;
  let next = requestAnimationFrame(function frame(now) {
    if (last > 0) {
      count.totalFrames += 1;
      if (now - last > SLOW_FRAME_MS) count.slowFrames += 1;
    }
    last = now;
    const durationMs = Date.now() - startedAt;
    if (durationMs < MEASURED_MS) next = requestAnimationFrame(frame);
    else onEnd({ ...count, durationMs });
  });
  return () => cancelAnimationFrame(next);
}

export function createStressResult(name: string, count: Count): StressResult {
  const { slowFrames, totalFrames, durationMs } = count;
  const fps = Math.round((totalFrames * 1000) / durationMs);
  const slow = totalFrames === 0 ? 0 : slowFrames / totalFrames;
  const rating = fps >= 55 && slow < 0.05 ? 'good' : fps >= 40 && slow < 0.15 ? 'warning' : 'bad';
  return { name, fps, rating, ...count };
}

/** Totals of all runs. Of two equally slow runs, the one that ended first counts as the slowest. */
export function summarizeResults(results: readonly StressResult[]) {
  const fps = Math.round(results.reduce((sum, one) => sum + one.fps, 0) / results.length);
  const slowFrames = results.reduce((sum, one) => sum + one.slowFrames, 0);
  const byFps = [...results].sort((one, other) => one.fps - other.fps);
  return { fps, slowFrames, byFps, slowest: byFps[0] };
}
