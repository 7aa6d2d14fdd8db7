import type { ArtifactDef } from '@/data/artifacts/definitions';
import { HERO_CARDS, type HeroCard } from '@/data/cards/catalogue';
import { entry } from '@/data/entry';
import { HEROES, type Hero } from '@/data/heroes';
import { HERO_SITE_MAP, HERO_UNLOCK_SITE } from '@/data/heroes/sites';
import { getPoemById, NTO_SONG_MAP, type Poem, ROAD_SONG } from '@/data/poems/catalogue';
import { NTO_100, type NTOSite } from '@/data/sites';

import { type Badge, type BadgeInput, computeBadges } from './badges';
import { computeCollectedCards } from './cards';
import { AUTHOR_GROUPS } from './poems';
import { countVisited } from './visited';

/** Everything that one check-in brought. */
export interface CheckinWins {
  site: NTOSite;
  isFirstInCity: boolean;
  badges: readonly Badge[];
  group?: { groupName: string; bonusXP: number };
  artifact?: ArtifactDef;
  hero?: Hero;
  newCards: readonly HeroCard[];
  song?: Poem;
  /** A new piece of an author who has been here. */
  poem?: Poem;
  isCatalogueComplete: boolean;
}

/**
 * The progress as it was before this visit. It is worked out from the progress after it: while the check-in ran, the
 * account may have brought hundreds of older visits, and none of those is news.
 */
export function beforeVisit(
  after: BadgeInput,
  siteId: number,
  { xpEarned, hadTime }: { xpEarned: number; hadTime: boolean },
): BadgeInput {
  const { [siteId]: _, ...times } = after.visitTimestamps;
  return {
    ...after,
    visitedIds: new Set([...after.visitedIds].filter((id) => id !== siteId)),
    totalXP: after.totalXP - xpEarned,
    visitTimestamps: hadTime ? after.visitTimestamps : times,
  };
}

export function newBadges(before: BadgeInput, after: BadgeInput): Badge[] {
  const known = new Set(computeBadges(before).flatMap((badge) => (badge.unlocked ? badge.id : [])));
  return computeBadges(after).filter((badge) => badge.unlocked && !known.has(badge.id));
}

/** Several heroes may share a site. The first of the table is announced, and all of them wait in the gallery. */
function newHero(siteId: number): Hero | undefined {
  const first = Object.keys(HERO_SITE_MAP).find((hero) => HERO_UNLOCK_SITE[hero] === siteId);
  return HEROES.find((hero) => hero.slug === first);
}

function newCards(before: BadgeInput, after: BadgeInput, passedCardIds: ReadonlySet<string>): HeroCard[] {
  const known = computeCollectedCards(before.visitedIds, passedCardIds);
  const held = computeCollectedCards(after.visitedIds, passedCardIds);
  return HERO_CARDS.filter(({ id }) => held.has(id) && !known.has(id));
}

/** A site with a song of its own gives that one or none, any other the song of the road. */
export function pickSong(siteId: number, unlockedSongIds: ReadonlySet<string>): Poem | undefined {
  const song = NTO_SONG_MAP[siteId] ?? ROAD_SONG;
  return unlockedSongIds.has(song) ? undefined : getPoemById(song);
}

/** A further visit to an author's places opens the next piece. The first one was a gift. */
export function pickPoem(before: ReadonlySet<number>, after: ReadonlySet<number>): Poem | undefined {
  for (const [author, poems] of AUTHOR_GROUPS) {
    const sites = entry(HERO_SITE_MAP, author);
    const known = countVisited(before, sites);
    const poem = countVisited(after, sites) > known && poems[known + 1];
    if (poem) return poem;
  }
  return undefined;
}

/** A piece to read at this site, old or new. */
export function poemOfSite(siteId: number, visitedIds: ReadonlySet<number>): Poem | undefined {
  for (const [author, sites] of Object.entries(HERO_SITE_MAP)) {
    const poems = AUTHOR_GROUPS.get(author);
    if (poems && sites.includes(siteId)) {
      return poems[Math.min(countVisited(visitedIds, sites), poems.length) - 1];
    }
  }
  return undefined;
}

/** The card whose quiz a check-in offers: the first one still to be won by a quiz. */
export const pickCardQuiz = (passedCardIds: ReadonlySet<string>): HeroCard | undefined =>
  HERO_CARDS.find(
    ({ id, unlockCondition, quizLength }) =>
      unlockCondition.type === 'quiz' && quizLength > 0 && !passedCardIds.has(id),
  );

interface Collections {
  passedCardIds: ReadonlySet<string>;
  unlockedSongIds: ReadonlySet<string>;
}

/** What the rules alone can tell. The group's bonus and the artifact come from their stores. */
export function findWins(
  site: NTOSite,
  before: BadgeInput,
  after: BadgeInput,
  { passedCardIds, unlockedSongIds }: Collections,
): CheckinWins {
  return {
    site,
    isFirstInCity: !NTO_100.some(({ id, city }) => city === site.city && before.visitedIds.has(id)),
    badges: newBadges(before, after),
    hero: newHero(site.id),
    newCards: newCards(before, after, passedCardIds),
    song: pickSong(site.id, unlockedSongIds),
    poem: pickPoem(before.visitedIds, after.visitedIds),
    isCatalogueComplete: NTO_100.every(({ id }) => after.visitedIds.has(id)),
  };
}
