/** The borders of the picture "country-map" in degrees, and its size in pixels. Screens place dots on it. */
export const COUNTRY_MAP_BOUNDS = {
  north: 44.5,
  south: 41,
  west: 22.05,
  east: 28.95,
  width: 1200,
  height: 828,
} as const;
