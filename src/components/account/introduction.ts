import { ONBOARDING_KEY } from '@/data/onboarding';
import { readText, remove, writeText } from '@/services/storage';

/** Without it, a phone whose storage is full would show the onboarding again and again. */
let wasSeenInThisRun = false;

export async function isIntroductionSeen(): Promise<boolean> {
  return wasSeenInThisRun || !!(await readText(ONBOARDING_KEY).catch(() => null));
}

export async function markIntroductionSeen(): Promise<void> {
  wasSeenInThisRun = true;
  await writeText(ONBOARDING_KEY, '1').catch(logStorageError);
}

export async function forgetIntroduction(): Promise<void> {
  wasSeenInThisRun = false;
  await remove([ONBOARDING_KEY]).catch(logStorageError);
}

const logStorageError = (error: unknown) => console.warn('Onboarding:', error);
