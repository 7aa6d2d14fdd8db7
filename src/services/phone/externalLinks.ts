import { requireNativeModule } from 'expo';
import { Linking } from 'react-native';

import type { ExternalLinks } from './externalLinks.types';

const isIntent = (address: string) => address.startsWith('intent:');

export const externalLinks: ExternalLinks = {
  canOpenApps: true,
  canOpen: async (address) => isIntent(address) || Linking.canOpenURL(address),
  open: async (address) => {
    if (!isIntent(address)) return void (await Linking.openURL(address));
    // The native module in `modules/intents` exists only on Android.
    await requireNativeModule<{ open(address: string): Promise<void> }>('Intents').open(address);
  },
};
