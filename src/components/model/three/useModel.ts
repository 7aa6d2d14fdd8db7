import { useEffect, useEffectEvent } from 'react';
import { Box3, type Object3D, Vector3 } from 'three';

import { modelBytes } from '@/services/phone/modelFiles';

import { dracoLoader } from './draco';
import { openModel } from './openModel';
import { release } from './prepare';
import type { Stage } from './stage';
import { useThrow } from './useThrow';

/** The model stands, and takes up so much room while it turns. */
export type OnReady = (room: { wide: number; tall: number }) => void;

/** Brings a model onto a stage, and takes it away with the address. A failure goes to the nearest error boundary. */
export function useModel(
  stage: Stage,
  uri: string,
  onReady: OnReady | undefined,
  prepare: (model: Object3D) => Object3D,
): void {
  const fail = useEffectEvent(useThrow());
  const show = useEffectEvent((model: Object3D) => {
    const thing = prepare(model);
    const { x, y, z } = new Box3().setFromObject(thing).getSize(new Vector3());
    onReady?.({ wide: Math.max(x, z), tall: y });
    return stage.show(thing);
  });
  useEffect(() => {
    let here = true;
    let takeAway: (() => void) | undefined;
    // The unpacker wakes up while the model is on its way.
    dracoLoader.preload();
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
