import { Stack } from 'expo-router';

import { MYTH_COLORS } from '@/components/myths/mythColors';

const fullScreen = { presentation: 'fullScreenModal' } as const;

/** Related legends open on top of each other. The narration of the page below goes on. */
export const MythLayout = () => (
  <Stack screenOptions={{ headerShown: false, contentStyle: { backgroundColor: MYTH_COLORS.ground } }}>
    <Stack.Screen name="creature/[slug]/ar" options={fullScreen} />
    <Stack.Screen name="item/[slug]/ar" options={fullScreen} />
  </Stack>
);
