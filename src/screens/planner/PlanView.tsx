import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/ui/Button';
import { Card } from '@/components/ui/Card';
import { Icon } from '@/components/ui/Icon';
import { Page } from '@/components/ui/Page';
import { Text } from '@/components/ui/Text';
import { ExamplesLine } from '@/components/venues/ExamplesLine';
import type { TripDay } from '@/rules/tripPlan';
import { budgetToMaxRadius } from '@/rules/tripRoute';
import { agreeing } from '@/rules/wording';
import { colors, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useWording } from '@/translations/useWording';
import { useTc } from '@/translations/useTc';

import { Bill } from './Bill';
import { DayCard } from './DayCard';
import type { DrawnPlan } from './drawUpPlan';
import { Line } from './Line';
import { PlanMap } from './PlanMap';
import { ReachMap } from './ReachMap';

type Props = DrawnPlan & { onNew: () => void };

/** The stops of all days are counted together, from 1. */
const getFirstStopNumber = (days: readonly TripDay[], dayIndex: number) =>
  days.slice(0, dayIndex).reduce((sum, { stops }) => sum + stops.length, 1);

/** A planned trip: a map, the stops of each day, the costs and the missions on the way. */
export function PlanView({ wish, plan, onNew }: Props) {
  const { tripPlanner: t, common } = useLanguageStore((state) => state.t);
  const tc = useTc();
  const { days, missions, totalBudget, numPeople } = plan;
  if (!days.length) {
    return (
      <Page title={t.yourRoute} back="back" contentStyle={styles.content} testID="no-trip">
        <ReachMap start={wish.start} interest={wish.interest} km={budgetToMaxRadius(wish.budget)} />
        <Card style={styles.emptyMessage}>
          <Icon name="explore-off" size={32} />
          <Text center>{t.nothingInReach}</Text>
        </Card>
        <Button icon="refresh" title={t.newRoute} onPress={onNew} testID="new-trip" />
        <Bill budget={totalBudget} people={numPeople} />
      </Page>
    );
  }
  const hasVenues = days.some(({ meals, hotels }) => meals.length > 0 || hotels.length > 0);
  return (
    <Page title={t.yourRoute} back="back" contentStyle={styles.content} testID="trip">
      <Summary {...plan} />
      <PlanMap start={wish.start} days={days} />
      {hasVenues && <ExamplesLine />}
      {days.map((day, index) => (
        <DayCard
          key={day.dayNumber}
          day={day}
          firstNumber={getFirstStopNumber(days, index)}
          transport={wish.transport}
          hasHead={days.length > 1}
        />
      ))}
      <Text kind="sub" color={colors.oak} center>
        {common.mayHaveChanged}
      </Text>
      <Bill budget={totalBudget} people={numPeople} />
      {missions.length > 0 && (
        <Card look="fact" style={styles.missions}>
          <View style={styles.title}>
            <Icon name="emoji-events" size={24} color={colors.goldDark} />
            <Text kind="heading">{t.missionsToUnlock}</Text>
          </View>
          {missions.map(({ id, achievement, bonusXP }) => (
            <Line key={id} icon="flag" text={`${tc(achievement)} (+${bonusXP} XP)`} />
          ))}
        </Card>
      )}
      <Button look="secondary" icon="refresh" title={t.newRoute} onPress={onNew} testID="new-trip" />
    </Page>
  );
}

function Summary({ days, totalSites, totalDistKm, numPeople, skippedVisited }: DrawnPlan['plan']) {
  const t = useLanguageStore((state) => state.t.tripPlanner);
  const locale = useLanguageStore((state) => state.locale);
  const { distance } = useWording();
  const parts = [
    `${totalSites} ${agreeing(t.sites, totalSites, locale)}`,
    distance(totalDistKm * 1000),
    `${days.length} ${days.length === 1 ? t.day : t.days}`,
    `${numPeople} ${numPeople === 1 ? t.person : t.people}`,
  ];
  return (
    <View style={styles.summary}>
      <View style={styles.title}>
        <Icon name="check-circle" size={26} color={colors.green} />
        <Text kind="heading" style={{ flexShrink: 1 }}>
          {t.yourRouteReady}
        </Text>
      </View>
      <Text kind="subStrong" color={colors.oak} center>
        {parts.join(' • ')}
      </Text>
      {skippedVisited > 0 && (
        <Text kind="sub" color={colors.oak} center>
          {`${skippedVisited} ${agreeing(t.skippedVisitedSites, skippedVisited, locale)}`}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { padding: space.m, gap: space.m },
  title: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  summary: { alignItems: 'center', gap: space.xs },
  missions: { gap: space.s, padding: space.l },
  emptyMessage: { alignItems: 'center', gap: space.s, padding: space.l },
});
