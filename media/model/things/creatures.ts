/*
 * Assembles creatures and spirits from folk tales and myth, mostly by passing options to a shared
 * dragon, person or head builder and joining extra solids around the result. Others are put
 * together from tubes, spikes and balls directly. Figures face positive z and stand around x = 0,
 * so paired parts are given for one side and mirrored. Hands, hats and held things are placed by
 * plain numbers, and extras that touch them repeat those numbers, so both have to be edited
 * together. Turns passed to `rotateSolid` are in degrees, while the sines and cosines here work in
 * radians.
 */
import {
  splitIntoGroups,
  repeatInCircle,
  moveSolid,
  createBall,
  createBoard,
  createBox,
  createRing,
  hasFullDetail,
  createLatheShape,
  createTube,
  withMirroredCopy,
  createRod,
  scaleSolid,
  createSpike,
  joinSolids,
  rotateSolid,
  type SolidModel,
} from '../kit/solid';
import { cloudModel, heraldicLionModel, dragonModel, dragonHeadModel, batWingModel } from './animals';
import { hatModels, headModel, personModel, heldRodModel } from './people';
import { groundSlabModel } from './buildings';
import { flamesModel } from './vessels';

/** A green dragon with wide red wings. */
export const zmeyModel = (): SolidModel =>
  dragonModel({
    paint: 'leaf',
    belly: 'hairGold',
    skin: 'madder',
    heads: [0, 1.62, 0.52],
    wings: 1.5,
    legs: 4,
    fire: true,
    horns: 'bone',
    size: 1.25,
  });

/** The dragon's sister: slender and pink, with wings in the color of her lake and flowers on her head. */
export const zmeyitsaModel = (): SolidModel =>
  joinSolids(
    dragonModel({
      paint: 'rose',
      belly: 'wool',
      skin: 'teal',
      heads: [0.12, 1.62, 0.3],
      wings: 1.05,
      legs: 2,
      horns: 'hairGold',
      size: 0.95,
      tail: [
        0, 0.28, -0.9, 0.1, 0.45, 0.1, -1.15, 0.08, 0.7, 0.1, -0.6, 0.06, 0.62, 0.1, 0.05, 0.04, 0.35, 0.14,
        0.5, 0.02, 0.1, 0.25, 0.7, 0.005,
      ],
    }),
    moveSolid(
      repeatInCircle(9, (i) =>
        moveSolid(createBall(i % 2 ? 'linen' : 'hairGold', 0.032, 0.026, 0.032, 1), 0, 0, 0.1),
      ),
      0.12,
      1.74,
      0.27,
    ),
  );

/** A dragon with three heads that keeps water from a village. */
export const lamyaModel = (): SolidModel =>
  dragonModel({
    paint: 'hairGold',
    belly: 'wool',
    skin: 'leather',
    heads: [0, 1.5, 0.5, -0.5, 1.2, 0.55, 0.5, 1.2, 0.55],
    wings: 0.85,
    legs: 4,
    horns: 'oak',
    size: 0.95,
  });

/** The grey sea dragon, without wings and legs, among waves. */
export const greyLamyaModel = (): SolidModel =>
  joinSolids(
    dragonModel({
      paint: 'slate',
      belly: 'foam',
      heads: [0.1, 1.15, 0.7],
      legs: 0,
      horns: 'teal',
      size: 1.45,
      tail: [
        0, 0.3, -0.95, 0.12, -0.35, 0.13, -1.35, 0.09, -0.85, 0.12, -1.2, 0.06, -1.05, 0.16, -0.75, 0.025,
        -0.85, 0.3, -0.55, 0.005,
      ],
    }),
    moveSolid(groundSlabModel('water', 1.15, 1.4), 0, 0.34, -0.2),
    repeatInCircle(11, (i) =>
      moveSolid(
        rotateSolid(createTube('foam', [-0.16, 0, 0, 0.012, 0, 0.03, 0, 0.03, 0.16, 0, 0, 0.012], 5)),
        0,
        0.36,
        0.55 + (i % 3) * 0.2,
      ),
    ),
  );

/**
 * A woman in a linen robe with a wreath, standing among flowers. The veil starts just above her
 * right hand, passes behind the head at depth -0.25, comes forward to the left hand and then hangs
 * free, so moving either hand means moving the matching veil points. The nine flowers alternate by
 * odd and even index, which puts two linen ones side by side where the circle closes, at indexes 8
 * and 0.
 */
export const samodivaModel = (): SolidModel =>
  joinSolids(
    personModel({
      coat: 'linen',
      cut: 'robe',
      trim: 'forest',
      belt: 'leaf',
      skin: 'skin',
      hair: 'hairGold',
      locks: 1,
      hat: hatModels.wreath(),
      right: [-0.52, 1.56, 0.1],
      left: [0.48, 1.28, 0.18],
      broad: 0.84,
      boots: 'skin',
    }),
    // the veil that holds her power
    createTube(
      'ghost',
      [
        -0.52, 1.62, 0.1, 0.05, -0.3, 1.95, -0.1, 0.12, 0.1, 1.85, -0.25, 0.14, 0.4, 1.4, -0.05, 0.12, 0.52,
        1.25, 0.2, 0.05, 0.72, 0.9, 0.2, 0.1, 0.8, 0.55, 0.05, 0.02,
      ],
      8,
      0.12,
    ),
    repeatInCircle(9, (i) =>
      moveSolid(
        joinSolids(
          createRod('leaf', 0.006, 0.006, 0.1, 4),
          moveSolid(createBall(i % 2 ? 'madder' : 'linen', 0.03, 0.02, 0.03, 0), 0, 0.1, 0),
        ),
        0,
        0,
        0.48,
      ),
    ),
    groundSlabModel('leaf', 0.58),
  );

/**
 * A shaggy horned monster with a tail and a belt of bells. Everything on the head is placed
 * relative to the head's own center and then lifted to height 1.25 as one group, so the head can
 * be moved without touching its parts. Arms, claws, legs and hooves are given for one side and
 * mirrored, whereas the tail and its tuft are single and placed in body coordinates.
 */
export function karakondjulModel(): SolidModel {
  // The spike leans around its own base before it is moved; the other order would swing it around
  // the origin. With a lean of 155 it points down and a little outward, its tip about 0.18 lower
  // and 0.085 further out, like hanging fur.
  const tuft = (x: number, y: number, z: number, lean: number) =>
    moveSolid(rotateSolid(createSpike('oak', 0.055, 0.2, 5), lean), x, y, z);
  // Fur rows sit at heights 0.55, 0.71, 0.87 and 1.03, and the middle two stand 0.05 further out
  // because the body is thickest at 0.75. Nine tufts are 40 degrees apart, so a turn of 20 degrees
  // per row sets neighboring rows into each other's gaps. Reduced detail keeps rows 0 and 2, one
  // from the lower half and one from the upper. The three claws are x and z offsets around the end
  // of the arm, near (0.5, 0.42, 0.25).
  return joinSolids(
    createTube('oak', [0, 0.42, -0.02, 0.2, 0, 0.75, 0, 0.3, 0, 1.05, 0.05, 0.24], 11),
    ...(hasFullDetail() ? [0, 1, 2, 3] : [0, 2]).map((row) =>
      repeatInCircle(
        9,
        moveSolid(tuft(0, 0, 0, 155), 0, 0.55 + row * 0.16, 0.25 + (row === 1 || row === 2 ? 0.05 : 0)),
        row * 20,
      ),
    ),
    moveSolid(
      joinSolids(
        createBall('leather', 0.23, 0.21, 0.2, 2),
        moveSolid(createBall('leather', 0.1, 0.08, 0.12, 2), 0, -0.06, 0.17),
        withMirroredCopy(moveSolid(createBall('eye', 0.048, 0.048, 0.035, 1), 0.09, 0.06, 0.17)),
        withMirroredCopy(moveSolid(createBall('ink', 0.018, 0.022, 0.02, 0), 0.088, 0.06, 0.2)),
        moveSolid(
          createBoard('ink', [-0.13, 0.01, 0.13, 0.01, 0.08, -0.05, -0.08, -0.05], 0.03),
          0,
          -0.1,
          0.2,
        ),
        ...[-0.1, -0.05, 0, 0.05, 0.1].map((x) =>
          moveSolid(rotateSolid(createSpike('bone', 0.016, 0.05, 4), 180), x, -0.085, 0.222),
        ),
        withMirroredCopy(
          createTube('bone', [0.13, 0.14, 0, 0.055, 0.28, 0.26, 0, 0.04, 0.3, 0.44, 0.06, 0.005], 7),
        ),
        withMirroredCopy(
          createTube(
            'leather',
            [0.2, 0.04, 0, 0.04, 0.34, 0.07, -0.02, 0.035, 0.43, 0.14, -0.02, 0.004],
            5,
            0.4,
          ),
        ),
        repeatInCircle(8, rotateSolid(moveSolid(createSpike('ink', 0.03, 0.14, 5), 0, 0.14, 0), 25)),
      ),
      0,
      1.25,
      0.14,
    ),
    withMirroredCopy(
      createTube('oak', [0.24, 1.0, 0.03, 0.1, 0.46, 0.72, 0.1, 0.08, 0.5, 0.42, 0.25, 0.06], 7),
    ),
    withMirroredCopy(
      ...splitIntoGroups(2, [-0.035, -0.02, 0, 0.02, 0.035, -0.01]).map(([x, z]) =>
        moveSolid(rotateSolid(createSpike('bone', 0.018, 0.13, 5), 150), 0.5 + x, 0.41, 0.27 + z),
      ),
    ),
    withMirroredCopy(
      createTube('oak', [0.13, 0.5, 0, 0.14, 0.19, 0.28, 0.08, 0.08, 0.17, 0.1, -0.02, 0.05], 7),
    ),
    withMirroredCopy(moveSolid(createLatheShape('ink', [0.085, 0, 0.055, 0.1, 0, 0.1], 7), 0.17, 0, 0.01)),
    createTube('leather', [0, 0.5, -0.2, 0.04, 0, 0.35, -0.5, 0.03, 0.15, 0.6, -0.65, 0.025], 6),
    moveSolid(createBall('ink', 0.06, 0.09, 0.06, 1), 0.16, 0.66, -0.66),
    // bells, with which people drive it away
    moveSolid(rotateSolid(createRing('leather', 0.235, 0.022, 16), 12), 0, 0.62, 0.02),
    ...[-0.13, 0, 0.13].map((x) =>
      moveSolid(createLatheShape('goldDark', [0.055, -0.1, 0.04, -0.03, 0, 0], 9), x, 0.56, 0.24),
    ),
  );
}

/** A monster of storm and hail with a horse's skull, coming out of a cloud. */
export function halaModel(): SolidModel {
  // Thirteen points with twelve gaps between them, which is why the index is divided by 12: the
  // last point gets exactly t = 1. Each point holds x, y, z and thickness.
  const coil = Array.from({ length: 13 }, (_, i): [number, number, number, number] => {
    const t = i / 12;
    // An angle of 11 radians over the whole length makes about one and three quarter turns.
    const angle = t * 11;
    // The spiral widens from 0.1 to 0.52 while it climbs from -0.15 to 1.2. Thickness grows from
    // 0.012 to about 0.142 near t = 0.7 and then eases off. The cap at 1 stops that thinning from
    // t = 0.87 on, so the neck stays about 0.133 thick under the head instead of falling to 0.114.
    return [
      Math.cos(angle) * (0.1 + t * 0.42),
      -0.15 + t * 1.35,
      Math.sin(angle) * (0.1 + t * 0.42),
      0.012 + Math.sin(Math.min(1, t * 1.15) * Math.PI * 0.62) * 0.13,
    ];
  });
  // The list has a fixed length, so a last point exists. It lies near (0, 1.2, -0.52), and the
  // head is placed from it, so the head follows when the spiral is reshaped.
  const [x, y, z] = coil.at(-1)!;
  // The thin lower end of the body starts next to the clouds, so it seems to grow out of them.
  // Hailstones turn by 2.4 radians each and move outward with the square root of the index, which
  // spreads them evenly without random numbers. Their heights step through seven levels: index 3
  // gives 15 % 7 = 1 and so -0.69. With 8 stones instead of 16 the outermost lies at about 0.40
  // instead of 0.58, so the shower is narrower as well as thinner.
  return joinSolids(
    createTube('indigo', coil.flat(), 9, 1, 5),
    moveSolid(
      rotateSolid(dragonHeadModel({ paint: 'indigo', horns: 'ghost', size: 1.5, open: 32 }), 18, 35),
      x + 0.06,
      y + 0.08,
      z + 0.1,
    ),
    withMirroredCopy(
      moveSolid(rotateSolid(batWingModel('plum', 'indigo', 0.95, 0.42), 0, 15, 12), 0.16, 0.75, -0.1),
    ),
    moveSolid(cloudModel('wool', 0.62, 9), 0, -0.2, 0),
    moveSolid(cloudModel('stoneDark', 0.42, 6), 0.05, -0.36, 0.05),
    ...Array.from({ length: hasFullDetail() ? 16 : 8 }, (_, i) =>
      moveSolid(
        createBall('crystal', 0.032, 0.032, 0.032, 0),
        Math.cos(i * 2.4) * 0.15 * Math.sqrt(i),
        -0.62 - ((i * 5) % 7) * 0.07,
        Math.sin(i * 2.4) * 0.15 * Math.sqrt(i),
      ),
    ),
    moveSolid(
      createBoard(
        'fireLight',
        [0, 0, 0.1, 0, 0.03, -0.2, 0.1, -0.2, -0.06, -0.52, -0.01, -0.27, -0.07, -0.27],
        0.03,
      ),
      0.28,
      -0.45,
      0.25,
    ),
  );
}

/**
 * A pale king with an iron crown, a two-pronged staff and a flame in his left hand. The crown is a
 * circlet with nine spikes, placed in the hat's own coordinates. One curved prong beginning on the
 * axis of the rod is mirrored to make the fork, which works only while the rod stays at x = 0 in
 * the held group. Stone spikes around the feet repeat the heights 0.14, 0.23 and 0.32; with eight
 * of them no two neighbors are equal, even where the circle closes.
 */
export const hadesModel = (): SolidModel =>
  joinSolids(
    personModel({
      coat: 'plum',
      cut: 'robe',
      trim: 'silver',
      belt: 'iron',
      cloak: 'ink',
      skin: 'skinPale',
      hair: 'ink',
      locks: 0.45,
      beard: 0.2,
      eyes: 'eye',
      broad: 1.18,
      hat: joinSolids(
        hatModels.circlet('iron'),
        repeatInCircle(9, moveSolid(createSpike('iron', 0.022, 0.17, 5), 0, 0.09, 0.138)),
      ),
      right: [-0.48, 1.2, 0.18],
      left: [0.42, 1.12, 0.3],
      holds: joinSolids(
        heldRodModel('iron', 1.2, 0.65, 0.016),
        withMirroredCopy(
          createTube('iron', [0.0, 0.62, 0, 0.018, 0.09, 0.7, 0, 0.018, 0.08, 0.96, 0, 0.003], 6),
        ),
      ),
      holdsLeft: moveSolid(flamesModel(0.24, 0.05), 0, 0.04, 0),
    }),
    groundSlabModel('stoneDark', 0.62),
    repeatInCircle(8, (i) =>
      moveSolid(rotateSolid(createSpike('stoneDark', 0.07, 0.14 + (i % 3) * 0.09, 5), 8), 0, 0, 0.5),
    ),
  );

/** The ghost of a nobleman on the hill of Tarnovo. */
export const bolyarinModel = (): SolidModel =>
  personModel({
    coat: 'madderDark',
    cut: 'robe',
    trim: 'gold',
    belt: 'gold',
    cloak: 'indigo',
    skin: 'ghost',
    hair: 'hairWhite',
    beard: 0.26,
    locks: 0.3,
    eyes: 'eye',
    broad: 1.12,
    hat: joinSolids(
      hatModels.kalpak('madder'),
      moveSolid(createRing('hair', 0.145, 0.03, 14), 0, 0.07, 0),
      moveSolid(createBall('gold', 0.03, 0.045, 0.02, 0), 0, 0.16, 0.15),
    ),
    right: [-0.36, 1.05, 0.3],
    left: [0.34, 0.98, 0.24],
    holds: heldRodModel('goldDark', 1.05, 0.3, 0.02),
    holdsLeft: moveSolid(
      rotateSolid(createLatheShape('linen', [0, -0.12, 0.035, -0.12, 0.035, 0.12, 0, 0.12], 8), 0, 0, 60),
      0,
      0,
      0.05,
    ),
  });

/** The ghost of a person whose shadow was built into a wall. */
export const talasamModel = (): SolidModel =>
  joinSolids(
    createTube(
      'ghost',
      [0, 0.05, -0.1, 0.06, 0.12, 0.3, 0, 0.16, 0, 0.7, 0.02, 0.2, 0, 1.1, 0, 0.22, 0, 1.35, 0, 0.14],
      10,
      0.75,
    ),
    moveSolid(headModel({ skin: 'ghost', hair: false, eyes: 'eye' }), 0, -0.06, 0.02),
    withMirroredCopy(
      createTube('ghost', [0.17, 1.22, 0, 0.07, 0.32, 1.0, 0.2, 0.05, 0.2, 0.95, 0.42, 0.035], 7),
    ),
    // the thread with which his shadow was measured, and the wall
    createTube('madder', [-0.2, 0.95, 0.44, 0.008, 0, 0.86, 0.5, 0.008, 0.2, 0.95, 0.44, 0.008], 4),
    ...[0, 1, 2, 3, 4].flatMap((row) =>
      [-2, -1, 0, 1, 2]
        .filter((i) => Math.abs(i) > 1 - row * 0.1 || row < 1)
        .map((i) =>
          moveSolid(
            createBox(row % 2 ? 'stone' : 'stoneDark', 0.24, 0.13, 0.2),
            i * 0.26 + (row % 2 ? 0.1 : 0),
            row * 0.14,
            -0.28,
          ),
        ),
    ),
  );

/**
 * A pale figure in a dark coat with fangs, a raised collar, long nails and three bats behind him.
 * Both hands are held at mirrored positions, so the nails made for the hand at x = 0.44 fit the
 * other one too; an uneven pose would leave one set floating. Each bat is a wing mirrored around x
 * = 0, then shrunk and moved. Mirroring after the move would double the bats instead of completing
 * their wings.
 */
export const vampireModel = (): SolidModel =>
  joinSolids(
    personModel({
      coat: 'ink',
      cut: 'coat',
      trousers: 'ink',
      trim: 'madder',
      cloak: 'madderDark',
      skin: 'skinPale',
      hair: 'ink',
      locks: 0.15,
      eyes: 'ruby',
      right: [-0.44, 1.38, 0.24],
      left: [0.44, 1.38, 0.24],
      boots: 'ink',
    }),
    withMirroredCopy(moveSolid(rotateSolid(createSpike('bone', 0.01, 0.04, 4), 180), 0.022, 1.522, 0.122)),
    withMirroredCopy(
      moveSolid(
        rotateSolid(createBoard('madderDark', [0, 0, 0.14, 0.02, 0.2, 0.28, 0.05, 0.2], 0.016), 0, -50, -8),
        0.07,
        1.42,
        -0.04,
      ),
    ),
    withMirroredCopy(
      createTube('skinPale', [0.44, 1.4, 0.25, 0.014, 0.47, 1.5, 0.3, 0.011, 0.46, 1.55, 0.34, 0.002], 4),
    ),
    withMirroredCopy(
      createTube('skinPale', [0.42, 1.4, 0.26, 0.014, 0.41, 1.51, 0.32, 0.011, 0.4, 1.55, 0.37, 0.002], 4),
    ),
    ...[-1, 0, 1].map((i) =>
      moveSolid(
        scaleSolid(withMirroredCopy(batWingModel('ink', 'ink', 0.5, 0.3)), 0.32),
        i * 0.55,
        1.85 + Math.abs(i) * 0.1,
        -0.3 + i * 0.12,
      ),
    ),
  );

/** A winged water fairy, a relative of the samodivas. */
export const yudaModel = (): SolidModel =>
  joinSolids(
    personModel({
      coat: 'water',
      cut: 'robe',
      trim: 'foam',
      belt: 'silver',
      skin: 'skinPale',
      hair: 'ink',
      locks: 1,
      eyes: 'sapphire',
      right: [-0.32, 1.16, 0.34],
      left: [0.5, 1.5, 0.12],
      broad: 0.86,
      hat: hatModels.circlet('silver'),
      boots: 'skinPale',
    }),
    withMirroredCopy(moveSolid(rotateSolid(scaleSolid(feathered(), 0.9), 0, 24, 8), 0.1, 1.28, -0.16)),
    // the mirror in which she sees who will drown
    moveSolid(
      joinSolids(
        rotateSolid(
          createLatheShape('silver', [0, -0.01, 0.12, -0.01, 0.13, 0, 0.12, 0.012, 0, 0.012], 18),
          90,
        ),
        rotateSolid(createLatheShape('sapphire', [0, 0, 0.1, 0, 0.1, 0.016, 0, 0.016], 18), 90),
        moveSolid(createRod('silver', 0.014, 0.012, 0.14, 7), 0, -0.25, 0),
      ),
      -0.32,
      1.36,
      0.4,
    ),
    groundSlabModel('water', 0.58, 0.52, 0.06),
    repeatInCircle(7, (i) =>
      moveSolid(
        createTube('foam', [-0.12, 0, 0, 0.004, 0, 0.05 + (i % 2) * 0.03, 0, 0.035, 0.12, 0, 0, 0.004], 5),
        0,
        0,
        0.44,
      ),
    ),
  );

/** A bird's wing with three rows of feathers. */
function feathered(): SolidModel {
  // Makes the wing for the positive x side only; the fairy's model mirrors it. The rows have 8, 7
  // and 6 feathers, 21 in all.
  return [0, 1, 2].flatMap((row) =>
    Array.from({ length: 8 - row }, (_, i) => {
      // Dividing by 7 in each row keeps the same spacing, so the shorter rows stop at 6/7 and 5/7
      // and leave the wing tip to the first row.
      const t = i / 7;
      // Feathers are longest about two thirds of the way out. In the first row the length goes
      // from 0.33 at the body to about 0.6 and back to about 0.52 at the tip.
      const long = (0.55 - row * 0.14) * (0.6 + Math.sin(t * 2.4) * 0.5);
      // The outline hangs down from its root at y = 0. It needs a length above 0.125, or the lower
      // corners would rise past the upper ones at -0.1; the shortest feather here is 0.162.
      const feather = createBoard(
        row === 1 ? 'foam' : 'ghost',
        [0, 0.02, 0.055, -0.1, 0.045, -long * 0.8, 0, -long, -0.045, -long * 0.8, -0.055, -0.1],
        0.012,
      );
      // Turning before moving pivots each feather on its root. The angle grows from 12 to 74
      // degrees, so inner feathers hang down and outer ones point sideways. Rows are 0.016 apart,
      // more than the feather thickness of 0.012, so they lie over each other without cutting
      // through.
      return moveSolid(
        rotateSolid(feather, 0, 0, 12 + t * 62),
        0.05 + t * 0.85,
        0.1 + Math.sin(t * 2.2) * 0.38,
        row * 0.016,
      );
    }).flat(),
  );
}

/** The Black Elder, an old man with a lantern who guards a treasure. */
export const blackElderModel = (): SolidModel =>
  joinSolids(
    personModel({
      coat: 'ink',
      cut: 'robe',
      cloak: 'oak',
      skin: 'leather',
      hair: 'hairWhite',
      beard: 0.62,
      locks: 0.6,
      eyes: 'eye',
      hat: createLatheShape('oak', [0.19, 0.03, 0.14, 0.08, 0.1, 0.3, 0.03, 0.46, 0, 0.47], 9),
      right: [-0.36, 1.02, 0.28],
      left: [0.3, 1, 0.3],
      holds: createTube(
        'wood',
        [
          0, -1, 0, 0.02, 0.02, -0.3, 0, 0.022, -0.02, 0.4, 0, 0.022, 0.08, 0.66, 0, 0.024, 0.17, 0.5, 0,
          0.014,
        ],
        7,
      ),
      holdsLeft: joinSolids(
        createBox('iron', 0.09, 0.12, 0.09),
        moveSolid(createBox('fireLight', 0.094, 0.07, 0.06), 0, 0.02, 0),
        moveSolid(createSpike('iron', 0.07, 0.06, 4), 0, 0.12, 0),
      ),
    }),
    ...[0, 1, 2, 3, 4, 5, 6, 7].map((i) =>
      moveSolid(
        rotateSolid(createLatheShape('gold', [0, 0, 0.06, 0, 0.06, 0.014, 0, 0.014], 10), (i % 3) * 14),
        Math.cos(i * 0.8) * 0.42,
        0.01 + (i % 2) * 0.015,
        Math.sin(i * 0.8) * 0.42,
      ),
    ),
  );

/** A spirit in the form of a featherless bird with a child's face. */
export const navSpiritModel = (): SolidModel =>
  joinSolids(
    createTube(
      'stoneDark',
      [0, 0.42, -0.3, 0.1, 0, 0.55, -0.1, 0.22, 0, 0.78, 0.08, 0.22, 0, 0.98, 0.14, 0.12],
      11,
    ),
    moveSolid(
      scaleSolid(
        joinSolids(
          moveSolid(headModel({ skin: 'skinPale', hair: false, eyes: 'ink' }), 0, -1.6, 0),
          withMirroredCopy(moveSolid(createBall('ink', 0.034, 0.04, 0.012, 0), 0.045, 0.015, 0.105)),
        ),
        1.35,
      ),
      0,
      1.16,
      0.15,
    ),
    moveSolid(
      rotateSolid(createTube('ink', [0, 0, 0, 0.035, 0, -0.01, 0.09, 0.025, 0, -0.045, 0.14, 0.003], 5), 0),
      0,
      1.1,
      0.3,
    ),
    withMirroredCopy(
      moveSolid(rotateSolid(batWingModel('stone', 'stoneDark', 0.95, 0.42), 0, 18, 22), 0.14, 0.82, 0),
    ),
    withMirroredCopy(
      createTube('bone', [0.1, 0.5, 0.02, 0.045, 0.13, 0.28, 0.1, 0.026, 0.12, 0.06, 0.02, 0.02], 6),
    ),
    withMirroredCopy(
      ...[-30, 0, 30].map((angle) =>
        moveSolid(
          rotateSolid(
            createTube('bone', [0, 0, 0, 0.018, 0, 0.02, 0.08, 0.014, 0, -0.02, 0.15, 0.003], 5),
            0,
            angle,
          ),
          0.12,
          0.04,
          0.02,
        ),
      ),
    ),
    createTube('stoneDark', [0, 0.42, -0.3, 0.09, 0, 0.34, -0.55, 0.06, 0, 0.36, -0.75, 0.01], 7, 0.5),
    moveSolid(rotateSolid(createRod('oak', 0.045, 0.04, 1, 8), 0, 0, 90), 0.5, -0.01, 0.05),
  );

/** A crowned lion with the coat of arms in white, green and red. */
export const guardianLionModel = (): SolidModel =>
  joinSolids(
    moveSolid(scaleSolid(heraldicLionModel('gold', 'goldDark'), 1.2, 1.2, 1.9), 0, 0.3, 0),
    createLatheShape(
      'stone',
      [0, 0, 0.6, 0, 0.6, 0.08, 0.48, 0.11, 0.46, 0.24, 0.54, 0.27, 0.54, 0.31, 0, 0.31],
      8,
    ),
    moveSolid(
      rotateSolid(
        joinSolids(
          createBoard(
            'gold',
            [-0.2, 0.24, 0.2, 0.24, 0.2, 0, 0.12, -0.16, 0, -0.24, -0.12, -0.16, -0.2, 0],
            0.04,
            {
              bevel: 0.01,
            },
          ),
          moveSolid(
            createBoard('linen', [-0.17, 0.21, 0.17, 0.21, 0.17, 0.08, -0.17, 0.08], 0.01),
            0,
            0,
            0.021,
          ),
          moveSolid(
            createBoard(
              'forest',
              [-0.17, 0.08, 0.17, 0.08, 0.17, 0, 0.155, -0.05, -0.155, -0.05, -0.17, 0],
              0.01,
            ),
            0,
            0,
            0.021,
          ),
          moveSolid(
            createBoard('madder', [-0.155, -0.05, 0.155, -0.05, 0.1, -0.14, 0, -0.205, -0.1, -0.14], 0.01),
            0,
            0,
            0.021,
          ),
        ),
        -14,
      ),
      0.12,
      0.56,
      0.42,
    ),
  );
