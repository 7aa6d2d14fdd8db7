import assert from 'node:assert/strict';
import { describe, it } from 'node:test';
import { mediaCatalogue } from '../catalogue';
import type { MediaItem } from '../items';
import { cardOf } from './cards/faces';
import { creatureDrawing } from './creatures/creature';
import { heroDrawing } from './people/heroes';
import { findDrawing } from './treasure/finds';

/** These drawings are made by hand for each name, so a new hero, card or treasure in the tables needs one, too. */
function drawPrize(item: MediaItem): string | undefined {
  switch (item.kind) {
    case 'portrait':
      return heroDrawing(item.hero);
    case 'card':
      return cardOf(item.card);
    case 'creature':
      return creatureDrawing(item.creature);
    case 'artifact':
      return findDrawing(item.artifact);
    default:
      return undefined;
  }
}

describe('prizes', () => {
  it('are drawn for every name in the tables, each unlike the others of its kind', () => {
    const seen = new Map<string, string>();
    for (const [path, item] of mediaCatalogue()) {
      const picture = 'form' in item && item.form === 'banner' ? undefined : drawPrize(item);
      if (picture === undefined) continue;
      assert.doesNotMatch(picture, /NaN|undefined|Infinity/, path);
      // clip paths are numbered as they are drawn, and some treasures are people, drawn like the portraits of heroes
      const shapes = item.kind + picture.replace(/clip\d+/g, '');
      assert.equal(seen.get(shapes), undefined, `${path} looks like ${seen.get(shapes)}`);
      seen.set(shapes, path);
    }
    assert.ok(seen.size > 150);
  });
});
