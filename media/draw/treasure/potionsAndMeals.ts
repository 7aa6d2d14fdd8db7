import {
  placeDrawing,
  drawCircle,
  circlePath,
  fillPath,
  taperedStroke,
  strokePath,
  paletteColors,
  createArray,
  drawText,
} from '../kit';
import { drawOutlinedShape, drawStrands } from '../people/strands';
import { type ArtifactDrawing } from './metalwork';

const { ink, gold, goldLight, madder, madderDark, madderLight, parchmentLight } = paletteColors;
const wood = '#6B4630';

const steam = (x: number, y: number, scale: number) =>
  placeDrawing(
    x,
    y,
    scale,
    strokePath('M0 0Q-34 -30 0 -60T0 -120', ink, 23, 'stroke-linecap="round"') +
      strokePath('M0 0Q-34 -30 0 -60T0 -120', parchmentLight, 11, 'stroke-linecap="round"'),
  );

/** A steaming clay pot with a lid. */
export const steamingPot: ArtifactDrawing = (random) =>
  steam(-60, -96, 0.9) +
  steam(0, -110, 1.05) +
  steam(60, -96, 0.9) +
  drawOutlinedShape(
    'M-196 20Q-240 0 -232 -34Q-220 -62 -176 -50L-150 -20ZM196 20Q240 0 232 -34Q220 -62 176 -50L150 -20Z',
    '#A8502E',
    ink,
    8,
  ) +
  drawOutlinedShape('M-178 -50H178Q206 100 100 176H-100Q-206 100 -178 -50Z', '#B9603A', ink, 9) +
  fillPath('M90 -50H178Q206 100 100 176H20Q130 90 90 -50Z', '#86401F') +
  drawOutlinedShape('M-190 -74H190V-36H-190Z', '#C97848', ink, 7) +
  drawOutlinedShape('M-150 -80Q-120 -130 0 -132Q120 -130 150 -80Z', '#A8502E', ink, 7) +
  drawOutlinedShape(circlePath(0, -138, 19), gold, ink, 6) +
  strokePath('M-176 26Q-130 60 -88 26T0 26T88 26T176 26', goldLight, 11) +
  fillPath(createArray(8, (i) => circlePath(-150 + i * 43, 74 + (i % 2) * 12, 8)).join(''), '#F1DDAE') +
  strokePath('M-150 112Q-100 140 -50 112T50 112T150 112', '#4E7A4A', 11) +
  fillPath(drawStrands(random, [-150, -20, -110, -30], [-130, 120, -90, 130], 3, 7, 8), '#F0B080');

/** A house with a lit window, and a key in front of it. */
export const houseWithKey: ArtifactDrawing = () =>
  drawOutlinedShape('M-172 -36L0 -196L172 -36Z', madder, ink, 9) +
  fillPath('M0 -196L172 -36H60Z', madderDark) +
  fillPath(
    createArray(7, (i) => taperedStroke(-130 + i * 40, -60, -1.1 + i * 0.02, 60, 5)).join(''),
    madderLight,
  ) +
  drawOutlinedShape('M-138 -36H138V170H-138Z', '#F1DDAE', ink, 9) +
  fillPath('M70 -36H138V170H70Z', '#C9B083') +
  drawOutlinedShape('M-92 -4H-22V72H-92Z', '#F8D068', ink, 7) +
  strokePath('M-57 -4V72M-92 34H-22', ink, 6) +
  drawOutlinedShape('M22 12Q22 -18 56 -18Q90 -18 90 12V170H22Z', wood, ink, 7) +
  drawCircle(76, 84, 7, gold) +
  placeDrawing(
    -74,
    150,
    1,
    drawCircle(0, -30, 27, 'none', `stroke="${ink}" stroke-width="23"`) +
      drawCircle(0, -30, 27, 'none', `stroke="${gold}" stroke-width="12"`) +
      drawOutlinedShape('M-8 -4H8V74H30V88H8V96H-8Z', gold, ink, 5),
    -34,
  ) +
  fillPath('M-30 -120Q-4 -150 30 -140Q4 -130 10 -102Q-10 -98 -30 -120Z', parchmentLight);

/** The red potion that doubles points for a while. */
export const doublePointsPotion: ArtifactDrawing = () =>
  drawOutlinedShape(
    'M-34 -170H34V-92Q120 -40 120 66Q120 190 0 194Q-120 190 -120 66Q-120 -40 -34 -92Z',
    '#F0E2D0',
    ink,
    10,
  ) +
  fillPath(
    'M-108 20Q-60 -6 0 18T108 20Q114 60 108 90Q96 178 0 180Q-96 178 -108 90Q-114 60 -108 20Z',
    '#C4301F',
  ) +
  fillPath('M50 20Q80 8 108 20Q120 160 10 179Q90 130 50 20Z', madderDark) +
  drawOutlinedShape('M-48 -204H48V-164H-48Z', wood, ink, 8) +
  drawOutlinedShape('M-44 -108H44V-84H-44Z', gold, ink, 6) +
  drawCircle(0, 94, 70, goldLight, `stroke="${ink}" stroke-width="8"`) +
  fillPath('M44 40A70 70 0 0 1 -6 163Q60 130 44 40Z', gold) +
  drawText(-2, 118, '×2', { size: 82, color: madderDark, weight: 900 }) +
  fillPath(taperedStroke(-92, -4, 1.9, 84, 11, 10), '#FFFFFF') +
  fillPath(circlePath(-64, 40, 8) + circlePath(60, 20, 7) + circlePath(30, 2, 5), '#F8B090');

/** The flask of `doublePointsPotion` with sparkles around it. */
export const sparklingPotion: ArtifactDrawing = (random) =>
  doublePointsPotion(random) +
  fillPath(
    [
      [-170, -110, 1],
      [172, -70, 1.2],
      [-176, 110, 0.8],
    ]
      .map(
        ([x, y, s]) =>
          `M${x} ${y! - 34 * s!}L${x! + 9 * s!} ${y! - 9 * s!}L${x! + 34 * s!} ${y}L${x! + 9 * s!} ${y! + 9 * s!}L${x} ${y! + 34 * s!}L${x! - 9 * s!} ${y! + 9 * s!}L${x! - 34 * s!} ${y}L${x! - 9 * s!} ${y! - 9 * s!}Z`,
      )
      .join(''),
    goldLight,
    `stroke="${ink}" stroke-width="5" stroke-linejoin="round"`,
  );

export const wineAndGrapes: ArtifactDrawing = () => {
  const grapes: readonly (readonly [x: number, y: number])[] = [
    [-150, -30],
    [-96, -34],
    [-42, -28],
    [-172, 20],
    [-126, 18],
    [-70, 20],
    [-98, 66],
    [-52, 66],
    [-78, 110],
  ];
  return (
    drawOutlinedShape(
      'M-96 -60Q-180 -70 -176 -140Q-130 -128 -112 -166Q-78 -130 -40 -136Q-40 -82 -96 -60Z',
      '#5E7A3C',
      ink,
      8,
    ) +
    fillPath(taperedStroke(-100, -70, -2.1, 60, 5) + taperedStroke(-98, -72, -1.1, 56, 5), '#9DB072') +
    grapes
      .map(
        ([x, y]) =>
          drawCircle(x, y, 31, '#5B2A5E', `stroke="${ink}" stroke-width="8"`) +
          drawCircle(x - 9, y - 10, 7, '#B98BB4'),
      )
      .join('') +
    drawOutlinedShape(
      'M18 -170H178Q196 -30 112 -4V128Q166 134 170 166H26Q30 134 84 128V-4Q0 -30 18 -170Z',
      '#EFE3CF',
      ink,
      10,
    ) +
    fillPath('M20 -104H176Q176 -30 98 -14Q20 -30 20 -104Z', '#8E1F2A') +
    fillPath('M120 -104H176Q174 -34 104 -15Q134 -50 120 -104Z', '#5F121C') +
    fillPath(taperedStroke(44, -152, 1.45, 96, 9, 8), '#FFFFFF')
  );
};
