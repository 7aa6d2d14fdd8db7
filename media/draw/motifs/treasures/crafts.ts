import {
  placeDrawing,
  drawCircle,
  circlePath,
  getDistinctStitchMotif,
  drawStitches,
  fillPath,
  taperedStroke,
  paletteColors,
  type Point,
  polygonPath,
  rectPath,
  createArray,
} from '../../kit';
import {
  copperColor,
  cream,
  goldColor,
  goldHighlight,
  inkColor,
  ironColor,
  ironHighlight,
  petalColor,
  red,
  white,
  woodColor,
  woodHighlight,
} from '../colors';
import { createFigure, type FigureDrawing } from '../figure';
import { drawInkOutlinedShape } from '../parts';

/** A carved wooden sun from a ceiling in Tryavna. */
export const carvedCeilingSun = (): FigureDrawing =>
  createFigure(
    250,
    250,
    () =>
      drawInkOutlinedShape(rectPath(-122, -246, 244, 244), woodColor, 5) +
      fillPath(createArray(8, (i) => rectPath(-114, -240 + i * 30, 228, 2.4)).join(''), woodHighlight) +
      createArray(24, (i) => {
        const a = (i / 24) * 2 * Math.PI;
        return (
          `<g stroke="${inkColor}" stroke-width="2">${fillPath(taperedStroke(Math.cos(a) * 40, -124 + Math.sin(a) * 40, a, i % 2 ? 62 : 74, 11), '#D89A52')}</g>` +
          fillPath(
            taperedStroke(Math.cos(a + 0.04) * 46, -124 + Math.sin(a + 0.04) * 46, a, 50, 2.4),
            '#FBE0A8',
          )
        );
      }).join('') +
      drawCircle(0, -124, 38, '#D89A52', `stroke="${inkColor}" stroke-width="4"`) +
      fillPath(
        createArray(12, (i) => taperedStroke(0, -124, (i / 12) * 2 * Math.PI, 30, 4)).join(''),
        woodColor,
      ) +
      drawCircle(0, -124, 10, '#FBE0A8') +
      [
        [-96, -220],
        [96, -220],
        [-96, -28],
        [96, -28],
      ]
        .map(([x, y]) =>
          fillPath(createArray(6, (i) => taperedStroke(x!, y!, i * 1.047, 18, 5)).join(''), '#D89A52'),
        )
        .join(''),
  );

/** A plate of Troyan with its typical pattern of running drops. */
export const troyanPlate = (): FigureDrawing =>
  createFigure(
    240,
    240,
    () =>
      drawCircle(0, -120, 116, '#7A3B22', `stroke="${inkColor}" stroke-width="5"`) +
      drawCircle(0, -120, 98, '#C98A3C') +
      fillPath(
        createArray(20, (i) => {
          const a = (i / 20) * 2 * Math.PI;
          return taperedStroke(Math.cos(a) * 92, -120 + Math.sin(a) * 92, a + Math.PI, 34, 7);
        }).join(''),
        white,
      ) +
      `<circle cx="0" cy="-120" r="56" fill="${copperColor}" stroke="${inkColor}" stroke-width="3"/>` +
      fillPath(
        createArray(12, (i) => {
          const a = (i / 12) * 2 * Math.PI;
          return taperedStroke(Math.cos(a) * 52, -120 + Math.sin(a) * 52, a + Math.PI, 26, 5);
        }).join(''),
        '#F1DDAE',
      ) +
      drawCircle(0, -120, 22, '#7A3B22') +
      fillPath(createArray(8, (i) => taperedStroke(0, -120, i * 0.785, 18, 4)).join(''), white),
  );

/** A carpet of Chiprovtsi on its bar. */
export const chiprovtsiCarpet = ({ seed = 6 }: { seed?: number } = {}): FigureDrawing =>
  createFigure(
    230,
    250,
    () =>
      fillPath(rectPath(-112, -248, 224, 9), woodColor) +
      drawInkOutlinedShape(rectPath(-92, -240, 184, 222), red) +
      fillPath(rectPath(-80, -228, 160, 198), inkColor) +
      [-184, -128, -72]
        .map(
          (y, i) =>
            drawStitches(
              getDistinctStitchMotif(seed + i, 5, 3),
              5.4,
              [paletteColors.gold, paletteColors.madderLight, paletteColors.parchment],
              -40,
              y,
              'square',
            ) +
            drawStitches(
              getDistinctStitchMotif(seed + i, 5, 3),
              5.4,
              [paletteColors.gold, paletteColors.madderLight, paletteColors.parchment],
              40,
              y,
              'square',
            ),
        )
        .join('') +
      fillPath(createArray(23, (i) => taperedStroke(-88 + i * 8, -18, 1.57, 18, 1.8)).join(''), cream),
  );

/** The mask of a kuker, a dancer who drives out the winter with bells. */
export const kukerMask = (): FigureDrawing =>
  createFigure(
    220,
    260,
    (random) =>
      fillPath(
        createArray(70, (i) => {
          const a = Math.PI * 0.9 + (i / 69) * Math.PI * 1.2;
          return taperedStroke(
            Math.cos(a) * 50,
            -130 + Math.sin(a) * 56,
            a + (random() - 0.5) * 0.3,
            46 + random() * 20,
            6,
          );
        }).join(''),
        white,
      ) +
      drawInkOutlinedShape(
        'M-50 -180Q-92 -210 -88 -256Q-62 -238 -30 -206ZM50 -180Q92 -210 88 -256Q62 -238 30 -206Z',
        woodColor,
      ) +
      drawInkOutlinedShape(
        'M-60 -150Q-60 -212 0 -212Q60 -212 60 -150L52 -84Q30 -50 0 -46Q-30 -50 -52 -84Z',
        red,
      ) +
      drawCircle(-25, -150, 17, white, `stroke="${inkColor}" stroke-width="4"`) +
      drawCircle(25, -150, 17, white, `stroke="${inkColor}" stroke-width="4"`) +
      drawCircle(-25, -150, 7, inkColor) +
      drawCircle(25, -150, 7, inkColor) +
      drawInkOutlinedShape('M0 -146L14 -106H-14Z', '#D9A93A', 3) +
      drawInkOutlinedShape('M-34 -92H34L26 -66H-26Z', white, 3) +
      fillPath(createArray(6, (i) => rectPath(-27 + i * 10, -92, 2.4, 26)).join(''), inkColor) +
      [-58, 0, 58]
        .map((x, i) =>
          drawInkOutlinedShape(
            `M${x - 24} 0Q${x - 17} -12 ${x - 17} -26Q${x - 14} -${i === 1 ? 50 : 44} ${x} -${i === 1 ? 50 : 44}Q${x + 14} -44 ${x + 17} -26Q${x + 17} -12 ${x + 24} 0Z`,
            goldColor,
            3,
          ),
        )
        .join(''),
  );

export const crystalCluster = ({ tone = '#9A86B8' }: { tone?: string } = {}): FigureDrawing =>
  createFigure(230, 240, () => {
    const shard = (x: number, lean: number, w: number, h: number) => {
      const tip: Point = [x + lean, -h];
      return (
        `<g stroke="${inkColor}" stroke-width="4" stroke-linejoin="round">${fillPath(polygonPath([[x - w, 0], [x - w + lean * 0.8, -h * 0.8], tip, [x + lean * 0.8, -h * 0.84], [x + 2, 0]]), white) + fillPath(polygonPath([[x + 2, 0], [x + lean * 0.8, -h * 0.84], tip, [x + w + lean * 0.8, -h * 0.78], [x + w, 0]]), tone)}</g>` +
        fillPath(taperedStroke(x - w * 0.5 + lean * 0.6, -h * 0.7, Math.PI / 2, h * 0.5, 3), tone)
      );
    };
    return (
      shard(-52, -36, 22, 150) +
      shard(56, 40, 22, 140) +
      shard(-20, -8, 28, 200) +
      shard(26, 12, 26, 232) +
      shard(-76, -30, 15, 80) +
      shard(82, 24, 15, 84) +
      shard(2, 0, 20, 104)
    );
  });

/** A still for making rose oil. */
export const roseOilStill = (): FigureDrawing =>
  createFigure(
    270,
    240,
    () =>
      drawInkOutlinedShape(
        'M-112 -10V-96Q-112 -130 -70 -138L-60 -176Q-40 -200 -18 -176L-6 -138Q36 -130 36 -96V-10Z',
        '#C0693C',
      ) +
      fillPath(rectPath(-114, -96, 152, 8) + rectPath(-114, -30, 152, 8), inkColor) +
      fillPath(
        taperedStroke(-94, -84, 1.6, 50, 6) +
          taperedStroke(-64, -130, 1.9, 26, 5) +
          taperedStroke(-46, -180, 2.2, 30, 4),
        '#F3C08A',
      ) +
      `<path d="M-40 -186Q20 -232 74 -186L92 -70" fill="none" stroke="${inkColor}" stroke-width="21"/><path d="M-40 -186Q20 -232 74 -186L92 -70" fill="none" stroke="#C0693C" stroke-width="13"/>` +
      drawInkOutlinedShape('M62 -74H122L114 0H70Z', white) +
      fillPath('M66 -44H118L114 -4H70Z', petalColor) +
      fillPath('M-98 0Q-92 -22 -80 -10Q-72 -34 -58 -8Q-46 -30 -34 -8Q-24 -28 -12 -10Q0 -26 8 0Z', '#E39A54'),
  );

/** A miner's lamp in front of crossed picks. */
export const minersLamp = (): FigureDrawing =>
  createFigure(
    230,
    240,
    () =>
      [1, -1]
        .map((side) =>
          placeDrawing(
            0,
            -110,
            [side, 1],
            `<g transform="rotate(42)">${fillPath(rectPath(-6, -100, 12, 210), woodColor) + drawInkOutlinedShape('M-72 -84Q0 -124 72 -84Q0 -106 -72 -84Z', ironColor, 4)}</g>`,
          ),
        )
        .join('') +
      `<circle cx="0" cy="-206" r="17" fill="none" stroke="${ironColor}" stroke-width="7"/>` +
      drawInkOutlinedShape('M-40 -168L-20 -190H20L40 -168Z', ironColor) +
      drawInkOutlinedShape(rectPath(-34, -168, 68, 96), goldHighlight) +
      fillPath('M0 -154Q20 -122 10 -100Q0 -88 -10 -100Q-20 -122 0 -154Z', '#E39A54') +
      fillPath(
        rectPath(-34, -168, 5, 96) +
          rectPath(29, -168, 5, 96) +
          rectPath(-14, -168, 4, 96) +
          rectPath(10, -168, 4, 96),
        inkColor,
      ) +
      drawInkOutlinedShape('M-48 -72H48L54 -30H-54Z', ironColor) +
      fillPath(taperedStroke(-40, -60, 1.5, 26, 5), ironHighlight),
  );

export const barrel = (): FigureDrawing =>
  createFigure(
    220,
    190,
    () =>
      drawInkOutlinedShape(
        'M-92 -170Q0 -192 92 -170Q112 -94 92 -16Q0 8 -92 -16Q-112 -94 -92 -170Z',
        woodColor,
        5,
      ) +
      fillPath(
        createArray(9, (i) => taperedStroke(-80 + i * 20, -170, 1.57, 150, 2)).join(''),
        woodHighlight,
      ) +
      fillPath(
        'M-100 -142Q0 -162 100 -142V-130Q0 -150 -100 -130ZM-100 -56Q0 -38 100 -56V-44Q0 -26 -100 -44Z',
        ironColor,
      ) +
      drawInkOutlinedShape(circlePath(0, -92, 15), '#D9A93A', 3),
  );

/** Copper coffee pots on hot sand. */
export const coffeePots = (): FigureDrawing =>
  createFigure(
    260,
    180,
    (random) =>
      drawInkOutlinedShape('M-120 -44H120L104 0H-104Z', woodColor) +
      fillPath(rectPath(-112, -52, 224, 14), '#D2A566') +
      fillPath(
        createArray(24, () => taperedStroke(-108 + random() * 200, -48 + random() * 6, 0, 12, 1.6)).join(''),
        '#8C5B42',
      ) +
      [-62, 34]
        .map(
          (x, i) =>
            `<g transform="translate(${x} -46) scale(${i ? 1.1 : 0.9})">${fillPath('M26 -66L88 -96L92 -88L28 -54Z', woodColor) + drawInkOutlinedShape('M-26 -92H26L20 -74Q36 -44 32 -4H-32Q-36 -44 -20 -74Z', '#C0693C') + fillPath(taperedStroke(-14, -70, 1.9, 50, 5), '#F3C08A')}</g>`,
        )
        .join(''),
  );

export const carpetLoom = (): FigureDrawing =>
  createFigure(
    250,
    230,
    () =>
      fillPath(
        rectPath(-116, -226, 13, 226) +
          rectPath(103, -226, 13, 226) +
          rectPath(-122, -214, 244, 14) +
          rectPath(-122, -54, 244, 15),
        woodColor,
      ) +
      fillPath(createArray(30, (i) => rectPath(-96 + i * 6.5, -200, 2, 90)).join(''), white) +
      fillPath(rectPath(-100, -112, 200, 58), red) +
      fillPath(
        createArray(5, (i) =>
          polygonPath([
            [-80 + i * 40, -104],
            [-64 + i * 40, -84],
            [-80 + i * 40, -64],
            [-96 + i * 40, -84],
          ]),
        ).join(''),
        '#D9A93A',
      ) +
      fillPath(rectPath(-104, -130, 208, 9), woodHighlight) +
      drawInkOutlinedShape('M-30 -146L0 -154L30 -146L0 -138Z', cream, 2.5),
  );
