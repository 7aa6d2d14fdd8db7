import { type RefObject, useEffect, useEffectEvent } from 'react';
import { Dimensions, type View } from 'react-native';

const CHECK_INTERVAL_MS = 500;

/** Calls `onLeave` when a watched view has been scrolled out of the window. */
export function useLeaving(view: RefObject<View | null>, isWatched: boolean, onLeave: () => void): void {
  const checkPosition = useEffectEvent(() =>
    view.current?.measureInWindow((_, top, __, height) => {
      if (top + height < 0 || top > Dimensions.get('window').height) onLeave();
    }),
  );
  useEffect(() => {
    if (!isWatched) return;
    const timer = setInterval(checkPosition, CHECK_INTERVAL_MS);
    return () => clearInterval(timer);
  }, [isWatched]);
}
