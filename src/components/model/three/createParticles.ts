import {
  AdditiveBlending,
  BufferAttribute,
  BufferGeometry,
  DataTexture,
  Points,
  PointsMaterial,
  type Texture,
} from 'three';

export type Rgb = readonly [red: number, green: number, blue: number];

interface ParticleOptions {
  count: number;
  size: number;
  opacity: number;
  color: () => Rgb;
  /** Draws particles as small stars instead of squares. */
  glitter?: boolean;
}

const TEXTURE_SIZE = 32;

/** From 0 at the centre of the texture to 1 at its edge. */
const getDistanceFromCentre = (pixel: number) => Math.abs((pixel + 0.5) / (TEXTURE_SIZE / 2) - 1);

/** A small star with eight rays. */
function createStarTexture(): Texture {
  const pixels = new Uint8Array(TEXTURE_SIZE * TEXTURE_SIZE * 4).fill(255);
  for (let i = 0; i < TEXTURE_SIZE * TEXTURE_SIZE; i++) {
    const x = getDistanceFromCentre(i % TEXTURE_SIZE);
    const y = getDistanceFromCentre(Math.floor(i / TEXTURE_SIZE));
    const fadeOut = Math.max(0, 1 - Math.hypot(x, y));
    const straightRays = 0.035 / (Math.min(x, y) + 0.035);
    const diagonalRays = (0.5 * 0.03) / (Math.abs(x - y) + 0.03);
    const centre = fadeOut ** 6 * 1.5;
    const alpha = Math.min(1, Math.max(straightRays, diagonalRays * fadeOut) * fadeOut + centre);
    pixels[i * 4 + 3] = Math.round(255 * alpha);
  }
  const texture = new DataTexture(pixels, TEXTURE_SIZE, TEXTURE_SIZE);
  texture.needsUpdate = true;
  return texture;
}

/**
 * Particles with additive blending. `positions` contains x, y and z of each particle. After changing them, call
 * `applyPositions`.
 */
export function createParticles({ count, size, opacity, color, glitter = true }: ParticleOptions) {
  const positions = new Float32Array(count * 3);
  const positionAttribute = new BufferAttribute(positions, 3);
  const colors = Float32Array.from(Array.from({ length: count }, color).flat());
  const geometry = new BufferGeometry()
    .setAttribute('position', positionAttribute)
    .setAttribute('color', new BufferAttribute(colors, 3));
  const material = new PointsMaterial({
    size: glitter ? size * 1.8 : size,
    map: glitter ? createStarTexture() : null,
    opacity,
    vertexColors: true,
    transparent: true,
    blending: AdditiveBlending,
    depthWrite: false,
  });
  const points = new Points(geometry, material);
  // The particles move out of the bounds that three.js computed at the start.
  points.frustumCulled = false;
  return {
    points,
    positions,
    applyPositions: () => {
      positionAttribute.needsUpdate = true;
    },
  };
}
