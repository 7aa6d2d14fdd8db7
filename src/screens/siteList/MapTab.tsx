import { usePerformanceMonitor } from '@/services/performance';

import { NTOMapScreen } from './NTOMapScreen';

/** The tab draws no map: it is the list of all sites. */
export function MapTab() {
  usePerformanceMonitor('Map');
  return <NTOMapScreen />;
}
