import {
  arch,
  between,
  circle,
  clipped,
  fill,
  gouge,
  line,
  mix,
  polygon,
  rays,
  rect,
  scattered,
  times,
  type Random,
} from '../kit';
import { cream, gold, ink, wood, woodCut } from '../motifs/colours';
import { type Figure, type Placed } from '../motifs/figure';
import { edged } from '../motifs/parts';
import { type Hour } from './hours';
import { paints, type Paint } from './rooms';
import { stand, standing, traveller, type Scene } from './view';

export interface CaseLook {
  paint?: Paint;
  x?: number;
  size?: number;
  /** What lies in other cases farther away. */
  others?: readonly Figure[];
}

/** A dark museum with one lit showcase. */
export const showcase =
  ({ paint = 'night', x = 720, size = 1, others = [] }: CaseLook = {}): Scene =>
  (view) => {
    const { random, subject } = view;
    const [plain, dark, light] = paints[paint];
    const hour: Hour = { ...view.hour, light: '#FFF3D6' };
    const side = x > 600 ? -1 : 1;
    const w = 230;
    const [top, foot] = [210, 690];
    const away = others
      .map((part, i) => {
        const px = x + side * (330 + i * 190);
        return (
          fill(
            polygon([
              [px - 16, -10],
              [px + 16, -10],
              [px + 74, 560],
              [px - 74, 560],
            ]),
            light,
            'opacity=".24"',
          ) +
          fill(rect(px - 74, 560, 148, 110), mix(dark, ink, 0.4)) +
          fill(rect(px - 80, 552, 160, 10), mix(light, cream, 0.3)) +
          standing(
            { ...hour, light: '#D9CDB8' },
            random,
            part,
            px,
            552,
            Math.min(120 / part.width, 170 / part.height),
          )
        );
      })
      .join('');
    return (
      fill(rect(-10, -10, 1220, 920), dark) +
      fill(rect(-10, -10, 1220, 630), mix(plain, dark, 0.4)) +
      fill(scattered(80, [-40, 0, 1200, 600], [1.5, 1.64], [40, 130], 4, random), plain) +
      fill(scattered(60, [-40, 640, 1200, 900], [-0.03, 0.03], [60, 200], 3, random), mix(plain, dark, 0.3)) +
      away +
      fill(
        polygon([
          [x - 40, -10],
          [x + 40, -10],
          [x + 330, 900],
          [x - 330, 900],
        ]),
        light,
        'opacity=".3"',
      ) +
      fill(
        times(24, (i) =>
          gouge(x + (i - 11.5) * 7, 20, Math.PI / 2 - (i - 11.5) * 0.024, 140 + random() * 120, 4),
        ).join(''),
        mix(light, cream, 0.4),
      ) +
      fill(`M${x - 350} 880Q${x} 800 ${x + 350} 880Q${x} 960 ${x - 350} 880Z`, mix(light, cream, 0.1)) +
      edged(
        polygon([
          [x - w, foot],
          [x + w, foot],
          [x + w + 18, 880],
          [x - w - 18, 880],
        ]),
        wood,
      ) +
      fill(
        rect(x - w + 12, foot + 40, 2 * w - 24, 4) + rect(x - w + 12, foot + 120, 2 * w - 24, 4),
        woodCut,
      ) +
      fill(rect(x - 70, foot + 62, 140, 40), cream) +
      fill(times(3, (i) => rect(x - 56, foot + 70 + i * 9, 112 - i * 26, 3)).join(''), ink) +
      fill(rect(x - w - 10, foot - 14, 2 * w + 20, 18), gold) +
      stand({ ...view, hour }, subject, { x, y: foot - 14, room: [370 * size, 430 * size] }) +
      line(rect(x - w, top, 2 * w, foot - top - 14), mix(light, cream, 0.6), 7) +
      fill(
        polygon([
          [x - w + 30, top + 20],
          [x - w + 74, top + 20],
          [x - w + 20, top + 190],
          [x - w + 10, top + 120],
        ]) +
          polygon([
            [x + w - 26, foot - 190],
            [x + w - 12, foot - 200],
            [x + w - 60, foot - 40],
            [x + w - 86, foot - 40],
          ]),
        cream,
        'opacity=".5"',
      ) +
      traveller(x + side * 440, 1010, 5.4, { ...hour, light: '#8E8494' })
    );
  };

export interface NicheLook {
  wall?: 'stone' | 'brick' | 'lime' | 'rock';
  x?: number;
  size?: number;
  form?: 'arch' | 'square' | 'open';
  near?: readonly Placed[];
  light?: string;
  visitor?: boolean;
}

const masonryColours = {
  stone: ['#B19C7C', '#7C6A54', '#D2BF9C'],
  brick: ['#B0583C', '#7A3526', '#D98A60'],
  lime: ['#E4D3A8', '#C2A878', '#F8EDD0'],
  rock: ['#8C7A68', '#54483E', '#B5A38C'],
} as const;

/** Draws stones or bricks in rows over an area. */
export function masonry(
  kind: keyof typeof masonryColours,
  random: Random,
  [x0, y0, x1, y1]: readonly [number, number, number, number] = [0, 0, 1200, 900],
): string {
  const [plain, dark, light] = masonryColours[kind];
  if (kind === 'lime')
    return (
      fill(rect(x0 - 10, y0 - 10, x1 - x0 + 20, y1 - y0 + 20), plain) +
      fill(scattered(110, [x0, y0, x1, y1], [-0.2, 0.2], [30, 110], 3.4, random), dark) +
      fill(scattered(110, [x0, y0, x1, y1], [-0.2, 0.2], [30, 110], 3.4, random), light)
    );
  if (kind === 'rock') {
    const facets = ['', ''];
    for (let i = 0; i < 70; i++) {
      const [x, y, r] = [between(random, x0, x1), between(random, y0, y1), between(random, 50, 130)];
      facets[i % 2] += polygon(
        times(6, (k) => {
          const a = (k / 6) * 6.283 + random() * 0.6;
          return [x + Math.cos(a) * r * 0.7, y + Math.sin(a) * r];
        }),
      );
    }
    return (
      fill(rect(x0 - 10, y0 - 10, x1 - x0 + 20, y1 - y0 + 20), plain) +
      fill(facets[0]!, mix(plain, dark, 0.3)) +
      fill(facets[1]!, mix(plain, light, 0.22)) +
      fill(scattered(40, [x0, y0, x1, y1], [1.2, 1.9], [70, 200], 5, random), dark) +
      fill(scattered(80, [x0, y0, x1, y1], [1.2, 1.9], [24, 80], 3.4, random), light)
    );
  }
  const [w, h] = kind === 'stone' ? [120, 62] : [96, 34];
  const tones = [plain, mix(plain, light, 0.35), mix(plain, dark, 0.25)];
  const paths = ['', '', ''];
  let cuts = '';
  for (let y = y0 - 10, row = 0; y < y1; y += h, row++)
    for (let x = x0 - 10 - (row % 2) * w * 0.5; x < x1;) {
      const long = w * between(random, 0.7, 1.3);
      const rough = kind === 'brick' ? 2 : 9;
      const k = () => random() * rough;
      paths[Math.floor(random() * 3)] += polygon([
        [x + 4 + k(), y + 4 + k()],
        [x + long - 4 - k(), y + 4 + k()],
        [x + long - 4 - k(), y + h - 4 - k()],
        [x + 4 + k(), y + h - 4 - k()],
      ]);
      if (random() < 0.5)
        cuts += gouge(
          x + 12,
          y + h * between(random, 0.25, 0.6),
          0.02,
          long * 0.6,
          kind === 'brick' ? 2.2 : 3.4,
        );
      x += long;
    }
  return (
    fill(rect(x0 - 10, y0 - 10, x1 - x0 + 20, y1 - y0 + 20), dark) +
    paths.map((d, i) => fill(d, tones[i]!)).join('') +
    fill(cuts, light)
  );
}

/** A thick wall with the subject in a niche, or leaning against it. */
export const niche =
  ({
    wall = 'stone',
    x = 640,
    size = 1,
    form = 'arch',
    near = [],
    light: shine = '#FFF0CC',
    visitor = true,
  }: NicheLook = {}): Scene =>
  (view) => {
    const { random, subject } = view;
    const hour: Hour = { ...view.hour, light: shine };
    const [plain, dark, light] = masonryColours[wall];
    const w = 470 * size;
    const h = 620 * size;
    const foot = 760;
    const hole = form === 'square' ? rect(x - w / 2, foot - h, w, h) : arch(x, foot, w, h);
    return (
      masonry(wall, random) +
      (form === 'open'
        ? ''
        : fill(
            form === 'square'
              ? rect(x - w / 2 - 26, foot - h - 30, w + 52, h + 30)
              : arch(x, foot, w + 56, h + 30),
            light,
          ) +
          fill(hole, mix(dark, ink, 0.55)) +
          clipped(
            hole,
            fill(rect(x - w / 2, foot - h, w * 0.16, h), mix(plain, dark, 0.5)) +
              fill(rays(x, foot - h * 0.42, 60, 420, 56, 8, random), mix(dark, plain, 0.3)),
          ) +
          fill(rect(x - w / 2 - 50, foot - 4, w + 100, 34), light) +
          fill(rect(x - w / 2 - 50, foot + 26, w + 100, 8), dark)) +
      stand({ ...view, hour }, subject, {
        x,
        y: form === 'open' ? 860 : foot - 2,
        room: form === 'open' ? [760 * size, 700 * size] : [w * 0.8, h * 0.8],
      }) +
      near.map(([part, px, py = 860, s = 1]: Placed) => standing(hour, random, part, px, py, s)).join('') +
      (visitor ? traveller(x > 600 ? 180 : 1020, 1010, 5.2, hour) : '')
    );
  };

/** A painted wall so close that the saints beside the subject are cut off by the frame. */
export const fresco =
  ({
    paint = 'indigo',
    x = 600,
    size = 1,
    neighbours = ['#8E2F26', '#4E6B3C'],
    worn = 5,
    visitor = x > 600 ? 200 : 1000,
  }: {
    paint?: Paint;
    x?: number;
    size?: number;
    neighbours?: readonly [string, string] | readonly [];
    /** The number of patches where the plaster is gone. */
    worn?: number;
    visitor?: number;
  } = {}): Scene =>
  (view) => {
    const { random, subject } = view;
    const hour: Hour = { ...view.hour, light: '#FFF1D2' };
    const [plain, dark, light] = paints[paint];
    const saint = (px: number, robe: string, side: 1 | -1) =>
      circle(px, 330, 118, gold, `stroke="${ink}" stroke-width="5"`) +
      fill(
        `M${px - 170} 910Q${px - 190} 500 ${px - 60} 420H${px + 60}Q${px + 190} 500 ${px + 170} 910Z`,
        robe,
      ) +
      fill(
        times(9, (i) => gouge(px - 120 + i * 30, 500 + random() * 60, 1.5 + side * 0.1, 300, 7)).join(''),
        mix(robe, cream, 0.35),
      ) +
      fill(
        `M${px - 52} 300Q${px - 56} 420 ${px} 436Q${px + 56} 420 ${px + 52} 300Q${px} 220 ${px - 52} 300Z`,
        '#C98F62',
      ) +
      fill(
        `M${px - 62} 320Q${px - 60} 226 ${px} 222Q${px + 60} 226 ${px + 62} 320Q${px + 34} 262 ${px} 262Q${px - 34} 262 ${px - 62} 320Z`,
        '#4A2C24',
      ) +
      fill(
        gouge(px - 34, 330, 0, 24, 5) +
          gouge(px + 12, 330, 0, 24, 5) +
          gouge(px, 336, 1.57, 40, 4) +
          gouge(px - 16, 396, 0, 32, 4),
        ink,
      );
    const half = 330 * size;
    const [l, r] = [x - half, x + half];
    const patches = times(worn, (i) => {
      const [px, py] = [i % 2 ? between(random, 0, l) : between(random, r, 1200), between(random, 600, 880)];
      const reach = between(random, 30, 80);
      return polygon(
        times(9, (k) => {
          const a = (k / 9) * 6.283;
          return [
            px + Math.cos(a) * reach * between(random, 0.7, 1.4),
            py + Math.sin(a) * reach * between(random, 0.5, 0.9),
          ];
        }),
      );
    }).join('');
    return (
      fill(rect(-10, -10, 1220, 920), plain) +
      (neighbours[0] ? fill(rect(-10, 560, 1220, 360), mix(dark, '#3F5A36', 0.5)) : '') +
      fill(scattered(120, [0, 0, 1200, 900], [-0.2, 0.2], [24, 90], 3, random), mix(plain, light, 0.4)) +
      (neighbours[0] ? saint(l - 130, neighbours[0], 1) : '') +
      (neighbours[1] ? saint(r + 130, neighbours[1], -1) : '') +
      fill(rect(l - 20, -10, 2 * half + 40, 920), plain) +
      fill(rect(l - 20, -10, 18, 920) + rect(r + 2, -10, 18, 920), '#9B2D20') +
      fill(rect(l - 2, -10, 5, 920) + rect(r - 3, -10, 5, 920), cream) +
      clipped(
        rect(l, 0, 2 * half, 900),
        fill(rays(x, 420, 150, 560, 60, 7, random), mix(plain, light, 0.5)),
      ) +
      stand({ ...view, hour }, subject, { x, y: 850, room: [half * 1.8, 790 * size] }) +
      fill(patches, '#D8C29A') +
      fill(scattered(20, [0, 0, 1200, 900], [0.8, 2.2], [40, 130], 2.4, random), mix(dark, ink, 0.4)) +
      traveller(visitor, 1010, 4.6, hour)
    );
  };
