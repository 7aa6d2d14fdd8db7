import { HERO_CARDS } from '@/data/cards/catalogue';
import { siteById } from '@/data/sites';
import { page } from '@/data/sites/pages/064-rilski-manastir';
import type { CheckinReport } from '@/stores/progress/visitSite';

import { createRevealChain, type RevealChain } from './revealChain';

const card = HERO_CARDS[1]!;
const question = page.quiz;
const report: CheckinReport = {
  site: siteById(64)!,
  rows: [{ label: 'Посещение', icon: 'place', xp: 30 }],
  summary: { hero: { name: 'Ботев', slug: 'botev', color: '#C62828' } },
  isWinner: false,
};

let chain: RevealChain;
const step = () => chain.getState().step;
const rows = () => chain.getState().rows.map((row) => row.label);

function begin(brought: Partial<CheckinReport> = {}) {
  chain.start({ ...report, ...brought });
  chain.stampDone();
}

/** The wait before the next thing: nothing shows a moment earlier. */
function comesAfter(milliseconds: number, next: string) {
  jest.advanceTimersByTime(milliseconds - 1);
  expect(step()).toBe('pause');
  jest.advanceTimersByTime(1);
  expect(step()).toBe(next);
}

beforeEach(() => {
  jest.useFakeTimers();
  chain = createRevealChain();
});
afterEach(() => jest.useRealTimers());

test('without a quiz: stamp, slot machine, summary', () => {
  chain.start(report);
  expect(step()).toBe('stamp');
  chain.stampDone();
  comesAfter(400, 'slots');
  chain.slotsDone();
  comesAfter(400, 'summary');
  expect(chain.getState().summary).toBe(report.summary);
  chain.summaryDone();
  expect(chain.getState()).toMatchObject({ step: 'idle', summary: {} });
});

test('with nothing to sum up it ends after the slot machine', () => {
  begin({ summary: { hero: undefined } });
  comesAfter(400, 'slots');
  chain.slotsDone();
  expect(step()).toBe('idle');
});

test('of a card and a question only the card is played, and its row comes however it ended', () => {
  begin({ card, question });
  comesAfter(400, 'invitation');
  chain.play();
  comesAfter(300, 'cardQuiz');
  expect(chain.getState()).toMatchObject({ cardInPlay: card, card: undefined, question });
  chain.cardQuizClosed();
  expect(chain.getState().cardInPlay).toBeUndefined();
  comesAfter(400, 'slots');
  expect(rows()).toEqual(['Посещение', 'Куиз бонус']);
});

test.each([
  [true, ['Посещение', 'Правилен отговор!']],
  [false, ['Посещение']],
])('the question of the site, answered rightly: %s', (correct, labels) => {
  begin({ question });
  comesAfter(400, 'invitation');
  chain.play();
  comesAfter(300, 'siteQuiz');
  chain.answered(correct);
  chain.siteQuizClosed();
  expect(chain.getState().question).toBeUndefined();
  comesAfter(400, 'slots');
  expect(rows()).toEqual(labels);
});

test('a declined quiz leads to the slot machine, the back button ends everything', () => {
  begin({ card });
  comesAfter(400, 'invitation');
  chain.decline();
  comesAfter(400, 'slots');
  expect(rows()).toEqual(['Посещение']);

  chain.stop();
  begin({ card });
  comesAfter(400, 'invitation');
  chain.leave();
  jest.runAllTimers();
  expect(step()).toBe('idle');
});

test('a second tap, a late callback or a new check-in in between moves nothing', () => {
  begin({ question });
  chain.stampDone();
  chain.start({ ...report, rows: [] });
  comesAfter(400, 'invitation');
  chain.decline();
  chain.play();
  chain.siteQuizClosed();
  comesAfter(400, 'slots');
  expect(rows()).toEqual(['Посещение']);
});

test('when the page closes during a wait, nothing more comes', () => {
  begin({ card, isWinner: true });
  chain.stop();
  jest.runAllTimers();
  expect(chain.getState()).toMatchObject({ step: 'idle', rows: [], isWinner: false });
  expect(chain.getState().card).toBeUndefined();
});
