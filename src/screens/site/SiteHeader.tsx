import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BackButton } from '@/components/ui/ScreenHeader';
import { IconButton } from '@/components/ui/IconButton';
import { Text } from '@/components/ui/Text';
import { colors, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

/** A page opened from a notification has no page to go back to, so the home page replaces it. */
const goBack = () => (router.canGoBack() ? router.back() : router.replace('/(tabs)/home'));

export function SiteHeader({ siteId, onShare }: { siteId: number; onShare: () => void }) {
  const { top } = useSafeAreaInsets();
  const t = useLanguageStore((state) => state.t);
  return (
    <View style={[styles.header, { paddingTop: top + 2 }]}>
      <BackButton to={goBack} />
      <Text
        variant="name"
        color={colors.cream}
        center
        numberOfLines={1}
        style={styles.title}
        accessibilityRole="header"
      >
        {`${t.nto.objectNumber}${siteId}`}
      </Text>
      <IconButton icon="share" label={t.share.shareVisit} onPress={onShare} testID="header-share" />
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    paddingHorizontal: space.m,
    paddingBottom: 6,
  },
  title: { flex: 1 },
});
