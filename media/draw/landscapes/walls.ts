/*
 * Builds indoor backdrops as strings of SVG markup: a lit glass case in a dark museum, a niche in
 * a masonry wall, and a painted wall with a plain band for the subject. Each scene builder takes
 * optional settings and returns a function that receives the view and joins fragments with +, from
 * back to front, so the order of the terms decides what covers what. The coordinates suit an area
 * of 1200 by 900, and the base rectangles overshoot it by 10. Random values are taken from
 * view.random in sequence, so adding or moving a draw changes the strokes that follow.
 */
import {
  archPath,
  randomBetween,
  drawCircle,
  clipDrawing,
  fillPath,
  taperedStroke,
  strokePath,
  mixColors,
  polygonPath,
  rayStrokes,
  rectPath,
  scatterStrokes,
  createArray,
  type Random,
} from '../kit';
import { cream, goldColor, inkColor, woodColor, woodHighlight } from '../motifs/colors';
import { type FigureDrawing, type PlacedFigure } from '../motifs/figure';
import { drawInkOutlinedShape } from '../motifs/parts';
import { type HourColors } from './hourColors';
import { wallPaints, type WallPaint } from './rooms';
import { drawFigureToFit, drawFigure, drawTraveller, type Scene } from './scene';

export interface ShowcaseLook {
  paint?: WallPaint;
  x?: number;
  /**
   * Scales the room offered to the subject, 370 by 430 at size 1, while the case keeps its
   * measures. The glass is 460 by 466, so from about 1.09 upwards that room is taller than the
   * glass.
   */
  size?: number;
  /** What lies in other cases farther away. */
  others?: readonly FigureDrawing[];
}

/** A dark museum with one lit showcase. */
export const showcaseScene =
  ({ paint = 'night', x = 720, size = 1, others = [] }: ShowcaseLook = {}): Scene =>
  (view) => {
    const { random, subject } = view;
    const [plain, dark, light] = wallPaints[paint];
    // The copy changes the light for the figures and leaves view.hour as it was. The constant
    // light above is a wall tone, which also colours the beams.
    const hour: HourColors = { ...view.hour, light: '#FFF3D6' };
    // The other cases and the traveller go to the roomier side. With x at 720 this is -1, which
    // puts the traveller at 280; an x of exactly 600 sends them right.
    const side = x > 600 ? -1 : 1;
    const w = 230;
    const [top, foot] = [210, 690];
    // These cases take their random values before the background strokes do, although they are
    // painted over them. Moving this into the sum below would change which values both get.
    const away = others
      .map((part, i) => {
        // A step of 190 leaves 42 between stands that are 148 wide. With x at 720 the cases stand
        // at 390, 200 and 10, so a fourth, at -180, would lie outside the picture. The smaller of
        // the two ratios below keeps a figure's proportions: one 240 wide and 170 high is drawn at
        // half size.
        const px = x + side * (330 + i * 190);
        return (
          fillPath(
            polygonPath([
              [px - 16, -10],
              [px + 16, -10],
              [px + 74, 560],
              [px - 74, 560],
            ]),
            light,
            'opacity=".24"',
          ) +
          fillPath(rectPath(px - 74, 560, 148, 110), mixColors(dark, inkColor, 0.4)) +
          fillPath(rectPath(px - 80, 552, 160, 10), mixColors(light, cream, 0.3)) +
          drawFigure(
            { ...hour, light: '#D9CDB8' },
            random,
            part,
            px,
            552,
            Math.min(120 / part.width, 170 / part.height),
          )
        );
      })
      .join('');
    return (
      fillPath(rectPath(-10, -10, 1220, 920), dark) +
      fillPath(rectPath(-10, -10, 1220, 630), mixColors(plain, dark, 0.4)) +
      fillPath(scatterStrokes(80, [-40, 0, 1200, 600], [1.5, 1.64], [40, 130], 4, random), plain) +
      fillPath(
        scatterStrokes(60, [-40, 640, 1200, 900], [-0.03, 0.03], [60, 200], 3, random),
        mixColors(plain, dark, 0.3),
      ) +
      away +
      fillPath(
        polygonPath([
          [x - 40, -10],
          [x + 40, -10],
          [x + 330, 900],
          [x - 330, 900],
        ]),
        light,
        'opacity=".3"',
      ) +
      fillPath(
        createArray(24, (i) =>
          taperedStroke(x + (i - 11.5) * 7, 20, Math.PI / 2 - (i - 11.5) * 0.024, 140 + random() * 120, 4),
        ).join(''),
        mixColors(light, cream, 0.4),
      ) +
      fillPath(
        `M${x - 350} 880Q${x} 800 ${x + 350} 880Q${x} 960 ${x - 350} 880Z`,
        mixColors(light, cream, 0.1),
      ) +
      drawInkOutlinedShape(
        polygonPath([
          [x - w, foot],
          [x + w, foot],
          [x + w + 18, 880],
          [x - w - 18, 880],
        ]),
        woodColor,
      ) +
      fillPath(
        rectPath(x - w + 12, foot + 40, 2 * w - 24, 4) + rectPath(x - w + 12, foot + 120, 2 * w - 24, 4),
        woodHighlight,
      ) +
      fillPath(rectPath(x - 70, foot + 62, 140, 40), cream) +
      fillPath(
        createArray(3, (i) => rectPath(x - 56, foot + 70 + i * 9, 112 - i * 26, 3)).join(''),
        inkColor,
      ) +
      fillPath(rectPath(x - w - 10, foot - 14, 2 * w + 20, 18), goldColor) +
      drawFigureToFit({ ...view, hour }, subject, { x, y: foot - 14, room: [370 * size, 430 * size] }) +
      strokePath(rectPath(x - w, top, 2 * w, foot - top - 14), mixColors(light, cream, 0.6), 7) +
      fillPath(
        polygonPath([
          [x - w + 30, top + 20],
          [x - w + 74, top + 20],
          [x - w + 20, top + 190],
          [x - w + 10, top + 120],
        ]) +
          polygonPath([
            [x + w - 26, foot - 190],
            [x + w - 12, foot - 200],
            [x + w - 60, foot - 40],
            [x + w - 86, foot - 40],
          ]),
        cream,
        'opacity=".5"',
      ) +
      drawTraveller(x + side * 440, 1010, 5.4, { ...hour, light: '#8E8494' })
    );
  };

export interface NicheLook {
  wall?: 'stone' | 'brick' | 'lime' | 'rock';
  x?: number;
  /**
   * Scales the opening and the subject's room together. Figures in near keep their own scale.
   */
  size?: number;
  /**
   * With 'open' no opening is drawn, and the subject stands on the floor at 860 in front of the
   * bare wall.
   */
  form?: 'arch' | 'square' | 'open';
  near?: readonly PlacedFigure[];
  light?: string;
  visitor?: boolean;
}

/**
 * The tones are read by position as plain, dark and light, so a new kind must keep this order.
 */
const masonryColors = {
  stone: ['#B19C7C', '#7C6A54', '#D2BF9C'],
  brick: ['#B0583C', '#7A3526', '#D98A60'],
  lime: ['#E4D3A8', '#C2A878', '#F8EDD0'],
  rock: ['#8C7A68', '#54483E', '#B5A38C'],
} as const;

/** Draws stones or bricks in rows over an area. */
export function drawMasonry(
  kind: keyof typeof masonryColors,
  random: Random,
  [x0, y0, x1, y1]: readonly [number, number, number, number] = [0, 0, 1200, 900],
): string {
  // The area is given by two corners, not by a corner and a size. Nothing is clipped here: a last
  // stone may reach well past x1, so a caller that fills a smaller area has to cut off the excess
  // itself.
  const [plain, dark, light] = masonryColors[kind];
  if (kind === 'lime')
    return (
      fillPath(rectPath(x0 - 10, y0 - 10, x1 - x0 + 20, y1 - y0 + 20), plain) +
      fillPath(scatterStrokes(110, [x0, y0, x1, y1], [-0.2, 0.2], [30, 110], 3.4, random), dark) +
      fillPath(scatterStrokes(110, [x0, y0, x1, y1], [-0.2, 0.2], [30, 110], 3.4, random), light)
    );
  if (kind === 'rock') {
    // Each string becomes one path with one tone, and the pieces alternate between them, 35 each.
    // The second group is painted after the first, so the lighter facets lie over the darker ones.
    const facets = ['', ''];
    for (let i = 0; i < 70; i++) {
      const [x, y, r] = [
        randomBetween(random, x0, x1),
        randomBetween(random, y0, y1),
        randomBetween(random, 50, 130),
      ];
      facets[i % 2] += polygonPath(
        createArray(6, (k) => {
          // Corners are about 1.05 radians apart and move by less than 0.6, so they keep their
          // order around the centre and the outline does not cross itself. The factor 0.7 below
          // makes facets upright: r = 100 reaches 70 sideways and 100 up or down.
          const a = (k / 6) * 6.283 + random() * 0.6;
          return [x + Math.cos(a) * r * 0.7, y + Math.sin(a) * r];
        }),
      );
    }
    return (
      fillPath(rectPath(x0 - 10, y0 - 10, x1 - x0 + 20, y1 - y0 + 20), plain) +
      fillPath(facets[0]!, mixColors(plain, dark, 0.3)) +
      fillPath(facets[1]!, mixColors(plain, light, 0.22)) +
      fillPath(scatterStrokes(40, [x0, y0, x1, y1], [1.2, 1.9], [70, 200], 5, random), dark) +
      fillPath(scatterStrokes(80, [x0, y0, x1, y1], [1.2, 1.9], [24, 80], 3.4, random), light)
    );
  }
  const [w, h] = kind === 'stone' ? [120, 62] : [96, 34];
  const tones = [plain, mixColors(plain, light, 0.35), mixColors(plain, dark, 0.25)];
  // One path per tone, matched to tones by index, so the whole wall needs three fills for its
  // stones however many there are.
  const paths = ['', '', ''];
  let cuts = '';
  // Odd rows begin half a stone further left, which shifts their joints. The inner loop has no
  // step of its own, since each stone has a different length; it relies on the addition at the end
  // of its body. For stone over the default area, rows start at -10 and step by 62, which gives 15
  // rows, the last from 858 to 920.
  for (let y = y0 - 10, row = 0; y < y1; y += h, row++)
    for (let x = x0 - 10 - (row % 2) * w * 0.5; x < x1;) {
      // Stones come out 84 to 156 long, bricks about 67 to 125. The length is above zero, so the
      // row reaches x1 and ends.
      const long = w * randomBetween(random, 0.7, 1.3);
      const rough = kind === 'brick' ? 2 : 9;
      // Called anew for each coordinate, so the corners move independently. They sit 4 to 13
      // inside the cell for stone and 4 to 6 for brick, which keeps a joint of at least 8 between
      // neighbours.
      const k = () => random() * rough;
      paths[Math.floor(random() * 3)] += polygonPath([
        [x + 4 + k(), y + 4 + k()],
        [x + long - 4 - k(), y + 4 + k()],
        [x + long - 4 - k(), y + h - 4 - k()],
        [x + 4 + k(), y + h - 4 - k()],
      ]);
      if (random() < 0.5)
        cuts += taperedStroke(
          x + 12,
          y + h * randomBetween(random, 0.25, 0.6),
          0.02,
          long * 0.6,
          kind === 'brick' ? 2.2 : 3.4,
        );
      x += long;
    }
  // The dark base goes first because the joints are not drawn: they are the gaps where it shows
  // between the stones.
  return (
    fillPath(rectPath(x0 - 10, y0 - 10, x1 - x0 + 20, y1 - y0 + 20), dark) +
    paths.map((d, i) => fillPath(d, tones[i]!)).join('') +
    fillPath(cuts, light)
  );
}

/** A thick wall with the subject in a niche, or leaning against it. */
export const nicheScene =
  ({
    wall = 'stone',
    x = 640,
    size = 1,
    form = 'arch',
    near = [],
    light: shine = '#FFF0CC',
    visitor = true,
  }: NicheLook = {}): Scene =>
  (view) => {
    const { random, subject } = view;
    const hour: HourColors = { ...view.hour, light: shine };
    const [plain, dark, light] = masonryColors[wall];
    const w = 470 * size;
    const h = 620 * size;
    // The foot stays fixed, so a larger niche grows upwards. A square one reaches from 760 up to
    // 140 at size 1, and up to 16 at size 1.2.
    const foot = 760;
    // The same outline is filled and then used as the clip, which keeps the side shadow and the
    // rays within the opening.
    const hole = form === 'square' ? rectPath(x - w / 2, foot - h, w, h) : archPath(x, foot, w, h);
    return (
      drawMasonry(wall, random) +
      (form === 'open'
        ? ''
        : fillPath(
            form === 'square'
              ? rectPath(x - w / 2 - 26, foot - h - 30, w + 52, h + 30)
              : archPath(x, foot, w + 56, h + 30),
            light,
          ) +
          fillPath(hole, mixColors(dark, inkColor, 0.55)) +
          clipDrawing(
            hole,
            fillPath(rectPath(x - w / 2, foot - h, w * 0.16, h), mixColors(plain, dark, 0.5)) +
              fillPath(rayStrokes(x, foot - h * 0.42, 60, 420, 56, 8, random), mixColors(dark, plain, 0.3)),
          ) +
          fillPath(rectPath(x - w / 2 - 50, foot - 4, w + 100, 34), light) +
          fillPath(rectPath(x - w / 2 - 50, foot + 26, w + 100, 8), dark)) +
      drawFigureToFit({ ...view, hour }, subject, {
        x,
        y: form === 'open' ? 860 : foot - 2,
        room: form === 'open' ? [760 * size, 700 * size] : [w * 0.8, h * 0.8],
      }) +
      near
        .map(([part, px, py = 860, s = 1]: PlacedFigure) => drawFigure(hour, random, part, px, py, s))
        .join('') +
      (visitor ? drawTraveller(x > 600 ? 180 : 1020, 1010, 5.2, hour) : '')
    );
  };

/** A painted wall so close that the saints beside the subject are cut off by the frame. */
export const frescoScene =
  ({
    paint = 'indigo',
    x = 600,
    size = 1,
    neighbours = ['#8E2F26', '#4E6B3C'],
    worn = 5,
    visitor = x > 600 ? 200 : 1000,
  }: {
    paint?: WallPaint;
    x?: number;
    size?: number;
    neighbours?: readonly [string, string] | readonly [];
    /** The number of patches where the plaster is gone. */
    worn?: number;
    /**
     * A horizontal position, not a switch as in NicheLook. Its default is worked out from x, so x
     * must come before it in the parameter list.
     */
    visitor?: number;
  } = {}): Scene =>
  (view) => {
    const { random, subject } = view;
    const hour: HourColors = { ...view.hour, light: '#FFF1D2' };
    const [plain, dark, light] = wallPaints[paint];
    // The head, halo and robe have fixed heights and do not follow size. A side of 1 gives folds
    // at an angle of 1.6, almost straight down, and -1 gives 1.4, which leans to the right.
    const saint = (px: number, robe: string, side: 1 | -1) =>
      drawCircle(px, 330, 118, goldColor, `stroke="${inkColor}" stroke-width="5"`) +
      fillPath(
        `M${px - 170} 910Q${px - 190} 500 ${px - 60} 420H${px + 60}Q${px + 190} 500 ${px + 170} 910Z`,
        robe,
      ) +
      fillPath(
        createArray(9, (i) =>
          taperedStroke(px - 120 + i * 30, 500 + random() * 60, 1.5 + side * 0.1, 300, 7),
        ).join(''),
        mixColors(robe, cream, 0.35),
      ) +
      fillPath(
        `M${px - 52} 300Q${px - 56} 420 ${px} 436Q${px + 56} 420 ${px + 52} 300Q${px} 220 ${px - 52} 300Z`,
        '#C98F62',
      ) +
      fillPath(
        `M${px - 62} 320Q${px - 60} 226 ${px} 222Q${px + 60} 226 ${px + 62} 320Q${px + 34} 262 ${px} 262Q${px - 34} 262 ${px - 62} 320Z`,
        '#4A2C24',
      ) +
      fillPath(
        taperedStroke(px - 34, 330, 0, 24, 5) +
          taperedStroke(px + 12, 330, 0, 24, 5) +
          taperedStroke(px, 336, 1.57, 40, 4) +
          taperedStroke(px - 16, 396, 0, 32, 4),
        inkColor,
      );
    // At the defaults the band runs from 270 to 930 and the left saint is centred at 140. The foot
    // of his robe spans -30 to 310, so the frame cuts one side and the band, painted later, covers
    // the other.
    const half = 330 * size;
    const [l, r] = [x - half, x + half];
    const patches = createArray(worn, (i) => {
      // Odd patches go left of the band and even ones right, so five give two on the left and
      // three on the right. Just the centres are kept out of the band; a wide patch can still
      // reach into it, over the subject.
      const [px, py] = [
        i % 2 ? randomBetween(random, 0, l) : randomBetween(random, r, 1200),
        randomBetween(random, 600, 880),
      ];
      const reach = randomBetween(random, 30, 80);
      return polygonPath(
        createArray(9, (k) => {
          // The angles are even here and only the distances vary. The sideways range is larger, so
          // a reach of 50 gives 35 to 70 across but 25 to 45 up or down, and the patch lies flat.
          const a = (k / 9) * 6.283;
          return [
            px + Math.cos(a) * reach * randomBetween(random, 0.7, 1.4),
            py + Math.sin(a) * reach * randomBetween(random, 0.5, 0.9),
          ];
        }),
      );
    }).join('');
    // An empty neighbours list leaves out both saints and the strip of ground behind them. The
    // saints must come before the plain band, which hides their inner halves.
    return (
      fillPath(rectPath(-10, -10, 1220, 920), plain) +
      (neighbours[0] ? fillPath(rectPath(-10, 560, 1220, 360), mixColors(dark, '#3F5A36', 0.5)) : '') +
      fillPath(
        scatterStrokes(120, [0, 0, 1200, 900], [-0.2, 0.2], [24, 90], 3, random),
        mixColors(plain, light, 0.4),
      ) +
      (neighbours[0] ? saint(l - 130, neighbours[0], 1) : '') +
      (neighbours[1] ? saint(r + 130, neighbours[1], -1) : '') +
      fillPath(rectPath(l - 20, -10, 2 * half + 40, 920), plain) +
      fillPath(rectPath(l - 20, -10, 18, 920) + rectPath(r + 2, -10, 18, 920), '#9B2D20') +
      fillPath(rectPath(l - 2, -10, 5, 920) + rectPath(r - 3, -10, 5, 920), cream) +
      clipDrawing(
        rectPath(l, 0, 2 * half, 900),
        fillPath(rayStrokes(x, 420, 150, 560, 60, 7, random), mixColors(plain, light, 0.5)),
      ) +
      drawFigureToFit({ ...view, hour }, subject, { x, y: 850, room: [half * 1.8, 790 * size] }) +
      fillPath(patches, '#D8C29A') +
      fillPath(
        scatterStrokes(20, [0, 0, 1200, 900], [0.8, 2.2], [40, 130], 2.4, random),
        mixColors(dark, inkColor, 0.4),
      ) +
      drawTraveller(visitor, 1010, 4.6, hour)
    );
  };
