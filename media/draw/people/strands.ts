import { taperedStrokeBetween, formatSvgNumber, createArray, type Random } from '../kit';

/** The two end points of a line. */
export type LineEnds = readonly [x0: number, y0: number, x1: number, y1: number];

/** Strokes that run from one line to another, as hair falls or cloth hangs. */
export function drawStrands(
  random: Random,
  from: LineEnds,
  to: LineEnds,
  count: number,
  width: number,
  bend = 0,
  ragged = 0.12,
): string {
  const on = ([x0, y0, x1, y1]: LineEnds, t: number) => [x0 + (x1 - x0) * t, y0 + (y1 - y0) * t] as const;
  return createArray(count, (i) => {
    const t = (i + 0.5) / count;
    const [ax, ay] = on(from, t);
    const [bx, by] = on(to, t);
    const start = random() * ragged * 2;
    const end = 1 - random() * ragged * 3;
    return taperedStrokeBetween(
      [ax + (bx - ax) * start, ay + (by - ay) * start],
      [ax + (bx - ax) * end, ay + (by - ay) * end],
      width * (0.6 + random() * 0.7),
      bend * (i % 2 ? 1 : 0.6),
    );
  }).join('');
}

/** A drawing together with its mirror image about the vertical middle line. */
export const withMirrorImage = (drawing: string) => `${drawing}<g transform="scale(-1 1)">${drawing}</g>`;

export const drawOutlinedShape = (path: string, color: string, ink: string, width = 6) =>
  `<path d="${path}" fill="${color}" stroke="${ink}" stroke-width="${formatSvgNumber(width)}" stroke-linejoin="round"/>`;
