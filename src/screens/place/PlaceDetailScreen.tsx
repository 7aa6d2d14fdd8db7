import { router, useLocalSearchParams } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/ui/Button';
import { Card } from '@/components/ui/Card';
import { ListItem } from '@/components/ui/ListItem';
import { Icon } from '@/components/ui/Icon';
import { IconButton } from '@/components/ui/IconButton';
import { Screen } from '@/components/ui/Screen';
import { EmptyState } from '@/components/ui/LoadingAndEmptyState';
import { Text } from '@/components/ui/Text';
import { useAsyncData } from '@/components/ui/useAsyncData';
import { useTTS } from '@/components/ui/useTTS';
import { getOwnEntry } from '@/data/getOwnEntry';
import type { PlaceDetail } from '@/data/places/details';
import { PLACE_ACHIEVEMENT_LADDER, MAX_PLACE_POINTS } from '@/data/places/achievements';
import { appAlert } from '@/stores/useAlertStore';
import { colors, space } from '@/theme';
import { fillPlaceholders } from '@/translations/fillPlaceholders';
import { loadPlaces } from '@/translations/loadContent';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import { NearbyFoodAndSights } from './NearbyFoodAndSights';
import { PlaceBanner } from './PlaceBanner';
import { PlaceRating } from './PlaceRating';
import { HeroStampsCard } from './HeroStampsCard';
import { PlaceInfoTicket } from './PlaceInfoTicket';
import { TitleInBrackets, TitleWithLines } from './titles';
import { PlaceAudioCard } from './PlaceAudioCard';

export function PlaceDetailScreen() {
  const { id = '' } = useLocalSearchParams<{ id: string }>();
  const places = useAsyncData(loadPlaces).value;
  const place = places && getOwnEntry(places.details, id);
  if (place) return <Place id={id} place={place} />;
  return places ? <PlaceNotFound /> : <Screen>{null}</Screen>;
}

function PlaceNotFound() {
  const t = useLanguageStore((state) => state.t.place);
  const goBack = () => (router.canGoBack() ? router.back() : router.navigate('/(tabs)/home'));
  return (
    <Screen contentStyle={{ justifyContent: 'center' }} testID="place-unknown">
      <EmptyState icon="explore" text={t.notFound} action={t.toMap} onAction={goBack} />
    </Screen>
  );
}

function Place({ id, place }: { id: string; place: PlaceDetail }) {
  const t = useLanguageStore((state) => state.t);
  const tc = useTc();
  const voice = useTTS();
  const openPage = (page: 'ar' | 'achievements') => () => router.push(`/place/${id}/${page}`);
  const checkIn = () =>
    appAlert(
      t.place.checkInTitle,
      fillPlaceholders(t.place.checkInOnSite, { metres: place.geofence_radius }),
    );
  return (
    <Screen
      underStatusBar
      headerScrolls
      header={<PlaceBanner place={place} />}
      contentStyle={styles.page}
      testID="place"
    >
      <PlaceInfoTicket minutes={place.minutes} />
      <PlaceAudioCard place={place} {...voice} />

      <Card style={{ padding: space.m }}>
        <View style={styles.frame}>
          {FRAME_CORNERS.map((corner, index) => (
            <View key={index} style={[styles.corner, corner]} />
          ))}
          <TitleWithLines kind="heading" text={t.place.arStory} color={colors.ink} />
          <Text center>{tc(place.meet)}</Text>
          <Button
            variant="brown"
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

      <TitleInBrackets text={t.place.nearby} />
      <NearbyFoodAndSights place={place} />

      {place.fun_facts_bg.length > 0 && (
        <Card variant="fact" style={styles.card}>
          <Text variant="heading">{t.place.facts}</Text>
          {place.fun_facts_bg.map((fact) => (
            <View key={fact} style={styles.line}>
              <Icon name="lightbulb" size={22} color={colors.goldDark} />
              <Text style={{ flex: 1 }}>{tc(fact)}</Text>
            </View>
          ))}
        </Card>
      )}

      <HeroStampsCard place={place} />

      <ListItem
        left={<Icon name="emoji-events" size={34} color={colors.goldDark} />}
        multiline
        title={t.place.badgesHere}
        subtitle={fillPlaceholders(t.place.badgesLine, {
          points: 0,
          most: MAX_PLACE_POINTS,
          tiers: PLACE_ACHIEVEMENT_LADDER.length,
        })}
        onPress={openPage('achievements')}
        testID="place-achievements"
      />
      <Button
        icon="place"
        title={fillPlaceholders(t.place.checkIn, { xp: place.xp_reward })}
        onPress={checkIn}
        testID="place-check-in"
      />
      <PlaceRating id={id} name={tc(place.name_bg)} />
      <Button
        variant="brown"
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
        <Text variant="heading" style={{ flex: 1 }}>
          {tc(title)}
        </Text>
        <IconButton
          icon={isSpeaking ? 'stop' : 'headphones'}
          label={isSpeaking ? poetry.stop : place.listen}
          size={48}
          color={isSpeaking ? colors.white : colors.goldLight}
          backgroundColor={isSpeaking ? colors.red : colors.oak}
          onPress={() => void voice.speak(`${title}. ${content}`, id)}
          testID={id}
        />
      </View>
      <Text variant="subStrong" color={colors.madder}>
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
