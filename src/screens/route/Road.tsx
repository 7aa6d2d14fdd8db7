import { useEffect, useState } from 'react';
import { Animated, Image, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { Icon } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import { colors, contrast, fade, motion, radius } from '@/theme';

const WIDTH = 54;
const DOT = 34;
/** Where the road leaves a dot. */
const START = 44;

/** How long a new piece of road takes to the next stop. */
export const WALK_TIME = 600;

/** The stops lie a little to the left and right of each other, so that the way winds. */
const stopAt = (index: number) => (index % 2 ? 33 : 19);

type Props = {
  color: string;
  index: number;
  number: number;
  /** Of the stage beside it. */
  height: number;
  milestone?: string;
  isVisited: boolean;
  isFresh: boolean;
  isNext: boolean;
  isLast: boolean;
};

/** A stop, and the road from it to the next one. */
export function Road(props: Props) {
  const { color, index, number, height, milestone, isVisited, isFresh, isNext, isLast } = props;
  const [here, next] = [stopAt(index), stopAt(index + 1)];
  const length = Math.max(0, height - START + 14);
  const bend = next > here ? 12 : -12;
  const way = `M${here} 0C${here} ${length * 0.35} ${next + bend} ${length * 0.55} ${next} ${length}`;
  const ink = contrast(color, colors.white) > 4 ? colors.white : colors.ink;
  return (
    <View style={styles.road}>
      {!isLast && height > 0 && (
        <>
          {(!isVisited || isFresh) && (
            <View style={styles.way}>
              <Svg width={WIDTH} height={length}>
                {/* A quarter of the route's colour is faint on parchment: dots lie on a broad bed of it. */}
                <Path d={way} {...line} stroke={fade(color, 0.25)} strokeWidth={9} />
                <Path d={way} {...line} stroke={fade(color, 0.5)} strokeWidth={4} strokeDasharray="1 10" />
              </Svg>
            </View>
          )}
          {isVisited && (
            <Walked length={length} isFresh={isFresh}>
              <Svg width={WIDTH} height={length}>
                <Path d={way} {...line} stroke={colors.green} strokeWidth={5} />
              </Svg>
            </Walked>
          )}
        </>
      )}
      <View style={[styles.dot, { left: here - DOT / 2, backgroundColor: isVisited ? colors.green : color }]}>
        {isVisited ? (
          <Icon name="check" size={20} color={colors.white} />
        ) : (
          <Text kind="strong" color={ink} fixed>
            {number}
          </Text>
        )}
      </View>
      {milestone && (
        <View style={[styles.milestone, { left: Math.max(0, here - 21) }]}>
          <Text kind="name" fixed color={colors.oak} style={styles.year}>
            {milestone}
          </Text>
        </View>
      )}
      {isNext && (
        <Image
          source={require('../../../assets/images/walker.webp')}
          style={[styles.walker, { top: milestone ? 80 : 48 }]}
          aria-hidden
        />
      )}
    </View>
  );
}

const line = { fill: 'none', strokeLinecap: 'round' } as const;

/** The green road, uncovered from its beginning when it is new. */
function Walked({
  length,
  isFresh,
  children,
}: {
  length: number;
  isFresh: boolean;
  children: React.ReactNode;
}) {
  const [way] = useState(() => new Animated.Value(isFresh ? 0 : 1));
  useEffect(() => {
    if (!isFresh) return;
    const walk = Animated.timing(way, {
      toValue: 1,
      duration: WALK_TIME,
      easing: motion.ease,
      useNativeDriver: false,
    });
    walk.start();
    return () => walk.stop();
  }, [way, isFresh]);
  const shown = way.interpolate({ inputRange: [0, 1], outputRange: [0, length] });
  return <Animated.View style={[styles.way, styles.walked, { height: shown }]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  road: { width: WIDTH },
  way: { position: 'absolute', top: START },
  walked: { overflow: 'hidden' },
  dot: {
    position: 'absolute',
    top: 8,
    width: DOT,
    height: DOT,
    borderRadius: DOT / 2,
    borderWidth: 2,
    borderColor: colors.paper,
    alignItems: 'center',
    justifyContent: 'center',
  },
  milestone: {
    position: 'absolute',
    top: 48,
    minWidth: 42,
    height: 26,
    paddingHorizontal: 3,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderBottomWidth: 3,
    borderColor: colors.edge,
    borderTopLeftRadius: radius.chip,
    borderTopRightRadius: radius.chip,
    borderBottomLeftRadius: 3,
    borderBottomRightRadius: 3,
    backgroundColor: colors.paperDim,
  },
  year: { fontSize: 16, lineHeight: 19 },
  walker: { position: 'absolute', left: 24, width: 28, height: 51 },
});
