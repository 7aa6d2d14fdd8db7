import type { CardRarity } from '@/data/cards/cardAttributes';
import { colors, withOpacity } from '@/theme';
import type { Dictionary } from '@/translations/useLanguageStore';

/** The colors of the myth pages. */
export const MYTH_COLORS = {
  ground: '#0D0A1A',
  card: '#1A1330',
  /** Slightly transparent, so that the background picture is visible. */
  veiled: withOpacity('#1A1330', 0.94),
  edge: '#3F3163',
  soft: '#B9ADD3',
  purple: '#7B1FA2',
  purpleLight: '#A45BC4',
  purpleEdge: '#4A1263',
  lilac: '#CE93D8',
  green: '#81C784',
  text: colors.cream,
  gold: colors.gold,
} as const;

export const MYTH_RARITY_COLORS: Readonly<Record<CardRarity, string>> = {
  common: '#9E9E9E',
  uncommon: '#4CAF50',
  rare: '#2196F3',
  epic: '#9C27B0',
  legendary: '#FF9800',
  mythic: '#C8A84E',
};

export const getRarityName = (rarity: CardRarity, { myths }: Dictionary): string =>
  ({
    common: myths.rarityCommon,
    uncommon: myths.rarityUncommon,
    rare: myths.rarityRare,
    epic: myths.rarityEpic,
    legendary: myths.rarityLegendary,
    mythic: myths.rarityMythic,
  })[rarity];
