/**
 * Every picture of the media set also lies beside itself in these widths, in pixels: "stamp.webp" as
 * "stamp@160.webp". A picture that is narrower keeps its own width.
 */
export const MEDIA_WIDTHS = [160, 320, 720] as const;
export type MediaWidth = (typeof MEDIA_WIDTHS)[number];

export const sizedPath = (path: string, width: MediaWidth) =>
  path.replace(/(\.(?:webp|png))$/, `@${width}$1`);

/** Pictures that belong to a screen, not to a thing in a table. */
export const SCREEN_PICTURES = {
  /** Every card of an era is won. */
  eraComplete: 'assets/images/era-complete.webp',
  poetry: 'assets/images/stihotvorenia/poetry-hero.webp',
} as const;

/** Still pictures for the two songs that are shown as videos, 16 by 9. */
export const SONG_PICTURES = {
  'koga-zashumyat': 'assets/images/stihotvorenia/koga-zashumyat-shumite.webp',
  'mila-moya': 'assets/images/stihotvorenia/mila-moya-mayno-lyo.webp',
} as const;

/** What the invented partners of a fresh database photographed. */
export const VENUE_PICTURES = {
  guestHouse: [
    'assets/images/venues/guest-house.webp',
    'assets/images/venues/guest-house-garden.webp',
    'assets/images/venues/guest-house-hearth.webp',
    'assets/images/venues/guest-house-winter.webp',
  ],
  tavern: [
    'assets/images/venues/tavern.webp',
    'assets/images/venues/tavern-hearth.webp',
    'assets/images/venues/tavern-cellar.webp',
  ],
  hotel: ['assets/images/venues/hotel.webp', 'assets/images/venues/hotel-view.webp'],
} as const;
