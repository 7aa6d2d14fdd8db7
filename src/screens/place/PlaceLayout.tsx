import { Stack } from 'expo-router';

import { colors } from '@/theme';

export const PlaceLayout = () => (
  <Stack screenOptions={{ headerShown: false, contentStyle: { backgroundColor: colors.parchment } }}>
    <Stack.Screen name="index" />
    <Stack.Screen name="achievements" />
    <Stack.Screen name="ar" options={{ presentation: 'fullScreenModal' }} />
  </Stack>
);
