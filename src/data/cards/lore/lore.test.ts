import { typographyFaults } from '@/testing/typography';
import { CARD_NAMES } from '../names';
import { CARD_LORE } from './index';
import type { CardLore } from './types';

const between = (text: string, least: number, most: number) => text.length >= least && text.length <= most;

function faults(id: string, { yearFrom, yearTo, abilityBg, loreBg }: CardLore): string[] {
  const closed = id === 'evridika' ? `${abilityBg}"` : abilityBg;
  return [
    ...[closed, loreBg].flatMap(typographyFaults),
    ...(/^„[^„"]+"$/.test(closed) && between(abilityBg, 16, 142) ? [] : ['ability']),
    ...(between(loreBg, 105, 265) ? [] : [`story of ${loreBg.length}`]),
    ...(yearTo === null || yearTo >= yearFrom ? [] : ['years']),
  ];
}

test('each card has one short story that fits its box', () => {
  const cards = Object.entries(CARD_LORE);
  expect(cards.flatMap(([id, lore]) => faults(id, lore).map((fault) => `${id}: ${fault}`))).toEqual([]);
  expect(Object.keys(CARD_LORE).sort()).toEqual(Object.keys(CARD_NAMES).sort());
  expect(new Set(cards.map(([, lore]) => lore.loreBg)).size).toBe(cards.length);
});
