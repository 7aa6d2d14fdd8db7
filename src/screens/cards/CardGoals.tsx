import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { BUNDLED_CARD_BACK } from '@/components/cards/cardImages';
import { describeUnlockCondition } from '@/components/cards/describeUnlockCondition';
import { ListItem } from '@/components/ui/ListItem';
import { Icon } from '@/components/ui/Icon';
import { Picture } from '@/components/ui/Picture';
import { ProgressBar } from '@/components/ui/ProgressBar';
import { SectionTitle } from '@/components/ui/SectionTitle';
import { Text } from '@/components/ui/Text';
import type { HeroCard } from '@/data/cards/catalogue';
import { getCardUnlockSite, type CardGoal } from '@/rules/cards';
import { colors, withOpacity, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

type Props = { goals: readonly CardGoal[]; onPress: (card: HeroCard) => void };

/** The series that are closest to complete, and how to win their next card. */
export function CardGoals({ goals, onPress }: Props) {
  const t = useLanguageStore((state) => state.t.cards);
  return (
    <View>
      <SectionTitle icon="flag" title={goals.some(({ won }) => won) ? t.almost : t.begin} />
      <View style={{ gap: space.s }}>
        {goals.map((goal) => (
          <Goal key={goal.series.id} goal={goal} onPress={onPress} />
        ))}
      </View>
    </View>
  );
}

function Goal({ goal, onPress }: { goal: CardGoal; onPress: Props['onPress'] }) {
  const t = useLanguageStore((state) => state.t.cards);
  const tc = useTc();
  const { series, card, won, all } = goal;
  const siteId = getCardUnlockSite(card);
  return (
    <ListItem
      left={<Picture source={BUNDLED_CARD_BACK} style={styles.card} />}
      title={tc(series.nameBg)}
      multiline
      subtitle={
        <>
          <View style={styles.row}>
            <ProgressBar progress={won / all} height={6} color={series.color} style={{ flex: 1 }} />
            <Text variant="subStrong" style={{ fontVariant: ['tabular-nums'] }}>
              {`${won}/${all}`}
            </Text>
          </View>
          <View style={styles.row}>
            <Icon name={siteId ? 'place' : 'quiz'} size={16} />
            <Text variant="sub" color={colors.text2} style={{ flex: 1 }}>
              {describeUnlockCondition(card, t, tc)}
            </Text>
          </View>
        </>
      }
      onPress={() => (siteId ? router.push(`/nto/${siteId}`) : onPress(card))}
      testID={`goal-${card.id}`}
    />
  );
}

const styles = StyleSheet.create({
  card: {
    width: 44,
    height: 66,
    borderRadius: 5,
    borderWidth: 1,
    borderColor: withOpacity(colors.gold, 0.6),
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: space.xs },
});
