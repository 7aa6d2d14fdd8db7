import {
  placeDrawing,
  drawCircle,
  getDistinctStitchMotif,
  drawStitches,
  fillPath,
  createStitchBorder,
  taperedStroke,
  addPaperGrain,
  strokePath,
  paletteColors,
  rayStrokes,
  rectPath,
  renderSvg,
  createRandom,
  createSvg,
  createArray,
  wobbleEdges,
  type Picture,
  type Stitches,
} from '../kit';
import { drawLogoStar, logoStarPath } from './logoStar';

/** One repeat of the embroidered band. It tiles sideways and is shown 16 wide and 14 high. */
export function renderStitchedBand(threads: readonly string[]): Picture {
  const half = 3;
  const cell = 8;
  const period = 2 * half + 2;
  const repeat: Stitches = new Map();
  for (const [key, thread] of createStitchBorder(5, period * 5 + 1, half)) {
    const x = parseInt(key, 10);
    if (x >= -period / 2 && x < period / 2) repeat.set(key, thread);
  }
  const width = period * cell;
  const height = (2 * half + 1) * cell;
  return renderSvg(
    createSvg(width, height, drawStitches(repeat, cell, threads, cell / 2, 0), {
      viewBox: `${-width / 2} ${-height / 2} ${width} ${height}`,
    }),
  );
}

/** Ink strokes for the lower edge of a picture. They keep text on it readable without a gradient. */
export function renderInkStrokeEdge(): Picture {
  const random = createRandom(21);
  const cuts = createArray(620, () => {
    const near = Math.pow(random(), 0.62);
    return taperedStroke(
      random() * 1400 - 160,
      30 + near * 330,
      (random() - 0.5) * 0.05,
      70 + near * 260 + random() * 100,
      2.5 + near * 9,
    );
  }).join('');
  return renderSvg(
    createSvg(
      1170,
      600,
      fillPath(cuts, paletteColors.ink) +
        fillPath('M-20 296Q200 284 420 300T860 292T1200 300V620H-20Z', paletteColors.ink),
    ),
  );
}

/** A half circle of rays behind the logo and the pictures of the onboarding. */
export function renderSunburst(color: string): Picture {
  const random = createRandom(5);
  const cuts = createArray(62, (i) => {
    const angle = -Math.PI + ((i + 0.5) / 62) * Math.PI + (random() - 0.5) * 0.02;
    const start = 275 + random() * 40;
    const end = (i % 2 ? 430 : 560) + random() * 40;
    return taperedStroke(
      600 + Math.cos(angle) * start,
      600 + Math.sin(angle) * start,
      angle,
      end - start,
      i % 2 ? 5 : 8,
    );
  }).join('');
  return renderSvg(createSvg(1200, 1200, fillPath(cuts, color)));
}

/** Dark carved wood, the background of the podium and of the slot machine. */
export function renderWoodPanel(): Picture {
  const random = createRandom(5);
  const spread = (count: number, near: number, far: number, length: () => number, width: () => number) =>
    createArray(count, (i) => {
      const angle = (i / count) * 2 * Math.PI + random() * 0.05;
      const start = near + random() * (far - near);
      return taperedStroke(Math.cos(angle) * start, Math.sin(angle) * start, angle, length(), width());
    }).join('');
  const drawing =
    fillPath(rectPath(0, 0, 900, 1400), '#2E1A14') +
    placeDrawing(
      450,
      250,
      1,
      fillPath(
        spread(
          150,
          150,
          270,
          () => 300 + random() * 700,
          () => 7 + random() * 6,
        ),
        '#44281D',
      ) +
        fillPath(
          spread(
            60,
            190,
            390,
            () => 160 + random() * 200,
            () => 4,
          ),
          '#6B4322',
        ),
    );
  return wobbleEdges(renderSvg(createSvg(900, 1400, drawing)), { scale: 5, frequency: 0.03, seed: 6 });
}

export interface CardBackDesign {
  cloth: string;
  field: string;
  fieldCut: string;
  threads: readonly string[];
  seed: number;
  /** Drawn in the middle, centred on the origin, with a radius of some 240. */
  emblem: string;
}

const emblemStar =
  `<path d="${logoStarPath(236)}" fill="${paletteColors.ink}" stroke="${paletteColors.ink}" stroke-width="26" stroke-linejoin="round"/>` +
  drawLogoStar(232, ['#F0DC97', paletteColors.gold], ['#D8B95C', paletteColors.goldDark]) +
  strokePath(logoStarPath(232), paletteColors.ink, 7, 'stroke-linejoin="round"') +
  drawCircle(0, 0, 34, paletteColors.ink) +
  drawCircle(0, 0, 25, '#C4301F');

export const heroCardBackDesign: CardBackDesign = {
  cloth: '#3A1512',
  field: paletteColors.madderDark,
  fieldCut: '#8C2A20',
  threads: [paletteColors.gold, '#A8402E', paletteColors.parchment],
  seed: 12,
  emblem: emblemStar,
};

/** Draws the back of a card, 800 by 1200 with transparent corners. */
export function renderCardBackDesign(look: CardBackDesign): Picture {
  const width = 800;
  const height = 1200;
  const random = createRandom(3);
  const plate = (inset: number, radius: number, more: string) =>
    `<rect x="${inset}" y="${inset}" width="${width - 2 * inset}" height="${height - 2 * inset}" rx="${radius}" ${more}/>`;
  const long = createStitchBorder(look.seed, 127, 4);
  const short = createStitchBorder(look.seed, 77, 4);
  const corner = getDistinctStitchMotif(3, 4, 3);
  const upright = (x: number) =>
    `<g transform="translate(${x} ${height / 2}) rotate(90)">${drawStitches(long, 8, look.threads)}</g>`;
  const drawing =
    plate(6, 40, `fill="${paletteColors.ink}"`) +
    plate(14, 34, `fill="${paletteColors.gold}"`) +
    plate(18, 31, `fill="${paletteColors.goldDark}"`) +
    plate(24, 27, `fill="${look.cloth}"`) +
    drawStitches(short, 8, look.threads, width / 2, 68) +
    drawStitches(short, 8, look.threads, width / 2, height - 68) +
    upright(68) +
    upright(width - 68) +
    [68, width - 68]
      .flatMap((x) =>
        [68, height - 68].map(
          (y) =>
            fillPath(rectPath(x - 42, y - 42, 84, 84), look.cloth) +
            drawStitches(corner, 8, look.threads, x, y),
        ),
      )
      .join('') +
    plate(118, 18, `fill="${look.field}" stroke="${paletteColors.ink}" stroke-width="16"`) +
    `<clipPath id="field">${plate(122, 14, '')}</clipPath><g clip-path="url(#field)">` +
    placeDrawing(400, 600, 1, fillPath(rayStrokes(0, 0, 150, 620, 90, 7, random), look.fieldCut)) +
    '</g>' +
    plate(118, 18, `fill="none" stroke="${paletteColors.gold}" stroke-width="8"`) +
    placeDrawing(400, 600, 1, look.emblem);
  return addPaperGrain(
    wobbleEdges(renderSvg(createSvg(width, height, drawing)), { scale: 4, frequency: 0.03, seed: 6 }),
    8,
  );
}
