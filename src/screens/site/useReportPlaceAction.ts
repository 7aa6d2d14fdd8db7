import { useCallback, useRef } from 'react';

import { NTO_TO_PLACE_ID } from '@/data/sites/placeIds';
import type { PlaceActionType } from '@/services/server/achievements';
import { useAchievementStore } from '@/stores/useAchievementStore';
import { useAuthStore } from '@/stores/useAuthStore';

/** Returns a function that reports an action of the player to the server. It sends each type once, unless that failed. */
export function useReportPlaceAction(siteId: number): (type: PlaceActionType) => Promise<void> {
  const reported = useRef(new Set<PlaceActionType>());
  return useCallback(
    async (type) => {
      const userId = useAuthStore.getState().user?.id;
      if (!userId || reported.current.has(type)) return;
      reported.current.add(type);
      try {
        const placeId = NTO_TO_PLACE_ID[siteId] ?? String(siteId);
        await useAchievementStore.getState().recordAction(userId, placeId, type);
      } catch {
        reported.current.delete(type);
      }
    },
    [siteId],
  );
}
