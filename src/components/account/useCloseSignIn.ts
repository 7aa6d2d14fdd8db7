import { router, useFocusEffect, useNavigation } from 'expo-router';
import { useCallback, useRef } from 'react';

import { useAuthStore } from '@/stores/useAuthStore';

interface StackNavigation {
  getState(): { routes: readonly { name: string }[] };
}

/** Closes all sign-in pages and returns to the page that opened them, or to the home tab if there is none. */
export function useCloseSignIn(): () => void {
  const navigation = useNavigation<StackNavigation>();
  const close = useCallback(() => {
    const { routes } = navigation.getState();
    const previousIndex = routes.findLastIndex(({ name }) => !name.startsWith('(auth)'));
    if (previousIndex >= 0) return router.dismiss(routes.length - 1 - previousIndex);
    if (routes.length > 1) router.dismissAll();
    router.replace('/(tabs)/home');
  }, [navigation]);

  // Partners sign in on a page of their own, and going back from there must not show them this form again.
  const wasLeft = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (wasLeft.current && useAuthStore.getState().isAuthenticated) close();
      return () => {
        wasLeft.current = true;
      };
    }, [close]),
  );
  return close;
}
