import { router, useNavigation } from 'expo-router';
import { useCallback } from 'react';

interface Stack {
  getState(): { routes: readonly { name: string }[] };
}

/** Out of the sign-in and all its pages: back to the page that asked for an account, else home. */
export function useLeaveSignIn(): () => void {
  const navigation = useNavigation<Stack>();
  return useCallback(() => {
    const { routes } = navigation.getState();
    const asked = routes.findLastIndex(({ name }) => !name.startsWith('(auth)'));
    if (asked >= 0) return router.dismiss(routes.length - 1 - asked);
    if (routes.length > 1) router.dismissAll();
    router.replace('/(tabs)/home');
  }, [navigation]);
}
