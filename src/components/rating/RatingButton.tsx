import { Button } from '@/components/ui/Button';
import { useLanguageStore } from '@/translations/useLanguageStore';

import type { Rating } from './useRating';

/** Opens the rating dialog, and shows the player's own rating. Made for dark pages. */
export function RatingButton({ rating }: { rating: Rating }) {
  const t = useLanguageStore((state) => state.t.nto);
  const { own, open } = rating;
  return (
    <Button
      title={own ? `${t.yourRating} ${own}/5` : t.rateThisSite}
      icon={own ? 'star' : 'star-border'}
      endIcon={own ? 'edit' : undefined}
      look="onOak"
      onPress={open}
      testID="rate"
    />
  );
}
