import { listProblems } from '@/testing/listProblems';
import { findTypographyMistakes } from '@/testing/findTypographyMistakes';
import { CARD_NAMES } from '../names';
import { CARD_LORE } from './index';
import type { CardLore } from './types';

const hasLength = (text: string, min: number, max: number) => text.length >= min && text.length <= max;

function findProblems(id: string, { yearFrom, yearTo, abilityBg, loreBg }: CardLore): string[] {
  // The quotation of Eurydice has no closing mark on purpose.
  const ability = id === 'evridika' ? `${abilityBg}"` : abilityBg;
  return [
    ...[ability, loreBg].flatMap(findTypographyMistakes),
    ...listProblems({
      ability: !/^„[^„"]+"$/.test(ability) || !hasLength(abilityBg, 16, 142),
      [`story of ${loreBg.length} letters`]: !hasLength(loreBg, 105, 265),
      years: yearTo !== null && yearTo < yearFrom,
    }),
  ];
}

test('each card has its own story, which fits on the card', () => {
  const cards = Object.entries(CARD_LORE);
  const problems = cards.flatMap(([id, lore]) =>
    findProblems(id, lore).map((problem) => `${id}: ${problem}`),
  );
  expect(problems).toEqual([]);
  expect(Object.keys(CARD_LORE).sort()).toEqual(Object.keys(CARD_NAMES).sort());
  expect(new Set(cards.map(([, lore]) => lore.loreBg)).size).toBe(cards.length);
});
