import { useEffect } from 'react';

import { takeStage } from './celebrate';

/** While this page celebrates by itself, everything else waits for its turn. */
export function useTakesStage(isTaken: boolean): void {
  useEffect(() => (isTaken ? takeStage() : undefined), [isTaken]);
}
