import {
  placeDrawing,
  drawCircle,
  clipDrawing,
  getDistinctStitchMotif,
  drawStitches,
  fillPath,
  taperedStroke,
  strokePath,
  formatSvgNumber,
  polygonPath,
  rayStrokes,
  rectPath,
  createRandom,
  createArray,
} from '../../kit';
import { drawWalkingLion } from '../../lion';
import {
  cream,
  darkStrokeColor,
  goldColor,
  goldHighlight,
  inkColor,
  ironColor,
  ironHighlight,
  lightStrokeColor,
  white,
  woodColor,
  woodHighlight,
} from '../colors';
import { createSmallFigure, type FigureDrawing } from '../figure';
import { drawInkOutlinedShape } from '../parts';

/** A spinning wheel with a stool and a basket of wool. */
export const spinningWheel = (): FigureDrawing =>
  createSmallFigure(
    430,
    370,
    () =>
      strokePath('M-130 0L-60 -190M60 0L-10 -190M-150 -110H120', inkColor, 19) +
      strokePath('M-130 0L-60 -190M60 0L-10 -190M-150 -110H120', woodHighlight, 11) +
      drawCircle(-36, -212, 132, 'none', `stroke="${inkColor}" stroke-width="27"`) +
      drawCircle(-36, -212, 132, 'none', `stroke="${woodHighlight}" stroke-width="17"`) +
      createArray(10, (i) =>
        strokePath(
          `M-36 -212L${formatSvgNumber(-36 + Math.cos(i * 0.628) * 124)} ${formatSvgNumber(-212 + Math.sin(i * 0.628) * 124)}`,
          woodColor,
          7,
        ),
      ).join('') +
      drawCircle(-36, -212, 20, woodColor, `stroke="${inkColor}" stroke-width="4"`) +
      strokePath('M90 -240L-36 -344M90 -230L-20 -84', cream, 3) +
      drawInkOutlinedShape('M70 -250H126V-220H70Z', white, 3.4) +
      drawInkOutlinedShape('M120 -70H210L198 0H132Z', woodHighlight) +
      ['#8E2F26', goldColor, '#3C5F86']
        .map(
          (c, i) =>
            drawCircle(140 + i * 26, -76 - (i % 2) * 14, 23, c, `stroke="${inkColor}" stroke-width="3.4"`) +
            fillPath(taperedStroke(124 + i * 26, -80 - (i % 2) * 14, 0.3, 32, 4), lightStrokeColor(c, 0.5)),
        )
        .join(''),
  );

/** Rolled and folded carpets on a bench. */
export const carpetPile = (seed = 2): FigureDrawing =>
  createSmallFigure(
    460,
    330,
    () =>
      ['#8E2F26', '#2B1F22', '#4E6B3C', '#3C5F86', '#A8533A']
        .map((color, i) => {
          const y = -30 - i * 56;
          const w = 210 - i * 9 + (i % 2) * 12;
          return (
            drawInkOutlinedShape(
              `M${-w} ${y}Q${-w - 20} ${y - 28} ${-w} ${y - 54}H${w}Q${w + 22} ${y - 28} ${w} ${y}Z`,
              color,
            ) +
            createArray(5, (k) =>
              drawStitches(
                getDistinctStitchMotif(seed + i, 3, 3),
                6.4,
                [goldHighlight, cream, inkColor],
                -w + 50 + (k * (2 * w - 100)) / 4,
                y - 27,
                'square',
              ),
            ).join('') +
            strokePath(
              `M${w - 6} ${y - 44}Q${w + 6} ${y - 27} ${w - 6} ${y - 10}`,
              lightStrokeColor(color, 0.5),
              4,
            )
          );
        })
        .join('') +
      drawInkOutlinedShape(rectPath(-230, -30, 460, 16), woodHighlight) +
      fillPath(rectPath(-200, -16, 18, 16) + rectPath(182, -16, 18, 16), woodColor),
  );

type FlagSign = 'lion' | 'cross' | 'stripes' | 'none';

function flagSign(sign: FlagSign, text: string): string {
  switch (sign) {
    case 'lion':
      return placeDrawing(
        10,
        text ? -266 : -244,
        1.2,
        drawWalkingLion({ coat: goldHighlight, dark: '#E0B04A', cut: '#A8533A', ink: inkColor }),
      );
    case 'cross':
      return fillPath('M-12 -410H16V-350H80V-322H16V-230H-12V-322H-76V-350H-12Z', goldColor);
    default:
      return '';
  }
}

export const flagOnPole = ({
  cloth = '#3F5A36',
  sign = 'lion',
  text = '',
  fringe = goldColor,
}: {
  cloth?: string;
  sign?: FlagSign;
  text?: string;
  fringe?: string;
} = {}): FigureDrawing =>
  createSmallFigure(520, 470, () => {
    const shape = 'M-190 -440Q-90 -490 20 -440T240 -430L226 -180Q120 -150 10 -190T-190 -180Z';
    return (
      fillPath(rectPath(-206, -450, 15, 450), woodColor) +
      drawInkOutlinedShape('M-198 -490L-214 -450H-184Z', goldColor, 3) +
      drawInkOutlinedShape(shape, cloth, 5) +
      clipDrawing(
        shape,
        (sign === 'stripes'
          ? fillPath('M-190 -360Q-90 -410 20 -360T240 -350V-264Q120 -234 10 -274T-190 -264Z', '#3F5A36') +
            fillPath('M-190 -270Q-90 -320 20 -270T240 -260V-100H-190Z', '#A12C1E')
          : '') +
          fillPath(
            createArray(9, (i) => taperedStroke(-170 + i * 46, -430 + (i % 3) * 20, 1.5, 210, 9)).join(''),
            darkStrokeColor(cloth, 0.3),
            'opacity=".5"',
          ),
      ) +
      `<path d="${shape}" fill="none" stroke="${fringe}" stroke-width="8" stroke-dasharray="4 9"/>` +
      flagSign(sign, text) +
      (text
        ? `<text x="20" y="-214" font-family="Alegreya" font-weight="800" font-size="${Math.min(46, 640 / text.length)}" text-anchor="middle" fill="${goldHighlight}" transform="rotate(2 20 -214)">${text}</text>`
        : '')
    );
  });

export const cannonFromFront = (metal = '#5A5E58'): FigureDrawing =>
  createSmallFigure(440, 330, () => {
    const round = (x: number) =>
      drawCircle(x, -118, 108, woodColor, `stroke="${inkColor}" stroke-width="6"`) +
      drawCircle(x, -118, 82, 'none', `stroke="${woodHighlight}" stroke-width="5"`) +
      createArray(8, (i) =>
        strokePath(
          `M${x} -118L${formatSvgNumber(x + Math.cos(i * 0.785) * 92)} ${formatSvgNumber(-118 + Math.sin(i * 0.785) * 92)}`,
          woodHighlight,
          10,
        ),
      ).join('') +
      drawCircle(x, -118, 20, ironColor, `stroke="${inkColor}" stroke-width="4"`);
    return (
      `<g transform="translate(-150 0) scale(.42 1)">${round(0)}</g><g transform="translate(150 0) scale(.42 1)">${round(0)}</g>` +
      fillPath(rectPath(-150, -130, 300, 22), woodColor) +
      drawCircle(0, -190, 104, metal, `stroke="${inkColor}" stroke-width="6"`) +
      drawCircle(
        0,
        -190,
        80,
        darkStrokeColor(metal, 0.3),
        `stroke="${lightStrokeColor(metal, 0.4)}" stroke-width="6"`,
      ) +
      drawCircle(0, -190, 50, inkColor) +
      fillPath(taperedStroke(-78, -220, -0.9, 76, 8), ironHighlight) +
      [-40, 0, 40, -20, 20, 0]
        .map(
          (x, i) =>
            drawCircle(
              x,
              -20 - Math.floor(i / 3) * 32 - (i === 5 ? 32 : 0),
              21,
              ironColor,
              `stroke="${inkColor}" stroke-width="3.4"`,
            ) + drawCircle(x - 7, -28 - Math.floor(i / 3) * 32 - (i === 5 ? 32 : 0), 5, ironHighlight),
        )
        .join('')
    );
  });

/** A sabre and two pistols, crossed. */
export const crossedWeapons = (): FigureDrawing =>
  createSmallFigure(430, 400, () => {
    const sabre = placeDrawing(
      0,
      -200,
      1,
      drawInkOutlinedShape('M-12 150L-16 -40Q-10 -150 60 -200Q20 -130 14 -40L12 150Z', '#C4C9CA', 4) +
        drawInkOutlinedShape('M-34 150H34V164H-34Z', goldColor, 3.4) +
        drawInkOutlinedShape(rectPath(-11, 164, 22, 44), woodColor, 3.4) +
        strokePath('M24 160Q44 190 10 210', goldColor, 7),
      40,
    );
    const pistol = placeDrawing(
      0,
      -200,
      1,
      drawInkOutlinedShape('M-9 -170H11V10Q40 40 44 96L14 110Q0 60 -14 40Z', woodHighlight, 4) +
        drawInkOutlinedShape(rectPath(-9, -170, 20, 130), '#8A9094', 3.4) +
        drawInkOutlinedShape('M14 10L34 -6L38 10Z', goldColor, 3) +
        drawCircle(30, 100, 13, goldColor, `stroke="${inkColor}" stroke-width="3"`),
      -42,
    );
    return sabre + pistol;
  });

/** Three sheep bells of different sizes on their straps. */
export const sheepBells = (): FigureDrawing =>
  createSmallFigure(
    470,
    330,
    () =>
      strokePath('M-230 -306H230', inkColor, 20) +
      strokePath('M-230 -306H230', woodHighlight, 12) +
      [
        [-150, 1],
        [0, 1.3],
        [150, 0.8],
      ]
        .map(([x, s]) =>
          placeDrawing(
            x!,
            -296,
            s!,
            strokePath('M-34 0Q-40 60 -24 76M34 0Q40 60 24 76', '#8E2F26', 13) +
              drawInkOutlinedShape('M-34 70Q0 50 34 70L54 170Q0 190 -54 170Z', '#C8983E') +
              fillPath(taperedStroke(-24, 84, 1.75, 74, 8), goldHighlight) +
              fillPath('M-50 152Q0 172 50 152L52 162Q0 182 -52 162Z', darkStrokeColor('#C8983E', 0.5)) +
              drawInkOutlinedShape('M-8 178H8L12 200H-12Z', ironColor, 3),
          ),
        )
        .join(''),
  );

/** A large bell between its beams, seen from below, with its rope. */
export const bellFromBelow = (metal = '#B98A34', posts = true): FigureDrawing =>
  createSmallFigure(
    420,
    430,
    () =>
      (posts
        ? fillPath(rectPath(-226, -420, 30, 620) + rectPath(196, -420, 30, 620), woodColor) +
          fillPath(
            taperedStroke(-216, -380, 1.57, 330, 5) + taperedStroke(206, -380, 1.57, 330, 5),
            woodHighlight,
          )
        : '') +
      fillPath(rectPath(-240, -420, 480, 34), woodColor) +
      fillPath(createArray(5, (i) => taperedStroke(-190 + i * 80, -404, 0, 70, 5)).join(''), woodHighlight) +
      drawInkOutlinedShape('M-26 -390H26V-350H-26Z', ironColor) +
      drawInkOutlinedShape(
        'M-70 -350Q0 -376 70 -350Q84 -230 160 -120L150 -84Q0 -150 -150 -84L-160 -120Q-84 -230 -70 -350Z',
        metal,
        5,
      ) +
      `<ellipse cx="0" cy="-96" rx="158" ry="48" fill="${darkStrokeColor(metal, 0.7)}" stroke="${inkColor}" stroke-width="5"/>` +
      `<ellipse cx="0" cy="-92" rx="118" ry="32" fill="${inkColor}"/>` +
      strokePath('M0 -150V-74', ironColor, 15) +
      drawCircle(0, -66, 27, ironColor, `stroke="${inkColor}" stroke-width="4"`) +
      fillPath(
        taperedStroke(-54, -330, 1.75, 170, 15) + taperedStroke(-30, -320, 1.7, 90, 7),
        lightStrokeColor(metal, 0.6),
      ) +
      strokePath('M-78 -262Q0 -284 78 -262M-92 -232Q0 -256 92 -232', darkStrokeColor(metal, 0.5), 5) +
      strokePath('M0 -44Q10 -20 0 0', cream, 7),
  );

export const compass = (): FigureDrawing =>
  createSmallFigure(
    360,
    360,
    () =>
      drawCircle(0, -180, 172, goldColor, `stroke="${inkColor}" stroke-width="6"`) +
      drawCircle(0, -180, 142, '#F4EBD2', `stroke="${inkColor}" stroke-width="4"`) +
      createArray(32, (i) =>
        placeDrawing(0, -180, 1, fillPath(rectPath(-1.6, -136, 3.2, i % 4 ? 10 : 20), inkColor), i * 11.25),
      ).join('') +
      createArray(8, (i) =>
        placeDrawing(
          0,
          -180,
          i % 2 ? 0.6 : 1,
          fillPath('M0 -104L16 -16H0Z', i % 2 ? '#8A6A24' : '#3C5F86') +
            fillPath('M0 -104L-16 -16H0Z', '#C9B88E'),
          i * 45,
        ),
      ).join('') +
      placeDrawing(
        0,
        -180,
        1,
        drawInkOutlinedShape('M0 -112L13 0H-13Z', '#A12C1E', 3) +
          drawInkOutlinedShape('M0 112L13 0H-13Z', cream, 3),
        24,
      ) +
      drawCircle(0, -180, 11, goldColor, `stroke="${inkColor}" stroke-width="3"`),
  );

export const painterPalette = (): FigureDrawing =>
  createSmallFigure(
    430,
    330,
    () =>
      createArray(4, (i) =>
        placeDrawing(
          -70 + i * 12,
          -150,
          1,
          drawInkOutlinedShape(rectPath(-5, -210, 10, 180), woodHighlight, 3) +
            drawInkOutlinedShape(
              'M-9 -210Q-12 -250 0 -262Q12 -250 9 -210Z',
              ['#8E2F26', '#3C5F86', goldColor, '#4E6B3C'][i]!,
              3,
            ),
          20 + i * 12,
        ),
      ).join('') +
      drawInkOutlinedShape(
        'M-200 -130Q-190 -270 0 -276Q196 -270 206 -140Q200 -60 120 -66Q80 -70 76 -36Q60 0 -30 -4Q-190 -20 -200 -130Z',
        '#B07C4E',
        5,
      ) +
      `<ellipse cx="-70" cy="-150" rx="36" ry="26" fill="#E3D0A2" stroke="${inkColor}" stroke-width="4"/>` +
      [
        [-140, -90, '#8E2F26'],
        [-84, -50, '#D9A93A'],
        [-10, -44, '#C9694A'],
        [10, -230, '#3C5F86'],
        [80, -220, '#4E7A68'],
        [140, -180, white],
        [160, -116, '#5A3628'],
      ]
        .map(([x, y, c]) =>
          drawInkOutlinedShape(
            `M${Number(x) - 26} ${y}q4 -26 28 -22q30 4 24 26q-10 22 -32 18q-20 -2 -20 -22Z`,
            String(c),
            3,
          ),
        )
        .join(''),
  );

/** A desk with a lamp, papers and a pen. */
export const writingDesk = ({ lamp = true }: { lamp?: boolean } = {}): FigureDrawing =>
  createSmallFigure(
    560,
    360,
    () =>
      fillPath(
        polygonPath([
          [-240, -150],
          [-250, 0],
          [-226, 0],
          [-210, -150],
        ]) +
          polygonPath([
            [240, -150],
            [250, 0],
            [226, 0],
            [210, -150],
          ]),
        woodColor,
      ) +
      drawInkOutlinedShape('M-270 -150L-220 -212H220L270 -150Z', '#8A5A3C') +
      drawInkOutlinedShape(rectPath(-270, -152, 540, 44), woodColor) +
      fillPath(rectPath(-96, -144, 192, 28), woodHighlight) +
      drawCircle(0, -130, 7, goldColor) +
      drawInkOutlinedShape(
        polygonPath([
          [-110, -160],
          [-80, -206],
          [50, -204],
          [44, -158],
        ]),
        white,
        3,
      ) +
      fillPath(
        createArray(4, (i) => taperedStroke(-76 + i * 3, -194 + i * 10, 0, 100 - i * 8, 2.6)).join(''),
        inkColor,
      ) +
      drawInkOutlinedShape('M86 -176H126L122 -206H90Z', '#2C3E5E', 3.4) +
      placeDrawing(106, -204, 1, drawInkOutlinedShape('M-3 0L-8 -110Q24 -90 12 -30L5 0Z', cream, 3), 24) +
      drawInkOutlinedShape('M-210 -170L-196 -226H-130L-140 -170Z', '#7A3B22', 3.4) +
      drawInkOutlinedShape('M-202 -226L-190 -250H-126L-132 -226Z', '#3F5A36', 3.4) +
      (lamp
        ? fillPath(rayStrokes(188, -290, 40, 110, 30, 6, createRandom(7)), '#F3D684') +
          drawInkOutlinedShape('M160 -176H216L206 -206H170Z', goldColor, 3.4) +
          drawInkOutlinedShape('M166 -206Q160 -270 180 -330H196Q216 -270 210 -206Z', '#FBEFC8', 3.4) +
          fillPath('M188 -296Q204 -246 188 -220Q172 -246 188 -296Z', '#EE9A3E')
        : ''),
  );

/** Rows of school benches in front of the teacher's desk. */
export const classroom = (): FigureDrawing =>
  createSmallFigure(760, 330, () =>
    createArray(3, (row) => {
      const s = 0.6 + row * 0.2;
      const y = -190 + row * 95;
      return [-1, 1]
        .map((side) =>
          placeDrawing(
            side * 190 * s,
            y,
            s,
            drawInkOutlinedShape('M-150 -70L-130 -110H130L150 -70Z', woodHighlight) +
              drawInkOutlinedShape(rectPath(-150, -70, 300, 16), woodColor) +
              fillPath(rectPath(-130, -54, 14, 54) + rectPath(116, -54, 14, 54), woodColor) +
              drawInkOutlinedShape(rectPath(-130, -34, 260, 14), '#8A5A3C', 3) +
              (row + side > 0
                ? drawInkOutlinedShape(
                    'M-50 -88L0 -82L50 -88V-104Q20 -110 0 -100Q-20 -110 -50 -104Z',
                    white,
                    3,
                  )
                : ''),
          ),
        )
        .join('');
    }).join(''),
  );

/** A row of casks that gets smaller into the distance. */
export const wineCaskRow = (count = 4): FigureDrawing =>
  createSmallFigure(count * 150 + 40, 330, () =>
    createArray(count, (i) => {
      const k = 1 - (count - 1 - i) * 0.17;
      const x = (i - (count - 1) / 2) * 150;
      return placeDrawing(
        x,
        -20 - (count - 1 - i) * 16,
        k,
        drawCircle(0, -120, 118, '#7A4A30', `stroke="${inkColor}" stroke-width="6"`) +
          drawCircle(0, -120, 94, woodHighlight, `stroke="${ironColor}" stroke-width="11"`) +
          fillPath(createArray(6, (j) => rectPath(-80 + j * 28, -206, 4, 172)).join(''), woodColor) +
          drawInkOutlinedShape('M-12 -50H12V-26H-12Z', goldColor, 3.4) +
          fillPath(rectPath(-100, -8, 200, 12), woodColor),
      );
    }).join(''),
  );

export const crystalsOnRock = (crystal = '#9A86B8'): FigureDrawing =>
  createSmallFigure(
    420,
    330,
    () =>
      createArray(13, (i) => {
        const x = -130 + i * 22;
        const h = 90 + ((i * 53) % 130);
        return placeDrawing(
          x,
          -50,
          1,
          drawInkOutlinedShape(
            `M-21 0L-25 ${-h}L0 ${-h - 34}L25 ${-h}L21 0Z`,
            i % 3 ? crystal : lightStrokeColor(crystal, 0.4),
            4,
          ) +
            fillPath(`M4 ${-h - 20}L25 ${-h}L21 0H6Z`, darkStrokeColor(crystal, 0.3)) +
            fillPath(taperedStroke(-12, -h + 4, 1.57, h * 0.7, 5), white),
          (i - 6) * 7,
        );
      }).join('') +
      drawInkOutlinedShape('M-190 0Q-200 -60 -140 -70L-60 -50L30 -76L130 -56Q200 -50 190 0Z', '#6E625A', 5) +
      fillPath(
        createArray(14, (i) => taperedStroke(-160 + i * 23, -40 + (i % 3) * 10, 0.4, 26, 5)).join(''),
        '#A39684',
      ),
  );

/** Skis and poles against a log wall. */
export const skis = (): FigureDrawing =>
  createSmallFigure(
    330,
    460,
    () =>
      [-90, -40, 50, 100]
        .map((x, i) =>
          placeDrawing(
            x,
            0,
            1,
            drawInkOutlinedShape(
              'M-13 0V-380Q-10 -430 8 -444Q22 -430 13 -380V0Z',
              ['#A12C1E', '#A12C1E', '#3C5F86', '#3C5F86'][i]!,
              4,
            ) +
              fillPath(taperedStroke(-2, -340, 1.57, 280, 5), cream) +
              drawInkOutlinedShape(rectPath(-16, -190, 32, 34), ironColor, 3),
            i % 2 ? 3 : -3,
          ),
        )
        .join('') +
      [-4, 150]
        .map(
          (x) =>
            strokePath(`M${x} 0L${x + 10} -360`, inkColor, 8) +
            strokePath(`M${x} 0L${x + 10} -360`, '#C9CED0', 4) +
            drawCircle(x + 1, -40, 19, 'none', `stroke="${woodColor}" stroke-width="7"`),
        )
        .join(''),
  );

/** A hiking signpost with painted trail marks. */
export const hikingSignpost = (signs: readonly string[] = ['хижа', 'връх']): FigureDrawing =>
  createSmallFigure(
    400,
    430,
    () =>
      drawInkOutlinedShape(rectPath(-14, -420, 28, 420), woodHighlight) +
      signs
        .map((text, i) => {
          const y = -390 + i * 92;
          const d = i % 2 ? -1 : 1;
          return (
            drawInkOutlinedShape(
              `M${-d * 60} ${y}H${d * 140}L${d * 186} ${y + 34}L${d * 140} ${y + 68}H${-d * 60}Z`,
              ['#E3C078', '#D6AE66'][i % 2]!,
            ) +
            `<text x="${d * 48}" y="${y + 46}" font-family="Alegreya" font-weight="800" font-size="${Math.min(42, 250 / text.length)}" text-anchor="middle" fill="${inkColor}">${text}</text>`
          );
        })
        .join('') +
      fillPath(rectPath(-14, -150, 28, 14) + rectPath(-14, -108, 28, 14), '#A12C1E') +
      fillPath(rectPath(-14, -136, 28, 28), white),
  );

/** A telescope on a tripod for watching birds and ships. */
export const telescopeOnTripod = (): FigureDrawing =>
  createSmallFigure(
    430,
    400,
    () =>
      strokePath('M0 -220L-130 0M0 -220L130 0M0 -220L16 0', inkColor, 19) +
      strokePath('M0 -220L-130 0M0 -220L130 0M0 -220L16 0', woodHighlight, 11) +
      placeDrawing(
        0,
        -240,
        1,
        drawInkOutlinedShape(rectPath(-150, -34, 210, 68), '#33504E', 5) +
          drawInkOutlinedShape('M60 -46H190V46H60Z', '#33504E', 5) +
          drawInkOutlinedShape(rectPath(-196, -22, 50, 44), ironColor, 4) +
          fillPath(
            rectPath(40, -46, 22, 92) + rectPath(176, -46, 14, 92) + rectPath(-150, -34, 14, 68),
            goldColor,
          ) +
          fillPath(taperedStroke(-120, -16, 0, 150, 8), '#8FB0A8'),
        -8,
      ) +
      drawInkOutlinedShape(rectPath(-22, -226, 44, 30), ironColor, 4),
  );

/** A large framed painting of another figure in a landscape. */
export const framedPainting = (
  subject: FigureDrawing,
  { sky = '#E3B46A', land = '#7A6A44', width = 640, height = 400 } = {},
): FigureDrawing =>
  createSmallFigure(width, height, (random) => {
    const inner = rectPath(-width / 2 + 26, -height + 26, width - 52, height - 52);
    const scale = Math.min((width - 110) / subject.width, (height - 120) / subject.height);
    return (
      drawInkOutlinedShape(rectPath(-width / 2, -height, width, height), woodColor, 5) +
      fillPath(rectPath(-width / 2 + 12, -height + 12, width - 24, height - 24), goldColor) +
      fillPath(inner, sky) +
      clipDrawing(
        inner,
        fillPath(
          createArray(16, () =>
            taperedStroke(
              -width / 2 + random() * width * 0.8,
              -height + 40 + random() * height * 0.4,
              0,
              90,
              7,
            ),
          ).join(''),
          lightStrokeColor(sky, 0.6),
        ) +
          fillPath(
            `M${-width / 2} -140Q${-width / 4} ${-height * 0.62} 0 -150Q${width / 4} ${-height * 0.7} ${width / 2} -130V0H${-width / 2}Z`,
            darkStrokeColor(sky, 0.4),
          ) +
          fillPath(`M${-width / 2} -110Q0 -130 ${width / 2} -104V0H${-width / 2}Z`, land) +
          placeDrawing(0, -54, scale, subject.draw(random)),
      ) +
      strokePath(inner, inkColor, 4)
    );
  });

/** The bell of the leading ram on its wide leather collar. */
export const ramCollarBell = (): FigureDrawing =>
  createSmallFigure(
    330,
    420,
    () =>
      strokePath('M-118 -214Q-150 -400 0 -404Q150 -400 118 -214', inkColor, 50) +
      strokePath('M-118 -214Q-150 -400 0 -404Q150 -400 118 -214', '#8E4A2E', 40) +
      strokePath('M-118 -226Q-146 -398 0 -402Q146 -398 118 -226', '#E3B45A', 7, 'stroke-dasharray="5 15"') +
      drawInkOutlinedShape('M-134 -226H134L126 -192H-126Z', '#6E3A26', 4.5) +
      drawInkOutlinedShape('M-34 -200H34V-172H-34Z', ironColor, 4) +
      drawInkOutlinedShape('M-84 -172Q0 -196 84 -172L122 -26Q0 8 -122 -26Z', '#C8A84E', 5) +
      fillPath(
        taperedStroke(-66, -156, 1.74, 120, 13) + taperedStroke(-36, -160, 1.66, 110, 6),
        goldHighlight,
      ) +
      fillPath(taperedStroke(70, -156, 1.4, 120, 10), '#8A6A24') +
      strokePath('M-114 -52Q0 -22 114 -52', '#8A6A24', 7) +
      drawCircle(0, 0, 19, ironColor, `stroke="${inkColor}" stroke-width="4"`),
  );
