import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';
import { AppState } from 'react-native';

/**
 * Calls `callback` when the screen gets the focus, and when the app comes to the foreground with this screen open.
 * The callback must be stable (`useCallback`).
 */
export function useFocusOrForeground(callback: () => void): void {
  useFocusEffect(
    useCallback(() => {
      callback();
      const subscription = AppState.addEventListener('change', (state) => state === 'active' && callback());
      return () => subscription.remove();
    }, [callback]),
  );
}
