import { useFocusEffect } from 'expo-router';
import { useCallback, useId } from 'react';

import { speak, stop, useSpeech } from '@/services/sound/speech';

/**
 * Reads texts of a page aloud: `speak(text, id, locale)` starts, and stops when that id is speaking already.
 * Whoever leaves the page leaves the voice behind.
 */
export function useTTS() {
  const page = `${useId()} `;
  const speakingId = useSpeech((speech) =>
    speech.speakingId?.startsWith(page) ? speech.speakingId.slice(page.length) : null,
  );
  const stopHere = useCallback(() => {
    if (useSpeech.getState().speakingId?.startsWith(page)) stop();
  }, [page]);
  useFocusEffect(useCallback(() => stopHere, [stopHere]));
  const speakHere = useCallback(
    (text: string, id: string, locale?: string) => speak(text, page + id, locale),
    [page],
  );
  return { speak: speakHere, stop: stopHere, speakingId };
}
