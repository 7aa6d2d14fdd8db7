import {
  findNewVisits,
  createProgressReport,
  getPendingXP,
  mergeAccountProgress,
  removeConfirmedXP,
  type Progress,
} from '@/rules/progress';
import {
  requestCheckin,
  sendProgressReport,
  type CheckinResponse,
  type CheckinRequest,
} from '@/services/server/progress';
import { createTaskQueue } from '@/services/tasks';
import { getSignedInPlayerId } from '@/stores/useAuthStore';

import { waitUntilLoaded, saveAllChanges } from './persistedState';

interface ProgressStore {
  get(): Progress;
  set(change: Partial<Progress>): void;
}

/** After this time without an answer, the phone decides a check-in by itself. */
const CHECKIN_TIMEOUT_MS = 8_000;
/** After a timeout, the phone does not ask the server for this time. */
const RETRY_DELAY_MS = 30_000;

/**
 * Synchronises the progress on the phone with the player's account. It sends one request at a time, so that it is clear
 * which of the phone's pending XP the total in an answer includes.
 */
export function createAccountSync({ get, set }: ProgressStore) {
  const enqueue = createTaskQueue();
  /** Compared with `performance.now()`, which does not change when the user sets the clock. */
  let noRequestUntil = 0;

  /** Remembers timeouts. Other errors, such as a missing network, come at once and need no delay. */
  async function request<T>(send: () => Promise<T>): Promise<T> {
    const startedAt = performance.now();
    try {
      const answer = await send();
      noRequestUntil = 0;
      return answer;
    } catch (error) {
      if (performance.now() - startedAt >= CHECKIN_TIMEOUT_MS)
        noRequestUntil = performance.now() + RETRY_DELAY_MS;
      throw error;
    }
  }

  /**
   * Sends what was won on the phone and takes over the total of the account. A merge also takes over all visits of the
   * account. Without a merge, visits that were removed on this phone stay removed.
   */
  async function join(player: string, { isMerge = false } = {}): Promise<boolean> {
    await waitUntilLoaded();
    const sent = get();
    // Another player may have signed in in another browser tab. This tab then still holds the progress of the last one.
    if (getSignedInPlayerId() !== player || (sent.player ?? player) !== player) return false;
    const report = createProgressReport(sent, player);
    const account = await request(() => sendProgressReport(player, report, { listPaid: isMerge }));
    if (!account) return false;

    const now = { ...get(), unsent: removeConfirmedXP(get().unsent, report, player) };
    if (getSignedInPlayerId() === player) {
      const visited = isMerge ? account.visited : findNewVisits(account.visited, now);
      set(mergeAccountProgress(now, sent, player, { ...account, visited }, new Date()));
    } else {
      // The player has changed. The sent XP is no longer pending, but the answer does not belong to the new player.
      set({ unsent: now.unsent });
    }
    await saveAllChanges().catch((error: unknown) => console.warn('Progress not written:', error));
    return true;
  }

  const log = (error: unknown) => {
    console.warn('Progress not joined with the account:', error);
    return false;
  };

  const hasPendingXP = (player: string) => getPendingXP(player, get()).length > 0;

  let waitingReport: Promise<boolean> | undefined;

  return {
    /**
     * Sends pending XP to the account. Resolves to whether nothing is pending any more. A report that still waits in the
     * queue will include everything that is won until then, so there is never more than one.
     */
    report(): Promise<boolean> {
      waitingReport ??= enqueue(async () => {
        waitingReport = undefined;
        const player = getSignedInPlayerId();
        return !player || !hasPendingXP(player) || (await join(player));
      }).catch(log);
      return waitingReport;
    },

    /** Gives phone and account the same progress. Resolves to whether that succeeded. */
    async merge(): Promise<boolean> {
      const player = getSignedInPlayerId();
      return !!player && enqueue(() => join(player, { isMerge: true })).catch(log);
    },

    /**
     * Lets the server decide a check-in, and passes its answer to `accept` before the next request is sent. Rejects when
     * the answer does not come in time. After that, `accept` is not called any more.
     */
    askServer<T>(checkin: CheckinRequest, accept: (answer: CheckinResponse) => Promise<T>): Promise<T> {
      const { player } = checkin;
      return new Promise<T>((resolve, reject) => {
        if (performance.now() < noRequestUntil) throw new Error('no answer a moment ago');
        let isSettled = false;
        const giveUp = (reason: unknown) => {
          isSettled = true;
          reject(reason);
        };
        const timer = setTimeout(() => {
          noRequestUntil = performance.now() + RETRY_DELAY_MS;
          giveUp(new Error('no answer in time'));
        }, CHECKIN_TIMEOUT_MS);
        enqueue(async () => {
          if (isSettled) return;
          // Pending XP must be sent first, because the total in the answer replaces the one on the phone.
          if (hasPendingXP(player) && !(await join(player))) throw new Error('the account is not there');
          if (isSettled) return;
          const answer = await request(() => requestCheckin(checkin));
          if (isSettled) return;
          isSettled = true;
          resolve(accept(answer));
        })
          .catch(giveUp)
          .finally(() => clearTimeout(timer));
      });
    },
  };
}

export type AccountSync = ReturnType<typeof createAccountSync>;
