import { isDevice } from 'expo-device';
import * as Notifications from 'expo-notifications';

import { backend } from '@/services/server/backend';
import { PUSH_PROJECT } from '@/services/settings';

import type { StartPush } from './push.types';

/** While the app is open, messages show as they would otherwise. */
Notifications.setNotificationHandler({
  handleNotification: async () => ({
    shouldShowAlert: true,
    shouldShowBanner: true,
    shouldShowList: true,
    shouldPlaySound: true,
    shouldSetBadge: true,
  }),
});

async function isAllowed(): Promise<boolean> {
  const { status } = await Notifications.getPermissionsAsync();
  return status === 'granted' || (await Notifications.requestPermissionsAsync()).status === 'granted';
}

/** The server gives a token to the player who stored it last: one phone, one player. */
async function register(): Promise<void> {
  if (!isDevice || !(await isAllowed())) return;
  await Notifications.setNotificationChannelAsync('default', {
    name: 'Velmora',
    importance: Notifications.AndroidImportance.HIGH,
    vibrationPattern: [0, 250, 250, 250],
    lightColor: '#C8A84E',
  });
  const { data: push_token } = await Notifications.getExpoPushTokenAsync({ projectId: PUSH_PROJECT });
  const supabase = await backend();
  const { data } = await supabase.auth.getUser();
  if (push_token && data.user) await supabase.from('users').update({ push_token }).eq('id', data.user.id);
}

export const startPush: StartPush = (onTap) => {
  // Whoever wants no messages, or has no network now, is not bothered with it.
  register().catch(() => undefined);

  let handled: string | undefined;
  const open = (response: Notifications.NotificationResponse | null) => {
    const id = response?.notification.request.identifier;
    if (!response || id === handled) return;
    handled = id;
    onTap(response.notification.request.content.data);
    // Else the next start would find it again.
    Notifications.clearLastNotificationResponse();
  };
  // The tap that started the app may have come before anybody listened.
  open(Notifications.getLastNotificationResponse());
  const listening = Notifications.addNotificationResponseReceivedListener(open);
  return () => listening.remove();
};
