import { typographyFaults } from '@/testing/typography';

import { ARTIFACT_DEFS } from './artifacts/definitions';
import { ROUTE_REWARD_MODELS } from './artifacts/models';
import { MONASTERY_SITE_IDS, SITE_BADGES } from './badges/catalogue';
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
import { FOLK_FIGURES, MYSTICAL_PLACES } from './myths/places';
import { NTO_SONG_MAP, POEMS } from './poems/catalogue';
import { POEM_AUDIO } from './poems/media';
import { ROUTE_HEADS } from './routes/heads';
import { NTO_100 } from './sites';

/** The tables of everything that can be won point at each other by id. A wrong id is a treasure that nobody finds. */

const sites = NTO_100.map((site) => site.id);
const heroes = HEROES.map((hero) => hero.slug);
const cards = HERO_CARDS.map((card) => card.id);
const places = MYSTICAL_PLACES.map((place) => place.slug);
const creatures = CREATURES.map((creature) => creature.slug);
const items = MAGIC_ITEMS.map((item) => item.slug);

const missing = <T>(from: readonly T[], these: readonly (T | undefined | null)[]) =>
  these.filter((id) => id !== undefined && id !== null && !from.includes(id));
const doubled = <T>(list: readonly T[]) => list.filter((id, index) => list.indexOf(id) !== index);
const sorted = <T>(list: readonly T[]) => [...list].sort();

test.each<[string, readonly unknown[], readonly unknown[]]>([
  ['sites of heroes', sites, Object.values(HERO_SITE_MAP).flat()],
  ['sites of badges', sites, SITE_BADGES.map(([, , , , site]) => site)],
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
    [...heroes, ...Object.keys(FOLK_FIGURES)],
    [...MYSTICAL_PLACES, ...MAGIC_ITEMS].map((myth) =>
      'heroSlug' in myth ? myth.heroSlug : myth.relatedHeroSlug,
    ),
  ],
  ['authors of poems', Object.keys(HERO_SITE_MAP), POEMS.map((poem) => poem.heroSlug)],
  ['neighbours of places', places, MYSTICAL_PLACES.flatMap((place) => place.relatedPlaces)],
  ['places of creatures', places, CREATURES.flatMap((creature) => creature.relatedPlaceSlugs)],
  ['creatures of items', creatures, MAGIC_ITEMS.map((item) => item.relatedCreatureSlug)],
  ['routes with a reward', ROUTE_HEADS.map((route) => route.id), Object.keys(ROUTE_REWARD_MODELS)],
])('%s exist', (_, all, named) => {
  expect(missing(all, named)).toEqual([]);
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
  ['creatures live somewhere', creatures, [...new Set(MYSTICAL_PLACES.map((place) => place.creatureSlug))]],
  ['items lie somewhere', items, MYSTICAL_PLACES.flatMap((place) => place.magicItemSlug ?? [])],
  [
    'recordings have a length',
    Object.keys(POEM_AUDIO),
    POEMS.filter((poem) => poem.durationSec).map((poem) => poem.id),
  ],
  [
    'churches are on the list of pilgrims',
    MONASTERY_SITE_IDS,
    NTO_100.filter((site) => site.category === 'church').map((site) => site.id),
  ],
])('all %s', (_, all, these) => {
  expect(sorted(these)).toEqual(sorted(all));
});

test('no id stands for two things', () => {
  expect(doubled([...places, ...creatures, ...items])).toEqual([]);
  expect(doubled(MYSTICAL_PLACES.map((place) => place.ntoId))).toEqual([]);
  expect(doubled(cards)).toEqual([]);
  expect(doubled(Object.values(CARD_IMAGES))).toEqual([]);
  expect(doubled(POEMS.map((poem) => poem.id))).toEqual([]);
});

test('what unlocks a hero belongs to the hero', () => {
  for (const [hero, required] of Object.entries(HERO_REQUIRED_SITES)) {
    expect([hero, missing(HERO_SITE_MAP[hero]!, required)]).toEqual([hero, []]);
    expect(HERO_UNLOCK_SITE[hero] ?? required[0]).toBe(required[0]);
  }
});

test('every quiz can be passed, and a series begins with its hero', () => {
  const impossible = HERO_CARDS.filter(({ unlockCondition, quizLength }) =>
    unlockCondition.type === 'quiz' ? !quizLength : false,
  );
  const tooHard = HERO_CARDS.filter((card) => (card.unlockCondition.quizMinCorrect ?? 0) > card.quizLength);
  expect([...impossible, ...tooHard].map((card) => card.id)).toEqual([]);
  for (const { cardIds } of HERO_SERIES) {
    expect(HERO_CARDS.find((card) => card.id === cardIds[0])).toMatchObject({
      type: 'hero',
      rarity: 'legendary',
      unlockCondition: { type: 'visit' },
    });
  }
});

test('every piece of an author can be opened, and every song can be won', () => {
  for (const [author, visits] of Object.entries(HERO_SITE_MAP)) {
    expect(POEMS.filter((poem) => poem.heroSlug === author).length).toBeLessThanOrEqual(visits.length + 1);
  }
  const songs = POEMS.filter((poem) => poem.type === 'song').map((poem) => poem.id);
  expect(sorted(songs)).toEqual(sorted([...Object.values(NTO_SONG_MAP), 'po-patya-dreven']));
});

test('a poem shares its title with a card only when it sings of the same man', () => {
  const cardTexts = HERO_CARDS.flatMap((card) => [card.nameBg, card.titleBg]);
  const shared = POEMS.filter((poem) => cardTexts.includes(poem.titleBg));
  expect(shared.map((poem) => poem.titleBg)).toEqual(['Хаджи Димитър']);
});

test('the texts are set as the rest of the content', () => {
  const texts = [
    ...MYSTICAL_PLACES.flatMap((place) => [place.nameBg, place.descriptionBg, place.teaserBg ?? '']),
    ...POEMS.flatMap((poem) => [poem.titleBg, poem.authorBg]),
    ...HEROES.flatMap((hero) => hero.places.map((place) => place.cityBg)),
  ];
  expect(texts.filter((text) => typographyFaults(text).length)).toEqual([]);
});
