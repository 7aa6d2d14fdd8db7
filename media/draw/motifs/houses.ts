/*
 * Builds SVG drawings of houses and public buildings by joining path strings, from plain cottages
 * to a concrete museum and a mountain hut. An exported builder takes its look options, if it has
 * any, and gives createFigure a width, a height and a callback that returns the markup.
 * Coordinates put the ground at y = 0 with up negative, and x = 0 near the middle of the front.
 * Later strings paint over earlier ones, so the order of the terms decides what hides what. Where
 * random is used, the parts take values from it in turn, so an added or moved draw changes what
 * later parts receive.
 */
import {
  archPath,
  drawCircle,
  fillPath,
  taperedStroke,
  formatSvgNumber,
  polygonPath,
  rectPath,
  createArray,
  type Random,
} from '../kit';
import {
  cream,
  darkStrokeColor,
  litWindowColor,
  inkColor,
  lightStrokeColor,
  red,
  shadeColor,
  slateColor,
  slateHighlight,
  stoneColor,
  roofTileColor,
  roofTileHighlight,
  white,
  woodColor,
  woodHighlight,
} from './colors';
import { createFigure, type FigureDrawing } from './figure';
import { repeatInRow, drawRoof, drawWindows, type RoofColors } from './parts';

/**
 * The roof colors inherited from RoofColors are not named in revivalHouse's parameters. They
 * collect in its rest object, covering, which goes on to the oriel and the main roof.
 */
export interface HouseLook extends RoofColors {
  /**
   * Width of the stone ground floor, 200 by default. Upper storeys are wider by twice the jut for
   * each level.
   */
  width?: number;
  /** Number of plastered storeys above the stone ground floor. */
  floors?: number;
  /**
   * Plaster color, also used for the oriel and for the wall that shows under a yoke.
   */
  wall?: string;
  /**
   * Color of the shutters; without it the windows get none.
   */
  shutters?: string;
  /** Color of the painted ornaments over the windows. */
  ornament?: string;
  /** The eaves curve up over the middle, as on the houses of rich merchants. */
  yoke?: boolean;
  /** How far each storey projects over the one below. */
  jut?: number;
  /**
   * Windows on each storey. If omitted, the number follows from the storey's own width, so a wider
   * upper storey can get more. A gallery uses twice this number as its count of posts.
   */
  windowCount?: number;
  /**
   * Sideways offset of the door from the middle of the front, not a size.
   */
  door?: number;
  /**
   * Height of the stone floor, 76 by default. The upper storeys, the outer stairs, the oriel and
   * the vine are all positioned from it.
   */
  ground?: number;
  /** An open wooden gallery instead of windows on the top storey. */
  gallery?: boolean;
  /**
   * Chance from 0 to 1 that a storey window is lit. The oriel's windows do not receive it.
   */
  lit?: number;
  /** A projecting room on two posts over the door. */
  oriel?: boolean;
  /** An outer staircase to the first storey, on the right (1) or left (-1). */
  stairs?: 1 | -1;
  /**
   * Grows a vine with grapes up the left edge of the house, painted last over everything else.
   */
  vine?: boolean;
}

/** Rows of rounded stones. */
function rubble(left: number, width: number, height: number, random: Random): string {
  // Stones are sorted into two strings, so a whole wall needs just two filled paths however many
  // stones it has.
  let dark = '';
  let light = '';
  // Rows start 8 above the ground and repeat every 13, so a height of 76 gives six rows, at 8, 21,
  // 34, 47, 60 and 73. A height of 8 or less gives no stones.
  for (let y = 8; y < height; y += 13)
    for (let x = left + 4 + random() * 8; x < left + width - 14; x += 15 + random() * 12) {
      const long = 10 + random() * 10;
      // Each stone is a flat lens: one curve bulges up over its length and a second returns below
      // to the start.
      const one = `M${formatSvgNumber(x)} ${formatSvgNumber(-y)}q${formatSvgNumber(long / 2)} -6 ${formatSvgNumber(long)} 0q-2 5 ${formatSvgNumber(-long)} 0Z`;
      if (random() < 0.5) dark += one;
      else light += one;
    }
  return fillPath(dark, '#7E6149') + fillPath(light, '#E3CBA0');
}

/** A house of the Bulgarian Revival: a stone ground floor, projecting plastered storeys and wide eaves. */
export const revivalHouse = ({
  width = 200,
  floors = 1,
  wall = white,
  shutters,
  ornament,
  yoke = false,
  jut = 14,
  windowCount,
  door = 0,
  ground = 76,
  gallery = false,
  lit = 0,
  oriel = false,
  stairs,
  vine = false,
  ...covering
}: HouseLook = {}): FigureDrawing => {
  const storey = 88;
  // Width of the top storey, which sets the reach of the roof. With width 200, jut 14 and one
  // floor it is 200 + 2 * 14 = 228.
  const wide = width + 2 * jut * floors;
  // The extra 44 matches the 22 by which the eaves stick out on each side; outer stairs need 150
  // instead. The defaults give a figure 272 wide and 76 + 96 + 56 = 228 high.
  return createFigure(wide + (stairs ? 150 : 44), ground + floors * (storey + 8) + 56, (random) => {
    const half = width / 2;
    // The ground floor comes first so that the brackets and shadow of the storey above can fall
    // over its top. The door opening is at most 68 high and shrinks to 90% of a low ground floor:
    // a ground of 60 gives 54.
    let drawing =
      fillPath(rectPath(-half, -ground, width, ground), stoneColor) +
      rubble(-half, width, ground, random) +
      fillPath(rectPath(half - width * 0.12, -ground, width * 0.12, ground), shadeColor(stoneColor, 0.5)) +
      fillPath(archPath(door, 0, 46, Math.min(68, ground * 0.9)), inkColor) +
      fillPath(rectPath(door - 17, -46, 15, 46) + rectPath(door + 2, -46, 15, 46), woodColor) +
      fillPath(
        [-12, -7, 7, 12].map((k) => taperedStroke(door + k, -43, Math.PI / 2, 38, 1)).join(''),
        woodHighlight,
      );
    for (let floor = 0; floor < floors; floor++) {
      // Each level widens by the jut on both sides while staying centred, so left is simply minus
      // half the span.
      const span = width + 2 * jut * (floor + 1);
      const left = -span / 2;
      // Storeys repeat every 96 units, 88 of wall and 8 of gap. For the defaults the first storey
      // has its foot at -76 and its top at -164.
      const foot = -ground - floor * (storey + 8);
      const top = foot - storey;
      const open = gallery && floor === floors - 1;
      // Allows about 62 units for a window, with a minimum of two. A span of 228 gives 228 / 62 =
      // 3.7, so four windows.
      const count = windowCount ?? Math.max(2, Math.round(span / 62));
      // Brackets run evenly from 8 inside the left edge to 8 inside the right one. A span of 228
      // makes five gaps and six brackets, from x = -106 to 106. The sign of x flips the curves so
      // that both halves lean in towards the middle as they go down.
      const brackets = createArray(Math.round(span / 46) + 1, (i) => {
        const x = left + 8 + ((span - 16) * i) / Math.round(span / 46);
        return `M${formatSvgNumber(x - 4)} ${formatSvgNumber(foot)}h8q0 14 ${x < 0 ? 10 : -10} 20h-5q${x < 0 ? -6 : 6} -8 -3 -20Z`;
      }).join('');
      // Without a jut there is nothing to hold up, so shadow and brackets are left out. The shadow
      // is 9 high, which covers the 8-unit gap down to the storey below with 1 to spare. The
      // timber frame comes after the wall and its shaded right side so that it stays visible on
      // both.
      drawing +=
        (jut
          ? fillPath(rectPath(left + 6, foot, span - 12, 9), inkColor) + fillPath(brackets, woodColor)
          : '') +
        fillPath(rectPath(left, top, span, storey), wall) +
        fillPath(rectPath(span * 0.32, top, span * 0.18, storey), shadeColor(wall)) +
        fillPath(
          rectPath(left, foot - 7, span, 7) +
            rectPath(left, top, 7, storey) +
            rectPath(-left - 7, top, 7, storey),
          woodColor,
        );
      // The gallery is a dark opening with posts across its full height, then a handrail 36 above
      // the foot with thin balusters under it.
      if (open) {
        drawing +=
          fillPath(rectPath(left + 14, top + 12, span - 28, storey - 20), inkColor) +
          fillPath(
            repeatInRow(count * 2, left + 14, -left - 14, (x) => rectPath(x - 2.5, top + 12, 5, storey - 20)),
            woodHighlight,
          ) +
          fillPath(
            rectPath(left + 14, foot - 36, span - 28, 4) +
              repeatInRow(Math.round(span / 11), left + 16, -left - 16, (x) =>
                rectPath(x - 1.2, foot - 34, 2.4, 26),
              ),
            woodHighlight,
          );
        // Skips the window loop for this storey, and with it the random draws for lit windows. As
        // ornaments are drawn in that loop and just on the top storey, a house with a gallery
        // shows none.
        continue;
      }
      for (let i = 0; i < count; i++) {
        // Centres each window in an equal share of the span. Four windows on 228 stand at -85.5,
        // -28.5, 28.5 and 85.5.
        const x = left + (span * (i + 0.5)) / count;
        // Drawn for every window even when lit is 0, so changing lit does not shift the random
        // values of the parts that follow.
        const shining = random() < lit;
        drawing +=
          fillPath(rectPath(x - 16.5, foot - 78, 33, 62), '#F7EBCC') +
          fillPath(rectPath(x - 12.5, foot - 74, 25, 54), shining ? litWindowColor : inkColor) +
          fillPath(rectPath(x - 1.3, foot - 74, 2.6, 54) + rectPath(x - 12.5, foot - 55, 25, 2.6), '#F7EBCC');
        // Two slanted glints suggest glass in a dark window; a lit one goes without.
        if (!shining)
          drawing += fillPath(
            `M${formatSvgNumber(x - 10)} ${formatSvgNumber(foot - 72)}h8l-8 15ZM${formatSvgNumber(x + 3.5)} ${formatSvgNumber(foot - 72)}h5l-5 10Z`,
            '#C9D2C0',
          );
        // Each shutter is 12 wide and starts 1 unit outside the 33-wide frame, so window and
        // shutters together take 59 units. The six slats use a lighter tone derived from the
        // shutter color.
        if (shutters)
          drawing +=
            fillPath(
              rectPath(x - 29.5, foot - 76, 12, 58) + rectPath(x + 17.5, foot - 76, 12, 58),
              shutters,
            ) +
            fillPath(
              createArray(
                6,
                (k) =>
                  rectPath(x - 27.5, foot - 70 + k * 9, 8, 2.5) +
                  rectPath(x + 19.5, foot - 70 + k * 9, 8, 2.5),
              ).join(''),
              lightStrokeColor(shutters),
            );
        // The double wave starts 8 below the top of the wall, just above the window frame, which
        // begins at 10.
        if (ornament && floor === floors - 1)
          drawing += fillPath(
            `M${formatSvgNumber(x - 15)} ${formatSvgNumber(top + 8)}q7 -9 15 0q8 -9 15 0q-8 8 -15 1q-7 7 -15 -1Z`,
            ornament,
          );
      }
    }
    // Works out the top of the highest storey again, since the loop's own value is gone here.
    // Adding 8 takes back the gap counted after the last storey: -76 - 96 + 8 = -164 for one
    // floor.
    const top = -ground - floors * (storey + 8) + 8;
    // Order matters here: the stairs go behind the house, the oriel in front of its wall, the
    // eaves over the top of the oriel, and the vine over them all.
    return (
      (stairs ? flight(stairs, wide / 2, ground) : '') +
      drawing +
      (oriel ? bay(ground, wall, random, covering) : '') +
      eaves(wide, top, yoke, wall, random, covering) +
      (vine ? climber(-wide / 2, top, ground, random) : '')
    );
  });
};

/** An outer staircase of stone with a small roof over its landing. */
function flight(side: 1 | -1, edge: number, rise: number): string {
  // Steps share a left side tucked 16 inside the edge and grow by 9 to the right on the way down,
  // from 24 to 78 wide. The extra 1 in height makes each overlap the next, so no seam shows.
  const steps = createArray(7, (i) =>
    rectPath(edge - 16, -rise + (rise * i) / 7, 24 + i * 9, rise / 7 + 1),
  ).join('');
  const drawing =
    fillPath(steps, stoneColor) +
    fillPath(
      createArray(7, (i) => rectPath(edge - 16, -rise + (rise * i) / 7, 24 + i * 9, 2.4)).join(''),
      '#7E6149',
    ) +
    fillPath(rectPath(edge + 2, -rise - 70, 5, 70), woodColor) +
    fillPath(
      polygonPath([
        [edge - 30, -rise - 62],
        [edge + 26, -rise - 62],
        [edge - 8, -rise - 96],
        [edge - 30, -rise - 96],
      ]),
      roofTileColor,
    ) +
    fillPath(
      polygonPath([
        [edge, -rise - 34],
        [edge + 62, -8],
        [edge + 66, -8],
        [edge + 4, -rise - 38],
      ]),
      woodColor,
    );
  // Positions are worked out for the right side only. The left version mirrors them about x = 0,
  // which fits because the house is centred there.
  return side === 1 ? drawing : `<g transform="scale(-1 1)">${drawing}</g>`;
}

/**
 * Draws the projecting room around x = 0 with fixed widths, so only its height above the ground
 * follows the house.
 */
function bay(ground: number, wall: string, random: Random, covering: RoofColors): string {
  // The room hangs 16 below the top of the stone floor. With a ground of 76 its foot is at -60,
  // and the two posts fill the 60 units down to the ground.
  const foot = -ground + 16;
  return (
    fillPath(rectPath(-44, foot, 7, -foot) + rectPath(37, foot, 7, -foot), woodColor) +
    fillPath(rectPath(-54, foot - 108, 108, 108), wall) +
    fillPath(rectPath(26, foot - 108, 28, 108), shadeColor(wall)) +
    fillPath(
      rectPath(-54, foot - 6, 108, 7) + rectPath(-54, foot - 108, 6, 108) + rectPath(48, foot - 108, 6, 108),
      woodColor,
    ) +
    drawWindows(3, -44, 44, foot - 22, 19, 54, { frame: '#F7EBCC', random }) +
    drawRoof(-66, 66, foot - 106, 26, 22, random, covering, 11)
  );
}

/**
 * Here top is the line of the eaves and left the outer edge of the top storey; both are in the
 * house's own coordinates.
 */
function climber(left: number, top: number, ground: number, random: Random): string {
  const leaves = createArray(70, () => {
    // Squaring t crowds the leaves towards the left edge, and the range they hang down shrinks
    // with distance. At t = 0.5 a leaf sits 24 right of the edge and within 75 units of height;
    // near t = 1 it is almost 114 out and within about 30.
    const t = random();
    const x = left - 6 + t * t * 120;
    const y = top + 10 + random() * (30 + (1 - t) * 90);
    return taperedStroke(x, y, random() * 3, 20, 6.5);
  }).join('');
  // Seven bunches of six squares, three to a row. The second row moves 3 right and 6 down, so
  // square 4 lands at x + 9, y + 6, between two squares of the row above.
  const grapes = createArray(7, () => {
    const x = left + random() * 90;
    const y = top + 40 + random() * 50;
    return createArray(6, (i) =>
      rectPath(x + (i % 3) * 6 - Math.floor(i / 3) * -3, y + Math.floor(i / 3) * 6, 5, 5),
    ).join('');
  }).join('');
  return (
    fillPath(
      `M${left + 4} ${-4}Q${left - 14} ${-ground * 0.8} ${left + 10} ${top + 40}L${left + 16} ${top + 42}Q${left - 4} ${-ground * 0.8} ${left + 14} ${-4}Z`,
      woodColor,
    ) +
    fillPath(leaves, '#4F6B3C') +
    fillPath(grapes, '#5C3A5E')
  );
}

/**
 * Covers the house with either a straight roof from drawRoof or one whose lower edge rises in the
 * middle, which has to be built here by hand.
 */
function eaves(
  width: number,
  y: number,
  yoke: boolean,
  wall: string,
  random: Random,
  covering: RoofColors,
): string {
  const over = 22;
  if (!yoke) return drawRoof(-width / 2 - over, width / 2 + over, y, 52, 44, random, covering, 12);
  // Half the width of the raised part, 45.6 on a house 228 wide.
  const q = width * 0.2;
  // A path fragment running left to right: straight to -q, up to 44 above the eaves at the middle,
  // and down to q. It has no starting point, so the caller must put an M in front.
  const edge = `H${formatSvgNumber(-q)}C${formatSvgNumber(-q * 0.5)} ${formatSvgNumber(y)} ${formatSvgNumber(-q * 0.55)} ${formatSvgNumber(y - 44)} 0 ${formatSvgNumber(y - 44)}C${formatSvgNumber(q * 0.55)} ${formatSvgNumber(y - 44)} ${formatSvgNumber(q * 0.5)} ${formatSvgNumber(y)} ${formatSvgNumber(q)} ${formatSvgNumber(y)}`;
  // The same curve from right to left, closing the roof outline. Its control points must stay
  // equal to those of edge, or the roof and the wall beneath it no longer meet.
  const back = `H${formatSvgNumber(q)}C${formatSvgNumber(q * 0.5)} ${formatSvgNumber(y)} ${formatSvgNumber(q * 0.55)} ${formatSvgNumber(y - 44)} 0 ${formatSvgNumber(y - 44)}C${formatSvgNumber(-q * 0.55)} ${formatSvgNumber(y - 44)} ${formatSvgNumber(-q * 0.5)} ${formatSvgNumber(y)} ${formatSvgNumber(-q)} ${formatSvgNumber(y)}Z`;
  let cuts = '';
  for (let x = -width / 2 + 6; x < width / 2 - 4; x += 12) {
    // Strokes start 58 above the eaves and the curve peaks at 44, so those near the middle must be
    // short. With a base of 18 they run about 11 to 16 units; a base of 48 would carry them across
    // the raised wall.
    const length = Math.abs(x) < q ? 18 : 48;
    cuts += taperedStroke(
      x * 0.93,
      y - 58,
      Math.PI / 2 - x * 0.0006,
      length * (0.6 + random() * 0.3),
      1.8 + random(),
    );
  }
  // The wall fill closes along the eaves line, so it has area only under the curve. It comes first
  // with its round opening, then the roof around it, the tile strokes, and last the wooden edge
  // that hides the joint.
  return (
    fillPath(`M${formatSvgNumber(-width / 2 - over)} ${formatSvgNumber(y)}${edge}Z`, wall) +
    drawCircle(0, y - 16, 10, inkColor) +
    fillPath(
      `M${formatSvgNumber(-width / 2 - over)} ${formatSvgNumber(y)}L${formatSvgNumber(-width / 2 + 30)} ${formatSvgNumber(y - 62)}H${formatSvgNumber(width / 2 - 30)}L${formatSvgNumber(width / 2 + over)} ${formatSvgNumber(y)}${back}`,
      covering.roof ?? roofTileColor,
    ) +
    fillPath(cuts, covering.cut ?? roofTileHighlight) +
    `<path d="M${formatSvgNumber(-width / 2 - over)} ${formatSvgNumber(y + 2)}${edge}H${formatSvgNumber(width / 2 + over)}" fill="none" stroke="${woodColor}" stroke-width="8"/>`
  );
}

/** A low mountain house with a roof of stone slabs. */
export const stoneRoofCottage = ({
  wall = white,
  width = 150,
  timber = true,
}: { wall?: string; width?: number; timber?: boolean } = {}): FigureDrawing =>
  createFigure(width + 40, 150, (random) => {
    const half = width / 2;
    // The chimney comes first so that the roof, drawn last, can overlap it. The upper wall reaches
    // 2 units down over the stone base, which leaves no gap. With timber on, wall still colors the
    // shaded strip at the right, and the windows stop 2 units short of that strip.
    return (
      fillPath(rectPath(half * 0.3, -140, 18, 34), stoneColor) +
      fillPath(rectPath(half * 0.3 - 3, -143, 24, 5), inkColor) +
      fillPath(rectPath(-half, -42, width, 42), stoneColor) +
      rubble(-half, width, 42, random) +
      fillPath(rectPath(-half - 6, -92, width + 12, 52), timber ? woodColor : wall) +
      (timber
        ? fillPath(
            createArray(7, (i) => rectPath(-half - 6, -90 + i * 7.4, width + 12, 1.8)).join(''),
            woodHighlight,
          )
        : '') +
      fillPath(rectPath(half - 18, -92, 24, 52), shadeColor(wall, 0.6)) +
      drawWindows(3, -half + 2, half - 20, -52, 16, 24, { frame: white, random, lit: 0.3 }) +
      fillPath(archPath(-half * 0.4, 0, 26, 36), inkColor) +
      drawRoof(-half - 20, half + 20, -90, 40, 34, random, { roof: slateColor, cut: slateHighlight }, 12)
    );
  });

/** The tall white house of a wine merchant in Melnik, on a large stone cellar. */
export const melnikWineHouse = (): FigureDrawing =>
  createFigure(300, 330, (random) => {
    // A row of eight dark windows, 40 high, ending 4 above the given y. The calls with -142 and
    // -202 give tops at -186 and -246, and the white bars below repeat those tops and the same
    // spacing, so they must change together.
    const band = (y: number) => repeatInRow(8, -118, 118, (x) => rectPath(x - 10, y - 44, 20, 40));
    // The white storeys are 252 wide on a cellar of 224, overhanging it by 14 on each side. The
    // thin beam at -196 lies in the gap between the two window rows, which runs from -206 to -186.
    return (
      fillPath('M-112 0V-130H112V0Z', stoneColor) +
      rubble(-112, 224, 130, random) +
      fillPath(rectPath(86, -130, 26, 130), shadeColor(stoneColor, 0.5)) +
      fillPath(archPath(-56, 0, 48, 74) + archPath(36, -64, 16, 30) + archPath(70, -64, 16, 30), inkColor) +
      fillPath(rectPath(-126, -262, 252, 132), white) +
      fillPath(rectPath(92, -262, 34, 132), shadeColor(white)) +
      fillPath(band(-142) + band(-202), inkColor) +
      fillPath(
        repeatInRow(8, -118, 118, (x) => rectPath(x - 1, -246, 2, 40) + rectPath(x - 1, -186, 2, 40)),
        white,
      ) +
      fillPath(
        repeatInRow(8, -118, 118, (x) => archPath(x, -250, 12, 9)),
        red,
      ) +
      fillPath(rectPath(-130, -134, 260, 6) + rectPath(-126, -196, 252, 4), woodColor) +
      drawRoof(-148, 148, -260, 48, 60, random, {}, 12)
    );
  });

/**
 * As with HouseLook, the inherited roof colors pass through the rest object, here to the main roof
 * and to the turret or dome.
 */
interface PublicLook extends RoofColors {
  width?: number;
  wall?: string;
  /**
   * Color of window frames, cornices, columns and the triangular gable.
   */
  trim?: string;
  floors?: 1 | 2 | 3;
  /** What stands in the middle of the front. */
  middle?: 'gable' | 'turret' | 'dome' | 'columns' | 'none';
  /**
   * Rounds the side windows above the ground floor. Those of the ground floor stay square, and
   * those in the middle part are round regardless.
   */
  round?: boolean;
}

/** A school, town hall or museum from around 1900, with plaster, cornices and a decorated middle. */
export const publicBuilding = ({
  width = 330,
  wall = cream,
  trim = white,
  floors = 2,
  middle = 'gable',
  round = true,
  ...covering
}: PublicLook = {}): FigureDrawing => {
  const storey = 66;
  const height = floors * storey + 14;
  // The lookup adds headroom for whatever rises above the wall. Two floors with a gable give 146 +
  // 74 = 220, and a new kind of middle needs its own entry here.
  return createFigure(
    width + 20,
    height + { gable: 74, turret: 120, dome: 104, columns: 70, none: 36 }[middle],
    (random) => {
      const half = width / 2;
      // Half the width of the middle part, so the part itself takes 30% of the front.
      const centre = width * 0.15;
      // Windows on one side of the middle, per floor. A width of 330 leaves 165 - 49.5 = 115.5,
      // which at 38 each makes three.
      const bays = Math.round((half - centre) / 38);
      let drawing =
        fillPath(rectPath(-half, -height, width, height), wall) +
        fillPath(rectPath(half - width * 0.08, -height, width * 0.08, height), shadeColor(wall)) +
        fillPath(rectPath(-half - 3, -12, width + 6, 12), shadeColor(stoneColor, 0.4));
      for (let floor = 0; floor < floors; floor++) {
        const foot = -24 - floor * storey;
        const style = { frame: trim, round: round && floor > 0 };
        drawing +=
          drawWindows(bays, -half + 8, -centre - 4, foot, 16, 36, style) +
          drawWindows(bays, centre + 4, half - width * 0.08, foot, 16, 36, style);
        // The ledge marks the line between two floors, so the ground floor is left out.
        if (floor)
          drawing +=
            fillPath(rectPath(-half, foot + 10, width, 4), trim) +
            fillPath(rectPath(-half, foot + 14, width, 2), inkColor);
      }
      drawing += drawRoof(-half - 10, half + 10, -height + 2, 32, 30, random, covering, 11);
      // The middle part rises 8 above the main wall, or stays 10 below its top when it is plain.
      // Being drawn after the roof and the ledges, it covers them where they cross it.
      const front = middle === 'none' ? height - 10 : height + 8;
      drawing +=
        fillPath(rectPath(-centre, -front, 2 * centre, front), wall) +
        fillPath(rectPath(centre - 12, -front, 12, front), shadeColor(wall));
      if (middle === 'columns') {
        // A dark recess replaces the plaster, and four columns stand in front of it. This kind of
        // middle gets no door or windows.
        drawing += fillPath(rectPath(-centre - 6, -front + 6, 2 * centre + 12, front - 6), inkColor);
        drawing += fillPath(
          repeatInRow(4, -centre - 6, centre + 6, (x) => rectPath(x - 6, -front + 6, 12, front - 6)),
          trim,
        );
        // Uses the same row as the columns, so each shaded strip falls on the right half of its
        // own column.
        drawing += fillPath(
          repeatInRow(4, -centre - 6, centre + 6, (x) => rectPath(x + 1.5, -front + 6, 4, front - 6)),
          shadeColor(trim),
        );
      } else {
        // A single floor gets no windows here, since they would sit at -30 and collide with the
        // 60-high doorway. Windows and door are both centred on x = -4, because the shaded strip
        // takes 12 units on the right.
        drawing +=
          drawWindows(
            floors === 1 ? 0 : 3,
            -centre + 4,
            centre - 12,
            -height + (middle === 'none' ? 58 : 50),
            15,
            38,
            {
              frame: trim,
              round: true,
            },
          ) +
          fillPath(archPath(-4, 0, 40, 60), trim) +
          fillPath(archPath(-4, 0, 30, 52), inkColor);
      }
      drawing +=
        fillPath(rectPath(-centre - 8, -front - 4, 2 * centre + 16, 8), trim) +
        fillPath(rectPath(-centre - 8, -front + 3, 2 * centre + 16, 3), inkColor);
      // Two nested triangles make a framed gable 44 high, shared by the plain gable and the
      // columns.
      if (middle === 'gable' || middle === 'columns')
        drawing +=
          fillPath(
            polygonPath([
              [-centre - 12, -front - 2],
              [0, -front - 44],
              [centre + 12, -front - 2],
            ]),
            trim,
          ) +
          fillPath(
            polygonPath([
              [-centre + 6, -front - 6],
              [0, -front - 34],
              [centre - 6, -front - 6],
            ]),
            shadeColor(wall, 0.5),
          ) +
          drawCircle(0, -front - 14, 6, trim);
      // The square tower stands on the cornice with a clock on its face, and its own roof
      // overhangs it by 8 on each side.
      if (middle === 'turret')
        drawing +=
          fillPath(rectPath(-24, -front - 50, 48, 48), wall) +
          fillPath(rectPath(12, -front - 50, 12, 48), shadeColor(wall)) +
          drawCircle(-2, -front - 28, 14, white, `stroke="${inkColor}" stroke-width="3"`) +
          fillPath(rectPath(-3, -front - 38, 2.2, 11) + rectPath(-3, -front - 29, 9, 2.2), inkColor) +
          drawRoof(-32, 32, -front - 48, 44, 31, random, covering);
      // Five ribs fan out from near the top of the dome. Their angles fall from 2.1 to 1.02, so
      // the first leans left, the third at 1.56 runs almost straight down, and the last leans
      // right.
      if (middle === 'dome')
        drawing +=
          fillPath(
            `M-46 ${-front - 2}C-46 ${-front - 50} -18 ${-front - 62} 0 ${-front - 70}C18 ${-front - 62} 46 ${-front - 50} 46 ${-front - 2}Z`,
            covering.roof ?? roofTileColor,
          ) +
          fillPath(
            createArray(5, (i) => taperedStroke(-10 + i * 5, -front - 60, 2.1 - i * 0.27, 50, 2.4)).join(''),
            covering.cut ?? roofTileHighlight,
          );
      return drawing;
    },
  );
};

/** A museum of concrete and glass, made of plain boxes. */
export const concreteBuilding = ({
  wall = white,
  accent = red,
  steps = true,
}: { wall?: string; accent?: string; steps?: boolean } = {}): FigureDrawing =>
  createFigure(
    360,
    170,
    () =>
      fillPath(rectPath(-176, -96, 352, 96), inkColor) +
      fillPath(
        repeatInRow(13, -170, 170, (x) => rectPath(x - 9, -92, 14, 84)),
        '#5E7F88',
      ) +
      fillPath(
        repeatInRow(
          13,
          -170,
          170,
          (x) =>
            `M${formatSvgNumber(x - 7)} -20L${formatSvgNumber(x + 3)} -70V-40L${formatSvgNumber(x - 4)} -14Z`,
        ),
        '#9FBDB8',
      ) +
      fillPath(rectPath(-186, -158, 372, 64), wall) +
      fillPath(rectPath(120, -158, 66, 64), shadeColor(wall)) +
      fillPath(
        repeatInRow(22, -182, 182, (x) => rectPath(x - 1.4, -152, 2.8, 52)),
        darkStrokeColor(wall, 0.3),
      ) +
      fillPath(rectPath(-60, -148, 96, 42), accent) +
      fillPath(
        taperedStroke(-50, -128, 0, 76, 5) + taperedStroke(-44, -116, 0, 56, 4),
        lightStrokeColor(accent),
      ) +
      (steps
        ? fillPath(rectPath(-70, -10, 120, 10), stoneColor) +
          fillPath(rectPath(-84, -5, 148, 5), shadeColor(stoneColor, 0.5))
        : ''),
  );

/** The summer villa of Balchik: a white minaret and terraces above the sea. */
export const balchikVilla = (): FigureDrawing =>
  createFigure(
    290,
    260,
    (random) =>
      fillPath(rectPath(66, -226, 24, 226), white) +
      fillPath(rectPath(80, -226, 10, 226), shadeColor(white)) +
      fillPath(rectPath(58, -186, 40, 9), white) +
      fillPath(rectPath(58, -178, 40, 3), inkColor) +
      fillPath('M64 -226L78 -262L92 -226Z', slateColor) +
      fillPath(rectPath(-96, -150, 166, 150), white) +
      fillPath(rectPath(40, -150, 30, 150), shadeColor(white)) +
      drawWindows(4, -88, 40, -92, 18, 34, { round: true, random, lit: 0.3 }) +
      fillPath(rectPath(-112, -84, 190, 7), woodColor) +
      fillPath(
        repeatInRow(5, -92, 42, (x) => archPath(x, -8, 24, 54)),
        inkColor,
      ) +
      drawRoof(-112, 84, -148, 34, 30, random) +
      fillPath(rectPath(-144, -54, 56, 54), stoneColor) +
      rubble(-144, 56, 54, random) +
      drawRoof(-150, -82, -52, 18, 10, random),
  );

/** A mountain hut with a steep roof and skis leaning on its wall. */
export const mountainHut = (): FigureDrawing =>
  createFigure(
    300,
    230,
    (random) =>
      fillPath(rectPath(-126, -66, 252, 66), stoneColor) +
      rubble(-126, 252, 66, random) +
      fillPath(
        polygonPath([
          [-126, -66],
          [-126, -104],
          [0, -210],
          [126, -104],
          [126, -66],
        ]),
        woodColor,
      ) +
      fillPath(
        createArray(10, (i) => rectPath(-120 + i * 11, -76 - i * 12, 240 - i * 22, 2)).join(''),
        woodHighlight,
      ) +
      fillPath(
        polygonPath([
          [-146, -84],
          [0, -216],
          [146, -84],
          [146, -100],
          [0, -232],
          [-146, -100],
        ]),
        red,
      ) +
      fillPath(
        createArray(
          7,
          (i) =>
            taperedStroke(-128 + i * 18, -100 - i * 16, -0.74, 20, 2) +
            taperedStroke(14 + i * 18, -208 + i * 16, 0.74, 20, 2),
        ).join(''),
        white,
      ) +
      drawWindows(4, -110, 110, -80, 22, 26, { frame: white, random, lit: 0.7 }) +
      drawWindows(2, -50, 50, -126, 20, 26, { frame: white, random, lit: 0.6 }) +
      fillPath(archPath(0, 0, 36, 54), inkColor) +
      fillPath(
        polygonPath([
          [88, 0],
          [98, -104],
          [102, -104],
          [94, 0],
        ]) +
          polygonPath([
            [102, 0],
            [106, -100],
            [110, -100],
            [108, 0],
          ]),
        '#D9A93A',
      ) +
      fillPath(rectPath(60, -214, 16, 44), stoneColor),
  );
