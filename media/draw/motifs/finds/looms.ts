import {
  drawCircle,
  fillPath,
  taperedStroke,
  strokePath,
  formatSvgNumber,
  polygonPath,
  rectPath,
  createArray,
} from '../../kit';
import { cream, goldColor, inkColor, white, woodColor, woodHighlight } from '../colors';
import { createSmallFigure, type FigureDrawing } from '../figure';
import { drawInkOutlinedShape } from '../parts';

const wools = ['#8E2F26', '#2B1F22', '#3C5F86', '#D9A93A', '#4E6B3C'];

/** A horizontal loom seen from the side: cloth on the front beam, threads on the back one. */
export const loomFromSide = (): FigureDrawing =>
  createSmallFigure(620, 430, () => {
    const post = (x: number, top: number) =>
      drawInkOutlinedShape(rectPath(x - 14, top, 28, -top), woodColor, 4);
    return (
      post(250, -250) +
      post(-250, -200) +
      drawInkOutlinedShape(rectPath(-270, -92, 540, 24), '#6E4432', 4) +
      fillPath(taperedStroke(-250, -80, 0, 500, 5), woodHighlight) +
      createArray(13, (i) =>
        strokePath(`M-206 ${-206 + i * 2}L232 ${-236 + i * 3}`, i % 2 ? white : cream, 2.6),
      ).join('') +
      drawInkOutlinedShape('M-230 -214L30 -226V-198L-230 -178Z', wools[0]!, 4) +
      fillPath(
        createArray(8, (i) =>
          polygonPath([
            [-206 + i * 30, -196 - i * 1.3],
            [-191 + i * 30, -211 - i * 1.3],
            [-176 + i * 30, -197 - i * 1.3],
            [-191 + i * 30, -184 - i * 1.3],
          ]),
        ).join(''),
        goldColor,
      ) +
      post(40, -410) +
      post(130, -410) +
      drawInkOutlinedShape(rectPath(10, -424, 150, 26), woodColor, 4) +
      [66, 104]
        .map(
          (x, i) =>
            strokePath(`M${x} -398V${-300 + i * 16}M${x} ${-150 + i * 16}L${x - 30} -26`, inkColor, 3.6) +
            drawInkOutlinedShape(rectPath(x - 8, -300 + i * 16, 16, 12), woodHighlight, 3) +
            fillPath(
              createArray(4, (k) => rectPath(x - 6 + k * 4, -290 + i * 16, 1.8, 132)).join(''),
              cream,
            ) +
            drawInkOutlinedShape(rectPath(x - 8, -162 + i * 16, 16, 12), woodHighlight, 3),
        )
        .join('') +
      drawCircle(250, -238, 38, woodHighlight, `stroke="${inkColor}" stroke-width="4"`) +
      drawCircle(250, -238, 26, cream, `stroke="${inkColor}" stroke-width="3"`) +
      drawCircle(250, -238, 8, woodColor) +
      drawCircle(-250, -186, 36, wools[0]!, `stroke="${inkColor}" stroke-width="4"`) +
      strokePath('M-250 -186m-22 0a22 22 0 1 1 22 22a14 14 0 1 1 -12 -20', goldColor, 5) +
      drawInkOutlinedShape('M-20 -20L100 -44L106 -32L-14 -4Z', woodHighlight, 3.4) +
      drawInkOutlinedShape('M-300 -112H-190V-96H-300Z', woodHighlight, 3.4) +
      fillPath(rectPath(-290, -96, 14, 96) + rectPath(-214, -96, 14, 96), woodColor)
    );
  });

/** An unfinished carpet on the loom, close up. */
export const carpetOnLoom = (): FigureDrawing =>
  createSmallFigure(700, 520, (random) => {
    const cell = 26;
    const rows = 10;
    const color = (column: number, row: number) => {
      // diamonds in squares of 8 by 8 cells, with a different background in each square
      const fromCentre = Math.abs((column % 8) - 3.5) + Math.abs((row % 8) - 3.5);
      if (fromCentre < 2) return wools[3]!;
      if (fromCentre < 3.5) return wools[0]!;
      if (fromCentre < 5) return wools[1]!;
      return wools[(Math.floor(column / 8) + 2) % 5]!;
    };
    return (
      fillPath(rectPath(-320, -520, 640, 520), '#4A2C24') +
      createArray(49, (i) =>
        strokePath(`M${formatSvgNumber(-312 + i * 13)} -520V0`, i % 2 ? white : '#DCCBA0', 5),
      ).join('') +
      createArray(rows, (row) =>
        createArray(24, (column) =>
          fillPath(rectPath(-312 + column * cell, -(row + 1) * cell, cell, cell), color(column, row)),
        ).join(''),
      ).join('') +
      fillPath(
        createArray(rows * 2, (row) => rectPath(-312, -row * (cell / 2) - 2, 624, 2)).join('') +
          createArray(130, () =>
            taperedStroke(-306 + random() * 590, -random() * rows * cell, 1.57, 10, 2.4),
          ).join(''),
        '#2B1F22',
        'opacity=".4"',
      ) +
      fillPath(rectPath(-312, -rows * cell - 12, 350, 12), wools[0]!) +
      strokePath(`M38 ${-rows * cell - 6}Q90 -300 130 -322`, wools[0]!, 7) +
      drawInkOutlinedShape('M110 -330Q210 -380 318 -330Q210 -286 110 -330Z', woodHighlight, 5) +
      drawInkOutlinedShape('M160 -331Q212 -352 266 -331Q212 -310 160 -331Z', wools[0]!, 3.4) +
      drawInkOutlinedShape(rectPath(-350, -524, 36, 528), woodColor, 5) +
      drawInkOutlinedShape(rectPath(314, -524, 36, 528), woodColor, 5) +
      drawInkOutlinedShape(rectPath(-350, -468, 700, 26), woodHighlight, 4.4)
    );
  });
