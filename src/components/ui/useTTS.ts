import { useFocusEffect } from 'expo-router';
import { useCallback, useId } from 'react';

import { speak, stopSpeaking, useSpeech } from '@/services/sound/speech';
import { appAlert } from '@/stores/useAlertStore';
import { useLanguageStore } from '@/translations/useLanguageStore';

function showFailure(): void {
  const { error, noAnswer } = useLanguageStore.getState().t.common;
  appAlert(error, noAnswer);
}

/**
 * Reads texts of a page aloud. `speak(text, id, locale)` starts, or stops when the text with this id is being read.
 * Reading also stops when the page loses the focus.
 */
export function useTTS() {
  // Other pages may use the same ids, and the whole app shares one voice.
  const pagePrefix = `${useId()} `;
  const speakingId = useSpeech((speech) =>
    speech.speakingId?.startsWith(pagePrefix) ? speech.speakingId.slice(pagePrefix.length) : null,
  );
  const stopOnPage = useCallback(() => {
    if (useSpeech.getState().speakingId?.startsWith(pagePrefix)) stopSpeaking();
  }, [pagePrefix]);
  useFocusEffect(useCallback(() => stopOnPage, [stopOnPage]));
  const speakOnPage = useCallback(
    (text: string, id: string, locale?: string) => speak(text, pagePrefix + id, locale).catch(showFailure),
    [pagePrefix],
  );
  return { speak: speakOnPage, stop: stopOnPage, speakingId };
}
