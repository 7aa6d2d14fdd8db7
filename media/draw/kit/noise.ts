import { createRandom } from './random';

/** Creates smooth noise between about -0.7 and 0.7. The same seed gives the same noise. */
function createPerlinNoise(seed: number): (x: number, y: number) => number {
  const random = createRandom(seed);
  const order = new Uint8Array(512);
  for (let i = 0; i < 256; i++) order[i] = i;
  for (let i = 255; i > 0; i--) {
    const j = Math.floor(random() * (i + 1));
    [order[i], order[j]] = [order[j]!, order[i]!];
  }
  order.copyWithin(256, 0, 256);
  const gx = new Float32Array(256);
  const gy = new Float32Array(256);
  for (let i = 0; i < 256; i++) {
    const angle = random() * 2 * Math.PI;
    gx[i] = Math.cos(angle);
    gy[i] = Math.sin(angle);
  }
  return (x, y) => {
    const x0 = Math.floor(x);
    const y0 = Math.floor(y);
    const u = x - x0;
    const v = y - y0;
    const a = order[x0 & 255]!;
    const b = order[(x0 + 1) & 255]!;
    const row = y0 & 255;
    const below = (y0 + 1) & 255;
    const aa = order[a + row]!;
    const ba = order[b + row]!;
    const ab = order[a + below]!;
    const bb = order[b + below]!;
    const su = u * u * (3 - 2 * u);
    const sv = v * v * (3 - 2 * v);
    const top = gx[aa]! * u + gy[aa]! * v;
    const topRight = gx[ba]! * (u - 1) + gy[ba]! * v;
    const foot = gx[ab]! * u + gy[ab]! * (v - 1);
    const footRight = gx[bb]! * (u - 1) + gy[bb]! * (v - 1);
    const t = top + su * (topRight - top);
    const f = foot + su * (footRight - foot);
    return t + sv * (f - t);
  };
}

export interface NoiseOptions {
  width: number;
  height: number;
  frequency: number | readonly [x: number, y: number];
  octaves: number;
  seed: number;
}

/** Noise for a whole picture. Each octave has twice the frequency and half the height of the one before. */
export function createNoiseField({ width, height, frequency, octaves, seed }: NoiseOptions): Float32Array {
  const noise = createPerlinNoise(seed);
  const [fx, fy] = typeof frequency === 'number' ? [frequency, frequency] : frequency;
  const values = new Float32Array(width * height);
  for (let y = 0, i = 0; y < height; y++)
    for (let x = 0; x < width; x++, i++) {
      let value = 0;
      for (let octave = 0, scale = 1; octave < octaves; octave++, scale *= 2)
        value += noise(x * fx * scale + octave * 17.3, y * fy * scale + octave * 9.1) / scale;
      values[i] = value;
    }
  return values;
}
