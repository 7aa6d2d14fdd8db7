import { CHEST_PRICES, type ChestTier } from '@/data/shop';
import {
  type ActiveBooster,
  getTotalSpent,
  type ChestHistoryEntry,
  type LootItem,
  NO_PURCHASES,
  type Purchases,
} from '@/rules/purchases';
import {
  type TypeGuard,
  isNumber,
  isRecord,
  isString,
  isListOf,
  parseJson,
  isRecordOf,
  hasShape,
} from '@/services/storage';

import { stringifyList, type StoredTextByKey } from './persistedState';

const SPENT = 'shop-spent-points';
const PAYMENTS = 'shop-payments';
const CARDS = 'shop-purchased-cards';
const STAMPS = 'shop-purchased-stamps';
const MONTH = 'shop-monthly-stamps';
const CHESTS = 'shop-chest-history';
const BOOSTER = 'shop-active-booster';

export const PURCHASE_KEYS = [SPENT, PAYMENTS, CARDS, STAMPS, MONTH, CHESTS, BOOSTER] as const;

const month = hasShape({ month: isString, count: isNumber });
const isTier: TypeGuard<ChestTier> = (value): value is ChestTier => isString(value) && value in CHEST_PRICES;
const isLoot: TypeGuard<LootItem> = (value): value is LootItem => isRecord(value) && isString(value.type);
const chests = isListOf(
  hasShape<ChestHistoryEntry>({ tier: isTier, date: isString, loot: isListOf(isLoot) }),
);
const booster = hasShape<ActiveBooster>({
  id: isString,
  multiplier: isNumber,
  activatedAt: isNumber,
  expiresAt: isNumber,
});

const toPoints = (value: unknown): number => (isNumber(value) && value > 0 ? value : 0);

export function parsePurchases(texts: Partial<StoredTextByKey>): Purchases {
  const payments = parseJson(texts[PAYMENTS], isRecordOf(isNumber), {});
  return {
    spentPoints: getTotalSpent(payments, toPoints(parseInt(texts[SPENT] ?? '', 10))),
    payments,
    purchasedCardIds: parseJson(texts[CARDS], isListOf(isString), []),
    purchasedStampNtoIds: parseJson(texts[STAMPS], isListOf(isNumber), []),
    monthlyStampPurchases: parseJson(texts[MONTH], month, NO_PURCHASES.monthlyStampPurchases),
    chestOpenHistory: parseJson(texts[CHESTS], chests, []),
    activeBooster: parseJson<ActiveBooster | null>(texts[BOOSTER], booster, null),
  };
}

export const stringifyPurchases = (purchases: Purchases): StoredTextByKey => ({
  [SPENT]: purchases.spentPoints ? String(purchases.spentPoints) : null,
  [PAYMENTS]: Object.keys(purchases.payments).length ? JSON.stringify(purchases.payments) : null,
  [CARDS]: stringifyList(purchases.purchasedCardIds),
  [STAMPS]: stringifyList(purchases.purchasedStampNtoIds),
  [MONTH]: purchases.monthlyStampPurchases.count ? JSON.stringify(purchases.monthlyStampPurchases) : null,
  [CHESTS]: stringifyList(purchases.chestOpenHistory),
  [BOOSTER]: purchases.activeBooster && JSON.stringify(purchases.activeBooster),
});

/** Purchases that have not reached the account yet, by player. They stay on the phone after a sign-out. */
export type UnsentPurchasesByPlayer = Readonly<Record<string, Purchases>>;

export const UNSENT_PURCHASES_KEY = 'shop-unsent-purchases';

const isTextOrNull = (value: unknown): value is string | null => value === null || isString(value);

export function parseUnsentPurchases(texts: Partial<StoredTextByKey>): UnsentPurchasesByPlayer {
  const players = Object.entries(
    parseJson(texts[UNSENT_PURCHASES_KEY], isRecordOf(isRecordOf(isTextOrNull)), {}),
  );
  return Object.fromEntries(players.map(([player, kept]) => [player, parsePurchases(kept)]));
}

export function stringifyUnsentPurchases(unsent: UnsentPurchasesByPlayer): StoredTextByKey {
  const players = Object.entries(unsent).map(([player, bought]) => [player, stringifyPurchases(bought)]);
  return { [UNSENT_PURCHASES_KEY]: players.length ? JSON.stringify(Object.fromEntries(players)) : null };
}
