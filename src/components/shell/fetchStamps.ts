import { Asset } from 'expo-asset';
import { Platform } from 'react-native';

import { CARD_BACK } from '@/components/cards/pictures';
import { loadCelebrations } from '@/components/reveal';
import { REWARD_PICTURES } from '@/components/reveal/rewardPictures';
import { fetchPicture } from '@/components/ui/Picture';
import { NTO_STAMP_MAP } from '@/data/sites/media';
import { cdnImage } from '@/services/media';
import { withTimeout } from '@/services/tasks';
import { loadSiteTexts } from '@/translations/siteTexts';
import { loadCardQuizzes } from '@/translations/stories';

/** The pictures of the page that asks come first. */
const QUIET = 3_000;
const LONGEST = 30_000;

const waiting = new Set<number>();
const fetched = new Set<number>();
let isFetching = false;

/**
 * Stamps that a traveller may win soon come to the phone while it has a network: at the site there may be none.
 * One after the other, so that a thin line stays free for what is on the screen.
 */
export function fetchStamps(siteIds: readonly number[]): void {
  for (const id of siteIds) if (!fetched.has(id)) waiting.add(id);
  if (!isFetching) void fetchWaiting();
}

/** What a phone has in the app, and a browser has not: the celebration with its pictures and quizzes. */
async function fetchCelebration(): Promise<void> {
  await Promise.all([loadCelebrations(), loadCardQuizzes()]);
  const packed = [CARD_BACK, ...Object.values(REWARD_PICTURES)];
  await Promise.all(packed.map((picture) => fetchPicture(Asset.fromModule(picture).uri)));
}

async function fetchWaiting(): Promise<void> {
  isFetching = true;
  await new Promise((resolve) => setTimeout(resolve, QUIET));
  try {
    if (Platform.OS === 'web') await withTimeout(LONGEST, fetchCelebration());
    // A set also gives what is added meanwhile.
    for (const id of waiting) {
      await withTimeout(LONGEST, fetchPicture(cdnImage(NTO_STAMP_MAP[id]!.image).uri));
      if (Platform.OS === 'web') await withTimeout(LONGEST, loadSiteTexts(id));
      fetched.add(id);
      waiting.delete(id);
    }
  } catch {
    // The line is gone, or too thin for this. The next page that asks tries again.
    waiting.clear();
  }
  isFetching = false;
}
