import { maybeCompleteAuthSession } from 'expo-web-browser';
import { View } from 'react-native';

import { colors } from '@/theme';

// The sign-in provider returns to this page. In a browser, it passes the answer on to the window that asked.
maybeCompleteAuthSession();

export function AuthCallback() {
  return <View style={{ flex: 1, backgroundColor: colors.oak }} />;
}
