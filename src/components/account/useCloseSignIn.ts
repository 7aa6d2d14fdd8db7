import { router, useNavigation } from 'expo-router';
import { useCallback } from 'react';

interface StackNavigation {
  getState(): { routes: readonly { name: string }[] };
}

/** Closes all sign-in pages and returns to the page that opened them, or to the home tab if there is none. */
export function useCloseSignIn(): () => void {
  const navigation = useNavigation<StackNavigation>();
  return useCallback(() => {
    const { routes } = navigation.getState();
    const previousIndex = routes.findLastIndex(({ name }) => !name.startsWith('(auth)'));
    if (previousIndex >= 0) return router.dismiss(routes.length - 1 - previousIndex);
    if (routes.length > 1) router.dismissAll();
    router.replace('/(tabs)/home');
  }, [navigation]);
}
