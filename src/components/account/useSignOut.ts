import { useState } from 'react';

import { appAlert } from '@/stores/useAlertStore';
import { useLanguageStore } from '@/translations/useLanguageStore';

/**
 * Asks for confirmation and signs out. `isLeaving` is true meanwhile: the phone first sends the latest progress to the
 * account, which can take a moment.
 */
export function useSignOut(cancel: string, signOut: () => Promise<void>) {
  const [isLeaving, setLeaving] = useState(false);
  const { signOutTitle, signOutConfirm, signOutAction } = useLanguageStore((state) => state.t.settings);

  async function leave() {
    setLeaving(true);
    await signOut();
    setLeaving(false);
  }

  const askToSignOut = () =>
    appAlert(signOutTitle, signOutConfirm, [
      { text: cancel },
      { text: signOutAction, style: 'destructive', onPress: () => void leave() },
    ]);

  return { isLeaving, askToSignOut };
}
