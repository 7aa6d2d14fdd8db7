import { Redirect } from 'expo-router';
import type { ComponentType } from 'react';

/** The condition is written out, so that the bundler can leave the page out of a release. */
export const DevTestPage: ComponentType =
  __DEV__ || process.env.EXPO_PUBLIC_DEV_TOOLS === '1'
    ? (require('./DevTestPage') as typeof import('./DevTestPage')).DevTestPage
    : () => <Redirect href="/(tabs)/home" />;
