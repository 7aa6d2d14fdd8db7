import { useCallback, useState } from 'react';

import { useLoaded } from '@/components/ui/useLoaded';
import { changeJson, isNumber, readJson, recordOf } from '@/services/storage';

const STORED_AS = 'kpi-last-seen-counts';

type SeenCounts = Record<string, number>;

const areCounts = recordOf(isNumber);
const stored = () => readJson<SeenCounts>(STORED_AS, areCounts, {});

/** How much of each collection the traveller has already looked at. Stays on the phone whoever signs in. */
export function useSeenCounts() {
  const { value: before } = useLoaded(stored);
  const [marked, setMarked] = useState<SeenCounts>({});
  const markSeen = useCallback((key: string, count: number) => {
    const mark = (counts: SeenCounts) => ({ ...counts, [key]: count });
    setMarked(mark);
    void changeJson(STORED_AS, areCounts, {}, mark).catch(() => undefined);
  }, []);
  return { seen: { ...before, ...marked }, markSeen };
}
