import { memo } from 'react';
import { Animated, Platform, StyleSheet, View, type ViewStyle } from 'react-native';

import { Chip } from '@/components/ui/Chip';
import { Picture } from '@/components/ui/Picture';
import { Press } from '@/components/ui/Press';
import { Text } from '@/components/ui/Text';
import type { HeroCard } from '@/data/cards/catalogue';
import { CARD_RARITY, ERAS } from '@/data/cards/vocabulary';
import { colors, fade, space } from '@/theme';
import { useTc } from '@/translations/useTc';

import { getCardImage } from './pictures';
import { Sheen } from './Sheen';
import { CARD, SNAP_HEIGHT } from './sizes';

type Props = {
  card: HeroCard;
  /** Its place in the strip. */
  index: number;
  /** How far the strip has been scrolled. */
  offset: Animated.Value;
  onPress: (card: HeroCard) => void;
};

/** A card of the carousel: upright and lit in the middle, small, faint and tilted away beside it. */
export const CardFace = memo(function CardFace({ card, index, offset, onPress }: Props) {
  const tc = useTc();
  const rarity = CARD_RARITY[card.rarity];
  const era = ERAS[card.era];
  /** A value for the card before its place, in it, and after it. */
  const along = <T extends number | string>(before: T, here: T, after: T) =>
    offset.interpolate({
      inputRange: [-1, 0, 1].map((step) => (index + step) * SNAP_HEIGHT),
      outputRange: [before, here, after] as number[],
      extrapolate: 'clamp',
    });
  return (
    <View style={[styles.item, snapped]}>
      <Animated.View
        style={[
          styles.card,
          {
            opacity: along(0.35, 1, 0.35),
            transform: [
              { perspective: 800 },
              { rotateX: along('-45deg', '0deg', '45deg') },
              { scale: along(0.65, 1, 0.65) },
              { translateY: along(30, 0, -30) },
            ],
          },
        ]}
      >
        <Press label={tc(card.nameBg)} onPress={() => onPress(card)} testID={`face-${card.id}`}>
          <Animated.View
            style={[
              styles.glow,
              { opacity: along(0, 1, 0), boxShadow: `0 0 26px 5px ${fade(rarity.color, 0.6)}` },
            ]}
          />
          <View style={CARD}>
            <Picture source={getCardImage(card.id, 720)!} fit="contain" style={styles.picture} />
            <Sheen shift={along(-1, 0.35, 1.6)} />
          </View>
        </Press>
        <Text kind="heading" fixed color={colors.cream} numberOfLines={1} style={{ marginTop: space.s }}>
          {tc(card.nameBg)}
        </Text>
        <View style={styles.tags}>
          <Chip fixed text={tc(rarity.labelBg)} color={rarity.color} />
          <Chip fixed text={`${era.icon} ${tc(era.period)}`} color={era.color} />
        </View>
      </Animated.View>
    </View>
  );
});

const snapped = Platform.OS === 'web' ? ({ scrollSnapAlign: 'start' } as unknown as ViewStyle) : undefined;

const styles = StyleSheet.create({
  item: { height: SNAP_HEIGHT, alignItems: 'center' },
  card: { alignItems: 'center', maxWidth: '100%' },
  // A see-through layer would throw its light as a ring: this one is solid, and a little smaller than the card.
  glow: { ...StyleSheet.absoluteFill, margin: 3, borderRadius: 22, backgroundColor: colors.ink },
  picture: { width: '100%', height: '100%', borderRadius: 18 },
  tags: { flexDirection: 'row', gap: space.s, marginTop: space.xs },
});
