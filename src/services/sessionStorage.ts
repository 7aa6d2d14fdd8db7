import * as SecureStore from 'expo-secure-store';

import type { SessionStorage } from './sessionStorage.types';

/** Keeps the session in the phone's secure store. */
export const sessionStorage = {
  getItem: (key) => SecureStore.getItemAsync(key),
  setItem: (key, value) => SecureStore.setItemAsync(key, value),
  removeItem: (key) => SecureStore.deleteItemAsync(key),
} satisfies SessionStorage;
