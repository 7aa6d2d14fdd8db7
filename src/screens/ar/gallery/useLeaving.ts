import { type RefObject, useEffect, useEffectEvent } from 'react';
import { Dimensions, type View } from 'react-native';

const LOOK_MS = 500;

/** Tells when a view has been scrolled out of the window, as long as somebody wants to know. */
export function useLeaving(view: RefObject<View | null>, isWatched: boolean, onLeave: () => void): void {
  const look = useEffectEvent(() =>
    view.current?.measureInWindow((_, top, __, height) => {
      if (top + height < 0 || top > Dimensions.get('window').height) onLeave();
    }),
  );
  useEffect(() => {
    if (!isWatched) return;
    const timer = setInterval(look, LOOK_MS);
    return () => clearInterval(timer);
  }, [isWatched]);
}
