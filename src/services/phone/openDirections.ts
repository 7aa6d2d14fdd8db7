import { Linking, Platform } from 'react-native';

import type { Position } from '@/rules/distance';
import { MAPS_LINK } from '@/services/settings';

/** Opens the phone's navigation app, if it has one. */
export function openDirections({ latitude, longitude }: Position): void {
  const url =
    Platform.OS === 'web'
      ? `${MAPS_LINK}/maps/dir/?api=1&destination=${latitude},${longitude}`
      : `google.navigation:q=${latitude},${longitude}`;
  void Linking.openURL(url).catch(() => undefined);
}
