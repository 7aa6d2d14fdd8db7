import {
  archPath,
  drawCircle,
  clipDrawing,
  circlePath,
  fillPath,
  formatSvgNumber,
  rectPath,
  createArray,
} from '../../kit';
import {
  darkStrokeColor,
  litWindowColor,
  goldColor,
  inkColor,
  ironColor,
  ironHighlight,
  paleStoneColor,
  red,
  roseColor,
  shadeColor,
  slateColor,
  stoneColor,
  white,
} from '../colors';
import { createFigure, type FigureDrawing } from '../figure';
import { drawStonework, repeatInRow, drawRoof, drawWindows } from '../parts';
import { fivePointedStar } from './memorials';

/** The television tower above the firs of Pamporovo. */
export const televisionTower = (): FigureDrawing =>
  createFigure(
    130,
    330,
    () =>
      fillPath('M-11 0L-7 -190H7L11 0Z', white) +
      fillPath('M2 0L2 -190H7L11 0Z', shadeColor(white)) +
      fillPath('M-46 -206H46L32 -176H-32Z', paleStoneColor) +
      fillPath(rectPath(-50, -220, 100, 16), inkColor) +
      fillPath(
        repeatInRow(9, -48, 48, (x) => rectPath(x - 4, -217, 8, 10)),
        litWindowColor,
      ) +
      fillPath('M-42 -220H42L30 -238H-30Z', paleStoneColor) +
      fillPath('M-18 -238H18L12 -258H-12Z', white) +
      createArray(5, (i) => fillPath(rectPath(-4, -328 + i * 14, 8, 14), i % 2 ? white : red)).join('') +
      fillPath('M-50 0V-26H50V0Z', stoneColor) +
      fillPath(
        repeatInRow(5, -46, 46, (x) => rectPath(x - 5, -19, 10, 11)),
        inkColor,
      ),
  );

/** Two white radar domes on a round summit. */
export const radarDomes = (): FigureDrawing =>
  createFigure(260, 170, () => {
    const ball = (x: number, y: number, r: number) =>
      drawCircle(x, y, r, white) +
      clipDrawing(
        circlePath(x, y, r),
        fillPath(
          `M${formatSvgNumber(x + r * 0.2)} ${formatSvgNumber(y - r)}Q${formatSvgNumber(x + r * 0.9)} ${formatSvgNumber(y)} ${formatSvgNumber(x)} ${formatSvgNumber(y + r)}H${formatSvgNumber(x + r)}V${formatSvgNumber(y - r)}Z`,
          shadeColor(white),
        ) +
          createArray(
            3,
            (i) =>
              `<path d="M${formatSvgNumber(x - r)} ${formatSvgNumber(y - r * 0.5 + i * r * 0.5)}q${formatSvgNumber(r)} ${formatSvgNumber(r * 0.18)} ${formatSvgNumber(2 * r)} 0" fill="none" stroke="${darkStrokeColor(white, 0.5)}" stroke-width="2"/>`,
          ).join(''),
      );
    return (
      fillPath(rectPath(-100, -48, 84, 48) + rectPath(24, -64, 70, 64), paleStoneColor) +
      fillPath(rectPath(-40, -48, 24, 48) + rectPath(70, -64, 24, 64), shadeColor(paleStoneColor)) +
      fillPath(
        repeatInRow(4, -98, -42, (x) => rectPath(x - 5, -36, 9, 14)) +
          repeatInRow(3, 28, 68, (x) => rectPath(x - 5, -48, 9, 14)),
        inkColor,
      ) +
      ball(-58, -84, 42) +
      ball(58, -106, 48) +
      fillPath(
        rectPath(-4, -130, 4, 130) + rectPath(-14, -120, 24, 3) + rectPath(-11, -106, 18, 3),
        ironColor,
      )
    );
  });

/** A weather station on a summit: a stone house, a mast and instruments. */
export const weatherStation = ({ storeys = 2 }: { storeys?: number } = {}): FigureDrawing =>
  createFigure(210, 90 + storeys * 40, (random) => {
    const h = storeys * 40;
    return (
      fillPath(
        rectPath(70, -h - 86, 4, h + 86) + rectPath(58, -h - 74, 28, 3) + rectPath(62, -h - 56, 20, 3),
        ironColor,
      ) +
      drawCircle(58, -h - 76, 4, red) +
      fillPath(rectPath(-80, -h, 130, h), stoneColor) +
      drawStonework(-80, -h, 104, h, '#7E6149', random, { step: 10, stone: 14, most: 0.7 }) +
      fillPath(rectPath(22, -h, 28, h), shadeColor(stoneColor, 0.5)) +
      createArray(storeys, (i) =>
        drawWindows(4, -76, 20, -12 - i * 40, 13, 18, { frame: white, random, lit: 0.4 }),
      ).join('') +
      drawRoof(-90, 60, -h + 2, 30, 20, random, { roof: slateColor, cut: white }) +
      fillPath(rectPath(-56, -h - 48, 12, 24), stoneColor)
    );
  });

/** The observatory of Rozhen with its white domes. */
export const observatory = (): FigureDrawing =>
  createFigure(300, 210, () => {
    const cupola = (x: number, r: number, h: number) =>
      fillPath(rectPath(x - r * 0.86, -h, r * 1.72, h), white) +
      fillPath(rectPath(x + r * 0.3, -h, r * 0.56, h), shadeColor(white)) +
      fillPath(
        `M${formatSvgNumber(x - r)} ${-h}A${r} ${r} 0 0 1 ${formatSvgNumber(x + r)} ${-h}Z`,
        paleStoneColor,
      ) +
      fillPath(
        `M${formatSvgNumber(x + r * 0.28)} ${formatSvgNumber(-h - r * 0.96)}A${r} ${r} 0 0 1 ${formatSvgNumber(x + r)} ${-h}H${formatSvgNumber(x + r * 0.46)}Q${formatSvgNumber(x + r * 0.5)} ${formatSvgNumber(-h - r * 0.6)} ${formatSvgNumber(x + r * 0.28)} ${formatSvgNumber(-h - r * 0.96)}Z`,
        shadeColor(paleStoneColor),
      ) +
      fillPath(
        `M${formatSvgNumber(x - r * 0.46)} ${formatSvgNumber(-h - r * 0.88)}L${formatSvgNumber(x - r * 0.1)} ${formatSvgNumber(-h - r * 0.995)}L${formatSvgNumber(x + r * 0.02)} ${formatSvgNumber(-h - r * 0.2)}H${formatSvgNumber(x - r * 0.3)}Z`,
        inkColor,
      ) +
      fillPath(rectPath(x - r - 4, -h - 3, 2 * r + 8, 6), inkColor);
    const tube = `<g transform="translate(-58 -150) rotate(-24)">${fillPath(rectPath(-9, -44, 18, 50), ironHighlight) + fillPath(rectPath(1, -44, 8, 50), ironColor)}</g>`;
    return (
      cupola(92, 38, 62) +
      cupola(-54, 76, 74) +
      tube +
      fillPath(rectPath(-10, -40, 80, 40), white) +
      fillPath(
        repeatInRow(4, -6, 62, (x) => rectPath(x - 5, -28, 10, 16)),
        litWindowColor,
      ) +
      fillPath(archPath(-62, 0, 22, 40), inkColor)
    );
  });

/** The planetarium of Smolyan: a low building around a ball with stars. */
export const planetarium = (): FigureDrawing =>
  createFigure(
    290,
    180,
    () =>
      fillPath('M-84 -52A84 92 0 0 1 84 -52Z', '#5F82C4') +
      fillPath(
        [
          [-50, -84, 5],
          [-16, -118, 7],
          [22, -92, 5],
          [48, -76, 4],
          [-30, -70, 3.4],
          [6, -66, 3],
          [30, -122, 3.4],
          [-58, -64, 3],
        ]
          .map(([x, y, r]) => fivePointedStar(x!, y!, r!))
          .join(''),
        '#FBE7A0',
      ) +
      fillPath('M-138 0V-34Q-138 -52 -118 -52H118Q138 -52 138 -34V0Z', white) +
      fillPath('M104 0V-52H118Q138 -52 138 -34V0Z', shadeColor(white)) +
      fillPath(
        repeatInRow(9, -130, 100, (x) => archPath(x, 0, 20, 36)),
        inkColor,
      ) +
      `<ellipse cx="0" cy="-96" rx="132" ry="20" fill="none" stroke="${goldColor}" stroke-width="5" transform="rotate(-14 0 -96)"/>` +
      drawCircle(112, -130, 9, roseColor),
  );

export const lighthouse = (): FigureDrawing =>
  createFigure(
    110,
    250,
    () =>
      fillPath('M-28 0L-18 -186H18L28 0Z', white) +
      fillPath('M-27 -22L-24.5 -62H24.5L27 -22ZM-22 -104L-20 -144H20L22 -104Z', red) +
      fillPath('M8 0L6 -186H18L28 0Z', shadeColor(white)) +
      fillPath(rectPath(-26, -192, 52, 7), inkColor) +
      fillPath(rectPath(-15, -220, 30, 28), litWindowColor) +
      fillPath(
        rectPath(-1.5, -220, 3, 28) + rectPath(-15, -220, 3, 28) + rectPath(12, -220, 3, 28),
        inkColor,
      ) +
      fillPath('M-22 -219L0 -244L22 -219Z', red) +
      fillPath(archPath(-4, 0, 16, 28) + archPath(-3, -82, 8, 14), inkColor),
  );
