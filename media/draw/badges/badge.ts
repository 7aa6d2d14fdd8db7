import type { ItemOf, Rarity } from '../../items';
import { at, render, seedOf, svg, tremble, type Picture } from '../kit';
import { looks, setInMetal, type BadgeLook } from './metal';
import { regions } from './regions';
import { medalDrawing, specials, type Medal } from './specials';
import { symbols, type Symbol } from './symbols';

const symbolsByType: Record<string, Readonly<Record<Rarity, Symbol>> | undefined> = symbols;

function getBadgeDesign({ type, rarity, name = '' }: ItemOf<'badge'>): readonly [BadgeLook, Symbol] {
  const own = type === 'region' ? regions[name] : specials[name];
  const symbol = symbolsByType[type]?.[rarity] ?? symbolsByType.visit![rarity];
  return own ?? [looks[rarity], symbol];
}

export function badge(item: ItemOf<'badge'>): Picture {
  const [look, symbol] = getBadgeDesign(item);
  const { type, rarity, name = '' } = item;
  const figure = rarity === 'legendary' ? at(0, 12, 0.98, symbol(look)) : at(0, 2, 1.05, symbol(look));
  const drawing = setInMetal(rarity, look, seedOf(type + rarity + name) % 97, figure);
  return tremble(render(svg(512, 512, drawing, { viewBox: '-256 -256 512 512' })), {
    scale: 2.4,
    frequency: 0.03,
  });
}

export const medal = ({ tier }: ItemOf<'medal'>): Picture =>
  tremble(render(svg(600, 600, medalDrawing(tier as Medal), { viewBox: '-300 -300 600 600' })), {
    scale: 2.4,
    frequency: 0.03,
  });
