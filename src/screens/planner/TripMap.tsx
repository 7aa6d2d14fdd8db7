import { Fragment, useMemo } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

import { Text } from '@/components/ui/Text';
import type { Position } from '@/rules/distance';
import { createTripMapLayout } from '@/rules/tripMap';
import type { TripDay } from '@/rules/tripPlan';
import { colors, maxContentWidth, radius, space } from '@/theme';

const HEIGHT = 236;
const BORDER_WIDTH = 1;
const STAR_SIZE = 34;
const MARKER_HEIGHT = 28;

const getDayColor = (day: number) => colors.tripDays[day % colors.tripDays.length]!;

/** A map with the route of each day. The markers have the numbers of the stops in the list below. */
export function TripMap({ start, days }: { start: Position; days: readonly TripDay[] }) {
  const pageWidth = Math.min(useWindowDimensions().width, maxContentWidth.wide);
  const width = pageWidth - 2 * (space.m + BORDER_WIDTH);
  const drawing = useMemo(
    () =>
      createTripMapLayout(
        start,
        days.map(({ stops }) => stops.map(({ site }) => site)),
        width,
        HEIGHT,
      ),
    [start, days, width],
  );
  return (
    <View style={styles.map} aria-hidden testID="trip-map">
      <Image
        source={require('../../../assets/images/country-map.webp')}
        style={[styles.absolute, drawing.countryMap]}
      />
      <View style={StyleSheet.absoluteFill}>
        <Svg width={width} height={HEIGHT}>
          {drawing.days.map(({ way, stops }, day) => (
            <Fragment key={day}>
              <Path d={way} {...lineProps} stroke={colors.field} strokeWidth={7} />
              <Path
                d={way}
                {...lineProps}
                stroke={getDayColor(day)}
                strokeWidth={3.5}
                strokeDasharray="8 6"
              />
              {stops.map(({ x, y }, index) => (
                <Circle
                  key={index}
                  cx={x}
                  cy={y}
                  r={4.5}
                  fill={getDayColor(day)}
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
        style={[
          styles.absolute,
          styles.home,
          { left: drawing.home.x - STAR_SIZE / 2, top: drawing.home.y - STAR_SIZE / 2 },
        ]}
      />
      {drawing.markers.map(({ x, y, day, from, to }) => (
        <View
          key={from}
          style={[
            styles.absolute,
            styles.marker,
            { left: x, top: y - MARKER_HEIGHT / 2, backgroundColor: getDayColor(day) },
          ]}
        >
          <Text variant="strong" color={colors.white} fixedFontSize numberOfLines={1}>
            {to > from ? `${from}–${to}` : from}
          </Text>
        </View>
      ))}
    </View>
  );
}

const lineProps = { fill: 'none', strokeLinecap: 'round' } as const;

const styles = StyleSheet.create({
  map: {
    height: HEIGHT,
    borderRadius: radius.card,
    borderWidth: BORDER_WIDTH,
    borderColor: colors.edge,
    backgroundColor: colors.parchment,
    overflow: 'hidden',
  },
  absolute: { position: 'absolute' },
  home: { width: STAR_SIZE, height: STAR_SIZE },
  marker: {
    transform: [{ translateX: '-50%' }],
    minWidth: 28,
    height: MARKER_HEIGHT,
    paddingHorizontal: 5,
    borderRadius: MARKER_HEIGHT / 2,
    borderWidth: 2,
    borderColor: colors.field,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
