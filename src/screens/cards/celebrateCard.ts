import { getCardImage } from '@/components/cards/cardImages';
import { CardDrop } from '@/components/reveal';
import { celebrate } from '@/components/reveal/celebrate';
import type { HeroCard } from '@/data/cards/catalogue';
import { HERO_SERIES } from '@/data/cards/series';
import { markAsSeen } from '@/stores/progress/useNewItems';
import { tc } from '@/translations/tc';
import { useLanguageStore } from '@/translations/useLanguageStore';

/** Celebrates a card that was won, and removes its NEW mark, even if the app is closed meanwhile. */
export function celebrateCard({ id, nameBg, titleBg, type, rarity }: HeroCard): void {
  const { locale } = useLanguageStore.getState();
  const series = HERO_SERIES.find(({ cardIds }) => cardIds.includes(id));
  markAsSeen('cards-seen-ids', [id]);
  celebrate(CardDrop, {
    cardId: id,
    cardName: tc(nameBg, locale),
    cardTitle: tc(titleBg, locale),
    cardType: type,
    rarity,
    image: getCardImage(id, 720),
    seriesName: series && tc(series.nameBg, locale),
  });
}
