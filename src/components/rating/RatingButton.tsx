import { Button } from '@/components/ui/Button';
import { useLanguageStore } from '@/translations/useLanguageStore';

import type { RatingState } from './useRating';

/** Opens the rating dialog, and shows the player's own rating. Made for dark pages. */
export function RatingButton({ rating }: { rating: RatingState }) {
  const t = useLanguageStore((state) => state.t.nto);
  const { ownStars, open } = rating;
  return (
    <Button
      title={ownStars ? `${t.yourRating} ${ownStars}/5` : t.rateThisSite}
      icon={ownStars ? 'star' : 'star-border'}
      endIcon={ownStars ? 'edit' : undefined}
      variant="onOak"
      onPress={open}
      testID="rate"
    />
  );
}
