import { Stack } from 'expo-router';

import { colors } from '@/theme';

export const BusinessLayout = () => (
  <Stack screenOptions={{ headerShown: false, contentStyle: { backgroundColor: colors.parchment } }} />
);
