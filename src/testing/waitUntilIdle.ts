import { waitForWrites } from '@/services/storage';

/** Waits until all storage writes and all requests to a fake backend have finished. */
export async function waitUntilIdle(): Promise<void> {
  for (let i = 0; i < 20; i++) {
    await waitForWrites();
    await new Promise(setImmediate);
  }
}
