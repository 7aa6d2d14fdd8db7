import AsyncStorage from '@react-native-async-storage/async-storage';

import { keptAnyway } from './keptAnyway';

/** Browsers have no secure storage, so the session is stored like all other values. */
export const sessionStorage = keptAnyway({
  getItem: (key) => AsyncStorage.getItem(key),
  setItem: (key, value) => AsyncStorage.setItem(key, value),
  removeItem: (key) => AsyncStorage.removeItem(key),
});
