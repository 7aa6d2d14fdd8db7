import { arch, fill, rect, type Random } from '../../kit';
import { darkCut, ink, shade, stone, wood } from '../colours';
import { courses, openings } from '../parts';

/** A wall standing on y, lit from the left, with its right end in shade. */
export const wall = (left: number, y: number, width: number, height: number, colour: string, dark = 0.13) =>
  fill(rect(left, y - height, width, height), colour) +
  fill(rect(left + width * (1 - dark), y - height, width * dark, height), shade(colour));

/** A ground floor of cut stone. */
export const masonry = (
  left: number,
  width: number,
  height: number,
  random: Random,
  colour: string = stone,
) =>
  wall(left, 0, width, height, colour) +
  courses(left + 4, -height, width - 8, height, darkCut(colour, 0.3), random, {
    step: 12,
    stone: 16,
    most: 0.6,
  });

/** A beam or cornice: a light line with its shadow. */
export const ledge = (left: number, y: number, width: number, colour: string, height = 6) =>
  fill(rect(left, y - height, width, height), colour) + fill(rect(left, y, width, 2.4), ink);

/** An open row of round arches on pillars. */
export const arcade = (count: number, left: number, right: number, y: number, height: number, pillar = 8) => {
  const bay = (right - left) / count;
  return fill(
    openings(count, left, right, (x) => arch(x, y, bay - pillar, height)),
    ink,
  );
};

/** An open row of pointed arches on pillars. */
export const pointedArcade = (
  count: number,
  left: number,
  right: number,
  y: number,
  height: number,
  pillar = 8,
) => {
  const half = ((right - left) / count - pillar) / 2;
  return fill(
    openings(
      count,
      left,
      right,
      (x) =>
        `M${x - half} ${y}V${y - height * 0.56}Q${x - half} ${y - height * 0.84} ${x} ${y - height}Q${x + half} ${y - height * 0.84} ${x + half} ${y - height * 0.56}V${y}Z`,
    ),
    ink,
  );
};

/** A wooden veranda with posts, a rail and a dark background. */
export const veranda = (
  left: number,
  y: number,
  width: number,
  height: number,
  posts: number,
  colour: string = wood,
) =>
  fill(rect(left, y - height, width, height), ink) +
  fill(
    openings(posts, left, left + width, (x) => rect(x - 2.6, y - height, 5.2, height)) +
      rect(left, y - height * 0.36, width, 4) +
      openings(posts * 3, left, left + width, (x) => rect(x - 1.2, y - height * 0.36, 2.4, height * 0.36)) +
      rect(left, y - 4, width, 4),
    colour,
  );
