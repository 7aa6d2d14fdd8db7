import { settled } from '@/services/storage';

/** Waits until all storage writes and all requests to a fake backend have finished. */
export async function quiet(): Promise<void> {
  for (let i = 0; i < 20; i++) {
    await settled();
    await new Promise(setImmediate);
  }
}
