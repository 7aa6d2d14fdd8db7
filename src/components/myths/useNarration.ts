import { useEffect, useEffectEvent, useId, useMemo, useState } from 'react';

import { getOwnEntry } from '@/data/getOwnEntry';
import { MYTH_PLACE_NARRATION } from '@/data/myths/media';
import { cdnUrl } from '@/services/media';
import { splitText } from '@/services/sound/splitText';

import { narrateWithMusic } from './narrateWithMusic';

/** The length of a part in characters. After a pause the current part is read again, so it is short. */
const MAX_PART_LENGTH = 120;

export const hasNarration = (placeSlug: string): boolean => !!getOwnEntry(MYTH_PLACE_NARRATION, placeSlug);

/** Reads the legend of a place aloud with music. It continues when another page opens on top, and ends with its own page. */
export function useNarration(placeSlug: string, tale: string, locale: string) {
  const id = useId();
  const song = cdnUrl(getOwnEntry(MYTH_PLACE_NARRATION, placeSlug)!);
  const parts = useMemo(() => splitText(tale, MAX_PART_LENGTH), [tale]);
  const [told, setTold] = useState(0);
  const [isTelling, setTelling] = useState(false);
  const [hasVoiceFailed, setVoiceFailed] = useState(false);

  const startNarration = useEffectEvent((signal: AbortSignal) =>
    narrateWithMusic(
      { song, parts, from: told, locale, id, onTold: setTold, onVoiceFailure: () => setVoiceFailed(true) },
      signal,
    ),
  );
  useEffect(() => {
    if (!isTelling) return;
    const controller = new AbortController();
    void startNarration(controller.signal).then((isComplete) => {
      if (controller.signal.aborted) return;
      if (isComplete) setTold(0);
      setTelling(false);
    });
    return () => controller.abort();
  }, [isTelling]);

  const toggle = () => {
    setVoiceFailed(false);
    setTelling(!isTelling);
  };
  return { isTelling, hasVoiceFailed, told: told / (parts.length || 1), toggle };
}
