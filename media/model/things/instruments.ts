import type { PaintName } from '../kit/paints';
import {
  by,
  at,
  ball,
  board,
  box,
  hoop,
  lathe,
  limb,
  paired,
  rod,
  sized,
  together,
  turned,
  type Solid,
} from '../kit/solid';
import { wreath } from './regalia';

/** A lyre with two arms, a crossbar and strings. */
function lyre(paint: PaintName, strings: number, soundbox: Solid, tall = 0.85): Solid {
  return together(
    soundbox,
    paired(
      limb(
        paint,
        [
          0.16,
          0.14,
          0,
          0.045,
          0.34,
          0.32,
          0,
          0.042,
          0.27,
          0.62,
          0,
          0.034,
          0.35,
          tall,
          0,
          0.026,
          0.44,
          tall + 0.08,
          0,
          0.006,
        ],
        9,
      ),
    ),
    at(turned(rod('woodLight', 0.024, 0.024, 0.8, 9), 0, 0, 90), 0.4, tall - 0.09, 0.01),
    paired(at(ball('gold', 0.035, 0.035, 0.035, 0), 0.4, tall - 0.09, 0.01)),
    ...Array.from({ length: strings }, (_, i) => {
      const x = ((i - (strings - 1) / 2) * 0.3) / strings;
      return together(
        limb('pearl', [x, 0.08, 0.08, 0.004, x * 1.25, tall - 0.08, 0.03, 0.004], 4, 1, 1),
        at(
          hoop('leather', 0.027, 0.008, 8, 0.01).flatMap((piece) => turned([piece], 0, 0, 90)),
          x * 1.25,
          tall - 0.09,
          0.01,
        ),
      );
    }),
    at(box('woodLight', 0.22, 0.022, 0.04), 0, 0.06, 0.07),
  );
}

const tortoise = (): Solid =>
  together(
    ball('leather', 0.27, 0.24, 0.11, 3),
    ...by(2, [0, 0, 0.13, 0.06, -0.13, 0.06, 0.08, -0.12, -0.08, -0.12, 0, 0.15]).map(([x, y]) =>
      at(ball('gold', 0.05, 0.05, 0.025, 1), x, y, -0.09),
    ),
    at(turned(lathe('linen', [0, 0, 0.22, 0, 0.21, 0.02, 0, 0.02], 20), 90), 0, 0, 0.055),
  );

/** The lyre of Orpheus, made of a tortoise shell and two horns. */
export const lyreOfOrpheus = (): Solid => lyre('gold', 7, tortoise());

/** The lyre that plays by itself in the tales, on a stone. */
export const singingLyre = (): Solid =>
  together(
    lyre(
      'woodLight',
      9,
      together(
        board('wood', [-0.27, 0.12, -0.2, -0.12, 0, -0.2, 0.2, -0.12, 0.27, 0.12, 0, 0.2], 0.14, {
          bevel: 0.03,
        }),
        at(turned(hoop('gold', 0.07, 0.01, 16), 90), 0, 0, 0.075),
        at(turned(lathe('ink', [0, 0, 0.065, 0, 0, 0.001], 16), 90), 0, 0, 0.073),
      ),
      1.05,
    ),
    at(sized(wreath(0.2), 0.9), 0, 0.02, 0.09),
    lathe('stone', [0, -0.42, 0.34, -0.42, 0.34, -0.36, 0.22, -0.3, 0.18, -0.16, 0, -0.16], 9),
  );
