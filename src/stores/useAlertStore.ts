import { create } from 'zustand';

export type AlertButton = {
  text: string;
  /** "cancel" is a link under the others, "destructive" a warning, anything else a main button. */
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

/** The app's own alert, from anywhere. A second one takes the place of the first. */
export const appAlert = (title: string, message: string, buttons?: AlertButton[]): void =>
  useAlertStore.getState().show(title, message, buttons);
