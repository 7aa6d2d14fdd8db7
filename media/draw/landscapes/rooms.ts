/*
 * Builds SVG path strings for two interiors seen in one-point perspective: a house room and a
 * church nave. Both scene makers take a look, fill in its defaults and return a function that
 * draws one view. Depth is a factor k: a point is pulled towards the eye by k, so k = 1 leaves it
 * in place and a smaller k sets it farther back. Walls, floor and ceiling are computed as pieces
 * and joined from back to front, because a later string paints over an earlier one. The pieces
 * share the view's random source, so changing the order of evaluation changes which values each
 * detail gets.
 */
import {
  archPath,
  randomOffset,
  drawCircle,
  clipDrawing,
  fillPath,
  taperedStroke,
  taperedStrokeBetween,
  lerp,
  strokePath,
  mixColors,
  polygonPath,
  rectPath,
  scatterStrokes,
  createArray,
  type Point,
  type Random,
} from '../kit';
import { cream, goldColor, goldHighlight, inkColor, woodColor, woodHighlight } from '../motifs/colors';
import type { PlacedFigure } from '../motifs/figure';
import { hourColors, type HourColors, type HourName } from './hourColors';
import { drawBackground, drawSkyAndSun } from './layers';
import { drawFigureToFit, drawFigure, drawTraveller, type Scene } from './scene';

/** The color of a wall, its shade and its highlights. */
export const wallPaints = {
  lime: ['#E3D0A2', '#BC9F72', '#F7EAC8'],
  chalk: ['#D9D4C0', '#A9A592', '#F4F0E0'],
  sky: ['#93B4B8', '#64898F', '#C4D8D0'],
  clay: ['#C2835A', '#925A3D', '#E2AE82'],
  madder: ['#8A2E26', '#631D1A', '#B0503C'],
  indigo: ['#2C4268', '#1D2E4C', '#4E6A94'],
  forest: ['#3D5A42', '#283F2F', '#65825E'],
  ochre: ['#C08A3A', '#916427', '#DDB060'],
  plum: ['#5C3A5E', '#3F2644', '#84608A'],
  sea: ['#2E6468', '#1C464C', '#5A9494'],
  rose: ['#C08272', '#915A4E', '#DDA897'],
  oak: ['#7A5038', '#523223', '#A67A54'],
  stone: ['#9A8A74', '#6C5E50', '#C2B294'],
  night: ['#2B2C46', '#1B1B30', '#4A4C72'],
} as const;
/**
 * Follows the keys of wallPaints, so a new paint needs only a new entry there. The entry must keep
 * the order wall, shade, highlight, since both scenes destructure it by position.
 */
export type WallPaint = keyof typeof wallPaints;

export interface RoomLook {
  paint?: WallPaint;
  /** The vanishing point. */
  eye?: Point;
  /** The size of the far wall as a share of the near end: 0.3 is a long hall, 0.7 a small room. */
  depth?: number;
  /**
   * Beams are painted over the same plain wooden plane that boards use, while a vault replaces
   * that plane with a filled band and curved ribs.
   */
  ceiling?: 'beams' | 'boards' | 'vault' | 'plaster';
  /**
   * A rug keeps the boards: only slabs change the joints, and the rug is laid over whichever
   * joints were drawn.
   */
  floor?: 'boards' | 'slabs' | 'rug';
  /** The side with the windows. */
  windowSide?: 'left' | 'right' | 'both' | 'none';
  /** What the far wall has besides the subject. */
  farWall?: 'window' | 'door' | 'plates' | 'bare';
  /** The time of day outside. */
  hour?: HourName;
  /** The position of the subject: across the room from -1 to 1, and how near, from `depth` to 1. */
  x?: number;
  /**
   * Defaults to `depth` + 0.08, which puts the subject just in front of the far wall. It has no
   * effect once `heightOnWall` is set.
   */
  nearness?: number;
  /** For things on the far wall: how high they hang above the floor, as a share of the wall. */
  heightOnWall?: number;
  /**
   * Multiplies the box the subject is fitted into, both on the floor and on the wall.
   */
  size?: number;
  /**
   * Positions are in drawing coordinates, not in room perspective. The figures are painted in
   * array order, over the subject and under the traveller.
   */
  near?: readonly PlacedFigure[];
  /** The position of the traveller, from the left. */
  travellerX?: number;
}

/**
 * The edges of the room at k = 1. They lie outside the span from 0 to 1200, so with the default
 * eye the near ends of the walls run off the drawing rather than stopping inside it.
 */
const [left, top, right, foot] = [-90, -70, 1290, 960];

/** The light inside a room, which comes from lamps at night. */
const addLampLight = (hour: HourColors): HourColors => ({
  ...hour,
  light: hour.moon ? '#E8C99A' : '#FFF4E0',
});

/** Draws a window with the landscape outside. */
export function drawWindowView(
  shape: string,
  y: number,
  hour: HourColors,
  random: Random,
  bars: string,
): string {
  // The landscape is painted 1200 wide whatever the size of the window, and the clip cuts it to
  // the shape. The bars are added after the clip, so they lie over the view and are not cut by it.
  return (
    clipDrawing(
      shape,
      drawSkyAndSun(hour, random, { sun: [-200, 0], reach: y - 60 }) +
        drawBackground('ridge', hour, random, y) +
        fillPath(rectPath(0, y, 1200, 300), hour.ground[0]) +
        fillPath(
          scatterStrokes(40, [0, y + 6, 1200, y + 200], [-0.1, 0.1], [40, 110], 3, random),
          hour.ground[1],
        ),
    ) + fillPath(bars, inkColor)
  );
}

/** A room of a house, with the traveller close to the viewer. */
export const roomScene =
  ({
    paint = 'lime',
    eye = [600, 400],
    depth = 0.52,
    ceiling = 'beams',
    floor = 'boards',
    windowSide = 'left',
    farWall = 'bare',
    hour: outside = 'clear',
    x = 0,
    nearness = depth + 0.08,
    heightOnWall,
    size = 1,
    near = [],
    travellerX = x > 0.1 ? 240 : 960,
  }: RoomLook = {}): Scene =>
  (view) => {
    // Runs once for each view, so random details are drawn anew while the look stays fixed.
    const { random, subject } = view;
    const outsideHour = hourColors[outside];
    // Two hours are kept apart: outsideHour colors what is seen through windows, and this one
    // colors figures by lamplight. Whether the traveller is hidden comes from the view and must
    // stay after the spread, or the outside hour's own value would win.
    const hour: HourColors = { ...addLampLight(outsideHour), hidesTraveller: view.hour.hidesTraveller };
    const [wall, dark, light] = wallPaints[paint];
    const [vx, vy] = eye;
    // Moves a point towards the eye by the factor k. With the eye at [600, 400] and k = 0.52, the
    // corner [-90, -70] becomes [241.2, 155.6]. A k above 1 pushes a point outwards, past the near
    // edge.
    const project = ([px, py]: Point, k: number): Point => [vx + k * (px - vx), vy + k * (py - vy)];
    // Sweeps the line from a to b through depth, from k0 to k1. If a and b share an x the result
    // is a piece of side wall; if they share a y it is a piece of floor or ceiling.
    const quad = (a: Point, b: Point, k0: number, k1: number) =>
      polygonPath([project(a, k0), project(a, k1), project(b, k1), project(b, k0)]);
    // The corners of the far wall. By default it spans x from 241.2 to 958.8 and y from 155.6 to
    // 691.2.
    const [bl, bt] = project([left, top], depth);
    const [br, bf] = project([right, foot], depth);
    // Light falls on the wall opposite the windows: with windows on the left only, the right wall
    // is lighter. With 'both' or 'none' neither side is lighter, and both walls get the darker
    // mix.
    const lighter = (side: 'left' | 'right') =>
      windowSide !== 'both' && windowSide !== side && windowSide !== 'none';

    const drawBeam = (i: number) => {
      // The gaps widen towards the viewer. At depth 0.52 the first beam starts near k = 0.56 and
      // the sixth near 1.28. Counting upwards also paints far beams first, so nearer ones cover
      // them.
      const k = depth * (1.06 + i * 0.2) ** 1.25;
      return (
        fillPath(quad([left, top], [right, top], k, k * 1.07), woodHighlight) +
        fillPath(quad([left, top + 34], [right, top + 34], k * 1.07, k * 1.075), inkColor) +
        fillPath(
          polygonPath([
            project([left, top], k * 1.07),
            project([right, top], k * 1.07),
            project([right, top + 34], k * 1.07),
            project([left, top + 34], k * 1.07),
          ]),
          woodColor,
        )
      );
    };
    // The vault's band reaches 20 below the top of the far wall, so the wall has to be painted
    // after the ceiling to cover the overlap.
    const drawCeiling = () => {
      if (ceiling === 'vault')
        return (
          fillPath(rectPath(-10, -10, 1220, bt + 30), mixColors(wall, dark, 0.45)) +
          fillPath(
            createArray(7, (i) => {
              // Each rib is closed by two curves between the same ends. A quadratic curve rises
              // half as high as its control point, so heights of 190k and 176k leave a rib 7k
              // thick at its crown, about 3.6 at k = 0.52.
              const k = depth * (1 + i * 0.22);
              const [a, b] = [project([left, top], k), project([right, top], k)];
              return `M${a.join(' ')}Q${(a[0] + b[0]) / 2} ${a[1] - 190 * k} ${b.join(' ')}Q${(a[0] + b[0]) / 2} ${a[1] - 176 * k} ${a.join(' ')}Z`;
            }).join(''),
            light,
          )
        );
      const base = ceiling === 'plaster' ? light : woodColor;
      const plain = fillPath(quad([left, top], [right, top], depth, 1.1), mixColors(base, inkColor, 0.25));
      if (ceiling === 'beams') return plain + createArray(6, drawBeam).join('');
      if (ceiling === 'plaster') return plain;
      // Seventeen joints make sixteen boards. Each joint keeps its px and changes only k, so the
      // lines converge on the eye.
      const joints = createArray(17, (i) => {
        const px = lerp(left, right, i / 16);
        return taperedStrokeBetween(project([px, top], depth), project([px, top], 1.05), 3);
      });
      return plain + fillPath(joints.join(''), woodHighlight);
    };

    const ground = fillPath(
      quad([left, foot], [right, foot], depth, 1.15),
      mixColors(floor === 'slabs' ? '#A08C70' : '#8A5A3C', dark, 0.2),
    );
    const joints =
      floor === 'slabs'
        ? fillPath(
            createArray(9, (i) => {
              // The exponent crowds the rows at the far wall: from depth 0.52 the first step in k
              // is about 0.03 and the last about 0.08. Equal steps would lose the foreshortening.
              const k = lerp(depth, 1.1, (i / 9) ** 1.4);
              return taperedStrokeBetween(project([left, foot], k), project([right, foot], k), 3.4);
            }).join('') +
              createArray(13, (i) => {
                const px = lerp(left, right, i / 12);
                return taperedStrokeBetween(project([px, foot], depth), project([px, foot], 1.12), 3);
              }).join(''),
            mixColors('#6E5A48', dark, 0.4),
          )
        : fillPath(
            createArray(21, (i) => {
              const px = lerp(left, right, i / 20);
              return taperedStrokeBetween(project([px, foot], depth), project([px, foot], 1.15), 2.6);
            }).join(''),
            mixColors('#3E2620', dark, 0.3),
          );
    // Evaluated before the far and side walls, so a rug takes its random value first and shifts
    // the values those walls receive.
    const rug = floor === 'rug' ? drawRug(project, depth, random) : '';

    const sideWall = (side: 'left' | 'right') => {
      const px = side === 'left' ? left : right;
      const color = lighter(side) ? mixColors(wall, light, 0.55) : mixColors(wall, dark, 0.55);
      const open = windowSide === side || windowSide === 'both';
      const window = (k0: number, k1: number) => {
        const frame = quad([px, 210], [px, 590], k0, k1);
        // Turns a share of the window's length into a depth. Values below 0 or above 1 reach past
        // the opening, which gives the surround its margin: for a window from 0.593 to 0.718,
        // k(-0.12) is about 0.578.
        const k = (t: number) => lerp(k0, k1, t);
        return (
          fillPath(quad([px, 186], [px, 614], k(-0.12), k(1.12)), woodColor) +
          fillPath(frame, outsideHour.sky.at(-1)!) +
          clipDrawing(
            frame,
            fillPath(quad([px, 470], [px, 600], k(-0.1), k(1.1)), outsideHour.near.lit) +
              fillPath(quad([px, 210], [px, 300], k(-0.1), k(1.1)), outsideHour.sky.at(-3)!),
          ) +
          fillPath(
            quad([px, 200], [px, 600], k(0.47), k(0.53)) + quad([px, 380], [px, 392], k(0), k(1)),
            inkColor,
          )
        );
      };
      const pool = (k0: number, k1: number) => {
        const inward = side === 'left' ? [left + 200, left + 620] : [right - 200, right - 620];
        return fillPath(
          polygonPath([
            project([inward[0]!, foot], k0 * 1.02),
            project([inward[1]!, foot], k0 * 1.1),
            project([inward[1]!, foot], k1 * 1.1),
            project([inward[0]!, foot], k1 * 1.02),
          ]),
          outsideHour.moon ? '#9FB2D8' : '#FFE9B4',
          `opacity="${outsideHour.moon ? 0.16 : 0.32}"`,
        );
      };
      // Window spans scale with the depth of the far wall. At 0.52 they run from about 0.593 to
      // 0.718 and from 0.842 to 1.050; in a shallower room, with a larger depth, both move towards
      // the viewer.
      const spans = [
        [depth * 1.14, depth * 1.38],
        [depth * 1.62, depth * 2.02],
      ] as const;
      return (
        fillPath(quad([px, top], [px, foot], depth, 1.15), color) +
        fillPath(
          createArray(26, () => {
            // A streak stays on the wall because px is fixed and only k and the height vary. Its
            // far end is k * 1.06, so streaks grow longer towards the viewer.
            const k = lerp(depth, 1, random());
            const py = lerp(top, foot, random());
            return taperedStrokeBetween(
              project([px, py], k),
              project([px, py + randomOffset(random, 20)], k * 1.06),
              2.4,
            );
          }).join(''),
          lighter(side) ? light : wall,
        ) +
        (open ? spans.map(([a, b]) => window(a, b) + pool(a, b)).join('') : '')
      );
    };

    const wide = br - bl;
    // Puts the window or door on the other side from the subject. A centered subject, with x = 0,
    // counts as left, so the feature goes to the right, at about 801 by default.
    const beside = x > 0 ? bl + wide * 0.22 : br - wide * 0.22;
    const high = bf - bt;
    const drawOnFarWall = () => {
      // A new value of `farWall` needs its own case. Without one the function returns undefined,
      // which joining would turn into the word "undefined" inside the drawing.
      switch (farWall) {
        // The glass spans 0.22 to 0.62 of the wall's height and the land begins at 0.56, so sky
        // and ridge fill the upper 85% of the pane.
        case 'window':
          return (
            fillPath(rectPath(beside - high * 0.17, bt + high * 0.2, high * 0.34, high * 0.44), woodColor) +
            drawWindowView(
              rectPath(beside - high * 0.15, bt + high * 0.22, high * 0.3, high * 0.4),
              bt + high * 0.56,
              outsideHour,
              random,
              rectPath(beside - 3, bt + high * 0.22, 6, high * 0.4) +
                rectPath(beside - high * 0.15, bt + high * 0.4, high * 0.3, 5),
            )
          );
        case 'door':
          return (
            fillPath(rectPath(beside - high * 0.17, bf - high * 0.7, high * 0.34, high * 0.7), woodColor) +
            fillPath(rectPath(beside - high * 0.14, bf - high * 0.67, high * 0.28, high * 0.67), inkColor) +
            fillPath(
              polygonPath([
                [beside - high * 0.14, bf - high * 0.67],
                [beside - high * 0.02, bf - high * 0.62],
                [beside - high * 0.02, bf + high * 0.05],
                [beside - high * 0.14, bf],
              ]),
              woodHighlight,
            )
          );
        case 'plates':
          return (
            fillPath(rectPath(bl, bt + high * 0.3, wide, 9), woodColor) +
            createArray(Math.floor(wide / 74), (i) => {
              // Plates are 74 apart and rounded down in number, so the last stays inside the wall:
              // a width of 717.6 gives nine, the last centered at 873.2. The center lies one
              // radius above the shelf, which makes the plate rest on it.
              const px = bl + 40 + i * 74;
              const py = bt + high * 0.3 - 25;
              return (
                drawCircle(px, py, 25, i % 2 ? cream : '#B9683F', `stroke="${inkColor}" stroke-width="3"`) +
                drawCircle(px, py, 13, ['#3C5F86', goldColor, '#4E7A68'][i % 3]!)
              );
            }).join('')
          );
        case 'bare':
          return '';
      }
    };
    const back =
      fillPath(rectPath(bl, bt, wide, high), wall) +
      fillPath(
        createArray(46, () =>
          taperedStroke(bl + random() * (wide - 60), bt + random() * high, 0, 24 + random() * 50, 2.2),
        ).join(''),
        mixColors(wall, light, 0.5),
      ) +
      drawOnFarWall() +
      (windowSide === 'none' ? '' : fillPath(rectPath(bl, bf - 9, wide, 9), woodColor));

    // The factor 0.8 keeps the subject off the side walls: x = 1 gives 1152 rather than 1290
    // before projection. At nearness 0.6 that lands at [931.2, 736], about 45 below the foot of
    // the far wall.
    const spot = project([lerp((left + right) / 2, right, x * 0.8), foot], nearness);
    // Equals 1 at nearness 0.6, the value in a default room, and grows in proportion as the
    // subject comes closer.
    const scale = nearness / 0.6;
    // Compared with undefined because a height of 0 is valid and means the foot of the wall. On
    // the wall, x = 1 reaches the right edge, and the box is not scaled by nearness.
    const place =
      heightOnWall === undefined
        ? { x: spot[0], y: spot[1], room: [430 * size * scale, 430 * size * scale] as const }
        : {
            x: (bl + br) / 2 + (x * wide) / 2,
            y: bf - heightOnWall * high,
            room: [430 * size, 400 * size] as const,
          };
    // The far wall must follow the ceiling, and the joints and the rug must follow the floor. The
    // traveller comes last and so stands in front of everything.
    return (
      drawCeiling() +
      back +
      sideWall('left') +
      sideWall('right') +
      ground +
      joints +
      rug +
      fillPath(
        rectPath(bl - 2, bt, 4, high) + rectPath(br - 2, bt, 4, high),
        mixColors(dark, inkColor, 0.4),
      ) +
      drawFigureToFit({ ...view, hour }, subject, place) +
      near
        .map(([part, px, py = 800, s = 1]: PlacedFigure) => drawFigure(hour, random, part, px, py, s))
        .join('') +
      drawTraveller(travellerX, 1010, 4.8, hour)
    );
  };

/** A woven rug in perspective. */
function drawRug(project: (p: Point, k: number) => Point, depth: number, random: Random): string {
  const cloth = ['#8E2F26', '#2B1F22', '#3C5F86', '#4E6B3C'];
  // Picks where the color cycle starts, from 0 to 3. The bands then repeat three of the four
  // cloths: a start of 3 gives entries 3, 0 and 1.
  const first = Math.floor(random() * 4);
  const [l, r] = [250, 950];
  // Each band ends at the k where the next begins, since both use the same formula one step apart,
  // so no floor shows between them. The bands run from far to near as long as depth * 1.12 stays
  // below 1.06.
  const spans = createArray(
    9,
    (i) =>
      [lerp(depth * 1.12, 1.06, (i / 9) ** 1.3), lerp(depth * 1.12, 1.06, ((i + 1) / 9) ** 1.3)] as const,
  );
  const quad = (x0: number, x1: number, a: number, b: number) =>
    polygonPath([
      project([x0, foot], a),
      project([x0, foot], b),
      project([x1, foot], b),
      project([x1, foot], a),
    ]);
  // A diamond lying flat on the floor: w is half its width, and the side points sit at the middle
  // k. Seven of them, centered from 300 to 900 with a half width of 40, stay within the cloth from
  // 250 to 950.
  const lozenge = (x: number, w: number, a: number, b: number) => {
    const m = (a + b) / 2;
    return polygonPath([
      project([x, foot], a),
      project([x + w, foot], m),
      project([x, foot], b),
      project([x - w, foot], m),
    ]);
  };
  // The dark base is 14 wider on each side and a little longer than the cloth, so painting it
  // first leaves a border.
  return (
    fillPath(quad(l - 14, r + 14, depth * 1.1, 1.08), inkColor) +
    spans
      .map(
        ([a, b], i) =>
          fillPath(quad(l, r, a, b), cloth[(first + (i % 3)) % 4]!) +
          fillPath(
            createArray(7, (j) => lozenge(l + 50 + j * 100, 40, a, b)).join(''),
            i % 2 ? cream : [goldColor, '#C9694A'][first % 2]!,
          ) +
          fillPath(
            createArray(7, (j) => lozenge(l + 50 + j * 100, 18, lerp(a, b, 0.25), lerp(a, b, 0.75))).join(''),
            '#8E2F26',
          ),
      )
      .join('')
  );
}

/**
 * The length of the nave is fixed, so unlike a room this look has no depth to set.
 */
export interface ChurchInteriorLook {
  paint?: WallPaint;
  eye?: Point;
  /** Whether the side walls have columns with arches, or paintings. */
  rows?: 'columns' | 'painted';
  /**
   * Sky is seen only between columns. With painted walls the hour acts just through the colors
   * passed to the figures and the traveller.
   */
  hour?: HourName;
  size?: number;
  /** How high the subject hangs above the floor. */
  lift?: number;
  /**
   * Hangs above the eye's x, so it moves sideways with the vanishing point. Its height is fixed.
   */
  chandelier?: boolean;
  near?: readonly PlacedFigure[];
  travellerX?: number;
}

/** The inside of a church, seen from its door. */
export const churchInteriorScene =
  ({
    paint = 'indigo',
    eye = [600, 470],
    rows = 'columns',
    hour: outside = 'clear',
    size = 1,
    lift = 0,
    chandelier = true,
    near = [],
    travellerX = 600,
  }: ChurchInteriorLook = {}): Scene =>
  (view) => {
    const { random, subject } = view;
    const outsideHour = hourColors[outside];
    // The fixed light comes after the spread and replaces the lamp color, so figures are lit alike
    // by day and by night.
    const hour: HourColors = {
      ...addLampLight(outsideHour),
      light: '#FFEBC4',
      hidesTraveller: view.hour.hidesTraveller,
    };
    const [wall, dark, light] = wallPaints[paint];
    const [vx, vy] = eye;
    const depth = 0.46;
    const project = ([px, py]: Point, k: number): Point => [vx + k * (px - vx), vy + k * (py - vy)];
    const quad = (a: Point, b: Point, k0: number, k1: number) =>
      polygonPath([project(a, k0), project(a, k1), project(b, k1), project(b, k0)]);
    // With the default eye the far wall spans x from 296.4 to 903.6 and y from 102 to 704.6.
    const [bl, bt] = project([-60, -330], depth);
    const [br, bf] = project([1260, 980], depth);
    const end = (bl + br) / 2;
    const wide = br - bl;
    // The radius is half the width, so the arch is a true semicircle that springs at bt + wide / 2
    // and peaks exactly at bt. By default it springs at 405.6 and peaks at 102.
    const vault = `M${bl} ${bf}V${bt + wide / 2}A${wide / 2} ${wide / 2} 0 0 1 ${br} ${bt + wide / 2}V${bf}Z`;
    const side = (px: number, shadeSide: boolean) => {
      const base = shadeSide ? mixColors(wall, dark, 0.7) : mixColors(wall, dark, 0.25);
      // The depths of the columns, or of the edges between paintings, from far to near. The order
      // matters twice: each bay ends at the following entry, and nearer bays must paint over
      // farther ones.
      const ks = [0.5, 0.62, 0.79, 1.03];
      const out = px < 600 ? -150 : 150;
      return (
        fillPath(quad([px, -900], [px, 980], depth, 1.3), base) +
        (rows === 'columns'
          ? ks
              .map((k, i) => {
                // The last bay has no following entry and ends at 1.36, beyond the near end of the
                // nave.
                const next = ks[i + 1] ?? 1.36;
                // The opening is inset from the columns at both ends: the first bay runs from 0.5
                // * 1.05 = 0.525 to 0.62 * 0.97 = 0.6014.
                const a = project([px, 980], k * 1.05);
                const b = project([px, 980], next * 0.97);
                const ya = project([px, 130], k * 1.05)[1];
                const yb = project([px, 130], next * 0.97)[1];
                const hole = `M${a[0]} ${a[1]}V${ya}Q${(a[0] + b[0]) / 2} ${Math.min(ya, yb) - 70 * next} ${b[0]} ${yb}V${b[1]}Z`;
                // Half the width of the shaft. Capital and base are multiples of it, so a column
                // keeps its proportions at each depth. The wall color then covers the right 40% of
                // the light shaft, on both sides of the nave.
                const w = 26 * k;
                const c = project([px, 980], k);
                const cy = project([px, 110], k)[1];
                return (
                  fillPath(hole, shadeSide ? dark : mixColors(dark, wall, 0.35)) +
                  clipDrawing(
                    hole,
                    fillPath(
                      archPath(
                        a[0] + ((b[0] - a[0]) * 5) / 9,
                        project([px + out, 520], next)[1],
                        46 * next,
                        170 * next,
                      ),
                      outsideHour.sky.at(-1)!,
                    ),
                  ) +
                  fillPath(rectPath(c[0] - w, cy, w * 2, c[1] - cy), light) +
                  fillPath(rectPath(c[0] + w * 0.2, cy, w * 0.8, c[1] - cy), wall) +
                  fillPath(rectPath(c[0] - w * 1.4, cy - w * 0.8, w * 2.8, w * 0.8), cream) +
                  fillPath(rectPath(c[0] - w * 1.3, c[1] - w * 0.5, w * 2.6, w * 0.6), cream)
                );
              })
              .join('')
          : ks
              .map((k, i) => {
                const next = ks[i + 1] ?? 1.36;
                const frame = (y0: number, y1: number) => quad([px, y0], [px, y1], k * 1.02, next * 0.98);
                // Centers the figure between the projected edges of its bay. The figure itself is
                // drawn flat towards the viewer, sized by the mean depth, and clipped to the
                // frame.
                const cx = (project([px, 0], k)[0] + project([px, 0], next)[0]) / 2;
                const saint = (y: number, robe: string) => {
                  const s = ((k + next) / 2) * 0.9;
                  const cy = project([px, y], (k + next) / 2)[1];
                  // Halo, robe, then face: the face has to come last to lie over the halo.
                  return (
                    drawCircle(cx, cy - 150 * s, 46 * s, goldColor) +
                    fillPath(
                      `M${cx - 52 * s} ${cy + 190 * s}Q${cx - 60 * s} ${cy - 80 * s} ${cx} ${cy - 100 * s}Q${cx + 60 * s} ${cy - 80 * s} ${cx + 52 * s} ${cy + 190 * s}Z`,
                      robe,
                    ) +
                    drawCircle(cx, cy - 144 * s, 26 * s, '#D9A070')
                  );
                };
                // Two tiers of paintings with separating bands. The robe lists hold one color for
                // each entry of ks, so another depth there needs another color in both lists.
                return (
                  fillPath(frame(60, 640), mixColors('#2C4268', dark, 0.2)) +
                  clipDrawing(frame(60, 640), saint(430, ['#8E2F26', '#4E6B3C', '#B9783F', '#6C4A7A'][i]!)) +
                  fillPath(frame(-330, 40), mixColors(wall, '#2C4268', 0.5)) +
                  clipDrawing(
                    frame(-330, 40),
                    saint(-130, ['#B9783F', '#6C4A7A', '#8E2F26', '#3C6A6E'][i]!),
                  ) +
                  fillPath(frame(640, 660) + frame(40, 60), '#8E2F26')
                );
              })
              .join(''))
      );
    };
    const glowing = fillPath(
      createArray(40, (i) => {
        // Forty even steps around a full turn; the last stops one step short, so no ray falls on
        // the first.
        const a = (i / 40) * 6.283;
        return taperedStroke(end + Math.cos(a) * 120, bf - 230 + Math.sin(a) * 130, a, 70 + random() * 60, 6);
      }).join(''),
      mixColors(light, goldColor, 0.4),
    );
    // Candles dip by up to 20 at the middle, following the front of the ring: the outer ones start
    // at y = 104 and the fifth at about 124. Flames are shifted by 4, half a candle's width, to
    // stand over the centers.
    const crown = chandelier
      ? fillPath(rectPath(vx - 2, -10, 4, 130), inkColor) +
        `<ellipse cx="${vx}" cy="132" rx="150" ry="26" fill="none" stroke="${goldColor}" stroke-width="9"/>` +
        fillPath(
          createArray(9, (i) =>
            rectPath(vx - 146 + i * 35, 104 - Math.sin((i / 8) * 3.14) * -20, 8, 26),
          ).join(''),
          cream,
        ) +
        fillPath(
          createArray(9, (i) =>
            taperedStroke(vx - 142 + i * 35, 104 - Math.sin((i / 8) * 3.14) * -20, -1.57, 22, 7),
          ).join(''),
          goldHighlight,
        )
      : '';
    // Rays come before the side walls and the floor, which cover any that reach too far. The
    // chandelier follows the subject, so it hangs in front of it.
    return (
      fillPath(rectPath(-10, -10, 1220, 920), mixColors(dark, inkColor, 0.3)) +
      fillPath(
        createArray(7, (i) => {
          const k = depth * (1 + i * 0.2);
          return taperedStrokeBetween(project([-60, -330], k), project([1260, -330], k), 6);
        }).join(''),
        wall,
      ) +
      fillPath(vault, mixColors(wall, dark, 0.1)) +
      glowing +
      side(-60, true) +
      side(1260, false) +
      fillPath(quad([-60, 980], [1260, 980], depth, 1.3), mixColors('#9C8468', dark, 0.3)) +
      fillPath(
        createArray(8, (i) => {
          const k = lerp(depth, 1.1, (i / 8) ** 1.4);
          return taperedStrokeBetween(project([-60, 980], k), project([1260, 980], k), 3);
        }).join('') +
          createArray(11, (i) => {
            // These joints keep px and run along the nave, 132 apart at k = 1, while the rows
            // above cross it at widening steps.
            const px = lerp(-60, 1260, i / 10);
            return taperedStrokeBetween(project([px, 980], depth), project([px, 980], 1.2), 2.6);
          }).join(''),
        mixColors(dark, '#5A4638', 0.5),
      ) +
      fillPath(
        polygonPath([
          project([420, 980], depth),
          project([780, 980], depth),
          project([780, 980], 1.2),
          project([420, 980], 1.2),
        ]),
        '#8E2F26',
      ) +
      strokePath(
        `M${project([440, 980], depth).join(' ')}L${project([440, 980], 1.2).join(' ')}M${project([760, 980], depth).join(' ')}L${project([760, 980], 1.2).join(' ')}`,
        goldColor,
        5,
      ) +
      drawFigureToFit({ ...view, hour }, subject, {
        x: end,
        y: bf + 6 - lift,
        room: [wide * 0.8 * size, 430 * size],
      }) +
      crown +
      near
        .map(([part, px, py = 800, s = 1]: PlacedFigure) => drawFigure(hour, random, part, px, py, s))
        .join('') +
      drawTraveller(travellerX, 1000, 3.6, hour)
    );
  };
