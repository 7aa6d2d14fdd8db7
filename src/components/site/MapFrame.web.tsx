import type { MapFrameProps } from './MapFrame.types';

export function MapFrame({ page, label }: MapFrameProps) {
  return (
    <iframe
      srcDoc={page}
      title={label}
      allow="geolocation"
      style={{ width: '100%', height: '100%', border: 0 }}
    />
  );
}
