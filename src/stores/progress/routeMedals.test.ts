import AsyncStorage from '@react-native-async-storage/async-storage';

import { medalsReached } from '@/rules/medals';
import { readJson, writeText, type Check } from '@/services/storage';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';

import { resetPlayerData } from '../player/playerData';
import { awardMedals, takePendingMedal } from './routeMedals';

jest.mock('@/services/server/backend', () => ({ backend: () => new Promise(() => {}) }));

const anything = ((value: unknown) => value !== undefined) as Check<unknown>;
const route = { id: 'levski-path', name: 'Пътят на Левски', badge: { name: 'Следотърсач' } };
const key = 'route-medals-seen-levski-path';
/** The XP of each credit. */
const credited = jest.fn((_xp: number) => undefined);
const { credit } = useNTOVisitStore.getState();
const points = () => useNTOVisitStore.getState().totalXP;

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  await AsyncStorage.clear();
  resetPlayerData();
  credited.mockClear();
  useNTOVisitStore.setState({
    credit: (wins, reason) => {
      credited([wins].flat().reduce((sum, { xp }) => sum + xp, 0));
      return credit(wins, reason);
    },
  });
});

test.each([
  [1, [1, Infinity, 1]],
  [5, [2, 3, 5]],
  [8, [3, 5, 8]],
  [9, [3, 6, 9]],
  [11, [4, 7, 11]],
  [12, [4, 8, 12]],
  [14, [5, 9, 14]],
  [15, [5, 9, 15]],
])('a route of %i sites gives its medals at %j', (sites, [bronze, silver, gold]) => {
  const first = (tier: 'bronze' | 'silver' | 'gold') =>
    Array.from({ length: sites }, (_, index) => index + 1).find((v) =>
      medalsReached(sites, v).includes(tier),
    ) ?? Infinity;
  expect([first('bronze'), first('silver'), first('gold')]).toEqual([bronze, silver, gold]);
});

test('a finished route pays once, all of it, and leaves the gold medal for the home page', async () => {
  expect(await awardMedals(route, ['bronze', 'silver', 'gold'])).toEqual({
    tier: 'gold',
    missionComplete: true,
  });
  expect(credited.mock.calls).toEqual([[1400]]);
  expect(await readJson(key, anything, null)).toEqual(['bronze', 'silver', 'gold', 'mission-complete-shown']);

  expect(await awardMedals(route, ['bronze', 'silver', 'gold'])).toEqual({ missionComplete: false });
  expect(credited).toHaveBeenCalledTimes(1);

  expect(await takePendingMedal()).toMatchObject({ tier: 'gold', badgeName: 'Следотърсач' });
  expect(await takePendingMedal()).toBeNull();
});

test('a page that asks twice in one breath reveals one medal', async () => {
  expect(await Promise.all([awardMedals(route, ['bronze']), awardMedals(route, ['bronze'])])).toEqual([
    { tier: 'bronze', missionComplete: false },
    { missionComplete: false },
  ]);
});

test('a record that cannot be read or written shows nothing, and the next opening tries again and pays once', async () => {
  jest.mocked(AsyncStorage.getItem).mockRejectedValueOnce(new Error('no disk'));
  expect(await awardMedals(route, ['bronze'])).toEqual({ missionComplete: false });
  expect(credited).not.toHaveBeenCalled();
  jest.mocked(AsyncStorage.multiSet).mockRejectedValueOnce(new Error('disk full'));
  expect(await awardMedals(route, ['bronze'])).toEqual({ missionComplete: false });

  expect(await awardMedals(route, ['bronze'])).toEqual({ tier: 'bronze', missionComplete: false });
  expect(points()).toBe(100);
});

test('the points are written first, so that an app that is killed in between loses none', async () => {
  const write = jest.mocked(AsyncStorage.multiSet).mockClear();
  await awardMedals({ ...route, id: 'revival' }, ['bronze']);
  const written = write.mock.calls.flatMap(([entries]) => entries.map(([one]) => one));
  const [first, second] = ['nto-unsent-credits', 'route-medals-seen-revival'].map((one) =>
    written.indexOf(one),
  );
  expect(first).toBeGreaterThanOrEqual(0);
  expect(second).toBeGreaterThan(first!);
});

test('rubbish in the record is mended without paying; later medals count again', async () => {
  await writeText(key, '{"bronze":');
  expect(await awardMedals(route, ['bronze'])).toEqual({ missionComplete: false });
  expect(await awardMedals(route, ['bronze', 'silver'])).toEqual({ tier: 'silver', missionComplete: false });
  expect(credited.mock.calls).toEqual([[300]]);
});

test('a pending medal that makes no sense is dropped', async () => {
  await writeText('pending-medal-reveal', '{"tier":"platinum"}');
  expect(await takePendingMedal()).toBeNull();
  expect(await AsyncStorage.getItem('pending-medal-reveal')).toBeNull();
});
