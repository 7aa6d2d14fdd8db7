import {
  ACESFilmicToneMapping,
  Color,
  DataTexture,
  EquirectangularReflectionMapping,
  PMREMGenerator,
  SRGBColorSpace,
  type Texture,
  Vector3,
  type WebGLRenderer,
} from 'three';

import type { Room } from './lamps';

/** A smaller picture breaks the shaders. */
const [WIDTH, HEIGHT] = [64, 32];
/** The picture holds brightness from 0 to 1, and the scene multiplies it with this. */
export const BRIGHTEST = 8;
/** How far a lamp's light spreads on the walls, in radians. */
const SPREAD = 0.32;

/** The light that falls into the middle of a room from each direction, as a picture of its walls. */
export function paintWalls({ walls, lamps }: Room): Uint8Array {
  const base = new Color(walls);
  const spots = lamps.map(({ to, power, color }) => ({
    to: new Vector3(...to).normalize(),
    light: new Color(color).multiplyScalar(power / (2 * Math.PI * SPREAD ** 2)),
  }));
  const dots = new Uint8Array(WIDTH * HEIGHT * 4);
  const [way, shown] = [new Vector3(), new Color()];
  for (let dot = 0; dot < WIDTH * HEIGHT; dot++) {
    const around = (((dot % WIDTH) + 0.5) / WIDTH - 0.5) * 2 * Math.PI;
    const up = ((Math.floor(dot / WIDTH) + 0.5) / HEIGHT - 0.5) * Math.PI;
    way.set(Math.cos(up) * Math.cos(around), Math.sin(up), Math.cos(up) * Math.sin(around));
    shown.copy(base);
    for (const { to, light } of spots) {
      const share = Math.exp(-(way.angleTo(to) ** 2) / (2 * SPREAD ** 2));
      shown.r += light.r * share;
      shown.g += light.g * share;
      shown.b += light.b * share;
    }
    shown.multiplyScalar(1 / BRIGHTEST).convertLinearToSRGB();
    dots.set([...shown.toArray().map((part) => Math.min(255, Math.round(part * 255))), 255], dot * 4);
  }
  return dots;
}

/**
 * The lamps of a room as its reflection in things: one look at a picture in place of a sum over a dozen lamps for
 * every dot, which cheap phones cannot do fifty times a second. It is painted, not drawn with the renderer: a phone's
 * drawing surface comes with an uncleared depth buffer, in which a drawn room turns out black.
 */
export function furnish(renderer: WebGLRenderer, room: Room): Texture {
  renderer.toneMapping = ACESFilmicToneMapping;
  const walls = new DataTexture(paintWalls(room), WIDTH, HEIGHT);
  walls.colorSpace = SRGBColorSpace;
  walls.mapping = EquirectangularReflectionMapping;
  walls.needsUpdate = true;
  const maker = new PMREMGenerator(renderer);
  const { texture } = maker.fromEquirectangular(walls);
  maker.dispose();
  walls.dispose();
  return texture;
}
