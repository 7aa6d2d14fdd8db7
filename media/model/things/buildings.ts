import type { MaterialName } from '../kit/materials';
import {
  splitIntoGroups,
  repeatInCircle,
  moveSolid,
  createBall,
  createBoard,
  createBox,
  hasFullDetail,
  createLatheShape,
  createTube,
  withMirroredCopy,
  createRod,
  scaleSolid,
  createSpike,
  joinSolids,
  rotateSolid,
  type NumberList,
  type SolidModel,
} from '../kit/solid';
import { crossModel } from './regalia';

/** A gabled roof with its ridge along X. */
export function gableRoofModel(
  paint: MaterialName,
  width: number,
  depth: number,
  height: number,
): SolidModel {
  const half = depth / 2;
  return rotateSolid(
    createBoard(paint, [-half, 0, half, 0, half * 0.94, 0.03, 0, height, -half * 0.94, 0.03], width, {
      bevel: 0.008,
    }),
    0,
    90,
  );
}

const opening = (paint: MaterialName, width: number, height: number): SolidModel => {
  const half = width / 2;
  const arch = [0, 1, 2, 3, 4].flatMap((i) => {
    const angle = (i * Math.PI) / 4;
    return [Math.cos(angle) * half, height - half + Math.sin(angle) * half];
  });
  return createBoard(paint, [-half, 0, half, 0, ...arch], 0.02);
};

/** A dome with a cross, on a cylinder with windows. */
const domeModel = (radius: number, drum: number, roof: MaterialName = 'roof'): SolidModel =>
  joinSolids(
    createLatheShape('plaster', [radius * 0.9, 0, radius * 0.9, drum, 0, drum], 12),
    repeatInCircle(8, moveSolid(opening('ink', radius * 0.28, drum * 0.75), 0, drum * 0.12, radius * 0.875)),
    moveSolid(
      createLatheShape(
        roof,
        [
          radius * 1.08,
          0,
          radius,
          radius * 0.35,
          radius * 0.72,
          radius * 0.78,
          radius * 0.3,
          radius * 1.04,
          0,
          radius * 1.14,
        ],
        12,
      ),
      0,
      drum,
      0,
    ),
    moveSolid(crossModel(radius * 0.3, 'gold', radius * 0.1), 0, drum + radius * 1.1, 0),
  );

/** The church of a monastery: a nave, an apse, three domes and an arcade in front of the door. */
export function monasteryChurchModel(): SolidModel {
  const stripe = (y: number) => moveSolid(createBox('madder', 1.33, 0.028, 0.79), 0, y, 0);
  return joinSolids(
    createBox('plaster', 1.3, 0.62, 0.76),
    ...[0.12, 0.26, 0.4, 0.54].map(stripe),
    moveSolid(gableRoofModel('roof', 1.42, 0.92, 0.2), 0, 0.62, 0),
    moveSolid(domeModel(0.22, 0.22), 0, 0.72, 0),
    withMirroredCopy(moveSolid(domeModel(0.14, 0.16), 0.46, 0.7, 0)),
    // the arcade
    ...[-0.48, -0.24, 0, 0.24, 0.48].map((x) => moveSolid(opening('ink', 0.17, 0.3), x, 0.02, 0.53)),
    ...[-0.6, -0.36, -0.12, 0.12, 0.36, 0.6].map((x) =>
      moveSolid(createRod('stone', 0.026, 0.022, 0.3, 7), x, 0, 0.56),
    ),
    moveSolid(createBox('plaster', 1.3, 0.4, 0.16), 0, 0, 0.45),
    moveSolid(rotateSolid(createBox('roof', 1.4, 0.02, 0.3), 24), 0, 0.42, 0.5),
    moveSolid(createLatheShape('plaster', [0.2, 0, 0.2, 0.46, 0, 0.46], 10), 0.65, 0, 0),
    moveSolid(createLatheShape('roof', [0.24, 0, 0, 0.16], 10), 0.65, 0.46, 0),
    moveSolid(createBox('stone', 1.6, 0.05, 1.15), 0, -0.05, 0.08),
  );
}

/** A free-standing bell tower. */
export const bellTowerModel = (height = 1): SolidModel =>
  joinSolids(
    createBox('plaster', 0.3, height * 0.62, 0.3),
    ...[0, 90, 180, 270].map((angle) =>
      rotateSolid(moveSolid(opening('ink', 0.15, 0.24), 0, height * 0.35, 0.148), 0, angle),
    ),
    moveSolid(createBox('stone', 0.36, 0.03, 0.36), 0, height * 0.62, 0),
    ...[45, 135, 225, 315].map((angle) =>
      rotateSolid(
        moveSolid(createRod('plaster', 0.025, 0.025, height * 0.2, 6), 0, height * 0.64, 0.19),
        0,
        angle,
      ),
    ),
    moveSolid(
      createLatheShape('goldDark', [0.075, 0, 0.055, 0.05, 0.045, 0.1, 0, 0.12], 12),
      0,
      height * 0.68,
      0,
    ),
    moveSolid(createLatheShape('roof', [0.26, 0, 0.2, 0.08, 0, 0.22], 8), 0, height * 0.84, 0),
    moveSolid(crossModel(0.045, 'gold', 0.016), 0, height * 0.84 + 0.2, 0),
  );

/** A round or square tower with battlements or a roof. */
export function towerModel(radius: number, height: number, square = false, roof?: MaterialName): SolidModel {
  const corners = square ? 4 : 10;
  const teeth = square ? 12 : 8;
  const wall = (solid: SolidModel) => (square ? rotateSolid(solid, 0, 45) : solid);
  const out = square ? radius * 0.78 : radius;
  return joinSolids(
    wall(createRod('stone', radius * 1.08, radius, height, corners)),
    wall(moveSolid(createRod('stoneDark', radius * 1.02, radius * 1.14, 0.05, corners), 0, height - 0.03, 0)),
    ...(square
      ? [-1, 0, 1].flatMap((i) =>
          [0, 90, 180, 270].map((angle) =>
            rotateSolid(
              moveSolid(
                createBox('stone', radius * 0.34, 0.075, 0.05),
                i * out * 0.88,
                height + 0.02,
                out * 0.95,
              ),
              0,
              angle,
            ),
          ),
        )
      : [
          repeatInCircle(
            teeth,
            moveSolid(createBox('stone', radius * 0.42, 0.075, 0.05), 0, height + 0.02, out),
          ),
        ]),
    ...[0.35, 0.68].flatMap((share, i) =>
      [0, 90, 180, 270].map((angle) =>
        rotateSolid(
          moveSolid(
            createBox('ink', 0.022, 0.08, 0.02),
            0,
            height * share,
            (square ? out : radius) * (1.035 - share * 0.05),
          ),
          0,
          angle + (square ? 0 : i * 45),
        ),
      ),
    ),
    roof
      ? moveSolid(createLatheShape(roof, [radius * 1.2, 0, 0, radius * 1.5], corners), 0, height + 0.06, 0)
      : [],
  );
}

export function battlementWallModel(length: number, height: number): SolidModel {
  const count = Math.round(length / 0.11);
  return joinSolids(
    createBox('stone', length, height, 0.1),
    ...Array.from({ length: count }, (_, i) =>
      moveSolid(createBox('stone', 0.06, 0.06, 0.1), -length / 2 + ((i + 0.5) * length) / count, height, 0),
    ),
    ...(hasFullDetail() ? [0.3, 0.62] : []).map((share) =>
      moveSolid(createBox('stoneDark', length * 0.98, 0.012, 0.104), 0, height * share, 0),
    ),
  );
}

/** Upright slabs of rock with broken tops: X, Z, radius and height of each. */
export function cliffModel(paint: MaterialName, slabs: NumberList): SolidModel {
  return splitIntoGroups(4, slabs).flatMap(([x, z, radius, height], i) =>
    moveSolid(
      rotateSolid(
        createLatheShape(
          paint,
          [
            radius * 1.25,
            0,
            radius,
            height * 0.3,
            radius * 1.08,
            height * 0.55,
            radius * 0.72,
            height * 0.86,
            radius * 0.4,
            height * (0.97 + 0.03 * (i % 2)),
            0,
            height,
          ],
          6,
        ),
        (i % 3) * 2 - 2,
        i * 37,
        (i % 2) * 3 - 1.5,
      ),
      x,
      0,
      z,
    ),
  );
}

export const firModel = (height: number): SolidModel =>
  joinSolids(
    createRod('oak', height * 0.05, height * 0.04, height * 0.25, 6),
    ...[0, 1, 2].map((i) =>
      moveSolid(
        rotateSolid(createSpike('forest', height * (0.27 - i * 0.06), height * 0.46, 7), 0, i * 25),
        0,
        height * (0.16 + i * 0.24),
        0,
      ),
    ),
  );

export const beechModel = (height: number): SolidModel =>
  joinSolids(
    createTube(
      'oak',
      [0, 0, 0, height * 0.07, 0.01, height * 0.3, 0, height * 0.045, 0, height * 0.6, 0, height * 0.02],
      7,
    ),
    ...splitIntoGroups(
      4,
      [
        0, 0.72, 0, 0.27, 0.17, 0.6, 0.06, 0.19, -0.18, 0.62, -0.04, 0.2, 0.02, 0.6, -0.17, 0.18, -0.04, 0.57,
        0.18, 0.17,
      ],
    ).map(([x, y, z, r], i) =>
      moveSolid(
        createBall(i % 2 ? 'leaf' : 'forest', r * height, r * height * 0.85, r * height, 1),
        x * height,
        y * height,
        z * height,
      ),
    ),
  );

/** A house of the Bulgarian Revival: a stone ground floor and a projecting upper floor. */
export function revivalHouseModel(walls: MaterialName = 'blue'): SolidModel {
  const window = joinSolids(
    createBox('linen', 0.13, 0.19, 0.02),
    moveSolid(createBox('ink', 0.095, 0.155, 0.024), 0, 0.0175, 0),
    moveSolid(createBox('linen', 0.012, 0.155, 0.028), 0, 0.0175, 0),
  );
  const upper = [-0.36, -0.12, 0.12, 0.36];
  return joinSolids(
    createBox('stone', 0.9, 0.36, 0.62),
    moveSolid(createBox('wood', 1.08, 0.035, 0.82), 0, 0.36, 0),
    moveSolid(createBox(walls, 1.02, 0.4, 0.76), 0, 0.39, 0),
    ...upper.map((x) => moveSolid(window, x, 0.5, 0.38)),
    ...[-0.2, 0.2].flatMap((z) =>
      [90, -90].map((angle) => moveSolid(rotateSolid(window, 0, angle), angle > 0 ? 0.51 : -0.51, 0.5, z)),
    ),
    // curved gable in the middle of the front
    moveSolid(
      createBoard(walls, [-0.3, 0, 0.3, 0, 0.22, 0.05, 0.12, 0.14, 0, 0.17, -0.12, 0.14, -0.22, 0.05], 0.1),
      0,
      0.79,
      0.34,
    ),
    moveSolid(
      createTube(
        'oak',
        [-0.34, 0, 0, 0.018, -0.2, 0.07, 0, 0.018, 0, 0.19, 0, 0.018, 0.2, 0.07, 0, 0.018, 0.34, 0, 0, 0.018],
        5,
      ),
      0,
      0.79,
      0.38,
    ),
    moveSolid(
      scaleSolid(
        createRod('roof', Math.SQRT1_2, 0.14, 0.26, 4).flatMap((piece) => rotateSolid([piece], 0, 45)),
        1.24,
        1,
        0.98,
      ),
      0,
      0.8,
      0,
    ),
    moveSolid(createBox('stone', 0.1, 0.24, 0.1), 0.34, 0.9, -0.1),
    moveSolid(opening('oak', 0.2, 0.29), 0, 0, 0.315),
    withMirroredCopy(moveSolid(rotateSolid(createBox('wood', 0.035, 0.2, 0.035), 38), 0.42, 0.2, 0.3)),
    ...[-0.32, 0.32].map((x) => moveSolid(createBox('ink', 0.1, 0.1, 0.02), x, 0.16, 0.308)),
    ...upper.map((x, i) =>
      moveSolid(createBall(i % 2 ? 'madder' : 'pearl', 0.035, 0.025, 0.025, 0), x, 0.47, 0.41),
    ),
  );
}

/** Ground for a model to stand on: a low slab with a broken edge. */
export const groundSlabModel = (paint: MaterialName, x: number, z = x, thick = 0.08): SolidModel =>
  moveSolid(
    scaleSolid(createLatheShape(paint, [0, 0, 0.94, 0, 1, thick * 0.4, 0.97, thick, 0, thick], 13), x, 1, z),
    0,
    -thick,
    0,
  );
