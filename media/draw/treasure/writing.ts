import {
  placeDrawing,
  drawCircle,
  circlePath,
  drawStitches,
  fillPath,
  taperedStroke,
  strokePath,
  paletteColors,
  rectPath,
  createStitchMotif,
  createArray,
  drawText,
} from '../kit';
import { drawWideningCross } from '../people/headgear';
import { drawOutlinedShape, drawStrands } from '../people/strands';
import type { ArtifactDrawing } from './metalwork';

const { ink, gold, goldDark, goldLight, madder, madderDark, parchment, parchmentLight, forest, indigo } =
  paletteColors;
const wood = '#6B4630';

const rows = (x: number, y: number, count: number, width: number, color: string = ink, gap = 17) =>
  fillPath(
    createArray(count, (i) => {
      let path = '';
      for (let at = 0; at < width - 10;) {
        const w = Math.min(width - at, 12 + ((i * 7 + at) % 5) * 7);
        path += rectPath(x + at, y + i * gap, w, 5);
        at += w + 8;
      }
      return path;
    }).join(''),
    color,
  );

/** Letters of the Glagolitic alphabet, the oldest Slavonic script. */
const glagolitic = [
  'M0 -34V30M-26 -10H26M-28 -10V2M28 -10V2M-16 30H16',
  'M-26 -28H26M-26 -28V-14M0 -28V28M26 -28V-14M-26 28H26',
  'M-14 -20m-12 0a12 12 0 1 0 24 0a12 12 0 1 0 -24 0M14 -20m-12 0a12 12 0 1 0 24 0a12 12 0 1 0 -24 0M-14 -8Q0 30 14 -8M0 8V32',
  'M0 -34L26 6H-26ZM-12 6V18a12 12 0 1 0 24 0V6',
  'M-14 16m-12 0a12 12 0 1 0 24 0a12 12 0 1 0 -24 0M14 16m-12 0a12 12 0 1 0 24 0a12 12 0 1 0 -24 0M-14 4V-30H14V4',
  'M-24 -30V30M-24 0H24M24 -30V30M-24 -30H-8M24 30H8',
  'M0 -32a16 16 0 1 0 0.1 0M0 0V32M-20 32H20',
  'M-26 30V-6L0 -32L26 -6V30M-26 8H26',
  'M0 0a17 17 0 1 0 0.1 0M0 0V-34M-16 -34H16',
];

/** A stone slab with nine Glagolitic letters. */
export const glagoliticSlab: ArtifactDrawing = (random) =>
  drawOutlinedShape(
    'M-178 -170L-150 -206L150 -198L182 -160L176 170L140 204L-150 196L-182 160Z',
    '#C9B58C',
    ink,
    8,
  ) +
  fillPath('M120 -200L150 -198L182 -160L176 170L140 204L96 202Q150 20 120 -200Z', '#9C8460') +
  fillPath(drawStrands(random, [-150, -170, 100, -180], [-160, 170, 100, 180], 10, 3, 10, 0.3), '#B39C70') +
  createArray(9, (i) =>
    placeDrawing(
      -104 + (i % 3) * 104,
      -112 + Math.floor(i / 3) * 112,
      1.24,
      strokePath(glagolitic[i]!, madder, 9, 'stroke-linecap="round" stroke-linejoin="round"'),
    ),
  ).join('');

export const openManuscript =
  (letter = 'И', page: string = parchmentLight): ArtifactDrawing =>
  () =>
    placeDrawing(
      0,
      0,
      1.5,
      drawOutlinedShape('M-152 -84L0 -56L152 -84V84L0 116L-152 84Z', madderDark, ink, 6) +
        drawOutlinedShape(
          'M-140 -100Q-60 -116 0 -74V100Q-60 62 -140 72ZM140 -100Q60 -116 0 -74V100Q60 62 140 72Z',
          page,
          ink,
          5,
        ) +
        fillPath('M0 -74Q22 -90 50 -98V78Q22 84 0 100Z', '#D9C79C') +
        drawText(-94, -18, letter, { size: 76, color: madder, weight: 900 }) +
        fillPath(
          createArray(
            5,
            (i) =>
              taperedStroke(-62, -64 + i * 13, 0.24, 44, 2.4) +
              taperedStroke(66, -80 + i * 13, -0.06, 62, 2.4),
          ).join('') +
            createArray(
              4,
              (i) =>
                taperedStroke(-124, 8 + i * 14, 0.1, 104, 2.4) +
                taperedStroke(24, 12 + i * 14, -0.14, 100, 2.4),
            ).join(''),
          ink,
        ) +
        drawStitches(createStitchMotif(5, 3, 2), 7, [madder, forest], 92, -34, 'cross'),
      -3,
    );

/** A closed manuscript with clasps and a title on its cover. */
export const boundManuscript =
  (title: string, cover: string = '#7A1F1A'): ArtifactDrawing =>
  () => {
    const lines = title.split('\n');
    const size = Math.min(56, ...lines.map((row) => 330 / row.length));
    return placeDrawing(
      0,
      0,
      1,
      drawOutlinedShape('M-118 -196H150V214H-118Z', parchmentLight, ink, 8) +
        fillPath(createArray(9, (i) => rectPath(-100, 196 - i * 1 + i * 2, 240, 1.6)).join(''), '#A8905F') +
        drawOutlinedShape('M-146 -212H122V192H-146Z', cover, ink, 9) +
        drawOutlinedShape('M-146 -212H-104V192H-146Z', '#4A2C24', ink, 6) +
        strokePath('M-84 -188H98V168H-84Z', gold, 7) +
        [
          [-84, -188],
          [98, -188],
          [-84, 168],
          [98, 168],
        ]
          .map(([x, y]) => drawOutlinedShape(circlePath(x!, y!, 17), gold, ink, 5))
          .join('') +
        lines
          .map((row, i) => drawText(8, -60 + i * size * 1.1, row, { size, color: goldLight, weight: 900 }))
          .join('') +
        drawWideningCross(8, 128, 96, gold, 17) +
        drawOutlinedShape('M112 -110H166V-82H112ZM112 60H166V88H112Z', gold, ink, 5),
      -7,
    );
  };

/** The sealed law of Khan Krum. */
export const krumLawScroll: ArtifactDrawing = () =>
  placeDrawing(
    0,
    0,
    1,
    drawOutlinedShape('M-140 -170H140V170Q70 146 0 168T-140 172Z', parchmentLight, ink, 8) +
      fillPath('M90 -170H140V170Q110 160 90 156Z', '#D9C79C') +
      drawOutlinedShape('M-166 -206H166V-162H-166Z', '#D9C79C', ink, 7) +
      drawOutlinedShape('M-186 -214H-160V-154H-186ZM160 -214H186V-154H160Z', wood, ink, 6) +
      // a cup, a purse and a vine, each crossed out
      [
        [-90, -96, 'M-24 -28H24Q24 8 6 14V26H16V34H-16V26H-6V14Q-24 8 -24 -28Z'],
        [0, -96, 'M-10 -30H10L6 -16Q32 0 26 26Q16 38 0 38Q-16 38 -26 26Q-32 0 -6 -16Z'],
        [90, -96, 'M0 -34Q30 -30 28 0Q30 26 0 36Q-30 26 -28 0Q-30 -30 0 -34Z'],
      ]
        .map(([x, y, path]) =>
          placeDrawing(
            x as number,
            y as number,
            1,
            fillPath(path as string, '#8A6A4A', `stroke="${ink}" stroke-width="4"`) +
              strokePath('M-36 36L36 -36', madder, 10, 'stroke-linecap="round"'),
          ),
        )
        .join('') +
      rows(-110, -34, 8, 210) +
      strokePath('M0 158V196', madder, 11) +
      drawOutlinedShape(circlePath(0, 204, 36), madder, ink, 6) +
      // the sign that Bulgar khans carved into stone and tiles
      strokePath(
        'M-14 190L0 204L14 190M0 204V222M-22 188V222M22 188V222',
        '#E9A878',
        6,
        'stroke-linecap="round"',
      ),
    -4,
  );

export const quillAndInk: ArtifactDrawing = (random) =>
  placeDrawing(
    50,
    -20,
    1.5,
    drawOutlinedShape('M-5 96L-12 -20Q-64 -110 8 -190Q62 -116 20 -20L5 96Z', parchmentLight, ink, 5) +
      fillPath(
        taperedStroke(0, 96, -1.57, 270, 3.4) +
          drawStrands(random, [2, -30, 8, -160], [32, -64, 28, -156], 10, 2) +
          drawStrands(random, [-2, -30, 4, -160], [-36, -64, -16, -156], 10, 2),
        '#8A6A4A',
      ) +
      fillPath('M-5 96L0 122L5 96Z', ink),
    28,
  ) +
  drawOutlinedShape('M-180 70H-60L-44 196Q-120 218 -196 196Z', '#3E5688', ink, 8) +
  fillPath('M-90 70H-60L-44 196Q-70 204 -96 206Q-80 130 -90 70Z', indigo) +
  drawOutlinedShape('M-166 38H-74V74H-166Z', gold, ink, 6) +
  fillPath('M-156 40Q-120 26 -84 40Q-120 54 -156 40Z', ink) +
  fillPath(taperedStroke(-166, 90, 1.5, 90, 7, 5), '#BFD0E8') +
  strokePath('M-10 190Q40 160 76 190T150 186', ink, 7, 'stroke-linecap="round"');

export const fivePensInInkwell: ArtifactDrawing = (random) =>
  [
    ['#F4E9CC', -36],
    ['#C9583C', -18],
    ['#E8CF83', 0],
    ['#7D9A6A', 18],
    ['#7E92B8', 36],
  ]
    .map(([color, turn]) =>
      placeDrawing(
        0,
        110,
        1,
        drawOutlinedShape('M-5 0L-10 -130Q-44 -200 6 -296Q50 -204 18 -130L5 0Z', color as string, ink, 6) +
          fillPath(
            taperedStroke(0, 0, -1.57, 280, 3.4) +
              drawStrands(random, [2, -140, 6, -260], [26, -170, 22, -256], 7, 2) +
              drawStrands(random, [-2, -140, 2, -260], [-24, -170, -12, -256], 7, 2),
            ink,
          ),
        turn as number,
      ),
    )
    .join('') +
  drawOutlinedShape('M-96 66H96L118 190Q0 226 -118 190Z', '#7E4F6B', ink, 8) +
  fillPath('M50 66H96L118 190Q90 200 60 204Q70 130 50 66Z', paletteColors.plum) +
  drawOutlinedShape('M-104 52H104V82H-104Z', gold, ink, 6) +
  fillPath(taperedStroke(-80, 96, 1.6, 84, 8, 5), '#E0B4D0');

export const treatyOnSpear: ArtifactDrawing = () =>
  placeDrawing(
    0,
    0,
    1,
    drawOutlinedShape('M-9 -120H9V236H-9Z', wood, ink, 6) +
      drawOutlinedShape('M0 -252L28 -168L0 -110L-28 -168Z', '#C9CEC8', ink, 7) +
      fillPath('M0 -246V-116L24 -168Z', '#7D878B') +
      drawOutlinedShape('M-150 -70L136 -86L150 116Q80 92 10 118T-138 116Z', parchmentLight, ink, 7) +
      rows(-116, -44, 7, 230) +
      fillPath('M-14 -84L16 -86L20 -60L6 -40L-10 -56Z', ink) +
      drawOutlinedShape('M-9 -120H9V-50H-9Z', wood, ink, 6) +
      strokePath('M96 98V150', madder, 11) +
      drawOutlinedShape(circlePath(96, 156, 34), madder, ink, 6) +
      fillPath('M96 132L102 150L120 156L102 162L96 180L90 162L72 156L90 150Z', '#E9A878') +
      strokePath('M-86 112V140', indigo, 9) +
      drawOutlinedShape(circlePath(-86, 146, 24), indigo, ink, 5),
    12,
  );

/** A pile of books with a candle on top. */
export const bookPile: ArtifactDrawing = () =>
  [
    [0, 150, 300, madderDark, 0],
    [-14, 92, 270, '#2F6570', -2],
    [12, 36, 250, '#8A6A24', 2],
    [-6, -18, 220, '#4E7A4A', -1],
  ]
    .map(([x, y, w, color, turn]) => {
      const half = (w as number) / 2;
      return placeDrawing(
        x as number,
        y as number,
        1,
        drawOutlinedShape(`M${-half} -27H${half}V27H${-half}Z`, parchmentLight, ink, 7) +
          fillPath(
            createArray(4, (i) => rectPath(-half + 10, -14 + i * 8, half * 2 - 20, 2.4)).join(''),
            '#A8905F',
          ) +
          drawOutlinedShape(
            `M${-half - 8} -30H${half + 6}V-16H${-half + 20}V16H${half + 6}V30H${-half - 8}Z`,
            color as string,
            ink,
            6,
          ) +
          fillPath(rectPath(-half + 2, -14, 9, 28), gold),
        turn as number,
      );
    })
    .join('') +
  drawOutlinedShape('M-17 -134H17V-46H-17Z', '#F1E0B8', ink, 6) +
  fillPath('M5 -134H17V-46H5Z', '#C9B083') +
  drawOutlinedShape('M0 -228Q34 -184 20 -152Q0 -130 -20 -152Q-34 -184 0 -228Z', '#F2A33A', ink, 6) +
  fillPath('M0 -192Q14 -168 8 -152Q0 -144 -8 -152Q-14 -168 0 -192Z', '#FFF6D4') +
  fillPath(
    createArray(14, (i) =>
      taperedStroke(Math.cos(i * 0.449) * 60, -172 + Math.sin(i * 0.449) * 60, i * 0.449, 26, 5),
    ).join(''),
    goldLight,
  );

/** A map of towns connected by a dotted thread, the network of Levski's committees. */
export const committeeMap: ArtifactDrawing = (random) => {
  const towns = [
    [-140, -60],
    [-70, -100],
    [0, -40],
    [80, -90],
    [140, -20],
    [70, 40],
    [-40, 50],
    [-130, 60],
    [20, 110],
  ] as const;
  const threads = [
    [0, 1],
    [1, 2],
    [2, 3],
    [3, 4],
    [2, 5],
    [4, 5],
    [2, 6],
    [6, 7],
    [0, 7],
    [6, 8],
    [5, 8],
  ] as const;
  return (
    drawOutlinedShape(
      'M-212 -150L-70 -176L72 -150L212 -172V140L72 166L-70 140L-212 166Z',
      parchment,
      ink,
      8,
    ) +
    fillPath('M-70 -176L72 -150V166L-70 140Z', '#D9C79C') +
    drawOutlinedShape(
      'M-180 -86Q-150 -130 -90 -124Q0 -110 60 -130Q130 -140 176 -96Q190 -40 172 20Q180 80 120 84Q90 130 20 136Q-60 110 -110 108Q-170 100 -176 40Q-160 -20 -180 -86Z',
      '#A9B47A',
      ink,
      5,
    ) +
    fillPath(drawStrands(random, [-160, -80, 150, -90], [-150, 80, 150, 60], 16, 3, 6, 0.3), '#8C9A60') +
    threads
      .map(([a, b]) =>
        strokePath(
          `M${towns[a][0]} ${towns[a][1]}L${towns[b][0]} ${towns[b][1]}`,
          madder,
          7,
          'stroke-dasharray="12 7"',
        ),
      )
      .join('') +
    towns
      .map(([x, y], i) =>
        drawCircle(
          x,
          y,
          i === 2 ? 23 : 15,
          i === 2 ? gold : parchmentLight,
          `stroke="${ink}" stroke-width="6"`,
        ),
      )
      .join('') +
    fillPath('M0 -56L5 -44L17 -40L5 -36L0 -24L-5 -36L-17 -40L-5 -44Z', madderDark)
  );
};

/** A page of notes, a pencil and a cap. */
export const rebelNotes: ArtifactDrawing = () =>
  placeDrawing(-10, 10, 1.5, boundNotes, -6) +
  placeDrawing(
    150,
    -10,
    1.4,
    drawOutlinedShape('M-13 -130H13V60L0 96L-13 60Z', '#D9A93A', ink, 6) +
      fillPath('M3 -130H13V60H3Z', goldDark) +
      fillPath('M-13 60H13L0 96Z', '#F1DDAE') +
      fillPath('M-5 82H5L0 96Z', ink) +
      fillPath(rectPath(-13, -130, 26, 22), madder),
    26,
  );

const boundNotes =
  drawOutlinedShape('M-104 -122L96 -130L106 118L-94 128Z', '#3E2723', ink, 7) +
  drawOutlinedShape('M-86 -106L82 -112L90 102L-78 110Z', parchmentLight, ink, 4) +
  drawText(0, -62, 'ЗАПИСКИ', { size: 33, color: madder, weight: 900 }) +
  rows(-60, -40, 8, 130) +
  createArray(8, (i) =>
    drawCircle(-94 + i * 1, -98 + i * 28, 6, gold, `stroke="${ink}" stroke-width="3"`),
  ).join('');

/** A slate with three letters, a candle and a wax tablet, for a school in a monastery cell. */
export const monasterySchoolSupplies: ArtifactDrawing = (random) =>
  drawOutlinedShape('M-190 -170H150V110H-190Z', wood, ink, 9) +
  drawOutlinedShape('M-164 -144H124V84H-164Z', '#28383A', ink, 6) +
  ['А', 'Б', 'В']
    .map((letter, i) =>
      drawText(-110 + i * 92, 12, letter, { size: 112, color: parchmentLight, weight: 900 }),
    )
    .join('') +
  fillPath(drawStrands(random, [-150, -120, 100, -130], [-150, 70, 100, 66], 9, 2.4, 5, 0.3), '#4E6466') +
  drawOutlinedShape('M110 40H160V176H110Z', '#F1E0B8', ink, 7) +
  fillPath('M142 40H160V176H142Z', '#C9B083') +
  drawOutlinedShape('M135 -66Q172 -16 156 18Q135 42 114 18Q98 -16 135 -66Z', '#F2A33A', ink, 7) +
  fillPath('M135 -26Q150 0 144 16Q135 26 126 16Q120 0 135 -26Z', '#FFF6D4') +
  drawOutlinedShape('M84 172H186L172 206H98Z', gold, ink, 7) +
  drawOutlinedShape('M-150 150L40 132L48 178L-146 200Z', '#8A5634', ink, 7) +
  fillPath(taperedStroke(-120, 172, -0.08, 130, 4), '#E0B480');
