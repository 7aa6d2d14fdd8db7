import { StyleSheet, View } from 'react-native';

import { CardNode } from '@/components/cards/CardNode';
import { Knot, TreeLine } from '@/components/cards/threads';
import { Text } from '@/components/ui/Text';
import { getCard, HERO_CARDS, type HeroCard } from '@/data/cards/catalogue';
import { ERAS, type CardEra } from '@/data/cards/vocabulary';
import { colors, fade, mix, radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import type { Shelf } from './useCardShelf';

/** The name of an era, and how many of its cards are collected. */
export function EraHead({ era, collection }: { era: CardEra; collection: Shelf }) {
  const tc = useTc();
  const { labelBg, period, color, icon } = ERAS[era];
  const cards = HERO_CARDS.filter((card) => card.era === era && card.seriesId !== 'special');
  const won = cards.filter(({ id }) => collection.cardIds.has(id)).length;
  return (
    <View style={{ paddingTop: space.l }}>
      <View style={[styles.era, { backgroundColor: color, borderBottomColor: mix(color, colors.ink, 0.5) }]}>
        <Text fixed style={styles.icon} aria-hidden>
          {icon}
        </Text>
        <View style={{ flex: 1 }}>
          <Text kind="heading" color={colors.white}>
            {tc(labelBg)}
          </Text>
          <Text kind="subStrong" color={colors.cream}>
            {tc(period)}
          </Text>
        </View>
        <View style={styles.count}>
          <Text kind="subStrong" fixed color={color} style={{ fontVariant: ['tabular-nums'] }}>
            {`${won}/${cards.length}`}
          </Text>
        </View>
      </View>
      <TreeLine height={20} wide={3} color={fade(color, 0.6)} />
    </View>
  );
}

type FootProps = { era: CardEra; collection: Shelf; onPress: (card: HeroCard) => void };

/** The reward card for a complete era. Two eras have none. */
export function EraFoot({ era, collection, onPress }: FootProps) {
  const t = useLanguageStore((state) => state.t.cards);
  const { color, rewardCardId } = ERAS[era];
  const reward = getCard(rewardCardId);
  return (
    <View style={{ alignItems: 'center' }}>
      {reward && (
        <>
          <TreeLine color={fade(color, 0.4)} />
          <Text kind="labelStrong" color={colors.oak} style={styles.label}>
            {t.eraReward.toLocaleUpperCase()}
          </Text>
          <CardNode
            card={reward}
            collected={collection.cardIds.has(reward.id)}
            isNew={collection.newCardIds.has(reward.id)}
            isBonus
            onPress={onPress}
          />
        </>
      )}
      <TreeLine height={30} color={fade(colors.gold, 0.5)} />
      <Knot color={colors.gold} />
    </View>
  );
}

const styles = StyleSheet.create({
  era: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: space.m,
    paddingVertical: space.s,
    borderBottomWidth: 4,
    borderRadius: radius.card,
  },
  icon: { fontSize: 30, lineHeight: 40 },
  count: {
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderRadius: radius.round,
    backgroundColor: colors.paper,
  },
  label: { letterSpacing: 1.5, marginVertical: space.s },
});
