import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/ui/Card';
import { Disc } from '@/components/ui/Disc';
import { Icon } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import { colors, space } from '@/theme';

/** In Bulgarian whatever the language. */
export function GuestCard() {
  return (
    <Card
      look="dark"
      prize
      onPress={() => router.navigate('/(auth)/login')}
      testID="guest-card"
      style={styles.card}
    >
      <Disc icon="person-add" size={60} color={colors.gold} />
      <View style={{ flex: 1 }}>
        <Text kind="name" color={colors.cream}>
          Влез в акаунта си
        </Text>
        <Text kind="sub" color={colors.cream2}>
          Запази прогреса, значки и печати
        </Text>
      </View>
      <Icon name="chevron-right" size={28} color={colors.cream2} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: space.m, paddingVertical: space.xl },
});
