import { LANGUAGES_BY_SCRIPT } from '@/data/guide/transliterations';
import type { QuestionLanguage } from '@/rules/guide/guideTextContext';
import { countForeignWords } from '@/rules/guide/subjects';
import { withTimeout } from '@/services/tasks';
import { loadGuideTranslator } from '@/translations/loadContent';

/** In a browser without a network the words of a language may never load. */
const LOADING_TIMEOUT_MS = 2_000;

/** The language of the screen, unless fewer words of a question are unknown in another one. */
export async function detectQuestionLanguage(
  question: string,
  screenLanguage: QuestionLanguage,
): Promise<QuestionLanguage> {
  let best = { language: screenLanguage, unknown: countForeignWords(question, screenLanguage) };
  if (!best.unknown) return screenLanguage;
  const locales = LANGUAGES_BY_SCRIPT.find(([letters]) => letters.test(question))?.[1] ?? [];
  const others = locales.map(async (locale): Promise<QuestionLanguage> => {
    if (locale === screenLanguage.locale) return screenLanguage;
    return { locale, translate: await withTimeout(LOADING_TIMEOUT_MS, loadGuideTranslator(locale)) };
  });
  for (const language of await Promise.all(others.map((other) => other.catch(() => screenLanguage)))) {
    if (!best.unknown) break;
    const unknown = countForeignWords(question, language);
    if (unknown < best.unknown) best = { language, unknown };
  }
  return best.language;
}
