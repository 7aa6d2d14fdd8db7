import { create } from 'zustand';

import { replayList } from '@/rules/progress';
import { isNumber, isRecord, parse } from '@/services/storage';

import { followPlayer } from './player/followPlayer';
import { keepOnPhone, saveAll } from './player/kept';
import { onPlayerLeaves } from './player/playerData';
import { useNTOVisitStore } from './useNTOVisitStore';

interface Attempts {
  /** Sites whose question this player has answered, rightly or not. Each is asked once. */
  attemptedSiteIds: ReadonlySet<number>;
  correctSiteIds: ReadonlySet<number>;
}

interface SiteQuizState extends Attempts {
  loaded: boolean;
  load(): Promise<void>;
  markAttempted(siteId: number, correct: boolean): Promise<void>;
  hasAttempted(siteId: number): boolean;
}

const STORED_AS = 'site-quiz-attempts';

/** What a right answer pays. */
export const SITE_QUIZ_XP = 50;

const NONE: Attempts = { attemptedSiteIds: new Set(), correctSiteIds: new Set() };

const ids = (value: unknown) => new Set(Array.isArray(value) ? value.filter(isNumber) : []);

const warn = (error: unknown) => console.warn('Site quizzes:', error);

export const useSiteQuizStore = create<SiteQuizState>()((set, get) => {
  const phone = keepOnPhone<Attempts>({
    keys: [STORED_AS],
    get,
    set: ({ attemptedSiteIds, correctSiteIds }) => set({ attemptedSiteIds, correctSiteIds }),
    fromTexts: (texts) => {
      const { attempted, correct } = parse(texts[STORED_AS], isRecord, {});
      return { attemptedSiteIds: ids(attempted), correctSiteIds: ids(correct) };
    },
    toTexts: ({ attemptedSiteIds, correctSiteIds }) => ({
      [STORED_AS]: attemptedSiteIds.size
        ? JSON.stringify({ attempted: [...attemptedSiteIds], correct: [...correctSiteIds] })
        : null,
    }),
    replay: (stored, known, now) => ({
      attemptedSiteIds: new Set(
        replayList(stored.attemptedSiteIds, known.attemptedSiteIds, now.attemptedSiteIds),
      ),
      correctSiteIds: new Set(replayList(stored.correctSiteIds, known.correctSiteIds, now.correctSiteIds)),
    }),
  });
  onPlayerLeaves(() => void phone.replace(NONE).catch(warn));

  return {
    ...NONE,
    loaded: false,

    load: async () => {
      await phone.load().catch(warn);
      set({ loaded: true });
    },

    markAttempted: async (siteId, correct) => {
      const { attemptedSiteIds, correctSiteIds } = get();
      set({
        attemptedSiteIds: new Set([...attemptedSiteIds, siteId]),
        ...(correct && { correctSiteIds: new Set([...correctSiteIds, siteId]) }),
      });
      // The same id on every phone of the player: the account pays an answer once.
      const kept = correct
        ? useNTOVisitStore.getState().credit({ id: `site-quiz:${siteId}`, xp: SITE_QUIZ_XP }, 'Бонус')
        : saveAll();
      await kept.catch(warn);
    },

    hasAttempted: (siteId) => get().attemptedSiteIds.has(siteId),
  };
});

followPlayer(() => useSiteQuizStore.getState().load());
