import { useEffect, useState, type ComponentType } from 'react';

import { PATIENCE, withTimeout } from '@/services/tasks';

import type {
  ArtifactRevealProps,
  BadgeDropProps,
  BoosterRevealProps,
  CardDropProps,
  HeroUnlockRevealProps,
  LevelUpRevealProps,
  MissionCompleteProps,
  RestaurantVisitModalProps,
  RewardSummaryProps,
  StampDropProps,
  VeilProps,
  VictoryScreenProps,
  XPSlotMachineProps,
} from './types';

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
function createLazyCelebration<Props extends object>(name: keyof Celebrations, skip: (props: Props) => void) {
  return function LazyCelebration(props: Props) {
    const [Celebration, setCelebration] = useState(() => loaded?.[name] as ComponentType<Props> | undefined);
    const isVisible = !('visible' in props) || props.visible;
    useEffect(() => {
      if (!isVisible || Celebration) return;
      let isMounted = true;
      withTimeout(PATIENCE, loadCelebrations()).then(
        (all) => isMounted && setCelebration(() => all[name] as ComponentType<Props>),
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

export const StampDrop = createLazyCelebration<StampDropProps>('StampDrop', complete);
export const BadgeDrop = createLazyCelebration<BadgeDropProps>('BadgeDrop', complete);
export const LevelUpReveal = createLazyCelebration<LevelUpRevealProps>('LevelUpReveal', complete);
export const XPSlotMachine = createLazyCelebration<XPSlotMachineProps>('XPSlotMachine', complete);
export const RewardSummary = createLazyCelebration<RewardSummaryProps>('RewardSummary', close);
export const ArtifactReveal = createLazyCelebration<ArtifactRevealProps>('ArtifactReveal', close);
export const HeroUnlockReveal = createLazyCelebration<HeroUnlockRevealProps>('HeroUnlockReveal', complete);
export const MissionComplete = createLazyCelebration<MissionCompleteProps>('MissionComplete', close);
export const VictoryScreen = createLazyCelebration<VictoryScreenProps>('VictoryScreen', close);
export const CardDrop = createLazyCelebration<CardDropProps>('CardDrop', complete);
export const RestaurantVisitModal = createLazyCelebration<RestaurantVisitModalProps>(
  'RestaurantVisitModal',
  complete,
);
export const BoosterRevealModal = createLazyCelebration<BoosterRevealProps>('BoosterRevealModal', close);
export const Veil = createLazyCelebration<VeilProps>('Veil', () => undefined);

export type * from './types';
