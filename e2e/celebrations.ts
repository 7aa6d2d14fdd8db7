import type { Page } from '@playwright/test';

import { expect } from './fixtures';

/** Waits for the stamp of a visit and closes it. */
export async function closeStampCelebration(page: Page): Promise<void> {
  await expect(page.getByTestId('stamp-drop')).toBeVisible();
  await page.clock.runFor(5000);
  await page.getByTestId('stamp-drop').click({ position: { x: 20, y: 20 } });
  await page.clock.runFor(1000);
}

/** After a check-in: closes the stamp and starts the quiz. */
export async function startQuiz(page: Page): Promise<void> {
  await closeStampCelebration(page);
  await page.getByTestId('play-quiz').click();
  await page.clock.runFor(1000);
}

/** Waits for the slot machine, closes it and returns its total. */
export async function closeSlotMachine(page: Page): Promise<number> {
  const machine = page.getByTestId('slot-machine');
  await expect(machine).toBeVisible();
  await page.clock.runFor(30_000);
  await expect(page.getByTestId('slot-close')).toBeVisible();
  const [, points] = (await machine.innerText()).match(/\+(\d+) точки!/) ?? [];
  await page.getByTestId('slot-close').click();
  await page.clock.runFor(1000);
  return Number(points ?? 0);
}

/** After a check-in: closes the stamp and declines the quiz, so that the slot machine follows. */
export async function declineQuiz(page: Page): Promise<void> {
  await closeStampCelebration(page);
  await expect(page.getByTestId('quiz-invitation')).toContainText('Отключи карта с куиз!');
  await page.getByTestId('decline-quiz').click();
  await page.clock.runFor(1000);
}

/**
 * Plays all celebrations after a first check-in at Rila Monastery and returns the total of the slot machine. Needs the
 * clock of the page to be installed.
 */
export async function playCheckInCelebrations(page: Page, treasures = 5): Promise<number> {
  await declineQuiz(page);
  await expect(page.getByTestId('slot-machine')).toContainText('⭐ ЮНЕСКО обект');
  const fanfare = page.waitForRequest(/slot-reveal\.[^/]*mp3$/);
  await page.clock.runFor(20_000);
  await fanfare;
  const points = await closeSlotMachine(page);

  const summary = page.getByTestId('reward-summary');
  await expect(summary).toContainText(`${treasures} от 7 отключени`);
  await page.clock.runFor(3000);
  await page.getByTestId('summary-done').click();
  await page.clock.runFor(1000);
  await expect(summary).toBeHidden();
  await expect(page.getByTestId('check-in')).toContainText('Посетен');
  return points;
}
