import { useEffect, useState } from 'react';

import { useLanguageStore } from '@/translations/useLanguageStore';

const languageLoaded = useLanguageStore.getState().load();

/** Whether the saved language is loaded. Until then texts would show in Bulgarian, the default. */
export function useLanguageLoaded(): boolean {
  const [isLoaded, setLoaded] = useState(false);
  useEffect(() => void languageLoaded.then(() => setLoaded(true)), []);
  return isLoaded;
}
