import { Group, PointLight } from 'three';

import { createCloud, type Rgb } from './cloud';
import type { Moving } from './stage';

/** Everything below is counted in frames of a sixtieth of a second. */
const FRAMES = 60;

const between = (least: number, most: number) => least + Math.random() * (most - least);

const PALE_YELLOW: Rgb = [1, 0.95, 0.4];
const ORANGE: Rgb = [1, 0.55, 0.05];
const RED_ORANGE: Rgb = [1, 0.2, 0];
const DARK_RED: Rgb = [0.8, 0.08, 0];
const PALE: Rgb = [1, 1, 0.8];
const GOLD: Rgb = [1, 0.8, 0.2];

function flameColour(): Rgb {
  const draw = Math.random();
  if (draw > 0.7) return PALE_YELLOW;
  if (draw > 0.4) return ORANGE;
  return draw > 0.15 ? RED_ORANGE : DARK_RED;
}

function flames(): Moving {
  const count = 300;
  const { thing, places, moved } = createCloud({
    count,
    size: 0.14,
    opacity: 0.9,
    colour: flameColour,
    glitter: false,
  });
  const speeds = new Float32Array(count * 3);
  const light = (at: number, height: number) => {
    const [angle, radius] = [between(0, Math.PI * 2), between(0.3, 1.2)];
    places[at] = Math.cos(angle) * radius;
    places[at + 1] = height;
    places[at + 2] = Math.sin(angle) * radius;
  };
  for (let at = 0; at < places.length; at += 3) {
    light(at, between(-0.75, 0.75));
    speeds.set([between(-0.0015, 0.0015), between(0.005, 0.017), between(-0.0015, 0.0015)], at);
  }
  return {
    thing,
    move(time, step) {
      const frames = step * FRAMES;
      for (let i = 0, at = 0; i < count; i++, at += 3) {
        places[at]! += (speeds[at]! + Math.sin(time * 3 + i * 1.7) * 0.002) * frames;
        places[at + 1]! += speeds[at + 1]! * (0.8 + Math.sin(time * 5 + i) * 0.3) * frames;
        places[at + 2]! += (speeds[at + 2]! + Math.cos(time * 3 + i * 1.3) * 0.002) * frames;
        if (places[at + 1]! > 2.5) light(at, between(-0.8, -0.4));
      }
      moved();
    },
  };
}

function sparks(): Moving {
  const count = 120;
  const { thing, places, moved } = createCloud({
    count,
    size: 0.06,
    opacity: 0.95,
    colour: () => (Math.random() > 0.5 ? PALE : GOLD),
    glitter: false,
  });
  const speeds = new Float32Array(count * 3);
  const ages = Float32Array.from({ length: count }, () => Math.random());
  const strike = (at: number) => {
    const [angle, radius] = [between(0, Math.PI * 2), between(0.2, 0.7)];
    places.set([Math.cos(angle) * radius, between(0, 0.8), Math.sin(angle) * radius], at);
    speeds.set(
      [Math.cos(angle) * between(0.01, 0.03), between(0.015, 0.04), Math.sin(angle) * between(0.01, 0.03)],
      at,
    );
  };
  for (let at = 0; at < places.length; at += 3) strike(at);
  return {
    thing,
    move(_, step) {
      const frames = step * FRAMES;
      for (let i = 0, at = 0; i < count; i++, at += 3) {
        ages[i]! += between(0.008, 0.012) * frames;
        const age = ages[i]!;
        places[at]! += speeds[at]! * (1 - age * 0.3) * frames;
        places[at + 1]! += (speeds[at + 1]! - age * 0.003) * frames;
        places[at + 2]! += speeds[at + 2]! * (1 - age * 0.3) * frames;
        if (age <= 1 && places[at + 1]! <= 3.5) continue;
        strike(at);
        ages[i] = 0;
      }
      moved();
    },
  };
}

/** Flames and sparks around a thing, and their light on it. */
export function fire(): Moving {
  const [low, high] = [flames(), sparks()];
  const thing = new Group().add(low.thing, high.thing);
  for (const [height, power, color, reach] of [
    [0.5, 5, '#FF6600', 6],
    [-0.5, 3, '#FF3300', 5],
    [1.5, 2, '#FFAA00', 4],
  ] as const) {
    const glow = new PointLight(color, power, reach);
    glow.position.y = height;
    thing.add(glow);
  }
  return {
    thing,
    move(time, step) {
      low.move(time, step);
      high.move(time, step);
    },
  };
}
