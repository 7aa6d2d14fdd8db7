import { ONBOARDING_KEY } from '@/data/onboarding';
import { readText, remove, writeText } from '@/services/storage';

/** A phone that is full remembers nothing: then it counts until the app closes, so that nobody is led in a circle. */
let wasSeen = false;

/** A key that cannot be read counts as missing. */
export async function isIntroductionSeen(): Promise<boolean> {
  return wasSeen || !!(await readText(ONBOARDING_KEY).catch(() => null));
}

export async function markIntroductionSeen(): Promise<void> {
  wasSeen = true;
  await writeText(ONBOARDING_KEY, '1').catch(notKept);
}

export async function forgetIntroduction(): Promise<void> {
  wasSeen = false;
  await remove([ONBOARDING_KEY]).catch(notKept);
}

const notKept = (error: unknown) => console.warn('Introduction:', error);
