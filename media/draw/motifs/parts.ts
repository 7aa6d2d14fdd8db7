import {
  archPath,
  fillPath,
  taperedStroke,
  lerp,
  formatSvgNumber,
  polygonPath,
  rectPath,
  createArray,
  type Random,
} from '../kit';
import { cream, litWindowColor, inkColor, shadeColor, roofTileColor, roofTileHighlight } from './colors';

export interface RoofColors {
  roof?: string;
  cut?: string;
}

/** A hipped or gabled roof between `left` and `right`, with strokes that run down its slope. */
export function drawRoof(
  left: number,
  right: number,
  eaves: number,
  height: number,
  inset: number,
  random: Random,
  { roof: color = roofTileColor, cut = roofTileHighlight }: RoofColors = {},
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
    cuts += taperedStroke(
      x,
      eaves - height * upper,
      Math.atan2(dy, dx),
      Math.hypot(dx, dy),
      1.5 + random() * 1.1,
    );
  }
  return (
    fillPath(
      polygonPath([
        [left, eaves],
        [left + inset, eaves - height],
        [right - inset, eaves - height],
        [right, eaves],
      ]),
      color,
    ) +
    fillPath(cuts, cut) +
    fillPath(rectPath(left - 2, eaves - 1, right - left + 4, 4), inkColor)
  );
}

export const drawCross = (x: number, y: number, height: number, color = inkColor, width = 3) =>
  fillPath(
    rectPath(x - width / 2, y - height, width, height) +
      rectPath(x - height * 0.28, y - height * 0.72, height * 0.56, width),
    color,
  );

export interface DomeLook extends RoofColors {
  /** Half a ball, a Russian onion dome, or a low cap. */
  form?: 'round' | 'onion' | 'flat';
  top?: 'cross' | 'ball' | 'none';
  topColor?: string;
}

function domeTop(
  top: DomeLook['top'],
  x: number,
  y: number,
  radius: number,
  height: number,
  color: string,
): string {
  switch (top) {
    case 'cross':
      return drawCross(
        x,
        y - height * 0.97,
        Math.min(30, radius * 0.95),
        color,
        Math.min(3.6, Math.max(2.5, radius * 0.11)),
      );
    case 'ball':
      return fillPath(rectPath(x - 1.5, y - height - radius * 0.4, 3, radius * 0.45), color);
    default:
      return '';
  }
}

export function drawDome(
  x: number,
  y: number,
  radius: number,
  {
    roof: color = roofTileColor,
    cut = roofTileHighlight,
    form = 'round',
    top = 'cross',
    topColor = inkColor,
  }: DomeLook = {},
): string {
  const height = radius * { round: 1.12, onion: 2, flat: 0.66 }[form];
  const r = radius;
  const outline =
    form === 'onion'
      ? `M${formatSvgNumber(x - r * 0.78)} ${formatSvgNumber(y)}C${formatSvgNumber(x - r * 1.3)} ${formatSvgNumber(y - height * 0.34)} ${formatSvgNumber(x - r * 0.5)} ${formatSvgNumber(y - height * 0.6)} ${formatSvgNumber(x)} ${formatSvgNumber(y - height)}C${formatSvgNumber(x + r * 0.5)} ${formatSvgNumber(y - height * 0.6)} ${formatSvgNumber(x + r * 1.3)} ${formatSvgNumber(y - height * 0.34)} ${formatSvgNumber(x + r * 0.78)} ${formatSvgNumber(y)}Z`
      : `M${formatSvgNumber(x - r)} ${formatSvgNumber(y)}C${formatSvgNumber(x - r)} ${formatSvgNumber(y - height * 0.67)} ${formatSvgNumber(x - r * 0.35)} ${formatSvgNumber(y - height * 0.9)} ${formatSvgNumber(x)} ${formatSvgNumber(y - height)}C${formatSvgNumber(x + r * 0.35)} ${formatSvgNumber(y - height * 0.9)} ${formatSvgNumber(x + r)} ${formatSvgNumber(y - height * 0.67)} ${formatSvgNumber(x + r)} ${formatSvgNumber(y)}Z`;
  // light vertical strokes on the left show the curve of the dome
  const widest = form === 'onion' ? 0.98 : 1;
  const staves = createArray(5, (i) => {
    const t = (-0.78 + i * 0.3) * widest;
    const head = `${formatSvgNumber(x + t * r * 0.25)} ${formatSvgNumber(y - height * (form === 'onion' ? 0.74 : 0.84))}`;
    const bulge = y - height * (form === 'onion' ? 0.36 : 0.55);
    return (
      `M${head}Q${formatSvgNumber(x + t * r * 0.98)} ${formatSvgNumber(bulge)} ${formatSvgNumber(x + t * r * (form === 'onion' ? 0.74 : 1))} ${formatSvgNumber(y - 3)}` +
      `l${formatSvgNumber(r * 0.075)} 0Q${formatSvgNumber(x + t * r * 0.98 + r * 0.05)} ${formatSvgNumber(bulge)} ${head}Z`
    );
  }).join('');
  const crown = domeTop(top, x, y, radius, height, topColor);
  return (
    crown +
    fillPath(outline, color) +
    fillPath(staves, cut) +
    fillPath(rectPath(x - r - 3, y - 2, 2 * r + 6, 5), inkColor)
  );
}

/** The cylinder with windows on which a dome stands. */
export function drawDomeDrum(
  x: number,
  y: number,
  width: number,
  height: number,
  windows = 3,
  wall = cream,
): string {
  const slits = createArray(windows, (i) =>
    archPath(
      x - width / 2 + (width * (i + 0.5)) / windows,
      y - height * 0.1,
      (width / windows) * 0.46,
      height * 0.74,
    ),
  ).join('');
  return (
    fillPath(rectPath(x - width / 2, y - height, width, height), wall) +
    fillPath(rectPath(x + width * 0.22, y - height, width * 0.28, height), shadeColor(wall)) +
    fillPath(slits, inkColor)
  );
}

/** Short horizontal strokes that make a wall look like stone. */
export function drawStonework(
  left: number,
  top: number,
  width: number,
  height: number,
  color: string,
  random: Random,
  { step = 10, most = 0.55, stone = 12 } = {},
): string {
  let path = '';
  for (let y = top + step * 0.8; y < top + height - step * 0.4; y += step)
    for (let x = left + random() * stone; x < left + width - stone; x += stone * (1 + random() * 0.9))
      if (random() < most) path += rectPath(x, y, stone * (0.4 + random() * 0.5), Math.max(1.8, step * 0.2));
  return fillPath(path, color);
}

/** Repeats a shape at equal distances between `left` and `right`. */
export const repeatInRow = (
  count: number,
  left: number,
  right: number,
  shape: (x: number, index: number) => string,
) => createArray(count, (i) => shape(left + ((right - left) * (i + 0.5)) / count, i)).join('');

/** A row of windows, with frames if `frame` gives a color. A share of them can be lit. */
export function drawWindows(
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
  const shape = round
    ? archPath
    : (x: number, y: number, w: number, h: number) => rectPath(x - w / 2, y - h, w, h);
  let dark = '';
  let bright = '';
  let frames = '';
  for (let i = 0; i < count; i++) {
    const x = left + ((right - left) * (i + 0.5)) / count;
    if (frame) frames += shape(x, foot + 2.5, width + 6, height + 6);
    if (random && random() < lit) bright += shape(x, foot, width, height);
    else dark += shape(x, foot, width, height);
  }
  return fillPath(frames, frame) + fillPath(dark, inkColor) + fillPath(bright, litWindowColor);
}

/** A column standing on (x, y). A broken one has no capital. */
export function drawColumn(
  x: number,
  y: number,
  width: number,
  height: number,
  { stone = cream, broken = false } = {},
): string {
  const shaft = fillPath(
    polygonPath([
      [x - width * 0.5, y],
      [x - width * 0.42, y - height],
      [x + width * (broken ? 0.1 : 0.42), y - height + (broken ? width * 0.5 : 0)],
      [x + width * 0.42, y - height + (broken ? width * 0.2 : 0)],
      [x + width * 0.5, y],
    ]),
    stone,
  );
  const dark = shadeColor(stone);
  const flutes = fillPath(
    rectPath(x + width * 0.12, y - height * 0.96, width * 0.32, height * 0.94) +
      taperedStroke(x - width * 0.22, y - height * 0.92, Math.PI / 2, height * 0.86, width * 0.07) +
      taperedStroke(x - width * 0.04, y - height * 0.92, Math.PI / 2, height * 0.86, width * 0.06),
    dark,
  );
  const foot = rectPath(x - width * 0.72, y - width * 0.34, width * 1.44, width * 0.34);
  const head = broken
    ? ''
    : polygonPath([
        [x - width * 0.45, y - height],
        [x - width * 0.78, y - height - width * 0.55],
        [x + width * 0.78, y - height - width * 0.55],
        [x + width * 0.45, y - height],
      ]);
  return (
    shaft +
    flutes +
    fillPath(foot + head, stone) +
    fillPath(rectPath(x - width * 0.72, y - width * 0.06, width * 1.44, 2.5), inkColor)
  );
}

/** A dark opening that stays visible on stamps, where its outline turns white. */
export const drawDarkOpening = (path: string, width = 4) =>
  `<path d="${path}" fill="${inkColor}" stroke="${inkColor}" stroke-width="${width}" stroke-linejoin="round"/>`;

/** A filled shape with an ink outline, for things that are seen from close up. */
export const drawInkOutlinedShape = (path: string, color: string, width = 4) =>
  `<path d="${path}" fill="${color}" stroke="${inkColor}" stroke-width="${width}" stroke-linejoin="round"/>`;
