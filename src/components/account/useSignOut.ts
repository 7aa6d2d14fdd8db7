import { useState } from 'react';

import { appAlert } from '@/stores/useAlertStore';
import { useLanguageStore } from '@/translations/useLanguageStore';

/** The question before a sign-out, and whether one is on its way: what was won last is still being handed in. */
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
