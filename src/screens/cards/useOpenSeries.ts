import { useCallback, useState } from 'react';

import { HERO_SERIES } from '@/data/cards/series';

/** Which trees lie open. One opens by itself when its bonus card has been won, once; its player can close it again. */
export function useOpenSeries(fresh: ReadonlySet<string>) {
  const [open, setOpen] = useState<ReadonlySet<string>>(new Set());
  const [announced, setAnnounced] = useState<ReadonlySet<string>>(new Set());

  const news = HERO_SERIES.filter(({ id, bonusCardId }) => fresh.has(bonusCardId) && !announced.has(id)).map(
    ({ id }) => id,
  );
  if (news.length) {
    setAnnounced(new Set([...announced, ...news]));
    setOpen(new Set([...open, ...news]));
  }

  const toggle = useCallback(
    (id: string) =>
      setOpen((before) => {
        const after = new Set(before);
        if (!after.delete(id)) after.add(id);
        return after;
      }),
    [],
  );
  return { isOpen: (id: string) => open.has(id), toggle };
}
