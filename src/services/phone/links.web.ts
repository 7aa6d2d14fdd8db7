import { Linking } from 'react-native';

import type { Links } from './links.types';

/** A browser says that it can open everything, and does nothing with an "intent:". */
export const links: Links = {
  leadToApps: false,
  canOpen: async (address) => !address.startsWith('intent:'),
  open: async (address) => void (await Linking.openURL(address)),
};
