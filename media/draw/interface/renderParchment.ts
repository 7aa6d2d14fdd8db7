/*
 * Builds a seamless map in two layers and merges them pixel by pixel. Sums of periodic waves serve
 * as height fields: some stain the paper, which is written straight into a pixel buffer, and
 * others shape the land, whose contours and signs are collected as SVG. The SVG is rendered once
 * and laid over the paper. Tiling holds only while the waves have whole periods, the contour grid
 * wraps, and signs near an edge are repeated on the other side.
 */
import {
  fillPath,
  taperedStroke,
  strokePath,
  formatSvgNumber,
  polygonPath,
  renderSvg,
  createRandom,
  createSvg,
  type Picture,
  type Random,
} from '../kit';

const width = 1080;
const height = 1920;
const paperTones = [
  [228, 211, 172],
  [233, 219, 184],
  [238, 226, 195],
] as const;
const contourColor = '#B99F6C';
const signColor = '#A98C58';

type HeightField = (x: number, y: number) => number;

/** Hills made of waves with whole periods, so that the picture tiles without a seam. */
function createHills(seed: number, waves: number, most: number): HeightField {
  const random = createRandom(seed);
  const parts: [across: number, down: number, phase: number, size: number][] = [];
  while (parts.length < waves) {
    const across = Math.round((random() * 2 - 1) * most);
    const down = Math.round((random() * 2 - 1) * most * 1.7);
    // A wave with no periods either way would only add a constant, and its size would divide by
    // zero, so it is skipped and the loop draws again.
    if (across || down)
      parts.push([across, down, random() * 2 * Math.PI, 1 / Math.pow(Math.hypot(across, down * 0.6), 1.15)]);
  }
  // A cosine of size s has a mean square of s²/2, so this divisor gives the field a root mean
  // square of 1. Thresholds such as -0.75 rely on that scale.
  const size = Math.sqrt(parts.reduce((sum, part) => sum + part[3] ** 2, 0) / 2);
  return (x, y) => {
    let value = 0;
    for (const [across, down, phase, part] of parts)
      value += part * Math.cos(2 * Math.PI * ((across * x) / width + (down * y) / height) + phase);
    return value / size;
  };
}

/** Samples a height field at every few pixels and interpolates between them. */
function sampleField(field: HeightField, step: number): HeightField {
  // One column and row beyond the edge give the last pixels a neighbour to blend with: step 6
  // makes 181 by 321 samples. The step must divide both sides, and callers must stay within the
  // page, since nothing wraps here.
  const columns = width / step + 1;
  const values = new Float32Array(columns * (height / step + 1));
  for (let i = 0; i < values.length; i++)
    values[i] = field((i % columns) * step, Math.floor(i / columns) * step);
  return (x, y) => {
    const column = Math.floor(x / step);
    const row = Math.floor(y / step);
    const u = x / step - column;
    const v = y / step - row;
    const i = row * columns + column;
    const j = i + columns;
    return (
      (values[i]! * (1 - u) + values[i + 1]! * u) * (1 - v) + (values[j]! * (1 - u) + values[j + 1]! * u) * v
    );
  };
}

function getPaperTone(stain: number) {
  const [dark, middle, light] = paperTones;
  if (stain < -0.75) return dark;
  return stain < 0.55 ? middle : light;
}

/** Stained paper: three flat tones with frayed borders, and fibres. */
function createPaper(stains: HeightField, fine: HeightField, random: Random): Uint8Array {
  const pixels = new Uint8Array(width * height * 4);
  for (let y = 0, p = 0; y < height; y++) {
    let fibre = 0;
    for (let x = 0; x < width; x++, p += 4) {
      fibre = fibre * 0.86 + (random() - 0.5) * 2.2;
      const stain = stains(x, y) + fine(x, y) * 0.16 + (random() - 0.5) * 0.1;
      const tone = getPaperTone(stain);
      const speck = fibre * 0.8 + (random() - 0.5) * 2.4;
      // A Uint8Array wraps past 255 instead of clamping, so the noise must stay small. It reaches
      // about 7.5 at most, and the brightest channel is 238, which leaves room.
      pixels[p] = tone[0] + speck;
      pixels[p + 1] = tone[1] + speck;
      pixels[p + 2] = tone[2] + speck * 1.1;
      pixels[p + 3] = 255;
    }
  }
  return pixels;
}

/** The contour line at one height, traced cell by cell. */
function traceContour(level: number, land: HeightField, step = 8): string {
  const columns = width / step;
  const rows = height / step;
  const values = new Float32Array(columns * rows);
  for (let i = 0; i < values.length; i++)
    values[i] = land((i % columns) * step, Math.floor(i / columns) * step);
  // The remainder makes the last column and row border on the first, so contours meet across the
  // seam.
  const value = (column: number, row: number) => values[(row % rows) * columns + (column % columns)]! - level;
  let path = '';
  for (let row = 0; row < rows; row++)
    for (let column = 0; column < columns; column++) {
      const a = value(column, row);
      const b = value(column + 1, row);
      const c = value(column + 1, row + 1);
      const d = value(column, row + 1);
      const ends: [number, number][] = [];
      // The line crosses an edge whose ends lie on opposite sides of the level. With a = 0.3 and b
      // = -0.1 it crosses at 0.3 / 0.4, three quarters along.
      if (a > 0 !== b > 0) ends.push([column + a / (a - b), row]);
      if (b > 0 !== c > 0) ends.push([column + 1, row + b / (b - c)]);
      if (d > 0 !== c > 0) ends.push([column + d / (d - c), row + 1]);
      if (a > 0 !== d > 0) ends.push([column, row + a / (a - d)]);
      // A cell has zero, two or four crossings. Four are joined in the order found: top with
      // right, bottom with left.
      for (let i = 0; i + 1 < ends.length; i += 2)
        path += `M${formatSvgNumber(ends[i]![0] * step)} ${formatSvgNumber(ends[i]![1] * step)}L${formatSvgNumber(ends[i + 1]![0] * step)} ${formatSvgNumber(ends[i + 1]![1] * step)}`;
    }
  return path;
}

const drawPeakSign = (scale: number) =>
  `<g transform="scale(${formatSvgNumber(scale)})"><path d="M-34 18Q-18 -4 -4 -26Q4 -12 12 -8Q22 4 36 18Q0 26 -34 18Z" fill="#EADDBB" opacity=".9"/>` +
  `<g opacity=".5">${strokePath('M-34 18Q-18 -4 -4 -26Q4 -12 12 -8Q22 4 36 18', signColor, 2.6, 'stroke-linecap="round" stroke-linejoin="round"')}` +
  fillPath(
    taperedStroke(0, -20, 1.2, 30, 1.6) +
      taperedStroke(8, -8, 1.1, 24, 1.5) +
      taperedStroke(17, 0, 1, 18, 1.4) +
      taperedStroke(-2, -12, 1.5, 22, 1.2),
    signColor,
  ) +
  '</g></g>';
const firSign =
  '<path d="M0 -16L-9 9H9Z" fill="#EADDBB" opacity=".9"/>' +
  strokePath(
    'M0 -16L-7 -2H-3L-9 9H9L3 -2H7ZM0 9V15',
    signColor,
    2,
    'opacity=".42" stroke-linejoin="round" stroke-linecap="round"',
  );
const waterSign = fillPath(
  taperedStroke(-22, 0, 0, 20, 1.5, -4) +
    taperedStroke(0, 0, 0, 22, 1.5, -4) +
    taperedStroke(-12, 8, 0, 20, 1.4, -4),
  signColor,
  'opacity=".42"',
);

function drawCompass(): string {
  const points = (reach: number, turn: number, waist: number) =>
    [0, 1, 2, 3]
      .map((i) => {
        const angle = turn + (i * Math.PI) / 2;
        const end = (side: number) =>
          polygonPath([
            [0, 0],
            [Math.cos(angle) * reach, Math.sin(angle) * reach],
            [Math.cos(angle + (side * Math.PI) / 4) * waist, Math.sin(angle + (side * Math.PI) / 4) * waist],
          ]);
        return `<path d="${end(1)}" fill="${signColor}"/><path d="${end(-1)}" fill="#E9DBB8"/>`;
      })
      .join('');
  return (
    `<g opacity=".36" fill="none" stroke="${signColor}" stroke-width="2.2">` +
    '<circle r="118"/><circle r="108" stroke-width="5" stroke-dasharray="3 11"/><circle r="62"/>' +
    points(96, Math.PI / 4, 24) +
    points(146, 0, 30) +
    '</g>'
  );
}

/** The background of every screen: an old map without names that tiles in both directions. */
export function renderParchment(): Picture {
  // The paper noise uses this generator first and the signs continue from it, so an extra draw in
  // createPaper moves every scattered sign.
  const random = createRandom(8);
  const land = createHills(8, 34, 5);
  const fine = sampleField(createHills(12, 40, 38), 6);
  const pixels = createPaper(sampleField(createHills(17, 30, 6), 6), fine, random);
  const rough: HeightField = (x, y) => land(x, y) + 0.045 * fine(x, y);
  let drawing = '';
  for (let k = -8; k <= 8; k++) {
    const strong = k % 4 === 0;
    drawing += strokePath(
      traceContour(k * 0.26 + 0.04, rough),
      contourColor,
      strong ? 2.2 : 1.2,
      `stroke-linecap="round" opacity="${strong ? 0.5 : 0.36}"`,
    );
  }
  const rose = { x: 800, y: 1560, room: 190 };
  const taken = [rose];
  const free = (x: number, y: number, room: number) =>
    taken.every((other) => {
      // Distance is measured across the seam as well: x 20 and x 1060 are 40 apart, not 1040.
      const dx = Math.abs(other.x - x);
      const dy = Math.abs(other.y - y);
      return Math.hypot(Math.min(dx, width - dx), Math.min(dy, height - dy)) > room + other.room;
    });
  // signs near an edge are drawn again beyond the opposite edge
  const put = (x: number, y: number, sign: string) => {
    for (const dx of [-width, 0, width])
      for (const dy of [-height, 0, height])
        if (x + dx > -120 && x + dx < width + 120 && y + dy > -120 && y + dy < height + 120)
          drawing += `<g transform="translate(${formatSvgNumber(x + dx)} ${formatSvgNumber(y + dy)})">${sign}</g>`;
  };
  const scatter = (most: number, room: number, low: number, high: number, sign: () => string) => {
    // The count is an upper limit: after 5000 tries the scatter settles for fewer signs.
    for (let tries = 0, drawn = 0; tries < 5000 && drawn < most; tries++) {
      const x = random() * width;
      const y = random() * height;
      const level = land(x, y);
      if (level <= low || level >= high || !free(x, y, room)) continue;
      taken.push({ x, y, room });
      drawn++;
      put(x, y, sign());
    }
  };
  scatter(46, 34, 0.75, Infinity, () => drawPeakSign(0.8 + random() * 0.7));
  scatter(60, 17, -0.1, 0.6, () => firSign);
  scatter(34, 26, -Infinity, -0.9, () => waterSign);
  // Drawn once, without put, because its reach of 146 stays inside the page.
  drawing += `<g transform="translate(${rose.x} ${rose.y}) rotate(-8)">${drawCompass()}</g>`;
  const signs = renderSvg(createSvg(width, height, drawing)).pixels;
  for (let p = 0; p < pixels.length; p += 4) {
    // The sum treats the rendered colours as already multiplied by their alpha, so only the paper
    // is weighted. Alpha 0 keeps the paper, 255 replaces it.
    const through = 1 - signs[p + 3]! / 255;
    for (let c = 0; c < 3; c++) pixels[p + c] = signs[p + c]! + pixels[p + c]! * through;
  }
  return { width, height, pixels };
}
