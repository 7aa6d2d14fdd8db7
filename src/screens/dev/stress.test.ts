import { countFrames, createStressResult, summarizeResults } from './stress';

/** Four seconds of frames that come `gap` milliseconds apart. */
function measure(gap: number) {
  let now = 1000;
  const frames: FrameRequestCallback[] = [];
  jest.spyOn(Date, 'now').mockImplementation(() => now);
  jest.spyOn(globalThis, 'requestAnimationFrame').mockImplementation((frame) => frames.push(frame));
  const onEnd = jest.fn();
  countFrames(onEnd);
  for (let frame = frames.shift(); frame; frame = frames.shift()) {
    now += gap;
    frame(now);
  }
  expect(onEnd).toHaveBeenCalledTimes(1);
  return createStressResult('Stamp', onEnd.mock.calls[0][0]);
}

afterEach(() => jest.restoreAllMocks());

test.each([
  [1000 / 60, 60, 'good'],
  [18, 55, 'good'],
  // Fast enough for a warning, but every single frame is slow.
  [20, 50, 'bad'],
  [1000 / 30, 30, 'bad'],
])('a frame every %f ms gives %i fps, rated %s', (gap, fps, rating) => {
  expect(measure(gap)).toMatchObject({ fps, rating });
});

test.each([
  [240, 11, 'good'],
  [240, 12, 'warning'],
  [216, 0, 'warning'],
  [240, 36, 'bad'],
  [156, 0, 'bad'],
  [0, 0, 'bad'],
])('%i frames in four seconds, %i of them slow, are rated %s', (totalFrames, slowFrames, rating) => {
  expect(createStressResult('Stamp', { totalFrames, slowFrames, durationMs: 4000 }).rating).toBe(rating);
});

test('of two equally slow celebrations, the first one measured is the slowest', () => {
  const run = (name: string, totalFrames: number) =>
    createStressResult(name, { totalFrames, slowFrames: 2, durationMs: 4000 });
  const { fps, slowFrames, slowest } = summarizeResults([
    run('Stamp', 240),
    run('Card', 160),
    run('Hero', 160),
  ]);
  expect([fps, slowFrames, slowest?.name]).toEqual([47, 6, 'Card']);
});
