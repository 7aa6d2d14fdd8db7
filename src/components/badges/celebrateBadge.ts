import { BadgeDrop } from '@/components/reveal';
import { celebrate } from '@/components/reveal/celebrate';
import type { Badge } from '@/rules/badges';
import { tc } from '@/translations/tc';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { getBadgeImage, getBadgePortrait } from './badgeImages';

/** Shows the celebration of a badge. Only new badges have fireworks. */
export function celebrateBadge(badge: Badge, { isNew }: { isNew: boolean }): void {
  const { locale } = useLanguageStore.getState();
  celebrate(BadgeDrop, {
    image: getBadgeImage(badge, 720),
    portrait: getBadgePortrait(badge, 320),
    badgeName: tc(badge.nameBg, locale),
    description: tc(badge.descBg, locale),
    post: { name: badge.nameBg, description: badge.descBg },
    badgeType: badge.type,
    rarity: badge.rarity,
    showFireworks: isNew,
  });
}
