import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/ui/Card';
import { Text } from '@/components/ui/Text';
import { colors, space } from '@/theme';

const BENEFITS = [
  'Приоритетна видимост за потребители във вашия район',
  'Таргетирани посетители с реално намерение',
  'Повече клиенти без излишни разходи за реклама',
  'Присъствие в туристическа екосистема',
  'Доверие и разпознаваемост сред качествени обекти',
  'Предимство пред конкуренцията',
];

export const PartnerBenefits = () => (
  <Card variant="dark" style={styles.card}>
    <Text variant="heading" color={colors.gold} center>
      Вашият бизнес заслужава да бъде открит
    </Text>
    <Text color={colors.cream}>
      Ние не просто показваме обекти – ние водим хората директно до тях, в точния момент, когато са готови да
      изберат къде да отидат, хапнат или отседнат.
    </Text>
    <View style={{ gap: 6, paddingLeft: space.m }}>
      {BENEFITS.map((benefit) => (
        <View key={benefit} style={[styles.row, { alignItems: 'flex-start' }]}>
          <View style={styles.bullet} />
          <Text variant="sub" color={colors.cream} style={{ flex: 1 }}>
            {benefit}
          </Text>
        </View>
      ))}
    </View>
    <Text center color={colors.goldLight} style={{ fontStyle: 'italic' }}>
      Всеки ден потребители търсят нови места. Въпросът е – ще намерят ли вашето?
    </Text>
  </Card>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  card: { padding: space.l, gap: space.m, marginBottom: space.m },
  bullet: {
    width: 8,
    height: 8,
    marginTop: 6,
    backgroundColor: colors.gold,
    transform: [{ rotate: '45deg' }],
  },
});
