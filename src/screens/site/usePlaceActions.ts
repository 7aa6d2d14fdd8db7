import { useCallback, useRef } from 'react';

import { NTO_TO_PLACE_ID } from '@/data/sites/placeIds';
import type { PlaceActionType } from '@/services/server/achievements';
import { useAchievementStore } from '@/stores/useAchievementStore';
import { useAuthStore } from '@/stores/useAuthStore';

/** Reports what a player does at the site, each thing once while the page is open. What fails is tried again. */
export function usePlaceActions(siteId: number): (type: PlaceActionType) => Promise<void> {
  const told = useRef(new Set<PlaceActionType>());
  return useCallback(
    async (type) => {
      const userId = useAuthStore.getState().user?.id;
      if (!userId || told.current.has(type)) return;
      told.current.add(type);
      try {
        const placeId = NTO_TO_PLACE_ID[siteId] ?? String(siteId);
        await useAchievementStore.getState().recordAction(userId, placeId, type);
      } catch {
        told.current.delete(type);
      }
    },
    [siteId],
  );
}
