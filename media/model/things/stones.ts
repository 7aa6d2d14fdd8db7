import {
  repeatInCircle,
  moveSolid,
  splitIntoGroups,
  createJewel,
  createLatheShape,
  createSpike,
  joinSolids,
  rotateSolid,
  type SolidModel,
} from '../kit/solid';
import { cliffModel, groundSlabModel } from './buildings';

/** Crystals of the Rhodopes: X, Z, radius, height and two angles of tilt for each. */
export const crystalsModel = (): SolidModel =>
  joinSolids(
    cliffModel('stoneDark', [0, 0, 0.42, 0.2, 0.3, 0.15, 0.25, 0.15, -0.28, 0.1, 0.27, 0.16]),
    ...splitIntoGroups(
      6,
      [
        [0, 0, 0.13, 0.95, 0, 0],
        [0.2, 0.08, 0.095, 0.66, 8, -20],
        [-0.2, 0.05, 0.1, 0.7, 6, 21],
        [0.05, 0.24, 0.08, 0.48, 30, -5],
        [-0.06, -0.2, 0.085, 0.56, -26, 6],
        [0.3, -0.1, 0.06, 0.4, -12, -38],
        [-0.32, -0.08, 0.06, 0.42, -14, 40],
      ].flat(),
    ).map(([x, z, radius, height, lean, side], i) => {
      const edge = [radius * 0.82, 0, radius, height * 0.72, radius * 0.05, height, 0, height];
      return moveSolid(
        rotateSolid(createLatheShape(i % 3 === 1 ? 'crystal' : 'amethyst', edge, 6), lean, i * 20, side),
        x,
        0.08,
        z,
      );
    }),
  );

/** One of the Seven Rila Lakes between peaks. In the legend the lakes are the tears of a giant. */
export const rilaLakeModel = (): SolidModel =>
  joinSolids(
    moveSolid(
      createLatheShape(
        'water',
        [0, 0, 0.2, 0.05, 0.29, 0.2, 0.27, 0.36, 0.16, 0.56, 0.05, 0.76, 0, 0.84],
        14,
      ),
      0,
      0.3,
      0.02,
    ),
    ...splitIntoGroups(
      4,
      [
        -0.5, -0.12, 0.26, 0.62, 0.52, -0.1, 0.25, 0.7, -0.2, -0.45, 0.28, 0.84, 0.25, -0.45, 0.26, 0.72,
        -0.62, 0.2, 0.2, 0.36, 0.64, 0.22, 0.18, 0.32,
      ],
    ).flatMap(([x, z, radius, height]) => [
      moveSolid(createSpike('stoneDark', radius, height, 6), x, 0, z),
      moveSolid(createSpike('foam', radius * 0.37, height * 0.345, 6), x, height * 0.665, z),
    ]),
    groundSlabModel('leaf', 0.95, 0.72),
    moveSolid(groundSlabModel('water', 0.44, 0.36, 0.03), 0, 0.03, 0.08),
    moveSolid(repeatInCircle(12, moveSolid(createJewel('crystal', 0.03), 0, 0.05, 0.33)), 0, 0, 0.05),
  );
