import { router } from 'expo-router';

import { getErrorText } from '@/rules/errorText';
import { useBusinessStore } from '@/stores/useBusinessStore';

/** For the text of warnings. The orange of their border is too light for small text. */
export const WARNING_TEXT_COLOR = '#B33F00';

export const openProfileEditor = () => router.push('/(business)/edit-profile');

/** The pages for partners exist in Bulgarian only. */
export const SERVER_UNREACHABLE_TEXT = 'Сървърът не отговаря. Проверете връзката си и опитайте отново.';

export const WRONG_PASSWORD_TEXT = 'Грешен имейл или парола.';

/** Translates the errors that the backend often returns, and keeps the message of any other. */
export const getPartnerErrorText = (error: unknown, defaultText: string): string =>
  getErrorText(
    error,
    [
      ['Invalid login', WRONG_PASSWORD_TEXT],
      ['Email not confirmed', 'Потвърдете имейла си и опитайте отново.'],
      ['validate email', 'В имейла има грешка.'],
      ['timeout', SERVER_UNREACHABLE_TEXT],
      ['fetch', SERVER_UNREACHABLE_TEXT],
      ['Network request failed', SERVER_UNREACHABLE_TEXT],
    ],
    (error instanceof Error && error.message) || defaultText,
  );

/** Rejects when the backend does not answer, so that a partner with a business never gets the form for a new one. */
export async function hasBusiness(userId: string): Promise<boolean> {
  await useBusinessStore.getState().initialize(userId);
  const { business, hasFailed } = useBusinessStore.getState();
  if (!business && hasFailed) throw new Error(SERVER_UNREACHABLE_TEXT);
  return !!business;
}
