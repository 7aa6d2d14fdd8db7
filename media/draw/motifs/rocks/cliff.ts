import { clipDrawing, fillPath, taperedStroke, type Point, polygonPath, type Random } from '../../kit';
import { inkColor, shadeColor } from '../colors';
import { createFigure } from '../figure';

export interface RockColors {
  rock: string;
  dark: string;
  light: string;
}

const colors = (rock: string, light = 0.4): RockColors => ({
  rock,
  dark: shadeColor(rock, 0.55),
  light: lighter(rock, light),
});

const lighter = (rock: string, share: number) => {
  const c = [1, 3, 5].map((i, k) =>
    Math.round(parseInt(rock.slice(i, i + 2), 16) * (1 - share) + [248, 226, 176][k]! * share),
  );
  return '#' + c.map((v) => v.toString(16).padStart(2, '0')).join('');
};

export const rockColors = {
  grey: colors('#8A7E70'),
  brown: colors('#8C5B42'),
  red: colors('#A8502F'),
  sand: colors('#D2A566', 0.5),
  white: colors('#CFC2A4', 0.5),
  dark: colors('#5E534C', 0.3),
} satisfies Record<string, RockColors>;

/** The highest and the lowest point where a vertical line crosses an outline. */
function crossing(outline: readonly Point[], x: number): [top: number, foot: number] | undefined {
  const ys: number[] = [];
  outline.forEach(([ax, ay], i) => {
    const [bx, by] = outline[(i + outline.length - 1) % outline.length]!;
    if (ax > x !== bx > x) ys.push(ay + ((by - ay) * (x - ax)) / (bx - ax));
  });
  return ys.length > 1 ? [Math.min(...ys), Math.max(...ys)] : undefined;
}

/**
 * Rock inside an outline, drawn as upright slabs with a lit and a shaded half, divided by cracks. Single scattered
 * strokes would look like scratches.
 */
export function drawCliff(
  outline: readonly Point[],
  { rock, dark, light }: RockColors,
  random: Random,
  { slab = [24, 70] as readonly [number, number], crack = inkColor } = {},
): string {
  const xs = outline.map((p) => p[0]);
  const right = Math.max(...xs);
  let shaded = '';
  let litFaces = '';
  let cracks = '';
  let cuts = '';
  for (let x = Math.min(...xs) + 4; x < right - 6;) {
    const width = slab[0] + random() * (slab[1] - slab[0]);
    const near = crossing(outline, x);
    const far = crossing(outline, Math.min(right - 2, x + width));
    if (near && far) {
      const middle = x + width * (0.42 + random() * 0.2);
      const edge = crossing(outline, Math.min(right - 2, middle)) ?? near;
      const height = near[1] - near[0];
      const y = (span: readonly [number, number], t: number) => span[0] + (span[1] - span[0]) * t;
      for (let t = 0; t < 0.98;) {
        const part = 0.26 + random() * 0.4;
        const end = Math.min(1, t + part);
        const shift = (random() - 0.5) * width * 0.3;
        shaded += polygonPath([
          [middle + shift, y(edge, t) + 2],
          [x + width, y(far, Math.min(1, t + 0.03))],
          [x + width - 3, y(far, end)],
          [middle - shift * 0.6, y(edge, Math.max(t, end - 0.05))],
        ]);
        if (random() < 0.6)
          litFaces += polygonPath([
            [x + 2, y(near, t) + 3],
            [middle + shift - 3, y(edge, t) + 3],
            [middle + shift - width * 0.12, y(edge, t + part * 0.45)],
            [x + 5, y(near, t + part * 0.3)],
          ]);
        if (random() < 0.8)
          cracks += taperedStroke(
            x + width,
            y(far, t),
            Math.PI / 2 + 0.08 * (random() - 0.5),
            Math.max(12, (far[1] - far[0]) * part * 0.9),
            width * 0.06 + random(),
            (random() - 0.5) * 9,
          );
        if (random() < 0.5)
          cracks += taperedStroke(
            middle - width * 0.3,
            y(edge, end * 0.97),
            -0.15 + random() * 0.3,
            width * 0.8,
            2 + random() * 1.2,
            3,
          );
        if (height > 30)
          for (let k = 0; k < 2; k++)
            cuts += taperedStroke(
              x + 4 + random() * width * 0.4,
              y(near, t) + random() * height * part * 0.6,
              Math.PI / 2 + (random() - 0.5) * 0.25,
              10 + height * 0.1 * random(),
              1.4 + random(),
            );
        t += part;
      }
    }
    x += width;
  }
  const path = polygonPath(outline);
  return (
    fillPath(path, rock) +
    clipDrawing(
      path,
      fillPath(litFaces, light) + fillPath(shaded, dark) + fillPath(cracks, crack) + fillPath(cuts, light),
    )
  );
}

/** A rock with this outline, as a figure. */
export const createRockFigure = (
  width: number,
  height: number,
  outline: readonly Point[],
  color: RockColors,
  slab: readonly [number, number] = [14, 34],
) => createFigure(width, height, (random) => drawCliff(outline, color, random, { slab }));
