import { useIsFocused } from 'expo-router';
import { useEffect, useRef, useState } from 'react';

import { NTO_100 } from '@/data/sites';
import { readText, writeText } from '@/services/storage';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';

const SEEN = 'victory_all_nto_seen';

/**
 * The finale opens once on a phone: when the last of all sites is visited while the home page lives. The visit
 * itself happens on another page, so the fanfare waits until the traveller is back.
 */
export function useVictory() {
  const visited = useNTOVisitStore((state) => state.visitedIds.size);
  const [step, setStep] = useState<'none' | 'won' | 'shown'>('none');
  const before = useRef(visited);
  useEffect(() => {
    const isWon = before.current < NTO_100.length && visited >= NTO_100.length;
    before.current = visited;
    if (!isWon) return;
    void readText(SEEN)
      .catch(() => null)
      .then((seen) => {
        if (seen === '1') return;
        setStep('won');
        writeText(SEEN, '1').catch(() => undefined);
      });
  }, [visited]);

  const isHere = useIsFocused();
  if (step === 'won' && isHere) setStep('shown');
  return { isShown: step === 'shown', close: () => setStep('none') };
}
