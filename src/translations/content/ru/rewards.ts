import type { NamesOf } from '../names';

export const rewards: NamesOf<'rewards'> = {
  digital: {},
  categories: {},
  rarities: {},
  boosters: {},
  chests: {},
  shop: {},
};
