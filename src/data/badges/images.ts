import type { Rarity } from '../rarity';

import type { BadgeType } from './types';

/** The pictures of badges that do not use the picture of their type. Four of them are part of the app. */
export const SPECIAL_BADGE_IMAGES: Readonly<Record<string, string>> = {
  'site-batak': 'assets/images/badges/batak-massacre.webp',
  'monastery-master': 'assets/images/badges/badge-monastery-master.webp',
  'v-200': 'assets/images/badges/badge-full-set-200.webp',
  'p-50000': 'assets/images/badges/badge-points-50000.webp',
  'site-shipka': 'assets/images/badges/badge-site-shipka.webp',
};

export const REGION_BADGE_IMAGES: Readonly<Record<string, string>> = {
  rodopi: 'assets/images/badges/badge-region-rodopi.webp',
  'stara-planina': 'assets/images/badges/badge-region-stara-planina.webp',
  trakia: 'assets/images/badges/badge-region-trakia.webp',
  dobrudzha: 'assets/images/badges/badge-region-dobrudzha.webp',
  dunav: 'assets/images/badges/badge-region-dunav.webp',
  strandzha: 'assets/images/badges/badge-region-strandzha.webp',
  rila: 'assets/images/badges/badge-region-rila.webp',
  pirin: 'assets/images/badges/badge-region-pirin.webp',
  sofia: 'assets/images/badges/badge-region-sofia.webp',
  makedonia: 'assets/images/badges/badge-region-makedonia.webp',
  chernomorie: 'assets/images/badges/badge-region-chernomorie.webp',
  'sredna-gora': 'assets/images/badges/badge-region-sredna-gora.webp',
};

export const BADGE_TYPE_IMAGES: Readonly<
  Record<Exclude<BadgeType, 'region'>, Readonly<Record<Rarity, string>>>
> = {
  hero: {
    common: 'assets/images/badges/badge-hero-common.webp',
    uncommon: 'assets/images/badges/badge-hero-uncommon.webp',
    rare: 'assets/images/badges/badge-hero-rare.webp',
    epic: 'assets/images/badges/badge-hero-epic.webp',
    legendary: 'assets/images/badges/badge-hero-legendary.webp',
  },
  visit: {
    common: 'assets/images/badges/badge-visit-common.webp',
    uncommon: 'assets/images/badges/badge-visit-uncommon.webp',
    rare: 'assets/images/badges/badge-visit-rare.webp',
    epic: 'assets/images/badges/badge-visit-epic.webp',
    legendary: 'assets/images/badges/badge-visit-legendary.webp',
  },
  points: {
    common: 'assets/images/badges/badge-points-common.webp',
    uncommon: 'assets/images/badges/badge-points-uncommon.webp',
    rare: 'assets/images/badges/badge-points-rare.webp',
    epic: 'assets/images/badges/badge-points-epic.webp',
    legendary: 'assets/images/badges/badge-points-legendary.webp',
  },
  secret: {
    common: 'assets/images/badges/badge-secret-common.webp',
    uncommon: 'assets/images/badges/badge-secret-uncommon.webp',
    rare: 'assets/images/badges/badge-secret-rare.webp',
    epic: 'assets/images/badges/badge-secret-epic.webp',
    legendary: 'assets/images/badges/badge-secret-legendary.webp',
  },
};

export const MEDAL_IMAGES = {
  bronze: 'assets/images/medals/bronze-medal.webp',
  silver: 'assets/images/medals/silver-medal.webp',
  gold: 'assets/images/medals/gold-medal.webp',
} as const;
