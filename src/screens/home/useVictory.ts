import { useIsFocused } from 'expo-router';
import { useEffect, useRef, useState } from 'react';

import { NTO_100 } from '@/data/sites';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { useVictoryStore } from '@/stores/useVictoryStore';

/** The finale comes when the last of all sites is visited while the home page lives, and waits until it is seen. */
export function useVictory() {
  const visited = useNTOVisitStore((state) => state.visitedIds.size);
  const before = useRef(visited);
  useEffect(() => {
    const isWon = before.current < NTO_100.length && visited >= NTO_100.length;
    before.current = visited;
    if (isWon) void useVictoryStore.getState().allVisited();
  }, [visited]);

  const [isShown, setShown] = useState(false);
  const isDue = useVictoryStore((state) => state.isDue);
  const isHere = useIsFocused();
  if (isDue && isHere && !isShown) setShown(true);
  useEffect(() => {
    if (isShown) useVictoryStore.getState().shown();
  }, [isShown]);
  return { isShown, close: () => setShown(false) };
}
