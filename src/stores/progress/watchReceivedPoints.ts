import { loadTransfers, type PointTransfer } from '@/services/server/transfers';
import { createTaskQueue } from '@/services/tasks';
import { useAuthStore } from '@/stores/useAuthStore';

/**
 * Calls `announce` with the points that other players have sent since the last time, until the returned function is
 * called. The account remembers what was announced, so that each gift is announced on one phone only.
 */
export function watchReceivedPoints(announce: (transfers: readonly PointTransfer[]) => void): () => void {
  const enqueue = createTaskQueue();

  async function check(): Promise<void> {
    const { user } = useAuthStore.getState();
    let unannounced = user ? user.points_received - user.points_announced : 0;
    if (!user || !(unannounced > 0)) return;
    const received = (await loadTransfers(user.id)).filter(({ receiver_id }) => receiver_id === user.id);
    const isSamePlayer = () => useAuthStore.getState().user?.id === user.id;
    if (!isSamePlayer()) return;
    await useAuthStore.getState().updateProfile({ points_announced: user.points_received });
    const news = received.filter(({ amount }) => {
      const isNew = unannounced > 0;
      unannounced -= amount;
      return isNew;
    });
    if (news.length && isSamePlayer()) announce(news);
  }

  const checkInOrder = () =>
    void enqueue(check).catch((error: unknown) => console.warn('Received points:', error));
  checkInOrder();
  return useAuthStore.subscribe((now, before) => {
    if (now.user !== before.user) checkInOrder();
  });
}
