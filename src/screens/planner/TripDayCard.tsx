import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/ui/Card';
import { Icon, type IconName } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import type { TransportKey } from '@/data/trips/options';
import type { Venue } from '@/data/venues/types';
import type { TripDay } from '@/rules/tripPlan';
import { pluralize } from '@/rules/textFormat';
import { colors, radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useFormatters } from '@/translations/useFormatters';
import { useTc } from '@/translations/useTc';

import { IconTextLine } from './IconTextLine';
import { TripStopRow } from './TripStopRow';

const LUNCH_AFTER_STOP_INDEX = 2;

const formatStars = (rating: number | undefined) => (rating ? ` ★${rating}` : '');

type Props = {
  day: TripDay;
  /** The number of the day's first stop. The stops of all days are counted together. */
  firstNumber: number;
  transport: TransportKey;
  /** Trips of a single day have no day headings. */
  hasHeading: boolean;
};

export function TripDayCard({ day, firstNumber, transport, hasHeading }: Props) {
  const t = useLanguageStore((state) => state.t.tripPlanner);
  const locale = useLanguageStore((state) => state.locale);
  const tc = useTc();
  const { formatDistance } = useFormatters();
  const { stops, dayNumber, totalDistKm, meals, hotels, gems } = day;
  const color = colors.tripDays[(dayNumber - 1) % colors.tripDays.length]!;
  const describeRestaurant = (venue: Venue) => {
    const distanceFromSite = venue.distance ? ` • ${tc(venue.distance)}` : '';
    return `${tc(venue.name)} • ${tc(venue.cuisine)}${formatStars(venue.rating)}${distanceFromSite}`;
  };
  const describeHotel = (venue: Venue) => {
    const description = venue.description ? ` • ${tc(venue.description)}` : '';
    return `${tc(venue.name)}${formatStars(venue.rating)}${description}`;
  };
  return (
    <Card style={styles.card} testID={`day-${dayNumber}`}>
      {hasHeading && (
        <View style={styles.head}>
          <Icon name="today" size={22} color={colors.gold} />
          <Text variant="heading" color={colors.cream} style={{ flexGrow: 1 }}>
            {`${t.dayLabel} ${dayNumber}`}
          </Text>
          <Text variant="subStrong" color={colors.goldLight}>
            {`${stops.length} ${pluralize(t.sites, stops.length, locale)} • ${formatDistance(totalDistKm * 1000)}`}
          </Text>
        </View>
      )}
      {stops.map((stop, index) => {
        const mealsHere = meals.filter(({ afterStopIndex }) => afterStopIndex === index);
        return (
          <TripStopRow
            key={stop.site.id}
            stop={stop}
            color={color}
            transport={transport}
            number={firstNumber + index}
            isLast={index === stops.length - 1}
          >
            {(index === LUNCH_AFTER_STOP_INDEX || mealsHere.length > 0) && (
              <View style={styles.lunch}>
                {index === LUNCH_AFTER_STOP_INDEX && (
                  <View style={styles.title}>
                    <Icon name="restaurant" size={24} color={colors.goldDark} />
                    <Text variant="strong" style={{ flex: 1 }}>
                      {t.lunch}
                    </Text>
                  </View>
                )}
                {mealsHere.map(({ restaurant }) => (
                  <IconTextLine
                    key={restaurant.id}
                    icon="restaurant-menu"
                    text={describeRestaurant(restaurant)}
                  />
                ))}
              </View>
            )}
          </TripStopRow>
        );
      })}
      {hotels.length > 0 && (
        <TitledSection icon="hotel" title={t.overnight}>
          {hotels.map((hotel) => (
            <IconTextLine key={hotel.id} icon="bed" text={describeHotel(hotel)} />
          ))}
        </TitledSection>
      )}
      {gems.length > 0 && (
        <TitledSection icon="auto-awesome" title={t.hiddenGold}>
          {gems.map((gem) => (
            <IconTextLine key={gem} icon="diamond" text={tc(gem)} />
          ))}
        </TitledSection>
      )}
    </Card>
  );
}

type TitledSectionProps = { icon: IconName; title: string; children: React.ReactNode };

const TitledSection = ({ icon, title, children }: TitledSectionProps) => (
  <View style={styles.section}>
    <View style={styles.title}>
      <Icon name={icon} />
      <Text variant="name">{title}</Text>
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: { padding: 0, overflow: 'hidden' },
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: space.s,
    minHeight: 48,
    paddingHorizontal: space.l,
    paddingVertical: space.s,
    backgroundColor: colors.oak,
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  lunch: {
    gap: space.xs,
    marginTop: space.m,
    padding: space.m,
    borderRadius: radius.chip,
    backgroundColor: colors.fact.ground,
  },
  section: { gap: space.s, padding: space.l, borderTopWidth: 1, borderTopColor: colors.line },
});
