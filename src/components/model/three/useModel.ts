import { useEffect, useEffectEvent } from 'react';
import type { Object3D } from 'three';

import { modelBytes } from '@/services/modelFiles';

import { openModel } from './openModel';
import { release } from './prepare';
import type { Stage } from './stage';
import { useThrow } from './useThrow';

/** Brings a model onto a stage, and takes it away with the address. A failure goes to the nearest error boundary. */
export function useModel(
  stage: Stage,
  uri: string,
  onReady: (() => void) | undefined,
  prepare: (model: Object3D) => Object3D,
): void {
  const fail = useEffectEvent(useThrow());
  const show = useEffectEvent((model: Object3D) => {
    const takeAway = stage.show(prepare(model));
    onReady?.();
    return takeAway;
  });
  useEffect(() => {
    let here = true;
    let takeAway: (() => void) | undefined;
    modelBytes(uri)
      .then(openModel)
      .then((model) => {
        if (here) takeAway = show(model);
        else release(model);
      })
      .catch((error: unknown) => here && fail(error));
    return () => {
      here = false;
      takeAway?.();
    };
  }, [stage, uri]);
}
