import { WebView } from 'react-native-webview';

import { WEB_ADDRESS } from '@/services/settings';
import { colors } from '@/theme';

import type { MapFrameProps } from './MapFrame.types';

/** A page that the app has written, in a web view. Android tells a page its position only at a secure address. */
export function MapFrame({ page, label }: MapFrameProps) {
  return (
    <WebView
      source={{ html: page, baseUrl: WEB_ADDRESS }}
      originWhitelist={['*']}
      javaScriptEnabled
      domStorageEnabled
      geolocationEnabled
      mixedContentMode="compatibility"
      scrollEnabled={false}
      nestedScrollEnabled
      accessibilityLabel={label}
      style={{ flex: 1, backgroundColor: colors.oak }}
    />
  );
}
