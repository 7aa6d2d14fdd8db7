import { MESSAGES } from '@/data/messages';
import type { Boost } from '@/rules/checkinRewards';
import { unpaidOf, type Win } from '@/rules/progress';

import { withBooster } from './player/checkIn';
import { activeMultiplier } from './player/shopValues';
import { useNTOVisitStore } from './useNTOVisitStore';

/** What a reward has paid, as the slot machine counts it. */
export interface Payment {
  points: number;
  boost?: Boost;
}

/** The wins that still pay. What this player has had before, on whatever phone, pays nothing. */
export const dueOf = (wins: readonly Win[]): Win[] => unpaidOf(useNTOVisitStore.getState(), wins);

export const sumOf = (wins: readonly { xp: number }[]): number => wins.reduce((sum, { xp }) => sum + xp, 0);

/** What an active booster adds to the points of a reward, once for each. */
function boostOf(reward: string, points: number): (Win & Boost) | undefined {
  const boost = { id: `boost:${reward}`, xp: withBooster(points) - points, multiplier: activeMultiplier() };
  return boost.xp && dueOf([boost]).length ? boost : undefined;
}

/** Pays only that part, for what the slot machine counts. */
export function payBoost(reward: string, points: number): Boost | undefined {
  const boost = boostOf(reward, points);
  if (boost)
    useNTOVisitStore
      .getState()
      .credit(boost, `Boost x${boost.multiplier}`)
      .catch((error: unknown) => console.warn('Boost:', error));
  return boost;
}

/**
 * Pays a reward that stands for itself, and in the same change what a booster adds: somebody may call before its
 * celebration has been seen to the end.
 */
export async function payReward(id: string, xp: number): Promise<Payment> {
  const points = sumOf(dueOf([{ id, xp }]));
  const boost = points ? boostOf(id, points) : undefined;
  await useNTOVisitStore
    .getState()
    .credit(boost ? [{ id, xp }, boost] : { id, xp }, MESSAGES.gains.bonus)
    .catch((error: unknown) => console.warn('Reward:', error));
  return { points, boost };
}
