import { fill, gouge, line, mix, n, polygon, rect, times, type Point } from '../kit';
import { ink } from '../motifs/colours';
import { hours, type HourName } from './hours';
import { paints, pane, type Paint } from './rooms';
import { stand, traveller, type Scene } from './view';

/** A view straight up inside a room, with the subject on the ceiling. */
export const ceiling =
  ({
    paint = 'ochre',
    far = 0.46,
    size = 1,
    windows = 'square',
    hour: outside = 'clear',
  }: {
    paint?: Paint;
    /** The size of the ceiling as a share of the floor. */
    far?: number;
    size?: number;
    windows?: 'square' | 'round';
    hour?: HourName;
  } = {}): Scene =>
  (view) => {
    const { random, subject } = view;
    const [plain, dark, light] = paints[paint];
    const day = hours[outside];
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
    const wall = (i: number, colour: string) =>
      fill(polygon([inner[i]!, inner[(i + 1) % 4]!, outer[(i + 1) % 4]!, outer[i]!]), colour);
    const opening = (x0: number, x1: number, y: number) => {
      const [a, b] = [far + 0.12, 0.86];
      const [p, q, r, s] = [project(x0, y, a), project(x1, y, a), project(x1, y, b), project(x0, y, b)];
      const shape =
        windows === 'square'
          ? polygon([p, q, r, s])
          : `M${n(s[0])} ${n(s[1])}L${n(p[0])} ${n(p[1])}Q${n((p[0] + q[0]) / 2)} ${n(p[1] + (cy - y) * 0.09)} ${n(q[0])} ${n(q[1])}L${n(r[0])} ${n(r[1])}Z`;
      const [m, o] = [project((x0 + x1) / 2, y, a), project((x0 + x1) / 2, y, b)];
      return (
        pane(shape, 900, day, random, '') +
        line(shape, dark, 13) +
        line(`M${n(m[0])} ${n(m[1])}L${n(o[0])} ${n(o[1])}`, dark, 9)
      );
    };
    const [l, t] = inner[0]!;
    const [r, b] = inner[2]!;
    return (
      fill(rect(-10, -10, 1220, 920), plain) +
      wall(0, mix(plain, dark, 0.5)) +
      wall(1, mix(plain, dark, 0.24)) +
      wall(2, mix(plain, light, 0.24)) +
      wall(3, plain) +
      [120, 480, 840].map((x) => opening(x, x + 240, -40) + opening(x, x + 240, 940)).join('') +
      fill(
        times(26, (i) => {
          const from = project(i % 2 ? -40 : 1240, 20 + ((i * 71) % 860), far + 0.1);
          const to = project(i % 2 ? -40 : 1240, 20 + ((i * 71) % 860), 1);
          return gouge(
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
        .map((p, i) => line(`M${n(p[0])} ${n(p[1])}L${n(outer[i]![0])} ${n(outer[i]![1])}`, dark, 7))
        .join('') +
      fill(rect(l, t, r - l, b - t), mix(dark, ink, 0.2)) +
      fill(times(9, (i) => rect(l, t + ((b - t) * i) / 9, r - l, 4)).join(''), mix(plain, dark, 0.4)) +
      line(rect(l, t, r - l, b - t), light, 15) +
      line(rect(l - 10, t - 10, r - l + 20, b - t + 20), ink, 5) +
      stand({ ...view, hour }, subject, {
        x: (l + r) / 2,
        y: (t + b) / 2 + ((b - t) / 2) * 0.92 * size,
        room: [(r - l) * 0.92 * size, (b - t) * 0.92 * size],
      }) +
      traveller(250, 1010, 4.6, hour)
    );
  };
