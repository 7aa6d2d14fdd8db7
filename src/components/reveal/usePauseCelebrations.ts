import { useEffect } from 'react';

import { pauseCelebrations } from './celebrate';

/** Keeps all celebrations waiting, for example while a screen shows its own. */
export function usePauseCelebrations(isTaken: boolean): void {
  useEffect(() => (isTaken ? pauseCelebrations() : undefined), [isTaken]);
}
