import {
  archPath,
  placeDrawing,
  drawCircle,
  circlePath,
  fillPath,
  taperedStroke,
  strokePath,
  rectPath,
  createArray,
} from '../kit';
import { badgeInkColor, badgeColorsByRarity, drawEmbossedPath, drawStud, type BadgeColors } from './metal';
import type { BadgeSymbol } from './symbols';

/** Gold metal around enamel in the colors of a region. */
const goldWithEnamel = (enamel: string, enamelDark: string, enamelLight: string): BadgeColors => ({
  metal: badgeColorsByRarity.legendary.metal,
  enamel,
  enamelDark,
  enamelLight,
});

const white = '#FBF3DA';

/** The lyre of Orpheus, who lived in the Rhodopes. */
const lyre: BadgeSymbol = (look) => {
  const arm = 'M-22 46Q-98 -16 -64 -82Q-54 -112 -80 -122L-70 -142Q-26 -128 -38 -80Q-62 -20 -4 32Z';
  return (
    [-24, -8, 8, 24]
      .map((x) => strokePath(`M${x} -84V40`, badgeInkColor, 9) + strokePath(`M${x} -84V40`, look.metal[3], 4))
      .join('') +
    drawEmbossedPath(arm, look, 6) +
    placeDrawing(0, 0, [-1, 1], drawEmbossedPath(arm, look, 6, look.metal[1])) +
    drawEmbossedPath('M-78 -98Q0 -84 78 -98V-78Q0 -64 -78 -78Z', look, 5, look.metal[3]) +
    drawEmbossedPath('M-48 26Q0 14 48 26L40 72Q0 86 -40 72Z', look, 6) +
    fillPath('M10 20Q34 21 48 26L40 72Q26 78 10 79Z', look.metal[1]) +
    drawStud(0, 48, '#C4301F', 11) +
    drawStud(-76, -132, look.metal[3], 9) +
    drawStud(76, -132, look.metal[3], 9)
  );
};

const stag: BadgeSymbol = (look) => {
  const antler =
    'M14 -52Q44 -64 52 -98Q40 -106 36 -128L48 -112Q60 -120 58 -146L70 -118Q88 -118 98 -138Q100 -104 76 -96Q86 -84 108 -92Q96 -66 68 -70Q50 -40 22 -38Z';
  return (
    drawEmbossedPath(antler, look, 5, look.metal[3]) +
    placeDrawing(0, 0, [-1, 1], drawEmbossedPath(antler, look, 5, look.metal[3])) +
    drawEmbossedPath(
      'M-24 -46L-70 -46Q-64 -16 -34 -14Q-34 30 -16 70L0 80L16 70Q34 30 34 -14Q64 -16 70 -46L24 -46Q0 -62 -24 -46Z',
      look,
    ) +
    fillPath('M6 -56Q18 -54 24 -46L70 -46Q64 -16 34 -14Q34 30 16 70L4 78Q20 10 6 -56Z', look.metal[1]) +
    fillPath(
      'M-24 -8Q-12 -14 -8 2Q-18 6 -24 -8ZM24 -8Q12 -14 8 2Q18 6 24 -8ZM-14 56Q0 48 14 56L0 74Z',
      badgeInkColor,
    ) +
    drawCircle(-15, -3, 2.6, white) +
    drawCircle(15, -3, 2.6, white) +
    fillPath(taperedStroke(-4, -40, 1.57, 60, 5), look.metal[3])
  );
};

const horn: BadgeSymbol = (look) =>
  drawEmbossedPath('M-46 80L-30 34Q-8 20 16 34L38 80Z', look, 5, '#6B4630') +
  drawEmbossedPath(
    'M-98 -132H6L4 -72Q6 -28 34 -21L50 -36Q66 -46 82 -31L114 -1Q118 18 100 24L66 26Q12 50 -38 10Q-86 -34 -98 -132Z',
    look,
  ) +
  fillPath('M-26 -132H6L4 -72Q6 -28 34 -21L26 30Q0 30 -22 12Q-30 -52 -26 -132Z', look.metal[1]) +
  drawEmbossedPath(
    'M54 -40Q36 -74 50 -112L58 -92L74 -102L68 -78L88 -76Q80 -56 66 -38Z',
    look,
    4,
    look.metal[3],
  ) +
  drawEmbossedPath('M-104 -142H12V-118H-102Z', look, 4, look.metal[3]) +
  fillPath(createArray(5, (i) => circlePath(-80 + i * 18, -98, 5)).join(''), '#9B2D20') +
  fillPath(circlePath(78, -12, 5) + circlePath(104, 6, 4), badgeInkColor) +
  fillPath(taperedStroke(-82, -84, 1.3, 80, 8, -6), white);

const wheat: BadgeSymbol = (look) => {
  const ear = (angle: number, height: number) => {
    const grain = (y: number, side: number) =>
      `M0 ${y}Q${side * 27} ${y - 8} ${side * 22} ${y - 36}Q${side * 2} ${y - 26} 0 ${y}Z`;
    return placeDrawing(
      0,
      78,
      1,
      strokePath(`M0 0V${-height}`, badgeInkColor, 12) +
        strokePath(`M0 0V${-height}`, look.metal[2], 6) +
        createArray(4, (i) =>
          drawEmbossedPath(
            grain(-height + i * 24, -1) + grain(-height + i * 24, 1),
            look,
            2,
            i % 2 ? look.metal[2] : look.metal[3],
          ),
        ).join('') +
        drawEmbossedPath(
          `M0 ${-height - 8}Q-14 ${-height - 30} 0 ${-height - 52}Q14 ${-height - 30} 0 ${-height - 8}Z`,
          look,
          2,
          look.metal[3],
        ),
      angle,
    );
  };
  return (
    ear(-34, 118) +
    ear(34, 118) +
    ear(-17, 138) +
    ear(17, 138) +
    ear(0, 148) +
    drawEmbossedPath('M-42 30Q0 44 42 30L40 52Q0 66 -40 52Z', look, 5, '#9B2D20')
  );
};

const steamer: BadgeSymbol = (look) =>
  drawEmbossedPath('M-10 -40V-118H22V-40Z', look, 5, badgeInkColor) +
  fillPath(rectPath(-10, -104, 32, 16), '#9B2D20') +
  placeDrawing(
    6,
    -124,
    1,
    [0, 1, 2]
      .map((i) =>
        drawCircle(-18 - i * 27, -8 - i * 7, 15 + i * 5, white, `stroke="${badgeInkColor}" stroke-width="5"`),
      )
      .join(''),
  ) +
  drawEmbossedPath('M-84 -44H64V-8H-84Z', look, 6, white) +
  fillPath(createArray(5, (i) => rectPath(-74 + i * 27, -34, 15, 15)).join(''), badgeInkColor) +
  drawEmbossedPath('M-122 -10H116L96 50H-98Z', look) +
  fillPath('M20 -10H116L96 50H20Z', look.metal[1]) +
  drawEmbossedPath(circlePath(-4, 16, 42), look, 5, '#9B2D20') +
  fillPath(createArray(8, (i) => taperedStroke(-4, 16, (i * Math.PI) / 4, 38, 5)).join(''), look.metal[3]) +
  drawCircle(-4, 16, 8, look.metal[3], `stroke="${badgeInkColor}" stroke-width="4"`) +
  fillPath(
    'M-140 50Q-112 34 -84 50T-28 50T28 50T84 50T140 50V84H-140Z',
    look.enamelLight,
    `stroke="${badgeInkColor}" stroke-width="5"`,
  ) +
  fillPath(createArray(6, (i) => taperedStroke(-120 + i * 44, 66, 0, 30, 3.4)).join(''), white);

const fire: BadgeSymbol = (look) =>
  drawEmbossedPath(
    'M-78 62Q-112 -8 -62 -58Q-62 -20 -42 -18Q-60 -100 16 -148Q4 -96 40 -70Q54 -84 50 -106Q112 -40 80 62Q40 84 0 80Q-40 84 -78 62Z',
    look,
    7,
    '#D9531E',
  ) +
  fillPath(
    'M-50 60Q-70 14 -34 -16Q-30 8 -14 6Q-20 -54 16 -84Q16 -44 40 -28Q70 10 50 60Q20 76 0 74Q-26 76 -50 60Z',
    '#F2A33A',
  ) +
  fillPath('M-24 62Q-36 34 -10 12Q-4 26 6 22Q8 -8 20 -22Q22 6 34 20Q40 46 24 62Q0 74 -24 62Z', '#FFF0B0') +
  createArray(6, (i) =>
    drawEmbossedPath(circlePath(-80 + i * 32, 74 - (i % 2) * 6, 14), look, 3, '#5A2018'),
  ).join('');

const bear: BadgeSymbol = (look) =>
  drawEmbossedPath(circlePath(-66, -92, 30), look, 6) +
  drawEmbossedPath(circlePath(66, -92, 30), look, 6) +
  drawCircle(-66, -90, 15, look.metal[0]) +
  drawCircle(66, -90, 15, look.metal[0]) +
  drawEmbossedPath(
    'M-94 -30Q-98 -112 0 -116Q98 -112 94 -30L108 -14L90 2L98 24L72 30Q48 78 0 80Q-48 78 -72 30L-98 24L-90 2L-108 -14Z',
    look,
  ) +
  fillPath('M40 -108Q96 -96 94 -30L108 -14L90 2L98 24L72 30Q48 78 10 79Q76 20 40 -108Z', look.metal[1]) +
  drawEmbossedPath('M-42 14Q-40 -18 0 -20Q40 -18 42 14Q38 60 0 62Q-38 60 -42 14Z', look, 4, look.metal[3]) +
  fillPath('M-22 -4Q0 -16 22 -4Q18 18 0 22Q-18 18 -22 -4Z', badgeInkColor) +
  fillPath(taperedStroke(0, 22, 1.57, 18, 4) + taperedStroke(-20, 40, 0.3, 42, 4, 6), badgeInkColor) +
  fillPath(circlePath(-38, -40, 9) + circlePath(38, -40, 9), badgeInkColor) +
  drawCircle(-41, -43, 3, white) +
  drawCircle(35, -43, 3, white) +
  fillPath(
    taperedStroke(-74, -60, 1.2, 34, 5) +
      taperedStroke(-52, -90, 0.9, 30, 5) +
      taperedStroke(-80, -20, 1.3, 30, 4),
    look.metal[3],
  );

const edelweiss: BadgeSymbol = (look) => {
  const petal = 'M0 0Q-26 -50 0 -106Q26 -50 0 0Z';
  const ringOf = (count: number, scale: number, turn: number, face: string) =>
    createArray(count, (i) =>
      placeDrawing(
        0,
        -22,
        scale,
        drawEmbossedPath(petal, look, 3, face) + fillPath(taperedStroke(3, -14, -1.57, 70, 3), '#C9BE9A'),
        turn + (i * 360) / count,
      ),
    ).join('');
  return (
    drawEmbossedPath('M-6 -10H6L10 78H-4Z', look, 5, '#4E7A4A') +
    drawEmbossedPath('M6 60Q40 20 76 34Q58 70 8 74ZM-2 66Q-40 30 -74 48Q-56 78 -2 78Z', look, 4, '#4E7A4A') +
    ringOf(7, 1, 12, '#F4EBCF') +
    ringOf(6, 0.66, -10, '#FFFBEC') +
    createArray(7, (i) =>
      drawStud(i ? Math.cos(i * 1.047) * 21 : 0, -22 + (i ? Math.sin(i * 1.047) * 21 : 0), look.metal[2], 8),
    ).join('')
  );
};

const drawOnionDome = (x: number, y: number, s: number, look: BadgeColors) =>
  placeDrawing(
    x,
    y,
    s,
    drawEmbossedPath('M-3 -64V-96H-14V-102H-3V-112H3V-102H14V-96H3V-64Z', look, 3, look.metal[3]) +
      drawEmbossedPath('M-34 0Q-44 -46 0 -68Q44 -46 34 0Z', look, 5, look.metal[3]) +
      fillPath('M6 -64Q44 -46 34 0H12Q24 -34 6 -64Z', look.metal[1]) +
      fillPath(taperedStroke(-24, -10, -1.3, 38, 4, 4) + taperedStroke(-8, -6, -1.5, 50, 3), look.metal[1]),
  );

const cathedral: BadgeSymbol = (look) =>
  drawOnionDome(-70, -4, 0.62, look) +
  drawOnionDome(70, -4, 0.62, look) +
  drawEmbossedPath('M-94 -6H-46V78H-94ZM94 -6H46V78H94Z', look, 6, white) +
  drawOnionDome(0, -42, 0.98, look) +
  drawEmbossedPath('M-34 -44H34V10H-34Z', look, 6, white) +
  drawEmbossedPath('M-60 8H60V78H-60Z', look, 6, white) +
  fillPath('M22 -44H34V8H60V78H34V12H22ZM78 -6H94V78H78Z', '#D8C49A') +
  fillPath(
    archPath(-20, 0, 11, 30) +
      archPath(0, 0, 11, 30) +
      archPath(20, 0, 11, 30) +
      archPath(-70, 46, 17, 38) +
      archPath(70, 46, 17, 38) +
      archPath(0, 78, 34, 52),
    badgeInkColor,
  ) +
  fillPath(archPath(0, 78, 20, 40), '#9B2D20') +
  strokePath('M-60 12H60', look.metal[1], 6);

const grapes: BadgeSymbol = (look) =>
  drawEmbossedPath('M-6 -86Q-10 -120 -34 -138L-22 -146Q8 -124 8 -86Z', look, 4, '#6B4630') +
  drawEmbossedPath(
    'M4 -94Q20 -140 58 -126Q66 -146 92 -138Q86 -118 106 -104Q92 -86 70 -90Q66 -68 40 -74Q14 -72 4 -94Z',
    look,
    5,
    '#4E9163',
  ) +
  fillPath(taperedStroke(16, -96, -0.3, 72, 3.4) + taperedStroke(46, -104, 0.5, 30, 3), '#1E4A31') +
  [5, 4, 3, 2, 1]
    .flatMap((count, row) =>
      createArray(count, (i) => {
        const x = (i - (count - 1) / 2) * 36;
        const y = -58 + row * 31;
        return (
          drawEmbossedPath(circlePath(x, y, 19), look, 3, '#8E3A6A') +
          fillPath(circlePath(x + 5, y + 5, 10), '#6B2450') +
          drawCircle(x - 6, y - 7, 5, '#F0C8DC')
        );
      }),
    )
    .join('');

const anchor: BadgeSymbol = (look) =>
  strokePath('M-64 -60Q-112 -20 -60 20Q0 40 30 10Q70 -30 40 -70', badgeInkColor, 19) +
  strokePath('M-64 -60Q-112 -20 -60 20Q0 40 30 10Q70 -30 40 -70', '#E3C890', 9, 'stroke-dasharray="14 4"') +
  drawEmbossedPath(
    'M-9 -86H9V-66H48V-46H9V44Q52 38 62 4L44 8L74 -28L98 14L82 10Q70 74 0 80Q-70 74 -82 10L-98 14L-74 -28L-44 8L-62 4Q-52 38 -9 44V-46H-48V-66H-9Z',
    look,
  ) +
  fillPath('M2 -86H9V-66H48V-46H9V44Q52 38 62 4L82 10Q70 74 2 80Z', look.metal[1]) +
  drawCircle(0, -108, 25, 'none', `stroke="${badgeInkColor}" stroke-width="25"`) +
  drawCircle(0, -108, 25, 'none', `stroke="${look.metal[2]}" stroke-width="13"`) +
  fillPath(taperedStroke(-4, -60, 1.57, 96, 4), white);

const cannon: BadgeSymbol = (look) =>
  drawEmbossedPath(
    'M-116 -54L74 -100Q98 -96 100 -70Q100 -48 84 -42L-100 2Q-124 -2 -126 -26Q-126 -44 -116 -54Z',
    look,
    7,
    '#8A5634',
  ) +
  fillPath('M-112 -20L96 -70Q100 -48 84 -42L-100 2Q-112 0 -112 -20Z', '#5B3520') +
  [-84, -34, 16, 62]
    .map((x) => placeDrawing(x, -26 - (x + 84) * 0.24, 1, drawEmbossedPath('M-8 -24H8V24H-8Z', look, 3), -13))
    .join('') +
  fillPath('M74 -100Q100 -96 100 -70Q100 -48 84 -42Q72 -70 74 -100Z', badgeInkColor) +
  drawEmbossedPath('M-60 20L-118 78H-88L-30 30Z', look, 5, '#6B4630') +
  drawEmbossedPath(circlePath(10, 30, 50), look, 7, '#6B4630') +
  drawCircle(10, 30, 33, look.enamelDark, `stroke="${badgeInkColor}" stroke-width="5"`) +
  fillPath(createArray(8, (i) => taperedStroke(10, 30, (i * Math.PI) / 4, 36, 7)).join(''), '#8A5634') +
  drawStud(10, 30, look.metal[2], 11) +
  drawCircle(10, 30, 46, 'none', `stroke="${look.metal[2]}" stroke-width="6"`) +
  fillPath(circlePath(86, 66, 13) + circlePath(114, 68, 11), badgeInkColor);

/** The colors and the symbol of each region's badge. */
export const regionBadges: Record<string, readonly [look: BadgeColors, symbol: BadgeSymbol]> = {
  rodopi: [goldWithEnamel('#2F5A3A', '#1D3D27', '#4E8058'), lyre],
  'stara-planina': [goldWithEnamel('#27408F', '#172860', '#4C69BE'), stag],
  trakia: [goldWithEnamel('#A8481C', '#742C0E', '#D27038'), horn],
  dobrudzha: [goldWithEnamel('#3B86A8', '#205C78', '#68AFCB'), wheat],
  dunav: [goldWithEnamel('#1F5F6B', '#123E48', '#3F8B96'), steamer],
  strandzha: [goldWithEnamel('#2A2433', '#18131F', '#4B4159'), fire],
  rila: [goldWithEnamel('#4C7F8C', '#2C5762', '#7CABB4'), bear],
  pirin: [goldWithEnamel('#5B3A86', '#3A215C', '#825FB0'), edelweiss],
  sofia: [goldWithEnamel('#9B2340', '#681329', '#C54A66'), cathedral],
  makedonia: [goldWithEnamel('#7D8A3A', '#545F22', '#A5B15C'), grapes],
  chernomorie: [goldWithEnamel('#16406E', '#0C2747', '#356BA3'), anchor],
  'sredna-gora': [goldWithEnamel('#B3261C', '#76140F', '#DC5A3C'), cannon],
};
