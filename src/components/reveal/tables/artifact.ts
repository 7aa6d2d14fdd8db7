import { film, filmOf } from '../motion/film';
import { burst, fly, makeFireworks, seededRandom, type RayShape } from '../motion/particles';
import { at, forever, onCurve, spring, to, track, valueAt, wait, type Curve } from '../motion/timeline';

/** With fireworks. The light behind the artifact never stops moving. */
// prettier-ignore
export const FULL = {
  overlayOpacity: track(0, at(0, to(1, 300))),
  artifactOpacity: track(0, at(100, to(1, 200))),
  artifactScale: track(0.6, at(100, to(1, 600, 'outCubic')), at(1000, to(1.08, 150), spring(1, 10, 200))),
  impactScale: track(0, at(650, to(3, 600, 'outCubic'))),
  impactOpacity: track(0, at(650, to(0.9, 100), to(0, 500, 'outCubic'))),
  rayOpacity: track(0, at(650, to(1, 400), to(0.7, 1200))),
  rayRotation: track(0, at(650, ...forever(to(0, 0), to(360, 40000, 'linear')))),
  rayPulse: track(0, at(650, ...forever(to(1, 3000), to(0, 3000)))),
  bloomOpacity: track(0, at(700, to(0.4, 600), ...forever(to(0.15, 2500), to(0.4, 2500)))),
  bloomScale: track(0.6, at(700, spring(1.1, 8, 60), ...forever(to(0.95, 3000), to(1.1, 3000)))),
  haloScale: track(0, at(800, spring(1.1, 6, 80), ...forever(to(1, 800), to(1.1, 800)))),
  haloOpacity: track(0, at(800, to(0.5, 400), ...forever(to(0.2, 800), to(0.5, 800)))),
  glowOpacity: track(0, at(900, to(0.7, 400), to(0.4, 800))),
  glowScale: track(0.5, at(900, spring(1.2, 8, 80))),
  textOpacity: track(0, at(1100, to(1, 500))),
  textY: track(20, at(1100, spring(0, 12, 120))),
};

/** Without fireworks. */
// prettier-ignore
export const QUIET: typeof FULL = {
  overlayOpacity: track(0, at(0, to(1, 300))),
  artifactOpacity: track(0, at(100, to(1, 200))),
  artifactScale: track(0.6, at(100, to(1, 600, 'outCubic')), at(200, spring(1, 14, 120))),
  impactScale: track(0),
  impactOpacity: track(0),
  rayOpacity: track(0, at(400, to(0.5, 400))),
  rayRotation: track(0, at(400, ...forever(to(0, 0), to(360, 40000, 'linear')))),
  rayPulse: track(0),
  bloomOpacity: track(0),
  bloomScale: track(0.6),
  haloScale: track(0),
  haloOpacity: track(0),
  glowOpacity: track(0, at(400, to(0.3, 500))),
  glowScale: track(0.5, at(400, spring(1.1, 10, 80))),
  textOpacity: track(0, at(500, to(1, 400))),
  textY: track(20, at(500, spring(0, 12, 120))),
};

/** The picture becomes sharp in steps. */
export const FOCUS: readonly (readonly [afterMs: number, blurRadius: number])[] = [
  [300, 10],
  [500, 5],
  [700, 2],
  [900, 0],
];

// prettier-ignore
const RAY_SHAPES: RayShape[] = [{"widthCore": 5, "widthMid": 3, "widthTip": 2, "heightMul": 1.4, "baseOpacity": 0.5}, {"widthCore": 3, "widthMid": 2, "widthTip": 1, "heightMul": 0.8, "baseOpacity": 0.28}, {"widthCore": 4, "widthMid": 3, "widthTip": 2, "heightMul": 1.1, "baseOpacity": 0.38}, {"widthCore": 2, "widthMid": 1, "widthTip": 1, "heightMul": 0.6, "baseOpacity": 0.2}];

const createAll = (T: typeof FULL) => ({
  overlay: filmOf({ opacity: T.overlayOpacity }),
  artifact: filmOf({ scale: T.artifactScale, opacity: T.artifactOpacity }),
  burst: burst(T, RAY_SHAPES),
  text: filmOf({ y: T.textY, opacity: T.textOpacity }),
});

export const FILMS = { full: createAll(FULL), quiet: createAll(QUIET) };

const waves = Array.from({ length: 10 }, (_, wave) => track(0, at(680 + 50 * wave, to(1, 1800, 'outCubic'))));

export const FIREWORKS = makeFireworks({
  count: 80,
  waves: 10,
  distance: [60, 350],
  star: [20, 12],
  spark: [6, 8],
}).map((def) => ({ def, animation: fly(def, waves[def.wave]!) }));

// prettier-ignore
const glowCurves: { scale: Curve; opacity: Curve } = {
  scale: [[0, 0], [0.5, 1.5], [1, 0]],
  opacity: [[0, 0], [0.3, 1], [1, 0]],
};

/** Small lights that fly out of the picture again and again. */
export const GLOWS = Array.from({ length: 6 }, (_, i) => {
  const def = {
    angle: (i * 360) / 14,
    distance: 70 + 50 * seededRandom(i * 13 + 1),
    size: 4 + 5 * seededRandom(i * 17 + 3),
    delay: 50 * i,
  };
  const flightMs = 1400;
  const roundMs = 1600 + 600 * seededRandom(def.angle);
  const round = [
    wait(def.delay),
    to(1, flightMs, 'outCubic'),
    wait(roundMs - flightMs - def.delay),
    to(0, 0),
  ];
  const progress = track(0, at(0, ...forever(...round)));
  const angle = (def.angle * Math.PI) / 180;
  return {
    def,
    animation: film([progress], (ms) => {
      const p = valueAt(progress, ms);
      return {
        x: Math.cos(angle) * def.distance * p,
        y: Math.sin(angle) * def.distance * p,
        scale: onCurve(glowCurves.scale, p),
        opacity: onCurve(glowCurves.opacity, p),
      };
    }),
  };
});
