import { HEROES } from '@/data/heroes';
import { HERO_QUOTES } from '@/data/heroes/quotes';
import { listProblems } from '@/testing/listProblems';
import { findTypographyMistakes } from '@/testing/findTypographyMistakes';

import { HERO_BIOGRAPHIES } from '.';

test('each biography has five or six paragraphs, of which the second one is the longest', async () => {
  const problems = await Promise.all(
    HEROES.map(async ({ slug }) => {
      const { biographyBg } = (await HERO_BIOGRAPHIES[slug]!()).life;
      const paragraphs = biographyBg.split('\n\n');
      const longest = Math.max(...paragraphs.map((paragraph) => paragraph.length));
      return [
        ...paragraphs.flatMap(findTypographyMistakes),
        ...listProblems({
          length: biographyBg.length < 929 || biographyBg.length > 1436,
          'number of paragraphs': paragraphs.length < 5 || paragraphs.length > 6,
          'second paragraph is not the longest': paragraphs[1]!.length < longest,
        }),
      ].map((problem) => `${slug}: ${problem}`);
    }),
  );
  expect(problems.flat()).toEqual([]);
});

test('quotes are short and have quotation marks', () => {
  const wrong = Object.values(HERO_QUOTES).filter(
    (quote) => !/^„.{24,74}[.!?]"$/.test(quote) || findTypographyMistakes(quote).length,
  );
  expect(wrong).toEqual([]);
});
