import AsyncStorage from '@react-native-async-storage/async-storage';

import {
  isNumber,
  isString,
  isListOf,
  isUndefinedOr,
  readJson,
  readText,
  isRecordOf,
  removeKeys,
  hasShape,
  writeJson,
  writeText,
} from './storage';

beforeEach(() => AsyncStorage.clear());

test('writes and removes a key in the order of the calls', async () => {
  void writeText('seen-medals', '1');
  void writeText('seen-medals', '2');
  void removeKeys(['seen-medals']);
  void writeText('seen-medals', '3');
  expect(await readText('seen-medals')).toBe('3');
});

test('a failed write does not stop the next one', async () => {
  jest.mocked(AsyncStorage.multiSet).mockRejectedValueOnce(new Error('disk full'));
  await expect(writeText('seen-medals', '1')).rejects.toThrow('disk full');
  await writeText('seen-medals', '2');
  expect(await readText('seen-medals')).toBe('2');
});

const visit = hasShape<{ id: number; at?: string }>({ id: isNumber, at: isUndefinedOr(isString) });

test.each([
  ['incomplete JSON', '[1,2', isListOf(isNumber)],
  ['another type', '{"a":1}', isListOf(isNumber)],
  ['a wrong member', '[1,"2"]', isListOf(isNumber)],
  ['an infinite number', '[1e999]', isListOf(isNumber)],
  ['a list in place of a record', '["x"]', isRecordOf(isString)],
  ['a missing field', '[{"at":"x"}]', isListOf(visit)],
  ['null', 'null', isRecordOf(isString)],
])('returns the fallback for %s', async (_, stored, check) => {
  await writeText('seen-medals', stored);
  expect(await readJson<unknown>('seen-medals', check, 'fallback')).toBe('fallback');
});

test('returns a value with the expected shape', async () => {
  await writeJson('seen-medals', [{ id: 1 }, { id: 2, at: 'now' }]);
  expect(await readJson('seen-medals', isListOf(visit), [])).toEqual([{ id: 1 }, { id: 2, at: 'now' }]);
});
