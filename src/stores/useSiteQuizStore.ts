import { create } from 'zustand';

import { replayList } from '@/rules/progress';
import { isNumber, isRecord, parse } from '@/services/storage';
import { MESSAGES } from '@/data/messages';

import { keepForPlayer } from './player/keepForPlayer';
import { dueOf } from './payReward';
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

export const useSiteQuizStore = create<SiteQuizState>()((set, get) => {
  const phone = keepForPlayer<Attempts>({
    keys: [STORED_AS],
    nothing: NONE,
    get,
    set: ({ attemptedSiteIds, correctSiteIds }) => set({ attemptedSiteIds, correctSiteIds, loaded: true }),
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

  return {
    ...NONE,
    loaded: false,

    load: phone.load,

    markAttempted: async (siteId, correct) => {
      const { attemptedSiteIds, correctSiteIds } = get();
      set({
        attemptedSiteIds: new Set([...attemptedSiteIds, siteId]),
        ...(correct && { correctSiteIds: new Set([...correctSiteIds, siteId]) }),
      });
      // The same id on every phone of the player: the account pays an answer once.
      const pay = useNTOVisitStore.getState().credit;
      if (correct)
        await pay({ id: `site-quiz:${siteId}`, xp: SITE_QUIZ_XP }, MESSAGES.gains.bonus).catch(
          () => undefined,
        );
      await phone.save();
    },

    // Another phone may have been paid for it, and this one know only that.
    hasAttempted: (siteId) =>
      get().attemptedSiteIds.has(siteId) || !dueOf([{ id: `site-quiz:${siteId}`, xp: 0 }]).length,
  };
});
