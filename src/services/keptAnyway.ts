import type { SessionStorage } from './sessionStorage.types';

/** What a full phone cannot write holds until the app closes: whoever signs in is in, and signs in again next time. */
export function keptAnyway(store: SessionStorage): SessionStorage {
  const unwritten = new Map<string, string>();
  return {
    getItem: async (key) => unwritten.get(key) ?? store.getItem(key),
    async setItem(key, value) {
      unwritten.set(key, value);
      await store.setItem(key, value).then(
        // Unless a newer one is on its way.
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
