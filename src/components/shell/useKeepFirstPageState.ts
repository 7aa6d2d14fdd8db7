import { useNavigationContainerRef } from 'expo-router';
import { useEffect } from 'react';
import { Platform } from 'react-native';

/**
 * Keeps the state of the first page when the player returns to it with the browser's back button. The router saves the
 * first page to the browser's history before its routes have keys, and would mount it again. Setting the same state
 * once more saves it with the keys.
 */
export function useKeepFirstPageState(): void {
  const navigation = useNavigationContainerRef();
  useEffect(() => {
    if (Platform.OS !== 'web') return;
    return navigation.addListener('ready', () => navigation.resetRoot(navigation.getRootState()));
  }, [navigation]);
}
