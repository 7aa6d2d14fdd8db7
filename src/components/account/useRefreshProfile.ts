import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';

import { useAuthStore } from '@/stores/useAuthStore';

/** Reloads the player's profile when the screen gets the focus, because other players can send points. */
export function useRefreshProfile(): void {
  const isAuthenticated = useAuthStore((state) => state.isAuthenticated);
  useFocusEffect(
    useCallback(() => {
      if (isAuthenticated) void useAuthStore.getState().refreshProfile();
    }, [isAuthenticated]),
  );
}
