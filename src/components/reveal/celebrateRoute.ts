import { MEDAL_IMAGES } from '@/data/badges/images';
import { ROUTE_HERO_IMAGES } from '@/data/routes/media';
import type { MedalTier } from '@/rules/medals';
import { cdnImage } from '@/services/media';
import { tc } from '@/translations/tc';
import { bg } from '@/translations/ui/bg';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { BadgeDrop, MissionComplete } from '.';
import { celebrate } from './celebrate';

const MEDALS = {
  gold: { name: 'goldMedal', level: 'goldLevel', rarity: 'legendary', showFireworks: true },
  silver: { name: 'silverMedal', level: 'silverLevel', rarity: 'rare', showFireworks: false },
  bronze: { name: 'bronzeMedal', level: 'bronzeLevel', rarity: 'common', showFireworks: false },
} as const;

/** Celebrates a medal of a route. `badgeName` is the Bulgarian name of the route's badge. */
export function celebrateMedal(tier: MedalTier, badgeName: string): void {
  const { t, locale } = useLanguageStore.getState();
  const { name, level, rarity, showFireworks } = MEDALS[tier];
  celebrate(BadgeDrop, {
    image: cdnImage(MEDAL_IMAGES[tier]),
    badgeName: t.reward[name],
    badgeType: 'medal',
    description: `${tc(badgeName, locale)} — ${t.reward[level]}!`,
    post: { name: bg.reward[name], description: `${badgeName} — ${bg.reward[level]}!` },
    rarity,
    showFireworks,
  });
}

/** Celebrates a route after the visit to its last site. */
export function celebrateRoute({ id, name, period }: { id: string; name: string; period?: string }): void {
  const { locale } = useLanguageStore.getState();
  celebrate(MissionComplete, {
    missionName: tc(name, locale),
    isRoute: true,
    missionYear: tc(period, locale),
    heroImage: cdnImage(ROUTE_HERO_IMAGES[id]!),
  });
}
