import { useMemo } from 'react';

import { tc } from './tc';
import { useLanguageStore } from './useLanguageStore';

/** Orders Bulgarian names by their translations, in the alphabet of the chosen language. */
export function useCompareNames(): (one: string, other: string) => number {
  const locale = useLanguageStore((state) => state.locale);
  return useMemo(() => {
    const { compare } = new Intl.Collator(locale);
    return (one, other) => compare(tc(one, locale), tc(other, locale));
  }, [locale]);
}
