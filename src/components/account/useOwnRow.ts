import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';

import { useAuthStore } from '@/stores/useAuthStore';

/** Reads the player's row again whenever the screen comes to the front: points may have come in meanwhile. */
export function useOwnRow(): void {
  const isAuthenticated = useAuthStore((state) => state.isAuthenticated);
  useFocusEffect(
    useCallback(() => {
      if (isAuthenticated) void useAuthStore.getState().refreshProfile();
    }, [isAuthenticated]),
  );
}
