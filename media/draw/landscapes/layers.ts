import {
  randomOffset,
  placeDrawing,
  randomBetween,
  drawCircle,
  fillPath,
  taperedStroke,
  mixColors,
  polygonPath,
  rayStrokes,
  rectPath,
  createArray,
  type Point,
  type Random,
  scatterStrokes,
} from '../kit';
import { combineFigures } from '../motifs/figure';
import { stoneRoofCottage, revivalHouse, publicBuilding } from '../motifs/houses';
import { drawFir, drawFirs, drawBirdFlock, drawMountain, drawSea, drawSky } from '../motifs/nature';
import { poplar, drawReeds, rosebush, leafyTree, drawWheat } from '../motifs/plants';
import { drawCliff, earthPyramids, rockColors } from '../motifs/rocks';
import type { HourColors } from './hourColors';
import { SCENE_HEIGHT, drawFigure, SCENE_WIDTH } from './scene';

export interface SkyLook {
  sun?: Point;
  birds?: boolean;
  beams?: boolean;
  /** The height at which the horizon's color begins. */
  reach?: number;
}

const chooseSunPosition = (random: Random): Point => [
  random() < 0.5 ? randomBetween(random, 190, 380) : randomBetween(random, 820, 1010),
  randomBetween(random, 170, 270),
];

export function drawSkyAndSun(
  hour: HourColors,
  random: Random,
  { sun = chooseSunPosition(random), birds = false, beams = false, reach = 400 }: SkyLook = {},
): string {
  const bands = hour.sky.length;
  const edges = createArray(bands - 1, (i) => reach * (0.3 + (0.7 * i) / (bands - 2)));
  const [x, y] = sun;
  const radius = hour.moon ? 42 : 50;
  const aside = x > 600 ? -270 : 270;
  const stars = hour.moon
    ? fillPath(
        createArray(70, () => {
          const sx = random() * SCENE_WIDTH;
          const sy = random() * reach;
          const r = 1.4 + random() * 2.6;
          return `M${sx.toFixed(0)} ${(sy - r).toFixed(1)}l${r} ${r}l${-r} ${r}l${-r} ${-r}Z`;
        }).join(''),
        hour.sun,
      )
    : '';
  const craters = hour.moon
    ? fillPath(
        createArray(7, () =>
          taperedStroke(x - 26 + random() * 34, y - 22 + random() * 44, 0.2, 12 + random() * 10, 2.4),
        ).join(''),
        mixColors(hour.sun, hour.sky[1]!, 0.35),
      )
    : '';
  return (
    drawSky(SCENE_WIDTH, hour.sky, edges, random) +
    stars +
    (beams
      ? fillPath(
          rayStrokes(x, y, radius + 22, 620, 54, 4.5, random),
          mixColors(hour.sun, hour.sky[bands - 1]!, 0.3),
        )
      : '') +
    drawCircle(x, y, radius, hour.sun) +
    craters +
    (hour.apparition ? placeDrawing(600, 250, 0.82, hour.apparition) : '') +
    (birds
      ? drawBirdFlock(
          [
            [x + aside, y - 90, 0.8],
            [x + aside * 0.7, y - 130, 0.55],
            [x + aside * 1.25, y - 150, 0.6],
          ],
          hour.foreground[0],
        )
      : '')
  );
}

export type BackgroundKind =
  | 'peaks'
  | 'snowy'
  | 'ridge'
  | 'hills'
  | 'plain'
  | 'sea'
  | 'river'
  | 'pyramids'
  | 'cliffs'
  | 'village'
  | 'town'
  | 'city'
  | 'capital'
  | 'none';

/** Draws what lies behind the subject, down to a line at `foot`. */
export function drawBackground(kind: BackgroundKind, hour: HourColors, random: Random, foot = 600): string {
  const range = (
    list: readonly (readonly [x: number, halfWidth: number, height: number])[],
    look: HourColors['far'],
    y: number,
    snow?: string,
  ) =>
    list
      .map(([x, w, h]) => drawMountain(x, y, w, h, { ...look, snow, cuts: Math.round(h / 9) }, random))
      .join('');
  const shift = randomOffset(random, 160);
  const hill = (y: number, rise: number, phase: number, color: string) => {
    const points: Point[] = createArray(13, (i) => [
      i * 100,
      y - rise * (0.5 + 0.5 * Math.sin(i * 0.72 + phase)) - random() * rise * 0.12,
    ]);
    const crest = points
      .map(([px, py], i) =>
        i
          ? `Q${px - 50} ${(py + points[i - 1]![1]) / 2 - rise * 0.12} ${px} ${py.toFixed(0)}`
          : `M-10 ${py.toFixed(0)}`,
      )
      .join('');
    return fillPath(`${crest}V${foot + 90}H-10Z`, color);
  };
  switch (kind) {
    case 'peaks':
    case 'snowy':
      return (
        range(
          [
            [120 + shift, 330, 300],
            [1090 + shift * 0.4, 360, 330],
            [420 + shift, 300, 250],
          ],
          hour.far,
          foot,
        ) +
        range(
          [
            [690 + shift, 430, 400],
            [210 - shift * 0.3, 330, 260],
            [1010, 330, 240],
          ],
          hour.near,
          foot + 70,
          kind === 'snowy' ? hour.snow : undefined,
        )
      );
    case 'ridge':
      return (
        range(
          [
            [200 + shift, 620, 240],
            [900 + shift, 700, 280],
          ],
          hour.far,
          foot,
        ) +
        range(
          [
            [60, 560, 150],
            [620 - shift, 640, 190],
            [1180, 520, 160],
          ],
          hour.near,
          foot + 50,
        )
      );
    case 'hills':
      return (
        hill(foot - 60, 150, shift / 40, hour.far.lit) +
        fillPath(
          scatterStrokes(60, [0, foot - 170, SCENE_WIDTH, foot - 20], [-0.4, 0.4], [40, 100], 2.4, random),
          hour.far.shade,
        ) +
        hill(foot, 110, shift / 30 + 2, hour.near.lit) +
        fillPath(
          scatterStrokes(60, [0, foot - 60, SCENE_WIDTH, foot + 40], [-0.3, 0.3], [30, 90], 2.4, random),
          hour.near.shade,
        )
      );
    case 'plain': {
      const strips = createArray(7, (i) => {
        const y = foot - 70 + i * 13;
        return fillPath(
          rectPath(-10, y, SCENE_WIDTH + 20, 60),
          mixColors(i % 2 ? hour.far.lit : hour.ground[1], hour.far.shade, 0.14 * (i % 3)),
        );
      }).join('');
      return (
        hill(foot - 80, 46, shift / 40, hour.far.shade) +
        strips +
        createArray(26, (i) =>
          drawFigure(
            hour,
            random,
            poplar(34 + random() * 26),
            (i * 173) % SCENE_WIDTH,
            foot - 8 + random() * 8,
            1,
            0,
          ),
        ).join('')
      );
    }
    case 'sea':
      return (
        fillPath(`M-10 ${foot - 130}Q200 ${foot - 158} 420 ${foot - 126}V${foot - 100}H-10Z`, hour.far.lit) +
        drawSea(SCENE_WIDTH, foot - 128, foot + 60, hour.water, random, 845)
      );
    case 'river':
      return (
        hill(foot - 120, 60, shift / 40, hour.far.lit) +
        drawFirs(
          60,
          (r) => [r() * SCENE_WIDTH, foot - 104 + r() * 12],
          [20, 40],
          hour.far.shade,
          hour.far.lit,
          random,
        ) +
        drawSea(SCENE_WIDTH, foot - 100, foot + 40, hour.water, random)
      );
    case 'pyramids':
      return [
        [130, 0.9],
        [1080, 1.05],
        [420, 0.66],
        [800, 0.7],
      ]
        .map(([x, s]) => drawFigure(hour, random, earthPyramids(), x! + shift * 0.4, foot + 20, s! * 1.15, 0))
        .join('');
    case 'cliffs':
      return (
        range([[700 + shift, 600, 330]], hour.far, foot) +
        drawDistantCliff(hour, random, [
          [-20, foot + 40],
          [-20, foot - 250],
          [90, foot - 280],
          [190, foot - 240],
          [330, foot - 262],
          [430, foot - 150],
          [500, foot + 40],
        ]) +
        drawDistantCliff(hour, random, [
          [720, foot + 40],
          [780, foot - 170],
          [880, foot - 290],
          [1000, foot - 300],
          [1100, foot - 340],
          [1220, foot - 320],
          [1220, foot + 40],
        ])
      );
    case 'village': {
      const homes = createArray(
        15,
        (i) =>
          [40 + i * 80 + randomOffset(random, 30), foot - 6 - Math.abs(i - 7) * 7 - (i % 2) * 26, i] as const,
      );
      return (
        drawBackground('ridge', hour, random, foot - 40) +
        homes
          .map(([x, y, i]) =>
            drawFigure(
              hour,
              random,
              i % 3
                ? stoneRoofCottage({ timber: i % 2 === 0 })
                : revivalHouse({ width: 110, floors: 1, jut: 6 }),
              x,
              y,
              0.52,
              3,
            ),
          )
          .join('') +
        drawFirs(
          46,
          (r) => [r() * SCENE_WIDTH, foot - 10 + r() * 24],
          [34, 62],
          hour.forest[0],
          hour.forest[1],
          random,
        )
      );
    }
    case 'town': {
      const walls = ['#F1DDAE', '#DDAA52', '#C9694A', '#F7EBCB', '#9DB0A0', '#E3B48E'];
      const row = createArray(
        10,
        (i) =>
          [
            revivalHouse({
              width: 130 + (i % 3) * 26,
              floors: 1 + (i % 2),
              wall: walls[(i * 5 + Math.round(Math.abs(shift))) % 6],
              jut: 6,
            }),
            i * 190 - 850,
            -(i % 2) * 8,
            0.9,
          ] as const,
      );
      return (
        drawBackground('hills', hour, random, foot - 60) +
        drawFigure(hour, random, combineFigures(...row), 600, foot + 30, 0.72, 3)
      );
    }
    case 'city':
    case 'capital': {
      const walls = ['#E9DBB8', '#D8C8A4', '#E3C9A0', '#CFC4AC'];
      const middles = ['none', 'gable', 'none', 'dome'] as const;
      const row = createArray(
        8,
        (i) =>
          [
            publicBuilding({
              width: 200 + (i % 3) * 30,
              floors: 3,
              wall: walls[(i * 3) % 4],
              middle: middles[i % 4],
              roof: '#5E6A6C',
              cut: '#9AA6A4',
            }),
            i * 236 - 826,
            -(i % 2) * 10,
            0.95 + (i % 3) * 0.08,
          ] as const,
      );
      return (
        drawBackground(kind === 'capital' ? 'ridge' : 'hills', hour, random, foot - 40) +
        drawFigure(hour, random, combineFigures(...row), 600, foot + 44, 0.74, 3)
      );
    }
    case 'none':
      return '';
  }
}

const drawDistantCliff = (hour: HourColors, random: Random, outline: readonly Point[]) => {
  const c = rockColors.grey;
  const tone = (color: string) => mixColors(color, hour.near.lit, 0.3);
  return drawCliff(outline, { rock: tone(c.rock), dark: tone(c.dark), light: tone(c.light) }, random, {
    crack: hour.near.shade,
  });
};

/** Draws a belt of trees between the distance and the subject. */
export function drawTreeBelt(
  kind: 'firs' | 'leaves' | 'poplars',
  hour: HourColors,
  random: Random,
  y = 610,
  count = 120,
): string {
  if (kind === 'firs')
    return drawFirs(
      count,
      (r) => [r() * 1260 - 30, y - 40 + r() * 60],
      [40, 76],
      hour.forest[0],
      hour.forest[1],
      random,
    );
  const one = () =>
    kind === 'poplars'
      ? poplar(randomBetween(random, 70, 130), { leaf: hour.forest[0], cut: hour.forest[1] })
      : leafyTree({
          height: randomBetween(random, 56, 92),
          width: randomBetween(random, 50, 80),
          leaf: hour.forest[0],
          cut: hour.forest[1],
        });
  return createArray(count / 2.4, () => [random() * 1260 - 30, y - 26 + random() * 46] as const)
    .sort((a, b) => a[1] - b[1])
    .map(([x, ty]) => placeDrawing(x, ty, 1, one().draw(random)))
    .join('');
}

export type ForegroundKind =
  'firs' | 'leaves' | 'grass' | 'roses' | 'wheat' | 'reeds' | 'rocks' | 'branch' | 'none';

/** Draws the dark plants or rocks along the lower edge. */
export function drawForeground(kind: ForegroundKind, hour: HourColors, random: Random): string {
  const [dark, cut] = hour.foreground;
  switch (kind) {
    case 'firs':
      return (
        [
          [40, 880, 330],
          [130, 900, 250],
          [210, 905, 180],
          [1165, 890, 360],
          [1070, 905, 260],
          [985, 912, 170],
          [290, 915, 120],
        ] as const
      )
        .map(([x, y, h]) =>
          placeDrawing(
            x + randomOffset(random, 30),
            y,
            1,
            drawFir(h * randomBetween(random, 0.9, 1.1), dark, cut, random),
          ),
        )
        .join('');
    case 'leaves':
      return (
        [
          [30, 920, 2.6],
          [1180, 930, 3],
          [190, 940, 1.4],
          [1030, 940, 1.5],
        ] as const
      )
        .map(([x, y, s]) => placeDrawing(x, y, s, leafyTree({ leaf: dark, cut }).draw(random)))
        .join('');
    case 'grass':
      return (
        fillPath(
          createArray(120, () =>
            taperedStroke(
              random() * SCENE_WIDTH,
              SCENE_HEIGHT + 10,
              -Math.PI / 2 + randomOffset(random, 0.7),
              40 + random() * 66,
              3.4,
            ),
          ).join(''),
          dark,
        ) +
        fillPath(
          createArray(50, () =>
            taperedStroke(
              random() * SCENE_WIDTH,
              SCENE_HEIGHT + 4,
              -Math.PI / 2 + randomOffset(random, 0.7),
              30 + random() * 50,
              2,
            ),
          ).join(''),
          cut,
        )
      );
    case 'roses':
      return (
        [
          [70, 930, 1.35],
          [250, 950, 1.05],
          [1150, 930, 1.45],
          [970, 955, 1.1],
          [410, 965, 0.8],
          [800, 965, 0.8],
        ] as const
      )
        .map(([x, y, s]) => drawFigure(hour, random, rosebush(), x, y, s, 0))
        .join('');
    case 'wheat':
      return placeDrawing(
        600,
        SCENE_HEIGHT + 12,
        1,
        drawWheat(
          1260,
          150,
          random,
          mixColors('#8A5F22', dark, 0.3),
          mixColors('#F0CD78', hour.sky.at(-1)!, 0.2),
        ),
      );
    case 'reeds':
      return (
        placeDrawing(130, SCENE_HEIGHT + 10, 1, drawReeds(330, 260, random, dark, cut)) +
        placeDrawing(1090, SCENE_HEIGHT + 10, 1, drawReeds(300, 300, random, dark, cut))
      );
    case 'rocks':
      return (
        fillPath(
          polygonPath([
            [-10, 910],
            [-10, 730],
            [60, 716],
            [130, 760],
            [220, 776],
            [290, 840],
            [380, 868],
            [420, 910],
          ]),
          dark,
        ) +
        fillPath(
          polygonPath([
            [1210, 910],
            [1210, 700],
            [1130, 720],
            [1090, 780],
            [1000, 800],
            [930, 860],
            [860, 910],
          ]),
          dark,
        ) +
        fillPath(
          scatterStrokes(34, [0, 740, 250, 890], [0.9, 1.4], [16, 44], 2.8, random) +
            scatterStrokes(34, [990, 740, 1190, 890], [1.6, 2.1], [16, 44], 2.8, random),
          cut,
        )
      );
    case 'branch': {
      const leaves = createArray(90, () => {
        const t = random();
        return taperedStroke(
          -20 + t * 420,
          30 + Math.sin(t * 3) * 60 + randomOffset(random, 110),
          0.4 + randomOffset(random, 1.6),
          34 + random() * 24,
          8,
        );
      }).join('');
      return (
        fillPath('M-20 -10Q200 60 420 70L424 78Q190 84 -20 40Z', dark) +
        fillPath(leaves, dark) +
        fillPath(
          createArray(30, () =>
            taperedStroke(random() * 380, 20 + random() * 120, 0.5 + randomOffset(random, 1), 20, 2),
          ).join(''),
          cut,
        )
      );
    }
    case 'none':
      return '';
  }
}
