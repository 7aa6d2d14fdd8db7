/** Writes the two Lottie animations that are bundled with the app. Run it after changing one of them. */
import { writeFile } from 'node:fs/promises';

import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';

import { createRandom, hashToSeed } from './draw/kit/random';

const SIZE = 512;
const CENTER = [SIZE / 2, SIZE / 2, 0];

type Keyframe = readonly [frame: number, value: readonly number[]];

// The short property names in this file are those of the Lottie format.
const fixed = (k: number | readonly number[]) => ({ a: 0, k });
const linearEasing = { i: { x: [1], y: [1] }, o: { x: [0], y: [0] } };
const animated = (...keyframes: Keyframe[]) => ({
  a: 1,
  k: keyframes.map(([t, s], index) => ({ t, s, ...(index < keyframes.length - 1 && linearEasing) })),
});

type Transform = Partial<Record<'o' | 'r' | 'p' | 'a' | 's', unknown>>;

const transform = (given: Transform) => ({
  o: fixed(100),
  r: fixed(0),
  p: fixed(CENTER),
  a: fixed([0, 0, 0]),
  s: fixed([100, 100, 100]),
  ...given,
});

const layer = (nm: string, index: number, last: number, ks: Transform, rest: object) => ({
  ddd: 0,
  ind: index + 1,
  nm,
  sr: 1,
  ks: transform(ks),
  ao: 0,
  ip: 0,
  op: last,
  st: 0,
  bm: 0,
  ...rest,
});

const defaultTransform = {
  ty: 'tr',
  p: fixed([0, 0]),
  a: fixed([0, 0]),
  s: fixed([100, 100]),
  r: fixed(0),
  o: fixed(100),
};
const shape = (...it: object[]) => ({
  ty: 4,
  shapes: [{ ty: 'gr', nm: 'shape', it: [...it, defaultTransform] }],
});
const fill = (color: number[]) => ({ ty: 'fl', c: fixed(color), o: fixed(100), r: 1 });

const star = {
  ty: 'sr',
  sy: 1,
  d: 1,
  pt: fixed(5),
  p: fixed([0, 0]),
  r: fixed(0),
  ir: fixed(22),
  is: fixed(0),
  or: fixed(56),
  os: fixed(0),
};

/** Soft rays of different lengths. */
async function createRaysPicture(): Promise<string> {
  const random = createRandom(hashToSeed('light'));
  const rays = Array.from({ length: 46 }, (_, i) => {
    const angle = (i / 46) * 360 + random() * 6;
    const [length, width, opacity] = [110 + random() * 140, 4 + random() * 14, 0.14 + random() * 0.24];
    return `<path d="M256 256 Q${256 - width} ${256 - 0.6 * length} 256 ${256 - length} Q${256 + width} ${256 - 0.6 * length} 256 256Z" fill="url(#g)" opacity="${opacity.toFixed(2)}" transform="rotate(${angle.toFixed(1)} 256 256)"/>`;
  });
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}">
    <defs><radialGradient id="g" gradientUnits="userSpaceOnUse" cx="256" cy="256" r="250">
      <stop offset="0" stop-color="#FFE9A8" stop-opacity="0.9"/><stop offset="1" stop-color="#E8A030" stop-opacity="0"/>
    </radialGradient></defs>${rays.join('')}</svg>`;
  const png = await sharp(new Resvg(svg).render().asPng())
    .blur(1.2)
    .png({ palette: true, colors: 48, effort: 10 })
    .toBuffer();
  return `data:image/png;base64,${png.toString('base64')}`;
}

/** Frames in which the ten stars start. Each star is repeated after REPEAT_AFTER frames. */
const STAR_STARTS = [0, 15, 30, 48, 8, 32, 43, 58, 66, 19];
const REPEAT_AFTER = 132;

async function createLightEffect() {
  const random = createRandom(hashToSeed('stars'));
  const last = 301;
  const flights = STAR_STARTS.map((start, i) => {
    const duration = Math.min(60 + Math.round(random() * 60), last - REPEAT_AFTER - 1 - start);
    const angle = (i / STAR_STARTS.length) * 2 * Math.PI + random() * 0.5;
    const distance = 150 + random() * 90;
    const end = [SIZE / 2 + Math.cos(angle) * distance, SIZE / 2 + Math.sin(angle) * distance, 0].map(
      Math.round,
    );
    const size = 5.062 + random() * 12;
    const turn = 330 + Math.round(random() * 60);
    return { start, duration, end, size, turn };
  });
  const burst = (delay: number, name: (i: number) => string) =>
    flights.map(({ start, duration, end, size, turn }, i) => {
      const [from, until] = [start + delay, start + delay + duration];
      return {
        nm: name(i),
        ks: {
          o: animated([from, [0]], [from + 30, [90]], [until, [0]]),
          r: animated([from, [0]], [until, [turn]]),
          p: animated([from, CENTER], [until, end]),
          s: animated([from, [8.062, 8.062, 100]], [until, [size, size, 100]]),
        },
      };
    });
  const stars = [
    ...burst(REPEAT_AFTER, (i) => `star ${20 - i}`),
    ...burst(0, (i) => (i ? `star ${i + 1}` : 'star')).reverse(),
  ];
  const glow = {
    ty: 'gf',
    t: 2,
    o: fixed(100),
    r: 1,
    s: fixed([0, 0]),
    e: fixed([155, 0]),
    g: { p: 3, k: fixed([0, 1, 0.95, 0.7, 0.32, 1, 0.85, 0.5, 1, 1, 0.75, 0.3, 0, 1, 0.32, 0.12, 1, 0]) },
  };
  return {
    v: '4.8.0',
    fr: 60,
    ip: 0,
    op: last,
    w: SIZE,
    h: SIZE,
    nm: 'light',
    ddd: 0,
    assets: [{ id: 'image_0', w: SIZE, h: SIZE, u: '', p: await createRaysPicture(), e: 1 }],
    layers: [
      ...stars.map(({ nm, ks }, i) => layer(nm, i, last, ks, shape(star, fill([1, 1, 1, 1])))),
      layer(
        'Shape Layer 1',
        20,
        last,
        {},
        shape({ ty: 'el', d: 1, p: fixed([0, 0]), s: fixed([310, 310]) }, glow),
      ),
      layer(
        'light',
        21,
        last,
        { a: fixed(CENTER), s: fixed([82.031, 82.031, 100]), r: animated([0, [0]], [300, [360]]) },
        { ty: 2, refId: 'image_0' },
      ),
    ],
  };
}

/** Six slowly turning rays behind a stamp. The app gives them the color of the stamp. */
function createStampLight() {
  const last = 360;
  const ray = { ty: 'rc', d: 1, p: fixed([0, -150]), s: fixed([26, 190]), r: fixed(13) };
  return {
    v: '4.8.0',
    fr: 60,
    ip: 0,
    op: last,
    w: SIZE,
    h: SIZE,
    nm: 'stamp light',
    ddd: 0,
    assets: [],
    layers: Array.from({ length: 6 }, (_, i) =>
      layer(
        `Shape Layer ${i + 2}`,
        i,
        last,
        {
          r: animated([0, [60 * i]], [last, [60 * i + 60]]),
          o: animated([0, [6]], [last / 2, [20]], [last, [6]]),
        },
        shape(ray, fill([0.78, 0.66, 0.31, 1])),
      ),
    ),
  };
}

async function write(): Promise<void> {
  await writeFile('assets/light-effect.json', JSON.stringify(await createLightEffect()));
  await writeFile('assets/stamp-light.json', JSON.stringify(createStampLight()));
}

void write();
