import { MESSAGES } from '@/data/messages';
import type { Boost } from '@/rules/checkinRewards';
import { unpaidOf, type Win } from '@/rules/progress';

import { withBooster } from './player/checkIn';
import { activeMultiplier } from './player/shopValues';
import { useNTOVisitStore } from './useNTOVisitStore';

/** The XP that a reward has paid, for the slot machine. */
export interface Payment {
  points: number;
  boost?: Boost;
}

/** Without the rewards that this player has received before, on this phone or another. */
export const dueOf = (rewards: readonly Win[]): Win[] => unpaidOf(useNTOVisitStore.getState(), rewards);

export const sumOf = (rewards: readonly { xp: number }[]): number =>
  rewards.reduce((sum, { xp }) => sum + xp, 0);

/** What an active booster adds to a reward. Each reward is boosted only once. */
function getBoost(rewardId: string, points: number): (Win & Boost) | undefined {
  const boost = { id: `boost:${rewardId}`, xp: withBooster(points) - points, multiplier: activeMultiplier() };
  return boost.xp && dueOf([boost]).length ? boost : undefined;
}

/** Pays only what a booster adds, for rewards that have already been paid. */
export function payBoost(rewardId: string, points: number): Boost | undefined {
  const boost = getBoost(rewardId, points);
  if (boost)
    useNTOVisitStore
      .getState()
      .credit(boost, `Boost x${boost.multiplier}`)
      .catch((error: unknown) => console.warn('Boost:', error));
  return boost;
}

/**
 * Pays a reward and what a booster adds to it, in a single change of the state: the player may close the app before the
 * celebration has ended.
 */
export async function payReward(id: string, xp: number): Promise<Payment> {
  const points = sumOf(dueOf([{ id, xp }]));
  const boost = points ? getBoost(id, points) : undefined;
  await useNTOVisitStore
    .getState()
    .credit(boost ? [{ id, xp }, boost] : { id, xp }, MESSAGES.gains.bonus)
    .catch((error: unknown) => console.warn('Reward:', error));
  return { points, boost };
}
