import { useMemo } from 'react';

import { pluralize, fixBulgarianPrepositions } from '@/rules/textFormat';
import type { GuideVoice } from '@/rules/guide/guideVoice';
import { fillPlaceholders } from '@/translations/fillPlaceholders';
import { tc } from '@/translations/tc';
import { useLanguageStore, type Dictionary, type Locale } from '@/translations/useLanguageStore';

export const createGuideVoice = ({ locale, t }: { locale: Locale; t: Dictionary }): GuideVoice => ({
  locale,
  chat: t.chat,
  translate: (text, values = {}) => {
    const line = fillPlaceholders(pluralize(tc(text, locale), Number(values.count ?? 1), locale), values);
    return locale === 'bg' ? fixBulgarianPrepositions(line) : line;
  },
  random: Math.random,
});

/** The voice of the guide and the heroes, in the language of the screen. */
export function useGuideVoice(): GuideVoice {
  const locale = useLanguageStore((state) => state.locale);
  const t = useLanguageStore((state) => state.t);
  return useMemo(() => createGuideVoice({ locale, t }), [locale, t]);
}
