import { createCloud, type Rgb } from './cloud';
import type { Moving } from './stage';

/** Drifts are counted in frames of a sixtieth of a second. */
const FRAMES = 60;

type Span = readonly [least: number, most: number];

interface Dust {
  count: number;
  size: number;
  opacity: number;
  /** Around the model, and from its foot to its head. */
  radius: Span;
  height: Span;
  /** Whatever rises above `top` begins again down here. */
  top: number;
  bottom: Span;
  /** From side to side, and towards the eye. */
  sway: readonly [x: number, z: number];
  colour: () => Rgb;
  /** Radians a second. */
  turn: number;
}

const draw = ([least, most]: Span) => least + Math.random() * (most - least);

const GOLD: Rgb = [1, 0.85, 0.35];
const PALE_GOLD: Rgb = [1, 0.95, 0.7];

function mysticColour(): Rgb {
  const dice = Math.random();
  if (dice > 0.6) return [0.6, 0.2, 0.9];
  return dice > 0.3 ? [0.3, 0.5, 1] : [0.8, 0.6, 1];
}

const golden: Dust = {
  count: 150,
  size: 0.05,
  opacity: 0.85,
  radius: [0.4, 2.4],
  height: [-1.75, 1.75],
  top: 3,
  bottom: [-2, -1.5],
  sway: [0.0008, 0.0008],
  colour: () => (Math.random() < 0.5 ? GOLD : PALE_GOLD),
  turn: 0.04,
};

const mystic: Dust = {
  ...golden,
  size: 0.06,
  opacity: 0.8,
  radius: [0.4, 2.9],
  height: [-2, 2],
  top: 3.5,
  bottom: [-2.5, -2],
  sway: [0.001, 0.001],
  colour: mysticColour,
};

const still: Dust = {
  ...golden,
  count: 120,
  opacity: 0.8,
  bottom: [-2, -2],
  sway: [0.001, 0],
  colour: () => GOLD,
  turn: 0,
};

/** Specks that rise around a model, each on its own way. */
const rising =
  ({ radius, height, top, bottom, sway, turn, ...look }: Dust) =>
  (): Moving => {
    const { thing, places, moved } = createCloud(look);
    const drifts = new Float32Array(places.length);
    const put = (at: number, level: number) => {
      const [angle, far] = [draw([0, Math.PI * 2]), draw(radius)];
      places.set([Math.cos(angle) * far, level, Math.sin(angle) * far], at);
    };
    for (let at = 0; at < places.length; at += 3) {
      put(at, draw(height));
      drifts.set([draw([-0.0005, 0.0005]), draw([0.001, 0.005]), draw([-0.0005, 0.0005])], at);
    }
    return {
      thing,
      move(time, step) {
        const frames = step * FRAMES;
        for (let i = 0, at = 0; at < places.length; i++, at += 3) {
          const beat = time * 0.7 + i * 1.1;
          places[at]! += (drifts[at]! + Math.sin(beat) * sway[0]) * frames;
          places[at + 1]! += drifts[at + 1]! * frames;
          places[at + 2]! += (drifts[at + 2]! + Math.cos(beat) * sway[1]) * frames;
          if (places[at + 1]! > top) put(at, draw(bottom));
        }
        thing.rotation.y = time * turn;
        moved();
      },
    };
  };

function sparkles(): Moving {
  const { thing, places, moved } = createCloud({
    count: 60,
    size: 0.03,
    opacity: 0.6,
    colour: () => [1, 1, 1],
  });
  for (let at = 0; at < places.length; at++) places[at] = draw([-2.5, 2.5]);
  return {
    thing,
    move(time, step) {
      for (let i = 0, at = 1; at < places.length; i++, at += 3)
        places[at]! += Math.sin(time * 1.2 + i * 0.9) * 0.0008 * step * FRAMES;
      thing.rotation.y = time * 0.03;
      moved();
    },
  };
}

export const dusts = {
  golden: rising(golden),
  mystic: rising(mystic),
  still: rising(still),
  sparkles,
} as const;

export type DustName = keyof typeof dusts;
