import { filmOf } from '../motion/film';
import { at, forever, spring, to, track } from '../motion/timeline';

const rotateForever = (degrees: number, ms: number) =>
  filmOf({ rotate: track(0, at(0, ...forever(to(0, 0), to(degrees, ms, 'linear')))) });

export const FILMS = {
  overlay: filmOf({ opacity: track(0, at(0, to(1, 200))) }),
  glow: filmOf({
    opacity: track(0.2, at(0, ...forever(to(0.5, 1500, 'inOutSine'), to(0.2, 1500, 'inOutSine')))),
    scale: track(0.95, at(0, ...forever(to(1.1, 1500, 'inOutSine'), to(0.95, 1500, 'inOutSine')))),
  }),
  dashes: rotateForever(360, 10_000),
  dots: rotateForever(-360, 15_000),
  elixir: filmOf({ scale: track(0, at(0, spring(1, 13, 266))) }),
  label: filmOf({ opacity: track(0, at(300, to(1, 500))) }),
};
