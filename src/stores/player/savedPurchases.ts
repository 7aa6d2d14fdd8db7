import { CHEST_PRICES, type ChestTier } from '@/data/shop';
import {
  type ActiveBooster,
  allSpent,
  type ChestHistoryEntry,
  type LootItem,
  NO_PURCHASES,
  type Purchases,
} from '@/rules/purchases';
import { type Check, isNumber, isRecord, isText, listOf, parse, recordOf, shape } from '@/services/storage';

import { listText, type Texts } from './kept';

const SPENT = 'shop-spent-points';
const PAYMENTS = 'shop-payments';
const CARDS = 'shop-purchased-cards';
const STAMPS = 'shop-purchased-stamps';
const MONTH = 'shop-monthly-stamps';
const CHESTS = 'shop-chest-history';
const BOOSTER = 'shop-active-booster';

export const PURCHASE_KEYS = [SPENT, PAYMENTS, CARDS, STAMPS, MONTH, CHESTS, BOOSTER] as const;

const month = shape({ month: isText, count: isNumber });
const isTier: Check<ChestTier> = (value): value is ChestTier => isText(value) && value in CHEST_PRICES;
const isLoot: Check<LootItem> = (value): value is LootItem => isRecord(value) && isText(value.type);
const chests = listOf(shape<ChestHistoryEntry>({ tier: isTier, date: isText, loot: listOf(isLoot) }));
const booster = shape<ActiveBooster>({
  id: isText,
  multiplier: isNumber,
  activatedAt: isNumber,
  expiresAt: isNumber,
});

const toPoints = (value: unknown): number => (isNumber(value) && value > 0 ? value : 0);

export function purchasesFromTexts(texts: Partial<Texts>): Purchases {
  const payments = parse(texts[PAYMENTS], recordOf(isNumber), {});
  return {
    spentPoints: allSpent(payments, toPoints(parseInt(texts[SPENT] ?? '', 10))),
    payments,
    purchasedCardIds: parse(texts[CARDS], listOf(isText), []),
    purchasedStampNtoIds: parse(texts[STAMPS], listOf(isNumber), []),
    monthlyStampPurchases: parse(texts[MONTH], month, NO_PURCHASES.monthlyStampPurchases),
    chestOpenHistory: parse(texts[CHESTS], chests, []),
    activeBooster: parse<ActiveBooster | null>(texts[BOOSTER], booster, null),
  };
}

export const purchasesToTexts = (purchases: Purchases): Texts => ({
  [SPENT]: purchases.spentPoints ? String(purchases.spentPoints) : null,
  [PAYMENTS]: Object.keys(purchases.payments).length ? JSON.stringify(purchases.payments) : null,
  [CARDS]: listText(purchases.purchasedCardIds),
  [STAMPS]: listText(purchases.purchasedStampNtoIds),
  [MONTH]: purchases.monthlyStampPurchases.count ? JSON.stringify(purchases.monthlyStampPurchases) : null,
  [CHESTS]: listText(purchases.chestOpenHistory),
  [BOOSTER]: purchases.activeBooster && JSON.stringify(purchases.activeBooster),
});

/** Purchases that have not reached the account yet, by player. They stay on the phone after a sign-out. */
export type UnsentPurchases = Readonly<Record<string, Purchases>>;

export const UNSENT_KEY = 'shop-unsent-purchases';

const isTextOrNull = (value: unknown): value is string | null => value === null || isText(value);

export function unsentFromTexts(texts: Partial<Texts>): UnsentPurchases {
  const players = Object.entries(parse(texts[UNSENT_KEY], recordOf(recordOf(isTextOrNull)), {}));
  return Object.fromEntries(players.map(([player, kept]) => [player, purchasesFromTexts(kept)]));
}

export function unsentToTexts(unsent: UnsentPurchases): Texts {
  const players = Object.entries(unsent).map(([player, bought]) => [player, purchasesToTexts(bought)]);
  return { [UNSENT_KEY]: players.length ? JSON.stringify(Object.fromEntries(players)) : null };
}
