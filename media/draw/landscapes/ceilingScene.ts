import {
  fillPath,
  taperedStroke,
  strokePath,
  mixColors,
  formatSvgNumber,
  polygonPath,
  rectPath,
  createArray,
  type Point,
} from '../kit';
import { inkColor } from '../motifs/colors';
import { hourColors, type HourName } from './hourColors';
import { wallPaints, drawWindowView, type WallPaint } from './rooms';
import { drawFigureToFit, drawTraveller, type Scene } from './scene';

/** A view straight up inside a room, with the subject on the ceiling. */
export const ceilingScene =
  ({
    paint = 'ochre',
    far = 0.46,
    size = 1,
    windows = 'square',
    hour: outside = 'clear',
  }: {
    paint?: WallPaint;
    /** How large the ceiling appears. A smaller value makes the room look higher. */
    far?: number;
    size?: number;
    windows?: 'square' | 'round';
    hour?: HourName;
  } = {}): Scene =>
  (view) => {
    const { random, subject } = view;
    const [plain, dark, light] = wallPaints[paint];
    const day = hourColors[outside];
    const hour = { ...view.hour, light: '#FFF4E0' };
    const [cx, cy] = [600, 430];
    const project = (x: number, y: number, k: number): Point => [cx + (x - cx) * k, cy + (y - cy) * k];
    const corners = (k: number) => [
      project(-40, -40, k),
      project(1240, -40, k),
      project(1240, 940, k),
      project(-40, 940, k),
    ];
    const [inner, outer] = [corners(far), corners(1.06)];
    const wall = (i: number, color: string) =>
      fillPath(polygonPath([inner[i]!, inner[(i + 1) % 4]!, outer[(i + 1) % 4]!, outer[i]!]), color);
    const opening = (x0: number, x1: number, y: number) => {
      const [a, b] = [far + 0.12, 0.86];
      const [p, q, r, s] = [project(x0, y, a), project(x1, y, a), project(x1, y, b), project(x0, y, b)];
      const shape =
        windows === 'square'
          ? polygonPath([p, q, r, s])
          : `M${formatSvgNumber(s[0])} ${formatSvgNumber(s[1])}L${formatSvgNumber(p[0])} ${formatSvgNumber(p[1])}Q${formatSvgNumber((p[0] + q[0]) / 2)} ${formatSvgNumber(p[1] + (cy - y) * 0.09)} ${formatSvgNumber(q[0])} ${formatSvgNumber(q[1])}L${formatSvgNumber(r[0])} ${formatSvgNumber(r[1])}Z`;
      const [m, o] = [project((x0 + x1) / 2, y, a), project((x0 + x1) / 2, y, b)];
      return (
        drawWindowView(shape, 900, day, random, '') +
        strokePath(shape, dark, 13) +
        strokePath(
          `M${formatSvgNumber(m[0])} ${formatSvgNumber(m[1])}L${formatSvgNumber(o[0])} ${formatSvgNumber(o[1])}`,
          dark,
          9,
        )
      );
    };
    const [l, t] = inner[0]!;
    const [r, b] = inner[2]!;
    return (
      fillPath(rectPath(-10, -10, 1220, 920), plain) +
      wall(0, mixColors(plain, dark, 0.5)) +
      wall(1, mixColors(plain, dark, 0.24)) +
      wall(2, mixColors(plain, light, 0.24)) +
      wall(3, plain) +
      [120, 480, 840].map((x) => opening(x, x + 240, -40) + opening(x, x + 240, 940)).join('') +
      fillPath(
        createArray(26, (i) => {
          const from = project(i % 2 ? -40 : 1240, 20 + ((i * 71) % 860), far + 0.1);
          const to = project(i % 2 ? -40 : 1240, 20 + ((i * 71) % 860), 1);
          return taperedStroke(
            from[0],
            from[1],
            Math.atan2(to[1] - from[1], to[0] - from[0]),
            90 + random() * 120,
            5,
          );
        }).join(''),
        light,
      ) +
      inner
        .map((p, i) =>
          strokePath(
            `M${formatSvgNumber(p[0])} ${formatSvgNumber(p[1])}L${formatSvgNumber(outer[i]![0])} ${formatSvgNumber(outer[i]![1])}`,
            dark,
            7,
          ),
        )
        .join('') +
      fillPath(rectPath(l, t, r - l, b - t), mixColors(dark, inkColor, 0.2)) +
      fillPath(
        createArray(9, (i) => rectPath(l, t + ((b - t) * i) / 9, r - l, 4)).join(''),
        mixColors(plain, dark, 0.4),
      ) +
      strokePath(rectPath(l, t, r - l, b - t), light, 15) +
      strokePath(rectPath(l - 10, t - 10, r - l + 20, b - t + 20), inkColor, 5) +
      drawFigureToFit({ ...view, hour }, subject, {
        x: (l + r) / 2,
        y: (t + b) / 2 + ((b - t) / 2) * 0.92 * size,
        room: [(r - l) * 0.92 * size, (b - t) * 0.92 * size],
      }) +
      drawTraveller(250, 1010, 4.6, hour)
    );
  };
