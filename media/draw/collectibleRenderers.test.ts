import assert from 'node:assert/strict';
import { describe, it } from 'node:test';
import { getMediaCatalogue } from '../catalogue';
import type { MediaItem } from '../mediaItems';
import { drawCard } from './cards/drawCard';
import { drawCreature } from './creatures/creature';
import { drawHeroPortrait } from './people/heroes';
import { drawArtifact } from './treasure/artifacts';

/** These drawings are made by hand for each name, so a new hero, card or treasure in the tables needs one, too. */
function drawPrize(item: MediaItem): string | undefined {
  switch (item.kind) {
    case 'portrait':
      return drawHeroPortrait(item.hero);
    case 'card':
      return drawCard(item.card);
    case 'creature':
      return drawCreature(item.creature);
    case 'artifact':
      return drawArtifact(item.artifact);
    default:
      return undefined;
  }
}

describe('prizes', () => {
  it('are drawn for every name in the tables, each unlike the others of its kind', () => {
    const seen = new Map<string, string>();
    for (const [path, item] of getMediaCatalogue()) {
      const picture = 'form' in item && item.form === 'banner' ? undefined : drawPrize(item);
      if (picture === undefined) continue;
      assert.doesNotMatch(picture, /NaN|undefined|Infinity/, path);
      // Equal drawings differ in the running numbers of their clip paths. An artifact may look like a hero's portrait.
      const shapes = item.kind + picture.replace(/clip\d+/g, '');
      assert.equal(seen.get(shapes), undefined, `${path} looks like ${seen.get(shapes)}`);
      seen.set(shapes, path);
    }
    assert.ok(seen.size > 150);
  });
});
