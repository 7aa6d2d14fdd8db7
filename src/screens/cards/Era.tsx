import { StyleSheet, View } from 'react-native';

import { CardNode } from '@/components/cards/CardNode';
import { TreeNodeDot, TreeLine } from '@/components/cards/treeLines';
import { Text } from '@/components/ui/Text';
import { getCard, HERO_CARDS, type HeroCard } from '@/data/cards/catalogue';
import { ERAS, type CardEra } from '@/data/cards/cardAttributes';
import { colors, withOpacity, mixColors, radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import type { CardCollection } from './useCardCollection';

/** The name of an era, and how many of its cards are collected. */
export function EraHeading({ era, collection }: { era: CardEra; collection: CardCollection }) {
  const tc = useTc();
  const { labelBg, period, color, icon } = ERAS[era];
  const cards = HERO_CARDS.filter((card) => card.era === era && card.seriesId !== 'special');
  const won = cards.filter(({ id }) => collection.cardIds.has(id)).length;
  return (
    <View style={{ paddingTop: space.l }}>
      <View
        style={[styles.era, { backgroundColor: color, borderBottomColor: mixColors(color, colors.ink, 0.5) }]}
      >
        <Text fixedFontSize style={styles.icon} aria-hidden>
          {icon}
        </Text>
        <View style={{ flex: 1 }}>
          <Text variant="heading" color={colors.white}>
            {tc(labelBg)}
          </Text>
          <Text variant="subStrong" color={colors.cream}>
            {tc(period)}
          </Text>
        </View>
        <View style={styles.count}>
          <Text variant="subStrong" fixedFontSize color={color} style={{ fontVariant: ['tabular-nums'] }}>
            {`${won}/${cards.length}`}
          </Text>
        </View>
      </View>
      <TreeLine height={20} wide={3} color={withOpacity(color, 0.6)} />
    </View>
  );
}

type FootProps = { era: CardEra; collection: CardCollection; onPress: (card: HeroCard) => void };

/** The reward card for a complete era. Two eras have none. */
export function EraReward({ era, collection, onPress }: FootProps) {
  const t = useLanguageStore((state) => state.t.cards);
  const locale = useLanguageStore((state) => state.locale);
  const { color, rewardCardId } = ERAS[era];
  const reward = getCard(rewardCardId);
  return (
    <View style={{ alignItems: 'center' }}>
      {reward && (
        <>
          <TreeLine color={withOpacity(color, 0.4)} />
          <Text variant="labelStrong" color={colors.oak} style={styles.label}>
            {t.eraReward.toLocaleUpperCase(locale)}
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
      <TreeLine height={30} color={withOpacity(colors.gold, 0.5)} />
      <TreeNodeDot color={colors.gold} />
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
