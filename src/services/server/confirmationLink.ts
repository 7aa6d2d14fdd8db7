import type { Locale } from '@/data/locale';
import { WEB_ADDRESS } from '@/services/settings';
import { readText, writeText } from '@/services/storage';

/**
 * The page that the link in a confirmation mail opens. Its language is in the path, because the backend removes the query
 * from links that have expired. Partners have a page of their own.
 *
 * The link also signs in, but only on the phone that knows its code. Anybody can send a link to an account of theirs, and
 * the progress of a guest would go there.
 */
export async function createConfirmationLink(page: Locale | 'partner'): Promise<string> {
  const code = Math.random().toString(36).slice(2);
  await writeText('registration-code', code).catch(() => undefined);
  return `${WEB_ADDRESS}/confirmed/${page}?registration=${code}`;
}

export async function isOwnRegistration(code: string): Promise<boolean> {
  return code === (await readText('registration-code').catch(() => null));
}
