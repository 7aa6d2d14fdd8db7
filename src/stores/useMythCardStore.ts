import { create } from 'zustand';

import type { MythCard } from '@/data/myths/cards';

import { getIdSetOptions, persistForPlayer } from './player/persistForPlayer';
import { useNTOVisitStore } from './useNTOVisitStore';

/** Paid when a myth card is turned over for the first time. */
export const MYTH_CARD_XP = 50;

interface MythCardState {
  flippedIds: ReadonlySet<string>;
  flipCard(card: MythCard): Promise<void>;
}

export const useMythCardStore = create<MythCardState>()((set, get) => {
  const phone = persistForPlayer({
    ...getIdSetOptions('myth-cards-seen'),
    get: () => get().flippedIds,
    set: (turnedIds) => set({ flippedIds: turnedIds }),
  });

  return {
    flippedIds: new Set(),
    flipCard: async ({ id, name }) => {
      set({ flippedIds: new Set([...get().flippedIds, id]) });
      const paid = useNTOVisitStore.getState().creditXP({ id: `myth-card:${id}`, xp: MYTH_CARD_XP }, name);
      await Promise.all([phone.save(), paid]);
    },
  };
});
