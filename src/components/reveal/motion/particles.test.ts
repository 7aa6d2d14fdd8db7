import { seededRandom } from '@/rules/seededRandom';

import { FIREWORKS as ARTIFACT, FLYING_LIGHTS } from '../tables/artifact';
import { FIREWORKS, SPARKLES } from '../tables/badge';
import { SPARKLES as CARD } from '../tables/card';
import { RAYS as HERO_RAYS, STARS } from '../tables/hero';
import { RAYS, SPARKLES as MISSION } from '../tables/mission';
import { DUST_PARTICLES, FIREWORKS as STAMP } from '../tables/stamp';

const near = (values: Record<string, number>) =>
  Object.fromEntries(Object.entries(values).map(([key, value]) => [key, expect.closeTo(value, 1)]));

it('creates the same random numbers on every phone', () => {
  expect([0, 1, 2].map((n) => seededRandom(n).toFixed(6))).toEqual(['0.908736', '0.258353', '0.825632']);
});

it.each([
  ['firework', FIREWORKS[0], { angle: 11.25, distance: 451.5, size: 8.31, wave: 1, phaseOffset: 0.76 }],
  ['star', FIREWORKS[4], { angle: 97.45, distance: 123.1, size: 32.16, wave: 2 }],
  ['dust particle', DUST_PARTICLES[0], { x: -121.8, size: 7.13, delay: 46.9, drift: -9.4 }],
  ['star of a hero', STARS[2], { angle: 145.19, distance: 228.17, size: 11.8 }],
  ['sparkle of a mission', MISSION[0], { angle: 11.25, distance: 218.8 }],
  ['sparkle of a card', CARD[0], { angle: 11.25, distance: 205.1, size: 11.8, delay: 0.229 }],
  ['glow of an artifact', FLYING_LIGHTS[5], { angle: 128.6 }],
])('creates the %s', (_, particle, values) => {
  expect(particle!.def).toMatchObject(near(values));
});

it('creates sparkles and rays', () => {
  expect(SPARKLES[1]).toMatchObject(near({ speed: -1.461, radius: 221.4 }));
  expect(HERO_RAYS[0]).toMatchObject(near({ length: 266.58, width: 4.69, opacity: 0.565 }));
  expect(RAYS[0]).toMatchObject(near({ length: 228.6, width: 4.05, opacity: 0.473 }));
});

it.each([
  ['badge', FIREWORKS, [14, 23, 17, 6], 10],
  ['stamp', STAMP, [14, 23, 17, 6], 10],
  ['artifact', ARTIFACT, [11, 7, 9, 9, 12, 8, 10, 8, 3, 3], 13],
])('launches the fireworks of a %s in waves', (_, fireworks, waves, stars) => {
  expect(waves.map((_count, wave) => fireworks.filter(({ def }) => def.wave === wave).length)).toEqual(waves);
  expect(fireworks.filter(({ def }) => def.symbol === '★')).toHaveLength(stars);
});
