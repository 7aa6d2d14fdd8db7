type Day = readonly [month: number, day: number];

/** The pictures of the home banner on holidays, from the first to the last day of each holiday. */
export const HOLIDAY_BANNERS: readonly { start: Day; end: Day; image: string }[] = [
  { start: [1, 1], end: [1, 2], image: 'assets/images/banners/nova-godina.webp' },
  { start: [2, 19], end: [2, 20], image: 'assets/images/banners/levski-den.webp' },
  { start: [3, 1], end: [3, 1], image: 'assets/images/banners/baba-marta.webp' },
  { start: [3, 3], end: [3, 4], image: 'assets/images/banners/treti-mart.webp' },
  { start: [4, 20], end: [4, 21], image: 'assets/images/banners/aprilsko-vastanie.webp' },
  { start: [5, 6], end: [5, 7], image: 'assets/images/banners/gergyovden.webp' },
  { start: [5, 24], end: [5, 25], image: 'assets/images/banners/24-may.webp' },
  { start: [6, 2], end: [6, 3], image: 'assets/images/banners/botev-den.webp' },
  { start: [6, 24], end: [6, 25], image: 'assets/images/banners/enyovden.webp' },
  { start: [9, 6], end: [9, 7], image: 'assets/images/banners/saedinenie.webp' },
  { start: [9, 22], end: [9, 23], image: 'assets/images/banners/nezavisimost.webp' },
  { start: [11, 1], end: [11, 2], image: 'assets/images/banners/buditeli.webp' },
  { start: [12, 24], end: [12, 26], image: 'assets/images/banners/koleda.webp' },
];

export const DEFAULT_BANNER = 'assets/images/karlovo-banner.webp';
