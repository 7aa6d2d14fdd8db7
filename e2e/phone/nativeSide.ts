import { getConfig } from 'expo/config';
import path from 'node:path';

import type { Clock } from './clock';

export const FRAME = { x: 0, y: 0, width: 390, height: 844 };
export const INSETS = { top: 32, bottom: 48, left: 0, right: 0 };
const DOTS = 2.75;

/** Parts of Expo and of React Native that only other builds have. */
const ABSENT = [
  'EXDevLauncher',
  'ExpoAppMetrics',
  'ExpoDomWebViewModule',
  'ExpoGo',
  'ExpoObserve',
  'ExpoUpdates',
  'NativeUnimoduleProxy',
  'PlatformLocalStorage',
  'RNC_AsyncSQLiteDBStorage',
];

export class Emitter {
  private listeners: Record<string, Set<(...news: unknown[]) => void>> = {};

  addListener(event: string, listener: (...news: unknown[]) => void) {
    const all = (this.listeners[event] ??= new Set());
    all.add(listener);
    return { remove: () => all.delete(listener) };
  }

  removeListener(event: string, listener: (...news: unknown[]) => void) {
    this.listeners[event]?.delete(listener);
  }
}

/** Knows what it is given, and does whatever else it is asked without a word. */
export function silent(known: object = {}): any {
  return new Proxy(known as Record<string, unknown>, {
    get(module, name) {
      if (name in module || typeof name === 'symbol' || name === 'then') return module[name as string];
      if (/^[A-Z][a-z]/.test(name)) {
        module[name] = class extends Emitter {
          constructor() {
            super();
            return silent(this);
          }
        };
      } else if (name === 'getConstants') module[name] = () => ({});
      else if (name.startsWith('create')) module[name] = () => ({});
      else module[name] = name.endsWith('Async') ? async () => null : () => undefined;
      return module[name];
    },
  });
}

const modules = (known: Record<string, object>) =>
  new Proxy(known, {
    get: (_, name) =>
      typeof name === 'symbol' || ABSENT.includes(name)
        ? undefined
        : (known[name] = silent(Object.assign(new Emitter(), known[name]))),
  });

const constants = (values: object) => ({ getConstants: () => values });

type Done = (error: null, result?: unknown) => void;

function storage() {
  const kept = new Map<string, string>();
  return {
    multiGet: (keys: string[], done: Done) =>
      done(
        null,
        keys.map((key) => [key, kept.get(key) ?? null]),
      ),
    multiSet(pairs: [string, string][], done: Done) {
      for (const [key, value] of pairs) kept.set(key, value);
      done(null);
    },
    multiRemove(keys: string[], done: Done) {
      for (const key of keys) kept.delete(key);
      done(null);
    },
    getAllKeys: (done: Done) => done(null, [...kept.keys()]),
  };
}

export const reactNativeModules = () => {
  const width = FRAME.width * DOTS;
  const screen = { width, height: FRAME.height * DOTS, scale: DOTS, fontScale: 1, densityDpi: 160 * DOTS };
  return modules({
    DeviceInfo: constants({ Dimensions: { windowPhysicalPixels: screen, screenPhysicalPixels: screen } }),
    NativeMicrotasksCxx: { queueMicrotask },
    PlatformConstants: constants({ Version: 35, reactNativeVersion: {}, uiMode: 'normal' }),
    RNCAsyncStorage: storage(),
    RNCSafeAreaContext: constants({ initialWindowMetrics: { frame: FRAME, insets: INSETS } }),
  });
};

class NativeResponse extends Emitter {
  answer!: Response;
  body!: ArrayBuffer;
  get status() {
    return this.answer.status;
  }
  get _rawHeaders() {
    return [...this.answer.headers];
  }
  arrayBuffer = async () => this.body;
  text = async () => new TextDecoder().decode(this.body);
}

export interface Place {
  latitude: number;
  longitude: number;
}

export function expoModules(clock: Clock, ask: typeof fetch, place: Place) {
  const secrets = new Map<string, string>();
  const granted = async () => ({ status: 'granted', granted: true, canAskAgain: true });
  return modules({
    ExpoFetchModule: {
      NativeResponse,
      NativeRequest: class extends Emitter {
        constructor(private response: NativeResponse) {
          super();
        }
        async start(address: string, { method, headers }: RequestInit, body: BodyInit | null) {
          this.response.answer = await clock.waitFor(ask(address, { method, headers, body }));
          this.response.body = await clock.waitFor(this.response.answer.arrayBuffer());
        }
        cancel() {}
      },
    },
    ExpoLocation: {
      getForegroundPermissionsAsync: granted,
      requestForegroundPermissionsAsync: granted,
      getCurrentPositionAsync: async () => ({ coords: { ...place, accuracy: 8 }, timestamp: Date.now() }),
    },
    ExpoNetwork: { getNetworkStateAsync: async () => ({ isConnected: true, isInternetReachable: true }) },
    ExpoSecureStore: {
      getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
      setValueWithKeyAsync: async (value: string, key: string) => void secrets.set(key, value),
      deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
    },
    ExponentConstants: {
      executionEnvironment: 'bare',
      manifest: getConfig(path.resolve(__dirname, '../..'), { isPublicConfig: true }).exp,
    },
  });
}
