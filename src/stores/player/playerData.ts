import { withTimeout } from '@/services/tasks';

/**
 * Stores register here what must happen before and after their player signs out. So the session store does not have to
 * import them, and they load only when they are needed.
 */
const resetListeners = new Set<(newPlayer?: string) => void>();
const sendListeners = new Set<() => Promise<void>>();

/** `reset` removes the player's data from memory. If another player has signed in instead, it receives their id. */
export function addPlayerResetListener(reset: (newPlayer?: string) => void): void {
  resetListeners.add(reset);
}

/** `send` sends unsent data to the account while its player is still signed in. */
export function addBeforeSignOutListener(send: () => Promise<void>): void {
  sendListeners.add(send);
}

/** A sign-out does not wait longer for the network. */
const SEND_TIMEOUT_MS = 4000;

export async function sendPlayerData(): Promise<void> {
  const all = Promise.allSettled([...sendListeners].map((send) => send()));
  await withTimeout(SEND_TIMEOUT_MS, all).catch(() => undefined);
}

/** Call it after the stored keys have been removed. */
export function resetPlayerData(newPlayer?: string): void {
  for (const reset of resetListeners) {
    try {
      reset(newPlayer);
    } catch (error) {
      console.warn('Player data not reset:', error);
    }
  }
}
