import { createParticles, type Rgb } from './createParticles';
import type { AnimatedEffect } from './turntableScene';

/** Speeds are per frame at this rate. */
const FRAMES_PER_SECOND = 60;

type Range = readonly [min: number, max: number];

interface DustOptions {
  count: number;
  size: number;
  opacity: number;
  /** Where particles start: their distance from the vertical axis, and their height. */
  radius: Range;
  height: Range;
  /** A particle that rises above `top` starts again at `bottom`. */
  top: number;
  bottom: Range;
  /** The sideways movement. */
  sway: readonly [x: number, z: number];
  color: () => Rgb;
  /** In radians per second. */
  rotationSpeed: number;
}

const randomIn = ([min, max]: Range) => min + Math.random() * (max - min);

const GOLD: Rgb = [1, 0.85, 0.35];
const PALE_GOLD: Rgb = [1, 0.95, 0.7];

function getMysticColor(): Rgb {
  const random = Math.random();
  if (random > 0.6) return [0.6, 0.2, 0.9];
  return random > 0.3 ? [0.3, 0.5, 1] : [0.8, 0.6, 1];
}

const golden: DustOptions = {
  count: 150,
  size: 0.05,
  opacity: 0.85,
  radius: [0.4, 2.4],
  height: [-1.75, 1.75],
  top: 3,
  bottom: [-2, -1.5],
  sway: [0.0008, 0.0008],
  color: () => (Math.random() < 0.5 ? GOLD : PALE_GOLD),
  rotationSpeed: 0.04,
};

const mystic: DustOptions = {
  ...golden,
  size: 0.06,
  opacity: 0.8,
  radius: [0.4, 2.9],
  height: [-2, 2],
  top: 3.5,
  bottom: [-2.5, -2],
  sway: [0.001, 0.001],
  color: getMysticColor,
};

const still: DustOptions = {
  ...golden,
  count: 120,
  opacity: 0.8,
  bottom: [-2, -2],
  sway: [0.001, 0],
  color: () => GOLD,
  rotationSpeed: 0,
};

/** Particles that rise around a model, each with its own speed. */
const createRisingDust =
  ({ radius, height, top, bottom, sway, rotationSpeed, ...particleOptions }: DustOptions) =>
  (): AnimatedEffect => {
    const { points, positions, applyPositions } = createParticles(particleOptions);
    const speeds = new Float32Array(positions.length);
    const placeParticle = (offset: number, y: number) => {
      const angle = randomIn([0, Math.PI * 2]);
      const distance = randomIn(radius);
      positions.set([Math.cos(angle) * distance, y, Math.sin(angle) * distance], offset);
    };
    for (let offset = 0; offset < positions.length; offset += 3) {
      placeParticle(offset, randomIn(height));
      speeds.set(
        [randomIn([-0.0005, 0.0005]), randomIn([0.001, 0.005]), randomIn([-0.0005, 0.0005])],
        offset,
      );
    }
    return {
      object: points,
      update(time, deltaSeconds) {
        const frames = deltaSeconds * FRAMES_PER_SECOND;
        for (let i = 0, offset = 0; offset < positions.length; i++, offset += 3) {
          const phase = time * 0.7 + i * 1.1;
          positions[offset]! += (speeds[offset]! + Math.sin(phase) * sway[0]) * frames;
          positions[offset + 1]! += speeds[offset + 1]! * frames;
          positions[offset + 2]! += (speeds[offset + 2]! + Math.cos(phase) * sway[1]) * frames;
          if (positions[offset + 1]! > top) placeParticle(offset, randomIn(bottom));
        }
        points.rotation.y = time * rotationSpeed;
        applyPositions();
      },
    };
  };

function createSparkles(): AnimatedEffect {
  const { points, positions, applyPositions } = createParticles({
    count: 60,
    size: 0.03,
    opacity: 0.6,
    color: () => [1, 1, 1],
  });
  for (let i = 0; i < positions.length; i++) positions[i] = randomIn([-2.5, 2.5]);
  return {
    object: points,
    update(time, deltaSeconds) {
      // The offset starts at 1, because only the y coordinates change.
      for (let i = 0, offset = 1; offset < positions.length; i++, offset += 3)
        positions[offset]! += Math.sin(time * 1.2 + i * 0.9) * 0.0008 * deltaSeconds * FRAMES_PER_SECOND;
      points.rotation.y = time * 0.03;
      applyPositions();
    },
  };
}

export const DUST_EFFECTS = {
  golden: createRisingDust(golden),
  mystic: createRisingDust(mystic),
  still: createRisingDust(still),
  sparkles: createSparkles,
} as const;

export type DustEffectName = keyof typeof DUST_EFFECTS;
