import { AmbientLight, DirectionalLight, PointLight, SpotLight, type Light } from 'three';

type Place = readonly [x: number, y: number, z: number];

export type Lamp =
  | { kind: 'ambient'; power: number; color: string }
  | { kind: 'sun'; power: number; color: string; at: Place }
  | { kind: 'bulb'; power: number; color: string; at: Place; reach: number }
  | { kind: 'spot'; power: number; color: string; at: Place };

const CONE = 0.5;

function made(lamp: Lamp): Light {
  const { kind, power, color } = lamp;
  if (kind === 'ambient') return new AmbientLight(color, power);
  if (kind === 'sun') return new DirectionalLight(color, power);
  if (kind === 'bulb') return new PointLight(color, power, lamp.reach);
  return new SpotLight(color, power, 0, CONE, CONE);
}

export const lit = (lamps: readonly Lamp[]): Light[] =>
  lamps.map((lamp) => {
    const light = made(lamp);
    if (lamp.kind !== 'ambient') light.position.set(...lamp.at);
    return light;
  });

/** The showcase: warm from all sides, with a golden edge from behind. */
export const SHOWCASE: readonly Lamp[] = [
  { kind: 'ambient', power: 2, color: '#FFFFFF' },
  { kind: 'sun', power: 3, color: '#FFFFFF', at: [4, 6, 4] },
  { kind: 'sun', power: 2, color: '#FFF5E0', at: [-4, 3, -2] },
  { kind: 'sun', power: 2, color: '#FFFFFF', at: [0, 2, 5] },
  { kind: 'sun', power: 1.5, color: '#FFFFFF', at: [4, 2, 0] },
  { kind: 'sun', power: 1.5, color: '#FFD700', at: [0, 2, -5] },
  { kind: 'sun', power: 1, color: '#FFF5E0', at: [0, -4, 0] },
  { kind: 'bulb', power: 1.2, color: '#FFFFFF', at: [0, -3, 2], reach: 12 },
  { kind: 'bulb', power: 1, color: '#FFFFFF', at: [2, 0, 2], reach: 10 },
  { kind: 'bulb', power: 1, color: '#FFFFFF', at: [-2, 0, 2], reach: 10 },
  { kind: 'bulb', power: 1, color: '#FFFFFF', at: [0, 0, -2], reach: 10 },
  { kind: 'bulb', power: 1.5, color: '#FFE4B5', at: [0, 3, 0], reach: 10 },
  { kind: 'spot', power: 3, color: '#FFFFFF', at: [0, 8, 0] },
];

/** Over the picture of a camera: brighter, with the colour of the mood from above. */
export const outdoors = (tint: string, side: string): readonly Lamp[] => [
  { kind: 'ambient', power: 2.5, color: '#FFFFFF' },
  { kind: 'sun', power: 3, color: '#FFFFFF', at: [4, 6, 4] },
  { kind: 'sun', power: 2, color: side, at: [-4, 3, -2] },
  { kind: 'sun', power: 2, color: '#FFFFFF', at: [0, 2, 5] },
  { kind: 'bulb', power: 2, color: tint, at: [0, 3, 0], reach: 12 },
  { kind: 'bulb', power: 1.5, color: '#FFFFFF', at: [0, -3, 2], reach: 12 },
];
