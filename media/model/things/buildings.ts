import type { PaintName } from '../kit/paints';
import {
  by,
  around,
  at,
  ball,
  board,
  box,
  isFine,
  lathe,
  limb,
  paired,
  rod,
  sized,
  spike,
  together,
  turned,
  type Line,
  type Solid,
} from '../kit/solid';
import { cross } from './regalia';

/** A gabled roof with its ridge along X. */
export function gable(paint: PaintName, width: number, depth: number, height: number): Solid {
  const half = depth / 2;
  return turned(
    board(paint, [-half, 0, half, 0, half * 0.94, 0.03, 0, height, -half * 0.94, 0.03], width, {
      bevel: 0.008,
    }),
    0,
    90,
  );
}

const opening = (paint: PaintName, width: number, height: number): Solid => {
  const half = width / 2;
  const arch = [0, 1, 2, 3, 4].flatMap((i) => {
    const angle = (i * Math.PI) / 4;
    return [Math.cos(angle) * half, height - half + Math.sin(angle) * half];
  });
  return board(paint, [-half, 0, half, 0, ...arch], 0.02);
};

/** A dome with a cross, on a cylinder with windows. */
export const dome = (radius: number, drum: number, roof: PaintName = 'roof'): Solid =>
  together(
    lathe('plaster', [radius * 0.9, 0, radius * 0.9, drum, 0, drum], 12),
    around(8, at(opening('ink', radius * 0.28, drum * 0.75), 0, drum * 0.12, radius * 0.875)),
    at(
      lathe(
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
    at(cross(radius * 0.3, 'gold', radius * 0.1), 0, drum + radius * 1.1, 0),
  );

/** The church of a monastery: a nave, an apse, three domes and an arcade in front of the door. */
export function church(): Solid {
  const stripe = (y: number) => at(box('madder', 1.33, 0.028, 0.79), 0, y, 0);
  return together(
    box('plaster', 1.3, 0.62, 0.76),
    ...[0.12, 0.26, 0.4, 0.54].map(stripe),
    at(gable('roof', 1.42, 0.92, 0.2), 0, 0.62, 0),
    at(dome(0.22, 0.22), 0, 0.72, 0),
    paired(at(dome(0.14, 0.16), 0.46, 0.7, 0)),
    // the arcade
    ...[-0.48, -0.24, 0, 0.24, 0.48].map((x) => at(opening('ink', 0.17, 0.3), x, 0.02, 0.53)),
    ...[-0.6, -0.36, -0.12, 0.12, 0.36, 0.6].map((x) => at(rod('stone', 0.026, 0.022, 0.3, 7), x, 0, 0.56)),
    at(box('plaster', 1.3, 0.4, 0.16), 0, 0, 0.45),
    at(turned(box('roof', 1.4, 0.02, 0.3), 24), 0, 0.42, 0.5),
    at(lathe('plaster', [0.2, 0, 0.2, 0.46, 0, 0.46], 10), 0.65, 0, 0),
    at(lathe('roof', [0.24, 0, 0, 0.16], 10), 0.65, 0.46, 0),
    at(box('stone', 1.6, 0.05, 1.15), 0, -0.05, 0.08),
  );
}

/** A free-standing bell tower. */
export const belfry = (height = 1): Solid =>
  together(
    box('plaster', 0.3, height * 0.62, 0.3),
    ...[0, 90, 180, 270].map((angle) =>
      turned(at(opening('ink', 0.15, 0.24), 0, height * 0.35, 0.148), 0, angle),
    ),
    at(box('stone', 0.36, 0.03, 0.36), 0, height * 0.62, 0),
    ...[45, 135, 225, 315].map((angle) =>
      turned(at(rod('plaster', 0.025, 0.025, height * 0.2, 6), 0, height * 0.64, 0.19), 0, angle),
    ),
    at(lathe('goldDark', [0.075, 0, 0.055, 0.05, 0.045, 0.1, 0, 0.12], 12), 0, height * 0.68, 0),
    at(lathe('roof', [0.26, 0, 0.2, 0.08, 0, 0.22], 8), 0, height * 0.84, 0),
    at(cross(0.045, 'gold', 0.016), 0, height * 0.84 + 0.2, 0),
  );

/** A round or square tower with battlements or a roof. */
export function tower(radius: number, height: number, square = false, roof?: PaintName): Solid {
  const corners = square ? 4 : 10;
  const teeth = square ? 12 : 8;
  const wall = (solid: Solid) => (square ? turned(solid, 0, 45) : solid);
  const out = square ? radius * 0.78 : radius;
  return together(
    wall(rod('stone', radius * 1.08, radius, height, corners)),
    wall(at(rod('stoneDark', radius * 1.02, radius * 1.14, 0.05, corners), 0, height - 0.03, 0)),
    ...(square
      ? [-1, 0, 1].flatMap((i) =>
          [0, 90, 180, 270].map((angle) =>
            turned(
              at(box('stone', radius * 0.34, 0.075, 0.05), i * out * 0.88, height + 0.02, out * 0.95),
              0,
              angle,
            ),
          ),
        )
      : [around(teeth, at(box('stone', radius * 0.42, 0.075, 0.05), 0, height + 0.02, out))]),
    ...[0.35, 0.68].flatMap((share, i) =>
      [0, 90, 180, 270].map((angle) =>
        turned(
          at(
            box('ink', 0.022, 0.08, 0.02),
            0,
            height * share,
            (square ? out : radius) * (1.035 - share * 0.05),
          ),
          0,
          angle + (square ? 0 : i * 45),
        ),
      ),
    ),
    roof ? at(lathe(roof, [radius * 1.2, 0, 0, radius * 1.5], corners), 0, height + 0.06, 0) : [],
  );
}

export function wall(length: number, height: number): Solid {
  const count = Math.round(length / 0.11);
  return together(
    box('stone', length, height, 0.1),
    ...Array.from({ length: count }, (_, i) =>
      at(box('stone', 0.06, 0.06, 0.1), -length / 2 + ((i + 0.5) * length) / count, height, 0),
    ),
    ...(isFine() ? [0.3, 0.62] : []).map((share) =>
      at(box('stoneDark', length * 0.98, 0.012, 0.104), 0, height * share, 0),
    ),
  );
}

/** Upright slabs of rock with broken tops: X, Z, radius and height of each. */
export function cliff(paint: PaintName, slabs: Line): Solid {
  return by(4, slabs).flatMap(([x, z, radius, height], i) =>
    at(
      turned(
        lathe(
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

export const fir = (height: number): Solid =>
  together(
    rod('oak', height * 0.05, height * 0.04, height * 0.25, 6),
    ...[0, 1, 2].map((i) =>
      at(
        turned(spike('forest', height * (0.27 - i * 0.06), height * 0.46, 7), 0, i * 25),
        0,
        height * (0.16 + i * 0.24),
        0,
      ),
    ),
  );

export const beech = (height: number): Solid =>
  together(
    limb(
      'oak',
      [0, 0, 0, height * 0.07, 0.01, height * 0.3, 0, height * 0.045, 0, height * 0.6, 0, height * 0.02],
      7,
    ),
    ...by(
      4,
      [
        0, 0.72, 0, 0.27, 0.17, 0.6, 0.06, 0.19, -0.18, 0.62, -0.04, 0.2, 0.02, 0.6, -0.17, 0.18, -0.04, 0.57,
        0.18, 0.17,
      ],
    ).map(([x, y, z, r], i) =>
      at(
        ball(i % 2 ? 'leaf' : 'forest', r * height, r * height * 0.85, r * height, 1),
        x * height,
        y * height,
        z * height,
      ),
    ),
  );

/** A house of the Bulgarian Revival: a stone ground floor and a projecting upper floor. */
export function revivalHouse(walls: PaintName = 'blue'): Solid {
  const window = together(
    box('linen', 0.13, 0.19, 0.02),
    at(box('ink', 0.095, 0.155, 0.024), 0, 0.0175, 0),
    at(box('linen', 0.012, 0.155, 0.028), 0, 0.0175, 0),
  );
  const upper = [-0.36, -0.12, 0.12, 0.36];
  return together(
    box('stone', 0.9, 0.36, 0.62),
    at(box('wood', 1.08, 0.035, 0.82), 0, 0.36, 0),
    at(box(walls, 1.02, 0.4, 0.76), 0, 0.39, 0),
    ...upper.map((x) => at(window, x, 0.5, 0.38)),
    ...[-0.2, 0.2].flatMap((z) =>
      [90, -90].map((angle) => at(turned(window, 0, angle), angle > 0 ? 0.51 : -0.51, 0.5, z)),
    ),
    // curved gable in the middle of the front
    at(
      board(walls, [-0.3, 0, 0.3, 0, 0.22, 0.05, 0.12, 0.14, 0, 0.17, -0.12, 0.14, -0.22, 0.05], 0.1),
      0,
      0.79,
      0.34,
    ),
    at(
      limb(
        'oak',
        [-0.34, 0, 0, 0.018, -0.2, 0.07, 0, 0.018, 0, 0.19, 0, 0.018, 0.2, 0.07, 0, 0.018, 0.34, 0, 0, 0.018],
        5,
      ),
      0,
      0.79,
      0.38,
    ),
    at(
      sized(
        rod('roof', Math.SQRT1_2, 0.14, 0.26, 4).flatMap((piece) => turned([piece], 0, 45)),
        1.24,
        1,
        0.98,
      ),
      0,
      0.8,
      0,
    ),
    at(box('stone', 0.1, 0.24, 0.1), 0.34, 0.9, -0.1),
    at(opening('oak', 0.2, 0.29), 0, 0, 0.315),
    paired(at(turned(box('wood', 0.035, 0.2, 0.035), 38), 0.42, 0.2, 0.3)),
    ...[-0.32, 0.32].map((x) => at(box('ink', 0.1, 0.1, 0.02), x, 0.16, 0.308)),
    ...upper.map((x, i) => at(ball(i % 2 ? 'madder' : 'pearl', 0.035, 0.025, 0.025, 0), x, 0.47, 0.41)),
  );
}

/** Ground for a model to stand on: a low slab with a broken edge. */
export const ground = (paint: PaintName, x: number, z = x, thick = 0.08): Solid =>
  at(sized(lathe(paint, [0, 0, 0.94, 0, 1, thick * 0.4, 0.97, thick, 0, thick], 13), x, 1, z), 0, -thick, 0);
