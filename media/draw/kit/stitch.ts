import { createRandom } from './random';
import { formatSvgNumber } from './svg';

/** Cross-stitches by their position ("x,y"), each with the number of its thread. */
export type Stitches = Map<string, number>;

const parsePosition = (key: string) => key.split(',').map(Number) as [number, number];

/**
 * Creates a motif of diamond rings, arms and hooks from a seed, on a square that reaches `half` stitches from its centre. Every stitch is
 * mirrored to eight places, which makes the motif look like embroidery.
 */
export function createStitchMotif(seed: number, half = 7, threads = 3): Stitches {
  const random = createRandom(seed);
  const cells: Stitches = new Map();
  const put = (x: number, y: number, thread: number) => {
    for (const [a, b] of [
      [x, y],
      [y, x],
    ] as const)
      for (const u of [1, -1])
        for (const v of [1, -1])
          if (Math.abs(a) <= half && Math.abs(b) <= half) cells.set(`${u * a},${v * b}`, thread);
  };
  const main = Math.floor(random() * threads);
  const second = threads > 1 ? (main + 1 + Math.floor(random() * (threads - 1))) % threads : main;
  let ring = 1 + Math.floor(random() * 2);
  put(0, 0, second);
  while (ring <= half) {
    const form = Math.floor(random() * 4);
    const thread = random() < 0.6 ? main : second;
    for (let x = 0; x <= ring; x++) {
      const y = ring - x;
      const broken = form === 1 && (x + y * 2) % 3 === 0;
      const openAtAxes = form === 2 && Math.min(x, y) === 0;
      const tipsOnly = form === 3 && Math.min(x, y) > ring * 0.34;
      if (!broken && !openAtAxes && !tipsOnly) put(x, y, thread);
    }
    ring += random() < 0.45 ? 1 : 2;
  }
  if (random() < 0.8) {
    const end = Math.ceil(half * 0.78);
    for (let i = Math.ceil(half / 2); i <= end; i++) put(i, i, main);
    const hook = 1 + Math.floor(random() * 3);
    for (let j = 1; j <= hook; j++) put(end, end - j, main);
    if (random() < 0.5) put(end - 1, end - hook, second);
  }
  if (random() < 0.6) for (let i = 0; i < half; i += 2) put(i, 0, second);
  return cells;
}

/** The share of cells in which two motifs agree, whatever their colors. */
function getSimilarity(a: Stitches, b: Stitches, half: number): number {
  const all = (2 * half + 1) ** 2;
  let both = 0;
  for (const key of a.keys()) if (b.has(key)) both++;
  return (all - a.size - b.size + 2 * both) / all;
}

const distinctMotifs = new Map<string, { motifs: Stitches[]; seed: number }>();

/**
 * Returns a motif from a list in which all differ clearly. Many seeds give nearly the same motif (318 of 400 small
 * ones did), so near copies are skipped, as are sparse and crowded motifs. The list repeats after some dozens.
 */
export function getDistinctStitchMotif(index: number, half = 5, threads = 1): Stitches {
  const key = `${half},${threads}`;
  const row = distinctMotifs.get(key) ?? { motifs: [], seed: 0 };
  distinctMotifs.set(key, row);
  const { motifs } = row;
  while (motifs.length <= index && row.seed < 2000) {
    const motif = createStitchMotif(row.seed++, half, threads);
    const filled = motif.size / (2 * half + 1) ** 2;
    if (filled >= 0.35 && filled <= 0.65 && motifs.every((other) => getSimilarity(motif, other, half) <= 0.9))
      motifs.push(motif);
  }
  return motifs[index % motifs.length]!;
}

/** Draws stitches around a point, as crosses, or as squares where they are too small for crosses. */
export function drawStitches(
  stitches: Stitches,
  size: number,
  threads: readonly string[],
  x = 0,
  y = 0,
  form: 'cross' | 'square' = size < 5 ? 'square' : 'cross',
): string {
  const paths: string[] = threads.map(() => '');
  const arm = size * 0.36;
  const side = formatSvgNumber(size * 0.92);
  for (const [key, thread] of stitches) {
    const [column, row] = parsePosition(key);
    const cx = x + column * size;
    const cy = y + row * size;
    paths[thread % threads.length] +=
      form === 'cross'
        ? `M${formatSvgNumber(cx - arm)} ${formatSvgNumber(cy - arm)}l${formatSvgNumber(2 * arm)} ${formatSvgNumber(2 * arm)}m0 ${formatSvgNumber(-2 * arm)}l${formatSvgNumber(-2 * arm)} ${formatSvgNumber(2 * arm)}`
        : `M${formatSvgNumber(cx - size * 0.46)} ${formatSvgNumber(cy - size * 0.46)}h${side}v${side}h-${side}z`;
  }
  return paths
    .map((path, i) => {
      if (!path) return '';
      return form === 'cross'
        ? `<path d="${path}" stroke="${threads[i]}" stroke-width="${formatSvgNumber(size * 0.34)}" stroke-linecap="round" fill="none"/>`
        : `<path d="${path}" fill="${threads[i]}"/>`;
    })
    .join('');
}

/**
 * A border of `length` stitches (an odd number) and 2 × half + 1 rows: one motif repeats, with small triangles between.
 * It is laid out from the middle, so that both ends match.
 */
export function createStitchBorder(seed: number, length: number, half: number, threads = 3): Stitches {
  const motif = createStitchMotif(seed, half, threads);
  const cells: Stitches = new Map();
  const period = 2 * half + 2;
  const reach = Math.floor(length / 2);
  const first = -Math.ceil(reach / period) * period;
  for (let centre = first; centre <= reach + period; centre += period)
    for (const [key, thread] of motif) {
      const [x, y] = parsePosition(key);
      if (Math.abs(centre + x) <= reach) cells.set(`${centre + x},${y}`, thread);
    }
  const depth = Math.floor(half / 2);
  for (let centre = first + period / 2; centre <= reach + period; centre += period)
    for (const side of [-1, 1])
      for (let i = 0; i <= depth; i++)
        for (let j = -i; j <= i; j++) {
          const x = centre + j;
          const key = `${x},${side * (half - depth + i)}`;
          if (Math.abs(x) <= reach && !cells.has(key) && (i + j) % 2 === 0)
            cells.set(key, (seed + 1) % threads);
        }
  return cells;
}
