import type { Page } from '@playwright/test';

import { expect, test } from './fixtures';

test.use({ viewport: { width: 320, height: 640 } });

/** The words on the page in front that continue in the next line, and the number of texts with smaller letters. */
const findBrokenWords = (page: Page, list: string) =>
  page.getByTestId(list).evaluate((root) => {
    const words: string[] = [];
    const sizes = new Set<string>();
    const texts = document.createTreeWalker(root, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const text = texts.currentNode as Text;
      sizes.add(getComputedStyle(text.parentElement!).fontSize);
      for (const { 0: word, index } of text.data.matchAll(/\p{L}+/gu)) {
        const range = document.createRange();
        range.setStart(text, index);
        range.setEnd(text, index + word.length);
        if (new Set([...range.getClientRects()].map(({ top }) => Math.round(top))).size > 1) words.push(word);
      }
    }
    return { words, hasSmallerLetters: [...sizes].some((size) => !Number.isInteger(parseFloat(size))) };
  });

test('a long word gets smaller letters in place of a break, also on a page that was hidden', async ({
  page,
}) => {
  await page.addInitScript(() => {
    localStorage.setItem('hasSeenOnboarding', '1');
    localStorage.app_locale ??= 'el';
  });
  await page.goto('/badges');
  await expect(page.getByTestId('badge-list')).toContainText('Μαθητής');
  expect(await findBrokenWords(page, 'badge-list')).toEqual({ words: [], hasSmallerLetters: true });

  // The other language reaches the badges while another tab covers them.
  await page.getByText('Ρυθμίσεις').last().click();
  await page.getByTestId('language').click();
  await page.getByTestId('language-fr').click();
  await page.goBack();
  await expect(page.getByTestId('badge-list')).toContainText('Élève');
  await expect
    .poll(() => findBrokenWords(page, 'badge-list'))
    .toEqual({ words: [], hasSmallerLetters: true });
});
