/*
 * Makes flags with their poles and tips, an open book, a framed icon, a halo and a quill with its
 * inkwell. A flag is first laid out flat in narrow columns, with fringe and emblem joined in, and
 * only then bent, so everything on it follows the same wave. The other models are joined from
 * rigid parts, flat outlines and turned profiles. Flag and book ask for the detail level while
 * they are built and use fewer pieces when it is reduced.
 */
import type { MaterialName } from '../kit/materials';
import {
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
  createSpike,
  joinSolids,
  rotateSolid,
  type NumberList,
  type SolidModel,
} from '../kit/solid';

/** A cloth on a pole at its left edge, waving in the wind. Its stripes run from top to bottom. */
export function flagModel(
  bands: readonly MaterialName[],
  width: number,
  height: number,
  emblem?: SolidModel,
  fringe?: MaterialName,
): SolidModel {
  // Zero at x = 0, so the cloth stays on its pole, and with a swing that grows from 0.02 to 0.07
  // toward the free edge. It depends on x alone, so layers at the same x move together.
  const wave = (x: number) => Math.sin((x / width) * 5.2) * 0.05 * (0.4 + x / width);
  const steps = hasFullDetail() ? 14 : 7;
  // Bending only moves existing corner points, so one wide board would stay straight between its
  // ends. Narrow columns supply points along the width, and neighbors share an x, so no gap opens.
  const strip = (paint: MaterialName, low: number, high: number, thick = 0.014) => {
    const columns = Array.from({ length: steps }, (_, i) => (i * width) / steps);
    return columns.flatMap((x) =>
      moveSolid(
        createBoard(paint, [0, low, width / steps, low, width / steps, high, 0, high], thick),
        x,
        0,
        0,
      ),
    );
  };
  // The first band is the top one: with three bands and a height of 0.6 it covers 0.4 to 0.6. The
  // emblem must already be placed in cloth coordinates.
  const cloth = joinSolids(
    ...bands.map((paint, i) =>
      strip(paint, height * (1 - (i + 1) / bands.length), height * (1 - i / bands.length)),
    ),
    fringe ? strip(fringe, -0.035, 0, 0.008) : [],
    fringe ? strip(fringe, height, height + 0.012, 0.018) : [],
    emblem ?? [],
  );
  // Each geometry is cloned first, because the emblem belongs to the caller and bending it in
  // place would change it there too.
  return cloth.map(({ geometry, paint }) => {
    const bent = geometry.clone();
    const place = bent.getAttribute('position');
    for (let i = 0; i < place.count; i++) place.setZ(i, place.getZ(i) + wave(place.getX(i)));
    return { geometry: bent, paint };
  });
}

/**
 * The tip needs its base at y = 0; the ring covers the joint.
 */
export const flagPoleModel = (height: number, tip: SolidModel): SolidModel =>
  joinSolids(
    createRod('wood', 0.02, 0.017, height, 8),
    moveSolid(tip, 0, height, 0),
    moveSolid(createRing('gold', 0.022, 0.008, 10), 0, height, 0),
  );

export const spearTipModel = (): SolidModel =>
  joinSolids(
    createLatheShape('gold', [0.018, 0, 0.03, 0.03, 0.012, 0.06], 8),
    moveSolid(
      createBoard('gold', [0, 0, 0.045, 0.08, 0, 0.2, -0.045, 0.08], 0.018, { bevel: 0.007 }),
      0,
      0.05,
      0,
    ),
  );

/** Short strokes that look like lines of writing. */
function writing(lines: number, width: number, apart: number): SolidModel {
  return Array.from({ length: lines }, (_, line) => {
    const words = [0.3, 0.22, 0.36, 0.18, 0.3];
    let x = 0;
    return words.flatMap((share, i) => {
      const long = width * share * 0.72 * (1 + 0.3 * Math.sin(line * 3 + i * 5));
      // A word that would pass the margin is dropped without advancing x, so a shorter one after
      // it may still fit.
      if (x + long > width) return [];
      const word = moveSolid(createBox('ink', long, apart * 0.32, 0.004), x + long / 2, -line * apart, 0);
      x += long + width * 0.045;
      return word;
    });
  }).flat();
}

/** An open handwritten book with a red initial on each page. */
export function openBookModel(): SolidModel {
  const lines = hasFullDetail() ? 11 : 6;
  // Each page is built separately instead of mirrored, so that the writing starts at the left on
  // both. The tilt raises the outer edges and leaves the spine lowest.
  const page = (side: 1 | -1) => {
    const middle = side * 0.235;
    return rotateSolid(
      joinSolids(
        moveSolid(createBox('parchment', 0.46, 0.64, 0.07), middle, -0.32, 0),
        moveSolid(createBox('linen', 0.45, 0.62, 0.01), middle, -0.31, 0.038),
        moveSolid(writing(lines, 0.3, 0.47 / lines), middle - (side < 0 ? 0.13 : 0.15), 0.19, 0.044),
        moveSolid(createBox('madder', 0.075, 0.09, 0.006), middle - 0.15, 0.17, 0.046),
        moveSolid(createBox('gold', 0.3, 0.02, 0.006), middle, 0.26, 0.044),
      ),
      0,
      side * -9,
    );
  };
  const ribbon = [
    0.01, 0.32, 0.05, 0.012, 0.03, 0, 0.06, 0.012, 0.02, -0.42, 0.04, 0.012, 0.05, -0.5, 0, 0.012,
  ];
  return rotateSolid(
    joinSolids(
      page(1),
      page(-1),
      withMirroredCopy(
        rotateSolid(moveSolid(createBox('leather', 0.52, 0.72, 0.025), 0.26, -0.36, -0.045), 0, -9),
      ),
      withMirroredCopy(moveSolid(createBall('gold', 0.024, 0.024, 0.014, 0), 0.47, 0.32, -0.02)),
      createTube('madder', ribbon, 4, 0.3),
    ),
    -62,
  );
}

function quill(length: number): SolidModel {
  const right = splitIntoGroups(2, [0, 0, 0.05, 0.1, 0.075, 0.35, 0.06, 0.7, 0, 1]);
  // The first and last points lie on the axis and belong to both halves, so they are left out
  // here. Reversing lets the outline run back down from the tip.
  const left = right.slice(1, -1).reverse();
  const vane = [...right, ...left.map(([x, y]) => [-x * 0.62, y] as const)];
  return joinSolids(
    createBoard(
      'linen',
      vane.flatMap(([x, y]) => [x * length, (0.24 + y * 0.76) * length]),
      0.008,
    ),
    createTube(
      'bone',
      [0, 0, 0, 0.002, 0, 0.05 * length, 0, 0.011, 0, 0.5 * length, 0.004, 0.009, 0, 0.97 * length, 0, 0.003],
      6,
    ),
    moveSolid(createSpike('ink', 0.008, 0.03, 5), 0, -0.002, 0),
    ...(hasFullDetail() ? [0.4, 0.52, 0.66, 0.8] : []).map((y) =>
      moveSolid(
        rotateSolid(createBox('wool', 0.003, 0.07 * length, 0.01), 0, 0, -40),
        0.015 * length,
        y * length,
        0,
      ),
    ),
  );
}

/**
 * The profile climbs the outside, crosses the rim and goes down to an inner floor at 0.1, which
 * leaves a real opening for the quill, placed at 0.11.
 */
const inkPot = (): SolidModel =>
  joinSolids(
    createLatheShape(
      'sapphire',
      [
        0, 0, 0.13, 0, 0.15, 0.03, 0.15, 0.12, 0.09, 0.17, 0.06, 0.18, 0.06, 0.21, 0.045, 0.21, 0.045, 0.1, 0,
        0.1,
      ],
      10,
    ),
    moveSolid(createRing('gold', 0.06, 0.012, 14), 0, 0.21, 0),
    moveSolid(createRing('gold', 0.152, 0.008, 10), 0, 0.1, 0),
  );

/** An icon under a silver cover that leaves face and hands free. */
export function iconModel(saint: SolidModel, width = 0.62, height = 0.8): SolidModel {
  const half = width / 2;
  // Positive values grow the rectangle and negative ones shrink it: -0.06 on the default size
  // gives x from -0.25 to 0.25 and y from 0.06 to 0.74.
  const frame = (out: number): NumberList => {
    const [x, top] = [half + out, height + out];
    return [-x, -out, x, -out, x, top, -x, top];
  };
  // The gold plate is 0.005 larger than the cover's opening on each side, so no oak shows around
  // it. The saint is not scaled or cut, so it has to fit that opening.
  return joinSolids(
    createBoard('oak', frame(0.04), 0.05, { bevel: 0.008 }),
    moveSolid(createBoard('silver', frame(0.02), 0.03, { bevel: 0.006, holes: [frame(-0.06)] }), 0, 0, 0.03),
    moveSolid(createBoard('gold', frame(-0.055), 0.01), 0, 0, 0.022),
    moveSolid(saint, 0, 0.06, 0.03),
    // nails along the edge
    ...[0.04, 0.24, 0.42, 0.6, 0.78, 0.96].flatMap((t) => [
      withMirroredCopy(
        moveSolid(createBall('silver', 0.017, 0.017, 0.012, 0), half - 0.018, t * height, 0.048),
      ),
      ...[0.018, height - 0.018].map((y) =>
        moveSolid(createBall('silver', 0.017, 0.017, 0.012, 0), (t - 0.5) * width, y, 0.048),
      ),
    ]),
  );
}

/**
 * Parts are arranged lying flat and then turned upright, which makes the small spikes point
 * forward.
 */
export const haloModel = (radius: number): SolidModel =>
  joinSolids(
    rotateSolid(createLatheShape('gold', [0, -0.006, radius, -0.006, radius, 0.006, 0, 0.006], 24), 90),
    rotateSolid(createRing('madder', radius, 0.008, 24), 90),
    rotateSolid(
      repeatInCircle(24, moveSolid(createSpike('goldDark', 0.006, 0.02, 4), 0, 0, radius * 0.9)),
      90,
    ),
  );

/** The quill and inkwell of the writer Ivan Vazov. */
export const quillAndInkModel = (): SolidModel =>
  joinSolids(
    inkPot(),
    moveSolid(rotateSolid(quill(0.85), -6, 0, -24), 0, 0.11, 0),
    moveSolid(rotateSolid(createBox('parchment', 0.62, 0.012, 0.46), 0, 14), 0.02, -0.014, 0.06),
    ...[0, 1, 2].map((i) =>
      moveSolid(
        rotateSolid(createBox('ink', 0.3 - i * 0.05, 0.004, 0.012), 0, 14),
        -0.02,
        -0.002,
        0.18 + i * 0.04,
      ),
    ),
  );
