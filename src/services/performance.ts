import { useEffect, useRef } from 'react';

/** What the developer page reads about a screen. */
export type ScreenMetric = {
  screenName: string;
  mountTimeMs: number;
  interactionTimeMs: number;
  renderCount: number;
  fps: number;
  slowFrames: number;
  memoryMB?: number;
};

export type PerfRating = 'good' | 'warning' | 'bad';

const metrics = new Map<string, ScreenMetric>();

export const getAllMetrics = (): ScreenMetric[] => [...metrics.values()];
export const clearAllMetrics = (): void => metrics.clear();

let asked: { screenName: string; at: number } | undefined;

/** The press that opens a screen. Of one that nobody announced, the time counts from its first line of code. */
export function willOpen(screenName: string): void {
  asked = { screenName, at: performance.now() };
}

function openedAt(screenName: string): number {
  const press = asked?.screenName === screenName ? asked.at : undefined;
  if (press) asked = undefined;
  return press ?? performance.now();
}

/** Up to the first limit a value is good, up to the second a warning. Frames per second count the other way. */
const limits: Record<string, readonly [number, number]> = {
  mountTimeMs: [150, 300],
  interactionTimeMs: [250, 600],
  renderCount: [12, 30],
  slowFrames: [3, 10],
};

export function rateMetric(name: string, value: number): PerfRating {
  if (name === 'fps') return value >= 55 ? 'good' : value >= 40 ? 'warning' : 'bad';
  const [good, warning] = Object.hasOwn(limits, name) ? limits[name]! : [Infinity, Infinity];
  return value <= good ? 'good' : value <= warning ? 'warning' : 'bad';
}

/** Only some browsers tell. */
function usedMemory(): number | undefined {
  const { memory } = performance as { memory?: { usedJSHeapSize: number } };
  return memory && Math.round(memory.usedJSHeapSize / 2 ** 20);
}

const WATCHED_MS = 2000;
const SLOW_FRAME_MS = 25;

/**
 * A screen calls this first in every render. Builds without developer tools measure nothing; the condition stands
 * here in full, so that the bundler leaves the rest out of them.
 */
export const usePerformanceMonitor: (screenName: string) => void =
  __DEV__ || process.env.EXPO_PUBLIC_DEV_TOOLS === '1' ? useMeasured : () => undefined;

function useMeasured(screenName: string): void {
  const began = useRef(0);
  const renders = useRef(0);
  const opened = openedAt(screenName);
  if (began.current === 0) began.current = opened;
  renders.current += 1;

  useEffect(() => {
    const metric = metrics.get(screenName);
    if (metric) metric.renderCount = renders.current;
  });

  useEffect(() => {
    const since = () => Math.round(performance.now() - began.current);
    const metric: ScreenMetric = {
      screenName,
      mountTimeMs: since(),
      interactionTimeMs: 0,
      renderCount: renders.current,
      fps: 0,
      slowFrames: 0,
    };

    const first = performance.now();
    let last = first;
    let frames = 0;
    let next = requestAnimationFrame(function frame(now) {
      frames += 1;
      if (frames === 2) {
        // Now the first one can be seen. Of a screen that never was, nothing is told.
        metric.interactionTimeMs = since();
        metric.renderCount = renders.current;
        metric.memoryMB = usedMemory();
        metrics.set(screenName, metric);
      }
      if (frames > 1 && now - last > SLOW_FRAME_MS) metric.slowFrames += 1;
      last = now;
      metric.fps = Math.round((frames * 1000) / Math.max(1, now - first));
      if (now - first < WATCHED_MS) next = requestAnimationFrame(frame);
    });
    return () => cancelAnimationFrame(next);
  }, [screenName]);
}
