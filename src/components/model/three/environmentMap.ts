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

import type { SceneLighting } from './lighting';

/** In pixels. The shaders do not work with a smaller image. */
const WIDTH = 64;
const HEIGHT = 32;
/** The image contains brightness from 0 to 1, and the scene multiplies it by this factor. */
export const ENVIRONMENT_INTENSITY = 8;
/** The size of a light in the image, in radians. */
const LIGHT_RADIUS = 0.32;

/** Draws the light from all directions as an equirectangular image. */
export function drawEnvironmentImage({ ambientColor, lights }: SceneLighting): Uint8Array {
  const ambient = new Color(ambientColor);
  const spots = lights.map(({ direction, intensity, color }) => ({
    direction: new Vector3(...direction).normalize(),
    light: new Color(color).multiplyScalar(intensity / (2 * Math.PI * LIGHT_RADIUS ** 2)),
  }));
  const pixels = new Uint8Array(WIDTH * HEIGHT * 4);
  const pixelDirection = new Vector3();
  const color = new Color();
  for (let pixel = 0; pixel < WIDTH * HEIGHT; pixel++) {
    const longitude = (((pixel % WIDTH) + 0.5) / WIDTH - 0.5) * 2 * Math.PI;
    const latitude = ((Math.floor(pixel / WIDTH) + 0.5) / HEIGHT - 0.5) * Math.PI;
    pixelDirection.set(
      Math.cos(latitude) * Math.cos(longitude),
      Math.sin(latitude),
      Math.cos(latitude) * Math.sin(longitude),
    );
    color.copy(ambient);
    for (const { direction, light } of spots) {
      const share = Math.exp(-(pixelDirection.angleTo(direction) ** 2) / (2 * LIGHT_RADIUS ** 2));
      color.r += light.r * share;
      color.g += light.g * share;
      color.b += light.b * share;
    }
    color.multiplyScalar(1 / ENVIRONMENT_INTENSITY).convertLinearToSRGB();
    const rgb = color.toArray().map((channel) => Math.min(255, Math.round(channel * 255)));
    pixels.set([...rgb, 255], pixel * 4);
  }
  return pixels;
}

/**
 * Creates an environment map with all lights. Cheap phones are too slow to compute a dozen separate lights for every pixel.
 * The image is computed here and not rendered with three.js: on phones the depth buffer is not cleared at first, and the
 * rendered map would be black.
 */
export function createEnvironmentMap(renderer: WebGLRenderer, lighting: SceneLighting): Texture {
  renderer.toneMapping = ACESFilmicToneMapping;
  const image = new DataTexture(drawEnvironmentImage(lighting), WIDTH, HEIGHT);
  image.colorSpace = SRGBColorSpace;
  image.mapping = EquirectangularReflectionMapping;
  image.needsUpdate = true;
  const generator = new PMREMGenerator(renderer);
  const { texture } = generator.fromEquirectangular(image);
  generator.dispose();
  image.dispose();
  return texture;
}
