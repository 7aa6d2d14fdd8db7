import { Redirect } from 'expo-router';
import type { ComponentType } from 'react';

/** Written out in full, so that the bundler sees it and leaves the page out of a released app. */
export const DevTestPage: ComponentType =
  __DEV__ || process.env.EXPO_PUBLIC_DEV_TOOLS === '1'
    ? (require('./DevTestPage') as typeof import('./DevTestPage')).DevTestPage
    : () => <Redirect href="/(tabs)/home" />;
