import {
  placeDrawing,
  drawCircle,
  circlePath,
  fillPath,
  taperedStroke,
  strokePath,
  paletteColors,
  polygonPath,
  createArray,
  type Random,
} from '../kit';
import { drawWideningCross } from '../people/headgear';
import { withMirrorImage, drawOutlinedShape, drawStrands } from '../people/strands';
import { drawLionEmblem } from '../people/weapons';

/** One object, drawn about the origin inside a circle of radius 235. */
export type ArtifactDrawing = (random: Random) => string;

const {
  ink,
  gold,
  goldDark,
  goldLight,
  madder,
  madderDark,
  madderLight,
  parchmentLight,
  forest,
  indigoLight,
} = paletteColors;
const wood = '#6B4630';
const steel = '#BFC6C8';
const steelDark = '#6F797E';
const shine = '#FFF6D4';

export const drawJewel = (x: number, y: number, r: number, color: string) =>
  drawCircle(x, y, r, color, `stroke="${ink}" stroke-width="5"`) +
  drawCircle(x - r * 0.3, y - r * 0.3, r * 0.28, '#FFFFFF');

const antlers = drawOutlinedShape(
  'M62 -48Q40 -88 56 -130L66 -108L86 -120L78 -92L100 -90Q92 -66 76 -46ZM44 -34Q14 -52 10 -88L28 -70L40 -84L44 -60Q54 -48 58 -42Z',
  goldLight,
  ink,
  5,
);

const curls =
  drawOutlinedShape(
    'M54 -42Q30 -94 74 -110Q124 -112 128 -68Q122 -36 92 -40Q82 -60 100 -70Q92 -88 78 -80Q66 -68 80 -36Z',
    goldLight,
    ink,
    5,
  ) +
  fillPath(
    taperedStroke(56, -70, -1, 26, 4) +
      taperedStroke(76, -100, 0, 26, 4) +
      taperedStroke(112, -92, 1.1, 28, 4),
    goldDark,
  );

/** A golden drinking horn that ends in an animal. */
export const goldenRhyton =
  (horns: 'stag' | 'ram' = 'stag'): ArtifactDrawing =>
  (random) =>
    placeDrawing(
      -6,
      10,
      1.32,
      drawOutlinedShape(
        'M-112 -156H8L6 -86Q8 -34 40 -26L58 -44Q76 -56 96 -38L132 -2Q138 20 116 28L76 30Q14 58 -44 12Q-98 -40 -112 -156Z',
        gold,
        ink,
      ) +
        fillPath('M-30 -156H8L6 -86Q8 -34 40 -26L30 34Q0 34 -26 14Q-34 -60 -30 -156Z', goldDark) +
        (horns === 'stag' ? antlers : curls) +
        drawOutlinedShape('M-120 -168H16V-142H-118Z', goldLight, ink, 5) +
        fillPath(drawStrands(random, [-96, -130, -40, -130], [-56, -10, -30, -10], 5, 5, -8), shine) +
        fillPath(createArray(6, (i) => circlePath(-92 + i * 19, -114, 5.5)).join(''), madderDark) +
        fillPath('M-108 -98H2L1 -84H-106Z', goldDark) +
        fillPath(circlePath(90, -14, 6) + circlePath(122, 8, 5) + taperedStroke(96, 16, -0.3, 26, 3), ink) +
        drawOutlinedShape('M-28 140L-16 52Q14 30 44 44L78 140Z', wood, ink, 5),
    );

/** The golden mask of a Thracian king. */
export const goldenMask: ArtifactDrawing = (random) =>
  drawOutlinedShape(
    'M-140 -150Q0 -250 140 -150Q172 -40 116 90Q66 190 0 194Q-66 190 -116 90Q-172 -40 -140 -150Z',
    gold,
    ink,
    8,
  ) +
  fillPath(
    'M40 -196Q100 -186 140 -150Q172 -40 116 90Q76 176 20 192Q92 80 60 -20Q56 -120 40 -196Z',
    goldDark,
  ) +
  fillPath(
    createArray(15, (i) =>
      taperedStroke(-122 + i * 17.4, -150 - Math.sin(((i + 0.5) / 15) * Math.PI) * 44, 1.57, 34, 5),
    ).join(''),
    goldDark,
  ) +
  fillPath('M-104 -66Q-66 -94 -22 -66Q-62 -42 -104 -66ZM104 -66Q66 -94 22 -66Q62 -42 104 -66Z', ink) +
  fillPath(
    taperedStroke(-112, -100, -0.24, 92, 9, -8) + taperedStroke(112, -100, Math.PI + 0.24, 92, 9, 8),
    ink,
  ) +
  drawOutlinedShape('M-13 -78H13L28 14Q0 34 -28 14Z', goldLight, ink, 5) +
  fillPath('M-44 68Q0 44 44 68Q0 96 -44 68Z', ink) +
  drawOutlinedShape(
    'M0 40Q-30 26 -70 56Q-50 62 -30 56Q0 44 30 56Q50 62 70 56Q30 26 0 40Z',
    goldDark,
    ink,
    4,
  ) +
  fillPath(
    createArray(15, (i) =>
      taperedStroke(-70 + i * 10, 106 + Math.sin(((i + 0.5) / 15) * Math.PI) * 12, 1.57, 40, 5),
    ).join(''),
    goldDark,
  ) +
  fillPath(drawStrands(random, [-126, -80, -110, -110], [-110, 70, -90, 60], 3, 6, 8), shine);

/** A stone bowl with a burning fire. */
export const fireBowl: ArtifactDrawing = () =>
  drawOutlinedShape(
    'M-70 20Q-118 -70 -40 -140Q-44 -90 -16 -90Q-32 -190 44 -240Q30 -164 74 -126Q118 -70 70 20Z',
    '#D9531E',
    ink,
    8,
  ) +
  fillPath('M-42 20Q-70 -40 -20 -86Q-16 -52 6 -54Q0 -110 40 -150Q34 -100 58 -72Q78 -30 42 20Z', '#F2A33A') +
  fillPath('M-20 20Q-34 -14 -4 -40Q0 -20 14 -24Q14 -54 30 -70Q34 -34 38 -20Q40 6 20 20Z', '#FFF0B0') +
  drawOutlinedShape('M-150 14H150Q146 88 52 108L44 150H-44L-52 108Q-146 88 -150 14Z', '#A79B88', ink, 8) +
  fillPath('M70 14H150Q146 88 52 108L44 150H10Q60 90 70 14Z', '#7C7264') +
  drawOutlinedShape('M-84 150H84L98 186H-98Z', '#A79B88', ink, 7) +
  fillPath('M20 150H84L98 186H20Z', '#7C7264') +
  grapes(-76, 54) +
  grapes(0, 62) +
  grapes(76, 54);

const grapes = (x: number, y: number) =>
  fillPath(
    [
      circlePath(x - 11, y, 8),
      circlePath(x + 11, y, 8),
      circlePath(x, y, 8),
      circlePath(x - 5, y + 14, 8),
      circlePath(x + 6, y + 14, 8),
      circlePath(x, y + 27, 8),
    ].join(''),
    madderDark,
  );

/** A long sword with a golden hilt that ends in a ring. */
export const kubratSword: ArtifactDrawing = () =>
  placeDrawing(
    0,
    0,
    1,
    drawOutlinedShape('M-20 66V-198L0 -246L20 -198V66Z', steel, ink, 7) +
      fillPath('M0 -246L20 -198V66H0Z', steelDark) +
      fillPath(taperedStroke(-9, -190, 1.57, 230, 5), '#FFFFFF') +
      drawOutlinedShape('M-74 64Q0 50 74 64L68 96Q0 84 -68 96Z', gold, ink, 7) +
      drawOutlinedShape('M-17 92H17V176H-17Z', goldLight, ink, 6) +
      fillPath(
        createArray(
          5,
          (i) => `M-17 ${100 + i * 16}L17 ${108 + i * 16}V${114 + i * 16}L-17 ${106 + i * 16}Z`,
        ).join(''),
        goldDark,
      ) +
      drawCircle(0, 204, 26, 'none', `stroke="${ink}" stroke-width="25"`) +
      drawCircle(0, 204, 26, 'none', `stroke="${gold}" stroke-width="13"`) +
      drawJewel(0, 78, 12, '#2F8B55'),
    32,
  );

/** The silver cup of Khan Krum, with a golden band and jewels. */
export const krumCup =
  (metal = steel, dark = steelDark): ArtifactDrawing =>
  (random) =>
    drawOutlinedShape(
      'M-132 -170Q0 -214 132 -170Q142 -20 40 26L30 110Q90 124 96 170H-96Q-90 124 -30 110L-40 26Q-142 -20 -132 -170Z',
      metal,
      ink,
      8,
    ) +
    fillPath(
      'M50 -190Q96 -186 130 -168Q142 -20 40 26L30 110Q90 124 96 170H24Q30 130 4 108V26Q74 -40 50 -190Z',
      dark,
    ) +
    fillPath('M-122 -162Q0 -200 122 -162Q0 -124 -122 -162Z', '#6E1A16') +
    drawOutlinedShape('M-134 -122Q0 -76 134 -122L128 -76Q0 -28 -128 -76Z', gold, ink, 5) +
    [-88, -30, 30, 88]
      .map((x, i) => drawJewel(x, -74 - Math.abs(x) * 0.18 + 4, 12, i % 2 ? forest : madder))
      .join('') +
    drawOutlinedShape('M-46 50Q0 66 46 50L44 76Q0 92 -44 76Z', gold, ink, 5) +
    fillPath(drawStrands(random, [-110, -66, -60, -50], [-50, 14, -30, 20], 4, 6), parchmentLight) +
    fillPath(taperedStroke(-70, 156, -0.3, 60, 5), parchmentLight);

/** A crown with points and jewels. */
export const royalCrown =
  (cap: string = madder): ArtifactDrawing =>
  (random) =>
    drawOutlinedShape('M-140 60Q-170 -110 0 -140Q170 -110 140 60Z', cap, ink, 8) +
    fillPath(drawStrands(random, [-120, 20, 120, 20], [-50, -120, 50, -120], 11, 5), madderLight) +
    drawOutlinedShape('M-22 40L-16 -146H16L22 40Z', gold, ink, 6) +
    withMirrorImage(drawOutlinedShape('M92 40Q112 -70 36 -134L62 -128Q142 -70 126 44Z', gold, ink, 6)) +
    drawOutlinedShape(
      'M-150 130L-166 -6L-130 22L-104 -36L-72 16L-38 -28L0 20L38 -28L72 16L104 -36L130 22L166 -6L150 130Q0 70 -150 130Z',
      gold,
      ink,
      8,
    ) +
    fillPath('M60 92L66 16L104 -36L130 22L164 -2L148 126Q104 104 60 92Z', goldDark) +
    fillPath('M-146 100Q0 44 146 100L148 90Q0 34 -148 90Z', ink) +
    [-112, -58, 0, 58, 112]
      .map((x, i) =>
        drawJewel(
          x,
          52 + Math.abs(x) * 0.22 - 6,
          i === 2 ? 19 : 14,
          [madder, forest, indigoLight, forest, madder][i]!,
        ),
      )
      .join('') +
    `<g stroke="${ink}" stroke-width="13" stroke-linejoin="round">${drawWideningCross(0, -134, 84, gold, 17)}</g>` +
    drawWideningCross(0, -134, 84, goldLight, 17) +
    withMirrorImage(
      createArray(5, (i) =>
        drawCircle(
          152,
          146 + i * 18,
          i === 4 ? 11 : 8,
          i === 4 ? madder : parchmentLight,
          `stroke="${ink}" stroke-width="4"`,
        ),
      ).join(''),
    );

/** The seal ring of a tsar, with a leopard and his name. */
export const kaloyanSignetRing: ArtifactDrawing = (random) =>
  drawCircle(0, 76, 108, 'none', `stroke="${ink}" stroke-width="56"`) +
  drawCircle(0, 76, 108, 'none', `stroke="${gold}" stroke-width="42"`) +
  `<path d="M62 -10A106 106 0 0 1 20 182" fill="none" stroke="${goldDark}" stroke-width="42"/>` +
  fillPath(taperedStroke(-118, 40, 1.4, 90, 9, 10), shine) +
  drawOutlinedShape('M-96 -60L-64 -16H64L96 -60L84 -172H-84Z', gold, ink, 7) +
  drawOutlinedShape(circlePath(0, -110, 92), gold, ink, 8) +
  fillPath('M50 -186A92 92 0 0 1 10 -19Q76 -90 50 -186Z', goldDark) +
  drawCircle(0, -110, 70, madderDark, `stroke="${ink}" stroke-width="5"`) +
  placeDrawing(4, -108, 0.74, drawLionEmblem(goldLight, gold)) +
  fillPath(
    createArray(24, (i) =>
      taperedStroke(Math.cos(i * 0.2618) * 75, -110 + Math.sin(i * 0.2618) * 75, i * 0.2618, 11, 4),
    ).join(''),
    ink,
  ) +
  fillPath(drawStrands(random, [-70, -160, -50, -176], [-86, -110, -80, -120], 2, 5), shine);

/** The sceptre of Tsar Simeon: gold and ivory with an eagle on top. */
export const simeonSceptre: ArtifactDrawing = () =>
  placeDrawing(
    0,
    0,
    1,
    drawOutlinedShape('M-13 -60H13V226H-13Z', parchmentLight, ink, 6) +
      fillPath('M3 -60H13V226H3Z', '#C3AC80') +
      [-30, 40, 110, 180]
        .map((y) => drawOutlinedShape(`M-20 ${y}H20V${y + 18}H-20Z`, gold, ink, 5))
        .join('') +
      drawCircle(0, -96, 50, gold, `stroke="${ink}" stroke-width="7"`) +
      fillPath('M26 -138A50 50 0 0 1 10 -47Q40 -90 26 -138Z', goldDark) +
      drawJewel(0, -96, 19, madder) +
      drawOutlinedShape(
        'M0 -150Q-40 -170 -78 -216Q-70 -150 -26 -130H26Q70 -150 78 -216Q40 -170 0 -150Z',
        gold,
        ink,
        6,
      ) +
      `<g stroke="${ink}" stroke-width="12" stroke-linejoin="round">${drawWideningCross(0, -146, 92, gold, 16)}</g>` +
      drawWideningCross(0, -146, 92, goldLight, 16),
    24,
  );

/** A medallion of enamel and gold with a picture in the middle. */
export const enamelMedallion =
  (sign: string, field: string = forest): ArtifactDrawing =>
  () =>
    strokePath('M-60 -190Q0 -250 60 -190M-130 -240Q-70 -170 -20 -166M130 -240Q70 -170 20 -166', ink, 17) +
    strokePath('M-130 -240Q-70 -170 -20 -166M130 -240Q70 -170 20 -166', gold, 8, 'stroke-dasharray="12 5"') +
    drawOutlinedShape(circlePath(0, -166, 24), gold, ink, 6) +
    drawOutlinedShape(circlePath(0, 30, 172), gold, ink, 8) +
    fillPath('M110 -102A172 172 0 0 1 -20 201Q150 150 110 -102Z', goldDark) +
    createArray(16, (i) => {
      const angle = (i / 16) * 2 * Math.PI;
      return drawJewel(
        Math.cos(angle) * 148,
        30 + Math.sin(angle) * 148,
        10,
        [madder, parchmentLight, indigoLight, parchmentLight][i % 4]!,
      );
    }).join('') +
    drawCircle(0, 30, 122, field, `stroke="${ink}" stroke-width="7"`) +
    fillPath(
      createArray(30, (i) =>
        taperedStroke(Math.cos(i * 0.2094) * 40, 30 + Math.sin(i * 0.2094) * 40, i * 0.2094, 76, 4),
      ).join(''),
      goldDark,
      'opacity=".5"',
    ) +
    placeDrawing(0, 30, 1, sign);

/** A cross worn on the chest, with a jewel in every arm. */
export const pectoralCross: ArtifactDrawing = () =>
  strokePath('M-120 -236Q-40 -150 -12 -152M120 -236Q40 -150 12 -152', ink, 15) +
  strokePath('M-120 -236Q-40 -150 -12 -152M120 -236Q40 -150 12 -152', gold, 7, 'stroke-dasharray="11 5"') +
  drawOutlinedShape(
    'M-34 -150H34L26 -40L136 -52V32L26 20L36 206H-36L-26 20L-136 32V-52L-26 -40Z',
    gold,
    ink,
    8,
  ) +
  fillPath('M8 -150H34L26 -40L136 -52V32L26 20L36 206H8Z', goldDark) +
  drawOutlinedShape(
    'M-16 -126H16L12 -24L112 -32V12L12 4L18 184H-18L-12 4L-112 12V-32L-12 -24Z',
    '#1C3F4E',
    ink,
    5,
  ) +
  drawJewel(0, -10, 21, madder) +
  drawJewel(0, -98, 12, '#2F8B55') +
  drawJewel(-84, -10, 12, indigoLight) +
  drawJewel(84, -10, 12, indigoLight) +
  drawJewel(0, 78, 12, '#2F8B55') +
  drawJewel(0, 146, 12, indigoLight);

/** Rafail's Cross, a wooden cross with tiny carved figures. */
export const rafailCross: ArtifactDrawing = () => {
  const arm = 'M-46 -206H46L36 -56L170 -66V40L36 30L46 156H-46L-36 30L-170 40V-66L-36 -56Z';
  const scene = (x: number, y: number, r: number) =>
    drawCircle(x, y, r, '#4A2C1E', `stroke="${ink}" stroke-width="4"`) +
    createArray(5, (i) =>
      placeDrawing(
        x + (i - 2) * r * 0.3,
        y + r * 0.42,
        r / 40,
        fillPath('M-5 0L-4 -24Q0 -30 4 -24L5 0Z', '#E3BE8A') +
          drawCircle(0, -33, 6, '#F4DDB0') +
          drawCircle(0, -33, 9, 'none', `stroke="${gold}" stroke-width="2.4"`),
      ),
    ).join('');
  return (
    drawOutlinedShape('M-20 156H20L30 232H-30Z', gold, ink, 6) +
    drawOutlinedShape(arm, '#9A6238', ink, 8) +
    fillPath('M10 -206H46L36 -56L170 -66V40L36 30L46 156H10Z', '#6E4426') +
    scene(0, -14, 40) +
    scene(0, -100, 30) +
    scene(0, -164, 24) +
    scene(-100, -14, 36) +
    scene(100, -14, 36) +
    scene(0, 76, 32) +
    fillPath(
      createArray(22, (i) => taperedStroke(-40 + (i % 2) * 66, -196 + i * 16, 0, 14, 3)).join(''),
      '#D8A468',
    )
  );
};

export const ironKey: ArtifactDrawing = () =>
  placeDrawing(
    0,
    0,
    1,
    drawCircle(0, -150, 66, 'none', `stroke="${ink}" stroke-width="47"`) +
      drawCircle(0, -150, 66, 'none', `stroke="#596268" stroke-width="32"`) +
      `<path d="M-60 -180A66 66 0 0 1 20 -212" fill="none" stroke="#AEB5B2" stroke-width="9" stroke-linecap="round"/>` +
      drawOutlinedShape('M-19 -78H19V216H-19Z', '#596268', ink, 7) +
      fillPath('M4 -78H19V216H4Z', '#3A4146') +
      fillPath(taperedStroke(-9, -60, 1.57, 250, 6), '#AEB5B2') +
      drawOutlinedShape('M-30 -90H30V-62H-30ZM-30 -40H30V-22H-30Z', gold, ink, 5) +
      drawOutlinedShape('M19 96H92V126H66V150H92V204H60V182H44V204H19Z', '#596268', ink, 7) +
      drawJewel(0, -150, 20, madder),
    34,
  );

const dotted = (r: number, count: number) =>
  fillPath(
    createArray(count, (i) =>
      circlePath(Math.cos((i / count) * 2 * Math.PI) * r, Math.sin((i / count) * 2 * Math.PI) * r, 5),
    ).join(''),
    goldDark,
  );

/** The coin of a tsar: his figure, with letters around the rim. */
export const tsarCoin =
  (text = 'ИВАН АСЕН ЦАР'): ArtifactDrawing =>
  () =>
    placeDrawing(
      54,
      48,
      0.9,
      drawOutlinedShape(circlePath(0, 0, 172), goldDark, ink, 8) +
        fillPath(
          createArray(40, (i) =>
            taperedStroke(Math.cos(i * 0.157) * 150, Math.sin(i * 0.157) * 150, i * 0.157, 16, 4),
          ).join(''),
          ink,
        ),
    ) +
    placeDrawing(
      -20,
      -16,
      1,
      drawOutlinedShape(circlePath(0, 0, 176), gold, ink, 8) +
        fillPath('M112 -136A176 176 0 0 1 -30 173Q150 110 112 -136Z', '#B8943A') +
        dotted(160, 60) +
        drawCircle(0, 0, 104, goldLight, `stroke="${ink}" stroke-width="5"`) +
        `<defs><path id="coinWords" d="M-118 0A118 118 0 1 1 -117 8"/></defs><text font-family="Alegreya" font-weight="900" font-size="35" letter-spacing="8" fill="${ink}"><textPath href="#coinWords">${text} ✠</textPath></text>`.replace(
          ' ✠',
          '',
        ) +
        drawOutlinedShape('M-46 92Q-60 10 -28 -6H28Q60 10 46 92Z', gold, ink, 5) +
        drawOutlinedShape('M-22 -8Q-34 -50 0 -56Q34 -50 22 -8Q0 12 -22 -8Z', '#F1DDAE', ink, 5) +
        drawOutlinedShape('M-30 -46L-36 -84L-16 -66L0 -92L16 -66L36 -84L30 -46Z', gold, ink, 5) +
        fillPath(
          circlePath(-9, -30, 3.4) + circlePath(9, -30, 3.4) + taperedStroke(-8, -14, 0, 16, 2.4),
          ink,
        ) +
        strokePath('M60 86V-40M46 -24H74', ink, 9) +
        strokePath('M60 84V-38M48 -24H72', goldDark, 4) +
        drawWideningCross(0, 80, 62, madderDark, 11),
    );

const pistol = (x: number, y: number, turn: number, side: 1 | -1 = 1) =>
  placeDrawing(
    x,
    y,
    [side, 1],
    `<g transform="rotate(${turn})">` +
      drawOutlinedShape('M-30 -30H196V4H-20Z', '#596268', ink, 6) +
      fillPath('M-20 -12H196V4H-20Z', '#3A4146') +
      fillPath(taperedStroke(0, -22, 0, 170, 5), '#C9CEC8') +
      drawOutlinedShape(
        'M-64 -36Q-20 -50 40 -34L46 22Q0 30 -16 34Q-40 60 -52 132Q-84 150 -116 130Q-100 40 -64 -36Z',
        '#8A5634',
        ink,
        7,
      ) +
      fillPath('M-16 34Q-40 60 -52 132Q-74 142 -84 140Q-60 50 -10 6L44 6L46 22Q0 30 -16 34Z', '#5B3520') +
      drawOutlinedShape(circlePath(14, -8, 30), '#8E979B', ink, 6) +
      fillPath(
        createArray(6, (i) =>
          circlePath(14 + Math.cos(i * 1.047) * 17, -8 + Math.sin(i * 1.047) * 17, 6),
        ).join(''),
        ink,
      ) +
      strokePath('M0 30Q-6 64 26 62Q48 54 44 26', ink, 14) +
      strokePath('M0 30Q-6 64 26 62Q48 54 44 26', gold, 6) +
      drawOutlinedShape('M-30 -40L-50 -66L-26 -62L-10 -40Z', '#8E979B', ink, 5) +
      fillPath(circlePath(-76, 40, 7) + circlePath(-84, 74, 7), gold) +
      '</g>',
  );

export const levskiRevolver: ArtifactDrawing = () => placeDrawing(-20, 0, 1.42, pistol(-6, 10, -18));

/** A pistol and a yataghan, crossed. */
export const rebelWeapons: ArtifactDrawing = () =>
  placeDrawing(
    -4,
    30,
    1.16,
    drawOutlinedShape('M-16 60Q-50 -80 20 -216Q22 -90 24 60Z', steel, ink, 7) +
      fillPath('M20 -216Q22 -90 24 60H10Q-14 -80 20 -216Z', steelDark) +
      fillPath(taperedStroke(-4, 40, -1.62, 170, 5, -6), '#FFFFFF') +
      drawOutlinedShape('M-40 56H46V80H-40Z', gold, ink, 6) +
      drawOutlinedShape('M-16 80H22L34 156Q4 178 -24 156Z', '#F1E0B8', ink, 6) +
      drawJewel(3, 68, 8, madder),
    34,
  ) + placeDrawing(10, 40, 1.22, pistol(0, 0, -30, -1));

/** The round seal of the secret revolutionary committee, with a lion and letters. */
export const committeeSeal: ArtifactDrawing = () =>
  drawOutlinedShape(circlePath(0, 0, 212), '#9B2D20', ink, 8) +
  fillPath(
    polygonPath(
      createArray(56, (i) => {
        const r = i % 2 ? 206 : 192;
        return [Math.cos((i / 28) * Math.PI) * r, Math.sin((i / 28) * Math.PI) * r] as const;
      }),
    ),
    '#B24434',
  ) +
  drawCircle(0, 0, 178, 'none', `stroke="${parchmentLight}" stroke-width="6"`) +
  drawCircle(0, 0, 118, '#7A1F1A', `stroke="${parchmentLight}" stroke-width="6"`) +
  `<defs><path id="sealTop" d="M-134 0A134 134 0 0 1 134 0"/><path id="sealFoot" d="M-164 0A164 164 0 0 0 164 0"/></defs>` +
  `<g font-family="Alegreya" font-weight="900" text-anchor="middle" fill="${parchmentLight}"><text font-size="36" letter-spacing="3"><textPath href="#sealTop" startOffset="50%">СВОБОДА ИЛИ СМЪРТ</textPath></text><text font-size="40" letter-spacing="10"><textPath href="#sealFoot" startOffset="50%">Б Р Ц К</textPath></text></g>` +
  placeDrawing(2, 2, 0.98, drawLionEmblem(parchmentLight, '#C9B083'));

export { pistol };
