/**
 * Links that open the app. The provider's answer to a sign-in is one too, and whoever asked for it is listening: as a
 * page it would lie over the screen that waits.
 */
export function redirectSystemPath({ path, initial }: { path: string; initial: boolean }): string {
  if (!path.includes('auth/callback')) return path;
  return initial ? '/' : '';
}
