import {
  drawTextOnArc,
  placeDrawing,
  drawCircle,
  clipDrawing,
  circlePath,
  getDistinctStitchMotif,
  drawStitches,
  fitFontSize,
  strokePath,
  formatSvgNumber,
  type Picture,
  polygonPath,
  renderSvg,
  createRandom,
  type StampInk,
  stampInkColors,
  outlineDrawing,
  createSvg,
  createArray,
  drawText,
} from '../kit';
import { createNoiseField } from '../kit/noise';
import { wobbleEdges } from '../kit/picture';
import { convertToStampColors } from '../motifs/colors';
import { type FigureDrawing } from '../motifs/figure';
import { drawStampSurroundings, STAMP_INK, STAMP_PAPER, type StampSurroundings } from './grounds';

export type StampOutline = 'round' | 'octagon' | 'scallop' | 'shield' | 'square' | 'star';

export interface StampLook {
  title: string;
  place: string;
  number?: number;
  figure: FigureDrawing;
  ground: StampSurroundings;
  ink: StampInk;
  outline: StampOutline;
  seed: number;
}

const regularPolygon = (points: number, radius: number, turn = 0) =>
  polygonPath(
    createArray(points, (i) => [
      Math.cos(((i + turn) / points) * 2 * Math.PI) * radius,
      Math.sin(((i + turn) / points) * 2 * Math.PI) * radius,
    ]),
  );

const scallopedEdge = (count: number, radius: number) =>
  createArray(count, (i) => {
    const point = (k: number) =>
      `${formatSvgNumber(radius * Math.cos((k / count) * 2 * Math.PI))} ${formatSvgNumber(radius * Math.sin((k / count) * 2 * Math.PI))}`;
    return `${i ? '' : `M${point(0)}`}A23 23 0 0 1 ${point(i + 1)}`;
  }).join('') + 'Z';

/** Long and short points in turn, like the rays of a sun. */
const sunEdge = polygonPath(
  createArray(48, (i) => [
    Math.cos((i / 24) * Math.PI) * (i % 2 ? 280 : 302),
    Math.sin((i / 24) * Math.PI) * (i % 2 ? 280 : 302),
  ]),
);

const frames: Record<StampOutline, string> = {
  round: `<circle r="284" fill="none" stroke="${STAMP_INK}" stroke-width="10"/><circle r="270" fill="none" stroke="${STAMP_INK}" stroke-width="3"/>`,
  scallop:
    strokePath(scallopedEdge(40, 280), STAMP_INK, 8) +
    `<circle r="268" fill="none" stroke="${STAMP_INK}" stroke-width="3"/>`,
  star:
    strokePath(sunEdge, STAMP_INK, 6) +
    `<circle r="268" fill="none" stroke="${STAMP_INK}" stroke-width="4"/>`,
  octagon:
    strokePath(regularPolygon(8, 300, 0.5), STAMP_INK, 10) +
    strokePath(regularPolygon(8, 285, 0.5), STAMP_INK, 3),
  shield:
    strokePath(regularPolygon(24, 287), STAMP_INK, 9) +
    `<circle r="272" fill="none" stroke="${STAMP_INK}" stroke-width="5" stroke-dasharray="3 12" stroke-linecap="round"/>`,
  square: `<circle r="288" fill="none" stroke="${STAMP_INK}" stroke-width="5"/><circle r="276" fill="none" stroke="${STAMP_INK}" stroke-width="10" stroke-dasharray="17 9"/>`,
};

/** The texts around the picture, as large as they fit. */
function drawTexts({ title, place, number }: StampLook): string {
  const top = fitFontSize(title, Math.PI * 219 * 0.86, 46, 0.09);
  const foot = fitFontSize(place, Math.PI * 246 * 0.66, 32, 0.16);
  return (
    drawTextOnArc(title, 219, 'top', { size: top, color: STAMP_INK, spacing: 0.09 }) +
    drawTextOnArc(place, 246, 'foot', { size: foot, color: STAMP_INK, weight: 700, spacing: 0.16 }) +
    (number === undefined ? '' : drawText(0, 168, `№ ${number}`, { size: 30, color: STAMP_INK }))
  );
}

const STAMP_SIZE = 620;

let speckCache: Float32Array | undefined;

const getSpecks = () =>
  (speckCache ??= createNoiseField({
    width: STAMP_SIZE,
    height: STAMP_SIZE,
    frequency: 0.32,
    octaves: 2,
    seed: 9,
  }));

const clamp = (value: number) => Math.min(1, Math.max(0, value));

/** Copies a print into the picture as alpha, with specks and, if wanted, with the bare patches of a used stamp. */
function addWornInk(alpha: Uint8Array, seed: number, picture: Uint8Array, patches: boolean): void {
  const grains = getSpecks();
  const half = STAMP_SIZE / 2;
  const bare = patches
    ? createNoiseField({ width: half, height: half, frequency: [0.024, 0.032], octaves: 4, seed: seed + 5 })
    : undefined;
  const shift = (seed * 7919) % grains.length;
  for (let i = 0; i < STAMP_SIZE * STAMP_SIZE; i++) {
    const ink = alpha[i * 4]! / 255;
    if (!ink) continue;
    let keep = clamp(6.45 - 8 * (0.5 + grains[(i + shift) % grains.length]! / 2));
    if (bare)
      keep *= clamp(
        19.6 - 26 * (0.5 + bare[(Math.floor(i / STAMP_SIZE) >> 1) * half + ((i % STAMP_SIZE) >> 1)]! / 2),
      );
    picture[i * 4 + 3] = Math.max(picture[i * 4 + 3]!, ink * keep * 255);
  }
}

/** Draws a stamp of 620 by 620 pixels that is worn by use, in one ink on a transparent ground. */
export function renderStamp(look: StampLook): Picture {
  const random = createRandom(look.seed);
  const { back, front, foot, room } = drawStampSurroundings(look.ground, random);
  const scale = Math.min(room[0] / look.figure.width, room[1] / look.figure.height);
  const figure = outlineDrawing(
    convertToStampColors(look.figure.draw(random), STAMP_INK, STAMP_PAPER),
    STAMP_PAPER,
    STAMP_INK,
    13 / scale,
    4.5 / scale,
  );
  const motif = getDistinctStitchMotif(look.seed, 5, 1);
  const ribbon =
    look.number === undefined
      ? ''
      : `<path d="M-54 138H54L46 157L54 176H-54L-46 157Z" fill="${STAMP_PAPER}" stroke="${STAMP_INK}" stroke-width="4"/>`;
  const art =
    frames[look.outline] +
    drawCircle(0, 0, 196, STAMP_PAPER, `stroke="${STAMP_INK}" stroke-width="5"`) +
    clipDrawing(circlePath(0, 0, 187), back + front + placeDrawing(0, foot, scale, figure)) +
    drawStitches(motif, 4.6, [STAMP_INK], -233, 10, 'square') +
    drawStitches(motif, 4.6, [STAMP_INK], 233, 10, 'square') +
    ribbon;
  const tilt = (look.seed % 7) - 3;
  const press = (drawing: string) =>
    wobbleEdges(
      renderSvg(
        createSvg(
          STAMP_SIZE,
          STAMP_SIZE,
          `<rect x="-310" y="-310" width="620" height="620" fill="${STAMP_PAPER}"/><g transform="rotate(${tilt})">${drawing}</g>`,
          { viewBox: '-310 -310 620 620' },
        ),
      ),
      { scale: 5, frequency: 0.04, octaves: 3, seed: look.seed },
    );
  const ink = stampInkColors[look.ink];
  const rgb = [1, 3, 5].map((i) => parseInt(ink.slice(i, i + 2), 16));
  // the color is the same everywhere, so only the alpha channel costs bytes
  const pixels = new Uint8Array(STAMP_SIZE * STAMP_SIZE * 4);
  for (let i = 0; i < pixels.length; i += 4) pixels.set(rgb, i);
  addWornInk(press(art).pixels, look.seed, pixels, true);
  // texts get specks only, because bare patches would make them unreadable
  addWornInk(press(drawTexts(look)).pixels, look.seed, pixels, false);
  return { width: STAMP_SIZE, height: STAMP_SIZE, pixels, isStraightAlpha: true };
}
