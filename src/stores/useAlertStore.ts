import { create } from 'zustand';

export type AlertButton = {
  text: string;
  /** "cancel" is a link below the others, "destructive" a warning, anything else a main button. */
  style?: string;
  onPress?: () => void;
};

type AlertState = {
  visible: boolean;
  title: string;
  message: string;
  buttons: AlertButton[];
  show: (title: string, message: string, buttons?: AlertButton[]) => void;
  hide: () => void;
};

export const useAlertStore = create<AlertState>()((set) => ({
  visible: false,
  title: '',
  message: '',
  buttons: [],
  show: (title, message, buttons = [{ text: 'OK' }]) => set({ visible: true, title, message, buttons }),
  hide: () => set({ visible: false }),
}));

/** Shows an alert. A second alert replaces the first. */
export const appAlert = (title: string, message: string, buttons?: AlertButton[]): void =>
  useAlertStore.getState().show(title, message, buttons);

/** Resolves when no alert is open. */
export const waitForAlerts = (): Promise<void> =>
  new Promise((resolve) => {
    const resolveIfClosed = ({ visible }: AlertState) => {
      if (visible) return;
      unsubscribe();
      resolve();
    };
    const unsubscribe = useAlertStore.subscribe(resolveIfClosed);
    resolveIfClosed(useAlertStore.getState());
  });
