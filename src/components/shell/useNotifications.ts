import { router, useSegments, type Href } from 'expo-router';
import { useEffect, useRef } from 'react';

import { getNotificationRoute } from '@/rules/notificationRoute';
import { firstScreenDrawn } from '@/services/firstScreen';

/**
 * Opens the page of a push notification when the player taps it. If the tap starts the app, the page opens after the
 * splash screen, which would otherwise replace it.
 */
export function useNotifications(): void {
  const segments: string[] = useSegments();
  const isSplash = segments.length === 0;
  const canNavigate = useRef(false);
  const pendingRoute = useRef<Href | null>(null);

  useEffect(() => {
    canNavigate.current = !isSplash;
    if (isSplash || !pendingRoute.current) return;
    router.push(pendingRoute.current);
    pendingRoute.current = null;
  }, [isSplash]);

  useEffect(() => {
    let stopPush: (() => void) | undefined;
    let isMounted = true;
    const openNotification = (data: unknown) => {
      const route = getNotificationRoute(data) as Href | null;
      if (route && canNavigate.current) router.push(route);
      else pendingRoute.current = route;
    };
    firstScreenDrawn
      .then(() => import('@/services/phone/pushNotifications'))
      .then(({ startPushNotifications }) => {
        if (isMounted) stopPush = startPushNotifications(openNotification);
      })
      .catch(() => undefined);
    return () => {
      isMounted = false;
      stopPush?.();
    };
  }, []);
}
