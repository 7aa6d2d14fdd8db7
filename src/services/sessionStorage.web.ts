import AsyncStorage from '@react-native-async-storage/async-storage';

import { keptAnyway } from './keptAnyway';

/** A browser has no secure store for pages: the session lives beside the other keys. */
export const sessionStorage = keptAnyway({
  getItem: (key) => AsyncStorage.getItem(key),
  setItem: (key, value) => AsyncStorage.setItem(key, value),
  removeItem: (key) => AsyncStorage.removeItem(key),
});
