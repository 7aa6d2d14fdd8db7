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

interface CloudOptions {
  count: number;
  size: number;
  opacity: number;
  colour: () => Rgb;
  /** Squares suit fire; everything else glitters. */
  glitter?: boolean;
}

const SIDE = 32;

/** A small star with eight rays: without it points are squares. */
function spark(): Texture {
  const dots = new Uint8Array(SIDE * SIDE * 4).fill(255);
  for (let i = 0; i < SIDE * SIDE; i++) {
    const [x, y] = [i % SIDE, Math.floor(i / SIDE)].map((at) => Math.abs((at + 0.5) / (SIDE / 2) - 1)) as [
      number,
      number,
    ];
    const fall = Math.max(0, 1 - Math.hypot(x, y));
    const cross = 0.035 / (Math.min(x, y) + 0.035);
    const slant = (0.5 * 0.03) / (Math.abs(x - y) + 0.03);
    const light = Math.min(1, Math.max(cross, slant * fall) * fall + fall ** 6 * 1.5);
    dots[i * 4 + 3] = Math.round(255 * light);
  }
  const texture = new DataTexture(dots, SIDE, SIDE);
  texture.needsUpdate = true;
  return texture;
}

/** Points that shine through each other. `places` holds three numbers a point: change them, then call `moved`. */
export function createCloud({ count, size, opacity, colour, glitter = true }: CloudOptions) {
  const places = new Float32Array(count * 3);
  const position = new BufferAttribute(places, 3);
  const colours = Float32Array.from(Array.from({ length: count }, colour).flat());
  const geometry = new BufferGeometry()
    .setAttribute('position', position)
    .setAttribute('color', new BufferAttribute(colours, 3));
  const material = new PointsMaterial({
    size: glitter ? size * 1.8 : size,
    map: glitter ? spark() : null,
    opacity,
    vertexColors: true,
    transparent: true,
    blending: AdditiveBlending,
    depthWrite: false,
  });
  const thing = new Points(geometry, material);
  // The points wander out of the bounds that three.js measured at the start.
  thing.frustumCulled = false;
  return {
    thing,
    places,
    moved: () => {
      position.needsUpdate = true;
    },
  };
}
