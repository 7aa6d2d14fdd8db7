/*
 * Builds SVG pictures of doors, painted walls, saints, a window and gulls by joining shapes from
 * back to front, so a piece added later covers what stands before it. In the small figures x is
 * measured from the middle and y rises from 0 into negative numbers. Most shapes sit at fixed
 * places, and repeated ones get their place and color from the index of a loop. Only paintedAngel
 * takes the random source, which it passes on to the draw method of the saint's face that it lays
 * over its wings. Colors offered as options have defaults, so callers may leave them out.
 */
import {
  archPath,
  drawCircle,
  fillPath,
  taperedStroke,
  strokePath,
  formatSvgNumber,
  rectPath,
  createArray,
} from '../../kit';
import {
  darkStrokeColor,
  goldColor,
  goldHighlight,
  inkColor,
  ironColor,
  ironHighlight,
  leafColor,
  leafHighlight,
  lightStrokeColor,
  paleStoneColor,
  white,
  woodColor,
  woodHighlight,
} from '../colors';
import { createFigure, createSmallFigure, type FigureDrawing } from '../figure';
import { drawInkOutlinedShape } from '../parts';
import { paintedSaintFace } from './sacred';

/** A door so low that people had to bow and no rider could enter. */
export const lowDoor = ({
  leafColor = '#6E4432',
  cross = true,
}: { leafColor?: string; cross?: boolean } = {}): FigureDrawing =>
  createSmallFigure(
    330,
    400,
    () =>
      createArray(11, (i) => {
        // Divides the upper half circle into 11 equal slices and takes the middle of each, which
        // is what the added half does. Since y grows downwards in SVG, angles from pi to two pi
        // lie above the centre. Stone 5 comes out at 1.5 pi, exactly at the top.
        const a = Math.PI + ((i + 0.5) / 11) * Math.PI;
        // The arch is centred at y -210, close to the top of the side posts, whose highest blocks
        // begin at -208. Moving one without the other opens a gap or an overlap. For stone 5 this
        // gives the point 0 -344.
        const [x, y] = [Math.cos(a) * 134, -210 + Math.sin(a) * 134];
        // The stone is drawn around its own origin, then turned, then moved into place. Adding 90
        // degrees points its long side along the radius: at the top, 270 plus 90 is a full turn,
        // so the stone stands upright. Along the radius of 134 a slice is about 38.3 long, which
        // just holds a stone 38 wide. Even indexes are red, so both ends of the arch and its top
        // differ from their neighbours by the same rule, with odd stones pale.
        return `<g transform="translate(${formatSvgNumber(x)} ${formatSvgNumber(y)}) rotate(${formatSvgNumber((a * 180) / Math.PI + 90)})">${drawInkOutlinedShape(rectPath(-19, -30, 38, 60), i % 2 ? paleStoneColor : '#B0583C', 3.4)}</g>`;
      }).join('') +
      [-136, 136]
        .map((x) =>
          createArray(4, (i) =>
            drawInkOutlinedShape(
              rectPath(x - 26, -52 - i * 52, 52, 50),
              i % 2 ? paleStoneColor : '#CDBD98',
              3.4,
            ),
          ).join(''),
        )
        .join('') +
      drawInkOutlinedShape(archPath(0, 0, 216, 320), leafColor, 5) +
      fillPath(
        createArray(5, (i) => rectPath(-76 + i * 38, -280 + Math.abs(i - 2) * 14, 4, 280)).join(''),
        inkColor,
      ) +
      fillPath(rectPath(-104, -230, 120, 13) + rectPath(-104, -90, 120, 13), ironColor) +
      fillPath(
        createArray(
          14,
          (i) => `M${-96 + (i % 7) * 17} ${i < 7 ? -224 : -84}a4 4 0 1 0 8 0a4 4 0 1 0 -8 0Z`,
        ).join(''),
        ironHighlight,
      ) +
      drawCircle(60, -150, 17, 'none', `stroke="${ironColor}" stroke-width="7"`) +
      (cross ? fillPath('M-7 -398H7V-376H28V-364H7V-336H-7V-364H-28V-376H-7Z', goldColor) : '') +
      drawInkOutlinedShape(rectPath(-150, -12, 300, 16), paleStoneColor, 3.4),
  );

/** An oak door with iron bands and a ring in the mouth of a golden lion. */
export const doorKnocker = ({ boards = '#6E4432' }: { boards?: string } = {}): FigureDrawing =>
  createSmallFigure(
    620,
    560,
    () =>
      drawInkOutlinedShape(rectPath(-300, -556, 600, 556), boards, 6) +
      fillPath(createArray(5, (i) => rectPath(-182 + i * 120, -556, 7, 556)).join(''), inkColor) +
      fillPath(
        createArray(26, (i) =>
          taperedStroke(-284 + (i % 9) * 66, -530 + Math.floor(i / 9) * 180, 1.55, 130, 6),
        ).join(''),
        lightStrokeColor(boards, 0.3),
      ) +
      fillPath(rectPath(-300, -500, 600, 44) + rectPath(-300, -110, 600, 44), ironColor) +
      createArray(14, (i) =>
        drawCircle(
          -270 + (i % 7) * 90,
          i < 7 ? -478 : -88,
          15,
          ironHighlight,
          `stroke="${inkColor}" stroke-width="4"`,
        ),
      ).join('') +
      drawCircle(0, -200, 66, 'none', `stroke="${inkColor}" stroke-width="32"`) +
      drawCircle(0, -200, 66, 'none', `stroke="${goldColor}" stroke-width="21"`) +
      drawCircle(0, -296, 74, goldColor, `stroke="${inkColor}" stroke-width="5"`) +
      fillPath(
        createArray(14, (i) => taperedStroke(0, -296, (i / 14) * 6.283, 70, 12)).join(''),
        darkStrokeColor(goldColor, 0.5),
      ) +
      drawCircle(0, -292, 44, goldHighlight, `stroke="${inkColor}" stroke-width="4"`) +
      fillPath(rectPath(-24, -310, 13, 8) + rectPath(11, -310, 13, 8) + 'M-13 -288H13L0 -270Z', inkColor),
  );

/** A wall painting with columns, curtains, a vase and two birds. */
export const paintedWall = (): FigureDrawing =>
  createSmallFigure(620, 400, () => {
    // Drawn facing right, with the tail at x -86 and the beak at 58. A d of -1 mirrors it before
    // the shift, so x stays the place of the bird whichever way it looks. The feet reach 40 below
    // the origin, which puts them at y -80 on the wall.
    const bird = (x: number, d: 1 | -1) =>
      `<g transform="translate(${x} -120) scale(${d} 1)">${drawInkOutlinedShape('M-50 10Q-40 -30 6 -34Q20 -56 40 -46L58 -38L42 -32Q40 0 10 16L-70 40L-86 20Z', '#3C6A8E', 3.4) + fillPath(taperedStroke(-30, -8, 0.3, 50, 7) + taperedStroke(-24, 6, 0.3, 40, 6), '#E3B45A') + drawCircle(34, -42, 3.4, inkColor) + fillPath('M-6 16V40H0V16ZM10 14V40H16V14Z', '#C9694A')}</g>`;
    // Here x is the middle of the column. The shaft runs from -330 to -30, and the wider blocks
    // above and below begin exactly at those heights, so a change in the shaft's length must be
    // carried into both blocks.
    const post = (x: number) =>
      drawInkOutlinedShape(rectPath(x - 22, -330, 44, 300), '#C9838A', 3.4) +
      fillPath(createArray(5, (i) => taperedStroke(x - 16, -310 + i * 58, 0.7, 44, 7)).join(''), '#F1DDAE') +
      drawInkOutlinedShape(rectPath(x - 34, -356, 68, 26), '#D9A93A', 3.4) +
      drawInkOutlinedShape(rectPath(x - 34, -30, 68, 26), '#D9A93A', 3.4);
    // The gold trim follows the scalloped lower edge of the curtain with the same points in the
    // opposite direction, so the two paths have to be edited together. Columns come after the
    // curtain to stand in front of it. The birds come last because their tails reach x 258 on
    // either side and overlap the outer columns, whose shafts cover 228 to 272.
    return (
      drawInkOutlinedShape(rectPath(-304, -396, 608, 392), '#E9D8AE', 4) +
      fillPath('M-300 -392H300V-330Q200 -270 100 -330Q0 -270 -100 -330Q-200 -270 -300 -330Z', '#3F6A5E') +
      strokePath('M-300 -330Q-200 -270 -100 -330Q0 -270 100 -330Q200 -270 300 -330', goldColor, 8) +
      post(-250) +
      post(250) +
      post(-90) +
      post(90) +
      drawInkOutlinedShape(
        'M-34 -130H34Q50 -70 20 -40L26 -10H-26L-20 -40Q-50 -70 -34 -130Z',
        '#3C6A8E',
        3.4,
      ) +
      createArray(9, (i) => {
        // Nine stems fan out from -2.8 to -0.32 radians. The fifth, at -1.56, points almost
        // straight up, so the bunch looks balanced.
        const a = -2.8 + i * 0.31;
        // Blossoms lie on an ellipse 70 wide and 90 high, measured from its centre at y -150. The
        // fifth one ends up near 1 -240. The stems themselves start lower, at y -130, where the
        // mouth of the vase is.
        const [x, y] = [Math.cos(a) * 70, -150 + Math.sin(a) * 90];
        // The blossom follows its own stem so that the disc hides the stem's end. Taking the index
        // modulo 3 keeps it inside the list of three colors, which is why the non-null assertion
        // holds.
        return (
          strokePath(`M0 -130L${formatSvgNumber(x)} ${formatSvgNumber(y)}`, '#4F6B3C', 4) +
          drawCircle(
            x,
            y,
            14,
            ['#C43A26', '#F1DDAE', '#D8607A'][i % 3]!,
            `stroke="${inkColor}" stroke-width="2.6"`,
          )
        );
      }).join('') +
      bird(-172, 1) +
      bird(172, -1)
    );
  });

/** A saint in armour with spear and shield. */
const soldier = (robe: string, shield: string, bearded: boolean) =>
  strokePath('M66 0V-400', '#A9744C', 8) +
  drawInkOutlinedShape('M56 -400L66 -440L76 -400Z', ironHighlight, 3) +
  drawCircle(0, -338, 50, goldHighlight, `stroke="#8E2F26" stroke-width="5"`) +
  drawInkOutlinedShape(
    'M-56 -280Q-90 -150 -70 -20L-40 -26L-30 -200ZM56 -280Q80 -150 70 -20L44 -26L30 -200Z',
    robe,
    3.4,
  ) +
  drawInkOutlinedShape('M-40 -284H40L46 -190H-46Z', '#C9A24A', 3.4) +
  fillPath(
    createArray(12, (i) => `M${-38 + (i % 4) * 20} ${-272 + Math.floor(i / 4) * 24}q9 16 18 0Z`).join(''),
    '#7A5A20',
  ) +
  drawInkOutlinedShape('M-46 -190H46L52 -120H-52Z', '#8E2F26', 3.4) +
  fillPath(createArray(5, (i) => rectPath(-46 + i * 21, -188, 4, 66)).join(''), goldColor) +
  drawInkOutlinedShape('M-40 -120H-8L-12 0H-36ZM8 -120H40L36 0H12Z', '#3C5F86', 3.4) +
  drawCircle(0, -332, 30, '#D2A070', `stroke="${inkColor}" stroke-width="3"`) +
  fillPath('M-32 -334Q-32 -370 0 -370Q32 -370 32 -334Q18 -352 0 -352Q-18 -352 -32 -334Z', '#4A2C24') +
  (bearded
    ? fillPath('M-28 -326Q-24 -296 0 -290Q24 -296 28 -326Q14 -312 0 -314Q-14 -312 -28 -326Z', '#4A2C24')
    : '') +
  fillPath(rectPath(-15, -338, 8, 5) + rectPath(7, -338, 8, 5), inkColor) +
  `<ellipse cx="-60" cy="-170" rx="40" ry="58" fill="${shield}" stroke="${inkColor}" stroke-width="4"/>` +
  fillPath('M-65 -216H-55V-176H-28V-164H-55V-124H-65V-164H-92V-176H-65Z', goldColor);

/** Two warrior saints on the wall of a church. */
export const warriorSaints = (): FigureDrawing =>
  createSmallFigure(
    430,
    450,
    () =>
      `<g transform="translate(-104 0)">${soldier('#8E2F26', '#2C4268', true)}</g><g transform="translate(104 0)">${soldier('#3F5A42', '#8E2F26', false)}</g>`,
  );

/** Sunlight through a stained-glass window, and its colors on the floor. */
export const stainedGlassLight = (): FigureDrawing =>
  createSmallFigure(420, 130, () => {
    // One yellow appears twice in the list, so two different indexes can give panes of the same
    // color.
    const colors = ['#C8402E', '#E8B53C', '#3C7AA0', '#4F9A62', '#9A5A92', '#E8B53C'];
    return createArray(12, (i) => {
      // Turns the running index into a column from 0 to 3 and a row from 0 to 2. Pane 6, for
      // example, is column 2 in row 1.
      const [c, r] = [i % 4, Math.floor(i / 4)];
      // Left edge of column k at height y. The 0.7 shifts the edge right as y goes down the floor,
      // which makes the light fall at a slant. Column 0 starts at -184 for y -120 and at about
      // -159 for y -84. The far corner of the last pane reaches about 207, still inside the
      // half-width of 210.
      const x = (k: number, y: number) => -190 + k * 80 + y * 0.7 + 90;
      // Rows are 40 apart but only 36 high, leaving a strip of 4 between them like the bars of the
      // window. The last row ends at -4.
      const [y0, y1] = [-120 + r * 40, -84 + r * 40];
      // A slanted pane: both of its level edges are 70 long, and only their starting points
      // differ. Columns are 80 apart, so 10 remain free between panes. The color index moves on by
      // 1 per column and by 2 per row and wraps at 6, so the last pane has index 7 and takes color
      // 1. The partial opacity lets what lies beneath show through.
      return fillPath(
        `M${formatSvgNumber(x(c, y0))} ${y0}H${formatSvgNumber(x(c, y0) + 70)}L${formatSvgNumber(x(c, y1) + 70)} ${y1}H${formatSvgNumber(x(c, y1))}Z`,
        colors[(c + r * 2) % 6]!,
        'opacity=".62" stroke="none"',
      );
    }).join('');
  });

/** A faded wall painting of an angel with a trumpet or a scroll. */
export const paintedAngel = ({ robe = '#B9603C' }: { robe?: string } = {}): FigureDrawing =>
  createSmallFigure(
    520,
    480,
    (random) =>
      drawInkOutlinedShape(
        'M-90 -220Q-230 -330 -250 -120Q-230 -40 -180 10Q-150 -80 -80 -120ZM90 -220Q230 -330 250 -120Q230 -40 180 10Q150 -80 80 -120Z',
        '#E3C890',
        5,
      ) +
      fillPath(
        createArray(14, (i) =>
          taperedStroke(
            (i < 7 ? -1 : 1) * (100 + (i % 7) * 18),
            -210 + (i % 7) * 12,
            1.57 + (i < 7 ? 0.2 : -0.2),
            120,
            9,
          ),
        ).join(''),
        '#A97A44',
      ) +
      paintedSaintFace({ robe, beard: 'none', hair: '#7A4A30' }).draw(random),
  );

/** A window seen from the street, with shutters, a lattice and pots of geraniums. */
export const windowFromStreet = ({ shutters = '#3F5A36' }: { shutters?: string } = {}): FigureDrawing =>
  createSmallFigure(
    480,
    420,
    () =>
      drawInkOutlinedShape(rectPath(-104, -400, 208, 320), woodHighlight, 5) +
      fillPath(rectPath(-86, -382, 172, 284), '#2B3A4A') +
      fillPath(taperedStroke(-70, -360, 0.9, 150, 13) + taperedStroke(-20, -360, 0.9, 110, 9), '#6F8FA0') +
      fillPath(rectPath(-4, -382, 8, 284) + rectPath(-86, -250, 172, 7), woodHighlight) +
      [-1, 1]
        .map(
          (s) =>
            drawInkOutlinedShape(rectPath(s > 0 ? 108 : -218, -400, 110, 320), shutters) +
            fillPath(
              createArray(8, (i) => rectPath(s > 0 ? 120 : -206, -384 + i * 38, 86, 9)).join(''),
              lightStrokeColor(shutters, 0.3),
            ),
        )
        .join('') +
      drawInkOutlinedShape(rectPath(-130, -84, 260, 20), woodColor) +
      [-76, 0, 76]
        .map(
          (x, i) =>
            drawInkOutlinedShape(`M${x - 28} -84L${x - 20} -30H${x + 20}L${x + 28} -84Z`, '#B9603C', 3.6) +
            fillPath(createArray(9, (k) => taperedStroke(x, -84, -0.3 - k * 0.31, 54, 11)).join(''), k0(i)) +
            createArray(5, (k) =>
              drawCircle(
                x - 32 + k * 16,
                -130 - (k % 2) * 17,
                12,
                i === 1 ? '#F1DDAE' : '#C43A26',
                `stroke="${inkColor}" stroke-width="2.4"`,
              ),
            ).join(''),
        )
        .join(''),
  );
/**
 * Gives the middle of the three pots the lighter leaves and the outer two the darker ones. The
 * leafColor read here is the imported color; the option of the same name in lowDoor hides it only
 * inside that function. As a const, this helper cannot be used until the module has run to this
 * point. That works because windowFromStreet reads it only when called, so calling that function
 * earlier during loading could fail.
 */
const k0 = (i: number) => (i % 2 ? leafHighlight : leafColor);

/** Gulls at different heights over the water. */
export const flyingGulls = (): FigureDrawing =>
  createFigure(760, 420, () =>
    [
      [-280, -90, 1.1],
      [-120, -260, 0.8],
      [60, -130, 1.5],
      [230, -300, 0.7],
      [310, -150, 0.9],
      [-30, -370, 0.5],
    ]
      .map(
        ([x, y, s], i) =>
          `<g transform="translate(${x} ${y}) scale(${(i % 2 ? -1 : 1) * s!} ${s})">${drawInkOutlinedShape('M-110 -40Q-60 -66 -10 -14Q30 -74 120 -70Q70 -46 40 -6Q60 -4 76 -10Q60 10 30 14Q-10 20 -30 8Q-70 -30 -110 -40Z', white, 3.4) + fillPath('M120 -70Q96 -58 84 -46L70 -60ZM-110 -40Q-90 -36 -76 -30L-84 -48Z', inkColor) + fillPath('M76 -10L92 -6L76 -2Z', '#E39A54') + drawCircle(64, -6, 2.6, inkColor)}</g>`,
      )
      .join(''),
  );
