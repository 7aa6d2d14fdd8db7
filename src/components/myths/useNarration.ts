import { useEffect, useEffectEvent, useId, useMemo, useState } from 'react';

import { entry } from '@/data/entry';
import { MYTH_PLACE_NARRATION } from '@/data/myths/media';
import { cdnUrl } from '@/services/media';
import { splitText } from '@/services/sound/speechParts';

import { narrate } from './narrate';

/** So short that whoever takes a tale up again hears only a sentence or two twice. */
const PART = 120;

export const canNarrate = (placeSlug: string): boolean => !!entry(MYTH_PLACE_NARRATION, placeSlug);

/** The legend of a place, read aloud over its song. It goes on under the next page, and ends with its own. */
export function useNarration(placeSlug: string, tale: string, locale: string) {
  const id = useId();
  const song = cdnUrl(entry(MYTH_PLACE_NARRATION, placeSlug)!);
  const parts = useMemo(() => splitText(tale, PART), [tale]);
  const [told, setTold] = useState(0);
  const [isTelling, setTelling] = useState(false);

  const begin = useEffectEvent((signal: AbortSignal) =>
    narrate({ song, parts, from: told, locale, id, onTold: setTold }, signal),
  );
  useEffect(() => {
    if (!isTelling) return;
    const leaving = new AbortController();
    void begin(leaving.signal).then((isOver) => {
      if (leaving.signal.aborted) return;
      if (isOver) setTold(0);
      setTelling(false);
    });
    return () => leaving.abort();
  }, [isTelling]);

  return { isTelling, told: told / (parts.length || 1), toggle: () => setTelling(!isTelling) };
}
