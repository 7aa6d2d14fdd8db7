import { createAnimation } from '../motion/viewAnimation';
import { startAt, repeatForever, spring, timing, valueTrack } from '../motion/timeline';

const rotateForever = (degrees: number, ms: number) =>
  createAnimation({
    rotate: valueTrack(0, startAt(0, ...repeatForever(timing(0, 0), timing(degrees, ms, 'linear')))),
  });

export const ANIMATIONS = {
  overlay: createAnimation({ opacity: valueTrack(0, startAt(0, timing(1, 200))) }),
  glow: createAnimation({
    opacity: valueTrack(
      0.2,
      startAt(0, ...repeatForever(timing(0.5, 1500, 'inOutSine'), timing(0.2, 1500, 'inOutSine'))),
    ),
    scale: valueTrack(
      0.95,
      startAt(0, ...repeatForever(timing(1.1, 1500, 'inOutSine'), timing(0.95, 1500, 'inOutSine'))),
    ),
  }),
  dashes: rotateForever(360, 10_000),
  dots: rotateForever(-360, 15_000),
  elixir: createAnimation({ scale: valueTrack(0, startAt(0, spring(1, 13, 266))) }),
  label: createAnimation({ opacity: valueTrack(0, startAt(300, timing(1, 500))) }),
};
