import { router } from 'expo-router';
import { ScrollView, StyleSheet, View } from 'react-native';

import { clearCelebrations } from '@/components/reveal/celebrate';
import { Button, TextButton } from '@/components/ui/Button';
import { BottomSheet } from '@/components/ui/Dialog';
import { Icon, type IconName } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import { useAuthGate } from '@/stores/useAuthGate';
import { colors, radius, space } from '@/theme';
import { useLanguageStore, type Dictionary } from '@/translations/useLanguageStore';

import { LoginPromptHeader } from './LoginPromptHeader';

const FEATURES: readonly [IconName, keyof Dictionary['authGate']][] = [
  ['emoji-events', 'featureHeroes'],
  ['flag', 'featureMissions'],
  ['style', 'featureCards'],
  ['smart-toy', 'featureChat'],
];

/** Tells guests what an account offers when `gateAction` stops them. The root layout renders it once. */
export function AuthGateModal() {
  const texts = useLanguageStore((state) => state.t.authGate);
  const { gateModalVisible, closeGateModal: onClose } = useAuthGate();
  if (!gateModalVisible) return null;
  const signIn = () => {
    onClose();
    // A celebration lies above every screen, and would hide the sign-in.
    clearCelebrations();
    router.push('/(auth)/login');
  };
  return (
    <BottomSheet onClose={onClose} testID="auth-gate">
      {/* On a small phone or with large text only this part scrolls, so that the buttons stay in sight. */}
      <ScrollView style={styles.offer}>
        <LoginPromptHeader />
        <View style={styles.features}>
          {FEATURES.map(([icon, key]) => (
            <View key={key} style={styles.feature}>
              <Icon name={icon} />
              <Text style={{ flex: 1 }}>{texts[key]}</Text>
            </View>
          ))}
        </View>
      </ScrollView>
      <Button title={texts.loginBtn} icon="login" onPress={signIn} testID="gate-login" />
      <TextButton title={texts.notNow} onPress={onClose} testID="gate-close" />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  offer: { marginBottom: space.l },
  features: {
    gap: space.m,
    marginTop: space.l,
    padding: space.l,
    borderRadius: radius.card,
    backgroundColor: colors.paperDim,
  },
  feature: { flexDirection: 'row', alignItems: 'center', gap: space.m },
});
