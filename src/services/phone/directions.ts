import { Linking, Platform } from 'react-native';

import type { Position } from '@/rules/distance';
import { MAPS_LINK } from '@/services/settings';

/** Hands over to the phone's navigation. Where there is none, nothing happens. */
export function leadTo({ latitude, longitude }: Position): void {
  const way =
    Platform.OS === 'web'
      ? `${MAPS_LINK}/maps/dir/?api=1&destination=${latitude},${longitude}`
      : `google.navigation:q=${latitude},${longitude}`;
  void Linking.openURL(way).catch(() => undefined);
}
