import { useCallback, useState } from 'react';

import { HERO_SERIES } from '@/data/cards/series';

/** The expanded series. A series expands by itself once, when its bonus card has been won. */
export function useOpenSeries(newCardIds: ReadonlySet<string>) {
  const [openIds, setOpenIds] = useState<ReadonlySet<string>>(new Set());
  const [announced, setAnnounced] = useState<ReadonlySet<string>>(new Set());

  const newlyWon = HERO_SERIES.filter(
    ({ id, bonusCardId }) => newCardIds.has(bonusCardId) && !announced.has(id),
  ).map(({ id }) => id);
  if (newlyWon.length) {
    setAnnounced(new Set([...announced, ...newlyWon]));
    setOpenIds(new Set([...openIds, ...newlyWon]));
  }

  const toggle = useCallback(
    (id: string) =>
      setOpenIds((before) => {
        const after = new Set(before);
        if (!after.delete(id)) after.add(id);
        return after;
      }),
    [],
  );
  return { isOpen: (id: string) => openIds.has(id), toggle };
}
