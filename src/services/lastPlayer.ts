import type { Session } from '@supabase/supabase-js';

import { SESSION_KEY } from './sessionKey';
import { sessionStorage } from './sessionStorage';
import { isRecord, isString, parseJson } from './storage';
import { createTaskQueue } from './tasks';

/**
 * The phone stores two things about the last player: the session, which the backend client writes, and the player's
 * database row. With both, the app can start offline. The row stays when the session expires, so that the progress on the
 * phone is not assigned to another player.
 */
const PLAYER_KEY = 'velmora-player';

const enqueue = createTaskQueue();

const isSession = (value: unknown): value is Session =>
  isRecord(value) && isString(value.access_token) && isRecord(value.user) && isString(value.user.id);

/** The stored session, which may have expired while the phone was offline. */
export const loadStoredSession = async (): Promise<Session | null> =>
  parseJson<Session | null>(await sessionStorage.getItem(SESSION_KEY), isSession, null);

export interface StoredPlayer<Row extends { id: string }> {
  user: Row;
  avatarVersion: number;
}

const isLastPlayer = <Row extends { id: string }>(value: unknown): value is StoredPlayer<Row> =>
  isRecord(value) && isRecord(value.user) && isString(value.user.id);

export const loadLastPlayer = <Row extends { id: string }>(): Promise<StoredPlayer<Row> | null> =>
  enqueue(async () =>
    parseJson<StoredPlayer<Row> | null>(await sessionStorage.getItem(PLAYER_KEY), isLastPlayer, null),
  );

export const saveLastPlayer = (player: StoredPlayer<{ id: string }>): Promise<void> =>
  enqueue(() => sessionStorage.setItem(PLAYER_KEY, JSON.stringify(player)));

export const removeLastPlayer = (): Promise<void> => enqueue(() => sessionStorage.removeItem(PLAYER_KEY));

/** Removes the session and the row, even when the backend cannot be reached. */
export async function removeSessionAndPlayer(): Promise<void> {
  await Promise.all([sessionStorage.removeItem(SESSION_KEY), removeLastPlayer()]);
}
