/*
 * Maps a kind of picture to the function that draws it, with a satisfies check that ties each
 * entry to the item type of its own kind but lets a kind be left out.
 */
import type { MediaItemOf, PictureKind } from '../mediaItems';
import type { Picture } from './kit';
import { renderBadge, renderMedal } from './badges/badge';
import { renderCardBack } from './cards/renderCardBack';
import { renderCard } from './cards/drawCard';
import { renderCreature } from './creatures/creature';
import { renderLevelFigure } from './levels';
import { objectRenderers } from './objectRenderers';
import { drawHeroPortrait } from './people/heroes';
import { renderPortrait } from './people/person';
import { renderArtifact } from './treasure/artifacts';

/** Draws everything that players collect. */
export const collectibleRenderers = {
  portrait: ({ hero }) => renderPortrait(drawHeroPortrait(hero)),
  badge: renderBadge,
  medal: renderMedal,
  creature: renderCreature,
  artifact: renderArtifact,
  card: renderCard,
  cardBack: renderCardBack,
  object: ({ name }) => {
    const draw = objectRenderers[name];
    // Stops with the name in the message, since calling an absent entry would not tell which
    // object lacks a drawing.
    if (!draw) throw new Error(`Nobody has drawn ${name} yet`);
    return draw();
  },
  level: ({ level, skin }) => renderLevelFigure(level, skin),
} satisfies { [K in PictureKind]?: (item: MediaItemOf<K>) => Picture };
