/*
 * Draws a mountain scene as an SVG string with the subject on the highest point, and offers two
 * small figures for summits. The chosen form sets both the outline and the place of the subject,
 * so the two have to agree. Clouds take the place of the ground and the firs: one bank goes behind
 * the subject and one in front. The mountain and the pools are built before the sky, so they take
 * their random numbers first although they are painted over it.
 */
import {
  randomOffset,
  placeDrawing,
  fillPath,
  taperedStroke,
  mixColors,
  polygonPath,
  createArray,
  type Point,
  scatterStrokes,
} from '../kit';
import { createFigure, type FigureDrawing, type PlacedFigure } from '../motifs/figure';
import { drawFir, drawMountain } from '../motifs/nature';
import { drawBackground, drawSkyAndSun } from './layers';
import { SCENE_HEIGHT, drawFigure, drawTraveller, SCENE_WIDTH, type Scene } from './scene';

export interface SummitLook {
  /** horn: one sharp peak; twins: a saddle between two; dome: a broad round back; wall: a long crest; pyramid: even sides */
  form?: 'horn' | 'twins' | 'dome' | 'wall' | 'pyramid';
  snow?: boolean;
  rock?: string;
  /** Whether clouds lie below the summit. */
  clouds?: boolean;
  /**
   * Number of pools, taken in list order: 0 gives none, and anything above 7 still gives 7.
   * Without clouds, a value above 0 also raises the left end of the ground line from 742 to 650,
   * so that the higher pools lie on the ground.
   */
  lakes?: number;
  /**
   * Middle of the mountain, from which the peaks are offset. The sun goes to the other side: to
   * 250 when this is above 600, otherwise to 940.
   */
  x?: number;
  near?: readonly PlacedFigure[];
  size?: number;
}

/**
 * Peaks are painted in list order, so later ones cover earlier ones. `summitScene` draws the dome
 * from paths of its own and takes just the sideways position of its top from here; the heights of
 * a dome only decide which entry counts as that top.
 */
const summitShapes: Record<
  NonNullable<SummitLook['form']>,
  readonly (readonly [dx: number, halfWidth: number, rise: number])[]
> = {
  horn: [
    [-330, 330, 250],
    [330, 380, 270],
    [0, 480, 520],
  ],
  twins: [
    [-150, 400, 430],
    [170, 430, 480],
  ],
  dome: [
    [-260, 480, 240],
    [280, 520, 250],
    [0, 700, 330],
  ],
  wall: [
    [-430, 300, 330],
    [-200, 320, 400],
    [60, 340, 440],
    [320, 330, 380],
    [540, 320, 300],
  ],
  pyramid: [
    [-420, 360, 220],
    [0, 560, 470],
  ],
};

/** A mountain seen from a ridge close by, with a small subject on its top. */
export const summitScene =
  ({
    form = 'horn',
    snow = true,
    rock,
    clouds = false,
    lakes = 0,
    x = 640,
    near = [],
    size = 1,
  }: SummitLook = {}): Scene =>
  (view) => {
    const { hour, random, subject } = view;
    const foot = 760;
    // The last sky color tints the mist and, when `rock` is given, the mountain. An empty `sky`
    // falls back to the sun color.
    const horizon = hour.sky.at(-1) ?? hour.sun;
    const look = rock
      ? {
          lit: mixColors(rock, horizon, 0.3),
          shade: mixColors(rock, hour.near.shade, 0.6),
          cut: mixColors(rock, horizon, 0.5),
        }
      : { lit: mixColors(hour.near.lit, '#D9C9A4', 0.35), shade: hour.near.shade, cut: hour.near.cut };
    const peaks = summitShapes[form];
    // Finds the highest peak; among equal heights the earlier one stays. For `wall` it is [60,
    // 340, 440], so with `x` at 640 the subject stands at x 700 and y 760 - 440 * 0.955 = 339.8, a
    // little below the nominal tip.
    const [topX, , rise] = peaks.reduce((a, b) => (b[2] > a[2] ? b : a));
    const round = form === 'dome';
    // The crest of the dome peaks about 335 above the foot line, and the subject is placed at 334,
    // so a change to these curves has to be carried over to that number.
    const back = round
      ? fillPath(
          `M${x - 760} ${foot}Q${x - 420} ${foot - 250} ${x - 120} ${foot - 326}Q${x} ${foot - 346} ${x + 130} ${foot - 322}Q${x + 450} ${foot - 240} ${x + 800} ${foot}Z`,
          look.lit,
        ) +
        fillPath(
          `M${x + 10} ${foot - 336}Q${x + 60} ${foot - 344} ${x + 130} ${foot - 322}Q${x + 450} ${foot - 240} ${x + 800} ${foot}H${x + 180}Q${x + 120} ${foot - 150} ${x + 10} ${foot - 336}Z`,
          look.shade,
        ) +
        fillPath(
          scatterStrokes(80, [x - 520, foot - 200, x + 60, foot - 10], [1.9, 2.4], [26, 80], 3.4, random),
          look.shade,
        ) +
        fillPath(
          scatterStrokes(70, [x + 140, foot - 180, x + 620, foot - 10], [0.6, 1], [26, 80], 3.4, random),
          look.cut,
        ) +
        (snow
          ? fillPath(
              createArray(9, (i) =>
                taperedStroke(
                  x - 250 + i * 60,
                  foot - 290 + Math.abs(i - 4) * 22,
                  0.2 + randomOffset(random, 0.5),
                  90 + random() * 60,
                  11,
                ),
              ).join(''),
              hour.snow,
            )
          : '')
      : peaks
          .map(([dx, w, h]) =>
            drawMountain(
              x + dx,
              foot,
              w,
              h,
              { ...look, snow: snow ? hour.snow : undefined, cuts: Math.round(h / 6) },
              random,
            ),
          )
          .join('');
    // A bank of cloud with a wavy top near `y`, filled down to 910 so that its lower edge falls
    // outside the picture, which is 900 high. Forty streaks start between 10 and 80 below `y`.
    const mist = (y: number, color: string) =>
      fillPath(
        `M-10 ${y}Q90 ${y - 40} 190 ${y - 8}Q290 ${y - 50} 420 ${y - 12}Q540 ${y - 54} 660 ${y - 10}Q800 ${y - 52} 930 ${y - 14}Q1060 ${y - 50} 1210 ${y - 6}V910H-10Z`,
        color,
      ) +
      fillPath(
        createArray(40, () =>
          taperedStroke(
            random() * SCENE_WIDTH,
            y + 10 + random() * 70,
            randomOffset(random, 0.06),
            60 + random() * 120,
            3.4,
          ),
        ).join(''),
        mixColors(color, hour.far.lit, 0.5),
      );
    const pale = mixColors(horizon, '#FFFFFF', 0.35);
    const pools = (
      [
        [560, 770, 120],
        [830, 720, 90],
        [330, 735, 86],
        [700, 690, 60],
        [1000, 770, 100],
        [470, 690, 50],
        [900, 672, 44],
      ] as const
    )
      .slice(0, lakes)
      .map(
        ([px, py, r]) =>
          `<ellipse cx="${px}" cy="${py}" rx="${r}" ry="${r * 0.24}" fill="${hour.water.water}" stroke="${hour.ground[1]}" stroke-width="5"/>` +
          fillPath(
            createArray(5, () =>
              taperedStroke(
                px - r * 0.7 + random() * r * 0.7,
                py + randomOffset(random, r * 0.26),
                0,
                r * 0.6,
                2.4,
              ),
            ).join(''),
            hour.water.light,
          ),
      )
      .join('');
    // The near ground on the left, which carries the traveller. At x 190 its edge is at about 755,
    // so his feet at 770 are just inside it; the two have to move together.
    const shoulder: Point[] = [
      [-10, 910],
      [-10, 742],
      [120, 730],
      [230, 770],
      [360, 790],
      [470, 850],
      [540, 910],
    ];
    // The subject is painted after the lower mist or the ground, and before the front mist or the
    // firs. Its scale is capped at 0.8, which applies to figures up to 137.5 high; one of height
    // 275 gets 0.4 before `size` is applied.
    return (
      drawSkyAndSun(hour, random, { sun: [x > 600 ? 250 : 940, 230], reach: 420, birds: true }) +
      drawBackground('ridge', hour, random, 640) +
      back +
      (clouds
        ? mist(690, pale)
        : fillPath(
            `M-10 ${lakes ? 650 : 742}Q300 ${lakes ? 640 : 716} 700 ${lakes ? 656 : 744}T1210 ${lakes ? 640 : 730}V910H-10Z`,
            hour.ground[0],
          ) +
          fillPath(
            scatterStrokes(
              110,
              [0, lakes ? 664 : 754, SCENE_WIDTH, SCENE_HEIGHT],
              [-0.8, -0.2],
              [16, 50],
              2.8,
              random,
            ),
            hour.ground[1],
          )) +
      pools +
      drawFigure(
        hour,
        random,
        subject,
        x + topX,
        foot - (round ? 334 : rise * 0.955),
        size * Math.min(0.8, 110 / subject.height),
        3,
      ) +
      (clouds
        ? mist(800, mixColors(pale, hour.far.lit, 0.2))
        : (
            [
              [1080, 800, 120],
              [1150, 830, 170],
              [990, 830, 90],
            ] as const
          )
            .map(([px, py, h]) => placeDrawing(px, py, 1, drawFir(h, hour.forest[0], hour.forest[1], random)))
            .join('')) +
      fillPath(polygonPath(shoulder), hour.foreground[0]) +
      fillPath(scatterStrokes(40, [10, 770, 300, 890], [0.2, 0.7], [20, 60], 3, random), hour.foreground[1]) +
      near
        .map(([part, px, py = 800, scale = 1]: PlacedFigure) => drawFigure(hour, random, part, px, py, scale))
        .join('') +
      drawTraveller(190, 770, 1.5, hour)
    );
  };

/** The pile of stones that marks a summit. */
export const summitCairn = (): FigureDrawing =>
  createFigure(
    80,
    70,
    () =>
      fillPath(
        'M-36 0L-30 -14H30L36 0ZM-26 -14L-20 -28H22L27 -14ZM-16 -28L-11 -42H13L17 -28ZM-7 -42L0 -58L8 -42Z',
        '#8A7E70',
      ) + fillPath(taperedStroke(-24, -10, 0, 30, 2) + taperedStroke(-16, -24, 0, 22, 2), '#E3CBA0'),
  );

/** A signpost with a flag. */
export const summitSign = (): FigureDrawing =>
  createFigure(
    90,
    120,
    () =>
      fillPath('M-3 0V-118H3V0Z', '#5A3628') +
      fillPath('M3 -118Q22 -126 46 -116V-106Q22 -114 3 -108Z', '#F7EBCB') +
      fillPath('M3 -108Q22 -114 46 -106V-96Q22 -104 3 -98Z', '#3F7A52') +
      fillPath('M3 -98Q22 -104 46 -96V-86Q22 -94 3 -88Z', '#B3402C') +
      fillPath('M-40 -66H20L30 -57L20 -48H-40Z', '#E8CF83') +
      fillPath(taperedStroke(-34, -57, 0, 44, 1.8), '#2B1F22'),
  );
