import { COUNTRY_MAP_BOUNDS } from '@/data/countryMapBounds';

import type { Position } from './distance';

const { north, south, west, east, width: fullWidth, height: fullHeight } = COUNTRY_MAP_BOUNDS;

export const MAP_ASPECT_RATIO = fullWidth / fullHeight;

const KM_PER_DEGREE = 111.2;

/** The place of a position on a country map with this width. */
export const toMapPoint = ({ latitude, longitude }: Position, width: number) => ({
  x: ((longitude - west) / (east - west)) * width,
  y: ((north - latitude) / (north - south)) * (width / MAP_ASPECT_RATIO),
});

export const kmToMapLength = (km: number, width: number): number =>
  (km / KM_PER_DEGREE / (north - south)) * (width / MAP_ASPECT_RATIO);
