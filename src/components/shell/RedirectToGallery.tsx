import { router, useFocusEffect, useNavigation } from 'expo-router';
import { useCallback } from 'react';
import { View } from 'react-native';

import { colors } from '@/theme';

/** Artifacts and rewards live in the AR gallery; going back does not return here. */
export function RedirectToGallery() {
  const navigation = useNavigation();
  useFocusEffect(
    useCallback(() => {
      if (!navigation.canGoBack()) return router.replace('/ar-view');
      // To replace this page would throw away all tabs, with what the traveller was doing there.
      navigation.goBack();
      router.push('/ar-view');
    }, [navigation]),
  );
  return <View style={{ flex: 1, backgroundColor: colors.oak }} />;
}
