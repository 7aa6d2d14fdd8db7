import { film, filmOf } from '../motion/film';
import { scatter, seededRandom, sweep } from '../motion/particles';
import { at, onCurve, shake, spring, to, track, valueAt, wait, type Curve } from '../motion/timeline';

export const SCRATCH_GRID_SIZE = 25;
export const PORTRAIT_SIZE = 220;
export const SCRATCH_CELL_SIZE = PORTRAIT_SIZE / SCRATCH_GRID_SIZE;

/** While the coating covers the hero. */
export const SHOWN = {
  overlayOpacity: track(0, at(0, to(1, 400))),
  hintOpacity: track(0, at(600, to(1, 400))),
};

/** From the moment at which enough of the coating has been scratched away. */
// prettier-ignore
export const REVEALED = {
  starProgress: track(0, at(300, to(1, 1200, 'outCubic'))),
  scratchOverlayOpacity: track(1, at(0, to(0, 500))),
  rayProgress: track(0, at(0, to(1, 2500, 'outQuad'))),
  ringGlow: track(0, at(0, to(1, 300), to(0.5, 500), to(0.8, 500), to(0.3, 700))),
  spin: track(0, at(0, to(60, 6000, 'outQuad'))),
  ringScale: track(1, at(0, spring(1.1, 6, 100), to(1, 500))),
  textOpacity: track(0, at(600, to(1, 500))),
  gleamX: track(-220, at(200, to(220, 600))),
  textY: track(30, at(600, spring(0, 12, 100))),
  gleamOpacity: track(0, at(200, to(0.85, 150), wait(400), to(0, 200))),
  shakeX: track(0, at(0, ...shake(6, -5, 4, -3, 0))),
  glowScale: track(0, at(0, to(1.4, 400, 'outCubic'), to(1.2, 300))),
  glowOpacity: track(0, at(0, to(0.8, 300), to(0.5, 400))),
  glowPulse: track(0, at(700, to(1, 2000, 'inOutSine'), to(0.3, 2000, 'inOutSine'))),
  hintOpacity: track(1, at(0, to(0, 200))),
};
const T = REVEALED;

export const RAYS = Array.from({ length: 40 }, (_, i) => ({
  angle: (i / 40) * 360,
  length: PORTRAIT_SIZE * (0.4 + seededRandom(i * 53 + 7) * 3.1),
  width: 0.5 + seededRandom(i * 67 + 11) * 5.5,
  opacity: 0.08 + seededRandom(i * 79 + 13) * 0.52,
}));

// prettier-ignore
const rayCurves: { scale: Curve; opacity: Curve } = {
  scale: [[0, 0], [0.2, 1.3], [0.5, 1.05], [1, 1]],
  opacity: [[0, 0], [0.15, 1], [0.5, 0.7], [1, 0.5]],
};

// prettier-ignore
const starCurves: { scale: Curve; opacity: Curve } = {
  scale: [[0, 0], [0.1, 2.2], [0.3, 1.2], [0.6, 0.6], [1, 0]],
  opacity: [[0, 0], [0.08, 1], [0.3, 1], [0.7, 0.4], [1, 0]],
};

export const STARS = Array.from({ length: 12 }, (_, i) => {
  const def = {
    angle: seededRandom(i * 13) * 360,
    distance: 88 + seededRandom(i * 19) * PORTRAIT_SIZE * 0.7,
    size: 8 + seededRandom(i * 23) * 18,
    delay: 0,
  };
  return {
    def,
    symbol: ['✦', '✧', '⬥', '✦'][Math.floor(def.angle / 90)]!,
    animation: scatter(def, T.starProgress, starCurves, { rotate: 540, slowsDown: true }),
  };
});

const auraPulseCurve: Curve = [
  [0, 0.4],
  [0.5, 0.7],
  [1, 0.4],
];

/** For views that move only after the hero is revealed. */
export const REST = filmOf({});

export const FILMS = {
  overlay: filmOf({ opacity: SHOWN.overlayOpacity }),
  hint: filmOf({ opacity: SHOWN.hintOpacity }),
  hintGone: filmOf({ opacity: T.hintOpacity }),
  coating: filmOf({ opacity: T.scratchOverlayOpacity }),
  shake: filmOf({ x: T.shakeX }),
  ring: filmOf({ scale: T.ringScale }),
  ringGlow: film([T.ringGlow], (ms) => ({ opacity: 0.4 + 0.6 * valueAt(T.ringGlow, ms) })),
  ringRest: filmOf({ opacity: track(0.4) }),
  aura: film([T.glowScale, T.glowOpacity, T.glowPulse], (ms) => {
    const pulse = valueAt(T.glowPulse, ms);
    return {
      scale: (valueAt(T.glowScale, ms) * (1.1 + 0.3 * pulse)) / 1.25,
      opacity: valueAt(T.glowOpacity, ms) * onCurve(auraPulseCurve, pulse),
    };
  }),
  rays: sweep(T.rayProgress, T.spin, rayCurves),
  gleam: film([T.gleamX, T.gleamOpacity], (ms) => ({
    x: valueAt(T.gleamX, ms),
    rotate: 15,
    opacity: valueAt(T.gleamOpacity, ms),
  })),
  text: filmOf({ y: T.textY, opacity: T.textOpacity }),
};
