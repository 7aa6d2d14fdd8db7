import { listOf, isText, parse, writeText } from '@/services/storage';

import { keepOnPhone } from './kept';

test('ignores what was read before the player left', async () => {
  await writeText('unlocked-songs', '["boyat-nastana"]');
  let songs: readonly string[] = [];
  const phone = keepOnPhone<readonly string[]>({
    keys: ['unlocked-songs'],
    get: () => songs,
    set: (all) => (songs = all),
    fromTexts: (texts) => parse(texts['unlocked-songs'], listOf(isText), []),
    toTexts: (all) => ({ 'unlocked-songs': all.length ? JSON.stringify(all) : null }),
    replay: (stored) => stored,
  });
  const reading = phone.load();
  await Promise.resolve();
  await phone.replace([]);
  await reading;
  expect(songs).toEqual([]);
});
