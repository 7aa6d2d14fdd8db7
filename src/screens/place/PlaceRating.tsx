import { StyleSheet, View } from 'react-native';

import { RatingDialog } from '@/components/rating/RatingDialog';
import { useRating } from '@/components/rating/useRating';
import { Button } from '@/components/ui/Button';
import { Card } from '@/components/ui/Card';
import { Text } from '@/components/ui/Text';
import { useAsyncData } from '@/components/ui/useAsyncData';
import { RatingStars } from '@/components/venues/RatingStars';
import { pluralize } from '@/rules/textFormat';
import { loadPlaceAverage } from '@/services/server/ratings';
import { colors, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useFormatters } from '@/translations/useFormatters';

/** The average rating of a place, and the player's own rating. */
export function PlaceRating({ id, name }: { id: string; name: string }) {
  const locale = useLanguageStore((state) => state.locale);
  const t = useLanguageStore((state) => state.t);
  const { formatDecimal } = useFormatters();
  const average = useAsyncData(loadPlaceAverage, id);
  const rating = useRating({ table: 'place_ratings', column: 'place_id', id }, average.retry);
  const { mean, count } = average.value ?? { mean: 0, count: 0 };
  return (
    <Card style={styles.card}>
      {mean > 0 && (
        <View style={styles.row} testID="place-average">
          <Text variant="number">{formatDecimal(mean)}</Text>
          <RatingStars rating={Math.round(mean)} size={24} />
          <Text variant="sub" color={colors.text2}>
            {`${count} ${pluralize(t.place.ratings, count, locale)}`}
          </Text>
        </View>
      )}
      <Button
        variant="secondary"
        icon={rating.ownStars ? 'star' : 'star-border'}
        endIcon={rating.ownStars ? 'edit' : undefined}
        title={rating.ownStars ? `${t.nto.yourRating} ${rating.ownStars}/5` : t.nto.rateThisSite}
        onPress={rating.open}
        style={{ alignSelf: 'stretch' }}
        testID="rate"
      />
      <RatingDialog rating={rating} name={name} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: space.m, padding: space.l },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
  },
});
