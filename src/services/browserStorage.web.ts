function isStorageAvailable(): boolean {
  try {
    window.localStorage.getItem('');
    return true;
  } catch {
    return false;
  }
}

/**
 * With blocked site data, a browser throws on every access to `localStorage`. Then the app keeps its data in memory until
 * the window closes, and the user can sign in to keep the progress.
 */
if (!isStorageAvailable()) {
  const texts = new Map<string, string>();
  const memory: Storage = {
    get length() {
      return texts.size;
    },
    key: (index) => [...texts.keys()][index] ?? null,
    getItem: (key) => texts.get(key) ?? null,
    setItem: (key, text) => void texts.set(key, text),
    removeItem: (key) => void texts.delete(key),
    clear: () => texts.clear(),
  };
  Object.defineProperty(window, 'localStorage', { value: memory });
}
