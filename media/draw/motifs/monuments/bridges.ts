import {
  archPath,
  clipDrawing,
  fillPath,
  formatSvgNumber,
  cutHole,
  polygonPath,
  rectPath,
  createArray,
} from '../../kit';
import { brickColor, cream, darkStrokeColor, inkColor, shadeColor, stoneColor } from '../colors';
import { createFigure, type FigureDrawing, combineFigures } from '../figure';
import { drawStonework, repeatInRow, drawRoof } from '../parts';

/** A stone bridge over a river. With one high arch it becomes a humpback bridge. */
export const stoneBridge = ({
  width = 420,
  arches = 3,
  hump = 34,
  height = 78,
  wall = stoneColor,
}: { width?: number; arches?: number; hump?: number; height?: number; wall?: string } = {}): FigureDrawing =>
  createFigure(width, height + hump, (random) => {
    const half = width / 2;
    const top = (x: number) => -height - hump * Math.cos((x / half) * (Math.PI / 2));
    const deck = createArray(17, (i) => [-half + (width * i) / 16, top(-half + (width * i) / 16)] as const);
    const body = polygonPath([[-half, 0], ...deck, [half, 0]]);
    const span = (x: number, grow: number) => {
      const share = 1 - Math.abs(x / half) * 0.42;
      const w = (width / arches) * 0.8 * (arches === 1 ? 0.72 : share) + grow;
      const h = Math.min(-top(x) - 14, w * (arches === 1 ? 0.54 : 1.1)) + grow;
      return `M${formatSvgNumber(x - w / 2)} 6V${formatSvgNumber(-Math.max(0, h - w / 2))}A${formatSvgNumber(w / 2)} ${formatSvgNumber(Math.min(w / 2, h))} 0 0 1 ${formatSvgNumber(x + w / 2)} ${formatSvgNumber(-Math.max(0, h - w / 2))}V6Z`;
    };
    return cutHole(
      repeatInRow(arches, -half, half, (x) => span(x, 0)),
      fillPath(body, wall) +
        clipDrawing(
          body,
          drawStonework(-half, -height - hump, width, height + hump, shadeColor(wall, 0.3), random, {
            step: 11,
            stone: 16,
            most: 0.6,
          }),
        ) +
        fillPath(
          repeatInRow(arches, -half, half, (x) => span(x, 12)),
          shadeColor(wall, 0.3),
        ) +
        `<path d="${'M' + deck.map(([x, y]) => `${formatSvgNumber(x)} ${formatSvgNumber(y)}`).join('L')}" fill="none" stroke="${darkStrokeColor(wall, 0.6)}" stroke-width="6"/>`,
    );
  });

/** The covered bridge of Lovech, a street with roofs over the Osam River. */
export const lovechCoveredBridge = (): FigureDrawing =>
  combineFigures(
    [stoneBridge({ width: 440, arches: 4, hump: 0, height: 54 }), 0],
    [
      createFigure(
        440,
        110,
        (random) =>
          fillPath(rectPath(-214, -62, 428, 62), cream) +
          fillPath(
            repeatInRow(11, -210, 210, (x) => archPath(x, -8, 24, 42)),
            inkColor,
          ) +
          fillPath(rectPath(-214, -8, 428, 8), brickColor) +
          drawRoof(-224, 224, -60, 30, 22, random, {}, 12) +
          fillPath(rectPath(-40, -108, 80, 48), cream) +
          fillPath(
            repeatInRow(3, -38, 38, (x) => archPath(x, -68, 14, 26)),
            inkColor,
          ) +
          drawRoof(-50, 50, -106, 26, 24, random),
      ),
      0,
      -54,
    ],
  );

/** A footbridge of planks on two ropes between cliffs. */
export const hangingFootbridge = (): FigureDrawing =>
  createFigure(
    340,
    70,
    () =>
      `<path d="M-170 -62Q0 -24 170 -62" fill="none" stroke="#5A3628" stroke-width="4"/>` +
      fillPath(
        createArray(23, (i) => {
          const x = -165 + i * 15;
          const y = -26 + (1 - (x / 170) ** 2) * 22;
          return polygonPath([
            [x - 6, y],
            [x + 6, y + 0.6],
            [x + 6, y + 7],
            [x - 6, y + 6],
          ]);
        }).join(''),
        '#A9744C',
      ) +
      fillPath(
        createArray(12, (i) => {
          const x = -160 + i * 29;
          const y = 1 - (x / 170) ** 2;
          return rectPath(x, -62 + y * 19, 2.4, 36 + y * 4);
        }).join(''),
        '#5A3628',
      ),
  );
