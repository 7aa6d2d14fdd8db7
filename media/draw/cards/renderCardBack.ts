/*
 * Chooses the design on the back of a card and hands it to renderCardBackDesign. The moon is
 * joined into one string of SVG shapes when the module loads, later shapes covering earlier ones,
 * and becomes the emblem of mythCardBack. It uses no random numbers, so the emblem is the same on
 * each card back of that series.
 */
import type { MediaItemOf } from '../../mediaItems';
import { renderCardBackDesign, heroCardBackDesign, type CardBackDesign } from '../interface/surfaces';
import { placeDrawing, drawCircle, fillPath, taperedStroke, paletteColors, createArray } from '../kit';
import { drawOutlinedShape } from '../people/strands';

const { ink, parchmentLight } = paletteColors;

/** A moon with a sleeping face between stars. */
const moon =
  createArray(16, (i) => {
    // Sixteen rays stand 22.5 degrees apart and start at radius 178, outside the disc of 168. Odd
    // rays are 34 long and even ones 60: ray 4 starts at (0, 178) and points straight down.
    const angle = (i / 16) * 2 * Math.PI;
    return fillPath(
      taperedStroke(Math.cos(angle) * 178, Math.sin(angle) * 178, angle, i % 2 ? 34 : 60, 15),
      '#B4BCC4',
      `stroke="${ink}" stroke-width="6" stroke-linejoin="round"`,
    );
  }).join('') +
  drawCircle(0, 0, 168, '#E8E2C8', `stroke="${ink}" stroke-width="9"`) +
  fillPath('M40 -163A168 168 0 0 1 40 163Q120 0 40 -163Z', '#BDB48E') +
  fillPath(
    createArray(14, (i) => taperedStroke(-120 + i * 12, -120 + (i % 3) * 16, 1.2, 40, 5)).join(''),
    '#FFFBEA',
  ) +
  fillPath('M-96 -34Q-62 -58 -28 -34Q-62 -10 -96 -34ZM96 -34Q62 -58 28 -34Q62 -10 96 -34Z', '#BDB48E') +
  fillPath(
    taperedStroke(-98, -34, 0.25, 72, 6, 12) + taperedStroke(98, -34, Math.PI - 0.25, 72, 6, -12),
    ink,
  ) +
  fillPath('M-8 -30Q-6 20 -20 40Q0 54 20 40L8 34Q8 0 8 -30Z', '#A89E78') +
  fillPath('M-44 78Q0 62 44 78Q0 112 -44 78Z', '#8E4A5A', `stroke="${ink}" stroke-width="5"`) +
  [-1, 1].map((side) => placeDrawing(side * 62, 6, 1, drawCircle(0, 20, 20, '#DDA88C'))).join('') +
  drawOutlinedShape(
    'M0 -230L12 -206L36 -194L12 -182L0 -158L-12 -182L-36 -194L-12 -206Z',
    parchmentLight,
    ink,
    6,
  );

const mythCardBack: CardBackDesign = {
  cloth: '#1E2140',
  field: '#2E2A52',
  fieldCut: '#4A4478',
  threads: ['#9FC4C8', '#8E6FB0', '#E8E2C8'],
  seed: 21,
  emblem: moon,
};

/**
 * A series other than 'myths' falls back to the hero design.
 */
export const renderCardBack = ({ series }: MediaItemOf<'cardBack'>) =>
  renderCardBackDesign(series === 'myths' ? mythCardBack : heroCardBackDesign);
