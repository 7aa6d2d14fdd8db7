import { requireNativeModule } from 'expo';
import { Linking } from 'react-native';

import type { Links } from './links.types';

const isIntent = (address: string) => address.startsWith('intent:');

export const links: Links = {
  leadToApps: true,
  canOpen: async (address) => isIntent(address) || Linking.canOpenURL(address),
  open: async (address) => {
    if (!isIntent(address)) return void (await Linking.openURL(address));
    // The native module in `modules/intents` exists only on Android.
    await requireNativeModule<{ open(address: string): Promise<void> }>('Intents').open(address);
  },
};
