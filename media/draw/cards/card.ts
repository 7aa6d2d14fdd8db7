import type { ItemOf } from '../../items';
import { at, grain, render, seedOf, svg, tremble, type Picture } from '../kit';
import { HERO_CARDS } from '../../../src/data/cards/catalogue';
import { ERAS } from '../../../src/data/cards/vocabulary';
import { heroDrawing } from '../people/heroes';
import { cardDrawing, height, width } from './frame';

export function card({ card: id }: ItemOf<'card'>): Picture {
  const known = HERO_CARDS.find((one) => one.id === id)!;
  const drawing = cardDrawing({
    rarity: known.rarity,
    name: known.nameBg,
    title: known.titleBg,
    small: ERAS[known.era].period,
    picture: at(0, 14, 1.06, heroDrawing(id)),
    seed: seedOf(known.seriesId) % 61,
  });
  return grain(tremble(render(svg(width, height, drawing)), { scale: 4, frequency: 0.03, seed: 6 }), 8);
}
