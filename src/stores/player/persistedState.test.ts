import { isListOf, isString, parseJson, writeText } from '@/services/storage';

import { persistOnPhone } from './persistedState';

test('ignores what was read before the player left', async () => {
  await writeText('unlocked-songs', '["boyat-nastana"]');
  let songs: readonly string[] = [];
  const phone = persistOnPhone<readonly string[]>({
    keys: ['unlocked-songs'],
    get: () => songs,
    set: (all) => (songs = all),
    fromTexts: (texts) => parseJson(texts['unlocked-songs'], isListOf(isString), []),
    toTexts: (all) => ({ 'unlocked-songs': all.length ? JSON.stringify(all) : null }),
    replay: (stored) => stored,
  });
  const reading = phone.load();
  await Promise.resolve();
  await phone.replace([]);
  await reading;
  expect(songs).toEqual([]);
});
