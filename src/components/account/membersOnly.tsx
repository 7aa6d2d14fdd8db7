import type { ComponentType } from 'react';

import { useAuthStore } from '@/stores/useAuthStore';

import { GuestLoginPrompt } from './GuestLoginPrompt';

/** A screen that needs an account. Guests see the invitation in its place, and the screen once they have signed in. */
export function membersOnly<P extends object>(Screen: ComponentType<P>): ComponentType<P> {
  return function MembersOnly(props: P) {
    const isMember = useAuthStore((state) => state.isAuthenticated);
    return isMember ? <Screen {...props} /> : <GuestLoginPrompt />;
  };
}
