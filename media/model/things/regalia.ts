/*
 * Builds crowns, crosses, seals, a sceptre, a key and wreaths from lathe shapes, flat boards and
 * rings. Small pieces such as the mounted jewel, the cross and the jewelled disc are the building
 * blocks for larger ones. Most round parts are modelled around the Y axis and get a quarter turn
 * when they have to face Z. crownModel works from a description of one point, which it fits to the
 * head's circumference, bends and repeats, while the two crowns at the end only supply numbers.
 */
import type { MaterialName } from '../kit/materials';
import {
  splitIntoGroups,
  repeatInCircle,
  moveSolid,
  createBall,
  createBoard,
  createJewel,
  createRing,
  hasFullDetail,
  createLatheShape,
  createTube,
  withMirroredCopy,
  flattenSolid,
  scaleSolid,
  joinSolids,
  rotateSolid,
  type NumberList,
  type SolidModel,
} from '../kit/solid';
import { heraldicLionModel } from './animals';

const bead = (size: number) => createBall('gold', size, size, size, 1);

/** A jewel in its setting, facing along Z. */
export const mountedJewelModel = (paint: MaterialName, size: number): SolidModel =>
  joinSolids(
    rotateSolid(
      createLatheShape('goldDark', [size * 1.25, 0, size * 1.25, size * 0.4, size, size * 0.55], 12),
      90,
    ),
    moveSolid(rotateSolid(createJewel(paint, size), 90), 0, 0, size * 0.35),
  );

/**
 * Describes a crown for crownModel. All lengths are in model units except the X values of the
 * point's outline, which are shares of one point's width.
 */
interface CrownForm {
  /**
   * Also sets the width of each point, the number of jewels and the smoothness of the band.
   */
  points: number;
  /** The outline of one point of a crown, from the band up, for a width of 1. */
  point: NumberList;
  band: number;
  radius: number;
  /**
   * Taken in turn around the band and started again when they run out, so at least one is needed.
   */
  stones: readonly MaterialName[];
  cap?: MaterialName;
  arches?: boolean;
}

/** Bends flat pieces around a head. */
function bendAroundHead(solid: SolidModel, radius: number): SolidModel {
  return solid.map(({ geometry, paint }) => {
    // Works on a clone, so the flat piece that was passed in keeps its shape.
    const copy = geometry.clone();
    const place = copy.getAttribute('position');
    for (let i = 0; i < place.count; i++) {
      // Reads X as a length along the circle, so widths at the radius itself are kept: with a
      // radius of 0.4, X = 0.157 gives about 0.39 radians, or 22.5 degrees.
      const angle = place.getX(i) / radius;
      // Z becomes the distance outwards, so the thickness of the piece points away from the head.
      const out = radius + place.getZ(i);
      place.setXYZ(i, Math.sin(angle) * out, place.getY(i), Math.cos(angle) * out);
    }
    return { geometry: copy, paint };
  });
}

/**
 * Makes the band and one bent point, repeats the point around the band, then adds jewels, pearls
 * and the optional cap and arches. Y = 0 is the lower edge of the band.
 */
export function crownModel({ points, point, band, radius, stones, cap, arches }: CrownForm): SolidModel {
  // The share of the circumference for one point: 2π * 0.4 / 8 is about 0.314 for eight points.
  const width = (2 * Math.PI * radius) / points;
  // Only X is scaled, so the heights in the outline stay as written. The factor 0.98 leaves a
  // narrow gap between neighbours.
  const outline = splitIntoGroups(2, point).flatMap(([x, y]) => [x * width * 0.98, y]);
  const spike = bendAroundHead(createBoard('gold', outline, 0.03, { bevel: 0.008 }), radius);
  // There are twice as many beads as jewels, and they start a quarter of a step later. With 8
  // points the jewels are 45 degrees apart and the beads at 11.25 and 33.75, so two sit between
  // each pair of jewels.
  const parts: SolidModel[] = [
    createLatheShape(
      'gold',
      [radius - 0.02, 0, radius + 0.02, 0, radius + 0.02, band, radius - 0.02, band, radius - 0.02, 0],
      points * 4,
    ),
    createRing('goldDark', radius + 0.015, 0.025, points * 4),
    moveSolid(createRing('goldDark', radius + 0.015, 0.02, points * 4), 0, band, 0),
    moveSolid(repeatInCircle(points, spike), 0, band, 0),
    repeatInCircle(points, (i) =>
      moveSolid(mountedJewelModel(stones[i % stones.length]!, 0.045), 0, band / 2, radius + 0.02),
    ),
    repeatInCircle(points * 2, () => moveSolid(bead(0.014), 0, band / 2, radius + 0.03), 360 / points / 4),
  ];
  // The highest Y of the outline sets the height of the pearls, the cap and the arches. The pearls
  // stand at the middle of each point, so they only meet the tip if it is at X = 0.
  const top = Math.max(...splitIntoGroups(2, point).map(([, y]) => y));
  parts.push(
    repeatInCircle(points, moveSolid(createBall('pearl', 0.03, 0.03, 0.03, 1), 0, band + top + 0.02, radius)),
  );
  // The cap starts halfway up the band, inside its wall, so its open lower edge is hidden. It
  // rises above the points to 1.24 times their height.
  if (cap)
    parts.push(
      createLatheShape(
        cap,
        [
          radius * 0.97,
          band * 0.5,
          radius * 0.98,
          band + top * 0.5,
          radius * 0.8,
          band + top * 0.95,
          radius * 0.4,
          band + top * 1.18,
          0,
          band + top * 1.24,
        ],
        20,
      ),
    );
  if (arches) {
    // Half an arch, from the rim to the middle of the crown. The four copies meet at the axis.
    const arch = createTube(
      'gold',
      [
        0,
        band + top,
        radius,
        0.022,
        0,
        band + top * 1.45,
        radius * 0.7,
        0.022,
        0,
        band + top * 1.62,
        0,
        0.022,
      ],
      6,
      1.6,
    );
    // The ball covers the place where the arches meet and also hides the foot of the cross, which
    // is just below the ball's top.
    parts.push(
      repeatInCircle(4, arch),
      moveSolid(crossModel(0.11), 0, band + top * 1.6 + 0.05, 0),
      moveSolid(createBall('gold', 0.05), 0, band + top * 1.64, 0),
    );
  }
  return joinSolids(...parts);
}

/** A small cross whose arms get wider towards their ends. */
export function crossModel(size: number, paint: MaterialName = 'gold', thick = size * 0.3): SolidModel {
  // The upper arm as x, y pairs for a size of 1, from its left base around its end to its right
  // base.
  const arm = [-0.12, 0.12, -0.24, 1, 0.24, 1, 0.12, 0.12];
  const outline: number[] = [];
  for (let quarter = 0; quarter < 4; quarter++) {
    // The minus sign turns each arm clockwise, the same way as its points run. The right base of
    // one arm is then the left base of the next, and the outline does not cross itself.
    const [cos, sin] = [Math.cos((-quarter * Math.PI) / 2), Math.sin((-quarter * Math.PI) / 2)];
    for (const [x, y] of splitIntoGroups(2, arm))
      outline.push((x * cos - y * sin) * size, (x * sin + y * cos) * size);
  }
  // Lifts the cross so that its foot is at Y = 0 and it can stand on things. To centre it, callers
  // lower it by its size.
  return moveSolid(createBoard(paint, outline, thick, { bevel: thick * 0.2 }), 0, size, 0);
}

/** A golden disc with wire around its edge and jewels, for medallions and rings. */
export function jewelledDiscModel(
  radius: number,
  thick: number,
  field: MaterialName,
  emblem: SolidModel,
  back: SolidModel = [],
): SolidModel {
  // The disc reaches from -thick to thick, so both emblems start at a face and not inside the
  // metal. The back is turned by 180 degrees after its shift, which takes it to the far side and
  // keeps it readable from there. The beads halve from 36 to 18 when full detail is off.
  return joinSolids(
    rotateSolid(createLatheShape(field, [0, -thick, radius, -thick, radius, thick, 0, thick], 32), 90),
    rotateSolid(createRing('gold', radius, thick * 1.5, 32), 90),
    rotateSolid(
      repeatInCircle(
        hasFullDetail() ? 36 : 18,
        moveSolid(createBall('gold', thick, thick, thick, 0), 0, thick, radius * 0.88),
      ),
      90,
    ),
    moveSolid(emblem, 0, 0, thick),
    rotateSolid(moveSolid(back, 0, 0, thick), 0, 180),
  );
}

/**
 * A shaft with four knots and wire wound between them, topped by an orb and a cross. The orb's
 * centre at 1.43 and radius of 0.1 hide the shaft's end at 1.34 and the foot of the cross at 1.51.
 */
export function sceptreModel(): SolidModel {
  const knot = (y: number, size: number) =>
    moveSolid(
      createLatheShape(
        'gold',
        [0.022, -size, size * 1.1, -size * 0.4, size * 1.2, 0, size * 1.1, size * 0.4, 0.022, size],
        12,
      ),
      0,
      y,
      0,
    );
  return joinSolids(
    createLatheShape(
      'gold',
      [0, 0, 0.045, 0.01, 0.055, 0.04, 0.03, 0.08, 0.026, 1.3, 0.034, 1.34, 0, 1.34],
      10,
    ),
    ...[0.12, 0.45, 0.8, 1.15].map((y) => knot(y, 0.048)),
    ...[0.14, 0.47, 0.82].map((y) =>
      createTube(
        'goldDark',
        Array.from({ length: 9 }, (_, i) => {
          // The angle is in radians, so nine points cover 8 * 1.3 = 10.4, a little over one and a
          // half turns.
          const angle = i * 1.3;
          // The wire rises by 0.24 in total: for y = 0.14 it goes from 0.18 to 0.42, between the
          // knots at 0.12 and 0.45. Its distance of 0.026 from the axis follows the surface of the
          // shaft.
          return [Math.cos(angle) * 0.026, y + 0.04 + i * 0.03, Math.sin(angle) * 0.026, 0.007];
        }).flat(),
        4,
      ),
    ),
    moveSolid(createBall('sapphire', 0.1, 0.1, 0.1, 2), 0, 1.43, 0),
    moveSolid(createRing('gold', 0.102, 0.014, 18), 0, 1.43, 0),
    moveSolid(rotateSolid(createRing('gold', 0.102, 0.014, 18), 90), 0, 1.43, 0),
    moveSolid(crossModel(0.13), 0, 1.51, 0),
    moveSolid(mountedJewelModel('ruby', 0.024), 0, 1.64, 0.02),
  );
}

/** A golden seal ring with a letter and a cross. */
export function sealRingModel(): SolidModel {
  // Two outlines of x, y pairs, an upright and an angled stroke, which touch at X = -0.07.
  const letter = [
    [-0.1, -0.09, -0.07, -0.09, -0.07, 0.09, -0.1, 0.09],
    [-0.07, 0, 0.02, 0.09, 0.06, 0.09, -0.03, 0, 0.06, -0.09, 0.02, -0.09],
  ];
  // The letter is drawn upright and laid flat with -90 degrees, so it reads from above. It lies at
  // 0.435, just over the top of the setting at 0.35 + 0.08 = 0.43. The last turn tilts the whole
  // ring to show that face.
  return rotateSolid(
    joinSolids(
      rotateSolid(createRing('gold', 0.34, 0.045, 40, 0.07), 90),
      withMirroredCopy(
        createTube('gold', [0.3, 0.17, 0, 0.06, 0.2, 0.33, 0, 0.085, 0.08, 0.4, 0, 0.06], 9, 1.3),
      ),
      moveSolid(createLatheShape('gold', [0, 0, 0.17, 0, 0.215, 0.05, 0.215, 0.08, 0, 0.08], 8), 0, 0.35, 0),
      moveSolid(createRing('goldDark', 0.195, 0.012, 8), 0, 0.435, 0),
      moveSolid(
        rotateSolid(
          joinSolids(
            ...letter.map((stroke) => createBoard('goldDark', stroke, 0.025)),
            moveSolid(crossModel(0.035, 'goldDark', 0.025), -0.05, 0.1, 0),
          ),
          -90,
        ),
        0,
        0.435,
        0,
      ),
    ),
    48,
  );
}

/**
 * Three rings, 120 degrees apart, form the grip, and the ball covers the place where they come
 * together. The shaft is modelled upwards and turned by 180 degrees, so it hangs from -0.08 to
 * -1.08. The bit starts at X = 0.02, inside the shaft's radius of 0.028, so the two are joined.
 */
export const gateKeyModel = (): SolidModel =>
  joinSolids(
    ...[0, 120, 240].map((angle) =>
      rotateSolid(moveSolid(rotateSolid(createRing('iron', 0.085, 0.024, 18), 90), 0, 0.1, 0), 0, 0, angle),
    ),
    moveSolid(createBall('goldDark', 0.05, 0.05, 0.04, 1), 0, 0, 0),
    moveSolid(
      rotateSolid(
        createLatheShape(
          'iron',
          [
            0, 0, 0.045, 0.12, 0.055, 0.15, 0.03, 0.19, 0.028, 0.3, 0.045, 0.33, 0.028, 0.36, 0.028, 0.98, 0,
            1,
          ],
          10,
        ),
        0,
        0,
        180,
      ),
      0,
      -0.08,
      0,
    ),
    moveSolid(
      createBoard(
        'iron',
        [
          0, 0, 0.24, 0, 0.24, 0.07, 0.17, 0.07, 0.17, 0.11, 0.24, 0.11, 0.24, 0.25, 0.13, 0.25, 0.13, 0.2,
          0.08, 0.2, 0.08, 0.25, 0, 0.25,
        ],
        0.045,
        { bevel: 0.008 },
      ),
      0.02,
      -1.02,
      0,
    ),
  );

/** The stamp of the secret revolutionary committee, with its handle up. */
export function committeeSealModel(): SolidModel {
  const emblem = moveSolid(scaleSolid(heraldicLionModel(), 0.3), 0, -0.18, 0);
  // The quarter turn around X makes the lion look down, onto the underside that does the stamping.
  // The ring frames it at the same level, Y = 0.
  const face = joinSolids(
    createLatheShape('goldDark', [0, 0, 0.25, 0, 0.26, 0.03, 0.25, 0.08, 0.12, 0.11, 0, 0.11], 28),
    moveSolid(rotateSolid(joinSolids(flattenSolid(emblem, 0.12, 'gold')), 90), 0, 0, 0),
    moveSolid(createRing('gold', 0.21, 0.012, 28), 0, 0, 0),
  );
  // The handle starts at 0.1, slightly inside the top of the face at 0.11. The final turn brings
  // the stamped side round to the front.
  return rotateSolid(
    joinSolids(
      face,
      moveSolid(
        createLatheShape(
          'wood',
          [0.06, 0, 0.045, 0.08, 0.055, 0.16, 0.095, 0.3, 0.1, 0.38, 0.07, 0.46, 0, 0.49],
          14,
        ),
        0,
        0.1,
        0,
      ),
    ),
    -118,
    0,
    0,
  );
}

/** A processional cross with round ends and a jewel in each. */
export function royalCrossModel(): SolidModel {
  const end = (paint: MaterialName) =>
    joinSolids(
      rotateSolid(createLatheShape('gold', [0, -0.03, 0.09, -0.03, 0.1, 0, 0.09, 0.03, 0, 0.03], 18), 90),
      moveSolid(mountedJewelModel(paint, 0.04), 0, 0, 0.03),
    );
  // The dark board is narrower than the gold one but thicker, 0.058 against 0.05, so it shows as
  // an inlay with a gold edge. The round ends are centred just past the tips of the arms and cover
  // them.
  return joinSolids(
    createBoard(
      'gold',
      [
        -0.05, -0.55, 0.05, -0.55, 0.05, -0.05, 0.36, -0.05, 0.36, 0.05, 0.05, 0.05, 0.05, 0.36, -0.05, 0.36,
        -0.05, 0.05, -0.36, 0.05, -0.36, -0.05, -0.05, -0.05,
      ],
      0.05,
      { bevel: 0.012 },
    ),
    createBoard(
      'madderDark',
      [
        -0.025, -0.5, 0.025, -0.5, 0.025, -0.025, 0.3, -0.025, 0.3, 0.025, 0.025, 0.025, 0.025, 0.3, -0.025,
        0.3, -0.025, 0.025, -0.3, 0.025, -0.3, -0.025, -0.025, -0.025,
      ],
      0.058,
    ),
    withMirroredCopy(moveSolid(end('sapphire'), 0.38, 0, 0)),
    moveSolid(end('ruby'), 0, 0.4, 0),
    moveSolid(end('emerald'), 0, -0.58, 0),
    rotateSolid(createLatheShape('goldDark', [0, -0.036, 0.11, -0.036, 0.11, 0.036, 0, 0.036], 18), 90),
    moveSolid(mountedJewelModel('ruby', 0.055), 0, 0, 0.036),
    ...[45, 135, 225, 315].map((angle) =>
      rotateSolid(moveSolid(createBall('pearl', 0.026, 0.026, 0.026, 1), 0, 0.15, 0), 0, 0, angle),
    ),
  );
}

/** Two branches of leaves that meet at the bottom. */
export const wreathModel = (radius: number, paint: MaterialName = 'leaf'): SolidModel =>
  Array.from({ length: 22 }, (_, i) => {
    // Eleven leaves, 14.5 degrees apart, run from -250 to -105, an arc that passes through the
    // bottom at -180.
    const angle = -250 + (i % 11) * 14.5;
    // The leaf is tilted around its own middle before it moves out to the radius; the other order
    // would shift it along the circle.
    const leaf = moveSolid(
      rotateSolid(createBall(paint, 0.035, 0.085, 0.014, 1), 0, 0, i % 2 ? 24 : -24),
      0,
      radius,
      0,
    );
    // The second eleven leaves use the same angles and are mirrored by a negative X scale.
    return i < 11 ? rotateSolid(leaf, 0, 0, angle) : scaleSolid(rotateSolid(leaf, 0, 0, angle), -1, 1, 1);
  }).flat();

/**
 * Runs from -0.5 to 0.5, the full width of a point, with its tip at X = 0 for the pearl.
 */
const lilies = [
  -0.5, 0, -0.36, 0.1, -0.2, 0.09, -0.12, 0.17, -0.19, 0.24, 0, 0.36, 0.19, 0.24, 0.12, 0.17, 0.2, 0.09, 0.36,
  0.1, 0.5, 0,
];
/**
 * Broad plates that stop at 0.48 on both sides, which leaves slightly wider gaps than the lilies
 * do.
 */
const plates = [-0.48, 0, -0.48, 0.2, -0.3, 0.3, 0, 0.34, 0.3, 0.3, 0.48, 0.2, 0.48, 0];

/**
 * Eight points and two stones let ruby and sapphire alternate all the way round.
 */
export const samuilCrownModel = (): SolidModel =>
  crownModel({ points: 8, radius: 0.4, band: 0.16, stones: ['ruby', 'sapphire'], point: lilies });

/**
 * The arches clear the cap: they meet at 0.18 + 0.34 * 1.62, about 0.73, while the cap ends near
 * 0.60.
 */
export const tarnovoCrownModel = (): SolidModel =>
  crownModel({
    points: 10,
    radius: 0.4,
    band: 0.18,
    stones: ['emerald', 'ruby', 'sapphire'],
    cap: 'madderDark',
    arches: true,
    point: plates,
  });
