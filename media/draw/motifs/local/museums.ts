/*
 * Builds SVG drawings of town buildings, one exported function for each, by joining strings of
 * markup inside a callback given to createFigure. The ground lies at y 0 and heights are negative,
 * with x measured from near the middle of the building. Later strings paint over earlier ones, so
 * the order of the terms is the order of depth: walls first, then windows and roofs, then the
 * parts that stand in front. Small local helpers repeat a pattern such as stripes or window bars,
 * and concreteMuseum, memorialHall and townHallWithClock also take colours as options.
 */
import { archPath, drawCircle, fillPath, taperedStroke, polygonPath, rectPath, createArray } from '../../kit';
import {
  brickColor,
  cream,
  darkStrokeColor,
  litWindowColor,
  inkColor,
  ironColor,
  lightStrokeColor,
  paleStoneColor,
  registerPrintColor,
  red,
  slateColor,
  slateHighlight,
  stoneColor,
  roofTileColor,
  white,
  woodColor,
  woodHighlight,
} from '../colors';
import { createFigure, type FigureDrawing } from '../figure';
import { drawColumn, drawStonework, drawDome, drawRoof, drawWindows } from '../parts';
import {
  drawArcade,
  drawLedge,
  drawStoneBase,
  drawPointedArcade,
  drawVeranda,
  drawShadedWall,
} from './walls';

/**
 * Both colours are registered once, when the module loads. The pair is spread into the options of
 * each dome below, so the domes differ only in place, size and top.
 */
const lead = { roof: registerPrintColor('#7E8A8C', 'ink'), cut: registerPrintColor('#C2CCC8', 'paper') };

/** The Konak museum of Vidin: red stripes on cream, and a wooden watch room on the roof. */
export const vidinKonak = (): FigureDrawing =>
  createFigure(390, 316, (random) => {
    // Rounding down keeps the last stripe above the foot of the wall. A height of 158 gives 9
    // stripes, the first at -150 and the last from -14 to -8; a height under 17 gives none.
    const bands = (left: number, width: number, top: number, height: number) =>
      fillPath(
        createArray(Math.floor(height / 17), (i) => rectPath(left, top + 8 + i * 17, width, 6)).join(''),
        '#C9694A',
      );
    // The stripes are 296 wide on a wall of 340, which leaves the right 44 units plain. The middle
    // block comes after the main roof, because it rises through it to -206. The seven strokes on
    // the top roof turn from 2.25 to 0.87 radians, with the middle one near 1.57, straight down,
    // so they spread like a fan.
    return (
      drawShadedWall(-170, 0, 340, 158, cream) +
      bands(-170, 296, -158, 158) +
      drawWindows(4, -164, -44, -24, 20, 42, { frame: white, round: true }) +
      drawWindows(4, 44, 150, -24, 20, 42, { frame: white, round: true }) +
      drawWindows(4, -164, -44, -98, 20, 42, { frame: white, round: true }) +
      drawWindows(4, 44, 150, -98, 20, 42, { frame: white, round: true }) +
      drawLedge(-174, -80, 348, white) +
      drawRoof(-192, 192, -156, 44, 40, random, {}, 12) +
      drawShadedWall(-44, 0, 88, 206, white) +
      fillPath(archPath(0, 0, 46, 62) + archPath(-18, -96, 18, 44) + archPath(18, -96, 18, 44), inkColor) +
      fillPath(archPath(0, -158, 26, 34), red) +
      drawVeranda(-50, -206, 100, 48, 6, woodHighlight) +
      drawLedge(-56, -204, 112, woodColor) +
      fillPath('M-76 -252Q-34 -262 -18 -292L0 -316L18 -292Q34 -262 76 -252Z', roofTileColor) +
      fillPath(
        createArray(7, (i) => taperedStroke(-6 + i * 2, -296, 2.25 - i * 0.23, 36, 2)).join(''),
        '#E08E58',
      ) +
      fillPath(rectPath(-78, -254, 156, 4), inkColor)
    );
  });

/** The museum of Kardzhali, built as a school for Muslim clerics: three wings with pointed arches. */
export const kardzhaliMuseum = (): FigureDrawing =>
  createFigure(560, 240, (random) => {
    // Here x is the centre of the wing, not its left edge. The teeth are 15 wide and their number
    // is rounded: a width of 76 gives 5 teeth over 75 units, and 118 gives 8 over 120. Those 2
    // extra units stay within the white band, which reaches 4 past the wall on each side.
    const front = (x: number, w: number, h: number) =>
      drawShadedWall(x - w / 2, 0, w, h, '#E6C486') +
      drawStonework(x - w / 2 + 4, -h + 8, w * 0.82, h - 20, '#C99E62', random, { most: 0.4 }) +
      fillPath(rectPath(x - w / 2 - 4, -h - 8, w + 8, 12), white) +
      fillPath(
        createArray(Math.round(w / 15), (i) => `M${x - w / 2 + i * 15} ${-h - 6}l7.5 -13l7.5 13Z`).join(''),
        '#C98A60',
      );
    // The long middle wall and its arcades come first, so that the wings hide the ends of the
    // arcades. The central wing covers -59 to 59, while the arcades begin at -48 and 48. The side
    // domes stand at -194, just at the tips of the teeth, which reach -195 on a wing 176 high.
    return (
      drawShadedWall(-250, 0, 500, 150, '#D8B070') +
      drawPointedArcade(8, -196, -48, -2, 62, 5) +
      drawPointedArcade(8, 48, 196, -2, 62, 5) +
      drawPointedArcade(8, -196, -48, -80, 56, 5) +
      drawPointedArcade(8, 48, 196, -80, 56, 5) +
      drawLedge(-250, -72, 500, white) +
      drawRoof(-256, 256, -148, 28, 22, random, {}, 12) +
      front(-226, 76, 176) +
      front(226, 76, 176) +
      [-226, 226]
        .map(
          (x) =>
            drawPointedArcade(2, x - 30, x + 24, -8, 64, 8) +
            drawPointedArcade(2, x - 30, x + 24, -92, 58, 8),
        )
        .join('') +
      front(0, 118, 196) +
      `<path d="M-40 0V-104Q-40 -152 0 -178Q40 -152 40 -104V0Z" fill="#C98A60"/>` +
      `<path d="M-31 0V-100Q-31 -144 0 -166Q31 -144 31 -100V0Z" fill="${inkColor}"/>` +
      fillPath(rectPath(-26, -78, 52, 5), '#C98A60') +
      drawWindows(3, -26, 26, -84, 10, 38, { round: true, lit: 1, random }) +
      drawDome(-226, -194, 24, { ...lead, top: 'ball' }) +
      drawDome(226, -194, 24, { ...lead, top: 'ball' })
    );
  });

/** The old Turkish bath of Kavarna: walls without windows, and low domes with small glass openings. */
export const turkishBath = (): FigureDrawing =>
  createFigure(330, 176, (random) => {
    // Places seven squares in two rows: i from 0 to 3 makes the lower row, and 4 to 6 the upper
    // one. With r 50 the columns start 30 and 12 left of x, then 6 and 24 right of it, and the
    // upper row has no fourth square.
    const eyes = (x: number, y: number, r: number) =>
      fillPath(
        createArray(7, (i) =>
          rectPath(x - r * 0.6 + (i % 4) * r * 0.36, y - r * (i < 4 ? 0.42 : 0.72), 5, 5),
        ).join(''),
        litWindowColor,
      );
    // The side domes come before the stone base, which hides their feet; the right one starts at
    // -78, below the top of the base at -82. The openings are added after all three domes, or a
    // later wall or dome could cover them. The slate line is in two pieces to leave room for the
    // taller middle block.
    return (
      drawDome(-84, -82, 50, { ...lead, top: 'none' }) +
      drawDome(78, -78, 42, { ...lead, top: 'none' }) +
      drawStoneBase(-150, 300, 82, random, '#CDB388') +
      fillPath(
        createArray(
          16,
          (i) => rectPath(-150 + i * 19, -60, 12, 5) + rectPath(-144 + i * 19, -32, 12, 5),
        ).join(''),
        brickColor,
      ) +
      drawShadedWall(-40, 0, 84, 104, '#CDB388') +
      drawDome(2, -104, 46, { ...lead, top: 'ball' }) +
      fillPath(archPath(0, 0, 44, 66), inkColor) +
      fillPath(archPath(0, 0, 30, 52), woodColor) +
      eyes(-84, -88, 50) +
      eyes(80, -84, 42) +
      eyes(4, -112, 46) +
      fillPath(rectPath(-154, -86, 110, 5) + rectPath(46, -86, 108, 5), slateColor)
    );
  });

/**
 * The mosque of Ahmed Bey in Kyustendil, which has lost its minaret: layers of brick and stone, and a porch with three
 * domes.
 */
export const kyustendilMosque = (): FigureDrawing =>
  createFigure(330, 264, () => {
    // The height limits where a stripe may start, not where it ends. A height of 30 is rounded up
    // to 3 stripes, at 0, 13 and 26 below the top, and the last ends at 31.
    const striped = (left: number, width: number, top: number, height: number) =>
      fillPath(
        createArray(Math.ceil(height / 13), (i) => rectPath(left, top + i * 13, width, 5)).join(''),
        brickColor,
      );
    // The porch is painted over the main building, and its wall follows the three small domes to
    // cover their feet. The columns come last: the inner two, at -48 and 48, stand over the joints
    // between the three arches, which span -142 to 142.
    return (
      drawShadedWall(-92, 0, 184, 150, '#E2CCA0') +
      striped(-92, 160, -150, 150) +
      drawShadedWall(-66, -150, 132, 30, '#E2CCA0') +
      drawWindows(4, -62, 56, -154, 13, 20, { round: true }) +
      drawDome(0, -180, 66, { ...lead, top: 'ball' }) +
      drawWindows(2, -70, 60, -96, 20, 34, { frame: white, round: true }) +
      [-92, 0, 92].map((x) => drawDome(x, -92, 44, { ...lead, top: 'none' })).join('') +
      fillPath(rectPath(-146, -92, 292, 92), '#E2CCA0') +
      striped(-146, 292, -92, 30) +
      drawPointedArcade(3, -142, 142, 0, 74, 16) +
      [-146, -48, 48, 146].map((x) => drawColumn(x, 0, 11, 48, { stone: white })).join('')
    );
  });

/**
 * Each value needs both a height in the table passed to createFigure and a case in the switch of
 * concreteMuseum, which has no default.
 */
type Crown = 'frieze' | 'steps' | 'tower' | 'arches';

/** A concrete museum of the socialist years. The museum of each town has a different top. */
export const concreteMuseum = ({
  crown = 'frieze',
  color = white,
  accent = red,
}: { crown?: Crown; color?: string; accent?: string } = {}): FigureDrawing =>
  createFigure(430, { frieze: 190, steps: 226, tower: 250, arches: 190 }[crown], (random) => {
    // Splits the glass into panes of 20 units, each with a slanted reflection. There is one bar
    // more than there are panes, so both ends are closed: 380 units give 19 panes and 20 bars. A
    // remainder under 20 gets no reflection.
    const glass = (left: number, width: number, foot: number, height: number) =>
      fillPath(rectPath(left, foot - height, width, height), '#35525C') +
      fillPath(
        createArray(
          Math.floor(width / 20),
          (i) =>
            `M${left + i * 20 + 3} ${foot - 4}L${left + i * 20 + 14} ${foot - height + 4}V${foot - height * 0.5}L${left + i * 20 + 8} ${foot - 4}Z`,
        ).join(''),
        '#8FB0AC',
      ) +
      fillPath(
        createArray(Math.floor(width / 20) + 1, (i) =>
          rectPath(left + i * 20 - 1.5, foot - height, 3, height),
        ).join(''),
        inkColor,
      );
    // The grooves stop 6 units short of the top and the bottom, so the height must be more than
    // 12. A width of 412 gives 31 grooves, the last ending 397.8 from the left. The dark line at
    // the foot separates blocks that are stacked.
    const block = (left: number, foot: number, width: number, height: number) =>
      drawShadedWall(left, foot, width, height, color) +
      fillPath(
        createArray(Math.floor(width / 13), (i) =>
          rectPath(left + 6 + i * 13, foot - height + 6, 1.8, height - 12),
        ).join(''),
        darkStrokeColor(color, 0.26),
      ) +
      fillPath(rectPath(left, foot - 2.5, width, 2.5), inkColor);
    // The glass ground floor is 62 high, which is why blocks set on it have their foot at -62. It
    // is built for every crown, though 'arches' does not use it, and it takes nothing from random.
    const base =
      glass(-190, 380, 0, 62) +
      fillPath(rectPath(-34, -50, 60, 50), inkColor) +
      fillPath(rectPath(-3, -50, 3, 50), ironColor);
    switch (crown) {
      // The strip at -64 has the colour of the wall and must follow the arcade, because it crosses
      // the openings like a floor. The dark line starts one unit inside the accent band, so no gap
      // shows between them.
      case 'arches':
        return (
          block(-206, 0, 412, 172) +
          drawArcade(7, -200, 196, 0, 138, 14) +
          fillPath(rectPath(-192, -64, 384, 7), color) +
          fillPath(rectPath(-216, -186, 432, 18), accent) +
          fillPath(rectPath(-216, -169, 432, 3), inkColor)
        );
      // Seven simple figures, 38 apart, each a body with a round head. The first head is at x -128
      // and the last at 100, so all fit on the panel from -150 to 120.
      case 'frieze':
        return (
          base +
          block(-206, -62, 412, 96) +
          fillPath(rectPath(-150, -140, 270, 56), accent) +
          createArray(
            7,
            (i) =>
              fillPath(
                `M${-136 + i * 38} -88V-112Q${-128 + i * 38} -122 ${-120 + i * 38} -112V-88Z`,
                lightStrokeColor(accent, 0.6),
              ) + drawCircle(-128 + i * 38, -126, 6, lightStrokeColor(accent, 0.6)),
          ).join('')
        );
      // Each block has its foot at the top of the one below: -62 less 52 is -114, and -114 less 46
      // is -160. The roofs start 2 units below the block tops, so they overlap them.
      case 'steps':
        return (
          base +
          block(-206, -62, 412, 52) +
          block(-150, -114, 330, 46) +
          block(-70, -160, 220, 46) +
          drawRoof(-84, 164, -204, 22, 24, random, { roof: slateColor, cut: slateHighlight }, 12) +
          drawRoof(-162, -70, -158, 18, 14, random, { roof: slateColor, cut: slateHighlight }, 12) +
          drawWindows(8, -190, 170, -76, 22, 24, { random, lit: 0.25 }) +
          drawWindows(6, -136, 150, -124, 22, 22, { random, lit: 0.25 })
        );
      // The tower starts at the ground, not on the glass, and is painted after the long block so
      // that it stands in front. Its height of 250 matches the height table. Five light bars run
      // from -214 to -92 inside the accent panel.
      case 'tower':
        return (
          base +
          block(-206, -62, 412, 70) +
          fillPath(rectPath(-190, -112, 250, 28), accent) +
          block(96, 0, 84, 250) +
          fillPath(rectPath(118, -226, 30, 150), accent) +
          fillPath(
            createArray(5, (i) => rectPath(124, -214 + i * 28, 18, 10)).join(''),
            lightStrokeColor(accent, 0.6),
          )
        );
    }
  });

/** A hall that a town built between the world wars, with tall arches and a stepped gable. */
export const memorialHall = ({
  color = white,
  trim = '#C98A60',
}: { color?: string; trim?: string } = {}): FigureDrawing =>
  createFigure(350, 236, (random) => {
    // The stepped gable is two outlines, a large one in the trim colour and a smaller one in the
    // wall colour, so the trim is left as a border. Both end at -176, and the dark line from -178
    // to -173 covers that joint. The door is painted over the middle arch.
    return (
      drawShadedWall(-150, 0, 300, 138, color) +
      drawWindows(2, -142, -64, -30, 24, 78, { frame: trim, round: true }) +
      drawWindows(2, 62, 132, -30, 24, 78, { frame: trim, round: true }) +
      fillPath(rectPath(-154, -14, 308, 14), stoneColor) +
      drawRoof(-168, 168, -136, 40, 36, random, {}, 12) +
      drawShadedWall(-58, 0, 116, 176, color) +
      fillPath(
        polygonPath([
          [-62, -176],
          [-62, -190],
          [-40, -190],
          [-40, -208],
          [-18, -208],
          [-18, -228],
          [18, -228],
          [18, -208],
          [40, -208],
          [40, -190],
          [62, -190],
          [62, -176],
        ]),
        trim,
      ) +
      fillPath(
        polygonPath([
          [-50, -176],
          [-50, -182],
          [-30, -182],
          [-30, -200],
          [-10, -200],
          [-10, -218],
          [10, -218],
          [10, -200],
          [30, -200],
          [30, -182],
          [50, -182],
          [50, -176],
        ]),
        color,
      ) +
      fillPath(rectPath(-64, -178, 128, 5), inkColor) +
      drawArcade(3, -50, 50, -14, 108, 9) +
      fillPath(archPath(0, -14, 22, 70), woodColor) +
      drawCircle(0, -150, 12, trim) +
      drawCircle(0, -150, 7, inkColor) +
      fillPath(rectPath(-44, -8, 88, 8), paleStoneColor)
    );
  });

/** The town hall or school of a small town, with a clock over the door. */
export const townHallWithClock = ({
  color = '#DDAA52',
  trim = white,
}: { color?: string; trim?: string } = {}): FigureDrawing =>
  createFigure(380, 276, (random) => {
    // The clock hands overlap near the centre of the face at -180, one pointing up and one right,
    // so it shows three o'clock. They must follow the face. The tower comes after the main roof,
    // and its own roof goes on last, over the upper edge of the trim at -216.
    return (
      drawShadedWall(-170, 0, 340, 142, color) +
      drawWindows(4, -160, -48, -18, 20, 40, { frame: trim }) +
      drawWindows(4, 48, 150, -18, 20, 40, { frame: trim }) +
      drawWindows(4, -160, -48, -84, 20, 40, { frame: trim, round: true }) +
      drawWindows(4, 48, 150, -84, 20, 40, { frame: trim, round: true }) +
      drawLedge(-174, -70, 348, trim) +
      drawRoof(-188, 188, -140, 38, 34, random, {}, 12) +
      drawShadedWall(-44, 0, 88, 214, color) +
      fillPath(rectPath(-48, -216, 96, 8) + rectPath(-48, -150, 96, 5), trim) +
      fillPath(archPath(0, 0, 44, 62), inkColor) +
      drawWindows(2, -34, 34, -88, 18, 46, { frame: trim, round: true }) +
      drawCircle(0, -180, 22, trim, `stroke="${inkColor}" stroke-width="4"`) +
      fillPath(rectPath(-1.8, -197, 3.6, 18) + rectPath(-1.8, -181, 14, 3.6), inkColor) +
      drawRoof(-56, 56, -214, 52, 50, random, {}, 10)
    );
  });
