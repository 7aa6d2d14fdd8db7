import { useCallback } from 'react';

import { tc } from './tc';
import { useLanguageStore } from './useLanguageStore';

/** `tc` in the language that the screen shows. */
export function useTc() {
  const locale = useLanguageStore((state) => state.locale);
  return useCallback(<T extends string | null | undefined>(text: T) => tc(text, locale), [locale]);
}
