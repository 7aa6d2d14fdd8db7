import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { BUNDLED_CARD_BACK } from '@/components/cards/cardImages';
import { Card } from '@/components/ui/Card';
import { Icon } from '@/components/ui/Icon';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import { colors, radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

/** Leads to the hero cards. */
export function CardsLink() {
  const t = useLanguageStore((state) => state.t.heroes);
  return (
    <Card variant="dark" onPress={() => router.push('/(tabs)/cards')} style={styles.cards} testID="to-cards">
      <View style={styles.hand}>
        {[-16, 0, 16].map((turn) => (
          <Picture
            key={turn}
            source={BUNDLED_CARD_BACK}
            fit="contain"
            style={[styles.back, { transform: [{ translateX: turn }, { rotate: `${turn}deg` }] }]}
          />
        ))}
      </View>
      <View style={{ flex: 1 }}>
        <Text variant="heading" color={colors.goldLight}>
          {t.cardsTitle}
        </Text>
        <Text variant="sub" color={colors.cream2}>
          {t.cardsSubtitle}
        </Text>
      </View>
      <Icon name="chevron-right" size={28} color={colors.gold} />
    </Card>
  );
}

export function VisitInvitation() {
  const text = useLanguageStore((state) => state.t.heroes.visitInfo);
  return (
    <Card variant="fact" style={styles.info}>
      <Icon name="info-outline" size={22} color={colors.goldDark} />
      <Text variant="sub" style={{ flex: 1 }}>
        {text}
      </Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  cards: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.l,
    marginTop: space.xxl,
    padding: space.l,
    borderRadius: radius.prize,
  },
  hand: { width: 84, height: 84 },
  back: { position: 'absolute', left: 16, top: 2, width: 52, height: 80 },
  info: { flexDirection: 'row', gap: space.m, marginTop: space.m, padding: space.l },
});
