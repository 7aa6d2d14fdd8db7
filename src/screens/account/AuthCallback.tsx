import { maybeCompleteAuthSession } from 'expo-web-browser';
import { View } from 'react-native';

import { colors } from '@/theme';

/** Where a provider's page returns to. In a browser this hands the answer to the window that asked; else nothing. */
maybeCompleteAuthSession();

export function AuthCallback() {
  return <View style={{ flex: 1, backgroundColor: colors.oak }} />;
}
