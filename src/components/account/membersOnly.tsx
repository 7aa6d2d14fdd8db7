import type { ComponentType } from 'react';

import { useAuthStore } from '@/stores/useAuthStore';

import { GuestLoginPrompt } from './GuestLoginPrompt';

/** Wraps a screen that needs an account. Guests see a login prompt in its place, with an optional preview. */
export function membersOnly<P extends object>(
  Screen: ComponentType<P>,
  Preview?: ComponentType,
): ComponentType<P> {
  return function MembersOnly(props: P) {
    const isMember = useAuthStore((state) => state.isAuthenticated);
    if (isMember) return <Screen {...props} />;
    return <GuestLoginPrompt>{Preview && <Preview />}</GuestLoginPrompt>;
  };
}
