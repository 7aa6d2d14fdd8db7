import { useCallback, useState } from 'react';

import { useLoaded } from '@/components/ui/useLoaded';
import { isText, listOf, readJson, writeJson } from '@/services/storage';

const STORED_AS = 'ar-seen-slugs';

const stored = () => readJson(STORED_AS, listOf(isText), []);

/** What the traveller has already looked at. Nothing is new before that is known. */
export function useSeenSlugs() {
  const { value: before } = useLoaded(stored);
  const [since, setSince] = useState<readonly string[]>([]);
  const isNew = useCallback(
    (slug: string) => !!before && !before.includes(slug) && !since.includes(slug),
    [before, since],
  );
  const markSeen = (slugs: readonly string[]) => {
    const fresh = slugs.filter(isNew);
    if (!before || !fresh.length) return;
    const seen = [...since, ...fresh];
    setSince(seen);
    void writeJson(STORED_AS, [...before, ...seen]).catch(() => undefined);
  };
  return { isNew, markSeen };
}
