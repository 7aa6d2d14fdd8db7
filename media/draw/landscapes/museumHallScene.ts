import {
  archPath,
  placeDrawing,
  drawCircle,
  getDistinctStitchMotif,
  drawStitches,
  fillPath,
  taperedStroke,
  lerp,
  mixColors,
  paletteColors,
  polygonPath,
  rectPath,
  createArray,
  type Random,
} from '../kit';
import {
  cream,
  goldColor,
  goldHighlight,
  inkColor,
  tintWithLight,
  woodColor,
  woodHighlight,
} from '../motifs/colors';
import type { FigureDrawing, PlacedFigure } from '../motifs/figure';
import { drawColumn } from '../motifs/parts';
import {
  SCENE_HEIGHT,
  drawFigureToFit,
  drawFigure,
  drawTraveller,
  SCENE_WIDTH,
  type Scene,
  type SceneContext,
} from './scene';

const hallColors = {
  madder: ['#8A2E26', '#6A201C', '#B0503C'],
  indigo: ['#2C4268', '#1F3150', '#4E6A94'],
  forest: ['#3D5A42', '#2B4232', '#65825E'],
  ochre: ['#C08A3A', '#96682A', '#DDB060'],
  plum: ['#5C3A5E', '#432A48', '#84608A'],
  sand: ['#CDAE7A', '#A88858', '#E6CFA0'],
  sea: ['#2E6468', '#1F484E', '#5A9494'],
  rose: ['#B56A5A', '#8C4C42', '#D89280'],
} as const;

export interface HallLook {
  wall?: keyof typeof hallColors;
  /** vault: brick arches; panels: an old house with a carved ceiling; gallery: tall windows; ruin: columns under a protective roof */
  style?: 'vault' | 'panels' | 'gallery' | 'ruin';
  /** Small exhibits to the left and right. */
  sides?: readonly [FigureDrawing, FigureDrawing];
  /** Whether the subject stands on a plinth, hangs on the wall, lies on the floor or stands in the room. */
  placement?: 'plinth' | 'wall' | 'floor' | 'room';
  size?: number;
  near?: readonly PlacedFigure[];
}

/** Lays the subject flat on the floor, like a mosaic seen from a footbridge. */
function layOnFloor({ hour, random }: SceneContext, part: FigureDrawing, size: number): string {
  const scale = (560 * size) / part.width;
  return placeDrawing(600, 880, [scale, scale * 0.46], tintWithLight(part.draw(random), hour.light));
}

const floorTop = 640;

function drawFloor(color: string, random: Random): string {
  const boards = createArray(23, (i) =>
    taperedStroke(600 + (i - 11) * 26, floorTop, Math.atan2(270, (i - 11) * 74), 420, 2.4),
  ).join('');
  const joints = createArray(26, () => {
    const t = random();
    const y = lerp(floorTop + 14, SCENE_HEIGHT, t * t);
    return taperedStroke(random() * SCENE_WIDTH, y, 0, 40 + t * 110, 1 + t * 1.6);
  }).join('');
  return (
    fillPath(rectPath(-10, floorTop, SCENE_WIDTH + 20, 460), color) +
    fillPath(boards, mixColors(color, '#1E1210', 0.45)) +
    fillPath(joints, mixColors(color, '#F0D9A0', 0.35))
  );
}

function drawRoom(
  style: NonNullable<HallLook['style']>,
  [wall, dark, light]: readonly [string, string, string],
  random: Random,
): string {
  const base = fillPath(rectPath(-10, -10, SCENE_WIDTH + 20, 680), wall);
  const day = '#F6E3B0';
  const window = (x: number, w: number, h: number, foot: number) =>
    fillPath(archPath(x, foot + 8, w + 26, h + 22), dark) +
    fillPath(archPath(x, foot, w, h), day) +
    fillPath(
      rectPath(x - 3, foot - h, 6, h) +
        rectPath(x - w / 2, foot - h * 0.5, w, 5) +
        rectPath(x - w / 2, foot - h * 0.25, w, 4),
      inkColor,
    );
  const beam = (x: number, w: number, foot: number) =>
    fillPath(
      polygonPath([
        [x - w / 2, foot - 200],
        [x + w / 2, foot - 200],
        [x + w / 2 + 250, SCENE_HEIGHT],
        [x - w / 2 + 60, SCENE_HEIGHT],
      ]),
      day,
      'opacity=".13"',
    );
  switch (style) {
    case 'vault': {
      const ribs = [-90, 240, 600, 960, 1290];
      const brick = createArray(170, () =>
        rectPath(random() * SCENE_WIDTH, random() * 600, 22 + random() * 20, 3.4),
      ).join('');
      return (
        base +
        fillPath(brick, light) +
        ribs
          .slice(0, -1)
          .map((x, i) => {
            const w = ribs[i + 1]! - x;
            return fillPath(
              `M${x + 26} 650V330Q${x + 26} 130 ${x + w / 2} 116Q${x + w - 26} 130 ${x + w - 26} 330V650Z`,
              dark,
            );
          })
          .join('') +
        fillPath(
          createArray(150, () =>
            rectPath(random() * SCENE_WIDTH, 170 + random() * 460, 20 + random() * 18, 3),
          ).join(''),
          mixColors(dark, wall, 0.5),
        ) +
        ribs
          .slice(1, -1)
          .map(
            (x) =>
              fillPath(rectPath(x - 26, 330, 52, 320), light) +
              fillPath(rectPath(x + 6, 330, 20, 320), wall) +
              fillPath(rectPath(x - 34, 322, 68, 16), cream),
          )
          .join('') +
        window(420, 74, 150, 360) +
        window(780, 74, 150, 360) +
        beam(420, 74, 380) +
        beam(780, 74, 380)
      );
    }
    case 'panels':
      return (
        base +
        fillPath(
          polygonPath([
            [-10, -10],
            [1210, -10],
            [1060, 130],
            [140, 130],
          ]),
          woodColor,
        ) +
        fillPath(
          createArray(13, (i) =>
            taperedStroke(150 + i * 75, 128, Math.atan2(-138, (i - 6) * 26), 150, 3),
          ).join('') + rectPath(90, 60, 1020, 4),
          woodHighlight,
        ) +
        `<g transform="translate(600 64) scale(1 .34)">${fillPath(createArray(20, (i) => taperedStroke(0, 0, (i / 20) * 6.283, 160, 11)).join(''), goldColor) + drawCircle(0, 0, 34, goldHighlight)}</g>` +
        fillPath(rectPath(140, 130, 920, 12) + rectPath(-10, 500, 1220, 10), woodColor) +
        fillPath(
          createArray(20, (i) => rectPath(i * 62 - 10, 512, 50, 120)).join(''),
          mixColors(woodColor, wall, 0.25),
        ) +
        fillPath(
          createArray(20, (i) => taperedStroke(i * 62 + 4, 524, 1.57, 90, 2.4)).join(''),
          woodHighlight,
        ) +
        window(230, 96, 190, 440) +
        window(970, 96, 190, 440) +
        beam(230, 96, 460) +
        beam(970, 96, 460) +
        fillPath(
          createArray(
            9,
            (i) => `M${400 + i * 46} 172q11 -13 23 0q12 -13 23 0q-12 12 -23 2q-11 10 -23 -2Z`,
          ).join(''),
          light,
        )
      );
    case 'gallery':
      return (
        base +
        fillPath(rectPath(-10, 96, 1220, 14) + rectPath(-10, 560, 1220, 10), light) +
        fillPath(rectPath(-10, 572, 1220, 76), dark) +
        [130, 340, 860, 1070].map((x) => window(x, 92, 300, 500) + beam(x, 92, 500)).join('') +
        fillPath(
          createArray(60, () => taperedStroke(random() * SCENE_WIDTH, 10 + random() * 70, 0, 60, 2.4)).join(
            '',
          ),
          light,
        )
      );
    case 'ruin':
      return (
        base +
        fillPath(
          createArray(9, (i) =>
            polygonPath([
              [i * 150 - 40, -10],
              [i * 150 + 20, -10],
              [i * 150 + 90, 150],
              [i * 150 + 60, 150],
            ]),
          ).join(''),
          light,
        ) +
        fillPath(rectPath(-10, 146, 1220, 16), dark) +
        fillPath(rectPath(-10, 162, 1220, 130), day) +
        fillPath(createArray(13, (i) => rectPath(i * 100 - 4, 162, 8, 130)).join(''), dark) +
        [90, 290, 910, 1110]
          .map((x, i) => drawColumn(x, 660, 42, i % 2 ? 300 : 210, { broken: i % 2 === 0 }))
          .join('') +
        fillPath(
          createArray(90, () =>
            rectPath(random() * SCENE_WIDTH, 320 + random() * 290, 26 + random() * 22, 3.4),
          ).join(''),
          light,
        )
      );
  }
}

/** A room of a museum, with light falling through the windows. */
export const museumHallScene =
  ({
    wall = 'madder',
    style = 'panels',
    sides,
    placement = 'plinth',
    size = 1,
    near = [],
  }: HallLook = {}): Scene =>
  (view) => {
    const { random, subject } = view;
    const tones = hallColors[wall];
    const [, dark, light] = tones;
    const hour = { ...view.hour, light: '#FFF6E4' };
    const inside = { ...view, hour };
    const lamp = fillPath(
      createArray(48, (i) =>
        taperedStroke(
          600 + Math.cos((i / 48) * 6.283) * 190,
          380 + Math.sin((i / 48) * 6.283) * 190,
          (i / 48) * 6.283,
          60 + random() * 60,
          6,
        ),
      ).join(''),
      light,
    );
    const small = (part: FigureDrawing, x: number) =>
      fillPath(rectPath(x - 84, 566, 168, 130), woodColor) +
      fillPath(
        createArray(5, (i) => taperedStroke(x - 70 + i * 34, 578, 1.57, 104, 3)).join(''),
        woodHighlight,
      ) +
      fillPath(rectPath(x - 94, 556, 188, 14), goldColor) +
      drawFigureToFit(inside, part, { x, y: 556, room: [130, 150] });
    const plinth =
      fillPath(
        polygonPath([
          [452, 620],
          [748, 620],
          [770, 770],
          [430, 770],
        ]),
        cream,
      ) +
      fillPath(
        polygonPath([
          [668, 620],
          [748, 620],
          [770, 770],
          [680, 770],
        ]),
        mixColors(cream, '#4A2430', 0.34),
      ) +
      fillPath(rectPath(436, 606, 328, 18), goldColor) +
      fillPath(rectPath(436, 621, 328, 4), inkColor) +
      drawStitches(
        getDistinctStitchMotif(Math.floor(random() * 20), 5, 2),
        7,
        [paletteColors.madder, paletteColors.goldDark],
        560,
        696,
      );
    const foot = { wall: 560, plinth: 606, floor: 0, room: 716 }[placement];
    const place =
      placement === 'room' ? ([560 * size, 440 * size] as const) : ([360 * size, 400 * size] as const);
    // the viewer looks down at a floor, so the room moves up in the picture
    const lifted = (drawing: string, by: number) =>
      placement === 'floor' ? placeDrawing(0, -by, 1, drawing) : drawing;
    return (
      lifted(drawRoom(style, tones, random) + drawFloor(mixColors('#8A5A3C', dark, 0.25), random), 170) +
      (placement === 'floor' || placement === 'room' ? '' : lamp) +
      (sides ? small(sides[0], 200) + small(sides[1], 1000) : '') +
      (placement === 'plinth' ? plinth : '') +
      (placement === 'wall' ? fillPath(rectPath(430, 575, 340, 8), goldColor) : '') +
      (placement === 'floor'
        ? lifted(layOnFloor(inside, subject, size), 70)
        : drawFigureToFit(inside, subject, { x: 600, y: foot, room: place })) +
      near
        .map(([part, x, y = 800, scale = 1]: PlacedFigure) => drawFigure(hour, random, part, x, y, scale))
        .join('') +
      drawTraveller({ floor: 150, room: 110, plinth: 250, wall: 250 }[placement], 1000, 4.6, hour)
    );
  };
