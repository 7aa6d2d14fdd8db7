import { readText, writeText } from '@/services/storage';

const STORED_AS = 'tts-enabled';

/**
 * The switch in the settings. Off, it silences cards and heroes that speak by themselves when they are revealed. What
 * somebody starts with a press always speaks.
 */
export const narratorSpeaks = (): Promise<boolean> =>
  readText(STORED_AS).then(
    (stored) => stored === null || stored === 'true',
    () => true,
  );

export const switchNarrator = (isOn: boolean): void =>
  void writeText(STORED_AS, String(isOn)).catch(() => undefined);
