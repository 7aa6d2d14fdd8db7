import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Band } from '@/components/ui/Band';
import { BackButton } from '@/components/ui/Beam';
import { Card } from '@/components/ui/Card';
import { Icon } from '@/components/ui/Icon';
import { Picture } from '@/components/ui/Picture';
import { Screen } from '@/components/ui/Screen';
import { Text } from '@/components/ui/Text';
import { useLoaded } from '@/components/ui/useLoaded';
import { AR_HEROES } from '@/data/places/details';
import { ACTION_POINTS, EARNING, MAX_PLACE_POINTS, PLACE_ACHIEVEMENT_LADDER } from '@/data/places/ladder';
import { colors, fade, space } from '@/theme';
import { loadPlaces } from '@/translations/stories';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import { Dashes } from './Dashes';
import { portrait } from './portrait';
import { TierCard } from './TierCard';
import { Ruled } from './titles';

/** The screen only explains what can be earned. It does not load the player's points. */
const POINTS = 0;
const REACHED_TIER = 0;

export function PlaceAchievementsScreen() {
  const t = useLanguageStore((state) => state.t.place);
  // Renders again when the translated texts have loaded.
  useLoaded(loadPlaces);
  return (
    <Screen header={<Header />} contentStyle={{ padding: space.m }} testID="place-ladder">
      <Card prize style={{ gap: space.m }}>
        <View style={styles.points}>
          <Icon name="stars" size={40} color={colors.gold} />
          <Text kind="brand">{POINTS}</Text>
          <Text kind="heading" color={colors.text2}>
            {`/ ${MAX_PLACE_POINTS}`}
          </Text>
        </View>
        <PointsScale />
      </Card>
      <View style={{ marginVertical: space.l }}>
        {PLACE_ACHIEVEMENT_LADDER.map((tier) => (
          <View key={tier.tier}>
            {tier.tier > 1 && (
              <Dashes
                color={REACHED_TIER >= tier.tier ? colors.gold : fade(colors.madder, 0.55)}
                style={styles.connector}
              />
            )}
            <TierCard tier={tier} points={POINTS} reached={REACHED_TIER} />
          </View>
        ))}
      </View>
      <Ruled kind="heading" text={t.earn} color={colors.ink} />
      <Card style={{ marginTop: space.m, paddingVertical: space.s }}>
        {EARNING.map((way) => (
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
          <Text kind="title" color={colors.cream} center>
            {title}
          </Text>
          <Text kind="strong" color={colors.goldLight} center>
            {tc(AR_HEROES.levski.name)}
          </Text>
        </View>
        <Picture source={portrait('levski', 160)} style={styles.portrait} />
      </View>
      <Band />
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
        <Text key={label} kind="labelStrong" color={colors.text2} fixed>
          {label}
        </Text>
      ))}
    </View>
  </View>
);

function WayToEarn({ icon, text, action }: (typeof EARNING)[number]) {
  const tc = useTc();
  return (
    <View style={styles.way}>
      <Icon name={icon} size={24} />
      <Text style={{ flex: 1 }}>{tc(text)}</Text>
      <Text kind="rowNumber" color={colors.goldDark}>{`+${ACTION_POINTS[action]}`}</Text>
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
