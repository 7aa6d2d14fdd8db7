import type { Locale } from '@/translations/useLanguageStore';

import { decimal, decimalMark } from './wording';

export interface Position {
  latitude: number;
  longitude: number;
}

const EARTH_DIAMETER = 12_742_000;

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Metres between two positions, along the surface of the earth. */
export function distanceMetres(from: Position, to: Position): number {
  const north = Math.sin(radians(to.latitude - from.latitude) / 2) ** 2;
  const east = Math.sin(radians(to.longitude - from.longitude) / 2) ** 2;
  const a = north + Math.cos(radians(from.latitude)) * Math.cos(radians(to.latitude)) * east;
  return EARTH_DIAMETER * Math.atan2(Math.sqrt(a), Math.sqrt(1 - a));
}

/** Whether this is a place on earth. A device without a fix answers with nulls or nonsense now and then. */
export const isPosition = (value: { latitude: unknown; longitude: unknown }): value is Position =>
  typeof value.latitude === 'number' &&
  typeof value.longitude === 'number' &&
  Math.abs(value.latitude) <= 90 &&
  Math.abs(value.longitude) <= 180;

type Units = Record<'m' | 'km', string>;

/** "1,5 км", as the data has it, in the language of the screen. */
export const inUnits = (distance: string, { m, km }: Units, locale: Locale): string =>
  locale === 'bg'
    ? distance
    : distance
        .replace(/(\d)[.,](\d)/, `$1${decimalMark(locale)}$2`)
        .replace(/к?м$/, (unit) => (unit === 'км' ? km : m));

/** "120 м", "1.5 км", in the language of the screen. */
export const formatDist = (metres: number, { m, km }: Units, locale: Locale): string =>
  metres < 1000 ? `${Math.round(metres)} ${m}` : `${decimal(metres / 1000, locale)} ${km}`;
