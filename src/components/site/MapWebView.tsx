import { WebView } from 'react-native-webview';

import { useAsyncData } from '@/components/ui/useAsyncData';
import { checkLocationPermission, isPositionApproximate } from '@/services/phone/location';
import { WEB_ADDRESS } from '@/services/settings';
import { colors } from '@/theme';

import type { MapWebViewProps } from './MapWebView.types';

/** Without the precise position, the web view would ask for it again whenever the map opens. */
const mayLocate = async () =>
  (await checkLocationPermission({ ask: 'once' })) && !(await isPositionApproximate());

/** Shows an HTML page in a web view. It needs an https `baseUrl`, because Android gives the position only to secure pages. */
export function MapWebView({ page, label }: MapWebViewProps) {
  const { value = false, isLoading } = useAsyncData(mayLocate);
  if (isLoading) return null;
  return (
    <WebView
      source={{ html: page, baseUrl: WEB_ADDRESS }}
      originWhitelist={['*']}
      javaScriptEnabled
      domStorageEnabled
      geolocationEnabled={value}
      mixedContentMode="compatibility"
      scrollEnabled={false}
      nestedScrollEnabled
      accessibilityLabel={label}
      style={{ flex: 1, backgroundColor: colors.oak }}
    />
  );
}
