import { useEffect } from 'react';

import { useNTOMissionStore } from '@/stores/useNTOMissionStore';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';

/** For screens that stand on the player's progress: reads it when nobody has yet, and again after a sign-out. */
export function useLoadedProgress(): void {
  const isThere = useNTOVisitStore((state) => state.isLoaded);
  useEffect(() => {
    for (const store of [useNTOVisitStore, useNTOMissionStore]) {
      const { isLoaded, load } = store.getState();
      if (!isLoaded) void load();
    }
  }, [isThere]);
}
