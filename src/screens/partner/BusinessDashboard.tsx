import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/ui/Button';
import { Card } from '@/components/ui/Card';
import { Icon } from '@/components/ui/Icon';
import { ListRow, RowGroup } from '@/components/ui/ListRow';
import { Picture } from '@/components/ui/Picture';
import { Press } from '@/components/ui/Press';
import { ProgressBar } from '@/components/ui/ProgressBar';
import { Screen } from '@/components/ui/Screen';
import { Text } from '@/components/ui/Text';
import { Stars } from '@/components/venues/Stars';
import { averageText } from '@/rules/venues';
import { businessPicture } from '@/services/server/businessPictures';
import { signOutPartner } from '@/services/server/partnerAccount';
import { MOST_PHOTOS, useBusinessStore, type Business } from '@/stores/useBusinessStore';
import { colors, radius, space } from '@/theme';

import { Average } from './Average';
import { Breakdown } from './Breakdown';
import { OwnBusiness } from './OwnBusiness';
import { Pending, Sign } from './OwnSign';
import { openEditor, WARNING_INK } from './portal';
import { Lintel } from './Signboard';
import { Worth } from './Worth';

async function signOut() {
  await signOutPartner().catch((error: unknown) => console.warn('Sign-out:', error));
  router.replace('/(business)/login');
  useBusinessStore.getState().reset();
}

export const BusinessDashboard = () => (
  <OwnBusiness refreshes>{(business) => <Dashboard business={business} />}</OwnBusiness>
);

function Dashboard({ business }: { business: Business }) {
  return (
    <Screen header={<Lintel />} contentStyle={{ paddingHorizontal: space.m }} testID="dashboard">
      <Sign business={business} />
      {!business.is_verified && <Pending />}
      <Ratings />
      <Card style={styles.card}>
        <Text kind="heading">Описание</Text>
        <Text>{business.description || 'Няма описание'}</Text>
      </Card>
      {!!business.discount_conditions && (
        <Card style={styles.card}>
          <Text kind="heading">Условия за отстъпка</Text>
          <Text>{business.discount_conditions}</Text>
          <ProgressBar share={business.discount_percent / 100} height={10} />
          <Text kind="strong" style={{ textAlign: 'right' }}>{`${business.discount_percent}%`}</Text>
        </Card>
      )}
      <Photos />
      <Worth />
      <RowGroup>
        <ListRow icon="edit" title="Редактирай профил" onPress={openEditor} testID="edit-profile" />
        <ListRow
          icon="policy"
          title="Политика"
          onPress={() => router.push('/(business)/policy')}
          testID="policy"
        />
      </RowGroup>
      <Button
        look="destructive"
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
          <Stars rating={Math.round(avgRating)} size={20} />
          <Text kind="display">{averageText(avgRating)}</Text>
          <Text kind="sub" color={colors.text2}>
            {count}
          </Text>
        </Card>
        <Card style={styles.summaryCard}>
          <Icon name="photo-library" size={24} />
          <Text kind="display">{`${photos.length}/${MOST_PHOTOS}`}</Text>
          <Text kind="sub" color={colors.text2}>
            Снимки
          </Text>
        </Card>
      </View>
      <Card style={styles.card} testID="customer-ratings">
        <Text kind="heading">Оценки от клиенти</Text>
        <View style={[styles.row, { gap: space.l }]}>
          <Average average={avgRating} count={count} />
          <Breakdown ratings={ratings} />
        </View>
      </Card>
    </>
  );
}

function Photos() {
  const photos = useBusinessStore((state) => state.photos);
  return (
    <Card style={styles.card}>
      <Text kind="heading">{`Снимки (${photos.length}/${MOST_PHOTOS})`}</Text>
      <View style={styles.grid}>
        {Array.from({ length: MOST_PHOTOS }, (_, slot) => {
          const picture = photos[slot] && businessPicture(photos[slot].photo_url);
          return picture ? (
            <Picture key={slot} source={picture} style={styles.photo} />
          ) : (
            <Press
              key={slot}
              label="Добави снимка"
              onPress={openEditor}
              style={[styles.photo, styles.emptySlot]}
            >
              <Icon name="add-a-photo" size={30} />
            </Press>
          );
        })}
      </View>
      <View style={[styles.row, { alignItems: 'flex-start' }]}>
        <Icon name="info-outline" size={20} color={colors.discount} />
        <Text kind="sub" color={WARNING_INK} style={{ flex: 1 }}>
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
