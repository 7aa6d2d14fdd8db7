import { Animated, StyleSheet, View } from 'react-native';

import { gradientStyle } from '@/components/ui/gradients';
import { colors, withOpacity } from '@/theme';

import { LARGE_CARD_SIZE } from './cardSizes';

type Props = {
  /** The position of the light: −1 is above the card, 1 is below it. */
  shift: Animated.AnimatedInterpolation<number> | Animated.AnimatedAddition<number>;
};

/** A light reflection that moves over a card when the card is tilted. */
export function CardReflection({ shift }: Props) {
  return (
    <View style={styles.card} aria-hidden>
      <Animated.View
        style={[
          styles.light,
          { transform: [{ translateY: Animated.multiply(shift, LARGE_CARD_SIZE.height) }] },
        ]}
      />
    </View>
  );
}

const whiteWithOpacity = (opacity: number) => withOpacity(colors.white, opacity);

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
    ...gradientStyle(
      `linear-gradient(160deg, ${whiteWithOpacity(0)} 30%, ${whiteWithOpacity(0.2)} 46%, ${whiteWithOpacity(0.28)} 50%, ${whiteWithOpacity(0)} 62%)`,
    ),
  },
});
