import { WebView } from 'react-native-webview';

import { WEB_ADDRESS } from '@/services/settings';
import { colors } from '@/theme';

import type { MapWebViewProps } from './MapWebView.types';

/** Shows an HTML page in a web view. It needs an https `baseUrl`, because Android gives the position only to secure pages. */
export function MapWebView({ page, label }: MapWebViewProps) {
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
