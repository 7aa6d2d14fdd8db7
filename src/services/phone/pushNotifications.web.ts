import type { StartPushNotifications } from './pushNotifications.types';

/** Browsers get no push notifications. */
export const startPushNotifications: StartPushNotifications = () => () => undefined;
