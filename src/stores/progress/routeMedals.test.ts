import AsyncStorage from '@react-native-async-storage/async-storage';

import { getReachedMedals } from '@/rules/medals';
import { readJson, writeText, type TypeGuard } from '@/services/storage';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';

import { resetPlayerData } from '../player/playerData';
import { awardMedals, takePendingMedal } from './routeMedals';

jest.mock('@/services/server/backend', () => ({ getBackendClient: () => new Promise(() => {}) }));

const anything = ((value: unknown) => value !== undefined) as TypeGuard<unknown>;
const route = { id: 'levski-path', name: 'Пътят на Левски', badge: { name: 'Следотърсач' } };
const key = 'route-medals-seen-levski-path';
/** The XP of each payment. */
const credited = jest.fn((_xp: number) => undefined);
const { creditXP } = useNTOVisitStore.getState();
const points = () => useNTOVisitStore.getState().totalXP;

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  await AsyncStorage.clear();
  resetPlayerData();
  credited.mockClear();
  useNTOVisitStore.setState({
    creditXP: (wins, reason) => {
      credited([wins].flat().reduce((sum, { xp }) => sum + xp, 0));
      return creditXP(wins, reason);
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
])('a route of %i sites has its medals at %j visits', (sites, [bronze, silver, gold]) => {
  const first = (tier: 'bronze' | 'silver' | 'gold') =>
    Array.from({ length: sites }, (_, index) => index + 1).find((v) =>
      getReachedMedals(sites, v).includes(tier),
    ) ?? Infinity;
  expect([first('bronze'), first('silver'), first('gold')]).toEqual([bronze, silver, gold]);
});

test('pays all medals of a complete route once, and saves the gold medal for the home page', async () => {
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

test('returns a medal only once when it is called twice at the same time', async () => {
  expect(await Promise.all([awardMedals(route, ['bronze']), awardMedals(route, ['bronze'])])).toEqual([
    { tier: 'bronze', missionComplete: false },
    { missionComplete: false },
  ]);
});

test('returns nothing when the phone cannot be read or written, and pays once when it is called again', async () => {
  jest.mocked(AsyncStorage.getItem).mockRejectedValueOnce(new Error('no disk'));
  expect(await awardMedals(route, ['bronze'])).toEqual({ missionComplete: false });
  expect(credited).not.toHaveBeenCalled();
  jest.mocked(AsyncStorage.multiSet).mockRejectedValueOnce(new Error('disk full'));
  expect(await awardMedals(route, ['bronze'])).toEqual({ missionComplete: false });

  expect(await awardMedals(route, ['bronze'])).toEqual({ tier: 'bronze', missionComplete: false });
  expect(points()).toBe(100);
});

test('saves the XP before the record, so that none is lost when the app is killed in between', async () => {
  const write = jest.mocked(AsyncStorage.multiSet).mockClear();
  await awardMedals({ ...route, id: 'revival' }, ['bronze']);
  const written = write.mock.calls.flatMap(([entries]) => entries.map(([one]) => one));
  const [first, second] = ['nto-unsent-credits', 'route-medals-seen-revival'].map((one) =>
    written.indexOf(one),
  );
  expect(first).toBeGreaterThanOrEqual(0);
  expect(second).toBeGreaterThan(first!);
});

test('replaces an invalid record without paying, and pays later medals', async () => {
  await writeText(key, '{"bronze":');
  expect(await awardMedals(route, ['bronze'])).toEqual({ missionComplete: false });
  expect(await awardMedals(route, ['bronze', 'silver'])).toEqual({ tier: 'silver', missionComplete: false });
  expect(credited.mock.calls).toEqual([[300]]);
});

test('ignores an invalid pending medal', async () => {
  await writeText('pending-medal-reveal', '{"tier":"platinum"}');
  expect(await takePendingMedal()).toBeNull();
  expect(await AsyncStorage.getItem('pending-medal-reveal')).toBeNull();
});
