import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '@/theme';

/** Where the head of a page scrolls away, the phone's own signs keep their dark ground. */
export function StatusStrip() {
  const { top } = useSafeAreaInsets();
  return (
    <View
      style={{ position: 'absolute', top: 0, left: 0, right: 0, height: top, backgroundColor: colors.oak }}
    />
  );
}
