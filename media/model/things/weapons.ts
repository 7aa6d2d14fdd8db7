import type { MaterialName } from '../kit/materials';
import {
  splitIntoGroups,
  repeatInCircle,
  moveSolid,
  createBall,
  createBoard,
  createBox,
  createRing,
  createLatheShape,
  createTube,
  withMirroredCopy,
  createRod,
  scaleSolid,
  joinSolids,
  rotateSolid,
  type SolidModel,
} from '../kit/solid';
import { heraldicLionModel } from './animals';
import { mountedJewelModel } from './regalia';

/** A straight blade with a groove down its middle, pointing up. */
export function swordModel(length: number): SolidModel {
  const wide = 0.046;
  const blade = [-wide, 0, wide, 0, wide * 0.8, length * 0.88, 0, length, -wide * 0.8, length * 0.88];
  const groove = [-0.011, 0.02, 0.011, 0.02, 0.008, length * 0.72, -0.008, length * 0.72];
  return joinSolids(
    moveSolid(createBoard('steel', blade, 0.018, { bevel: 0.0075 }), 0, 0.04, 0),
    moveSolid(createBoard('iron', groove, 0.021), 0, 0.04, 0),
    withMirroredCopy(createTube('gold', [0, 0.035, 0, 0.026, 0.08, 0.03, 0, 0.02, 0.15, 0, 0, 0.016], 7)),
    withMirroredCopy(moveSolid(createBall('gold', 0.024, 0.024, 0.024, 0), 0.155, 0, 0)),
    moveSolid(createRod('leather', 0.018, 0.021, 0.15, 9), 0, -0.15, 0),
    ...[0.03, 0.065, 0.1, 0.135].map((down) => moveSolid(createRing('gold', 0.02, 0.005, 10), 0, -down, 0)),
    moveSolid(rotateSolid(createRing('gold', 0.035, 0.012, 14), 90), 0, -0.195, 0),
    withMirroredCopy(moveSolid(mountedJewelModel('ruby', 0.014), 0.055, 0.02, 0.02)),
    moveSolid(mountedJewelModel('emerald', 0.017), 0, 0.02, 0.025),
  );
}

export function sabreModel(length: number): SolidModel {
  const curve = (t: number, wide: number) => [-0.16 * t * t * length + wide, t * length];
  const steps = [0, 0.15, 0.3, 0.45, 0.6, 0.75, 0.9];
  const blade = [
    ...steps.flatMap((t) => curve(t, 0.027)),
    ...curve(1, 0),
    ...[...steps].reverse().flatMap((t) => curve(t, -0.02)),
  ];
  return joinSolids(
    createBoard('steel', blade, 0.014, { bevel: 0.006 }),
    moveSolid(createBox('gold', 0.16, 0.02, 0.035), 0, -0.02, 0),
    createTube('ink', [0, -0.01, 0, 0.02, 0.005, -0.08, 0, 0.023, -0.025, -0.16, 0, 0.018], 8),
    createTube(
      'gold',
      [0.07, -0.01, 0, 0.009, 0.085, -0.08, 0, 0.011, 0.03, -0.17, 0, 0.01, -0.025, -0.175, 0, 0.014],
      6,
    ),
    moveSolid(createBall('gold', 0.028, 0.024, 0.024, 0), -0.03, -0.175, 0),
    // the tassel that tied the sabre to the wrist
    createTube('madder', [0.03, -0.17, 0.01, 0.005, 0.1, -0.24, 0.02, 0.005, 0.09, -0.31, 0.02, 0.006], 5),
    moveSolid(createLatheShape('madder', [0.022, -0.07, 0.014, 0, 0, 0.01], 8), 0.09, -0.31, 0.02),
  );
}

/** A flintlock pistol with its muzzle to the right. */
export const pistolModel = (): SolidModel =>
  joinSolids(
    createTube(
      'wood',
      [
        -0.23, -0.2, 0, 0.04, -0.19, -0.08, 0, 0.032, -0.1, -0.005, 0, 0.035, 0.1, 0.01, 0, 0.03, 0.34, 0.012,
        0, 0.02,
      ],
      9,
    ),
    moveSolid(rotateSolid(createRod('steel', 0.021, 0.017, 0.5, 8), 0, 0, -90), -0.08, 0.045, 0),
    moveSolid(
      rotateSolid(
        createLatheShape('goldDark', [0.014, 0, 0.024, 0, 0.026, 0.03, 0.014, 0.03], 10),
        0,
        0,
        -90,
      ),
      0.405,
      0.045,
      0,
    ),
    ...[0.06, 0.22].map((x) =>
      moveSolid(rotateSolid(createRing('gold', 0.028, 0.006, 12, 0.012), 0, 0, 90), x, 0.03, 0),
    ),
    moveSolid(createBall('gold', 0.05, 0.035, 0.045, 1), -0.24, -0.225, 0),
    // lock, flint and pan
    moveSolid(createBox('steel', 0.15, 0.045, 0.012), -0.08, -0.005, 0.034),
    createTube(
      'iron',
      [-0.12, 0.03, 0.045, 0.012, -0.135, 0.085, 0.045, 0.011, -0.09, 0.11, 0.045, 0.012],
      5,
    ),
    moveSolid(rotateSolid(createBox('iron', 0.014, 0.07, 0.02), 0, 0, 20), -0.03, 0.035, 0.045),
    createTube(
      'gold',
      [-0.15, -0.05, 0, 0.006, -0.13, -0.11, 0, 0.006, -0.06, -0.11, 0, 0.006, -0.03, -0.03, 0, 0.006],
      5,
    ),
    createTube('steel', [-0.1, -0.03, 0, 0.006, -0.105, -0.085, 0, 0.005], 5),
  );

/** A rifle with its muzzle up. */
export const rifleModel = (): SolidModel =>
  joinSolids(
    createTube(
      'wood',
      [0.05, -0.55, 0, 0.05, 0.02, -0.35, 0, 0.03, 0, -0.2, 0, 0.03, 0, 0.2, 0, 0.024, 0, 0.52, 0, 0.016],
      8,
      0.7,
    ),
    moveSolid(createRod('steel', 0.016, 0.012, 0.95, 8), -0.022, -0.17, 0),
    ...[0.02, 0.22, 0.42].map((y) => moveSolid(createRing('gold', 0.026, 0.005, 10, 0.01), -0.008, y, 0)),
    moveSolid(createBox('steel', 0.03, 0.13, 0.012), 0.005, -0.26, 0.026),
    createTube('iron', [0.025, -0.16, 0.03, 0.01, -0.015, -0.13, 0.035, 0.01], 5),
    createTube('gold', [0.028, -0.3, 0, 0.006, 0.075, -0.26, 0, 0.006, 0.03, -0.2, 0, 0.006], 5),
  );

/** A round shield seen from its front. */
function shield(field: MaterialName, emblem: SolidModel, radius = 0.5): SolidModel {
  const side = [1, 0, 0.8, 0.14, 0.5, 0.24, 0, 0.3].map((part) => part * radius);
  const back = splitIntoGroups(2, side)
    .reverse()
    .flatMap(([r, y]) => [r, y - 0.02]);
  return rotateSolid(
    joinSolids(
      createLatheShape(field, side, 28),
      createLatheShape('wood', back, 28),
      createRing('goldDark', radius, 0.028, 32),
      moveSolid(createRing('gold', radius * 0.62, 0.012, 28), 0, 0.1, 0),
      repeatInCircle(12, moveSolid(createBall('gold', 0.026, 0.02, 0.026, 0), 0, 0.065, radius * 0.82)),
      moveSolid(rotateSolid(emblem, -90), 0, 0.14, 0),
    ),
    90,
  );
}

/** The cannon of the April Uprising: a hollow cherry trunk with iron hoops. */
export function cherryCannonModel(): SolidModel {
  const barrel = createLatheShape(
    'madder',
    [0, 0, 0.12, 0, 0.135, 0.08, 0.12, 0.6, 0.105, 0.95, 0.115, 1, 0.055, 1, 0.055, 0.7, 0, 0.7],
    12,
  );
  const hoops = [0.06, 0.2, 0.36, 0.52, 0.68, 0.84, 0.96].map((y) =>
    moveSolid(createRing('iron', 0.13 - y * 0.022, 0.012, 16, 0.022), 0, y, 0),
  );
  const wheel = rotateSolid(
    joinSolids(
      createRing('oak', 0.24, 0.026, 20, 0.03),
      createRing('iron', 0.265, 0.008, 20, 0.03),
      repeatInCircle(8, moveSolid(rotateSolid(createRod('woodLight', 0.014, 0.014, 0.2, 6), 90), 0, 0, 0.03)),
      moveSolid(createRod('oak', 0.045, 0.045, 0.1, 10), 0, -0.05, 0),
    ),
    0,
    0,
    90,
  );
  return joinSolids(
    moveSolid(rotateSolid(joinSolids(barrel, ...hoops), 72), 0, 0.36, -0.42),
    withMirroredCopy(moveSolid(wheel, 0.25, 0.27, 0)),
    moveSolid(rotateSolid(createRod('oak', 0.028, 0.028, 0.5, 8), 0, 0, 90), 0.25, 0.27, 0),
    moveSolid(rotateSolid(createBox('woodLight', 0.11, 0.95, 0.07), -112), 0, 0.24, 0.1),
    moveSolid(rotateSolid(createBox('woodLight', 0.2, 0.4, 0.06), 78), 0, 0.3, -0.12),
    ...splitIntoGroups(2, [0, 0, 0.1, 0.02, 0.05, 0.1]).map(([x, z]) =>
      moveSolid(createBall('iron', 0.05, 0.05, 0.05, 2), 0.32 + x, 0.05, 0.4 + z),
    ),
    moveSolid(createBall('iron', 0.05, 0.05, 0.05, 2), 0.37, 0.13, 0.44),
  );
}

export const lionShieldModel = (): SolidModel =>
  shield('madder', moveSolid(scaleSolid(heraldicLionModel('gold', 'goldDark'), 0.5, 0.5, 0.2), 0, -0.3, 0));

/** Weapons of the April Uprising on a ring. */
export const crossedWeaponsModel = (): SolidModel =>
  joinSolids(
    rotateSolid(rifleModel(), 0, 0, 42),
    moveSolid(rotateSolid(rifleModel(), 0, 0, -42), 0, 0, 0.07),
    moveSolid(rotateSolid(sabreModel(0.8), 0, 0, 4), 0.06, -0.42, 0.13),
    moveSolid(scaleSolid(pistolModel(), 0.62), -0.05, -0.4, 0.2),
    moveSolid(rotateSolid(createRing('madder', 0.1, 0.03, 14, 0.06), 90), 0, 0.02, 0.05),
  );
