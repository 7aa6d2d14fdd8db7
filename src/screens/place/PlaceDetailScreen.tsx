import { router, useLocalSearchParams } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/ui/Button';
import { Card } from '@/components/ui/Card';
import { EntryRow } from '@/components/ui/EntryRow';
import { Icon } from '@/components/ui/Icon';
import { RoundButton } from '@/components/ui/RoundButton';
import { Screen } from '@/components/ui/Screen';
import { Empty } from '@/components/ui/States';
import { Text } from '@/components/ui/Text';
import { useLoaded } from '@/components/ui/useLoaded';
import { useTTS } from '@/components/ui/useTTS';
import { entry } from '@/data/entry';
import type { PlaceDetail } from '@/data/places/details';
import { PLACE_ACHIEVEMENT_LADDER, MAX_PLACE_POINTS } from '@/data/places/ladder';
import { appAlert } from '@/stores/useAlertStore';
import { colors, space } from '@/theme';
import { fill } from '@/translations/fill';
import { loadPlaces } from '@/translations/stories';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import { Nearby } from './Nearby';
import { PlaceBanner } from './PlaceBanner';
import { PlaceRating } from './PlaceRating';
import { Stamps } from './Stamps';
import { Ticket } from './Ticket';
import { Framed, Ruled } from './titles';
import { Voice } from './Voice';

export function PlaceDetailScreen() {
  const { id = '' } = useLocalSearchParams<{ id: string }>();
  const places = useLoaded(loadPlaces).value;
  const place = places && entry(places.details, id);
  if (place) return <Place id={id} place={place} />;
  return places ? <PlaceNotFound /> : <Screen>{null}</Screen>;
}

function PlaceNotFound() {
  const t = useLanguageStore((state) => state.t.place);
  const goBack = () => (router.canGoBack() ? router.back() : router.navigate('/(tabs)/home'));
  return (
    <Screen contentStyle={{ justifyContent: 'center' }} testID="place-unknown">
      <Empty icon="explore" text={t.notFound} action={t.toMap} onAction={goBack} />
    </Screen>
  );
}

function Place({ id, place }: { id: string; place: PlaceDetail }) {
  const t = useLanguageStore((state) => state.t);
  const tc = useTc();
  const voice = useTTS();
  const openPage = (page: 'ar' | 'achievements') => () => router.push(`/place/${id}/${page}`);
  const checkIn = () =>
    appAlert(t.place.checkInTitle, fill(t.place.checkInOnSite, { metres: place.geofence_radius }));
  return (
    <Screen
      flush
      headerScrolls
      header={<PlaceBanner place={place} />}
      contentStyle={styles.page}
      testID="place"
    >
      <Ticket minutes={place.minutes} />
      <Voice place={place} {...voice} />

      <Card style={{ padding: space.m }}>
        <View style={styles.frame}>
          {FRAME_CORNERS.map((corner, index) => (
            <View key={index} style={[styles.corner, corner]} />
          ))}
          <Ruled kind="heading" text={t.place.arStory} color={colors.ink} />
          <Text center>{tc(place.meet)}</Text>
          <Button
            look="brown"
            icon="view-in-ar"
            title={t.nto.arStart}
            onPress={openPage('ar')}
            style={styles.start}
            testID="place-ar"
          />
        </View>
      </Card>

      {place.stories.map((story, index) => (
        <Story key={story.title} {...story} id={`story-${index}`} voice={voice} />
      ))}

      <Framed text={t.place.nearby} />
      <Nearby place={place} />

      {place.fun_facts_bg.length > 0 && (
        <Card look="fact" style={styles.card}>
          <Text kind="heading">{t.place.facts}</Text>
          {place.fun_facts_bg.map((fact) => (
            <View key={fact} style={styles.line}>
              <Icon name="lightbulb" size={22} color={colors.goldDark} />
              <Text style={{ flex: 1 }}>{tc(fact)}</Text>
            </View>
          ))}
        </Card>
      )}

      <Stamps place={place} />

      <EntryRow
        sign={<Icon name="emoji-events" size={34} color={colors.goldDark} />}
        wraps
        name={t.place.badgesHere}
        line={fill(t.place.badgesLine, {
          points: 0,
          most: MAX_PLACE_POINTS,
          tiers: PLACE_ACHIEVEMENT_LADDER.length,
        })}
        onPress={openPage('achievements')}
        testID="place-achievements"
      />
      <Button
        icon="place"
        title={fill(t.place.checkIn, { xp: place.xp_reward })}
        onPress={checkIn}
        testID="place-check-in"
      />
      <PlaceRating id={id} name={tc(place.name_bg)} />
      <Button
        look="brown"
        icon="chat"
        title={tc(place.ask)}
        onPress={() => router.push('/(tabs)/chat')}
        testID="place-ask"
      />
    </Screen>
  );
}

type StoryProps = PlaceDetail['stories'][number] & { id: string; voice: ReturnType<typeof useTTS> };

function Story({ id, title, era, content, voice }: StoryProps) {
  const { poetry, place } = useLanguageStore((state) => state.t);
  const tc = useTc();
  const isSpeaking = voice.speakingId === id;
  return (
    <Card style={styles.card}>
      <View style={styles.row}>
        <Icon name="menu-book" size={26} />
        <Text kind="heading" style={{ flex: 1 }}>
          {tc(title)}
        </Text>
        <RoundButton
          icon={isSpeaking ? 'stop' : 'headphones'}
          label={isSpeaking ? poetry.stop : place.listen}
          size={48}
          color={isSpeaking ? colors.white : colors.goldLight}
          ground={isSpeaking ? colors.red : colors.oak}
          onPress={() => void voice.speak(`${title}. ${content}`, id)}
          testID={id}
        />
      </View>
      <Text kind="subStrong" color={colors.madder}>
        {tc(era)}
      </Text>
      <Text>{tc(content)}</Text>
    </Card>
  );
}

const FRAME_CORNERS = [
  { top: 0, left: 0, borderTopWidth: 4, borderLeftWidth: 4 },
  { top: 0, right: 0, borderTopWidth: 4, borderRightWidth: 4 },
  { bottom: 0, left: 0, borderBottomWidth: 4, borderLeftWidth: 4 },
  { bottom: 0, right: 0, borderBottomWidth: 4, borderRightWidth: 4 },
];

const styles = StyleSheet.create({
  page: { padding: space.m, gap: space.m },
  card: { padding: space.l, gap: space.m },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: space.s },
  frame: { alignItems: 'center', gap: space.s, padding: space.l },
  corner: { position: 'absolute', width: 26, height: 26, borderColor: colors.gold },
  start: { minWidth: 200, marginTop: space.xs },
});
