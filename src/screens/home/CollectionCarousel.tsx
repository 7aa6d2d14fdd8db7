import { router, useIsFocused } from 'expo-router';
import { useCallback, useMemo, useRef, useState } from 'react';
import { Animated, PanResponder, Platform, StyleSheet, View } from 'react-native';

import { Picture } from '@/components/ui/Picture';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { Text } from '@/components/ui/Text';
import { useReducedMotion } from '@/components/ui/useReducedMotion';
import { cdnImage } from '@/services/media';
import { useNewCounts } from '@/stores/progress/useNewItems';
import { gateAction } from '@/stores/useAuthGate';
import { colors, withOpacity, hasNativeDriver, space } from '@/theme';

import { LightSweep } from './LightSweep';
import { useCollectionCards, type CollectionCardData } from './useCollectionCards';

const CARD_COUNT = 7;
const MIDDLE = 3;

/** How a card looks at each distance from the centre. Cards with a higher index lie to the left. */
const STEPS = [-3, -2, -1, 0, 1, 2, 3];
const SHIFT = [360, 240, 145, 0, -145, -240, -360];
const LIFT = [18, 18, 12, -10, 12, 18, 18];
const SCALE = [0.5, 0.5, 0.65, 1.6, 0.65, 0.5, 0.5];
const OPACITY = [0, 0.4, 0.75, 1, 0.75, 0.4, 0];

const wrapIndex = (index: number) => ((index % CARD_COUNT) + CARD_COUNT) % CARD_COUNT;
/** The shortest way around the ring, from -3 to 3. */
const getRingSteps = (from: number, to: number) => wrapIndex(to - from + MIDDLE) - MIDDLE;

/** Seven collections on a ring. A swipe or a tap beside the centre turns it, a tap on the centre card opens it. */
export function CollectionCarousel() {
  const cards = useCollectionCards();
  const { hasNew, markSeen } = useNewCounts();
  const [active, setActive] = useState(MIDDLE);
  const [position] = useState(() => new Animated.Value(MIDDLE));
  // The index that the animation goes to. It leaves the range 0 to 6 while the ring passes from the last card to the first.
  const targetIndex = useRef(MIDDLE);

  const turnTo = useCallback(
    (index: number) =>
      position.stopAnimation((now) => {
        // A new turn starts from the target of the one that it interrupts, wrapped to 0 to 6.
        const start = wrapIndex(targetIndex.current);
        position.setValue(now + start - targetIndex.current);
        setActive(start);
        targetIndex.current = start + getRingSteps(start, index);
        const toValue = targetIndex.current;
        Animated.spring(position, {
          toValue,
          damping: 20,
          stiffness: 100,
          mass: 0.8,
          useNativeDriver: hasNativeDriver,
        }).start(({ finished }) => {
          if (!finished) return;
          targetIndex.current = wrapIndex(toValue);
          position.setValue(targetIndex.current);
          setActive(targetIndex.current);
        });
      }),
    [position],
  );

  const swipe = useMemo(
    () =>
      // eslint-disable-next-line react-hooks/refs -- read when a finger lets go, never while drawing
      PanResponder.create({
        onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > 10 && Math.abs(dx) > Math.abs(dy),
        onPanResponderTerminationRequest: () => false,
        onPanResponderRelease: (_, { dx }) => {
          if (Math.abs(dx) > 40) turnTo(targetIndex.current + (dx < 0 ? -1 : 1));
        },
      }),
    [turnTo],
  );

  const openCollection = ({ key, count, route }: CollectionCardData) => {
    const openRoute = () => {
      markSeen(key, count);
      router.push(route);
    };
    if (key === 'badges') openRoute();
    else gateAction(openRoute);
  };

  return (
    <View>
      <View style={styles.ring} {...swipe.panHandlers} testID="carousel">
        {cards.map((card, index) => {
          const ringPosition = active + getRingSteps(active, index);
          const distance = Animated.subtract(ringPosition, position);
          const byDistance = (outputRange: number[]) =>
            distance.interpolate({ inputRange: STEPS, outputRange, extrapolate: 'clamp' });
          const isCentre = index === active;
          const steps = Math.abs(getRingSteps(active, index));
          const isUnseen = steps === MIDDLE;
          return (
            <Animated.View
              key={card.key}
              aria-hidden={isUnseen}
              style={[
                styles.place,
                {
                  // The centre card lies on top of its neighbours.
                  zIndex: MIDDLE - steps,
                  opacity: byDistance(OPACITY),
                  transform: [
                    { translateX: byDistance(SHIFT) },
                    { translateY: byDistance(LIFT) },
                    { scale: byDistance(SCALE) },
                  ],
                },
              ]}
            >
              <Tile
                card={card}
                isCentre={isCentre}
                disabled={isUnseen}
                isNew={hasNew(card.key, card.count)}
                onPress={() => (isCentre ? openCollection(card) : turnTo(index))}
              />
            </Animated.View>
          );
        })}
      </View>
      <View style={styles.dots} aria-hidden>
        {cards.map((card, index) => (
          <View key={card.key} style={[styles.dot, index === active && styles.here]} />
        ))}
      </View>
    </View>
  );
}

type TileProps = {
  card: CollectionCardData;
  isCentre: boolean;
  isNew: boolean;
  disabled: boolean;
  onPress: () => void;
};

function Tile({ card, isCentre, isNew, ...pressing }: TileProps) {
  return (
    <PressableOpacity
      {...pressing}
      testID={`collection-${card.key}`}
      style={[styles.tile, isNew && { borderColor: colors.gold }, isCentre && styles.centre]}
    >
      <Picture source={cdnImage(card.image, 320)} style={styles.picture} />
      <Text variant="name" fixedFontSize numberOfLines={1} style={styles.label}>
        {card.label}
      </Text>
      <Text variant="label" fixedFontSize color={colors.text2} numberOfLines={1} style={styles.count}>
        {card.progress}
      </Text>
      {isCentre && <CentreShine />}
      {isNew && (
        <View style={styles.ribbon}>
          <Text variant="labelStrong" fixedFontSize style={styles.count}>
            NEW
          </Text>
        </View>
      )}
    </PressableOpacity>
  );
}

const STRIPES = [
  { width: 14, opacity: 0.18, left: 0 },
  { width: 28, opacity: 0.3, left: 18 },
  { width: 10, opacity: 0.15, left: 50 },
  { width: 6, opacity: 0.1, left: 64 },
];

/** A light that crosses the centre card every few seconds while the screen is in front. */
function CentreShine() {
  const isInFront = useIsFocused();
  const still = useReducedMotion() || !isInFront;
  return (
    <View style={styles.glass} aria-hidden>
      <LightSweep isStill={still}>
        {STRIPES.map((stripe) => (
          <View key={stripe.left} style={[styles.stripe, stripe]} />
        ))}
      </LightSweep>
    </View>
  );
}

const styles = StyleSheet.create({
  ring: {
    height: 265,
    alignItems: 'center',
    justifyContent: 'center',
    // With `hidden`, a browser scrolls cards into view when they get the keyboard focus.
    overflow: Platform.OS === 'web' ? ('clip' as 'hidden') : 'hidden',
  },
  place: { position: 'absolute', width: 120 },
  tile: {
    width: 120,
    height: 146,
    alignItems: 'center',
    paddingTop: 9,
    borderWidth: 1,
    borderColor: colors.edge,
    borderRadius: 14,
    backgroundColor: colors.paper,
  },
  centre: {
    borderWidth: 1.5,
    borderColor: colors.gold,
    backgroundColor: withOpacity(colors.field, 0.94),
    boxShadow: `0 0 20px ${withOpacity(colors.gold, 0.75)}`,
  },
  picture: { width: 88, height: 88, borderRadius: 44, overflow: 'hidden' },
  label: { fontSize: 15, lineHeight: 17, marginTop: 5 },
  count: { fontSize: 10, lineHeight: 13 },
  ribbon: {
    position: 'absolute',
    top: -1,
    right: -1,
    paddingHorizontal: space.s,
    paddingVertical: 2,
    borderTopRightRadius: 13,
    borderBottomLeftRadius: 10,
    backgroundColor: colors.gold,
  },
  glass: { ...StyleSheet.absoluteFill, borderRadius: 13, overflow: 'hidden', pointerEvents: 'none' },
  stripe: { position: 'absolute', top: -40, bottom: -40, backgroundColor: colors.white },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: withOpacity(colors.oak, 0.25) },
  here: { width: 26, backgroundColor: colors.gold },
});
