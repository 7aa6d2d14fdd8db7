import { findTypographyMistakes } from '@/testing/findTypographyMistakes';

import { MYTH_CARDS } from './cards';
import { MYTH_CARD_STORIES } from './cardStories';

test('each card with a picture has a legend that fits on the card', () => {
  const withPicture = MYTH_CARDS.filter(({ image }) => image).map(({ id }) => id);
  expect(Object.keys(MYTH_CARD_STORIES).sort()).toEqual(withPicture.sort());
  for (const [id, story] of Object.entries(MYTH_CARD_STORIES)) {
    expect([id, ...findTypographyMistakes(story)]).toEqual([id]);
    expect(story.length).toBeGreaterThanOrEqual(200);
    expect(story.length).toBeLessThanOrEqual(270);
  }
});
