import { seededRandom } from '@/rules/seededRandom';

import { film, filmOf, scattered, type Film } from './film';
import { onCurve, valueAt, type Curve, type Track } from './timeline';

/** Where the particles of every celebration fly. Drawn from fixed seeds, so each showing looks the same. */

export { seededRandom };

const many = <T>(count: number, make: (i: number) => T): T[] =>
  Array.from({ length: count }, (_, i) => make(i));

/** A range as [least, width]. */
type Range = readonly [number, number];
const valueInRange = ([least, width]: Range, share: number) => least + width * share;

export type FireworkDef = {
  /** Degrees, clockwise from the right. */
  angle: number;
  distance: number;
  size: number;
  colorIdx: number;
  symbol: '★' | '✦';
  wave: number;
  phaseOffset: number;
};

type Fireworks = { count: number; waves: number; distance: Range; star: Range; spark: Range };

export const makeFireworks = ({ count, waves, distance, star, spark }: Fireworks): FireworkDef[] =>
  many(count, (i) => {
    const big = seededRandom(i * 7 + 5) > 0.75;
    return {
      angle: 360 * seededRandom(i * 17 + 3),
      distance: valueInRange(distance, seededRandom(i * 3 + 2)),
      size: valueInRange(big ? star : spark, seededRandom(i * 3 + 3)),
      colorIdx: i % 5,
      symbol: big ? '★' : '✦',
      wave: Math.floor(waves * seededRandom(i * 31 + 7)),
      phaseOffset: seededRandom(i * 23 + 11),
    };
  });

export type SparkleDef = {
  /** Radians. */
  angle: number;
  radius: number;
  size: number;
  /** Radians over the whole showing; below zero it turns the other way. */
  speed: number;
  drift: number;
};

export const makeSparkles = (count: number, radius: Range, drift: Range): SparkleDef[] =>
  many(count, (i) => ({
    angle: 2 * Math.PI * seededRandom(i * 19 + 7),
    radius: valueInRange(radius, seededRandom(i * 23 + 3)),
    size: 2 + 5 * seededRandom(i * 11 + 5),
    speed: (0.5 + 1.5 * seededRandom(i * 31 + 1)) * (i % 2 ? -1 : 1),
    drift: valueInRange(drift, seededRandom(i * 7 + 9)),
  }));

export type RayShape = {
  widthCore: number;
  widthMid: number;
  widthTip: number;
  /** Length, as a multiple of the celebration's own. */
  heightMul: number;
  baseOpacity: number;
};

/**
 * Stars and sparks are set in one size and scaled in flight: a browser takes long to find the sign in the fonts
 * for each new size.
 */
export const GLYPH = 32;

const flight: { scale: Curve; opacity: Curve } = {
  scale: [
    [0, 0],
    [0.05, 2],
    [0.2, 1.2],
    [0.6, 0.6],
    [1, 0],
  ],
  opacity: [
    [0, 0],
    [0.04, 1],
    [0.25, 1],
    [0.7, 0.4],
    [1, 0],
  ],
};

/** A burst glyph on its way out. Late ones of a wave start up to 8 % later and arrive with the others. */
export const fly = (def: FireworkDef, progress: Track): Film =>
  film(
    [progress],
    (ms) => {
      const late = 0.08 * def.phaseOffset;
      const p = Math.max(0, (valueAt(progress, ms) - late) / (1 - late));
      const way = def.distance * (1 - (1 - p) ** 2);
      const angle = (def.angle * Math.PI) / 180;
      return {
        x: Math.cos(angle) * way,
        y: Math.sin(angle) * way,
        turn: 400 * p,
        scale: (def.size / GLYPH) * onCurve(flight.scale, p),
        opacity: onCurve(flight.opacity, p),
      };
    },
    scattered,
  );

const orbit: { scale: Curve; opacity: Curve } = {
  scale: [
    [0, 0],
    [0.5, 1.2],
    [1, 0.3],
  ],
  opacity: [
    [0, 0],
    [0.15, 0.9],
    [0.5, 1],
    [0.85, 0.6],
    [1, 0],
  ],
};

/** A spark that circles the centre. */
export const circle = (def: SparkleDef, progress: Track): Film =>
  film([progress], (ms) => {
    const p = valueAt(progress, ms);
    const angle = def.angle + def.speed * p;
    const radius = def.radius + def.drift * Math.sin(3 * p);
    return {
      x: Math.cos(angle) * radius,
      y: Math.sin(angle) * radius,
      scale: ((def.size > 4 ? 10 : 6) / GLYPH) * onCurve(orbit.scale, p),
      opacity: onCurve(orbit.opacity, p),
    };
  });

export type RayFilms = { turning: Film; shapes: { shape: RayShape; film: Film }[] };

/** Rays turn together; each kind breathes and shines by itself. */
export const rays = (shapes: RayShape[], opacity: Track, rotation: Track, pulse: Track): RayFilms => ({
  turning: filmOf({ turn: rotation }),
  shapes: shapes.map((shape) => ({
    shape,
    film: film([opacity, pulse], (ms) => {
      const beat = valueAt(pulse, ms);
      return { opacity: valueAt(opacity, ms) * (shape.baseOpacity + 0.12 * beat), stretch: 1 + 0.05 * beat };
    }),
  })),
});

type BurstValues =
  `${'bloom' | 'halo' | 'glow' | 'impact'}${'Scale' | 'Opacity'}` | `ray${'Opacity' | 'Rotation' | 'Pulse'}`;

/** The light behind what was won: it flares up where the prize lands. */
export const burst = (tracks: Record<BurstValues, Track>, shapes: RayShape[]) => ({
  bloom: filmOf({ scale: tracks.bloomScale, opacity: tracks.bloomOpacity }),
  halo: filmOf({ scale: tracks.haloScale, opacity: tracks.haloOpacity }),
  glow: filmOf({ scale: tracks.glowScale, opacity: tracks.glowOpacity }),
  impact: filmOf({ scale: tracks.impactScale, opacity: tracks.impactOpacity }),
  rays: rays(shapes, tracks.rayOpacity, tracks.rayRotation, tracks.rayPulse),
});

type ScatterDef = {
  /** Degrees, clockwise from the right. */
  angle: number;
  distance: number;
  size: number;
  /** How late it starts, as a share of the whole way. */
  delay: number;
};

/** A glyph of the simpler celebrations: straight out, and gone. */
export const scatter = (
  def: ScatterDef,
  progress: Track,
  curves: { scale: Curve; opacity: Curve },
  { turn = 0, slowing = false } = {},
): Film =>
  film(
    [progress],
    (ms) => {
      const p = Math.max(0, (valueAt(progress, ms) - def.delay) / (1 - def.delay));
      const way = def.distance * (slowing ? 1 - (1 - p) ** 2 : p);
      const angle = (def.angle * Math.PI) / 180;
      return {
        x: Math.cos(angle) * way,
        y: Math.sin(angle) * way,
        turn: turn * p,
        scale: (def.size / GLYPH) * onCurve(curves.scale, p),
        opacity: onCurve(curves.opacity, p),
      };
    },
    scattered,
  );

export type GoldenRayDef = { angle: number; length: number; width: number; opacity: number };

/** Many thin rays grow and turn together, so one film moves them all. */
export const sweep = (progress: Track, spin: Track, curves: { stretch: Curve; opacity: Curve }): Film =>
  film([progress, spin], (ms) => {
    const p = valueAt(progress, ms);
    return {
      turn: valueAt(spin, ms),
      scale: onCurve(curves.stretch, p),
      opacity: onCurve(curves.opacity, p),
    };
  });
