/** Registers the phone for push notifications. `onTap` gets the data of a tapped one. Returns a cleanup function. */
export type StartPushNotifications = (onTap: (data: unknown) => void) => () => void;
