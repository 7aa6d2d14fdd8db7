import {
  archPath,
  drawCircle,
  clipDrawing,
  getDistinctStitchMotif,
  drawStitches,
  fillPath,
  taperedStroke,
  strokePath,
  rayStrokes,
  rectPath,
  createRandom,
  createArray,
} from '../../kit';
import {
  blue,
  brickColor,
  cream,
  goldColor,
  goldHighlight,
  inkColor,
  leafColor,
  leafHighlight,
  red,
  shadeColor,
  white,
  woodColor,
  woodHighlight,
} from '../colors';
import { createFigure, type FigureDrawing } from '../figure';
import { drawInkOutlinedShape } from '../parts';

const skin = '#D9A070';
const mantle = '#7A2A35';

const halo = (x: number, y: number, r: number) =>
  drawCircle(x, y, r, goldHighlight, `stroke="${inkColor}" stroke-width="${r > 30 ? 4 : 3}"`);

/** A bearded saint from the waist up, with a halo around (0, -134). */
const saint = (robe: string) =>
  fillPath('M-64 -16Q-60 -78 -22 -88H22Q60 -78 64 -16Z', robe) +
  fillPath('M-14 -88H14L20 -16H-20Z', white) +
  fillPath(taperedStroke(-44, -70, 1.7, 50, 4) + taperedStroke(44, -70, 1.4, 50, 4), '#E9A878') +
  halo(0, -134, 46) +
  drawInkOutlinedShape(
    'M-22 -146Q-22 -176 0 -176Q22 -176 22 -146L20 -118Q14 -92 0 -88Q-14 -92 -20 -118Z',
    skin,
    3,
  ) +
  fillPath(
    'M-24 -144Q-24 -182 0 -180Q24 -182 24 -144Q14 -162 0 -162Q-14 -162 -24 -144ZM-20 -120Q-16 -84 0 -80Q16 -84 20 -120Q8 -106 0 -108Q-8 -106 -20 -120Z',
    inkColor,
  ) +
  fillPath(
    taperedStroke(-14, -136, 0, 10, 2.4) +
      taperedStroke(5, -136, 0, 10, 2.4) +
      taperedStroke(0, -134, 1.57, 16, 1.8),
    inkColor,
  );

/** The Mother of God with her head bent to the child on her arm. */
const motherWithChild =
  halo(-14, -152, 57) +
  drawInkOutlinedShape(
    'M-16 -196Q-52 -194 -52 -152Q-52 -122 -64 -98Q-72 -60 -70 -16H66Q66 -66 46 -94Q24 -112 22 -150Q20 -194 -16 -196Z',
    mantle,
    3,
  ) +
  fillPath('M-34 -104Q-14 -84 10 -104L16 -60L-8 -16H-46Z', blue) +
  drawInkOutlinedShape(
    'M-36 -154Q-36 -180 -14 -181Q9 -180 9 -152Q8 -124 -10 -114Q-33 -124 -36 -154Z',
    skin,
    2.6,
  ) +
  fillPath('M-38 -150Q-38 -184 -14 -184Q10 -184 11 -152Q2 -172 -14 -172Q-32 -170 -38 -150Z', blue) +
  fillPath(
    taperedStroke(-28, -148, 0.12, 11, 2.4) +
      taperedStroke(-8, -147, 0.12, 11, 2.4) +
      taperedStroke(-11, -146, 1.5, 16, 2),
    inkColor,
  ) +
  fillPath(taperedStroke(-16, -124, 0.05, 10, 2.4), '#A03A30') +
  strokePath('M-17 -197Q-52 -192 -50 -150Q-50 -122 -30 -102M20 -150Q24 -116 44 -96', goldHighlight, 3) +
  fillPath('M-18 -192l3 -7l3 7l7 2l-7 3l-3 7l-3 -7l-7 -3Z', goldHighlight) +
  halo(38, -112, 25) +
  drawInkOutlinedShape('M16 -84Q36 -100 58 -84L66 -34Q40 -18 12 -34Z', '#DDAA52', 3) +
  fillPath(taperedStroke(26, -80, 1.7, 40, 3) + taperedStroke(44, -82, 1.4, 40, 3), brickColor) +
  drawCircle(37, -109, 15, skin, `stroke="${inkColor}" stroke-width="2.6"`) +
  fillPath('M21 -110Q21 -128 37 -128Q53 -128 53 -110Q46 -118 37 -118Q28 -118 21 -110Z', '#6E4B2C') +
  fillPath(taperedStroke(28, -109, 0, 6, 2) + taperedStroke(39, -109, 0, 6, 2), inkColor) +
  drawInkOutlinedShape('M-46 -46Q-8 -56 20 -44L22 -34Q-10 -34 -44 -30Z', mantle, 3) +
  drawInkOutlinedShape('M18 -46L40 -44L42 -37L20 -34Z', skin, 2.4);

/** Saint George on his white horse, with the dragon under its hooves. */
const dragonSlayer =
  fillPath('M-100 -16V-44Q-40 -66 20 -52Q70 -44 100 -56V-16Z', leafColor) +
  drawInkOutlinedShape(
    'M-90 -22Q-98 -54 -66 -48Q-44 -42 -26 -52Q0 -64 24 -50Q38 -42 46 -54L72 -64L68 -52L82 -46L58 -36Q40 -18 14 -26Q-10 -32 -26 -24Q-54 -12 -90 -22Z',
    '#3F7A62',
    3,
  ) +
  drawInkOutlinedShape('M-34 -48L-40 -76L-22 -64L-10 -78L-6 -54Z', '#3F7A62', 3) +
  drawCircle(64, -55, 2.8, goldHighlight) +
  fillPath('M78 -45L94 -42L84 -38L92 -32L76 -38Z', red) +
  fillPath(
    createArray(7, (i) => taperedStroke(-74 + i * 17, -42 + (i % 2) * 5, 0.9, 12, 2.6)).join(''),
    leafHighlight,
  ) +
  drawInkOutlinedShape(
    'M-62 -24L-68 -12L-58 -14L-54 -10L-50 -24ZM18 -28L14 -14L24 -17L29 -12L32 -28Z',
    '#3F7A62',
    2.4,
  ) +
  `<g transform="translate(-2 -62) rotate(-10) scale(.74)">` +
  drawInkOutlinedShape('M-16 -176Q-64 -190 -108 -158Q-92 -148 -106 -122Q-60 -136 -20 -126Z', red, 4) +
  drawInkOutlinedShape(
    'M-78 0L-72 -46L-86 -70Q-92 -112 -58 -116H16Q34 -122 44 -150Q50 -172 66 -176L72 -186L78 -174Q92 -158 104 -140L94 -128L72 -138Q66 -106 56 -88L66 -66L92 -48L84 -38L54 -54L32 -58Q0 -54 -34 -62L-50 -40L-60 0ZM-82 -108Q-110 -100 -104 -50L-94 -56Q-94 -88 -76 -96Z',
    white,
    4,
  ) +
  fillPath('M66 -176Q36 -166 28 -120L38 -118Q46 -150 66 -166Z', '#B99A74') +
  drawCircle(80, -160, 3, inkColor) +
  halo(-4, -198, 27) +
  drawInkOutlinedShape('M-26 -118L-24 -168Q-6 -184 14 -170L18 -118Z', '#3C5F86', 4) +
  fillPath(rectPath(-24, -134, 40, 7), goldHighlight) +
  drawInkOutlinedShape('M-14 -122L10 -120L22 -84L20 -58L36 -52H10L4 -82L-14 -104Z', brickColor, 4) +
  drawCircle(-3, -196, 15, skin, `stroke="${inkColor}" stroke-width="3"`) +
  fillPath('M-20 -194Q-20 -216 -2 -216Q14 -216 14 -198Q4 -206 -6 -204Q-12 -198 -14 -184Z', '#6E4B2C') +
  fillPath(
    taperedStroke(-4, -197, 0.1, 7, 2.2) +
      taperedStroke(5, -197, 0, 6, 2.2) +
      taperedStroke(-1, -187, 0.1, 8, 2),
    inkColor,
  ) +
  strokePath('M6 -226L74 26', inkColor, 8) +
  strokePath('M6 -226L74 26', goldHighlight, 4) +
  drawInkOutlinedShape('M6 -166L34 -146L28 -134L2 -146Z', '#3C5F86', 4) +
  drawCircle(32, -139, 6, skin) +
  '</g>';

/** The Nativity in a cave: mother, manger, ox, donkey and star. */
const nativity =
  fillPath(rectPath(-100, -226, 200, 210), '#2C4F7A') +
  fillPath(
    createArray(
      16,
      (i) => `M${-90 + ((i * 53) % 180)} ${-216 + ((i * 31) % 60)}l2 5l5 2l-5 2l-2 5l-2 -5l-5 -2l5 -2Z`,
    ).join(''),
    goldHighlight,
  ) +
  drawInkOutlinedShape(
    'M-100 -16V-100L-74 -128L-52 -120L-26 -160L0 -172L30 -158L52 -124L78 -132L100 -96V-16Z',
    '#C98F52',
    3,
  ) +
  fillPath(
    taperedStroke(-80, -112, 1.9, 50, 5) +
      taperedStroke(-50, -112, 2.1, 40, 4) +
      taperedStroke(66, -118, 1.2, 56, 5) +
      taperedStroke(84, -108, 1.4, 60, 4),
    cream,
  ) +
  fillPath('M-74 -24Q-80 -112 -6 -134Q74 -116 74 -24Z', inkColor) +
  fillPath(
    'M-5 -224L0 -206L5 -224L22 -212L8 -200L32 -196L8 -192L22 -180L4 -188L14 -76L-2 -188L-20 -180L-8 -192L-32 -196L-8 -200L-22 -212Z',
    '#FBE7A0',
  ) +
  drawInkOutlinedShape(
    'M24 -96Q14 -104 18 -112L28 -106H44L54 -114Q56 -104 48 -96L44 -72H30Z',
    '#8A5634',
    2.6,
  ) +
  drawInkOutlinedShape('M52 -90L50 -112L58 -98H64L72 -112L70 -90L66 -68H56Z', '#A9A090', 2.6) +
  halo(-30, -94, 22) +
  drawInkOutlinedShape(
    'M-66 -22Q-64 -62 -50 -86Q-44 -112 -28 -112Q-10 -110 -10 -88Q-8 -60 10 -44L22 -22Z',
    mantle,
    3,
  ) +
  drawCircle(-26, -92, 11, skin, `stroke="${inkColor}" stroke-width="2.4"`) +
  fillPath(taperedStroke(-32, -92, 0.2, 5, 2) + taperedStroke(-24, -91, 0.2, 5, 2), inkColor) +
  halo(22, -62, 15) +
  drawInkOutlinedShape('M18 -50Q14 -68 26 -70Q36 -68 44 -58L66 -48Q60 -38 40 -40Z', white, 2.6) +
  drawCircle(24, -62, 7, skin) +
  fillPath(taperedStroke(36, -58, 1.9, 16, 2.4) + taperedStroke(46, -54, 1.9, 13, 2.4), brickColor) +
  drawInkOutlinedShape('M8 -46H74L66 -18H16Z', woodHighlight, 3) +
  fillPath(taperedStroke(14, -36, 0, 54, 3) + taperedStroke(18, -27, 0, 46, 3), woodColor);

/** The Transfiguration: Christ in white on a mountain, in a pointed glow. */
const transfiguration =
  fillPath(rectPath(-84, -256, 168, 240), '#2C4F7A') +
  fillPath('M-84 -16V-46L-56 -62L-30 -48L0 -66L30 -48L58 -64L84 -44V-16Z', '#C98F52') +
  clipDrawing(
    rectPath(-84, -256, 168, 240),
    fillPath(rayStrokes(0, -150, 60, 130, 26, 5, createRandom(3)), '#8FB4C4'),
  ) +
  drawInkOutlinedShape(
    'M0 -252Q52 -196 54 -132Q54 -86 36 -58L62 -24L22 -36L0 -22L-22 -36L-62 -24L-36 -58Q-54 -86 -54 -132Q-52 -196 0 -252Z',
    '#C9694A',
    4,
  ) +
  fillPath(
    'M0 -234Q42 -186 43 -132Q43 -90 26 -60L40 -38L14 -46L0 -36L-14 -46L-40 -38L-26 -60Q-43 -90 -43 -132Q-42 -186 0 -234Z',
    goldHighlight,
  ) +
  fillPath('M0 -216Q31 -176 32 -132Q32 -92 16 -56H-16Q-32 -92 -32 -132Q-31 -176 0 -216Z', '#9CC4D0') +
  halo(0, -168, 21) +
  drawInkOutlinedShape('M-10 -150H10Q26 -142 24 -108L20 -46H-20L-24 -108Q-26 -142 -10 -150Z', white, 3) +
  fillPath(
    taperedStroke(-10, -136, 1.7, 80, 3.4) +
      taperedStroke(6, -132, 1.5, 76, 3.4) +
      taperedStroke(14, -124, 2.2, 34, 3),
    '#A9B9BC',
  ) +
  drawInkOutlinedShape(
    'M-10 -174Q-10 -186 0 -186Q10 -186 10 -174L8 -158Q4 -148 0 -147Q-4 -148 -8 -158Z',
    skin,
    2.2,
  ) +
  fillPath(
    'M-12 -166Q-14 -190 0 -190Q14 -190 12 -166Q9 -180 0 -180Q-9 -180 -12 -166ZM-8 -160Q0 -152 8 -160Q6 -142 0 -142Q-6 -142 -8 -160Z',
    '#5A3628',
  ) +
  fillPath(
    taperedStroke(-7, -172, 0.1, 5, 1.8) +
      taperedStroke(2, -172, 0, 5, 1.8) +
      taperedStroke(0, -171, 1.57, 8, 1.4),
    inkColor,
  ) +
  drawInkOutlinedShape('M14 -128L30 -146L36 -142L24 -116Z', white, 2.6) +
  drawCircle(34, -148, 4.5, skin);

/** An icon of a saint on a golden board. */
export const saintIcon = ({ robe = red }: { robe?: string } = {}): FigureDrawing =>
  onGold(190, 240, () => saint(robe), 0, -134);

const onGold = (width: number, height: number, painting: () => string, x: number, y: number): FigureDrawing =>
  createFigure(
    width,
    height,
    () =>
      drawInkOutlinedShape(rectPath(7 - width / 2, 4 - height, width - 14, height - 4), woodColor, 5) +
      fillPath(rectPath(23 - width / 2, 20 - height, width - 46, height - 36), goldColor) +
      fillPath(
        createArray(22, (i) => taperedStroke(x, y, (i / 22) * 2 * Math.PI, 70, 2)).join(''),
        goldHighlight,
      ) +
      painting(),
  );

export const motherOfGodIcon = (): FigureDrawing => onGold(190, 240, () => motherWithChild, -10, -150);
export const saintGeorgeIcon = (): FigureDrawing => onGold(246, 290, () => dragonSlayer, 0, -200);

/** A wall painting inside a red border. */
const fresco = (width: number, height: number, painting: string): FigureDrawing =>
  createFigure(
    width + 24,
    height + 24,
    () =>
      drawInkOutlinedShape(rectPath(-width / 2 - 12, -height - 24, width + 24, height + 24), brickColor, 4) +
      `<g transform="translate(0 4)">${painting}</g>` +
      strokePath(`M${-width / 2} -12V${-height - 12}H${width / 2}V-12Z`, cream, 4),
  );
export const nativityFresco = (): FigureDrawing => fresco(200, 210, nativity);
export const transfigurationFresco = (): FigureDrawing => fresco(168, 240, transfiguration);

/** The dome of a church seen from below: Christ in the middle, windows around him. */
export const churchDomeFromBelow = (): FigureDrawing =>
  createFigure(260, 260, () => {
    const round = (count: number, drawing: string, turn = 0) =>
      createArray(count, (i) => `<g transform="rotate(${(i * 360) / count + turn})">${drawing}</g>`).join('');
    return `<g transform="translate(0 -130)">${
      drawCircle(0, 0, 127, inkColor) +
      drawCircle(0, 0, 121, '#2C4F7A') +
      round(12, fillPath('M-9 -84V-106A9 9 0 0 1 9 -106V-84Z', '#FBE7A0')) +
      round(12, halo(0, -104, 8) + fillPath('M-9 -80Q-8 -96 0 -97Q8 -96 9 -80Z', red), 15) +
      drawCircle(0, 0, 76, goldColor, `stroke="${inkColor}" stroke-width="4"`) +
      fillPath(rayStrokes(0, 0, 40, 74, 30, 3, createRandom(2)), goldHighlight)
    }<g transform="translate(0 78) scale(.74)">${saint(shadeColor(red, 0.3))}${
      drawInkOutlinedShape('M14 -64H54V-22H14Z', goldHighlight, 3) +
      fillPath('M31 -60H37V-48H49V-42H37V-26H31V-42H19V-48H31Z', red)
    }</g></g>`;
  });

/** A low bench with cushions along the wall of an old room, with a round table in front of it. */
export const benchWithTable = (): FigureDrawing =>
  createFigure(
    400,
    190,
    () =>
      drawInkOutlinedShape(rectPath(-196, -74, 392, 66), woodColor) +
      fillPath(createArray(9, (i) => rectPath(-192 + i * 43.6, -70, 3, 58)).join(''), woodHighlight) +
      drawInkOutlinedShape('M-200 -96H200V-60H-200Z', '#8E2F26') +
      createArray(8, (i) =>
        drawStitches(
          getDistinctStitchMotif(7, 3, 3),
          4.6,
          [cream, '#D9A93A', '#3F7A62'],
          -175 + i * 50,
          -78,
          'square',
        ),
      ).join('') +
      createArray(5, (i) => {
        const x = -158 + i * 79;
        const cloth = ['#DDAA52', '#3C5F86', '#C9694A', '#4F6B3C', '#DDAA52'][i]!;
        return (
          drawInkOutlinedShape(
            `M${x - 36} -96Q${x - 40} -134 ${x - 34} -164Q${x} -172 ${x + 34} -164Q${x + 40} -134 ${x + 36} -96Z`,
            cloth,
          ) +
          drawStitches(
            getDistinctStitchMotif(5 + i, 4, 3),
            5,
            [white, inkColor, '#8E2F26'],
            x,
            -131,
            'square',
          )
        );
      }).join('') +
      fillPath(rectPath(-40, -28, 10, 36) + rectPath(30, -28, 10, 36), inkColor) +
      `<ellipse cx="0" cy="-34" rx="92" ry="17" fill="${woodHighlight}" stroke="${inkColor}" stroke-width="4"/>` +
      drawInkOutlinedShape('M-30 -36Q-34 -62 -16 -66H4Q20 -62 16 -36Q-8 -28 -30 -36Z', '#B5713A', 3) +
      drawInkOutlinedShape('M34 -40H58L54 -28H38Z', white, 2.6) +
      fillPath(taperedStroke(-22, -56, 1.5, 18, 3), leafHighlight),
  );

/** The guest room of a merchant: a bench with cushions along three windows, and coffee on a tray. */
export const benchByWindows = (): FigureDrawing =>
  createFigure(
    460,
    300,
    () =>
      [-150, 0, 150]
        .map(
          (x) =>
            drawInkOutlinedShape(archPath(x, -106, 118, 176), woodColor, 4) +
            fillPath(archPath(x, -112, 98, 158), '#A9CBC4') +
            fillPath(`M${x - 49} -112V-150Q${x} -190 ${x + 49} -146V-112Z`, '#6F8A5F') +
            fillPath(rectPath(x - 3, -270, 6, 160) + rectPath(x - 49, -196, 98, 5), woodColor) +
            fillPath(
              `M${x - 49} -112V-250Q${x - 14} -230 ${x - 36} -112ZM${x + 49} -112V-250Q${x + 14} -230 ${x + 36} -112Z`,
              '#F1DDAE',
            ),
        )
        .join('') +
      drawInkOutlinedShape(rectPath(-226, -76, 452, 76), brickColor, 4.4) +
      fillPath(createArray(15, (i) => `M${-212 + i * 30} -8l15 -26l15 26Z`).join(''), goldColor) +
      drawInkOutlinedShape(rectPath(-230, -88, 460, 24), red, 4) +
      [-184, -112, 112, 184]
        .map(
          (x, i) =>
            drawInkOutlinedShape(
              `M${x - 34} -88Q${x - 40} -148 ${x - 28} -152H${x + 28}Q${x + 40} -148 ${x + 34} -88Z`,
              [blue, goldColor][i % 2]!,
              3.6,
            ) + fillPath(`M${x} -142L${x + 17} -120L${x} -98L${x - 17} -120Z`, cream),
        )
        .join('') +
      `<ellipse cx="0" cy="-92" rx="62" ry="15" fill="${goldColor}" stroke="${inkColor}" stroke-width="3.6"/>` +
      drawInkOutlinedShape('M-36 -98L-32 -120H-12L-8 -98ZM12 -98L16 -116H34L38 -98Z', white, 3),
  );
