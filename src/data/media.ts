/**
 * Every picture of the media set also exists in these widths in pixels, such as "stamp@160.webp" for "stamp.webp".
 * A picture is never enlarged.
 */
export const MEDIA_WIDTHS = [160, 320, 720] as const;
export type MediaWidth = (typeof MEDIA_WIDTHS)[number];

export const getSizedPath = (path: string, width: MediaWidth) =>
  path.replace(/(\.(?:webp|png))$/, `@${width}$1`);

/** Pictures that belong to a screen and not to a record. */
export const SCREEN_PICTURES = {
  /** For the celebration of an era whose cards are all collected. */
  eraComplete: 'assets/images/era-complete.webp',
  poetry: 'assets/images/stihotvorenia/poetry-hero.webp',
} as const;

/** Preview pictures for the songs with a video link, in 16:9. */
export const SONG_VIDEO_PICTURES = {
  'koga-zashumyat': 'assets/images/stihotvorenia/koga-zashumyat-shumite.webp',
  'mila-moya': 'assets/images/stihotvorenia/mila-moya-mayno-lyo.webp',
} as const;

/** Photos of the example business partners in a new local database. */
export const EXAMPLE_VENUE_PICTURES = {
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
