import { router } from 'expo-router';

/** Pages that can be opened from anywhere go back where they can, else home. */
export function goBackOrHome(): void {
  if (router.canGoBack()) router.back();
  else router.navigate('/(tabs)/home');
}
