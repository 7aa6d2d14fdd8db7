/*
 * Builds old Bulgarian houses, a tomb gable and a fountain as strings of SVG shapes. The exported
 * functions pass createFigure a width, a height and a callback that joins the shapes with +. x
 * runs to both sides of a centre line at 0, and y is 0 at the ground and negative upwards. A later
 * shape paints over an earlier one, so the order of the terms decides what hides what. Callbacks
 * that take random hand that one function to several helpers, so moving such a call changes which
 * numbers the following ones receive.
 */
import {
  archPath,
  placeDrawing,
  drawCircle,
  fillPath,
  taperedStroke,
  strokePath,
  polygonPath,
  rectPath,
  createArray,
} from '../../kit';
import {
  cream,
  darkStrokeColor,
  inkColor,
  leafColor,
  paleStoneColor,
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
} from '../colors';
import { createFigure, type FigureDrawing } from '../figure';
import { repeatInRow, drawRoof, drawWindows } from '../parts';
import { drawLedge, drawStoneBase, drawVeranda, drawShadedWall } from './walls';

/**
 * A tulip grows upwards from its foot at (x, y). Stem, leaves and flower are drawn around 0, with
 * the petals reaching y -40, and placeDrawing moves and scales them together. At scale 0.9 the
 * flower therefore ends 36 units above the foot.
 */
const tulip = (x: number, y: number, scale: number, color: string) =>
  placeDrawing(
    x,
    y,
    scale,
    strokePath('M0 0Q-3 -12 0 -22', leafColor, 2.6) +
      fillPath('M0 -6Q-12 -8 -13 -18Q-3 -16 0 -6ZM0 -6Q12 -8 13 -18Q3 -16 0 -6Z', leafColor) +
      fillPath('M0 -20Q-11 -24 -8 -38L-3 -31L0 -40L3 -31L8 -38Q11 -24 0 -20Z', color),
  );

/** The house of the painter Velyan in Bansko: thick walls below, painted flowers and birds above. */
export const velyanHouse = (): FigureDrawing =>
  createFigure(380, 280, (random) => {
    // Only the right-hand bird is drawn; side = -1 turns the x scale negative and mirrors it. The
    // beak tip at local x 22 lands at 104 + 22 * 0.9 = 123.8 on the right and at -123.8 on the
    // left, so both birds look away from the middle.
    const bird = (side: 1 | -1) =>
      placeDrawing(
        side * 104,
        -190,
        [side * 0.9, 0.9],
        fillPath('M-20 6Q-14 -12 4 -10Q8 -20 16 -18L22 -14L14 -11Q14 4 0 8L-34 22Q-44 18 -46 8Z', '#3C5F86') +
          fillPath(taperedStroke(-14, 2, 2.8, 26, 2) + taperedStroke(-12, -2, 2.9, 22, 1.6), cream) +
          drawCircle(15, -14, 1.6, inkColor),
      );
    // The stone storey comes first, so that the dark arches and the door leaves lie on it. The
    // white upper wall follows, then the dark porch opening, and only after that the posts and
    // railing that stand in front of the opening. The ledge covers the seam between the storeys at
    // -112, and the roof goes last over the top of the wall.
    return (
      drawStoneBase(-150, 300, 112, random) +
      fillPath(
        archPath(-70, 0, 50, 72) +
          archPath(0, -54, 14, 26) +
          archPath(50, -54, 14, 26) +
          archPath(100, -54, 14, 26),
        inkColor,
      ) +
      fillPath(rectPath(-90, -46, 18, 46) + rectPath(-69, -46, 18, 46), woodColor) +
      drawShadedWall(-164, -112, 328, 106, white) +
      fillPath(rectPath(-52, -206, 104, 92), inkColor) +
      createArray(4, (i) => {
        // Gives post centres at -48, -16, 16 and 48. Posts are 12 wide, so the outer two reach -54
        // and 54 and cover the side edges of the dark opening, which ends at -52 and 52.
        const x = -48 + i * 32;
        // Each post gets five slanted bands 18 apart, their left corners starting at -196, -178,
        // -160, -142 and -124. Even the lowest ends at -117, still on the post, whose foot is at
        // -112. The red cap is drawn last and hides the top of the post.
        return (
          fillPath(rectPath(x - 6, -206, 12, 94), cream) +
          fillPath(createArray(5, (k) => `M${x - 6} ${-196 + k * 18}l12 -8v7l-12 8Z`).join(''), k2(i)) +
          fillPath(rectPath(x - 9, -208, 18, 6), red)
        );
      }).join('') +
      fillPath(
        rectPath(-52, -140, 104, 5) + repeatInRow(14, -52, 52, (x) => rectPath(x - 1.2, -138, 2.4, 26)),
        woodHighlight,
      ) +
      drawWindows(2, -158, -56, -122, 24, 34, { frame: '#8E2F26' }) +
      drawWindows(2, 56, 150, -122, 24, 34, { frame: '#8E2F26' }) +
      bird(-1) +
      bird(1) +
      [-146, -66, 66, 142].map((x, i) => tulip(x, -168, 0.9, i % 2 ? '#C9583C' : red)).join('') +
      drawLedge(-168, -108, 336, woodColor, 7) +
      drawRoof(-188, 188, -216, 62, 52, random, { roof: slateColor, cut: slateHighlight }, 12)
    );
  });
/**
 * Picks the band colour by parity: posts 0 and 2 get '#3C5F86', posts 1 and 3 get '#C9583C'. The
 * constant may stand below velyanHouse because it is read only when a house is drawn, after the
 * module has loaded.
 */
const k2 = (i: number) => (i % 2 ? '#C9583C' : '#3C5F86');

/** A house of the Strandzha region: a stone stable below, rooms behind upright oak boards above. */
export const strandzhaHouse = ({
  wall: color = '#7A5A44',
  width = 250,
}: { wall?: string; width?: number } = {}): FigureDrawing =>
  createFigure(width + 70, 228, (random) => {
    // The house is centred on 0, so its walls and roof are measured from plus and minus half. With
    // the default width of 250 the roof ends at 125 + 34 = 159, just inside the figure, which is
    // 320 wide.
    const half = width / 2;
    // The boarded storey sticks out 12 on each side, hence width + 24, and a board takes about 11.
    // A width of 250 gives 274 / 11 = 24.9, rounded to 25. The same count drives the seams and the
    // grain strokes, so the two stay in step.
    const boards = Math.round((width + 24) / 11);
    // Seams and grain must follow the wall, or its fill would hide them, and must come before the
    // windows, which cover them. Each grain stroke points almost straight down (1.57 is about a
    // quarter turn) and starts at a random height between -164 and -134, so the marks do not line
    // up in a row. Only horizontal sizes follow width; the heights are fixed.
    return (
      drawStoneBase(-half, width, 78, random) +
      fillPath(archPath(-half * 0.4, 0, 46, 62) + rectPath(half * 0.3, -52, 20, 18), inkColor) +
      drawShadedWall(-half - 12, -78, width + 24, 92, color) +
      fillPath(
        repeatInRow(boards, -half - 12, half + 12, (x) => rectPath(x - 0.9, -168, 1.8, 88)),
        darkStrokeColor(color, 0.6),
      ) +
      fillPath(
        createArray(boards, (i) =>
          taperedStroke(-half - 6 + i * 11, -164 + random() * 30, 1.57, 30, 1.3),
        ).join(''),
        '#B08A68',
      ) +
      drawWindows(4, -half, half, -104, 24, 36, { frame: white, random, lit: 0.2 }) +
      drawLedge(-half - 16, -76, width + 32, woodColor, 7) +
      drawRoof(-half - 34, half + 34, -168, 58, 50, random, {}, 12)
    );
  });

/** The marble gable of the tomb at Mishkova Niva, with a disc and two raised hands. */
export const mishkovaNivaTombGable = (): FigureDrawing =>
  createFigure(254, 124, () => {
    // One outline serves for both hands. A side of -1 flips it, so the two mirror each other
    // around the centre line, at 56 to either side.
    const hand = (side: 1 | -1) =>
      placeDrawing(
        side * 56,
        -52,
        [side * 0.92, 0.92],
        fillPath(
          'M-12 16L-14 -8L-10 -9L-8 -2L-8 -22L-4 -22L-3 -3L-2 -27L3 -27L3 -3L6 -23L10 -22L8 2L14 -8L18 -5L10 16Z',
          shadeColor(paleStoneColor, 0.62),
        ),
      );
    // The outer triangle is kept as path data because it is written below as a raw path element,
    // which takes a fill and a stroke together.
    const body = polygonPath([
      [-122, -26],
      [0, -122],
      [122, -26],
    ]);
    // The smaller white triangle leaves a border of pale stone around it. The disc is three
    // circles on one centre, with radii 19, 12 and 6, so each must follow the larger one or be
    // hidden. The last two bands are 252 wide against the triangle's 244 and cover its lower edge.
    return (
      fillPath(rectPath(-112, -18, 224, 18), stoneColor) +
      fillPath(rectPath(-112, -4, 224, 4), inkColor) +
      `<path d="${body}" fill="${paleStoneColor}" stroke="${inkColor}" stroke-width="5" stroke-linejoin="round"/>` +
      fillPath(
        polygonPath([
          [-94, -32],
          [0, -106],
          [94, -32],
        ]),
        white,
      ) +
      hand(-1) +
      hand(1) +
      drawCircle(0, -58, 19, shadeColor(paleStoneColor, 0.5)) +
      drawCircle(0, -58, 12, white) +
      drawCircle(0, -58, 6, shadeColor(paleStoneColor, 0.5)) +
      fillPath(rectPath(-126, -30, 252, 12), paleStoneColor) +
      fillPath(rectPath(-126, -19, 252, 3), inkColor)
    );
  });

/**
 * A merchant's house in Arbanasi, protected against robbers by a stone wall, a roofed gate and small barred windows.
 */
export const arbanasiHouse = (): FigureDrawing =>
  createFigure(520, 270, (random) => {
    // Draws one barred window centred on x: a 26 by 32 white frame, a dark opening set in by 3 on
    // every side, then two uprights and a crossbar. The bars have the same top and height as the
    // opening, so they have to change with it.
    const bars = (x: number) =>
      fillPath(rectPath(x - 13, -172, 26, 32), white) +
      fillPath(rectPath(x - 10, -169, 20, 26), inkColor) +
      fillPath(
        rectPath(x - 5, -169, 2, 26) + rectPath(x + 2, -169, 2, 26) + rectPath(x - 10, -158, 20, 2),
        paleStoneColor,
      );
    // Works from back to front: the house with its roof and chimney, then the yard wall, then the
    // gate. The gate is centred on x = -6, where the door leaves end at -7 and start again at -5,
    // leaving a dark slit of 2. Twelve nails form two rows of six: i % 6 picks the column, and i <
    // 6 picks the upper row at -40 over the lower at -16.
    return (
      drawStoneBase(-170, 350, 132, random, '#C4A57C') +
      drawShadedWall(-178, -132, 366, 64, white) +
      createArray(8, (i) => bars(-150 + i * 43)).join('') +
      drawLedge(-182, -130, 374, woodColor, 7) +
      drawRoof(-212, 222, -194, 66, 66, random, {}, 13) +
      fillPath(rectPath(96, -262, 26, 40), white) +
      fillPath(rectPath(90, -268, 38, 8), roofTileColor) +
      // the yard wall stands in front of the house and hides its foot
      drawStoneBase(-250, 500, 76, random, '#A88A66') +
      drawRoof(-258, 258, -74, 14, 6, random, {}, 13) +
      fillPath(rectPath(-60, -104, 108, 104), '#C4A57C') +
      fillPath(rectPath(32, -104, 16, 104), shadeColor('#C4A57C')) +
      fillPath(archPath(-6, 0, 74, 84), inkColor) +
      fillPath(rectPath(-40, -52, 33, 52) + rectPath(-5, -52, 33, 52), woodColor) +
      fillPath(createArray(8, (i) => rectPath(-36 + i * 8.4, -48, 2, 46)).join(''), woodHighlight) +
      fillPath(createArray(12, (i) => dotPath(-34 + (i % 6) * 11.6, i < 6 ? -40 : -16)).join(''), inkColor) +
      drawRoof(-84, 72, -102, 30, 22, random, {}, 11)
    );
  });
/**
 * Returns path data for a 3.2 square centred on the point, not a finished shape, so the caller can
 * join many of them and fill them in one go.
 */
const dotPath = (x: number, y: number) => rectPath(x - 1.6, y - 1.6, 3.2, 3.2);

/** The old teachers' school of Elena: long and white, with a projecting bay over the door. */
export const elenaSchool = (): FigureDrawing =>
  createFigure(450, 264, (random) => {
    // A fixed half width, unlike in the houses that take a width option. The walls span 380 and
    // the roof reaches 224 to either side, within a figure 450 wide.
    const half = 190;
    // The long building is finished, roof included, before the bay is begun, because the bay rises
    // to -200 and has to cover the eaves at -180. The curved tile band then goes over the white
    // gable. Its highlight strokes follow the arch: the end ones (i = 0 and 5) start at -216, and
    // the middle ones (i = 2 and 3) at -216 - (20 - 4) = -232.
    return (
      drawStoneBase(-half, 2 * half, 84, random, '#D8C49A') +
      drawWindows(3, -half + 6, -56, -26, 26, 34, { frame: white }) +
      drawWindows(3, 56, half - 16, -26, 26, 34, { frame: white }) +
      drawShadedWall(-half - 8, -84, 2 * half + 16, 98, white) +
      drawWindows(4, -half, -52, -102, 24, 56, { frame: woodColor, random, lit: 0.2 }) +
      drawWindows(4, 52, half - 8, -102, 24, 56, { frame: woodColor, random, lit: 0.2 }) +
      drawLedge(-half - 10, -82, 2 * half + 20, woodColor, 7) +
      drawRoof(-half - 34, half + 34, -180, 50, 46, random, {}, 12) +
      fillPath(archPath(0, 0, 64, 66), inkColor) +
      fillPath(rectPath(-46, -78, 7, 78) + rectPath(39, -78, 7, 78), woodColor) +
      drawShadedWall(-56, -78, 112, 122, cream) +
      drawWindows(3, -50, 46, -100, 22, 62, { frame: woodColor, random }) +
      drawLedge(-60, -76, 120, woodColor, 7) +
      fillPath(`M-78 -196C-50 -196 -34 -244 0 -244C34 -244 50 -196 78 -196Z`, white) +
      drawCircle(0, -212, 9, inkColor) +
      fillPath(
        `M-84 -196C-54 -202 -38 -262 0 -262C38 -262 54 -202 84 -196L72 -192C46 -196 34 -246 0 -246C-34 -246 -46 -196 -72 -192Z`,
        roofTileColor,
      ) +
      fillPath(
        createArray(6, (i) =>
          taperedStroke(-40 + i * 15, -216 - (20 - Math.abs(i - 2.5) * 8), 1.2 + i * 0.14, 14, 1.8),
        ).join(''),
        roofTileHighlight,
      )
    );
  });

/** An old inn of the Balkan Mountains: long and low, with posts along its porch and one lit lamp. */
export const mountainInn = (): FigureDrawing =>
  createFigure(440, 192, (random) => {
    return (
      drawStoneBase(-190, 380, 34, random, '#B99A74') +
      drawShadedWall(-184, -34, 368, 76, '#E9DBB8') +
      drawWindows(2, 60, 170, -58, 26, 34, { frame: woodColor, random, lit: 1 }) +
      drawVeranda(-180, -34, 226, 76, 6, woodHighlight) +
      fillPath(rectPath(-96, -96, 30, 60), '#FFD56B') +
      fillPath(rectPath(-82, -96, 2, 60), woodColor) +
      fillPath(rectPath(-30, -34, 60, 34), stoneColor) +
      fillPath(createArray(3, (i) => rectPath(-30, -30 + i * 11, 60, 2.4)).join(''), inkColor) +
      drawRoof(-216, 216, -108, 62, 60, random, {}, 13) +
      fillPath(rectPath(110, -186, 26, 40), stoneColor) +
      fillPath(rectPath(106, -190, 34, 6), inkColor)
    );
  });

/** The clay house of Leshten, with round walls, round windows and a curved roof. */
export const clayHouse = (): FigureDrawing =>
  createFigure(420, 222, (random) => {
    // Shared by the wall, its shaded side, the window rims and the chimney, so one change
    // recolours them together.
    const clay = '#CF9A62';
    // The closed wall outline. Its right edge, from 140 -112 round to 172 0, is repeated in the
    // shading path below, so both need the same change or the shadow will no longer fit the wall.
    const wallOf = 'M-176 0Q-196 -70 -160 -112Q-90 -150 -10 -128Q70 -162 140 -112Q190 -76 172 0Z';
    // The eaves hang lower than the top of the wall, so the roof covers the wall's upper edge. It
    // is written as a raw path element to get an ink outline as well as a fill.
    const thatch =
      'M-206 -84Q-190 -140 -130 -166Q-70 -206 -6 -172Q40 -236 96 -196Q178 -178 204 -84Q150 -128 92 -126Q40 -140 -6 -112Q-70 -142 -120 -118Q-170 -112 -206 -84Z';
    // Draws a round window as three layers: a clay rim 7 wider than the pane, the yellow pane, and
    // a wooden cross as long as the pane's diameter. With r = 19 the rim has radius 26 and the
    // bars are 38 long.
    const hole = (x: number, y: number, r: number) =>
      drawCircle(x, y, r + 7, shadeColor(clay, 0.3)) +
      drawCircle(x, y, r, '#FFD56B') +
      fillPath(rectPath(x - 1.6, y - r, 3.2, 2 * r) + rectPath(x - r, y - 1.6, 2 * r, 3.2), woodColor);
    // The 40 wall marks lie nearly flat, at angles within 0.25 of horizontal, and are drawn before
    // windows and door so that these cover them. The roof strokes follow a hump through half a
    // sine wave: they start near -122 at the left, climb to about -168 at i = 23 and sink back to
    // about -127, each lowered by up to 12 at random. The chimney comes last, in front of the
    // roof.
    return (
      fillPath(wallOf, clay) +
      fillPath('M110 0Q140 -70 118 -124L140 -112Q190 -76 172 0Z', shadeColor(clay)) +
      fillPath(
        createArray(40, () =>
          taperedStroke(-150 + random() * 270, -90 + random() * 80, (random() - 0.5) * 0.5, 24, 2),
        ).join(''),
        '#E8BE88',
      ) +
      hole(-112, -56, 19) +
      hole(-40, -62, 14) +
      hole(104, -58, 20) +
      fillPath('M10 0V-48Q12 -84 38 -84Q64 -84 66 -48V0Z', woodColor) +
      fillPath(
        createArray(4, (i) => taperedStroke(20 + i * 12, -70, 1.57, 62, 1.6)).join(''),
        woodHighlight,
      ) +
      `<path d="${thatch}" fill="${slateColor}" stroke="${inkColor}" stroke-width="4"/>` +
      fillPath(
        createArray(46, (i) =>
          taperedStroke(
            -176 + i * 7.8,
            -122 - Math.sin((i / 46) * 3.1) * 46 + random() * 12,
            1.2 + random() * 0.7,
            22,
            2.4,
          ),
        ).join(''),
        slateHighlight,
      ) +
      fillPath('M-92 -160L-88 -214Q-76 -222 -64 -214L-60 -170Z', clay) +
      fillPath('M-94 -212H-58V-220H-94Z', inkColor)
    );
  });

/** A house by the sea in Sozopol: a stone cellar, brown boards and a projecting bay. */
export const sozopolHouse = ({
  boards = '#6B4632',
  width = 170,
}: { boards?: string; width?: number } = {}): FigureDrawing =>
  createFigure(width + 70, 220, (random) => {
    // Half the width of the cellar; the boarded storey goes 14 further out on each side, and the
    // roof 34.
    const half = width / 2;
    // The eleven board lines run from -92 up to -166 and stay on the wall, which spans -82 to
    // -170. The four brackets hang from -82 down to -64 over the stone, so they must follow it.
    // They are a quarter of the width apart: at width 170 they start at -77, -34.5, 8 and 50.5.
    return (
      drawStoneBase(-half, width, 82, random, paleStoneColor) +
      fillPath(archPath(-half * 0.3, 0, 34, 54), inkColor) +
      drawShadedWall(-half - 14, -82, width + 28, 88, boards) +
      fillPath(
        createArray(11, (i) => rectPath(-half - 14, -92 - i * 7.4, width + 28, 1.7)).join(''),
        '#A9744C',
      ) +
      drawWindows(4, -half - 4, half - 6, -102, 21, 44, { frame: white, random, lit: 0.3 }) +
      fillPath(
        createArray(4, (i) => `M${-half + 8 + i * (width / 4)} -82h9q0 12 8 18h-8q-9 -8 -9 -18Z`).join(''),
        woodColor,
      ) +
      drawRoof(-half - 34, half + 34, -168, 48, 44, random, {}, 12)
    );
  });

/** The house of the merchant Hindliyan in Plovdiv: pale blue, with painted garlands and a fountain. */
export const hindliyanHouse = (): FigureDrawing =>
  createFigure(430, 300, (random) => {
    // The side walls, the projecting middle and its gable share this blue, so they look like one
    // painted front.
    const sky = '#8FB9C9';
    // The curve hangs from -236 and its lowest point is at -225, so the red flower at -226 sits on
    // it. Below, map calls this directly and also passes the index, which is ignored now but would
    // land in a second parameter if one were added.
    const garland = (x: number) =>
      strokePath(`M${x - 26} -236Q${x} -214 ${x + 26} -236`, white, 4) +
      drawCircle(x, -226, 5, red) +
      drawCircle(x - 15, -231, 3.4, '#DDAA52') +
      drawCircle(x + 15, -231, 3.4, '#DDAA52');
    // Both wings and the main roof are drawn first. The middle part, 250 high, then covers the
    // centre of that roof, and its lower 96 are repainted in the ground floor's yellow before the
    // door goes in. The gable and its curved tile edge finish the top.
    return (
      drawShadedWall(-176, 0, 352, 96, '#E9CF9A') +
      drawWindows(3, -170, -46, -24, 26, 44, { frame: white }) +
      drawWindows(3, 46, 156, -24, 26, 44, { frame: white }) +
      drawShadedWall(-190, -96, 380, 152, sky) +
      drawWindows(3, -182, -56, -118, 28, 72, { frame: white }) +
      drawWindows(3, 56, 166, -118, 28, 72, { frame: white }) +
      [-162, -119, -77, 77, 114, 150].map(garland).join('') +
      fillPath([-186, -54, 48, 180].map((x) => rectPath(x, -244, 6, 148)).join(''), white) +
      drawLedge(-194, -94, 388, white, 7) +
      drawRoof(-214, 214, -246, 44, 48, random, {}, 13) +
      drawShadedWall(-48, 0, 96, 250, sky, 0.1) +
      fillPath(rectPath(-48, -96, 96, 96), '#E9CF9A') +
      fillPath(archPath(0, 0, 50, 72), inkColor) +
      fillPath(rectPath(-40, -70, 8, 70) + rectPath(32, -70, 8, 70), white) +
      drawWindows(2, -40, 36, -118, 26, 72, { frame: white }) +
      garland(0) +
      fillPath('M-66 -246C-40 -246 -28 -290 0 -290C28 -290 40 -246 66 -246Z', sky) +
      strokePath('M-72 -246C-44 -246 -30 -294 0 -294C30 -294 44 -246 72 -246', roofTileColor, 13) +
      drawCircle(0, -262, 8, white)
    );
  });

/** A marble basin with a small jet of water. */
export const marbleFountain = (): FigureDrawing =>
  createFigure(
    180,
    130,
    () =>
      fillPath('M-84 0L-92 -34H92L84 0Z', paleStoneColor) +
      fillPath('M52 0L58 -34H92L84 0Z', shadeColor(paleStoneColor)) +
      fillPath('M-96 -44H96V-32H-96Z', white) +
      fillPath('M-8 -44L-6 -84H6L8 -44Z', paleStoneColor) +
      fillPath('M-30 -92H30L18 -78H-18Z', white) +
      strokePath('M0 -92Q-4 -124 -26 -96M0 -92Q4 -124 26 -96M0 -92V-118', '#BFDCE4', 4.4) +
      fillPath(rectPath(-96, -33, 192, 3), inkColor),
  );

/** A house of the Balkan Mountains with a heavy roof of stone slabs, white chimneys and flowers on its porch. */
export const stoneRoofHouse = ({ width = 200 }: { width?: number } = {}): FigureDrawing =>
  createFigure(width + 80, 256, (random) => {
    // Walls, roof and rows of slabs are measured from here, so the house stays centred at other
    // widths.
    const half = width / 2;
    // Four rows of slab marks, each with Math.round(width / 13) strokes, 15 at the default width.
    // Neither these nor the pots use random, so building them ahead of the other shapes does not
    // shift the random numbers.
    const slabs = createArray(4, (row) =>
      createArray(Math.round(width / 13), (i) => {
        // The middle of the row as a share of the roof's height: 0.125, 0.375, 0.625 and 0.875
        // from the eaves up.
        const t = (row + 0.5) / 4;
        // Moves the start of the row inwards as the roof narrows. At width 200 the lowest row
        // starts at -134 + 5.5 = -128.5 and the highest at -95.5.
        const left = -half - 34 + t * 44;
        // Shrinks by 88 per unit of t, twice the 44 used for the left end, which keeps the row
        // centred. At width 200 the lowest row is 257 long and ends at 128.5.
        const span = width + 68 - t * 88;
        // Odd rows shift by half a slab, so their joints fall between those of the row below, as
        // in laid stone.
        return taperedStroke(
          left + ((i + (row % 2) * 0.5) / Math.round(width / 13)) * span,
          -158 - row * 18,
          0.1,
          15,
          3,
        );
      }).join(''),
    ).join('');
    // One pot for about every 34 units of width: 200 / 34 = 5.88 gives six.
    const pots = createArray(Math.round(width / 34), (i) => {
      // Starts 16 in from the left wall, so at width 200 the pots run from -84 to 86.
      const x = -half + 16 + i * 34;
      // The flowers sit at the pot's rim at two heights, -89 and -91, so the pair looks less
      // stiff.
      return (
        fillPath(rectPath(x - 6, -84, 12, 9), '#B9683F') +
        drawCircle(x - 4, -89, 5, '#C4261E') +
        drawCircle(x + 4, -91, 5, '#C4261E')
      );
    }).join('');
    // The chimneys come first so that the roof, painted later, hides their feet; drawn after it
    // they would seem to stand in front. Each cap is a triangle 32 wide, centred over a chimney 22
    // wide. The pots follow the porch so as to stand before it, and the dark strip along the eaves
    // closes the roof's lower edge.
    return (
      fillPath([-0.5, 0.28].map((t) => rectPath(width * t, -252, 22, 60)).join(''), white) +
      fillPath(
        [-0.5, 0.28]
          .map((t) => `M${width * t - 5} -250L${width * t + 11} -264L${width * t + 27} -250Z`)
          .join(''),
        slateColor,
      ) +
      drawStoneBase(-half, width, 68, random, '#C4A57C') +
      fillPath(archPath(-half * 0.45, 0, 42, 56), inkColor) +
      fillPath(archPath(-half * 0.45, 0, 32, 48), woodColor) +
      drawShadedWall(-half - 10, -68, width + 20, 84, white) +
      drawVeranda(-half - 4, -70, width * 0.52, 76, 4, woodHighlight) +
      drawWindows(2, half * 0.12, half * 0.84, -90, 24, 38, { frame: woodColor, random, lit: 0.4 }) +
      pots +
      drawLedge(-half - 14, -66, width + 28, woodColor, 7) +
      fillPath(
        polygonPath([
          [-half - 40, -150],
          [-half + 8, -226],
          [half - 8, -226],
          [half + 40, -150],
        ]),
        slateColor,
      ) +
      fillPath(slabs, slateHighlight) +
      fillPath(rectPath(-half - 42, -152, width + 84, 5), inkColor)
    );
  });
