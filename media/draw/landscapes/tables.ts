/*
 * Builds four scenes as SVG strings: a table, a surface seen from above, a wall of shelves and a
 * workbench. Each factory copies a set of hour colors and replaces its `light`, so that the
 * subject is tinted for the room while a window view keeps the outdoor colors. Table and workbench
 * pick that hour from their own options; the other two start from the hour in the view. Some
 * layers are built before the final string is joined, so random numbers are taken in a different
 * order from the painting.
 */
import {
  randomOffset,
  placeDrawing,
  randomBetween,
  drawCircle,
  getDistinctStitchMotif,
  drawStitches,
  fillPath,
  taperedStroke,
  mixColors,
  formatSvgNumber,
  polygonPath,
  rayStrokes,
  rectPath,
  scatterStrokes,
  createArray,
  type Point,
  type Random,
} from '../kit';
import { cream, goldColor, inkColor, tintWithLight, woodColor, woodHighlight } from '../motifs/colors';
import { createFigure, type FigureDrawing, type PlacedFigure } from '../motifs/figure';
import { drawInkOutlinedShape } from '../motifs/parts';
import { hourColors, type HourColors, type HourName } from './hourColors';
import { drawWindowView, wallPaints, type WallPaint } from './rooms';
import { drawFigureToFit, drawFigure, drawTraveller, type Scene } from './scene';

/** The traveller's pack and hat, for close-ups that have no room for him. */
const backpackWithHat = (): FigureDrawing =>
  createFigure(
    130,
    170,
    () =>
      drawInkOutlinedShape('M-52 0Q-64 -80 -44 -116Q0 -136 44 -116Q64 -80 52 0Z', '#C43A26') +
      drawInkOutlinedShape('M-36 -8V-54Q0 -66 36 -54V-8Z', '#A12C1E', 3) +
      fillPath(taperedStroke(-40, -104, 1.5, 70, 6) + taperedStroke(-24, -46, 1.5, 34, 4), '#F08A5E') +
      fillPath(rectPath(-7, -66, 14, 22), '#2B1F22') +
      drawInkOutlinedShape(
        'M-74 -112Q-30 -126 -34 -146Q-10 -170 30 -148Q34 -128 78 -112Q0 -92 -74 -112Z',
        '#F4E3B4',
        3,
      ) +
      fillPath('M-34 -134Q0 -122 32 -134L34 -126Q0 -112 -38 -126Z', '#8E2F26'),
  );

/** The traveller's hat upside down, seen from above. */
const drawHat = (x: number, y: number) =>
  `<ellipse cx="${x}" cy="${y}" rx="92" ry="84" fill="#F4E3B4" stroke="${inkColor}" stroke-width="4"/>` +
  `<ellipse cx="${x + 4}" cy="${y - 2}" rx="50" ry="45" fill="#8E2F26"/>` +
  `<ellipse cx="${x + 4}" cy="${y - 5}" rx="43" ry="38" fill="#FBEFC8" stroke="${inkColor}" stroke-width="2.5"/>` +
  fillPath(
    createArray(10, (i) =>
      taperedStroke(x + Math.cos(i * 0.63) * 56, y + Math.sin(i * 0.63) * 52, i * 0.63 + 1.4, 28, 3),
    ).join(''),
    '#C9AC72',
  );

export interface TableLook {
  paint?: WallPaint;
  /**
   * The hour outside the window. It takes the place of the hour in the view, which this scene
   * leaves unused.
   */
  hour?: HourName;
  /** What is behind the subject: a window, a shelf of jars, or a wall in lamplight. */
  wall?: 'window' | 'shelf' | 'lamp';
  cloth?: 'linen' | 'striped' | 'bare' | 'red';
  /**
   * Center of the subject. Above 600 the window and the pack go to the left, otherwise to the
   * right.
   */
  x?: number;
  size?: number;
  near?: readonly PlacedFigure[];
  /**
   * Picks the stitched motif through `seed * 3 + 2`, so 0 asks for 2 and 1 asks for 5. It has no
   * effect on striped or bare tables.
   */
  seed?: number;
}

/**
 * Pairs of table top and front edge. Linen and striped cloth have the same pair and differ in the
 * pattern drawn over it.
 */
const tableColors = {
  bare: [woodHighlight, woodColor],
  red: ['#A33A2A', '#6E1A16'],
  linen: [cream, '#D8C08C'],
  striped: [cream, '#D8C08C'],
} as const;

/** A close-up of a thing on a table. */
export const tableScene =
  ({
    paint = 'lime',
    hour: outside = 'clear',
    wall = 'window',
    cloth = 'linen',
    x = 700,
    size = 1,
    near = [],
    seed = 0,
  }: TableLook = {}): Scene =>
  (view) => {
    const { random, subject } = view;
    const day = hourColors[outside];
    // A copy, so the shared entry in `hourColors` stays as it is. Moonlit hours and the lamp wall
    // get the deeper yellow light, while `day` is kept for the window view.
    const hour: HourColors = { ...day, light: day.moon || wall === 'lamp' ? '#F0D2A0' : '#FFF8EA' };
    const [plain, dark, light] = wallPaints[paint];
    const aside = x > 600 ? 300 : 900;
    const drawBehind = () => {
      switch (wall) {
        case 'window':
          // The last polygon is a beam of light. It starts on the side of the window that is
          // nearer to the subject and ends 420 beyond the subject's center: with `x` at 700 it
          // runs from 500 to 1120.
          return (
            fillPath(rectPath(aside - 218, 66, 436, 480), woodColor) +
            drawWindowView(
              rectPath(aside - 196, 88, 392, 430),
              400,
              day,
              random,
              rectPath(aside - 6, 88, 12, 430) + rectPath(aside - 196, 290, 392, 10),
            ) +
            fillPath(rectPath(aside - 246, 518, 492, 30), woodHighlight) +
            fillPath(
              polygonPath([
                [aside + (x > 600 ? 200 : -200), 100],
                [aside + (x > 600 ? 200 : -200), 500],
                [x + (x > 600 ? 420 : -420), 680],
                [x + (x > 600 ? 420 : -420), 380],
              ]),
              day.moon ? '#9FB2D8' : '#FFE9B4',
              'opacity=".2"',
            )
          );
        case 'shelf':
          return (
            fillPath(rectPath(-10, 250, 1220, 18) + rectPath(-10, 480, 1220, 18), woodColor) +
            createArray(13, (i) => {
              // Odd jars stand on the upper board and even ones on the lower, so neighbors on one
              // board are about 184 apart. The broadest jar is 2.2 * 36 = 79.2 wide, as `w` is
              // only half of the width at its foot.
              const [px, py] = [60 + i * 92 + randomOffset(random, 16), i % 2 ? 250 : 480] as const;
              const [w, h] = [randomBetween(random, 24, 36), randomBetween(random, 60, 130)];
              return (
                drawInkOutlinedShape(
                  `M${px - w} ${py}L${px - w * 1.1} ${py - h * 0.7}Q${px - w} ${py - h * 0.9} ${px - w * 0.5} ${py - h}H${px + w * 0.5}Q${px + w} ${py - h * 0.9} ${px + w * 1.1} ${py - h * 0.7}L${px + w} ${py}Z`,
                  mixColors(['#B9683F', '#4E7A68', '#D9A93A', '#8A7E70'][i % 4]!, plain, 0.34),
                  3,
                ) +
                fillPath(
                  taperedStroke(px - w * 0.6, py - h * 0.7, 1.5, h * 0.5, 4),
                  mixColors('#F3C08A', plain, 0.3),
                )
              );
            }).join('')
          );
        case 'lamp':
          return (
            fillPath(rayStrokes(x, 420, 90, 720, 70, 9, random), mixColors(plain, light, 0.7)) +
            drawCircle(x, 420, 230, mixColors(plain, light, 0.5))
          );
      }
    };
    // Built here, so the things on the wall take their random numbers ahead of the table and of
    // the wall strokes painted beneath them.
    const behind = drawBehind();
    const top = 640;
    const [board, edge] = tableColors[cloth];
    const drawPattern = () => {
      if (cloth === 'bare')
        return fillPath(
          createArray(44, () =>
            taperedStroke(random() * 1200 - 60, top + 12 + random() * 140, 0, 90 + random() * 200, 3),
          ).join(''),
          woodColor,
        );
      // Stripes widen towards the viewer, from 96 to 116 per step, and hang straight down from
      // 800. The one for `i` = 5 runs from 542.4 to 580.8 at the back and from 530.4 to 576.8 at
      // the front.
      if (cloth === 'striped')
        return fillPath(
          createArray(12, (i) =>
            polygonPath([
              [600 + (i - 5.6) * 96, top],
              [600 + (i - 5.2) * 96, top],
              [600 + (i - 5.2) * 116, 800],
              [600 + (i - 5.2) * 116, 910],
              [600 + (i - 5.6) * 116, 910],
              [600 + (i - 5.6) * 116, 800],
            ]),
          ).join(''),
          '#9B2D20',
        );
      // Linen and red cloth get this far. The six motifs are requested with the same arguments and
      // differ only in place and in their second color.
      const motifs = createArray(6, (i) =>
        drawStitches(
          getDistinctStitchMotif(seed * 3 + 2, 4, 2),
          10,
          ['#9B2D20', i % 2 ? inkColor : '#3F5A36'],
          i * 220 + 50,
          852,
        ),
      );
      return motifs.join('') + fillPath(rectPath(-10, 798, 1220, 5) + rectPath(-10, 902, 1220, 5), '#9B2D20');
    };
    // The back edge is narrower than the picture and the sides run out of it at `top + 34`. The
    // front edge begins at 796 and overlaps the top by 4, so that no gap opens between them.
    const covering =
      fillPath(
        polygonPath([
          [-10, top + 34],
          [60, top],
          [1140, top],
          [1210, top + 34],
          [1210, 800],
          [-10, 800],
        ]),
        board,
      ) +
      fillPath(rectPath(-10, 796, 1220, 120), edge) +
      drawPattern();
    // The shadow lies around y 742 and is painted before the subject, whose foot is at 752.
    // Figures in `near` stand at 770 by default and are painted later, so they appear in front.
    return (
      fillPath(rectPath(-10, -10, 1220, 700), plain) +
      fillPath(
        scatterStrokes(90, [-40, 0, 1200, 620], [-0.06, 0.06], [30, 90], 2.6, random),
        mixColors(plain, light, 0.6),
      ) +
      behind +
      covering +
      fillPath(
        `M${x - 210} 742Q${x} 700 ${x + 330} 736Q${x + 180} 778 ${x - 60} 776Q${x - 190} 772 ${x - 210} 742Z`,
        mixColors(board, dark, 0.5),
      ) +
      drawFigureToFit({ ...view, hour }, subject, { x, y: 752, room: [600 * size, 590 * size] }) +
      near
        .map(([part, px, py = 770, s = 1]: PlacedFigure) => drawFigure(hour, random, part, px, py, s))
        .join('') +
      drawFigure(hour, random, backpackWithHat(), x > 600 ? 90 : 1110, 900, 1.5)
    );
  };

export interface FromAboveLook {
  ground?: keyof typeof surfaceColors;
  /** The rotation of the subject in degrees. */
  turn?: number;
  size?: number;
  x?: number;
  y?: number;
  /**
   * Here `x` and `y` mean the center of a figure, not its foot, and the scale has no default.
   * These figures are painted beneath the subject.
   */
  near?: readonly (readonly [figure: FigureDrawing, x: number, y: number, scale: number, turn?: number])[];
  /**
   * `false` leaves the hat out. When unset, it goes to the lower left if the subject is beyond
   * 600, otherwise to the lower right.
   */
  hat?: Point | false;
}

/**
 * Base, dark and light tone of each surface. `fromAboveScene` also paints the shadows of figures
 * in the dark tone.
 */
const surfaceColors = {
  boards: ['#8A5A3C', '#5A3628', '#B5805A'],
  linen: ['#EBDBB0', '#CDB27C', '#F8EDCF'],
  wool: ['#8E2F26', '#5E1C18', '#C9583C'],
  sand: ['#DDBE84', '#B08D55', '#F2DDAC'],
  grass: ['#74894C', '#4C6236', '#A9BA74'],
  stone: ['#A3988A', '#71675C', '#CFC6B4'],
  /** Clear shallow water over pebbles. */
  stream: ['#4F8F8C', '#2F6A6E', '#A8D0C4'],
  /** A painted vault. It is seen from below, but drawn like the things seen from above. */
  heaven: ['#2C4268', '#1D2E4C', '#D9A93A'],
} as const;

/**
 * Returns only the marks, so the caller has to fill the base color first. The switch has no
 * default: with strict null checks, a new surface without a case here fails to compile, because
 * the function must return a string.
 */
function drawTexture(kind: keyof typeof surfaceColors, random: Random): string {
  const [plain, dark, light] = surfaceColors[kind];
  switch (kind) {
    case 'boards':
      return (
        fillPath(createArray(8, (i) => rectPath(-10, i * 122 + 20, 1220, 6)).join(''), dark) +
        fillPath(
          createArray(70, () =>
            taperedStroke(
              random() * 1200 - 80,
              random() * 900,
              randomOffset(random, 0.03),
              90 + random() * 200,
              3,
            ),
          ).join(''),
          light,
        )
      );
    case 'linen': {
      const drawMotifs = (y: number) =>
        createArray(7, (i) =>
          drawStitches(getDistinctStitchMotif(i + 4, 3, 2), 9, ['#9B2D20', inkColor], 60 + i * 180, y),
        ).join('');
      return (
        fillPath(rectPath(-10, 70, 1220, 8) + rectPath(-10, 822, 1220, 8), '#9B2D20') +
        drawMotifs(34) +
        drawMotifs(866) +
        fillPath(scatterStrokes(90, [0, 90, 1180, 800], [-0.05, 0.05], [20, 60], 2.2, random), dark)
      );
    }
    case 'wool':
      // Nine bands, 106 apart. Band colors repeat after three and diamond colors after two, so the
      // same combination returns after six bands.
      return createArray(
        9,
        (i) =>
          fillPath(rectPath(-10, i * 106 - 20, 1220, 40), ['#2B1F22', '#3C5F86', '#4E6B3C'][i % 3]!) +
          fillPath(
            createArray(13, (j) => {
              const [px, py] = [j * 100, i * 106];
              return `M${px - 40} ${py}L${px} ${py - 18}L${px + 40} ${py}L${px} ${py + 18}Z`;
            }).join(''),
            i % 2 ? goldColor : cream,
          ),
      ).join('');
    case 'stream':
      return (
        createArray(70, () => {
          const [px, py, r] = [random() * 1200, random() * 900, 16 + random() * 34];
          return `<ellipse cx="${formatSvgNumber(px)}" cy="${formatSvgNumber(py)}" rx="${formatSvgNumber(r * 1.3)}" ry="${formatSvgNumber(r)}" fill="${mixColors(plain, random() < 0.5 ? '#C9B48A' : dark, 0.4)}"/>`;
        }).join('') +
        fillPath(scatterStrokes(90, [0, 0, 1150, 900], [-0.2, 0.2], [50, 160], 5, random), light)
      );
    case 'heaven':
      return (
        fillPath(
          createArray(90, () => {
            // Each star has four tips at distance `r`, between 7 and 16, and inner corners at 0.3
            // of that in both directions.
            const [px, py, r] = [random() * 1200, random() * 900, 7 + random() * 9];
            return `M${formatSvgNumber(px)} ${formatSvgNumber(py - r)}L${formatSvgNumber(px + r * 0.3)} ${formatSvgNumber(py - r * 0.3)}L${formatSvgNumber(px + r)} ${formatSvgNumber(py)}L${formatSvgNumber(px + r * 0.3)} ${formatSvgNumber(py + r * 0.3)}L${formatSvgNumber(px)} ${formatSvgNumber(py + r)}L${formatSvgNumber(px - r * 0.3)} ${formatSvgNumber(py + r * 0.3)}L${formatSvgNumber(px - r)} ${formatSvgNumber(py)}L${formatSvgNumber(px - r * 0.3)} ${formatSvgNumber(py - r * 0.3)}Z`;
          }).join(''),
          light,
        ) + fillPath(scatterStrokes(60, [0, 0, 1200, 900], [-0.3, 0.3], [40, 120], 3, random), dark)
      );
    case 'stone':
      return createArray(20, (i) => {
        // Five slabs in each of four rows, with odd rows shifted by 90 so that the upright joints
        // don't line up. Slab 7 is column 2 of row 1, at 554 and 228. The steps exceed the slab
        // size by 16 and 14, and the dark base that `fromAboveScene` fills for stone shows through
        // as joints.
        const [px, py] = [(i % 5) * 262 - 60 + (Math.floor(i / 5) % 2) * 90, Math.floor(i / 5) * 238 - 10];
        return fillPath(rectPath(px, py, 246, 224), i % 3 ? plain : mixColors(plain, light, 0.3));
      }).join('');
    case 'grass':
      // The angles lie around -1.57, which is straight up in SVG coordinates, so the blades fan
      // out upwards. The lighter ones are painted over the darker ones.
      return (
        fillPath(scatterStrokes(260, [0, 0, 1200, 900], [-2.2, -0.9], [24, 60], 4, random), dark) +
        fillPath(scatterStrokes(160, [0, 0, 1200, 900], [-2.2, -0.9], [20, 50], 3.4, random), light)
      );
    case 'sand':
      return (
        fillPath(scatterStrokes(150, [0, 0, 1200, 900], [-0.3, 0.3], [24, 90], 3, random), dark) +
        fillPath(scatterStrokes(110, [0, 0, 1200, 900], [-0.3, 0.3], [24, 80], 3, random), light)
      );
  }
}

/** Things seen from straight above. */
export const fromAboveScene =
  ({
    ground = 'boards',
    turn = -8,
    size = 1,
    x = 600,
    y = 450,
    near = [],
    hat: hatAt = x > 600 ? [110, 800] : [1090, 800],
  }: FromAboveLook = {}): Scene =>
  (view) => {
    const { random, subject } = view;
    const hour: HourColors = { ...view.hour, light: '#FFFAEE' };
    const [plain, dark] = surfaceColors[ground];
    const lying = (part: FigureDrawing, px: number, py: number, scale: number, angle: number) => {
      const drawing = tintWithLight(part.draw(random), hour.light);
      // Figures rise from a foot at y 0, so the body is moved down by half its scaled height to
      // bring its center to the origin. A figure 200 high at scale 1.5 moves by 150. The turn
      // given later then goes round the center.
      const body = placeDrawing(0, (part.height * scale) / 2, scale, drawing);
      // Recolors the finished string instead of drawing again, because a second `draw` could take
      // other random numbers and give another shape. Only six-digit hex colors are replaced; a
      // color in another notation would keep its own tone in the shadow.
      const shadow = body.replace(/#[0-9A-Fa-f]{6}\b/g, dark);
      // The shadow is shifted in picture coordinates, so it falls to the lower right whatever the
      // angle. The body appears twice: the first copy carries the outline, and the second covers
      // the part of that stroke which lies inside the shape.
      return (
        placeDrawing(px + 15, py + 17, 1, `<g opacity=".6">${shadow}</g>`, angle) +
        placeDrawing(
          px,
          py,
          1,
          `<g stroke="${inkColor}" stroke-width="4" stroke-linejoin="round">${body}</g>` + body,
          angle,
        )
      );
    };
    const texture = drawTexture(ground, random);
    // Fits the unturned subject into 760 by 620, times `size`. `turn` isn't taken into account, so
    // a turned subject may reach beyond that box.
    const scale = Math.min((760 * size) / subject.width, (620 * size) / subject.height);
    return (
      fillPath(rectPath(-10, -10, 1220, 920), ground === 'stone' ? dark : plain) +
      texture +
      near.map(([part, px, py, s, angle = 0]) => lying(part, px, py, s, angle)).join('') +
      lying(subject, x, y, scale, turn) +
      (hatAt ? drawHat(hatAt[0], hatAt[1]) : '')
    );
  };

/** Shelves from wall to wall, with the subject on the widest board. */
export const shelvesScene =
  ({
    paint = 'oak',
    x = 700,
    things,
    size = 1,
  }: {
    paint?: WallPaint;
    x?: number;
    /**
     * Needs at least one figure, as `small` takes its index modulo the length. A short list
     * repeats along the shelves.
     */
    things: readonly FigureDrawing[];
    size?: number;
  }): Scene =>
  (view) => {
    const { random, subject } = view;
    const hour: HourColors = { ...view.hour, light: '#FFF2D8' };
    const [plain, dark, light] = wallPaints[paint];
    const rows = [300, 590, 880];
    const half = 250;
    const small = (px: number, py: number, i: number) => {
      const part = things[i % things.length]!;
      return drawFigure(hour, random, part, px, py, Math.min(150 / part.width, 200 / part.height));
    };
    const board = (l: number, r: number, y: number) =>
      fillPath(rectPath(l, y, r - l, 22), light) + fillPath(rectPath(l, y + 18, r - l, 8), inkColor);
    // Keeps the places more than 310 from the subject, so that small things stay clear of the wide
    // middle bay. With `x` at 700 this leaves 90, 270 and 1150.
    const places = [90, 270, 450, 630, 810, 990, 1150].filter((px) => Math.abs(px - x) > half + 60);
    // With more than two things, each row starts two further along: three places and five things
    // give 0 1 2, then 2 3 4, then 4 0 1. The uprights are painted after the boards and cover
    // their ends on both sides of the middle bay.
    return (
      fillPath(rectPath(-10, -10, 1220, 920), dark) +
      fillPath(
        createArray(15, (i) => rectPath(i * 84 - 10, -10, 76, 920)).join(''),
        mixColors(plain, dark, 0.45),
      ) +
      fillPath(rectPath(x - half, -10, 2 * half, 920), mixColors(plain, dark, 0.2)) +
      fillPath(rayStrokes(x, 380, 70, 330, 50, 8, random), mixColors(plain, light, 0.4)) +
      rows
        .map(
          (y, row) =>
            board(-10, x - half, y) +
            board(x + half, 1210, y) +
            places.map((px, i) => small(px, y, i + row * (things.length > 2 ? 2 : 1))).join(''),
        )
        .join('') +
      board(x - half, x + half, 700) +
      fillPath(rectPath(x - half - 12, -10, 24, 920) + rectPath(x + half - 12, -10, 24, 920), light) +
      fillPath(rectPath(x - half + 6, -10, 6, 920) + rectPath(x + half + 6, -10, 6, 920), inkColor) +
      drawFigureToFit({ ...view, hour }, subject, { x, y: 700, room: [430 * size, 560 * size] }) +
      drawFigure(hour, random, backpackWithHat(), x, 900, 1.05)
    );
  };

/** A workbench under a long window, with tools on the wall. */
export const workshopScene =
  ({
    hour: outside = 'clear',
    x = 480,
    size = 1,
    near = [],
    tools = 'chisels',
  }: {
    hour?: HourName;
    x?: number;
    size?: number;
    near?: readonly PlacedFigure[];
    tools?: 'chisels' | 'pans' | 'skeins' | 'brushes';
  } = {}): Scene =>
  (view) => {
    const { random, subject } = view;
    const day = hourColors[outside];
    // The copy keeps the other fields of the chosen hour, including `hidesTraveller`, which
    // decides whether `drawTraveller` shows him at the end.
    const hour: HourColors = { ...day, light: '#FFF6E2' };
    const hanging = createArray(11, (i) => {
      const px = 60 + i * 108;
      // Varies the lengths without using `random`, so the row of tools is the same in each
      // drawing. The first four are 70, 107, 84 and 121.
      const long = 70 + ((i * 37) % 60);
      if (tools === 'pans')
        return (
          fillPath(rectPath(px - 3, 30, 6, 60), inkColor) +
          drawCircle(
            px,
            90 + long * 0.4,
            26 + (i % 3) * 9,
            ['#B9683F', '#D98A50'][i % 2]!,
            `stroke="${inkColor}" stroke-width="4"`,
          )
        );
      if (tools === 'skeins')
        return (
          drawInkOutlinedShape(
            `M${px - 24} 40Q${px - 36} ${70 + long} ${px} ${100 + long}Q${px + 36} ${70 + long} ${px + 24} 40Z`,
            ['#8E2F26', '#D9A93A', '#3C5F86', '#4E6B3C', '#84608A'][i % 5]!,
            4,
          ) + fillPath(taperedStroke(px - 8, 50, 1.6, long + 20, 5), cream)
        );
      if (tools === 'brushes')
        return (
          fillPath(rectPath(px - 4, 40, 8, long), woodHighlight) +
          fillPath(taperedStroke(px, 36 + long, 1.57, 46, 16), ['#8E2F26', '#3C5F86', '#D9A93A'][i % 3]!)
        );
      // Chisels are what remains after the three other kinds. The longest reaches down to 104 +
      // 126 = 230, and the window frame, painted later from 204 on, covers its tip.
      return (
        fillPath(rectPath(px - 7, 40, 14, 44), woodHighlight) +
        fillPath(rectPath(px - 5, 84, 10, long), '#8A9094') +
        fillPath(
          polygonPath([
            [px - 9, 84 + long],
            [px + 9, 80 + long],
            [px + 5, 104 + long],
            [px - 5, 104 + long],
          ]),
          '#C9CED0',
        )
      );
    }).join('');
    const view0 = rectPath(90, 230, 1020, 270);
    // The shavings are painted before the subject, so it stands on top of them. The traveller's
    // feet are at 1020, below the picture, and at scale 5 his hat reaches up to about 612, so he
    // appears close by and cut off at the bottom edge.
    return (
      fillPath(rectPath(-10, -10, 1220, 920), '#B98E5E') +
      fillPath(scatterStrokes(70, [0, 0, 1200, 640], [-0.04, 0.04], [50, 130], 3, random), '#D8B080') +
      fillPath(rectPath(-10, 26, 1220, 12), woodColor) +
      hanging +
      fillPath(rectPath(64, 204, 1072, 322), woodColor) +
      drawWindowView(
        view0,
        450,
        day,
        random,
        createArray(5, (i) => rectPath(90 + (i + 1) * 170 - 5, 230, 10, 270)).join(''),
      ) +
      fillPath(rectPath(-10, 640, 1220, 70), woodHighlight) +
      fillPath(rectPath(-10, 704, 1220, 22), inkColor) +
      fillPath(rectPath(-10, 724, 1220, 190), '#4A2C24') +
      fillPath(rectPath(40, 724, 60, 190) + rectPath(1100, 724, 60, 190), woodColor) +
      fillPath(
        createArray(30, () =>
          taperedStroke(random() * 1200 - 50, 650 + random() * 44, 0, 60 + random() * 130, 2.6),
        ).join(''),
        woodColor,
      ) +
      fillPath(
        createArray(26, () =>
          taperedStroke(random() * 1200, 636 + random() * 60, randomOffset(random, 2), 20, 5, 6),
        ).join(''),
        cream,
      ) +
      drawFigureToFit({ ...view, hour }, subject, { x, y: 690, room: [560 * size, 470 * size] }) +
      near
        .map(([part, px, py = 690, s = 1]: PlacedFigure) => drawFigure(hour, random, part, px, py, s))
        .join('') +
      drawTraveller(x > 600 ? 210 : 1000, 1020, 5, hour)
    );
  };
