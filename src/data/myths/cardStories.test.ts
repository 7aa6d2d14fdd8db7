import { typographyFaults } from '@/testing/typography';

import { MYTH_CARDS } from './cards';
import { MYTH_CARD_STORIES } from './cardStories';

test('each painted card has one short legend that fits its box', () => {
  const painted = MYTH_CARDS.filter(({ image }) => image).map(({ id }) => id);
  expect(Object.keys(MYTH_CARD_STORIES).sort()).toEqual(painted.sort());
  const faults = Object.entries(MYTH_CARD_STORIES).flatMap(([id, story]) => [
    ...typographyFaults(story).map((fault) => `${id}: ${fault}`),
    ...(story.length < 200 || story.length > 270 ? [`${id}: ${story.length} letters`] : []),
  ]);
  expect(faults).toEqual([]);
});
