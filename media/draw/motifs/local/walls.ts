import { archPath, fillPath, rectPath, type Random } from '../../kit';
import { darkStrokeColor, inkColor, shadeColor, stoneColor, woodColor } from '../colors';
import { drawStonework, repeatInRow } from '../parts';

/** A wall standing on y, lit from the left, with its right end in shade. */
export const drawShadedWall = (
  left: number,
  y: number,
  width: number,
  height: number,
  color: string,
  dark = 0.13,
) =>
  fillPath(rectPath(left, y - height, width, height), color) +
  fillPath(rectPath(left + width * (1 - dark), y - height, width * dark, height), shadeColor(color));

/** A ground floor of cut stone. */
export const drawStoneBase = (
  left: number,
  width: number,
  height: number,
  random: Random,
  color: string = stoneColor,
) =>
  drawShadedWall(left, 0, width, height, color) +
  drawStonework(left + 4, -height, width - 8, height, darkStrokeColor(color, 0.3), random, {
    step: 12,
    stone: 16,
    most: 0.6,
  });

/** A beam or cornice: a light line with its shadow. */
export const drawLedge = (left: number, y: number, width: number, color: string, height = 6) =>
  fillPath(rectPath(left, y - height, width, height), color) +
  fillPath(rectPath(left, y, width, 2.4), inkColor);

/** An open row of round arches on pillars. */
export const drawArcade = (
  count: number,
  left: number,
  right: number,
  y: number,
  height: number,
  pillar = 8,
) => {
  const bay = (right - left) / count;
  return fillPath(
    repeatInRow(count, left, right, (x) => archPath(x, y, bay - pillar, height)),
    inkColor,
  );
};

/** An open row of pointed arches on pillars. */
export const drawPointedArcade = (
  count: number,
  left: number,
  right: number,
  y: number,
  height: number,
  pillar = 8,
) => {
  const half = ((right - left) / count - pillar) / 2;
  return fillPath(
    repeatInRow(
      count,
      left,
      right,
      (x) =>
        `M${x - half} ${y}V${y - height * 0.56}Q${x - half} ${y - height * 0.84} ${x} ${y - height}Q${x + half} ${y - height * 0.84} ${x + half} ${y - height * 0.56}V${y}Z`,
    ),
    inkColor,
  );
};

/** A wooden veranda with posts, a rail and a dark background. */
export const drawVeranda = (
  left: number,
  y: number,
  width: number,
  height: number,
  posts: number,
  color: string = woodColor,
) =>
  fillPath(rectPath(left, y - height, width, height), inkColor) +
  fillPath(
    repeatInRow(posts, left, left + width, (x) => rectPath(x - 2.6, y - height, 5.2, height)) +
      rectPath(left, y - height * 0.36, width, 4) +
      repeatInRow(posts * 3, left, left + width, (x) =>
        rectPath(x - 1.2, y - height * 0.36, 2.4, height * 0.36),
      ) +
      rectPath(left, y - 4, width, 4),
    color,
  );
