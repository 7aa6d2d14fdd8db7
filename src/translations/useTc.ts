import { useCallback } from 'react';

import { tc } from './tc';
import { useLanguageStore } from './useLanguageStore';

/** `tc` for the current language. */
export function useTc() {
  const locale = useLanguageStore((state) => state.locale);
  return useCallback(<T extends string | null | undefined>(text: T) => tc(text, locale), [locale]);
}
