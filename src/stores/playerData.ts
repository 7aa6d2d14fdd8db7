/**
 * What a store holds of a player leaves memory when the player does. Each such store hands in its reset once,
 * when it loads; a store that never loaded holds nothing. So the session store needs to know none of them, and
 * none of their tables load at start.
 */
const resets = new Set<() => void>();

export function onPlayerLeaves(reset: () => void): void {
  resets.add(reset);
}

/** At sign-out and account deletion, after the stored keys have gone. One failing reset does not keep the others. */
export function resetPlayerData(): void {
  for (const reset of resets) {
    try {
      reset();
    } catch (error) {
      console.warn('Player data not reset:', error);
    }
  }
}
