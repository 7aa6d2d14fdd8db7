import { placeDrawing, type Random } from '../kit';

/** A drawing that stands centred on the origin, with the width and height it takes up. */
export interface FigureDrawing {
  width: number;
  height: number;
  /** Whether it is no taller than a person. The traveller in the landscape is then drawn large, to show its size. */
  small?: boolean;
  draw(random: Random): string;
}

export type PlacedFigure = readonly [figure: FigureDrawing, x: number, y?: number, scale?: number];

export const createFigure = (
  width: number,
  height: number,
  draw: (random: Random) => string,
): FigureDrawing => ({
  width,
  height,
  draw,
});

export function markAsSmallFigure(part: FigureDrawing): FigureDrawing {
  return { ...part, small: true };
}

/** A figure no taller than a person. */
export const createSmallFigure = (
  width: number,
  height: number,
  draw: (random: Random) => string,
): FigureDrawing => markAsSmallFigure(createFigure(width, height, draw));

/** Combines several figures into one, the farthest first. Its size follows from theirs. */
export function combineFigures(...parts: readonly PlacedFigure[]): FigureDrawing {
  let left = 0;
  let right = 0;
  let top = 0;
  for (const [part, x, y = 0, scale = 1] of parts) {
    left = Math.min(left, x - (part.width / 2) * scale);
    right = Math.max(right, x + (part.width / 2) * scale);
    top = Math.max(top, part.height * scale - y);
  }
  const middle = (left + right) / 2;
  const whole = createFigure(right - left, top, (random) =>
    parts
      .map(([part, x, y = 0, scale = 1]) => placeDrawing(x - middle, y, scale, part.draw(random)))
      .join(''),
  );
  return parts.every(([part]) => part.small) ? markAsSmallFigure(whole) : whole;
}

export const mirrorFigure = (part: FigureDrawing): FigureDrawing =>
  createFigure(part.width, part.height, (random) => placeDrawing(0, 0, [-1, 1], part.draw(random)));

/** A figure with a smaller one in front of it, on its right (1) or left (-1). */
export const placeFigureBeside = (
  main: FigureDrawing,
  thing: FigureDrawing,
  share = 0.42,
  side: 1 | -1 = 1,
): FigureDrawing => {
  const scale = (main.height * share) / thing.height;
  return combineFigures([main, 0], [thing, side * (main.width * 0.42 + thing.width * scale * 0.2), 6, scale]);
};
