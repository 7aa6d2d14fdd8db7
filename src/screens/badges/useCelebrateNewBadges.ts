import { useEffect } from 'react';

import { celebrateBadge } from '@/components/badges/celebrateBadge';
import type { Badge } from '@/rules/badges';
import { useNTOMissionStore } from '@/stores/useNTOMissionStore';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { useNewItems } from '@/stores/progress/useNewItems';

const DELAY_MS = 500;

/**
 * Celebrates badges that the player has not seen yet, each once on all their phones. Legendary badges are celebrated on
 * any screen: see `PlayerProgressSync`.
 */
export function useCelebrateNewBadges(badges: readonly Badge[], isFocused: boolean): void {
  const { isNew, markSeen } = useNewItems('badges-seen-ids');
  const hasVisits = useNTOVisitStore((state) => state.isLoaded);
  const hasTasks = useNTOMissionStore((state) => state.isLoaded);
  useEffect(() => {
    // A check-in celebrates its badges itself.
    if (!isFocused || !hasVisits || !hasTasks) return;
    const newBadges = badges.filter(({ id, unlocked }) => unlocked && isNew(id));
    if (!newBadges.length) return;
    // Marked first, so that they are not celebrated again when the app is closed meanwhile.
    markSeen(newBadges.map(({ id }) => id));
    // The action that won the badges may show an alert first.
    setTimeout(() => {
      for (const badge of newBadges) if (badge.rarity !== 'legendary') celebrateBadge(badge, { isNew: true });
    }, DELAY_MS);
  }, [badges, isFocused, hasVisits, hasTasks, isNew, markSeen]);
}
