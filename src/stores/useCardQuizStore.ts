import { create } from 'zustand';

import { followPlayer } from './player/followPlayer';
import { saveAll } from './player/kept';
import { keepIds } from './player/keptIds';
import { onPlayerLeaves } from './player/playerData';

interface CardQuizState {
  /** Cards whose quiz this player has passed. */
  passedCardIds: ReadonlySet<string>;
  loaded: boolean;
  load(): Promise<void>;
  markPassed(cardId: string): Promise<void>;
  hasPassed(cardId: string): boolean;
}

const warn = (error: unknown) => console.warn('Card quizzes:', error);

export const useCardQuizStore = create<CardQuizState>()((set, get) => {
  const phone = keepIds({
    key: 'card-quiz-passed',
    get: () => get().passedCardIds,
    set: (passedCardIds) => set({ passedCardIds }),
  });
  onPlayerLeaves(() => void phone.replace(new Set()).catch(warn));

  return {
    passedCardIds: new Set(),
    loaded: false,
    load: async () => {
      await phone.load().catch(warn);
      set({ loaded: true });
    },
    markPassed: async (cardId) => {
      set({ passedCardIds: new Set([...get().passedCardIds, cardId]) });
      await saveAll().catch(warn);
    },
    hasPassed: (cardId) => get().passedCardIds.has(cardId),
  };
});

followPlayer(() => useCardQuizStore.getState().load());
