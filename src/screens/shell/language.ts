import { useEffect, useState } from 'react';

import { useLanguageStore } from '@/translations/useLanguageStore';

const loaded = useLanguageStore.getState().load();

/** Whether the language of the last run is back: before that, a text would begin in Bulgarian for everybody. */
export function useLanguageLoaded(): boolean {
  const [isLoaded, setLoaded] = useState(false);
  useEffect(() => void loaded.then(() => setLoaded(true)), []);
  return isLoaded;
}
