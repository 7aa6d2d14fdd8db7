import {
  drawCircle,
  fillPath,
  taperedStroke,
  formatSvgNumber,
  rectPath,
  createArray,
  drawText,
} from '../kit';
import {
  copperColor,
  cream,
  inkColor,
  ironColor,
  ironHighlight,
  paleStoneColor,
  red,
  roseColor,
  shadeColor,
  white,
  woodColor,
  woodHighlight,
} from './colors';
import { createFigure, type FigureDrawing } from './figure';
import { repeatInRow } from './parts';

export const sailboat = (sail = white, second = roseColor): FigureDrawing =>
  createFigure(
    100,
    116,
    () =>
      `<g transform="translate(0 -20)">` +
      fillPath('M-46 0Q0 12 50 -4L38 16Q0 24 -36 16Z', inkColor) +
      fillPath('M-2 -4V-92L6 -92V-4Z', inkColor) +
      fillPath('M8 -88Q50 -52 42 -10L8 -10Z', sail) +
      fillPath('M-5 -82Q-34 -44 -34 -12L-5 -12Z', second) +
      fillPath(
        taperedStroke(14, -70, 1.2, 52, 2) + taperedStroke(24, -50, 1.35, 36, 1.6),
        shadeColor(sail, 0.4),
      ) +
      '</g>',
  );

/** A fishing boat, with its name painted on the bow. */
export const fishingBoat = (hull = red, name = ''): FigureDrawing =>
  createFigure(
    190,
    130,
    () =>
      fillPath('M-92 -46Q0 -24 94 -54L70 0H-66Z', hull) +
      fillPath('M-92 -46Q0 -24 94 -54L90 -44Q0 -14 -88 -38Z', white) +
      fillPath(rectPath(-44, -84, 48, 48), cream) +
      fillPath(rectPath(-10, -84, 14, 48), shadeColor(cream)) +
      fillPath(rectPath(-38, -76, 18, 16), inkColor) +
      fillPath(rectPath(-50, -90, 60, 7), red) +
      fillPath(rectPath(26, -130, 4, 94), inkColor) +
      fillPath('M28 -126L72 -50H68L28 -118Z', ironColor) +
      (name
        ? drawText(8, -12, name, { size: 20, color: white, weight: 900 })
        : fillPath(taperedStroke(-60, -18, 0.02, 110, 2.4), '#E08E58')),
  );

/** The paddle steamer on which Hristo Botev and his two hundred men crossed the Danube. */
export const radetzkySteamer = (): FigureDrawing =>
  createFigure(
    440,
    210,
    () =>
      fillPath('M-212 -56Q-110 -44 0 -44T214 -66L186 0H-186Z', '#2E3440') +
      fillPath('M-212 -56Q-110 -44 0 -44T214 -66L211 -57Q100 -36 0 -36T-208 -46Z', white) +
      fillPath(rectPath(-184, -12, 370, 6), red) +
      fillPath(rectPath(-150, -92, 290, 44), white) +
      fillPath(
        repeatInRow(13, -146, 136, (x) => rectPath(x - 7, -82, 12, 20)),
        inkColor,
      ) +
      fillPath(rectPath(-166, -98, 322, 7), woodColor) +
      fillPath(
        repeatInRow(19, -162, 152, (x) => rectPath(x - 1, -112, 2, 15)) + rectPath(-166, -114, 322, 3),
        inkColor,
      ) +
      fillPath(rectPath(60, -134, 62, 36), cream) +
      fillPath(
        repeatInRow(3, 64, 118, (x) => rectPath(x - 6, -126, 11, 14)),
        inkColor,
      ) +
      fillPath(rectPath(54, -140, 74, 6), woodColor) +
      fillPath('M-34 -98L-30 -196H-4L0 -98Z', inkColor) +
      fillPath(rectPath(-31, -176, 28, 16), red) +
      fillPath('M-34 -202H0V-194H-34Z', inkColor) +
      fillPath(rectPath(150, -186, 4, 132) + rectPath(-186, -170, 4, 120), woodColor) +
      fillPath('M-182 -172H-130V-162H-182Z', white) +
      fillPath('M-182 -162H-130V-152H-182Z', copperColor) +
      fillPath('M-182 -152H-130V-142H-182Z', red) +
      fillPath('M-76 -36a52 52 0 0 1 104 0Z', red) +
      `<path d="M-76 -36a52 52 0 0 1 104 0" fill="none" stroke="${inkColor}" stroke-width="6"/>` +
      fillPath(
        createArray(7, (i) => taperedStroke(-24, -38, Math.PI + 0.2 + i * 0.457, 42, 3)).join(''),
        cream,
      ),
  );

/** The torpedo boat that is exhibited on land in Varna. */
export const torpedoBoat = (): FigureDrawing =>
  createFigure(
    420,
    180,
    () =>
      fillPath('M-206 -40L-196 -56Q0 -70 206 -78L176 -10H-180Z', '#7A8488') +
      fillPath('M-190 -24L-180 -10H176L182 -24Z', red) +
      fillPath(taperedStroke(-180, -46, -0.04, 340, 3), white) +
      fillPath('M-100 -62L-96 -96H-40L-36 -66ZM40 -72L44 -104H96L104 -76Z', '#5E686E') +
      fillPath(rectPath(-84, -88, 12, 10) + rectPath(56, -96, 12, 10) + rectPath(76, -96, 12, 10), inkColor) +
      fillPath('M-14 -68L-10 -130H8L12 -70Z', '#7A8488') +
      fillPath(rectPath(-12, -122, 22, 10), inkColor) +
      fillPath(rectPath(118, -170, 4, 96) + rectPath(-140, -140, 3, 80), inkColor) +
      fillPath('M122 -168H160V-146H122Z', white) +
      fillPath(rectPath(122, -161, 38, 7), '#3F7A52') +
      fillPath(rectPath(122, -154, 38, 8), red) +
      fillPath('M-176 -72H-112V-62H-176Z', ironColor) +
      fillPath(taperedStroke(-172, -69, 0, 54, 2), ironHighlight) +
      fillPath(
        rectPath(-130, -10, 16, 10) + rectPath(-20, -10, 16, 10) + rectPath(90, -10, 16, 10),
        woodColor,
      ),
  );

export const anchor = (): FigureDrawing =>
  createFigure(
    200,
    250,
    () =>
      `<circle cx="0" cy="-224" r="17" fill="none" stroke="${ironColor}" stroke-width="11"/>` +
      fillPath('M-9 -208H9V-30H-9ZM-52 -184H52V-168H-52Z', ironColor) +
      fillPath(
        'M-98 -92L-66 -100L-74 -72Q-52 -34 0 -26Q52 -34 74 -72L66 -100L98 -92L94 -58Q64 -4 0 0Q-64 -4 -94 -58Z',
        ironColor,
      ) +
      fillPath(
        taperedStroke(-4, -202, Math.PI / 2, 160, 3) +
          taperedStroke(-80, -66, 0.9, 60, 4) +
          taperedStroke(-46, -179, 0, 80, 3),
        ironHighlight,
      ),
  );

const emptyCart =
  fillPath('M-82 -78H82L64 -28H-64Z', woodColor) +
  fillPath(
    createArray(4, (i) => taperedStroke(-72 + i * 3, -68 + i * 11, 0, 138 - i * 8, 2)).join(''),
    woodHighlight,
  ) +
  [-42, 42]
    .map(
      (x) =>
        drawCircle(x, -20, 20, ironColor) +
        drawCircle(x, -20, 12, ironHighlight) +
        drawCircle(x, -20, 5, ironColor),
    )
    .join('');

export const loadedCart = (load = white): FigureDrawing =>
  createFigure(
    180,
    120,
    (random) =>
      fillPath('M-70 -76Q-34 -118 4 -112Q40 -112 70 -76Z', load) +
      fillPath(
        createArray(12, () => taperedStroke(-50 + random() * 84, -100 + random() * 22, 0.4, 14, 2)).join(''),
        shadeColor(load, 0.3),
      ) +
      emptyCart,
  );

/** A cart that carries away the dressed stone of a ruin. */
export const cartOfStones = (): FigureDrawing => {
  const block = (x: number, y: number, width: number, height: number) =>
    fillPath(rectPath(x, y, width, height), paleStoneColor, `stroke="${inkColor}" stroke-width="2.4"`) +
    fillPath(rectPath(x + width - 8, y + 1.5, 7, height - 3), shadeColor(paleStoneColor));
  return createFigure(
    180,
    136,
    () =>
      block(-66, -104, 46, 28) +
      block(-18, -104, 34, 28) +
      block(18, -104, 48, 28) +
      block(-48, -130, 42, 26) +
      block(-4, -130, 48, 26) +
      emptyCart,
  );
};

export const wheeledCannon = (): FigureDrawing =>
  createFigure(
    230,
    130,
    () =>
      fillPath('M-104 -60Q-112 -74 -98 -82L84 -116L92 -76L-90 -46Q-102 -46 -104 -60Z', '#7A4A2C') +
      [-70, -20, 30, 72]
        .map((x) =>
          fillPath(
            `M${x} ${formatSvgNumber(-88 - (x + 70) * 0.17)}l10 -2L${x + 18} ${formatSvgNumber(-46 - (x + 70) * 0.17)}l-10 2Z`,
            ironColor,
          ),
        )
        .join('') +
      fillPath(taperedStroke(-84, -72, -0.18, 150, 3), '#D89A62') +
      fillPath('M82 -117L94 -119L104 -74L92 -72Z', ironColor) +
      fillPath('M-20 -60L-100 0H-76L10 -46Z', woodColor) +
      drawCircle(6, -38, 38, woodColor) +
      drawCircle(6, -38, 28, woodHighlight) +
      fillPath(createArray(8, (i) => taperedStroke(6, -38, i * 0.785, 32, 4)).join(''), woodColor) +
      drawCircle(6, -38, 8, inkColor),
  );

/** A wrecked ship: bare ribs, a leaning mast and a torn sail. */
export const shipwreck = (): FigureDrawing =>
  createFigure(
    260,
    190,
    () =>
      fillPath('M-120 -60Q-60 -24 40 -20L118 -70L90 0H-84Z', woodColor) +
      fillPath(
        createArray(6, (i) => taperedStroke(-96 + i * 28, -44 + i * 3, 1.5, 40, 2.4)).join(''),
        woodHighlight,
      ) +
      fillPath('M-10 -20L34 -186L40 -184L2 -18Z', woodColor) +
      fillPath('M30 -168Q86 -150 92 -104L70 -112L64 -90L46 -108L18 -100Z', cream) +
      fillPath(rectPath(-96, -96, 6, 50) + rectPath(-66, -86, 6, 50) + rectPath(66, -84, 6, 48), woodColor),
  );
