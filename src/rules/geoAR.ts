import { distanceMetres, type Position } from './distance';

/** Metres. Farther away there is nothing to see; nearer than the other it is at its best. */
export const MAX_AR_DISTANCE = 100;
export const IDEAL_AR_DISTANCE = 50;

export const METRES_A_DEGREE = 111_320;

export const toRad = (degrees: number): number => (degrees * Math.PI) / 180;

/** The direction in which one sets out from `from` to `to`, in degrees: 0 is north, 90 east. */
export function bearingBetween(from: Position, to: Position): number {
  const [north, goal, apart] = [from.latitude, to.latitude, to.longitude - from.longitude].map(toRad) as [
    number,
    number,
    number,
  ];
  const east = Math.sin(apart) * Math.cos(goal);
  const ahead = Math.cos(north) * Math.sin(goal) - Math.sin(north) * Math.cos(goal) * Math.cos(apart);
  return ((Math.atan2(east, ahead) * 180) / Math.PI + 360) % 360;
}

/** One of the eight winds, clockwise from north. */
export const windOf = (bearing: number): number => Math.round(bearing / 45) % 8;

export interface GeoParams {
  lat?: string;
  lon?: string;
  modelSlug?: string;
  title?: string;
  anchorId?: string;
  testMode?: string;
  testDistance?: string;
  testHeight?: string;
}

/** Anybody can open the app with an address of their own, so whatever is no number counts as left out. */
const numberOf = (text: string | undefined, otherwise: number): number => {
  const number = text?.trim() ? Number(text) : NaN;
  return Number.isFinite(number) ? number : otherwise;
};

export interface GeoTarget extends Position {
  /** A trial: the thing stands so many metres north of wherever one is, so high. */
  trial?: { distance: number; height: number };
}

export const targetOf = ({ lat, lon, testMode, testDistance, testHeight }: GeoParams): GeoTarget => ({
  latitude: numberOf(lat, 0),
  longitude: numberOf(lon, 0),
  ...(testMode === '1' && {
    trial: { distance: numberOf(testDistance, 50), height: numberOf(testHeight, 25) },
  }),
});

/** Where the thing stands for somebody who is here, how far that is and in what direction. */
export function seenFrom(here: Position, { latitude, longitude, trial }: GeoTarget) {
  const target: Position = trial
    ? { latitude: here.latitude + trial.distance / METRES_A_DEGREE, longitude: here.longitude }
    : { latitude, longitude };
  return { target, distance: distanceMetres(here, target), bearing: bearingBetween(here, target) };
}

const PLAIN_DECIMAL = /^-?\d+(\.\d+)?$/;

/** The address that starts turn-by-turn navigation. Nothing but two plain numbers gets into it. */
export function navigationLink({ lat = '0', lon = '0' }: GeoParams): string | undefined {
  return PLAIN_DECIMAL.test(lat) && PLAIN_DECIMAL.test(lon) ? `google.navigation:q=${lat},${lon}` : undefined;
}
