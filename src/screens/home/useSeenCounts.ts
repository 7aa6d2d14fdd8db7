import { useCallback, useEffect, useState } from 'react';

import { isNumber, readJson, recordOf, writeJson } from '@/services/storage';

const STORED_AS = 'kpi-last-seen-counts';

type SeenCounts = Record<string, number>;

const stored = () => readJson<SeenCounts>(STORED_AS, recordOf(isNumber), {});

/** How much of each collection the traveller has already looked at. Stays on the phone whoever signs in. */
export function useSeenCounts() {
  const [seen, setSeen] = useState<SeenCounts>({});
  useEffect(() => {
    let here = true;
    void stored().then((counts) => here && setSeen((marked) => ({ ...counts, ...marked })));
    return () => {
      here = false;
    };
  }, []);
  const markSeen = useCallback((key: string, count: number) => {
    setSeen((counts) => ({ ...counts, [key]: count }));
    // Read again: a press may come before the first read has ended, and must not lose the other counts.
    void stored()
      .then((counts) => writeJson(STORED_AS, { ...counts, [key]: count }))
      .catch(() => undefined);
  }, []);
  return { seen, markSeen };
}
