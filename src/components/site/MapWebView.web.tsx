import type { MapWebViewProps } from './MapWebView.types';

export function MapWebView({ page, label }: MapWebViewProps) {
  return (
    <iframe
      srcDoc={page}
      title={label}
      allow="geolocation"
      style={{ width: '100%', height: '100%', border: 0 }}
    />
  );
}
