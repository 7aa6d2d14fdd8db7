import { TestAccountPhone } from '@/testing/testAccountPhone';

import type * as newMarks from './useNewItems';

const ELENA = ['elena@mail.bg', 'secret1'] as const;
const pass = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);

/** Lets the hook run outside of a component. */
jest.mock('react', () => ({
  ...jest.requireActual('react'),
  useMemo: (make: () => unknown) => make(),
  useCallback: (callback: unknown) => callback,
  useDebugValue: () => undefined,
  useSyncExternalStore: (_: unknown, get: () => unknown) => get(),
}));

async function start(phone: TestAccountPhone) {
  const app = phone.start();
  const marks = require('./useNewItems') as typeof newMarks;
  void app.auth().initialize();
  await pass(3_000);
  return { ...app, useMedals: () => marks.useNewItems('seen-medals') };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
});

test('marks items that are won after a sign-in as new, until they have been seen on one of the phones', async () => {
  const first = new TestAccountPhone();
  // Three sites of a route of fifteen are short of its first medal.
  first.backend.add(...ELENA, { xp: 900, visited_nto_ids: [81, 103, 144, 82, 105] });
  let phone = await start(first);
  void phone.auth().signIn(...ELENA);
  await pass(3_000);
  expect(phone.visits().visitedIds.size).toBe(5);
  expect(phone.useMedals().isNew('april-uprising-bronze')).toBe(false);
  expect(phone.useMedals().isNew('april-uprising-silver')).toBe(true);

  const second = new TestAccountPhone();
  second.backend = first.backend;
  const other = await start(second);
  void other.auth().signIn(...ELENA);
  await pass(3_000);
  other.useMedals().markSeen(['april-uprising-silver']);
  await pass(1_000);

  phone = await start(first);
  expect(phone.useMedals().isNew('april-uprising-silver')).toBe(false);
});
