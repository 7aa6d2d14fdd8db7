import { useEffect, useRef } from 'react';

/** Measurements of a screen, for the developer page. */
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

let pressed: { screenName: string; at: number } | undefined;

/** Called when a button that opens a screen is pressed. Otherwise the time counts from the first render. */
export function markScreenPress(screenName: string): void {
  pressed = { screenName, at: performance.now() };
}

function getOpeningTime(screenName: string): number {
  const pressTime = pressed?.screenName === screenName ? pressed.at : undefined;
  if (pressTime) pressed = undefined;
  return pressTime ?? performance.now();
}

/** Values up to the first limit are good, up to the second a warning. */
const LIMITS: Record<string, readonly [number, number]> = {
  mountTimeMs: [150, 300],
  interactionTimeMs: [250, 600],
  renderCount: [12, 30],
  slowFrames: [3, 10],
};

export function rateMetric(name: string, value: number): PerfRating {
  if (name === 'fps') {
    if (value >= 55) return 'good';
    return value >= 40 ? 'warning' : 'bad';
  }
  const [good, warning] = Object.hasOwn(LIMITS, name) ? LIMITS[name]! : [Infinity, Infinity];
  if (value <= good) return 'good';
  return value <= warning ? 'warning' : 'bad';
}

/** Undefined except in Chromium browsers. */
function getUsedMemoryMB(): number | undefined {
  const { memory } = performance as { memory?: { usedJSHeapSize: number } };
  return memory && Math.round(memory.usedJSHeapSize / 2 ** 20);
}

const FRAME_RATE_PERIOD_MS = 2000;
const SLOW_FRAME_MS = 25;

/**
 * Call this first in a screen component. It does nothing in builds without developer tools. The condition is written out
 * here instead of using `DEV_TOOLS`, so that the bundler can remove the measuring code from them.
 */
export const usePerformanceMonitor: (screenName: string) => void =
  __DEV__ || process.env.EXPO_PUBLIC_DEV_TOOLS === '1' ? useMeasurement : () => undefined;

function useMeasurement(screenName: string): void {
  const startTime = useRef(0);
  const renders = useRef(0);
  const openingTime = getOpeningTime(screenName);
  if (startTime.current === 0) startTime.current = openingTime;
  renders.current += 1;

  useEffect(() => {
    const metric = metrics.get(screenName);
    if (metric) metric.renderCount = renders.current;
  });

  useEffect(() => {
    const getElapsedMs = () => Math.round(performance.now() - startTime.current);
    const metric: ScreenMetric = {
      screenName,
      mountTimeMs: getElapsedMs(),
      interactionTimeMs: 0,
      renderCount: renders.current,
      fps: 0,
      slowFrames: 0,
    };

    const firstFrameTime = performance.now();
    let lastFrameTime = firstFrameTime;
    let frames = 0;
    let request = requestAnimationFrame(function countFrame(now) {
      frames += 1;
      if (frames === 2) {
        // The first frame is visible now. Screens that close before this moment are not recorded.
        metric.interactionTimeMs = getElapsedMs();
        metric.renderCount = renders.current;
        metric.memoryMB = getUsedMemoryMB();
        metrics.set(screenName, metric);
      }
      if (frames > 1 && now - lastFrameTime > SLOW_FRAME_MS) metric.slowFrames += 1;
      lastFrameTime = now;
      metric.fps = Math.round((frames * 1000) / Math.max(1, now - firstFrameTime));
      if (now - firstFrameTime < FRAME_RATE_PERIOD_MS) request = requestAnimationFrame(countFrame);
    });
    return () => cancelAnimationFrame(request);
  }, [screenName]);
}
