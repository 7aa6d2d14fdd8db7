/* global jest */
import { FakeBackend } from './fakeBackend';

/** A test phone that runs the account stores with the real Supabase client, against a fake `fetch`. */
export class TestAccountPhone {
  backend = new FakeBackend();
  /** AsyncStorage. It survives a restart of the app. */
  stored = new Map<string, string>();
  /** The secure store for the session. */
  secureStore = new Map<string, string>();

  /** Starts the app with fresh modules, so with nothing in memory. */
  start() {
    global.fetch = this.backend.fetch;
    // The Supabase client needs a WebSocket class, and Node 20 has none.
    global.WebSocket ??= class {} as unknown as typeof WebSocket;
    jest.resetModules();
    jest.doMock('@react-native-async-storage/async-storage', () => ({
      getItem: async (key: string) => this.stored.get(key) ?? null,
      multiGet: async (keys: string[]) => keys.map((key) => [key, this.stored.get(key) ?? null]),
      multiSet: async (entries: [string, string][]) =>
        entries.forEach(([key, text]) => this.stored.set(key, text)),
      multiRemove: async (keys: string[]) => keys.forEach((key) => this.stored.delete(key)),
    }));
    jest.doMock('@/services/sessionStorage', () => ({
      sessionStorage: {
        getItem: async (key: string) => this.secureStore.get(key) ?? null,
        setItem: async (key: string, text: string) => void this.secureStore.set(key, text),
        removeItem: async (key: string) => void this.secureStore.delete(key),
      },
    }));
    // No screen is drawn in these tests.
    jest.doMock('@/services/firstScreen', () => ({ firstScreenDrawn: Promise.resolve() }));
    const { useAuthStore } = require('@/stores/useAuthStore') as typeof import('@/stores/useAuthStore');
    const { useNTOVisitStore } =
      require('@/stores/useNTOVisitStore') as typeof import('@/stores/useNTOVisitStore');
    // These stores also take part in a sign-in and a sign-out, because they have storage keys of their own.
    for (const store of ['useShopStore', 'useArtifactStore', 'useMythStore', 'useCardQuizStore']) {
      require(`@/stores/${store}`);
    }
    return {
      auth: () => useAuthStore.getState(),
      visits: () => useNTOVisitStore.getState(),
      client: () => require('@/services/server/supabase') as typeof import('@/services/server/supabase'),
    };
  }
}
