import { filmOf } from '../motion/film';
import { scatter, seededRandom, sweep } from '../motion/particles';
import { at, shake, spring, to, track, type Curve } from '../motion/timeline';

// prettier-ignore
export const TIMELINE = {
  overlayOpacity: track(0, at(0, to(1, 400))),
  glowOpacity: track(0, at(300, to(0.8, 1400, 'outQuad'), to(0.4, 600))),
  glowScale: track(0.5, at(300, to(1.3, 1400, 'outCubic'))),
  iconOpacity: track(0, at(400, to(1, 1400, 'outQuad'))),
  iconScale: track(0, at(400, to(0.05, 1), to(1.05, 1500, 'swell'), to(1, 200))),
  rayProgress: track(0, at(800, to(1, 2000, 'outQuad'))),
  raySpin: track(0, at(800, to(45, 8000, 'outQuad'))),
  sparkleProgress: track(0, at(1400, to(1, 1500, 'outCubic'))),
  shakeX: track(0, at(1500, ...shake(8, -6, 4, -3, 0))),
  titleOpacity: track(0, at(1700, to(1, 500))),
  titleY: track(40, at(1700, spring(0, 12, 100))),
  nameOpacity: track(0, at(2100, to(1, 500))),
  nameScale: track(0.8, at(2100, spring(1, 10, 80))),
  pillOpacity: track(0, at(2600, to(1, 400))),
  pillScale: track(0, at(2600, spring(1, 8, 100))),
};
const T = TIMELINE;

export const RAYS = Array.from({ length: 24 }, (_, i) => ({
  angle: (i / 24) * 360,
  length: 150 + seededRandom(i * 53 + 7) * 300,
  width: 1 + seededRandom(i * 67 + 11) * 4,
  opacity: 0.1 + seededRandom(i * 79 + 13) * 0.4,
}));

// prettier-ignore
const rayCurves: { scale: Curve; opacity: Curve } = {
  scale: [[0, 0], [0.3, 1.2], [0.7, 1], [1, 0.9]],
  opacity: [[0, 0], [0.2, 1], [0.5, 0.8], [1, 0.6]],
};

// prettier-ignore
export const bursting: { scale: Curve; opacity: Curve } = {
  scale: [[0, 0], [0.1, 1.8], [0.4, 1], [0.8, 0.5], [1, 0]],
  opacity: [[0, 0], [0.05, 1], [0.3, 1], [0.7, 0.4], [1, 0]],
};

export const SPARKLES = Array.from({ length: 16 }, (_, i) => {
  const def = {
    angle: seededRandom(i * 17 + 3) * 360,
    distance: 80 + seededRandom(i * 31 + 5) * 250,
    size: 6 + seededRandom(i * 23 + 7) * 16,
    delay: seededRandom(i * 41 + 11) * 0.3,
  };
  return { def, animation: scatter(def, T.sparkleProgress, bursting) };
});

export const FILMS = {
  overlay: filmOf({ opacity: T.overlayOpacity }),
  shake: filmOf({ x: T.shakeX }),
  glow: filmOf({ scale: T.glowScale, opacity: T.glowOpacity }),
  rays: sweep(T.rayProgress, T.raySpin, rayCurves),
  icon: filmOf({ scale: T.iconScale, opacity: T.iconOpacity }),
  title: filmOf({ y: T.titleY, opacity: T.titleOpacity }),
  name: filmOf({ scale: T.nameScale, opacity: T.nameOpacity }),
  pill: filmOf({ scale: T.pillScale, opacity: T.pillOpacity }),
};
