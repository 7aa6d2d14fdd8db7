import { create } from 'zustand';

import { applyListChanges } from '@/rules/progress';
import { isNumber, isRecord, parseJson } from '@/services/storage';
import { RESULT_MESSAGES } from '@/data/resultMessages';

import { persistForPlayer } from './player/persistForPlayer';
import { filterUnpaidRewards } from './payReward';
import { useNTOVisitStore } from './useNTOVisitStore';

interface Attempts {
  /** Sites whose question this player has answered, correctly or not. Each question is asked once. */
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

/** Paid for a correct answer. */
export const SITE_QUIZ_XP = 50;

const NO_ATTEMPTS: Attempts = { attemptedSiteIds: new Set(), correctSiteIds: new Set() };

const parseIds = (value: unknown) => new Set(Array.isArray(value) ? value.filter(isNumber) : []);

export const useSiteQuizStore = create<SiteQuizState>()((set, get) => {
  const phone = persistForPlayer<Attempts>({
    keys: [STORED_AS],
    nothing: NO_ATTEMPTS,
    get,
    set: ({ attemptedSiteIds, correctSiteIds }) => set({ attemptedSiteIds, correctSiteIds, loaded: true }),
    fromTexts: (texts) => {
      const { attempted, correct } = parseJson(texts[STORED_AS], isRecord, {});
      return { attemptedSiteIds: parseIds(attempted), correctSiteIds: parseIds(correct) };
    },
    toTexts: ({ attemptedSiteIds, correctSiteIds }) => ({
      [STORED_AS]: attemptedSiteIds.size
        ? JSON.stringify({ attempted: [...attemptedSiteIds], correct: [...correctSiteIds] })
        : null,
    }),
    replay: (stored, saved, current) => ({
      attemptedSiteIds: new Set(
        applyListChanges(stored.attemptedSiteIds, saved.attemptedSiteIds, current.attemptedSiteIds),
      ),
      correctSiteIds: new Set(
        applyListChanges(stored.correctSiteIds, saved.correctSiteIds, current.correctSiteIds),
      ),
    }),
  });

  return {
    ...NO_ATTEMPTS,
    loaded: false,

    load: phone.load,

    markAttempted: async (siteId, correct) => {
      const { attemptedSiteIds, correctSiteIds } = get();
      set({
        attemptedSiteIds: new Set([...attemptedSiteIds, siteId]),
        ...(correct && { correctSiteIds: new Set([...correctSiteIds, siteId]) }),
      });
      // The id is the same on all phones of the player, so the account pays it only once.
      const pay = useNTOVisitStore.getState().creditXP;
      if (correct)
        await pay({ id: `site-quiz:${siteId}`, xp: SITE_QUIZ_XP }, RESULT_MESSAGES.gains.bonus).catch(
          () => undefined,
        );
      await phone.save();
    },

    // An answer on another phone may be known only by the reward that it has paid.
    hasAttempted: (siteId) =>
      get().attemptedSiteIds.has(siteId) ||
      !filterUnpaidRewards([{ id: `site-quiz:${siteId}`, xp: 0 }]).length,
  };
});
