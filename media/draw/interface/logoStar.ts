import { fillPath, polygonPath, type Point } from '../kit';

/** How far from the centre a petal is widest, as a share of its length. */
const widestPoint = 0.541;

const getPetalPoints = (radius: number, index: number) => {
  const angle = -Math.PI / 2 + (index * Math.PI) / 4;
  const point = (r: number, turn: number): Point => [Math.cos(angle + turn) * r, Math.sin(angle + turn) * r];
  const half = Math.PI / 8;
  return {
    left: point(radius * widestPoint, -half),
    tip: point(radius, 0),
    right: point(radius * widestPoint, half),
  };
};

const getPetals = (radius: number) => [0, 1, 2, 3, 4, 5, 6, 7].map((i) => getPetalPoints(radius, i));

type FacetColors = readonly [light: string, dark: string];

/**
 * The logo of Velmora: the star with eight petals from Bulgarian embroidery, which is also a compass rose. Each petal
 * has a light and a dark half. The four main directions have other colors than the four between them.
 */
export const drawLogoStar = (radius: number, winds: FacetColors, between: FacetColors) =>
  getPetals(radius)
    .map(({ left, tip, right }, i) => {
      const [light, dark] = i % 2 ? between : winds;
      return (
        fillPath(polygonPath([[0, 0], left, tip]), light) + fillPath(polygonPath([[0, 0], right, tip]), dark)
      );
    })
    .join('');

export const logoStarPath = (radius: number) =>
  getPetals(radius)
    .map(({ left, tip, right }) => polygonPath([[0, 0], left, tip, right]))
    .join('');
