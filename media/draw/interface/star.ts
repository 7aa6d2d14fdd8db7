import { fill, polygon, type Point } from '../kit';

/** How far from the centre a petal is widest, as a share of its length. */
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
 * The logo of Velmora: the star with eight petals from Bulgarian embroidery, which is also a compass rose. Each petal
 * has a light and a dark half. The four main directions have other colours than the four between them.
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
