/* global jest */
import { FakeBackend } from './backend';

/** A phone on which the whole account side of the app runs, with its real backend client. */
export class AccountPhone {
  backend = new FakeBackend();
  /** What survives when the app is killed. */
  stored = new Map<string, string>();
  secure = new Map<string, string>();

  /** The app as it starts on this phone: every module anew, with nothing in memory. */
  start() {
    global.fetch = this.backend.fetch;
    // The client looks for one when it is made; Node 20 has none.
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
        getItem: async (key: string) => this.secure.get(key) ?? null,
        setItem: async (key: string, text: string) => void this.secure.set(key, text),
        removeItem: async (key: string) => void this.secure.delete(key),
      },
    }));
    // There is no first screen to wait for.
    jest.doMock('@/services/firstScreen', () => ({ firstScreenDrawn: Promise.resolve() }));
    const { useAuthStore } = require('@/stores/useAuthStore') as typeof import('@/stores/useAuthStore');
    const { useNTOVisitStore } =
      require('@/stores/useNTOVisitStore') as typeof import('@/stores/useNTOVisitStore');
    // The others hold keys of their own: all of them are there when somebody comes or goes.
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
