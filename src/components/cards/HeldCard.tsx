import { useEffect, useState } from 'react';
import { Animated, PanResponder, StyleSheet } from 'react-native';

import { Picture } from '@/components/ui/Picture';
import { useReducedMotion } from '@/components/ui/useReducedMotion';
import type { HeroCard } from '@/data/cards/catalogue';
import { CARD_RARITY } from '@/data/cards/vocabulary';
import { fade, nativeDriver } from '@/theme';

import { getCardImage } from './pictures';
import { Sheen } from './Sheen';
import { CARD } from './sizes';

const SIZE = { width: 0.85 * CARD.width, height: 0.85 * CARD.height };
/** Degrees, when the finger has gone as far as the card is wide. */
const TILT = 26;

/** A card in the hand: it comes up with a swing, and turns under a finger that moves sideways. */
export function HeldCard({ card }: { card: HeroCard }) {
  const still = useReducedMotion();
  const [hand] = useState(() => new Animated.ValueXY({ x: -0.7, y: 0.5 }));
  const [responder] = useState(() => {
    const rest = () => settle(hand);
    return PanResponder.create({
      // Up and down, the page scrolls.
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > 6 && Math.abs(dx) > Math.abs(dy),
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => hand.stopAnimation(),
      onPanResponderMove: (_, { dx, dy }) => hand.setValue({ x: dx / SIZE.width, y: dy / SIZE.height }),
      onPanResponderRelease: rest,
      onPanResponderTerminate: rest,
    });
  });
  useEffect(() => {
    if (still) hand.setValue({ x: 0, y: 0 });
    else settle(hand);
  }, [hand, still]);

  const degrees = (side: Animated.Value, most: number) =>
    side.interpolate({
      inputRange: [-1, 1],
      outputRange: [`${-most}deg`, `${most}deg`],
      extrapolate: 'clamp',
    });
  return (
    <Animated.View
      {...responder.panHandlers}
      style={[
        styles.card,
        { boxShadow: `0 0 20px ${fade(CARD_RARITY[card.rarity].color, 0.6)}` },
        {
          transform: [
            { perspective: 700 },
            { rotateY: degrees(hand.x, TILT) },
            { rotateX: degrees(hand.y, -TILT) },
          ],
        },
      ]}
      testID="held-card"
    >
      <Picture source={getCardImage(card.id, 720)!} fit="contain" style={styles.picture} />
      <Sheen shift={Animated.add(hand.x, hand.y)} />
    </Animated.View>
  );
}

const settle = (hand: Animated.ValueXY) =>
  Animated.spring(hand, {
    toValue: { x: 0, y: 0 },
    damping: 9,
    stiffness: 60,
    mass: 0.9,
    useNativeDriver: nativeDriver,
  }).start();

const styles = StyleSheet.create({
  card: { ...SIZE, borderRadius: 18, cursor: 'pointer' },
  picture: { width: '100%', height: '100%', borderRadius: 18 },
});
