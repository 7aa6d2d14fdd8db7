import { create } from 'zustand';

import { useAuthStore } from './useAuthStore';

type AuthGate = {
  /** Whether the invitation to sign in is open. */
  gateModalVisible: boolean;
  closeGateModal: () => void;
};

export const useAuthGate = create<AuthGate>()((set) => ({
  gateModalVisible: false,
  closeGateModal: () => set({ gateModalVisible: false }),
}));

/** What only players with an account may do, from anywhere. A guest's action is dropped; the invitation opens instead. */
export function gateAction(action: () => unknown): void {
  if (useAuthStore.getState().isAuthenticated) action();
  else useAuthGate.setState({ gateModalVisible: true });
}
