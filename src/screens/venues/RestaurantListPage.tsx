import { router, useLocalSearchParams } from 'expo-router';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { RestaurantVisitModal, XPSlotMachine } from '@/components/reveal';
import { celebrate } from '@/components/reveal/celebrate';
import { FLOATING_TAB_BAR_SPACE, FloatingTabBar } from '@/components/shell/FloatingTabBar';
import { AsyncContent } from '@/components/ui/AsyncContent';
import { Page } from '@/components/ui/Page';
import { ExampleVenuesNotice } from '@/components/venues/ExampleVenuesNotice';
import { RestaurantCard } from '@/components/venues/RestaurantCard';
import { useSiteVenues } from '@/components/venues/useSiteVenues';
import type { Venue } from '@/data/venues/types';
import { isExampleVenue, filterRestaurants, filterLodgings } from '@/rules/venues';
import { pluralize } from '@/rules/textFormat';
import { useHotelVisitStore } from '@/stores/useHotelVisitStore';
import { space } from '@/theme';
import { tc } from '@/translations/tc';
import { useLanguageStore } from '@/translations/useLanguageStore';

/** The restaurants or hotels near a site. */
export function RestaurantListPage() {
  const params = useLocalSearchParams<{ id: string; type?: string }>();
  const siteId = parseInt(params.id ?? '', 10) || 0;
  const t = useLanguageStore((state) => state.t);
  const locale = useLanguageStore((state) => state.locale);
  const loading = useSiteVenues(siteId);
  const allVenues = loading.value;
  const visitedIds = useHotelVisitStore((state) => state.visitedIds);
  const ratings = useHotelVisitStore((state) => state.ratings);

  const isHotelList = params.type === 'hotel';
  let venues = allVenues;
  if (allVenues && isHotelList) venues = filterLodgings(allVenues);
  if (allVenues && params.type === 'restaurant') venues = filterRestaurants(allVenues);
  const goBack = () => (router.canGoBack() ? router.back() : router.replace(`/nto/${siteId}`));
  const empty = {
    icon: isHotelList ? 'hotel' : 'restaurant',
    text: isHotelList ? t.restaurant.noHotels : t.restaurant.noRestaurants,
  } as const;
  return (
    <View style={{ flex: 1 }}>
      <Page
        title={isHotelList ? t.nto.whereToStay : t.nto.whereToEat}
        back={goBack}
        count={
          venues?.length ? `${venues.length} ${pluralize(t.home.places, venues.length, locale)}` : undefined
        }
        contentStyle={[styles.list, !venues?.length && styles.empty]}
        testID="venues"
      >
        <AsyncContent data={{ ...loading, value: venues }} empty={empty}>
          {(shownVenues) => (
            <>
              {shownVenues.map((venue) => (
                <Fragment key={venue.id}>
                  {venue === shownVenues.find(isExampleVenue) && <ExampleVenuesNotice />}
                  <RestaurantCard
                    restaurant={venue}
                    placeVisited={visitedIds.has(venue.id)}
                    visitRating={ratings[venue.id]}
                    onVisitPlace={() => celebrateVisit(venue)}
                  />
                </Fragment>
              ))}
            </>
          )}
        </AsyncContent>
      </Page>
      <FloatingTabBar />
    </View>
  );
}

/** Celebrates the visit and asks for a rating. The first visit to a venue pays points. */
function celebrateVisit({ id, name, type }: Venue): void {
  const { t, locale } = useLanguageStore.getState();
  async function saveRating(rating: number) {
    const { points, boost } = await useHotelVisitStore.getState().markVisited(id, rating);
    if (!points) return;
    const icon = type === 'hotel' ? 'hotel' : 'restaurant';
    celebrate(XPSlotMachine, { rewards: [{ label: t.nto.visit, icon, xp: points }], boost });
  }
  celebrate(RestaurantVisitModal, {
    placeName: tc(name, locale),
    placeType: type,
    onRate: (rating) => void saveRating(rating),
  });
}

const styles = StyleSheet.create({
  list: { maxWidth: 430, padding: space.m, paddingBottom: FLOATING_TAB_BAR_SPACE + space.xxl, gap: space.l },
  empty: { justifyContent: 'center' },
});
