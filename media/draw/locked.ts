import { beasts } from './creatures/beasts';
import {
  at,
  circle,
  fill,
  mix,
  palette,
  rays,
  recolouredTowards,
  rect,
  seeded,
  words,
  type Picture,
} from './kit';
import { robe } from './people/dress';
import { beards } from './people/hair';
import { furCap } from './people/headgear';
import { bust, portrait } from './people/person';
import { mace } from './treasure/arms';
import { mirror } from './treasure/wonders';

const { ink, gold, goldLight, oak } = palette;

/** Draws something that is still locked as a dark shape with a question mark. */
const renderLocked = (drawing: string, ground: string, y: number): Picture => {
  const shadow = mix(ground, ink, 0.78);
  return portrait(
    fill(rect(-420, -470, 840, 900), ground) +
      fill(rays(0, -30, 140, 480, 66, 6.5, seeded(9)), mix(ground, goldLight, 0.16)) +
      recolouredTowards(drawing, shadow, 0.88) +
      at(
        0,
        y,
        1,
        circle(0, 0, 76, ink) +
          circle(0, 0, 68, gold) +
          circle(0, 0, 57, oak) +
          words(0, 36, '?', { size: 106, colour: goldLight, weight: 900 }),
      ),
  );
};

export const unknownHero = (): Picture =>
  renderLocked(
    bust(
      {
        ground: 'stone',
        back: 'full',
        beard: beards.full(),
        moustache: 'drooping',
        hat: furCap({ plume: true }),
        dress: robe('#3E2723', '#8A6A4A'),
      },
      seeded(2),
    ),
    '#8A7256',
    -4,
  );

export const unknownCreature = (): Picture => renderLocked(beasts.karakondjul(seeded(3)), '#5E4A6E', 0);
export const unknownItem = (): Picture => renderLocked(mace(seeded(4)), '#4E6E66', 30);
export const unknownPlace = (): Picture => renderLocked(mirror(seeded(5)), '#4A5A80', -60);
