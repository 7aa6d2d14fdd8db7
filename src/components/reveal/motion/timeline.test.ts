import { computeAnimation } from './viewAnimation';
import { TIMELINE as CARD } from '../tables/card';
import { TIMELINE as STAMP } from '../tables/stamp';
import {
  startAt,
  repeatForever,
  getTimeSpan,
  spring,
  timing,
  valueTrack,
  getValueAt,
  delay,
} from './timeline';

describe('a value track', () => {
  it.each([
    ['keeps its first value until it starts', valueTrack(7, startAt(100, timing(1, 100))), 99, 7],
    [
      'has covered half of the way after half of the time',
      valueTrack(0, startAt(100, timing(10, 100))),
      150,
      5,
    ],
    ['slows down in a cubic ease', valueTrack(0, startAt(0, timing(1, 100, 'outCubic'))), 50, 0.875],
    [
      'keeps its value during a delay',
      valueTrack(0, startAt(0, timing(4, 10), delay(100), timing(0, 10))),
      60,
      4,
    ],
    [
      'continues from the last value',
      valueTrack(0, startAt(0, timing(4, 10), timing(8, 10, 'linear'))),
      15,
      6,
    ],
    [
      'interrupts a sequence when the next one begins',
      valueTrack(0, startAt(0, timing(10, 100, 'linear')), startAt(50, timing(0, 50, 'linear'))),
      75,
      2.5,
    ],
    ['overshoots with a spring', valueTrack(0, startAt(0, spring(1, 8, 100))), 340, 1.25],
    ['ends exactly at the target of a spring', valueTrack(0, startAt(0, spring(1, 8, 100))), 5000, 1],
    [
      'repeats the last steps',
      valueTrack(
        0,
        startAt(0, timing(1, 100), ...repeatForever(timing(0, 50, 'linear'), timing(1, 50, 'linear'))),
      ),
      1025,
      0.5,
    ],
  ])('%s', (_, valueTrack, ms, value) => {
    expect(getValueAt(valueTrack, ms)).toBeCloseTo(value, 2);
  });

  it('has a time span, which covers whole rounds of all loops', () => {
    const loop = (ms: number) => valueTrack(0, startAt(100, ...repeatForever(timing(1, ms), timing(0, ms))));
    expect(getTimeSpan([valueTrack(0, startAt(20, timing(1, 30))), valueTrack(5)])).toEqual({
      startMs: 20,
      endMs: 51,
    });
    expect(getTimeSpan([loop(2000), loop(3000)])).toEqual({ startMs: 100, loopStartMs: 101, endMs: 12_101 });
  });
});

it('lands the stamp after 650 ms', () => {
  const now = (ms: number) =>
    Object.fromEntries(
      Object.entries(STAMP).map(([name, valueTrack]) => [name, +getValueAt(valueTrack, ms).toFixed(2)]),
    );
  expect(now(0)).toMatchObject({ stampY: -500, stampScale: 1.6, stampRotate: -15, overlayOpacity: 0 });
  expect(now(650)).toMatchObject({ stampY: 0, stampScale: 1, stampRotate: 3, shakeX: 0, impactScale: 0 });
  expect(now(680)).toMatchObject({ shakeX: 10 });
  expect(now(5200)).toMatchObject({
    stampY: 0,
    haloScale: 1.05,
    haloOpacity: 0.2,
    glowScale: 1.3,
    glowOpacity: 0.5,
    rayOpacity: 0,
    bloomOpacity: 0,
    impactOpacity: 0,
    gleamOpacity: 0,
  });
});

it('creates keyframes that follow a movement closely', () => {
  const { stampY, stampRotate } = STAMP;
  const [segment] = computeAnimation([stampY, stampRotate], (ms) => ({ y: getValueAt(stampY, ms) })).segments;
  const { delayMs, durationMs, keyframes } = segment!;
  const points = keyframes.map(({ offset, state }) => [delayMs + offset * durationMs, state.y!] as const);
  for (let ms = 200; ms < 1500; ms += 7) {
    const next = points.findIndex(([pointMs]) => pointMs > ms);
    const [[startMs, startY], [endMs, endY]] = [points[next - 1]!, points[next]!];
    const y = startY + ((endY - startY) * (ms - startMs)) / (endMs - startMs);
    expect(Math.abs(y - getValueAt(stampY, ms))).toBeLessThan(2);
  }
  expect(points.length).toBeLessThan(60);
});

it('never flickers more than three times a second while a card spins', () => {
  const halfTurns = (ms: number) => getValueAt(CARD.cardRotateY, ms) / 180;
  for (let ms = 800; ms < 5000; ms += 50) {
    expect(halfTurns(ms + 1000) - halfTurns(ms)).toBeLessThan(3);
  }
  expect(halfTurns(6000) % 2).toBe(0);
});
