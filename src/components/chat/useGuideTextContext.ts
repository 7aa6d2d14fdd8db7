import { useMemo } from 'react';

import { pluralize, fixBulgarianPrepositions } from '@/rules/textFormat';
import type { GuideTextContext } from '@/rules/guide/guideTextContext';
import { fillPlaceholders } from '@/translations/fillPlaceholders';
import { tc } from '@/translations/tc';
import { useLanguageStore, type Dictionary, type Locale } from '@/translations/useLanguageStore';

export const createGuideTextContext = ({
  locale,
  t,
}: {
  locale: Locale;
  t: Dictionary;
}): GuideTextContext => ({
  locale,
  chat: t.chat,
  translate: (text, values = {}) => {
    const line = fillPlaceholders(pluralize(tc(text, locale), Number(values.count ?? 1), locale), values);
    return locale === 'bg' ? fixBulgarianPrepositions(line) : line;
  },
  random: Math.random,
});

/** The voice of the guide and the heroes, in the language of the screen. */
export function useGuideTextContext(): GuideTextContext {
  const locale = useLanguageStore((state) => state.locale);
  const t = useLanguageStore((state) => state.t);
  return useMemo(() => createGuideTextContext({ locale, t }), [locale, t]);
}
