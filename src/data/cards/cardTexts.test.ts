import { listProblems } from '@/testing/listProblems';
import { findTypographyMistakes } from '@/testing/findTypographyMistakes';
import { CARD_NAMES } from './names';
import { SERIES_DESCRIPTIONS } from './seriesTexts';

const cards = Object.entries(CARD_NAMES);

/** Pairs of ids with the same text. */
function findDuplicates(texts: [id: string, text: string][]): [string, string][] {
  const duplicates: [string, string][] = [];
  texts.forEach(([id, text], index) => {
    for (const [otherId, otherText] of texts.slice(index + 1)) {
      if (otherText === text) duplicates.push([id, otherId]);
    }
  });
  return duplicates;
}

test('names and titles fit on a card', () => {
  const problems = cards.flatMap(([id, { nameBg, titleBg }]) =>
    [
      ...listProblems({
        [`name of ${nameBg.length} letters`]: nameBg.length < 5 || nameBg.length > 35,
        [`title of ${titleBg.length} letters`]: titleBg.length < 8 || titleBg.length > 39,
      }),
      ...findTypographyMistakes(nameBg),
      ...findTypographyMistakes(titleBg),
    ].map((problem) => `${id}: ${problem}`),
  );
  expect(problems).toEqual([]);
  expect(cards).toHaveLength(105);
});

test('each card has its own name and, except for two cards, its own title', () => {
  expect(findDuplicates(cards.map(([id, card]) => [id, card.nameBg]))).toEqual([]);
  expect(findDuplicates(cards.map(([id, card]) => [id, card.titleBg]))).toEqual([
    ['nikola-kavhan', 'hristo-ivanov-golemiya'],
  ]);
});

test('texts that are in several tables are the same in all of them', () => {
  expect(CARD_NAMES['benkovski']?.titleBg).toBe(CARD_NAMES['hvarkovatata-cheta']?.nameBg);
  expect(SERIES_DESCRIPTIONS['series-rakovski']).toBe(CARD_NAMES['bonus-rakovski']?.nameBg);
  expect(SERIES_DESCRIPTIONS['series-levski']).toBe(CARD_NAMES['bonus-levski']?.nameBg);
});

test('each series has its own short description', () => {
  const series = Object.entries(SERIES_DESCRIPTIONS);
  expect(series.filter(([, text]) => text.length > 50 || findTypographyMistakes(text).length)).toEqual([]);
  expect(findDuplicates(series)).toEqual([]);
  expect(series).toHaveLength(17);
});
