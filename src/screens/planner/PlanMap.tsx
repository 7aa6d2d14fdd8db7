import { Fragment, useMemo } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

import { Text } from '@/components/ui/Text';
import type { Position } from '@/rules/distance';
import { drawTrip } from '@/rules/planMap';
import type { TripDay } from '@/rules/tripPlan';
import { colors, column, radius, space } from '@/theme';

const HEIGHT = 236;
const colorOf = (day: number) => colors.days[day % colors.days.length]!;

/** The trip on the country's map. The numbers are those of the list below. */
export function PlanMap({ start, days }: { start: Position; days: readonly TripDay[] }) {
  const width = Math.min(useWindowDimensions().width, column.wide) - 2 * space.m - 2;
  const { land, home, marks, ...drawing } = useMemo(
    () =>
      drawTrip(
        start,
        days.map(({ stops }) => stops.map(({ site }) => site)),
        width,
        HEIGHT,
      ),
    [start, days, width],
  );
  return (
    <View style={styles.map} aria-hidden testID="trip-map">
      <Image source={require('../../../assets/images/country-map.webp')} style={[styles.on, land]} />
      <View style={StyleSheet.absoluteFill}>
        <Svg width={width} height={HEIGHT}>
          {drawing.days.map(({ way, stops }, day) => (
            <Fragment key={day}>
              <Path d={way} {...line} stroke={colors.field} strokeWidth={7} />
              <Path d={way} {...line} stroke={colorOf(day)} strokeWidth={3.5} strokeDasharray="8 6" />
              {stops.map(({ x, y }, index) => (
                <Circle
                  key={index}
                  cx={x}
                  cy={y}
                  r={4.5}
                  fill={colorOf(day)}
                  stroke={colors.field}
                  strokeWidth={1.5}
                />
              ))}
            </Fragment>
          ))}
        </Svg>
      </View>
      <Image
        source={require('../../../assets/images/star.webp')}
        style={[styles.on, styles.home, { left: home.x - 17, top: home.y - 17 }]}
      />
      {marks.map(({ x, y, day, from, to }) => (
        <View
          key={from}
          style={[styles.on, styles.mark, { left: x, top: y - 14, backgroundColor: colorOf(day) }]}
        >
          <Text kind="strong" color={colors.white} fixed numberOfLines={1}>
            {to > from ? `${from}–${to}` : from}
          </Text>
        </View>
      ))}
    </View>
  );
}

const line = { fill: 'none', strokeLinecap: 'round' } as const;

const styles = StyleSheet.create({
  map: {
    height: HEIGHT,
    borderRadius: radius.card,
    borderWidth: 1,
    borderColor: colors.edge,
    backgroundColor: colors.parchment,
    overflow: 'hidden',
  },
  on: { position: 'absolute' },
  home: { width: 34, height: 34 },
  mark: {
    transform: [{ translateX: '-50%' }],
    minWidth: 28,
    height: 28,
    paddingHorizontal: 5,
    borderRadius: 14,
    borderWidth: 2,
    borderColor: colors.field,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
