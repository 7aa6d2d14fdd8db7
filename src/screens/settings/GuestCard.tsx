import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/ui/Card';
import { Icon } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import { colors, fade, space } from '@/theme';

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
      <View style={styles.disc}>
        <Icon name="person-add" size={30} color={colors.gold} />
      </View>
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
  disc: {
    width: 60,
    height: 60,
    borderRadius: 30,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: fade(colors.gold, 0.15),
  },
});
