import { memo } from 'react';
import { Animated, Platform, StyleSheet, View, type ViewStyle } from 'react-native';

import { Chip } from '@/components/ui/Chip';
import { Picture } from '@/components/ui/Picture';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { Text } from '@/components/ui/Text';
import type { HeroCard } from '@/data/cards/catalogue';
import { CARD_RARITY, ERAS } from '@/data/cards/cardAttributes';
import { colors, withOpacity, space } from '@/theme';
import { useTc } from '@/translations/useTc';

import { getCardImage } from './cardImages';
import { CardReflection } from './CardReflection';
import { LARGE_CARD_SIZE, SNAP_HEIGHT } from './cardSizes';

type Props = {
  card: HeroCard;
  /** The position in the carousel. */
  index: number;
  /** The scroll position of the carousel. */
  offset: Animated.Value;
  onPress: (card: HeroCard) => void;
};

/** A card of the carousel. In the centre it is upright and glows, above and below it is smaller, tilted and faded. */
export const CardFace = memo(function CardFace({ card, index, offset, onPress }: Props) {
  const tc = useTc();
  const rarity = CARD_RARITY[card.rarity];
  const era = ERAS[card.era];
  /** Interpolates between the values for a card below the centre, in it, and above it. */
  const interpolate = <T extends number | string>(below: T, centre: T, above: T) =>
    offset.interpolate({
      inputRange: [-1, 0, 1].map((distance) => (index + distance) * SNAP_HEIGHT),
      outputRange: [below, centre, above] as number[],
      extrapolate: 'clamp',
    });
  return (
    <View style={[styles.item, snapStyle]}>
      <Animated.View
        style={[
          styles.card,
          {
            opacity: interpolate(0.35, 1, 0.35),
            transform: [
              { perspective: 800 },
              { rotateX: interpolate('-45deg', '0deg', '45deg') },
              { scale: interpolate(0.65, 1, 0.65) },
              { translateY: interpolate(30, 0, -30) },
            ],
          },
        ]}
      >
        <PressableOpacity label={tc(card.nameBg)} onPress={() => onPress(card)} testID={`face-${card.id}`}>
          <Animated.View
            style={[
              styles.glow,
              { opacity: interpolate(0, 1, 0), boxShadow: `0 0 26px 5px ${withOpacity(rarity.color, 0.6)}` },
            ]}
          />
          <View style={LARGE_CARD_SIZE}>
            <Picture source={getCardImage(card.id, 720)!} fit="contain" style={styles.picture} />
            <CardReflection shift={interpolate(-1, 0.35, 1.6)} />
          </View>
        </PressableOpacity>
        <Text
          variant="heading"
          fixedFontSize
          color={colors.cream}
          numberOfLines={1}
          style={{ marginTop: space.s }}
        >
          {tc(card.nameBg)}
        </Text>
        <View style={styles.tags}>
          <Chip fixedFontSize text={tc(rarity.labelBg)} color={rarity.color} />
          <Chip fixedFontSize text={`${era.icon} ${tc(era.period)}`} color={era.color} />
        </View>
      </Animated.View>
    </View>
  );
});

const snapStyle = Platform.OS === 'web' ? ({ scrollSnapAlign: 'start' } as unknown as ViewStyle) : undefined;

const styles = StyleSheet.create({
  item: { height: SNAP_HEIGHT, alignItems: 'center' },
  card: { alignItems: 'center', maxWidth: '100%' },
  // The layer is opaque, because the shadow of a transparent one looks like a ring. The card hides it.
  glow: { ...StyleSheet.absoluteFill, margin: 3, borderRadius: 22, backgroundColor: colors.ink },
  picture: { width: '100%', height: '100%', borderRadius: 18 },
  tags: { flexDirection: 'row', gap: space.s, marginTop: space.xs },
});
