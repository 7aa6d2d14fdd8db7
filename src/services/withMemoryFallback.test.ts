import { withMemoryFallback } from './withMemoryFallback';

test('keeps a session in memory when it cannot be written', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  const written = new Map([['session', 'old']]);
  let isFull = true;
  const store = withMemoryFallback({
    getItem: async (key) => written.get(key) ?? null,
    setItem: async (key, value) => {
      if (isFull) throw new Error('full');
      written.set(key, value);
    },
    removeItem: async (key) => void written.delete(key),
  });

  await store.setItem('session', 'new');
  expect(await store.getItem('session')).toBe('new');
  await store.removeItem('session');
  expect(await store.getItem('session')).toBeNull();

  isFull = false;
  await store.setItem('session', 'next');
  expect(written.get('session')).toBe('next');
});
