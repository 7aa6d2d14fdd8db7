import { Redirect } from 'expo-router';
import { View } from 'react-native';

import { colors } from '@/theme';

/** Artifacts and rewards live in the AR gallery; going back does not return here. */
export function RedirectToGallery() {
  return (
    <View style={{ flex: 1, backgroundColor: colors.oak }}>
      <Redirect href="/ar-view" />
    </View>
  );
}
