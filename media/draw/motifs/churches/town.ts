import { horizontalStripes } from './parts';
import { archPath, drawCircle, fillPath, taperedStroke, rectPath, createArray } from '../../kit';
import {
  cream,
  litWindowColor,
  inkColor,
  red,
  shadeColor,
  stoneColor,
  white,
  woodHighlight,
} from '../colors';
import { createFigure, type FigureDrawing } from '../figure';
import {
  drawStonework,
  type RoofColors,
  drawCross,
  drawDome,
  type DomeLook,
  drawDomeDrum,
  repeatInRow,
  drawRoof,
  drawWindows,
} from '../parts';

interface DomedLook extends RoofColors {
  domes?: 1 | 3 | 5;
  wall?: string;
  /** Color of the painted or brick stripes around the walls. */
  stripes?: string;
  porch?: boolean;
  form?: DomeLook['form'];
}

/** The domed church of a monastery, with an arcaded porch. */
export const domedChurch = ({
  domes = 3,
  wall = cream,
  stripes,
  porch = true,
  form = 'round',
  ...covering
}: DomedLook = {}): FigureDrawing =>
  createFigure(200, domes === 1 ? 190 : 212, (random) => {
    const look: DomeLook = { ...covering, form };
    const back =
      domes === 5
        ? drawDomeDrum(-24, -100, 22, 24, 2, wall) +
          drawDome(-24, -124, 13, look) +
          drawDomeDrum(24, -100, 22, 24, 2, wall) +
          drawDome(24, -124, 13, look)
        : '';
    const sides =
      domes >= 3
        ? drawDomeDrum(-54, -92, 34, 30, 2, wall) +
          drawDome(-54, -122, 20, look) +
          drawDomeDrum(54, -92, 34, 30, 2, wall) +
          drawDome(54, -122, 20, look)
        : '';
    return (
      back +
      sides +
      drawDomeDrum(0, -100, 58, 46, 4, wall) +
      drawDome(0, -146, 33, look) +
      fillPath(rectPath(-84, -92, 168, 92), wall) +
      fillPath(rectPath(52, -92, 32, 92), shadeColor(wall)) +
      (stripes ? fillPath(horizontalStripes(-84, 84, -88, 5, 18, 7), stripes) : '') +
      (porch
        ? ''
        : drawWindows(4, -80, 80, -30, 12, 34, { round: true }) +
          fillPath(archPath(0, 0, 26, 44), inkColor)) +
      drawRoof(-92, 92, -90, 20, 26, random, covering) +
      (porch
        ? fillPath(rectPath(-96, -46, 192, 46), wall) +
          fillPath(
            repeatInRow(5, -96, 96, (x) => archPath(x, 0, 27, 38)),
            inkColor,
          ) +
          fillPath(rectPath(-98, -50, 196, 5), inkColor) +
          fillPath(archPath(0, 0, 13, 24), litWindowColor)
        : '')
    );
  });

interface BelfryLook extends RoofColors {
  height?: number;
  width?: number;
  wall?: string;
  storeys?: number;
  clock?: boolean;
  cap?: 'dome' | 'roof' | 'onion';
}

/** A bell or clock tower of the Revival period: plain below, open arches above. */
export const bellOrClockTower = ({
  height = 230,
  width = 54,
  wall = stoneColor,
  storeys = 2,
  clock = false,
  cap = 'dome',
  ...covering
}: BelfryLook = {}): FigureDrawing =>
  createFigure(width + 16, height + width * 1.1, (random) => {
    const bell = width * 0.82;
    const base = height - storeys * bell;
    const half = width / 2;
    let drawing =
      fillPath(rectPath(-half, -height, width, height), wall) +
      drawStonework(-half, -base, width * 0.74, base, shadeColor(wall, 0.22), random) +
      fillPath(rectPath(width * 0.22, -height, width * 0.28, height), shadeColor(wall));
    for (let i = 0; i < storeys; i++) {
      const foot = -base - i * bell;
      drawing +=
        fillPath(rectPath(-half - 4, foot - 4, width + 8, 5), inkColor) +
        fillPath(
          repeatInRow(2, -half + 3, half - 3, (x) => archPath(x, foot - 6, width * 0.3, bell * 0.74)),
          inkColor,
        );
    }
    if (clock)
      drawing +=
        drawCircle(0, -base + width * 0.42, width * 0.3, white, `stroke="${inkColor}" stroke-width="3"`) +
        fillPath(
          rectPath(-1.2, -base + width * 0.2, 2.4, width * 0.24) +
            rectPath(0, -base + width * 0.41, width * 0.15, 2.4),
          inkColor,
        );
    drawing +=
      fillPath(archPath(0, 0, width * 0.34, width * 0.6), inkColor) +
      fillPath(rectPath(-half - 5, -height - 5, width + 10, 6), inkColor);
    if (cap === 'roof')
      return (
        drawing +
        drawCross(0, -height - width * 0.9, 22) +
        drawRoof(-half - 8, half + 8, -height - 3, width * 0.9, half + 4, random, covering)
      );
    return (
      drawing +
      drawDome(0, -height - 5, half * 0.9, { ...covering, form: cap === 'onion' ? 'onion' : 'round' })
    );
  });

interface BasilicaLook extends RoofColors {
  width?: number;
  height?: number;
  wall?: string;
  /** Draws the wall as rough stone instead of plaster. */
  stones?: boolean;
  porch?: 'none' | 'arches' | 'posts';
  rows?: 1 | 2;
  gable?: boolean;
}

/** A long church without domes under one large roof, as towns built them under Ottoman rule. */
export const longTownChurch = ({
  width = 280,
  height = 96,
  wall = stoneColor,
  stones = true,
  porch = 'none',
  rows = 1,
  gable = false,
  ...covering
}: BasilicaLook = {}): FigureDrawing =>
  createFigure(width + 28, height + width * 0.24 + 26, (random) => {
    const half = width / 2;
    const rise = width * 0.2;
    const apse = width * 0.13;
    let drawing =
      fillPath(rectPath(half - 6, -height * 0.72, apse, height * 0.72), shadeColor(wall)) +
      drawRoof(half - 8, half + apse + 4, -height * 0.72, height * 0.2, apse * 0.45, random, covering) +
      drawCross(gable ? -half + 26 : 0, -height - rise + 2, 26) +
      fillPath(rectPath(-half, -height, width, height), wall) +
      (stones
        ? drawStonework(-half, -height, width, height, shadeColor(wall, 0.24), random, {
            step: 11,
            stone: 15,
          })
        : '') +
      fillPath(rectPath(half - width * 0.1, -height, width * 0.1, height), shadeColor(wall));
    const count = Math.round(width / 52);
    for (let i = 0; i < rows; i++)
      drawing += drawWindows(
        count,
        -half + 8,
        half - width * 0.1,
        -height * (rows === 2 ? 0.16 + i * 0.44 : 0.36),
        13,
        height * (rows === 2 ? 0.26 : 0.4),
        { round: true, frame: white },
      );
    drawing += drawRoof(
      -half - 14,
      half + 12,
      -height + 2,
      rise,
      gable ? 22 : width * 0.13,
      random,
      covering,
      11,
    );
    if (porch !== 'none') {
      const foot = height * 0.5;
      drawing +=
        fillPath(rectPath(-half - 8, -foot, width * 0.9, foot), porch === 'arches' ? wall : inkColor) +
        (porch === 'arches'
          ? fillPath(
              repeatInRow(Math.round(width / 40), -half - 4, width * 0.4 - 8, (x) =>
                archPath(x, 0, 26, foot * 0.82),
              ),
              inkColor,
            )
          : fillPath(
              repeatInRow(Math.round(width / 34), -half - 8, width * 0.4, (x) =>
                rectPath(x - 2.5, -foot, 5, foot),
              ),
              woodHighlight,
            )) +
        drawRoof(-half - 18, width * 0.4 + 4, -foot + 2, 17, 10, random, covering, 12);
    }
    return drawing;
  });

export const chapel = ({ wall = white, ...covering }: RoofColors & { wall?: string } = {}): FigureDrawing =>
  createFigure(
    96,
    112,
    (random) =>
      drawCross(0, -82, 26) +
      fillPath(rectPath(-36, -54, 72, 54), wall) +
      fillPath(rectPath(16, -54, 20, 54), shadeColor(wall)) +
      fillPath(archPath(-8, 0, 20, 36), inkColor) +
      fillPath(archPath(22, -18, 8, 18), inkColor) +
      drawRoof(-46, 46, -52, 32, 26, random, covering),
  );

/** The face of a tower clock, close up. */
export const towerClockFace = (): FigureDrawing =>
  createFigure(
    250,
    330,
    (random) =>
      fillPath(rectPath(-120, -290, 240, 290), stoneColor) +
      drawStonework(-120, -290, 200, 290, shadeColor(stoneColor, 0.3), random, {
        step: 15,
        stone: 24,
        most: 0.7,
      }) +
      fillPath(rectPath(84, -290, 36, 290), shadeColor(stoneColor, 0.5)) +
      drawRoof(-136, 136, -288, 40, 44, random) +
      drawCircle(-10, -150, 96, white, `stroke="${inkColor}" stroke-width="8"`) +
      fillPath(
        createArray(12, (i) => {
          const a = (i / 12) * 2 * Math.PI;
          return taperedStroke(-10 + Math.cos(a) * 66, -150 + Math.sin(a) * 66, a, 22, i % 3 ? 3 : 6);
        }).join(''),
        inkColor,
      ) +
      fillPath(taperedStroke(-10, -150, -2.1, 50, 7) + taperedStroke(-10, -150, -0.5, 70, 5), red) +
      drawCircle(-10, -150, 8, inkColor),
  );
