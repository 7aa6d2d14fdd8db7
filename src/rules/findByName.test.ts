import { NAME_SEARCHES } from '@/testing/nameSearches';

import { findByName, indexByName } from './findByName';

const index = indexByName([...new Set(NAME_SEARCHES.map(([, name]) => name))], (name) => ({ names: [name] }));

test.each(NAME_SEARCHES)('"%s" finds "%s": %s', (typed, name, isFound) =>
  expect(findByName(index, typed).includes(name)).toBe(isFound),
);

test('finds nothing by a letter without a sound', () => expect(findByName(index, 'ь')).toEqual([]));

test('keeps the order of the records when nothing is typed', () => {
  const towns = indexByName(['Айтос', 'Варна', 'Русе'], (name) => ({
    names: [name],
    nicknames: name === 'Варна' ? ['Златни пясъци'] : [''],
  }));
  expect(findByName(towns, ' ')).toEqual(['Айтос', 'Варна', 'Русе']);
});
