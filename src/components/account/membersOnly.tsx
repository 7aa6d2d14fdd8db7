import type { ComponentType } from 'react';

import { useAuthStore } from '@/stores/useAuthStore';

import { GuestLoginPrompt } from './GuestLoginPrompt';

/**
 * A screen that needs an account. Guests see the invitation in its place, with a glimpse of what waits for them, and
 * the screen once they have signed in.
 */
export function membersOnly<P extends object>(
  Screen: ComponentType<P>,
  Glimpse?: ComponentType,
): ComponentType<P> {
  return function MembersOnly(props: P) {
    const isMember = useAuthStore((state) => state.isAuthenticated);
    if (isMember) return <Screen {...props} />;
    return <GuestLoginPrompt>{Glimpse && <Glimpse />}</GuestLoginPrompt>;
  };
}
