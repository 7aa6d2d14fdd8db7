import { Resvg } from '@resvg/resvg-js';
import { readdirSync } from 'node:fs';
import { dirname, join } from 'node:path';
import sharp from 'sharp';
import { createNoiseField } from './noise';
import { createRandom } from './random';

/** RGBA pixels. Colors are premultiplied by alpha unless `straight` is set. */
export interface Picture {
  width: number;
  height: number;
  pixels: Uint8Array;
  isStraightAlpha?: boolean;
}

const fontFolder = dirname(require.resolve('@expo-google-fonts/alegreya/package.json'));
const fontFiles = [
  '500Medium',
  '500Medium_Italic',
  '700Bold',
  '700Bold_Italic',
  '800ExtraBold',
  '900Black',
].flatMap((face) => {
  const folder = join(fontFolder, face);
  return readdirSync(folder)
    .filter((file) => file.endsWith('.ttf'))
    .map((file) => join(folder, file));
});

/** Renders an SVG. Noise filters inside an SVG are slow and can crash the process: use `wobbleEdges` and `addPaperGrain`. */
export function renderSvg(svg: string): Picture {
  const image = new Resvg(svg, {
    font: { fontFiles, loadSystemFonts: false, defaultFontFamily: 'Alegreya' },
  }).render();
  return { width: image.width, height: image.height, pixels: image.pixels };
}

export interface WobbleOptions {
  /** How far edges move, in pixels: 7 for a landscape, 5 for a portrait, 4 for a card, 2.4 for metal. */
  scale: number;
  /** Waves per pixel: 0.022 for a landscape, 0.028 for a portrait, 0.04 for a stamp. */
  frequency: number;
  octaves?: number;
  seed?: number;
}

const NOISE_STEP = 4;

/** Makes edges look drawn by hand: moves every pixel a little, neighbours together. */
export function wobbleEdges(
  picture: Picture,
  { scale, frequency, octaves = 2, seed = 7 }: WobbleOptions,
): Picture {
  const { width, height, pixels } = picture;
  // the noise changes so slowly that every fourth pixel is enough
  const columns = Math.ceil(width / NOISE_STEP) + 2;
  const field = {
    width: columns,
    height: Math.ceil(height / NOISE_STEP) + 2,
    frequency: frequency * NOISE_STEP,
    octaves,
  };
  const across = createNoiseField({ ...field, seed });
  const down = createNoiseField({ ...field, seed: seed + 101 });
  const out = new Uint8Array(pixels.length);
  const reach = scale / 2;
  for (let y = 0, o = 0; y < height; y++) {
    const gy = Math.floor(y / NOISE_STEP);
    const v = y / NOISE_STEP - gy;
    for (let x = 0; x < width; x++, o += 4) {
      const gx = Math.floor(x / NOISE_STEP);
      const u = x / NOISE_STEP - gx;
      const i = gy * columns + gx;
      const j = i + columns;
      const w00 = (1 - u) * (1 - v);
      const w10 = u * (1 - v);
      const w01 = (1 - u) * v;
      const w11 = u * v;
      let sx =
        x + reach * (across[i]! * w00 + across[i + 1]! * w10 + across[j]! * w01 + across[j + 1]! * w11);
      let sy = y + reach * (down[i]! * w00 + down[i + 1]! * w10 + down[j]! * w01 + down[j + 1]! * w11);
      sx = Math.min(Math.max(sx, 0), width - 1.001);
      sy = Math.min(Math.max(sy, 0), height - 1.001);
      const x0 = sx | 0;
      const y0 = sy | 0;
      const a = sx - x0;
      const b = sy - y0;
      const p = (y0 * width + x0) * 4;
      const q = p + width * 4;
      const p00 = (1 - a) * (1 - b);
      const p10 = a * (1 - b);
      const p01 = (1 - a) * b;
      const p11 = a * b;
      for (let c = 0; c < 4; c++)
        out[o + c] =
          pixels[p + c]! * p00 +
          pixels[p + 4 + c]! * p10 +
          pixels[q + c]! * p01 +
          pixels[q + 4 + c]! * p11 +
          0.5;
    }
  }
  return { width, height, pixels: out };
}

const paperCache = new Map<string, Float32Array>();

/** Paper fibres: each value depends on the pixel before it and on the row above. */
function getPaperFibres(width: number, height: number): Float32Array {
  const key = `${width}x${height}`;
  const known = paperCache.get(key);
  if (known) return known;
  const random = createRandom(3);
  const values = new Float32Array(width * height);
  const row = new Float32Array(width);
  for (let y = 0, i = 0; y < height; y++) {
    let fibre = 0;
    for (let x = 0; x < width; x++, i++) {
      fibre = fibre * 0.82 + (random() - 0.5) * 0.9;
      row[x] = row[x]! * 0.55 + fibre * 0.45 + (random() - 0.5) * 0.35;
      values[i] = row[x]!;
    }
  }
  paperCache.set(key, values);
  return values;
}

const paperLight = [255, 244, 214] as const;
const paperInk = [43, 27, 23] as const;

/** Lays paper grain over a picture, in place. Transparent pixels stay transparent. The usual amount is 8 to 10. */
export function addPaperGrain(picture: Picture, amount = 9): Picture {
  const { width, height, pixels } = picture;
  const fibres = getPaperFibres(width, height);
  for (let i = 0, p = 0; i < fibres.length; i++, p += 4) {
    const alpha = pixels[p + 3]!;
    if (!alpha) continue;
    const value = fibres[i]!;
    const color = value < 0 ? paperInk : paperLight;
    const share = Math.min(1, (Math.abs(value) * amount * 4) / 255);
    for (let c = 0; c < 3; c++)
      pixels[p + c] = pixels[p + c]! * (1 - share) + (color[c]! * share * alpha) / 255 + 0.5;
  }
  return picture;
}

/** Crops the edges, where `wobbleEdges` mixes in pixels from outside of the picture. */
export function cropEdges(picture: Picture, share = 0.01): Picture {
  const left = Math.round(picture.width * share);
  const top = Math.round(picture.height * share);
  const width = picture.width - 2 * left;
  const height = picture.height - 2 * top;
  const pixels = new Uint8Array(width * height * 4);
  for (let y = 0; y < height; y++) {
    const from = ((y + top) * picture.width + left) * 4;
    pixels.set(picture.pixels.subarray(from, from + width * 4), y * width * 4);
  }
  return { width, height, pixels };
}

export interface EncodingOptions {
  width?: number;
  quality?: number;
  alphaQuality?: number;
}

/** Encodes a picture as WebP, or as PNG with a palette. */
export function encodePicture(
  picture: Picture,
  format: 'webp' | 'png',
  { width, quality = 80, alphaQuality = 80 }: EncodingOptions = {},
): Promise<Buffer> {
  const image = sharp(picture.pixels, {
    raw: {
      width: picture.width,
      height: picture.height,
      channels: 4,
      premultiplied: !picture.isStraightAlpha,
    },
  });
  // a PNG is twice as large as a WebP, so pictures of low quality are also scaled down
  const share = format === 'png' && quality < 76 ? 0.84 : 1;
  const kept = Math.round(Math.min(width ?? picture.width, picture.width) * share);
  if (kept < picture.width) image.resize(kept);
  return format === 'webp'
    ? image.webp({ quality, alphaQuality, effort: 4 }).toBuffer()
    : image.png({ palette: true, colors: 128, effort: 7 }).toBuffer();
}
