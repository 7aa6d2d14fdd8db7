import type { SessionStorage } from './sessionStorage.types';

/**
 * Keeps in memory what cannot be written, for example on a full phone. The player stays signed in until the app closes,
 * and has to sign in again at the next start.
 */
export function withMemoryFallback(store: SessionStorage): SessionStorage {
  const unwritten = new Map<string, string>();
  return {
    getItem: async (key) => unwritten.get(key) ?? store.getItem(key),
    async setItem(key, value) {
      unwritten.set(key, value);
      await store.setItem(key, value).then(
        // A newer value may be waiting to be written.
        () => unwritten.get(key) === value && unwritten.delete(key),
        (error: unknown) => console.warn('Session not written:', error),
      );
    },
    async removeItem(key) {
      unwritten.delete(key);
      await store.removeItem(key);
    },
  };
}
