import {
  placeDrawing,
  drawCircle,
  getDistinctStitchMotif,
  drawStitches,
  fillPath,
  taperedStroke,
  strokePath,
  polygonPath,
  rectPath,
  createArray,
} from '../../kit';
import { drawWalkingLion } from '../../lion';
import {
  cream,
  darkStrokeColor,
  goldColor,
  goldHighlight,
  inkColor,
  lightStrokeColor,
  white,
  woodColor,
  woodHighlight,
} from '../colors';
import { createSmallFigure, type FigureDrawing } from '../figure';
import { drawInkOutlinedShape } from '../parts';

const word = (text: string, x: number, y: number, size: number, color = inkColor, more = '') =>
  `<text x="${x}" y="${y}" font-family="Alegreya" font-weight="800" font-size="${size}" text-anchor="middle" fill="${color}" ${more}>${text}</text>`;

const lines = (
  x: number,
  y: number,
  width: number,
  count: number,
  gap: number,
  color: string,
  random: () => number,
) =>
  fillPath(
    createArray(count, (i) =>
      rectPath(x, y + i * gap, width * (i % 5 === 4 ? 0.5 : 0.86 + random() * 0.14), gap * 0.24),
    ).join(''),
    color,
  );

/** A page of a manuscript with a large ornamented initial and red headings. */
export const manuscriptPage = ({
  letter = 'Б',
  ornament = 3,
}: { letter?: string; ornament?: number } = {}): FigureDrawing =>
  createSmallFigure(280, 380, (random) => {
    const page = 'M-134 -4L-138 -190L-130 -374L20 -380L136 -370L132 -200L138 -6L10 2Z';
    return (
      `<path d="${page}" fill="#EBD6A0" stroke="${inkColor}" stroke-width="4"/>` +
      fillPath(rectPath(-104, -344, 208, 52), '#8E2F26') +
      createArray(5, (i) =>
        drawStitches(
          getDistinctStitchMotif(ornament, 3, 2),
          6,
          [goldHighlight, cream],
          -82 + i * 41,
          -318,
          'square',
        ),
      ).join('') +
      drawInkOutlinedShape(rectPath(-104, -272, 84, 96), '#2C4268', 3) +
      word(letter, -62, -196, 88, goldHighlight) +
      lines(-8, -268, 112, 4, 24, inkColor, random) +
      lines(-104, -154, 208, 5, 24, inkColor, random) +
      lines(-104, -34, 150, 1, 24, '#8E2F26', random) +
      fillPath(taperedStroke(90, -60, -1.4, 50, 9) + taperedStroke(110, -14, 3.6, 50, 7), '#C8A060')
    );
  });

type CoverMark = 'cross' | 'lion' | 'title' | 'sun';

function coverSign(mark: CoverMark, title: string, cover: string): string {
  switch (mark) {
    case 'cross':
      return (
        drawInkOutlinedShape('M-7 -260H27V-210H74V-178H27V-80H-7V-178H-54V-210H-7Z', goldColor, 3.4) +
        drawCircle(10, -194, 13, '#8E2F26', `stroke="${inkColor}" stroke-width="3"`)
      );
    case 'sun':
      return (
        fillPath(
          createArray(14, (i) => taperedStroke(8, -180, (i / 14) * 6.283, 76, 11)).join(''),
          goldColor,
        ) + drawCircle(8, -180, 20, goldHighlight)
      );
    case 'title':
      return (
        word(title, 8, -206, Math.min(46, 250 / title.length), goldHighlight) +
        fillPath(rectPath(-40, -180, 96, 4) + rectPath(-20, -168, 56, 4), goldColor)
      );
    default:
      return placeDrawing(
        4,
        -130,
        0.8,
        drawWalkingLion({ coat: goldColor, dark: '#B98A34', cut: cover, ink: inkColor }),
      );
  }
}

/** A closed leather book with clasps and a sign on its cover. */
export const leatherBook = (
  { cover = '#7A3B22', mark = 'cross' }: { cover?: string; mark?: CoverMark } = {},
  title = '',
): FigureDrawing =>
  createSmallFigure(290, 360, (random) => {
    const shine = lightStrokeColor(cover, 0.4);
    return (
      drawInkOutlinedShape(
        polygonPath([
          [-128, 0],
          [-128, -340],
          [120, -352],
          [138, -340],
          [138, -8],
        ]),
        '#E6CF9C',
      ) +
      fillPath(
        createArray(8, (i) => rectPath(122 + (i % 2) * 4, -330 + i * 40, 14, 3)).join('') +
          rectPath(124, -340, 3, 330),
        darkStrokeColor('#E6CF9C'),
      ) +
      drawInkOutlinedShape(rectPath(-138, -350, 262, 350), cover) +
      fillPath(rectPath(-138, -350, 30, 350), darkStrokeColor(cover, 0.5)) +
      fillPath(createArray(4, (i) => rectPath(-138, -310 + i * 84, 30, 9)).join(''), goldColor) +
      strokePath(rectPath(-92, -330, 198, 310), shine, 4) +
      strokePath(rectPath(-80, -318, 174, 286), goldColor, 3) +
      coverSign(mark, title, cover) +
      drawInkOutlinedShape(rectPath(96, -280, 50, 17), goldColor, 3) +
      drawInkOutlinedShape(rectPath(96, -92, 50, 17), goldColor, 3) +
      fillPath(
        createArray(12, () => taperedStroke(-60 + random() * 130, -330 + random() * 300, 1.5, 20, 2)).join(
          '',
        ),
        shine,
      )
    );
  });

/** A handwritten letter with a seal, and a quill across it. */
export const sealedLetter = ({ seal = '#8E2F26' }: { seal?: string } = {}): FigureDrawing =>
  createSmallFigure(330, 300, (random) => {
    const hand = createArray(9, (row) => {
      let path = `M-130 ${-250 + row * 25}`;
      for (let x = 0; x < (row === 8 ? 120 : 244); x += 14)
        path += `q4 ${-12 - random() * 8} 7 0t7 ${Math.round(random() * 2)}`;
      return path;
    }).join('');
    return (
      drawInkOutlinedShape(
        polygonPath([
          [-158, -6],
          [-150, -290],
          [140, -296],
          [156, -10],
          [10, 0],
        ]),
        white,
        3.4,
      ) +
      fillPath(
        polygonPath([
          [0, -294],
          [6, -294],
          [10, -2],
          [4, -2],
        ]),
        darkStrokeColor(white, 0.2),
      ) +
      strokePath(hand, '#33304C', 3.4) +
      drawCircle(104, -38, 22, seal, `stroke="${inkColor}" stroke-width="3"`) +
      drawCircle(104, -38, 12, lightStrokeColor(seal, 0.3)) +
      `<g transform="translate(40 -90) rotate(38)">${drawInkOutlinedShape('M-4 60L0 -150Q34 -120 24 -40L6 10Z', cream, 3) + fillPath(createArray(7, (i) => taperedStroke(2, -110 + i * 20, 0.7, 20, 3)).join(''), '#A99A86')}</g>`
    );
  });

export const newspaperPage = (title = 'НЕЗАВИСИМОСТ'): FigureDrawing =>
  createSmallFigure(
    320,
    400,
    (random) =>
      drawInkOutlinedShape(
        polygonPath([
          [-152, 0],
          [-156, -392],
          [150, -398],
          [156, -6],
        ]),
        '#EFE4C4',
        3.4,
      ) +
      word(title, 0, -340, Math.min(46, 430 / title.length)) +
      fillPath(rectPath(-134, -326, 268, 4) + rectPath(-134, -318, 268, 2), inkColor) +
      lines(-134, -300, 78, 18, 15, '#4A4440', random) +
      lines(-40, -180, 78, 10, 15, '#4A4440', random) +
      lines(54, -300, 80, 18, 15, '#4A4440', random) +
      drawInkOutlinedShape(rectPath(-40, -300, 80, 106), '#C9B88E', 2.4) +
      drawCircle(0, -258, 18, '#4A4440') +
      fillPath('M-34 -196Q-30 -236 0 -238Q30 -236 34 -196Z', '#4A4440'),
  );

/** Sheets of wet paper that dry on a line. */
export const dryingPaper = (): FigureDrawing =>
  createSmallFigure(
    460,
    230,
    (random) =>
      strokePath('M-230 -214Q0 -180 230 -214', inkColor, 4) +
      createArray(5, (i) => {
        const x = -176 + i * 88;
        const y = -200 + (i % 4 ? 8 : 0);
        return (
          `<g transform="translate(${x} ${y}) rotate(${(random() - 0.5) * 8})">` +
          drawInkOutlinedShape(
            `M-34 0H34L32 130Q10 138 -8 128Q-26 136 -36 126Z`,
            i % 2 ? '#F3E7C6' : '#E6D6AE',
            3,
          ) +
          fillPath(
            createArray(6, () =>
              taperedStroke(-24 + random() * 30, 20 + random() * 90, random() * 3, 18, 3),
            ).join(''),
            ['#C9583C', '#4E6B3C', '#D9A93A'][i % 3]!,
          ) +
          fillPath(rectPath(-28, -12, 8, 24) + rectPath(18, -12, 8, 24), woodColor) +
          '</g>'
        );
      }).join(''),
  );

/** A blackboard with the first letters of the alphabet. */
export const blackboard = (text = 'А Б В'): FigureDrawing =>
  createSmallFigure(
    360,
    300,
    () =>
      fillPath(
        polygonPath([
          [-110, -20],
          [-130, 0],
          [-116, 0],
          [-94, -20],
        ]) +
          polygonPath([
            [110, -20],
            [130, 0],
            [116, 0],
            [94, -20],
          ]),
        woodColor,
      ) +
      drawInkOutlinedShape(rectPath(-176, -290, 352, 216), woodHighlight) +
      fillPath(rectPath(-160, -274, 320, 184), '#2B3A36') +
      word(text, 0, -164, 90, white) +
      fillPath(taperedStroke(-120, -122, 0, 240, 4), white) +
      fillPath(rectPath(-100, -74, 12, 60) + rectPath(88, -74, 12, 60), woodColor) +
      fillPath(rectPath(30, -84, 40, 8), white),
  );

/** A small slate on which pupils wrote sums and letters. */
export const schoolSlate = (): FigureDrawing =>
  createSmallFigure(
    250,
    300,
    () =>
      drawInkOutlinedShape(rectPath(-120, -290, 240, 290), woodHighlight) +
      fillPath(rectPath(-98, -268, 196, 246), '#33403E') +
      word('АЗЪ', 0, -186, 70, white) +
      word('2+3=5', 0, -106, 52, '#D9DCC8') +
      fillPath(taperedStroke(-80, -60, 0, 150, 4), '#D9DCC8') +
      `<g transform="translate(60 -40) rotate(-30)">${drawInkOutlinedShape(rectPath(-50, -6, 110, 12), '#B9BEC0', 2.4)}</g>`,
  );

/** An open notebook, half filled, with a pen on it. */
export const openNotebook = (): FigureDrawing =>
  createSmallFigure(560, 380, (random) => {
    const hand = (x: number, rows: number) =>
      createArray(rows, (row) => {
        let path = `M${x} ${-318 + row * 32}`;
        for (let w = 0; w < 190; w += 14)
          path += `q4 ${-11 - random() * 8} 7 0t7 ${Math.round(random() * 2)}`;
        return path;
      }).join('');
    return (
      drawInkOutlinedShape('M-276 -370H276V6H-276Z', '#6E3A26', 5) +
      drawInkOutlinedShape(
        'M-262 -360Q-130 -378 0 -352Q130 -378 262 -360V-6Q130 -24 0 0Q-130 -24 -262 -6Z',
        white,
        4,
      ) +
      fillPath('M-5 -352H5V-2H-5Z', darkStrokeColor(white, 0.3)) +
      strokePath(hand(-234, 9) + hand(34, 5), '#33304C', 4) +
      strokePath('M-234 -222H-120M-200 -126H-60', '#9B2D20', 5) +
      placeDrawing(
        160,
        -70,
        1,
        drawInkOutlinedShape('M-6 0L-14 -150Q36 -130 18 -40L8 0Z', cream, 4) +
          strokePath('M0 4V-130', '#8A6A4C', 4),
        58,
      )
    );
  });

/** A pot of ink with a quill in it. */
export const inkwell = (): FigureDrawing =>
  createSmallFigure(130, 270, () =>
    [
      placeDrawing(
        8,
        -80,
        1,
        drawInkOutlinedShape('M-4 0L-12 -180Q44 -150 22 -50L8 0Z', white, 4) +
          strokePath('M0 0V-160', '#B9A98A', 4),
        16,
      ),
      drawInkOutlinedShape('M-44 -92H44L36 -76Q62 -60 58 0H-58Q-62 -60 -36 -76Z', '#2C4268', 4.5),
      fillPath(taperedStroke(-38, -56, 1.5, 44, 8), '#7C9AC0'),
      drawInkOutlinedShape(rectPath(-30, -104, 60, 16), goldColor, 3.4),
    ].join(''),
  );
