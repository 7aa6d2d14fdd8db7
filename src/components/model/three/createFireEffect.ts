import { Group, PointLight } from 'three';

import { createParticles, type Rgb } from './createParticles';
import type { AnimatedEffect } from './turntableScene';

/** Speeds are per frame at this rate. */
const FRAMES_PER_SECOND = 60;

const randomBetween = (min: number, max: number) => min + Math.random() * (max - min);

const PALE_YELLOW: Rgb = [1, 0.95, 0.4];
const ORANGE: Rgb = [1, 0.55, 0.05];
const RED_ORANGE: Rgb = [1, 0.2, 0];
const DARK_RED: Rgb = [0.8, 0.08, 0];
const PALE: Rgb = [1, 1, 0.8];
const GOLD: Rgb = [1, 0.8, 0.2];

const LIGHTS = [
  { y: 0.5, color: '#FF6600', intensity: 5, distance: 6 },
  { y: -0.5, color: '#FF3300', intensity: 3, distance: 5 },
  { y: 1.5, color: '#FFAA00', intensity: 2, distance: 4 },
] as const;

function getFlameColor(): Rgb {
  const random = Math.random();
  if (random > 0.7) return PALE_YELLOW;
  if (random > 0.4) return ORANGE;
  return random > 0.15 ? RED_ORANGE : DARK_RED;
}

function createFlames(): AnimatedEffect {
  const count = 300;
  const { points, positions, applyPositions } = createParticles({
    count,
    size: 0.14,
    opacity: 0.9,
    color: getFlameColor,
    glitter: false,
  });
  const speeds = new Float32Array(count * 3);
  const placeFlame = (offset: number, y: number) => {
    const angle = randomBetween(0, Math.PI * 2);
    const radius = randomBetween(0.3, 1.2);
    positions.set([Math.cos(angle) * radius, y, Math.sin(angle) * radius], offset);
  };
  for (let offset = 0; offset < positions.length; offset += 3) {
    placeFlame(offset, randomBetween(-0.75, 0.75));
    speeds.set(
      [randomBetween(-0.0015, 0.0015), randomBetween(0.005, 0.017), randomBetween(-0.0015, 0.0015)],
      offset,
    );
  }
  return {
    object: points,
    update(time, deltaSeconds) {
      const frames = deltaSeconds * FRAMES_PER_SECOND;
      for (let i = 0, offset = 0; i < count; i++, offset += 3) {
        positions[offset]! += (speeds[offset]! + Math.sin(time * 3 + i * 1.7) * 0.002) * frames;
        positions[offset + 1]! += speeds[offset + 1]! * (0.8 + Math.sin(time * 5 + i) * 0.3) * frames;
        positions[offset + 2]! += (speeds[offset + 2]! + Math.cos(time * 3 + i * 1.3) * 0.002) * frames;
        if (positions[offset + 1]! > 2.5) placeFlame(offset, randomBetween(-0.8, -0.4));
      }
      applyPositions();
    },
  };
}

function createSparks(): AnimatedEffect {
  const count = 120;
  const { points, positions, applyPositions } = createParticles({
    count,
    size: 0.06,
    opacity: 0.95,
    color: () => (Math.random() > 0.5 ? PALE : GOLD),
    glitter: false,
  });
  const speeds = new Float32Array(count * 3);
  const ages = Float32Array.from({ length: count }, () => Math.random());
  const placeSpark = (offset: number) => {
    const angle = randomBetween(0, Math.PI * 2);
    const radius = randomBetween(0.2, 0.7);
    positions.set([Math.cos(angle) * radius, randomBetween(0, 0.8), Math.sin(angle) * radius], offset);
    speeds.set(
      [
        Math.cos(angle) * randomBetween(0.01, 0.03),
        randomBetween(0.015, 0.04),
        Math.sin(angle) * randomBetween(0.01, 0.03),
      ],
      offset,
    );
  };
  for (let offset = 0; offset < positions.length; offset += 3) placeSpark(offset);
  return {
    object: points,
    update(_, deltaSeconds) {
      const frames = deltaSeconds * FRAMES_PER_SECOND;
      for (let i = 0, offset = 0; i < count; i++, offset += 3) {
        ages[i]! += randomBetween(0.008, 0.012) * frames;
        const age = ages[i]!;
        positions[offset]! += speeds[offset]! * (1 - age * 0.3) * frames;
        positions[offset + 1]! += (speeds[offset + 1]! - age * 0.003) * frames;
        positions[offset + 2]! += speeds[offset + 2]! * (1 - age * 0.3) * frames;
        if (age <= 1 && positions[offset + 1]! <= 3.5) continue;
        placeSpark(offset);
        ages[i] = 0;
      }
      applyPositions();
    },
  };
}

/** Flames and sparks around a model, and their light on it. */
export function createFireEffect(): AnimatedEffect {
  const flames = createFlames();
  const sparks = createSparks();
  const group = new Group().add(flames.object, sparks.object);
  for (const { y, color, intensity, distance } of LIGHTS) {
    const light = new PointLight(color, intensity, distance);
    light.position.y = y;
    group.add(light);
  }
  return {
    object: group,
    update(time, deltaSeconds) {
      flames.update(time, deltaSeconds);
      sparks.update(time, deltaSeconds);
    },
  };
}
