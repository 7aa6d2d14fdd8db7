/** What the picture "country-map" shows, in degrees, so that a screen can place its dots on it. */
export const COUNTRY_MAP = {
  north: 44.5,
  south: 41,
  west: 22.05,
  east: 28.95,
  width: 1200,
  height: 828,
} as const;
