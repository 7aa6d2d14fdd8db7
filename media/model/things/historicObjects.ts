/*
 * Builds posed figures, a coin, a medallion, an icon and two flags by joining smaller solids into
 * one model per function. The exported builders take no input: they get the main shapes from the
 * person, regalia and flag helpers and place them with fixed offsets. Figures that serve as
 * reliefs are also scaled down and flattened to fit their disc, icon or cloth. The order of the
 * nested calls matters, because a turn or a scale applied after a move changes the offset too.
 * Many numbers depend on each other, such as the height of a hand and the length of the rod in it.
 */
import {
  moveSolid,
  createBall,
  createBoard,
  createBox,
  buildWithLessDetail,
  createRing,
  createLatheShape,
  createTube,
  withMirroredCopy,
  flattenSolid,
  scaleSolid,
  joinSolids,
  rotateSolid,
  type SolidModel,
} from '../kit/solid';
import { groundSlabModel } from './buildings';
import { heraldicLionModel } from './animals';
import {
  flagModel,
  haloModel,
  iconModel,
  openBookModel,
  flagPoleModel,
  spearTipModel,
} from './flagsAndBooks';
import { bustModel, hatModels, personModel, heldRodModel } from './people';
import { crossModel, jewelledDiscModel, mountedJewelModel } from './regalia';
import { phialeBowlModel } from './vessels';
import { pistolModel, sabreModel } from './weapons';

/** The bronze head of the Thracian king Seuthes III, with alabaster eyes. */
export const seuthesBustModel = (): SolidModel =>
  bustModel(
    { coat: 'bronze', cut: 'robe', hair: 'hair', beard: 0.24, locks: 0.35, eyes: 'pearl' },
    'oldBronze',
  );

/**
 * The rod reaches 1.25 below the hand, and the priest's right hand is at Y = 1.25, so the foot of
 * the staff just meets the ground. Change both numbers together. The leaf tube is a list of x, y,
 * z and radius that sways around the rod, and the ball at 0.6 covers the rod's upper end at 0.55.
 */
const priestStaff = (): SolidModel =>
  joinSolids(
    heldRodModel('wood', 1.25, 0.55, 0.018),
    createTube(
      'leaf',
      [0.02, -0.4, 0.02, 0.014, -0.03, 0, 0.02, 0.014, 0.02, 0.3, -0.02, 0.014, 0, 0.5, 0.02, 0.014],
      5,
    ),
    moveSolid(createBall('forest', 0.06, 0.09, 0.06, 1), 0, 0.6, 0),
  );

/** A priest of Dionysus with an ivy staff and a bowl. */
export const thracianPriestModel = (): SolidModel =>
  joinSolids(
    personModel({
      coat: 'linen',
      cut: 'robe',
      trim: 'madder',
      belt: 'gold',
      cloak: 'madder',
      hair: 'hairWhite',
      beard: 0.24,
      locks: 0.5,
      hat: hatModels.wreath('gold'),
      right: [-0.42, 1.25, 0.22],
      left: [0.3, 1.2, 0.34],
      holds: priestStaff(),
      holdsLeft: buildWithLessDetail(() => scaleSolid(moveSolid(phialeBowlModel(), 0, 0.05, 0), 0.28)),
    }),
    groundSlabModel('stone', 0.48, 0.42),
  );

/** Vasil Levski at an oath: his hand on his heart, a gospel and a pistol on the table. */
export const levskiModel = (): SolidModel =>
  joinSolids(
    personModel({
      coat: 'stoneDark',
      cut: 'coat',
      trousers: 'ink',
      hair: 'hairGold',
      beard: 0,
      right: [-0.1, 1.26, 0.2],
      left: [0.36, 0.98, 0.24],
      belt: 'leather',
      boots: 'ink',
      trim: 'ink',
    }),
    moveSolid(createBoard('linen', [-0.06, 0.12, 0.06, 0.12, 0, -0.06], 0.012), 0, 1.32, 0.15),
    moveSolid(createBox('wood', 0.44, 0.62, 0.32), 0.52, 0, 0.26),
    moveSolid(createBox('woodLight', 0.52, 0.03, 0.4), 0.52, 0.62, 0.26),
    moveSolid(scaleSolid(openBookModel(), 0.36), 0.52, 0.72, 0.24),
    moveSolid(rotateSolid(scaleSolid(pistolModel(), 0.4), 90, 0, 20), 0.55, 0.67, 0.42),
    moveSolid(groundSlabModel('earth', 0.62, 0.46), 0.24, 0, 0.1),
  );

/**
 * The right hand is at 1.72, above the middle of the head at 1.6, so the sabre is held high. The
 * gold badge is joined outside personModel, so its height counts from the ground: 1.75 lies on the
 * front of the cap, which reaches from 1.65 to 1.88. If the cap changes, the badge does not follow
 * it.
 */
export const botevModel = (): SolidModel =>
  joinSolids(
    personModel({
      coat: 'indigo',
      cut: 'coat',
      trousers: 'indigo',
      trim: 'gold',
      belt: 'leather',
      cloak: 'oak',
      beard: 0.17,
      locks: 0.12,
      hat: hatModels.kalpak('ink'),
      right: [-0.36, 1.72, 0.16],
      left: [0.34, 0.98, 0.14],
      holds: sabreModel(0.72),
      broad: 1.08,
    }),
    moveSolid(createBall('gold', 0.03, 0.035, 0.012, 0), 0, 1.75, 0.15),
    groundSlabModel('stoneDark', 0.52, 0.46),
  );

/** The gold coin of Tsar Ivan Asen: the tsar and Saint Demetrius hold a staff. A cross is on the back. */
export function goldCoinModel(): SolidModel {
  // The left hand is the one that meets the shared staff: after the shift of -0.3 its X of 0.34
  // becomes 0.04, next to the staff at 0.02.
  const tsar = personModel({
    coat: 'gold',
    cut: 'robe',
    hat: hatModels.crown(),
    right: [-0.3, 1.15, 0.2],
    left: [0.34, 1.2, 0.2],
    holds: heldRodModel('gold', 1.1, 0.4, 0.022),
  });
  // Here the right hand meets the staff, as -0.34 + 0.32 gives -0.02. The ring is turned upright
  // to form a halo and goes in as the hat, so its offsets count from the middle of the head.
  const saint = personModel({
    coat: 'gold',
    cut: 'robe',
    hat: moveSolid(rotateSolid(createRing('gold', 0.2, 0.018, 18), 90), 0, 0.02, -0.02),
    beard: 0.15,
    locks: 0.4,
    left: [0.3, 1.15, 0.2],
    right: [-0.34, 1.2, 0.2],
  });
  // The rod reaches 1.2 below its origin and is lifted by 1.2, so its foot is at Y = 0. A
  // crossModel has its foot at its own origin, so 0.35 sets it exactly on the rod's top.
  const between = moveSolid(
    joinSolids(heldRodModel('gold', 1.2, 0.35, 0.024), moveSolid(crossModel(0.08), 0, 0.35, 0)),
    0.02,
    1.2,
    0.18,
  );
  // The figures and the staff are joined first so that they go through the same flattening as one
  // group.
  const front = flattenSolid(
    joinSolids(moveSolid(tsar, -0.3), moveSolid(saint, 0.32), between),
    0.12,
    'gold',
  );
  // At a scale of 0.43 a figure 1.8 high becomes about 0.77 high, and lowered by 0.4 it ends near
  // 0.37, inside the radius of 0.5. On the back, lowering the cross by its own size of 0.24 puts
  // its centre in the middle of the ring. The back is built facing Z like the front, because
  // jewelledDiscModel turns it round.
  return jewelledDiscModel(
    0.5,
    0.03,
    'goldDark',
    moveSolid(scaleSolid(front, 0.43), 0, -0.4, 0.005),
    joinSolids(
      moveSolid(crossModel(0.24), 0, -0.24, 0),
      moveSolid(rotateSolid(createRing('gold', 0.32, 0.014, 26), 90), 0, 0, 0.01),
    ),
  );
}

/** The Virgin on blue enamel, from the treasure of Preslav. */
export function medallionModel(): SolidModel {
  const virgin = personModel({
    coat: 'madder',
    cut: 'robe',
    hair: 'hair',
    cloak: 'indigo',
    hat: haloModel(0.19),
    right: [-0.32, 1.5, 0.1],
    left: [0.32, 1.5, 0.1],
  });
  // The profile's heights, 0 to 0.008, become depths along Z after the quarter turn. The figure is
  // placed at 0.012 so that its middle plane lies in front of this enamel.
  const enamel = rotateSolid(createLatheShape('sapphire', [0, 0, 0.26, 0, 0.26, 0.008, 0, 0.008], 28), 90);
  // Makes one pendant at the top, 0.47 from the centre, then swings it around the disc by the
  // angle in degrees. The jewel is a ruby only if the angle divides by 40: 80 % 40 is 0, while 20,
  // 50, 110 and 140 leave 20, 10, 30 and 20 and get emeralds.
  const pendant = (angle: number) =>
    rotateSolid(
      moveSolid(
        joinSolids(
          rotateSolid(createLatheShape('gold', [0, -0.01, 0.06, -0.01, 0.06, 0.01, 0, 0.01], 14), 90),
          moveSolid(mountedJewelModel(angle % 40 ? 'emerald' : 'ruby', 0.028), 0, 0, 0.01),
        ),
        0,
        0.47,
        0,
      ),
      0,
      0,
      angle,
    );
  // Five pendants and their mirrored copies make ten and leave the top free for the loop. The
  // chain is drawn for one side and ends at X = 0, so its mirrored half meets it at Y = 0.84.
  return joinSolids(
    jewelledDiscModel(
      0.36,
      0.022,
      'gold',
      joinSolids(enamel, moveSolid(flattenSolid(scaleSolid(virgin, 0.27), 0.1), 0, -0.25, 0.012)),
    ),
    withMirroredCopy(...[20, 50, 80, 110, 140].map(pendant)),
    withMirroredCopy(
      createTube('gold', [0.42, 0.28, 0, 0.012, 0.36, 0.62, -0.03, 0.012, 0, 0.84, -0.06, 0.012], 6),
    ),
    moveSolid(rotateSolid(createRing('gold', 0.045, 0.014, 14), 90), 0, 0.41, 0),
  );
}

/** An icon of Saint Ivan of Rila with a scroll. */
export function rilaIconModel(): SolidModel {
  // The heights run from -0.14 to 0.14, so the hand holds the scroll by its middle.
  const scroll = createLatheShape('parchment', [0, -0.14, 0.035, -0.14, 0.035, 0.14, 0, 0.14], 8);
  const saint = personModel({
    coat: 'oak',
    cut: 'robe',
    trim: 'gold',
    cloak: 'ink',
    hair: 'hairWhite',
    beard: 0.3,
    locks: 0.4,
    right: [-0.16, 1.24, 0.28],
    left: [0.2, 1.08, 0.3],
    holdsLeft: moveSolid(rotateSolid(scroll, 0, 0, 20), 0, 0, 0.04),
  });
  // The halo height follows from the figure: the head's middle at 1.6, scaled by 0.4 and lowered
  // by 0.02, lands at 0.62. A new scale or offset needs a new halo height.
  return iconModel(
    joinSolids(
      moveSolid(haloModel(0.14), 0, 0.62, 0),
      moveSolid(flattenSolid(scaleSolid(saint, 0.4), 0.3), 0, -0.02, 0.01),
    ),
  );
}

/** The Samara flag with its cross. */
export function samaraFlagModel(): SolidModel {
  const saint = personModel({
    coat: 'madder',
    cut: 'robe',
    hat: haloModel(0.19),
    hair: 'hair',
    beard: 0.2,
    cloak: 'gold',
  });
  // The three parts share a centre at 0.3: the large cross is 0.3 from foot to centre, the ink one
  // 0.08 + 0.22, and the disc is put there directly. Their thickness grows from 0.02 to 0.034 to
  // 0.04, so each later part stands out from the one before.
  const emblem = joinSolids(
    crossModel(0.3, 'gold', 0.02),
    moveSolid(crossModel(0.22, 'ink', 0.034), 0, 0.08, 0),
    moveSolid(
      rotateSolid(createLatheShape('gold', [0, -0.02, 0.1, -0.02, 0.1, 0.02, 0, 0.02], 18), 90),
      0,
      0.3,
      0,
    ),
  );
  // At a scale of 0.1 the saint is about 0.18 high, so a foot at 0.21 centres him on the disc at
  // 0.3. The depth of 0.024 puts him just past the disc's face at 0.02.
  const side = moveSolid(
    buildWithLessDetail(() => flattenSolid(scaleSolid(saint, 0.1), 0.1)),
    0,
    0.21,
    0.024,
  );
  // The saint is copied to the back while the emblem is still at X = 0, and only then does the
  // group move to the middle of the cloth. The tassel hangs from the last point of the cord,
  // (0.04, 1.2, 0.09), so those two must change together.
  return joinSolids(
    flagPoleModel(1.75, spearTipModel()),
    moveSolid(
      flagModel(
        ['madder', 'linen', 'blue'],
        0.95,
        0.8,
        moveSolid(joinSolids(emblem, side, rotateSolid(side, 0, 180)), 0.46, 0.1, 0),
        'gold',
      ),
      0.02,
      0.88,
      0,
    ),
    createTube('gold', [0.02, 1.68, 0.03, 0.009, 0.08, 1.45, 0.08, 0.009, 0.04, 1.2, 0.09, 0.009], 5),
    moveSolid(createLatheShape('gold', [0.035, -0.12, 0.018, 0, 0, 0.01], 8), 0.04, 1.2, 0.09),
    createLatheShape('wood', [0, -0.02, 0.2, -0.02, 0.18, 0.03, 0.03, 0.08, 0, 0.08], 14),
  );
}

/** The white, green and red flag of Shipka with a golden lion. */
export function shipkaFlagModel(): SolidModel {
  // The depth is squeezed to a tenth to make a thin relief, which then sits 0.02 in front of the
  // cloth.
  const lion = moveSolid(scaleSolid(heraldicLionModel('gold'), 0.5, 0.5, 0.1), 0, 0, 0.02);
  // The second lion is turned, not mirrored, so it looks the same from behind as the first does
  // from the front. Turning after the move to 0.47 would swing it to -0.47, past the pole.
  return joinSolids(
    flagPoleModel(1.75, spearTipModel()),
    moveSolid(
      flagModel(
        ['linen', 'forest', 'madder'],
        0.95,
        0.8,
        moveSolid(joinSolids(lion, rotateSolid(lion, 0, 180)), 0.47, 0.1, 0),
        'gold',
      ),
      0.02,
      0.88,
      0,
    ),
    createLatheShape('wood', [0, -0.02, 0.2, -0.02, 0.18, 0.03, 0.03, 0.08, 0, 0.08], 14),
  );
}
