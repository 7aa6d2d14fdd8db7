/*
 * Builds the markup of objects of cloth, wood, metal and faith, such as costumes, flags, icons, a
 * cradle and a bell, drawn around the origin with y growing downwards. Each drawing is one string
 * of shapes joined from back to front, so moving a piece changes what it covers. Two of them, the
 * costume and the arched icon, are functions that take colours and return the drawing; the rest
 * are drawings already. The random source comes from the caller and serves only the loose strands
 * and the bust on the tiles, so drawings without those come out the same each time.
 */
import {
  clipDrawing,
  placeDrawing,
  drawCircle,
  circlePath,
  drawStitches,
  fillPath,
  createStitchBorder,
  taperedStroke,
  strokePath,
  paletteColors,
  createArray,
} from '../kit';
import { drawWalkingLion } from '../lion';
import { bishopRobe } from '../people/dress';
import { beardStyles } from '../people/hair';
import { drawWideningCross } from '../people/headgear';
import { drawBust } from '../people/person';
import { withMirrorImage, drawOutlinedShape, drawStrands } from '../people/strands';
import { drawJewel, type ArtifactDrawing } from './metalwork';

/**
 * `ink` outlines nearly everything, and volume comes from a second, darker path without an outline
 * on the right side. That path repeats the right edge of the shape below it: the coat and its
 * shade share the points from 56 -140 to 118 214, so an edit to one outline must be made in both.
 * The two flags also share their cloth and stripe paths. Only two stripes are painted on each; the
 * top one is the cloth showing through, which is why the Samara flag starts from `madder` and the
 * Shipka flag from `parchmentLight`.
 */
const {
  ink,
  gold,
  goldDark,
  goldLight,
  madder,
  madderDark,

  parchmentLight,
  forest,
  indigo,
} = paletteColors;
/**
 * Fills the poles of both flags, the rocker of the cradle, the walking stick and the beam of the
 * bell. The boards of the arched icon and of the tiles have their own browns written in place, so
 * a change here does not reach them.
 */
const wood = '#6B4630';
/**
 * A thin line of light along a piece of `wood`, which must follow the lean of that piece. The
 * flagpoles drift about 13 to the right on their way down, so their line runs at 1.55 radians,
 * just short of upright, and moves some 9 to the right over its length of 440. The walking stick
 * is drawn upright with 1.57 and tilted afterwards together with its line, and the beam of the
 * bell lies flat with 0.
 */
const woodCut = '#B58452';
/**
 * The lit face of the belt buckle and of the sabre blades; `steelDark` is laid over its right side
 * in both.
 */
const steel = '#BFC6C8';
/**
 * Besides shading `steel`, this is the whole colour of the hanger and the clapper of the bell,
 * where no lighter steel lies beside it. Darkening it for the sake of a shadow therefore darkens
 * those parts too.
 */
const steelDark = '#6F797E';

/** An embroidered dress with an apron and a silver belt. */
export const embroideredCostume =
  ({ dress = '#28242C', apron = '#9B2D20', belt = '#3F5A36' } = {}): ArtifactDrawing =>
  (random) =>
    drawOutlinedShape(
      'M-52 -206H52L96 -190L184 -70L132 -28L92 -80V-10L132 204H-132L-92 -10V-80L-132 -28L-184 -70L-96 -190Z',
      parchmentLight,
      ink,
      8,
    ) +
    fillPath('M40 -204L96 -190L184 -70L132 -28L92 -80V-10L132 204H70Q80 20 40 -204Z', '#D9C79C') +
    drawOutlinedShape('M-78 -196L-40 -206Q0 -150 40 -206L78 -196L84 -6H-84Z', dress, ink, 7) +
    fillPath('M-40 -206Q0 -150 40 -206L46 -8H-46Z', parchmentLight) +
    drawStitches(createStitchBorder(11, 9, 2, 3), 8, [madder, ink, forest], 0, -130, 'cross') +
    drawStitches(createStitchBorder(11, 9, 2, 3), 8, [madder, ink, forest], 0, -86, 'cross') +
    drawOutlinedShape('M-70 22H70L88 190H-88Z', apron, ink, 7) +
    createArray(4, (i) =>
      drawStitches(
        createStitchBorder(14 + i, 15, 1, 3),
        8,
        [goldLight, ink, '#7DA05A'],
        0,
        56 + i * 38,
        'cross',
      ),
    ).join('') +
    drawOutlinedShape('M-88 -22H88V22H-88Z', belt, ink, 6) +
    [-34, 34]
      .map(
        (x) =>
          drawOutlinedShape(
            `M${x} 26Q${x - 34} 10 ${x - 30} -16Q${x} -30 ${x + 30} -16Q${x + 34} 10 ${x} 26Z`,
            '#D5D8D0',
            ink,
            5,
          ) + drawJewel(x, -2, 9, madder),
      )
      .join('') +
    withMirrorImage(
      placeDrawing(
        -146,
        -62,
        1,
        drawStitches(createStitchBorder(5, 7, 1, 2), 7, [madder, ink], 0, 0, 'cross'),
        48,
      ),
    ) +
    fillPath(drawStrands(random, [-116, 100, -96, 40], [-124, 196, -98, 196], 4, 4), '#C3AC80');

/** The coat of a volunteer of Shipka, with a cap and a medal. */
export const volunteerUniform: ArtifactDrawing = () =>
  drawOutlinedShape(
    'M-56 -140H56L120 -116L190 60L132 84L104 10L118 214H-118L-104 10L-132 84L-190 60L-120 -116Z',
    '#2B3A33',
    ink,
    8,
  ) +
  fillPath('M30 -140H56L120 -116L190 60L132 84L104 10L118 214H40Q60 20 30 -140Z', '#18231E') +
  drawOutlinedShape('M-62 -152Q0 -120 62 -152L66 -112Q0 -78 -66 -112Z', madder, ink, 6) +
  strokePath('M0 -96V214', ink, 6) +
  [-66, -14, 38, 90]
    .flatMap((y) => [-28, 28].map((x) => drawCircle(x, y, 10, goldLight, `stroke="${ink}" stroke-width="4"`)))
    .join('') +
  drawOutlinedShape('M-110 128H110V160H-110Z', '#8A5634', ink, 6) +
  drawOutlinedShape('M-24 122H24V166H-24Z', gold, ink, 5) +
  withMirrorImage(
    drawOutlinedShape('M-124 -112L-70 -134L-60 -112L-118 -88Z', madder, ink, 5) +
      drawOutlinedShape('M-186 44L-128 68L-134 90L-194 64Z', madder, ink, 5),
  ) +
  drawOutlinedShape('M-62 -166Q-72 -238 0 -242Q72 -238 62 -166Q0 -186 -62 -166Z', '#241614', ink, 7) +
  fillPath(
    createArray(18, (i) => taperedStroke(-50 + (i % 6) * 18, -222 + Math.floor(i / 6) * 16, 1.4, 13, 3)).join(
      '',
    ),
    '#7A5642',
  ) +
  drawWideningCross(0, -180, 38, goldLight, 8) +
  strokePath('M72 -40V-10', madder, 14) +
  drawWideningCross(72, 34, 46, goldLight, 12);

/** The Samara flag: three colors, a golden cross and a saint in the middle. */
export const samaraFlag: ArtifactDrawing = (random) =>
  drawOutlinedShape('M-200 -236H-180L-166 236H-188Z', wood, ink, 6) +
  fillPath(taperedStroke(-190, -220, 1.55, 440, 3), woodCut) +
  drawOutlinedShape('M-190 -262L-170 -226H-210Z', gold, ink, 5) +
  drawOutlinedShape(
    'M-180 -180Q-80 -206 20 -176T210 -184L196 -60L212 66Q110 90 10 62T-172 70Z',
    madder,
    ink,
    8,
  ) +
  fillPath('M-178 -98Q-80 -124 20 -94T202 -102L200 -20Q106 4 12 -24T-174 -14Z', parchmentLight) +
  fillPath('M-174 -14Q-80 -52 12 -24T200 -20L211 64Q110 88 10 60T-172 68Z', '#3E5688') +
  fillPath(
    drawStrands(random, [-160, -170, 190, -176], [-160, 60, 190, 60], 13, 3, 8, 0.3),
    ink,
    'opacity=".4"',
  ) +
  `<g stroke="${ink}" stroke-width="10" stroke-linejoin="round">${fillPath('M-8 -160H40V-84H116V-32H40V40H-8V-32H-84V-84H-8Z', gold)}</g>` +
  fillPath('M-8 -160H40V-84H116V-32H40V40H-8V-32H-84V-84H-8Z', gold) +
  fillPath(
    createArray(8, (i) =>
      taperedStroke(16 + Math.cos(i * 0.785) * 44, -58 + Math.sin(i * 0.785) * 44, i * 0.785, 34, 6),
    ).join(''),
    ink,
  ) +
  drawCircle(16, -58, 38, goldLight, `stroke="${ink}" stroke-width="5"`) +
  fillPath('M-4 -40Q-10 -84 16 -86Q42 -84 36 -40Q30 -22 16 -20Q2 -22 -4 -40Z', '#4A2C24') +
  fillPath('M2 -54Q2 -74 16 -74Q30 -74 30 -54Q26 -40 16 -38Q6 -40 2 -54Z', '#F0CFA2') +
  fillPath(circlePath(11, -58, 2.4) + circlePath(21, -58, 2.4) + taperedStroke(12, -47, 0, 9, 2), ink) +
  fillPath(
    createArray(15, (i) => taperedStroke(206 - (i % 2) * 6, -176 + i * 16, 0.2, 20, 4)).join(''),
    gold,
  );

/** The white, green and red flag of Shipka with a golden lion. */
export const shipkaFlag: ArtifactDrawing = (random) =>
  drawOutlinedShape('M-200 -236H-180L-166 236H-188Z', wood, ink, 6) +
  fillPath(taperedStroke(-190, -220, 1.55, 440, 3), woodCut) +
  drawOutlinedShape('M-190 -262L-170 -226H-210Z', gold, ink, 5) +
  drawOutlinedShape(
    'M-180 -180Q-80 -206 20 -176T210 -184L196 -60L212 66Q110 90 10 62T-172 70Z',
    parchmentLight,
    ink,
    8,
  ) +
  fillPath('M-178 -98Q-80 -124 20 -94T202 -102L200 -20Q106 4 12 -24T-174 -14Z', '#3F7A52') +
  fillPath('M-174 -14Q-80 -52 12 -24T200 -20L211 64Q110 88 10 60T-172 68Z', '#B3402C') +
  fillPath(
    drawStrands(random, [-160, -170, 190, -176], [-160, 60, 190, 60], 13, 3, 8, 0.3),
    ink,
    'opacity=".3"',
  ) +
  placeDrawing(16, 40, 1.5, drawWalkingLion({ coat: gold, dark: '#8A6A24', cut: goldLight, ink }));

/** An icon of a saint under an arch, on a golden board. */
export const archedIcon =
  (robe = '#4A2C24', cap = '#28211F'): ArtifactDrawing =>
  (random) =>
    drawOutlinedShape('M-150 -216H150V216H-150Z', '#8A5634', ink, 9) +
    drawOutlinedShape('M-124 -190H124V190H-124Z', gold, ink, 6) +
    fillPath(
      createArray(40, (i) =>
        taperedStroke(Math.cos(i * 0.157) * 92, -66 + Math.sin(i * 0.157) * 92, i * 0.157, 60, 4),
      ).join(''),
      goldLight,
    ) +
    drawOutlinedShape('M-118 190Q-120 60 -56 30H56Q120 60 118 190Z', robe, ink, 7) +
    fillPath('M40 30H56Q120 60 118 190H60Q80 90 40 30Z', '#2E1A14') +
    drawOutlinedShape('M-26 34H26L34 190H-34Z', parchmentLight, ink, 5) +
    drawWideningCross(0, 132, 64, madder, 13) +
    drawCircle(0, -66, 88, goldLight, `stroke="${ink}" stroke-width="7"`) +
    drawCircle(0, -66, 76, 'none', `stroke="${madder}" stroke-width="5"`) +
    drawOutlinedShape(
      'M-44 -70Q-48 -126 0 -128Q48 -126 44 -70L40 -20Q30 34 0 50Q-30 34 -40 -20Z',
      '#E0B080',
      ink,
      6,
    ) +
    drawOutlinedShape('M-50 -84Q-62 -150 0 -154Q62 -150 50 -84Q0 -116 -50 -84Z', cap, ink, 5) +
    drawOutlinedShape(
      'M-44 -40Q-20 -14 0 -18Q20 -14 44 -40L40 20Q30 84 0 96Q-30 84 -40 20Z',
      '#CDC0A8',
      ink,
      5,
    ) +
    fillPath(drawStrands(random, [-34, -10, 34, -10], [-14, 76, 14, 76], 9, 3), '#8A7C70') +
    fillPath(
      taperedStroke(-34, -66, 0, 24, 4.4) +
        taperedStroke(10, -66, 0, 24, 4.4) +
        taperedStroke(-36, -78, -0.16, 28, 4) +
        taperedStroke(8, -80, 0.16, 28, 4) +
        taperedStroke(0, -64, 1.57, 34, 4),
      ink,
    ) +
    drawOutlinedShape('M-92 90Q-70 60 -54 84L-48 128Q-76 136 -92 90Z', '#E0B080', ink, 5);

/** The thin shirt of a samodiva. In the tales, whoever hides it keeps her. */
export const samodivaShirt: ArtifactDrawing = (random) =>
  drawOutlinedShape(
    'M-46 -196Q0 -160 46 -196L110 -172L214 -60L156 -4L104 -60L150 196Q90 214 40 196Q0 216 -40 196Q-90 214 -150 196L-104 -60L-156 -4L-214 -60L-110 -172Z',
    '#E4EFE4',
    ink,
    8,
  ) +
  fillPath(
    'M30 -188L46 -196L110 -172L214 -60L156 -4L104 -60L150 196Q120 206 90 206Q90 0 30 -188Z',
    '#B4D0C8',
  ) +
  fillPath(drawStrands(random, [-84, -60, 80, -70], [-130, 190, 120, 190], 15, 4, 8, 0.2), '#8FB8B0') +
  drawStitches(createStitchBorder(8, 17, 2, 2), 7.4, ['#4E9163', '#B4587E'], 0, -120, 'cross') +
  drawStitches(createStitchBorder(8, 31, 2, 2), 7.4, ['#4E9163', '#B4587E'], 0, 160, 'cross') +
  drawOutlinedShape('M-108 2Q0 34 108 2L112 34Q0 68 -112 34Z', '#E8CF83', ink, 6) +
  [-70, -24, 24, 70].map((x) => drawJewel(x, 34 - Math.abs(x) * 0.14, 9, '#4E9163')).join('') +
  fillPath(
    [
      [-190, -150],
      [196, -140],
      [-186, 110],
      [190, 90],
    ]
      .map(
        ([x, y]) =>
          `M${x} ${y! - 26}L${x! + 7} ${y! - 7}L${x! + 26} ${y}L${x! + 7} ${y! + 7}L${x} ${y! + 26}L${x! - 7} ${y! + 7}L${x! - 26} ${y}L${x! - 7} ${y! - 7}Z`,
      )
      .join(''),
    goldLight,
    `stroke="${ink}" stroke-width="4"`,
  );

/** The belt of a zduhach, a man who fights storms in his sleep. */
export const stormFighterBelt: ArtifactDrawing = () => {
  // The front band of the belt, which lies above a narrower second band drawn 110 lower. Both have
  // the same top edge, and only the bottom edge differs. At the right end this one covers -110 to
  // -20, and the lower one, once moved, 0 to 70, which leaves a gap of 20; at the left end the gap
  // is 10. Widening this band downwards without moving the other closes that gap. The dashed seams
  // below are separate paths that keep 14 to 20 inside its ends, so they have to be moved by hand
  // when the band changes.
  const strap = 'M-206 -40Q-100 -130 20 -90Q130 -50 206 -110V-20Q130 50 10 10Q-100 -30 -200 60Z';
  // The bands and seams come first because the buckle has to hide their middle. The buckle is a
  // disc of radius 74 around (0, -36) with an indigo disc of 50 on top, leaving a steel rim 24
  // wide. The dark arc on the rim uses the same radius and starts at (48, -92), a point on that
  // circle, so it must change together with the disc, and it is drawn before the indigo disc,
  // which covers its inner part. The lightning bolts at -130 and 120 stay clear of the rim; the
  // right one sits 4 higher.
  return (
    placeDrawing(
      0,
      110,
      1,
      drawOutlinedShape(
        'M-206 -40Q-100 -130 20 -90Q130 -50 206 -110V-40Q130 20 10 -20Q-100 -60 -200 20Z',
        '#5B3520',
        ink,
        7,
      ),
    ) +
    drawOutlinedShape(strap, '#8A5634', ink, 9) +
    strokePath(
      'M-196 -24Q-100 -112 20 -72Q130 -34 198 -90M-192 40Q-100 -50 14 -8Q130 32 198 -34',
      goldLight,
      6,
      'stroke-dasharray="14 9"',
    ) +
    [-130, 120]
      .map((x) =>
        placeDrawing(
          x,
          -36 + (x > 0 ? -4 : 0),
          1,
          drawOutlinedShape('M-12 -40L26 -42L8 -10L32 -12L-18 44L-6 6L-30 8Z', '#F8E068', ink, 5),
        ),
      )
      .join('') +
    drawOutlinedShape(circlePath(0, -36, 74), steel, ink, 9) +
    fillPath('M48 -92A74 74 0 0 1 -10 37Q70 10 48 -92Z', steelDark) +
    drawCircle(0, -36, 50, indigo, `stroke="${ink}" stroke-width="6"`) +
    strokePath(
      'M-28 -36Q-20 -66 6 -58Q30 -46 16 -26Q2 -12 -8 -26Q-12 -40 2 -42',
      parchmentLight,
      9,
      'stroke-linecap="round"',
    ) +
    fillPath(taperedStroke(-56, -54, -0.9, 40, 7, -5), '#FFFFFF')
  );
};

/** The empty cradle of a nav, a spirit of Bulgarian tales. */
export const emptyCradle: ArtifactDrawing = () =>
  strokePath('M-150 -180L-112 0M150 -180L112 0M-150 -180H150', ink, 17) +
  strokePath('M-150 -180L-112 0M150 -180L112 0M-150 -180H150', '#C9A66B', 8) +
  drawOutlinedShape('M-190 -14H190L138 120H-138Z', '#9A6238', ink, 9) +
  fillPath('M90 -14H190L138 120H80Z', '#6E4426') +
  drawStitches(createStitchBorder(9, 33, 3, 2), 8, [goldLight, madder], -6, 52, 'cross') +
  drawOutlinedShape('M-176 -16Q-120 -74 -50 -50Q30 -20 90 -52Q150 -70 178 -14Z', parchmentLight, ink, 7) +
  fillPath(taperedStroke(-130, -34, -0.2, 110, 6, -8) + taperedStroke(20, -30, -0.2, 110, 6, -6), '#C9BE9A') +
  drawOutlinedShape('M-150 120Q0 190 150 120L160 148Q0 226 -160 148Z', wood, ink, 8) +
  placeDrawing(
    0,
    -120,
    1,
    drawOutlinedShape(
      'M0 -42Q-34 -30 -30 0Q-34 24 -20 34L-8 22L4 36L16 22L30 32Q36 -30 0 -42Z',
      '#DDE6E0',
      ink,
      5,
    ) + fillPath(circlePath(-9, -8, 4.4) + circlePath(11, -8, 4.4), ink),
  ) +
  drawJewel(-150, -180, 13, madder) +
  drawJewel(150, -180, 13, madder);

/** A rucksack, a hat and a walking stick. */
export const rucksackAndHat: ArtifactDrawing = (random) =>
  placeDrawing(
    0,
    0,
    1,
    drawOutlinedShape('M-10 -236H10L14 236H-14Z', wood, ink, 6) +
      fillPath(taperedStroke(-3, -220, 1.57, 440, 3), woodCut),
    24,
  ) +
  drawOutlinedShape(
    'M-128 -50Q-136 -120 -60 -124H60Q136 -120 128 -50L142 176Q140 206 110 206H-110Q-140 206 -142 176Z',
    '#8F7A3E',
    ink,
    9,
  ) +
  fillPath('M70 -124Q136 -120 128 -50L142 176Q140 206 110 206H60Q100 60 70 -124Z', '#65562A') +
  drawOutlinedShape('M-134 -46Q-120 -120 0 -122Q120 -120 134 -46L118 40H-118Z', '#A9924E', ink, 7) +
  drawOutlinedShape('M-74 76H74L82 180H-82Z', '#A9924E', ink, 7) +
  withMirrorImage(
    drawOutlinedShape('M-70 -10H-44V86H-70Z', '#6E4B2C', ink, 5) +
      drawOutlinedShape('M-78 44H-36V70H-78Z', gold, ink, 5),
  ) +
  fillPath(drawStrands(random, [-110, -60, 60, -80], [-100, 24, 60, 24], 9, 4), '#D2BC78') +
  placeDrawing(
    0,
    -116,
    1.1,
    drawOutlinedShape('M-62 -18Q-70 -86 -36 -92Q0 -78 36 -92Q70 -86 62 -18Z', '#5D6B3E', ink, 7) +
      drawOutlinedShape('M-112 -8Q-84 -34 0 -34Q84 -34 112 -8Q56 4 0 0Q-56 4 -112 -8Z', '#5D6B3E', ink, 7) +
      fillPath('M-63 -26Q0 -42 63 -26V-42Q0 -58 -63 -42Z', madder) +
      drawOutlinedShape('M50 -50Q70 -110 100 -124Q104 -80 66 -36Z', parchmentLight, ink, 4),
  ) +
  strokePath('M-30 116Q0 148 30 116', ink, 9, 'stroke-linecap="round"') +
  fillPath(circlePath(-26, 96, 7) + circlePath(26, 96, 7), ink);

/** A font with water, a cross and a dove, for the baptism of Bulgaria. */
export const baptismalFont: ArtifactDrawing = (random) =>
  drawWideningCross(0, 30, 170, goldLight, 20) +
  drawOutlinedShape(
    'M-150 20H150Q140 110 50 130L42 176H86L96 210H-96L-86 176H-42L-50 130Q-140 110 -150 20Z',
    '#D8D0BC',
    ink,
    9,
  ) +
  fillPath('M70 20H150Q140 110 50 130L42 176H86L96 210H30Q60 110 70 20Z', '#A79B88') +
  fillPath(
    'M-140 26Q-100 10 -60 26T20 26T100 26T140 26L132 50Q0 72 -132 50Z',
    '#6FA39A',
    `stroke="${ink}" stroke-width="5"`,
  ) +
  fillPath(drawStrands(random, [-110, 34, 60, 34], [-60, 44, 110, 40], 4, 4), '#FFFFFF') +
  drawWideningCross(0, 118, 56, madder, 13) +
  withMirrorImage(
    drawOutlinedShape(
      'M-8 -190Q-60 -240 -130 -232Q-120 -214 -146 -204Q-122 -194 -126 -178Q-100 -176 -96 -160Q-50 -156 -12 -160Z',
      parchmentLight,
      ink,
      6,
    ) +
      fillPath(
        taperedStroke(-122, -222, 0.4, 84, 4) +
          taperedStroke(-120, -198, 0.2, 84, 4) +
          taperedStroke(-98, -176, 0.1, 66, 4),
        '#A8905F',
      ),
  ) +
  drawOutlinedShape(
    'M0 -226Q22 -220 20 -196Q34 -160 12 -128L26 -104H-26L-12 -128Q-34 -160 -20 -196Q-22 -220 0 -226Z',
    parchmentLight,
    ink,
    6,
  ) +
  fillPath(circlePath(-7, -204, 3.4) + circlePath(7, -204, 3.4) + 'M-5 -198H5L0 -186Z', ink);

/** A captain's cap and two sabres, for the war of 1885, which young officers won. */
export const captainCapAndSabres: ArtifactDrawing = () => {
  // One upright sabre, kept as a string because it is placed twice. The tip is at (-10, -230), the
  // guard lies between 36 and 56, and the grip runs down to 126. The blade ends at 40, so the
  // guard drawn over it hides its cut end. The hand loop is the same curve stroked twice, 15 wide
  // in ink and then 7 wide in gold, which leaves an ink border of 4 on either side. The ropes of
  // the cradle and the bell are made the same way, so in each pair both curves must stay equal.
  const sabre =
    drawOutlinedShape('M-11 40Q30 -70 -10 -230Q70 -90 17 40Z', steel, ink, 7) +
    fillPath('M-10 -230Q70 -90 17 40H6Q50 -80 -10 -230Z', steelDark) +
    drawOutlinedShape('M-40 36H44V56H-40Z', gold, ink, 6) +
    drawOutlinedShape('M-13 56H15L20 126H-16Z', ink, ink, 5) +
    strokePath('M-34 54Q-56 100 -6 128', ink, 15) +
    strokePath('M-34 54Q-56 100 -6 128', gold, 7);
  // The second sabre takes the opposite offset and angle and a flip in x, which keeps the pair
  // symmetrical; a change to one needs the same change with the opposite sign in the other. The
  // cap comes last and covers the blades where they cross. Inside it the band goes over the crown,
  // and the peak over the lower edge of the band. The cockade is placed within the cap, so it
  // moves and grows with it: its centre ends at -20 + 1.18 × -50 = -79. Its circles go from
  // largest to smallest, or the gold would hide the rest.
  return (
    placeDrawing(-70, 90, 1, sabre, 34) +
    placeDrawing(70, 90, [-1, 1], sabre, -34) +
    placeDrawing(
      0,
      -20,
      1.18,
      drawOutlinedShape('M-112 -10L-138 -92Q0 -150 138 -92L112 -10Z', parchmentLight, ink, 8) +
        fillPath('M50 -124Q100 -112 138 -92L112 -10H60Z', '#C9BE9A') +
        drawOutlinedShape('M-116 34Q0 -10 116 34V-14Q0 -62 -116 -14Z', madder, ink, 7) +
        drawOutlinedShape('M-104 30Q0 -12 104 30Q70 78 0 72Q-70 78 -104 30Z', ink, ink, 6) +
        fillPath(taperedStroke(-76, 40, -0.15, 110, 6, 4), '#8E8078') +
        placeDrawing(
          0,
          -50,
          1,
          drawOutlinedShape(circlePath(0, 0, 27), gold, ink, 6) +
            drawCircle(0, 0, 15, forest) +
            drawCircle(0, 0, 8, parchmentLight),
        ),
    )
  );
};

/** The bell that started the April Uprising. */
export const uprisingBell: ArtifactDrawing = (random) =>
  drawOutlinedShape('M-170 -214H170V-176H-170Z', wood, ink, 7) +
  fillPath(taperedStroke(-150, -200, 0, 300, 5), woodCut) +
  drawOutlinedShape('M-26 -180H26V-144H-26Z', steelDark, ink, 6) +
  drawOutlinedShape(
    'M0 -150Q84 -144 90 -50Q96 50 164 116L156 146H-156L-164 116Q-96 50 -90 -50Q-84 -144 0 -150Z',
    gold,
    ink,
    9,
  ) +
  fillPath('M30 -146Q84 -136 90 -50Q96 50 164 116L156 146H60Q70 30 30 -146Z', goldDark) +
  fillPath('M-98 20Q0 52 98 20L108 46Q0 82 -108 46Z', madderDark, `stroke="${ink}" stroke-width="5"`) +
  drawWideningCross(0, 4, 74, goldLight, 14) +
  fillPath(drawStrands(random, [-66, -90, -40, -120], [-120, 110, -80, 120], 4, 7, 10), '#FFF6D4') +
  drawOutlinedShape(circlePath(6, 172, 28), steelDark, ink, 7) +
  strokePath('M34 178Q120 190 150 232', ink, 13) +
  strokePath('M34 178Q120 190 150 232', '#C9A66B', 6);

/** The icon of Saint Theodore, made of twenty clay tiles. */
export const saintTheodoreTiles: ArtifactDrawing = (random) => {
  // The face of the icon, 340 wide and 432 high. The same path serves as the clipping shape, the
  // background and the final outline, so these three cannot drift apart. The joints between the
  // tiles are written out separately, at steps of 85 across and 86 or 87 down, which gives four
  // columns and five rows, the twenty tiles. A new size for the board therefore needs new joints,
  // and also a new frame, which stands 20 outside it on each side.
  const board = 'M-170 -216H170V216H-170Z';
  // The saint is an ordinary bust described by options, moved 44 down and enlarged slightly. This
  // is the one step of the drawing that uses the random source. It is prepared here but joined in
  // later, between the halo and the joints: any earlier and the halo would cover it, any later and
  // the tiles would no longer seem to run through the face.
  const figure = placeDrawing(
    0,
    44,
    1.02,
    drawBust(
      {
        ground: 'ochre',
        skin: 'weathered',
        hair: 'brown',
        face: { brow: 1.1, stern: -0.4, nose: 8, age: 0.6, lid: 2 },
        back: 'full',
        top: 'swept',
        beard: beardStyles.full(20),
        moustache: 'drooping',
        dress: bishopRobe('#8A5A34', '#B98252', madderDark),
      },
      random,
    ),
  );
  // The halo has 40 strokes, 0.157 radians apart, which adds up to 6.28, about one full turn. Each
  // starts 118 from the centre and is 24 long, so it ends at 142, inside the disc of 150; number
  // 10 points straight down. A new number of strokes needs a new angle, as in the arched icon. The
  // joints are drawn twice, 7 wide in dark brown and then 2 wide in cream, shifted by 3 right and
  // down, which gives each groove a lit edge. The outline of the board stays outside the clipping,
  // which would cut off its outer half.
  return (
    drawOutlinedShape('M-190 -236H190V236H-190Z', '#6E4426', ink, 9) +
    clipDrawing(
      board,
      fillPath(board, '#E3CC98') +
        drawCircle(0, -2, 150, gold, `stroke="${madderDark}" stroke-width="9"`) +
        fillPath(
          createArray(40, (i) =>
            taperedStroke(Math.cos(i * 0.157) * 118, -2 + Math.sin(i * 0.157) * 118, i * 0.157, 24, 4),
          ).join(''),
          '#8A6A24',
        ) +
        figure +
        strokePath(
          'M-85 -216V216M0 -216V216M85 -216V216M-170 -130H170M-170 -43H170M-170 43H170M-170 130H170',
          '#3E2723',
          7,
        ) +
        strokePath(
          'M-82 -216V216M3 -216V216M88 -216V216M-170 -127H170M-170 -40H170M-170 46H170M-170 133H170',
          '#F4E3B4',
          2,
        ),
    ) +
    strokePath(board, ink, 7)
  );
};
