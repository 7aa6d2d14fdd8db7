import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useCelebrationQueue } from '@/components/reveal/celebrate';
import { Icon } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import { colors, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { useNetworkStatus } from './useNetworkStatus';

/** A red banner above the app while the phone is offline. Celebrations have the whole screen. */
export function OfflineBanner() {
  const isOnline = useNetworkStatus();
  const { top } = useSafeAreaInsets();
  const text = useLanguageStore((state) => state.t.common.offline);
  const isCovered = useCelebrationQueue((state) => state.covers > 0);
  if (isOnline || isCovered) return null;
  return (
    <View
      style={[styles.banner, { paddingTop: top + space.s }]}
      accessibilityLiveRegion="polite"
      testID="offline"
    >
      <Icon name="wifi-off" size={18} color={colors.white} />
      <Text variant="subStrong" color={colors.white}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    paddingBottom: space.s,
    backgroundColor: colors.red,
  },
});
