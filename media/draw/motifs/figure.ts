import { at, type Random } from '../kit';

/** Something that stands on the origin, centred, and knows how much room it takes. */
export interface Figure {
  width: number;
  height: number;
  draw(random: Random): string;
}

export type Placed = readonly [figure: Figure, x: number, y?: number, scale?: number];

export const figure = (width: number, height: number, draw: (random: Random) => string): Figure => ({
  width,
  height,
  draw,
});

/** Several figures as one; the first is the farthest. Its size follows from theirs. */
export function together(...parts: readonly Placed[]): Figure {
  let left = 0;
  let right = 0;
  let top = 0;
  for (const [part, x, y = 0, scale = 1] of parts) {
    left = Math.min(left, x - (part.width / 2) * scale);
    right = Math.max(right, x + (part.width / 2) * scale);
    top = Math.max(top, part.height * scale - y);
  }
  const middle = (left + right) / 2;
  return figure(right - left, top, (random) =>
    parts.map(([part, x, y = 0, scale = 1]) => at(x - middle, y, scale, part.draw(random))).join(''),
  );
}

export const scaled = (part: Figure, scale: number): Figure =>
  figure(part.width * scale, part.height * scale, (random) => at(0, 0, scale, part.draw(random)));

export const mirrored = (part: Figure): Figure =>
  figure(part.width, part.height, (random) => at(0, 0, [-1, 1], part.draw(random)));
