/*
 * Draws books and papers, and a quill, each with the fist that holds it, as strings of SVG. Every
 * object is drawn about its own origin and moved, scaled and turned by placeDrawing, while its
 * fist is added afterwards in portrait coordinates, so it lies on top and must be adjusted by hand
 * when the object changes. The skin color passed in serves only the fist. Imitation writing comes
 * from one shared helper that uses no random numbers; just the quill's barbs and the blood drops
 * vary with the seed.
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
  drawText,
} from '../kit';
import { drawWideningCross } from './headgear';
import { drawOutlinedShape, drawStrands } from './strands';
import { drawFist, type PortraitObject } from './heldObjects';

const {
  ink,
  gold,

  goldLight,
  madder,

  parchment,
  parchmentLight,
  oak,
} = paletteColors;

const wood = '#6B4630';

/**
 * Imitates writing with rows of dashes 4.4 high; y is the top of the first row and gap the
 * distance between the tops of rows. As gap follows color, a caller that sets it must pass a color
 * too.
 */
const letters = (x: number, y: number, rows: number, width: number, color: string = ink, gap = 15) =>
  fillPath(
    createArray(rows, (i) => {
      let path = '';
      // Stopping 8 before the edge means that no dash is narrower than 8. A width of 8 or less
      // gives an empty row.
      for (let at = 0; at < width - 8;) {
        // Gives 9, 14, 19, 24 or 29. Since w + 6 is a multiple of five, at is too, so the length
        // depends on the row alone: rows 0 to 4 use 9, 19, 29, 14 and 24, and then the pattern
        // repeats.
        const w = 9 + ((i * 7 + at) % 5) * 5;
        // Cuts the last dash at the right margin. With a width of 104, row 4 has dashes at 0, 30,
        // 60 and 90, and the last is 14 wide instead of 24.
        path += rectPath(x + at, y + i * gap, Math.min(w, width - at), 4.4);
        at += w + 6;
      }
      return path;
    }).join(''),
    color,
  );

/** A closed book with a word or sign on its cover. */
export const heldClosedBook =
  (title: string, cover = '#7A1F1A', x = 150, y = 176): PortraitObject =>
  (skin) =>
    placeDrawing(
      x,
      y,
      1.12,
      drawOutlinedShape('M-62 -84H66V92H-62Z', parchmentLight, ink, 6) +
        drawOutlinedShape('M-72 -92H56V84H-72Z', cover, ink, 7) +
        strokePath('M-58 -78H42V70H-58Z', gold, 4) +
        (title
          ? title
              .split('\n')
              .map((row, i, rows) =>
                drawText(-8, -6 + (i - (rows.length - 1) / 2) * 30, row, {
                  size: Math.min(30, 128 / row.length),
                  color: goldLight,
                  weight: 900,
                }),
              )
              .join('')
          : drawWideningCross(-8, 48, 92, goldLight, 12)),
      10,
    ) + drawFist(skin, x - 56, y + 66, 1.05, -14);

/** The first letter of the Glagolitic alphabet, the oldest Slavonic script. */
const az = 'M-62 -54V22M-90 -24H-34M-94 -24V-10M-30 -24V-10M-78 22H-46';

/** An open book turned towards the viewer. */
export const heldOpenBook =
  (letter: string | 'glagolitic' = 'А', x = 100, y = 196, scale = 0.96): PortraitObject =>
  (skin) =>
    placeDrawing(
      x,
      y,
      scale,
      drawOutlinedShape('M-132 -64L0 -40L132 -64V72L0 100L-132 72Z', '#7A1F1A', ink, 6) +
        drawOutlinedShape(
          'M-120 -78Q-52 -92 0 -56V84Q-52 50 -120 60ZM120 -78Q52 -92 0 -56V84Q52 50 120 60Z',
          parchmentLight,
          ink,
          5,
        ) +
        (letter === 'glagolitic'
          ? strokePath(az, madder, 9, 'stroke-linecap="round" stroke-linejoin="round"')
          : drawText(-62, 12, letter, { size: 74, color: madder, weight: 900 })) +
        fillPath(createArray(6, (i) => taperedStroke(20, -42 + i * 17, -0.16, 82, 2.6)).join(''), ink) +
        fillPath(taperedStroke(-104, 30, 0.14, 88, 2.6) + taperedStroke(-104, 46, 0.14, 88, 2.6), ink),
      -6,
    ) + drawFist(skin, x + 92 * scale, y + 66 * scale, 1, 18);

/**
 * The same turn goes to the feather and the fist, so they lean together. The fist's offset of 4
 * and 20 is not affected by the scale of 1.2 or by the turn. The barbs are two sets of strands,
 * one for each side of the shaft, and are filled in one path with it.
 */
export const heldQuill =
  (x = -166, y = 196, turn = 18): PortraitObject =>
  (skin, random) =>
    placeDrawing(
      x,
      y,
      1.2,
      drawOutlinedShape('M-4 60L-8 -40Q-50 -140 6 -230Q48 -150 14 -40L4 60Z', parchmentLight, ink, 5) +
        fillPath(
          taperedStroke(0, 60, -1.55, 270, 3) +
            drawStrands(random, [2, -50, 6, -200], [26, -90, 22, -196], 9, 1.8) +
            drawStrands(random, [-2, -50, 2, -200], [-26, -90, -14, -196], 9, 1.8),
          '#8A6A4A',
        ),
      turn,
    ) + drawFist(skin, x + 4, y + 20, 1.1, turn);

/** A letter with a seal and stains of blood. */
export const heldBloodyLetter: PortraitObject = (skin, random) =>
  placeDrawing(
    146,
    160,
    1,
    drawOutlinedShape('M-88 -104L84 -96L92 96L-80 104L-76 40L-86 0Z', parchmentLight, ink, 6) +
      letters(-64, -78, 8, 130, '#7A1F1A') +
      fillPath(
        'M-50 22Q-24 4 8 16Q40 8 56 30Q66 52 40 62L44 84L34 62Q10 74 -8 62L-10 92L-20 60Q-56 52 -50 22Z',
        '#A3211A',
      ) +
      fillPath(
        createArray(7, () => circlePath(-60 + random() * 120, 60 + random() * 30, 3 + random() * 3)).join(''),
        '#A3211A',
      ) +
      fillPath(taperedStroke(-30, 28, 0.1, 44, 4), '#D8604A'),
    8,
  ) + drawFist(skin, 82, 226, 1.1, 24);

/**
 * The title has a fixed size of 22 and, unlike the one on heldClosedBook, does not shrink to fit,
 * so a long one would run over the page. Ink is passed to letters only to reach the row gap of 17.
 * The pencil is a separate drawing added after the fist, with its own place and turn, so moving
 * the notebook leaves it behind. Its dark point repeats the slope of the pale cone, and both end
 * at 0 68.
 */
export const heldNotebook =
  (title = 'ЗАПИСКИ'): PortraitObject =>
  (skin) =>
    placeDrawing(
      136,
      176,
      1.02,
      drawOutlinedShape('M-78 -84L78 -92L86 88L-70 96Z', oak, ink, 7) +
        drawOutlinedShape('M-64 -74L68 -80L74 76L-58 82Z', parchment, ink, 4) +
        drawText(0, -36, title, { size: 22, color: madder, weight: 900 }) +
        letters(-44, -14, 5, 104, ink, 17),
      8,
    ) +
    drawFist(skin, 70, 236, 1.1, 30) +
    placeDrawing(
      226,
      138,
      0.9,
      drawOutlinedShape('M-9 -96H9V44L0 68L-9 44Z', '#D9A93A', ink, 4) +
        fillPath('M-9 44H9L0 68Z', '#F1DDAE') +
        fillPath('M-4 57H4L0 68Z', ink) +
        fillPath(rectPath(-9, -96, 18, 16), madder),
      28,
    );

/** A scroll that hangs open, with rows of writing and a seal. */
export const heldScroll =
  (color: string = ink, seal: string = madder): PortraitObject =>
  (skin) =>
    placeDrawing(
      172,
      176,
      1.12,
      drawOutlinedShape('M-70 -104H74V112Q40 96 0 110T-70 112Z', parchmentLight, ink, 6) +
        letters(-50, -74, 9, 104, color, 16) +
        drawOutlinedShape('M-84 -126H88V-98H-84Z', '#D9C79C', ink, 5) +
        drawOutlinedShape('M-94 -130H-80V-94H-94ZM84 -130H98V-94H84Z', wood, ink, 4) +
        strokePath('M2 104V134', madder, 7) +
        drawCircle(2, 140, 21, seal, `stroke="${ink}" stroke-width="5"`) +
        drawWideningCross(2, 152, 24, '#E9A878', 5),
      4,
    ) + drawFist(skin, 96, 72, 1, 80);
