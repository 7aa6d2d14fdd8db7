import { useSegments } from 'expo-router';
import { Fragment } from 'react';

import { useAlertStore } from '@/stores/useAlertStore';

import { Veil } from '.';
import { endTurn, useStage } from './celebrate';
import { useTakesStage } from './useTakesStage';

/** No celebration bursts into the ways in: it waits for the next screen, as it does for the end of an alert. */
const mayCelebrate = ([first]: readonly string[]): boolean =>
  first !== undefined && first !== '(auth)' && first !== 'onboarding';

/** The stage above every screen, the tab bar included. One celebration at a time, and dark in between. */
export function Celebrations() {
  const segments: string[] = useSegments();
  const isAsked = useAlertStore((state) => state.visible);
  useTakesStage(isAsked || !mayCelebrate(segments));
  const { now, waiting, holds } = useStage();
  return (
    <>
      <Veil visible={!!now || (waiting.length > 0 && !holds)} />
      {now && <Fragment key={now.id}>{now.show(() => endTurn(now.id))}</Fragment>}
    </>
  );
}
