import type { StartPush } from './push.types';

/** Browsers get no push notifications. */
export const startPush: StartPush = () => () => undefined;
