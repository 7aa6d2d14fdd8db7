import { DEFAULT_PLAYER_NAME, getPlayerName } from '@/rules/player';
import { useAuthStore } from '@/stores/useAuthStore';
import { useTc } from '@/translations/useTc';

/** The name of the player. Only the default one is translated: somebody may be called like a town. */
export function useOwnName(): string {
  const name = useAuthStore((state) => getPlayerName(state.user));
  const tc = useTc();
  return name === DEFAULT_PLAYER_NAME ? tc(name) : name;
}
