import { useEffect } from 'react';

import { takeStage } from './celebrate';

/** Keeps all celebrations waiting, for example while a screen shows its own. */
export function useTakesStage(isTaken: boolean): void {
  useEffect(() => (isTaken ? takeStage() : undefined), [isTaken]);
}
