import { router, useSegments } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BackButton } from '@/components/ui/ScreenHeader';
import { Button } from '@/components/ui/Button';
import { Screen } from '@/components/ui/Screen';
import { space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { LoginPromptHeader } from './LoginPromptHeader';

/** Replaces a screen that needs an account. `children` preview what the screen shows to members. */
export function GuestLoginPrompt({ children }: { children?: React.ReactNode }) {
  const title = useLanguageStore((state) => state.t.authGate.loginBtn);
  const isOnTab = useSegments()[0] === '(tabs)';
  const { top } = useSafeAreaInsets();
  return (
    <Screen
      narrow
      background="darkParchment"
      // Tabs have the tab bar. Other pages need a back button.
      header={
        !isOnTab && (
          <View style={[styles.back, { paddingTop: top + space.s }]}>
            <BackButton />
          </View>
        )
      }
      contentStyle={styles.middle}
      testID="guest-prompt"
    >
      <LoginPromptHeader onOak isAlone={!children} />
      {children}
      <Button title={title} icon="login" onPress={() => router.push('/(auth)/login')} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  back: { flexDirection: 'row', paddingHorizontal: space.m },
  middle: { justifyContent: 'center', gap: space.xxl, padding: space.xxl },
});
