import {
  ACESFilmicToneMapping,
  DataTexture,
  EquirectangularReflectionMapping,
  PMREMGenerator,
  SRGBColorSpace,
  type Texture,
  type WebGLRenderer,
} from 'three';

const [WIDTH, HEIGHT] = [64, 32];
const WARM_WHITE = [0xff, 0xf5, 0xe0, 0xff];

/**
 * What metals mirror: a warm white all around. A phone's drawing surface comes with an uncleared depth buffer, in which
 * a room that is itself drawn comes out black, so this one is a picture. A smaller one breaks the shaders.
 */
export function furnish(renderer: WebGLRenderer): Texture {
  renderer.toneMapping = ACESFilmicToneMapping;
  const walls = new DataTexture(
    Uint8Array.from({ length: WIDTH * HEIGHT * 4 }, (_, index) => WARM_WHITE[index % 4]!),
    WIDTH,
    HEIGHT,
  );
  walls.colorSpace = SRGBColorSpace;
  walls.mapping = EquirectangularReflectionMapping;
  walls.needsUpdate = true;
  const maker = new PMREMGenerator(renderer);
  const room = maker.fromEquirectangular(walls).texture;
  maker.dispose();
  walls.dispose();
  return room;
}
