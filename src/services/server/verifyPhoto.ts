import { tc } from '@/translations/tc';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { backend } from './backend';
import { readBase64 } from './files';
import { statusOf, TOO_MANY } from './statusOf';

export interface VerifyPhotoRequest {
  /** Of photos: a JPEG. */
  imageBase64?: string;
  taskDescription: string;
  siteName: string;
  mediaType: 'image/jpeg' | 'text/quiz';
}

export interface VerifyPhotoResult {
  verified: boolean;
  /** For the traveller, as it comes. */
  message?: string;
}

async function ask(request: VerifyPhotoRequest): Promise<VerifyPhotoResult> {
  const supabase = await backend();
  const { data, error } = await supabase.functions.invoke<VerifyPhotoResult>('verify-photo', {
    body: request,
  });
  if (error) throw error;
  return { verified: data?.verified === true, message: data?.message };
}

/** Without a network, with a server in trouble or asked too often, the photo is not to blame. */
export const mayAnswerLater = (error: unknown): boolean =>
  (error instanceof Error && error.name === 'FunctionsFetchError') ||
  statusOf(error) >= 500 ||
  statusOf(error) === TOO_MANY;

/** Asks whether a photo shows what it should. Rejects when nobody could look at it. */
export const verifyPhoto = async (
  uri: string,
  taskDescription: string,
  siteName: string,
): Promise<VerifyPhotoResult> =>
  ask({ imageBase64: await readBase64(uri), taskDescription, siteName, mediaType: 'image/jpeg' });

/** The traveller's words stand inside an instruction: they must not be able to end their quotation. */
const asQuotation = (answer: string) =>
  answer
    .trim()
    .replace(/\s*[\r\n]+\s*/g, ' ')
    .replaceAll('"', '”');

/** Whoever reads the question in another language may answer in it. */
function asExpected(answer: string): string {
  const translated = tc(answer, useLanguageStore.getState().locale);
  return translated === answer ? answer : `${answer} / ${translated}`;
}

/** Asks whether an answer in the traveller's own words is right. */
export const verifyAnswer = (
  question: string,
  expected: string,
  answer: string,
  siteName: string,
): Promise<VerifyPhotoResult> =>
  ask({
    taskDescription: [
      `Въпрос: "${question}"`,
      `Очакван отговор: "${asExpected(expected)}"`,
      `Отговор на потребителя: "${asQuotation(answer)}"`,
      '',
      'Провери дали отговорът на потребителя е верен или близък по смисъл до очаквания. Не е нужно да е дословно. Отговори с verified: true ако е правилен.',
    ].join('\n'),
    siteName,
    mediaType: 'text/quiz',
  });
