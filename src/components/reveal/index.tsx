import { useEffect, useState, type ComponentType } from 'react';

import { LOADING_TIMEOUT_MS, withTimeout } from '@/services/tasks';

type Celebrations = typeof import('./allCelebrations');

let loaded: Celebrations | null = null;

/** Loads all celebrations ahead of time, so that the first one starts at once. */
export async function loadCelebrations(): Promise<Celebrations> {
  return (loaded ??= await import('./allCelebrations'));
}

/**
 * A celebration that loads when it is first shown, so that the app starts without the animation library. All of them
 * share one chunk: the bundler moves a library that several chunks need into the start of the app.
 */
function createLazyCelebration<Props extends object>(
  pick: (all: Celebrations) => ComponentType<Props>,
  skip: (props: Props) => void,
) {
  return function LazyCelebration(props: Props) {
    const [Celebration, setCelebration] = useState(() => loaded && pick(loaded));
    const isVisible = !('visible' in props) || props.visible;
    useEffect(() => {
      if (!isVisible || Celebration) return;
      let isMounted = true;
      withTimeout(LOADING_TIMEOUT_MS, loadCelebrations()).then(
        (all) => isMounted && setCelebration(() => pick(all)),
        // In a browser without a network the import never ends. The next celebrations must not wait for it.
        () => isMounted && skip(props),
      );
      return () => {
        isMounted = false;
      };
      // eslint-disable-next-line react-hooks/exhaustive-deps -- load only when it becomes visible
    }, [isVisible]);
    return Celebration ? <Celebration {...props} /> : null;
  };
}

const complete = (props: { onComplete?: () => void }) => props.onComplete?.();
const close = (props: { onClose: () => void }) => props.onClose();

export const StampDrop = createLazyCelebration((all) => all.StampDrop, complete);
export const BadgeDrop = createLazyCelebration((all) => all.BadgeDrop, complete);
export const LevelUpReveal = createLazyCelebration((all) => all.LevelUpReveal, complete);
export const XPSlotMachine = createLazyCelebration((all) => all.XPSlotMachine, complete);
export const RewardSummary = createLazyCelebration((all) => all.RewardSummary, close);
export const ArtifactReveal = createLazyCelebration((all) => all.ArtifactReveal, close);
export const HeroUnlockReveal = createLazyCelebration((all) => all.HeroUnlockReveal, complete);
export const MissionComplete = createLazyCelebration((all) => all.MissionComplete, close);
export const VictoryScreen = createLazyCelebration((all) => all.VictoryScreen, close);
export const CardDrop = createLazyCelebration((all) => all.CardDrop, complete);
export const RestaurantVisitModal = createLazyCelebration((all) => all.RestaurantVisitModal, complete);
export const BoosterRevealModal = createLazyCelebration((all) => all.BoosterRevealModal, close);
export const CelebrationBackdrop = createLazyCelebration(
  (all) => all.CelebrationBackdrop,
  () => undefined,
);

export type * from './types';
