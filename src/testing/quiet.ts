import { settled } from '@/services/storage';

/** Lets everything that was started come to its end: writes to the phone, and what a fake backend answers. */
export async function quiet(): Promise<void> {
  for (let i = 0; i < 20; i++) {
    await settled();
    await new Promise(setImmediate);
  }
}
