import { useEffect, useState } from 'react';

import type { ModelViewState } from '../modelViewState';

import { type DustEffectName, DUST_EFFECTS } from './dustEffects';
import { createARLighting } from './lighting';
import {
  createHeightFit,
  type ModelFitFunction,
  createFittedGroup,
  createAirFit,
  createCubeFit,
  prepareTextures,
  createGroundFit,
} from './prepareModel';
import { createTurntableScene } from './turntableScene';
import { SceneCanvas } from './SceneCanvas';
import { type OnModelReady, useModelInScene } from './useModelInScene';

/** Where a model appears in the camera picture. With `height`, it is scaled to this height. */
export type ModelPlacement = { height: number } | 'ground' | 'air' | 'sky';

const MODEL_SIZE = 2.5;

function getFit(standing: ModelPlacement): ModelFitFunction {
  if (typeof standing === 'object') return createHeightFit(standing.height);
  if (standing === 'ground') return createGroundFit(MODEL_SIZE, -MODEL_SIZE / 2);
  return standing === 'sky' ? createAirFit(MODEL_SIZE, 3) : createCubeFit(MODEL_SIZE);
}

export interface CameraSceneProps {
  uri: string;
  view: ModelViewState;
  standing: ModelPlacement;
  /** The speed of the automatic rotation, in radians per second. */
  speed: number;
  /** The colors of the light from above and from the side. */
  light: readonly [above: string, side: string];
  dust: readonly DustEffectName[];
  onReady?: OnModelReady;
}

/** A model over the camera picture, with particles around it. */
export function CameraScene({ uri, view, standing, speed, light, dust, onReady }: CameraSceneProps) {
  const [turntable] = useState(() =>
    createTurntableScene({
      view,
      lighting: createARLighting(...light),
      speed,
      camera: standing === 'sky' ? { height: -1, targetHeight: 3 } : undefined,
    }),
  );
  useModelInScene(turntable, uri, onReady, (model) => {
    prepareTextures(model);
    return createFittedGroup(model, getFit(standing));
  });
  useEffect(() => {
    const removals = dust.map((name) => turntable.addEffect(DUST_EFFECTS[name]()));
    return () => removals.forEach((remove) => remove());
  }, [turntable, dust]);
  return <SceneCanvas turntable={turntable} />;
}
