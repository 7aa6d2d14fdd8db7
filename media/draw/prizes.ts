import type { ItemOf, PictureKind } from '../items';
import type { Picture } from './kit';
import { badge, medal } from './badges/badge';
import { back } from './cards/back';
import { card } from './cards/faces';
import { creature } from './creatures/creature';
import { levelFigure } from './levels';
import { objects } from './objects';
import { heroDrawing } from './people/heroes';
import { portrait } from './people/person';
import { artifact } from './treasure/finds';

/** Draws everything that players collect. */
export const prizes = {
  portrait: ({ hero }) => portrait(heroDrawing(hero)),
  badge,
  medal,
  creature,
  artifact,
  card,
  cardBack: back,
  object: ({ name }) => {
    const draw = objects[name];
    if (!draw) throw new Error(`Nobody has drawn ${name} yet`);
    return draw();
  },
  level: ({ level, skin }) => levelFigure(level, skin),
} satisfies { [K in PictureKind]?: (item: ItemOf<K>) => Picture };
