import { useEffect } from 'react';

import { useNTOMissionStore } from '@/stores/useNTOMissionStore';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';

/** Loads the player's progress if it is not loaded yet, and again after a sign-out. */
export function useLoadedProgress(): void {
  const isVisitStoreLoaded = useNTOVisitStore((state) => state.isLoaded);
  useEffect(() => {
    for (const store of [useNTOVisitStore, useNTOMissionStore]) {
      const { isLoaded, load } = store.getState();
      if (!isLoaded) void load();
    }
  }, [isVisitStoreLoaded]);
}
