import { appAlert } from '@/stores/useAlertStore';
import { useLanguageStore } from '@/translations/useLanguageStore';

export function askToSignOut(cancel: string, signOut: () => void): void {
  const { signOutTitle, signOutConfirm, signOutAction } = useLanguageStore.getState().t.settings;
  appAlert(signOutTitle, signOutConfirm, [
    { text: cancel },
    { text: signOutAction, style: 'destructive', onPress: signOut },
  ]);
}
