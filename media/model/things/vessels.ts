import type { MaterialName } from '../kit/materials';
import {
  splitIntoGroups,
  repeatInCircle,
  moveSolid,
  createBall,
  createBox,
  createRing,
  createLatheShape,
  createTube,
  withMirroredCopy,
  scaleSolid,
  createSpike,
  joinSolids,
  rotateSolid,
  type NumberList,
  type SolidModel,
} from '../kit/solid';
import { mountedJewelModel } from './regalia';

/** Ribs that run up the curved side of a vessel. */
const ribs = (paint: MaterialName, count: number, profile: NumberList, thick: number): SolidModel =>
  repeatInCircle(
    count,
    createTube(
      paint,
      splitIntoGroups(2, profile).flatMap(([r, y], i, all) => [
        0,
        y,
        r,
        i === 0 || i === all.length - 1 ? thick * 0.3 : thick,
      ]),
      5,
      0.7,
    ),
  );

/** A drinking horn that ends in the front half of an animal. */
export function rhytonModel(horns: 'stag' | 'ram' = 'stag'): SolidModel {
  const bend = [
    0, 0.62, -0.16, 0.2, 0, 0.42, -0.15, 0.165, 0, 0.2, -0.09, 0.135, 0, 0.04, 0.06, 0.11, 0, 0, 0.22, 0.095,
  ];
  return joinSolids(
    createTube('gold', bend, 18, 1, 5),
    moveSolid(
      createLatheShape('gold', [0.19, 0, 0.24, 0.05, 0.25, 0.09, 0.21, 0.09, 0.19, 0.02], 24),
      0,
      0.6,
      -0.16,
    ),
    ...[0.47, 0.31].map((y, i) =>
      moveSolid(createRing('goldDark', 0.18 - i * 0.022, 0.012, 24), 0, y, -0.152 + i * 0.025),
    ),
    // head, antlers and forelegs
    createTube('gold', [0, 0, 0.22, 0.1, 0, 0.08, 0.36, 0.085, 0, 0.15, 0.43, 0.07], 10),
    createTube('gold', [0, 0.17, 0.42, 0.075, 0, 0.13, 0.52, 0.055, 0, 0.09, 0.6, 0.036], 9),
    withMirroredCopy(moveSolid(createBall('ink', 0.012, 0.014, 0.012, 0), 0.056, 0.17, 0.48)),
    withMirroredCopy(
      createTube('gold', [0.05, 0.2, 0.4, 0.024, 0.12, 0.21, 0.36, 0.02, 0.15, 0.19, 0.34, 0.004], 5, 0.5),
    ),
    ...(horns === 'stag'
      ? [
          withMirroredCopy(
            createTube(
              'goldDark',
              [0.035, 0.22, 0.42, 0.017, 0.08, 0.35, 0.4, 0.013, 0.06, 0.47, 0.45, 0.004],
              6,
            ),
          ),
          withMirroredCopy(createTube('goldDark', [0.07, 0.32, 0.4, 0.011, 0.13, 0.4, 0.44, 0.003], 5)),
        ]
      : [
          withMirroredCopy(
            createTube(
              'goldDark',
              [
                0.04, 0.22, 0.42, 0.03, 0.1, 0.29, 0.34, 0.034, 0.16, 0.22, 0.28, 0.03, 0.17, 0.1, 0.34,
                0.024, 0.17, 0.08, 0.44, 0.016, 0.18, 0.15, 0.48, 0.005,
              ],
              8,
            ),
          ),
        ]),
    withMirroredCopy(
      createTube('gold', [0.07, -0.04, 0.26, 0.036, 0.08, -0.1, 0.38, 0.026, 0.07, -0.17, 0.3, 0.02], 6),
    ),
  );
}

/** The drinking cup of Khan Krum: a bowl of bone with silver mounts. */
export const khanCupModel = (): SolidModel =>
  joinSolids(
    createLatheShape(
      'bone',
      [0, 0.5, 0.15, 0.52, 0.27, 0.6, 0.31, 0.74, 0.3, 0.86, 0.275, 0.86, 0.28, 0.74, 0, 0.62],
      24,
    ),
    moveSolid(createRing('silver', 0.3, 0.022, 28, 0.035), 0, 0.87, 0),
    ribs('silver', 4, [0.16, 0.52, 0.272, 0.59, 0.318, 0.735, 0.308, 0.86], 0.024),
    createLatheShape(
      'silver',
      [
        0, 0, 0.24, 0, 0.245, 0.03, 0.17, 0.07, 0.05, 0.14, 0.04, 0.25, 0.075, 0.29, 0.04, 0.33, 0.05, 0.42,
        0.13, 0.5, 0.12, 0.53, 0, 0.53,
      ],
      24,
    ),
    repeatInCircle(8, (i) => moveSolid(mountedJewelModel(i % 2 ? 'ruby' : 'emerald', 0.024), 0, 0.045, 0.21)),
    repeatInCircle(4, moveSolid(mountedJewelModel('ruby', 0.03), 0, 0.87, 0.318), 45),
    moveSolid(createRing('gold', 0.078, 0.01, 18), 0, 0.29, 0),
  );

function amphoraModel(paint: MaterialName = 'gold'): SolidModel {
  const side = [0.06, 0.06, 0.2, 0.22, 0.27, 0.44, 0.24, 0.62, 0.11, 0.74];
  return joinSolids(
    createLatheShape(
      paint,
      [
        0,
        0,
        0.1,
        0,
        0.1,
        0.03,
        0.05,
        0.06,
        ...side.slice(2),
        0.085,
        0.8,
        0.09,
        0.93,
        0.14,
        0.97,
        0.14,
        1,
        0.1,
        1,
        0.08,
        0.9,
        0,
        0.9,
      ],
      26,
    ),
    ribs('goldDark', 14, side, 0.014),
    moveSolid(createRing('goldDark', 0.262, 0.012, 26), 0, 0.52, 0),
    // rams' horns as handles, simpler than the centaurs of the original
    withMirroredCopy(
      createTube(
        paint,
        [0.09, 0.92, 0, 0.022, 0.25, 1, 0, 0.026, 0.35, 0.84, 0, 0.024, 0.25, 0.62, 0, 0.018],
        7,
      ),
    ),
    withMirroredCopy(
      createTube('goldDark', [0.25, 1, 0, 0.02, 0.33, 1.06, 0.02, 0.015, 0.38, 1, 0.03, 0.004], 5),
    ),
  );
}

/** A flat bowl with rings of heads around its middle. */
export const phialeBowlModel = (radius = 0.45): SolidModel =>
  joinSolids(
    createLatheShape(
      'gold',
      [
        0,
        0.02,
        radius * 0.24,
        0.05,
        radius * 0.3,
        0.02,
        radius * 0.8,
        0.05,
        radius,
        0.12,
        radius * 0.98,
        0.14,
        radius * 0.7,
        0.08,
        0,
        0.06,
      ],
      30,
    ),
    repeatInCircle(20, moveSolid(createBall('goldDark', 0.026, 0.02, 0.03, 0), 0, 0.1, radius * 0.8)),
    repeatInCircle(14, moveSolid(createBall('goldDark', 0.022, 0.017, 0.025, 0), 0, 0.075, radius * 0.58)),
    repeatInCircle(9, moveSolid(createBall('goldDark', 0.016, 0.014, 0.02, 0), 0, 0.06, radius * 0.4)),
    moveSolid(createRing('goldDark', radius, 0.01, 30), 0, 0.13, 0),
  );

/** The golden treasure of Panagyurishte. */
export const thracianTreasureModel = (): SolidModel =>
  joinSolids(
    amphoraModel(),
    moveSolid(phialeBowlModel(0.36), -0.32, 0, 0.42),
    moveSolid(scaleSolid(rhytonModel(), 0.72), 0.5, 0.12, 0.1),
    moveSolid(rotateSolid(scaleSolid(rhytonModel(), 0.6), 0, -40), -0.5, 0.1, -0.05),
    moveSolid(
      createLatheShape(
        'goldDark',
        [0, 0, 0.09, 0.01, 0.11, 0.12, 0.1, 0.22, 0.085, 0.22, 0.09, 0.1, 0, 0.04],
        16,
      ),
      0.2,
      0,
      0.48,
    ),
    moveSolid(
      scaleSolid(
        createLatheShape('madderDark', [0, 0, 0.85, 0, 0.87, 0.025, 0.85, 0.05, 0, 0.05], 26),
        1,
        1,
        0.72,
      ),
      0,
      -0.05,
      0.12,
    ),
  );

export const treasureChestModel = (): SolidModel =>
  joinSolids(
    createBox('wood', 0.9, 0.42, 0.56),
    moveSolid(
      rotateSolid(createLatheShape('wood', [0, -0.45, 0.28, -0.45, 0.28, 0.45, 0, 0.45], 16), 0, 0, 90),
      0,
      0.42,
      0,
    ),
    ...[-0.36, 0, 0.36].flatMap((x) => [
      moveSolid(rotateSolid(createRing('goldDark', 0.285, 0.016, 20, 0.03), 0, 0, 90), x, 0.42, 0),
      moveSolid(createBox('goldDark', 0.06, 0.42, 0.585), x, 0, 0),
    ]),
    moveSolid(createBox('gold', 0.14, 0.16, 0.05), 0, 0.32, 0.29),
    moveSolid(createBall('ink', 0.02, 0.03, 0.01, 0), 0, 0.4, 0.316),
  );

/** Flames for a stone hearth. */
export const flamesModel = (height: number, spread: number): SolidModel =>
  joinSolids(
    ...[0, 1, 2, 3, 4, 5, 6].map((i) => {
      const [x, z] = i ? [Math.cos(i * 1.05) * spread, Math.sin(i * 1.05) * spread] : [0, 0];
      const tall = height * (i ? 0.45 + 0.28 * ((i * 7) % 3) * 0.5 : 1);
      return createTube(
        i ? 'fire' : 'fireLight',
        [
          x,
          0,
          z,
          spread * 0.42,
          x * 1.2,
          tall * 0.35,
          z * 1.2,
          spread * 0.55,
          x * 0.7 + 0.03,
          tall * 0.7,
          z * 0.7,
          spread * 0.26,
          x * 0.9 - 0.02,
          tall,
          z * 0.8,
          0.003,
        ],
        6,
      );
    }),
    createTube(
      'fireLight',
      [
        0,
        0,
        spread * 0.7,
        spread * 0.3,
        0.02,
        height * 0.25,
        spread * 0.95,
        spread * 0.34,
        0,
        height * 0.55,
        spread * 0.7,
        0.003,
      ],
      6,
    ),
  );

export const fireAltarModel = (): SolidModel =>
  joinSolids(
    createLatheShape(
      'stoneDark',
      [0, 0, 0.52, 0, 0.5, 0.09, 0.42, 0.12, 0.4, 0.42, 0.48, 0.47, 0.5, 0.56, 0.36, 0.56, 0.33, 0.5, 0, 0.5],
      9,
    ),
    createLatheShape('stone', [0.505, 0.47, 0.515, 0.47, 0.52, 0.57, 0.35, 0.575], 9),
    repeatInCircle(9, moveSolid(createSpike('stone', 0.02, 0.06, 4), 0, 0.25, 0.4), 20),
    moveSolid(flamesModel(0.75, 0.19), 0, 0.5, 0),
    // grapes for Dionysus, the god of wine
    ...[0, 1, 2, 3, 4, 5].map((i) =>
      moveSolid(
        createBall('amethyst', 0.035, 0.035, 0.035, 0),
        -0.12 + (i % 3) * 0.06 + (i > 2 ? 0.03 : 0),
        0.34 - (i > 2 ? 0.055 : 0),
        0.42,
      ),
    ),
    moveSolid(createBall('leaf', 0.07, 0.03, 0.015, 1), -0.06, 0.39, 0.42),
  );
