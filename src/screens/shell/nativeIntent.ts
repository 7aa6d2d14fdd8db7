/**
 * Chooses the page for a link that opens the app. The sign-in callback opens none: the login screen handles it, and a
 * new page would cover that screen.
 */
export function redirectSystemPath({ path, initial }: { path: string; initial: boolean }): string {
  if (!path.includes('auth/callback')) return path;
  return initial ? '/' : '';
}
