import type { LocationOptions } from 'expo-location';

import { isPosition, type Position } from '@/rules/distance';
import { withTimeout } from '@/services/tasks';

const location = () => import('expo-location');

let wasAsked = false;

/**
 * Whether the traveller lets us know where they are. What they press may ask them; a page that looks by itself asks
 * `once`, all such pages together: Android takes a second no for the last one, and the check-in still has to ask.
 */
export async function locationAllowed({ ask = true }: { ask?: boolean | 'once' } = {}): Promise<boolean> {
  const { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } = await location();
  const mayAsk = ask === 'once' ? !wasAsked : ask;
  wasAsked ||= mayAsk;
  const permission = await (mayAsk ? requestForegroundPermissionsAsync() : getForegroundPermissionsAsync());
  // Not `granted`: a browser says false there when it was allowed but has no position at this moment.
  return permission.status === 'granted';
}

interface FixOptions {
  accuracy?: 'high' | 'balanced';
  /** In milliseconds. Indoors a request can hang for ever. */
  limit?: number;
}

/** With the metres by which it may be wrong: thousands, when the traveller lets us know only roughly where they are. */
export interface Fix extends Position {
  error?: number;
}

/** Where the phone is now. Rejects when it cannot tell in time. Ask for permission first. */
export async function currentPosition({ accuracy = 'high', limit = 15_000 }: FixOptions = {}): Promise<Fix> {
  const { Accuracy, getCurrentPositionAsync } = await location();
  // Browsers take an age too. Without one they may answer with where the phone was an hour ago.
  const options: LocationOptions & { maximumAge: number } = {
    accuracy: accuracy === 'high' ? Accuracy.High : Accuracy.Balanced,
    maximumAge: 5_000,
  };
  const { coords } = await withTimeout(limit, getCurrentPositionAsync(options));
  if (!isPosition(coords)) throw new Error('the device gave no position');
  return { latitude: coords.latitude, longitude: coords.longitude, error: coords.accuracy ?? 0 };
}
