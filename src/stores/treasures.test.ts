import { waitUntilIdle } from '@/testing/waitUntilIdle';

import { resetPlayerData } from './player/playerData';
import { useArtifactStore } from './useArtifactStore';
import { useAuthStore, type UserProfile } from './useAuthStore';
import { useCardQuizStore } from './useCardQuizStore';
import { useMythStore } from './useMythStore';
import { useNTOVisitStore } from './useNTOVisitStore';

/** The data on the server, by player. */
const mockMyths: Record<string, Record<string, string[]>> = {};
const mockFinds: Record<string, string[]> = {};
const mockCalls: string[] = [];
let mockNetwork = true;
/** Answers are delayed until this resolves. */
let mockDelay: Promise<void> | undefined;

jest.mock('@/services/server/backend', () => {
  const lists: Record<string, string> = {
    place: 'places_visited',
    creature: 'creatures_discovered',
    item: 'items_discovered',
    legend: 'legends_read',
  };
  const answer = async (data: () => unknown) => {
    const said = mockNetwork
      ? { data: data(), error: null }
      : { data: null, error: { message: 'no network' } };
    await mockDelay;
    return said;
  };
  return {
    getBackendClient: async () => ({
      rpc: (name: string, values: Record<string, string>) =>
        answer(() => {
          mockCalls.push(name);
          if (name !== 'discover_myth_entity') return null;
          const list = lists[values.p_entity_type!]!;
          const myths = (mockMyths[values.p_user_id!] ??= {});
          return (myths[list] = [...(myths[list] ?? []), values.p_entity_slug!]);
        }),
      from: (table: string) => ({
        select: () => ({
          eq: (_: string, player: string) => {
            const finds = () => (mockFinds[player] ?? []).map((slug) => ({ artifacts: { slug } }));
            return Object.assign(table === 'user_artifacts' ? answer(finds) : {}, {
              maybeSingle: () => answer(() => (table === 'users' ? null : (mockMyths[player] ?? null))),
            });
          },
        }),
      }),
    }),
  };
});

async function signIn(id: string) {
  useAuthStore.setState({ isAuthenticated: true, user: { id } as UserProfile });
  await waitUntilIdle();
}

async function signOut() {
  resetPlayerData();
  useAuthStore.setState({ isAuthenticated: false, user: null });
  await waitUntilIdle();
}

const myths = () => useMythStore.getState();
const artifacts = () => useArtifactStore.getState();
const totalXP = () => useNTOVisitStore.getState().totalXP;

beforeEach(async () => {
  // Failed reports are sent again after a second, which the tests do not wait for.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  mockNetwork = true;
  await signOut();
});
afterEach(() => jest.useRealTimers());

test('shows each player only their own treasures, also after they come back', async () => {
  await signIn('anna');
  await myths().discoverCreature('zmey');
  await useCardQuizStore.getState().markPassed('evridika');
  await artifacts().findAtSite(29, new Set([29]));
  await waitUntilIdle();
  await signOut();

  await signIn('boris');
  expect(myths().isCreatureDiscovered('zmey')).toBe(false);
  expect(useCardQuizStore.getState().hasPassed('evridika')).toBe(false);
  expect(artifacts().foundCount()).toBe(0);
  await myths().visitPlace('tatul');
  await waitUntilIdle();
  await signOut();

  mockNetwork = false;
  await signIn('anna');
  expect(myths().discoveredCount()).toEqual({ creatures: 1, items: 0, places: 0, legends: 0 });
});

test('ignores an answer for a player who has signed out', async () => {
  mockFinds.anna = ['rev-orajia'];
  let arrive = () => {};
  mockDelay = new Promise((resolve) => (arrive = resolve));
  await signIn('anna');
  await signOut();
  mockDelay = undefined;
  await signIn('boris');
  arrive();
  await waitUntilIdle();
  expect(artifacts().foundCount()).toBe(0);
});

test('pays a discovery once, and sends it later when there is no network', async () => {
  await signIn('clara');
  mockNetwork = false;
  const before = totalXP();
  expect(await Promise.all([myths().discoverItem('zhiva-voda'), myths().discoverItem('zhiva-voda')])).toEqual(
    [true, false],
  );
  await myths().readLegend('tatul');
  expect(totalXP() - before).toBe(30);
  await waitUntilIdle();
  expect(mockMyths.clara).toBeUndefined();

  mockNetwork = true;
  mockMyths.clara = { places_visited: ['perperikon'] };
  await myths().syncWithSupabase();
  expect(mockMyths.clara).toEqual({
    places_visited: ['perperikon'],
    items_discovered: ['zhiva-voda'],
    legends_read: ['tatul'],
  });
  expect(myths().isPlaceVisited('perperikon')).toBe(true);
});

test.each([
  [[], 0, {}],
  [[123], 0, { creatures_discovered: ['zmey'] }],
  [[55], 1, { places_visited: ['perperikon'], items_discovered: ['oganyat-na-perperikon'] }],
  [[52], 1, { places_visited: ['nos-kaliakra'], creatures_discovered: ['yuda'] }],
])('reveals the myths of earlier visits to %j without XP', async (visited, places, found) => {
  await signIn(`visitor ${visited}`);
  const before = totalXP();
  expect(await myths().syncVisitedPlaces(new Set(visited))).toBe(places);
  expect(await myths().syncVisitedPlaces(new Set(visited))).toBe(0);
  expect(myths().userProgress).toMatchObject(found);
  expect(totalXP()).toBe(before);
});

test('pays a place from an earlier visit once, when its stamp is collected', async () => {
  await signIn('old hand');
  await myths().syncVisitedPlaces(new Set([55]));
  const before = totalXP();
  await myths().visitPlace('perperikon');
  await myths().visitPlace('perperikon');
  expect(totalXP() - before).toBe(50);
});

test('returns one artifact for a check-in, in the order of the catalogue, and never the same twice', async () => {
  mockFinds.dora = ['rev-orajia'];
  await signIn('dora');
  const visited = new Set([97]);
  expect(await artifacts().findAtSite(97, visited)).toBeUndefined();
  expect((await artifacts().findAtSite(67, visited.add(67)))?.artifact.slug).toBe('levski-pistolet');
  expect(await artifacts().findAtSite(67, visited)).toBeUndefined();
  await waitUntilIdle();
  expect(mockCalls).toContain('try_unlock_artifact');
  expect(artifacts().foundSlugs).toEqual(new Set(['rev-orajia', 'levski-pistolet']));
});
