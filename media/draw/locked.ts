import { beastDrawings } from './creatures/beasts';
import {
  placeDrawing,
  drawCircle,
  fillPath,
  mixColors,
  paletteColors,
  rayStrokes,
  tintDrawing,
  rectPath,
  createRandom,
  drawText,
  type Picture,
} from './kit';
import { plainRobe } from './people/dress';
import { beardStyles } from './people/hair';
import { furCap } from './people/headgear';
import { drawBust, renderPortrait } from './people/person';
import { markoMace } from './treasure/arms';
import { magicMirror } from './treasure/wonders';

const { ink, gold, goldLight, oak } = paletteColors;

/** Draws something that is still locked as a dark shape with a question mark. */
const renderLocked = (drawing: string, ground: string, y: number): Picture => {
  const shadow = mixColors(ground, ink, 0.78);
  return renderPortrait(
    fillPath(rectPath(-420, -470, 840, 900), ground) +
      fillPath(rayStrokes(0, -30, 140, 480, 66, 6.5, createRandom(9)), mixColors(ground, goldLight, 0.16)) +
      tintDrawing(drawing, shadow, 0.88) +
      placeDrawing(
        0,
        y,
        1,
        drawCircle(0, 0, 76, ink) +
          drawCircle(0, 0, 68, gold) +
          drawCircle(0, 0, 57, oak) +
          drawText(0, 36, '?', { size: 106, color: goldLight, weight: 900 }),
      ),
  );
};

export const renderLockedHero = (): Picture =>
  renderLocked(
    drawBust(
      {
        ground: 'stone',
        back: 'full',
        beard: beardStyles.full(),
        moustache: 'drooping',
        hat: furCap({ plume: true }),
        dress: plainRobe('#3E2723', '#8A6A4A'),
      },
      createRandom(2),
    ),
    '#8A7256',
    -4,
  );

export const renderLockedCreature = (): Picture =>
  renderLocked(beastDrawings.karakondjul(createRandom(3)), '#5E4A6E', 0);
export const renderLockedItem = (): Picture => renderLocked(markoMace(createRandom(4)), '#4E6E66', 30);
export const renderLockedPlace = (): Picture => renderLocked(magicMirror(createRandom(5)), '#4A5A80', -60);
