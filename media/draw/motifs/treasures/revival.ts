import {
  placeDrawing,
  drawCircle,
  getDistinctStitchMotif,
  drawStitches,
  fillPath,
  taperedStroke,
  formatSvgNumber,
  paletteColors,
  polygonPath,
  rectPath,
  createArray,
} from '../../kit';
import {
  blue,
  brickColor,
  cream,
  goldColor,
  goldHighlight,
  inkColor,
  ironColor,
  ironHighlight,
  leafColor,
  leafHighlight,
  red,
  roseColor,
  white,
  woodColor,
  woodHighlight,
} from '../colors';
import { drawWalkingLion } from '../../lion';
import { createFigure, type FigureDrawing } from '../figure';
import { fivePointedStar } from '../monuments';
import { drawInkOutlinedShape } from '../parts';

/** An open book with old Slavonic letters. */
export const slavonicBook = ({ letter = 'А' }: { letter?: string } = {}): FigureDrawing =>
  createFigure(
    260,
    170,
    () =>
      drawInkOutlinedShape('M-126 -120L0 -96L126 -120V-8L0 20L-126 -8Z', red, 5) +
      drawInkOutlinedShape(
        'M-114 -134Q-50 -146 0 -112V4Q-50 -26 -114 -18ZM114 -134Q50 -146 0 -112V4Q50 -26 114 -18Z',
        white,
      ) +
      fillPath(
        createArray(6, (i) => taperedStroke(22, -98 + i * 14, -0.18, 74, 2)).join('') +
          createArray(4, (i) => taperedStroke(-54, -78 + i * 14, 0.14, 40, 2)).join(''),
        inkColor,
      ) +
      `<text x="-78" y="-66" font-family="Alegreya" font-weight="900" font-size="58" text-anchor="middle" fill="${brickColor}">${letter}</text>` +
      fillPath(taperedStroke(-98, -34, 0.12, 80, 2), inkColor),
  );

export const easel = ({ motif = 'girl' }: { motif?: 'girl' | 'icon' | 'hills' } = {}): FigureDrawing =>
  createFigure(
    200,
    270,
    (random) =>
      fillPath('M-70 0L-8 -262H8L-54 0ZM70 0L8 -262H-8L54 0Z', woodColor) +
      fillPath(rectPath(-84, -66, 168, 9), woodHighlight) +
      drawInkOutlinedShape(rectPath(-76, -224, 152, 156), white, 5) +
      fillPath(rectPath(-66, -214, 132, 136), motif === 'hills' ? '#BCC8AC' : '#D9A93A') +
      (motif === 'hills'
        ? fillPath('M-66 -120Q-30 -170 0 -136Q30 -172 66 -130V-78H-66Z', leafColor) +
          drawCircle(30, -186, 13, red) +
          fillPath(
            createArray(10, () => taperedStroke(-56 + random() * 100, -110 + random() * 26, 0, 16, 2)).join(
              '',
            ),
            leafHighlight,
          )
        : fillPath('M-50 -78Q-46 -116 -16 -120H16Q46 -116 50 -78Z', white) +
          drawInkOutlinedShape(
            'M-20 -166Q-20 -188 0 -188Q20 -188 20 -166Q18 -130 0 -126Q-18 -130 -20 -166Z',
            '#C98A60',
            2.5,
          ) +
          fillPath(
            'M-30 -122Q-40 -204 0 -206Q40 -204 30 -122L20 -146Q24 -178 0 -180Q-24 -178 -20 -146Z',
            motif === 'girl' ? red : inkColor,
          ) +
          [
            [-50, -196],
            [-54, -160],
            [52, -190],
            [50, -150],
            [-48, -126],
          ]
            .map(([x, y]) => drawCircle(x!, y!, 9, '#C8402E', `stroke="${inkColor}" stroke-width="2"`))
            .join('') +
          fillPath(taperedStroke(-12, -160, 0, 9, 2) + taperedStroke(4, -160, 0, 9, 2), inkColor)),
  );

export const hangingBell = ({ metal = goldColor }: { metal?: string } = {}): FigureDrawing =>
  createFigure(
    212,
    232,
    () =>
      fillPath(rectPath(-98, -226, 11, 226) + rectPath(87, -226, 11, 226), woodColor) +
      fillPath(rectPath(-106, -230, 212, 14), woodColor) +
      fillPath(rectPath(-5, -216, 10, 24), ironColor) +
      drawCircle(0, -16, 15, inkColor) +
      drawInkOutlinedShape(
        'M-82 -24Q-56 -46 -54 -104Q-54 -176 0 -192Q54 -176 54 -104Q56 -46 82 -24Z',
        metal,
        5,
      ) +
      fillPath(rectPath(-57, -104, 114, 9) + rectPath(-64, -56, 128, 7), inkColor) +
      fillPath(
        taperedStroke(-30, -166, 1.8, 52, 6) +
          taperedStroke(-46, -88, 1.7, 28, 5) +
          taperedStroke(-22, -164, 1.7, 50, 3),
        goldHighlight,
      ),
  );

/** The banner of the April Uprising of 1876. */
export const uprisingBanner = ({ cloth = leafColor }: { cloth?: string } = {}): FigureDrawing =>
  createFigure(
    270,
    270,
    () =>
      fillPath(rectPath(-122, -262, 9, 262), woodColor) +
      drawInkOutlinedShape('M-118 -270L-106 -286L-110 -262Z', goldColor, 2) +
      drawInkOutlinedShape(
        'M-112 -252Q-60 -268 0 -250Q60 -232 128 -252L112 -176L130 -98Q60 -78 0 -96Q-60 -114 -112 -98Z',
        cloth,
        5,
      ) +
      placeDrawing(
        2,
        -126,
        0.84,
        drawWalkingLion({ coat: goldHighlight, dark: '#E0B04A', cut: brickColor, ink: inkColor }),
      ) +
      fillPath(
        createArray(14, (i) => taperedStroke(122 - (i % 2) * 4, -246 + i * 10.6, 0.3, 13, 3)).join(''),
        goldColor,
      ),
  );

/** A flag with three horizontal stripes: white, green and red by default. */
export const tricolorFlag = (stripes: readonly string[] = [white, '#3F7A52', '#B3402C']): FigureDrawing =>
  createFigure(
    270,
    270,
    () =>
      fillPath(rectPath(-122, -262, 9, 262), woodColor) +
      drawInkOutlinedShape('M-118 -270L-106 -286L-110 -262Z', goldColor, 2) +
      drawInkOutlinedShape(
        'M-112 -252Q-60 -268 0 -250Q60 -232 128 -252V-99Q60 -79 0 -97Q-60 -115 -112 -99Z',
        stripes[0]!,
        5,
      ) +
      stripes
        .map((stripe, i) => {
          const y = (by: number) => -252 + i * 51 + by;
          return fillPath(
            `M-112 ${y(0)}Q-60 ${y(-16)} 0 ${y(2)}Q60 ${y(20)} 128 ${y(0)}V${y(51)}Q60 ${y(71)} 0 ${y(53)}Q-60 ${y(35)} -112 ${y(51)}Z`,
            stripe,
          );
        })
        .join('') +
      fillPath(
        taperedStroke(-90, -232, -0.1, 70, 3) +
          taperedStroke(20, -180, 0.16, 80, 3) +
          taperedStroke(-80, -130, -0.1, 60, 3),
        cream,
      ),
  );

/** Cross, dagger and revolver on a book, on which the rebels took their oath. */
export const rebelOathObjects = (): FigureDrawing =>
  createFigure(
    250,
    200,
    () =>
      drawInkOutlinedShape('M-112 -46L-84 -78H112L92 -46V0H-112Z', inkColor) +
      drawInkOutlinedShape('M-84 -78H112L92 -46H-112Z', red) +
      fillPath(rectPath(-106, -36, 192, 26), cream) +
      fillPath(createArray(4, (i) => rectPath(-106, -32 + i * 6, 192, 1.6)).join(''), inkColor) +
      drawInkOutlinedShape('M-7 -196H7V-160H34V-146H7V-68H-7V-146H-34V-160H-7Z', goldColor) +
      `<g transform="rotate(-32 -40 -90)">${drawInkOutlinedShape('M-104 -94L-40 -104V-84Z', ironHighlight, 3) + drawInkOutlinedShape(rectPath(-40, -108, 8, 28), goldColor, 2.5) + drawInkOutlinedShape(rectPath(-32, -100, 34, 12), woodColor, 2.5)}</g>` +
      `<g transform="translate(48 -92) rotate(24)">${drawInkOutlinedShape('M-46 -12H46V2H10L4 30L-14 26L-10 2H-46Z', ironColor, 3) + drawCircle(6, -5, 10, ironHighlight, `stroke="${inkColor}" stroke-width="2.5"`)}</g>`,
  );

/** The hat, moustache and bag of Bay Ganyo, a character of the writer Aleko Konstantinov. */
export const bayGanyoBelongings = (): FigureDrawing =>
  createFigure(
    230,
    240,
    () =>
      drawInkOutlinedShape(
        'M-76 -176Q-60 -188 -52 -192L-48 -232H48L52 -192Q60 -188 76 -176Q0 -158 -76 -176Z',
        inkColor,
      ) +
      fillPath(rectPath(-50, -200, 100, 11), red) +
      drawInkOutlinedShape(
        'M0 -152Q-22 -166 -46 -152Q-66 -142 -88 -160Q-82 -122 -44 -122Q-16 -122 0 -140Q16 -122 44 -122Q82 -122 88 -160Q66 -142 46 -152Q22 -166 0 -152Z',
        inkColor,
      ) +
      `<path d="M-34 -86Q0 -124 34 -86" fill="none" stroke="${inkColor}" stroke-width="8"/>` +
      drawInkOutlinedShape('M-84 -84H84L96 0H-96Z', red) +
      drawStitches(
        getDistinctStitchMotif(3, 5, 3),
        5.6,
        [paletteColors.gold, paletteColors.parchment, '#2B1F22'],
        -44,
        -42,
        'square',
      ) +
      drawStitches(
        getDistinctStitchMotif(3, 5, 3),
        5.6,
        [paletteColors.gold, paletteColors.parchment, '#2B1F22'],
        44,
        -42,
        'square',
      ) +
      fillPath(rectPath(-10, -88, 20, 14), goldColor),
  );

/** School things: an abacus, chalk and a hand bell. */
export const abacus = (): FigureDrawing =>
  createFigure(
    230,
    210,
    () =>
      drawInkOutlinedShape(rectPath(-108, -206, 216, 204), woodColor, 5) +
      fillPath(rectPath(-92, -190, 184, 172), cream) +
      createArray(5, (i) => {
        const y = -170 + i * 33;
        return (
          fillPath(rectPath(-92, y - 1.5, 184, 3), inkColor) +
          createArray(
            8,
            (k) =>
              `<ellipse cx="${formatSvgNumber(-80 + k * 15 + (k > 3 + (i % 3) ? 44 : 0))}" cy="${y}" rx="7" ry="12" fill="${[red, '#D9A93A', blue, leafColor, roseColor][i]}" stroke="${inkColor}" stroke-width="2"/>`,
          ).join('')
        );
      }).join(''),
  );

export const telescope = (): FigureDrawing =>
  createFigure(
    240,
    240,
    () =>
      fillPath('M-8 -120L-70 0H-56L0 -108ZM8 -120L70 0H56L0 -108ZM-4 -120H4V0H-4Z', woodColor) +
      `<g transform="translate(0 -132) rotate(-30)">${drawInkOutlinedShape(rectPath(-104, -22, 66, 44), goldColor) + drawInkOutlinedShape(rectPath(-40, -27, 132, 54), ironColor) + drawInkOutlinedShape(rectPath(88, -34, 22, 68), goldColor) + fillPath(taperedStroke(-30, -14, 0, 110, 5), ironHighlight)}</g>` +
      fillPath(
        fivePointedStar(-70, -200, 13) + fivePointedStar(-20, -226, 8) + fivePointedStar(-100, -160, 7),
        goldColor,
      ),
  );

/** The cap of a volunteer of 1877 on his drum. */
export const soldierDrum = (): FigureDrawing =>
  createFigure(
    210,
    230,
    () =>
      drawInkOutlinedShape('M-88 -104V-12Q0 22 88 -12V-104Z', red) +
      fillPath(
        createArray(8, (i) =>
          polygonPath([
            [-88 + i * 22, -100],
            [-77 + i * 22, -4],
            [-66 + i * 22, -100],
            [-72 + i * 22, -100],
            [-77 + i * 22, -30],
            [-82 + i * 22, -100],
          ]),
        ).join(''),
        cream,
      ) +
      `<ellipse cx="0" cy="-104" rx="88" ry="24" fill="${white}" stroke="${inkColor}" stroke-width="4"/>` +
      [-1, 1]
        .map((side) =>
          placeDrawing(
            0,
            -128,
            1,
            drawInkOutlinedShape('M-5 40L-3 -84Q0 -96 3 -84L5 40Z', woodHighlight, 3.4),
            side * 58,
          ),
        )
        .join('') +
      fillPath(rectPath(-88, -92, 176, 8) + rectPath(-88, -14, 176, 8), goldColor),
  );

/** An iron press on which the first newspapers were printed. */
export const printingPress = (): FigureDrawing =>
  createFigure(
    210,
    240,
    () =>
      drawInkOutlinedShape(
        'M-84 0L-70 -150Q-66 -200 0 -204Q66 -200 70 -150L84 0H58L46 -140H-46L-58 0Z',
        ironColor,
      ) +
      fillPath(rectPath(-7, -196, 14, 96), goldColor) +
      drawInkOutlinedShape(rectPath(-52, -108, 104, 15), ironColor, 3) +
      drawInkOutlinedShape(rectPath(-96, -76, 192, 17), woodColor, 3) +
      fillPath(rectPath(-46, -90, 92, 13), white) +
      `<path d="M6 -160L84 -178" stroke="${woodColor}" stroke-width="11"/>` +
      drawInkOutlinedShape('M-26 -206Q0 -252 26 -206Z', goldColor, 3) +
      fillPath(taperedStroke(-62, -150, 1.64, 130, 5), ironHighlight),
  );
