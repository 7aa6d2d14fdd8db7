import { Platform } from 'react-native';

import { loadCelebrations } from '@/components/reveal';
import { fetchPicture } from '@/components/ui/Picture';
import { NTO_STAMP_MAP } from '@/data/sites/media';
import { cdnImage } from '@/services/media';
import { within } from '@/services/tasks';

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

async function fetchWaiting(): Promise<void> {
  isFetching = true;
  await new Promise((resolve) => setTimeout(resolve, QUIET));
  try {
    // A phone has the celebration in the app, a browser does not.
    if (Platform.OS === 'web') await within(LONGEST, loadCelebrations());
    // A set also gives what is added meanwhile.
    for (const id of waiting) {
      await within(LONGEST, fetchPicture(cdnImage(NTO_STAMP_MAP[id]!.image).uri));
      fetched.add(id);
      waiting.delete(id);
    }
  } catch {
    // The line is gone, or too thin for this. The next page that asks tries again.
    waiting.clear();
  }
  isFetching = false;
}
