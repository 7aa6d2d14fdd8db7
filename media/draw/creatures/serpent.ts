/*
 * Draws the body, head and wing of a serpent or dragon as SVG strings, which the beasts put
 * together. drawSerpentBody turns a few points into a fine line with smoothCurve, gives each step
 * a normal and a half width, and derives skin, belly, spikes, plates and scales from these frames.
 * Head and wing consist of mostly fixed paths around their own origin, so the caller scales,
 * mirrors and moves them. Only the head takes random numbers, for its light strands.
 */
import {
  placeDrawing,
  drawCircle,
  circlePath,
  fillPath,
  taperedStroke,
  formatSvgNumber,
  paletteColors,
  polygonPath,
  createArray,
  type Point,
  type Random,
} from '../kit';
import { drawOutlinedShape, drawStrands } from '../people/strands';

const { ink } = paletteColors;

export interface SerpentColors {
  skin: string;
  /** The color of the side in shade. */
  shade: string;
  light: string;
  belly: string;
  bellyShade: string;
  crest: string;
  eye: string;
}

/** Returns a smooth curve through all points, in small steps. */
function smoothCurve(points: readonly Point[], steps = 14): Point[] {
  // Repeats the end points beyond the ends, so that the first and last stretch also have four
  // points to work with.
  const at = (i: number) => points[Math.max(0, Math.min(points.length - 1, i))]!;
  const path: Point[] = [];
  for (let i = 0; i < points.length - 1; i++)
    for (let k = 0; k < steps; k++) {
      const t = k / steps;
      const mix = (axis: 0 | 1) => {
        const [a, b, c, d] = [at(i - 1)[axis], at(i)[axis], at(i + 1)[axis], at(i + 2)[axis]];
        // A Catmull-Rom spline from b to c, with a and d steering the slope. t = 0 gives b and t =
        // 1 would give c, so the curve passes through the given points.
        return (
          0.5 *
          (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t)
        );
      };
      path.push([mix(0), mix(1)]);
    }
  // k stops before t = 1, so the last point has to be added. Seven points give 6 * 14 + 1 = 85.
  return [...path, at(points.length - 1)];
}

/** Draws a snake's body along a line, with belly plates on one side and spikes on the other. */
export function drawSerpentBody(
  points: readonly Point[],
  [from, to]: readonly [number, number],
  hide: SerpentColors,
  { belly = 1, spikes = 1 }: { belly?: 1 | -1; spikes?: number } = {},
): string {
  const line = smoothCurve(points);
  const last = line.length - 1;
  // The normal is the direction between both neighbours, turned by a quarter. For a body that runs
  // up the picture it points right, which is why belly -1 lays the belly on the left. Where the
  // neighbours coincide, a length of 1 avoids a division by zero. The half width changes evenly:
  // [180, 92] gives 90 at the start and 46 at the end. The body needs two points or more, as last
  // is a divisor.
  const frames = line.map((point, i) => {
    const [ax, ay] = line[Math.max(0, i - 1)]!;
    const [bx, by] = line[Math.min(last, i + 1)]!;
    const length = Math.hypot(bx - ax, by - ay) || 1;
    const half = (from + ((to - from) * i) / last) / 2;
    return { point, nx: -(by - ay) / length, ny: (bx - ax) / length, half };
  });
  // share counts across the body: 0 is the centre line, 1 and -1 are the edges, and larger values
  // lie outside.
  const side = (i: number, share: number): Point => {
    const { point, nx, ny, half } = frames[i]!;
    return [point[0] + nx * half * share, point[1] + ny * half * share];
  };
  const row = (share: number) => frames.map((_, i) => side(i, share));
  // Runs along one share and back along the other; without reverse the outline would cross itself.
  const band = (a: number, b: number) => polygonPath([...row(a), ...row(b).reverse()]);
  // A spike starts and ends at 0.9 of the half width, so that the skin, painted later, covers its
  // base.
  const spines = createArray(Math.floor(last / 5), (k) => {
    const i = k * 5 + 2;
    const { nx, ny, half } = frames[i]!;
    const [x, y] = side(i, -belly * 0.9);
    // Dividing by half makes the tip stand about 26 * spikes beyond the edge, however wide the
    // body is.
    const [tx, ty] = side(Math.min(last, i + 3), -belly * (1 + (26 * spikes) / half));
    const [ex, ey] = side(Math.min(last, i + 5), -belly * 0.9);
    return `M${formatSvgNumber(x + nx * 0)} ${formatSvgNumber(y + ny * 0)}L${formatSvgNumber(tx)} ${formatSvgNumber(ty)}L${formatSvgNumber(ex)} ${formatSvgNumber(ey)}Z`;
  }).join('');
  const plates = createArray(Math.floor(last / 3), (k) => {
    const a = side(k * 3, belly * 0.38);
    const b = side(k * 3, belly);
    return taperedStroke(
      a[0],
      a[1],
      Math.atan2(b[1] - a[1], b[0] - a[0]),
      Math.hypot(b[0] - a[0], b[1] - a[1]),
      3,
    );
  }).join('');
  const scales = createArray(Math.floor(last / 2), (k) => {
    const i = k * 2;
    // Shares up to 0.2 keep the rows off the belly, which begins at 0.38. Every other row sits one
    // step further along and leans 0.5 radians to the other side of the body's direction.
    return [-0.6, -0.3, 0, 0.2]
      .map((share, row) => {
        const [x, y] = side(Math.min(last, i + (row % 2)), belly * share);
        const { nx, ny } = frames[i]!;
        return taperedStroke(x, y, Math.atan2(-nx, ny) + 0.5 * (row % 2 ? 1 : -1), 13, 3);
      })
      .join('');
  }).join('');
  return (
    (spikes ? drawOutlinedShape(spines, hide.crest, ink, 5) : '') +
    drawOutlinedShape(polygonPath([...row(1), ...row(-1).reverse()]), hide.skin, ink, 7) +
    fillPath(band(-belly * 0.98, -belly * 0.55), hide.shade) +
    fillPath(band(belly * 0.38, belly * 0.97), hide.belly) +
    fillPath(plates, hide.bellyShade) +
    fillPath(scales, hide.light)
  );
}

export interface DragonHeadLook {
  /**
   * Left out, this gives the same horns as 'stag'; only 'none' leaves the head without.
   */
  horns?: 'stag' | 'ram' | 'none';
  ears?: boolean;
  beard?: boolean;
  fins?: boolean;
  flame?: boolean;
  lashes?: boolean;
}

/** Draws a dragon's head from the side, looking left with its mouth open. It sits on the end of a neck. */
export function drawDragonHead(hide: SerpentColors, look: DragonHeadLook, random: Random): string {
  const { skin, shade, light, crest, eye, belly } = hide;
  const horn = (x: number, y: number, turn: number, scale: number) =>
    placeDrawing(
      x,
      y,
      scale,
      look.horns === 'ram'
        ? drawOutlinedShape(
            'M-14 0Q-4 -62 52 -66Q104 -58 96 -10Q84 24 52 10Q66 -2 62 -18Q50 -34 30 -22Q14 -10 12 6Z',
            '#E3D0A0',
            ink,
            5,
          ) +
            fillPath(
              createArray(5, (i) =>
                taperedStroke(6 + i * 18, -14 - Math.sin((i / 4) * 3) * 36, -1.2 + i * 0.4, 24, 3),
              ).join(''),
              '#8A6A4A',
            )
        : drawOutlinedShape('M-14 4Q10 -60 78 -96Q54 -50 24 8Z', '#E3D0A0', ink, 5) +
            fillPath(
              createArray(4, (i) => taperedStroke(-2 + i * 14, -10 - i * 19, 0.5, 26 - i * 4, 3)).join(''),
              '#8A6A4A',
            ),
      turn,
    );
  // One horn, the ears and the fins come first, so that the skull hides their roots. The lower jaw
  // and the mouth follow, then the second horn, and the upper half closes over them. The upper
  // teeth have to wait for the skull, which would cover their roots and leave only the points.
  return (
    (look.flame
      ? drawOutlinedShape(
          'M-196 26Q-250 -10 -300 8Q-280 20 -296 36Q-330 40 -346 64Q-316 60 -304 74Q-320 90 -316 110Q-286 92 -262 88Q-220 76 -190 46Z',
          '#E0702C',
          ink,
          5,
        ) + fillPath('M-196 30Q-240 18 -276 32Q-262 44 -282 62Q-250 66 -232 60Q-210 54 -192 42Z', '#F8D068')
      : '') +
    (look.horns === 'none' ? '' : horn(26, -66, -4, 0.95)) +
    (look.ears
      ? drawOutlinedShape('M30 -50Q70 -96 116 -84Q96 -66 104 -46Q74 -34 44 -30Z', skin, ink, 5)
      : '') +
    (look.fins
      ? drawOutlinedShape('M36 -56L96 -112L92 -72L134 -70L106 -38L134 -6L88 -6L84 30L40 4Z', crest, ink, 5) +
        fillPath(
          taperedStroke(48, -46, -0.7, 60, 4) +
            taperedStroke(52, -32, -0.25, 70, 4) +
            taperedStroke(52, -16, 0.2, 66, 4) +
            taperedStroke(48, 0, 0.7, 40, 4),
          light,
        )
      : '') +
    // the lower jaw, the throat, the tongue
    drawOutlinedShape(
      'M30 10Q-40 34 -92 40Q-130 50 -148 44Q-156 66 -120 78Q-50 98 16 80Q60 66 64 20Z',
      skin,
      ink,
      6,
    ) +
    fillPath('M-136 56Q-60 74 10 62Q50 52 60 26L64 20Q60 66 16 80Q-50 98 -120 78Q-142 70 -136 56Z', belly) +
    fillPath('M36 8Q-40 8 -146 4L-138 46Q-60 46 8 44Q36 34 36 8Z', '#4A1414') +
    fillPath(
      'M10 36Q-60 20 -116 34Q-150 34 -170 20Q-156 44 -120 46Q-60 50 10 44Z',
      '#C4402E',
      `stroke="${ink}" stroke-width="4"`,
    ) +
    drawOutlinedShape(
      'M-128 46L-121 24L-112 45ZM-84 43L-78 26L-70 42ZM-46 40L-41 26L-34 39Z',
      '#F8EED3',
      ink,
      3,
    ) +
    // the upper half
    (look.horns === 'none' ? '' : horn(-2, -66, -14, 1)) +
    drawOutlinedShape(
      'M66 22Q84 -40 48 -70Q10 -96 -38 -80Q-58 -72 -70 -56Q-112 -58 -150 -36Q-182 -30 -184 -6Q-180 14 -156 12L-146 30L-136 10Q-108 6 -84 10L-76 26L-66 10Q-30 8 -4 18Q20 26 40 14Z',
      skin,
      ink,
      7,
    ) +
    fillPath('M66 22Q84 -40 48 -70Q30 -82 8 -84Q40 -50 28 -14Q10 6 -20 8Q0 12 6 20Q26 24 40 14Z', shade) +
    fillPath(
      drawStrands(random, [-56, -50, -20, -74], [-140, -28, -60, -30], 5, 3.4) +
        drawStrands(random, [0, -76, 40, -66], [20, -20, 56, -10], 5, 3),
      light,
    ) +
    drawOutlinedShape('M-158 10L-147 36L-136 9ZM-86 9L-76 32L-66 9Z', '#F8EED3', ink, 3.5) +
    // brow, eye and nostril
    drawOutlinedShape('M-66 -58Q-44 -84 -6 -74Q10 -66 16 -50Q-24 -58 -60 -42Z', crest, ink, 5) +
    fillPath('M-50 -44Q-26 -58 0 -44Q-22 -22 -50 -44Z', eye, `stroke="${ink}" stroke-width="4.5"`) +
    fillPath('M-26 -54Q-18 -42 -26 -31Q-33 -42 -26 -54Z', ink) +
    drawCircle(-33, -46, 2.6, '#FFFBEA') +
    (look.lashes
      ? fillPath(
          taperedStroke(-48, -46, 3.6, 24, 3) +
            taperedStroke(-44, -50, 3.9, 26, 3) +
            taperedStroke(-36, -54, 4.2, 24, 3),
          ink,
        )
      : '') +
    fillPath(circlePath(-164, -14, 5) + taperedStroke(-160, -20, -0.4, 18, 3), ink) +
    (look.beard
      ? drawOutlinedShape('M-96 78L-104 128L-80 100L-70 140L-50 96L-30 124L-26 88Z', crest, ink, 5)
      : '')
  );
}

/** Draws a wing like a bat's, opening to the upper right. */
export function drawDragonWing(color: string, shade: string, bone: string): string {
  // The tips of the fingers are also corners of the membrane in the paths below, so they have to
  // move together. Each finger starts at (96, -160): the first runs 154 across and 36 up, which
  // makes it about 158 long.
  const fingers = [
    [250, -196],
    [288, -96],
    [268, 4],
    [206, 84],
  ] as const;
  return (
    drawOutlinedShape(
      'M0 40Q20 -90 96 -160L250 -196Q238 -150 288 -96Q250 -60 268 4Q222 20 206 84Q160 60 128 96Q90 60 0 40Z',
      color,
      ink,
      7,
    ) +
    fillPath('M96 -160Q150 -60 128 96Q160 60 206 84Q222 20 268 4Q190 -80 96 -160Z', shade) +
    fingers
      .map(([x, y]) =>
        fillPath(
          taperedStroke(96, -160, Math.atan2(y + 160, x - 96), Math.hypot(x - 96, y + 160), 11),
          bone,
          `stroke="${ink}" stroke-width="4"`,
        ),
      )
      .join('') +
    drawOutlinedShape('M-8 44Q6 -100 88 -176L110 -160Q34 -80 22 40Z', bone, ink, 6) +
    drawOutlinedShape('M84 -172Q70 -210 90 -226Q104 -200 108 -166Z', '#E3D0A0', ink, 5)
  );
}
