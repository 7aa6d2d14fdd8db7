import { eraLore } from './eras';
import { firstKingdomLore } from './first-kingdom';
import { liberationLore } from './liberation';
import { modernLore } from './modern';
import { revivalLore } from './revival';
import { secondKingdomLore } from './second-kingdom';
import { thracianLore } from './thracian';
import type { CardLore } from './types';

/** The stories of all cards by card id. The texts are large, so load this file when a card is opened. */
export const CARD_LORE: Record<string, CardLore> = {
  ...thracianLore,
  ...firstKingdomLore,
  ...secondKingdomLore,
  ...revivalLore,
  ...liberationLore,
  ...modernLore,
  ...eraLore,
};
