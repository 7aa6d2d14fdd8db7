import { readText, writeText } from '@/services/storage';

const STORAGE_KEY = 'tts-enabled';

/**
 * The narrator switch in the settings. It controls cards and heroes that speak automatically when they are revealed. Texts
 * that the user starts with a press are always read aloud.
 */
export const isNarratorEnabled = (): Promise<boolean> =>
  readText(STORAGE_KEY).then(
    (stored) => stored === null || stored === 'true',
    () => true,
  );

export const setNarratorEnabled = (isOn: boolean): void =>
  void writeText(STORAGE_KEY, String(isOn)).catch(() => undefined);
