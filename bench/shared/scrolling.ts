import type { Page } from 'playwright-core';

import { fastest, tell } from './tell';

/** A cheap phone beside the computer that measures. */
const SLOWED = 4;
const FRAMES_AT_LEAST = 50;
const SCROLL_MS = 4000;

export async function slowDown(page: Page): Promise<void> {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
}

/** Frames a second while the longest list of the page moves by a flick's speed. */
const scroll = `async () => {
  const lists = [...document.querySelectorAll('div')].filter(
    (div) => div.scrollHeight > div.clientHeight + 100 && /auto|scroll/.test(getComputedStyle(div).overflowY),
  );
  const list = lists.sort((one, other) => other.scrollHeight - one.scrollHeight)[0];
  list.scrollTop = 0;
  const begin = await new Promise(requestAnimationFrame);
  let [frames, now] = [0, begin];
  for (; now < begin + ${SCROLL_MS}; frames++) {
    list.scrollTop += 24;
    now = await new Promise(requestAnimationFrame);
  }
  return (frames * 1000) / (now - begin);
}`;

export async function tellScrolling(what: string, page: Page): Promise<void> {
  const frames = await fastest(() => page.evaluate(`(${scroll})()`), FRAMES_AT_LEAST);
  tell(`${what} scrolls`, frames, 'frames a second', { atLeast: FRAMES_AT_LEAST });
}
