import { useIsFocused } from 'expo-router';
import { useEffect } from 'react';

import { BadgeDrop } from '@/components/reveal';
import { celebrate } from '@/components/reveal/celebrate';
import { MEDAL_IMAGES } from '@/data/badges/images';
import { cdnImage } from '@/services/media';
import { takePendingMedal, type PendingMedalReveal } from '@/stores/player/routeMedals';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { tc } from '@/translations/tc';
import { useLanguageStore } from '@/translations/useLanguageStore';

const LOOKS = {
  gold: { name: 'goldMedal', level: 'goldLevel', rarity: 'legendary', showFireworks: true },
  silver: { name: 'silverMedal', level: 'silverLevel', rarity: 'rare', showFireworks: false },
  bronze: { name: 'bronzeMedal', level: 'bronzeLevel', rarity: 'common', showFireworks: false },
} as const;

function celebrateMedal({ tier, badgeName }: PendingMedalReveal): void {
  const { t, locale } = useLanguageStore.getState();
  const { name, level, rarity, showFireworks } = LOOKS[tier];
  celebrate(BadgeDrop, {
    image: cdnImage(MEDAL_IMAGES[tier]),
    badgeName: t.reward[name],
    badgeType: 'medal',
    description: `${tc(badgeName, locale)} — ${t.reward[level]}!`,
    rarity,
    showFireworks,
  });
}

/** The medal that a route's page has left shows a moment after the traveller is back home. */
export function usePendingMedal(): void {
  const isHere = useIsFocused();
  const visitedIds = useNTOVisitStore((state) => state.visitedIds);
  useEffect(() => {
    if (!isHere) return;
    void takePendingMedal().then((medal) => medal && setTimeout(() => celebrateMedal(medal), 800));
  }, [isHere, visitedIds]);
}
