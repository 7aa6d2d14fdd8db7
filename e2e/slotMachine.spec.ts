import type { Page } from '@playwright/test';

import { getSiteById } from '../src/data/sites';
import { getHeroProgress } from '../src/rules/heroes';
import { getRewardsOfVisits } from '../src/testing/getRewardsOfVisits';
import { closeSlotMachine, declineQuiz, closeStampCelebration } from './celebrations';
import { expect, getPointsOnPhone, test } from './fixtures';

interface Case {
  /** Sites that the player has visited before. */
  visited?: readonly number[];
  /** Other values in the storage of the phone. */
  stored?: Record<string, string>;
  address: string;
  /** Wins the reward and returns the total of the slot machine. */
  win(page: Page): Promise<number>;
}

const BOOSTER = { id: 'x2-24h', multiplier: 2, activatedAt: 0, expiresAt: 9e12 };

const visit = (site: number, before: Partial<Case> = {}): Case => ({
  ...before,
  address: `/nto/${site}`,
  win: async (page) => {
    await page.context().setGeolocation(getSiteById(site)!);
    await page.getByTestId('check-in').click();
    await declineQuiz(page);
    return closeSlotMachine(page);
  },
});

async function winVenue(page: Page): Promise<number> {
  await page.getByTestId('visit-venue').first().click();
  await page.clock.runFor(5000);
  await page.getByTestId('star-5').click();
  await page.clock.runFor(1000);
  await page.getByTestId('confirm-rating').click();
  await page.clock.runFor(2000);
  return closeSlotMachine(page);
}

const CASES: Record<string, Case> = {
  'a first visit': visit(64),
  'a visit that completes a group': visit(33, { visited: [32] }),
  'a visit that completes an artifact, with a booster': visit(64, {
    visited: [1, 5],
    stored: { 'shop-active-booster': JSON.stringify(BOOSTER) },
  }),
  'a venue': { address: '/restaurant/64', win: winVenue },
  'a venue with a booster': {
    address: '/restaurant/64',
    stored: { 'shop-active-booster': JSON.stringify(BOOSTER) },
    win: winVenue,
  },
  'the bonus of a hero': {
    visited: getHeroProgress('levski', new Set()).sites,
    stored: {
      'hero-scratched-levski': 'true',
      'hero-ach-bio-levski': 'true',
      'hero-ach-chat-levski': 'true',
    },
    address: '/hero/levski',
    win: async (page) => {
      await page.getByTestId('claim-bonus').click();
      return closeSlotMachine(page);
    },
  },
  'a mystical place': {
    visited: [55],
    address: '/myth/place/perperikon',
    win: async (page) => {
      await closeStampCelebration(page);
      return closeSlotMachine(page);
    },
  },
};

for (const [name, { visited = [], stored = {}, address, win }] of Object.entries(CASES)) {
  test(`the slot machine shows the points that the account gets for ${name}`, async ({
    page,
    context,
    server,
    signedIn,
  }) => {
    await context.grantPermissions(['geolocation']);
    const { email } = await signedIn(page);
    const isPlayer = `id = (select id from auth.users where email = '${email}')`;
    const account = async () => {
      const [row] = await server.sql<{ xp: number }>(`select xp from public.users where ${isPlayer}`);
      return row!.xp;
    };
    const before = 1000;
    await server.sql(
      `update public.users set xp = ${before}, visited_nto_ids = '{${visited.join()}}' where ${isPlayer}`,
    );
    // Otherwise the next merge would pay what the earlier visits have brought. Myths are paid by the pages under test.
    await server.sql(
      `insert into private.credits (user_id, id, xp)
       select users.id, key, value::integer from public.users, jsonb_each_text($1)
       where ${isPlayer} and key not like 'myth:%'`,
      [JSON.stringify(getRewardsOfVisits(visited))],
    );
    await page.evaluate(
      (texts) => Object.entries(texts).forEach(([key, text]) => localStorage.setItem(key, text)),
      stored,
    );
    await page.clock.install();
    await page.goto(address);

    const shownPoints = await win(page);
    expect(shownPoints).toBeGreaterThan(0);
    await expect.poll(account).toBe(before + shownPoints);
    expect(await getPointsOnPhone(page)).toBe(before + shownPoints);
  });
}
