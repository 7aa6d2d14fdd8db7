import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';
import { AppState } from 'react-native';

/**
 * Runs whenever the page comes to the front: when it opens, when one returns to it, and when the app itself is taken
 * out of the pocket on it. Give it a function that stays the same.
 */
export function useAtFront(run: () => void): void {
  useFocusEffect(
    useCallback(() => {
      run();
      const watching = AppState.addEventListener('change', (state) => state === 'active' && run());
      return () => watching.remove();
    }, [run]),
  );
}
