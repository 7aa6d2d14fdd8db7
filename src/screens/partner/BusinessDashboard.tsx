import { router } from 'expo-router';
import { Image, StyleSheet, View } from 'react-native';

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
import { averageText, LODGING_TYPES } from '@/rules/venues';
import { businessPicture } from '@/services/businessPictures';
import { signOutPartner } from '@/services/partnerAccount';
import { MOST_PHOTOS, useBusinessStore, type Business } from '@/stores/useBusinessStore';
import { colors, radius, space } from '@/theme';

import { Average } from './Average';
import { Breakdown } from './Breakdown';
import { OwnBusiness } from './OwnBusiness';
import { Lintel, PaintedName, Signboard } from './Signboard';

const PICTURES = {
  hotel: require('../../../assets/images/hotel-icon.webp'),
  restaurant: require('../../../assets/images/restaurant-icon.webp'),
};

const REASONS = [
  'Приоритетна видимост за потребители във вашия район',
  'Таргетирани посетители с реално намерение',
  'Повече клиенти без излишни разходи за реклама',
  'Присъствие в туристическа екосистема',
  'Доверие и разпознаваемост сред качествени обекти',
  'Предимство пред конкуренцията',
];

const edit = () => router.push('/(business)/edit-profile');

async function signOut() {
  await signOutPartner().catch((error: unknown) => console.warn('Sign-out:', error));
  router.replace('/(business)/login');
  useBusinessStore.getState().reset();
}

/** The partner's own sign hangs over the page; below it is what guests see and say. */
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
        <ListRow icon="edit" title="Редактирай профил" onPress={edit} testID="edit-profile" />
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

function Sign({ business }: { business: Business }) {
  const { is_verified: isVerified } = business;
  const picture = LODGING_TYPES.has(business.type) ? PICTURES.hotel : PICTURES.restaurant;
  return (
    <>
      <Signboard
        links={6}
        style={{ marginHorizontal: space.m }}
        picture={<Image source={picture} style={styles.picture} />}
      >
        <PaintedName center name={business.name} />
        <Text kind="sub" color={colors.cream2} center style={{ marginTop: 2, marginBottom: space.m }}>
          {`${business.city}, ${business.address}`}
        </Text>
      </Signboard>
      <View style={[styles.pill, !isVerified && styles.waiting]} testID="status">
        <Icon
          name={isVerified ? 'verified' : 'schedule'}
          size={20}
          color={isVerified ? colors.green : colors.discount}
        />
        <Text kind="strong" color={isVerified ? colors.green : PENDING_TEXT}>
          {isVerified ? 'Одобрен' : 'Чака одобрение'}
        </Text>
      </View>
      {/* Where one looks first: the menu's entry is far below. */}
      <Press label="Редактирай профил" onPress={edit} style={styles.pencil}>
        <Icon name="edit" size={24} color={colors.ink} />
      </Press>
    </>
  );
}

const Pending = () => (
  <Card style={styles.pending}>
    <View style={styles.row}>
      <Icon name="hourglass-top" size={28} color={colors.discount} />
      <Text kind="heading" style={{ flex: 1 }}>
        Вашият бизнес чака одобрение
      </Text>
    </View>
    <Text>
      След проверка от нашия екип, обектът ви ще стане видим за потребителите в приложението.
      {'\n\n'}
      Междувременно можете да редактирате профила си, да качвате снимки и да добавите лого.
    </Text>
  </Card>
);

function Ratings() {
  const { avgRating, ratingCount, ratings, photos } = useBusinessStore();
  const count = `${ratingCount} оценки`;
  return (
    <>
      <View style={styles.two}>
        <Card style={styles.figure}>
          <Stars rating={Math.round(avgRating)} size={20} />
          <Text kind="display">{averageText(avgRating)}</Text>
          <Text kind="sub" color={colors.text2}>
            {count}
          </Text>
        </Card>
        <Card style={styles.figure}>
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
            <Press key={slot} label="Добави снимка" onPress={edit} style={[styles.photo, styles.free]}>
              <Icon name="add-a-photo" size={30} />
            </Press>
          );
        })}
      </View>
      <View style={[styles.row, { alignItems: 'flex-start' }]}>
        <Icon name="info-outline" size={20} color={colors.discount} />
        <Text kind="sub" color={PENDING_TEXT} style={{ flex: 1 }}>
          Трябва да бъдат използвани само снимки на обекта и храна. Не качвайте снимки с хора или лични
          снимки.
        </Text>
      </View>
    </Card>
  );
}

const Worth = () => (
  <Card look="dark" style={styles.card}>
    <Text kind="heading" color={colors.gold} center>
      Вашият бизнес заслужава да бъде открит
    </Text>
    <Text color={colors.cream}>
      Ние не просто показваме обекти – ние водим хората директно до тях, в точния момент, когато са готови да
      изберат къде да отидат, хапнат или отседнат.
    </Text>
    <View style={{ gap: 6, paddingLeft: space.m }}>
      {REASONS.map((reason) => (
        <View key={reason} style={[styles.row, { alignItems: 'flex-start' }]}>
          <View style={styles.stitch} />
          <Text kind="sub" color={colors.cream} style={{ flex: 1 }}>
            {reason}
          </Text>
        </View>
      ))}
    </View>
    <Text center color={colors.goldLight} style={{ fontStyle: 'italic' }}>
      Всеки ден потребители търсят нови места. Въпросът е – ще намерят ли вашето?
    </Text>
  </Card>
);

/** The given orange is too light for small letters. */
const PENDING_TEXT = '#B33F00';

const styles = StyleSheet.create({
  picture: {
    width: 128,
    height: 128,
    marginTop: 10,
    borderRadius: 64,
    borderWidth: 4,
    borderColor: colors.gold,
  },
  pill: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginTop: -20,
    paddingHorizontal: space.l,
    paddingVertical: 7,
    borderWidth: 1.5,
    borderColor: colors.green,
    borderRadius: radius.round,
    backgroundColor: colors.done.ground,
  },
  waiting: { borderColor: colors.discount, backgroundColor: '#FDEBD8' },
  pencil: {
    alignSelf: 'flex-end',
    width: 52,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: -56,
    borderRadius: 26,
    borderTopWidth: 1.5,
    borderTopColor: colors.goldLight,
    borderBottomWidth: 4,
    borderBottomColor: colors.goldEdge,
    backgroundColor: colors.gold,
  },
  pending: {
    marginTop: space.l,
    padding: space.l,
    gap: space.m,
    borderWidth: 2,
    borderColor: colors.discount,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  two: { flexDirection: 'row', gap: space.m, marginVertical: space.l },
  figure: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 2, paddingVertical: space.l },
  card: { padding: space.l, gap: space.m, marginBottom: space.m },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
  photo: { width: '31%', flexGrow: 1, aspectRatio: 1, borderRadius: radius.chip, overflow: 'hidden' },
  free: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: colors.madder,
    backgroundColor: colors.field,
  },
  stitch: {
    width: 8,
    height: 8,
    marginTop: 6,
    backgroundColor: colors.gold,
    transform: [{ rotate: '45deg' }],
  },
});
