import { Asset } from 'expo-asset';
import { Platform } from 'react-native';

import { BUNDLED_CARD_BACK, getCardImage } from '@/components/cards/cardImages';
import { loadCelebrations } from '@/components/reveal';
import { REWARD_PICTURES } from '@/components/reveal/rewardPictures';
import { prefetchPicture } from '@/components/ui/Picture';
import { BADGE_TYPE_IMAGES, MEDAL_IMAGES } from '@/data/badges/images';
import { HERO_PORTRAITS } from '@/data/heroes/media';
import { HERO_UNLOCK_SITE } from '@/data/heroes/sites';
import { LEVEL_IMAGES } from '@/data/levelImages';
import { NTO_MAIN_IMAGES, NTO_STAMP_MAP } from '@/data/sites/media';
import { computeCollectedCards } from '@/rules/cards';
import { getLevelForXP } from '@/rules/levels';
import { cdnImage } from '@/services/media';
import { withTimeout } from '@/services/tasks';
import { getUnspentXP } from '@/stores/progress/unspentXP';
import { loadSiteTexts } from '@/translations/siteTexts';
import { loadCardQuizzes } from '@/translations/loadContent';

/** Leaves the network to the pictures of the open page first. */
const START_DELAY_MS = 3_000;
const FETCH_TIMEOUT_MS = 30_000;

const queuedIds = new Set<number>();
const fetchedIds = new Set<number>();
const fetchedPictures = new Set<string>();
let isFetching = false;

/**
 * Loads the pictures of visits that may follow soon, because there may be no network at the site. They load one after
 * another, so that a slow connection stays free for the open page.
 */
export function prefetchVisits(siteIds: readonly number[]): void {
  for (const id of siteIds) if (!fetchedIds.has(id)) queuedIds.add(id);
  if (!isFetching) void fetchQueue();
}

/** Loads the check-in celebration with its pictures and quizzes. On a phone they are part of the app. */
async function fetchCelebration(): Promise<void> {
  await Promise.all([loadCelebrations(), loadCardQuizzes()]);
  const pictures = [BUNDLED_CARD_BACK, ...Object.values(REWARD_PICTURES)];
  await Promise.all(pictures.map((picture) => prefetchPicture(Asset.fromModule(picture).uri)));
}

/** What a visit shows: the site, its stamp, the heroes and cards that it unlocks, and the levels that may follow. */
export function getPicturesOfVisit(siteId: number): string[] {
  const { level } = getLevelForXP(getUnspentXP());
  const heroes = Object.keys(HERO_UNLOCK_SITE).filter((hero) => HERO_UNLOCK_SITE[hero] === siteId);
  return [
    cdnImage(NTO_STAMP_MAP[siteId]!.image),
    cdnImage(NTO_MAIN_IMAGES[siteId]!, 720),
    ...heroes.flatMap((hero) => HERO_PORTRAITS[hero] ?? []).map((path) => cdnImage(path, 720)),
    ...[...computeCollectedCards(new Set([siteId]))].flatMap((card) => getCardImage(card, 720) ?? []),
    ...[1, 2].flatMap((step) => LEVEL_IMAGES[level + step] ?? []).map((path) => cdnImage(path)),
  ].map(({ uri }) => uri);
}

/** What can be won anywhere. Most badges share these pictures. */
const SHARED_PRIZES = [...Object.values(BADGE_TYPE_IMAGES), MEDAL_IMAGES]
  .flatMap((pictures) => Object.values(pictures))
  .map((path) => cdnImage(path, 320).uri);

async function fetchPictures(uris: readonly string[]): Promise<void> {
  for (const uri of uris) {
    if (fetchedPictures.has(uri)) continue;
    await withTimeout(FETCH_TIMEOUT_MS, prefetchPicture(uri));
    fetchedPictures.add(uri);
  }
}

async function fetchQueue(): Promise<void> {
  isFetching = true;
  await new Promise((resolve) => setTimeout(resolve, START_DELAY_MS));
  try {
    if (Platform.OS === 'web') await withTimeout(FETCH_TIMEOUT_MS, fetchCelebration());
    // The loop also visits ids that are added while it runs.
    for (const id of queuedIds) {
      await fetchPictures(getPicturesOfVisit(id));
      if (Platform.OS === 'web') await withTimeout(FETCH_TIMEOUT_MS, loadSiteTexts(id));
      fetchedIds.add(id);
      queuedIds.delete(id);
    }
    await fetchPictures(SHARED_PRIZES);
  } catch {
    // The phone is offline or the connection too slow. The next call tries again.
    queuedIds.clear();
  }
  isFetching = false;
}
