import { useEffect, useMemo, useState } from 'react';
import { Animated, Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

import { Text } from '@/components/ui/Text';
import { NTO_100 } from '@/data/sites';
import { PLANNER_INTERESTS, type InterestKey } from '@/data/trips/options';
import { kmOnMap, MAP_RATIO, onMap } from '@/rules/countryMap';
import type { Position } from '@/rules/distance';
import { kmBetween } from '@/rules/tripRoute';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { colors, column, fade, motion, nativeDriver, radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

type Props = { start?: Position; interest: InterestKey; km: number };

/** The country with everything that lies within reach: green what was seen, pale what is too far. */
export function ReachMap({ start, interest, km }: Props) {
  const t = useLanguageStore((state) => state.t.tripPlanner);
  const visitedIds = useNTOVisitStore((state) => state.visitedIds);
  const width = Math.min(useWindowDimensions().width, column.wide) - 2 * space.m - 2;
  const height = width / MAP_RATIO;
  const dots = useMemo(() => {
    const { categories } = PLANNER_INTERESTS.find(({ key }) => key === interest)!;
    const paths = { near: '', far: '', seen: '' };
    for (const site of NTO_100) {
      if (categories.length && !categories.includes(site.category)) continue;
      const isNear = !!start && kmBetween(start, site) <= km;
      paths[visitedIds.has(site.id) ? 'seen' : isNear ? 'near' : 'far'] += dot(site, width, isNear ? 3.4 : 2);
    }
    return paths;
  }, [interest, km, start, visitedIds, width]);
  const centre = start && onMap(start, width);
  const reach = kmOnMap(km, width);
  return (
    <View style={[styles.map, { height }]} testID="reach-map">
      <Image source={require('../../../assets/images/country-map.webp')} style={styles.land} />
      {centre && <Ring x={centre.x} y={centre.y} reach={reach} />}
      <View style={StyleSheet.absoluteFill}>
        <Svg width={width} height={height}>
          <Path d={dots.far} fill={fade(colors.text2, 0.5)} />
          <Path d={dots.seen} fill={colors.green} />
          <Path d={dots.near} fill={colors.madder} stroke={colors.field} strokeWidth={1} />
        </Svg>
      </View>
      {centre && (
        <>
          <View style={[styles.km, besideRing(centre, reach, width, height)]}>
            <Text kind="labelStrong" color={colors.white} fixed>{`${km} ${t.km}`}</Text>
          </View>
          <Image
            source={require('../../../assets/images/star.webp')}
            style={[styles.star, { left: centre.x - 15, top: centre.y - 15 }]}
          />
        </>
      )}
    </View>
  );
}

const KM = { width: 64, height: 22, edge: 6 } as const;

/** On the ring's upper edge; on its lower one where the map ends too soon. */
function besideRing({ x, y }: { x: number; y: number }, reach: number, width: number, height: number) {
  const within = (value: number, most: number) => Math.min(Math.max(value, KM.edge), most - KM.edge);
  const above = y - reach - KM.height / 2;
  return {
    left: within(x - KM.width / 2, width - KM.width),
    top: within(above > 0 ? above : y + reach - KM.height / 2, height - KM.height),
  };
}

function dot(site: Position, width: number, r: number): string {
  const { x, y } = onMap(site, width);
  return `M${(x - r).toFixed(1)} ${y.toFixed(1)}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0`;
}

/** How far the budget reaches. It grows and shrinks to its new size. */
function Ring({ x, y, reach }: { x: number; y: number; reach: number }) {
  const [size] = useState(() => new Animated.Value(reach));
  useEffect(() => {
    const growth = Animated.timing(size, {
      toValue: reach,
      duration: 300,
      easing: motion.ease,
      useNativeDriver: nativeDriver,
    });
    growth.start();
    return () => growth.stop();
  }, [size, reach]);
  const scale = size.interpolate({ inputRange: [0, reach], outputRange: [0, 1] });
  return (
    <Animated.View
      style={{
        position: 'absolute',
        left: x - reach,
        top: y - reach,
        width: 2 * reach,
        height: 2 * reach,
        transform: [{ scale }],
      }}
    >
      <Svg width={2 * reach} height={2 * reach}>
        <Circle
          cx={reach}
          cy={reach}
          r={reach - 1}
          fill={fade(colors.gold, 0.26)}
          stroke={colors.madder}
          strokeWidth={2}
          strokeDasharray="6 5"
        />
      </Svg>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  map: {
    borderRadius: radius.card,
    borderWidth: 1,
    borderColor: colors.edge,
    backgroundColor: colors.parchment,
    overflow: 'hidden',
  },
  land: { position: 'absolute', width: '100%', height: '100%' },
  km: {
    position: 'absolute',
    width: KM.width,
    height: KM.height,
    borderRadius: KM.height / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.madder,
  },
  star: { position: 'absolute', width: 30, height: 30 },
});
