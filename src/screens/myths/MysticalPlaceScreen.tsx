import { useLocalSearchParams } from 'expo-router';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { type MythLink, MythLinks } from '@/components/myths/MythLinks';
import { MythPage, NoSuchMyth, toMyths } from '@/components/myths/MythPage';
import { MythPill } from '@/components/myths/MythPill';
import { NIGHT } from '@/components/myths/night';
import { NightCard, NightTitle } from '@/components/myths/NightCard';
import { mythPicture } from '@/components/myths/pictures';
import { canNarrate } from '@/components/myths/useNarration';
import { Icon, type IconName } from '@/components/ui/Icon';
import { RoundButton } from '@/components/ui/RoundButton';
import { Text } from '@/components/ui/Text';
import { useLoaded } from '@/components/ui/useLoaded';
import { entry } from '@/data/entry';
import { MYTH_PLACE_BANNERS } from '@/data/myths/media';
import { FILM_OF_PLACE, getPlaceBySlug, type MysticalPlace } from '@/data/myths/places';
import { useLoadedProgress } from '@/stores/progress/useLoadedProgress';
import { useAuthStore } from '@/stores/useAuthStore';
import { useMythStore } from '@/stores/useMythStore';
import { colors, fade, radius, space } from '@/theme';
import { loadPlaceTale } from '@/translations/stories';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import { FilmCard } from './FilmCard';
import { ListenButton } from './ListenButton';
import { PlaceMarks } from './PlaceMarks';
import { PlaceTalePanel } from './PlaceTalePanel';
import { SiteLink } from './SiteLink';
import { StampAward } from './StampAward';
import { usePlaceLinks, useRelatives } from './useRelatives';

export function MysticalPlaceScreen() {
  const { slug } = useLocalSearchParams<{ slug: string }>();
  const place = getPlaceBySlug(slug);
  return place ? <PlacePage key={slug} place={place} /> : <NoSuchMyth />;
}

function PlacePage({ place }: { place: MysticalPlace }) {
  useLoadedProgress();
  useMarkLegendRead(place.slug);
  const { myths } = useLanguageStore((state) => state.t);
  const tc = useTc();
  const film = entry(FILM_OF_PLACE, place.slug);
  const relatedPlaces = usePlaceLinks(place.relatedPlaces, 'auto-awesome', NIGHT.gold);
  const relatives = useRelatives(place);
  const tale = useLoaded(loadPlaceTale, place.slug);
  return (
    <>
      <MythPage
        banner={mythPicture(MYTH_PLACE_BANNERS[place.slug]!)}
        bannerStyle={styles.banner}
        height={480}
        shade={0.5}
        corner={
          <RoundButton
            icon="auto-awesome"
            label={myths.title}
            onPress={toMyths}
            ground={fade(NIGHT.purple, 0.6)}
            testID="to-myths"
          />
        }
        head={
          <>
            <MythPill rarity={place.rarity} />
            <Text kind="brand" color={colors.white} style={styles.name}>
              {tc(place.nameBg)}
            </Text>
            <View style={styles.location}>
              <Text color={colors.cream} style={{ fontStyle: 'italic' }}>
                {tc(place.region)}
              </Text>
              <View style={styles.siteNumber}>
                <Icon name="place" size={15} color={NIGHT.gold} />
                <Text kind="labelStrong" color={colors.cream}>
                  {`${myths.siteNumber} #${place.ntoId}`}
                </Text>
              </View>
            </View>
          </>
        }
        testID="myth-place"
      >
        <NightCard>
          <Text kind="name" color={NIGHT.text} style={{ lineHeight: 25 }}>
            {tc(place.descriptionBg)}
          </Text>
        </NightCard>
        {canNarrate(place.slug) && <ListenButton placeSlug={place.slug} tale={tale.value?.legendBg ?? ''} />}
        {film && <FilmCard name={film} siteId={place.ntoId} />}
        <PlaceTalePanel place={place} tale={tale} />
        <LinkSection icon="explore" title={myths.relatedLegends} links={relatedPlaces} />
        <LinkSection title={myths.connected} links={relatives} />
        <SiteLink siteId={place.ntoId} />
        <PlaceMarks placeSlug={place.slug} />
      </MythPage>
      <StampAward place={place} />
    </>
  );
}

/** Opening the page counts as reading the legend. */
function useMarkLegendRead(slug: string) {
  const isMember = useAuthStore((state) => state.isAuthenticated);
  useEffect(() => {
    if (isMember) void useMythStore.getState().readLegend(slug);
  }, [slug, isMember]);
}

type LinkSectionProps = { icon?: IconName; title: string; links: readonly MythLink[] };

const LinkSection = ({ icon, title, links }: LinkSectionProps) =>
  links.length > 0 && (
    <View style={{ marginTop: space.m }}>
      <NightTitle icon={icon} text={title} />
      <MythLinks links={links} />
    </View>
  );

const styles = StyleSheet.create({
  // Taller than the header, so that the header shows the sky and not the ground of the picture.
  banner: { height: '140%' },
  name: { fontSize: 42, lineHeight: 44 },
  location: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: space.m },
  siteNumber: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: radius.round,
    backgroundColor: fade(NIGHT.ground, 0.75),
  },
});
