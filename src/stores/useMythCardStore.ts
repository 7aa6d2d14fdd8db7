import { create } from 'zustand';

import type { MythCard } from '@/data/myths/cards';

import { idsUnder, keepForPlayer } from './player/keepForPlayer';
import { useNTOVisitStore } from './useNTOVisitStore';

/** Paid when a myth card is turned over for the first time. */
export const MYTH_CARD_XP = 50;

interface MythCardState {
  turnedIds: ReadonlySet<string>;
  turnOver(card: MythCard): Promise<void>;
}

export const useMythCardStore = create<MythCardState>()((set, get) => {
  const phone = keepForPlayer({
    ...idsUnder('myth-cards-seen'),
    get: () => get().turnedIds,
    set: (turnedIds) => set({ turnedIds }),
  });

  return {
    turnedIds: new Set(),
    turnOver: async ({ id, name }) => {
      set({ turnedIds: new Set([...get().turnedIds, id]) });
      const paid = useNTOVisitStore.getState().credit({ id: `myth-card:${id}`, xp: MYTH_CARD_XP }, name);
      await Promise.all([phone.save(), paid]);
    },
  };
});
