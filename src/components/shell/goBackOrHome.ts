import { router } from 'expo-router';

/** A page that was opened by a link has no previous page, so it leads home. */
export function goBackOrHome(): void {
  if (router.canGoBack()) router.back();
  else router.navigate('/(tabs)/home');
}
