/*
 * Builds SVG fragments for portraits: clothes, hats and things held or perched, each returned as
 * one string. Shapes are joined in painting order, so a later shape covers an earlier one and
 * reordering the terms changes what is visible. In person.ts, drawBust paints the clothes before
 * the neck and puts hats inside the head's tilt and scale, while drawPortrait adds held things
 * after the bust, outside its sideways shift. One random function serves the whole portrait, so an
 * extra or reordered draw from it also alters the strokes that come later for the same seed.
 */
import {
  placeDrawing,
  drawCircle,
  drawStitches,
  fillPath,
  createStitchBorder,
  taperedStroke,
  strokePath,
  paletteColors,
  rectPath,
  createArray,
} from '../kit';
import type { ClothesDrawing } from './dress';
import type { Headgear } from './headgear';
import { withMirrorImage, drawOutlinedShape, drawStrands } from './strands';
import { drawFist, type PortraitObject } from './heldObjects';

const { ink, gold, goldDark, goldLight, madder, madderLight, madderDark, parchmentLight } = paletteColors;

/** A jacket, a red scarf and the straps of a rucksack, as worn by the traveller in the landscapes. */
export const hikingJacket =
  (cloth: string, cut: string, scarf: string = madder): ClothesDrawing =>
  (random) =>
    // the rucksack shows over both shoulders
    drawOutlinedShape('M-176 196Q-196 70 -120 58H120Q196 70 176 196Z', madder, ink) +
    fillPath(drawStrands(random, [-160, 90, -90, 74], [-168, 180, -110, 180], 5, 4), madderLight) +
    drawOutlinedShape('M-130 66Q-130 34 0 34Q130 34 130 66Q130 92 0 92Q-130 92 -130 66Z', '#C9A66B', ink) +
    drawOutlinedShape(
      'M-320 330Q-300 214 -196 182Q-100 160 -60 138H60Q100 160 196 182Q300 214 320 330Z',
      cloth,
      ink,
    ) +
    fillPath(
      drawStrands(random, [-290, 250, -150, 196], [-260, 320, -150, 320], 8, 4.4) +
        drawStrands(random, [150, 196, 290, 250], [150, 320, 260, 320], 7, 3),
      cut,
    ) +
    strokePath('M0 190V330', ink, 5) +
    withMirrorImage(
      drawOutlinedShape('M-138 168Q-160 240 -150 330H-106Q-118 240 -98 158Z', '#6E4B2C', ink, 5) +
        drawOutlinedShape('M-150 240H-104V264H-148Z', gold, ink, 4),
    ) +
    drawOutlinedShape('M-78 132Q0 196 78 132L92 166Q0 246 -92 166Z', scarf, ink) +
    drawOutlinedShape('M10 196L62 190L92 290L50 306Z', scarf, ink, 5) +
    fillPath(
      drawStrands(random, [-70, 156, 60, 160], [-50, 186, 40, 196], 7, 3) +
        taperedStroke(46, 206, 1.25, 80, 4),
      madderLight,
    );

/**
 * The brim is painted after the crown and the red band, so it hides the crown's open lower edge
 * and the bottom of the band. The 14 straw marks on the brim start 22 apart, from x -150 to 136,
 * and follow half a sine wave: y is -86 at both ends and about -102 near the middle (i = 6, x =
 * -18). The divisor 13 is the count less one, so a new count needs a new divisor and spacing.
 */
export const strawHat: Headgear = (random) =>
  drawOutlinedShape('M-84 -92Q-92 -192 0 -196Q92 -192 84 -92Z', '#E3BE6E', ink) +
  fillPath('M-86 -104Q0 -126 86 -104L88 -136Q0 -158 -88 -136Z', madder) +
  fillPath(drawStrands(random, [-70, -176, 50, -190], [-82, -140, 60, -150], 8, 3), '#B98A3C') +
  drawOutlinedShape(
    'M-168 -74Q-150 -120 0 -122Q150 -120 168 -74Q80 -92 0 -90Q-80 -92 -168 -74Z',
    '#E8CF83',
    ink,
  ) +
  fillPath(
    createArray(14, (i) =>
      taperedStroke(-150 + i * 22, -86 - Math.sin((i / 13) * Math.PI) * 16, -0.1, 20, 3),
    ).join(''),
    '#B98A3C',
  );

/** A wide-brimmed hat with a dent, a cord and a compass rose as its badge. */
export const explorerHat: Headgear = (random) =>
  drawOutlinedShape('M-86 -94Q-102 -196 -52 -206Q0 -190 52 -206Q102 -196 86 -94Z', '#8A6A3C', ink) +
  fillPath('M-87 -108Q0 -128 87 -108V-130Q0 -150 -87 -130Z', '#4A2C24') +
  fillPath(drawStrands(random, [-74, -190, -20, -190], [-80, -140, -20, -150], 6, 3.6), '#C49E62') +
  drawOutlinedShape(
    'M-176 -98Q-130 -84 0 -118Q130 -84 176 -98Q150 -56 70 -76Q0 -92 -70 -76Q-150 -56 -176 -98Z',
    '#A07C48',
    ink,
  ) +
  fillPath(taperedStroke(-150, -88, 0.1, 110, 3.4, 4), '#D8B878') +
  drawCircle(0, -122, 20, gold, `stroke="${ink}" stroke-width="5"`) +
  fillPath('M0 -138L5 -122L0 -106L-5 -122ZM-16 -122L0 -127L16 -122L0 -117Z', ink);

/**
 * A factory, so it must be called even for the default cloth: headscarf() gives the Headgear. The
 * strands stay madderLight whatever cloth is passed. The 12 pale squares form two rows of six, 28
 * apart across and 30 down, and the term with 2.5 lowers the outer columns so that the rows arch
 * over the head. For i = 8 the column is 2 and the row 1, giving x = -20 and y = -136 + 30 + 1.5 =
 * -104.5.
 */
export const headscarf =
  (cloth: string = madder): Headgear =>
  (random) =>
    drawOutlinedShape('M-94 -56Q-112 -160 0 -166Q112 -160 94 -56Q0 -104 -94 -56Z', cloth, ink) +
    drawOutlinedShape('M88 -70L136 -92L128 -66L146 -40L100 -48Z', cloth, ink, 5) +
    fillPath(drawStrands(random, [-70, -140, 50, -150], [-90, -76, 60, -96], 8, 3.2), madderLight) +
    fillPath(
      createArray(12, (i) =>
        rectPath(-76 + (i % 6) * 28, -136 + Math.floor(i / 6) * 30 + Math.abs((i % 6) - 2.5) * 3, 7, 7),
      ).join(''),
      parchmentLight,
    );

/**
 * Strokes the same path twice: the ink is 15 wide and the leather 8, which leaves an edge of 3.5
 * on both sides. The ink has to come first or it would cover the leather.
 */
const strap = (d: string) => strokePath(d, ink, 15) + strokePath(d, '#6E4B2C', 8);

/**
 * The straps are painted first and end at y 262, behind the camera body, which hides their ends.
 * Their path is in portrait coordinates while the camera is drawn about its own origin and then
 * placed at 16, 262, so moving the camera means changing the strap path and the fist as well. The
 * fist comes last to lie over the left edge of the body.
 */
export const heldCamera: PortraitObject = (skin) =>
  strap('M-70 160Q-60 240 -30 262M92 150Q90 230 60 262') +
  placeDrawing(
    16,
    262,
    1,
    drawOutlinedShape('M-70 -40H-34L-24 -56H24L34 -40H70V40H-70Z', '#3E4449', ink) +
      fillPath('M-66 -22H66V-10H-66Z', gold) +
      drawCircle(0, 4, 31, parchmentLight, `stroke="${ink}" stroke-width="6"`) +
      drawCircle(0, 4, 20, paletteColors.indigoLight, `stroke="${ink}" stroke-width="4"`) +
      drawCircle(-6, -3, 6, parchmentLight) +
      drawCircle(50, -28, 6, madder),
    -4,
  ) +
  drawFist(skin, -62, 262, 0.9, 10);

/** A folded map with a dotted route and a red cross. */
export const heldMap =
  (x = 140, y = 186): PortraitObject =>
  (skin) =>
    placeDrawing(
      x,
      y,
      1.05,
      drawOutlinedShape('M-96 -66L-34 -84L30 -66L94 -84V66L30 84L-34 66L-96 84Z', parchmentLight, ink, 6) +
        fillPath('M-34 -84L30 -66V84L-34 66Z', '#D9C79C') +
        fillPath(
          'M-90 -20Q-60 -44 -34 -30T30 -40T92 -30L92 -18Q60 -30 30 -26T-34 -16T-90 -6Z',
          paletteColors.seaLight,
        ) +
        fillPath('M-70 40L-52 8L-34 40ZM44 26L62 -8L80 26Z', '#7D8A52', `stroke="${ink}" stroke-width="3"`) +
        strokePath('M-76 58Q-30 30 0 44T58 40', madder, 6, 'stroke-dasharray="9 10"') +
        strokePath('M52 38L74 58M74 38L52 58', madder, 8, 'stroke-linecap="round"'),
      -6,
    ) + drawFist(skin, x - 84, y + 54, 1, 20);

/**
 * The rim is two circles of the same radius, stroked 25 wide in ink and then 13 in gold, so 6 of
 * ink shows inside and outside the gold. The fist is placed outside the turned group, at an offset
 * from x and y that falls on the handle, so both arguments move glass and hand together. A
 * different turn or handle length needs a new offset.
 */
export const heldMagnifier =
  (x = -166, y = 170): PortraitObject =>
  (skin) =>
    placeDrawing(
      x,
      y,
      1,
      drawOutlinedShape('M-9 -30H9L12 90H-12Z', '#6E4B2C', ink, 5) +
        drawCircle(0, -84, 58, paletteColors.seaLight, `stroke="${ink}" stroke-width="25"`) +
        drawCircle(0, -84, 58, '#BBD6CC', `stroke="${gold}" stroke-width="13"`) +
        fillPath(
          taperedStroke(-34, -74, -1, 50, 9, -8) + taperedStroke(-14, -62, -1, 40, 6, -6),
          parchmentLight,
        ),
      -10,
    ) + drawFist(skin, x + 4, y + 44, 1.05, -10);

/** A large key of iron and gold. */
export const heldKey =
  (x = -182): PortraitObject =>
  (skin) =>
    placeDrawing(
      x,
      120,
      1,
      strokePath('M0 -150V150', ink, 25) +
        strokePath('M0 -150V150', gold, 14) +
        strokePath('M-4 -150V150', goldLight, 4) +
        drawCircle(0, -186, 40, 'none', `stroke="${ink}" stroke-width="31"`) +
        drawCircle(0, -186, 40, 'none', `stroke="${gold}" stroke-width="19"`) +
        drawCircle(0, -186, 14, madder, `stroke="${ink}" stroke-width="5"`) +
        drawOutlinedShape('M8 84H54V106H38V122H54V146H8Z', gold, ink, 5) +
        fillPath('M10 136H50V142H10Z', goldDark),
      -4,
    ) + drawFist(skin, x + 4, 190, 1.15, -4);

/** A dark blue cloak with embroidered stars. */
export const starryCloak: ClothesDrawing = (random) => {
  // The stars take nothing from random, so they stay in place for every seed. All of them are
  // joined into a single path string and filled at once.
  const stars = createArray(26, (i) => {
    // Stepping by 83 modulo 580 keeps x from -290 to 289. Seven steps make 581, so the eighth star
    // lands just 1 to the right of the first and the stars fall into loose columns.
    const x = -290 + ((i * 83) % 580);
    // y stays from 200 to 319. Its own step of 47 keeps stars of one column apart: i = 0 and i = 7
    // have nearly the same x, but y is 200 and 289.
    const y = 200 + ((i * 47) % 120);
    // Leaves the middle free for the collar and the medallion. For i = 3, x is -41 and the empty
    // string adds nothing to the path; for i = 1 the star is centred on -207, 247, with points 9
    // away and inner corners 3 away on each axis.
    return Math.abs(x) < 70
      ? ''
      : `M${x} ${y - 9}L${x + 3} ${y - 3}L${x + 9} ${y}L${x + 3} ${y + 3}L${x} ${y + 9}L${x - 3} ${y + 3}L${x - 9} ${y}L${x - 3} ${y - 3}Z`;
  }).join('');
  // The gold collar is painted over the stars and the strands, then the cross stitches over the
  // collar, and last the medallion with its red star.
  return (
    drawOutlinedShape(
      'M-330 330Q-310 200 -190 164Q-100 150 -60 132H60Q100 150 190 164Q310 200 330 330Z',
      '#1D2742',
      ink,
    ) +
    fillPath(
      drawStrands(random, [-290, 250, -90, 170], [-260, 320, -60, 320], 12, 4) +
        drawStrands(random, [100, 170, 290, 250], [70, 320, 260, 320], 9, 3),
      '#3E5688',
    ) +
    fillPath(stars, goldLight) +
    drawOutlinedShape('M-120 150Q0 286 120 150L84 140Q0 226 -84 140Z', gold, ink) +
    drawStitches(createStitchBorder(8, 13, 1, 2), 7, [madderDark, ink], 0, 222, 'cross') +
    drawCircle(0, 250, 26, goldLight, `stroke="${ink}" stroke-width="6"`) +
    fillPath('M0 232L5 245L18 250L5 255L0 268L-5 255L-18 250L-5 245Z', madder)
  );
};

/**
 * Ignores the skin color, as no hand is drawn, but needs random for the feathers. The pale head
 * starts with the same curve as the body outline, from -40 -50 to 40 -76, so the two must be
 * changed together or brown will show around the head. The beak and eye come after the head
 * because they lie on it.
 */
export const eagleOnShoulder: PortraitObject = (_, random) =>
  placeDrawing(
    176,
    52,
    1,
    drawOutlinedShape(
      'M-36 96Q-64 20 -40 -50Q-36 -96 0 -100Q30 -100 40 -76L66 -62Q60 -46 38 -50Q44 -10 40 30Q36 70 10 96L4 130H-24Z',
      '#5B3A24',
      ink,
    ) +
      drawOutlinedShape(
        'M-40 -50Q-36 -96 0 -100Q30 -100 40 -76Q34 -40 14 -22L6 -34L-4 -16L-14 -32L-24 -14Z',
        parchmentLight,
        ink,
        4,
      ) +
      drawOutlinedShape('M36 -78L68 -64Q68 -44 56 -40Q54 -54 34 -54Z', goldLight, ink, 4) +
      drawCircle(18, -72, 6.5, goldLight, `stroke="${ink}" stroke-width="3.5"`) +
      fillPath(taperedStroke(4, -84, 0.2, 28, 3), ink) +
      fillPath(drawStrands(random, [-36, 0, 20, 0], [-24, 90, 8, 92], 8, 4, -8), '#B98252') +
      strokePath('M-18 96L-24 116M4 96L6 114', goldLight, 7),
  );
