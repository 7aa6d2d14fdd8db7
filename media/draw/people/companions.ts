/*
 * Draws the animals, signs and settings that accompany a person in a portrait, each as a function
 * from skin and random source to SVG markup. Most animals are drawn around their own origin and
 * then placed to one side, so they can be moved without touching their paths. The outlined body
 * comes first, then shade, hair strokes and eyes, because later markup lies on top. Figures with
 * loose strokes take numbers from the source they are given, so their look depends on what drew
 * from it before. The winged horse reuses the wings and calls them with the same source before its
 * own mane.
 */
import {
  placeDrawing,
  drawCircle,
  circlePath,
  fillPath,
  taperedStroke,
  strokePath,
  paletteColors,
  createArray,
} from '../kit';
import { withMirrorImage, drawOutlinedShape, drawStrands } from './strands';
import type { PortraitObject } from './heldObjects';

/**
 * The dark ink outlines every figure here, so a change to it in the palette reaches them all,
 * while the coats and feathers keep their own colours.
 */
const { ink, goldLight, parchmentLight } = paletteColors;

/** The head and antlers of a stag behind the shoulder. Samodivas, the fairies of Bulgarian tales, ride on stags. */
export const stagBehind: PortraitObject = (_, random) =>
  placeDrawing(
    176,
    -20,
    1,
    drawOutlinedShape(
      'M-6 -84Q-20 -130 -56 -140Q-50 -166 -66 -186Q-36 -178 -36 -152Q-20 -146 -10 -126Q-10 -156 -28 -176Q-4 -172 4 -142L10 -90Z',
      '#C9A66B',
      ink,
      5,
    ) +
      drawOutlinedShape(
        'M24 -90Q30 -136 66 -148Q60 -172 78 -194Q94 -172 84 -148Q98 -146 106 -162Q112 -128 78 -122Q52 -118 42 -82Z',
        '#C9A66B',
        ink,
        5,
      ) +
      drawOutlinedShape(
        'M-20 330Q-50 120 -30 20Q-46 -20 -24 -60Q0 -100 40 -90Q70 -70 78 -30L110 30Q112 56 86 58Q64 58 50 40Q44 70 56 130Q70 220 100 330Z',
        '#9A6238',
        ink,
      ) +
      fillPath(
        'M40 -90Q70 -70 78 -30L110 30Q112 56 86 58Q70 10 50 -10Q50 -60 40 -90ZM50 40Q44 70 56 130Q70 220 100 330H50Q20 160 50 40Z',
        '#6E4426',
      ) +
      fillPath(drawStrands(random, [-24, 40, 20, 30], [-10, 280, 40, 280], 7, 4), '#D8A468') +
      fillPath('M16 -50Q32 -62 44 -46Q34 -34 16 -50Z', ink) +
      drawCircle(30, -49, 3, parchmentLight) +
      fillPath(circlePath(98, 40, 7), ink),
  );

/** Open wings behind both shoulders. */
export const wingsBehind =
  (feathers: string, cut: string): PortraitObject =>
  (_, random) =>
    withMirrorImage(
      drawOutlinedShape(
        'M-60 150Q-96 -40 -176 -190L-176 -146L-210 -164L-200 -116L-236 -122L-218 -74L-252 -68L-226 -26L-258 -8L-228 28L-252 56L-220 80L-236 116L-200 126L-206 160L-150 190Z',
        feathers,
        ink,
        6,
      ) +
        fillPath(
          drawStrands(random, [-80, 120, -160, -130], [-206, 130, -210, -100], 12, 5, 6) +
            drawStrands(random, [-70, 100, -130, -80], [-120, 150, -160, -60], 6, 4, 6),
          cut,
        ),
    );

/**
 * The shade is a crescent along the lower left of the disc. Its first arc has the radius of the
 * moon, 62, and takes the long way round the rim; the second, with radius 74, takes the short way
 * back and is flatter, which leaves the upper right bright. Both ends lie about 62 units from the
 * centre (-130, -190), so the path has to move together with the circle.
 */
export const moonBehind: PortraitObject = () =>
  drawCircle(-130, -190, 62, '#F4E9CC', `stroke="${ink}" stroke-width="6"`) +
  fillPath('M-150 -250A62 62 0 1 0 -70 -178A74 74 0 0 1 -150 -250Z', '#D9C79C');

/** The bear of Saint Naum, which he harnessed in place of his ox. */
export const bearBehind: PortraitObject = (_, random) =>
  placeDrawing(
    170,
    -10,
    1,
    drawOutlinedShape(circlePath(-50, -84, 26), '#6E4B33', ink) +
      drawOutlinedShape(circlePath(58, -84, 26), '#6E4B33', ink) +
      fillPath(circlePath(-50, -82, 12) + circlePath(58, -82, 12), '#3E2723') +
      drawOutlinedShape(
        'M-80 330Q-110 150 -84 60Q-100 -80 4 -92Q106 -80 92 60Q130 150 130 330Z',
        '#6E4B33',
        ink,
      ) +
      fillPath('M40 -86Q106 -70 92 60Q130 150 130 330H60Q80 60 40 -86Z', '#4A2C24') +
      fillPath(drawStrands(random, [-76, -30, 40, -60], [-80, 260, 50, 260], 14, 4, 6, 0.2), '#A97848') +
      drawOutlinedShape('M-36 30Q-34 -8 4 -8Q42 -8 44 30Q38 66 4 68Q-30 66 -36 30Z', '#C49A68', ink, 5) +
      fillPath('M-18 6Q4 -6 26 6Q20 28 4 30Q-12 28 -18 6Z', ink) +
      fillPath(
        circlePath(-30, -30, 7) +
          circlePath(38, -30, 7) +
          taperedStroke(4, 30, 1.57, 16, 3) +
          taperedStroke(-14, 48, 0.3, 36, 3, 5),
        ink,
      ) +
      strokePath('M-88 120Q0 160 104 116', '#C9A66B', 20) +
      strokePath('M-88 110Q0 150 104 106M-88 130Q0 170 104 126', ink, 4),
  );

/** A fox behind the shoulder, for a cunning man. */
export const foxBehind: PortraitObject = (_, random) =>
  placeDrawing(
    176,
    10,
    1.08,
    drawOutlinedShape('M-70 -60L-66 -140L-12 -92ZM70 -60L74 -140L18 -92Z', '#C4602A', ink) +
      fillPath('M-58 -76L-56 -118L-28 -92ZM58 -76L62 -118L34 -92Z', '#3E1E14') +
      drawOutlinedShape(
        'M-60 330Q-90 160 -64 50L-96 20Q-90 -80 2 -98Q94 -80 98 20L68 50Q110 160 104 330Z',
        '#C4602A',
        ink,
      ) +
      fillPath(
        'M-64 50L-96 20Q-60 4 -40 26Q-16 60 2 70Q20 60 44 26Q64 4 98 20L68 50Q40 90 2 96Q-36 90 -64 50Z',
        '#F4E9CC',
        `stroke="${ink}" stroke-width="4"`,
      ) +
      fillPath('M-14 62Q2 50 18 62L2 82Z', ink) +
      fillPath(
        'M-52 -12Q-34 -30 -14 -10Q-34 -2 -52 -12ZM56 -12Q38 -30 18 -10Q38 -2 56 -12Z',
        '#F8D068',
        `stroke="${ink}" stroke-width="4"`,
      ) +
      fillPath(circlePath(-32, -13, 5) + circlePath(37, -13, 5), ink) +
      fillPath(
        drawStrands(random, [-40, -70, 40, -76], [-60, -20, 60, -20], 9, 3.6) +
          drawStrands(random, [-50, 110, 60, 110], [-60, 300, 80, 300], 10, 4),
        '#EE9A58',
      ),
  );

/** A nightingale, for a family of poets named after it. */
export const nightingaleBeside: PortraitObject = (_, random) =>
  placeDrawing(
    178,
    90,
    1.1,
    strokePath('M-90 62Q0 40 110 66', ink, 17) +
      strokePath('M-90 62Q0 40 110 66', '#6B4630', 9) +
      drawOutlinedShape('M20 40L84 92L100 72L52 16Z', '#7A5230', ink, 5) +
      drawOutlinedShape(
        'M-70 -44L-44 -40Q-30 -70 2 -62Q60 -40 64 20Q40 62 -4 52Q-46 40 -48 -22L-70 -30Z',
        '#A97848',
        ink,
      ) +
      fillPath('M-40 -20Q-40 30 -6 44Q20 48 36 36Q0 20 -10 -20Q-26 -30 -40 -20Z', '#F1E0B8') +
      fillPath(drawStrands(random, [0, -30, 30, -40], [30, 30, 58, 10], 6, 4), '#5B3A20') +
      fillPath(circlePath(-24, -42, 6), ink) +
      drawCircle(-26, -44, 2, parchmentLight) +
      fillPath(
        'M-74 -48L-104 -58L-76 -38ZM-74 -34L-98 -22L-70 -28Z',
        goldLight,
        `stroke="${ink}" stroke-width="4" stroke-linejoin="round"`,
      ),
  );

/**
 * The bolt is drawn around the origin, from -110 to 116, so that position, size and tilt can be
 * set for each copy. At scale 1.1 it is about 249 units long, at 0.7 about 158. The turns 12 and
 * -14 tilt the two large bolts in opposite directions, one on each side of the head.
 */
const flash = (x: number, y: number, scale: number, turn: number) =>
  placeDrawing(
    x,
    y,
    scale,
    drawOutlinedShape('M-14 -110L42 -114L12 -30L52 -34L-30 116L-10 12L-46 14Z', '#F8E068', ink, 6),
    turn,
  );

/** Lightning, for a man who was called the Thunderbolt. */
export const lightningBehind: PortraitObject = () =>
  flash(-212, -60, 1.1, 12) + flash(214, -70, 1.1, -14) + flash(-190, 160, 0.7, -8);

/**
 * Draws bars with a pair of hands gripping them, using only the light tone of the skin and no
 * random numbers. For the bars to shut the person in, this has to be layered over the figure and
 * not behind it, although most other pieces here are backgrounds.
 */
export const prisonBars: PortraitObject = (skin) => {
  // A rod is 18 units wide around x and runs from -480 to 480. The light stroke starts 3 units
  // left of the middle at -460 and, at an angle of 1.57, goes straight down for 900 units to 440,
  // so it ends inside the rod at both ends.
  const rod = (x: number) =>
    drawOutlinedShape(`M${x - 9} -480H${x + 9}V480H${x - 9}Z`, '#4A4E58', ink, 6) +
    fillPath(taperedStroke(x - 3, -460, 1.57, 900, 3), '#A9B0B4');
  // A hand is four equal fingers, each 17 units below the last: they start at -34, -17, 0 and 17,
  // which is 152 to 203 once placed at y 186. The fingers spread to about 25 units on both sides
  // of x, wider than the rod's 9, so they seem to close around it. A side of -1 mirrors the hand
  // for the right. The fingers take the outline from drawOutlinedShape, which also keeps them
  // apart from one another.
  const hand = (x: number, side: 1 | -1) =>
    placeDrawing(
      x,
      186,
      [side, 1],
      createArray(4, (i) =>
        drawOutlinedShape(
          `M-24 ${-34 + i * 17}Q4 ${-42 + i * 17} 24 ${-32 + i * 17}Q30 ${-24 + i * 17} 22 ${-19 + i * 17}Q0 ${-24 + i * 17} -22 ${-19 + i * 17}Q-32 ${-26 + i * 17} -24 ${-34 + i * 17}Z`,
          skin.light,
          ink,
          4,
        ),
      ).join(''),
    );
  // The rods come first, then the crossbar, and the hands last, so that the fingers lie over the
  // metal. The hands use the same x as the two inner rods, -128 and 128, and must move with them.
  // Between these rods 238 units stay free for the face. The lowest finger ends at about 218,
  // above the crossbar, which starts at 250.
  return (
    [-230, -128, 128, 230].map(rod).join('') +
    drawOutlinedShape('M-420 250H420V270H-420Z', '#4A4E58', ink, 6) +
    hand(-128, 1) +
    hand(128, -1)
  );
};

/** A dark half of the picture, for a person of whom little is known. */
export const halfDarkBackground: PortraitObject = (_, random) =>
  fillPath('M0 -480H430V480H0Z', '#1B2338') +
  fillPath(
    createArray(40, (i) =>
      taperedStroke(6, -470 + i * 24, (random() - 0.5) * 0.2, -(60 + random() * 70), 7),
    ).join(''),
    '#1B2338',
  ) +
  fillPath(
    createArray(26, () =>
      taperedStroke(60 + random() * 300, -440 + random() * 500, 1.4, 40 + random() * 40, 4),
    ).join(''),
    '#33415F',
  ) +
  placeDrawing(
    196,
    -170,
    1,
    fillPath(
      'M0 -44A44 44 0 1 0 38 22A52 52 0 0 1 0 -44Z',
      parchmentLight,
      `stroke="${ink}" stroke-width="5"`,
    ),
  );

/**
 * Each letter is a line path in a box 10 wide and 20 high, to match the steps of 14 across and 38
 * down on the pillar. The pillar picks letters by (row * 3 + i * 2) % 5: row 0 gives 0, 2, 4, 1, 3
 * and row 1 gives 3, 0, 2, 4, 1, so a row never repeats a letter, and row 5 reads like row 0. This
 * works because 2 and 5 share no factor; with six letters a row would use only three of them. The
 * remainder also keeps the index inside the list.
 */
const greek = [
  'M0 20V0H10V20',
  'M0 20L5 0L10 20Z',
  'M0 0H10L0 20H10',
  'M5 0V20M0 8H10',
  'M0 0V20M10 0V20M0 10H10',
];

/** A stone pillar with Greek letters, as Bulgarian khans set them up. */
export const inscribedPillarBeside: PortraitObject = () =>
  placeDrawing(
    180,
    0,
    1,
    drawOutlinedShape('M-64 -210H64V-176H-64ZM-50 -176H50L54 330H-54Z', '#D8C49A', ink) +
      fillPath('M24 -176H50L54 330H26Z', '#A88E66') +
      drawOutlinedShape('M-74 -234H74V-204H-74Z', '#E9DBB8', ink) +
      createArray(11, (row) =>
        createArray(5, (i) =>
          placeDrawing(
            -42 + i * 14 + ((row * 7) % 3),
            -156 + row * 38,
            1,
            strokePath(greek[(row * 3 + i * 2) % greek.length]!, ink, 3.4),
          ),
        ).join(''),
      ).join(''),
  );

/** A grey donkey behind the shoulder. */
export const donkeyBehind: PortraitObject = (_, random) =>
  placeDrawing(
    176,
    -6,
    1.04,
    drawOutlinedShape(
      'M-44 -70Q-84 -170 -58 -208Q-20 -170 -16 -84ZM34 -76Q30 -180 66 -210Q90 -160 62 -66Z',
      '#8A8078',
      ink,
    ) +
      fillPath(
        'M-42 -88Q-64 -150 -54 -180Q-34 -150 -26 -94ZM42 -92Q42 -150 62 -182Q72 -150 54 -84Z',
        '#D8A898',
      ) +
      drawOutlinedShape(
        'M-70 330Q-90 170 -62 70Q-80 -70 4 -92Q80 -80 78 10L74 70Q100 170 110 330Z',
        '#8A8078',
        ink,
      ) +
      fillPath('M36 -82Q80 -70 78 10L74 70Q100 170 110 330H60Q80 100 36 -82Z', '#5E564E') +
      fillPath(drawStrands(random, [-60, -30, 20, -60], [-66, 250, 30, 250], 11, 4, 6, 0.2), '#BDB2A6') +
      drawOutlinedShape('M-46 40Q-40 0 6 2Q54 2 56 44Q50 92 6 94Q-42 90 -46 40Z', '#E4DCCC', ink, 5) +
      fillPath(circlePath(-14, 34, 7) + circlePath(28, 34, 7) + taperedStroke(-20, 66, 0.12, 54, 4, 6), ink) +
      fillPath(circlePath(-30, -28, 9) + circlePath(44, -28, 9), ink) +
      drawCircle(-33, -31, 3, parchmentLight) +
      drawCircle(41, -31, 3, parchmentLight) +
      drawOutlinedShape('M-22 -92L-8 -130L6 -100L22 -128L28 -88Q4 -70 -22 -92Z', ink, ink, 4) +
      strokePath('M-64 0Q0 30 78 0M-60 66Q4 100 74 66', '#9B2D20', 11),
  );

/** Sharkolia, the spotted winged horse of Krali Marko. */
export const wingedHorseBehind: PortraitObject = (skin, random) =>
  placeDrawing(0, 30, 1.12, wingsBehind('#BFD0E8', '#6E93AE')(skin, random)) +
  placeDrawing(
    -8,
    20,
    0.98,
    drawOutlinedShape(
      'M-120 340Q-120 160 -60 40Q-50 -50 -14 -96L-22 -150L12 -122L34 -152L40 -108Q64 -76 76 -30L150 70Q170 116 136 138Q104 150 80 120L34 74Q40 180 120 340Z',
      '#E9DBB8',
      ink,
      8,
    ) +
      fillPath(
        'M34 74Q0 60 -16 16Q0 130 30 340H120Q40 180 34 74ZM96 -2L150 70Q170 116 136 138Q132 80 96 -2Z',
        '#C3A678',
      ) +
      fillPath(
        [
          [-70, 170, 22],
          [-30, 230, 26],
          [-84, 260, 18],
          [10, 280, 20],
          [-40, 120, 16],
          [-20, 60, 13],
        ]
          .map(([x, y, r]) => circlePath(x!, y!, r!))
          .join(''),
        '#8A6A4A',
      ) +
      drawOutlinedShape(
        'M-14 -96Q-110 -96 -150 40Q-190 160 -176 340H-116Q-120 160 -60 40Z',
        '#3E2723',
        ink,
        7,
      ) +
      fillPath(drawStrands(random, [-30, -84, -64, 20], [-170, 140, -124, 300], 13, 5, -12), '#A97848') +
      fillPath('M20 -36Q36 -50 54 -32Q46 -16 30 -20Q20 -26 20 -36Z', ink) +
      drawCircle(36, -36, 4, parchmentLight) +
      fillPath(circlePath(138, 106, 8) + taperedStroke(104, 132, -0.3, 40, 4), ink) +
      strokePath('M-40 -20Q30 24 84 -48M26 62Q76 62 124 24M46 6L72 62', '#9B2D20', 13) +
      drawCircle(68, 56, 12, goldLight, `stroke="${ink}" stroke-width="5"`),
  );
