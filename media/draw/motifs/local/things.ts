/*
 * Draws animals, buildings, rocks, food and vehicles as SVG fragments, one joined string per
 * figure. Each exported function gives `createFigure` a size and a callback, and some results also
 * pass through `markAsSmallFigure`. Inside the callbacks, small local helpers build the repeated
 * parts, often around their own origin, and `placeDrawing` then moves, scales, mirrors or turns
 * them. The ground is at y 0 and up is negative. Later fragments cover earlier ones, so the order
 * of the terms is the order of the layers. Where a callback takes `random`, its calls share one
 * sequence, including those made by a nested `leafyTree` or `drawCliff`.
 */
import {
  archPath,
  placeDrawing,
  drawCircle,
  circlePath,
  fillPath,
  taperedStroke,
  strokePath,
  formatSvgNumber,
  polygonPath,
  rectPath,
  createArray,
  type Point,
} from '../../kit';
import {
  copperColor,
  cream,
  darkStrokeColor,
  goldColor,
  inkColor,
  ironColor,
  ironHighlight,
  leafColor,
  leafHighlight,
  lightStrokeColor,
  paleStoneColor,
  registerPrintColor,
  red,
  shadeColor,
  stoneColor,
  white,
  woodColor,
  woodHighlight,
} from '../colors';
import { createFigure, markAsSmallFigure, type FigureDrawing } from '../figure';
import { drawInkOutlinedShape, repeatInRow } from '../parts';
import { leafyTree } from '../plants';
import { drawCliff, rockColors } from '../rocks';

/** A toothed machine wheel, for the poet Vaptsarov, who worked as a mechanic. */
export const cogwheel = (): FigureDrawing =>
  createFigure(210, 210, () => {
    // Fourteen teeth stand about 0.449 radians apart. Each is 0.3 wide at the root, so about 0.149
    // radians stay open between neighbours; more teeth would need narrower ones.
    const teeth = createArray(14, (i) => {
      const a = (i / 14) * 2 * Math.PI;
      // Turns a radius and an angle offset into a point around the wheel's centre at (0, -104).
      // For the first tooth, radius 102 with offset 0 gives (102, -104).
      const at = (r: number, d: number): Point => [Math.cos(a + d) * r, -104 + Math.sin(a + d) * r];
      // The roots lie at radius 78, inside the disc of radius 84, so the teeth join it without a
      // seam. The offset shrinks from 0.15 to 0.1 at the tip, which narrows the tooth.
      return polygonPath([at(78, -0.15), at(102, -0.1), at(102, 0.1), at(78, 0.15)]);
    }).join('');
    // Spokes start at radius 18 and are 46 long, so they end at 64. The hub of radius 22 hides the
    // inner ends, and the outer ends run past the grey face of radius 60 into the iron rim.
    const spokes = createArray(6, (i) => {
      const a = (i / 6) * 2 * Math.PI;
      return taperedStroke(Math.cos(a) * 18, -104 + Math.sin(a) * 18, a, 46, 9);
    }).join('');
    // The wheel is painted twice. The first pass has a 6 wide outline, centred on the edges of the
    // teeth and the disc; the second has none and covers the inner half of it, together with the
    // lines where the teeth overlap the disc. Only the outer 3 units remain.
    return (
      `<g stroke="${inkColor}" stroke-width="6" stroke-linejoin="round">${fillPath(teeth + circlePath(0, -104, 84), ironColor)}</g>` +
      fillPath(teeth + circlePath(0, -104, 84), ironColor) +
      drawCircle(0, -104, 60, '#8E9A9C') +
      fillPath(spokes, ironColor) +
      drawCircle(0, -104, 22, ironColor) +
      drawCircle(0, -104, 9, goldColor) +
      fillPath(
        createArray(9, (i) => taperedStroke(-68 + i * 3, -136 + i * -4, -1.2 + i * 0.16, 12, 2.4)).join(''),
        ironHighlight,
      )
    );
  });

/** A white swallow among dark ones on a telegraph wire, from a well-known story. */
export const swallowsOnWire = (): FigureDrawing =>
  createFigure(560, 330, () => {
    // `x` is the middle of the pole. The white blocks at 28 to either side end at y -300, exactly
    // where the upper crossbar begins, so they stand on it.
    const pole = (x: number) =>
      fillPath(rectPath(x - 6, -320, 12, 320), woodColor) +
      fillPath(taperedStroke(x - 2, -300, 1.57, 260, 1.8), woodHighlight) +
      fillPath(rectPath(x - 34, -300, 68, 8) + rectPath(x - 26, -268, 52, 7), woodColor) +
      [-28, 28].map((d) => fillPath(rectPath(x + d - 4, -312, 8, 12), white)).join('');
    // `y` is the height of the wire at the poles, x -240 and 240. A quadratic curve goes only
    // halfway to its control point, so the wire hangs by half of `sag`: with y -312 and sag 44 the
    // middle is at -290.
    const wire = (y: number, sag: number) =>
      strokePath(
        `M-300 ${y - 8}Q-270 ${y} -240 ${y}Q0 ${y + sag} 240 ${y}Q270 ${y} 300 ${y - 8}`,
        inkColor,
        3.4,
      );
    // The origin lies where the bird meets the wire: the body rises above it to y -56 and the tail
    // hangs below it to 48. `y` can therefore be given as the height of the wire.
    const perched = (x: number, y: number, scale: number, color: string) =>
      placeDrawing(
        x,
        y,
        scale,
        `<g stroke="${inkColor}" stroke-width="4" stroke-linejoin="round">` +
          fillPath(
            'M-8 2L-26 44L-14 34L-8 48L4 6ZM-12 6Q-20 -24 2 -40Q4 -56 20 -56Q32 -54 32 -44L42 -38L30 -34Q26 -4 4 8Z',
            color,
          ) +
          '</g>' +
          drawCircle(22, -46, 2.8, inkColor),
      );
    // The dark birds sit lower towards the middle, a straight-line approximation of the sagging
    // upper wire. At x 134 the height is about -292.5 and at x -86 about -290.9. The white bird
    // comes last and at more than twice their scale, so it stands out in front.
    return (
      pole(-240) +
      pole(240) +
      wire(-312, 44) +
      wire(-276, 40) +
      [-130, -86, 88, 134]
        .map((x) => perched(x, -296 + 8 * (1 - Math.abs(x) / 240), 0.62, inkColor))
        .join('') +
      perched(0, -292, 1.5, white)
    );
  });

/** Pumpkins, for which Sevlievo is known. */
export const pumpkins = (): FigureDrawing =>
  markAsSmallFigure(
    createFigure(300, 150, () => {
      const skin = registerPrintColor('#DB7A2A', 'paper');
      // `y` is where the pumpkin rests. `r` sets the scale rather than an exact radius: the skin
      // is 74 wide on each side at scale 1, so r 54 gives scale 0.9 and a half width of 66.6.
      const one = (x: number, y: number, r: number) =>
        placeDrawing(
          x,
          y,
          r / 60,
          `<g stroke="${inkColor}" stroke-width="5" stroke-linejoin="round">` +
            fillPath('M-4 -88Q-8 -112 8 -118L18 -108Q8 -104 8 -86Z', leafColor) +
            fillPath('M0 -92Q-70 -104 -74 -46Q-74 0 0 0Q74 0 74 -46Q70 -104 0 -92Z', skin) +
            '</g>' +
            strokePath(
              'M0 -90Q-34 -50 0 -2M0 -90Q34 -50 0 -2M-24 -92Q-64 -50 -30 -2M24 -92Q64 -50 30 -2',
              '#A5501C',
              4,
            ) +
            fillPath(taperedStroke(-54, -66, 1.5, 34, 4) + taperedStroke(-24, -74, 1.5, 30, 3), '#F7C078'),
        );
      // The largest pumpkin is painted last and stands lowest, so it overlaps both neighbours and
      // they appear to lie behind it.
      return one(-84, -10, 54) + one(86, -14, 50) + one(4, 0, 74);
    }),
  );

/**
 * Shared by the cherry tree and the raspberry basket, so a change here recolours both. It is
 * registered once as the module loads, unlike the colours that are registered inside a drawing
 * callback.
 */
const cherry = registerPrintColor('#C4261E', 'ink');

/** A cherry tree, for Kyustendil, which is known for its cherries. */
export const cherryTree = ({
  height = 240,
  width = 200,
}: { height?: number; width?: number } = {}): FigureDrawing =>
  createFigure(width, height, (random) => {
    // The tree is drawn with the same `random` before the fruit is placed, so any values it takes
    // shift the positions of the cherries. The same `height` and `width` go to both, which keeps
    // the fruit in proportion to the crown.
    const crown = leafyTree({ height, width, leaf: '#4E7A44', cut: '#A5C27E' }).draw(random);
    const pairs = createArray(15, () => {
      const a = random() * 2 * Math.PI;
      // The result lies between 0.3 and 0.9, so the middle and the rim of the crown stay free. The
      // square root pushes values outwards, where there is more area to fill: a random 0.25
      // becomes 0.5 and gives 0.6 instead of 0.45.
      const r = 0.3 + 0.6 * Math.sqrt(random());
      const x = Math.cos(a) * r * width * 0.42;
      // The fruit lies in an ellipse centred at 62% of the height. With the default height of 240
      // the centre is at y -148.8, and `r` of at most 0.9 keeps the offset within about 67 units
      // up or down.
      const y = -height * 0.62 + Math.sin(a) * r * height * 0.31;
      // Both stalks leave one point 12 above `y` and fork to the left and right, and the cherries
      // are centred just below their ends. The pale spots are shifted 2 up and 2 left of each
      // cherry's centre, so the light seems to come from the same side on all of them.
      return (
        strokePath(
          `M${formatSvgNumber(x)} ${formatSvgNumber(y - 12)}L${formatSvgNumber(x - 6)} ${formatSvgNumber(y)}M${formatSvgNumber(x)} ${formatSvgNumber(y - 12)}L${formatSvgNumber(x + 7)} ${formatSvgNumber(y + 1)}`,
          leafHighlight,
          1.8,
        ) +
        fillPath(circlePath(x - 7, y + 3, 6.4) + circlePath(x + 8, y + 4, 6.4), cherry) +
        fillPath(circlePath(x - 9, y + 1, 1.7) + circlePath(x + 6, y + 2, 1.7), '#F6C3B4')
      );
    });
    return crown + pairs.join('');
  });

/** A leaping wolf. `lift` is how high it jumps above the ground. */
export const leapingWolf = ({ lift = 0 }: { lift?: number } = {}): FigureDrawing =>
  createFigure(300, 130 + lift, () => {
    // The far legs use a darkened form of this tone and are painted before the body, which
    // separates them from the near ones.
    const coat = '#3E3A40';
    // Any lift other than 0 also moves the wolf 96 to the right, so a lift of 40 gives
    // `translate(96 -40)` and one of 0 leaves it in place. The figure's height grows by the same
    // lift, which keeps room for the raised body.
    return (
      `<g transform="translate(${lift ? 96 : 0} ${-lift})">` +
      fillPath(
        'M-64 -72L-104 -36L-142 -22L-140 -10L-98 -20L-50 -50ZM60 -74L104 -66L138 -76L142 -66L106 -50L56 -52Z',
        darkStrokeColor(coat, 0.5),
      ) +
      fillPath(
        'M-78 -92Q-116 -104 -150 -84Q-120 -82 -86 -66Q-96 -40 -126 -32L-150 -8L-140 0L-112 -18Q-76 -28 -58 -52Q-10 -34 34 -52Q64 -38 102 -42L128 -28L134 -40L108 -58Q84 -62 72 -72Q92 -80 104 -90L140 -94L146 -102L118 -116L110 -132L102 -118L92 -130L88 -112Q66 -104 48 -96Q-20 -112 -78 -92Z',
        coat,
      ) +
      fillPath(
        taperedStroke(-66, -88, 0.02, 70, 3.4) +
          taperedStroke(4, -92, 0.05, 50, 3) +
          taperedStroke(-40, -72, 0.1, 46, 2.4) +
          taperedStroke(-134, -84, 0.2, 40, 3) +
          taperedStroke(60, -92, -0.3, 30, 2.6),
        '#A9A4A0',
      ) +
      drawCircle(116, -106, 2.6, goldColor) +
      '</g>'
    );
  });

/** White doves in flight. Peristera, the name of the fortress, means dove. */
export const flyingDoves = (): FigureDrawing =>
  createFigure(420, 170, () => {
    // `side` flips only the horizontal scale: 1 faces right and -1 faces left. With scale 0.7 and
    // side -1 the pair is [-0.7, 0.7], and the beak tip at 78 lands 54.6 to the left of `x`. One
    // wing is painted before the body and the other after it, so the body sits between them.
    const one = (x: number, y: number, s: number, side: 1 | -1) =>
      placeDrawing(
        x,
        y,
        [s * side, s],
        `<g stroke="${inkColor}" stroke-width="5" stroke-linejoin="round">` +
          fillPath('M-10 -30Q-40 -90 -84 -96Q-70 -74 -72 -54Q-50 -36 -22 -20Z', white) +
          fillPath(
            'M-96 8L-70 -14Q-30 -36 20 -30Q36 -52 56 -44L76 -38L58 -30Q48 0 8 6Q-36 8 -66 -2L-88 18Z',
            white,
          ) +
          fillPath('M10 -24Q8 -84 -20 -112Q-44 -84 -46 -52Q-36 -22 -6 -16Z', white) +
          '</g>' +
          fillPath(
            taperedStroke(-20, -98, 1.5, 60, 3) +
              taperedStroke(-32, -76, 1.35, 46, 2.6) +
              taperedStroke(-66, -80, 0.9, 44, 2.4),
            shadeColor(white, 0.4),
          ) +
          drawCircle(52, -38, 2.8, inkColor) +
          fillPath('M68 -40L78 -38L66 -33Z', '#DB7A2A'),
      );
    return one(-110, -40, 0.86, 1) + one(96, -60, 0.7, -1) + one(10, 0, 0.5, 1);
  });

/** The silver greave of Vratsa: a woman's face with gold stripes on one cheek and ivy in her hair. */
export const silverGreave = (): FigureDrawing =>
  createFigure(200, 300, () => {
    const silver = registerPrintColor('#B9C4C8', 'paper');
    // The hair strokes fan around straight up, from angle -1.9 to -1.26, and their roots drop by 5
    // for each step away from the middle one. The six gold bars start at x 16 or more, which keeps
    // them on one cheek; they shorten from 44 to 24 as they go down.
    return (
      drawInkOutlinedShape(
        'M-50 0Q-66 -90 -76 -140Q-96 -230 -50 -280Q0 -306 50 -280Q96 -230 76 -140Q66 -90 50 0Q0 14 -50 0Z',
        silver,
        6,
      ) +
      fillPath('M40 -2Q58 -90 68 -140Q84 -226 48 -272Q60 -200 40 -130Q26 -60 22 4Z', '#7F8C92') +
      // curled hair and a wreath
      fillPath(
        createArray(9, (i) =>
          taperedStroke(-58 + i * 14, -232 + Math.abs(i - 4) * 5, -1.9 + i * 0.08, 36, 6),
        ).join(''),
        '#6E7A80',
      ) +
      createArray(9, (i) => {
        // The angles run from 1.12π to 1.88π. As y grows downwards, that is the arc over the top
        // of the head, and the fifth leaf, at 1.5π, sits at its highest point, (0, -270).
        const a = Math.PI * (1.12 + i * 0.095);
        // The last argument turns the leaf and is in degrees, hence the conversion from radians.
        // The leaf is drawn pointing up, so 90 is added to make it point outwards: the top leaf
        // gets 270 + 90, a full turn, and stays upright.
        return placeDrawing(
          Math.cos(a) * 66,
          -196 + Math.sin(a) * 74,
          1,
          fillPath('M0 -14Q13 -10 10 3L0 13L-10 3Q-13 -10 0 -14Z', goldColor),
          (a * 180) / Math.PI + 90,
        );
      }).join('') +
      fillPath(
        'M-46 -200Q-38 -214 -14 -204L-12 -198Q-34 -206 -46 -194ZM46 -200Q38 -214 14 -204L12 -198Q34 -206 46 -194Z',
        inkColor,
      ) +
      fillPath(
        'M-42 -182Q-28 -198 -12 -182Q-28 -172 -42 -182ZM42 -182Q28 -198 12 -182Q28 -172 42 -182Z',
        white,
      ) +
      drawCircle(-27, -183, 6, inkColor) +
      drawCircle(27, -183, 6, inkColor) +
      strokePath('M-4 -196L-8 -152Q0 -146 8 -152', inkColor, 4) +
      fillPath('M-18 -130Q0 -142 18 -130Q0 -116 -18 -130Z', inkColor) +
      fillPath(
        createArray(6, (i) => rectPath(16 + i * 1.5, -168 + i * 9, 44 - i * 4, 4)).join(''),
        goldColor,
      ) +
      fillPath('M-40 -80Q0 -104 40 -80L36 -64Q0 -86 -36 -64Z', goldColor) +
      strokePath('M-24 -52Q0 -76 22 -50Q34 -28 8 -24Q-14 -22 -8 -38', goldColor, 7) +
      fillPath(taperedStroke(-62, -230, 1.4, 110, 4) + taperedStroke(-48, -100, 1.4, 80, 3.4), white)
    );
  });

/** A marble statue of Hermes that was found in a Roman drain. */
export const marbleHermes = (): FigureDrawing =>
  createFigure(170, 300, () => {
    const dark = shadeColor(white, 0.42);
    // The paths inside the group inherit its outline, so each of these parts gets the same ink
    // edge. The hair, the fold lines and the eyes come after the group closes and stay without
    // one. The cloak follows the arm so that it hangs over it.
    return (
      fillPath(rectPath(-50, -16, 100, 16), paleStoneColor) +
      fillPath(rectPath(-50, -3, 100, 3), inkColor) +
      `<g stroke="${inkColor}" stroke-width="5" stroke-linejoin="round">` +
      fillPath('M26 -14L22 -96H44L48 -14Z', paleStoneColor) +
      fillPath(
        'M-30 -16L-26 -88Q-36 -130 -30 -160Q-38 -200 -32 -214Q-20 -228 0 -228H8Q34 -226 42 -206L54 -160L40 -126L30 -130L36 -158L28 -180Q32 -140 24 -116L20 -70L22 -16H2L0 -80L-4 -96L-12 -16Z',
        white,
      ) +
      fillPath('M-32 -212Q-54 -190 -56 -150L-48 -112H-34L-40 -150L-26 -186Z', white) +
      fillPath(
        'M-46 -216Q-20 -238 8 -228Q-8 -206 -34 -196Q-50 -150 -44 -96Q-40 -60 -54 -30L-70 -36Q-60 -80 -64 -120Q-68 -180 -46 -216Z',
        '#E3D3AE',
      ) +
      drawCircle(2, -250, 20, white) +
      '</g>' +
      fillPath('M-19 -252Q-20 -278 4 -278Q26 -276 23 -250Q14 -264 2 -262Q-10 -262 -19 -252Z', dark) +
      fillPath(
        taperedStroke(-58, -180, 1.6, 110, 3.6) +
          taperedStroke(-48, -180, 1.7, 90, 3) +
          taperedStroke(-8, -206, 1.3, 40, 3) +
          taperedStroke(8, -70, 1.5, 46, 2.6),
        dark,
      ) +
      fillPath(circlePath(-6, -252, 2) + circlePath(9, -252, 2), inkColor)
    );
  });

/** The white building with a spire in the centre of Sofia, behind the glass domes over the ruins of Serdica. */
export const sofiaLargoBuilding = (): FigureDrawing =>
  createFigure(560, 330, () => {
    const color = '#EADDBC';
    // `left` is the left edge and the block rises from the ground. A width of 180 gives 11 windows
    // in a row. There are three rows whatever the height, and the lowest ends 102 below the roof
    // line, so a block lower than 102 would push its windows under the ground.
    const block = (left: number, width: number, height: number) =>
      fillPath(rectPath(left, -height, width, height), color) +
      fillPath(rectPath(left + width * 0.86, -height, width * 0.14, height), shadeColor(color)) +
      fillPath(rectPath(left - 4, -height - 5, width + 8, 7), white) +
      fillPath(rectPath(left - 4, -height + 2, width + 8, 2.4), inkColor) +
      fillPath(
        createArray(3, (row) =>
          repeatInRow(Math.round(width / 17), left + 5, left + width - 5, (x) =>
            rectPath(x - 4, -height + 18 + row * 32, 8, 20),
          ),
        ).join(''),
        inkColor,
      );
    // The side blocks end at x -90 and begin at x 90, while the middle part reaches 92 each way
    // and covers the joints. Its dark recess is painted first, the white columns over it, and then
    // a 4 wide shadow on the right of each column. Each upper tier comes with a white ledge that
    // hides the line where it meets the tier below, and the flag is three stripes of 8 units each.
    return (
      block(-270, 180, 122) +
      block(90, 180, 122) +
      fillPath('M-92 0V-150H92V0Z', color) +
      fillPath(rectPath(64, -150, 28, 150), shadeColor(color)) +
      fillPath(rectPath(-84, -142, 168, 104), inkColor) +
      fillPath(
        repeatInRow(7, -90, 90, (x) => rectPath(x - 6, -144, 12, 108)),
        white,
      ) +
      fillPath(
        repeatInRow(7, -90, 90, (x) => rectPath(x + 2, -144, 4, 108)),
        shadeColor(white),
      ) +
      fillPath(rectPath(-100, -158, 200, 12) + rectPath(-96, -38, 192, 9), white) +
      fillPath(
        repeatInRow(3, -60, 60, (x) => archPath(x, 0, 24, 30)),
        inkColor,
      ) +
      fillPath(rectPath(-48, -196, 96, 40), color) +
      fillPath(
        repeatInRow(5, -44, 44, (x) => rectPath(x - 4, -190, 8, 28)),
        inkColor,
      ) +
      fillPath(rectPath(-53, -201, 106, 7), white) +
      fillPath(rectPath(-24, -232, 48, 32), color) +
      fillPath(
        repeatInRow(3, -20, 20, (x) => rectPath(x - 3, -227, 6, 22)),
        inkColor,
      ) +
      fillPath('M-12 -232L0 -304L12 -232Z', '#C9B88E') +
      fillPath(rectPath(-1.6, -330, 3.2, 40), inkColor) +
      fillPath('M2 -328H40V-320H2Z', white) +
      fillPath('M2 -320H40V-312H2Z', '#3F7A52') +
      fillPath('M2 -312H40V-304H2Z', '#B3402C')
    );
  });

/** A glass dome over an excavation in the middle of a town. */
export const glassDome = (): FigureDrawing =>
  createFigure(230, 110, () => {
    // The ribs meet at the top, (0, -104), and their feet are 36 apart. Index 3 gives a straight
    // rib in the middle, and the outer ones end at -108 and 108, the same points as the outline of
    // the glass, so both must change together.
    const ribs = createArray(
      7,
      (i) => `M0 -104Q${formatSvgNumber((i - 3) * 34)} -92 ${formatSvgNumber((i - 3) * 36)} 0`,
    ).join('');
    // The slab is last because it covers the bottom 6 units, where the ribs and the outline end.
    return (
      `<path d="M-108 0Q-104 -104 0 -104Q104 -104 108 0Z" fill="#9CC4C4" stroke="${inkColor}" stroke-width="5"/>` +
      fillPath('M-84 -6Q-78 -70 -26 -92Q-52 -50 -50 -6Z', '#D6E8DC') +
      strokePath(ribs + 'M-100 -34Q0 -46 100 -34M-80 -70Q0 -82 80 -70', ironColor, 3.4) +
      fillPath(rectPath(-114, -6, 228, 8), paleStoneColor)
    );
  });

/** The two tubes of a motorway tunnel with cars. */
export const motorwayTunnel = (): FigureDrawing =>
  createFigure(520, 210, () => {
    // The dark opening is 40 narrower and 24 lower than the stone arch behind it, which leaves a
    // rim of 20 on each side and 24 at the top.
    const mouth = (x: number) =>
      drawInkOutlinedShape(archPath(x, 0, 178, 164), '#C9BCA0', 6) +
      fillPath(archPath(x, 0, 138, 140), inkColor) +
      fillPath(createArray(5, (i) => rectPath(x - 4, -128 + i * 5, 8, 2)).join(''), goldColor);
    // The origin is on the ground between the wheels, so `y` is the road level. The wheels start
    // at -12 and the body ends at -10; the overlap of 2 leaves no gap.
    const car = (x: number, y: number, scale: number, color: string) =>
      placeDrawing(
        x,
        y,
        scale,
        `<g stroke="${inkColor}" stroke-width="4" stroke-linejoin="round">` +
          fillPath('M-38 -10V-34L-28 -38L-22 -60H22L28 -38L38 -34V-10Z', color) +
          '</g>' +
          fillPath('M-18 -55H18L23 -38H-23Z', '#9CC4C4') +
          fillPath(rectPath(-34, -12, 14, 12) + rectPath(20, -12, 14, 12), inkColor) +
          fillPath(circlePath(-28, -24, 5) + circlePath(28, -24, 5), '#FFE9A0'),
      );
    // The first 13 marks follow the hilltop, from y -180 in the middle to -168 at the ends, and
    // the other 13 lie level at -30. The tunnel mouths come later and cover the marks they meet.
    // The white car is smaller and 4 units higher than the red one, so it looks further away.
    return (
      fillPath('M-260 0V-120Q-240 -190 -120 -196H120Q240 -190 260 -120V0Z', '#A89A80') +
      fillPath(
        createArray(26, (i) =>
          rectPath(-244 + (i % 13) * 38, i < 13 ? -180 + Math.abs(i - 6) * 2 : -30, 24, 3),
        ).join(''),
        '#7E715C',
      ) +
      mouth(-112) +
      mouth(112) +
      car(-104, 0, 0.9, '#C43A26') +
      car(120, -4, 0.66, white)
    );
  });

/** A copper cauldron and a copper jug. */
export const copperPots = (): FigureDrawing =>
  markAsSmallFigure(
    createFigure(260, 170, () => {
      const metal = registerPrintColor('#B8632F', 'ink');
      const light = registerPrintColor('#F0B47C', 'paper');
      // The cauldron's handle is the same curve stroked twice, 7 wide in ink and then 3 wide in a
      // lighter tone, which leaves a dark edge of 2 on both sides. The two path strings must stay
      // identical for the edge to remain even.
      return (
        drawInkOutlinedShape('M-116 -84Q-122 -2 -48 0Q30 -2 24 -84Z', metal, 5) +
        drawInkOutlinedShape('M-124 -96H32V-82H-124Z', metal, 5) +
        strokePath('M-112 -94Q-46 -190 20 -94', inkColor, 7) +
        strokePath('M-112 -94Q-46 -190 20 -94', '#8A7A64', 3) +
        fillPath(taperedStroke(-100, -74, 1.3, 60, 6) + taperedStroke(-80, -74, 1.4, 62, 4), light) +
        drawInkOutlinedShape(
          'M54 0Q40 -34 62 -62Q74 -84 66 -120H100Q94 -84 108 -62Q126 -34 114 0Z',
          metal,
          5,
        ) +
        strokePath('M100 -112Q140 -104 112 -52', inkColor, 7) +
        fillPath(taperedStroke(66, -50, 1.5, 42, 5), light) +
        fillPath(rectPath(60, -128, 46, 10), inkColor)
      );
    }),
  );

/** The Ring, a hole in the crest of the Blue Rocks above Sliven. */
export const ringShapedRock = (): FigureDrawing =>
  createFigure(460, 250, (random) => {
    const rock = '#6F7F94';
    const body =
      'M-230 0L-190 -60L-150 -84L-120 -150L-84 -170L-62 -222L-20 -246L26 -240L60 -206L84 -150L120 -128L150 -70L196 -50L230 0Z';
    // The hole is a separate outline, added to the same path as the rock. It runs the same way
    // round as the rock's edge, so the usual nonzero fill rule would paint it solid.
    const hole = 'M-30 -62L-44 -112L-24 -156L14 -162L38 -124L30 -70Z';
    // With `evenodd`, a point inside both outlines counts twice and stays unpainted, so whatever
    // is behind the rock shows through. Nothing clips the later layers to the rock, so they must
    // keep clear of the hole themselves: the random strokes start between x -180 and -60, left of
    // its edge at -44, and the shadow stays to its right.
    return (
      `<path d="${body}${hole}" fill-rule="evenodd" fill="${rock}" stroke="${inkColor}" stroke-width="4"/>` +
      fillPath(
        'M26 -240L60 -206L84 -150L120 -128L150 -70L196 -50L230 0H110L70 -70L50 -120L38 -170Z',
        darkStrokeColor(rock, 0.4),
      ) +
      fillPath(
        createArray(22, () => taperedStroke(-180 + random() * 120, -70 + random() * 50, 1.3, 40, 3.4)).join(
          '',
        ) + createArray(8, (i) => taperedStroke(-100 + i * 9, -170 - i * 6, 1.4, 44, 3.4)).join(''),
        lightStrokeColor(rock),
      )
    );
  });

/** A pedal boat in the shape of a white swan. */
export const swanBoat = (): FigureDrawing =>
  createFigure(
    230,
    190,
    () =>
      `<g stroke="${inkColor}" stroke-width="5" stroke-linejoin="round">` +
      fillPath(
        'M-104 -40Q-110 0 -60 0H56Q92 0 96 -40L60 -34Q50 -60 66 -96Q84 -130 74 -156Q64 -180 40 -172Q22 -162 28 -142L12 -136L30 -130Q46 -136 48 -120Q46 -96 26 -76Q10 -56 -10 -50Q-60 -76 -104 -40Z',
        white,
      ) +
      '</g>' +
      drawCircle(44, -156, 4, inkColor) +
      fillPath('M30 -146L8 -138L30 -132Z', '#DB7A2A') +
      fillPath(
        taperedStroke(-88, -34, 0.1, 90, 5) +
          taperedStroke(-80, -20, 0.05, 90, 4) +
          taperedStroke(-60, -48, 0.15, 50, 4),
        shadeColor(white, 0.4),
      ) +
      fillPath(rectPath(-84, -112, 4, 66) + rectPath(-10, -112, 4, 66), inkColor) +
      drawInkOutlinedShape('M-100 -104Q-46 -136 8 -104Z', red, 4) +
      fillPath(taperedStroke(-70, -112, -0.2, 40, 4), '#E58A62'),
  );

/** The cable car of Bansko. */
export const cableCar = (): FigureDrawing =>
  createFigure(620, 300, () => {
    // The top of the hanger is at local y -10, so the cabin has to be placed 10 times its scale
    // below the cable.
    const cabin = (x: number, y: number, s: number, color: string) =>
      placeDrawing(
        x,
        y,
        s,
        strokePath('M0 -10V14', inkColor, 5) +
          drawInkOutlinedShape(
            'M-34 22Q-34 12 -24 12H24Q34 12 34 22V66Q34 78 22 78H-22Q-34 78 -34 66Z',
            color,
            5,
          ) +
          fillPath('M-26 22H26V48H-26Z', '#BFDCD8') +
          fillPath(rectPath(-2, 22, 4, 26), inkColor),
      );
    // The cable climbs from the left and bends at the mast, so the two sides have different slopes
    // and each cabin's `y` is matched to its own side. At x 160 the cable is at y -294, and the
    // cabin at -286 with scale 0.8 puts its hanger top at -286 - 8, the same height. Moving a
    // cabin sideways needs a new `y`.
    return (
      fillPath('M-14 0L-6 -250H6L14 0Z', ironColor) +
      fillPath(rectPath(-50, -256, 100, 12), ironColor) +
      fillPath(taperedStroke(-4, -230, 1.57, 200, 2.4), ironHighlight) +
      strokePath('M-400 -123L0 -258L320 -330', inkColor, 4) +
      cabin(-210, -178, 1, '#C43A26') +
      cabin(160, -286, 0.8, '#E8B53C')
    );
  });

/** A memorial stone for the Jews who were saved from deportation: a star and an olive branch. */
export const jewishRescueMemorial = (): FigureDrawing =>
  createFigure(170, 200, () => {
    // Three points, 120 degrees apart, lie at radius 44 around (0, -112). `turn` flips the
    // triangle: 1 puts its tip at the top, y -156, and -1 at the bottom, y -68.
    const triangle = (turn: 1 | -1) =>
      polygonPath(
        createArray(3, (i): Point => [
          Math.sin((i * 2 * Math.PI) / 3) * 44,
          -112 - turn * Math.cos((i * 2 * Math.PI) / 3) * 44,
        ]),
      );
    // Both triangles share one unfilled path, so their sides cross as plain lines and the stone
    // shows between them. The leaves alternate between angles 1 and -1 to point to either side of
    // the branch, and the sine term makes their roots follow its bend: the fourth starts at y -37,
    // close to the branch.
    return (
      drawInkOutlinedShape('M-70 0V-150Q-66 -190 0 -194Q66 -190 70 -150V0Z', white, 5) +
      fillPath('M46 0V-178Q68 -170 70 -150V0Z', shadeColor(white)) +
      `<path d="${triangle(1)}${triangle(-1)}" fill="none" stroke="#3C5F86" stroke-width="8" stroke-linejoin="round"/>` +
      strokePath('M-44 -24Q0 -50 44 -30', leafColor, 4) +
      fillPath(
        createArray(7, (i) =>
          taperedStroke(-38 + i * 12, -28 - Math.sin(i / 2) * 9, i % 2 ? -1 : 1, 18, 5),
        ).join(''),
        leafColor,
      ) +
      fillPath(rectPath(-78, -8, 156, 8), stoneColor)
    );
  });

/** The rock above the Ropotamo River that looks like a resting lion. */
export const lionRock = (): FigureDrawing =>
  createFigure(510, 334, (random) => {
    const rock = '#D2A566';
    const dark = '#8E6238';
    // The outline runs from the left foot over the summit to the right foot, with both ends on the
    // ground at y 0. The two slopes differ a little, so the rock is not a mirror image like the
    // face in front of it.
    const crag: readonly Point[] = [
      [-250, 0],
      [-240, -110],
      [-206, -190],
      [-150, -250],
      [-96, -312],
      [-20, -330],
      [70, -322],
      [140, -270],
      [200, -200],
      [230, -120],
      [256, 0],
    ];
    // The mane is a ring of 40 strokes, open at the bottom.
    const locks = createArray(40, (i) => {
      // Measured from straight up, the angle runs from -0.82π to 0.82π, about 148 degrees to each
      // side. That leaves roughly 65 degrees free below the chin.
      const a = (i / 39 - 0.5) * 1.64 * Math.PI;
      // The roots lie on an ellipse around (0, -150). Subtracting a quarter turn changes an angle
      // counted from the top into a stroke direction, so each lock points outwards: angle 0
      // becomes -π/2, straight up. The lengths repeat as 46, 56 and 66 to keep the edge uneven.
      return taperedStroke(
        Math.sin(a) * 112,
        -150 - Math.cos(a) * 100,
        a - Math.PI / 2,
        46 + (i % 3) * 10,
        7,
      );
    }).join('');
    // Paints a shape and its mirror image across x 0, so ears, brows, eyes and whisker dots are
    // written for the right half only. A `width` of 0, the default, gives a plain fill; any other
    // value adds an ink outline of that width.
    const both = (path: string, color: string, width = 0) =>
      [1, -1]
        .map((side) =>
          placeDrawing(
            0,
            0,
            [side, 1],
            width ? drawInkOutlinedShape(path, color, width) : fillPath(path, color),
          ),
        )
        .join('');
    // The cliff lies at the back, then the mane, then the ears. The face follows the ears so that
    // it covers their roots.
    return (
      drawCliff(crag, rockColors.brown, random, { slab: [40, 90] }) +
      fillPath(locks, dark) +
      both('M56 -236Q66 -284 104 -270Q122 -240 92 -212Z', rock, 5) +
      drawInkOutlinedShape(
        'M0 -258Q74 -258 96 -196Q104 -150 78 -112Q72 -44 34 -24Q0 -12 -34 -24Q-72 -44 -78 -112Q-104 -150 -96 -196Q-74 -258 0 -258Z',
        rock,
        5,
      ) +
      // brows over the eyes, a broad nose and the cheeks
      both('M20 -186Q50 -208 84 -186L78 -172Q50 -190 24 -170Z', inkColor) +
      both('M28 -162Q50 -180 72 -160Q50 -148 28 -162Z', inkColor) +
      fillPath('M14 -176L30 -112H-30L-14 -176Z', lightStrokeColor(rock)) +
      fillPath('M-34 -114Q0 -126 34 -114Q24 -84 0 -80Q-24 -84 -34 -114Z', inkColor) +
      strokePath('M0 -84V-62M0 -62Q-26 -40 -52 -62M0 -62Q26 -40 52 -62', inkColor, 6) +
      both(circlePath(38, -80, 3.4) + circlePath(52, -86, 3.4) + circlePath(48, -72, 3.4), inkColor)
    );
  });

/** A caver on a rope, with a lamp on the helmet. */
export const caverOnRope = (rope = 330): FigureDrawing =>
  createFigure(
    90,
    rope + 60,
    () =>
      strokePath(`M0 ${-rope - 60}V20`, white, 5) +
      strokePath(`M0 ${-rope - 60}V20`, inkColor, 1.6) +
      fillPath('M-14 -30L-44 -12L-40 0L-4 -14ZM10 -26L38 0L30 10L0 -12Z', inkColor) +
      fillPath('M-22 -84Q0 -100 20 -84L16 -26H-16Z', '#C43A26') +
      fillPath('M14 -78L6 -120L14 -122L26 -76Z', '#C43A26') +
      drawCircle(-4, -100, 13, '#E0A878') +
      fillPath('M-20 -102Q-18 -124 -2 -124Q14 -122 12 -102Z', '#E8B53C') +
      fillPath('M-20 -112L-96 -140L-92 -88Z', '#FFE9A0', 'opacity=".75"') +
      drawCircle(-17, -112, 5, white),
  );

/** Salt pans: shallow square basins with white heaps of salt. */
export const saltPans = (): FigureDrawing =>
  createFigure(1000, 240, (random) => {
    // where a point of the flat ground lies in the picture, seen from a dyke
    const seen = (x: number, z: number): Point => [(x * 300) / z, -232 + 232 / z];
    // The index below is taken modulo 4, so the number of tones must match it.
    const tones = ['#E8A9A0', '#9CC8C8', '#F1DCC4', '#7FB2BE'];
    // The pans and their reflections are collected apart, so that the reflections can be painted
    // as a single white path over the finished pans.
    let pans = '';
    let shine = '';
    for (let row = 0; row < 4; row++)
      for (let col = -4; col < 4; col++) {
        // Depths run from 1 for the nearest row to 2.86 for the furthest. A step of 0.62 against a
        // pan depth of 0.52 leaves a strip of 0.1 between the rows.
        const z = 1 + row * 0.62;
        // `u` and `v` go from 0 to 1 across and into the pan. In the nearest row, column 0 has its
        // front corners at (0, 0) and (246, 0), and its far right corner at about (162, -79), so
        // the sides lean inwards with distance. A width of 0.82 in a step of 0.9 leaves the gap
        // between columns.
        const corner = (u: number, v: number) => seen(col * 0.9 + u * 0.82, z + v * 0.52);
        // Adding 8 keeps the index from going negative, since `col` starts at -4 and the remainder
        // of a negative number is negative in JavaScript. Neighbours in a row differ by 1 and
        // neighbours in depth by 3, so pans side by side or one behind the other never share a
        // tone.
        pans += fillPath(
          polygonPath([corner(0, 0), corner(1, 0), corner(1, 1), corner(0, 1)]),
          tones[(row * 3 + col + 8) % 4]!,
        );
        // One random value per pan places its reflection between 0.3 and 0.6 of the way in, so the
        // streaks do not line up.
        const [x, y] = corner(0.2, 0.3 + random() * 0.3);
        // Length and thickness shrink with depth, from 90 and 3.4 in the nearest row to about 31
        // and 1.7 in the furthest. The added 0.8 keeps the distant streaks from becoming too thin.
        shine += taperedStroke(x, y, 0, 90 / z, 2.6 / z + 0.8);
      }
    // The origin is the middle of the base, so `y` says where the heap stands on the ground.
    const heap = (x: number, y: number, s: number) =>
      placeDrawing(
        x,
        y,
        s,
        `<path d="M-70 0Q-30 -64 0 -84Q30 -64 70 0Z" fill="${white}" stroke="${inkColor}" stroke-width="4"/>` +
          fillPath('M4 -80Q30 -60 66 -2H26Q24 -44 4 -80Z', shadeColor(white, 0.3)) +
          fillPath(taperedStroke(-18, -56, 2.1, 44, 3), shadeColor(white, 0.3)),
      );
    // The brown ground goes first and shows through the gaps between the pans as dykes. The small
    // heaps near y -132 are the distant ones; the two large ones stand lower in the picture and
    // are painted last, in front.
    return (
      fillPath('M-1100 6L-316 -170H316L1100 6Z', '#8A6A4A') +
      pans +
      fillPath(shine, white) +
      heap(-190, -132, 0.5) +
      heap(-60, -134, 0.55) +
      heap(80, -132, 0.5) +
      heap(210, -130, 0.56) +
      heap(-270, -64, 1) +
      heap(290, -60, 1.1)
    );
  });

/** The transmitter station on Botev Peak: a concrete block with aerials and a tall red and white mast. */
export const transmitterStation = (): FigureDrawing =>
  createFigure(
    190,
    330,
    () =>
      drawInkOutlinedShape(rectPath(-88, -62, 130, 62), paleStoneColor, 4) +
      fillPath(rectPath(12, -62, 30, 62), shadeColor(paleStoneColor)) +
      fillPath(
        repeatInRow(5, -82, 10, (x) => rectPath(x - 5, -46, 10, 16)),
        inkColor,
      ) +
      createArray(7, (i) =>
        fillPath(
          polygonPath([
            [46 + i * 1.6, -i * 44],
            [48 + i * 1.6 + 1.6, -(i + 1) * 44],
            [76 - i * 1.6 - 1.6, -(i + 1) * 44],
            [78 - i * 1.6, -i * 44],
          ]),
          i % 2 ? white : '#B3402C',
        ),
      ).join('') +
      fillPath(rectPath(60, -330, 4, 26), inkColor) +
      fillPath('M-60 -62Q-76 -90 -50 -96Q-34 -84 -44 -62Z', white) +
      drawCircle(40, -190, 13, white) +
      drawCircle(86, -150, 13, white),
  );

/** The fallen cross and bell of a burnt church. */
export const fallenBellAndCross = (): FigureDrawing =>
  createFigure(330, 230, (random) => {
    const color = white;
    // The wall comes first and the shadow, openings and rubble are laid over it. The 18 stones
    // start between x -140 and 120 and between y -28 and -6, near the foot of the ruin.
    return (
      `<path d="M-150 0V-120L-130 -128L-126 -170L-92 -180L-80 -214L-40 -206L-20 -226L16 -196L40 -200L58 -150L90 -138L96 -96L140 -84L150 0Z" fill="${color}" stroke="${inkColor}" stroke-width="4" stroke-linejoin="round"/>` +
      fillPath('M96 -96L140 -84L150 0H92Z', shadeColor(color)) +
      fillPath(
        archPath(-84, -36, 36, 80) + archPath(-8, -36, 36, 80) + archPath(60, -36, 30, 60),
        '#5B4640',
      ) +
      fillPath('M-110 -130Q-84 -190 -58 -130ZM-34 -130Q-8 -196 18 -130Z', shadeColor(color, 0.6)) +
      fillPath(
        createArray(18, () => rectPath(-140 + random() * 260, -28 + random() * 22, 16, 3)).join(''),
        stoneColor,
      ) +
      copperCross()
    );
  });
/**
 * Both bars are centred on x -8. This constant is set after the function that uses it, which works
 * because the call happens only when that figure is drawn, once the module has loaded.
 */
const copperCross = () => fillPath(rectPath(-11, -262, 6, 44) + rectPath(-24, -250, 32, 6), copperColor);

/** The cart in the swamp from the story of Andreshko, who leaves a bailiff behind in it. */
export const stuckCart = (): FigureDrawing =>
  createFigure(
    380,
    170,
    () =>
      // the cart stands in the mud up to its axles, without its horse
      fillPath('M-180 0Q-120 -26 0 -22Q130 -26 190 0Q120 16 0 14Q-130 16 -180 0Z', '#5B4640') +
      drawInkOutlinedShape(
        polygonPath([
          [-120, -50],
          [-134, -96],
          [120, -96],
          [104, -50],
        ]),
        woodHighlight,
        5,
      ) +
      fillPath(createArray(6, (i) => rectPath(-118 + i * 40, -94, 4, 42)).join(''), woodColor) +
      [-74, 66]
        .map(
          (x) =>
            drawCircle(x, -34, 34, 'none', `stroke="${inkColor}" stroke-width="9"`) +
            strokePath(`M${x - 32} -34H${x + 32}M${x} -66V-2`, inkColor, 5),
        )
        .join('') +
      fillPath('M-130 -6Q0 -30 130 -6V14H-130Z', '#5B4640') +
      fillPath(taperedStroke(-120, -2, 0, 90, 4) + taperedStroke(20, -6, 0, 100, 4), '#9A8068') +
      strokePath('M112 -64L196 -40', woodColor, 8) +
      drawInkOutlinedShape('M-34 -96Q-36 -140 -8 -142Q24 -140 22 -96Z', inkColor, 3) +
      drawCircle(-8, -154, 15, '#E0A878') +
      fillPath('M-34 -160H18L8 -164V-178H-24V-164Z', cream),
  );

/** The large bagpipe of the Rhodopes: a whole goatskin, a chanter and a drone. */
export const rhodopeBagpipe = (): FigureDrawing =>
  markAsSmallFigure(
    createFigure(330, 290, (random) => {
      const hide = '#E9D6B0';
      // Strokes one path twice, first in ink and 7 wider, then in brown, which leaves an edge of
      // 3.5 along both sides. A pipe of width 15 gets an ink stroke of 22.
      const pipe = (d: string, width: number) =>
        strokePath(d, inkColor, width + 7, 'stroke-linecap="round"') +
        strokePath(d, '#5A3628', width, 'stroke-linecap="round"');
      // The points are set by hand to lie on the pipe they decorate: on the line from (70, -130)
      // to (150, -274), x 92 gives about y -170. If a pipe moves, its rings must move too.
      const rings = (points: readonly Point[]) =>
        points
          .map(([x, y]) => drawCircle(x, y, 9, white, `stroke="${inkColor}" stroke-width="2.4"`))
          .join('');
      // The two upper pipes come before the hide, which hides their lower ends as if they were
      // tied into it. The third follows the hide and its random hairs, so it lies in front, and
      // its five holes step by 9 left and 9.5 down to follow its slope.
      return (
        pipe('M70 -130L150 -274', 15) +
        rings([
          [92, -170],
          [118, -216],
          [140, -256],
        ]) +
        pipe('M-30 -150L-56 -250', 10) +
        rings([[-42, -196]]) +
        drawInkOutlinedShape(
          'M-148 -70Q-120 -78 -108 -108Q-88 -160 -20 -162Q64 -166 96 -124Q124 -88 146 -84L150 -66Q116 -60 100 -42Q60 -6 0 -8Q-70 -8 -104 -46Q-124 -56 -150 -52Z',
          hide,
          6,
        ) +
        fillPath('M-148 -70L-168 -80L-164 -42L-150 -52ZM146 -84L164 -92V-58L150 -66Z', '#8E2F26') +
        fillPath(
          createArray(60, () =>
            taperedStroke(-96 + random() * 180, -140 + random() * 100, 1.3 + random() * 0.6, 22, 3),
          ).join(''),
          '#B9915E',
        ) +
        pipe('M-40 -60L-110 14', 14) +
        rings([[-52, -48]]) +
        fillPath(createArray(5, (i) => circlePath(-64 - i * 9, -36 + i * 9.5, 3)).join(''), white)
      );
    }),
  );

/**
 * A basket of raspberries, with two more lying beside it. It takes no random values, so the
 * berries keep their places in every drawing.
 */
export const raspberryBasket = (): FigureDrawing =>
  markAsSmallFigure(
    createFigure(230, 170, () => {
      // The origin is near the middle of the berry. The nine dots form a 3 by 3 grid: index 5 is
      // the third column of the second row, at (13, -6). The leaves come last and lie over the
      // top.
      const berry = (x: number, y: number, s: number) =>
        placeDrawing(
          x,
          y,
          s,
          `<g stroke="${inkColor}" stroke-width="4">${fillPath('M-24 -22Q-28 6 0 22Q28 6 24 -22Q0 -38 -24 -22Z', cherry)}</g>` +
            fillPath(
              createArray(9, (i) => circlePath(-13 + (i % 3) * 13, -18 + Math.floor(i / 3) * 12, 5)).join(''),
              '#E8657A',
            ) +
            fillPath('M-16 -26L0 -44L16 -26L0 -20Z', leafColor),
        );
      // The handle and three berries come before the basket, whose front covers their lower parts
      // from y -74 down. The second row of slats is shifted by 12 to look woven, and the last two
      // berries follow the basket because they lie outside it.
      return (
        strokePath('M-92 -66Q0 -190 92 -66', inkColor, 13) +
        strokePath('M-92 -66Q0 -190 92 -66', woodHighlight, 7) +
        berry(-54, -84, 1) +
        berry(-4, -98, 1.1) +
        berry(48, -86, 1) +
        drawInkOutlinedShape('M-104 -74H104L82 0H-82Z', woodHighlight, 5) +
        fillPath(
          createArray(12, (i) =>
            rectPath(-92 + (i % 6) * 32 + (i > 5 ? 12 : 0), i < 6 ? -62 : -34, 20, 9),
          ).join(''),
          woodColor,
        ) +
        berry(112, 4, 0.7) +
        berry(-116, 6, 0.7)
      );
    }),
  );

/**
 * A basket of plums, heaped in rows. Random values vary only the heights of the plums.
 */
export const plumBasket = (): FigureDrawing =>
  markAsSmallFigure(
    createFigure(250, 170, (random) => {
      // The outline is written in picture coordinates around (x, y) instead of being moved by
      // `placeDrawing`, so every number is formatted on its own. It reaches 32 above `y` and 26
      // below it.
      const plum = (x: number, y: number) =>
        drawInkOutlinedShape(
          `M${formatSvgNumber(x - 22)} ${formatSvgNumber(y)}Q${formatSvgNumber(x - 20)} ${formatSvgNumber(y - 32)} ${formatSvgNumber(x)} ${formatSvgNumber(y - 32)}Q${formatSvgNumber(x + 22)} ${formatSvgNumber(y - 30)} ${formatSvgNumber(x + 22)} ${formatSvgNumber(y)}Q${formatSvgNumber(x + 16)} ${formatSvgNumber(y + 26)} ${formatSvgNumber(x)} ${formatSvgNumber(y + 26)}Q${formatSvgNumber(x - 18)} ${formatSvgNumber(y + 24)} ${formatSvgNumber(x - 22)} ${formatSvgNumber(y)}Z`,
          '#4A3A78',
          4,
        ) + fillPath(taperedStroke(x - 12, y - 20, 1.5, 32, 5), '#9A90C8');
      // The plums form rows of five, five and one, each row 26 higher than the last, with the
      // upper two shifted by 20 to rest between those below. The eleventh has its centre at x -64
      // and y -136, plus a random drop of less than 6. The basket comes later and covers the
      // bottoms of the lowest row.
      return (
        createArray(11, (i) =>
          plum(-84 + (i % 5) * 42 + (i > 4 ? 20 : 0), -84 - Math.floor(i / 5) * 26 + random() * 6),
        ).join('') +
        fillPath('M70 -120Q96 -150 126 -140Q110 -112 70 -120Z', leafColor) +
        drawInkOutlinedShape('M-116 -76H116L88 0H-88Z', woodHighlight, 5) +
        fillPath(
          createArray(12, (i) =>
            rectPath(-100 + (i % 6) * 34 + (i > 5 ? 12 : 0), i < 6 ? -62 : -34, 21, 9),
          ).join(''),
          woodColor,
        )
      );
    }),
  );

/** The bell of the Church of Saint Sofia, which hangs in a tree because the church has no tower. */
export const bellInTree = (): FigureDrawing =>
  createFigure(
    300,
    390,
    (random) =>
      leafyTree({ height: 390, width: 300 }).draw(random) +
      strokePath('M6 -150Q60 -176 100 -170', woodColor, 11) +
      placeDrawing(
        84,
        -34,
        1,
        fillPath(rectPath(-3, -142, 6, 30), inkColor) +
          drawInkOutlinedShape(
            'M-52 -22Q-40 -46 -38 -76Q-34 -112 0 -114Q34 -112 38 -76Q40 -46 52 -22Z',
            goldColor,
            6,
          ) +
          drawCircle(0, -14, 9, inkColor) +
          fillPath(taperedStroke(-22, -98, 1.75, 68, 6), '#FBE7A0') +
          fillPath(rectPath(-42, -40, 84, 5), inkColor),
      ),
  );

/** The train in the gorge of the Iskar. */
export const mountainTrain = (): FigureDrawing =>
  createFigure(640, 120, () => {
    // `x` is the left edge of a carriage 160 long. Carriages at -310 and -142 therefore leave a
    // gap of 8. The wheels have radius 11 around y -8, so they reach y 3, the lower edge of the
    // rail.
    const car = (x: number, color: string) =>
      drawInkOutlinedShape(
        `M${x} -14V-78Q${x} -88 ${x + 12} -88H${x + 148}Q${x + 160} -88 ${x + 160} -78V-14Z`,
        color,
        5,
      ) +
      fillPath(
        repeatInRow(5, x + 10, x + 150, (cx) => rectPath(cx - 10, -74, 20, 24)),
        '#BFDCD8',
      ) +
      fillPath(rectPath(x + 4, -40, 152, 7), cream) +
      fillPath([30, 52, 110, 132].map((d) => circlePath(x + d, -8, 11)).join(''), inkColor);
    // The bank, rail and sleepers come first so that the wheels stand over the rail. The bank's
    // marks cycle through heights 12, 18 and 24, which keeps them from forming one line. The
    // engine starts at x 30, 12 units after the second carriage ends at 18.
    return (
      // the bank continues beyond the edges of the picture
      fillPath(rectPath(-900, 6, 1800, 26), stoneColor) +
      fillPath(createArray(70, (i) => rectPath(-896 + i * 26, 12 + (i % 3) * 6, 15, 3)).join(''), '#7E6149') +
      fillPath(rectPath(-900, -3, 1800, 6), ironColor) +
      fillPath(createArray(72, (i) => rectPath(-896 + i * 25, 3, 12, 6)).join(''), woodColor) +
      car(-310, '#3F7A52') +
      car(-142, '#3F7A52') +
      drawInkOutlinedShape('M30 -14V-80Q30 -92 42 -92H214Q262 -88 286 -40L290 -14Z', '#C43A26', 5) +
      fillPath('M196 -80H214Q240 -76 254 -50H196Z', '#BFDCD8') +
      fillPath(
        repeatInRow(4, 44, 184, (cx) => rectPath(cx - 11, -76, 22, 24)),
        '#BFDCD8',
      ) +
      fillPath(rectPath(34, -40, 240, 7), cream) +
      fillPath([64, 88, 210, 234].map((x) => circlePath(x, -8, 11)).join(''), inkColor) +
      strokePath('M90 -92L120 -116L150 -92', inkColor, 5)
    );
  });
