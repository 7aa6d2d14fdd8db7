import { takeStage } from '@/components/reveal/celebrate';

const page = (release: string) => `<script src="/_expo/static/js/web/index-${release}.js" defer></script>`;
const reload = jest.fn();
const stored = new Map<string, string>();

beforeAll(() => {
  jest.useFakeTimers();
  Object.assign(globalThis, {
    document: { documentElement: { innerHTML: page('1') } },
    location: { reload },
    addEventListener: jest.fn(),
    removeEventListener: jest.fn(),
    sessionStorage: {
      getItem: (key: string) => stored.get(key) ?? null,
      setItem: (key: string, value: string) => void stored.set(key, value),
    },
    fetch: async () => new Response(page('2')),
    __loadBundleAsync: async () => {
      throw new Error('gone');
    },
  });
  require('./lateParts.web');
});

test('a new release waits for the end of a check-in, and loads the page once', async () => {
  const leaveStage = takeStage();
  const { __loadBundleAsync: load } = globalThis as unknown as { __loadBundleAsync: (path: string) => void };
  load('/stamp.js');
  load('/texts.js');
  await jest.advanceTimersByTimeAsync(60_000);
  expect(reload).not.toHaveBeenCalled();
  leaveStage();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(reload).toHaveBeenCalledTimes(1);
});
