import { useEffect, useState } from 'react';
import { Animated, Image, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { Icon } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import { colors, getContrast, withOpacity, motion, radius } from '@/theme';

const WIDTH = 54;
const DOT_SIZE = 34;
/** Distance from the top to where the road leaves the dot. */
const ROAD_START = 44;

/** How long a new part of the road takes to grow to the next stop. */
export const ROAD_ANIMATION_MS = 600;

/** Stops alternate between left and right, so that the road winds. */
const getStopX = (index: number) => (index % 2 ? 33 : 19);

type Props = {
  color: string;
  index: number;
  number: number;
  /** The height of the stage beside it. */
  height: number;
  milestone?: string;
  isVisited: boolean;
  isFresh: boolean;
  isNext: boolean;
  isLast: boolean;
};

/** The numbered dot of a stage, and the road from it to the next one. */
export function RoadToNextStage(props: Props) {
  const { color, index, number, height, milestone, isVisited, isFresh, isNext, isLast } = props;
  const x = getStopX(index);
  const nextX = getStopX(index + 1);
  const length = Math.max(0, height - ROAD_START + 14);
  const bend = nextX > x ? 12 : -12;
  const path = `M${x} 0C${x} ${length * 0.35} ${nextX + bend} ${length * 0.55} ${nextX} ${length}`;
  const numberColor = getContrast(color, colors.white) > 4 ? colors.white : colors.ink;
  return (
    <View style={styles.road}>
      {!isLast && height > 0 && (
        <>
          {(!isVisited || isFresh) && (
            <View style={styles.way}>
              <Svg width={WIDTH} height={length}>
                {/* The wide line alone is too faint on parchment, so darker dots lie on it. */}
                <Path d={path} {...LINE_PROPS} stroke={withOpacity(color, 0.25)} strokeWidth={9} />
                <Path
                  d={path}
                  {...LINE_PROPS}
                  stroke={withOpacity(color, 0.5)}
                  strokeWidth={4}
                  strokeDasharray="1 10"
                />
              </Svg>
            </View>
          )}
          {isVisited && (
            <VisitedRoad length={length} isFresh={isFresh}>
              <Svg width={WIDTH} height={length}>
                <Path d={path} {...LINE_PROPS} stroke={colors.green} strokeWidth={5} />
              </Svg>
            </VisitedRoad>
          )}
        </>
      )}
      <View
        style={[styles.dot, { left: x - DOT_SIZE / 2, backgroundColor: isVisited ? colors.green : color }]}
      >
        {isVisited ? (
          <Icon name="check" size={20} color={colors.white} />
        ) : (
          <Text variant="strong" color={numberColor} fixedFontSize>
            {number}
          </Text>
        )}
      </View>
      {milestone && (
        <View style={[styles.milestone, { left: Math.max(0, x - 21) }]}>
          <Text variant="name" fixedFontSize color={colors.oak} style={styles.year}>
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

const LINE_PROPS = { fill: 'none', strokeLinecap: 'round' } as const;

/** The green road from a visited site. A new one grows from its start. */
function VisitedRoad({
  length,
  isFresh,
  children,
}: {
  length: number;
  isFresh: boolean;
  children: React.ReactNode;
}) {
  const [progress] = useState(() => new Animated.Value(isFresh ? 0 : 1));
  useEffect(() => {
    if (!isFresh) return;
    const animation = Animated.timing(progress, {
      toValue: 1,
      duration: ROAD_ANIMATION_MS,
      easing: motion.ease,
      useNativeDriver: false,
    });
    animation.start();
    return () => animation.stop();
  }, [progress, isFresh]);
  const visibleHeight = progress.interpolate({ inputRange: [0, 1], outputRange: [0, length] });
  return (
    <Animated.View style={[styles.way, styles.walked, { height: visibleHeight }]}>{children}</Animated.View>
  );
}

const styles = StyleSheet.create({
  road: { width: WIDTH },
  way: { position: 'absolute', top: ROAD_START },
  walked: { overflow: 'hidden' },
  dot: {
    position: 'absolute',
    top: 8,
    width: DOT_SIZE,
    height: DOT_SIZE,
    borderRadius: DOT_SIZE / 2,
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
