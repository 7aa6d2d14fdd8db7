import { useIsFocused } from 'expo-router';
import { type RefObject, useEffect, useEffectEvent } from 'react';
import { Dimensions, type View } from 'react-native';

const MEASURE_INTERVAL_MS = 500;

/** Calls `onLeave` when a view has been scrolled out of the window. It measures only while the page is in front. */
export function useScrolledOutOfView(
  view: RefObject<View | null>,
  isWatched: boolean,
  onLeave: () => void,
): void {
  const isActive = useIsFocused() && isWatched;
  const measure = useEffectEvent(() =>
    view.current?.measureInWindow((_, top, __, height) => {
      if (top + height < 0 || top > Dimensions.get('window').height) onLeave();
    }),
  );
  useEffect(() => {
    if (!isActive) return;
    const timer = setInterval(measure, MEASURE_INTERVAL_MS);
    return () => clearInterval(timer);
  }, [isActive]);
}
