import { useEffect, useEffectEvent } from 'react';
import { Box3, type Object3D, Vector3 } from 'three';

import { loadModelFile } from '@/services/phone/loadModelFile';

import { dracoLoader } from './draco';
import { parseModel } from './parseModel';
import { disposeObject } from './prepareModel';
import type { TurntableScene } from './turntableScene';
import { useThrowInRender } from './useThrowInRender';

/** Called when the model is displayed. `width` is the width that it needs while it rotates. */
export type OnModelReady = (size: { width: number; height: number }) => void;

/** Loads a model and adds it to the scene. Errors go to the nearest error boundary. */
export function useModelInScene(
  turntable: TurntableScene,
  uri: string,
  onReady: OnModelReady | undefined,
  prepare: (model: Object3D) => Object3D,
): void {
  const throwInRender = useEffectEvent(useThrowInRender());
  const show = useEffectEvent((model: Object3D) => {
    const object = prepare(model);
    const { x, y, z } = new Box3().setFromObject(object).getSize(new Vector3());
    onReady?.({ width: Math.max(x, z), height: y });
    return turntable.addModel(object);
  });
  useEffect(() => {
    let isMounted = true;
    let removeModel: (() => void) | undefined;
    // The decoder starts while the model is downloading.
    dracoLoader.preload();
    loadModelFile(uri)
      .then(parseModel)
      .then((model) => {
        if (isMounted) removeModel = show(model);
        else disposeObject(model);
      })
      .catch((error: unknown) => isMounted && throwInRender(error));
    return () => {
      isMounted = false;
      removeModel?.();
    };
  }, [turntable, uri]);
}
