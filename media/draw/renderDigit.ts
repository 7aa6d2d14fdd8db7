import { placeDrawing, renderSvg, createSvg, wobbleEdges, drawText, type Picture } from './kit';

const metalColors = {
  gold: { edge: '#2A1916', side: '#7A4B10', face: '#E6B73C', light: '#FFF0B0' },
  silver: { edge: '#17152E', side: '#4A4478', face: '#C4C8E4', light: '#FFFFFF' },
};

/** The digits of the typeface have three heights. These corrections make all of them fill the same window. */
const digitCorrections: Readonly<Record<string, readonly [scale: number, y: number]>> = {
  0: [1.18, 72],
  1: [1.18, 72],
  2: [1.18, 72],
  6: [1, 72],
  8: [1, 72],
};

/** Draws a metal digit for a rolling counter. */
export function renderDigit(value: string, metal: keyof typeof metalColors): Picture {
  const { edge, side, face, light } = metalColors[metal];
  const [scale, base] = digitCorrections[value] ?? [1, 44];
  const glyph = (x: number, y: number, color: string, width = 0) =>
    `<g stroke="${color}" stroke-width="${width}" stroke-linejoin="round">${drawText(x, y, value, { size: 262, color, weight: 900 })}</g>`;
  const drawing = placeDrawing(
    0,
    base,
    scale,
    glyph(3, 2, edge, 28) + glyph(7, 7, side, 6) + glyph(-3, -4, light, 4) + glyph(0, 0, face),
  );
  return wobbleEdges(renderSvg(createSvg(200, 232, drawing, { viewBox: '-100 -116 200 232' })), {
    scale: 2,
    frequency: 0.03,
  });
}
