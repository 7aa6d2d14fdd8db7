import { create } from 'zustand';

import { getIdSetOptions, persistForPlayer } from './player/persistForPlayer';

interface CardQuizState {
  passedCardIds: ReadonlySet<string>;
  loaded: boolean;
  load(): Promise<void>;
  markPassed(cardId: string): Promise<void>;
  hasPassed(cardId: string): boolean;
}

export const useCardQuizStore = create<CardQuizState>()((set, get) => {
  const phone = persistForPlayer({
    ...getIdSetOptions('card-quiz-passed'),
    get: () => get().passedCardIds,
    set: (passedCardIds) => set({ passedCardIds, loaded: true }),
  });

  return {
    passedCardIds: new Set(),
    loaded: false,
    load: phone.load,
    markPassed: async (cardId) => {
      set({ passedCardIds: new Set([...get().passedCardIds, cardId]) });
      await phone.save();
    },
    hasPassed: (cardId) => get().passedCardIds.has(cardId),
  };
});
