import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { NewLabel } from '@/components/ui/NewLabel';
import { IconWithBackground } from '@/components/ui/IconWithBackground';
import { Picture } from '@/components/ui/Picture';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { Text } from '@/components/ui/Text';
import type { HeroCard } from '@/data/cards/catalogue';
import { CARD_RARITY } from '@/data/cards/cardAttributes';
import { CARD_PRICES } from '@/data/shop';
import { colors, withOpacity, radius } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import { BUNDLED_CARD_BACK, getCardImage } from './cardImages';
import { ShiningOverlay } from './ShiningOverlay';
import { CARD_TILE_SIZE } from './cardSizes';

type Props = {
  card: HeroCard;
  collected: boolean;
  /** Unlocked, but still face down. */
  isNew?: boolean;
  /** The reward for completing a series. It has a frame, which is dashed until the card is unlocked. */
  isBonus?: boolean;
  /** Whether the player has enough points to buy the card. */
  affordable?: boolean;
  onPress: (card: HeroCard) => void;
};

/** A small card in the collection: open, new and face down, or locked. */
export const CardNode = memo(function CardNode(props: Props) {
  const { card, collected, isNew = false, isBonus, affordable = false, onPress } = props;
  const tc = useTc();
  const { getLockedText, newCard } = useCardStateTexts();
  const isFaceUp = collected && !isNew;
  const price = CARD_PRICES[card.rarity];
  const isPrecious = card.rarity === 'legendary' || card.rarity === 'mythic';
  let stateText = '';
  if (isNew) stateText = newCard;
  else if (!collected) stateText = getLockedText(price);
  return (
    <PressableOpacity
      label={[tc(card.nameBg), stateText].filter(Boolean).join(', ')}
      onPress={() => onPress(card)}
      testID={`card-${card.id}`}
      style={[styles.tile, isBonus && styles.bonus, isBonus && !collected && styles.lockedBonus]}
    >
      <View
        style={[
          styles.face,
          isFaceUp &&
            isPrecious && { boxShadow: `0 0 14px ${withOpacity(CARD_RARITY[card.rarity].color, 0.75)}` },
          isNew && { boxShadow: `0 0 18px ${withOpacity(colors.newLabel, 0.7)}` },
        ]}
      >
        <Picture
          source={(isFaceUp && getCardImage(card.id, 320)) || BUNDLED_CARD_BACK}
          fit={isFaceUp ? 'contain' : 'cover'}
          style={styles.picture}
        />
        {!isFaceUp && <View style={[StyleSheet.absoluteFill, styles.dimmed]} />}
        {isNew && (
          <>
            <ShiningOverlay />
            <View style={styles.new}>
              <NewLabel />
            </View>
          </>
        )}
        {!collected && (
          <>
            <IconWithBackground
              icon="lock"
              size={48}
              color={colors.goldLight}
              backgroundColor={colors.ink}
              style={styles.lock}
            />
            {price !== undefined && (
              <View style={[styles.price, affordable && styles.affordable]}>
                <Text variant="subStrong" fixedFontSize color={affordable ? colors.ink : colors.cream}>
                  {`${price} XP`}
                </Text>
              </View>
            )}
          </>
        )}
      </View>
    </PressableOpacity>
  );
});

/** Texts for screen readers, for cards that are locked or face down. */
function useCardStateTexts() {
  const t = useLanguageStore((state) => state.t);
  return {
    newCard: t.reward.newCard,
    getLockedText: (price?: number) =>
      price === undefined ? t.cards.locked : `${t.cards.locked}, ${price} XP`,
  };
}

const styles = StyleSheet.create({
  tile: { borderRadius: radius.chip },
  bonus: { padding: 6, borderWidth: 2, borderColor: colors.gold, borderRadius: radius.chip + 7 },
  lockedBonus: { borderColor: withOpacity(colors.goldEdge, 0.7), borderStyle: 'dashed' },
  face: {
    ...CARD_TILE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.chip,
    backgroundColor: colors.ink,
  },
  picture: { position: 'absolute', width: '100%', height: '100%', borderRadius: radius.chip },
  new: { transform: [{ scale: 1.5 }] },
  dimmed: { borderRadius: radius.chip, backgroundColor: withOpacity(colors.ink, 0.5) },
  lock: { borderWidth: 2, borderColor: colors.gold },
  price: {
    position: 'absolute',
    bottom: 20,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: radius.chip,
    borderWidth: 1,
    borderColor: withOpacity(colors.cream, 0.35),
    backgroundColor: colors.ink,
  },
  affordable: { borderColor: colors.goldLight, backgroundColor: colors.gold },
});
