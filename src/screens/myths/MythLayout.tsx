import { Stack } from 'expo-router';

import { NIGHT } from '@/components/myths/night';

const fullScreen = { presentation: 'fullScreenModal' } as const;

/** A legend leads to the next one: each page lies on the one before, and what is told there goes on. */
export const MythLayout = () => (
  <Stack screenOptions={{ headerShown: false, contentStyle: { backgroundColor: NIGHT.ground } }}>
    <Stack.Screen name="creature/[slug]/ar" options={fullScreen} />
    <Stack.Screen name="item/[slug]/ar" options={fullScreen} />
  </Stack>
);
