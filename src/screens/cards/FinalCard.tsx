import { Image, StyleSheet, View } from 'react-native';

import { CardNode } from '@/components/cards/CardNode';
import { TreeLine } from '@/components/cards/treeLines';
import { Text } from '@/components/ui/Text';
import { getCard, type HeroCard } from '@/data/cards/catalogue';
import { ERAS } from '@/data/cards/cardAttributes';
import { colors, withOpacity, radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import type { CardCollection } from './useCardCollection';

export const FINAL_CARD_ID = 'pazitel-na-bulgaria';
const finalCard = getCard(FINAL_CARD_ID)!;
const erasWithReward = Object.values(ERAS).filter(({ rewardCardId }) => getCard(rewardCardId));

/** The final card, and the five era rewards that unlock it. */
export function FinalCard({
  collection,
  onPress,
}: {
  collection: CardCollection;
  onPress: (finalCard: HeroCard) => void;
}) {
  const t = useLanguageStore((state) => state.t.cards);
  return (
    <View style={styles.panel}>
      <Image
        source={require('../../../assets/images/panel.webp')}
        resizeMode="cover"
        style={styles.carving}
        aria-hidden
      />
      <Text variant="heading" color={colors.goldLight} center style={{ letterSpacing: 1 }}>
        {t.finalReward}
      </Text>
      <TreeLine height={20} color={colors.gold} />
      <CardNode
        card={finalCard}
        collected={collection.cardIds.has(finalCard.id)}
        isNew={collection.newCardIds.has(finalCard.id)}
        isBonus
        onPress={onPress}
      />
      <View style={styles.steps} aria-hidden>
        {erasWithReward.map(({ icon, rewardCardId }) => {
          const isWon = collection.cardIds.has(rewardCardId);
          return (
            <View key={rewardCardId} style={[styles.step, isWon && { borderColor: colors.gold }]}>
              <Text fixedFontSize style={[styles.icon, !isWon && { opacity: 0.55 }]}>
                {icon}
              </Text>
            </View>
          );
        })}
      </View>
      <Text variant="sub" color={colors.cream} center>
        {t.finalHint}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    alignItems: 'center',
    gap: space.s,
    marginTop: space.xl,
    padding: space.xl,
    borderWidth: 2,
    borderColor: colors.gold,
    borderRadius: radius.prize,
    backgroundColor: colors.ink,
    overflow: 'hidden',
  },
  carving: { position: 'absolute', top: 0, left: 0, width: '100%', height: '120%' },
  steps: { flexDirection: 'row', gap: 6, marginTop: space.l },
  step: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: withOpacity(colors.gold, 0.35),
    borderRadius: 18,
    backgroundColor: withOpacity(colors.ink, 0.6),
  },
  icon: { fontSize: 18, lineHeight: 24 },
});
