import AsyncStorage from '@react-native-async-storage/async-storage';

import { withMemoryFallback } from './withMemoryFallback';

/** Browsers have no secure storage, so the session is stored like all other values. */
export const sessionStorage = withMemoryFallback({
  getItem: (key) => AsyncStorage.getItem(key),
  setItem: (key, value) => AsyncStorage.setItem(key, value),
  removeItem: (key) => AsyncStorage.removeItem(key),
});
