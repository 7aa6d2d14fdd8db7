import {
  placeDrawing,
  clipDrawing,
  fillPath,
  taperedStroke,
  formatSvgNumber,
  type Point,
  polygonPath,
  type Random,
  scatterStrokes,
  createArray,
} from '../../kit';
import { inkColor, leafColor, shadeColor, white } from '../colors';
import { createFigure, type FigureDrawing, combineFigures } from '../figure';
import { drawFir, drawMountain } from '../nature';
import { type RockColors, rockColors, createRockFigure } from './cliff';

/** One earth pyramid: a grooved cone of sand with a cap of rock or firs. */
const sandCone = (width: number, height: number, color: RockColors, tree: boolean): FigureDrawing =>
  createFigure(width, height + (tree ? 40 : 0), (random) => {
    const half = width / 2;
    const outline: Point[] = [
      [-half, 0],
      [-half * 0.7, -height * 0.4],
      [-half * 0.42, -height * 0.66],
      [-half * 0.2, -height * 0.94],
      [0, -height],
      [half * 0.24, -height * 0.88],
      [half * 0.4, -height * 0.6],
      [half * 0.74, -height * 0.34],
      [half, 0],
    ];
    const flutes = createArray(8, (i) =>
      taperedStroke(
        -half * 0.2 + i * half * 0.06,
        -height * (0.92 - random() * 0.1),
        1.95 - i * 0.11,
        height * (0.6 + random() * 0.3),
        3 + random() * 2,
      ),
    ).join('');
    return (
      (tree ? placeDrawing(0, -height * 0.95, 1, drawFir(44, leafColor, '#9DB072', random)) : '') +
      fillPath(polygonPath(outline), color.light) +
      clipDrawing(
        polygonPath(outline),
        fillPath(
          polygonPath([
            [half * 0.1, -height],
            [half * 0.04, -height * 0.5],
            [half * 0.3, 0],
            [half, 0],
            [half, -height],
          ]),
          color.rock,
        ) + fillPath(flutes, color.dark),
      )
    );
  });

export const earthPyramids = ({
  tone = 'sand',
  trees = true,
}: { tone?: keyof typeof rockColors; trees?: boolean } = {}): FigureDrawing => {
  const c = rockColors[tone];
  return combineFigures(
    [sandCone(150, 236, c, trees), -118],
    [sandCone(140, 250, c, false), 96],
    [sandCone(150, 300, c, trees), -14],
    [sandCone(130, 170, c, false), -180],
    [sandCone(130, 180, c, trees), 170],
    [sandCone(120, 130, c, false), 60],
    [sandCone(120, 120, c, false), -70],
  );
};

/** A mountain as a figure of its own, for stamps. */
export const mountainFigure = (
  form: 'horn' | 'twins' | 'dome' | 'wall' = 'horn',
  top?: FigureDrawing,
  snow = true,
): FigureDrawing => {
  const look = {
    lit: '#857A74',
    shade: '#5E5560',
    cut: '#D8CDB0',
    litCut: white,
    snow: snow ? white : undefined,
  };
  const forms: Record<typeof form, readonly (readonly [x: number, halfWidth: number, rise: number])[]> = {
    horn: [
      [-110, 110, 130],
      [120, 110, 120],
      [0, 190, 270],
    ],
    twins: [
      [-76, 150, 220],
      [80, 160, 260],
    ],
    dome: [
      [-60, 210, 130],
      [70, 220, 150],
    ],
    wall: [
      [-170, 100, 170],
      [170, 100, 160],
      [-86, 110, 220],
      [86, 110, 210],
      [0, 120, 250],
    ],
  };
  const peaks = forms[form];
  const [topX, , rise] = peaks.reduce((a, b) => (b[2] > a[2] ? b : a));
  return createFigure(
    400,
    rise + (top ? 64 : 0),
    (random) =>
      (top ? placeDrawing(topX, -rise * 0.96, 70 / top.height, top.draw(random)) : '') +
      peaks
        .map(([x, w, h]) => drawMountain(x, 0, w, h, { ...look, cuts: Math.round(h / 5) }, random))
        .join(''),
  );
};

/** A round stone with a lit and a shaded side, resting on y. */
const boulder = (x: number, y: number, r: number, random: Random) => {
  const path = `M${formatSvgNumber(x - r)} ${formatSvgNumber(y)}Q${formatSvgNumber(x - r * 1.05)} ${formatSvgNumber(y - r * 0.9)} ${formatSvgNumber(x - r * 0.2)} ${formatSvgNumber(y - r)}Q${formatSvgNumber(x + r * 0.9)} ${formatSvgNumber(y - r * 0.96)} ${formatSvgNumber(x + r)} ${formatSvgNumber(y)}Z`;
  return (
    fillPath(path, '#A39A88') +
    clipDrawing(
      path,
      fillPath(
        `M${formatSvgNumber(x + r * 0.2)} ${formatSvgNumber(y - r * 1.1)}Q${formatSvgNumber(x + r * 0.1)} ${formatSvgNumber(y - r * 0.4)} ${formatSvgNumber(x + r * 0.5)} ${formatSvgNumber(y)}H${formatSvgNumber(x + r * 1.2)}V${formatSvgNumber(y - r * 1.2)}Z`,
        shadeColor('#A39A88', 0.6),
      ) +
        fillPath(
          scatterStrokes(
            4,
            [x - r * 0.8, y - r * 0.8, x, y - r * 0.2],
            [-0.3, 0.2],
            [r * 0.2, r * 0.5],
            2.4,
            random,
          ),
          '#E3D6B4',
        ),
    ) +
    `<path d="${path}" fill="none" stroke="${inkColor}" stroke-width="2.5"/>`
  );
};

/** A stone river: boulders left by a glacier. */
export const boulderField = (): FigureDrawing =>
  createFigure(460, 190, (random) =>
    [
      [-150, -96, 34],
      [-60, -110, 40],
      [40, -104, 36],
      [130, -98, 40],
      [-190, -56, 44],
      [-100, -60, 50],
      [0, -64, 54],
      [104, -58, 50],
      [190, -54, 40],
      [-150, 0, 58],
      [-40, 0, 66],
      [84, 0, 64],
      [186, 0, 46],
    ]
      .map(([x, y, r]) => boulder(x!, y!, r!, random))
      .join(''),
  );

/** A stone river seen from its bank: it winds down between trees and gets wider towards the viewer. */
export const boulderRiver = (): FigureDrawing =>
  createFigure(1100, 430, (random) =>
    createArray(19, (row) => {
      const t = (row / 18) ** 1.7;
      const [y, r, reach] = [-420 + t * 450, 9 + t * 66, 44 + t * 540];
      const middle = Math.sin(t * 6.4) * 190 * (1 - t) ** 0.6;
      const count = Math.round((reach * 2) / (r * 1.5));
      return createArray(count, (i) =>
        boulder(
          middle - reach + ((i + (row % 2) / 2 + random() * 0.5) / count) * 2 * reach,
          y + (random() - 0.5) * r * 0.7,
          r * (0.7 + random() * 0.6),
          random,
        ),
      ).join('');
    }).join(''),
  );

/** Steaming hot springs at the foot of an old volcano. */
export const hotSprings = (): FigureDrawing =>
  createFigure(
    330,
    190,
    () =>
      fillPath('M-160 0Q-150 -26 -100 -24H110Q150 -26 162 0Z', '#8A7E70') +
      `<ellipse cx="0" cy="-20" rx="124" ry="14" fill="#6FB4AC"/>` +
      fillPath(taperedStroke(-90, -22, 0, 90, 3) + taperedStroke(10, -16, 0, 80, 3), white) +
      [-70, -10, 56]
        .map(
          (x, i) =>
            `<path d="M${x} -34Q${x - 26} -70 ${x} -98T${x + 4} -${150 + i * 16}" fill="none" stroke="${white}" stroke-width="${13 - i * 2}" stroke-linecap="round"/>`,
        )
        .join(''),
  );

/** A bare limestone cliff, for waterfalls. */
export const limestoneCliff = ({ tone = 'white' }: { tone?: keyof typeof rockColors } = {}): FigureDrawing =>
  createRockFigure(
    330,
    270,
    [
      [-164, 0],
      [-160, -190],
      [-120, -236],
      [-50, -258],
      [40, -264],
      [110, -244],
      [156, -200],
      [164, 0],
    ],
    rockColors[tone],
    [26, 60],
  );

/** A small beach between two red capes. */
export const redCapeBay = (): FigureDrawing =>
  combineFigures(
    [
      createRockFigure(
        190,
        180,
        [
          [-95, 0],
          [-95, -160],
          [-30, -176],
          [30, -150],
          [70, -80],
          [95, 0],
        ],
        rockColors.red,
      ),
      -150,
    ],
    [
      createRockFigure(
        190,
        200,
        [
          [-95, 0],
          [-66, -90],
          [-30, -160],
          [30, -190],
          [95, -176],
          [95, 0],
        ],
        rockColors.red,
      ),
      150,
    ],
    [createFigure(150, 60, () => fillPath('M-74 0Q0 -34 74 0Z', white)), 0, 4],
  );

/** Two cliffs that almost touch, with a stream between them. */
export const narrowGorge = ({ tone = 'grey' }: { tone?: keyof typeof rockColors } = {}): FigureDrawing =>
  combineFigures(
    [
      createRockFigure(
        150,
        290,
        [
          [-75, 0],
          [-75, -260],
          [-30, -284],
          [30, -266],
          [62, -220],
          [46, -130],
          [74, -60],
          [60, 0],
        ],
        rockColors[tone],
        [22, 44],
      ),
      -92,
    ],
    [
      createRockFigure(
        150,
        270,
        [
          [-62, 0],
          [-74, -70],
          [-48, -140],
          [-66, -210],
          [-24, -254],
          [40, -264],
          [75, -240],
          [75, 0],
        ],
        rockColors[tone],
        [22, 44],
      ),
      92,
    ],
    [
      createFigure(
        70,
        120,
        () =>
          fillPath('M-4 -120Q10 -70 -6 -40Q-26 -16 -34 0H34Q24 -20 10 -40Q22 -70 6 -120Z', white) +
          fillPath(taperedStroke(-8, -30, 0, 20, 2.4) + taperedStroke(-16, -12, 0, 30, 2.6), inkColor),
      ),
      0,
      4,
    ],
  );

/** The Seven Rila Lakes, one below the other under a ridge of peaks. */
export const rilaLakes = (): FigureDrawing =>
  createFigure(400, 290, (random) => {
    const lakes = [
      [-36, -166, 17],
      [34, -150, 22],
      [-58, -130, 28],
      [52, -112, 33],
      [-76, -88, 40],
      [46, -66, 48],
      [-58, -32, 60],
    ] as const;
    return (
      placeDrawing(0, -110, 0.52, mountainFigure('wall').draw(random)) +
      fillPath('M-200 0Q-180 -120 -90 -170Q0 -196 90 -170Q180 -120 200 0Z', leafColor) +
      lakes
        .map(([x, y, r]) => `<ellipse cx="${x}" cy="${y}" rx="${r}" ry="${r * 0.28}" fill="${white}"/>`)
        .join('')
    );
  });
