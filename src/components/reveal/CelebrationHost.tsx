import { useSegments } from 'expo-router';
import { Fragment } from 'react';

import { useAlertStore } from '@/stores/useAlertStore';

import { CelebrationBackdrop } from '.';
import { endCelebration, useCelebrationQueue } from './celebrate';
import { usePauseCelebrations } from './usePauseCelebrations';

/** Celebrations wait until sign-in and onboarding are over. */
const canCelebrate = ([first]: readonly string[]): boolean =>
  first !== undefined && first !== '(auth)' && first !== 'onboarding';

/** Shows the queued celebrations above all screens, one at a time, with a dark screen in between. */
export function CelebrationHost() {
  const segments: string[] = useSegments();
  const isAlertVisible = useAlertStore((state) => state.visible);
  usePauseCelebrations(isAlertVisible || !canCelebrate(segments));
  const { now, waiting, holds } = useCelebrationQueue();
  return (
    <>
      <CelebrationBackdrop visible={!!now || (waiting.length > 0 && !holds)} />
      {now && <Fragment key={now.id}>{now.show(() => endCelebration(now.id))}</Fragment>}
    </>
  );
}
