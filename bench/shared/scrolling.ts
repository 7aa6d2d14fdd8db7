import type { Page } from '@playwright/test';

import { measureBest, reportMeasurement } from './report';

/** A cheap phone is about four times slower than a computer. */
const SLOWDOWN = 4;
const MIN_FRAMES_PER_SECOND = 50;
const SCROLL_MS = 4000;

export async function slowDownProcessor(page: Page): Promise<void> {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
}

/** Frames per second while the longest list of the page scrolls quickly. */
const scroll = `async () => {
  const lists = [...document.querySelectorAll('div')].filter(
    (div) => div.scrollHeight > div.clientHeight + 100 && /auto|scroll/.test(getComputedStyle(div).overflowY),
  );
  const list = lists.sort((a, b) => b.scrollHeight - a.scrollHeight)[0];
  list.scrollTop = 0;
  const begin = await new Promise(requestAnimationFrame);
  let [frames, now] = [0, begin];
  for (; now < begin + ${SCROLL_MS}; frames++) {
    list.scrollTop += 24;
    now = await new Promise(requestAnimationFrame);
  }
  return (frames * 1000) / (now - begin);
}`;

export async function reportScrollFrameRate(what: string, page: Page): Promise<void> {
  const frames = await measureBest(() => page.evaluate(`(${scroll})()`), MIN_FRAMES_PER_SECOND);
  reportMeasurement(`${what} scrolls`, frames, 'frames a second', { atLeast: MIN_FRAMES_PER_SECOND });
}
