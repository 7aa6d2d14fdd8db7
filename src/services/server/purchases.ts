import { NO_PURCHASES, type Purchases } from '@/rules/purchases';
import { type TypeGuard, isNumber, isString, hasShape } from '@/services/storage';

import { getBackendClient } from './backend';

const isMonthlyStamps = hasShape({ month: isString, count: isNumber });
const toPoints = (value: unknown): number => (isNumber(value) && value > 0 ? value : 0);

const COLUMNS = 'shop_spent_points, shop_purchased_cards, shop_purchased_stamps, shop_monthly_stamps';

function fromRow(row: Record<string, unknown>): Purchases {
  const filterList = <T>(value: unknown, check: TypeGuard<T>) =>
    Array.isArray(value) ? value.filter(check) : [];
  const stamps = row.shop_monthly_stamps;
  return {
    ...NO_PURCHASES,
    spentPoints: toPoints(row.shop_spent_points),
    purchasedCardIds: filterList(row.shop_purchased_cards, isString),
    purchasedStampNtoIds: filterList(row.shop_purchased_stamps, isNumber),
    ...(isMonthlyStamps(stamps) && { monthlyStampPurchases: { month: stamps.month, count: stamps.count } }),
  };
}

const toRow = (purchases: Purchases) => ({
  shop_spent_points: purchases.spentPoints,
  shop_purchased_cards: purchases.purchasedCardIds,
  shop_purchased_stamps: purchases.purchasedStampNtoIds,
  shop_monthly_stamps: purchases.monthlyStampPurchases,
});

/** Null when the account has no row yet. */
export async function loadPurchases(player: string): Promise<Purchases | null> {
  const supabase = await getBackendClient();
  const { data, error } = await supabase.from('users').select(COLUMNS).eq('id', player).maybeSingle();
  if (error) throw new Error(error.message);
  return data && fromRow(data);
}

/** Saves the purchases, unless the account already has the same ones. */
export async function savePurchases(player: string, purchases: Purchases, known: Purchases): Promise<void> {
  const row = toRow(purchases);
  if (JSON.stringify(row) === JSON.stringify(toRow(known))) return;
  const supabase = await getBackendClient();
  const { error } = await supabase.from('users').update(row).eq('id', player);
  if (error) throw new Error(error.message);
}

/** Digital rewards of the shop have their own columns. */
export async function saveDigitalRewards(
  player: string,
  slugs: readonly string[],
  spent: number,
): Promise<void> {
  const supabase = await getBackendClient();
  const row = { shop_owned_rewards: [...slugs], shop_reward_spent: spent };
  const { error } = await supabase.from('users').update(row).eq('id', player);
  if (error) throw new Error(error.message);
}
