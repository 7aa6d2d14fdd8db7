import { router, useLocalSearchParams } from 'expo-router';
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
import { MYTH_PLACE_BANNERS, PLACE_PICTURES } from '@/data/myths/media';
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
import { useRelatives } from './useRelatives';

export function MysticalPlaceScreen() {
  const { slug } = useLocalSearchParams<{ slug: string }>();
  const place = getPlaceBySlug(slug);
  return place ? <PlacePage key={slug} place={place} /> : <NoSuchMyth />;
}

function PlacePage({ place }: { place: MysticalPlace }) {
  useLoadedProgress();
  useReadLegend(place.slug);
  const { myths } = useLanguageStore((state) => state.t);
  const tc = useTc();
  const film = entry(FILM_OF_PLACE, place.slug);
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
            <View style={styles.where}>
              <Text color={colors.cream} style={{ fontStyle: 'italic' }}>
                {tc(place.region)}
              </Text>
              <View style={styles.site}>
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
        <Links icon="explore" title={myths.relatedLegends} links={useNeighbours(place)} />
        <Links title={myths.connected} links={relatives} />
        <SiteLink siteId={place.ntoId} />
        <PlaceMarks placeSlug={place.slug} />
      </MythPage>
      <StampAward place={place} />
    </>
  );
}

/** Whoever opens the page has read its legend. */
function useReadLegend(slug: string) {
  const isMember = useAuthStore((state) => state.isAuthenticated);
  useEffect(() => {
    if (isMember) void useMythStore.getState().readLegend(slug);
  }, [slug, isMember]);
}

/** Places whose legends are told together with this one. */
function useNeighbours({ relatedPlaces }: MysticalPlace): MythLink[] {
  const tc = useTc();
  return relatedPlaces.flatMap((slug) => {
    const place = getPlaceBySlug(slug);
    if (!place) return [];
    return {
      key: slug,
      picture: mythPicture(PLACE_PICTURES[slug]!, 160),
      icon: 'auto-awesome',
      color: NIGHT.gold,
      label: tc(place.region),
      name: tc(place.nameBg),
      onPress: () => router.push(`/myth/place/${slug}`),
    };
  });
}

type LinksProps = { icon?: IconName; title: string; links: readonly MythLink[] };

const Links = ({ icon, title, links }: LinksProps) =>
  links.length > 0 && (
    <View style={{ marginTop: space.m }}>
      <NightTitle icon={icon} text={title} />
      <MythLinks links={links} />
    </View>
  );

const styles = StyleSheet.create({
  // Its sky is what one sees; the ground lies under the texts.
  banner: { height: '140%' },
  name: { fontSize: 42, lineHeight: 44 },
  where: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: space.m },
  site: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: radius.round,
    backgroundColor: fade(NIGHT.ground, 0.75),
  },
});
