import type { PaintName } from '../kit/paints';
import {
  by,
  around,
  at,
  ball,
  board,
  gem,
  hoop,
  isFine,
  lathe,
  limb,
  paired,
  relief,
  sized,
  together,
  turned,
  type Line,
  type Solid,
} from '../kit/solid';
import { crest } from './beasts';

const bead = (size: number) => ball('gold', size, size, size, 1);

/** A jewel in its setting, facing along Z. */
export const setStone = (paint: PaintName, size: number): Solid =>
  together(
    turned(lathe('goldDark', [size * 1.25, 0, size * 1.25, size * 0.4, size, size * 0.55], 12), 90),
    at(turned(gem(paint, size), 90), 0, 0, size * 0.35),
  );

interface CrownForm {
  points: number;
  /** The outline of one point of a crown, from the band up, for a width of 1. */
  point: Line;
  band: number;
  radius: number;
  stones: readonly PaintName[];
  cap?: PaintName;
  arches?: boolean;
}

/** Bends flat pieces around a head. */
function bendAroundHead(solid: Solid, radius: number): Solid {
  return solid.map(({ geometry, paint }) => {
    const copy = geometry.clone();
    const place = copy.getAttribute('position');
    for (let i = 0; i < place.count; i++) {
      const angle = place.getX(i) / radius;
      const out = radius + place.getZ(i);
      place.setXYZ(i, Math.sin(angle) * out, place.getY(i), Math.cos(angle) * out);
    }
    return { geometry: copy, paint };
  });
}

export function crown({ points, point, band, radius, stones, cap, arches }: CrownForm): Solid {
  const width = (2 * Math.PI * radius) / points;
  const outline = by(2, point).flatMap(([x, y]) => [x * width * 0.98, y]);
  const spike = bendAroundHead(board('gold', outline, 0.03, { bevel: 0.008 }), radius);
  const parts: Solid[] = [
    lathe(
      'gold',
      [radius - 0.02, 0, radius + 0.02, 0, radius + 0.02, band, radius - 0.02, band, radius - 0.02, 0],
      points * 4,
    ),
    hoop('goldDark', radius + 0.015, 0.025, points * 4),
    at(hoop('goldDark', radius + 0.015, 0.02, points * 4), 0, band, 0),
    at(around(points, spike), 0, band, 0),
    around(points, (i) => at(setStone(stones[i % stones.length]!, 0.045), 0, band / 2, radius + 0.02)),
    around(points * 2, () => at(bead(0.014), 0, band / 2, radius + 0.03), 360 / points / 4),
  ];
  const top = Math.max(...by(2, point).map(([, y]) => y));
  parts.push(around(points, at(ball('pearl', 0.03, 0.03, 0.03, 1), 0, band + top + 0.02, radius)));
  if (cap)
    parts.push(
      lathe(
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
    const arch = limb(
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
    parts.push(
      around(4, arch),
      at(cross(0.11), 0, band + top * 1.6 + 0.05, 0),
      at(ball('gold', 0.05), 0, band + top * 1.64, 0),
    );
  }
  return together(...parts);
}

/** A small cross whose arms get wider towards their ends. */
export function cross(size: number, paint: PaintName = 'gold', thick = size * 0.3): Solid {
  const arm = [-0.12, 0.12, -0.24, 1, 0.24, 1, 0.12, 0.12];
  const outline: number[] = [];
  for (let quarter = 0; quarter < 4; quarter++) {
    const [cos, sin] = [Math.cos((-quarter * Math.PI) / 2), Math.sin((-quarter * Math.PI) / 2)];
    for (const [x, y] of by(2, arm)) outline.push((x * cos - y * sin) * size, (x * sin + y * cos) * size);
  }
  return at(board(paint, outline, thick, { bevel: thick * 0.2 }), 0, size, 0);
}

/** A golden disc with wire around its edge and jewels, for medallions and rings. */
export function disc(
  radius: number,
  thick: number,
  field: PaintName,
  emblem: Solid,
  back: Solid = [],
): Solid {
  return together(
    turned(lathe(field, [0, -thick, radius, -thick, radius, thick, 0, thick], 32), 90),
    turned(hoop('gold', radius, thick * 1.5, 32), 90),
    turned(around(isFine() ? 36 : 18, at(ball('gold', thick, thick, thick, 0), 0, thick, radius * 0.88)), 90),
    at(emblem, 0, 0, thick),
    turned(at(back, 0, 0, thick), 0, 180),
  );
}

export function sceptre(): Solid {
  const knot = (y: number, size: number) =>
    at(
      lathe(
        'gold',
        [0.022, -size, size * 1.1, -size * 0.4, size * 1.2, 0, size * 1.1, size * 0.4, 0.022, size],
        12,
      ),
      0,
      y,
      0,
    );
  return together(
    lathe('gold', [0, 0, 0.045, 0.01, 0.055, 0.04, 0.03, 0.08, 0.026, 1.3, 0.034, 1.34, 0, 1.34], 10),
    ...[0.12, 0.45, 0.8, 1.15].map((y) => knot(y, 0.048)),
    ...[0.14, 0.47, 0.82].map((y) =>
      limb(
        'goldDark',
        Array.from({ length: 9 }, (_, i) => {
          const angle = i * 1.3;
          return [Math.cos(angle) * 0.026, y + 0.04 + i * 0.03, Math.sin(angle) * 0.026, 0.007];
        }).flat(),
        4,
      ),
    ),
    at(ball('sapphire', 0.1, 0.1, 0.1, 2), 0, 1.43, 0),
    at(hoop('gold', 0.102, 0.014, 18), 0, 1.43, 0),
    at(turned(hoop('gold', 0.102, 0.014, 18), 90), 0, 1.43, 0),
    at(cross(0.13), 0, 1.51, 0),
    at(setStone('ruby', 0.024), 0, 1.64, 0.02),
  );
}

/** A golden seal ring with a letter and a cross. */
export function sealRing(): Solid {
  const letter = [
    [-0.1, -0.09, -0.07, -0.09, -0.07, 0.09, -0.1, 0.09],
    [-0.07, 0, 0.02, 0.09, 0.06, 0.09, -0.03, 0, 0.06, -0.09, 0.02, -0.09],
  ];
  return turned(
    together(
      turned(hoop('gold', 0.34, 0.045, 40, 0.07), 90),
      paired(limb('gold', [0.3, 0.17, 0, 0.06, 0.2, 0.33, 0, 0.085, 0.08, 0.4, 0, 0.06], 9, 1.3)),
      at(lathe('gold', [0, 0, 0.17, 0, 0.215, 0.05, 0.215, 0.08, 0, 0.08], 8), 0, 0.35, 0),
      at(hoop('goldDark', 0.195, 0.012, 8), 0, 0.435, 0),
      at(
        turned(
          together(
            ...letter.map((stroke) => board('goldDark', stroke, 0.025)),
            at(cross(0.035, 'goldDark', 0.025), -0.05, 0.1, 0),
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

export const gateKey = (): Solid =>
  together(
    ...[0, 120, 240].map((angle) =>
      turned(at(turned(hoop('iron', 0.085, 0.024, 18), 90), 0, 0.1, 0), 0, 0, angle),
    ),
    at(ball('goldDark', 0.05, 0.05, 0.04, 1), 0, 0, 0),
    at(
      turned(
        lathe(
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
    at(
      board(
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
export function committeeSeal(): Solid {
  const emblem = at(sized(crest(), 0.3), 0, -0.18, 0);
  const face = together(
    lathe('goldDark', [0, 0, 0.25, 0, 0.26, 0.03, 0.25, 0.08, 0.12, 0.11, 0, 0.11], 28),
    at(turned(together(relief(emblem, 0.12, 'gold')), 90), 0, 0, 0),
    at(hoop('gold', 0.21, 0.012, 28), 0, 0, 0),
  );
  return turned(
    together(
      face,
      at(
        lathe('wood', [0.06, 0, 0.045, 0.08, 0.055, 0.16, 0.095, 0.3, 0.1, 0.38, 0.07, 0.46, 0, 0.49], 14),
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
export function royalCross(): Solid {
  const end = (paint: PaintName) =>
    together(
      turned(lathe('gold', [0, -0.03, 0.09, -0.03, 0.1, 0, 0.09, 0.03, 0, 0.03], 18), 90),
      at(setStone(paint, 0.04), 0, 0, 0.03),
    );
  return together(
    board(
      'gold',
      [
        -0.05, -0.55, 0.05, -0.55, 0.05, -0.05, 0.36, -0.05, 0.36, 0.05, 0.05, 0.05, 0.05, 0.36, -0.05, 0.36,
        -0.05, 0.05, -0.36, 0.05, -0.36, -0.05, -0.05, -0.05,
      ],
      0.05,
      { bevel: 0.012 },
    ),
    board(
      'madderDark',
      [
        -0.025, -0.5, 0.025, -0.5, 0.025, -0.025, 0.3, -0.025, 0.3, 0.025, 0.025, 0.025, 0.025, 0.3, -0.025,
        0.3, -0.025, 0.025, -0.3, 0.025, -0.3, -0.025, -0.025, -0.025,
      ],
      0.058,
    ),
    paired(at(end('sapphire'), 0.38, 0, 0)),
    at(end('ruby'), 0, 0.4, 0),
    at(end('emerald'), 0, -0.58, 0),
    turned(lathe('goldDark', [0, -0.036, 0.11, -0.036, 0.11, 0.036, 0, 0.036], 18), 90),
    at(setStone('ruby', 0.055), 0, 0, 0.036),
    ...[45, 135, 225, 315].map((angle) =>
      turned(at(ball('pearl', 0.026, 0.026, 0.026, 1), 0, 0.15, 0), 0, 0, angle),
    ),
  );
}

/** Two branches of leaves that meet at the bottom. */
export const wreath = (radius: number, paint: PaintName = 'leaf'): Solid =>
  Array.from({ length: 22 }, (_, i) => {
    const angle = -250 + (i % 11) * 14.5;
    const leaf = at(turned(ball(paint, 0.035, 0.085, 0.014, 1), 0, 0, i % 2 ? 24 : -24), 0, radius, 0);
    return i < 11 ? turned(leaf, 0, 0, angle) : sized(turned(leaf, 0, 0, angle), -1, 1, 1);
  }).flat();

const lilies = [
  -0.5, 0, -0.36, 0.1, -0.2, 0.09, -0.12, 0.17, -0.19, 0.24, 0, 0.36, 0.19, 0.24, 0.12, 0.17, 0.2, 0.09, 0.36,
  0.1, 0.5, 0,
];
const plates = [-0.48, 0, -0.48, 0.2, -0.3, 0.3, 0, 0.34, 0.3, 0.3, 0.48, 0.2, 0.48, 0];

export const crownOfSamuil = (): Solid =>
  crown({ points: 8, radius: 0.4, band: 0.16, stones: ['ruby', 'sapphire'], point: lilies });

export const crownOfTarnovo = (): Solid =>
  crown({
    points: 10,
    radius: 0.4,
    band: 0.18,
    stones: ['emerald', 'ruby', 'sapphire'],
    cap: 'madderDark',
    arches: true,
    point: plates,
  });
