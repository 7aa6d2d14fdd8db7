import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { EmbroideryStrip } from '@/components/ui/EmbroideryStrip';
import { BackButton } from '@/components/ui/ScreenHeader';
import { Card } from '@/components/ui/Card';
import { Icon } from '@/components/ui/Icon';
import { Picture } from '@/components/ui/Picture';
import { Screen } from '@/components/ui/Screen';
import { Text } from '@/components/ui/Text';
import { useAsyncData } from '@/components/ui/useAsyncData';
import { AR_HEROES } from '@/data/places/details';
import {
  ACTION_POINTS,
  WAYS_TO_EARN_POINTS,
  MAX_PLACE_POINTS,
  PLACE_ACHIEVEMENT_LADDER,
} from '@/data/places/achievements';
import { colors, withOpacity, space } from '@/theme';
import { loadPlaces } from '@/translations/loadContent';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import { VerticalDashedLine } from './VerticalDashedLine';
import { getPlaceHeroPortrait } from './getPlaceHeroPortrait';
import { AchievementTierCard } from './AchievementTierCard';
import { TitleWithLines } from './titles';

/** The screen only explains what can be earned. It does not load the player's points. */
const POINTS = 0;
const REACHED_TIER = 0;

export function PlaceAchievementsScreen() {
  const t = useLanguageStore((state) => state.t.place);
  // Renders again when the translated texts have loaded.
  useAsyncData(loadPlaces);
  return (
    <Screen header={<Header />} contentStyle={{ padding: space.m }} testID="place-ladder">
      <Card goldFrame style={{ gap: space.m }}>
        <View style={styles.points}>
          <Icon name="stars" size={40} color={colors.gold} />
          <Text variant="brand">{POINTS}</Text>
          <Text variant="heading" color={colors.text2}>
            {`/ ${MAX_PLACE_POINTS}`}
          </Text>
        </View>
        <PointsScale />
      </Card>
      <View style={{ marginVertical: space.l }}>
        {PLACE_ACHIEVEMENT_LADDER.map((tier) => (
          <View key={tier.tier}>
            {tier.tier > 1 && (
              <VerticalDashedLine
                color={REACHED_TIER >= tier.tier ? colors.gold : withOpacity(colors.madder, 0.55)}
                style={styles.connector}
              />
            )}
            <AchievementTierCard tier={tier} points={POINTS} reachedTier={REACHED_TIER} />
          </View>
        ))}
      </View>
      <TitleWithLines kind="heading" text={t.earn} color={colors.ink} />
      <Card style={{ marginTop: space.m, paddingVertical: space.s }}>
        {WAYS_TO_EARN_POINTS.map((way) => (
          <WayToEarn key={way.action} {...way} />
        ))}
      </Card>
    </Screen>
  );
}

function Header() {
  const title = useLanguageStore((state) => state.t.badges.title);
  const tc = useTc();
  const { top } = useSafeAreaInsets();
  return (
    <View style={{ backgroundColor: colors.oak, paddingTop: top }}>
      <View style={styles.head}>
        <BackButton />
        <View style={{ flex: 1 }}>
          <Text variant="title" color={colors.cream} center>
            {title}
          </Text>
          <Text variant="strong" color={colors.goldLight} center>
            {tc(AR_HEROES.levski.name)}
          </Text>
        </View>
        <Picture source={getPlaceHeroPortrait('levski', 160)} style={styles.portrait} />
      </View>
      <EmbroideryStrip />
    </View>
  );
}

const SCALE_LABELS = [0, 20, 40, 60, 80, 100];

const PointsScale = () => (
  <View aria-hidden>
    <View style={styles.track}>
      <View style={[styles.filled, { width: `${(POINTS / MAX_PLACE_POINTS) * 100}%` }]} />
      {PLACE_ACHIEVEMENT_LADDER.map(({ points_required: from }) => (
        <View
          key={from}
          style={[
            styles.marker,
            { left: `${(from / MAX_PLACE_POINTS) * 100}%` },
            POINTS >= from && styles.gold,
          ]}
        />
      ))}
    </View>
    <View style={styles.scale}>
      {SCALE_LABELS.map((label) => (
        <Text key={label} variant="labelStrong" color={colors.text2} fixedFontSize>
          {label}
        </Text>
      ))}
    </View>
  </View>
);

function WayToEarn({ icon, text, action }: (typeof WAYS_TO_EARN_POINTS)[number]) {
  const tc = useTc();
  return (
    <View style={styles.way}>
      <Icon name={icon} size={24} />
      <Text style={{ flex: 1 }}>{tc(text)}</Text>
      <Text variant="rowNumber" color={colors.goldDark}>{`+${ACTION_POINTS[action]}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', padding: space.m },
  portrait: {
    width: 56,
    height: 56,
    borderRadius: 28,
    borderWidth: 2,
    borderColor: colors.gold,
    overflow: 'hidden',
  },
  points: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: space.s },
  track: { height: 10, marginHorizontal: 6, borderRadius: 5, backgroundColor: colors.track },
  filled: { height: 10, borderRadius: 5, backgroundColor: colors.gold },
  marker: {
    position: 'absolute',
    top: -5,
    width: 20,
    height: 20,
    marginLeft: -10,
    borderWidth: 2,
    borderColor: colors.edge,
    borderRadius: 10,
    backgroundColor: colors.paperDim,
  },
  gold: { borderColor: colors.goldEdge, backgroundColor: colors.gold },
  scale: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 10 },
  connector: { width: 4, height: 26, marginLeft: 43, paddingTop: 4 },
  way: { flexDirection: 'row', alignItems: 'center', gap: space.m, minHeight: 44 },
});
