import type { PaintName } from '../kit/paints';
import {
  around,
  at,
  ball,
  board,
  box,
  by,
  lathe,
  limb,
  paired,
  rod,
  sized,
  together,
  turned,
  type Place,
  type Solid,
} from '../kit/solid';

/** A person, 1.8 high, who stands on the ground and looks along Z. */
export interface Figure {
  skin?: PaintName;
  hair?: PaintName | false;
  /** Length of the hair down the back: 0 is short, 1 reaches the waist. */
  locks?: number;
  /** Length of the beard in metres. 0 gives only a moustache. */
  beard?: number | false;
  eyes?: PaintName;
  coat: PaintName;
  /** A robe reaches the feet. A coat ends at the knee, over trousers. */
  cut: 'robe' | 'coat' | 'shirt';
  trousers?: PaintName;
  boots?: PaintName;
  belt?: PaintName;
  trim?: PaintName;
  cloak?: PaintName;
  hat?: Solid;
  /** Positions of the hands. `holds` is in the right one, `holdsLeft` in the left one. */
  right?: Place;
  left?: Place;
  holds?: Solid;
  holdsLeft?: Solid;
  /** Width of the shoulders, from 0.85 (narrow) to 1.15 (broad). */
  broad?: number;
}

const HEAD = 1.6;

function arm(side: 1 | -1, [x, y, z]: Place, sleeve: PaintName, skin: PaintName, broad: number): Solid {
  const shoulder = [side * 0.2 * broad, 1.4, 0] as const;
  const reach = Math.hypot(x - shoulder[0], y - shoulder[1], z);
  // the elbow bends outwards and back, the more so the closer the hand is to the shoulder
  const bend = Math.max(0, 0.56 - reach) * 0.6 + 0.03;
  const elbow = [
    (x + shoulder[0]) / 2 + side * bend,
    (y + shoulder[1]) / 2 - bend * 0.6,
    z / 2 - bend * 0.7,
  ] as const;
  return together(
    limb(sleeve, [...shoulder, 0.082 * broad, ...elbow, 0.066, x, y, z, 0.056], 7),
    at(ball(sleeve, 0.088 * broad, 0.085, 0.085, 1), ...shoulder),
    at(ball(skin, 0.05, 0.055, 0.045, 1), x, y, z),
  );
}

export function head({
  skin = 'skin',
  hair = 'hair',
  locks = 0,
  beard = false,
  eyes = 'ink',
}: Partial<Figure>): Solid {
  const parts: Solid[] = [
    at(ball(skin, 0.115, 0.15, 0.125, 2), 0, HEAD, 0),
    at(rod(skin, 0.062, 0.055, 0.16, 8), 0, HEAD - 0.24, -0.01),
    at(turned(box(skin, 0.042, 0.075, 0.05, 0.35), -14), 0, HEAD - 0.05, 0.118),
    paired(at(ball(eyes, 0.018, 0.017, 0.014, 0), 0.045, HEAD + 0.015, 0.111)),
    paired(at(ball(skin, 0.02, 0.035, 0.02, 0), 0.115, HEAD - 0.005, -0.005)),
  ];
  if (beard === false) parts.push(at(box('madder', 0.036, 0.008, 0.012), 0, HEAD - 0.085, 0.104));
  if (hair) {
    parts.push(paired(at(turned(box(hair, 0.055, 0.014, 0.02), 0, 0, -8), 0.046, HEAD + 0.04, 0.112)));
    parts.push(
      at(
        sized(lathe(hair, [0.118, -0.02, 0.132, 0.04, 0.118, 0.11, 0.07, 0.16, 0, 0.178], 12), 1, 1, 1.08),
        0,
        HEAD,
        -0.018,
      ),
    );
    const fall = 0.1 + locks * 0.6;
    parts.push(
      limb(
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
      paired(
        limb(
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
    if (beard > 0)
      parts.push(
        limb(
          hair,
          [0, HEAD - 0.06, 0.07, 0.08, 0, HEAD - 0.13, 0.095, 0.078, 0, HEAD - 0.13 - beard, 0.1, 0.02],
          8,
          0.62,
        ),
      );
  }
  return together(...parts);
}

/** A band of cloth on the chest. The numbers are height and distance from the middle, from its lower end up. */
const strip = (paint: PaintName, ...front: number[]): Solid =>
  limb(
    paint,
    by(2, front).flatMap(([y, z]) => [0, y, z, 0.034]),
    6,
    0.25,
    2,
  );

function body(figure: Figure): Solid {
  const { coat, cut, trousers = 'ink', boots = 'leather', belt, trim, broad = 1 } = figure;
  const flat = (solid: Solid) => sized(solid, broad, 1, 0.68);
  const chest = [0.19, 1.16, 0.215, 1.3, 0.2, 1.42, 0.1, 1.47, 0, 1.48];
  const parts: Solid[] = [];
  if (cut === 'robe') {
    parts.push(flat(lathe(coat, [0, 0.01, 0.3, 0.01, 0.27, 0.35, 0.2, 0.95, ...chest], 12)));
    parts.push(paired(at(ball(boots, 0.055, 0.035, 0.11, 1), 0.09, 0.035, 0.19)));
    if (trim) {
      parts.push(flat(lathe(trim, [0.302, 0.03, 0.31, 0.03, 0.303, 0.13, 0.29, 0.13], 12)));
      parts.push(strip(trim, 0.1, 0.206, 0.5, 0.176, 0.95, 0.143, 1.16, 0.137, 1.3, 0.152, 1.43, 0.132));
    }
  } else {
    const hem = cut === 'coat' ? 0.62 : 0.8;
    parts.push(flat(lathe(coat, [0, hem, 0.235, hem, 0.19, 1, ...chest], 12)));
    parts.push(paired(limb(trousers, [0.09, 0.95, 0, 0.1, 0.1, 0.55, 0.02, 0.085, 0.105, 0.2, 0, 0.062], 8)));
    parts.push(
      paired(
        together(
          at(rod(boots, 0.07, 0.08, 0.32, 8), 0.105, 0, 0),
          at(ball(boots, 0.062, 0.05, 0.12, 1), 0.105, 0.045, 0.06),
        ),
      ),
    );
    if (trim) {
      parts.push(flat(lathe(trim, [0.238, hem, 0.245, hem, 0.238, hem + 0.05, 0.225, hem + 0.05], 12)));
      parts.push(strip(trim, hem + 0.02, 0.162, 1, 0.138, 1.16, 0.137, 1.3, 0.152, 1.43, 0.132));
    }
  }
  if (belt)
    parts.push(
      flat(lathe(belt, [0.19, 0.95, 0.208, 0.95, 0.206, 1.03, 0.188, 1.03], 12)),
      at(box(belt, 0.07, 0.09, 0.02), 0, 0.945, 0.14),
    );
  return together(...parts);
}

export function person(figure: Figure): Solid {
  const { skin = 'skin', broad = 1, coat, cloak, hat, holds, holdsLeft } = figure;
  const right = figure.right ?? [-0.3 * broad, 0.86, 0.06];
  const left = figure.left ?? [0.3 * broad, 0.86, 0.06];
  const parts = [
    body(figure),
    head(figure),
    arm(-1, right, coat, skin, broad),
    arm(1, left, coat, skin, broad),
  ];
  if (cloak) {
    const hang = limb(
      cloak,
      [0, 1.45, -0.05, 0.14, 0, 1.2, -0.14, 0.27, 0, 0.6, -0.19, 0.31, 0, 0.08, -0.24, 0.36],
      12,
      0.24,
    );
    parts.push(
      sized(hang, broad, 1, 1),
      sized(lathe(cloak, [0.2, 1.36, 0.24, 1.38, 0.16, 1.47, 0.08, 1.49], 12), broad, 1, 0.75),
    );
  }
  if (hat) parts.push(at(hat, 0, HEAD, 0));
  if (holds) parts.push(at(holds, ...right));
  if (holdsLeft) parts.push(at(holdsLeft, ...left));
  return together(...parts);
}

/** Headgear. Y = 0 is between the eyes. */
export const hats = {
  /** The fur cap of shepherds and rebels. */
  kalpak: (paint: PaintName = 'ink') =>
    lathe(paint, [0.135, 0.05, 0.15, 0.1, 0.14, 0.22, 0.11, 0.27, 0, 0.28], 12),
  /** A soldier's cap with a badge in front. */
  cap: (paint: PaintName, badge: PaintName = 'gold') =>
    together(
      lathe(paint, [0.13, 0.07, 0.14, 0.1, 0.125, 0.17, 0.13, 0.2, 0, 0.21], 12),
      at(turned(board('ink', [-0.09, 0, 0.09, 0, 0.06, 0.06, -0.06, 0.06], 0.012), 72), 0, 0.075, 0.11),
      at(ball(badge, 0.026, 0.03, 0.01, 0), 0, 0.13, 0.138),
    ),
  circlet: (paint: PaintName = 'gold') =>
    lathe(paint, [0.128, 0.055, 0.142, 0.055, 0.145, 0.1, 0.13, 0.1, 0.128, 0.055], 14),
  crown: (paint: PaintName = 'gold') =>
    together(
      hats.circlet(paint),
      around(
        7,
        at(board(paint, [-0.045, 0, 0.045, 0, 0.02, 0.05, 0, 0.1, -0.02, 0.05], 0.012), 0, 0.09, 0.136),
      ),
    ),
  wreath: (paint: PaintName = 'leaf') =>
    around(12, (i) => at(turned(ball(paint, 0.018, 0.04, 0.01, 0), 0, 0, i % 2 ? 50 : -50), 0, 0.08, 0.142)),
  kerchief: (paint: PaintName) =>
    together(
      sized(lathe(paint, [0.14, -0.02, 0.145, 0.06, 0.125, 0.13, 0.07, 0.175, 0, 0.185], 12), 1, 1, 1.05),
      limb(paint, [0, 0.02, -0.12, 0.1, 0, -0.2, -0.16, 0.13, 0, -0.4, -0.15, 0.03], 8, 0.35),
    ),
};

/** A rod in a hand, with its length below and above the hand. */
export const staff = (paint: PaintName, below: number, above: number, thick = 0.014): Solid =>
  at(rod(paint, thick, thick, below + above, 7), 0, -below, 0);

/** Head and shoulders in metal on a plinth. Eyes of another material are kept. */
export function bust(figure: Figure, metal: PaintName, plinth: PaintName = 'stone'): Solid {
  const cast = head(figure).map((piece) =>
    piece.paint === figure.eyes ? piece : { ...piece, paint: metal },
  );
  const chest = [0, 1.12, 0.1, 1.12, 0.2, 1.17, 0.27, 1.27, 0.27, 1.36, 0.18, 1.44, 0.09, 1.49, 0, 1.49];
  const cloak = [
    -0.25, 1.38, 0.06, 0.05, -0.08, 1.25, 0.19, 0.055, 0.12, 1.18, 0.17, 0.05, 0.24, 1.22, 0.05, 0.04,
  ];
  return together(
    at(sized(at(cast, 0, -HEAD, 0), 1.25), 0, HEAD + 0.05, 0),
    sized(lathe(metal, chest, 14), 1, 1, 0.66),
    limb(metal, cloak, 7, 0.6),
    lathe(plinth, [0, 0.82, 0.2, 0.82, 0.2, 0.87, 0.13, 0.9, 0.1, 1.06, 0.13, 1.12, 0, 1.12], 16),
  );
}
