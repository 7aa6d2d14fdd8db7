import { useEffect } from 'react';

import { showBadge } from '@/components/badges/showBadge';
import type { Badge } from '@/rules/badges';
import { useNTOMissionStore } from '@/stores/useNTOMissionStore';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { useSeen } from '@/stores/progress/useSeen';

const PAUSE = 500;

/**
 * Celebrates the badges that nobody has looked at yet, one after the other, each once on all phones of its player.
 * Legendary ones are celebrated wherever they are won: see `PlayerProgress`.
 */
export function useBadgeNews(badges: readonly Badge[], isInFront: boolean): void {
  const { isNew, markSeen } = useSeen('badges-seen-ids');
  const hasVisits = useNTOVisitStore((state) => state.isLoaded);
  const hasTasks = useNTOMissionStore((state) => state.isLoaded);
  useEffect(() => {
    // A check-in tells of its badges itself.
    if (!isInFront || !hasVisits || !hasTasks) return;
    const fresh = badges.filter(({ id, unlocked }) => unlocked && isNew(id));
    if (!fresh.length) return;
    // Before the first one shows: whoever closes the app meanwhile is not told again.
    markSeen(fresh.map(({ id }) => id));
    // What won them may still have a word to say.
    setTimeout(() => {
      for (const badge of fresh) if (badge.rarity !== 'legendary') showBadge(badge, { isNew: true });
    }, PAUSE);
  }, [badges, isInFront, hasVisits, hasTasks, isNew, markSeen]);
}
