import { useEffect, useState } from 'react';
import { Animated, PanResponder, StyleSheet } from 'react-native';

import { Picture } from '@/components/ui/Picture';
import { useReducedMotion } from '@/components/ui/useReducedMotion';
import type { HeroCard } from '@/data/cards/catalogue';
import { CARD_RARITY } from '@/data/cards/cardAttributes';
import { withOpacity, hasNativeDriver } from '@/theme';

import { getCardImage } from './cardImages';
import { CardReflection } from './CardReflection';
import { LARGE_CARD_SIZE } from './cardSizes';

const CARD_SIZE = { width: 0.85 * LARGE_CARD_SIZE.width, height: 0.85 * LARGE_CARD_SIZE.height };
/** The tilt when the card has been dragged by its own width. */
const MAX_TILT_DEGREES = 26;

/** A large card that swings into view, and tilts when it is dragged sideways. */
export function TiltingCard({ card }: { card: HeroCard }) {
  const still = useReducedMotion();
  const [tilt] = useState(() => new Animated.ValueXY({ x: -0.7, y: 0.5 }));
  const [responder] = useState(() => {
    const resetTilt = () => animateToRest(tilt);
    return PanResponder.create({
      // Vertical movements scroll the page.
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > 6 && Math.abs(dx) > Math.abs(dy),
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => tilt.stopAnimation(),
      onPanResponderMove: (_, { dx, dy }) =>
        tilt.setValue({ x: dx / CARD_SIZE.width, y: dy / CARD_SIZE.height }),
      onPanResponderRelease: resetTilt,
      onPanResponderTerminate: resetTilt,
    });
  });
  useEffect(() => {
    if (still) tilt.setValue({ x: 0, y: 0 });
    else animateToRest(tilt);
  }, [tilt, still]);

  const toDegrees = (value: Animated.Value, max: number) =>
    value.interpolate({
      inputRange: [-1, 1],
      outputRange: [`${-max}deg`, `${max}deg`],
      extrapolate: 'clamp',
    });
  return (
    <Animated.View
      {...responder.panHandlers}
      style={[
        styles.card,
        { boxShadow: `0 0 20px ${withOpacity(CARD_RARITY[card.rarity].color, 0.6)}` },
        {
          transform: [
            { perspective: 700 },
            { rotateY: toDegrees(tilt.x, MAX_TILT_DEGREES) },
            { rotateX: toDegrees(tilt.y, -MAX_TILT_DEGREES) },
          ],
        },
      ]}
      testID="held-card"
    >
      <Picture source={getCardImage(card.id, 720)!} fit="contain" style={styles.picture} />
      <CardReflection shift={Animated.add(tilt.x, tilt.y)} />
    </Animated.View>
  );
}

const animateToRest = (tilt: Animated.ValueXY) =>
  Animated.spring(tilt, {
    toValue: { x: 0, y: 0 },
    damping: 9,
    stiffness: 60,
    mass: 0.9,
    useNativeDriver: hasNativeDriver,
  }).start();

const styles = StyleSheet.create({
  card: { ...CARD_SIZE, borderRadius: 18, cursor: 'pointer' },
  picture: { width: '100%', height: '100%', borderRadius: 18 },
});
