import { usePerformanceMonitor } from '@/services/performance';

import { NTOMapScreen } from './NTOMapScreen';

/** The tab shows the list of all sites, not a map. */
export function MapTab() {
  usePerformanceMonitor('Map');
  return <NTOMapScreen />;
}
