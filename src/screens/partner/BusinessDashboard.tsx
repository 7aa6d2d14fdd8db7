import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/ui/Button';
import { Card } from '@/components/ui/Card';
import { Icon } from '@/components/ui/Icon';
import { MenuRow, MenuRowGroup } from '@/components/ui/MenuRow';
import { Picture } from '@/components/ui/Picture';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { ProgressBar } from '@/components/ui/ProgressBar';
import { Screen } from '@/components/ui/Screen';
import { Text } from '@/components/ui/Text';
import { RatingStars } from '@/components/venues/RatingStars';
import { formatAverage, LODGING_TYPES } from '@/rules/venues';
import { getBusinessPicture } from '@/services/server/businessPictures';
import { signOutPartner } from '@/services/server/partnerAccount';
import { MAX_PHOTOS, useBusinessStore, type Business } from '@/stores/useBusinessStore';
import { colors, radius, space } from '@/theme';

import { AverageRating } from './AverageRating';
import { RatingBreakdown } from './RatingBreakdown';
import { OwnBusinessLoader } from './OwnBusinessLoader';
import { PendingApprovalNotice, BusinessSignboard } from './BusinessSignboard';
import { openProfileEditor, WARNING_TEXT_COLOR } from './partnerPortal';
import { SignboardTopBar } from './Signboard';
import { PartnerBenefits } from './PartnerBenefits';

async function signOut() {
  await signOutPartner().catch((error: unknown) => console.warn('Sign-out:', error));
  router.replace('/(business)/login');
  useBusinessStore.getState().reset();
}

export const BusinessDashboard = () => (
  <OwnBusinessLoader reloadOnOpen>{(business) => <Dashboard business={business} />}</OwnBusinessLoader>
);

function Dashboard({ business }: { business: Business }) {
  const listType = LODGING_TYPES.has(business.type) ? 'hotel' : 'restaurant';
  return (
    <Screen header={<SignboardTopBar />} contentStyle={{ paddingHorizontal: space.m }} testID="dashboard">
      <BusinessSignboard business={business} />
      {!business.is_verified && <PendingApprovalNotice />}
      <Ratings />
      <Card style={styles.card}>
        <Text variant="heading">Описание</Text>
        <Text>{business.description || 'Няма описание'}</Text>
      </Card>
      {!!business.discount_conditions && (
        <Card style={styles.card}>
          <Text variant="heading">Условия за отстъпка</Text>
          <Text>{business.discount_conditions}</Text>
          <ProgressBar progress={business.discount_percent / 100} height={10} />
          <Text variant="strong" style={{ textAlign: 'right' }}>{`${business.discount_percent}%`}</Text>
        </Card>
      )}
      <Photos />
      <PartnerBenefits />
      <MenuRowGroup>
        <MenuRow icon="edit" title="Редактирай профил" onPress={openProfileEditor} testID="edit-profile" />
        <MenuRow
          icon="policy"
          title="Политика"
          onPress={() => router.push('/(business)/policy')}
          testID="policy"
        />
        {business.is_verified && (
          <MenuRow
            icon="visibility"
            title="Как ви виждат пътешествениците"
            onPress={() => router.push(`/restaurant/${business.nto_id}?type=${listType}`)}
            testID="open-listing"
          />
        )}
        <MenuRow
          icon="arrow-back"
          title="Обратно към приложението"
          onPress={() => router.dismissTo('/(tabs)/home')}
          testID="leave-portal"
        />
      </MenuRowGroup>
      <Button
        variant="destructive"
        icon="logout"
        title="Изход"
        onPress={() => void signOut()}
        style={{ marginTop: space.xl }}
        testID="partner-sign-out"
      />
    </Screen>
  );
}

function Ratings() {
  const { avgRating, ratingCount, ratings, photos } = useBusinessStore();
  const count = `${ratingCount} оценки`;
  return (
    <>
      <View style={styles.summary}>
        <Card style={styles.summaryCard}>
          <RatingStars rating={Math.round(avgRating)} size={20} />
          <Text variant="display">{formatAverage(avgRating)}</Text>
          <Text variant="sub" color={colors.text2}>
            {count}
          </Text>
        </Card>
        <Card style={styles.summaryCard}>
          <Icon name="photo-library" size={24} />
          <Text variant="display">{`${photos.length}/${MAX_PHOTOS}`}</Text>
          <Text variant="sub" color={colors.text2}>
            Снимки
          </Text>
        </Card>
      </View>
      <Card style={styles.card} testID="customer-ratings">
        <Text variant="heading">Оценки от клиенти</Text>
        <View style={[styles.row, { gap: space.l }]}>
          <AverageRating average={avgRating} count={count} />
          <RatingBreakdown ratings={ratings} />
        </View>
      </Card>
    </>
  );
}

function Photos() {
  const photos = useBusinessStore((state) => state.photos);
  return (
    <Card style={styles.card}>
      <Text variant="heading">{`Снимки (${photos.length}/${MAX_PHOTOS})`}</Text>
      <View style={styles.grid}>
        {Array.from({ length: MAX_PHOTOS }, (_, slot) => {
          const picture = photos[slot] && getBusinessPicture(photos[slot].photo_url);
          return picture ? (
            <Picture key={slot} source={picture} style={styles.photo} />
          ) : (
            <PressableOpacity
              key={slot}
              label="Добави снимка"
              onPress={openProfileEditor}
              style={[styles.photo, styles.emptySlot]}
            >
              <Icon name="add-a-photo" size={30} />
            </PressableOpacity>
          );
        })}
      </View>
      <View style={[styles.row, { alignItems: 'flex-start' }]}>
        <Icon name="info-outline" size={20} color={colors.discount} />
        <Text variant="sub" color={WARNING_TEXT_COLOR} style={{ flex: 1 }}>
          Трябва да бъдат използвани само снимки на обекта и храна. Не качвайте снимки с хора или лични
          снимки.
        </Text>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  summary: { flexDirection: 'row', gap: space.m, marginVertical: space.l },
  summaryCard: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 2, paddingVertical: space.l },
  card: { padding: space.l, gap: space.m, marginBottom: space.m },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
  photo: { width: '31%', flexGrow: 1, aspectRatio: 1, borderRadius: radius.chip, overflow: 'hidden' },
  emptySlot: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: colors.madder,
    backgroundColor: colors.field,
  },
});
