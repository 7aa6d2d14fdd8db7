import { useEffect } from 'react';

import { useCelebrationStore } from '@/stores/useCelebrationStore';

/** While this page celebrates, a new level or a legendary badge waits for its turn. */
export function useTakesStage(isTaken: boolean): void {
  useEffect(() => {
    if (!isTaken) return;
    useCelebrationStore.setState({ isStageTaken: true });
    return () => useCelebrationStore.setState({ isStageTaken: false });
  }, [isTaken]);
}
