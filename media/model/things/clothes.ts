import type { PaintName } from '../kit/paints';
import {
  around,
  at,
  ball,
  board,
  box,
  lathe,
  limb,
  paired,
  rod,
  sized,
  together,
  turned,
  type Solid,
} from '../kit/solid';
import { ground } from './buildings';
import { hats, person } from './people';
import { cross } from './regalia';
import { rifle } from './weapons';

const stand = (): Solid =>
  together(
    rod('wood', 0.025, 0.025, 1.5, 8),
    at(ball('woodLight', 0.11, 0.145, 0.12, 2), 0, 1.6, 0),
    at(rod('woodLight', 0.06, 0.05, 0.12, 8), 0, 1.4, 0),
    lathe('wood', [0, 0, 0.26, 0, 0.24, 0.04, 0.03, 0.07, 0, 0.07], 14),
  );

/** Clothes without the person who wears them: the parts of the body are made of `ghost` and removed here. */
const removeBody = (solid: Solid): Solid => solid.filter(({ paint }) => paint !== 'ghost');

/** A woman's folk costume. The colours of dress and apron depend on the region. */
export function costume(dress: PaintName = 'ink', apron: PaintName = 'madder'): Solid {
  const stitched = (y: number, wide: number, z: number, paints: readonly PaintName[]) =>
    Array.from({ length: 9 }, (_, i) =>
      at(
        turned(box(paints[i % paints.length]!, wide / 11, wide / 11, 0.012), 0, 0, 45),
        (i - 4) * (wide / 9),
        y,
        z,
      ),
    ).flat();
  return together(
    stand(),
    removeBody(
      person({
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
    sized(
      lathe(dress, [0.285, 0.16, 0.262, 0.38, 0.2, 0.95, 0.2, 1.16, 0.225, 1.3, 0.2, 1.4], 12),
      0.94,
      1,
      0.74,
    ),
    at(turned(board(apron, [-0.15, 0, 0.15, 0, 0.11, 0.66, -0.11, 0.66], 0.014), -5.5), 0, 0.27, 0.222),
    ...[0.36, 0.52, 0.68].map((y, i) => stitched(y, 0.23, 0.232 - i * 0.014, ['gold', 'linen', 'forest'])),
    stitched(0.09, 0.42, 0.2, ['madder', 'ink']),
    paired(at(turned(lathe('silver', [0, 0, 0.05, 0, 0.055, 0.01, 0, 0.025], 12), 90), 0.05, 0.99, 0.155)),
    at(board('linen', [-0.09, 0, 0.09, 0, 0, -0.16], 0.014), 0, 1.42, 0.142),
    ...[-1, 0, 1].flatMap((row) =>
      [-2, -1, 0, 1, 2].map((i) =>
        at(
          turned(lathe('gold', [0, 0, 0.014, 0, 0, 0.006], 8), 90),
          i * 0.026,
          1.27 - row * 0.03 - Math.abs(i) * -0.012,
          0.165,
        ),
      ),
    ),
    at(
      together(
        hats.kerchief('madder'),
        around(12, at(turned(lathe('gold', [0, 0, 0.016, 0, 0, 0.006], 8), 90), 0, 0.055, 0.148)),
        at(ball('madder', 0.03, 0.03, 0.03, 0), 0.11, 0.05, 0.1),
        at(ball('leaf', 0.03, 0.02, 0.03, 0), 0.12, 0.09, 0.08),
      ),
      0,
      1.6,
      0,
    ),
  );
}

export const uniform = (): Solid =>
  together(
    stand(),
    removeBody(
      person({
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
    paired(at(box('madder', 0.13, 0.02, 0.1), 0.16, 1.45, 0)),
    ...[1.08, 1.17, 1.26, 1.35].map((y) => at(ball('gold', 0.015, 0.015, 0.01, 0), 0.05, y, 0.152)),
    limb('leather', [-0.19, 1.44, 0.05, 0.022, 0, 1.2, 0.165, 0.022, 0.2, 0.94, 0.1, 0.022], 4, 0.35),
    at(together(hats.cap('ink'), at(cross(0.03, 'gold', 0.012), 0, 0.1, 0.15)), 0, 1.6, 0),
    at(rifle(), -0.5, 0.6, 0.05),
    ground('wood', 0.68, 0.4),
    at(turned(box('leather', 0.12, 0.13, 0.06), 0, 0, 0), 0.2, 0.86, 0.12),
  );
