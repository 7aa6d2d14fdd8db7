import { findTypographyMistakes } from '@/testing/findTypographyMistakes';

import { ARTIFACT_DEFS } from './artifacts/definitions';
import { ROUTE_REWARD_MODELS } from './artifacts/models';
import { MONASTERY_SITE_IDS, SINGLE_SITE_BADGES } from './badges/catalogue';
import { HERO_CARDS } from './cards/catalogue';
import { CARD_IMAGES, CARD_SOUNDS } from './cards/media';
import { PLACE_SLUG_TO_NTO_IDS } from './cards/places';
import { HERO_SERIES } from './cards/series';
import { HERO_CHALLENGES } from './heroes/challenges';
import { HERO_EPOCHS, HEROES } from './heroes';
import { HERO_INFO } from './heroes/info';
import { HERO_PORTRAITS } from './heroes/media';
import { HERO_REQUIRED_SITES, HERO_SITE_MAP, HERO_UNLOCK_SITE } from './heroes/sites';
import { MYTH_CARDS } from './myths/cards';
import { CREATURES } from './myths/creatures';
import { MAGIC_ITEMS } from './myths/items';
import * as mythMedia from './myths/media';
import { FOLK_FIGURE_NAMES, MYSTICAL_PLACES } from './myths/places';
import { NTO_SONG_MAP, POEMS } from './poems/catalogue';
import { POEM_AUDIO } from './poems/media';
import { ROUTE_SUMMARIES } from './routes/summaries';
import { NTO_100 } from './sites';

// The tables of rewards refer to each other by id. With a wrong id a reward could never be unlocked.

const sites = NTO_100.map((site) => site.id);
const heroes = HEROES.map((hero) => hero.slug);
const cards = HERO_CARDS.map((card) => card.id);
const places = MYSTICAL_PLACES.map((place) => place.slug);
const creatures = CREATURES.map((creature) => creature.slug);
const items = MAGIC_ITEMS.map((item) => item.slug);

const findUnknown = <T>(knownIds: readonly T[], ids: readonly (T | undefined | null)[]) =>
  ids.filter((id) => id !== undefined && id !== null && !knownIds.includes(id));
const findDuplicates = <T>(list: readonly T[]) => list.filter((id, index) => list.indexOf(id) !== index);
const sorted = <T>(list: readonly T[]) => [...list].sort();

test.each<[string, readonly unknown[], readonly unknown[]]>([
  ['sites of heroes', sites, Object.values(HERO_SITE_MAP).flat()],
  ['sites of badges', sites, SINGLE_SITE_BADGES.map(([, , , , site]) => site)],
  ['sites of cards', sites, Object.values(PLACE_SLUG_TO_NTO_IDS).flat()],
  ['sites of artifacts', sites, ARTIFACT_DEFS.flatMap((artifact) => artifact.placeIds)],
  ['sites of mystical places', sites, MYSTICAL_PLACES.map((place) => place.ntoId)],
  ['sites of creatures', sites, CREATURES.flatMap((creature) => creature.siteIds)],
  ['cards of series', cards, HERO_SERIES.flatMap((series) => [...series.cardIds, series.bonusCardId])],
  [
    'cards that others need',
    cards,
    HERO_CARDS.flatMap(({ unlockCondition }) =>
      'requiredCards' in unlockCondition ? unlockCondition.requiredCards : [],
    ),
  ],
  ['heroes of series', heroes, HERO_SERIES.map((series) => series.heroSlug)],
  ['heroes of artifacts', heroes, ARTIFACT_DEFS.map((artifact) => artifact.heroSlug)],
  [
    'heroes of myths',
    [...heroes, ...Object.keys(FOLK_FIGURE_NAMES)],
    [...MYSTICAL_PLACES, ...MAGIC_ITEMS].map((myth) =>
      'heroSlug' in myth ? myth.heroSlug : myth.relatedHeroSlug,
    ),
  ],
  ['authors of poems', Object.keys(HERO_SITE_MAP), POEMS.map((poem) => poem.heroSlug)],
  ['neighbours of places', places, MYSTICAL_PLACES.flatMap((place) => place.relatedPlaces)],
  ['places of creatures', places, CREATURES.flatMap((creature) => creature.relatedPlaceSlugs)],
  ['creatures of items', creatures, MAGIC_ITEMS.map((item) => item.relatedCreatureSlug)],
  ['routes with a reward', ROUTE_SUMMARIES.map((route) => route.id), Object.keys(ROUTE_REWARD_MODELS)],
])('%s exist', (_, knownIds, ids) => {
  expect(findUnknown(knownIds, ids)).toEqual([]);
});

test.each<[string, readonly unknown[], readonly unknown[]]>([
  ['heroes have their epoch', heroes, HERO_EPOCHS.flatMap((epoch) => epoch.heroes)],
  ['heroes have their titles', heroes, Object.keys(HERO_INFO)],
  ['heroes have their challenges', heroes, Object.keys(HERO_CHALLENGES)],
  ['heroes have their portrait', heroes, Object.keys(HERO_PORTRAITS)],
  ['cards have their picture', cards, Object.keys(CARD_IMAGES)],
  ['cards have their sound', cards, Object.keys(CARD_SOUNDS)],
  ['places have their stamp', places, Object.keys(mythMedia.MYTH_STAMP_IMAGES)],
  ['places have their picture', places, Object.keys(mythMedia.PLACE_PICTURES)],
  ['places have their banner', places, Object.keys(mythMedia.MYTH_PLACE_BANNERS)],
  ['places have their card', places, MYTH_CARDS.map((card) => card.placeSlug)],
  ['creatures have their portrait', creatures, Object.keys(mythMedia.CREATURE_PORTRAITS)],
  ['items have their picture', items, Object.keys(mythMedia.ITEM_PICTURES)],
  ['creatures have their place', creatures, [...new Set(MYSTICAL_PLACES.map((place) => place.creatureSlug))]],
  ['items have their place', items, MYSTICAL_PLACES.flatMap((place) => place.magicItemSlug ?? [])],
  [
    'recordings have a length',
    Object.keys(POEM_AUDIO),
    POEMS.filter((poem) => poem.durationSec).map((poem) => poem.id),
  ],
  [
    'churches count for the monastery badges',
    MONASTERY_SITE_IDS,
    NTO_100.filter((site) => site.category === 'church').map((site) => site.id),
  ],
])('all %s', (_, expectedIds, ids) => {
  expect(sorted(ids)).toEqual(sorted(expectedIds));
});

test('ids, sites and pictures are unique', () => {
  expect(findDuplicates([...places, ...creatures, ...items])).toEqual([]);
  expect(findDuplicates(MYSTICAL_PLACES.map((place) => place.ntoId))).toEqual([]);
  expect(findDuplicates(cards)).toEqual([]);
  expect(findDuplicates(Object.values(CARD_IMAGES))).toEqual([]);
  expect(findDuplicates(POEMS.map((poem) => poem.id))).toEqual([]);
});

test('the sites that unlock a hero are sites of that hero', () => {
  for (const [hero, required] of Object.entries(HERO_REQUIRED_SITES)) {
    expect([hero, findUnknown(HERO_SITE_MAP[hero]!, required)]).toEqual([hero, []]);
    expect(HERO_UNLOCK_SITE[hero] ?? required[0]).toBe(required[0]);
  }
});

test('each card quiz has enough questions, and each series begins with its hero', () => {
  const withoutQuiz = HERO_CARDS.filter((card) => card.unlockCondition.type === 'quiz' && !card.quizLength);
  const tooShort = HERO_CARDS.filter((card) => (card.unlockCondition.quizMinCorrect ?? 0) > card.quizLength);
  expect([...withoutQuiz, ...tooShort].map((card) => card.id)).toEqual([]);
  for (const { cardIds } of HERO_SERIES) {
    expect(HERO_CARDS.find((card) => card.id === cardIds[0])).toMatchObject({
      type: 'hero',
      rarity: 'legendary',
      unlockCondition: { type: 'visit' },
    });
  }
});

test('each author has enough places to unlock all poems, and a site unlocks each song', () => {
  for (const [author, visits] of Object.entries(HERO_SITE_MAP)) {
    expect(POEMS.filter((poem) => poem.heroSlug === author).length).toBeLessThanOrEqual(visits.length + 1);
  }
  const songs = POEMS.filter((poem) => poem.type === 'song').map((poem) => poem.id);
  expect(sorted(songs)).toEqual(sorted([...Object.values(NTO_SONG_MAP), 'po-patya-dreven']));
});

test('only one poem has the same title as a card, because both are about the same person', () => {
  const cardTexts = HERO_CARDS.flatMap((card) => [card.nameBg, card.titleBg]);
  const shared = POEMS.filter((poem) => cardTexts.includes(poem.titleBg));
  expect(shared.map((poem) => poem.titleBg)).toEqual(['Хаджи Димитър']);
});

test('names and descriptions have no typography mistakes', () => {
  const texts = [
    ...MYSTICAL_PLACES.flatMap((place) => [place.nameBg, place.descriptionBg, place.teaserBg ?? '']),
    ...POEMS.flatMap((poem) => [poem.titleBg, poem.authorBg]),
    ...HEROES.flatMap((hero) => hero.places.map((place) => place.cityBg)),
  ];
  expect(texts.filter((text) => findTypographyMistakes(text).length)).toEqual([]);
});
