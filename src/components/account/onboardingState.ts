import { ONBOARDING_KEY } from '@/data/onboardingKey';
import { readText, removeKeys, writeText } from '@/services/storage';

/** Without it, a phone whose storage is full would show the onboarding again and again. */
let wasSeenInThisRun = false;

export async function isOnboardingSeen(): Promise<boolean> {
  return wasSeenInThisRun || !!(await readText(ONBOARDING_KEY).catch(() => null));
}

export async function markOnboardingSeen(): Promise<void> {
  wasSeenInThisRun = true;
  await writeText(ONBOARDING_KEY, '1').catch(logStorageError);
}

export async function resetOnboarding(): Promise<void> {
  wasSeenInThisRun = false;
  await removeKeys([ONBOARDING_KEY]).catch(logStorageError);
}

const logStorageError = (error: unknown) => console.warn('Onboarding:', error);
