import {
  placeDrawing,
  drawCircle,
  fillPath,
  taperedStroke,
  strokePath,
  paletteColors,
  createArray,
  type Random,
} from '../kit';
import { drawWideningCross } from './headgear';
import { drawOutlinedShape, drawStrands } from './strands';
import type { SkinColors } from './skinAndHairColors';

const {
  ink,
  gold,
  goldDark,
  goldLight,
  madder,

  parchmentLight,
} = paletteColors;

const wood = '#6B4630';
const woodCut = '#B58452';
const steel = '#C9CEC8';

/** Something that a person holds or that stands behind the person, and that tells who it is. */
export type PortraitObject = (skin: SkinColors, random: Random) => string;

/** A closed hand around a rod. */
export const drawFist = (skin: SkinColors, x: number, y: number, scale = 1, turn = 0) =>
  placeDrawing(
    x,
    y,
    scale,
    fillPath('M-30 -34Q-36 -6 -28 30Q0 42 26 30Q36 0 28 -34Q0 -44 -30 -34Z', ink) +
      createArray(
        4,
        (i) =>
          fillPath(
            `M-26 ${-32 + i * 16}Q-4 ${-39 + i * 16} 22 ${-31 + i * 16}Q29 ${-24 + i * 16} 22 ${-19 + i * 16}Q0 ${-23 + i * 16} -24 ${-19 + i * 16}Q-32 ${-26 + i * 16} -26 ${-32 + i * 16}Z`,
            skin.light,
          ) + fillPath(taperedStroke(2, -25 + i * 16, 0.05, 22, 2.4), skin.shade),
      ).join(''),
    turn,
  );

/** An open hand that carries something from below. */
const palm = (skin: SkinColors, x: number, y: number, scale = 1, turn = 0) =>
  placeDrawing(
    x,
    y,
    scale,
    drawOutlinedShape(
      'M-44 -8Q-20 6 18 0Q44 -8 48 -24Q58 -18 54 0Q46 30 22 44L26 90H-28L-26 48Q-48 30 -44 -8Z',
      skin.light,
      ink,
      5,
    ) +
      fillPath('M24 40Q48 26 53 -4Q40 14 14 18Q18 60 14 88H24Z', skin.shade) +
      fillPath(taperedStroke(-30, 12, 0.3, 40, 2.4) + taperedStroke(-22, 24, 0.25, 34, 2.2), skin.deep),
    turn,
  );

const lyreFrame = 'M-44 100Q-98 10 -56 -66Q-44 -104 -78 -122M44 100Q98 10 56 -66Q44 -104 78 -122M-70 -70H70';

/** The lyre of Orpheus, without the hand that plays it. */
export const lyreDrawing =
  strokePath(lyreFrame, ink, 28, 'stroke-linecap="round"') +
  strokePath(lyreFrame, gold, 17, 'stroke-linecap="round"') +
  strokePath(lyreFrame, goldLight, 6, 'stroke-linecap="round" transform="translate(-3 -2)"') +
  [-30, -15, 0, 15, 30].map((x) => strokePath(`M${x} -66V92`, ink, 3.4)).join('') +
  drawOutlinedShape('M-56 84Q0 70 56 84L48 132Q0 146 -48 132Z', gold, ink, 6) +
  fillPath('M-30 96Q0 88 30 96L26 120Q0 128 -26 120Z', goldDark) +
  drawCircle(0, 108, 9, madder, `stroke="${ink}" stroke-width="3"`) +
  drawCircle(-80, -124, 11, goldLight, `stroke="${ink}" stroke-width="5"`) +
  drawCircle(80, -124, 11, goldLight, `stroke="${ink}" stroke-width="5"`);

export const heldLyre =
  (x = 146, y = 142, scale = 1, turn = 12): PortraitObject =>
  (skin) =>
    placeDrawing(x, y, scale, lyreDrawing, turn) + drawFist(skin, x + 62, y + 80, 1.1, turn);

/** A spear with a horse's tail, the sign of a khan. */
export const heldHorsetailSpear =
  (x = -184): PortraitObject =>
  (skin, random) =>
    drawOutlinedShape(`M${x - 7} -236H${x + 7}L${x + 16} 330H${x}Z`, wood, ink, 5) +
    fillPath(taperedStroke(x + 2, -220, 1.55, 520, 2.4), woodCut) +
    drawOutlinedShape(`M${x} -292L${x + 15} -250L${x} -222L${x - 15} -250Z`, steel, ink, 5) +
    drawOutlinedShape(
      `M${x - 12} -214H${x + 14}Q${x + 60} -170 ${x + 58} -90Q${x + 66} -30 ${x + 40} 26L${x + 34} 2L${x + 20} 40L${x + 12} 8L${x - 4} 34L${x - 10} 0L${x - 30} 14Q${x - 44} -60 ${x - 34} -130Q${x - 30} -180 ${x - 12} -214Z`,
      parchmentLight,
      ink,
      5,
    ) +
    fillPath(
      drawStrands(random, [x - 10, -200, x + 14, -200], [x - 24, 0, x + 42, 6], 10, 3.6, -10),
      '#A88A5C',
    ) +
    drawCircle(x + 1, -214, 15, gold, `stroke="${ink}" stroke-width="5"`) +
    drawFist(skin, x + 6, 206, 1.15, -3);

/** A silver cup with jewels, raised in a hand. */
export const heldGoblet =
  (x = 176, y = 132, metal = '#BFC6C8', shade = '#7D878B'): PortraitObject =>
  (skin, random) =>
    placeDrawing(
      x,
      y,
      1.15,
      drawOutlinedShape(
        'M-60 -92Q0 -112 60 -92Q64 -26 18 -4L14 34Q40 42 42 58H-42Q-40 42 -14 34L-18 -4Q-64 -26 -60 -92Z',
        metal,
        ink,
      ) +
        fillPath('M22 -98Q44 -98 58 -91Q62 -28 16 -6L12 32L4 32V-4Q34 -30 22 -98Z', shade) +
        fillPath('M-56 -88Q0 -108 56 -88Q0 -70 -56 -88Z', '#6E1A16') +
        fillPath('M-58 -66Q0 -46 58 -66L56 -50Q0 -30 -56 -50Z', gold) +
        [-34, 0, 34]
          .map((gx) => drawCircle(gx, -50 + (gx ? -3 : 4), 6.5, madder, `stroke="${ink}" stroke-width="2.5"`))
          .join('') +
        fillPath(drawStrands(random, [-46, -44, -20, -36], [-26, -10, -14, -8], 3, 3), parchmentLight),
      4,
    ) + drawFist(skin, x, y + 46, 1.1, 6);

/** A staff that ends in a cross. */
export const heldSceptre: PortraitObject = (skin) =>
  placeDrawing(
    206,
    110,
    1,
    drawOutlinedShape('M-6 -40H6V230H-6Z', goldLight, ink, 5) +
      `<g stroke="${ink}" stroke-width="11" stroke-linejoin="round">${drawWideningCross(0, -34, 92, gold, 15)}</g>` +
      drawWideningCross(0, -34, 92, goldLight, 15),
    7,
  ) + drawFist(skin, 200, 216, 1.15, 8);

/** A globe with a cross, the sign of a ruler. */
export const heldOrb =
  (x = 160, y = 164, r = 56): PortraitObject =>
  (skin) =>
    palm(skin, x + 4, y + r - 4, 1.2) +
    `<g stroke="${ink}" stroke-width="11" stroke-linejoin="round">${drawWideningCross(x, y - r + 8, 74, gold, 13)}</g>` +
    drawWideningCross(x, y - r + 8, 74, goldLight, 13) +
    drawCircle(x, y, r, paletteColors.indigoLight, `stroke="${ink}" stroke-width="6"`) +
    fillPath(
      `M${x + r * 0.3} ${y - r * 0.92}Q${x + r * 0.55} ${y} ${x - r * 0.1} ${y + r * 0.95}Q${x + r} ${y + r * 0.7} ${x + r * 0.95} ${y}Q${x + r * 0.9} ${y - r * 0.7} ${x + r * 0.3} ${y - r * 0.92}Z`,
      paletteColors.indigo,
    ) +
    fillPath(
      `M${x - r} ${y - 9}Q${x} ${y + 16} ${x + r} ${y - 9}V${y + 9}Q${x} ${y + 34} ${x - r} ${y + 9}Z`,
      gold,
    ) +
    fillPath(`M${x - 9} ${y - r + 2}H${x + 9}V${y + 6}H${x - 9}Z`, gold) +
    fillPath(taperedStroke(x - r * 0.66, y - r * 0.3, -0.9, r * 0.55, 6, -4), parchmentLight) +
    drawCircle(x, y + 9, 8, madder, `stroke="${ink}" stroke-width="3"`);

const globeLands =
  'M-40 -52Q-16 -66 6 -54L16 -36L-2 -28L-8 -8L-30 -14L-50 -26ZM-34 8L-14 6L-4 28L-18 58L-30 40ZM26 -34L56 -40Q70 -14 66 10L44 20L34 -2L20 -10Z';

/** A school globe on its foot. */
export const heldGlobe: PortraitObject = (skin) =>
  palm(skin, 156, 280, 1.1) +
  placeDrawing(
    150,
    160,
    1.02,
    drawOutlinedShape('M-50 104H50L38 84H8V70H-8V84H-38Z', wood, ink, 5) +
      strokePath('M-58 -58A84 84 0 0 0 54 66', ink, 17) +
      strokePath('M-58 -58A84 84 0 0 0 54 66', gold, 8) +
      drawCircle(4, -6, 74, paletteColors.seaLight, `stroke="${ink}" stroke-width="6"`) +
      fillPath('M34 -72Q64 0 10 66Q70 62 76 -2Q74 -50 34 -72Z', paletteColors.sea) +
      placeDrawing(4, -6, 1, fillPath(globeLands, '#E3BE6E', `stroke="${ink}" stroke-width="3"`)) +
      strokePath('M-68 -6Q4 18 78 -6M4 -80Q-34 -6 4 68', ink, 2.4) +
      fillPath(taperedStroke(-48, -36, -0.8, 34, 5, -3), parchmentLight),
    6,
  );

/** A long staff in a hand. */
export const heldStaff =
  (x = -208, crook = false): PortraitObject =>
  (skin) =>
    (crook
      ? strokePath(
          `M${x} 330L${x - 6} -120Q${x - 10} -206 ${x + 44} -206Q${x + 92} -200 ${x + 76} -150`,
          ink,
          25,
          'stroke-linecap="round"',
        ) +
        strokePath(
          `M${x} 330L${x - 6} -120Q${x - 10} -206 ${x + 44} -206Q${x + 92} -200 ${x + 76} -150`,
          wood,
          14,
          'stroke-linecap="round"',
        ) +
        strokePath(`M${x - 4} 330L${x - 10} -120Q${x - 12} -210 ${x + 44} -210`, woodCut, 3)
      : drawOutlinedShape(`M${x - 10} -190Q${x} -206 ${x + 10} -190L${x + 14} 330H${x - 4}Z`, wood, ink, 5) +
        fillPath(taperedStroke(x - 2, -180, 1.55, 490, 2.6), woodCut)) + drawFist(skin, x + 4, 190, 1.15, -3);

/** A sheaf of ripe wheat in an arm. */
export const heldWheatSheaf: PortraitObject = (skin, random) => {
  const ear = (angle: number, length: number) => {
    const grains = createArray(7, (i) => {
      const y = -length - i * 15;
      return taperedStroke(0, y + 12, -1.57 - 0.5, 26, 6) + taperedStroke(0, y + 12, -1.57 + 0.5, 26, 6);
    }).join('');
    return placeDrawing(
      170,
      250,
      1,
      strokePath(`M0 0V${-length}`, ink, 8) +
        strokePath(`M0 0V${-length}`, '#C9963C', 4) +
        `<g stroke="${ink}" stroke-width="5" stroke-linejoin="round">${fillPath(grains, '#E3B44E')}</g>` +
        fillPath(grains, '#E3B44E') +
        fillPath(
          createArray(3, (i) => taperedStroke(0, -length - 80, -1.57 + (i - 1) * 0.2, 46, 1.8)).join(''),
          ink,
        ),
      angle,
    );
  };
  return (
    [-12, 34, 0, 24, 12].map((angle, i) => ear(angle, 128 + (i % 3) * 24 + random() * 10)).join('') +
    drawOutlinedShape('M112 236Q170 260 232 232L236 262Q170 290 110 264Z', madder, ink, 5) +
    drawFist(skin, 150, 262, 1.1, 50)
  );
};

export const combinePortraitObjects =
  (...things: readonly PortraitObject[]): PortraitObject =>
  (skin, random) =>
    things.map((thing) => thing(skin, random)).join('');
