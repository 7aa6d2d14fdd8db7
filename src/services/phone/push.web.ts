import type { StartPush } from './push.types';

/** Messages are for phones. */
export const startPush: StartPush = () => () => undefined;
