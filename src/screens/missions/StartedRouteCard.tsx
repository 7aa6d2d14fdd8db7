import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Card } from '@/components/ui/Card';
import { IconWithBackground } from '@/components/ui/IconWithBackground';
import { Icon } from '@/components/ui/Icon';
import { Picture } from '@/components/ui/Picture';
import { ProgressBar } from '@/components/ui/ProgressBar';
import { Text } from '@/components/ui/Text';
import { ROUTE_HEADER_IMAGES } from '@/data/routes/media';
import type { RouteSummary, RouteDetails } from '@/data/routes/types';
import { MEDAL_TIERS, getSiteCountByMedal, type routeProgress } from '@/rules/medals';
import { pluralize } from '@/rules/textFormat';
import { cdnImage } from '@/services/media';
import { useNewItems } from '@/stores/progress/useNewItems';
import { colors, maxContentWidth, getReadableBackground, mixColors, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import { getSeenMedalId, openRoute } from './openRoute';
import { MEDAL_SIZE, RouteProgressMedal } from './RouteProgressMedal';

/** Room beside the progress bar for a text like "11/14". */
const COUNT_WIDTH = 64;
const BORDER_WIDTH = 1;

type Props = { route: RouteSummary; story?: RouteDetails; progress: ReturnType<typeof routeProgress> };

/** A route that the player has started. Each medal stands above the point of the progress bar where it is won. */
export function StartedRouteCard({ route, story, progress }: Props) {
  const t = useLanguageStore((state) => state.t.missions);
  const locale = useLanguageStore((state) => state.locale);
  const tc = useTc();
  const { isNew, markSeen } = useNewItems('seen-medals');
  const { id, color, period } = route;
  const { sites, visited, medals } = progress;
  const stages = story?.stages.length ?? sites;
  const medalIds = medals.map((tier) => getSeenMedalId(id, tier));
  const windowWidth = useWindowDimensions().width;
  const cardWidth = Math.min(windowWidth, maxContentWidth.narrow) - 2 * space.m;
  const barWidth = cardWidth - 2 * (space.l + BORDER_WIDTH) - COUNT_WIDTH;
  const requiredVisits = getSiteCountByMedal(sites);
  const facts = [
    `${stages} ${pluralize(t.stagesAndSites, stages, locale)}`,
    `${sites} ${pluralize(t.sites, sites, locale)}`,
    tc(period),
  ];

  return (
    <Card
      testID={`route-${id}`}
      onPress={() => {
        markSeen(medalIds);
        openRoute(id);
      }}
      style={styles.card}
    >
      <View style={[styles.pictureFrame, { backgroundColor: mixColors(color, colors.paper, 0.3) }]}>
        <Picture source={cdnImage(ROUTE_HEADER_IMAGES[id]!, 720)} style={styles.picture} />
      </View>
      <View style={[styles.edge, { backgroundColor: color }]} />
      <IconWithBackground
        icon={route.icon}
        color={color}
        backgroundColor={mixColors(color, colors.paper, 0.094)}
        size={52}
        style={styles.routeIcon}
      />
      <View style={styles.text}>
        <View style={styles.title}>
          <Text variant="heading" style={{ flex: 1 }}>
            {tc(route.name)}
          </Text>
          {visited === sites && <Icon name="check-circle" size={26} color={colors.green} />}
        </View>
        <Text variant="sub" color={colors.text2}>
          {facts.filter(Boolean).join(' · ')}
        </Text>
        <Text variant="sub" numberOfLines={2} style={styles.description}>
          {tc(story?.description)}
        </Text>
        <View style={styles.medals}>
          {MEDAL_TIERS.map((tier) => (
            <RouteProgressMedal
              key={tier}
              tier={tier}
              isWon={medals.includes(tier)}
              isNew={medals.includes(tier) && isNew(getSeenMedalId(id, tier))}
              left={(requiredVisits[tier] / sites) * barWidth - MEDAL_SIZE / 2}
            />
          ))}
        </View>
        <View style={styles.road}>
          <ProgressBar progress={visited / sites} color={color} height={10} style={{ width: barWidth }} />
          {/* Route colors that are too pale for the card get a dark background. */}
          <View style={getReadableBackground(color) === colors.ink && styles.onInk}>
            <Text variant="rowNumber" color={color} fixedFontSize>{`${visited}/${sites}`}</Text>
          </View>
        </View>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0, overflow: 'hidden' },
  pictureFrame: { height: 146, overflow: 'hidden' },
  // Shows the upper part of the picture, where towers and statues are.
  picture: { width: '100%', aspectRatio: 4 / 3, marginTop: '-2%' },
  edge: { position: 'absolute', left: 0, top: 0, bottom: 0, width: 4 },
  routeIcon: { position: 'absolute', left: space.l, top: 118, borderWidth: 2, borderColor: colors.gold },
  text: { padding: space.l, paddingTop: space.m },
  title: { flexDirection: 'row', alignItems: 'center', gap: space.s, paddingLeft: 64, minHeight: 26 },
  // Keeps room for two lines while the description loads.
  description: { marginTop: space.xs, minHeight: 40 },
  medals: { height: 80, marginTop: space.m },
  road: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  onInk: { paddingHorizontal: 6, borderRadius: 8, backgroundColor: colors.ink },
});
