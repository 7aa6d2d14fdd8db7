import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Icon } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import { colors, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { useNetworkStatus } from './useNetworkStatus';

/** A red strip that pushes the app down while there is no connection. */
export function OfflineBanner() {
  const online = useNetworkStatus();
  const { top } = useSafeAreaInsets();
  const text = useLanguageStore((state) => state.t.common.offline);
  if (online) return null;
  return (
    <View
      style={[styles.strip, { paddingTop: top + space.s }]}
      accessibilityLiveRegion="polite"
      testID="offline"
    >
      <Icon name="wifi-off" size={18} color={colors.white} />
      <Text kind="subStrong" color={colors.white}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    paddingBottom: space.s,
    backgroundColor: colors.red,
  },
});
