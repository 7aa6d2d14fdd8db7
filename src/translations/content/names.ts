import { ARTIFACT_AR_NAMES } from '@/data/artifacts/camera';
import { ARTIFACT_COLLECTIONS, ARTIFACT_DEFS } from '@/data/artifacts/definitions';
import * as gallery from '@/data/artifacts/gallery';
import { BADGE_TYPE_CONFIG } from '@/data/badges/types';
import { CARD_NAMES } from '@/data/cards/names';
import { HERO_SERIES } from '@/data/cards/series';
import { CARD_RARITY, CARD_TYPES, ERAS } from '@/data/cards/cardAttributes';
import { DIGITAL_REWARDS, REWARD_CATEGORY_LABELS, REWARD_RARITY_COLORS } from '@/data/digitalRewards';
import { HEROES, HERO_EPOCHS } from '@/data/heroes';
import { HERO_CHALLENGES } from '@/data/heroes/challenges';
import { HERO_QUOTES } from '@/data/heroes/quotes';
import { LEVELS } from '@/data/levels';
import { LEVEL_SKINS } from '@/data/levelSkins';
import { RESULT_MESSAGES } from '@/data/resultMessages';
import { MYTH_CARDS } from '@/data/myths/cards';
import { CREATURES } from '@/data/myths/creatures';
import { MAGIC_ITEMS } from '@/data/myths/items';
import { FOLK_FIGURE_NAMES, MYSTICAL_PLACES, MYTH_FILM_TITLES } from '@/data/myths/places';
import { ONBOARDING_STEPS } from '@/data/onboardingSteps';
import { POETRY_EXTRA_AUTHORS, POETRY_MYTH_AUTHORS } from '@/data/poems/authors';
import { POEMS } from '@/data/poems/catalogue';
import { MUSIC_VIDEOS } from '@/data/poems/media';
import { RARITY_CONFIG } from '@/data/rarity';
import { ROUTE_SUMMARIES } from '@/data/routes/summaries';
import { BOOSTERS, CHEST_LABELS, SHOP_CATEGORY_LABELS } from '@/data/shop';
import { NTO_100 } from '@/data/sites';
import { NTO_GROUPS } from '@/data/sites/groups';
import { computeBadges } from '@/rules/badges';
import { NTO_STAMP_MAP } from '@/data/sites/media';
import { SITE_NICKNAMES } from '@/data/sites/nicknames';

import type { TextsOf } from './texts';

type Keyed = { id: string | number } | { slug: string } | { level: number };

function getKey(record: Keyed): string | number {
  if ('id' in record) return record.id;
  return 'slug' in record ? record.slug : record.level;
}

const byKey = <R extends Keyed>(records: readonly R[]): Record<string, R> =>
  Object.fromEntries(records.map((record) => [getKey(record), record]));

const badges = computeBadges({
  visitedIds: new Set(),
  visitTimestamps: {},
  totalXP: 0,
  completedTasks: [],
});

/** Epochs have no id, so the key of an epoch is its first hero. */
const EPOCHS = Object.fromEntries(HERO_EPOCHS.map((epoch) => [epoch.heroes[0]!, epoch]));

/** Units of time that are part of other texts (see `tcTime`). */
const TIME = { minutes: 'мин', hours: 'часа', hour: 'час' };

/**
 * The Bulgarian names, titles and short texts that any screen can show. Their translations load with the language, one
 * file for each group. If two groups have the same text, the translation of the later group is used.
 */
export const CONTENT_NAMES = {
  sites: {
    sites: byKey(NTO_100),
    groups: byKey(NTO_GROUPS),
    stamps: NTO_STAMP_MAP,
    nicknames: SITE_NICKNAMES,
  },
  myths: {
    places: byKey(MYSTICAL_PLACES),
    creatures: byKey(CREATURES),
    items: byKey(MAGIC_ITEMS),
    cards: byKey(MYTH_CARDS),
    figures: FOLK_FIGURE_NAMES,
    films: MYTH_FILM_TITLES,
  },
  heroes: { heroes: byKey(HEROES), epochs: EPOCHS, quotes: HERO_QUOTES, challenges: HERO_CHALLENGES },
  levels: { levels: byKey(LEVELS), skins: byKey(LEVEL_SKINS), time: TIME },
  messages: { ...RESULT_MESSAGES, onboarding: ONBOARDING_STEPS },
  cards: {
    cards: CARD_NAMES,
    series: byKey(HERO_SERIES),
    rarities: CARD_RARITY,
    types: CARD_TYPES,
    eras: ERAS,
  },
  artifacts: { artifacts: byKey(ARTIFACT_DEFS), collections: ARTIFACT_COLLECTIONS },
  gallery: {
    artifacts: gallery.GALLERY_ARTIFACTS,
    scenes: byKey(gallery.GALLERY_SCENES),
    creatures: byKey(gallery.GALLERY_CREATURES),
    uniqueRewards: gallery.GALLERY_UNIQUE_REWARDS,
    routeRewards: gallery.GALLERY_ROUTE_REWARDS,
    camera: ARTIFACT_AR_NAMES,
  },
  poems: {
    poems: byKey(POEMS),
    authors: POETRY_EXTRA_AUTHORS,
    tales: POETRY_MYTH_AUTHORS,
    videos: MUSIC_VIDEOS,
  },
  routes: { routes: byKey(ROUTE_SUMMARIES) },
  rewards: {
    digital: byKey(DIGITAL_REWARDS),
    categories: REWARD_CATEGORY_LABELS,
    rarities: REWARD_RARITY_COLORS,
    boosters: byKey(BOOSTERS),
    chests: CHEST_LABELS,
    shop: SHOP_CATEGORY_LABELS,
  },
  badges: { badges: byKey(badges), types: BADGE_TYPE_CONFIG, rarities: RARITY_CONFIG },
};

export type ContentNames = typeof CONTENT_NAMES;
export type NamesOf<Group extends keyof ContentNames> = TextsOf<ContentNames[Group]>;
