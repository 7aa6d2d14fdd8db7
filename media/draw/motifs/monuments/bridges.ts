import { arch, clipped, fill, n, pierced, polygon, rect, times } from '../../kit';
import { brick, cream, darkCut, ink, shade, stone } from '../colours';
import { figure, type Figure, together } from '../figure';
import { courses, openings, roof } from '../parts';

/** A stone bridge over a river. With one high arch it becomes a humpback bridge. */
export const bridge = ({
  width = 420,
  arches = 3,
  hump = 34,
  height = 78,
  wall = stone,
}: { width?: number; arches?: number; hump?: number; height?: number; wall?: string } = {}): Figure =>
  figure(width, height + hump, (random) => {
    const half = width / 2;
    const top = (x: number) => -height - hump * Math.cos((x / half) * (Math.PI / 2));
    const deck = times(17, (i) => [-half + (width * i) / 16, top(-half + (width * i) / 16)] as const);
    const body = polygon([[-half, 0], ...deck, [half, 0]]);
    const span = (x: number, grow: number) => {
      const share = 1 - Math.abs(x / half) * 0.42;
      const w = (width / arches) * 0.8 * (arches === 1 ? 0.72 : share) + grow;
      const h = Math.min(-top(x) - 14, w * (arches === 1 ? 0.54 : 1.1)) + grow;
      return `M${n(x - w / 2)} 6V${n(-Math.max(0, h - w / 2))}A${n(w / 2)} ${n(Math.min(w / 2, h))} 0 0 1 ${n(x + w / 2)} ${n(-Math.max(0, h - w / 2))}V6Z`;
    };
    return pierced(
      openings(arches, -half, half, (x) => span(x, 0)),
      fill(body, wall) +
        clipped(
          body,
          courses(-half, -height - hump, width, height + hump, shade(wall, 0.3), random, {
            step: 11,
            stone: 16,
            most: 0.6,
          }),
        ) +
        fill(
          openings(arches, -half, half, (x) => span(x, 12)),
          shade(wall, 0.3),
        ) +
        `<path d="${'M' + deck.map(([x, y]) => `${n(x)} ${n(y)}`).join('L')}" fill="none" stroke="${darkCut(wall, 0.6)}" stroke-width="6"/>`,
    );
  });

/** The covered bridge of Lovech, a street with roofs over the Osam River. */
export const coveredBridge = (): Figure =>
  together(
    [bridge({ width: 440, arches: 4, hump: 0, height: 54 }), 0],
    [
      figure(
        440,
        110,
        (random) =>
          fill(rect(-214, -62, 428, 62), cream) +
          fill(
            openings(11, -210, 210, (x) => arch(x, -8, 24, 42)),
            ink,
          ) +
          fill(rect(-214, -8, 428, 8), brick) +
          roof(-224, 224, -60, 30, 22, random, {}, 12) +
          fill(rect(-40, -108, 80, 48), cream) +
          fill(
            openings(3, -38, 38, (x) => arch(x, -68, 14, 26)),
            ink,
          ) +
          roof(-50, 50, -106, 26, 24, random),
      ),
      0,
      -54,
    ],
  );

/** A footbridge of planks on two ropes between cliffs. */
export const footbridge = (): Figure =>
  figure(
    340,
    70,
    () =>
      `<path d="M-170 -62Q0 -24 170 -62" fill="none" stroke="#5A3628" stroke-width="4"/>` +
      fill(
        times(23, (i) => {
          const x = -165 + i * 15;
          const y = -26 + (1 - (x / 170) ** 2) * 22;
          return polygon([
            [x - 6, y],
            [x + 6, y + 0.6],
            [x + 6, y + 7],
            [x - 6, y + 6],
          ]);
        }).join(''),
        '#A9744C',
      ) +
      fill(
        times(12, (i) => {
          const x = -160 + i * 29;
          const y = 1 - (x / 170) ** 2;
          return rect(x, -62 + y * 19, 2.4, 36 + y * 4);
        }).join(''),
        '#5A3628',
      ),
  );
