import type { HeroCard } from '@/data/cards/catalogue';
import { joinTexts } from '@/rules/textFormat';
import type { Dictionary } from '@/translations/useLanguageStore';

/** Describes how to unlock a card. */
export function describeUnlockCondition(
  { unlockCondition: condition }: HeroCard,
  t: Dictionary['cards'],
  tc: (text: string) => string,
): string {
  switch (condition.type) {
    case 'visit':
      return joinTexts(t.unlockVisit, tc(condition.placeName));
    case 'quiz':
      return t.unlockQuiz;
    case 'series_complete':
      return t.unlockSeries;
    case 'era_complete':
      return t.unlockEra;
    case 'collect_all':
      return t.unlockAll;
  }
}
