import { useAuthStore } from '@/stores/useAuthStore';

/**
 * Loads what a store keeps of its player: when the store comes into being, and whenever the phone has gone to
 * somebody else. So no screen has to remember it, and nobody sees the treasures of the one before.
 */
export function followPlayer(load: () => Promise<void>): void {
  void load();
  useAuthStore.subscribe((now, before) => {
    if (now.user?.id !== before.user?.id) void load();
  });
}
