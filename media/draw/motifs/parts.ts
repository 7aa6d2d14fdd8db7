import { arch, fill, gouge, lerp, n, polygon, rect, times, type Random } from '../kit';
import { cream, glow, ink, shade, tiles, tilesCut } from './colours';

export interface Covering {
  roof?: string;
  cut?: string;
}

/** A hipped or gabled roof between `left` and `right`, with strokes that run down its slope. */
export function roof(
  left: number,
  right: number,
  eaves: number,
  height: number,
  inset: number,
  random: Random,
  { roof: colour = tiles, cut = tilesCut }: Covering = {},
  spacing = 9,
): string {
  const courses = Math.max(3, Math.round((right - left) / spacing));
  let cuts = '';
  for (let i = 1; i < courses; i++) {
    const t = i / courses;
    const foot = lerp(left, right, t);
    const ridge = lerp(left + inset, right - inset, t);
    const upper = 0.72 + random() * 0.26;
    const lower = 0.08 + random() * 0.25;
    const x = lerp(foot, ridge, upper);
    const dx = lerp(foot, ridge, lower) - x;
    const dy = height * (upper - lower);
    cuts += gouge(x, eaves - height * upper, Math.atan2(dy, dx), Math.hypot(dx, dy), 1.5 + random() * 1.1);
  }
  return (
    fill(
      polygon([
        [left, eaves],
        [left + inset, eaves - height],
        [right - inset, eaves - height],
        [right, eaves],
      ]),
      colour,
    ) +
    fill(cuts, cut) +
    fill(rect(left - 2, eaves - 1, right - left + 4, 4), ink)
  );
}

export const cross = (x: number, y: number, height: number, colour = ink, width = 3) =>
  fill(
    rect(x - width / 2, y - height, width, height) +
      rect(x - height * 0.28, y - height * 0.72, height * 0.56, width),
    colour,
  );

export interface DomeLook extends Covering {
  /** Half a ball, a Russian onion dome, or a low cap. */
  form?: 'round' | 'onion' | 'flat';
  top?: 'cross' | 'ball' | 'none';
  topColour?: string;
}

function domeTop(
  top: DomeLook['top'],
  x: number,
  y: number,
  radius: number,
  height: number,
  colour: string,
): string {
  switch (top) {
    case 'cross':
      return cross(
        x,
        y - height * 0.97,
        Math.min(30, radius * 0.95),
        colour,
        Math.min(3.6, Math.max(2.5, radius * 0.11)),
      );
    case 'ball':
      return fill(rect(x - 1.5, y - height - radius * 0.4, 3, radius * 0.45), colour);
    default:
      return '';
  }
}

export function dome(
  x: number,
  y: number,
  radius: number,
  { roof: colour = tiles, cut = tilesCut, form = 'round', top = 'cross', topColour = ink }: DomeLook = {},
): string {
  const height = radius * { round: 1.12, onion: 2, flat: 0.66 }[form];
  const r = radius;
  const outline =
    form === 'onion'
      ? `M${n(x - r * 0.78)} ${n(y)}C${n(x - r * 1.3)} ${n(y - height * 0.34)} ${n(x - r * 0.5)} ${n(y - height * 0.6)} ${n(x)} ${n(y - height)}C${n(x + r * 0.5)} ${n(y - height * 0.6)} ${n(x + r * 1.3)} ${n(y - height * 0.34)} ${n(x + r * 0.78)} ${n(y)}Z`
      : `M${n(x - r)} ${n(y)}C${n(x - r)} ${n(y - height * 0.67)} ${n(x - r * 0.35)} ${n(y - height * 0.9)} ${n(x)} ${n(y - height)}C${n(x + r * 0.35)} ${n(y - height * 0.9)} ${n(x + r)} ${n(y - height * 0.67)} ${n(x + r)} ${n(y)}Z`;
  // light vertical strokes on the left show the curve of the dome
  const widest = form === 'onion' ? 0.98 : 1;
  const staves = times(5, (i) => {
    const t = (-0.78 + i * 0.3) * widest;
    const head = `${n(x + t * r * 0.25)} ${n(y - height * (form === 'onion' ? 0.74 : 0.84))}`;
    const bulge = y - height * (form === 'onion' ? 0.36 : 0.55);
    return (
      `M${head}Q${n(x + t * r * 0.98)} ${n(bulge)} ${n(x + t * r * (form === 'onion' ? 0.74 : 1))} ${n(y - 3)}` +
      `l${n(r * 0.075)} 0Q${n(x + t * r * 0.98 + r * 0.05)} ${n(bulge)} ${head}Z`
    );
  }).join('');
  const crown = domeTop(top, x, y, radius, height, topColour);
  return crown + fill(outline, colour) + fill(staves, cut) + fill(rect(x - r - 3, y - 2, 2 * r + 6, 5), ink);
}

/** The cylinder with windows on which a dome stands. */
export function drum(x: number, y: number, width: number, height: number, windows = 3, wall = cream): string {
  const slits = times(windows, (i) =>
    arch(
      x - width / 2 + (width * (i + 0.5)) / windows,
      y - height * 0.1,
      (width / windows) * 0.46,
      height * 0.74,
    ),
  ).join('');
  return (
    fill(rect(x - width / 2, y - height, width, height), wall) +
    fill(rect(x + width * 0.22, y - height, width * 0.28, height), shade(wall)) +
    fill(slits, ink)
  );
}

/** Short horizontal strokes that make a wall look like stone. */
export function courses(
  left: number,
  top: number,
  width: number,
  height: number,
  colour: string,
  random: Random,
  { step = 10, most = 0.55, stone = 12 } = {},
): string {
  let path = '';
  for (let y = top + step * 0.8; y < top + height - step * 0.4; y += step)
    for (let x = left + random() * stone; x < left + width - stone; x += stone * (1 + random() * 0.9))
      if (random() < most) path += rect(x, y, stone * (0.4 + random() * 0.5), Math.max(1.8, step * 0.2));
  return fill(path, colour);
}

/** Repeats a shape at equal distances between `left` and `right`. */
export const openings = (
  count: number,
  left: number,
  right: number,
  shape: (x: number, index: number) => string,
) => times(count, (i) => shape(left + ((right - left) * (i + 0.5)) / count, i)).join('');

/** A row of windows, with frames if `frame` gives a colour. A share of them can be lit. */
export function windows(
  count: number,
  left: number,
  right: number,
  foot: number,
  width: number,
  height: number,
  {
    frame = '',
    round = false,
    lit = 0,
    random,
  }: { frame?: string; round?: boolean; lit?: number; random?: Random } = {},
): string {
  const shape = round ? arch : (x: number, y: number, w: number, h: number) => rect(x - w / 2, y - h, w, h);
  let dark = '';
  let bright = '';
  let frames = '';
  for (let i = 0; i < count; i++) {
    const x = left + ((right - left) * (i + 0.5)) / count;
    if (frame) frames += shape(x, foot + 2.5, width + 6, height + 6);
    if (random && random() < lit) bright += shape(x, foot, width, height);
    else dark += shape(x, foot, width, height);
  }
  return fill(frames, frame) + fill(dark, ink) + fill(bright, glow);
}

/** A column standing on (x, y). A broken one has no capital. */
export function column(
  x: number,
  y: number,
  width: number,
  height: number,
  { stone = cream, broken = false } = {},
): string {
  const shaft = fill(
    polygon([
      [x - width * 0.5, y],
      [x - width * 0.42, y - height],
      [x + width * (broken ? 0.1 : 0.42), y - height + (broken ? width * 0.5 : 0)],
      [x + width * 0.42, y - height + (broken ? width * 0.2 : 0)],
      [x + width * 0.5, y],
    ]),
    stone,
  );
  const dark = shade(stone);
  const flutes = fill(
    rect(x + width * 0.12, y - height * 0.96, width * 0.32, height * 0.94) +
      gouge(x - width * 0.22, y - height * 0.92, Math.PI / 2, height * 0.86, width * 0.07) +
      gouge(x - width * 0.04, y - height * 0.92, Math.PI / 2, height * 0.86, width * 0.06),
    dark,
  );
  const foot = rect(x - width * 0.72, y - width * 0.34, width * 1.44, width * 0.34);
  const head = broken
    ? ''
    : polygon([
        [x - width * 0.45, y - height],
        [x - width * 0.78, y - height - width * 0.55],
        [x + width * 0.78, y - height - width * 0.55],
        [x + width * 0.45, y - height],
      ]);
  return (
    shaft +
    flutes +
    fill(foot + head, stone) +
    fill(rect(x - width * 0.72, y - width * 0.06, width * 1.44, 2.5), ink)
  );
}

/** A dark opening that stays visible on stamps, where its outline turns white. */
export const hollow = (path: string, width = 4) =>
  `<path d="${path}" fill="${ink}" stroke="${ink}" stroke-width="${width}" stroke-linejoin="round"/>`;

/** A filled shape with an ink outline, for things that are seen from close up. */
export const edged = (path: string, colour: string, width = 4) =>
  `<path d="${path}" fill="${colour}" stroke="${ink}" stroke-width="${width}" stroke-linejoin="round"/>`;
