/*
 * Builds clothing for the bust of a portrait as strings of SVG markup. A garment function takes
 * its colors first and returns a ClothesDrawing, which turns a random source into the finished
 * markup. Pieces are joined with +, and SVG paints later pieces over earlier ones, so the order of
 * the terms decides what covers what. Two kinds of string pass through here: path data from
 * helpers such as drawStrands, which must go through fillPath, and finished markup, which can be
 * joined directly. Coordinates are absolute, with x = 0 on the middle of the body and y growing
 * downward.
 */
import {
  placeDrawing,
  drawCircle,
  drawStitches,
  fillPath,
  createStitchBorder,
  taperedStroke,
  strokePath,
  formatSvgNumber,
  paletteColors,
  createArray,
  type Random,
} from '../kit';
import { drawWideningCross } from './headgear';
import { withMirrorImage, drawOutlinedShape, drawStrands } from './strands';

const { ink, gold, goldDark, goldLight, madder, forest, parchmentLight } = paletteColors;

/**
 * The result is a fragment without a surrounding svg element, so it has to be joined into a larger
 * drawing.
 */
export type ClothesDrawing = (random: Random) => string;

/**
 * The fill closes the whole outline, but the ink stroke is split in two, so no line crosses the
 * neck between x -60 and 60 or runs along the bottom edge. drapedCloth repeats these same
 * coordinates by hand, so a change of shape here has to be made there too.
 */
const shoulders = (color: string) =>
  fillPath('M-320 320Q-300 214 -196 182Q-100 160 -60 138H60Q100 160 196 182Q300 214 320 320Z', color) +
  strokePath('M-320 320Q-300 214 -196 182Q-100 160 -60 138M60 138Q100 160 196 182Q300 214 320 320', ink, 6);

/**
 * Returns bare path data for both sides in one string, so callers choose the color with a single
 * fillPath. The left side gets 13 strands and the right only 9 thinner ones, which keeps the folds
 * from looking mirrored. Four garments share it, so new numbers here change them all.
 */
const folds = (random: Random) =>
  drawStrands(random, [-290, 250, -90, 170], [-260, 320, -60, 320], 13, 4.4) +
  drawStrands(random, [100, 170, 290, 250], [70, 320, 260, 320], 9, 3);

/**
 * Colors are fixed in the first call and randomness arrives in the second, so one configured robe
 * can be drawn many times with different folds.
 */
export const plainRobe =
  (cloth: string, cut: string): ClothesDrawing =>
  (random) =>
    shoulders(cloth) + fillPath(folds(random), cut);

/**
 * Order matters: royalRobe puts the first color in the middle of the collar, the next ones
 * outward, and the last one in the plaque below.
 */
const gems = [madder, forest, paletteColors.indigoLight];

/** A ruler's robe with a collar of gold and jewels. */
export const royalRobe =
  (cloth = '#7A1F1A', cut = '#A33A2C', stones: readonly string[] = gems): ClothesDrawing =>
  (random) =>
    shoulders(cloth) +
    fillPath(
      drawStrands(random, [-290, 250, -170, 196], [-280, 320, -150, 310], 9, 4) +
        drawStrands(random, [170, 196, 290, 250], [150, 310, 280, 320], 9, 3),
      cut,
    ) +
    drawOutlinedShape(
      'M-150 176Q-90 250 0 258Q90 250 150 176L112 160Q70 206 0 210Q-70 206 -112 160Z',
      gold,
      ink,
    ) +
    fillPath('M-42 244H42V330H-42Z', gold) +
    fillPath('M-46 246h5v80h-5ZM41 246h5v80h-5Z', ink) +
    createArray(9, (k) => {
      // Shifts 0..8 to -4..4, so the middle jewel has i = 0 and both halves of the collar can be
      // worked out from the sign.
      const i = k - 4;
      // Radians from the bottom of the arc. The middle jewel lands at (0, 234) and the outermost
      // ones, at angles of ±1.08, near (±116, 162), which follows the curve of the gold collar.
      const angle = i * 0.27;
      // Odd places get a round pearl and even places a square stone; -3 % 2 is -1, which still
      // counts as true. Math.abs(i / 2) gives 2, 1, 0, 1, 2 across the even places, so the stones
      // match left and right. The stones array needs at least one color, because the lookups
      // assert that a value exists.
      return placeDrawing(
        Math.sin(angle) * 132,
        118 + Math.cos(angle) * 116 - (1 - Math.cos(angle)) * 20,
        1,
        i % 2
          ? drawCircle(0, 0, 9, parchmentLight, `stroke="${ink}" stroke-width="3"`)
          : fillPath('M-12 -13H12V13H-12Z', ink) +
              fillPath('M-9 -10H9V10H-9Z', stones[Math.abs(i / 2) % stones.length]!) +
              fillPath(taperedStroke(-6, -5, 0.3, 9, 1.6), parchmentLight),
        -angle * 46,
      );
    }).join('') +
    fillPath('M-22 274H22V306H-22Z', ink) +
    fillPath('M-17 279H17V301H-17Z', stones.at(-1)!) +
    fillPath(taperedStroke(-11, 286, 0.1, 20, 2), parchmentLight);

/** A shirt of chain mail with a stitched collar. */
export const chainMailShirt =
  (collar = '#7A1F1A', seed = 32): ClothesDrawing =>
  () => {
    // One path string collects all the links, so the whole mail is a single filled element instead
    // of hundreds. The random argument is left out, so the same collar and seed give the same
    // shirt.
    let rings = '';
    // Rows are 13 apart, an odd step, so y changes between even and odd and every second row
    // shifts by 8, about half a link. An even step would line the links up in columns. The width
    // test follows the slope of the shoulders: at y 176 it keeps |x| below 137.6, and from y 241
    // on it lets the full row through.
    for (let y = 176; y < 320; y += 13)
      for (let x = -300; x < 300; x += 17)
        if (Math.abs(x) < (y - 150) * 2.6 + 70)
          rings += `M${x + (y % 2 ? 8 : 0)} ${y}q8 13 16 0l-3 0q-5 7 -10 0Z`;
    // The collar is painted after the rings and hides the ends of the upper rows, and the stitches
    // come last to lie on the collar.
    return (
      shoulders('#3E474C') +
      fillPath(rings, '#AEB5B2') +
      drawOutlinedShape('M-150 174Q0 250 150 174L170 200Q0 290 -170 200Z', collar, ink, 5) +
      drawStitches(createStitchBorder(seed, 35, 1, 2), 7.5, [goldLight, gold], 0, 238)
    );
  };

/** Armour of small plates laced together. */
export const scaleArmour =
  (metal = '#B98A3C', shade = '#7A5420', cloak = '#5B3A24'): ClothesDrawing =>
  (random) => {
    // Plates and their dark backing are gathered apart and filled one after the other. A backing
    // reaches about 26 down while rows are 22 apart, so painting plate by plate would let the ink
    // of one row cut into the plates above or below it.
    let plates = '';
    let shadows = '';
    for (let row = 0; row < 7; row++)
      for (let i = -9; i <= 9; i++) {
        // Odd rows move by 13, half of the 26 between columns, so the plates overlap like bricks
        // or roof tiles.
        const x = i * 26 + (row % 2 ? 13 : 0);
        // Rows sink by a tenth of the distance from the middle, so a plate at x = 234 in row 0
        // sits at 193.4 instead of 170 and the row bends with the shoulders.
        const y = 170 + row * 22 + Math.abs(x) * 0.1;
        // The backing is exactly one column wide, so neighbours touch and no cloth shows between
        // them.
        shadows += `M${formatSvgNumber(x - 13)} ${formatSvgNumber(y)}h26v16q-13 20 -26 0Z`;
        // The plate covers x - 10 to x + 7 of a backing that runs from x - 13 to x + 13. That
        // leaves 3 of ink on the left and 6 on the right, as if lit from the left.
        plates += `M${formatSvgNumber(x - 10)} ${formatSvgNumber(y)}h17v13q-8 16 -17 0Z`;
      }
    return (
      shoulders(shade) +
      fillPath(shadows, ink) +
      fillPath(plates, metal) +
      withMirrorImage(
        drawOutlinedShape('M-330 330Q-310 210 -196 178L-110 156Q-130 230 -176 330Z', cloak, ink) +
          fillPath(drawStrands(random, [-290, 230, -130, 170], [-300, 320, -190, 320], 9, 4), '#A97848'),
      ) +
      withMirrorImage(
        drawCircle(-118, 176, 17, gold, `stroke="${ink}" stroke-width="5"`) +
          drawCircle(-118, 176, 7, madder),
      )
    );
  };

/** A fur cloak with a golden pin. */
export const furCloak =
  (fur = '#5B4030', cut = '#B98A5E', under = '#7A1F1A'): ClothesDrawing =>
  (random) =>
    shoulders(under) +
    drawOutlinedShape(
      'M-330 330L-316 240L-300 236L-290 206L-262 208L-246 180L-216 186L-196 164L-160 170L-130 148L-100 160L-66 138Q0 226 66 138L100 160L130 148L160 170L196 164L216 186L246 180L262 208L290 206L300 236L316 240L330 330H130Q90 250 0 256Q-90 250 -130 330Z',
      fur,
      ink,
    ) +
    fillPath(
      drawStrands(random, [-280, 220, -80, 160], [-290, 320, -110, 230], 18, 4, 6, 0.2) +
        drawStrands(random, [80, 160, 280, 220], [110, 230, 290, 320], 14, 3.2, -6, 0.2) +
        drawStrands(random, [-250, 260, -120, 240], [-260, 326, -140, 300], 8, 4, 4),
      cut,
    ) +
    drawCircle(0, 246, 27, gold, `stroke="${ink}" stroke-width="6"`) +
    drawCircle(0, 246, 15, goldDark) +
    drawCircle(0, 246, 9, madder);

/** A short coat with golden braids over an embroidered shirt, as rebels and officers wore it. */
export const braidedCoat =
  (cloth = '#22303A', cut = '#4C6068', cord: string = gold): ClothesDrawing =>
  (random) => {
    // Only the right half is drawn here; withMirrorImage supplies the left, so all x values must
    // stay on the positive side.
    const braids = createArray(4, (i) => {
      // Each braid starts 9 closer to the middle than the one above, going 60, 51, 42, 33. This
      // keeps the buttons by the slanted edge of the shirt opening, which is at about 59 beside
      // the first and 28 beside the last.
      const x = 60 - i * 9;
      const y = 206 + i * 30;
      return (
        strokePath(`M${x} ${y}q30 -16 62 -2q22 12 8 24q-16 8 -18 -8`, cord, 5.5, 'stroke-linecap="round"') +
        drawCircle(x, y, 6.5, goldLight)
      );
    }).join('');
    // Drawn around the origin so that the same strip can be placed twice, turned 66 one way and 66
    // the other. The fixed seed keeps the embroidery the same for every random source.
    const collar = drawStitches(createStitchBorder(7, 17, 2, 2), 6.2, [madder, ink], 0, 0, 'cross');
    return (
      shoulders(cloth) +
      fillPath('M-62 140L0 300L62 140L78 150L20 320H-20L-78 150Z', parchmentLight) +
      fillPath('M-62 140L0 262L62 140L50 150Q0 190 -50 150Z', parchmentLight) +
      placeDrawing(-44, 214, 1, collar, 66) +
      placeDrawing(44, 214, 1, collar, -66) +
      withMirrorImage(braids) +
      fillPath(
        drawStrands(random, [-280, 250, -150, 196], [-270, 320, -150, 300], 9, 3) +
          drawStrands(random, [150, 196, 280, 250], [150, 300, 270, 320], 9, 2),
        cut,
      )
    );
  };

/** A buttoned uniform with a standing collar and cords across the chest. */
export const buttonedUniform =
  (cloth = '#2C4A5E', cut = '#5E86A0', facing: string = madder, cord: string = gold): ClothesDrawing =>
  (random) =>
    shoulders(cloth) +
    fillPath(folds(random), cut) +
    drawOutlinedShape('M-64 136Q0 176 64 136L70 176Q0 216 -70 176Z', facing, ink, 5) +
    strokePath('M-66 168Q0 206 66 168', cord, 5) +
    withMirrorImage(
      createArray(
        3,
        (i) =>
          strokePath(`M0 ${222 + i * 34}H${96 - i * 6}`, cord, 8, 'stroke-linecap="round"') +
          drawCircle(100 - i * 6, 222 + i * 34, 9, cord, `stroke="${ink}" stroke-width="3"`),
      ).join('') +
        drawOutlinedShape('M150 172Q214 176 262 214L244 240Q200 206 146 202Z', cord, ink, 5) +
        fillPath(
          createArray(8, (i) => taperedStroke(160 + i * 12, 206 + i * 4.5, 1.4, 34, 4)).join(''),
          goldDark,
        ),
    ) +
    createArray(3, (i) => drawCircle(0, 222 + i * 34, 8, goldLight, `stroke="${ink}" stroke-width="3"`)).join(
      '',
    );

/**
 * Built once when the module loads, since it depends on no option. The outlines of the collar
 * points are left open at the top, so no ink line marks the short edge beside the neck.
 */
const shirtFront =
  fillPath('M-58 140L0 310L58 140Q0 190 -58 140Z', parchmentLight) +
  fillPath('M-50 146L-6 178L-46 196L-66 148ZM50 146L6 178L46 196L66 148Z', parchmentLight) +
  strokePath('M-50 146L-6 178L-46 196L-66 148M50 146L6 178L46 196L66 148', ink, 3);

export type Neckwear = 'bow' | 'tie' | 'cravat';

/**
 * The Record type makes the compiler demand a drawing for each Neckwear name, so a new name has to
 * be added in both places. All entries are centred on x = 0 and cover the spot near y 178 where
 * the collar points almost meet.
 */
const neckwear: Record<Neckwear, string> = {
  bow: fillPath('M-2 178L-38 158V202ZM2 178L38 158V202ZM-9 167H9V191H-9Z', ink),
  tie:
    fillPath('M-13 168H13L8 186L18 262L0 286L-18 262L-8 186Z', madder) +
    fillPath(taperedStroke(-6, 200, 1.5, 60, 3), '#C9583C'),
  cravat:
    drawOutlinedShape(
      'M-46 148Q0 186 46 148L50 180Q30 196 26 220Q0 250 -26 220Q-30 196 -50 180Z',
      parchmentLight,
      ink,
      4,
    ) +
    fillPath(
      taperedStroke(-22, 176, 1.2, 40, 2.4) +
        taperedStroke(8, 178, 1.6, 40, 2.4) +
        taperedStroke(22, 174, 1.9, 36, 2),
      '#B9A27A',
    ),
};

/**
 * All fields are optional, and gentlemanSuit also accepts no argument at all. Cloth, cut and neck
 * have defaults there, while a missing waistcoat or order simply leaves its shapes out.
 */
export interface SuitLook {
  cloth?: string;
  /**
   * Colors both the lapels and the fold strands, so the two cannot be set apart.
   */
  cut?: string;
  neck?: Neckwear;
  /**
   * Painted in two layers, one beneath the shirt front and one over its lower part, so that the
   * shirt shows only in the opening.
   */
  waistcoat?: string;
  /** Color of a sash worn with the star of an order. */
  order?: string;
}

/** The coat, lapels and white shirt of a gentleman of the nineteenth century. */
export const gentlemanSuit =
  ({ cloth = '#2B2A33', cut = '#55535E', neck = 'bow', waistcoat, order }: SuitLook = {}): ClothesDrawing =>
  (random) =>
    shoulders(cloth) +
    (waistcoat ? fillPath('M-70 144L-40 330H40L70 144L0 250Z', waistcoat) : '') +
    shirtFront +
    (waistcoat
      ? fillPath('M-46 220L0 300L46 220L60 330H-60Z', waistcoat) + strokePath('M-46 220L0 300L46 220', ink, 4)
      : '') +
    (order
      ? fillPath('M-150 172L-96 158L150 330H50Z', order) +
        strokePath('M-96 158L150 330M-150 172L50 330', ink, 4)
      : '') +
    drawOutlinedShape('M-64 140L-16 320H-130L-104 210L-126 204Z', cut, ink, 4) +
    drawOutlinedShape('M64 140L16 320H130L104 210L126 204Z', cut, ink, 4) +
    fillPath(drawStrands(random, [-280, 250, -160, 200], [-260, 320, -150, 320], 8, 3.4), cut) +
    neckwear[neck] +
    (order
      ? placeDrawing(
          -150,
          252,
          1,
          fillPath(
            createArray(8, (i) => taperedStroke(0, 0, (i * Math.PI) / 4, 36, 9)).join(''),
            ink,
            `stroke="${ink}" stroke-width="7" stroke-linejoin="round"`,
          ) +
            fillPath(
              createArray(8, (i) => taperedStroke(0, 0, (i * Math.PI) / 4, 35, 9)).join(''),
              goldLight,
            ) +
            drawCircle(0, 0, 11, madder, `stroke="${ink}" stroke-width="3"`),
        )
      : '');

/** An embroidered white shirt under an open waistcoat. */
export const embroideredShirt =
  (waistcoat = '#7A1F1A', seed = 12, edge: string = gold): ClothesDrawing =>
  () => {
    // Uses its own fixed seed, so the seed parameter changes only the chest panel and never the
    // collar strips.
    const collar = drawStitches(createStitchBorder(5, 17, 1, 2), 6.4, [madder, ink], 0, 0, 'cross');
    // The edging strips share the slanted border of the waistcoat panels from (±190, 184) to
    // (±120, 320). Moving one without the other would open a gap or an overlap.
    return (
      shoulders(parchmentLight) +
      fillPath('M-60 138Q0 216 60 138L84 148Q0 262 -84 148Z', parchmentLight) +
      fillPath('M-320 320Q-300 214 -190 184L-120 320ZM320 320Q300 214 190 184L120 320Z', waistcoat) +
      fillPath('M-190 184L-120 320H-104L-174 178ZM190 184L120 320H104L174 178Z', edge) +
      strokePath('M-174 178L-104 320M174 178L104 320', ink, 4) +
      drawStitches(createStitchBorder(seed, 25, 3, 3), 6.4, [madder, ink, forest], 0, 262, 'cross') +
      placeDrawing(-70, 190, 1, collar, -38 + 76) +
      placeDrawing(70, 190, 1, collar, 38 - 76)
    );
  };

/** A shepherd's coat with white fleece at the collar. */
export const sheepskinCoat =
  (hide = '#B98252', fleece = '#F1E4C4'): ClothesDrawing =>
  (random) => {
    // Fifteen outlined circles run down the left side from (-52, 138) to (-122, 328), with every
    // second one pushed 12 outward for a ragged edge. Dividing by 14 makes the last t exactly 1.
    const tufts = createArray(15, (i) => {
      const t = i / 14;
      const x = 52 + t * 70;
      const y = 138 + t * 190;
      return drawCircle(-x - (i % 2) * 12, y, 24, fleece, `stroke="${ink}" stroke-width="5"`);
    }).join('');
    // Repeats the same centres with radius 22 and no outline. Painted over the tufts, these discs
    // hide the ink where circles overlap and leave only the outer rim, so both position formulas
    // must stay equal.
    const fill2 = createArray(15, (i) => {
      const t = i / 14;
      return drawCircle(-(52 + t * 70) - (i % 2) * 12, 138 + t * 190, 22, fleece);
    }).join('');
    // Each curl takes three values from random in a fixed order: place along the collar, distance
    // outward, then angle. This runs before folds(random) below, so moving it or changing the
    // count also changes the folds that a given random sequence produces.
    const curls = createArray(26, () => {
      const t = random();
      return taperedStroke(-(46 + t * 70) - random() * 30, 134 + t * 190, random() * 6, 14, 2.6, 5);
    }).join('');
    // The fleece goes last to cover the edges of the shirt opening. Its curls are made once and
    // mirrored, so both sides match.
    return (
      shoulders(hide) +
      fillPath(folds(random), '#8A5A34') +
      fillPath('M-62 140L0 330L62 140Q0 190 -62 140Z', parchmentLight) +
      drawStitches(createStitchBorder(9, 9, 2, 2), 6.4, [madder, ink], 0, 270, 'cross') +
      withMirrorImage(tufts + fill2 + fillPath(curls, '#C3AC80'))
    );
  };

/** A bishop's robe with a white stole and dark crosses. */
export const bishopRobe =
  (cloth = '#7A1F1A', cut = '#A33A2C', crosses: string = ink): ClothesDrawing =>
  (random) =>
    shoulders(cloth) +
    fillPath(folds(random), cut) +
    drawOutlinedShape(
      'M-170 168Q-90 262 0 268Q90 262 170 168L118 152Q70 200 0 206Q-70 200 -118 152Z',
      parchmentLight,
      ink,
    ) +
    drawOutlinedShape('M-36 250H36V340H-36Z', parchmentLight, ink) +
    placeDrawing(-112, 224, 1, drawWideningCross(0, 0, 44, crosses, 10), 42) +
    placeDrawing(112, 224, 1, drawWideningCross(0, 0, 44, crosses, 10), -42) +
    drawWideningCross(0, 306, 48, crosses, 11);

/** A draped cloth with a pin on one shoulder, as Thracians and Greeks wore it. */
export const drapedCloth =
  (cloth = '#EFE2C2', cut = '#C9B083', edge: string = paletteColors.plum, skin = '#DDAF7C'): ClothesDrawing =>
  (random) =>
    fillPath('M-320 320Q-300 214 -196 182Q-100 160 -60 138H60Q100 160 196 182Q300 214 320 320Z', skin) +
    drawOutlinedShape('M-196 182Q-100 160 -72 146Q-10 250 200 330H-330Q-300 214 -196 182Z', cloth, ink) +
    fillPath(
      drawStrands(random, [-230, 204, -90, 166], [-260, 330, 130, 330], 14, 4.4, -12) +
        drawStrands(random, [-150, 190, -90, 170], [-60, 330, 90, 330], 6, 3.6, -10),
      cut,
    ) +
    strokePath('M-76 148Q-14 244 206 322', edge, 15) +
    strokePath('M-84 150Q-20 250 200 334M-66 144Q-6 236 212 310', ink, 3.5) +
    drawCircle(-96, 172, 20, gold, `stroke="${ink}" stroke-width="5"`) +
    drawCircle(-96, 172, 9, madder) +
    strokePath('M60 138Q100 160 196 182Q300 214 320 320', ink, 6);
