import { fill, polygon, type Point } from '../kit';

/** How far out the shoulders of a petal stand. */
const shoulder = 0.541;

const petal = (radius: number, index: number) => {
  const angle = -Math.PI / 2 + (index * Math.PI) / 4;
  const point = (r: number, turn: number): Point => [Math.cos(angle + turn) * r, Math.sin(angle + turn) * r];
  const half = Math.PI / 8;
  return {
    left: point(radius * shoulder, -half),
    tip: point(radius, 0),
    right: point(radius * shoulder, half),
  };
};

const petals = (radius: number) => [0, 1, 2, 3, 4, 5, 6, 7].map((i) => petal(radius, i));

type Facets = readonly [light: string, dark: string];

/**
 * The mark of Velmora: the eight-petalled star of folk embroidery, which is also a compass rose. Each petal has
 * a light and a dark half; the four main winds and the four between have colours of their own.
 */
export const star = (radius: number, winds: Facets, between: Facets) =>
  petals(radius)
    .map(({ left, tip, right }, i) => {
      const [light, dark] = i % 2 ? between : winds;
      return fill(polygon([[0, 0], left, tip]), light) + fill(polygon([[0, 0], right, tip]), dark);
    })
    .join('');

export const starOutline = (radius: number) =>
  petals(radius)
    .map(({ left, tip, right }) => polygon([[0, 0], left, tip, right]))
    .join('');
