import { useEffect, useRef, useState } from 'react';

import { loadCelebrations } from '@/components/reveal';
import { clearCelebrations } from '@/components/reveal/celebrate';
import { SectionTitle } from '@/components/ui/SectionTitle';

import { MetricValues, MetricCard, MetricTiles } from './MetricValues';
import { MeasurementProgress } from './MeasurementProgress';
import type { CelebrationSampleName } from './samples';
import { countFrames, createStressResult, type StressResult, summarizeResults } from './stress';
import { TestButton } from './TestButton';

/** The celebrations, by the names that the results show. */
const STRESS_ANIMATIONS: Readonly<Record<string, CelebrationSampleName>> = {
  Stamp: 'stamp',
  Badge: 'badge',
  Card: 'card',
  Artifact: 'artifact',
  Hero: 'hero',
  LevelUp: 'level',
  XPSlot: 'slot',
  Reward: 'summary',
  Mission: 'mission',
};
const NAMES = Object.keys(STRESS_ANIMATIONS);
/** Four seconds of measuring, and one in which the page can be used. */
const STEP_MS = 5000;

/** Measures the frame rate of each celebration. */
export function AnimationStressTest({ onTrigger }: { onTrigger: (name: CelebrationSampleName) => void }) {
  const [results, setResults] = useState<readonly StressResult[]>([]);
  const [active, setActive] = useState<string>();
  const [step, setStep] = useState(-1);
  const cancelCount = useRef<() => void>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const measure = (name: string) => {
    cancelCount.current?.();
    clearCelebrations();
    setActive(name);
    cancelCount.current = countFrames((count) => {
      clearCelebrations();
      setActive(undefined);
      setResults((all) => [...all.filter((one) => one.name !== name), createStressResult(name, count)]);
    });
    onTrigger(STRESS_ANIMATIONS[name]!);
  };

  const stop = () => {
    clearTimeout(timer.current);
    setStep(-1);
  };

  const runFrom = (index: number) => {
    if (index === NAMES.length) return stop();
    setStep(index);
    measure(NAMES[index]!);
    timer.current = setTimeout(() => runFrom(index + 1), STEP_MS);
  };

  const runAll = () => {
    setResults([]);
    runFrom(0);
  };

  useEffect(() => {
    // Loaded first, so that loading does not slow down the first measurement.
    void loadCelebrations().catch(() => undefined);
    return () => {
      clearTimeout(timer.current);
      cancelCount.current?.();
    };
  }, []);

  const { fps, slowFrames, slowest, byFps } = summarizeResults(results);
  return (
    <>
      <SectionTitle title="Animation Stress Test" />
      <MetricTiles
        names={NAMES}
        valueOf={(name) => {
          const result = results.find((one) => one.name === name);
          return name === active ? { value: '...' } : result && { ...result, value: `${result.fps}fps` };
        }}
        onPress={measure}
        disabled={step >= 0}
        testID="stress"
      />
      {step >= 0 ? (
        <MeasurementProgress text={`Тестване: ${NAMES[step]} (${step + 1}/${NAMES.length})`} onStop={stop} />
      ) : (
        <TestButton
          icon="timer"
          label="▶ STRESS TEST (всички анимации)"
          onPress={runAll}
          testID="stress-all"
        />
      )}
      {slowest && (
        <>
          <SectionTitle
            title={`Резултати (${results.length}/${NAMES.length})`}
            linkText="Изчисти"
            onLinkPress={() => setResults([])}
          />
          <MetricValues
            of={[
              { label: 'Ср. FPS', value: fps, rating: fps >= 55 ? 'good' : fps >= 40 ? 'warning' : 'bad' },
              {
                label: 'Slow Frames',
                value: slowFrames,
                rating: slowFrames <= 10 ? 'good' : slowFrames <= 30 ? 'warning' : 'bad',
              },
              { label: 'Най-бавна', value: slowest.name, rating: slowest.rating },
            ]}
          />
          {byFps.map(({ name, rating, ...result }) => (
            <MetricCard
              key={name}
              name={name}
              rating={rating}
              of={[
                { label: 'FPS', value: result.fps, rating },
                {
                  label: 'Slow',
                  value: result.slowFrames,
                  rating: result.slowFrames > 5 ? 'warning' : undefined,
                },
                { label: 'Total', value: result.totalFrames },
              ]}
            />
          ))}
        </>
      )}
    </>
  );
}
