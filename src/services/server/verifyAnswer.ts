import { withTimeout } from '@/services/tasks';
import { tc } from '@/translations/tc';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { hasSameMeaning } from '../../../supabase/functions/verify-photo/answer';
import { requestVerification, type VerifyPhotoResult } from './verifyPhoto';

/** A language model may need half of it. */
const VERDICT_TIMEOUT_MS = 30_000;
/** For an answer that the phone recognises, since the server has the same rules. */
const CONFIRMATION_TIMEOUT_MS = 3_000;

/** Removes quotes and line breaks, so that an answer cannot add instructions to the prompt. */
const escapeForPrompt = (answer: string) =>
  answer
    .trim()
    .replace(/\s*[\r\n]+\s*/g, ' ')
    .replaceAll('"', '”');

/** Adds the translation, because players may answer in the language of the interface. */
function withTranslation(answer: string): string {
  const translated = tc(answer, useLanguageStore.getState().locale);
  return translated === answer ? answer : `${answer} / ${translated}`;
}

/** Checks a free-text answer to a quiz question. Most right ones count without a network too. */
export function verifyAnswer(
  question: string,
  expected: string,
  answer: string,
  siteName: string,
): Promise<VerifyPhotoResult> {
  const quizAnswer = { question, expected: withTranslation(expected), given: escapeForPrompt(answer) };
  const taskDescription = [
    `Въпрос: "${quizAnswer.question}"`,
    `Очакван отговор: "${quizAnswer.expected}"`,
    `Отговор на потребителя: "${quizAnswer.given}"`,
    '',
    'Провери дали отговорът на потребителя е верен или близък по смисъл до очаквания. Не е нужно да е дословно. Отговори с verified: true ако е правилен.',
  ].join('\n');
  const verification = requestVerification({ taskDescription, siteName, mediaType: 'text/quiz' });
  if (!hasSameMeaning(quizAnswer)) return withTimeout(VERDICT_TIMEOUT_MS, verification);
  return withTimeout(CONFIRMATION_TIMEOUT_MS, verification).catch(() => ({ verified: true }));
}
