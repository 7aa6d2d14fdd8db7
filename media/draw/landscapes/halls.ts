import {
  arch,
  at,
  circle,
  distinctMotif,
  embroider,
  fill,
  gouge,
  lerp,
  mix,
  palette,
  polygon,
  rect,
  times,
  type Random,
} from '../kit';
import { cream, gold, goldCut, ink, lit, wood, woodCut } from '../motifs/colours';
import type { Figure, Placed } from '../motifs/figure';
import { column } from '../motifs/parts';
import { height, stand, standing, traveller, width, type Scene, type View } from './view';

const hallColours = {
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
  wall?: keyof typeof hallColours;
  /** vault: brick arches; panels: an old house with a carved ceiling; gallery: tall windows; ruin: columns under a protective roof */
  style?: 'vault' | 'panels' | 'gallery' | 'ruin';
  /** Small exhibits to the left and right. */
  sides?: readonly [Figure, Figure];
  /** Whether the subject stands on a plinth, hangs on the wall, lies on the floor or stands in the room. */
  shown?: 'plinth' | 'wall' | 'floor' | 'room';
  size?: number;
  near?: readonly Placed[];
}

/** A mosaic on the floor, seen from a footbridge. */
function layOnFloor({ hour, random }: View, part: Figure, size: number): string {
  const scale = (560 * size) / part.width;
  return at(600, 880, [scale, scale * 0.46], lit(part.draw(random), hour.light));
}

const floorTop = 640;

function drawFloor(colour: string, random: Random): string {
  const boards = times(23, (i) =>
    gouge(600 + (i - 11) * 26, floorTop, Math.atan2(270, (i - 11) * 74), 420, 2.4),
  ).join('');
  const joints = times(26, () => {
    const t = random();
    const y = lerp(floorTop + 14, height, t * t);
    return gouge(random() * width, y, 0, 40 + t * 110, 1 + t * 1.6);
  }).join('');
  return (
    fill(rect(-10, floorTop, width + 20, 460), colour) +
    fill(boards, mix(colour, '#1E1210', 0.45)) +
    fill(joints, mix(colour, '#F0D9A0', 0.35))
  );
}

function drawRoom(
  style: NonNullable<HallLook['style']>,
  [wall, dark, light]: readonly [string, string, string],
  random: Random,
): string {
  const base = fill(rect(-10, -10, width + 20, 680), wall);
  const day = '#F6E3B0';
  const window = (x: number, w: number, h: number, foot: number) =>
    fill(arch(x, foot + 8, w + 26, h + 22), dark) +
    fill(arch(x, foot, w, h), day) +
    fill(
      rect(x - 3, foot - h, 6, h) +
        rect(x - w / 2, foot - h * 0.5, w, 5) +
        rect(x - w / 2, foot - h * 0.25, w, 4),
      ink,
    );
  const beam = (x: number, w: number, foot: number) =>
    fill(
      polygon([
        [x - w / 2, foot - 200],
        [x + w / 2, foot - 200],
        [x + w / 2 + 250, height],
        [x - w / 2 + 60, height],
      ]),
      day,
      'opacity=".13"',
    );
  switch (style) {
    case 'vault': {
      const ribs = [-90, 240, 600, 960, 1290];
      const brick = times(170, () => rect(random() * width, random() * 600, 22 + random() * 20, 3.4)).join(
        '',
      );
      return (
        base +
        fill(brick, light) +
        ribs
          .slice(0, -1)
          .map((x, i) => {
            const w = ribs[i + 1]! - x;
            return fill(
              `M${x + 26} 650V330Q${x + 26} 130 ${x + w / 2} 116Q${x + w - 26} 130 ${x + w - 26} 330V650Z`,
              dark,
            );
          })
          .join('') +
        fill(
          times(150, () => rect(random() * width, 170 + random() * 460, 20 + random() * 18, 3)).join(''),
          mix(dark, wall, 0.5),
        ) +
        ribs
          .slice(1, -1)
          .map(
            (x) =>
              fill(rect(x - 26, 330, 52, 320), light) +
              fill(rect(x + 6, 330, 20, 320), wall) +
              fill(rect(x - 34, 322, 68, 16), cream),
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
        fill(
          polygon([
            [-10, -10],
            [1210, -10],
            [1060, 130],
            [140, 130],
          ]),
          wood,
        ) +
        fill(
          times(13, (i) => gouge(150 + i * 75, 128, Math.atan2(-138, (i - 6) * 26), 150, 3)).join('') +
            rect(90, 60, 1020, 4),
          woodCut,
        ) +
        `<g transform="translate(600 64) scale(1 .34)">${fill(times(20, (i) => gouge(0, 0, (i / 20) * 6.283, 160, 11)).join(''), gold) + circle(0, 0, 34, goldCut)}</g>` +
        fill(rect(140, 130, 920, 12) + rect(-10, 500, 1220, 10), wood) +
        fill(times(20, (i) => rect(i * 62 - 10, 512, 50, 120)).join(''), mix(wood, wall, 0.25)) +
        fill(times(20, (i) => gouge(i * 62 + 4, 524, 1.57, 90, 2.4)).join(''), woodCut) +
        window(230, 96, 190, 440) +
        window(970, 96, 190, 440) +
        beam(230, 96, 460) +
        beam(970, 96, 460) +
        fill(
          times(9, (i) => `M${400 + i * 46} 172q11 -13 23 0q12 -13 23 0q-12 12 -23 2q-11 10 -23 -2Z`).join(
            '',
          ),
          light,
        )
      );
    case 'gallery':
      return (
        base +
        fill(rect(-10, 96, 1220, 14) + rect(-10, 560, 1220, 10), light) +
        fill(rect(-10, 572, 1220, 76), dark) +
        [130, 340, 860, 1070].map((x) => window(x, 92, 300, 500) + beam(x, 92, 500)).join('') +
        fill(times(60, () => gouge(random() * width, 10 + random() * 70, 0, 60, 2.4)).join(''), light)
      );
    case 'ruin':
      return (
        base +
        fill(
          times(9, (i) =>
            polygon([
              [i * 150 - 40, -10],
              [i * 150 + 20, -10],
              [i * 150 + 90, 150],
              [i * 150 + 60, 150],
            ]),
          ).join(''),
          light,
        ) +
        fill(rect(-10, 146, 1220, 16), dark) +
        fill(rect(-10, 162, 1220, 130), day) +
        fill(times(13, (i) => rect(i * 100 - 4, 162, 8, 130)).join(''), dark) +
        [90, 290, 910, 1110]
          .map((x, i) => column(x, 660, 42, i % 2 ? 300 : 210, { broken: i % 2 === 0 }))
          .join('') +
        fill(
          times(90, () => rect(random() * width, 320 + random() * 290, 26 + random() * 22, 3.4)).join(''),
          light,
        )
      );
  }
}

/** A room of a museum, with light falling through the windows. */
export const hall =
  ({
    wall = 'madder',
    style = 'panels',
    sides,
    shown = 'plinth',
    size = 1,
    near = [],
  }: HallLook = {}): Scene =>
  (view) => {
    const { random, subject } = view;
    const tones = hallColours[wall];
    const [, dark, light] = tones;
    const hour = { ...view.hour, light: '#FFF6E4' };
    const inside = { ...view, hour };
    const lamp = fill(
      times(48, (i) =>
        gouge(
          600 + Math.cos((i / 48) * 6.283) * 190,
          380 + Math.sin((i / 48) * 6.283) * 190,
          (i / 48) * 6.283,
          60 + random() * 60,
          6,
        ),
      ).join(''),
      light,
    );
    const small = (part: Figure, x: number) =>
      fill(rect(x - 84, 566, 168, 130), wood) +
      fill(times(5, (i) => gouge(x - 70 + i * 34, 578, 1.57, 104, 3)).join(''), woodCut) +
      fill(rect(x - 94, 556, 188, 14), gold) +
      stand(inside, part, { x, y: 556, room: [130, 150] });
    const plinth =
      fill(
        polygon([
          [452, 620],
          [748, 620],
          [770, 770],
          [430, 770],
        ]),
        cream,
      ) +
      fill(
        polygon([
          [668, 620],
          [748, 620],
          [770, 770],
          [680, 770],
        ]),
        mix(cream, '#4A2430', 0.34),
      ) +
      fill(rect(436, 606, 328, 18), gold) +
      fill(rect(436, 621, 328, 4), ink) +
      embroider(
        distinctMotif(Math.floor(random() * 20), 5, 2),
        7,
        [palette.madder, palette.goldDark],
        560,
        696,
      );
    const foot = { wall: 560, plinth: 606, floor: 0, room: 716 }[shown];
    const place =
      shown === 'room' ? ([560 * size, 440 * size] as const) : ([360 * size, 400 * size] as const);
    // the viewer looks down at a floor, so the room moves up in the picture
    const lifted = (drawing: string, by: number) => (shown === 'floor' ? at(0, -by, 1, drawing) : drawing);
    return (
      lifted(drawRoom(style, tones, random) + drawFloor(mix('#8A5A3C', dark, 0.25), random), 170) +
      (shown === 'floor' || shown === 'room' ? '' : lamp) +
      (sides ? small(sides[0], 200) + small(sides[1], 1000) : '') +
      (shown === 'plinth' ? plinth : '') +
      (shown === 'wall' ? fill(rect(430, 575, 340, 8), gold) : '') +
      (shown === 'floor'
        ? lifted(layOnFloor(inside, subject, size), 70)
        : stand(inside, subject, { x: 600, y: foot, room: place })) +
      near
        .map(([part, x, y = 800, scale = 1]: Placed) => standing(hour, random, part, x, y, scale))
        .join('') +
      traveller({ floor: 150, room: 110, plinth: 250, wall: 250 }[shown], 1000, 4.6, hour)
    );
  };
