import type { MediaItemOf, Rarity } from '../../mediaItems';
import { placeDrawing, renderSvg, hashToSeed, createSvg, wobbleEdges, type Picture } from '../kit';
import { badgeColorsByRarity, drawBadge, type BadgeColors } from './metal';
import { regionBadges } from './regions';
import { drawMedal, specialBadges, type MedalTier } from './specials';
import { badgeSymbols, type BadgeSymbol } from './symbols';

const symbolsByType: Record<string, Readonly<Record<Rarity, BadgeSymbol>> | undefined> = badgeSymbols;

function getBadgeDesign({
  type,
  rarity,
  name = '',
}: MediaItemOf<'badge'>): readonly [BadgeColors, BadgeSymbol] {
  const own = type === 'region' ? regionBadges[name] : specialBadges[name];
  const symbol = symbolsByType[type]?.[rarity] ?? symbolsByType.visit![rarity];
  return own ?? [badgeColorsByRarity[rarity], symbol];
}

export function renderBadge(item: MediaItemOf<'badge'>): Picture {
  const [look, symbol] = getBadgeDesign(item);
  const { type, rarity, name = '' } = item;
  const figure =
    rarity === 'legendary' ? placeDrawing(0, 12, 0.98, symbol(look)) : placeDrawing(0, 2, 1.05, symbol(look));
  const drawing = drawBadge(rarity, look, hashToSeed(type + rarity + name) % 97, figure);
  return wobbleEdges(renderSvg(createSvg(512, 512, drawing, { viewBox: '-256 -256 512 512' })), {
    scale: 2.4,
    frequency: 0.03,
  });
}

export const renderMedal = ({ tier }: MediaItemOf<'medal'>): Picture =>
  wobbleEdges(
    renderSvg(createSvg(600, 600, drawMedal(tier as MedalTier), { viewBox: '-300 -300 600 600' })),
    {
      scale: 2.4,
      frequency: 0.03,
    },
  );
