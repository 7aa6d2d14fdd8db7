import { RESULT_MESSAGES } from '@/data/resultMessages';
import type { BoosterBonus } from '@/rules/checkinRewards';
import { getUnpaidRewards, type XPReward } from '@/rules/progress';

import { applyActiveBooster } from './player/createCheckIn';
import { getBoosterMultiplier } from './player/boosterMultiplier';
import { useNTOVisitStore } from './useNTOVisitStore';

/** The XP that a reward has paid, for the slot machine. */
export interface RewardPayment {
  points: number;
  boost?: BoosterBonus;
}

/** Without the rewards that this player has received before, on this phone or another. */
export const filterUnpaidRewards = (rewards: readonly XPReward[]): XPReward[] =>
  getUnpaidRewards(useNTOVisitStore.getState(), rewards);

export const sumXP = (rewards: readonly { xp: number }[]): number =>
  rewards.reduce((sum, { xp }) => sum + xp, 0);

/** What an active booster adds to a reward. Each reward is boosted only once. */
function getBoost(rewardId: string, points: number): (XPReward & BoosterBonus) | undefined {
  const boost = {
    id: `boost:${rewardId}`,
    xp: applyActiveBooster(points) - points,
    multiplier: getBoosterMultiplier(),
  };
  return boost.xp && filterUnpaidRewards([boost]).length ? boost : undefined;
}

/** Pays only what a booster adds, for rewards that have already been paid. */
export function payBoosterBonus(rewardId: string, points: number): BoosterBonus | undefined {
  const boost = getBoost(rewardId, points);
  if (boost)
    useNTOVisitStore
      .getState()
      .creditXP(boost, `Boost x${boost.multiplier}`)
      .catch((error: unknown) => console.warn('Boost:', error));
  return boost;
}

/**
 * Pays a reward and what a booster adds to it, in a single change of the state: the player may close the app before the
 * celebration has ended.
 */
export async function payReward(id: string, xp: number): Promise<RewardPayment> {
  const points = sumXP(filterUnpaidRewards([{ id, xp }]));
  const boost = points ? getBoost(id, points) : undefined;
  await useNTOVisitStore
    .getState()
    .creditXP(boost ? [{ id, xp }, boost] : { id, xp }, RESULT_MESSAGES.gains.bonus)
    .catch((error: unknown) => console.warn('Reward:', error));
  return { points, boost };
}
