import { HEROES } from '@/data/heroes';
import { HERO_QUOTES } from '@/data/heroes/quotes';
import { typographyFaults } from '@/testing/typography';

import { HERO_LIVES } from '.';

test('every hero has a life that reads well aloud: five or six paragraphs, the deeds second and longest', async () => {
  const faults = await Promise.all(
    HEROES.map(async ({ slug }) => {
      const { biographyBg } = (await HERO_LIVES[slug]!()).life;
      const paragraphs = biographyBg.split('\n\n');
      const longest = Math.max(...paragraphs.map((paragraph) => paragraph.length));
      return [
        ...paragraphs.flatMap(typographyFaults),
        ...(biographyBg.length < 929 || biographyBg.length > 1436 ? ['length'] : []),
        ...(paragraphs.length < 5 || paragraphs.length > 6 ? ['paragraphs'] : []),
        ...(paragraphs[1]!.length < longest ? ['order'] : []),
      ].map((fault) => `${slug}: ${fault}`);
    }),
  );
  expect(faults.flat()).toEqual([]);
});

test('quotations are short and stand in their marks', () => {
  const wrong = Object.values(HERO_QUOTES).filter(
    (quote) => !/^„.{24,74}[.!?]"$/.test(quote) || typographyFaults(quote).length,
  );
  expect(wrong).toEqual([]);
});
