/*
 * Builds two lyres from one shared frame of arms, crossbar and strings. The caller supplies the
 * soundbox, the number of strings and the height, and the frame's upper parts are placed relative
 * to that height. The soundbox must be centred on the origin with its front towards Z, since the
 * strings and the bridge have fixed depths there.
 */
import type { MaterialName } from '../kit/materials';
import {
  splitIntoGroups,
  moveSolid,
  createBall,
  createBoard,
  createBox,
  createRing,
  createLatheShape,
  createTube,
  withMirroredCopy,
  createRod,
  scaleSolid,
  joinSolids,
  rotateSolid,
  type SolidModel,
} from '../kit/solid';
import { wreathModel } from './regalia';

/** A lyre with two arms, a crossbar and strings. */
function lyre(paint: MaterialName, strings: number, soundbox: SolidModel, tall = 0.85): SolidModel {
  // A rod starts at its own origin and grows upwards, so after the quarter turn it lies from -0.8
  // to 0, and the shift of 0.4 centres it. The knobs at 0.4 and -0.4 then cap its two ends.
  return joinSolids(
    soundbox,
    withMirroredCopy(
      createTube(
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
    moveSolid(rotateSolid(createRod('woodLight', 0.024, 0.024, 0.8, 9), 0, 0, 90), 0.4, tall - 0.09, 0.01),
    withMirroredCopy(moveSolid(createBall('gold', 0.035, 0.035, 0.035, 0), 0.4, tall - 0.09, 0.01)),
    ...Array.from({ length: strings }, (_, i) => {
      // Spreads the strings evenly around X = 0 within a width of 0.3. With 7 strings the first is
      // at -3 * 0.3 / 7, about -0.129, and the fourth at 0.
      const x = ((i - (strings - 1) / 2) * 0.3) / strings;
      // The strings fan out by a quarter towards the top, so the first of 7 goes from -0.129 to
      // about -0.161. Its leather ring uses the same X and is turned so that the crossbar runs
      // through it.
      return joinSolids(
        createTube('pearl', [x, 0.08, 0.08, 0.004, x * 1.25, tall - 0.08, 0.03, 0.004], 4, 1, 1),
        moveSolid(
          createRing('leather', 0.027, 0.008, 8, 0.01).flatMap((piece) => rotateSolid([piece], 0, 0, 90)),
          x * 1.25,
          tall - 0.09,
          0.01,
        ),
      );
    }),
    moveSolid(createBox('woodLight', 0.22, 0.022, 0.04), 0, 0.06, 0.07),
  );
}

/**
 * The gold spots are on the back at -0.09, and the pale sounding plate is on the front. The plate
 * ends at 0.075, just behind the strings, which start at a depth of 0.08.
 */
const tortoise = (): SolidModel =>
  joinSolids(
    createBall('leather', 0.27, 0.24, 0.11, 3),
    ...splitIntoGroups(2, [0, 0, 0.13, 0.06, -0.13, 0.06, 0.08, -0.12, -0.08, -0.12, 0, 0.15]).map(([x, y]) =>
      moveSolid(createBall('gold', 0.05, 0.05, 0.025, 1), x, y, -0.09),
    ),
    moveSolid(
      rotateSolid(createLatheShape('linen', [0, 0, 0.22, 0, 0.21, 0.02, 0, 0.02], 20), 90),
      0,
      0,
      0.055,
    ),
  );

/** The lyre of Orpheus, made of a tortoise shell and two horns. */
export const orpheusLyreModel = (): SolidModel => lyre('gold', 7, tortoise());

/** The lyre that plays by itself in the tales, on a stone. */
export const singingLyreModel = (): SolidModel =>
  joinSolids(
    lyre(
      'woodLight',
      9,
      joinSolids(
        createBoard('wood', [-0.27, 0.12, -0.2, -0.12, 0, -0.2, 0.2, -0.12, 0.27, 0.12, 0, 0.2], 0.14, {
          bevel: 0.03,
        }),
        moveSolid(rotateSolid(createRing('gold', 0.07, 0.01, 16), 90), 0, 0, 0.075),
        moveSolid(rotateSolid(createLatheShape('ink', [0, 0, 0.065, 0, 0, 0.001], 16), 90), 0, 0, 0.073),
      ),
      1.05,
    ),
    moveSolid(scaleSolid(wreathModel(0.2), 0.9), 0, 0.02, 0.09),
    createLatheShape('stone', [0, -0.42, 0.34, -0.42, 0.34, -0.36, 0.22, -0.3, 0.18, -0.16, 0, -0.16], 9),
  );
