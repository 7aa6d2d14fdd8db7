import { router } from 'expo-router';

import { errorText } from '@/rules/errorText';
import { useBusinessStore } from '@/stores/useBusinessStore';

/** For the text of warnings. The orange of their border is too light for small text. */
export const WARNING_INK = '#B33F00';

export const openEditor = () => router.push('/(business)/edit-profile');

/** The pages for partners exist in Bulgarian only. */
export const NO_ANSWER = 'Сървърът не отговаря. Проверете връзката си и опитайте отново.';

/** Translates the errors that the backend often returns, and keeps the message of any other. */
export const refusal = (error: unknown, defaultText: string): string =>
  errorText(
    error,
    [
      ['Invalid login', 'Грешен имейл или парола.'],
      ['Email not confirmed', 'Потвърдете имейла си и опитайте отново.'],
      ['validate email', 'В имейла има грешка.'],
      ['timeout', NO_ANSWER],
      ['fetch', NO_ANSWER],
      ['Network request failed', NO_ANSWER],
    ],
    (error instanceof Error && error.message) || defaultText,
  );

/** Rejects when the backend does not answer, so that a partner with a business never gets the form for a new one. */
export async function hasBusiness(userId: string): Promise<boolean> {
  await useBusinessStore.getState().initialize(userId);
  const { business, hasFailed } = useBusinessStore.getState();
  if (!business && hasFailed) throw new Error(NO_ANSWER);
  return !!business;
}
