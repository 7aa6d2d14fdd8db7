import * as SecureStore from 'expo-secure-store';

import { keptAnyway } from './keptAnyway';

/** Keeps the session in the phone's secure store. */
export const sessionStorage = keptAnyway({
  getItem: (key) => SecureStore.getItemAsync(key),
  setItem: (key, value) => SecureStore.setItemAsync(key, value),
  removeItem: (key) => SecureStore.deleteItemAsync(key),
});
