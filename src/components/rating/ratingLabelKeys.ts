/** The translation keys (`t.nto`) of the labels for one to five stars. */
export const RATING_LABEL_KEYS = [
  'ratingPoor',
  'ratingFair',
  'ratingGood',
  'ratingVeryGood',
  'ratingExcellent',
] as const;
