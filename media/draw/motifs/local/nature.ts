/*
 * Builds SVG drawings of natural sights, statues and a ship, each from a function without
 * arguments that returns a figure. As strings are joined, later shapes cover earlier ones, and the
 * ground or waterline is near y 0 with heights negative. Shapes that repeat are drawn once in
 * their own coordinates and then moved, scaled, turned or mirrored by placeDrawing. Where random
 * is used, the calls share one source, so adding or moving a call can change the values that later
 * shapes receive.
 */
import {
  placeDrawing,
  drawCircle,
  clipDrawing,
  circlePath,
  fillPath,
  taperedStroke,
  strokePath,
  rectPath,
  createArray,
  type Random,
} from '../../kit';
import {
  cream,
  darkStrokeColor,
  goldColor,
  inkColor,
  leafHighlight,
  lightStrokeColor,
  paleStoneColor,
  registerPrintColor,
  red,
  shadeColor,
  white,
  woodColor,
  woodHighlight,
} from '../colors';
import { createFigure, type FigureDrawing } from '../figure';
import { drawInkOutlinedShape } from '../parts';
import { createRockFigure, rockColors } from '../rocks';

/** The Seven Rila Lakes from above, each in the shape after which it is named. */
export const rilaLakesFromAbove = (): FigureDrawing =>
  createFigure(1240, 400, (random: Random) => {
    // Goes straight into the fill attribute of the lake paths, so it has to stay a value that SVG
    // accepts as a paint.
    const water = registerPrintColor('#2F7F98', 'paper');
    // These closed outlines are in coordinates from before the scaling by 1.5 and 1.04 further
    // down: the start of the last lake, at -300 and -70, lands at -450 and -72.8. Each string
    // serves twice, as the painted shape and as the clip for its ripples, so the two cannot drift
    // apart.
    const lakes = [
      // the Tear, the Eye, the Kidney, the Twin, the Trefoil, the Fish Lake, the Lower Lake
      'M-70 -368Q-42 -392 -18 -372Q-24 -354 -52 -354Q-70 -356 -70 -368Z',
      'M60 -344Q104 -372 152 -344Q106 -320 60 -344Z',
      'M-210 -300Q-216 -328 -170 -328Q-136 -326 -142 -306Q-160 -314 -172 -296Q-184 -276 -206 -282Q-214 -288 -210 -300Z',
      'M96 -262Q100 -292 150 -290Q186 -288 196 -272Q216 -290 252 -282Q286 -268 264 -248Q228 -236 192 -252Q150 -234 112 -242Q94 -250 96 -262Z',
      'M-310 -206Q-330 -240 -280 -244Q-268 -262 -232 -254Q-214 -240 -226 -228Q-186 -234 -172 -212Q-170 -188 -212 -186Q-252 -186 -256 -204Q-288 -186 -310 -206Z',
      'M-60 -150Q-20 -190 70 -186Q150 -182 176 -152Q150 -112 30 -120Q-40 -124 -60 -150Z',
      'M-300 -70Q-290 -112 -190 -116Q-80 -118 -50 -88Q-30 -50 -110 -36Q-240 -26 -300 -70Z',
    ];
    const meadow = '#7FA050';
    // Fills from a wavy edge down to y 20, so the bands must be called from the farthest to the
    // nearest, each covering the lower part of the one before. T mirrors the first curve: with y
    // -372 and bend 30 the left control point is at -402 and the right one at -350, so the edge
    // rises and then dips.
    const step = (y: number, color: string, bend: number) =>
      fillPath(`M-640 ${y}Q-300 ${y - bend} 0 ${y - 4}T640 ${y - bend * 0.4}V20H-640Z`, color);
    // The grass strokes have angles from -0.9 to -0.2 radians, which lean up to the right because
    // y grows downwards. The stream comes before the lakes so that they hide its ends. For each
    // lake, 40 flat ripples are scattered over the area of the whole group and cut to its outline,
    // so a small lake shows only a few of them.
    return (
      step(-372, '#6C8A58', 30) +
      step(-268, '#7A9A54', 26) +
      step(-160, meadow, 22) +
      step(-40, '#8FAE58', 18) +
      fillPath(
        createArray(150, () =>
          taperedStroke(
            -620 + random() * 1220,
            -360 + random() * 350,
            -0.9 + random() * 0.7,
            14 + random() * 26,
            2.4,
          ),
        ).join(''),
        '#A9C274',
      ) +
      fillPath(
        createArray(70, () =>
          taperedStroke(
            -620 + random() * 1220,
            -350 + random() * 340,
            -0.9 + random() * 0.7,
            14 + random() * 30,
            2.6,
          ),
        ).join(''),
        '#52713F',
      ) +
      // the stream that connects the lakes
      placeDrawing(
        0,
        0,
        [1.5, 1.04],
        strokePath(
          'M-44 -356Q-20 -344 60 -344M60 -336Q-60 -330 -142 -306M-160 -286Q0 -296 100 -262M100 -246Q-60 -240 -180 -212M-180 -194Q-120 -180 -56 -152M-20 -126Q-40 -110 -60 -94',
          '#BFDCD8',
          4.5,
        ) +
          lakes
            .map(
              (lake) =>
                `<path d="${lake}" fill="${water}" stroke="${white}" stroke-width="5" stroke-linejoin="round"/>` +
                clipDrawing(
                  lake,
                  fillPath(
                    createArray(40, () =>
                      taperedStroke(-320 + random() * 620, -390 + random() * 370, 0, 60, 2.6),
                    ).join(''),
                    '#8FC4C8',
                  ),
                ),
            )
            .join(''),
      )
    );
  });

/** A wide low cave under an overhanging rock, with water dripping from its roof. */
export const nymphCave = (): FigureDrawing => {
  // The cliff is a figure of its own, made outside the callback, and only its draw method is used
  // inside. Its size matches the 560 by 330 of the cave figure, and its outline starts and ends on
  // the ground.
  const cliff = createRockFigure(
    560,
    330,
    [
      [-280, 0],
      [-270, -150],
      [-236, -262],
      [-150, -312],
      [0, -326],
      [140, -306],
      [236, -270],
      [272, -160],
      [280, 0],
    ],
    rockColors.brown,
  );
  return createFigure(560, 330, (random) => {
    const mouth = 'M-206 0Q-216 -96 -120 -130Q0 -158 118 -126Q214 -90 204 0Z';
    // The feet are at the local origin, so the turn swings the body about them. Before turning,
    // the hands reach 22 left and 24 right, which add up to the 46 between dancers: the left one's
    // hand at -46 + 24 meets the middle one's at 0 - 22. A new spacing would need new arms.
    const nymph = (x: number, turn: number) =>
      placeDrawing(
        x,
        -16,
        1,
        fillPath('M-13 0Q-10 -34 -6 -46H8Q14 -30 15 0Z', white) +
          drawCircle(1, -56, 8, white) +
          strokePath('M-6 -44L-22 -62M8 -44L24 -62', white, 5) +
          fillPath(taperedStroke(-4, -40, 1.6, 36, 2), shadeColor(white)),
        turn,
      );
    // The brown shape is smaller than the dark mouth, which leaves a dark rim. The sine makes the
    // drips follow the curve of the roof, starting at -112 at the sides and about -126 in the
    // middle, and their lengths repeat as 34, 50 and 66. The pool goes before the nymphs, so they
    // stand in front of the water.
    return (
      cliff.draw(random) +
      fillPath(mouth, inkColor) +
      fillPath('M-170 0Q-176 -72 -96 -98Q0 -122 96 -94Q172 -66 166 0Z', '#4A342C') +
      fillPath(
        createArray(11, (i) =>
          taperedStroke(-150 + i * 30, -112 - Math.sin((i / 10) * 3.1) * 14, 1.57, 34 + (i % 3) * 16, 2.2),
        ).join(''),
        '#9CC4C4',
      ) +
      fillPath('M-150 0Q-130 -18 0 -20Q130 -18 150 0Z', '#4F8A98') +
      nymph(-46, -4) +
      nymph(0, 0) +
      nymph(46, 4)
    );
  });
};

/** Cave pearls: white balls of limestone that grow in the pools of a cave. */
export const cavePearls = (): FigureDrawing =>
  createFigure(330, 110, (random) => {
    const rock = '#C98A60';
    // Gives rows of 9, 9 and 8 pearls at y -44, -61 and -78, the last two moved right by 12 so
    // that they sit between those of the first. The radius repeats as 12, 14, 16 and 18. The const
    // assertion keeps each entry a tuple of three numbers.
    const pearls = createArray(
      26,
      (i) =>
        [-110 + (i % 9) * 27 + (i > 8 ? 12 : 0), -44 - Math.floor(i / 9) * 17, 12 + (i % 4) * 2] as const,
    );
    // The list starts with the nearest row, so it is sorted by y to paint the farthest one, at
    // -78, first. The sort changes the array in place, which is harmless because it is made anew
    // in this callback. Equal rows keep their order, so each pearl overlaps its left neighbour.
    return (
      drawInkOutlinedShape(
        'M-160 -56Q-150 -96 0 -100Q150 -96 160 -56Q170 0 0 4Q-170 0 -160 -56Z',
        darkStrokeColor(rock, 0.3),
        4,
      ) +
      fillPath('M-140 -56Q-130 -86 0 -88Q130 -86 140 -56Q130 -20 0 -18Q-130 -20 -140 -56Z', '#5E97A6') +
      pearls
        .sort((a, b) => a[1] - b[1])
        .map(
          ([x, y, r]) =>
            drawCircle(x, y, r, cream, `stroke="${inkColor}" stroke-width="2.4"`) +
            drawCircle(x - r * 0.3, y - r * 0.3, r * 0.3, white),
        )
        .join('') +
      fillPath(
        taperedStroke(-150, -30 + random(), 0.3, 90, 4) + taperedStroke(40, -8, -0.1, 90, 4),
        lightStrokeColor(rock),
      )
    );
  });

/** Dripstones that look like Snow White and the seven dwarfs. */
export const snowWhiteDripstones = (): FigureDrawing =>
  createFigure(460, 330, (random) => {
    // Snow White and the dwarfs share this colour, so they look cut from the same stone.
    const stone = registerPrintColor('#E3EEF0', 'paper');
    const cut = '#8FB4C4';
    // The height is a percentage, not a size in units: the shape is 112 high before scaling, so 92
    // gives a dwarf of about 103. The feet are at y 0, so dwarfs of different sizes stand on the
    // same ground.
    const dwarf = (x: number, h: number) =>
      placeDrawing(
        x,
        0,
        h / 100,
        drawInkOutlinedShape('M-34 0Q-36 -40 -22 -56Q-20 -70 0 -112Q20 -70 22 -56Q36 -40 34 0Z', stone, 4) +
          fillPath('M-22 -56Q-18 -72 0 -112Q18 -72 22 -56Q0 -66 -22 -56Z', '#B3402C') +
          fillPath('M-16 -48Q0 -54 16 -48Q20 -20 0 -10Q-20 -20 -16 -48Z', white) +
          fillPath(circlePath(-6, -48, 2.4) + circlePath(6, -48, 2.4), inkColor),
      );
    // Four dwarfs are painted before Snow White and three after her, which places her in the
    // middle of the group. The hair leaves the face open, and the eyes and mouth follow it. The
    // nine lines of the skirt turn from 1.77 to 1.37 radians, spreading outwards. Only the lines
    // on the ground use random, so the figures stay the same.
    return (
      dwarf(-196, 92) +
      dwarf(196, 90) +
      dwarf(-142, 112) +
      dwarf(146, 108) +
      drawInkOutlinedShape(
        'M-104 0Q-92 -90 -34 -136L-30 -168L-62 -108L-76 -114L-50 -192Q-34 -212 -14 -214Q-34 -238 -32 -266Q-28 -302 2 -304Q32 -302 34 -266Q36 -238 18 -214Q40 -212 54 -190L80 -112L66 -106L34 -166L38 -136Q92 -90 106 0Z',
        stone,
        5,
      ) +
      fillPath(
        'M-36 -256Q-42 -306 2 -312Q44 -306 40 -256Q44 -214 30 -196Q24 -230 28 -264Q4 -282 -24 -264Q-20 -230 -28 -196Q-40 -216 -36 -256Z',
        inkColor,
      ) +
      fillPath(circlePath(-9, -250, 3.4) + circlePath(13, -250, 3.4), inkColor) +
      fillPath('M-6 -232Q2 -228 10 -232Q2 -222 -6 -232Z', red) +
      fillPath('M-36 -142Q2 -130 40 -142L42 -126Q2 -114 -40 -126Z', '#3C5F86') +
      fillPath(
        createArray(9, (i) =>
          taperedStroke(-64 + i * 16, -104 + Math.abs(i - 4) * 8, 1.57 + (4 - i) * 0.05, 84, 4),
        ).join(''),
        cut,
      ) +
      dwarf(-78, 84) +
      dwarf(-6, 78) +
      dwarf(78, 86) +
      fillPath(createArray(8, () => taperedStroke(-220 + random() * 440, 4, 0, 40, 3)).join(''), cut)
    );
  });

/** The board at the start of a long-distance trail that leads from the mountains to the sea. */
export const trailInformationBoard = (): FigureDrawing =>
  createFigure(
    330,
    260,
    () =>
      fillPath(rectPath(-128, -230, 12, 230) + rectPath(116, -230, 12, 230), woodColor) +
      drawInkOutlinedShape(rectPath(-150, -232, 300, 140), cream, 6) +
      fillPath('M-142 -128L-112 -184L-92 -154L-66 -206L-34 -128Z', '#4F6B5E') +
      fillPath('M-72 -194L-66 -206L-59 -191L-66 -184Z', white) +
      fillPath('M70 -128Q86 -142 100 -128T130 -128H142V-100H62Z', '#3C7F98') +
      strokePath('M-40 -140Q-10 -176 16 -146T74 -150', red, 5, 'stroke-dasharray="12 9"') +
      drawCircle(-44, -138, 7, red) +
      drawCircle(78, -152, 7, red) +
      drawInkOutlinedShape(rectPath(-34, -74, 68, 50), white, 4) +
      fillPath(rectPath(-34, -58, 68, 18), red) +
      fillPath(
        taperedStroke(-122, -200, 1.57, 180, 2) + taperedStroke(122, -200, 1.57, 180, 2),
        woodHighlight,
      ),
  );

/** A border stone on a bare summit between two countries. */
export const borderStone = (): FigureDrawing =>
  createFigure(150, 190, () => {
    // Each half is 32 wide and stops 2 units from the centre, leaving 4 units for the dividing
    // line. Bands are 30 high from -150, so three end at -60; a fourth would end at -30, past the
    // foot of the face at -32.
    const stripe = (side: 1 | -1, colors: readonly string[]) =>
      colors.map((color, i) => fillPath(rectPath(side > 0 ? 2 : -34, -150 + i * 30, 32, 30), color)).join('');
    // The dividing line comes last and runs the full height of the face, filling the gap between
    // the two sets of stripes. The face reaches 2 units below the top of the foot stone, so no gap
    // opens there.
    return (
      drawInkOutlinedShape('M-60 0L-46 -34H46L60 0Z', paleStoneColor, 4) +
      drawInkOutlinedShape(rectPath(-38, -154, 76, 122), white, 5) +
      stripe(-1, [white, '#3F7A52', '#B3402C']) +
      stripe(1, ['#B3402C', goldColor, '#B3402C']) +
      drawInkOutlinedShape('M-42 -154L0 -188L42 -154Z', paleStoneColor, 4) +
      fillPath(rectPath(-2, -154, 4, 122), inkColor)
    );
  });

/** A galley of the Roman Danube fleet, with one square sail and a row of oars. */
export const romanGalley = (): FigureDrawing =>
  createFigure(
    460,
    300,
    () =>
      fillPath(rectPath(-6, -280, 10, 230), woodColor) +
      drawInkOutlinedShape(
        'M-104 -262Q0 -240 104 -262Q90 -180 108 -104Q0 -122 -108 -104Q-90 -180 -104 -262Z',
        white,
        5,
      ) +
      fillPath(
        'M-98 -226Q0 -206 98 -226L95 -196Q0 -176 -95 -196ZM-96 -156Q0 -138 98 -156L101 -130Q0 -112 -101 -130Z',
        red,
      ) +
      drawInkOutlinedShape(
        'M-220 -92Q-196 -60 -200 -40Q-160 0 0 0Q150 0 196 -34L226 -46L200 -62Q204 -92 180 -112Q188 -70 150 -60H-150Q-190 -60 -196 -100Q-208 -120 -220 -92Z',
        '#7A4A2C',
        5,
      ) +
      fillPath(
        createArray(11, (i) => taperedStroke(-140 + i * 27, -30, 1.95, 62, 4.4)).join(''),
        woodHighlight,
      ) +
      fillPath(
        createArray(8, (i) => circlePath(-130 + i * 36, -58, 14)).join(''),
        red,
        `stroke="${inkColor}" stroke-width="3"`,
      ) +
      fillPath(createArray(8, (i) => circlePath(-130 + i * 36, -58, 4)).join(''), goldColor) +
      drawCircle(176, -42, 8, white, `stroke="${inkColor}" stroke-width="3"`) +
      drawCircle(178, -42, 3, inkColor),
  );

/** The goddess of victory with her wreath, for a town that was named after a victory. */
export const nikeStatue = (): FigureDrawing =>
  createFigure(300, 330, () => {
    // Derived from white, so feathers, folds, belt and hair keep the tone of the statue.
    const dark = shadeColor(white, 0.42);
    // Drawn once for the right side; a side of -1 mirrors it, so the point at x 132 moves to -132.
    // A change to the outline or the feather lines therefore shows on both wings.
    const wing = (side: 1 | -1) =>
      placeDrawing(
        0,
        0,
        [side, 1],
        drawInkOutlinedShape(
          'M10 -212Q40 -300 132 -318Q136 -270 118 -244L126 -216L104 -208L104 -182L82 -182Q70 -150 24 -150Z',
          white,
          5,
        ) +
          fillPath(
            createArray(5, (i) => taperedStroke(36 + i * 17, -226 - i * 14, 1.2, 60, 4)).join(''),
            dark,
          ),
      );
    // The wings come first because the dress must cover their roots. The wreath is one circle
    // stroked twice, 13 wide in ink and then 8 wide in green, which leaves an edge of 2.5 on each
    // side; the other order would hide the green. It follows the raised arm, whose end lies almost
    // on the ring, so the wreath covers the hand.
    return (
      wing(-1) +
      wing(1) +
      fillPath(rectPath(-56, -18, 112, 18), paleStoneColor) +
      drawInkOutlinedShape('M-30 -214Q0 -226 30 -214L26 -160Q50 -90 62 -18H-58Q-46 -90 -26 -160Z', white, 5) +
      fillPath(
        createArray(8, (i) => taperedStroke(-22 + i * 6, -150, 1.85 - i * 0.08, 120, 3.4)).join('') +
          rectPath(-28, -166, 56, 6),
        dark,
      ) +
      drawInkOutlinedShape('M26 -212L70 -262L80 -254L38 -190Z', white, 4) +
      drawCircle(84, -276, 22, 'none', `stroke="${inkColor}" stroke-width="13"`) +
      drawCircle(84, -276, 22, 'none', `stroke="${leafHighlight}" stroke-width="8"`) +
      drawInkOutlinedShape('M-30 -210L-52 -160L-42 -152L-18 -186Z', white, 4) +
      drawCircle(0, -240, 19, white, `stroke="${inkColor}" stroke-width="5"`) +
      fillPath('M-20 -240Q-24 -266 0 -266Q24 -266 20 -240Q10 -254 0 -254Q-10 -254 -20 -240Z', dark) +
      fillPath(circlePath(-7, -240, 2) + circlePath(7, -240, 2), inkColor)
    );
  });
