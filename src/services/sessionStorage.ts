import * as SecureStore from 'expo-secure-store';

import { withMemoryFallback } from './withMemoryFallback';

export const sessionStorage = withMemoryFallback({
  getItem: (key) => SecureStore.getItemAsync(key),
  setItem: (key, value) => SecureStore.setItemAsync(key, value),
  removeItem: (key) => SecureStore.deleteItemAsync(key),
});
