import { useCallback, useState } from 'react';

import { useAuthStore } from '@/stores/useAuthStore';

export interface AuthGate {
  isGuest: boolean;
  /** Runs the action of a signed-in player. A guest's is dropped, and the invitation opens in its place. */
  gateAction: (action: () => unknown) => void;
  gateModalVisible: boolean;
  closeGateModal: () => void;
}

/** What only players with an account may do. Its invitation is `AuthGateModal`, one a screen. */
export function useAuthGate(): AuthGate {
  const isGuest = useAuthStore((state) => !state.isAuthenticated);
  const [gateModalVisible, setVisible] = useState(false);
  const gateAction = useCallback(
    (action: () => unknown) => {
      if (isGuest) setVisible(true);
      else action();
    },
    [isGuest],
  );
  const closeGateModal = useCallback(() => setVisible(false), []);
  return { isGuest, gateAction, gateModalVisible, closeGateModal };
}
