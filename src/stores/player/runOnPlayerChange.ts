import { useAuthStore } from '@/stores/useAuthStore';

/** Loads the data of the current player, now and whenever another player signs in or the player signs out. */
export function runOnPlayerChange(load: () => Promise<void>): void {
  void load();
  useAuthStore.subscribe((now, before) => {
    if (now.user?.id !== before.user?.id) void load();
  });
}
