/*
 * Builds clothed figures, hats, held rods and metal busts from one set of options. personModel
 * joins a body, a head and two arms, then hangs the cloak, hat and held things on fixed points of
 * that figure. The parts fit because they share absolute heights, such as 1.6 for the middle of
 * the head and 1.4 for the shoulders, so a change to one outline can open gaps in another. Hats
 * and held things are modelled around their own origin and moved into place last. bustModel reuses
 * only the head.
 */
import type { MaterialName } from '../kit/materials';
import {
  repeatInCircle,
  moveSolid,
  createBall,
  createBoard,
  createBox,
  splitIntoGroups,
  createLatheShape,
  createTube,
  withMirroredCopy,
  createRod,
  scaleSolid,
  joinSolids,
  rotateSolid,
  type Point3D,
  type SolidModel,
} from '../kit/solid';

/** A person, 1.8 high, who stands on the ground and looks along Z. */
export interface PersonOptions {
  skin?: MaterialName;
  /**
   * With false the brows, the hair and also the beard and moustache are left out, since they share
   * this paint.
   */
  hair?: MaterialName | false;
  /** Length of the hair down the back: 0 is short, 1 reaches the waist. */
  locks?: number;
  /** Length of the beard in metres. 0 gives only a moustache. */
  beard?: number | false;
  /**
   * bustModel also compares this paint with each piece of the head to find the eyes that must not
   * turn to metal.
   */
  eyes?: MaterialName;
  coat: MaterialName;
  /** A robe reaches the feet. A coat ends at the knee, over trousers. */
  cut: 'robe' | 'coat' | 'shirt';
  /**
   * Used only under a coat or a shirt, and ink if not given; a robe ignores it.
   */
  trousers?: MaterialName;
  boots?: MaterialName;
  belt?: MaterialName;
  trim?: MaterialName;
  cloak?: MaterialName;
  hat?: SolidModel;
  /** Positions of the hands. `holds` is in the right one, `holdsLeft` in the left one. */
  right?: Point3D;
  left?: Point3D;
  /**
   * Modelled around its own origin, which lands on the middle of the hand. It is moved but not
   * turned, so tilt it beforehand if needed.
   */
  holds?: SolidModel;
  holdsLeft?: SolidModel;
  /** Width of the shoulders, from 0.85 (narrow) to 1.15 (broad). */
  broad?: number;
}

/**
 * Height of the middle of the head. Face parts are placed relative to it, and hats use it as their
 * zero.
 */
const HEAD = 1.6;

/**
 * A sleeve from shoulder to hand with a bent elbow. The side is -1 for the right arm and 1 for the
 * left, because a figure that looks along Z has its left at positive X.
 */
function arm(
  side: 1 | -1,
  [x, y, z]: Point3D,
  sleeve: MaterialName,
  skin: MaterialName,
  broad: number,
): SolidModel {
  const shoulder = [side * 0.2 * broad, 1.4, 0] as const;
  const reach = Math.hypot(x - shoulder[0], y - shoulder[1], z);
  // the elbow bends outwards and back, the more so the closer the hand is to the shoulder
  const bend = Math.max(0, 0.56 - reach) * 0.6 + 0.03;
  // Starts at the midpoint and pushes it out, down and back. For a left hand at (0.3, 0.86, 0.06)
  // the reach is about 0.55 and the bend 0.035, so the arm hangs almost straight; a hand on the
  // chest with a reach of 0.26 bends it by about 0.21.
  const elbow = [
    (x + shoulder[0]) / 2 + side * bend,
    (y + shoulder[1]) / 2 - bend * 0.6,
    z / 2 - bend * 0.7,
  ] as const;
  // The ball at the shoulder is a little thicker than the tube, so it rounds off the tube's upper
  // end.
  return joinSolids(
    createTube(sleeve, [...shoulder, 0.082 * broad, ...elbow, 0.066, x, y, z, 0.056], 7),
    moveSolid(createBall(sleeve, 0.088 * broad, 0.085, 0.085, 1), ...shoulder),
    moveSolid(createBall(skin, 0.05, 0.055, 0.045, 1), x, y, z),
  );
}

export function headModel({
  skin = 'skin',
  hair = 'hair',
  locks = 0,
  beard = false,
  eyes = 'ink',
}: Partial<PersonOptions>): SolidModel {
  // The neck runs from 1.36 to 1.52, so it ends inside the skull above and the shoulders below and
  // leaves no gap.
  const parts: SolidModel[] = [
    moveSolid(createBall(skin, 0.115, 0.15, 0.125, 2), 0, HEAD, 0),
    moveSolid(createRod(skin, 0.062, 0.055, 0.16, 8), 0, HEAD - 0.24, -0.01),
    moveSolid(rotateSolid(createBox(skin, 0.042, 0.075, 0.05, 0.35), -14), 0, HEAD - 0.05, 0.118),
    withMirroredCopy(moveSolid(createBall(eyes, 0.018, 0.017, 0.014, 0), 0.045, HEAD + 0.015, 0.111)),
    withMirroredCopy(moveSolid(createBall(skin, 0.02, 0.035, 0.02, 0), 0.115, HEAD - 0.005, -0.005)),
  ];
  // Tests for false and not for a falsy value, because 0 means a moustache, which takes the place
  // of the mouth.
  if (beard === false)
    parts.push(moveSolid(createBox('madder', 0.036, 0.008, 0.012), 0, HEAD - 0.085, 0.104));
  if (hair) {
    parts.push(
      withMirroredCopy(
        moveSolid(rotateSolid(createBox(hair, 0.055, 0.014, 0.02), 0, 0, -8), 0.046, HEAD + 0.04, 0.112),
      ),
    );
    // The cap is deeper than it is wide and sits 0.018 further back. At its widest it reaches
    // about 0.161 behind the head but only 0.125 in front, level with the skull, so the face stays
    // free.
    parts.push(
      moveSolid(
        scaleSolid(
          createLatheShape(hair, [0.118, -0.02, 0.132, 0.04, 0.118, 0.11, 0.07, 0.16, 0, 0.178], 12),
          1,
          1,
          1.08,
        ),
        0,
        HEAD,
        -0.018,
      ),
    );
    // Locks of 0 end 0.1 below the middle of the head, at 1.5. Locks of 1 give 0.7 and end at 0.9,
    // just under the belt.
    const fall = 0.1 + locks * 0.6;
    parts.push(
      createTube(
        hair,
        [
          0,
          HEAD + 0.08,
          -0.09,
          0.09,
          0,
          HEAD - fall * 0.5,
          -0.12,
          0.115 + locks * 0.03,
          0,
          HEAD - fall,
          -0.13,
          0.07,
        ],
        9,
        0.5,
      ),
    );
  }
  if (beard !== false && hair) {
    parts.push(
      withMirroredCopy(
        createTube(
          hair,
          [
            0.005,
            HEAD - 0.072,
            0.125,
            0.017,
            0.05,
            HEAD - 0.085,
            0.112,
            0.014,
            0.085,
            HEAD - 0.07,
            0.09,
            0.004,
          ],
          5,
        ),
      ),
    );
    // The tip hangs the given length below the chin at 1.47: a beard of 0.24 ends at 1.23.
    if (beard > 0)
      parts.push(
        createTube(
          hair,
          [0, HEAD - 0.06, 0.07, 0.08, 0, HEAD - 0.13, 0.095, 0.078, 0, HEAD - 0.13 - beard, 0.1, 0.02],
          8,
          0.62,
        ),
      );
  }
  return joinSolids(...parts);
}

/** A band of cloth on the chest. The numbers are height and distance from the middle, from its lower end up. */
const strip = (paint: MaterialName, ...front: number[]): SolidModel =>
  createTube(
    paint,
    splitIntoGroups(2, front).flatMap(([y, z]) => [0, y, z, 0.034]),
    6,
    0.25,
    2,
  );

/**
 * Turns round lathe outlines into a torso with legs, boots, trim and belt. Trim and belt are
 * separate shells slightly larger than the cloth, so their radii must follow any change to the
 * outlines.
 */
function body(figure: PersonOptions): SolidModel {
  const { coat, cut, trousers = 'ink', boots = 'leather', belt, trim, broad = 1 } = figure;
  // Lathe shapes are round, so the depth is cut to 0.68 of the width. Only the width follows
  // broad.
  const flat = (solid: SolidModel) => scaleSolid(solid, broad, 1, 0.68);
  // The upper outline that both cuts share, as pairs of radius and height. It continues upwards
  // from the lower part and closes at radius 0.
  const chest = [0.19, 1.16, 0.215, 1.3, 0.2, 1.42, 0.1, 1.47, 0, 1.48];
  const parts: SolidModel[] = [];
  if (cut === 'robe') {
    parts.push(flat(createLatheShape(coat, [0, 0.01, 0.3, 0.01, 0.27, 0.35, 0.2, 0.95, ...chest], 12)));
    // The toes reach to 0.3 in front, while the hem is only 0.3 * 0.68 = 0.204 deep, so they show
    // under the robe.
    parts.push(withMirroredCopy(moveSolid(createBall(boots, 0.055, 0.035, 0.11, 1), 0.09, 0.035, 0.19)));
    if (trim) {
      parts.push(flat(createLatheShape(trim, [0.302, 0.03, 0.31, 0.03, 0.303, 0.13, 0.29, 0.13], 12)));
      // Each distance is the front of the robe plus about 0.007: at 0.95 the robe is 0.2 * 0.68 =
      // 0.136 deep and the strip lies at 0.143.
      parts.push(strip(trim, 0.1, 0.206, 0.5, 0.176, 0.95, 0.143, 1.16, 0.137, 1.3, 0.152, 1.43, 0.132));
    }
  } else {
    const hem = cut === 'coat' ? 0.62 : 0.8;
    parts.push(flat(createLatheShape(coat, [0, hem, 0.235, hem, 0.19, 1, ...chest], 12)));
    // The legs start inside the coat at 0.95 and end at 0.2, inside boots that are 0.32 high, so
    // both joins are hidden.
    parts.push(
      withMirroredCopy(
        createTube(trousers, [0.09, 0.95, 0, 0.1, 0.1, 0.55, 0.02, 0.085, 0.105, 0.2, 0, 0.062], 8),
      ),
    );
    parts.push(
      withMirroredCopy(
        joinSolids(
          moveSolid(createRod(boots, 0.07, 0.08, 0.32, 8), 0.105, 0, 0),
          moveSolid(createBall(boots, 0.062, 0.05, 0.12, 1), 0.105, 0.045, 0.06),
        ),
      ),
    );
    if (trim) {
      parts.push(
        flat(createLatheShape(trim, [0.238, hem, 0.245, hem, 0.238, hem + 0.05, 0.225, hem + 0.05], 12)),
      );
      parts.push(strip(trim, hem + 0.02, 0.162, 1, 0.138, 1.16, 0.137, 1.3, 0.152, 1.43, 0.132));
    }
  }
  if (belt)
    parts.push(
      flat(createLatheShape(belt, [0.19, 0.95, 0.208, 0.95, 0.206, 1.03, 0.188, 1.03], 12)),
      moveSolid(createBox(belt, 0.07, 0.09, 0.02), 0, 0.945, 0.14),
    );
  return joinSolids(...parts);
}

/**
 * Joins the whole figure. Defaults for broad and skin are repeated in body and headModel, which
 * receive the raw options, so the values must agree.
 */
export function personModel(figure: PersonOptions): SolidModel {
  const { skin = 'skin', broad = 1, coat, cloak, hat, holds, holdsLeft } = figure;
  // The resting hands move with the shoulders through broad; hands given by the caller are taken
  // as they are.
  const right = figure.right ?? [-0.3 * broad, 0.86, 0.06];
  const left = figure.left ?? [0.3 * broad, 0.86, 0.06];
  const parts = [
    body(figure),
    headModel(figure),
    arm(-1, right, coat, skin, broad),
    arm(1, left, coat, skin, broad),
  ];
  if (cloak) {
    const hang = createTube(
      cloak,
      [0, 1.45, -0.05, 0.14, 0, 1.2, -0.14, 0.27, 0, 0.6, -0.19, 0.31, 0, 0.08, -0.24, 0.36],
      12,
      0.24,
    );
    // The collar is flattened to 0.75, less than the body's 0.68, so it lies outside the coat.
    parts.push(
      scaleSolid(hang, broad, 1, 1),
      scaleSolid(
        createLatheShape(cloak, [0.2, 1.36, 0.24, 1.38, 0.16, 1.47, 0.08, 1.49], 12),
        broad,
        1,
        0.75,
      ),
    );
  }
  if (hat) parts.push(moveSolid(hat, 0, HEAD, 0));
  if (holds) parts.push(moveSolid(holds, ...right));
  if (holdsLeft) parts.push(moveSolid(holdsLeft, ...left));
  return joinSolids(...parts);
}

/** Headgear. Y = 0 is between the eyes. */
export const hatModels = {
  /** The fur cap of shepherds and rebels. */
  kalpak: (paint: MaterialName = 'ink') =>
    createLatheShape(paint, [0.135, 0.05, 0.15, 0.1, 0.14, 0.22, 0.11, 0.27, 0, 0.28], 12),
  /** A soldier's cap with a badge in front. */
  cap: (paint: MaterialName, badge: MaterialName = 'gold') =>
    joinSolids(
      createLatheShape(paint, [0.13, 0.07, 0.14, 0.1, 0.125, 0.17, 0.13, 0.2, 0, 0.21], 12),
      moveSolid(
        rotateSolid(createBoard('ink', [-0.09, 0, 0.09, 0, 0.06, 0.06, -0.06, 0.06], 0.012), 72),
        0,
        0.075,
        0.11,
      ),
      moveSolid(createBall(badge, 0.026, 0.03, 0.01, 0), 0, 0.13, 0.138),
    ),
  // The outline returns to its first point, which makes a hollow band with an inner wall.
  circlet: (paint: MaterialName = 'gold') =>
    createLatheShape(paint, [0.128, 0.055, 0.142, 0.055, 0.145, 0.1, 0.13, 0.1, 0.128, 0.055], 14),
  // The seven points start at 0.09, just under the circlet's upper edge at 0.1, so they grow out
  // of it.
  crown: (paint: MaterialName = 'gold') =>
    joinSolids(
      hatModels.circlet(paint),
      repeatInCircle(
        7,
        moveSolid(
          createBoard(paint, [-0.045, 0, 0.045, 0, 0.02, 0.05, 0, 0.1, -0.02, 0.05], 0.012),
          0,
          0.09,
          0.136,
        ),
      ),
    ),
  // Twelve is even, so the left and right tilts alternate around the whole circle without a break.
  wreath: (paint: MaterialName = 'leaf') =>
    repeatInCircle(12, (i) =>
      moveSolid(rotateSolid(createBall(paint, 0.018, 0.04, 0.01, 0), 0, 0, i % 2 ? 50 : -50), 0, 0.08, 0.142),
    ),
  kerchief: (paint: MaterialName) =>
    joinSolids(
      scaleSolid(
        createLatheShape(paint, [0.14, -0.02, 0.145, 0.06, 0.125, 0.13, 0.07, 0.175, 0, 0.185], 12),
        1,
        1,
        1.05,
      ),
      createTube(paint, [0, 0.02, -0.12, 0.1, 0, -0.2, -0.16, 0.13, 0, -0.4, -0.15, 0.03], 8, 0.35),
    ),
};

/** A rod in a hand, with its length below and above the hand. */
export const heldRodModel = (paint: MaterialName, below: number, above: number, thick = 0.014): SolidModel =>
  moveSolid(createRod(paint, thick, thick, below + above, 7), 0, -below, 0);

/** Head and shoulders in metal on a plinth. Eyes of another material are kept. */
export function bustModel(
  figure: PersonOptions,
  metal: MaterialName,
  plinth: MaterialName = 'stone',
): SolidModel {
  // Copies each piece with the new paint instead of changing it. If no eye paint is given, nothing
  // matches and the eyes turn to metal too.
  const cast = headModel(figure).map((piece) =>
    piece.paint === figure.eyes ? piece : { ...piece, paint: metal },
  );
  const chest = [0, 1.12, 0.1, 1.12, 0.2, 1.17, 0.27, 1.27, 0.27, 1.36, 0.18, 1.44, 0.09, 1.49, 0, 1.49];
  const cloak = [
    -0.25, 1.38, 0.06, 0.05, -0.08, 1.25, 0.19, 0.055, 0.12, 1.18, 0.17, 0.05, 0.24, 1.22, 0.05, 0.04,
  ];
  // The head is brought down to the origin before it is enlarged; otherwise 1.25 would also lift
  // its middle from 1.6 to 2. The plinth ends at 1.12, where the chest begins.
  return joinSolids(
    moveSolid(scaleSolid(moveSolid(cast, 0, -HEAD, 0), 1.25), 0, HEAD + 0.05, 0),
    scaleSolid(createLatheShape(metal, chest, 14), 1, 1, 0.66),
    createTube(metal, cloak, 7, 0.6),
    createLatheShape(plinth, [0, 0.82, 0.2, 0.82, 0.2, 0.87, 0.13, 0.9, 0.1, 1.06, 0.13, 1.12, 0, 1.12], 16),
  );
}
