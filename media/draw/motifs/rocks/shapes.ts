import {
  clipDrawing,
  fillPath,
  taperedStroke,
  formatSvgNumber,
  cutHole,
  type Point,
  rectPath,
  createArray,
} from '../../kit';
import { darkStrokeColor, drawTransparentHole, paleStoneColor, shadeColor } from '../colors';
import { createFigure, type FigureDrawing, combineFigures } from '../figure';
import { drawCliff, rockColors, createRockFigure } from './cliff';

/** The Stone Mushrooms of Beli Plast: pink stems with grey-green caps. */
export const stoneMushrooms = (): FigureDrawing => {
  const one = (h: number, w: number): FigureDrawing =>
    createFigure(w, h, (random) => {
      const cap = `M${formatSvgNumber(-w / 2)} ${formatSvgNumber(-h * 0.62)}Q${formatSvgNumber(-w * 0.48)} ${formatSvgNumber(-h * 0.95)} 0 ${-h}Q${formatSvgNumber(w * 0.5)} ${formatSvgNumber(-h * 0.94)} ${formatSvgNumber(w / 2)} ${formatSvgNumber(-h * 0.6)}Q${formatSvgNumber(w * 0.2)} ${formatSvgNumber(-h * 0.52)} 0 ${formatSvgNumber(-h * 0.56)}Q${formatSvgNumber(-w * 0.24)} ${formatSvgNumber(-h * 0.52)} ${formatSvgNumber(-w / 2)} ${formatSvgNumber(-h * 0.62)}Z`;
      const foot = `M${formatSvgNumber(-w * 0.26)} 0Q${formatSvgNumber(-w * 0.12)} ${formatSvgNumber(-h * 0.3)} ${formatSvgNumber(-w * 0.2)} ${formatSvgNumber(-h * 0.6)}H${formatSvgNumber(w * 0.22)}Q${formatSvgNumber(w * 0.12)} ${formatSvgNumber(-h * 0.3)} ${formatSvgNumber(w * 0.3)} 0Z`;
      return (
        fillPath(foot, '#E3B48E') +
        clipDrawing(
          foot,
          fillPath(rectPath(w * 0.06, -h, w, h), shadeColor('#E3B48E', 0.45)) +
            fillPath(
              createArray(7, (i) =>
                taperedStroke(
                  -w * 0.18 + i * w * 0.05,
                  -h * 0.54,
                  1.57,
                  h * 0.4 * (0.5 + random() * 0.5),
                  1.8,
                ),
              ).join(''),
              '#8C5B42',
            ),
        ) +
        fillPath(cap, '#8C8468') +
        clipDrawing(
          cap,
          fillPath(rectPath(w * 0.12, -h, w, h), shadeColor('#8C8468', 0.5)) +
            fillPath(
              createArray(14, () =>
                taperedStroke(
                  -w * 0.42 + random() * w * 0.6,
                  -h * (0.66 + random() * 0.28),
                  0.1,
                  w * 0.14,
                  2.2,
                ),
              ).join(''),
              '#D2C496',
            ),
        )
      );
    });
  return combineFigures(
    [one(170, 150), 120, -8],
    [one(250, 200), -50],
    [one(110, 96), 34, 6],
    [one(120, 110), -170, 4],
  );
};

/** Hollow stone pillars that stand in sand like a petrified forest. */
export const stonePillars = (): FigureDrawing =>
  createFigure(460, 230, (random) => {
    const pillar = (x: number, y: number, w: number, h: number) => {
      const body = `M${formatSvgNumber(x - w / 2)} ${formatSvgNumber(y)}L${formatSvgNumber(x - w * 0.42)} ${formatSvgNumber(y - h * 0.96)}Q${formatSvgNumber(x)} ${formatSvgNumber(y - h * 1.05)} ${formatSvgNumber(x + w * 0.42)} ${formatSvgNumber(y - h * 0.95)}L${formatSvgNumber(x + w / 2)} ${formatSvgNumber(y)}Z`;
      return (
        fillPath(body, paleStoneColor) +
        clipDrawing(
          body,
          fillPath(rectPath(x + w * 0.12, y - h * 1.1, w, h * 1.1), shadeColor(paleStoneColor, 0.5)) +
            fillPath(
              createArray(7, () =>
                taperedStroke(
                  x - w * 0.4 + random() * w * 0.7,
                  y - h * (0.1 + random() * 0.85),
                  0.05,
                  w * 0.3,
                  2,
                ),
              ).join(''),
              darkStrokeColor(paleStoneColor, 0.6),
            ),
        )
      );
    };
    return [
      [-190, -30, 30, 110],
      [-96, -34, 34, 150],
      [10, -36, 30, 128],
      [120, -32, 34, 168],
      [196, -26, 28, 96],
      [-150, -8, 42, 176],
      [-40, -6, 48, 212],
      [62, -4, 44, 150],
      [168, 0, 46, 124],
      [-214, 0, 34, 70],
    ]
      .map(([x, y, w, h]) => pillar(x!, y!, w!, h!))
      .join('');
  });

/** The Stone Wedding, rocks that look like people at a wedding. */
export const stoneWeddingRocks = (): FigureDrawing =>
  createFigure(420, 230, (random) => {
    const guest = (x: number, y: number, s: number, veil: boolean) => {
      const body = veil
        ? 'M-34 0Q-28 -60 -22 -92Q-26 -116 -12 -128Q0 -138 12 -128Q28 -112 24 -88Q36 -40 42 0Z'
        : 'M-26 0Q-20 -60 -26 -96Q-16 -104 -12 -110Q-18 -130 0 -138Q18 -132 14 -112Q18 -104 28 -98Q22 -50 28 0Z';
      const c = veil ? '#EAD9C0' : '#C4A58C';
      return `<g transform="translate(${x} ${y}) scale(${s})">${fillPath(body, c) + clipDrawing(body, fillPath('M8 0L4 -140H60V0Z', shadeColor(c, 0.5)) + fillPath(createArray(9, () => taperedStroke(-24 + random() * 34, -118 + random() * 96, 1.5, 18 + random() * 14, 2)).join(''), darkStrokeColor(c, 0.5)))}</g>`;
    };
    return (
      guest(-170, -18, 0.9, false) +
      guest(-118, -26, 1, false) +
      guest(150, -20, 0.96, false) +
      guest(102, -28, 0.84, false) +
      guest(186, 0, 0.72, false) +
      guest(-74, 0, 0.8, false) +
      guest(-16, 0, 1.5, true) +
      guest(50, 0, 1.42, false)
    );
  });

/** A natural bridge: a marble wall with a large hole. */
export const naturalRockBridge = ({
  tone = 'grey',
  width = 460,
  height = 290,
}: { tone?: keyof typeof rockColors; width?: number; height?: number } = {}): FigureDrawing =>
  createFigure(width, height, (random) => {
    const w = width / 2;
    const h = height;
    const outline: Point[] = [
      [-w, 0],
      [-w, -h * 0.72],
      [-w * 0.7, -h * 0.9],
      [-w * 0.3, -h * 0.86],
      [0, -h],
      [w * 0.4, -h * 0.9],
      [w * 0.72, -h * 0.95],
      [w, -h * 0.74],
      [w, 0],
    ];
    const frame = `M${formatSvgNumber(-w * 0.46)} 2L${formatSvgNumber(-w * 0.5)} ${formatSvgNumber(-h * 0.3)}Q${formatSvgNumber(-w * 0.42)} ${formatSvgNumber(-h * 0.62)} ${formatSvgNumber(-w * 0.04)} ${formatSvgNumber(-h * 0.66)}Q${formatSvgNumber(w * 0.38)} ${formatSvgNumber(-h * 0.62)} ${formatSvgNumber(w * 0.44)} ${formatSvgNumber(-h * 0.28)}L${formatSvgNumber(w * 0.38)} 2Z`;
    const hole = `M${formatSvgNumber(-w * 0.38)} 8L${formatSvgNumber(-w * 0.41)} ${formatSvgNumber(-h * 0.27)}Q${formatSvgNumber(-w * 0.34)} ${formatSvgNumber(-h * 0.54)} ${formatSvgNumber(-w * 0.01)} ${formatSvgNumber(-h * 0.58)}Q${formatSvgNumber(w * 0.34)} ${formatSvgNumber(-h * 0.54)} ${formatSvgNumber(w * 0.4)} ${formatSvgNumber(-h * 0.25)}L${formatSvgNumber(w * 0.35)} 8Z`;
    return (
      drawTransparentHole(hole) +
      cutHole(
        hole,
        drawCliff(outline, rockColors[tone], random, { slab: [16, 46] }) +
          `<path d="${frame}" fill="${shadeColor(rockColors[tone].rock, 0.75)}"/>`,
      )
    );
  });

/** The red rocks of Belogradchik, standing close together. */
export const belogradchikRocks = (): FigureDrawing => {
  const c = rockColors.red;
  const giant = (w: number, h: number): FigureDrawing =>
    createRockFigure(
      w,
      h,
      [
        [-w / 2, 0],
        [-w * 0.46, -h * 0.6],
        [-w * 0.34, -h * 0.7],
        [-w * 0.36, -h * 0.9],
        [-w * 0.14, -h],
        [w * 0.2, -h * 0.97],
        [w * 0.34, -h * 0.82],
        [w * 0.28, -h * 0.68],
        [w * 0.46, -h * 0.56],
        [w / 2, 0],
      ],
      c,
    );
  return combineFigures(
    [giant(110, 250), -176],
    [giant(100, 300), 150],
    [giant(120, 330), -74],
    [giant(96, 210), 60],
    [giant(90, 150), -226],
    [giant(90, 180), 226],
    [giant(80, 130), 4],
  );
};

/** A boulder balanced on a point of rock. */
export const balancedRock = (): FigureDrawing =>
  combineFigures(
    [
      createRockFigure(
        230,
        130,
        [
          [-110, 0],
          [-84, -70],
          [-34, -112],
          [0, -126],
          [40, -108],
          [92, -60],
          [112, 0],
        ],
        rockColors.grey,
      ),
      0,
    ],
    [
      createRockFigure(
        270,
        130,
        [
          [-60, 0],
          [-130, -40],
          [-126, -92],
          [-60, -126],
          [50, -128],
          [124, -90],
          [132, -36],
          [40, 2],
        ],
        rockColors.sand,
        [26, 60],
      ),
      14,
      -112,
    ],
  );
