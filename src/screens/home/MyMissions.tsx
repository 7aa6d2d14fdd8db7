import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { celebrateRoute } from '@/components/reveal/celebrateRoute';
import { Card } from '@/components/ui/Card';
import { Icon, type IconName } from '@/components/ui/Icon';
import { ProgressBar } from '@/components/ui/ProgressBar';
import { SectionTitle } from '@/components/ui/SectionTitle';
import { Text } from '@/components/ui/Text';
import { ROUTE_SUMMARIES } from '@/data/routes/summaries';
import { routeProgress } from '@/rules/medals';
import { gateAction } from '@/stores/useAuthGate';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { useNewItems } from '@/stores/progress/useNewItems';
import { colors, mixColors, radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { pluralize } from '@/rules/textFormat';
import { useTc } from '@/translations/useTc';

/** The historical routes that the player has started. Hidden until there is one. */
export function MyMissions() {
  const t = useLanguageStore((state) => state.t.home);
  const locale = useLanguageStore((state) => state.locale);
  const tc = useTc();
  const visitedIds = useNTOVisitStore((state) => state.visitedIds);
  // A finished route is hidden once it has been celebrated.
  const { isNew, markSeen } = useNewItems('dismissed-completed-missions');

  const routes = ROUTE_SUMMARIES.map((route) => ({ route, ...routeProgress(route.siteIds, visitedIds) }));
  const finished = routes.filter(({ route, sites, visited }) => visited === sites && isNew(route.id));
  const started = routes.filter(({ sites, visited }) => visited > 0 && visited < sites);
  if (finished.length + started.length === 0) return null;

  return (
    <View style={styles.section}>
      <SectionTitle
        icon="flag"
        title={t.myMissions}
        linkText={t.seeAll}
        onLinkPress={() => gateAction(() => router.push('/(tabs)/missions'))}
      />
      {finished.map(({ route, sites }) => (
        <Card
          key={route.id}
          variant="done"
          testID={`mission-${route.id}`}
          onPress={() => {
            markSeen([route.id]);
            celebrateRoute(route);
          }}
          style={styles.card}
        >
          <MissionHeading
            icon="emoji-events"
            iconColor={colors.white}
            ground={colors.green}
            count={`${sites}/${sites}`}
            countColor={colors.done.text}
          >
            <Text variant="name" numberOfLines={2}>
              {tc(route.name)}
            </Text>
            <View style={styles.done}>
              <Icon name="check" size={16} color={colors.done.text} />
              <Text variant="labelStrong" color={colors.done.text}>
                {t.missionDone}
              </Text>
            </View>
          </MissionHeading>
          <ProgressBar progress={1} color={colors.green} style={styles.bar} />
        </Card>
      ))}
      {started.map(({ route, sites, visited }) => (
        <Card
          key={route.id}
          testID={`mission-${route.id}`}
          onPress={() => gateAction(() => router.push(`/route/${route.id}`))}
          style={styles.card}
        >
          <MissionHeading
            icon={route.icon}
            iconColor={route.color}
            ground={mixColors(route.color, colors.paper, 0.14)}
            count={`${visited}/${sites}`}
            countColor={route.color}
          >
            <Text variant="name" numberOfLines={2}>
              {tc(route.name)}
            </Text>
            <Text variant="sub" color={colors.text2}>
              {[t.stages, t.sites].map((word) => `${sites} ${pluralize(word, sites, locale)}`).join(' · ')}
            </Text>
          </MissionHeading>
          <ProgressBar progress={visited / sites} color={route.color} style={styles.bar} />
        </Card>
      ))}
    </View>
  );
}

type MissionHeadingProps = {
  icon: IconName;
  iconColor: string;
  ground: string;
  count: string;
  countColor: string;
  children: React.ReactNode;
};

function MissionHeading({ icon, iconColor, ground, count, countColor, children }: MissionHeadingProps) {
  return (
    <View style={styles.head}>
      <View style={[styles.sign, { backgroundColor: ground }]}>
        <Icon name={icon} size={26} color={iconColor} />
      </View>
      <View style={{ flex: 1 }}>{children}</View>
      <Text variant="rowNumber" color={countColor}>
        {count}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: space.l },
  card: { marginBottom: 10, paddingHorizontal: 14 },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  sign: { width: 44, height: 44, borderRadius: radius.input, alignItems: 'center', justifyContent: 'center' },
  done: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  bar: { marginTop: 10 },
});
