/* global jest */
import type { Position } from '@/rules/distance';

/** What survives when the app is killed. */
export class Phone {
  stored = new Map<string, string>();
  canRead = true;
  canWrite = true;
  position: Position | null = null;

  storage = {
    multiGet: async (keys: string[]) => {
      if (!this.canRead) throw new Error('the phone cannot read');
      return keys.map((key) => [key, this.stored.get(key) ?? null]);
    },
    getItem: async (key: string) => (await this.storage.multiGet([key]))[0]![1],
    multiSet: async (entries: [string, string][]) => {
      if (!this.canWrite) throw new Error('the phone cannot write');
      for (const [key, text] of entries) this.stored.set(key, text);
    },
    multiRemove: async (keys: string[]) => {
      if (!this.canWrite) throw new Error('the phone cannot write');
      for (const key of keys) this.stored.delete(key);
    },
  };

  /** The app as it starts on this phone: every module anew, with nothing in memory. */
  start(rpc: (name: string, values: Record<string, unknown>) => Promise<{ data: unknown; error: unknown }>) {
    let app!: App;
    jest.isolateModules(() => {
      jest.doMock('@react-native-async-storage/async-storage', () => this.storage);
      jest.doMock('@/services/backend', () => ({ backend: async () => ({ rpc }) }));
      jest.doMock('@/services/location', () => ({
        locationAllowed: async () => true,
        currentPosition: async () => {
          if (!this.position) throw new Error('no position');
          return this.position;
        },
      }));
      app = {
        ...(require('@/stores/useNTOVisitStore') as typeof import('@/stores/useNTOVisitStore')),
        ...(require('@/stores/useNTOMissionStore') as typeof import('@/stores/useNTOMissionStore')),
        ...(require('@/stores/useAuthStore') as typeof import('@/stores/useAuthStore')),
        ...(require('@/stores/playerData') as typeof import('@/stores/playerData')),
      };
    });
    return app;
  }
}
type App = typeof import('@/stores/useNTOVisitStore') &
  typeof import('@/stores/useNTOMissionStore') &
  typeof import('@/stores/useAuthStore') &
  typeof import('@/stores/playerData');
