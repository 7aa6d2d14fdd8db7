import { Animated, StyleSheet, View } from 'react-native';

import { painted } from '@/components/ui/light';
import { colors, fade } from '@/theme';

import { CARD } from './sizes';

type Props = {
  /** Where the light stands on the card: −1 above it, 1 below it. */
  shift: Animated.AnimatedInterpolation<number> | Animated.AnimatedAddition<number>;
};

/** Light that glides over a lacquered card when it is moved. */
export function Sheen({ shift }: Props) {
  return (
    <View style={styles.card} aria-hidden>
      <Animated.View
        style={[styles.light, { transform: [{ translateY: Animated.multiply(shift, CARD.height) }] }]}
      />
    </View>
  );
}

const bright = (strength: number) => fade(colors.white, strength);

const styles = StyleSheet.create({
  // The painted card is a little smaller than its picture.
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
      `linear-gradient(160deg, ${bright(0)} 30%, ${bright(0.2)} 46%, ${bright(0.28)} 50%, ${bright(0)} 62%)`,
    ),
  },
});
