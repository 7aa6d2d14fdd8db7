import { useLocalSearchParams } from 'expo-router';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { type MythLinkData, MythLinks } from '@/components/myths/MythLinks';
import { MythPage, MythNotFound, openMythsTab } from '@/components/myths/MythPage';
import { MythRarityPill } from '@/components/myths/MythRarityPill';
import { MYTH_COLORS } from '@/components/myths/mythColors';
import { MythInfoCard, MythInfoTitle } from '@/components/myths/MythInfoCard';
import { getMythImage } from '@/components/myths/mythImages';
import { hasNarration } from '@/components/myths/useNarration';
import { Icon, type IconName } from '@/components/ui/Icon';
import { IconButton } from '@/components/ui/IconButton';
import { Text } from '@/components/ui/Text';
import { useAsyncData } from '@/components/ui/useAsyncData';
import { getOwnEntry } from '@/data/getOwnEntry';
import { MYTH_PLACE_BANNERS } from '@/data/myths/media';
import { FILM_TITLE_BY_PLACE, getPlaceBySlug, type MysticalPlace } from '@/data/myths/places';
import { useLoadedProgress } from '@/stores/progress/useLoadedProgress';
import { useAuthStore } from '@/stores/useAuthStore';
import { useMythStore } from '@/stores/useMythStore';
import { colors, withOpacity, radius, space } from '@/theme';
import { loadPlaceTale } from '@/translations/loadContent';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import { VideoSearchCard } from './VideoSearchCard';
import { NarrationButton } from './NarrationButton';
import { PlaceStatusLabels } from './PlaceStatusLabels';
import { PlaceTaleCards } from './PlaceTaleCards';
import { SiteLink } from './SiteLink';
import { MythStampAward } from './MythStampAward';
import { useMythPlaceLinks, useRelatedMythLinks } from './relatedMythLinks';

export function MysticalPlaceScreen() {
  const { slug } = useLocalSearchParams<{ slug: string }>();
  const place = getPlaceBySlug(slug);
  return place ? <PlacePage key={slug} place={place} /> : <MythNotFound />;
}

function PlacePage({ place }: { place: MysticalPlace }) {
  useLoadedProgress();
  useMarkLegendRead(place.slug);
  const { myths } = useLanguageStore((state) => state.t);
  const tc = useTc();
  const film = getOwnEntry(FILM_TITLE_BY_PLACE, place.slug);
  const relatedPlaces = useMythPlaceLinks(place.relatedPlaces, 'auto-awesome', MYTH_COLORS.gold);
  const relatives = useRelatedMythLinks(place);
  const tale = useAsyncData(loadPlaceTale, place.slug);
  return (
    <>
      <MythPage
        banner={getMythImage(MYTH_PLACE_BANNERS[place.slug]!)}
        bannerStyle={styles.banner}
        height={480}
        shade={0.5}
        corner={
          <IconButton
            icon="auto-awesome"
            label={myths.title}
            onPress={openMythsTab}
            backgroundColor={withOpacity(MYTH_COLORS.purple, 0.6)}
            testID="to-myths"
          />
        }
        head={
          <>
            <MythRarityPill rarity={place.rarity} />
            <Text variant="brand" color={colors.white} style={styles.name}>
              {tc(place.nameBg)}
            </Text>
            <View style={styles.location}>
              <Text color={colors.cream} style={{ fontStyle: 'italic' }}>
                {tc(place.region)}
              </Text>
              <View style={styles.siteNumber}>
                <Icon name="place" size={15} color={MYTH_COLORS.gold} />
                <Text variant="labelStrong" color={colors.cream}>
                  {`${myths.siteNumber} #${place.ntoId}`}
                </Text>
              </View>
            </View>
          </>
        }
        testID="myth-place"
      >
        <MythInfoCard>
          <Text variant="name" color={MYTH_COLORS.text} style={{ lineHeight: 25 }}>
            {tc(place.descriptionBg)}
          </Text>
        </MythInfoCard>
        {hasNarration(place.slug) && (
          <NarrationButton placeSlug={place.slug} tale={tale.value?.legendBg ?? ''} />
        )}
        {film && <VideoSearchCard name={film} siteId={place.ntoId} />}
        <PlaceTaleCards place={place} tale={tale} />
        <LinkSection icon="explore" title={myths.relatedLegends} links={relatedPlaces} />
        <LinkSection title={myths.connected} links={relatives} />
        <SiteLink siteId={place.ntoId} />
        <PlaceStatusLabels placeSlug={place.slug} />
      </MythPage>
      <MythStampAward place={place} />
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

type LinkSectionProps = { icon?: IconName; title: string; links: readonly MythLinkData[] };

const LinkSection = ({ icon, title, links }: LinkSectionProps) =>
  links.length > 0 && (
    <View style={{ marginTop: space.m }}>
      <MythInfoTitle icon={icon} text={title} />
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
    backgroundColor: withOpacity(MYTH_COLORS.ground, 0.75),
  },
});
