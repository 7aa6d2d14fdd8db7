import { create } from 'zustand';

import { DIGITAL_REWARDS } from '@/data/digitalRewards';
import { applyListChanges } from '@/rules/progress';
import { saveDigitalRewards } from '@/services/server/purchases';
import { isString, isListOf, parseJson } from '@/services/storage';
import { RESULT_MESSAGES } from '@/data/resultMessages';

import { persistForPlayer } from './player/persistForPlayer';
import { waitUntilLoaded, stringifyList } from './player/persistedState';
import { getSignedInPlayerId } from './useAuthStore';
import { type PurchaseResult, useShopStore } from './useShopStore';

interface Rewards {
  readonly ownedSlugs: readonly string[];
  /** Not included in the total of `useShopStore`. */
  readonly rewardSpentPoints: number;
}

interface DigitalRewardsState extends Rewards {
  isLoaded: boolean;
  load(): Promise<void>;
  ownsReward(slug: string): boolean;
  purchaseReward(slug: string): Promise<PurchaseResult>;
  syncWithSupabase(): Promise<void>;
}

const OWNED = 'shop-owned-rewards';
const SPENT = 'shop-reward-spent-points';

const warn = (error: unknown) => console.warn('Digital rewards:', error);

/** Digital rewards that the player has bought. Not used by any screen yet. */
export const useDigitalRewardsStore = create<DigitalRewardsState>()((set, get) => {
  const phone = persistForPlayer<Rewards>({
    keys: [OWNED, SPENT],
    nothing: { ownedSlugs: [], rewardSpentPoints: 0 },
    get,
    set: (rewards) => set({ ...rewards, isLoaded: true }),
    fromTexts: (texts) => ({
      ownedSlugs: parseJson(texts[OWNED], isListOf(isString), []),
      rewardSpentPoints: Math.max(0, parseInt(texts[SPENT] ?? '', 10) || 0),
    }),
    toTexts: ({ ownedSlugs, rewardSpentPoints }) => ({
      [OWNED]: stringifyList(ownedSlugs),
      [SPENT]: rewardSpentPoints ? String(rewardSpentPoints) : null,
    }),
    replay: (stored, saved, current) => ({
      ownedSlugs: applyListChanges(stored.ownedSlugs, saved.ownedSlugs, current.ownedSlugs),
      rewardSpentPoints: stored.rewardSpentPoints + current.rewardSpentPoints - saved.rewardSpentPoints,
    }),
  });

  return {
    ownedSlugs: [],
    rewardSpentPoints: 0,
    isLoaded: false,

    load: phone.load,

    ownsReward: (slug) => get().ownedSlugs.includes(slug),

    purchaseReward: async (slug) => {
      await waitUntilLoaded().catch(warn);
      const { ownedSlugs, rewardSpentPoints } = get();
      const reward = DIGITAL_REWARDS.find(({ slug: other }) => other === slug);
      if (!reward) return { success: false, error: RESULT_MESSAGES.shop.noReward };
      if (ownedSlugs.includes(slug)) return { success: false, error: RESULT_MESSAGES.shop.rewardOwned };
      if (useShopStore.getState().getSpendableBalance() - rewardSpentPoints < reward.price) {
        return { success: false, error: RESULT_MESSAGES.shop.tooPoor };
      }
      set({ ownedSlugs: [...ownedSlugs, slug], rewardSpentPoints: rewardSpentPoints + reward.price });
      await phone.save();
      return { success: true };
    },

    syncWithSupabase: async () => {
      const player = getSignedInPlayerId();
      if (!player) return;
      const { ownedSlugs, rewardSpentPoints } = get();
      await saveDigitalRewards(player, ownedSlugs, rewardSpentPoints).catch(warn);
    },
  };
});
