import { readText } from '@/services/storage';
import { runMergeListeners } from '@/stores/player/mergeListeners';
import { useAlertStore } from '@/stores/useAlertStore';
import { useAuthStore, type UserProfile } from '@/stores/useAuthStore';
import { useNTOMissionStore } from '@/stores/useNTOMissionStore';

import { submitTaskPhoto } from './submitTaskPhoto';

/** What the server answers to the photo of each place, or the status of its error. */
const mockAnswers: Record<string, object | number> = {};
const mockCheck = jest.fn();

jest.mock('@/services/server/backend', () => ({
  getBackendClient: async () => ({
    rpc: async () => ({ data: null, error: null }),
    functions: {
      invoke: async (_: string, { body }: { body: { siteName: string } }) => {
        mockCheck(body.siteName);
        const answer = mockAnswers[body.siteName];
        if (typeof answer === 'object') return { data: answer, error: null };
        const error = Object.assign(new Error('Not judged'), { context: { status: answer } });
        return { data: null, error: answer ? error : Object.assign(error, { name: 'FunctionsFetchError' }) };
      },
    },
  }),
}));

const waitUntilIdle = () => new Promise(setImmediate);

const submit = (siteId: number, place: string, uri = `file:///${siteId}.jpg`) =>
  submitTaskPhoto({ siteId, taskIndex: 0, xp: 35, uri, prompt: 'кула', place });

/** Reads and closes all alerts that follow each other. */
async function readAlerts(): Promise<string[]> {
  const titles: string[] = [];
  for (await waitUntilIdle(); useAlertStore.getState().visible; await waitUntilIdle()) {
    titles.push(useAlertStore.getState().title);
    useAlertStore.getState().hide();
  }
  return titles;
}

beforeEach(() => {
  global.fetch = async () => new Response('a picture');
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  useAuthStore.setState({ isAuthenticated: true, user: { id: 'anna' } as UserProfile });
});

test('checks all photos that were kept, and asks for another one where the model refuses', async () => {
  const places = ['Царевец', 'Мадара', 'Шипка', 'Мелник'];
  for (const [index, place] of places.entries()) await submit(index + 1, place);
  expect(await readAlerts()).toEqual(['Снимката е запазена']);

  Object.assign(mockAnswers, {
    Царевец: 503,
    Мадара: 422,
    Шипка: { verified: false },
    Мелник: { verified: true },
  });
  runMergeListeners();
  expect(await readAlerts()).toEqual(['Мадара', 'Не е разпознато', 'Потвърдено!']);
  expect(useNTOMissionStore.getState().completedTasks).toMatchObject([{ siteId: 4 }]);

  mockCheck.mockClear();
  mockAnswers.Царевец = { verified: true };
  runMergeListeners();
  expect(await readAlerts()).toEqual(['Потвърдено!']);
  expect(mockCheck.mock.calls).toEqual([['Царевец']]);
  expect(await readText('waiting-photos')).toBeNull();
});

test('keeps a photo whose player signs out while it is checked', async () => {
  mockAnswers.Рила = 0;
  await submit(5, 'Рила');
  await readAlerts();
  mockAnswers.Рила = { verified: true };
  mockCheck.mockImplementationOnce(() => useAuthStore.setState({ isAuthenticated: false, user: null }));
  runMergeListeners();
  expect(await readAlerts()).toEqual([]);
  expect(await readText('waiting-photos')).toContain('5.jpg');
});

test('does not promise to keep a photo in a browser, which could not store it', async () => {
  mockAnswers.Плиска = 0;
  await submit(6, 'Плиска', 'data:image/jpeg;base64,/9j/4AAQ');
  expect(await readAlerts()).toEqual(['Грешка']);
});
