import { Linking } from 'react-native';

import type { ExternalLinks } from './externalLinks.types';

/** Browsers claim that they can open "intent:" URLs, but ignore them. */
export const externalLinks: ExternalLinks = {
  canOpenApps: false,
  canOpen: async (address) => !address.startsWith('intent:'),
  open: async (address) => void (await Linking.openURL(address)),
};
