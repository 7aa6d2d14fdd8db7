import { useIsFocused } from 'expo-router';
import { useEffect, useRef } from 'react';

/**
 * Returns a function that tells whether the screen is still focused. Call it after a request and before navigating:
 * on a slow connection the player may have opened another screen meanwhile.
 */
export function useIsStillFocused(): () => boolean {
  const isFocused = useIsFocused();
  const isFocusedRef = useRef(isFocused);
  useEffect(() => {
    isFocusedRef.current = isFocused;
    return () => {
      isFocusedRef.current = false;
    };
  }, [isFocused]);
  return () => isFocusedRef.current;
}
