import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/ui/Card';
import { IconWithBackground } from '@/components/ui/IconWithBackground';
import { Icon } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import { colors, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

export function GuestCard() {
  const t = useLanguageStore((state) => state.t.settings);
  return (
    <Card
      variant="dark"
      goldFrame
      onPress={() => router.navigate('/(auth)/login')}
      testID="guest-card"
      style={styles.card}
    >
      <IconWithBackground icon="person-add" size={60} color={colors.gold} />
      <View style={{ flex: 1 }}>
        <Text variant="name" color={colors.cream}>
          {t.signIn}
        </Text>
        <Text variant="sub" color={colors.cream2}>
          {t.keepProgress}
        </Text>
      </View>
      <Icon name="chevron-right" size={28} color={colors.cream2} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: space.m, paddingVertical: space.xl },
});
