/*
 * Builds pictures of places and objects in Bulgaria as strings of SVG markup, each wrapped by
 * createFigure with a size and a drawing callback. A callback joins its shapes with +, and that
 * order is also the painting order, so later shapes cover earlier ones. Coordinates start near the
 * middle of the foot: x runs to both sides and y is negative upwards. Callbacks that scatter marks
 * take numbers from the random source they receive, so adding, removing or reordering such marks
 * shifts the numbers that later marks get. Some art deliberately runs past the declared size, such
 * as rails.
 */
import {
  archPath,
  placeDrawing,
  drawCircle,
  circlePath,
  fillPath,
  taperedStroke,
  strokePath,
  polygonPath,
  rectPath,
  createArray,
  drawText,
} from '../../kit';
import {
  brickColor,
  cream,
  darkStrokeColor,
  litWindowColor,
  goldColor,
  goldHighlight,
  inkColor,
  ironColor,
  ironHighlight,
  paleStoneColor,
  red,
  shadeColor,
  stoneColor,
  woodColor,
  woodHighlight,
} from '../colors';
import { createFigure, markAsSmallFigure, type FigureDrawing } from '../figure';
import { drawFir } from '../nature';
import { drawInkOutlinedShape, repeatInRow } from '../parts';

/** A tram of Sofia. Its rails continue beyond the edges of the picture. */
export const tram = (): FigureDrawing =>
  createFigure(430, 150, () => {
    // The body is 412 wide, from -206 to 206, while the rails run from -900 to 900. The doors come
    // after the window row because they cover part of it, and the thin dark bars then split each
    // door into two leaves.
    const yellow = '#E3B43A';
    return (
      fillPath(rectPath(-900, -2, 1800, 5), ironColor) +
      strokePath('M-30 -122L10 -146L50 -122', inkColor, 4) +
      drawInkOutlinedShape('M-206 -16V-104Q-204 -122 -186 -122H186Q204 -122 206 -104V-16Z', yellow, 5) +
      fillPath(rectPath(-204, -52, 408, 8) + rectPath(-204, -20, 408, 6), red) +
      fillPath(
        repeatInRow(8, -192, 192, (x) => rectPath(x - 19, -108, 38, 46)),
        '#BFDCD8',
      ) +
      fillPath(rectPath(-58, -108, 34, 90) + rectPath(70, -108, 34, 90), '#6F8E8C') +
      fillPath(rectPath(-42, -108, 3, 90) + rectPath(86, -108, 3, 90), inkColor) +
      fillPath([-150, -112, 124, 162].map((x) => circlePath(x, -8, 14)).join(''), inkColor)
    );
  });

/** A pump of the oil field at the cliffs of Tyulenovo. */
export const oilPump = (): FigureDrawing =>
  createFigure(
    250,
    170,
    () =>
      fillPath(rectPath(-112, -10, 224, 10), ironColor) +
      strokePath('M-34 -8L0 -112L34 -8M-18 -56H18', ironColor, 9) +
      drawInkOutlinedShape('M-92 -96L88 -136L92 -120L-88 -80Z', red, 4) +
      drawInkOutlinedShape('M82 -150Q120 -140 116 -92L98 -96L80 -118Z', red, 4) +
      strokePath('M112 -92V-6', inkColor, 4) +
      drawInkOutlinedShape('M-116 -84L-74 -94L-66 -52L-108 -44Z', ironColor, 4) +
      strokePath('M-78 -74L-70 -14', inkColor, 6),
  );

/** The fir that cavers decorate in a cave at New Year. */
export const newYearTreeInCave = (): FigureDrawing =>
  createFigure(240, 330, (random) => {
    // Each ball turns 2.4 radians further than the last, so the balls change sides without lining
    // up in columns. The swing grows with the widening tree: ball 0 hangs at x 0, y -268, and ball
    // 16 can swing up to 91.6 at y -44. The const assertion keeps a tuple type, so x and y stay
    // numbers when they are taken apart below.
    const balls = createArray(
      17,
      (i) =>
        [
          Math.sin(i * 2.4) * (18 + i * 4.6),
          -268 + i * 14,
          ['#C43A26', goldColor, '#5E97A6'][i % 3]!,
        ] as const,
    );
    // Garlands must follow the fir, and balls must follow the garlands, or they would be hidden.
    // The star takes ten points 36 degrees apart, with radius 25 for even and 10 for odd ones,
    // around y -300. Subtracting the cosine puts point 0 at the top, at y -325, inside the
    // declared height of 330.
    return (
      drawFir(300, '#2F5A3C', '#8FB07A', random) +
      strokePath('M-34 -214Q0 -190 40 -206M-56 -150Q0 -118 62 -142M-78 -88Q0 -50 84 -78', goldHighlight, 5) +
      balls
        .map(([x, y, color]) => drawCircle(x, y, 9, color, `stroke="${inkColor}" stroke-width="2.4"`))
        .join('') +
      fillPath(
        polygonPath(
          createArray(10, (i) => [
            Math.sin((i * Math.PI) / 5) * (i % 2 ? 10 : 25),
            -300 - Math.cos((i * Math.PI) / 5) * (i % 2 ? 10 : 25),
          ]),
        ),
        litWindowColor,
        `stroke="${inkColor}" stroke-width="3"`,
      )
    );
  });

/** The round shield and short sword of a gladiator. */
export const gladiatorWeapons = (): FigureDrawing =>
  markAsSmallFigure(
    createFigure(
      240,
      230,
      () =>
        drawInkOutlinedShape('M58 -4L46 -170L58 -206L70 -170Z', ironHighlight, 4) +
        drawInkOutlinedShape('M30 -18H88V-6H30Z', goldColor, 3) +
        drawInkOutlinedShape('M52 -8H66V26H52Z', woodColor, 3) +
        drawCircle(-26, -92, 92, brickColor, `stroke="${inkColor}" stroke-width="6"`) +
        drawCircle(-26, -92, 76, goldColor, `stroke="${inkColor}" stroke-width="3"`) +
        drawCircle(-26, -92, 62, brickColor) +
        fillPath(
          createArray(8, (i) => taperedStroke(-26, -92, (i * Math.PI) / 4, 58, 8)).join(''),
          goldHighlight,
        ) +
        drawCircle(-26, -92, 20, goldColor, `stroke="${inkColor}" stroke-width="4"`),
    ),
  );

/** White dripstones in the Saeva Dupka cave that look like a castle between columns. */
export const whiteDripstones = (): FigureDrawing =>
  createFigure(560, 480, (random) => {
    // Spires and columns share this base colour, and their shading and cross marks are derived
    // from it, so changing it here recolours the whole cave consistently.
    const lime = '#F1E4CC';
    // Here w is the full width at the foot and h the height of the tip. For w 110 and h 350 the
    // foot reaches 55 to either side, the shoulder 37.4 at y -245, and the tip stands at y -350.
    // The five marks start between 0.08 and 0.64 of the height, below the shoulder, and use one
    // random number each.
    const spire = (x: number, w: number, h: number) =>
      drawInkOutlinedShape(
        `M${x - w / 2} 0Q${x - w * 0.3} ${-h * 0.4} ${x - w * 0.34} ${-h * 0.7}Q${x - w * 0.12} ${-h * 0.8} ${x} ${-h}Q${x + w * 0.12} ${-h * 0.8} ${x + w * 0.34} ${-h * 0.7}Q${x + w * 0.3} ${-h * 0.4} ${x + w / 2} 0Z`,
        lime,
        3.4,
      ) +
      fillPath(taperedStroke(x + w * 0.16, -h * 0.72, 1.5, h * 0.66, w * 0.12), shadeColor(lime, 0.5)) +
      fillPath(
        createArray(5, () => taperedStroke(x - w * 0.3, -h * (0.08 + random() * 0.56), 0.1, w * 0.4, 3)).join(
          '',
        ),
        darkStrokeColor(lime, 0.3),
      );
    // Unlike in spire, w is half the foot width. A w of 46 gives a foot 92 wide, a waist of about
    // 16.6 to either side at y -300, and a flare of 59.8 at y -860. That top lies far above the
    // figure's declared height of 480, so the column appears to run on into the ceiling. Twelve
    // random numbers are used per column.
    const column = (x: number, w: number) =>
      drawInkOutlinedShape(
        `M${x - w} 0Q${x - w * 0.3} -120 ${x - w * 0.36} -300Q${x - w * 0.5} -520 ${x - w * 1.3} -860H${x + w * 1.3}Q${x + w * 0.5} -520 ${x + w * 0.36} -300Q${x + w * 0.3} -120 ${x + w} 0Z`,
        lime,
        4,
      ) +
      fillPath(taperedStroke(x + w * 0.1, -640, 1.56, 600, w * 0.14), shadeColor(lime, 0.5)) +
      fillPath(
        createArray(12, () => taperedStroke(x - w * 0.3, -30 - random() * 560, 0.1, w * 0.5, 3)).join(''),
        darkStrokeColor(lime, 0.3),
      );
    // Columns go to the back and the tall spires follow. The smaller spires at -60, 58, -154 and
    // 154 come last because their feet overlap taller neighbours and must stand in front.
    // Reordering the calls changes both the overlaps and the random marks.
    return (
      column(-250, 46) +
      column(250, 52) +
      spire(-110, 70, 220) +
      spire(104, 76, 250) +
      spire(0, 110, 350) +
      spire(-60, 64, 200) +
      spire(58, 60, 180) +
      spire(-154, 50, 110) +
      spire(154, 54, 130)
    );
  });

/** A cello, for the concerts in a cave. */
export const cello = (): FigureDrawing =>
  markAsSmallFigure(
    createFigure(
      160,
      330,
      () =>
        fillPath(rectPath(-3, -14, 6, 22), inkColor) +
        drawInkOutlinedShape(
          'M0 -12Q-66 -12 -66 -62Q-62 -96 -42 -106Q-62 -126 -52 -158Q-36 -186 0 -184Q36 -186 52 -158Q62 -126 42 -106Q62 -96 66 -62Q66 -12 0 -12Z',
          '#A8532A',
          5,
        ) +
        fillPath(taperedStroke(-44, -90, 1.5, 54, 6) + taperedStroke(-38, -160, 1.7, 34, 5), '#E39A5E') +
        drawInkOutlinedShape('M-8 -70L-7 -300H7L8 -70Z', inkColor, 2) +
        drawInkOutlinedShape('M-12 -300Q-20 -326 0 -328Q20 -326 12 -300Z', woodColor, 3) +
        fillPath(rectPath(-16, -74, 32, 6), cream) +
        strokePath('M-28 -116Q-18 -96 -30 -74M28 -116Q18 -96 30 -74', inkColor, 4) +
        strokePath('M52 -204L96 -20', woodHighlight, 6),
    ),
  );

/** A block of flats in Kavarna with a guitar painted over its whole wall. The town holds rock festivals. */
export const blockWithGuitarMural = (): FigureDrawing =>
  createFigure(330, 470, () => {
    // The guitar is drawn in its own coordinates, from about y -424 to -40, and is moved and
    // scaled as one piece later. Body, neck and head must precede the frets, which lie on the neck
    // from y -352 down to -152 in steps of 20.
    const guitar =
      drawInkOutlinedShape(
        'M-4 -40Q-62 -34 -62 -92Q-58 -122 -36 -132Q-58 -150 -62 -196Q-40 -176 -16 -182Q10 -176 34 -208Q36 -156 22 -132Q48 -116 48 -84Q42 -36 -4 -40Z',
        red,
        6,
      ) +
      drawInkOutlinedShape('M-13 -110L-9 -376H9L5 -110Z', '#F1DDAE', 4) +
      drawInkOutlinedShape('M-12 -370L-26 -424L16 -410L10 -370Z', inkColor, 3) +
      fillPath(rectPath(-24, -104, 36, 9) + rectPath(-24, -76, 36, 9), inkColor) +
      fillPath(createArray(11, (i) => rectPath(-10, -352 + i * 20, 19, 2.6)).join(''), inkColor) +
      fillPath('M-66 -300L-30 -336L-40 -306L-18 -310L-60 -258L-50 -292Z', litWindowColor);
    // The blue panel spans x -144 to 12 and has to be painted before the guitar, which fits inside
    // it after scaling by 1.04. The windows keep to the lighter part of the wall on the right.
    // Both window rows and ledges use a step of 48, which leaves each ledge 4 below its windows;
    // change the two steps together.
    return (
      fillPath(rectPath(-150, -456, 300, 456), '#C9C2AE') +
      fillPath(rectPath(18, -456, 132, 456), '#DDD4BC') +
      fillPath(
        createArray(9, (row) =>
          createArray(3, (i) => rectPath(30 + i * 40, -436 + row * 48, 26, 28)).join(''),
        ).join(''),
        inkColor,
      ) +
      fillPath(
        createArray(9, (row) => rectPath(22, -404 + row * 48, 122, 5)).join(''),
        shadeColor('#DDD4BC'),
      ) +
      fillPath(rectPath(-144, -450, 156, 444), '#27405E') +
      placeDrawing(-64, 8, 1.04, guitar) +
      fillPath(rectPath(-156, -464, 312, 10), stoneColor)
    );
  });

/** A wooden arrow at the start of a path. */
export const trailArrowSign = (lines: readonly string[]): FigureDrawing =>
  markAsSmallFigure(
    createFigure(300, 300, () => {
      // A board is 64 high with its point halfway down, and y is its top edge. Long texts shrink:
      // up to 7 characters keep size 42, while 10 characters get 310 / 10 = 31. An empty text
      // divides by zero, but the minimum still yields 42.
      const board = (y: number, text: string) =>
        drawInkOutlinedShape(`M-130 ${y}H96L132 ${y + 32}L96 ${y + 64}H-130Z`, woodHighlight, 5) +
        fillPath(
          taperedStroke(-120, y + 12, 0, 190, 2.4) + taperedStroke(-110, y + 54, 0, 170, 2.4),
          woodColor,
        ) +
        drawText(-10, y + 45, text, { size: Math.min(42, 310 / text.length), color: inkColor, weight: 900 });
      // Boards are 78 apart, which leaves a gap of 14 between them. The third spans y -124 to -60;
      // a fourth would span -46 to 18 and pass the foot of the post, so three lines is the
      // practical limit. An empty list leaves a bare post.
      return (
        drawInkOutlinedShape('M-12 0V-292H12V0Z', woodColor, 4) +
        lines.map((text, i) => board(-280 + i * 78, text)).join('')
      );
    }),
  );

/** The remains of the basilica near Belovo: two rows of arches and the half dome over its altar. */
export const belovoBasilica = (): FigureDrawing =>
  createFigure(760, 330, (random) => {
    const mortar = '#E3B48E';
    // The number of marks follows the area, one for every 420 square units: a 96 by 24 patch gives
    // 2304 / 420, rounded down to 5. Taking 18 and 6 off the ranges keeps the 17 by 3.4 marks
    // inside the patch, so the patch must be at least that large. Each mark uses two random
    // numbers, x before y.
    const bricks = (left: number, top: number, width: number, height: number) =>
      fillPath(
        createArray(Math.floor((width * height) / 420), () =>
          rectPath(left + random() * (width - 18), top + random() * (height - 6), 17, 3.4),
        ).join(''),
        mortar,
      );
    // One row of arches stands on the line y and runs right from left, with count bays of width
    // step. The broken top edge mixes fixed offsets of 40 and 110 with a point at 0.6 of the
    // width, so a row narrower than about 184 would make that edge double back.
    const arches = (y: number, height: number, count: number, step: number, left: number) => {
      const top = y - height;
      const width = count * step;
      // An opening sits in the middle of its bay and takes 0.64 of the step, leaving piers of 0.36
      // between neighbours. With step 96 and left -330, the first opening is centred on x -282 and
      // is about 61 wide.
      const holes = createArray(count, (i) =>
        archPath(left + step * (i + 0.5), y + 4, step * 0.64, height * 0.78),
      ).join('');
      // Wall and openings share one path, and the even-odd rule cuts the openings out, so whatever
      // was painted behind shows through them. Brick marks stay in a thin band near the top, above
      // the arches. Pier bases are centred on the bay borders, which is why there is one more of
      // them than there are bays.
      return (
        `<path d="M${left} ${y}V${top + 10}L${left + 40} ${top - 14}L${left + 110} ${top + 4}L${left + width * 0.6} ${top - 8}L${left + width} ${top + 16}V${y}Z${holes}" fill-rule="evenodd" fill="${brickColor}"/>` +
        bricks(left, top + 6, width, height * 0.16) +
        fillPath(
          createArray(count + 1, (i) =>
            rectPath(left + step * i - step * 0.17, y - 10, step * 0.34, 10),
          ).join(''),
          paleStoneColor,
        )
      );
    };
    // The order runs from back to front: apse, rear arcade, ground, front arcade. The rear row
    // stands 46 higher and stays visible through the openings of the front row. The ground must
    // come between the two, since it covers the foot of the rear row.
    return (
      // apse at the east end, with three windows
      fillPath('M170 -20V-220Q176 -318 262 -322Q352 -318 360 -220V-20Z', brickColor) +
      fillPath('M192 -20V-208Q200 -290 262 -296Q328 -290 338 -208V-20Z', '#7A3B2C') +
      fillPath(
        archPath(222, -110, 24, 66) + archPath(264, -110, 26, 74) + archPath(306, -110, 24, 66),
        '#BFD8D0',
      ) +
      bricks(206, -312, 96, 24) +
      arches(-46, 150, 5, 96, -330) +
      fillPath('M-360 -46H380V0H-360Z', '#B9924E') +
      arches(0, 190, 5, 112, -370)
    );
  });

/** A name board over a door. */
export const nameBoard = (name: string): FigureDrawing =>
  createFigure(name.length * 24 + 30, 44, () => {
    // The board is 24 wide per character plus 20, and the figure width above adds 30 instead,
    // leaving 5 free at either end. A name of 5 characters gives a half width of 70 and a figure
    // 150 wide. Keep both formulas in step.
    const half = name.length * 12 + 10;
    return (
      drawInkOutlinedShape(rectPath(-half, -42, half * 2, 40), '#3E2723', 3) +
      drawText(0, -12, name, { size: 30, color: goldHighlight, weight: 900 })
    );
  });

/** A painting of a wheat field on an easel. */
export const wheatPainting = (): FigureDrawing =>
  markAsSmallFigure(
    createFigure(
      300,
      330,
      (random) =>
        fillPath('M-104 0L-12 -322H10L-82 0ZM104 0L12 -322H-10L82 0Z', woodColor) +
        drawInkOutlinedShape(rectPath(-144, -284, 288, 220), goldColor, 5) +
        fillPath(rectPath(-128, -268, 256, 188), '#6FA39A') +
        fillPath(rectPath(-128, -176, 256, 96), '#E0A93A') +
        fillPath('M-128 -176Q-40 -196 128 -180V-164H-128Z', '#B9783F') +
        drawCircle(66, -226, 20, '#F7EBCB') +
        fillPath(
          createArray(44, () =>
            taperedStroke(-124 + random() * 244, -88, -1.57 + random() * 0.3, 44, 4),
          ).join(''),
          '#FBE7A0',
        ) +
        fillPath('M-70 -168L-62 -206H-42L-34 -168Z', '#F1DDAE') +
        strokePath('M-52 -206L-84 -238M-52 -206L-20 -238M-52 -206L-84 -174M-52 -206L-20 -174', woodColor, 5) +
        drawInkOutlinedShape(rectPath(-78, -60, 156, 34), cream, 3) +
        drawText(0, -34, 'ДОБРУДЖА', { size: 27, color: inkColor, weight: 900 }),
    ),
  );

/** A folded paper crane. The gallery of Dobrich collects works made of paper. */
export const paperCrane = (): FigureDrawing =>
  markAsSmallFigure(
    createFigure(
      260,
      200,
      () =>
        drawInkOutlinedShape('M24 -48L124 -138L48 -14Z', '#DDD0B0', 4) +
        drawInkOutlinedShape('M-24 -48L-104 -158L-142 -124L-106 -130L-40 -12Z', '#F7EBCB', 4) +
        drawInkOutlinedShape('M-20 -50L62 -200L58 -46Z', '#CFC0A0', 4) +
        drawInkOutlinedShape('M-48 -44L-14 -212L54 -48Z', '#F7EBCB', 4) +
        drawInkOutlinedShape('M-52 -46L60 -50L6 4Z', '#E9DBB8', 4) +
        fillPath(taperedStroke(-12, -190, 1.5, 130, 3), '#B9A98A'),
    ),
  );

/** A mine cart full of crystals from Madan. */
export const oreCart = (): FigureDrawing =>
  markAsSmallFigure(
    createFigure(310, 260, (random) => {
      const tones = ['#B9A6D0', '#F1E6EE', '#8FB0C4', '#5E6470'];
      // Thirteen crystals, 19 apart and 30 wide, overlap into a closed heap from x -131 to 127,
      // narrower than the rim of the cart.
      const stones = createArray(13, (i) => {
        const x = -116 + i * 19;
        // The height lies between 60 and just under 110, so tips end between y -188 and -238,
        // within the declared height of 260. One random number is used per crystal.
        const h = 60 + random() * 50;
        return drawInkOutlinedShape(
          polygonPath([
            [x - 15, -120],
            [x - 13, -128 - h * 0.7],
            [x, -128 - h],
            [x + 13, -128 - h * 0.66],
            [x + 15, -120],
          ]),
          tones[i % 4]!,
          3,
        );
      }).join('');
      // Crystals come before the tub because their feet at y -120 lie below its rim at y -134; the
      // tub hides the flat bottoms and the heap seems to sit inside.
      return (
        fillPath(rectPath(-400, -6, 800, 7), ironColor) +
        stones +
        drawInkOutlinedShape('M-146 -134H146L116 -34H-116Z', '#5A4A44', 5) +
        fillPath(rectPath(-142, -130, 284, 9), ironHighlight) +
        drawText(0, -66, 'МАДАН', { size: 46, color: goldHighlight, weight: 900 }) +
        [-72, 72]
          .map(
            (x) =>
              drawCircle(x, -24, 23, ironColor, `stroke="${inkColor}" stroke-width="5"`) +
              drawCircle(x, -24, 7, inkColor),
          )
          .join('')
      );
    }),
  );

/** The finish gate of the ski races in Bansko. */
export const skiFinishGate = (): FigureDrawing =>
  createFigure(430, 210, () => {
    // After its absolute start, a flag uses relative moves, so only the start changes with i.
    // Flags are 24 wide and 34 apart, from x -150 to 146, which just fits between the inner edges
    // of the posts at -152 and 152.
    const flags = createArray(9, (i) => `M${-150 + i * 34} -112l12 26l12 -26Z`);
    // The posts reach up to y -176 and the banner, painted after them, covers their tops down to y
    // -120. The flags hang just below that edge.
    return (
      drawInkOutlinedShape(rectPath(-178, -176, 26, 176), red, 4) +
      drawInkOutlinedShape(rectPath(152, -176, 26, 176), red, 4) +
      drawInkOutlinedShape(rectPath(-196, -200, 392, 80), red, 5) +
      drawText(0, -142, 'БАНСКО', { size: 66, color: cream, weight: 900 }) +
      fillPath(flags.join(''), goldColor)
    );
  });

/** A marble statue in the drain where it was found, with the tools of the archaeologists. */
export const statueInDrain = (god: FigureDrawing): FigureDrawing =>
  createFigure(470, 230, (random) => {
    // The statue is drawn at its own size, turned by 90 degrees so that it lies along the drain
    // from x -146. At that level the hollow ends near x 175, so a figure taller than about 320
    // would stick out. It shares the random source after 80 numbers have gone to the soil marks.
    // The near row of stones is painted last, in front of the statue.
    return (
      drawInkOutlinedShape('M-226 0L-196 -196H196L226 0Z', '#9A7A54', 5) +
      fillPath('M-186 -14L-164 -176H164L186 -14Z', '#5E4430') +
      fillPath(
        createArray(40, () => taperedStroke(-160 + random() * 290, -164 + random() * 140, 0.1, 24, 3)).join(
          '',
        ),
        '#8A6A4A',
      ) +
      fillPath(
        createArray(8, (i) => rectPath(-190 + i * 48, -208, 42, 18)).join(''),
        paleStoneColor,
        `stroke="${inkColor}" stroke-width="3"`,
      ) +
      placeDrawing(-146, -92, 1, god.draw(random), 90) +
      fillPath(
        createArray(8, (i) => rectPath(-218 + i * 55, -14, 50, 24)).join(''),
        paleStoneColor,
        `stroke="${inkColor}" stroke-width="3"`,
      )
    );
  });

/** A wallcreeper, a grey bird with red wings that lives on the cliffs of Trigrad. */
export const wallcreeper = (): FigureDrawing =>
  markAsSmallFigure(
    createFigure(300, 320, (random) => {
      const rock = '#B9AE98';
      // The far wing goes behind the body and the near wing over it, so the two similar red shapes
      // read as a pair. The legs end at y -86 and -90, slightly below the upper edge of the rock,
      // so the rock has to be painted first.
      return (
        drawInkOutlinedShape('M-140 0L-128 -70L-70 -104L10 -96L84 -120L130 -60L146 0Z', rock, 5) +
        fillPath(
          createArray(14, () => taperedStroke(-110 + random() * 200, -80 + random() * 50, 1.4, 34, 4)).join(
            '',
          ),
          shadeColor(rock),
        ) +
        drawInkOutlinedShape('M-30 -150Q-120 -190 -136 -290Q-60 -284 -8 -190Z', '#C4263A', 5) +
        fillPath('M-136 -290L-96 -284L-62 -216L-104 -230Z', inkColor) +
        fillPath(circlePath(-112, -268, 6) + circlePath(-92, -250, 6), cream) +
        drawInkOutlinedShape(
          'M-40 -110Q-50 -160 -10 -186Q20 -204 46 -232Q70 -252 92 -236Q104 -218 84 -200Q72 -140 30 -114Q-4 -92 -40 -110Z',
          '#8A9096',
          5,
        ) +
        drawInkOutlinedShape('M-36 -116L-86 -84L-74 -74L-14 -98Z', inkColor, 3) +
        drawInkOutlinedShape('M0 -170Q-70 -160 -106 -104Q-30 -90 34 -138Z', '#C4263A', 5) +
        fillPath('M-106 -104Q-66 -112 -40 -130L-10 -110Q-60 -92 -106 -104Z', inkColor) +
        strokePath('M92 -232Q130 -236 152 -216', inkColor, 6) +
        drawCircle(78, -226, 5, inkColor) +
        strokePath('M10 -106L6 -86M26 -112L28 -90', inkColor, 6)
      );
    }),
  );

/** The nave of a church in Arbanasi, covered with paintings of saints. */
export const arbanasiNave = (): FigureDrawing =>
  createFigure(1240, 760, () => {
    // Medallions and standing saints pick a robe by the remainder of their index divided by 5, so
    // indexes must be whole and not negative.
    const robes = ['#B3402C', '#4F6B3C', '#DDAA52', '#7A4A6A', '#3F7A8A'];
    // The head is drawn around 0, 0 with a halo of radius 30, then moved and scaled. Indexes
    // divisible by 3 get pale hair and beard and the rest dark, so together with the five robes a
    // look repeats after 15 indexes.
    const head = (x: number, y: number, s: number, i: number) =>
      placeDrawing(
        x,
        y,
        s,
        drawCircle(0, 0, 30, goldColor, `stroke="${inkColor}" stroke-width="2.6"`) +
          fillPath('M-17 -2Q-17 -22 0 -22Q17 -22 17 -2Q14 20 0 22Q-14 20 -17 -2Z', '#E3B48E') +
          fillPath(
            'M-19 0Q-20 -26 0 -26Q20 -26 19 0Q12 -14 0 -14Q-12 -14 -19 0ZM-14 7Q0 14 14 7Q12 26 0 29Q-12 26 -14 7Z',
            i % 3 ? '#3A2620' : '#D8CFC0',
          ) +
          drawCircle(-7, -3, 2.8, inkColor) +
          drawCircle(7, -3, 2.8, inkColor),
      );
    // The disc is drawn directly in picture coordinates, so its radius and stroke are multiplied
    // by s here, while head scales itself.
    const medallion = (x: number, y: number, s: number, i: number) =>
      drawCircle(x, y, 44 * s, robes[i % 5]!, `stroke="#E9CF9A" stroke-width="${5 * s}"`) + head(x, y, s, i);
    // The robe is placed by its hem at foot, but the head is added outside that scaled group, so
    // its offset of 146 must be multiplied by s. The halo then reaches 6 units below the shoulders
    // at 122, which closes the neck. The whole saint is 176 times s tall.
    const standing = (x: number, foot: number, s: number, i: number) =>
      placeDrawing(
        x,
        foot,
        s,
        fillPath(
          'M-34 0Q-36 -96 -24 -122H24Q36 -96 34 0Z',
          robes[i % 5]!,
          `stroke="${inkColor}" stroke-width="3"`,
        ) +
          fillPath('M-9 -120H9V0H-9Z', i % 2 ? '#E9CF9A' : cream) +
          fillPath('M-3 -104H3V-92H10V-86H3V-66H-3V-86H-10V-92H-3Z', inkColor),
      ) + head(x, foot - 146 * s, s, i);
    // Each entry holds radius, scale and number of medallions, from the far end of the nave to the
    // near one. The vault, the side saints and the red ribs all read this table, so a change here
    // moves them together.
    const rings = [
      [288, 0.86, 9],
      [400, 1.1, 10],
      [534, 1.4, 11],
    ] as const;
    const vault = rings
      .flatMap(([r, s, count], ring) =>
        createArray(count, (i) => {
          // Taking the middle of equal slices keeps medallions off both ends of the half circle:
          // with 9 of them the angles run from 10 to 170 degrees.
          const a = Math.PI * ((i + 0.5) / count);
          // The negative cosine makes the index run from left to right, and 0.8 flattens the curve
          // to match the ribs. The middle medallion of the first ring lands at x 0, y -560.4.
          return medallion(-Math.cos(a) * r, -330 - Math.sin(a) * r * 0.8, s, i + ring * 2);
        }),
      )
      .join('');
    // One saint stands on either side per ring. Feet drop by 20 from ring to ring while the scale
    // grows, which gives depth, and the larger, nearer pairs are painted later. The added 1 or 3
    // gives left and right different robes.
    const sides = rings
      .flatMap(([r, s], ring) =>
        [-1, 1].map((side) =>
          standing(side * (r - 4), -10 + ring * 20, s * 1.34, ring * 2 + (side > 0 ? 1 : 3)),
        ),
      )
      .join('');
    const door = 'M-214 0V-330Q-200 -520 0 -530Q200 -520 214 -330V0Z';
    // Ribs run 56 times s outside their ring, clear of the medallions' radius of 44 times s. The
    // end wall must cover the vault before the gold screen is set on it. The screen skips its
    // middle saint because the door arch is painted there. The seven icons are 54 apart and about
    // 52 wide with their borders, so they do not touch.
    return (
      fillPath(rectPath(-640, -780, 1280, 800), '#23406A') +
      rings
        .map(([r, s]) =>
          strokePath(
            `M${-r - 56 * s} 20V-330A${r + 56 * s} ${(r + 56 * s) * 0.8} 0 0 1 ${r + 56 * s} -330V20`,
            '#8E2F26',
            9,
          ),
        )
        .join('') +
      vault +
      sides +
      drawInkOutlinedShape(door, '#6E2F28', 6) +
      // carved iconostasis at the end, with its doors and icons
      fillPath(createArray(5, (i) => archPath(-160 + i * 80, -18, 62, 190)).join(''), goldColor) +
      createArray(5, (i) => (i === 2 ? '' : standing(-160 + i * 80, -30, 0.78, i + 1))).join('') +
      fillPath(archPath(0, -18, 46, 170), '#8A5A2C') +
      fillPath(rectPath(-204, -232, 408, 12) + rectPath(-204, -20, 408, 14), goldHighlight) +
      createArray(7, (i) => medallion(-162 + i * 54, -276, 0.56, i)).join('') +
      medallion(0, -410, 1.5, 0)
    );
  });

/** A clay pot of yoghurt and a Chinese lantern: the yoghurt of Momchilovtsi is famous in China. */
export const yoghurtAndLantern = (): FigureDrawing =>
  markAsSmallFigure(
    createFigure(
      250,
      270,
      () =>
        strokePath('M70 0V-262H22', woodColor, 9) +
        strokePath('M22 -258V-236', inkColor, 4) +
        drawInkOutlinedShape('M-4 -236H48V-224H-4ZM-4 -146H48V-134H-4Z', goldColor, 3) +
        drawInkOutlinedShape(
          'M22 -226Q-50 -224 -50 -184Q-50 -146 22 -146Q94 -146 94 -184Q94 -224 22 -226Z',
          red,
          4,
        ) +
        strokePath('M22 -224Q-14 -184 22 -148M22 -224Q58 -184 22 -148', goldHighlight, 4) +
        strokePath('M10 -134V-108M22 -134V-100M34 -134V-108', goldColor, 4) +
        drawInkOutlinedShape('M-108 -70Q-104 0 -50 0Q4 0 8 -70Z', '#B9683F', 5) +
        fillPath('M-106 -46Q-50 -30 6 -46L4 -34Q-50 -18 -104 -34Z', cream) +
        `<ellipse cx="-50" cy="-72" rx="60" ry="17" fill="#F7EBCB" stroke="${inkColor}" stroke-width="5"/>` +
        fillPath(taperedStroke(-88, -74, 0.05, 62, 4), '#DDD0B0'),
    ),
  );

/** A belt of clouds across a whole picture, with only the summits above it. */
export const cloudBelt = (): FigureDrawing =>
  createFigure(1300, 90, (random) => {
    // Each puff is a relative curve that moves 88 to the right, so 15 of them cover 1320 and end
    // at x 670, past the declared edge at 650. The alternating 6 and -6 keep the belt level, and
    // the remainders by 3 and 4 vary the puffs in a pattern that repeats after 12.
    const puffs = createArray(
      15,
      (i) => `q${30 + (i % 3) * 8} ${-34 - (i % 4) * 9} 88 ${i % 2 ? 6 : -6}`,
    ).join('');
    // The curves end at y -36, so the absolute V0 is needed to bring the outline back to a flat
    // base. The streaks start between x -630 and 550 and are 90 long, which keeps them inside the
    // ends of the belt.
    return (
      drawInkOutlinedShape(`M-650 0V-30${puffs}V0Z`, '#F4EFE0', 2) +
      fillPath(
        createArray(34, () => taperedStroke(-630 + random() * 1180, -30 + random() * 26, 0, 90, 4)).join(''),
        '#C9D2D4',
      )
    );
  });
