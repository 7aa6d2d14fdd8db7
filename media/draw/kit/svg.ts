import { randomBetween, createArray, type Random } from './random';

export type Point = readonly [x: number, y: number];

/** Formats a number for SVG. One decimal is enough and keeps long paths short. */
export const formatSvgNumber = (value: number) => (Math.round(value * 10) / 10).toString();

export const polygonPath = (points: readonly Point[]) =>
  'M' + points.map(([x, y]) => `${formatSvgNumber(x)} ${formatSvgNumber(y)}`).join('L') + 'Z';

export const rectPath = (x: number, y: number, width: number, height: number) =>
  `M${formatSvgNumber(x)} ${formatSvgNumber(y)}h${formatSvgNumber(width)}v${formatSvgNumber(height)}h${formatSvgNumber(-width)}Z`;

/** The path of a door or window with a round top. Its lower edge is at y. */
export const archPath = (x: number, y: number, width: number, height: number) => {
  const r = width / 2;
  const spring = formatSvgNumber(y - height + r);
  return `M${formatSvgNumber(x - r)} ${formatSvgNumber(y)}V${spring}A${formatSvgNumber(r)} ${formatSvgNumber(r)} 0 0 1 ${formatSvgNumber(x + r)} ${spring}V${formatSvgNumber(y)}Z`;
};

export const circlePath = (x: number, y: number, r: number) =>
  `M${formatSvgNumber(x - r)} ${formatSvgNumber(y)}a${formatSvgNumber(r)} ${formatSvgNumber(r)} 0 1 1 ${formatSvgNumber(2 * r)} 0a${formatSvgNumber(r)} ${formatSvgNumber(r)} 0 1 1 ${formatSvgNumber(-2 * r)} 0Z`;

/**
 * The stroke that all pictures are made of: a tapered cut as in a woodcut, widest at 42 % of its length. Join the
 * strokes of one color into one path, since a landscape has some 1,500.
 */
export function taperedStroke(
  x: number,
  y: number,
  angle: number,
  length: number,
  width: number,
  bend = 0,
): string {
  const c = Math.cos(angle);
  const s = Math.sin(angle);
  const mx = x + c * length * 0.42 - s * bend;
  const my = y + s * length * 0.42 + c * bend;
  const start = `${formatSvgNumber(x)} ${formatSvgNumber(y)}`;
  return (
    `M${start}Q${formatSvgNumber(mx - s * width)} ${formatSvgNumber(my + c * width)} ${formatSvgNumber(x + c * length)} ${formatSvgNumber(y + s * length)}` +
    `Q${formatSvgNumber(mx + s * width)} ${formatSvgNumber(my - c * width)} ${start}Z`
  );
}

/** A tapered stroke from one point to another. */
export const taperedStrokeBetween = (from: Point, to: Point, width: number, bend = 0) => {
  const dx = to[0] - from[0];
  const dy = to[1] - from[1];
  return taperedStroke(from[0], from[1], Math.atan2(dy, dx), Math.hypot(dx, dy), width, bend);
};

export const fillPath = (path: string, color: string, more = '') =>
  path && `<path d="${path}" fill="${color}"${more && ' ' + more}/>`;

export const strokePath = (path: string, color: string, width: number, more = '') =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="${formatSvgNumber(width)}"${more && ' ' + more}/>`;

export const drawCircle = (x: number, y: number, r: number, color: string, more = '') =>
  `<circle cx="${formatSvgNumber(x)}" cy="${formatSvgNumber(y)}" r="${formatSvgNumber(r)}" fill="${color}"${more && ' ' + more}/>`;

/** Places a drawing at a point. The scale is one number, or one for each axis; the turn is in degrees. */
export const placeDrawing = (x: number, y: number, scale: number | Point, drawing: string, turn = 0) =>
  `<g transform="translate(${formatSvgNumber(x)} ${formatSvgNumber(y)})${turn ? ` rotate(${formatSvgNumber(turn)})` : ''} scale(${
    typeof scale === 'number' ? +scale.toFixed(3) : scale.map((s) => +s.toFixed(3)).join(' ')
  })">${drawing}</g>`;

let clipCount = 0;
/** Shows only the part of a drawing that lies inside a path. */
export function clipDrawing(path: string, drawing: string, rule = 'nonzero'): string {
  const id = `clip${(clipCount = (clipCount + 1) % 1e6)}`;
  return `<clipPath id="${id}"><path d="${path}" clip-rule="${rule}"/></clipPath><g clip-path="url(#${id})">${drawing}</g>`;
}

/** Cuts a hole into a drawing, so that what lies behind it shows. */
export const cutHole = (hole: string, drawing: string) =>
  clipDrawing(`M-3000 -3000H3000V3000H-3000Z${hole}`, drawing, 'evenodd');

/** Outlines a drawing on a busy background: a wide edge in the background's color, then a thin edge of ink. */
export const outlineDrawing = (
  drawing: string,
  ground: string,
  ink: string,
  groundWidth = 13,
  inkWidth = 4.5,
) =>
  (groundWidth
    ? `<g stroke="${ground}" stroke-width="${formatSvgNumber(groundWidth)}" stroke-linejoin="round">${drawing}</g>`
    : '') +
  (inkWidth
    ? `<g stroke="${ink}" stroke-width="${formatSvgNumber(inkWidth)}" stroke-linejoin="round">${drawing}</g>`
    : '') +
  drawing;

/** Short strokes spread over an area. */
export const scatterStrokes = (
  count: number,
  [x0, y0, x1, y1]: readonly [number, number, number, number],
  angle: readonly [low: number, high: number],
  length: readonly [low: number, high: number],
  width: number,
  random: Random,
) =>
  createArray(count, () =>
    taperedStroke(
      randomBetween(random, x0, x1),
      randomBetween(random, y0, y1),
      randomBetween(random, angle[0], angle[1]),
      randomBetween(random, length[0], length[1]),
      width * randomBetween(random, 0.7, 1.3),
    ),
  ).join('');

/** Strokes that run outwards from a point, like the rays of a sun. */
export function rayStrokes(
  x: number,
  y: number,
  inner: number,
  outer: number,
  count: number,
  width: number,
  random: () => number,
): string {
  let path = '';
  for (let i = 0; i < count; i++) {
    const angle = ((i + 0.25 * random()) / count) * 2 * Math.PI;
    const reach = (outer - inner) * (0.7 + random() * 0.3);
    path += taperedStroke(
      x + Math.cos(angle) * inner,
      y + Math.sin(angle) * inner,
      angle,
      reach,
      width * (i % 2 ? 1.3 : 0.8),
    );
  }
  return path;
}

export const createSvg = (
  width: number,
  height: number,
  body: string,
  options: { defs?: string; viewBox?: string } = {},
) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${
    options.viewBox ?? `0 0 ${width} ${height}`
  }"><defs>${options.defs ?? ''}</defs>${body}</svg>`;
