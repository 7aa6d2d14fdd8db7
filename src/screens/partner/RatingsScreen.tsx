import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Card } from '@/components/ui/Card';
import { Page } from '@/components/ui/Page';
import { Empty, Loading } from '@/components/ui/States';
import { Text } from '@/components/ui/Text';
import { Stars } from '@/components/venues/Stars';
import { useBusinessStore, type BusinessRating } from '@/stores/useBusinessStore';
import { colors, space, stretch } from '@/theme';

import { Average } from './Average';
import { Breakdown } from './Breakdown';
import { OwnBusiness } from './OwnBusiness';

/** The guest book: every rating is a leaf of ruled paper. */
export const RatingsScreen = () => <OwnBusiness refreshes>{() => <GuestBook />}</OwnBusiness>;

function GuestBook() {
  const { avgRating, ratingCount, ratings, isLoading } = useBusinessStore();
  const { bottom } = useSafeAreaInsets();
  return (
    <Page still title="Оценки от клиенти" back="back" testID="ratings">
      <Card prize style={styles.summary}>
        <Average average={avgRating} count={`${ratingCount} оценки общо`} starSize={22} />
        <Breakdown ratings={ratings} />
      </Card>
      {isLoading && !ratings.length ? (
        <Loading />
      ) : (
        <FlatList
          data={ratings}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <Leaf {...item} />}
          ListEmptyComponent={<Empty icon="star-border" text="Все още няма оценки" />}
          contentContainerStyle={{ padding: space.m, gap: space.m, paddingBottom: bottom + space.xxl }}
        />
      )}
    </Page>
  );
}

const LINE = 28;
const MOST_LINES = 30;

function Leaf({ rating, comment, created_at: created }: BusinessRating) {
  const line = LINE * Math.min(useWindowDimensions().fontScale, stretch.title);
  const day = new Date(created).toLocaleDateString('bg-BG', {
    day: 'numeric',
    month: 'short',
    year: 'numeric',
  });
  return (
    <Card style={styles.leaf}>
      <View style={styles.rules} aria-hidden>
        {Array.from({ length: MOST_LINES }, (_, index) => (
          <View key={index} style={[styles.rule, { height: line }]} />
        ))}
      </View>
      <View style={styles.margin} />
      <View style={styles.top}>
        <View accessible accessibilityLabel={`${rating} от 5`}>
          <Stars rating={rating} halfFrom={5} />
        </View>
        <Text kind="sub" color={colors.text2}>
          {day}
        </Text>
      </View>
      {!!comment && (
        <Text kind="name" style={{ lineHeight: LINE }}>
          {comment}
        </Text>
      )}
    </Card>
  );
}

const TOP = 34;

const styles = StyleSheet.create({
  summary: { flexDirection: 'row', alignItems: 'center', gap: space.xl, margin: space.m, marginBottom: 0 },
  leaf: {
    padding: 0,
    paddingTop: 2,
    paddingLeft: 44,
    paddingRight: space.l,
    paddingBottom: 10,
    overflow: 'hidden',
  },
  rules: { position: 'absolute', top: 2 + TOP, left: 0, right: 0 },
  rule: { borderTopWidth: 1, borderTopColor: '#E4D5AC' },
  margin: { position: 'absolute', top: 0, bottom: 0, left: 32, width: 1.5, backgroundColor: '#D79A8C' },
  top: { minHeight: TOP, flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
});
