import { tc } from '@/translations/tc';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { getBackendClient } from './backend';
import { readBase64 } from './files';
import { getFunctionErrorStatus, TOO_MANY_REQUESTS } from './functionErrors';

export interface VerifyPhotoRequest {
  /** A JPEG. Only set for photos. */
  imageBase64?: string;
  taskDescription: string;
  siteName: string;
  mediaType: 'image/jpeg' | 'text/quiz';
}

export interface VerifyPhotoResult {
  verified: boolean;
  /** Shown to the player without changes. */
  message?: string;
}

async function requestVerification(request: VerifyPhotoRequest): Promise<VerifyPhotoResult> {
  const supabase = await getBackendClient();
  const { data, error } = await supabase.functions.invoke<VerifyPhotoResult>('verify-photo', {
    body: request,
  });
  if (error) throw error;
  return { verified: data?.verified === true, message: data?.message };
}

/** Without a network, after a server error or too many requests, the same photo can be sent again later. */
export const canRetryLater = (error: unknown): boolean =>
  (error instanceof Error && error.name === 'FunctionsFetchError') ||
  getFunctionErrorStatus(error) >= 500 ||
  getFunctionErrorStatus(error) === TOO_MANY_REQUESTS;

/** Rejects when the photo could not be checked. */
export const verifyPhoto = async (
  uri: string,
  taskDescription: string,
  siteName: string,
): Promise<VerifyPhotoResult> =>
  requestVerification({
    imageBase64: await readBase64(uri),
    taskDescription,
    siteName,
    mediaType: 'image/jpeg',
  });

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

/** Checks a free-text answer to a quiz question. */
export const verifyAnswer = (
  question: string,
  expected: string,
  answer: string,
  siteName: string,
): Promise<VerifyPhotoResult> =>
  requestVerification({
    taskDescription: [
      `Въпрос: "${question}"`,
      `Очакван отговор: "${withTranslation(expected)}"`,
      `Отговор на потребителя: "${escapeForPrompt(answer)}"`,
      '',
      'Провери дали отговорът на потребителя е верен или близък по смисъл до очаквания. Не е нужно да е дословно. Отговори с verified: true ако е правилен.',
    ].join('\n'),
    siteName,
    mediaType: 'text/quiz',
  });
