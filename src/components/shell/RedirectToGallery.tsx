import { router, useFocusEffect, useNavigation } from 'expo-router';
import { useCallback } from 'react';
import { View } from 'react-native';

import { colors } from '@/theme';

/** Artifacts and rewards are shown in the AR gallery. Going back from there does not lead to this page. */
export function RedirectToGallery() {
  const navigation = useNavigation();
  useFocusEffect(
    useCallback(() => {
      if (!navigation.canGoBack()) return router.replace('/ar-view');
      // `replace` would unmount all tabs and lose their state.
      navigation.goBack();
      router.push('/ar-view');
    }, [navigation]),
  );
  return <View style={{ flex: 1, backgroundColor: colors.oak }} />;
}
