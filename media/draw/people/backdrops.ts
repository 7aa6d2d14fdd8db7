/*
 * Supplies what stands behind or beside the person in a portrait, as functions that take the skin
 * and a random source and return SVG markup. Some are such functions themselves; others, such as
 * the flag or the horse, are called first with colours or words and return one. Within each, the
 * base shape comes first and shading, strokes and small details follow, since later markup covers
 * earlier markup. They share one coordinate system around the head, so pieces that belong
 * together, such as the flag and the hand on its pole, match only through their numbers.
 */
import {
  placeDrawing,
  drawCircle,
  circlePath,
  fillPath,
  taperedStroke,
  strokePath,
  paletteColors,
  rectPath,
  createArray,
} from '../kit';
import { drawOutlinedShape, drawStrands } from './strands';
import { drawFist, type PortraitObject } from './heldObjects';

const {
  ink,
  gold,
  goldDark,
  goldLight,
  madder,

  forest,
  forestDark,

  parchmentLight,
} = paletteColors;

/**
 * The flag pole uses this as its body with woodCut as a thin light stroke along it; the beam of
 * the bell uses this one alone.
 */
const wood = '#6B4630';
const woodCut = '#B58452';

/** A flag on a pole behind the head, with words along its upper edge. */
export const flagBehind =
  (text: string, cloth: string = forest, cut: string = forestDark, sign = ''): PortraitObject =>
  (skin, random) =>
    drawOutlinedShape(
      'M-214 -262Q-120 -300 -20 -256T190 -262Q250 -280 330 -262V46Q230 20 170 40T-20 44Q-120 10 -196 44Z',
      cloth,
      ink,
      7,
    ) +
    fillPath(
      createArray(44, () =>
        taperedStroke(
          -190 + random() * 470,
          -250 + random() * 270,
          1.5 + (random() - 0.5) * 0.2,
          30 + random() * 60,
          3,
        ),
      ).join(''),
      cut,
    ) +
    (text
      ? '<defs><path id="flagWords" d="M-186 -192Q-110 -226 -20 -188T190 -192Q240 -208 300 -194"/></defs>' +
        `<text font-family="Alegreya" font-weight="900" font-size="33" fill="${goldLight}" letter-spacing="1"><textPath href="#flagWords" startOffset="6">${text}</textPath></text>` +
        strokePath('M-212 -246Q-120 -284 -20 -240T190 -246Q250 -264 330 -246', gold, 5)
      : '') +
    sign +
    drawOutlinedShape('M-222 -330H-206L-186 330H-204Z', wood, ink) +
    fillPath(taperedStroke(-212, -290, 1.54, 570, 2.4), woodCut);

/**
 * Kept apart from flagBehind, so the fist can be layered separately from the flag. Its place
 * depends on that pole, which leans: at y 196 the pole runs from about -208 to -190, and the fist
 * sits at -196. If the pole moves, this must follow.
 */
export const handOnFlagPole: PortraitObject = (skin) => drawFist(skin, -196, 196, 1.2, -4);

/** The head of a horse behind the shoulder. */
export const horseBehind =
  (coat = '#EFE0BD', shade = '#C3A678', mane = '#8A6A4A'): PortraitObject =>
  (_, random) =>
    placeDrawing(
      128,
      -52,
      1.08,
      drawOutlinedShape(
        'M-92 240Q-84 60 -38 -36Q-30 -92 0 -118L2 -156L24 -128L42 -150L46 -112Q66 -84 74 -44L110 54Q120 90 96 102Q70 112 54 92L30 50Q24 130 60 240Z',
        coat,
        ink,
        7,
      ) +
        fillPath(
          'M30 50Q4 40 -8 6Q0 90 10 240H60Q24 130 30 50ZM84 -10L110 54Q120 90 96 102Q92 60 70 20Z',
          shade,
        ) +
        drawOutlinedShape(
          'M0 -118Q-74 -110 -110 0Q-140 90 -134 240H-84Q-84 60 -38 -36Q-30 -92 0 -118Z',
          mane,
          ink,
          6,
        ) +
        fillPath(drawStrands(random, [-14, -108, -44, -20], [-128, 60, -96, 200], 12, 4.4, -10), '#D9B882') +
        fillPath('M24 -58Q38 -68 52 -54Q46 -42 34 -44Q26 -48 24 -58Z', ink) +
        drawCircle(36, -57, 3, parchmentLight) +
        fillPath(circlePath(98, 74, 6) + taperedStroke(74, 92, -0.2, 34, 3), ink) +
        strokePath('M-26 -50Q30 -14 64 -66M22 44Q60 42 92 16M34 -24L50 40', '#7A1F1A', 10) +
        drawCircle(48, 38, 9, gold, `stroke="${ink}" stroke-width="4"`),
    );

/** The church bell that called people to the uprising. */
export const bellBehind: PortraitObject = (skin, random) =>
  placeDrawing(
    176,
    -110,
    1.12,
    drawOutlinedShape('M-12 -96H12V-70H-12Z', wood, ink, 5) +
      drawOutlinedShape(
        'M0 -78Q44 -74 46 -24Q48 28 84 58L80 74H-80L-84 58Q-48 28 -46 -24Q-44 -74 0 -78Z',
        gold,
        ink,
        6,
      ) +
      fillPath('M14 -74Q44 -66 46 -24Q48 28 84 58L80 74H30Q32 20 20 -20Z', goldDark) +
      fillPath('M-50 6Q0 22 50 6L54 20Q0 38 -54 20Z', ink) +
      fillPath(drawStrands(random, [-30, -50, -10, -64], [-60, 50, -26, 60], 4, 4, 6), goldLight) +
      drawCircle(4, 86, 15, ink),
    -14,
  ) +
  strokePath('M198 -10Q214 90 198 330', ink, 15) +
  strokePath('M198 -10Q214 90 198 330', '#C9A66B', 7) +
  drawFist(skin, 206, 150, 1.15, 4);

/** A golden halo with short strokes along its rim. */
export const goldenHalo: PortraitObject = () =>
  drawCircle(0, -40, 196, gold, `stroke="${ink}" stroke-width="6"`) +
  drawCircle(0, -40, 180, 'none', `stroke="${madder}" stroke-width="7"`) +
  fillPath(
    createArray(72, (i) => {
      // Dividing by 72 gives steps of 5 degrees, and the last stroke is at 355, so none falls on
      // the first.
      const angle = (i / 72) * Math.PI * 2;
      // The strokes start at radius 150 and end at 172, just inside the red ring, whose inner edge
      // is at 180 - 3.5 = 176.5. The -40 repeats the centre of the two circles.
      return taperedStroke(Math.cos(angle) * 150, -40 + Math.sin(angle) * 150, angle, 22, 2.4);
    }).join(''),
    goldDark,
  );

/**
 * Ignores the skin. The random source serves only the sparks, so towers and flames look the same
 * in every portrait.
 */
export const burningTowersBehind: PortraitObject = (_, random) => {
  // Here x is the middle of the tower and y its foot. The top is split into five equal parts,
  // three teeth and two gaps 12 deep: a width of 74 makes each part 14.8 wide. The window hangs at
  // 0.6 of the height, so it moves with a taller tower.
  const tower = (x: number, y: number, w: number, h: number) =>
    drawOutlinedShape(
      `M${x - w / 2} ${y}V${y - h}H${x - w / 2 + w * 0.2}V${y - h + 12}H${x - w * 0.1}V${y - h}H${x + w * 0.1}V${y - h + 12}H${x + w * 0.3}V${y - h}H${x + w / 2}V${y}Z`,
      '#5B2A24',
      ink,
      5,
    ) + fillPath(rectPath(x - 5, y - h * 0.6, 10, 22), '#F2B84E');
  // The flame stands on its origin and grows upwards with the scale: at y -84 and scale 1.3 the
  // tip reaches about -248. The pale inner flame has to follow the orange one to be seen.
  const flame = (x: number, y: number, s: number) =>
    placeDrawing(
      x,
      y,
      s,
      fillPath(
        'M-40 10Q-58 -40 -22 -76Q-24 -50 -8 -50Q-14 -96 22 -126Q14 -90 36 -70Q60 -36 38 10Z',
        '#E0702C',
      ) + fillPath('M-22 10Q-32 -20 -10 -42Q-6 -26 4 -28Q6 -54 18 -64Q16 -40 26 -28Q34 -8 22 10Z', '#F8D068'),
    );
  // The flames come before the towers so that the walls hide their feet. The first flame ends at
  // -60 + 12 = -48, just below the top of its tower at 140 - 190 = -50. A change to a tower's
  // height needs a matching change to its flame. The sparks come last and fly over everything.
  return (
    flame(-214, -60, 1.2) +
    flame(-150, -92, 1) +
    flame(196, -84, 1.3) +
    flame(250, -40, 1) +
    tower(-236, 140, 74, 190) +
    tower(-160, 140, 62, 236) +
    tower(168, 140, 66, 230) +
    tower(244, 140, 76, 180) +
    fillPath(
      createArray(22, () =>
        taperedStroke(-280 + random() * 560, -260 + random() * 120, -1.2, 12 + random() * 12, 3),
      ).join(''),
      '#F8D068',
    )
  );
};

/**
 * Builds two separate massifs with a gap near the middle, where the person stands. The shade and
 * the snow repeat the peaks of the rock, (-150, -96) and (196, -120), so moving a peak means
 * changing three paths. The light strokes have a fixed colour, so other rock colours passed in
 * should still go with it.
 */
export const mountainsBehind =
  (snow = parchmentLight, rock = '#3F6A64', shade = '#28494A'): PortraitObject =>
  (_, random) =>
    drawOutlinedShape('M-340 200L-250 20L-214 44L-150 -96L-108 -40L-60 -70L40 200Z', rock, ink, 5) +
    fillPath('M-150 -96L-108 -40L-60 -70L40 200H-60L-110 60L-90 20L-130 -10L-118 -50Z', shade) +
    drawOutlinedShape('M60 200L150 -20L196 -120L250 -30L340 120V200Z', rock, ink, 5) +
    fillPath('M196 -120L250 -30L340 120V200H250L212 80L230 30L196 -20Z', shade) +
    fillPath(
      'M-150 -96L-180 -28L-164 -36L-150 -14L-136 -40L-122 -26L-116 -50ZM196 -120L164 -44L180 -54L194 -30L208 -56L226 -40L232 -60Z',
      snow,
    ) +
    fillPath(
      drawStrands(random, [-250, 40, -170, -20], [-290, 190, -140, 190], 8, 3.6) +
        drawStrands(random, [150, 0, 190, -20], [100, 190, 200, 190], 6, 3.4),
      '#7FA39A',
    );

/** A white bird with open wings beside the head. */
export const birdBeside =
  (x = 190, y = -150, scale = 1.1, color: string = parchmentLight): PortraitObject =>
  () =>
    placeDrawing(
      x,
      y,
      scale,
      drawOutlinedShape(
        'M84 -18Q62 -32 46 -16Q10 -30 -36 -72Q-26 -30 4 -2Q-40 24 -98 18L-52 32L-88 52Q-36 46 12 22Q26 44 16 70Q52 42 54 4Q70 0 84 -18Z',
        color,
        ink,
        5.5,
      ) +
        drawCircle(66, -14, 3.4, ink) +
        fillPath('M82 -20L100 -14L82 -8Z', '#C8602E') +
        fillPath(
          taperedStroke(-14, -42, 0.75, 50, 3) +
            taperedStroke(-26, 22, -0.2, 50, 3) +
            taperedStroke(22, 40, -1.1, 30, 2.6),
          '#A88A5C',
        ),
    );
