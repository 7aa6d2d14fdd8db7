import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/ui/Card';
import { Icon, type IconName } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import type { TransportKey } from '@/data/trips/options';
import type { Venue } from '@/data/venues/types';
import type { TripDay } from '@/rules/tripPlan';
import { agreeing } from '@/rules/wording';
import { colors, radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useWording } from '@/translations/useWording';
import { useTc } from '@/translations/useTc';

import { Line } from './Line';
import { StopRow } from './StopRow';

const LUNCH_AFTER = 2;

type Props = {
  day: TripDay;
  /** Of its first stop, counted through all days. */
  firstNumber: number;
  transport: TransportKey;
  /** A single day needs none. */
  hasHead: boolean;
};

export function DayCard({ day, firstNumber, transport, hasHead }: Props) {
  const t = useLanguageStore((state) => state.t.tripPlanner);
  const locale = useLanguageStore((state) => state.locale);
  const tc = useTc();
  const { distance } = useWording();
  const { stops, dayNumber, totalDistKm, meals, hotels, gems } = day;
  const color = colors.days[(dayNumber - 1) % colors.days.length]!;
  const ofVenue = ({ name, cuisine, rating, distance }: Venue) =>
    `${tc(name)} • ${tc(cuisine)}${rating ? ` ★${rating}` : ''}${distance ? ` • ${tc(distance)}` : ''}`;
  return (
    <Card style={styles.card} testID={`day-${dayNumber}`}>
      {hasHead && (
        <View style={styles.head}>
          <Icon name="today" size={22} color={colors.gold} />
          <Text kind="heading" color={colors.cream} style={{ flexGrow: 1 }}>
            {`${t.dayLabel} ${dayNumber}`}
          </Text>
          <Text kind="subStrong" color={colors.goldLight}>
            {`${stops.length} ${agreeing(t.sites, stops.length, locale)} • ${distance(totalDistKm * 1000)}`}
          </Text>
        </View>
      )}
      {stops.map((stop, index) => {
        const tables = meals.filter(({ afterStopIndex }) => afterStopIndex === index);
        return (
          <StopRow
            key={stop.site.id}
            {...{ stop, color, transport }}
            number={firstNumber + index}
            isFirst={index === 0}
            isLast={index === stops.length - 1}
          >
            {(index === LUNCH_AFTER || tables.length > 0) && (
              <View style={styles.lunch}>
                {index === LUNCH_AFTER && (
                  <View style={styles.title}>
                    <Icon name="restaurant" size={24} color={colors.goldDark} />
                    <Text kind="strong" style={{ flex: 1 }}>
                      {t.lunch}
                    </Text>
                  </View>
                )}
                {tables.map(({ restaurant }) => (
                  <Line key={restaurant.id} icon="restaurant-menu" text={ofVenue(restaurant)} />
                ))}
              </View>
            )}
          </StopRow>
        );
      })}
      {hotels.length > 0 && (
        <Block icon="hotel" title={t.overnight}>
          {hotels.map(({ id, name, rating, description }) => (
            <Line
              key={id}
              icon="bed"
              text={`${tc(name)}${rating ? ` ★${rating}` : ''}${description ? ` • ${tc(description)}` : ''}`}
            />
          ))}
        </Block>
      )}
      {gems.length > 0 && (
        <Block icon="auto-awesome" title={t.hiddenGold}>
          {gems.map((gem) => (
            <Line key={gem} icon="diamond" text={tc(gem)} />
          ))}
        </Block>
      )}
    </Card>
  );
}

const Block = ({ icon, title, children }: { icon: IconName; title: string; children: React.ReactNode }) => (
  <View style={styles.block}>
    <View style={styles.title}>
      <Icon name={icon} />
      <Text kind="name">{title}</Text>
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
  block: { gap: space.s, padding: space.l, borderTopWidth: 1, borderTopColor: colors.line },
});
