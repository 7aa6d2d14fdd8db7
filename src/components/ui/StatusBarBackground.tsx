import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '@/theme';

/** A dark background for the status bar, for pages whose dark header has scrolled away. */
export function StatusBarBackground() {
  const { top } = useSafeAreaInsets();
  return (
    <View
      style={{ position: 'absolute', top: 0, left: 0, right: 0, height: top, backgroundColor: colors.oak }}
    />
  );
}
