import { useSegments } from 'expo-router';
import { Fragment } from 'react';

import { useAlertStore } from '@/stores/useAlertStore';

import { Veil } from '.';
import { endTurn, useStage } from './celebrate';
import { useTakesStage } from './useTakesStage';

/** Celebrations wait until sign-in and onboarding are over. */
const canCelebrate = ([first]: readonly string[]): boolean =>
  first !== undefined && first !== '(auth)' && first !== 'onboarding';

/** Shows the queued celebrations above all screens, one at a time, with a dark screen in between. */
export function Celebrations() {
  const segments: string[] = useSegments();
  const isAlertVisible = useAlertStore((state) => state.visible);
  useTakesStage(isAlertVisible || !canCelebrate(segments));
  const { now, waiting, holds } = useStage();
  return (
    <>
      <Veil visible={!!now || (waiting.length > 0 && !holds)} />
      {now && <Fragment key={now.id}>{now.show(() => endTurn(now.id))}</Fragment>}
    </>
  );
}
