/*
 * Builds two carved objects, a lettered stone and a wooden cross, out of primitive solids that are
 * placed with moves and turns. The stroke and ring helpers have to stand above the letter list,
 * because that list calls them while the module loads. The list is then reused by each call, while
 * the rest is made anew. Both models lay their ornaments just in front of a flat board, so board
 * thickness and ornament depth have to change together.
 */
import {
  moveSolid,
  createBall,
  createBoard,
  createBox,
  splitIntoGroups,
  createRing,
  createLatheShape,
  createTube,
  withMirroredCopy,
  scaleSolid,
  joinSolids,
  rotateSolid,
  type SolidModel,
} from '../kit/solid';
import { crossModel } from './regalia';

/**
 * Takes a flat list of x, y pairs and widens each to x, y, depth 0 and thickness 0.022, so (0,
 * -0.14) becomes (0, -0.14, 0, 0.022). An odd count would leave an incomplete pair.
 */
const stroke = (...points: number[]) =>
  createTube(
    'gold',
    splitIntoGroups(2, points).flatMap(([x, y]) => [x, y, 0, 0.022]),
    5,
    0.8,
    1,
  );
const ring = (x: number, y: number, size = 0.055) =>
  moveSolid(rotateSolid(createRing('gold', size, 0.019, 14), 90), x, y, 0);

/** Six letters of the Glagolitic alphabet: az, buki, vedi, dobro, izhe, slovo. */
const letters: readonly SolidModel[] = [
  joinSolids(
    stroke(0, -0.14, 0, 0.14),
    stroke(-0.12, 0.03, 0.12, 0.03),
    stroke(-0.12, 0.03, -0.12, -0.05),
    stroke(0.12, 0.03, 0.12, -0.05),
  ),
  joinSolids(
    stroke(-0.12, -0.12, -0.12, 0.04, 0.12, 0.04, 0.12, -0.12),
    stroke(0, 0.04, 0, 0.13),
    stroke(-0.07, 0.13, 0.07, 0.13),
  ),
  joinSolids(ring(-0.08, 0.07), ring(0.08, 0.07), stroke(-0.05, 0.03, 0, -0.12, 0.05, 0.03)),
  joinSolids(ring(-0.08, -0.07), ring(0.08, -0.07), stroke(-0.05, -0.03, 0, 0.12, 0.05, -0.03)),
  joinSolids(stroke(-0.1, 0.13, 0.1, 0.13, 0, -0.01, -0.1, 0.13), ring(0, -0.07, 0.06)),
  joinSolids(stroke(-0.1, -0.13, 0.1, -0.13, 0, 0.01, -0.1, -0.13), ring(0, 0.07, 0.06)),
];

/** A stone with Glagolitic letters on both sides, so that they are visible whichever way it turns. */
export function glagoliticStoneModel(): SolidModel {
  // Three letters go in each row: index 4 gives column 4 % 3 - 1 = 0 and the lower row at 0.26.
  // Depth 0.08 lies just past half of the board's 0.14.
  const page = joinSolids(
    moveSolid(crossModel(0.06, 'gold', 0.03), 0, 0.92, 0.08),
    ...letters.map((letter, index) =>
      moveSolid(scaleSolid(letter, 0.85), ((index % 3) - 1) * 0.28, index < 3 ? 0.62 : 0.26, 0.08),
    ),
  );
  return joinSolids(
    createBoard('stone', [-0.46, 0, 0.46, 0, 0.44, 0.8, 0.3, 0.98, 0, 1.06, -0.3, 0.98, -0.44, 0.8], 0.14, {
      bevel: 0.02,
    }),
    moveSolid(createBox('stoneDark', 1.1, 0.12, 0.4), 0, -0.1, 0),
    page,
    rotateSolid(page, 0, 180),
  );
}

/** Rafail's Cross, a wooden cross with rows of tiny arches and figures. */
export function rafailCrossModel(): SolidModel {
  const cells: SolidModel[] = [];
  for (let row = 0; row < 13; row++) {
    // Rows 5 and 9 land at heights -0.23 and 0.21, inside the two crossbars, so only they hold
    // five cells, from x = -0.24 to 0.24. Another row spacing needs other row numbers.
    const wide = row === 5 || row === 9 ? 5 : 1;
    for (let i = 0; i < wide; i++) {
      const x = (i - (wide - 1) / 2) * 0.12;
      cells.push(
        moveSolid(
          joinSolids(
            moveSolid(
              createBoard('oak', [-0.04, 0, 0.04, 0, 0.04, 0.05, 0, 0.085, -0.04, 0.05], 0.01),
              0,
              0,
              0,
            ),
            moveSolid(createBall('woodLight', 0.017, 0.03, 0.016, 0), 0, 0.025, 0.006),
            moveSolid(createBall('woodLight', 0.012, 0.012, 0.012, 0), 0, 0.062, 0.006),
          ),
          x,
          -0.78 + row * 0.11,
          0.046,
        ),
      );
    }
  }
  return joinSolids(
    createBoard(
      'wood',
      [
        -0.085, -0.82, 0.085, -0.82, 0.085, -0.26, 0.34, -0.26, 0.34, -0.1, 0.085, -0.1, 0.085, 0.18, 0.34,
        0.18, 0.34, 0.34, 0.085, 0.34, 0.085, 0.68, 0, 0.76, -0.085, 0.68, -0.085, 0.34, -0.34, 0.34, -0.34,
        0.18, -0.085, 0.18, -0.085, -0.1, -0.34, -0.1, -0.34, -0.26, -0.085, -0.26,
      ],
      0.09,
      { bevel: 0.012 },
    ),
    ...cells,
    ...[-0.18, 0.26].map((y) =>
      withMirroredCopy(moveSolid(createBall('woodLight', 0.055, 0.055, 0.04, 1), 0.37, y, 0)),
    ),
    moveSolid(createBall('woodLight', 0.05, 0.05, 0.04, 1), 0, 0.79, 0),
    createLatheShape('wood', [0, -1.0, 0.2, -1.0, 0.2, -0.96, 0.1, -0.92, 0.06, -0.84, 0, -0.82], 12),
  );
}
