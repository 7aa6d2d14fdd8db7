import { archPath, drawCircle, fillPath, taperedStroke, polygonPath, rectPath, createArray } from '../../kit';
import {
  brickColor,
  copperColor,
  copperHighlight,
  cream,
  litWindowColor,
  goldColor,
  inkColor,
  paleStoneColor,
  shadeColor,
  slateColor,
  stoneColor,
  white,
} from '../colors';
import { createFigure, type FigureDrawing } from '../figure';
import { drawStonework, drawDome, repeatInRow, drawRoof, drawWindows } from '../parts';
import { fivePointedStar } from './memorials';

/** The synagogue of Sofia: an octagon under a large dome between small turrets. */
export const sofiaSynagogue = (): FigureDrawing =>
  createFigure(
    260,
    260,
    () =>
      fillPath('M-92 -126L-70 -160H70L92 -126Z', white) +
      `<path d="M-70 -158Q-66 -232 0 -240Q66 -232 70 -158Z" fill="${slateColor}"/>` +
      fillPath(
        createArray(7, (i) => taperedStroke(-12 + i * 4, -232, 2.25 - i * 0.23, 66, 2.6)).join(''),
        '#B9B0A0',
      ) +
      fillPath(rectPath(-2, -262, 4, 24), goldColor) +
      fillPath(fivePointedStar(0, -262, 0.1), goldColor) +
      fillPath(rectPath(-112, -128, 224, 128), cream) +
      fillPath(createArray(6, (i) => rectPath(-112, -120 + i * 20, 224, 6)).join(''), brickColor) +
      fillPath(rectPath(78, -128, 34, 128), shadeColor(cream)) +
      [-104, 104]
        .map(
          (x) =>
            fillPath(rectPath(x - 17, -150, 34, 150), cream) +
            fillPath(createArray(7, (i) => rectPath(x - 17, -142 + i * 20, 34, 6)).join(''), brickColor) +
            drawDome(x, -150, 19, { roof: copperColor, cut: copperHighlight, top: 'ball' }),
        )
        .join('') +
      drawCircle(0, -92, 27, white, `stroke="${inkColor}" stroke-width="4"`) +
      fillPath(
        polygonPath([
          [0, -114],
          [19, -81],
          [-19, -81],
        ]) +
          polygonPath([
            [0, -70],
            [19, -103],
            [-19, -103],
          ]),
        blueGlass,
      ) +
      fillPath(
        repeatInRow(3, -62, 62, (x) => archPath(x, 0, 32, 50)),
        inkColor,
      ) +
      fillPath(
        repeatInRow(3, -62, 62, (x) => archPath(x, -2, 12, 28)),
        litWindowColor,
      ),
  );

const blueGlass = '#2C4F86';

/** A mosque beside its minaret. */
export const mosque = (): FigureDrawing =>
  createFigure(
    260,
    260,
    (random) =>
      fillPath(rectPath(70, -214, 22, 214), paleStoneColor) +
      fillPath(rectPath(84, -214, 8, 214), shadeColor(paleStoneColor)) +
      createArray(5, (i) => fillPath(rectPath(70, -190 + i * 36, 22, 7), brickColor)).join('') +
      fillPath(rectPath(62, -170, 38, 8), paleStoneColor) +
      fillPath('M66 -214L81 -256L96 -214Z', slateColor) +
      drawDome(-40, -112, 44, { roof: slateColor, cut: '#B9B0A0', top: 'ball' }) +
      drawDome(30, -92, 24, { roof: slateColor, cut: '#B9B0A0', top: 'none' }) +
      drawDome(-104, -92, 20, { roof: slateColor, cut: '#B9B0A0', top: 'none' }) +
      fillPath(rectPath(-124, -92, 186, 92), paleStoneColor) +
      drawStonework(-124, -92, 150, 90, brickColor, random, { step: 12, stone: 18, most: 0.8 }) +
      fillPath(rectPath(38, -92, 24, 92), shadeColor(paleStoneColor)) +
      fillPath(
        repeatInRow(4, -116, 36, (x) => archPath(x, -40, 13, 30)) + archPath(-40, 0, 30, 34),
        inkColor,
      ),
  );

/** A wooden windmill of the coast. */
export const windmill = (): FigureDrawing =>
  createFigure(
    190,
    230,
    () =>
      fillPath('M-36 0L-30 -132H30L36 0Z', '#8A5A3C') +
      fillPath(
        createArray(9, (i) => taperedStroke(-28 + i * 7, -128, Math.PI / 2, 122, 1.6)).join(''),
        '#C99A6A',
      ) +
      fillPath('M14 0L12 -132H30L36 0Z', shadeColor('#8A5A3C', 0.5)) +
      fillPath('M-42 -128L0 -176L42 -128Z', slateColor) +
      fillPath(archPath(-6, 0, 22, 38), inkColor) +
      `<g transform="translate(0 -128) rotate(20)">` +
      createArray(
        4,
        (i) =>
          `<g transform="rotate(${i * 90})">${fillPath(rectPath(-2.5, -98, 5, 98), inkColor) + fillPath(rectPath(2, -96, 24, 72), cream) + fillPath(createArray(6, (k) => rectPath(2, -96 + k * 14, 24, 2)).join('') + rectPath(13, -96, 2, 72), inkColor)}</g>`,
      ).join('') +
      drawCircle(0, 0, 8, inkColor) +
      '</g>',
  );

/** A mill wheel driven by a water chute, beside its workshop. */
export const waterMill = (): FigureDrawing =>
  createFigure(330, 210, (random) => {
    const spokes = createArray(
      12,
      (i) =>
        `<g transform="rotate(${i * 30})">${fillPath(rectPath(-3, -78, 6, 78), '#8A5A3C') + fillPath(rectPath(-13, -86, 26, 12), '#5A3628')}</g>`,
    ).join('');
    return (
      fillPath(rectPath(-150, -64, 190, 64), stoneColor) +
      drawStonework(-150, -64, 190, 64, '#7E6149', random, { step: 11, stone: 16, most: 0.6 }) +
      fillPath(rectPath(-158, -132, 206, 68), white) +
      fillPath(rectPath(-158, -132, 206, 6) + rectPath(-158, -70, 206, 7), '#5A3628') +
      drawWindows(4, -150, 30, -78, 20, 36, { frame: '#8A5A3C', random, lit: 0.5 }) +
      fillPath(archPath(-96, 0, 32, 50), inkColor) +
      drawRoof(-176, 66, -130, 48, 40, random, { roof: slateColor, cut: '#A99A86' }, 12) +
      fillPath('M44 -176L164 -164V-154L44 -166Z', '#5A3628') +
      fillPath('M44 -178L164 -166V-170L44 -184Z', '#BFE0DC') +
      `<g transform="translate(96 -74)"><circle r="76" fill="none" stroke="#5A3628" stroke-width="11"/><circle r="76" fill="none" stroke="#A9744C" stroke-width="3"/>${spokes}${drawCircle(0, 0, 12, inkColor)}</g>` +
      fillPath(
        createArray(9, (i) =>
          taperedStroke(150 + i * 3.4, -164 + i * 3, 1.55, 110 + random() * 40, 3.4),
        ).join(''),
        '#E4F2EA',
      )
    );
  });
