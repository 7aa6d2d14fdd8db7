import { useIsFocused } from 'expo-router';
import { useEffect, useRef } from 'react';

/**
 * Whether this screen is still the one that shows, for what ends after a wait: on one bar of signal the player may
 * have gone elsewhere, and must not be moved from there.
 */
export function useIsHere(): () => boolean {
  const isFocused = useIsFocused();
  const here = useRef(isFocused);
  useEffect(() => {
    here.current = isFocused;
    return () => {
      here.current = false;
    };
  }, [isFocused]);
  return () => here.current;
}
