import type { PointTransfer } from '@/services/server/transfers';
import { useAuthStore, type UserProfile } from '@/stores/useAuthStore';

import { watchReceivedPoints } from './watchReceivedPoints';

/** The newest first, as the server sends them. */
let mockTransfers: Pick<PointTransfer, 'id' | 'receiver_id' | 'amount'>[] | undefined;

jest.mock('@/services/server/transfers', () => ({
  loadTransfers: async () => {
    if (!mockTransfers) throw new Error('no network');
    return mockTransfers;
  },
}));

const settle = () => new Promise((resolve) => setTimeout(resolve));

/** What the account answers when the profile is loaded again. */
const loadProfile = async (profile: Partial<UserProfile>) => {
  const { user } = useAuthStore.getState();
  useAuthStore.setState({ user: { ...user, ...profile } as UserProfile });
  await settle();
};

test('announces each gift once, and after a failure the next time', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  const announced: string[][] = [];
  useAuthStore.setState({
    user: { id: 'elena', points_received: 150, points_announced: 150 } as UserProfile,
    updateProfile: async (patch) => {
      useAuthStore.setState(({ user }) => ({ user: { ...user, ...patch } as UserProfile }));
    },
  });
  const stop = watchReceivedPoints((transfers) => announced.push(transfers.map(({ id }) => id)));
  await settle();
  expect(announced).toEqual([]);

  mockTransfers = undefined;
  await loadProfile({ points_received: 300 });
  mockTransfers = [
    { id: 'name day', receiver_id: 'elena', amount: 50 },
    { id: 'to boris', receiver_id: 'boris', amount: 500 },
    { id: 'birthday', receiver_id: 'elena', amount: 100 },
    { id: 'known', receiver_id: 'elena', amount: 150 },
  ];
  await loadProfile({});
  await loadProfile({});
  expect(announced).toEqual([['name day', 'birthday']]);

  stop();
  await loadProfile({ points_received: 400 });
  expect(announced).toHaveLength(1);
});
