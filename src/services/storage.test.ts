import AsyncStorage from '@react-native-async-storage/async-storage';

import {
  isNumber,
  isText,
  listOf,
  optional,
  readJson,
  readText,
  recordOf,
  remove,
  shape,
  writeJson,
  writeText,
} from './storage';

beforeEach(() => AsyncStorage.clear());

test('writes and removes a key in the order of the calls', async () => {
  void writeText('seen-medals', '1');
  void writeText('seen-medals', '2');
  void remove(['seen-medals']);
  void writeText('seen-medals', '3');
  expect(await readText('seen-medals')).toBe('3');
});

test('a failed write does not stop the next one', async () => {
  jest.mocked(AsyncStorage.multiSet).mockRejectedValueOnce(new Error('disk full'));
  await expect(writeText('seen-medals', '1')).rejects.toThrow('disk full');
  await writeText('seen-medals', '2');
  expect(await readText('seen-medals')).toBe('2');
});

const visit = shape<{ id: number; at?: string }>({ id: isNumber, at: optional(isText) });

test.each([
  ['incomplete JSON', '[1,2', listOf(isNumber)],
  ['another type', '{"a":1}', listOf(isNumber)],
  ['a wrong member', '[1,"2"]', listOf(isNumber)],
  ['an infinite number', '[1e999]', listOf(isNumber)],
  ['a list in place of a record', '["x"]', recordOf(isText)],
  ['a missing field', '[{"at":"x"}]', listOf(visit)],
  ['null', 'null', recordOf(isText)],
])('returns the fallback for %s', async (_, stored, check) => {
  await writeText('seen-medals', stored);
  expect(await readJson<unknown>('seen-medals', check, 'fallback')).toBe('fallback');
});

test('returns a value with the expected shape', async () => {
  await writeJson('seen-medals', [{ id: 1 }, { id: 2, at: 'now' }]);
  expect(await readJson('seen-medals', listOf(visit), [])).toEqual([{ id: 1 }, { id: 2, at: 'now' }]);
});
