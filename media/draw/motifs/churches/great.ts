import {
  archPath,
  drawCircle,
  fillPath,
  taperedStroke,
  formatSvgNumber,
  rectPath,
  createArray,
} from '../../kit';
import {
  brickColor,
  copperColor,
  copperHighlight,
  cream,
  litWindowColor,
  goldColor,
  inkColor,
  red,
  roseColor,
  shadeColor,
  white,
} from '../colors';
import { createFigure, type FigureDrawing } from '../figure';
import { type RoofColors, drawDome, drawDomeDrum, repeatInRow, drawRoof, drawWindows } from '../parts';
import { domeRoofColors, horizontalStripes } from './parts';

/** The Alexander Nevsky Cathedral in Sofia, with many domes, the highest of them gilded. */
export const sofiaCathedral = (): FigureDrawing =>
  createFigure(430, 330, () => {
    const green = domeRoofColors.copper;
    const gilt = domeRoofColors.gold;
    const wall = white;
    const lunette = (x: number, y: number, r: number, covering: RoofColors) =>
      fillPath(
        `M${formatSvgNumber(x - r)} ${formatSvgNumber(y)}a${formatSvgNumber(r)} ${formatSvgNumber(r)} 0 0 1 ${formatSvgNumber(2 * r)} 0Z`,
        wall,
      ) +
      fillPath(
        `M${formatSvgNumber(x - r - 5)} ${formatSvgNumber(y)}a${formatSvgNumber(r + 5)} ${formatSvgNumber(r + 5)} 0 0 1 ${formatSvgNumber(2 * r + 10)} 0h-5a${formatSvgNumber(r)} ${formatSvgNumber(r)} 0 0 0 ${formatSvgNumber(-2 * r)} 0Z`,
        covering.roof!,
      ) +
      fillPath(
        repeatInRow(3, x - r * 0.7, x + r * 0.7, (wx, i) =>
          archPath(wx, y - 2, r * 0.28, i === 1 ? r * 0.74 : r * 0.52),
        ),
        inkColor,
      );
    return (
      // gilded bell tower at the back
      fillPath(rectPath(104, -236, 64, 236), wall) +
      fillPath(rectPath(148, -236, 20, 236), shadeColor(wall)) +
      fillPath(archPath(124, -180, 16, 40) + archPath(146, -180, 16, 40), inkColor) +
      drawDomeDrum(136, -236, 50, 22, 3, wall) +
      drawDome(136, -258, 30, gilt) +
      drawDomeDrum(-30, -188, 104, 52, 6, wall) +
      drawDome(-30, -240, 58, gilt) +
      fillPath(rectPath(-150, -150, 240, 150), wall) +
      drawDome(-120, -148, 34, green) +
      drawDome(62, -148, 34, green) +
      lunette(-30, -138, 52, green) +
      fillPath(rectPath(-205, -104, 410, 104), wall) +
      drawDome(-176, -102, 24, green) +
      drawDome(176, -102, 24, green) +
      fillPath(rectPath(150, -104, 55, 104), shadeColor(wall)) +
      fillPath(horizontalStripes(-205, 205, -92, 3, 30, 5), roseColor) +
      lunette(-30, -84, 40, green) +
      lunette(-130, -84, 30, green) +
      lunette(70, -84, 30, green) +
      fillPath(
        repeatInRow(7, -196, 150, (x) => archPath(x, 0, 34, 58)),
        inkColor,
      ) +
      fillPath(
        repeatInRow(7, -196, 150, (x) => archPath(x, 0, 14, 34)),
        litWindowColor,
      ) +
      fillPath(rectPath(-210, -68, 420, 5), inkColor)
    );
  });

/** The memorial church near Shipka: gilded onion domes on a tall tower, and striped walls. */
export const shipkaMemorialChurch = (): FigureDrawing =>
  createFigure(270, 320, (random) => {
    const gilt = { ...domeRoofColors.gold, form: 'onion' as const, topColor: goldColor };
    const wall = '#F0D3B8';
    const band = red;
    const kokoshnik = (x: number, y: number, w: number) =>
      fillPath(
        `M${formatSvgNumber(x - w)} ${formatSvgNumber(y)}Q${formatSvgNumber(x - w)} ${formatSvgNumber(y - w)} ${formatSvgNumber(x)} ${formatSvgNumber(y - w * 1.7)}Q${formatSvgNumber(x + w)} ${formatSvgNumber(y - w)} ${formatSvgNumber(x + w)} ${formatSvgNumber(y)}Z`,
        white,
      ) +
      fillPath(
        `M${formatSvgNumber(x - w * 0.6)} ${formatSvgNumber(y)}Q${formatSvgNumber(x - w * 0.6)} ${formatSvgNumber(y - w * 0.7)} ${formatSvgNumber(x)} ${formatSvgNumber(y - w * 1.1)}Q${formatSvgNumber(x + w * 0.6)} ${formatSvgNumber(y - w * 0.7)} ${formatSvgNumber(x + w * 0.6)} ${formatSvgNumber(y)}Z`,
        band,
      );
    const turret = (x: number, y: number, r: number, h: number) =>
      drawDomeDrum(x, y, r * 1.3, h, 2, wall) + drawDome(x, y - h, r, gilt);
    return (
      turret(18, -120, 21, 44) +
      turret(92, -104, 17, 34) +
      turret(50, -108, 15, 26) +
      fillPath(rectPath(-30, -110, 150, 110), wall) +
      fillPath(horizontalStripes(-30, 120, -100, 5, 22, 7), band) +
      fillPath(rectPath(92, -110, 28, 110), shadeColor(wall)) +
      drawRoof(-36, 128, -108, 22, 16, random, domeRoofColors.copper) +
      [4, 40, 76].map((x) => kokoshnik(x, -92, 13)).join('') +
      drawWindows(4, -14, 92, -24, 11, 38, { round: true, frame: white }) +
      // bell tower with a pointed roof, over the door
      drawDome(-76, -256, 15, gilt) +
      fillPath('M-104 -176L-80 -258H-72L-48 -176Z', copperColor) +
      fillPath(
        taperedStroke(-80, -246, 1.85, 66, 3) + taperedStroke(-75, -250, 1.6, 68, 3),
        copperHighlight,
      ) +
      fillPath(rectPath(-106, -178, 60, 178), wall) +
      fillPath(horizontalStripes(-106, -46, -168, 8, 21, 7), band) +
      fillPath(rectPath(-62, -178, 16, 178), shadeColor(wall)) +
      fillPath(
        repeatInRow(2, -102, -62, (x) => archPath(x, -124, 13, 40)),
        inkColor,
      ) +
      kokoshnik(-92, -172, 11) +
      kokoshnik(-64, -172, 11) +
      fillPath(rectPath(-122, -52, 92, 52), wall) +
      drawRoof(-128, -24, -50, 30, 40, random, domeRoofColors.copper) +
      fillPath(archPath(-76, 0, 30, 42), inkColor) +
      fillPath(archPath(-76, 0, 14, 28), litWindowColor)
    );
  });

/** A church with two bell towers and a dome between them, as in Burgas. */
export const twinTowerChurch = ({
  wall = cream,
  stripes = brickColor,
}: { wall?: string; stripes?: string } = {}): FigureDrawing =>
  createFigure(260, 260, (random) => {
    const tower = (x: number) =>
      fillPath(rectPath(x - 26, -176, 52, 176), wall) +
      fillPath(horizontalStripes(x - 26, x + 26, -160, 8, 20, 6), stripes) +
      fillPath(rectPath(x + 10, -176, 16, 176), shadeColor(wall)) +
      fillPath(archPath(x - 6, -120, 22, 44) + archPath(x - 6, -40, 14, 36), inkColor) +
      fillPath(rectPath(x - 30, -180, 60, 6), inkColor) +
      drawDomeDrum(x, -180, 34, 20, 3, wall) +
      drawDome(x, -200, 21, domeRoofColors.copper);
    return (
      drawDomeDrum(0, -146, 78, 36, 5, wall) +
      drawDome(0, -182, 46, domeRoofColors.copper) +
      fillPath(rectPath(-74, -134, 148, 134), wall) +
      fillPath(horizontalStripes(-74, 74, -120, 6, 20, 6), stripes) +
      drawRoof(-80, 80, -134, 18, 34, random, domeRoofColors.copper) +
      drawCircle(0, -92, 19, white, `stroke="${inkColor}" stroke-width="4"`) +
      fillPath(createArray(6, (i) => taperedStroke(0, -92, (i * Math.PI) / 3, 15, 2)).join(''), inkColor) +
      tower(-94) +
      tower(94) +
      fillPath(
        repeatInRow(3, -60, 60, (x) => archPath(x, 0, 28, 50)),
        inkColor,
      ) +
      fillPath(archPath(0, 0, 14, 32), litWindowColor)
    );
  });

/** The memorial church of Pleven: a striped cube of brick and stone with one low dome between four small ones. */
export const plevenMausoleum = (): FigureDrawing =>
  createFigure(210, 230, (random) => {
    const wall = cream;
    return (
      drawDomeDrum(-60, -126, 26, 22, 2, wall) +
      drawDome(-60, -148, 16, domeRoofColors.copper) +
      drawDomeDrum(60, -126, 26, 22, 2, wall) +
      drawDome(60, -148, 16, domeRoofColors.copper) +
      drawDomeDrum(0, -130, 84, 34, 6, wall) +
      drawDome(0, -164, 50, domeRoofColors.copper) +
      fillPath(rectPath(-88, -126, 176, 126), wall) +
      fillPath(horizontalStripes(-88, 88, -118, 8, 15, 6), brickColor) +
      fillPath(rectPath(58, -126, 30, 126), shadeColor(wall)) +
      fillPath('M-54 -126a48 48 0 0 1 96 0Z', wall) +
      fillPath(
        repeatInRow(3, -44, 32, (x, i) => archPath(x, -122, 15, i === 1 ? 36 : 24)),
        inkColor,
      ) +
      drawRoof(-94, 94, -124, 8, 6, random, domeRoofColors.copper) +
      fillPath(
        repeatInRow(3, -66, 54, (x) => archPath(x, 0, 34, 74)),
        wall,
      ) +
      fillPath(
        repeatInRow(3, -66, 54, (x) => archPath(x, 0, 25, 66)),
        inkColor,
      ) +
      fillPath(archPath(-6, 0, 12, 34), litWindowColor)
    );
  });
