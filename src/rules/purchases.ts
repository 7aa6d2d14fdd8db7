import type { CardRarity } from '@/data/cards/vocabulary';
import type { ChestTier } from '@/data/shop';

import { replayList } from './progress';

export interface ActiveBooster {
  id: string;
  multiplier: number;
  /** Milliseconds. It is over at `expiresAt`, not after it. */
  activatedAt: number;
  expiresAt: number;
}

export type LootItem =
  | { type: 'card'; rarity: CardRarity; cardId: string }
  | { type: 'stamp'; ntoId: number }
  | { type: 'bonusXP'; xpAmount: number };

export interface ChestHistoryEntry {
  tier: ChestTier;
  date: string;
  loot: readonly LootItem[];
}

export type MonthlyStampPurchases = {
  /** A month of the UTC calendar, as 2025-06. */
  month: string;
  count: number;
};

/** What a player has bought, and what it cost. */
export interface Purchases {
  readonly spentPoints: number;
  readonly purchasedCardIds: readonly string[];
  readonly purchasedStampNtoIds: readonly number[];
  readonly monthlyStampPurchases: MonthlyStampPurchases;
  readonly chestOpenHistory: readonly ChestHistoryEntry[];
  readonly activeBooster: ActiveBooster | null;
}

export const NO_PURCHASES: Purchases = {
  spentPoints: 0,
  purchasedCardIds: [],
  purchasedStampNtoIds: [],
  monthlyStampPurchases: { month: '', count: 0 },
  chestOpenHistory: [],
  activeBooster: null,
};

export const monthOf = (now: Date): string => now.toISOString().slice(0, 7);

export const stampsBoughtIn = (month: string, { monthlyStampPurchases }: Purchases): number =>
  monthlyStampPurchases.month === month ? monthlyStampPurchases.count : 0;

export const withSpent = (purchases: Purchases, price: number): Purchases => ({
  ...purchases,
  spentPoints: purchases.spentPoints + price,
});

/** Makes the changes that led from `known` to `now` on what the phone holds. */
export function replayPurchases(stored: Purchases, known: Purchases, now: Purchases): Purchases {
  const changed = <K extends keyof Purchases>(key: K) => (now[key] === known[key] ? stored : now)[key];
  return {
    spentPoints: stored.spentPoints + now.spentPoints - known.spentPoints,
    purchasedCardIds: replayList(stored.purchasedCardIds, known.purchasedCardIds, now.purchasedCardIds),
    purchasedStampNtoIds: replayList(
      stored.purchasedStampNtoIds,
      known.purchasedStampNtoIds,
      now.purchasedStampNtoIds,
    ),
    monthlyStampPurchases: changed('monthlyStampPurchases'),
    chestOpenHistory: replayList(
      stored.chestOpenHistory,
      known.chestOpenHistory,
      now.chestOpenHistory,
      ({ date }) => date,
    ),
    activeBooster: changed('activeBooster'),
  };
}

const union = <T>(a: readonly T[], b: readonly T[]): T[] => [...new Set([...a, ...b])];

/**
 * What the phone and the account know together. Whatever one of them has bought stays bought. Of two totals the
 * larger holds: two phones that spend apart may charge too little, but never twice.
 */
export function joinPurchases(phone: Purchases, account: Purchases): Purchases {
  const [here, there] = [phone.monthlyStampPurchases, account.monthlyStampPurchases];
  const isLater = here.month > there.month || (here.month === there.month && here.count > there.count);
  return {
    ...phone,
    spentPoints: Math.max(phone.spentPoints, account.spentPoints),
    purchasedCardIds: union(account.purchasedCardIds, phone.purchasedCardIds),
    purchasedStampNtoIds: union(account.purchasedStampNtoIds, phone.purchasedStampNtoIds),
    monthlyStampPurchases: isLater ? here : there,
  };
}
