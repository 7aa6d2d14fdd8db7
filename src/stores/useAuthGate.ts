import { create } from 'zustand';

import { useAuthStore } from './useAuthStore';

type AuthGate = {
  gateModalVisible: boolean;
  closeGateModal: () => void;
};

export const useAuthGate = create<AuthGate>()((set) => ({
  gateModalVisible: false,
  closeGateModal: () => set({ gateModalVisible: false }),
}));

/** Runs an action that needs an account. Guests are asked to sign in instead, and the action is not run later. */
export function gateAction(action: () => unknown): void {
  if (useAuthStore.getState().isAuthenticated) action();
  else useAuthGate.setState({ gateModalVisible: true });
}
