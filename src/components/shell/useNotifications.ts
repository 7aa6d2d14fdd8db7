import { router, useSegments, type Href } from 'expo-router';
import { useEffect, useRef } from 'react';

import { pushRoute } from '@/rules/pushRoute';
import { firstScreenDrawn } from '@/services/firstScreen';

/** Messages to this phone. A tap that starts the app waits until the splash has gone: it would replace the page. */
export function useNotifications(): void {
  const segments: string[] = useSegments();
  const isSplash = segments.length === 0;
  const isOpen = useRef(false);
  const waiting = useRef<Href | null>(null);

  useEffect(() => {
    isOpen.current = !isSplash;
    if (isSplash || !waiting.current) return;
    router.push(waiting.current);
    waiting.current = null;
  }, [isSplash]);

  useEffect(() => {
    let stop: (() => void) | undefined;
    let isHere = true;
    const open = (data: unknown) => {
      const route = pushRoute(data) as Href | null;
      if (route && isOpen.current) router.push(route);
      else waiting.current = route;
    };
    firstScreenDrawn
      .then(() => import('@/services/phone/push'))
      .then(({ startPush }) => {
        if (isHere) stop = startPush(open);
      })
      .catch(() => undefined);
    return () => {
      isHere = false;
      stop?.();
    };
  }, []);
}
