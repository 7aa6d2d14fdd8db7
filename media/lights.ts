/** Writes the two vector animations that are packed with the app. Run after changing how one of them moves. */
import { writeFile } from 'node:fs/promises';

import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';

import { seeded, seedOf } from './draw/kit/random';

const SIZE = 512;
const MIDDLE = [SIZE / 2, SIZE / 2, 0];

type Key = readonly [frame: number, value: readonly number[]];

const steady = (k: number | readonly number[]) => ({ a: 0, k });
const straight = { i: { x: [1], y: [1] }, o: { x: [0], y: [0] } };
const moving = (...keys: Key[]) => ({
  a: 1,
  k: keys.map(([t, s], index) => ({ t, s, ...(index < keys.length - 1 && straight) })),
});

type Transform = Partial<Record<'o' | 'r' | 'p' | 'a' | 's', unknown>>;

const transform = (given: Transform) => ({
  o: steady(100),
  r: steady(0),
  p: steady(MIDDLE),
  a: steady([0, 0, 0]),
  s: steady([100, 100, 100]),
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

const still = {
  ty: 'tr',
  p: steady([0, 0]),
  a: steady([0, 0]),
  s: steady([100, 100]),
  r: steady(0),
  o: steady(100),
};
const shape = (...it: object[]) => ({ ty: 4, shapes: [{ ty: 'gr', nm: 'shape', it: [...it, still] }] });
const fill = (color: number[]) => ({ ty: 'fl', c: steady(color), o: steady(100), r: 1 });

const star = {
  ty: 'sr',
  sy: 1,
  d: 1,
  pt: steady(5),
  p: steady([0, 0]),
  r: steady(0),
  ir: steady(22),
  is: steady(0),
  or: steady(56),
  os: steady(0),
};

/** Soft shafts of many lengths. */
async function lightPicture(): Promise<string> {
  const draw = seeded(seedOf('light'));
  const shafts = Array.from({ length: 46 }, (_, i) => {
    const angle = (i / 46) * 360 + draw() * 6;
    const [length, width, opacity] = [110 + draw() * 140, 4 + draw() * 14, 0.14 + draw() * 0.24];
    return `<path d="M256 256 Q${256 - width} ${256 - 0.6 * length} 256 ${256 - length} Q${256 + width} ${256 - 0.6 * length} 256 256Z" fill="url(#g)" opacity="${opacity.toFixed(2)}" transform="rotate(${angle.toFixed(1)} 256 256)"/>`;
  });
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}">
    <defs><radialGradient id="g" gradientUnits="userSpaceOnUse" cx="256" cy="256" r="250">
      <stop offset="0" stop-color="#FFE9A8" stop-opacity="0.9"/><stop offset="1" stop-color="#E8A030" stop-opacity="0"/>
    </radialGradient></defs>${shafts.join('')}</svg>`;
  const png = await sharp(new Resvg(svg).render().asPng())
    .blur(1.2)
    .png({ palette: true, colours: 48, effort: 10 })
    .toBuffer();
  return `data:image/png;base64,${png.toString('base64')}`;
}

/** "star" to "star 10" fly one after another; 132 frames later each has a twin that does the same. */
const STARTS = [0, 15, 30, 48, 8, 32, 43, 58, 66, 19];

async function lightEffect() {
  const draw = seeded(seedOf('stars'));
  const last = 301;
  const flights = STARTS.map((start, i) => {
    const lasts = Math.min(60 + Math.round(draw() * 60), last - 133 - start);
    const angle = (i / STARTS.length) * 2 * Math.PI + draw() * 0.5;
    const way = 150 + draw() * 90;
    const end = [SIZE / 2 + Math.cos(angle) * way, SIZE / 2 + Math.sin(angle) * way, 0].map(Math.round);
    const size = 5.062 + draw() * 12;
    const turn = 330 + Math.round(draw() * 60);
    return { start, lasts, end, size, turn };
  });
  const burst = (late: number, name: (i: number) => string) =>
    flights.map(({ start, lasts, end, size, turn }, i) => {
      const [from, until] = [start + late, start + late + lasts];
      return {
        nm: name(i),
        ks: {
          o: moving([from, [0]], [from + 30, [90]], [until, [0]]),
          r: moving([from, [0]], [until, [turn]]),
          p: moving([from, MIDDLE], [until, end]),
          s: moving([from, [8.062, 8.062, 100]], [until, [size, size, 100]]),
        },
      };
    });
  const stars = [
    ...burst(132, (i) => `star ${20 - i}`),
    ...burst(0, (i) => (i ? `star ${i + 1}` : 'star')).reverse(),
  ];
  const glow = {
    ty: 'gf',
    t: 2,
    o: steady(100),
    r: 1,
    s: steady([0, 0]),
    e: steady([155, 0]),
    g: { p: 3, k: steady([0, 1, 0.95, 0.7, 0.32, 1, 0.85, 0.5, 1, 1, 0.75, 0.3, 0, 1, 0.32, 0.12, 1, 0]) },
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
    assets: [{ id: 'image_0', w: SIZE, h: SIZE, u: '', p: await lightPicture(), e: 1 }],
    layers: [
      ...stars.map(({ nm, ks }, i) => layer(nm, i, last, ks, shape(star, fill([1, 1, 1, 1])))),
      layer(
        'Shape Layer 1',
        20,
        last,
        {},
        shape({ ty: 'el', d: 1, p: steady([0, 0]), s: steady([310, 310]) }, glow),
      ),
      layer(
        'light',
        21,
        last,
        { a: steady(MIDDLE), s: steady([82.031, 82.031, 100]), r: moving([0, [0]], [300, [360]]) },
        { ty: 2, refId: 'image_0' },
      ),
    ],
  };
}

/** Six slow shafts behind a stamp. The app gives them the stamp's colour. */
function stampLight() {
  const last = 360;
  const shaft = { ty: 'rc', d: 1, p: steady([0, -150]), s: steady([26, 190]), r: steady(13) };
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
          r: moving([0, [60 * i]], [last, [60 * i + 60]]),
          o: moving([0, [6]], [last / 2, [20]], [last, [6]]),
        },
        shape(shaft, fill([0.78, 0.66, 0.31, 1])),
      ),
    ),
  };
}

async function write(): Promise<void> {
  await writeFile('assets/light-effect.json', JSON.stringify(await lightEffect()));
  await writeFile('assets/stamp-light.json', JSON.stringify(stampLight()));
}

void write();
