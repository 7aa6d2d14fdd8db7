import { getCard, HERO_CARDS, type HeroCard } from '@/data/cards/catalogue';
import type { CardRarity } from '@/data/cards/cardAttributes';
import {
  BOOSTERS,
  CARD_PRICES,
  CHEST_LOOT_TABLES,
  CHEST_PRICES,
  type ChestTier,
  DIGITAL_STAMP_PRICE,
  LOCAL_ONLY_NTO_IDS,
  MAX_DIGITAL_STAMPS_PER_MONTH,
} from '@/data/shop';
import { RESULT_MESSAGES } from '@/data/resultMessages';

import {
  type ActiveBooster,
  type LootItem,
  getUTCMonth,
  type Purchases,
  countStampsInMonth,
  addPayment,
} from './purchases';

/** A Bulgarian message for a refused purchase, or the purchases after it. */
export type PurchaseOutcome<T = object> = { error: string } | ({ purchases: Purchases } & T);

const ERRORS = RESULT_MESSAGES.shop;

function addBoughtCard(purchases: Purchases, { id, rarity }: HeroCard): Purchases {
  const { purchasedCardIds } = purchases;
  const withCard = { ...purchases, purchasedCardIds: [...purchasedCardIds, id] };
  return addPayment(withCard, `card:${id}`, CARD_PRICES[rarity]!);
}

export function buyCard(purchases: Purchases, balance: number, cardId: string): PurchaseOutcome {
  const card = getCard(cardId);
  if (!card) return { error: ERRORS.noCard };
  const price = CARD_PRICES[card.rarity];
  if (price === undefined) return { error: ERRORS.notForSale };
  if (balance < price) return { error: ERRORS.tooPoor };
  if (purchases.purchasedCardIds.includes(cardId)) return { error: ERRORS.cardOwned };
  return { purchases: addBoughtCard(purchases, card) };
}

/** Like `Math.random`. Tests pass their own. */
export type Random = () => number;

const pickRandom = <T>(list: readonly T[], random: Random): T | undefined =>
  list[Math.floor(random() * list.length)];

const getCardsForSale = ({ purchasedCardIds }: Purchases, rarity: CardRarity): HeroCard[] =>
  HERO_CARDS.filter((card) => card.rarity === rarity && !purchasedCardIds.includes(card.id));

export function buyRandomCard(
  purchases: Purchases,
  balance: number,
  rarity: CardRarity,
  random: Random,
): PurchaseOutcome<{ cardId: string }> {
  const price = CARD_PRICES[rarity];
  if (price === undefined) return { error: ERRORS.notForSale };
  if (balance < price) return { error: ERRORS.tooPoor };
  const card = pickRandom(getCardsForSale(purchases, rarity), random);
  if (!card) return { error: ERRORS.allOwned };
  return { purchases: addBoughtCard(purchases, card), cardId: card.id };
}

export function buyStamp(
  purchases: Purchases,
  balance: number,
  siteId: number,
  visitedIds: ReadonlySet<number>,
  now: Date,
): PurchaseOutcome {
  if (LOCAL_ONLY_NTO_IDS.has(siteId)) return { error: ERRORS.onlyOnTheSpot };
  if (purchases.purchasedStampNtoIds.includes(siteId)) {
    return { error: ERRORS.stampOwned };
  }
  if (visitedIds.has(siteId)) return { error: ERRORS.visited };
  const month = getUTCMonth(now);
  const bought = countStampsInMonth(month, purchases);
  if (bought >= MAX_DIGITAL_STAMPS_PER_MONTH) {
    return { error: ERRORS.noStampsLeft };
  }
  if (balance < DIGITAL_STAMP_PRICE) return { error: ERRORS.tooPoor };
  return {
    purchases: addPayment(
      {
        ...purchases,
        purchasedStampNtoIds: [...purchases.purchasedStampNtoIds, siteId],
        monthlyStampPurchases: { month, count: bought + 1 },
      },
      `stamp:${siteId}`,
      DIGITAL_STAMP_PRICE,
    ),
  };
}

const HOUR_MS = 60 * 60 * 1000;

export function buyBooster(purchases: Purchases, balance: number, id: string, now: number): PurchaseOutcome {
  const booster = BOOSTERS.find((item) => item.id === id);
  if (!booster) return { error: ERRORS.noBooster };
  const { activeBooster } = purchases;
  if (activeBooster && activeBooster.expiresAt > now) return { error: ERRORS.boosterActive };
  if (balance < booster.price) return { error: ERRORS.tooPoorForBooster };
  const started: ActiveBooster = {
    id,
    multiplier: booster.multiplier,
    activatedAt: now,
    expiresAt: now + booster.durationHours * HOUR_MS,
  };
  return { purchases: addPayment({ ...purchases, activeBooster: started }, `booster:${now}`, booster.price) };
}

/** Chests contain the stamps of the sites from 1 to 200. */
const CHEST_STAMP_SITES = Array.from({ length: 200 }, (_, index) => index + 1);

export function openChest(
  purchases: Purchases,
  balance: number,
  tier: ChestTier,
  visitedIds: ReadonlySet<number>,
  random: Random,
  now: Date,
): PurchaseOutcome<{ loot: LootItem[] }> {
  const price = CHEST_PRICES[tier];
  if (balance < price) return { error: ERRORS.tooPoor };
  const { items, guaranteedRarity, bonusXPRange } = CHEST_LOOT_TABLES[tier];
  let owned = purchases;

  function drawCard(rarity: CardRarity): LootItem | undefined {
    const card = pickRandom(getCardsForSale(owned, rarity), random);
    if (!card) return undefined;
    owned = { ...owned, purchasedCardIds: [...owned.purchasedCardIds, card.id] };
    return { type: 'card', rarity, cardId: card.id };
  }

  function drawStamp(): LootItem | undefined {
    const left = CHEST_STAMP_SITES.filter(
      (site) =>
        !LOCAL_ONLY_NTO_IDS.has(site) && !owned.purchasedStampNtoIds.includes(site) && !visitedIds.has(site),
    );
    const ntoId = pickRandom(left, random);
    if (ntoId === undefined) return undefined;
    owned = { ...owned, purchasedStampNtoIds: [...owned.purchasedStampNtoIds, ntoId] };
    return { type: 'stamp', ntoId };
  }

  function drawXP(): LootItem {
    const [min, max] = bonusXPRange;
    return { type: 'bonusXP', xpAmount: min + Math.floor(random() * (max - min + 1)) };
  }

  function drawItem({ withCards }: { withCards: boolean }): LootItem {
    const chance = random();
    if (withCards && chance < 0.15) return drawCard('epic') ?? drawXP();
    if (withCards && chance < 0.3) return drawCard('rare') ?? drawXP();
    // From 0.3 to 0.4 the item would be a common card, but no common cards exist.
    if (chance >= 0.4 && chance < 0.65) return drawStamp() ?? drawXP();
    return drawXP();
  }

  const first = drawCard(guaranteedRarity) ?? drawItem({ withCards: false });
  const loot = [first, ...Array.from({ length: items - 1 }, () => drawItem({ withCards: true }))];
  const historyEntry = { tier, date: now.toISOString(), loot };
  return {
    purchases: addPayment(
      { ...owned, chestOpenHistory: [...owned.chestOpenHistory, historyEntry] },
      `chest:${historyEntry.date}`,
      price,
    ),
    loot,
  };
}
