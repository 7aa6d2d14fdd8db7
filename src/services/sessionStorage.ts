import * as SecureStore from 'expo-secure-store';

import { keptAnyway } from './keptAnyway';

export const sessionStorage = keptAnyway({
  getItem: (key) => SecureStore.getItemAsync(key),
  setItem: (key, value) => SecureStore.setItemAsync(key, value),
  removeItem: (key) => SecureStore.deleteItemAsync(key),
});
