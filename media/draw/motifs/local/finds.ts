/*
 * Draws ancient finds as SVG markup: a gold grave, a cross, a mosaic floor and a tomb painting.
 * Each function gives createFigure a size and a callback that adds up shapes from back to front.
 * Edges are often made by painting a shape in ink and then again, narrower or smaller, in its own
 * color, so the ink pass has to come first. The grave is composed lying flat and stretched as a
 * whole at the end, the floor computes its own perspective, and the tomb reuses whole figures by
 * calling their `draw` with its own `random`.
 */
import {
  placeDrawing,
  drawCircle,
  circlePath,
  fillPath,
  taperedStroke,
  strokePath,
  polygonPath,
  rectPath,
  createArray,
} from '../../kit';
import { goldColor, goldHighlight, inkColor, registerPrintColor } from '../colors';
import { createFigure, type FigureDrawing } from '../figure';
import { standingHorse } from '../animals';
import { drawInkOutlinedShape } from '../parts';
import { kazanlakDome } from '../treasures';

/**
 * Registered once, when the module loads; the grave uses the returned value as its bone color
 * instead of repeating the hex code.
 */
const bone = registerPrintColor('#EBDDB6', 'paper');

/** The grave of a chief in Varna, with the oldest gold treasure in the world, seen from above. */
export const varnaGoldGrave = (): FigureDrawing =>
  createFigure(520, 480, (random) => {
    // Three discs from large to small: ink, gold, and a highlight shifted up and left by a quarter
    // of the radius. With r 8 they measure 9.6, 8 and 2.72, so the ink leaves a rim of 1.6.
    const coin = (x: number, y: number, r: number) =>
      drawCircle(x, y, r + 1.6, inkColor) +
      drawCircle(x, y, r, goldColor) +
      drawCircle(x - r * 0.25, y - r * 0.25, r * 0.34, goldHighlight);
    // The ink stroke is 5 wider, which leaves an edge of 2.5 on each side. A path may hold several
    // strokes; all their ink goes down before any bone, so lines within one call join without an
    // edge between them, while a later call lays its edge over earlier bones.
    const limb = (path: string, width: number) =>
      strokePath(path, inkColor, width + 5, 'stroke-linecap="round"') +
      strokePath(path, bone, width, 'stroke-linecap="round"');
    // Each step draws a pair mirrored across the spine at y 0, both starting from the same point.
    // They stand 17 apart, from x -112 to -27, within the spine's -136 to 8.
    const ribs = createArray(6, (i) =>
      limb(
        `M${-112 + i * 17} 0Q${-122 + i * 17} -22 ${-104 + i * 17} -30M${-112 + i * 17} 0Q${-122 + i * 17} 22 ${-104 + i * 17} 30`,
        4,
      ),
    ).join('');
    // Left unfilled so the arm shows through the middle. Strokes of 9 and 6 on the same ellipse
    // leave 1.5 of ink on both the inner and the outer side.
    const ring = (x: number, y: number) =>
      `<ellipse cx="${x}" cy="${y}" rx="7" ry="11" fill="none" stroke="${inkColor}" stroke-width="9"/><ellipse cx="${x}" cy="${y}" rx="7" ry="11" fill="none" stroke="${goldColor}" stroke-width="6"/>`;
    // The body lies on its side here, head at the left near x -208 and feet near 204, with y 0
    // along the spine. Earth comes first, then bones, then gold. The necklace bends because x
    // depends on the distance from coin 3: -134 in the middle, -125 at both ends. The 12 scattered
    // coins switch sides, with distances repeating 66, 72, 78: the first three land at y -66, 72
    // and -78.
    const body =
      // the pit
      fillPath(
        'M-250 -84Q-252 -104 -226 -106L222 -108Q250 -106 250 -82L252 84Q250 106 224 106L-228 108Q-252 104 -250 80Z',
        '#5B3A28',
      ) +
      fillPath(
        'M-234 -74Q-234 -92 -214 -92L210 -94Q234 -92 234 -72L236 72Q234 92 210 92L-214 94Q-236 92 -234 70Z',
        '#8A5E3E',
      ) +
      fillPath(
        createArray(60, () =>
          taperedStroke(-220 + random() * 420, -84 + random() * 164, (random() - 0.5) * 0.6, 22, 1.8),
        ).join(''),
        '#A97C54',
      ) +
      // spine, ribs, hips, limbs
      limb('M-136 0H8', 8) +
      ribs +
      limb('M-126 -34L-60 -54L-18 -24M-126 34L-60 54L-6 30', 9) +
      drawInkOutlinedShape('M0 -26Q24 -34 34 -12Q24 0 34 12Q24 34 0 26Q10 0 0 -26Z', bone, 4) +
      limb('M26 -18L104 -26L186 -20M26 18L104 26L186 20', 10) +
      limb('M186 -20L204 -32M186 20L204 32', 8) +
      drawInkOutlinedShape(
        'M-146 0Q-150 -24 -176 -28Q-208 -28 -208 0Q-208 28 -176 28Q-150 24 -146 0Z',
        bone,
        4,
      ) +
      fillPath(circlePath(-172, -11, 6.4) + circlePath(-172, 11, 6.4) + 'M-160 0L-152 -4V4Z', inkColor) +
      fillPath(createArray(4, (i) => rectPath(-151, -8 + i * 5, 5, 1.6)).join(''), inkColor) +
      // gold on the forehead, neck, arms and chest, and scattered over the body
      coin(-200, 0, 8) +
      coin(-196, -18, 6) +
      coin(-196, 18, 6) +
      createArray(7, (i) => coin(-134 + Math.abs(i - 3) * 3, -27 + i * 9, 4.6)).join('') +
      ring(-66, -53) +
      ring(-54, -49) +
      ring(-64, 53) +
      ring(-52, 49) +
      fillPath('M-96 -16H-58V16H-96Z', inkColor) +
      fillPath('M-92 -12H-62V12H-92Z', goldColor) +
      fillPath(taperedStroke(-88, -4, 0, 22, 3), goldHighlight) +
      createArray(12, (i) => coin(-30 + i * 19, (i % 2 ? 1 : -1) * (66 + (i % 3) * 6), 5)).join('') +
      coin(104, -26, 9) +
      coin(104, 26, 9) +
      // sceptre: a stone axe on a gold-covered staff
      strokePath('M-22 -20L-150 -74', inkColor, 12) +
      strokePath('M-22 -20L-150 -74', goldColor, 7) +
      drawInkOutlinedShape('M-166 -92L-146 -58L-132 -64L-140 -98Z', '#6E7A80', 4) +
      fillPath(
        polygonPath([
          [40, 62],
          [92, 58],
          [96, 80],
          [44, 84],
        ]),
        '#6A3A24',
      );
    // Stretches the whole drawing 2.1 times in height and moves the spine to y -240, so the pit's
    // lower edge at 108 lands near -13. Sizes inside `body` are in units before the stretch: 10
    // down there becomes 21 in the figure.
    return placeDrawing(0, -240, [1, 2.1], body);
  });

/** The golden cross of Pliska: three crosses, one inside the other, with scenes in black. */
export const pliskaCross = (): FigureDrawing =>
  createFigure(210, 290, () => {
    const form = 'M-24 0L-18 -96L-92 -90V-156L-18 -148L-26 -236H26L18 -148L92 -156V-90L18 -96L24 0Z';
    // Drawn around its own origin, so position and scale fit it to each arm. The halo is a bare
    // ring, so the gold of the cross shows between it and the dark head.
    const saint = (x: number, y: number, s: number) =>
      placeDrawing(
        x,
        y,
        s,
        drawCircle(0, -26, 11, 'none', `stroke="${inkColor}" stroke-width="3"`) +
          fillPath(circlePath(0, -26, 6), inkColor) +
          strokePath('M-11 12V-8Q0 -18 11 -8V12M0 -12V12', inkColor, 3),
      );
    // The strap and ring come before the cross, whose outline then covers the strap's lower end at
    // -236. The bright inner line is a separate path with its own numbers, so a change to `form`
    // has to be repeated there.
    return (
      strokePath('M0 -236V-280', inkColor, 9) +
      strokePath('M0 -236V-280', goldColor, 5) +
      drawCircle(0, -256, 13, 'none', `stroke="${inkColor}" stroke-width="11"`) +
      drawCircle(0, -256, 13, 'none', `stroke="${goldColor}" stroke-width="6"`) +
      drawInkOutlinedShape(form, goldColor, 6) +
      `<path d="M-15 -10L-10 -104L-82 -99V-147L-10 -140L-16 -226H16L10 -140L82 -147V-99L10 -104L15 -10Z" fill="none" stroke="${goldHighlight}" stroke-width="4"/>` +
      saint(0, -186, 1) +
      saint(0, -114, 1.1) +
      saint(-58, -114, 0.8) +
      saint(58, -114, 0.8) +
      saint(0, -46, 1)
    );
  });

/** The colored floor of a church that has lost its walls. */
export const basilicaFloor = (): FigureDrawing =>
  createFigure(560, 156, () => {
    // rows of squares that get narrower into the distance
    const tones = ['#8E2F26', '#E9DBB8', '#3C5F86', '#D9A93A'];
    let floor = '';
    for (let row = 0; row < 5; row++) {
      // Row 0 is the nearest. A row's far scale is the next row's near scale, so the sides run on
      // without a step. The scale falls from 1 to 0.35 over five rows and would drop below 0 in an
      // eighth.
      const [near, far] = [1 - row * 0.13, 1 - (row + 1) * 0.13];
      // The square term makes each row shallower than the one before: the edges lie at 0, -37.6,
      // -70.4, -98.4, -121.6 and -140. The end of one row equals the start of the next.
      const [y0, y1] = [-row * 40 + row * row * 2.4, -(row + 1) * 40 + (row + 1) ** 2 * 2.4];
      for (let i = -4; i < 4; i++) {
        // Scales x toward the middle line at x 0. At the front the floor reaches 4 * 66 = 264 to
        // each side, at the back about 92.
        const corner = (u: number, k: number) => (i + u) * 66 * k;
        const middle = corner(0.5, (near + far) / 2);
        const y = (y0 + y1) / 2;
        // Odd squares are cream with a blue diamond; even ones are red or blue with a yellow
        // diamond. At row 0, i 0 gives 8 and then 12 % 3 = 0, so blue; i 1 gives 9, so cream; i 2
        // gives 10 and then 14 % 3 = 2, so red. The added 8 and 12 keep the sums positive for
        // negative i. The diamond stops 6 units short of the row's edges.
        floor +=
          fillPath(
            polygonPath([
              [corner(0, near), y0],
              [corner(1, near), y0],
              [corner(1, far), y1],
              [corner(0, far), y1],
            ]),
            tones[(i + row + 8) % 2 ? 1 : (i + 2 * row + 12) % 3 ? 0 : 2]!,
          ) +
          fillPath(
            polygonPath([
              [middle - 20 * near, y],
              [middle, y1 + 6],
              [middle + 20 * near, y],
              [middle, y0 - 6],
            ]),
            tones[(i + row + 8) % 2 ? 2 : 3]!,
          );
      }
    }
    // The brown base is painted first and is slightly larger than the tiles, 272 against 264 at
    // the front, so a border stays visible around them.
    return drawInkOutlinedShape('M-272 4L-94 -148H94L272 4Z', '#8A6A4A', 8) + floor;
  });

/** The wall painting in the tomb of Kazanlak: a couple holding hands at a table with fruit. */
export const kazanlakTombCouple = (): FigureDrawing =>
  createFigure(620, 520, (random) => {
    const skin = '#D9A070';
    // Colors both the woman's robe and her forearm, while her face shares `skin` with the man.
    const pale = '#F0D6B0';
    // Draws the horse twice in the same place. The first pass sits in a group whose ink stroke
    // passes down to shapes without a stroke of their own; the second covers the inner half of
    // that line and leaves an outer edge. A side of -1 flips the horse to face the other way.
    const beast = (x: number, side: 1 | -1, coat: string) =>
      placeDrawing(
        x,
        -24,
        [side * 0.84, 0.84],
        `<g stroke="${inkColor}" stroke-width="4" stroke-linejoin="round">${standingHorse(coat).draw(random)}</g>` +
          standingHorse(coat).draw(random),
      );
    // the painted dome over the chamber, seen from the door
    const dome = placeDrawing(0, -318, [1.9, 0.82], kazanlakDome().draw(random));
    // The wall comes after the dome and hides its lower part. The horses stand behind the couple,
    // the joined arms follow both bodies so that neither covers them, and the table and fruit come
    // last, in front. The wreath's seven leaves follow half a sine wave: the first sits at y -238
    // with a tilt of -0.6, the middle one near -250 with about none, and the last is back near
    // -238 with 0.6.
    return (
      dome +
      drawInkOutlinedShape(rectPath(-308, -326, 616, 326), '#7A231C', 6) +
      fillPath(rectPath(-296, -314, 592, 30), '#2B2A33') +
      fillPath(createArray(20, (i) => circlePath(-282 + i * 29.6, -299, 8)).join(''), '#D9A93A') +
      fillPath(rectPath(-296, -26, 592, 14), '#2B2A33') +
      beast(-212, 1, '#8A4A2C') +
      beast(216, -1, '#E3D3AE') +
      // the woman's throne, veil and robe
      drawInkOutlinedShape('M-122 -26V-190H-106V-96H-30V-26H-42V-76H-108V-26Z', '#D9A93A', 4) +
      drawInkOutlinedShape(
        'M-104 -92Q-110 -160 -78 -186Q-90 -226 -66 -242Q-40 -250 -30 -226Q-20 -196 -34 -180Q-8 -150 -12 -108L-4 -26H-74L-62 -84Z',
        pale,
        5,
      ) +
      fillPath(
        taperedStroke(-84, -160, 1.4, 80, 4) +
          taperedStroke(-40, -160, 1.5, 110, 4) +
          taperedStroke(-28, -120, 1.5, 84, 4),
        '#B98A6A',
      ) +
      drawInkOutlinedShape('M-58 -222Q-50 -236 -36 -226Q-26 -212 -34 -196Q-44 -186 -56 -194Z', skin, 3.4) +
      fillPath(taperedStroke(-44, -210, 0.3, 8, 2.6), inkColor) +
      // the man: wreath, bare chest and a cloak around his knees
      drawInkOutlinedShape('M22 -178Q46 -198 78 -180Q98 -150 92 -104H26Q14 -140 22 -178Z', skin, 5) +
      drawInkOutlinedShape('M8 -108Q60 -128 104 -106L112 -26H14L20 -70Q2 -84 8 -108Z', '#7A4A6A', 5) +
      fillPath(
        taperedStroke(34, -104, 1.5, 70, 4) +
          taperedStroke(64, -104, 1.5, 72, 4) +
          taperedStroke(90, -100, 1.45, 66, 4),
        '#C49AB4',
      ) +
      drawInkOutlinedShape(
        'M32 -216Q32 -244 52 -246Q74 -244 72 -216Q68 -192 52 -190Q36 -192 32 -216Z',
        skin,
        4,
      ) +
      fillPath('M28 -222Q30 -254 54 -254Q78 -252 76 -216Q66 -236 52 -236Q40 -236 28 -222Z', '#4A2C24') +
      fillPath(
        createArray(7, (i) =>
          taperedStroke(30 + i * 6.4, -238 - Math.sin((i / 6) * 3.1) * 12, -0.6 + i * 0.2, 14, 4),
        ).join(''),
        '#D9A93A',
      ) +
      fillPath(
        taperedStroke(38, -218, 0, 8, 2.6) +
          taperedStroke(54, -218, 0, 8, 2.6) +
          taperedStroke(40, -203, 0.05, 10, 2.4),
        inkColor,
      ) +
      // his hand on her wrist
      strokePath('M26 -166Q-2 -146 -20 -146', inkColor, 17) +
      strokePath('M26 -166Q-2 -146 -20 -146', skin, 10) +
      strokePath('M-40 -160Q-30 -142 -12 -144', inkColor, 13) +
      strokePath('M-40 -160Q-30 -142 -12 -144', pale, 8) +
      // low table with fruit
      drawInkOutlinedShape(
        'M-22 -72H36V-62H-22ZM-16 -62L-24 -26H-14L-8 -62ZM22 -62L28 -26H38L32 -62Z',
        '#D9A93A',
        3.4,
      ) +
      fillPath(circlePath(-8, -79, 7) + circlePath(6, -80, 8) + circlePath(20, -79, 7), '#C4402E')
    );
  });
