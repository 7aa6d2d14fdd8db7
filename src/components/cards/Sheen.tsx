import { Animated, StyleSheet, View } from 'react-native';

import { painted } from '@/components/ui/light';
import { colors, fade } from '@/theme';

import { CARD } from './sizes';

type Props = {
  /** The position of the light: −1 is above the card, 1 is below it. */
  shift: Animated.AnimatedInterpolation<number> | Animated.AnimatedAddition<number>;
};

/** A light reflection that moves over a card when the card is tilted. */
export function Sheen({ shift }: Props) {
  return (
    <View style={styles.card} aria-hidden>
      <Animated.View
        style={[styles.light, { transform: [{ translateY: Animated.multiply(shift, CARD.height) }] }]}
      />
    </View>
  );
}

const whiteWithOpacity = (opacity: number) => fade(colors.white, opacity);

const styles = StyleSheet.create({
  // The card is slightly smaller than its picture, which has a transparent border.
  card: {
    ...StyleSheet.absoluteFill,
    margin: 6,
    borderRadius: 14,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  light: {
    width: '100%',
    height: '100%',
    ...painted(
      `linear-gradient(160deg, ${whiteWithOpacity(0)} 30%, ${whiteWithOpacity(0.2)} 46%, ${whiteWithOpacity(0.28)} 50%, ${whiteWithOpacity(0)} 62%)`,
    ),
  },
});
