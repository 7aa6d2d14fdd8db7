/*
 * Dresses a wooden stand in two complete outfits. Each model builds a whole person with skin and
 * eyes painted `ghost` and with hair and beard switched off, then filters out the ghost parts so
 * that only garments remain. The stand is joined in and supplies a plain wooden head and neck, and
 * further pieces are laid over the garments at fixed positions. Person, stand and extras share one
 * origin at the foot, so a change to one of them shifts the fit of the others.
 */
import type { MaterialName } from '../kit/materials';
import {
  repeatInCircle,
  moveSolid,
  createBall,
  createBoard,
  createBox,
  createLatheShape,
  createTube,
  withMirroredCopy,
  createRod,
  scaleSolid,
  joinSolids,
  rotateSolid,
  type SolidModel,
} from '../kit/solid';
import { groundSlabModel } from './buildings';
import { hatModels, personModel } from './people';
import { crossModel } from './regalia';
import { rifleModel } from './weapons';

/**
 * The head is centered at height 1.6, and both outfits move their headgear to that same height.
 */
const stand = (): SolidModel =>
  joinSolids(
    createRod('wood', 0.025, 0.025, 1.5, 8),
    moveSolid(createBall('woodLight', 0.11, 0.145, 0.12, 2), 0, 1.6, 0),
    moveSolid(createRod('woodLight', 0.06, 0.05, 0.12, 8), 0, 1.4, 0),
    createLatheShape('wood', [0, 0, 0.26, 0, 0.24, 0.04, 0.03, 0.07, 0, 0.07], 14),
  );

/** Clothes without the person who wears them: the parts of the body are made of `ghost` and removed here. */
const removeBody = (solid: SolidModel): SolidModel => solid.filter(({ paint }) => paint !== 'ghost');

/** A woman's folk costume. The colors of dress and apron depend on the region. */
export function costumeModel(dress: MaterialName = 'ink', apron: MaterialName = 'madder'): SolidModel {
  // Nine squares turned by 45 degrees form a band centered on x = 0. For a width of 0.23 the
  // centers are 0.0256 apart while each diamond is about 0.0296 across, so the tips overlap and
  // the band has no gaps. Paints repeat in order; an empty list would give an undefined paint.
  const stitched = (y: number, wide: number, z: number, paints: readonly MaterialName[]) =>
    Array.from({ length: 9 }, (_, i) =>
      moveSolid(
        rotateSolid(createBox(paints[i % paints.length]!, wide / 11, wide / 11, 0.012), 0, 0, 45),
        (i - 4) * (wide / 9),
        y,
        z,
      ),
    ).flat();
  // The apron leans back by 5.5 degrees, and the three stitched bands step back by 0.014 each to
  // stay just in front of it. In the necklace the double minus raises the outer coins: in the
  // middle row the center coin hangs at 1.27 and the outermost at 1.294.
  return joinSolids(
    stand(),
    removeBody(
      personModel({
        coat: 'linen',
        cut: 'robe',
        skin: 'ghost',
        hair: false,
        beard: 0,
        eyes: 'ghost',
        belt: 'madder',
        left: [0.42, 0.98, 0.1],
        right: [-0.42, 0.98, 0.1],
        boots: 'leather',
        broad: 0.9,
      }),
    ),
    // sleeveless dress, two aprons and silver buckles
    scaleSolid(
      createLatheShape(dress, [0.285, 0.16, 0.262, 0.38, 0.2, 0.95, 0.2, 1.16, 0.225, 1.3, 0.2, 1.4], 12),
      0.94,
      1,
      0.74,
    ),
    moveSolid(
      rotateSolid(createBoard(apron, [-0.15, 0, 0.15, 0, 0.11, 0.66, -0.11, 0.66], 0.014), -5.5),
      0,
      0.27,
      0.222,
    ),
    ...[0.36, 0.52, 0.68].map((y, i) => stitched(y, 0.23, 0.232 - i * 0.014, ['gold', 'linen', 'forest'])),
    stitched(0.09, 0.42, 0.2, ['madder', 'ink']),
    withMirroredCopy(
      moveSolid(
        rotateSolid(createLatheShape('silver', [0, 0, 0.05, 0, 0.055, 0.01, 0, 0.025], 12), 90),
        0.05,
        0.99,
        0.155,
      ),
    ),
    moveSolid(createBoard('linen', [-0.09, 0, 0.09, 0, 0, -0.16], 0.014), 0, 1.42, 0.142),
    ...[-1, 0, 1].flatMap((row) =>
      [-2, -1, 0, 1, 2].map((i) =>
        moveSolid(
          rotateSolid(createLatheShape('gold', [0, 0, 0.014, 0, 0, 0.006], 8), 90),
          i * 0.026,
          1.27 - row * 0.03 - Math.abs(i) * -0.012,
          0.165,
        ),
      ),
    ),
    moveSolid(
      joinSolids(
        hatModels.kerchief('madder'),
        repeatInCircle(
          12,
          moveSolid(
            rotateSolid(createLatheShape('gold', [0, 0, 0.016, 0, 0, 0.006], 8), 90),
            0,
            0.055,
            0.148,
          ),
        ),
        moveSolid(createBall('madder', 0.03, 0.03, 0.03, 0), 0.11, 0.05, 0.1),
        moveSolid(createBall('leaf', 0.03, 0.02, 0.03, 0), 0.12, 0.09, 0.08),
      ),
      0,
      1.6,
      0,
    ),
  );
}

/**
 * The buttons sit on one side only, so they are not mirrored. The strap bulges to depth 0.165 at
 * the chest, in front of the buttons at 0.152, and ends beside the leather pouch at the hip.
 */
export const volunteerUniformModel = (): SolidModel =>
  joinSolids(
    stand(),
    removeBody(
      personModel({
        coat: 'ink',
        cut: 'coat',
        trousers: 'ink',
        skin: 'ghost',
        hair: false,
        beard: 0,
        eyes: 'ghost',
        trim: 'madder',
        belt: 'leather',
        left: [0.36, 0.92, 0.08],
        right: [-0.36, 0.92, 0.08],
        boots: 'leather',
      }),
    ),
    withMirroredCopy(moveSolid(createBox('madder', 0.13, 0.02, 0.1), 0.16, 1.45, 0)),
    ...[1.08, 1.17, 1.26, 1.35].map((y) =>
      moveSolid(createBall('gold', 0.015, 0.015, 0.01, 0), 0.05, y, 0.152),
    ),
    createTube('leather', [-0.19, 1.44, 0.05, 0.022, 0, 1.2, 0.165, 0.022, 0.2, 0.94, 0.1, 0.022], 4, 0.35),
    moveSolid(
      joinSolids(hatModels.cap('ink'), moveSolid(crossModel(0.03, 'gold', 0.012), 0, 0.1, 0.15)),
      0,
      1.6,
      0,
    ),
    moveSolid(rifleModel(), -0.5, 0.6, 0.05),
    groundSlabModel('wood', 0.68, 0.4),
    moveSolid(rotateSolid(createBox('leather', 0.12, 0.13, 0.06), 0, 0, 0), 0.2, 0.86, 0.12),
  );
