import { Stack } from 'expo-router';

import { colors } from '@/theme';

/** Every page of the portal draws its own head. */
export const BusinessLayout = () => (
  <Stack screenOptions={{ headerShown: false, contentStyle: { backgroundColor: colors.parchment } }} />
);
