/*
 * Assembles small decorative 3D scenes out of primitives from the solid kit and ready-made
 * figures, buildings, flags and weapons. Each exported function takes no arguments and returns one
 * joined model: parts are shaped around their own origin, then scaled, turned and moved into
 * place, and finally merged. Y points up, rotations are in degrees, and flat number lists hold
 * pairs for outlines and x, y, z, radius fours for tubes. The detail setting is shared state read
 * through hasFullDetail during a call, so the same scene can come out with fewer pieces. Some
 * helpers are constants declared below their users, so scenes must be called only after the module
 * has finished loading.
 */
import type { MaterialName } from '../kit/materials';
import {
  buildWithLessDetail,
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
import { heraldicLionModel, horseModel, lionModel } from './animals';
import {
  beechModel,
  bellTowerModel,
  monasteryChurchModel,
  cliffModel,
  firModel,
  gableRoofModel,
  groundSlabModel,
  revivalHouseModel,
  towerModel,
  battlementWallModel,
} from './buildings';
import { flagModel, openBookModel, flagPoleModel, spearTipModel } from './flagsAndBooks';
import { hatModels, personModel, type PersonOptions } from './people';
import { crossModel, crownModel, wreathModel } from './regalia';
import { cherryCannonModel, rifleModel, sabreModel, swordModel } from './weapons';
import { flamesModel } from './vessels';

/**
 * Gives personModel a set of default clothes, then spreads the caller's fields last so that they
 * win. A key passed explicitly as undefined also replaces its default. The person is built inside
 * the buildWithLessDetail callback, but hats and held objects passed in by a caller are evaluated
 * before that, at the caller's own detail setting. In the landing scene a pole held at hand height
 * 1.15 is lowered by the same 1.15, so changing one of those numbers means changing the other.
 */
const rebel = (figure: Partial<PersonOptions>): SolidModel =>
  buildWithLessDetail(() =>
    personModel({
      coat: 'wool',
      cut: 'coat',
      trousers: 'oak',
      belt: 'madder',
      hat: hatModels.kalpak(),
      beard: 0,
      ...figure,
    }),
  );

/** Rebels around the oath in the forest of Oborishte, where the April Uprising was decided. */
export function oborishteOathModel(): SolidModel {
  // One coat colour per man, so the length of this list is also the largest possible number of
  // men. The reduced scene keeps the first five entries, which means the order decides which
  // colours survive.
  const coats: MaterialName[] = ['oak', 'wool', 'indigo', 'leather', 'forest', 'madderDark', 'wool'];
  // The callback takes its count from the sliced array, not from coats, so five men spread over
  // the same arc as seven. The check runs on each call, so the result follows the detail setting
  // in force at that moment.
  const sworn = coats.slice(0, hasFullDetail() ? 7 : 5).map((coat, i, all) => {
    // Spreads the men evenly over 230 degrees, from 65 to 295, leaving a gap of 130 degrees open
    // towards positive z. With seven men the step is about 38.3 degrees, with five it is 57.5, and
    // in both cases the middle man lands on 180, behind the priest. Dividing by the length minus
    // one puts a man on both ends of the arc, and needs at least two men, because a single one
    // would give 0 / 0.
    const angle = -115 + (i * 230) / (all.length - 1) + 180;
    // The order of the three steps matters. The half turn makes a man who faces positive z look
    // back at the centre, the move takes him 1.25 out, and the last rotation swings him around the
    // origin to his place. Rotating by the angle before moving would only spin the men on one
    // shared spot. Kalpaks alternate, oak for even positions and ink for odd ones.
    return rotateSolid(
      moveSolid(
        rotateSolid(
          rebel({ coat, right: [-0.3, 1.62, 0.28], hat: hatModels.kalpak(i % 2 ? 'ink' : 'oak') }),
          0,
          180,
        ),
        0,
        0,
        1.25,
      ),
      0,
      angle,
    );
  });
  // The priest goes through rebel too, so whatever is not named here, such as the belt, keeps the
  // rebel default. His hat is a turned profile of radius and height pairs: it goes from 0.12 wide
  // at height 0.05 to 0.145 at 0.25, then closes at radius 0 on top. He needs no half turn, since
  // he stands at z -0.62 and already faces the stump at the origin.
  const priest = rebel({
    coat: 'ink',
    cut: 'robe',
    trim: 'gold',
    hair: 'hairWhite',
    beard: 0.3,
    locks: 0.3,
    hat: createLatheShape('ink', [0.12, 0.05, 0.13, 0.24, 0.145, 0.25, 0, 0.26], 12),
    right: [-0.26, 1.5, 0.38],
    holds: crossModel(0.11),
    left: [0.26, 1.15, 0.38],
  });
  // The stump stands at the origin, the point the ring is turned around, so it must not be moved
  // without the men. Its top is at height 0.5, where the pale disc lies, and the book sits just
  // above at 0.58. The tree list is read in threes as x, z and height: 1.05, -1.45, 2.2 is a beech
  // 2.2 tall at the back right. All the trees have negative z, which keeps the open side of the
  // ring clear.
  return joinSolids(
    groundSlabModel('leaf', 2.1),
    moveSolid(priest, 0, 0, -0.62),
    ...sworn,
    // gospel, dagger and pistol on a tree stump
    createLatheShape('oak', [0.3, 0, 0.24, 0.08, 0.22, 0.5, 0, 0.5], 10),
    moveSolid(createLatheShape('woodLight', [0, 0, 0.2, 0, 0, 0.01], 10), 0, 0.5, 0),
    moveSolid(scaleSolid(openBookModel(), 0.36), 0, 0.58, 0),
    ...splitIntoGroups(
      3,
      [-1.6, -0.7, 1.9, -1.0, -1.5, 2.3, 0, -1.75, 2.5, 1.05, -1.45, 2.2, 1.65, -0.6, 2],
    ).map(([x, z, tall]) =>
      moveSolid(
        buildWithLessDetail(() => beechModel(tall)),
        x,
        0,
        z,
      ),
    ),
  );
}

/**
 * Builds a paddle steamer that lies along x, with its width along z and the water surface close to
 * y 0, stacking deck, cabin, roof and funnel at fixed heights. Those heights depend on each other:
 * the cabin starts at 0.35 and is 0.22 tall, so its roof goes at 0.57, and raising one part means
 * raising those above it. The ship brings its own patch of waves, so a scene that scales or moves
 * it takes the water along.
 */
export const steamshipModel = (): SolidModel => {
  // Side outline as x, y pairs, walked along the top edge from x -1.35 to the tip at 1.5, then
  // back along the bottom at y -0.12. The madder board added below follows the lower part of it
  // but reaches down to -0.14, so a strip of colour shows under the linen hull.
  const hull = [-1.35, 0.34, 1.25, 0.3, 1.5, 0.38, 1.22, 0.02, 1.0, -0.12, -1.1, -0.12, -1.28, 0.02];
  // A drum of radius 0.34 and thickness 0.14 with nine gold slats and a rim. The lathe, the slats
  // and the ring are made around the vertical axis, so each gets the same 90 degree turn about x
  // to lay the axle across the ship. The slats stand out on one face only, which is why the second
  // use of this model is turned by 180 degrees: its decorated face then points away from the hull
  // as well.
  const wheelBox = joinSolids(
    rotateSolid(createLatheShape('madder', [0, -0.07, 0.34, -0.07, 0.34, 0.07, 0, 0.07], 22, 360), 90),
    rotateSolid(repeatInCircle(9, moveSolid(createBox('gold', 0.026, 0.09, 0.2), 0, 0.05, 0.17)), 90),
    rotateSolid(createRing('gold', 0.335, 0.018, 24, 0.075), 90),
  );
  // Several parts are cut slightly deeper than what they pass through so that they show on both
  // sides: the seven ink windows are 0.35 deep in a cabin of 0.34. The smoke list is read in
  // threes as x offset, y offset and radius, starting above the funnel, whose rim is at 0.58 +
  // 0.63 = 1.21. The puffs grow from 0.1 to 0.2 while drifting towards negative x. Rail posts,
  // twelve on each side, are added only at full detail.
  return joinSolids(
    createBoard('linen', hull, 0.52, { bevel: 0.09 }),
    moveSolid(
      createBoard('madder', [-1.26, 0.03, 1.21, 0.03, 1.0, -0.14, -1.1, -0.14], 0.49, { bevel: 0.08 }),
      0,
      0,
      0,
    ),
    moveSolid(createBox('woodLight', 2.3, 0.02, 0.42), -0.05, 0.335, 0),
    moveSolid(createBox('linen', 1.5, 0.22, 0.34), -0.1, 0.35, 0),
    ...Array.from({ length: 7 }, (_, i) =>
      moveSolid(createBox('ink', 0.08, 0.08, 0.35), -0.7 + i * 0.2, 0.44, 0),
    ),
    moveSolid(createBox('wood', 1.66, 0.025, 0.44), -0.1, 0.57, 0),
    moveSolid(createBox('linen', 0.4, 0.17, 0.26), 0.45, 0.59, 0),
    moveSolid(createBox('ink', 0.2, 0.07, 0.265), 0.52, 0.65, 0),
    moveSolid(
      createLatheShape(
        'ink',
        [0.075, 0, 0.07, 0.56, 0.085, 0.58, 0.085, 0.63, 0.06, 0.63, 0.06, 0.5, 0, 0.5],
        14,
      ),
      -0.05,
      0.58,
      0,
    ),
    moveSolid(createLatheShape('gold', [0.076, 0, 0.076, 0.05, 0.07, 0.05], 14), -0.05, 0.98, 0),
    ...splitIntoGroups(3, [0, 0, 0.1, -0.14, 0.13, 0.13, -0.34, 0.24, 0.17, -0.62, 0.3, 0.2]).map(
      ([x, y, r]) => moveSolid(createBall('wool', r, r * 0.8, r, 1), -0.05 + x, 1.32 + y, 0),
    ),
    moveSolid(wheelBox, -0.05, 0.16, 0.32),
    moveSolid(rotateSolid(wheelBox, 0, 180), -0.05, 0.16, -0.32),
    ...[-0.95, 0.95].map((x) => moveSolid(createRod('wood', 0.016, 0.012, 0.95, 7), x, 0.35, 0)),
    moveSolid(flagModel(['linen', 'forest', 'madder'], 0.32, 0.2), -1.3, 0.62, 0),
    moveSolid(createRod('wood', 0.01, 0.01, 0.5, 6), -1.3, 0.34, 0),
    ...(hasFullDetail() ? [0.21, -0.21] : []).flatMap((z) =>
      Array.from({ length: 12 }, (_, i) =>
        moveSolid(createRod('wood', 0.007, 0.007, 0.1, 4), -1.2 + i * 0.215, 0.35, z),
      ),
    ),
    moveSolid(wavesModel(1.75, 0.75), 0, -0.08, 0),
  );
};

/** Waves around a ship. */
const wavesModel = (x: number, z: number): SolidModel =>
  joinSolids(
    groundSlabModel('water', x, z, 0.06),
    ...Array.from({ length: hasFullDetail() ? 18 : 9 }, (_, i) => {
      // Scatters the foam in a spiral. Turning by 2.4 radians, about 137.5 degrees, keeps
      // neighbours from lining up, and the square root spaces them evenly by area instead of
      // crowding the middle. The factor 0.85 holds them inside the slab's edge. The divisor stays
      // 18 when only nine crests are made, so those nine keep their full-detail positions and end
      // nearer the centre: with x 1.75, the last lies at most about 0.99 out.
      const [px, pz] = [
        Math.cos(i * 2.4) * x * 0.85 * Math.sqrt(i / 18),
        Math.sin(i * 2.4) * z * 0.85 * Math.sqrt(i / 18),
      ];
      // Each crest is a low arch 0.32 long whose radius shrinks from 0.02 to 0.004 at both ends.
      // The crests are only moved, never turned, so all of them run along x, the same way as the
      // ships.
      return moveSolid(
        createTube(
          'foam',
          [-0.16, 0, 0, 0.004, -0.04, 0.03, 0, 0.02, 0.05, 0.03, 0, 0.02, 0.16, 0, 0, 0.004],
          5,
        ),
        px,
        0,
        pz,
      );
    }),
  );

/** Botev and his men after landing on the Danube bank near Kozloduy. */
export const kozloduyLandingModel = (): SolidModel =>
  joinSolids(
    groundSlabModel('leaf', 2.2, 1.35),
    moveSolid(groundSlabModel('water', 2.1, 0.9, 0.05), 0, -0.02, -1.25),
    buildWithLessDetail(() => moveSolid(scaleSolid(steamshipModel(), 0.75), 0.3, 0.08, -1.55)),
    moveSolid(
      rebel({
        coat: 'indigo',
        trim: 'gold',
        belt: 'leather',
        trousers: 'indigo',
        beard: 0.14,
        hat: hatModels.cap('indigo'),
        right: [-0.34, 1.78, 0.1],
        left: [0.34, 0.98, 0.12],
        holds: sabreModel(0.75),
      }),
      0.05,
      0,
      0.5,
    ),
    moveSolid(
      rebel({
        coat: 'indigo',
        trousers: 'indigo',
        right: [-0.24, 1.15, 0.28],
        holds: moveSolid(flagPoleModel(2.1, spearTipModel()), 0, -1.15, 0),
      }),
      -1.1,
      0,
      0,
    ),
    moveSolid(
      flagModel(
        ['forest'],
        0.85,
        0.5,
        moveSolid(scaleSolid(heraldicLionModel('gold'), 0.36, 0.36, 0.1), 0.42, 0.03, 0.02),
        'gold',
      ),
      -1.33,
      1.45,
      0.28,
    ),
    ...splitIntoGroups(3, [0.75, 0.45, -20, 1.35, 0.05, 15]).map(([x, z, turn]) =>
      moveSolid(rotateSolid(kneeling('wool'), 0, turn), x, 0, z),
    ),
    moveSolid(
      rebel({ coat: 'leather', right: [-0.3, 1.1, 0.2], holds: moveSolid(rifleModel(), 0, 0.1, 0) }),
      -1.75,
      0,
      0.2,
    ),
  );

/**
 * Makes a man crouching low and leaning forward, facing positive z with the ground at y 0, so
 * callers turn him about y before placing him. The landing scene uses him at full size, turned by
 * -20 and 15 degrees, and the rebels among the rocks include him at half scale. As a hoisted
 * function declaration it can be used by code above it.
 */
function kneeling(coat: MaterialName): SolidModel {
  // The coat colour covers the body and the arms, while legs, skin and hat are fixed. Limbs are
  // written for positive x only and withMirroredCopy supplies the other side, so a limb can't be
  // changed on one side alone. The leg runs from the hip down to a knee at z 0.05 and back to a
  // foot at z -0.45, and the arm reaches down to y 0.06 in front.
  return joinSolids(
    createTube(coat, [0, 0.42, -0.25, 0.17, 0, 0.55, 0.05, 0.19, 0, 0.4, 0.34, 0.14], 9),
    moveSolid(createBall('skin', 0.1, 0.12, 0.11, 2), 0, 0.27, 0.5),
    moveSolid(scaleSolid(hatModels.kalpak(), 0.95), 0, 0.28, 0.44),
    withMirroredCopy(
      createTube('oak', [0.1, 0.38, -0.25, 0.11, 0.12, 0.1, 0.05, 0.08, 0.12, 0.08, -0.45, 0.06], 7),
    ),
    withMirroredCopy(
      createTube(coat, [0.17, 0.48, 0.22, 0.07, 0.24, 0.24, 0.42, 0.055, 0.17, 0.06, 0.58, 0.045], 6),
    ),
  );
}

/** Levski's escape at the inn of Kakrina: he jumps over a fence in the snow. */
export function kakrinaEscapeModel(): SolidModel {
  // The flag changes only the pitch of the rifle, 70 degrees or 60, so that the two figures don't
  // look identical. The rifle is turned around its own origin first and then shifted towards the
  // hands, because turning it after the shift would swing it away from them. This calls
  // personModel directly and so gets none of the defaults that rebel supplies.
  const gendarme = (left: boolean) =>
    personModel({
      coat: 'blue',
      cut: 'coat',
      trousers: 'madder',
      belt: 'leather',
      trim: 'gold',
      beard: 0,
      hat: joinSolids(
        createLatheShape('madder', [0.125, 0.05, 0.105, 0.22, 0, 0.22], 12),
        createTube('ink', [0, 0.22, 0, 0.01, 0.08, 0.2, -0.04, 0.01, 0.1, 0.08, -0.06, 0.014], 4),
      ),
      right: [-0.2, 1.18, 0.3],
      left: [0.1, 1.24, 0.4],
      holds: moveSolid(rotateSolid(rifleModel(), left ? 70 : 60, 0, -20), 0.15, 0.1, 0.2),
    });
  // The fence at z 0.35 divides the scene, with the house behind it and both gendarmes in front,
  // turned to face back towards the jumping man. Fifteen pickets start at x -1.7, 0.235 apart, and
  // lean by -3, 0 and 3 degrees in turn, so the row looks handmade yet comes out the same on every
  // call. The rails sit slightly behind them at z 0.31. The jumper is tilted around his feet
  // before being lifted by 0.42, so the tilt doesn't shift his place.
  return joinSolids(
    groundSlabModel('linen', 2.3, 1.8),
    moveSolid(scaleSolid(revivalHouseModel('plaster'), 1.75), -0.75, 0, -0.75),
    ...Array.from({ length: 15 }, (_, i) =>
      moveSolid(
        rotateSolid(
          joinSolids(
            createBox('wood', 0.1, 0.85, 0.04),
            moveSolid(createSpike('wood', 0.06, 0.1, 4), 0, 0.85, 0),
          ),
          0,
          0,
          (i % 3) * 3 - 3,
        ),
        -1.7 + i * 0.235,
        0,
        0.35,
      ),
    ),
    ...[0.3, 0.62].map((y) => moveSolid(createBox('oak', 3.5, 0.06, 0.03), -0.05, y, 0.31)),
    moveSolid(
      rotateSolid(
        personModel({
          coat: 'woodLight',
          cut: 'coat',
          trousers: 'oak',
          hair: 'hairGold',
          beard: 0,
          right: [-0.42, 1.66, 0.3],
          left: [0.36, 1.35, 0.42],
          belt: 'leather',
        }),
        16,
        0,
        8,
      ),
      0.65,
      0.42,
      0.25,
    ),
    moveSolid(rotateSolid(gendarme(true), 0, -125), 1.62, 0, 0.95),
    moveSolid(rotateSolid(gendarme(false), 0, 140), -0.75, 0, 1.15),
    moveSolid(firModel(1.7), 1.55, 0, -0.95),
    moveSolid(firModel(1.3), 1.95, 0, -0.45),
  );
}

/** The church of Batak with candles. */
export const batakChurchModel = (): SolidModel =>
  joinSolids(
    groundSlabModel('earth', 1.35, 1.05),
    createBox('stone', 1.5, 0.5, 0.85),
    ...(hasFullDetail() ? [0.1, 0.24, 0.38] : [0.24]).map((y) =>
      moveSolid(createBox('stoneDark', 1.512, 0.018, 0.862), 0, y, 0),
    ),
    moveSolid(gableRoofModel('roof', 1.66, 1.04, 0.3), 0, 0.5, 0),
    moveSolid(crossModel(0.09, 'iron', 0.03), 0.78, 0.76, 0),
    moveSolid(createBoard('oak', [-0.12, 0, 0.12, 0, 0.12, 0.24, 0, 0.34, -0.12, 0.24], 0.03), 0.1, 0, 0.43),
    ...[-0.45, 0.5].map((x) => moveSolid(createBox('ink', 0.1, 0.15, 0.02), x, 0.2, 0.425)),
    moveSolid(createBox('plaster', 0.42, 0.03, 0.2), 0.1, 0.4, 0.5),
    ...Array.from({ length: 14 }, (_, i) => {
      // Fourteen candles form two rows of seven. The remainder restarts x for the second row,
      // which is shifted by 0.12, roughly half a step, so its candles show between those of the
      // first. Candle 9, for example, gets -0.78 + 2 * 0.26 + 0.12 = -0.14, and its z becomes 0.62
      // + 0.13 = 0.75.
      const x = -0.78 + (i % 7) * 0.26 + (i > 6 ? 0.12 : 0);
      // Heights cycle through 0.09, 0.12 and 0.15. The flame repeats the same term on a base of
      // 0.1, which keeps it 0.01 above the top of its candle, so both expressions have to change
      // together.
      return moveSolid(
        joinSolids(
          createRod('linen', 0.018, 0.016, 0.09 + (i % 3) * 0.03, 6),
          moveSolid(
            createTube('fireLight', [0, 0, 0, 0.012, 0, 0.03, 0, 0.018, 0, 0.075, 0, 0.001], 5),
            0,
            0.1 + (i % 3) * 0.03,
            0,
          ),
        ),
        x,
        0,
        0.62 + (i > 6 ? 0.13 : 0),
      );
    }),
    moveSolid(createLatheShape('stone', [0.13, 0, 0.1, 0.05, 0.09, 0.3, 0, 0.3], 6), 0.95, 0, 0.3),
    moveSolid(crossModel(0.12, 'stone', 0.05), 0.95, 0.29, 0.3),
    moveSolid(beechModel(1.15), -1, 0, -0.35),
    moveSolid(createBox('stone', 0.32, 0.56, 0.3), -0.82, 0, 0.1),
    moveSolid(createLatheShape('goldDark', [0.09, 0, 0.06, 0.06, 0.05, 0.11, 0, 0.13], 10), -0.82, 0.6, 0.1),
    ...[45, 135, 225, 315].map((angle) =>
      moveSolid(
        rotateSolid(moveSolid(createRod('oak', 0.016, 0.016, 0.26, 5), 0, 0, 0.16), 0, angle),
        -0.82,
        0.56,
        0.1,
      ),
    ),
    moveSolid(createLatheShape('roof', [0.27, 0, 0, 0.18], 4), -0.82, 0.8, 0.1),
  );

/** A crown and a sword on a red cushion, the reward for the route of the tsars. */
export const regaliaModel = (): SolidModel =>
  joinSolids(
    moveSolid(
      scaleSolid(
        createLatheShape('madder', [0, 0, 0.5, 0.02, 0.6, 0.1, 0.56, 0.18, 0.42, 0.2, 0, 0.17], 4),
        1.15,
        1,
        0.95,
      ),
      0,
      0,
      0,
    ),
    repeatInCircle(
      4,
      moveSolid(
        joinSolids(
          createBall('gold', 0.05, 0.05, 0.05, 1),
          moveSolid(createLatheShape('gold', [0.03, -0.16, 0.02, -0.03, 0, 0], 7), 0, 0, 0),
        ),
        0,
        0.1,
        0.66,
      ),
      0,
    ),
    moveSolid(
      scaleSolid(
        crownModel({
          points: 8,
          radius: 0.4,
          band: 0.14,
          stones: ['ruby', 'emerald'],
          cap: 'plum',
          arches: true,
          point: [
            -0.5, 0, -0.3, 0.12, -0.14, 0.1, -0.2, 0.2, 0, 0.28, 0.2, 0.2, 0.14, 0.1, 0.3, 0.12, 0.5, 0,
          ],
        }),
        0.72,
      ),
      0,
      0.19,
      0,
    ),
    moveSolid(rotateSolid(scaleSolid(swordModel(0.9), 0.9), 0, 0, 78), 0.45, 0.25, 0.42),
  );

/** A fortress on a rock, with a banner on its tower. */
export const fortressModel = (): SolidModel =>
  joinSolids(
    cliffModel(
      'stoneDark',
      [
        0, 0, 0.62, 0.42, -0.52, 0.12, 0.4, 0.34, 0.5, 0.1, 0.42, 0.36, 0.1, 0.42, 0.42, 0.3, -0.1, -0.4,
        0.45, 0.36,
      ],
    ),
    moveSolid(towerModel(0.2, 0.72, true), 0, 0.36, -0.15),
    ...splitIntoGroups(2, [-0.56, 0.22, 0.56, 0.22, -0.42, -0.42, 0.42, -0.42]).map(([x, z], i) =>
      moveSolid(towerModel(0.13, 0.46 + (i % 2) * 0.08, false, i > 1 ? 'roof' : undefined), x, 0.28, z),
    ),
    moveSolid(battlementWallModel(1.05, 0.24), 0, 0.31, 0.24),
    moveSolid(rotateSolid(battlementWallModel(0.62, 0.24), 0, 78), 0.5, 0.31, -0.1),
    moveSolid(rotateSolid(battlementWallModel(0.62, 0.24), 0, -78), -0.5, 0.31, -0.1),
    moveSolid(createBoard('oak', [-0.08, 0, 0.08, 0, 0.08, 0.1, 0, 0.17, -0.08, 0.1], 0.11), 0, 0.31, 0.245),
    moveSolid(flagPoleModel(0.42, spearTipModel()), 0, 1.05, -0.15),
    moveSolid(flagModel(['madder'], 0.3, 0.17), 0.015, 1.24, -0.15),
  );

/**
 * Groups a monastery church, its bell tower and two firs on a slab that reaches 1.35 along x and 1
 * along z. The tower at x -0.98 is balanced by the trees near x 1, and the church alone is raised
 * by 0.05.
 */
export const monasteryModel = (): SolidModel =>
  joinSolids(
    groundSlabModel('leaf', 1.35, 1),
    moveSolid(monasteryChurchModel(), 0, 0.05, 0),
    moveSolid(bellTowerModel(1.15), -0.98, 0, 0.2),
    moveSolid(firModel(0.75), 1.02, 0, -0.3),
    moveSolid(firModel(0.55), 0.98, 0, 0.35),
  );

/** The tower on the summit of Shipka with its lion. */
const shipkaTower = (): SolidModel =>
  joinSolids(
    cliffModel('stoneDark', [0, 0, 0.72, 0.25, 0.5, 0.2, 0.4, 0.18, -0.5, 0.1, 0.42, 0.2]),
    moveSolid(createBox('stone', 0.62, 0.12, 0.62), 0, 0.2, 0),
    moveSolid(createBox('stone', 0.5, 1.05, 0.5, 0.66), 0, 0.3, 0),
    ...[0.28, 0.5, 0.72, 0.94].map((y) =>
      moveSolid(createBox('stoneDark', 0.508 - y * 0.16, 0.014, 0.508 - y * 0.16), 0, 0.3 + y, 0),
    ),
    moveSolid(createBox('stone', 0.4, 0.07, 0.4), 0, 1.33, 0),
    ...[0, 90, 180, 270].flatMap((angle) =>
      [-0.12, 0, 0.12].map((x) =>
        rotateSolid(moveSolid(createBox('stone', 0.07, 0.07, 0.05), x, 1.4, 0.175), 0, angle),
      ),
    ),
    moveSolid(createBox('ink', 0.13, 0.24, 0.02), 0, 0.34, 0.24),
    moveSolid(scaleSolid(lionModel('bronze'), 0.3), 0, 0.68, 0.27),
    ...[0, 90, 180, 270].map((angle) =>
      rotateSolid(moveSolid(createBox('ink', 0.035, 0.13, 0.02), 0, 1.05, 0.188), 0, angle),
    ),
  );

/**
 * Puts flames on the Shipka tower. Their height of 1.4 is the top of the tower's upper slab, 1.33
 * + 0.07, and must follow if the tower is resized. The dark bands on the tower depend on its shape
 * in the same way: the shaft narrows from 0.5 to 0.33 over a height of 1.05, and the band formula
 * 0.508 - y * 0.16 tracks that slope while staying just wider, so the bands remain visible.
 */
export const shipkaFlameModel = (): SolidModel =>
  joinSolids(shipkaTower(), moveSolid(flamesModel(0.75, 0.13), 0, 1.4, 0));

/** Rocks and a waterfall, for the route of natural wonders. */
export const naturalWondersModel = (): SolidModel =>
  joinSolids(
    groundSlabModel('leaf', 1.3, 1.05),
    cliffModel(
      'rock',
      [
        -0.5, -0.25, 0.2, 1.35, -0.78, 0, 0.17, 0.95, -0.2, -0.42, 0.19, 1.1, 0.42, -0.3, 0.22, 1.5, 0.75,
        -0.1, 0.18, 1.05, 0.98, 0.1, 0.13, 0.62, -1.02, 0.12, 0.12, 0.55,
      ],
    ),
    cliffModel('stoneDark', [0.1, -0.5, 0.26, 0.98]),
    createTube(
      'water',
      [0.1, 1.0, -0.4, 0.09, 0.1, 0.92, -0.22, 0.1, 0.11, 0.5, -0.18, 0.11, 0.1, 0.02, -0.1, 0.15],
      7,
      0.35,
    ),
    ...[-0.05, 0.02, 0.07].map((x, i) =>
      createTube(
        'foam',
        [0.1 + x, 0.95, -0.2, 0.012, 0.1 + x, 0.5 - i * 0.06, -0.13, 0.016, 0.1 + x * 1.5, 0.1, -0.03, 0.003],
        4,
      ),
    ),
    moveSolid(groundSlabModel('water', 0.42, 0.3, 0.03), 0.12, 0.03, 0.18),
    ...[0, 1, 2, 3, 4].map((i) =>
      moveSolid(
        createBall('foam', 0.05, 0.03, 0.05, 1),
        0.1 + Math.cos(i) * 0.12,
        0.04,
        -0.04 + Math.sin(i) * 0.06,
      ),
    ),
    ...splitIntoGroups(3, [-0.45, 0.35, 0.5, -0.72, 0.5, 0.4, 0.7, 0.42, 0.55, 0.95, 0.45, 0.4]).map(
      ([x, z, tall]) => moveSolid(firModel(tall), x, 0, z),
    ),
  );

/** A school of the Revival period: the house, a bell and a book. */
export const revivalSchoolModel = (): SolidModel =>
  joinSolids(
    groundSlabModel('leaf', 1.05, 0.9),
    moveSolid(revivalHouseModel('blue'), -0.1, 0, -0.15),
    moveSolid(
      joinSolids(
        ...[-0.1, 0.1].map((x) => moveSolid(createRod('oak', 0.018, 0.016, 0.52, 6), x, 0, 0)),
        moveSolid(createBox('oak', 0.3, 0.03, 0.05), 0, 0.51, 0),
        moveSolid(createLatheShape('gold', [0.075, 0, 0.05, 0.06, 0.04, 0.11, 0, 0.13], 12), 0, 0.37, 0),
      ),
      0.68,
      0,
      0.3,
    ),
    moveSolid(scaleSolid(openBookModel(), 0.5), -0.35, 0.1, 0.6),
  );

/** A Thracian tomb under its mound, with a rider. */
export const thracianTombModel = (): SolidModel =>
  joinSolids(
    groundSlabModel('earth', 1.3, 1.1),
    moveSolid(
      scaleSolid(
        createLatheShape('leaf', [1.02, 0, 0.9, 0.22, 0.6, 0.45, 0.25, 0.55, 0, 0.57], 14),
        1,
        1,
        0.75,
      ),
      0,
      0,
      -0.3,
    ),
    moveSolid(createBox('stone', 0.75, 0.52, 0.4), 0, 0, 0.28),
    moveSolid(createBoard('stone', [-0.42, 0, 0.42, 0, 0, 0.2], 0.42), 0, 0.52, 0.28),
    moveSolid(createBoard('ink', [-0.13, 0, 0.13, 0, 0.1, 0.34, -0.1, 0.34], 0.03), 0, 0, 0.48),
    ...[-0.28, 0.28].map((x) =>
      moveSolid(
        createLatheShape('linen', [0.06, 0, 0.045, 0.04, 0.04, 0.42, 0.06, 0.46, 0.06, 0.5, 0, 0.5], 10),
        x,
        0,
        0.53,
      ),
    ),
    moveSolid(
      rotateSolid(createLatheShape('gold', [0, -0.02, 0.075, -0.02, 0.075, 0.01, 0, 0.01], 16), 90),
      0,
      0.59,
      0.51,
    ),
    moveSolid(
      rotateSolid(
        scaleSolid(
          joinSolids(
            horseModel('linen', 'gold', 1),
            moveSolid(
              scaleSolid(
                personModel({
                  coat: 'madder',
                  cut: 'shirt',
                  cloak: 'madderDark',
                  hat: hatModels.wreath('gold'),
                  right: [-0.35, 1.6, 0.2],
                }),
                0.8,
              ),
              0,
              0.62,
              -0.08,
            ),
          ),
          0.42,
        ),
        0,
        62,
      ),
      0.05,
      0.56,
      -0.25,
    ),
  );

/** A historic sailing ship of the Black Sea under full sail. */
export const sailingShipModel = (): SolidModel =>
  joinSolids(
    createBoard(
      'wood',
      [-0.95, 0.42, -0.7, 0.26, 0.6, 0.24, 1.0, 0.46, 0.82, 0.08, 0.55, -0.1, -0.6, -0.1, -0.85, 0.1],
      0.42,
      { bevel: 0.08 },
    ),
    moveSolid(createBox('woodLight', 1.36, 0.02, 0.32), -0.04, 0.25, 0),
    ...[0.05, 0.15].map((y) => moveSolid(createBox('oak', 1.5, 0.022, 0.435), -0.02, y, 0)),
    moveSolid(createRod('wood', 0.03, 0.02, 1.45, 8), 0, 0.25, 0),
    moveSolid(rotateSolid(createRod('wood', 0.018, 0.018, 1.3, 7), 90, 0, 0), 0, 1.42, -0.65),
    moveSolid(rotateSolid(sail(), 0, 90), 0.02, 0.5, 0),
    moveSolid(flagModel(['madder'], 0.28, 0.12), 0, 1.6, 0),
    withMirroredCopy(
      moveSolid(
        createTube('gold', [0, 0, 0, 0.03, 0, 0.1, 0, 0.05, 0.05, 0.22, 0, 0.03, 0.1, 0.2, 0, 0.004], 6),
        0.95,
        0.4,
        0,
      ),
    ),
    ...(hasFullDetail() ? [-0.45, -0.22, 0.22, 0.45] : [-0.4, 0.4]).flatMap((x) =>
      [1, -1].map((side) =>
        moveSolid(
          rotateSolid(createRod('woodLight', 0.012, 0.01, 0.62, 5), side * 118),
          x,
          0.24,
          side * 0.19,
        ),
      ),
    ),
    ...[-0.5, -0.25, 0.25, 0.5].flatMap((x) =>
      [1, -1].map((side) =>
        moveSolid(
          rotateSolid(createLatheShape('gold', [0, 0, 0.07, 0, 0, 0.03], 10), side * 90),
          x,
          0.2,
          side * 0.215,
        ),
      ),
    ),
    moveSolid(wavesModel(1.35, 0.75), 0, 0.02, 0),
  );

/**
 * Makes a striped sail from seven upright strips, standing along x and swelling towards positive
 * z. The ship turns it by 90 degrees to hang across the hull and raises it by 0.5, which brings
 * its top edge at 0.92 to the yard at 1.42. A SolidModel is itself a list, so flattening the
 * strips by one level gives a valid model without joinSolids.
 */
const sail = (): SolidModel =>
  Array.from({ length: 7 }, (_, i) => {
    // Left edge of the strip's slot, with 1.2 of width shared by seven slots of about 0.171. The
    // 0.085 added in the move below is about half a slot and centres the strip in it. A strip
    // radius of 0.09 is a little more than half a slot, so neighbours overlap and leave no gaps; a
    // wider sail would need a larger radius.
    const x = -0.6 + (i * 1.2) / 7;
    // The swelling is strongest in the middle strip, where i is 3 and the cosine is 1, giving
    // 0.16. At the outer strips the angle is about 1.17 radians, which gives roughly 0.063, so the
    // edges still curve a little and the value never turns negative.
    const bulge = Math.cos(((i - 3) / 3.6) * 1.4) * 0.16;
    // Each strip starts at half the bulge, swells to 1.4 times it at height 0.3 and returns to z 0
    // at the top. For the middle strip that is 0.08, 0.224, 0.176 and 0. Ending at 0 in every
    // strip keeps the top edge straight along the yard. Even strips are linen and odd ones madder,
    // so both outer strips are linen.
    return moveSolid(
      createTube(
        i % 2 ? 'madder' : 'linen',
        [0, 0, bulge * 0.5, 0.09, 0, 0.3, bulge * 1.4, 0.09, 0, 0.65, bulge * 1.1, 0.09, 0, 0.92, 0, 0.088],
        6,
        0.12,
      ),
      x + 0.085,
      0,
      0,
    );
  }).flat();

/** Rebels among rocks with a torn banner, at the Shipka pass. */
export const shipkaRebelsModel = (): SolidModel =>
  joinSolids(
    cliffModel(
      'stoneDark',
      [0, -0.1, 0.62, 0.55, 0.5, 0.1, 0.42, 0.36, -0.48, 0.12, 0.45, 0.4, 0.12, 0.42, 0.4, 0.26],
    ),
    moveSolid(
      scaleSolid(
        rebel({
          coat: 'leather',
          cloak: 'wool',
          right: [-0.3, 1.3, 0.22],
          left: [0.35, 1.72, 0.1],
          beard: 0.12,
          holds: moveSolid(flagPoleModel(2.75, spearTipModel()), 0, -1.25, 0),
        }),
        0.62,
      ),
      0,
      0.5,
      -0.05,
    ),
    moveSolid(
      scaleSolid(
        flagModel(
          ['forest'],
          0.95,
          0.6,
          moveSolid(scaleSolid(heraldicLionModel('gold'), 0.42, 0.42, 0.1), 0.47, 0.05, 0.02),
          'gold',
        ),
        0.66,
      ),
      -0.18,
      1.66,
      0.1,
    ),
    moveSolid(
      scaleSolid(
        rebel({
          coat: 'wool',
          right: [-0.2, 1.2, 0.3],
          left: [0.12, 1.25, 0.45],
          holds: moveSolid(rotateSolid(rifleModel(), 68, 0, -15), 0.12, 0.05, 0.25),
        }),
        0.5,
      ),
      0.5,
      0.33,
      0.14,
    ),
    moveSolid(scaleSolid(kneeling('madderDark'), 0.5), -0.5, 0.37, 0.2),
  );

/** The banner, cannon and bell of the April Uprising. */
export const aprilUprisingModel = (): SolidModel =>
  joinSolids(
    groundSlabModel('earth', 1.1, 0.9),
    moveSolid(rotateSolid(scaleSolid(cherryCannonModel(), 0.95), 0, 38), 0.32, 0, 0.25),
    moveSolid(flagPoleModel(1.85, crossModel(0.07)), -0.62, 0, -0.1),
    moveSolid(
      flagModel(
        ['forest'],
        1,
        0.66,
        moveSolid(scaleSolid(heraldicLionModel('gold'), 0.47, 0.47, 0.1), 0.5, 0.05, 0.02),
        'gold',
      ),
      -0.6,
      1.05,
      -0.1,
    ),
    moveSolid(
      createLatheShape('gold', [0.17, 0, 0.13, 0.08, 0.1, 0.2, 0.05, 0.26, 0, 0.27], 14),
      -0.55,
      0,
      0.45,
    ),
  );

/** The red banner of the Ilinden Uprising with crossed weapons and a wreath. */
export const ilindenUprisingModel = (): SolidModel =>
  joinSolids(
    moveSolid(flagPoleModel(1.85, spearTipModel()), 0, -0.95, 0),
    moveSolid(
      flagModel(
        ['madderDark', 'ink'],
        0.95,
        0.62,
        moveSolid(scaleSolid(heraldicLionModel('gold'), 0.42, 0.42, 0.1), 0.47, 0.06, 0.02),
        'gold',
      ),
      0.02,
      0.2,
      0,
    ),
    ...[42, -42].map((lean, i) =>
      moveSolid(rotateSolid(rifleModel(), 0, 0, lean), 0, -0.42, 0.08 + i * 0.05),
    ),
    moveSolid(wreathModel(0.46), 0, -0.42, 0.02),
    // bomb with its fuse
    moveSolid(createBall('iron', 0.11, 0.11, 0.11, 2), 0, -0.42, 0.2),
    createTube('woodLight', [0, -0.32, 0.22, 0.014, 0.03, -0.25, 0.26, 0.012, 0.01, -0.2, 0.28, 0.01], 5),
    moveSolid(createBall('fire', 0.03, 0.045, 0.03, 0), 0.01, -0.17, 0.285),
  );

/** The Cross of Saint George on its ribbon, over two sabres. */
export const liberationWarModel = (): SolidModel =>
  joinSolids(
    moveSolid(rotateSolid(sabreModel(0.95), 0, 0, 40), 0.42, -0.5, -0.05),
    moveSolid(scaleSolid(rotateSolid(sabreModel(0.95), 0, 0, 40), -1, 1, 1), -0.42, -0.5, -0.08),
    moveSolid(crossModel(0.3, 'linen', 0.06), 0, -0.42, 0.06),
    moveSolid(crossModel(0.33, 'gold', 0.04), 0, -0.45, 0.045),
    moveSolid(
      rotateSolid(createLatheShape('gold', [0, 0, 0.11, 0, 0.11, 0.05, 0, 0.06], 18), 90),
      0,
      -0.12,
      0.07,
    ),
    moveSolid(scaleSolid(horseModel('linen', 'linen', 0.6), 0.085, 0.085, 0.03), 0, -0.19, 0.13),
    ...[-2, -1, 0, 1, 2].map((i) =>
      moveSolid(
        createBoard(i % 2 ? 'ink' : 'fire', [-0.035, 0, 0.035, 0, 0.035, 0.36, -0.035, 0.36], 0.03),
        i * 0.07,
        0.2,
        0.05,
      ),
    ),
    wreathModel(0.52),
  );

/** A lion on a milestone, for the route of Levski. */
export const levskiMilestoneModel = (): SolidModel =>
  joinSolids(
    groundSlabModel('earth', 0.95, 0.75),
    createBox('stone', 0.95, 0.16, 0.6),
    moveSolid(createBox('stone', 0.8, 0.42, 0.48, 0.9), 0, 0.16, 0),
    moveSolid(createBox('stone', 0.88, 0.06, 0.54), 0, 0.57, 0),
    moveSolid(rotateSolid(scaleSolid(lionModel('bronze'), 0.62), 0, 72), 0.02, 0.63, 0),
    moveSolid(scaleSolid(wreathModel(0.34, 'gold'), 0.42), 0, 0.4, 0.245),
    ...Array.from({ length: 6 }, (_, i) =>
      moveSolid(createBall('stone', 0.09, 0.025, 0.06, 1), -0.5 + i * 0.2, 0.005, 0.5 + Math.sin(i) * 0.06),
    ),
  );
