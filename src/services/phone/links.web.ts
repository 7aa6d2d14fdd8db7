import { Linking } from 'react-native';

import type { Links } from './links.types';

/** Browsers claim that they can open "intent:" URLs, but ignore them. */
export const links: Links = {
  leadToApps: false,
  canOpen: async (address) => !address.startsWith('intent:'),
  open: async (address) => void (await Linking.openURL(address)),
};
