import { pauseCelebrations } from '@/components/reveal/celebrate';

const indexPage = (release: string) =>
  `<script src="/_expo/static/js/web/index-${release}.js" defer></script>`;
const reload = jest.fn();
const stored = new Map<string, string>();

beforeAll(() => {
  jest.useFakeTimers();
  Object.assign(globalThis, {
    document: { documentElement: { innerHTML: indexPage('1') } },
    location: { reload },
    addEventListener: jest.fn(),
    removeEventListener: jest.fn(),
    sessionStorage: {
      getItem: (key: string) => stored.get(key) ?? null,
      setItem: (key: string, value: string) => void stored.set(key, value),
    },
    fetch: async () => new Response(indexPage('2')),
    __loadBundleAsync: async () => {
      throw new Error('gone');
    },
  });
  require('./retryBundleChunks.web.ts');
});

test('reloads the page once for a new release, after the running check-in', async () => {
  const leaveStage = pauseCelebrations();
  const { __loadBundleAsync: load } = globalThis as unknown as { __loadBundleAsync: (path: string) => void };
  load('/stamp.js');
  load('/texts.js');
  await jest.advanceTimersByTimeAsync(60_000);
  expect(reload).not.toHaveBeenCalled();
  leaveStage();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(reload).toHaveBeenCalledTimes(1);
});
