import { startActivityAsync } from 'expo-intent-launcher';
import { Linking } from 'react-native';

import type { Links } from './links.types';

/** "intent://host/path#Intent;scheme=https;package=…;action=…;end;", which `Linking` would take for a web page. */
function intentOf(address: string) {
  const [, place, rest] = /^intent:(.+)#Intent;(.+;)end;$/.exec(address) ?? [];
  if (!place || !rest) return undefined;
  const field = (name: string) => new RegExp(`(?:^|;)${name}=([^;]+);`).exec(rest)?.[1];
  return {
    action: field('action') ?? 'android.intent.action.VIEW',
    data: `${field('scheme')}:${place}`,
    packageName: field('package'),
  };
}

export const links: Links = {
  leadToApps: true,
  canOpen: async (address) => !!intentOf(address) || Linking.canOpenURL(address),
  open: async (address) => {
    const intent = intentOf(address);
    if (!intent) return void (await Linking.openURL(address));
    const { action, ...params } = intent;
    await startActivityAsync(action, params);
  },
};
