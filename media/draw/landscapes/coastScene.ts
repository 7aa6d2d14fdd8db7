import {
  randomOffset,
  placeDrawing,
  fillPath,
  taperedStroke,
  mixColors,
  polygonPath,
  createArray,
  type Point,
  type Random,
  scatterStrokes,
} from '../kit';
import type { PlacedFigure } from '../motifs/figure';
import { drawSea } from '../motifs/nature';
import { drawCliff, rockColors, type RockColors } from '../motifs/rocks';
import { sailboat } from '../motifs/vessels';
import type { HourColors } from './hourColors';
import { drawForeground, drawSkyAndSun, type ForegroundKind } from './layers';
import { SCENE_HEIGHT, drawFigureToFit, drawFigure, drawTraveller, SCENE_WIDTH, type Scene } from './scene';

export interface CoastLook {
  /** cape: a long headland; bay: rock on both sides of a beach; arch: a gate washed out by the sea; spit: a town on a low rock */
  form?: 'cape' | 'bay' | 'arch' | 'spit';
  /** The side on which the land of a cape or an arch lies. */
  land?: 'left' | 'right';
  rock?: keyof typeof rockColors;
  boats?: readonly (readonly [x: number, y: number, scale: number])[];
  size?: number;
  /** Where the subject stands, if not at the usual place. */
  x?: number;
  near?: readonly PlacedFigure[];
  front?: ForegroundKind;
  sun?: Point;
}

interface CoastForm {
  outlines: readonly (readonly Point[])[];
  foot: readonly [x: number, y: number];
  room: readonly [number, number];
  travellerPosition: readonly [number, number, number];
}

const forms: Record<NonNullable<CoastLook['form']>, CoastForm> = {
  cape: {
    outlines: [
      [
        [420, 690],
        [450, 610],
        [520, 584],
        [600, 550],
        [760, 536],
        [940, 512],
        [1210, 492],
        [1210, 820],
        [1060, 780],
        [940, 796],
        [820, 744],
        [690, 752],
        [590, 706],
        [500, 712],
      ],
    ],
    foot: [860, 540],
    room: [640, 330],
    travellerPosition: [500, 600, 0.9],
  },
  bay: {
    outlines: [
      [
        [-20, 470],
        [110, 452],
        [230, 470],
        [330, 520],
        [380, 590],
        [340, 650],
        [200, 690],
        [-20, 716],
      ],
      [
        [1220, 430],
        [1080, 420],
        [960, 450],
        [870, 500],
        [820, 580],
        [870, 650],
        [1010, 690],
        [1220, 720],
      ],
    ],
    foot: [600, 800],
    room: [420, 220],
    travellerPosition: [430, 838, 1.2],
  },
  arch: {
    outlines: [
      [
        [560, 720],
        [570, 560],
        [620, 500],
        [760, 476],
        [930, 486],
        [1210, 460],
        [1210, 800],
        [1000, 780],
        [900, 730],
        [880, 640],
        [800, 570],
        [720, 600],
        [690, 700],
        [660, 740],
      ],
    ],
    foot: [980, 486],
    room: [260, 220],
    travellerPosition: [820, 478, 0.8],
  },
  spit: {
    outlines: [
      [
        [250, 690],
        [300, 640],
        [420, 620],
        [600, 612],
        [800, 616],
        [960, 628],
        [1030, 690],
        [960, 740],
        [760, 760],
        [520, 764],
        [340, 740],
      ],
    ],
    foot: [636, 640],
    room: [660, 380],
    travellerPosition: [330, 650, 0.8],
  },
};

const mirrorForm = ({ outlines, foot, room, travellerPosition }: CoastForm): CoastForm => ({
  outlines: outlines.map((outline) => outline.map(([x, y]): Point => [SCENE_WIDTH - x, y])),
  foot: [SCENE_WIDTH - foot[0], foot[1]],
  room,
  travellerPosition: [SCENE_WIDTH - travellerPosition[0], travellerPosition[1], travellerPosition[2]],
});

const tintRock = ({ rock, dark, light }: RockColors, hour: HourColors): RockColors => ({
  rock: mixColors(rock, hour.near.shade, 0.14),
  dark: mixColors(dark, hour.near.shade, 0.2),
  light: mixColors(light, hour.sky.at(-1)!, 0.25),
});

/** Foam where the rock meets the sea. */
const drawFoam = (outline: readonly Point[], color: string, random: Random) => {
  const low = Math.max(...outline.map(([, y]) => y)) - 130;
  return fillPath(
    outline
      .filter(([x, y]) => y > low && x > 0 && x < SCENE_WIDTH)
      .map(([x, y]) =>
        createArray(7, () =>
          taperedStroke(
            x - 60 + random() * 90,
            y + 4 + random() * 16,
            randomOffset(random, 0.2),
            44 + random() * 54,
            3.4,
            4,
          ),
        ).join(''),
      )
      .join(''),
    color,
  );
};

export const coastScene =
  ({
    form = 'cape',
    land: side = 'right',
    rock = 'brown',
    boats = [[330, 640, 1.3]],
    size = 1,
    x: across,
    near = [],
    front = 'none',
    sun = [290, 392],
  }: CoastLook = {}): Scene =>
  (view) => {
    const { hour, random, subject } = view;
    const { outlines, foot, room, travellerPosition } =
      side === 'left' ? mirrorForm(forms[form]) : forms[form];
    const land = tintRock(rockColors[rock], hour);
    const grass = outlines
      .map((outline) => {
        const top = outline.filter(
          ([, y], i) => i < outline.length * 0.6 && y < Math.min(...outline.map((p) => p[1])) + 110,
        );
        return fillPath(
          polygonPath([
            ...top.map(([x, y]): Point => [x, y - 4]),
            ...[...top].reverse().map(([x, y]): Point => [x, y + 17 + random() * 10]),
          ]),
          hour.ground[0],
        );
      })
      .join('');
    return (
      drawSkyAndSun(hour, random, { sun, reach: 350, birds: form !== 'spit' }) +
      fillPath('M700 470Q900 414 1210 424V480H700ZM-10 462Q120 436 260 466H-10Z', hour.far.lit) +
      drawSea(SCENE_WIDTH, 460, SCENE_HEIGHT, hour.water, random, sun[0]) +
      outlines.map((outline) => drawCliff(outline, land, random)).join('') +
      grass +
      outlines.map((outline) => drawFoam(outline, hour.water.glitter, random)).join('') +
      (form === 'bay'
        ? fillPath('M-10 910V760Q300 720 600 742T1210 752V910Z', mixColors('#E6CB92', hour.path[0], 0.4)) +
          fillPath('M-10 760Q300 720 600 742T1210 752V764Q900 756 600 754T-10 772Z', hour.water.glitter) +
          fillPath(
            scatterStrokes(60, [0, 770, SCENE_WIDTH, SCENE_HEIGHT], [-0.1, 0.1], [26, 70], 2.4, random),
            hour.path[1],
          )
        : '') +
      drawFigureToFit(view, subject, {
        x: across ?? foot[0],
        y: foot[1],
        room: [room[0] * size, room[1] * size],
      }) +
      boats.map(([x, y, scale]) => placeDrawing(x, y, scale, sailboat().draw(random))).join('') +
      near
        .map(([part, x, y = 800, scale = 1]: PlacedFigure) => drawFigure(hour, random, part, x, y, scale))
        .join('') +
      drawTraveller(...travellerPosition, hour) +
      drawForeground(front, hour, random)
    );
  };
