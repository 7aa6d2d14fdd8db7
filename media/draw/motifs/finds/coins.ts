/*
 * Draws coins, coin heaps and belt clasps as strings of SVG markup. The exported functions hand
 * createSmallFigure a width, a height and a callback that returns the picture. In those pictures x
 * runs from the middle and y goes up from 0 into negative numbers. Markup is joined back to front,
 * so a later piece covers an earlier one and the order of the plus signs matters. The heaps, the
 * spilled pot and the jar take their scatter from the random function passed to the callback, so
 * adding or moving a random call changes what follows it.
 */
import {
  drawCircle,
  fillPath,
  taperedStroke,
  strokePath,
  formatSvgNumber,
  rectPath,
  createArray,
} from '../../kit';
import { darkStrokeColor, goldColor, goldHighlight, inkColor, lightStrokeColor } from '../colors';
import { createSmallFigure, type FigureDrawing } from '../figure';
import { potteryVessel } from './pots';

type Face = 'emperor' | 'horseman' | 'eagle' | 'ship' | 'king' | 'fish';

/**
 * Outlines drawn around the point 0 0, which is the middle of the coin. The Record type makes the
 * compiler demand an outline for any name added to Face.
 */
const faces: Readonly<Record<Face, string>> = {
  emperor:
    'M-34 60Q-30 30 -38 16Q-58 0 -52 -32Q-44 -66 -4 -66Q30 -66 36 -34L36 -20L48 -4Q46 4 38 4L36 20Q30 32 14 28L12 42Q34 48 42 64Q0 82 -34 60Z',
  king: 'M-40 66Q-36 30 -20 24Q-40 -4 -34 -34H34Q40 -4 20 24Q36 30 40 66ZM-40 -38L-46 -76L-24 -56L0 -82L24 -56L46 -76L40 -38Z',
  horseman:
    'M-60 50L-52 10Q-64 -10 -40 -14H10L30 -44L50 -34L44 -24L32 -14L26 14L34 50H22L10 18H-32L-44 50ZM-20 -18Q-20 -60 -4 -62Q14 -58 8 -18ZM-14 -66a10 10 0 1 1 20 0a10 10 0 1 1 -20 0Z',
  eagle:
    'M0 60L-16 34Q-60 40 -70 -30Q-40 -20 -18 -24Q-16 -56 2 -62L22 -54L12 -44L18 -24Q40 -20 70 -30Q60 40 16 34Z',
  ship: 'M-70 20H70Q50 58 0 58Q-50 58 -70 20ZM-4 14V-66H4V14ZM8 -58Q56 -30 44 6H8ZM-8 -50Q-44 -24 -36 6H-8Z',
  fish: 'M-70 0Q-20 -46 40 -10L70 -34V34L40 10Q-20 46 -70 0Z',
};

/**
 * Extra marks laid over the relief in the same coordinates as its outline in faces, so changing
 * that outline means moving these marks too.
 */
function coinDetails(face: Face, metal: string): string {
  switch (face) {
    case 'emperor':
      return (
        fillPath('M-52 -34Q-30 -52 36 -38L36 -30Q-20 -40 -50 -24Z', darkStrokeColor(metal, 0.6)) +
        fillPath(
          createArray(5, (i) => taperedStroke(-44 + i * 16, -40, -1.9, 17, 4)).join('') +
            rectPath(18, -22, 8, 4) +
            taperedStroke(20, 14, 0, 18, 3),
          darkStrokeColor(metal, 0.6),
        )
      );
    case 'king':
      return fillPath(
        rectPath(-16, -14, 7, 6) + rectPath(10, -14, 7, 6) + taperedStroke(-12, 8, 0, 24, 4),
        darkStrokeColor(metal, 0.7),
      );
    // The other four faces consist of their outline alone, and an empty string leaves the joined
    // markup unchanged.
    default:
      return '';
  }
}

/** One coin, large enough to show the picture on it. */
export const coinCloseUp = (face: Face = 'emperor', metal = goldColor): FigureDrawing =>
  createSmallFigure(230, 230, () => {
    const relief = faces[face];
    // Shifting by half the figure's height brings the centred coin into the frame. Thirty dots sit
    // on a ring of radius 90; dividing by 30 keeps the last from landing on the first. The relief
    // is drawn twice, first dark and moved by 4 and 5, then light, so that the dark copy shows as
    // a shadow along one edge.
    return `<g transform="translate(0 -115)">${
      `<path d="M-108 6Q-112 -60 -60 -94Q6 -124 72 -84Q118 -40 106 24Q84 92 16 110Q-70 110 -108 6Z" fill="${metal}" stroke="${inkColor}" stroke-width="5"/>` +
      fillPath(
        createArray(30, (i) => {
          const a = (i / 30) * 6.283;
          return `M${formatSvgNumber(Math.cos(a) * 90 - 4)} ${formatSvgNumber(Math.sin(a) * 90)}a4 4 0 1 0 8 0a4 4 0 1 0 -8 0Z`;
        }).join(''),
        darkStrokeColor(metal, 0.5),
      ) +
      `<g transform="translate(4 5)">${fillPath(relief, darkStrokeColor(metal, 0.7))}</g>` +
      fillPath(relief, lightStrokeColor(metal, 0.5)) +
      coinDetails(face, metal) +
      strokePath('M-92 -14Q-86 -66 -44 -82', goldHighlight, 5)
    }</g>`;
  });

const heap = (count: number, reach: number, high: number, metal: string, random: () => number) =>
  createArray(count, (i) => {
    // Runs from 0 to just under 1 and lifts the coins from bottom to top, so higher coins are
    // drawn over lower ones.
    const t = i / count;
    // The spread shrinks with height and gives the heap its slope. With a reach of 150, the first
    // coin lies within 150 of the middle and the last of 64 within about 32.
    const x = (random() - 0.5) * 2 * reach * (1 - t * 0.8);
    const y = -t * high - random() * 8;
    // Flattens the circle into an ellipse: a radius of 21 gives a half-height between about 5 and
    // 15.5.
    const tilt = 0.24 + random() * 0.5;
    return (
      `<ellipse cx="${formatSvgNumber(x)}" cy="${formatSvgNumber(y)}" rx="21" ry="${formatSvgNumber(21 * tilt)}" fill="${i % 4 ? metal : lightStrokeColor(metal, 0.4)}" stroke="${inkColor}" stroke-width="3"/>` +
      fillPath(taperedStroke(x - 11, y - 2, 0.1, 18, 2.4), goldHighlight)
    );
  }).join('');

export const coinHeap = (metal = goldColor): FigureDrawing =>
  createSmallFigure(330, 130, (random) => heap(64, 150, 104, metal, random));

/** A pot that lies on its side with coins spilled out of it. */
export const spilledCoinPot = (clay = '#A8563A', metal = goldColor): FigureDrawing =>
  createSmallFigure(420, 200, (random) => {
    // The pot takes its random values before the heap does, so any change in how many it uses also
    // rearranges the spilled coins.
    const vessel = potteryVessel('urn', { clay, pattern: 'bands' }).draw(random);
    // SVG applies the rotation before the shift. Turning by 78 degrees swings the top of the pot
    // to the right, towards the heap, which is drawn afterwards and lies in front.
    return (
      `<g transform="translate(-170 -78) rotate(78)">${vessel}</g>` +
      `<g transform="translate(110 6)">${heap(44, 96, 46, metal, random)}</g>`
    );
  });

/** The leaf-shaped clasps of a festive belt. */
export const beltBuckles = (): FigureDrawing =>
  createSmallFigure(420, 190, () => {
    // Side -1 mirrors the same shape. Its inner tip is at -72 and the shift is 74, so the two
    // clasps stop 4 units apart in the middle.
    const leaf = (side: 1 | -1) =>
      `<g transform="translate(${side * 74} -95) scale(${side} 1)">` +
      `<path d="M-72 -20Q-40 -84 10 -76Q44 -92 84 0Q44 92 10 76Q-40 84 -72 20Z" fill="#D5D3C6" stroke="${inkColor}" stroke-width="5"/>` +
      fillPath(createArray(9, (i) => taperedStroke(-30, 0, -1.2 + i * 0.3, 96, 9)).join(''), '#8A9094') +
      [
        [-34, 0, 13],
        [20, -34, 9],
        [20, 34, 9],
        [46, 0, 9],
      ]
        .map(([x, y, r]) => drawCircle(x!, y!, r!, '#8E2F26', `stroke="${inkColor}" stroke-width="3"`))
        .join('') +
      '</g>';
    return (
      fillPath(rectPath(-210, -132, 420, 74), '#8E2F26') +
      fillPath(rectPath(-210, -124, 420, 7) + rectPath(-210, -73, 420, 7), goldColor) +
      fillPath(createArray(13, (i) => `M${-206 + i * 34} -95l14 -16l14 16l-14 16Z`).join(''), '#F1DDAE') +
      leaf(1) +
      leaf(-1)
    );
  });

/** A jar of buried coins, seen from above. */
export const coinJarFromAbove = (clay = '#A8563A', metal = '#C4C4B4'): FigureDrawing =>
  createSmallFigure(560, 480, (random) => {
    const money = (count: number, reach: number, from = 0) =>
      createArray(count, (i) => {
        // A step of 2.4 radians is close to the golden angle, so successive coins do not line up
        // in spokes.
        const a = i * 2.4;
        // The square root spreads the coins evenly over the area; a plain fraction would crowd
        // them in the middle.
        const r = from + Math.sqrt(i / count) * reach;
        const [x, y] = [Math.cos(a) * r, -240 + Math.sin(a) * r * 0.94];
        const tone = i % 3 ? metal : lightStrokeColor(metal, 0.4);
        return (
          drawCircle(x, y, 25 + random() * 4, tone, `stroke="${inkColor}" stroke-width="3.4"`) +
          fillPath(taperedStroke(x - 11, y - 8, 0.6 + random(), 22, 5), darkStrokeColor(metal, 0.5))
        );
      }).join('');
    // Nine loose coins start 232 from the centre and are drawn first, so the jar of radius 214
    // hides any edge that reaches under it. The rim, the dark opening and then the 44 coins inside
    // follow.
    return (
      money(9, 30, 232) +
      drawCircle(0, -240, 214, clay, `stroke="${inkColor}" stroke-width="6"`) +
      strokePath('M-150 -370A196 196 0 0 1 60 -428', lightStrokeColor(clay, 0.5), 11) +
      drawCircle(0, -240, 168, darkStrokeColor(clay, 0.4), `stroke="${inkColor}" stroke-width="5"`) +
      drawCircle(0, -240, 150, inkColor) +
      money(44, 124)
    );
  });
