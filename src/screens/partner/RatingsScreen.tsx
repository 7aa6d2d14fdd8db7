import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Card } from '@/components/ui/Card';
import { Page } from '@/components/ui/Page';
import { EmptyState, LoadingIndicator } from '@/components/ui/LoadingAndEmptyState';
import { Text } from '@/components/ui/Text';
import { RatingStars } from '@/components/venues/RatingStars';
import { useBusinessStore, type BusinessRating } from '@/stores/useBusinessStore';
import { colors, space, maxFontScale } from '@/theme';

import { AverageRating } from './AverageRating';
import { RatingBreakdown } from './RatingBreakdown';
import { OwnBusinessLoader } from './OwnBusinessLoader';

export const RatingsScreen = () => <OwnBusinessLoader reloadOnOpen>{() => <Ratings />}</OwnBusinessLoader>;

function Ratings() {
  const { avgRating, ratingCount, ratings, isLoading } = useBusinessStore();
  const { bottom } = useSafeAreaInsets();
  return (
    <Page noScroll title="Оценки от клиенти" back="back" testID="ratings">
      <Card goldFrame style={styles.summary}>
        <AverageRating average={avgRating} count={`${ratingCount} оценки общо`} starSize={22} />
        <RatingBreakdown ratings={ratings} />
      </Card>
      {isLoading && !ratings.length ? (
        <LoadingIndicator />
      ) : (
        <FlatList
          data={ratings}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <RatingCard {...item} />}
          ListEmptyComponent={<EmptyState icon="star-border" text="Все още няма оценки" />}
          contentContainerStyle={{ padding: space.m, gap: space.m, paddingBottom: bottom + space.xxl }}
        />
      )}
    </Page>
  );
}

const LINE_HEIGHT = 28;
/** The card cuts off the lines that its comment does not need. */
const RULED_LINE_COUNT = 30;

function RatingCard({ rating, comment, created_at: created }: BusinessRating) {
  const scaledLineHeight = LINE_HEIGHT * Math.min(useWindowDimensions().fontScale, maxFontScale.title);
  const day = new Date(created).toLocaleDateString('bg-BG', {
    day: 'numeric',
    month: 'short',
    year: 'numeric',
  });
  return (
    <Card style={styles.ratingCard}>
      <View style={styles.ruledLines} aria-hidden>
        {Array.from({ length: RULED_LINE_COUNT }, (_, index) => (
          <View key={index} style={[styles.ruledLine, { height: scaledLineHeight }]} />
        ))}
      </View>
      <View style={styles.marginLine} />
      <View style={styles.topRow}>
        <View accessible accessibilityLabel={`${rating} от 5`}>
          <RatingStars rating={rating} halfFrom={5} />
        </View>
        <Text variant="sub" color={colors.text2}>
          {day}
        </Text>
      </View>
      {!!comment && (
        <Text variant="name" style={{ lineHeight: LINE_HEIGHT }}>
          {comment}
        </Text>
      )}
    </Card>
  );
}

const TOP_ROW_HEIGHT = 34;

const styles = StyleSheet.create({
  summary: { flexDirection: 'row', alignItems: 'center', gap: space.xl, margin: space.m, marginBottom: 0 },
  ratingCard: {
    padding: 0,
    paddingTop: 2,
    paddingLeft: 44,
    paddingRight: space.l,
    paddingBottom: 10,
    overflow: 'hidden',
  },
  ruledLines: { position: 'absolute', top: 2 + TOP_ROW_HEIGHT, left: 0, right: 0 },
  ruledLine: { borderTopWidth: 1, borderTopColor: '#E4D5AC' },
  marginLine: { position: 'absolute', top: 0, bottom: 0, left: 32, width: 1.5, backgroundColor: '#D79A8C' },
  topRow: {
    minHeight: TOP_ROW_HEIGHT,
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
  },
});
