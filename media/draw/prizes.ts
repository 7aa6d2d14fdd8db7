import type { ItemOf, PictureKind } from '../items';
import type { Picture } from './kit';
import { badge, medal } from './badges/badge';
import { levelFigure } from './levels';
import { heroDrawing } from './people/heroes';
import { portrait } from './people/person';

/** What children collect: portraits, cards, badges, figures, finds. */
export const prizes = {
  portrait: ({ hero }) => portrait(heroDrawing(hero)),
  badge,
  medal,
  level: ({ level, skin }) => levelFigure(level, skin),
} satisfies { [K in PictureKind]?: (item: ItemOf<K>) => Picture };
