import { typographyFaults } from '@/testing/typography';
import { CARD_NAMES } from './names';
import { SERIES_DESCRIPTIONS } from './seriesTexts';

const cards = Object.entries(CARD_NAMES);

/** Pairs of ids that share a text. */
function shared(texts: [id: string, text: string][]) {
  return texts.flatMap(([id, text], index) =>
    texts.slice(index + 1).flatMap(([other, its]) => (its === text ? [[id, other]] : [])),
  );
}

test('card names and titles fit their place on a card', () => {
  const misfits = cards.flatMap(([id, { nameBg, titleBg }]) => [
    ...(nameBg.length < 5 || nameBg.length > 35 ? [`${id}: name of ${nameBg.length}`] : []),
    ...(titleBg.length < 8 || titleBg.length > 39 ? [`${id}: title of ${titleBg.length}`] : []),
    ...[...typographyFaults(nameBg), ...typographyFaults(titleBg)].map((fault) => `${id}: ${fault}`),
  ]);
  expect(misfits).toEqual([]);
  expect(cards).toHaveLength(105);
});

test('every card has a name of its own, and two faithful friends share a title', () => {
  expect(shared(cards.map(([id, card]) => [id, card.nameBg]))).toEqual([]);
  expect(shared(cards.map(([id, card]) => [id, card.titleBg]))).toEqual([
    ['nikola-kavhan', 'hristo-ivanov-golemiya'],
  ]);
});

test('texts that other tables repeat stay the same everywhere', () => {
  expect(CARD_NAMES['benkovski']?.titleBg).toBe(CARD_NAMES['hvarkovatata-cheta']?.nameBg);
  expect(SERIES_DESCRIPTIONS['series-rakovski']).toBe(CARD_NAMES['bonus-rakovski']?.nameBg);
  expect(SERIES_DESCRIPTIONS['series-levski']).toBe(CARD_NAMES['bonus-levski']?.nameBg);
});

test('each series has one short line of its own', () => {
  const series = Object.entries(SERIES_DESCRIPTIONS);
  expect(series.filter(([, text]) => text.length > 50 || typographyFaults(text).length)).toEqual([]);
  expect(shared(series)).toEqual([]);
  expect(series).toHaveLength(17);
});
