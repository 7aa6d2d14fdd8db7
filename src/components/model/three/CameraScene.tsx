import { useEffect, useState } from 'react';

import type { ModelView } from '../view';

import { type DustName, dusts } from './dust';
import { outdoors } from './lamps';
import { asHighAs, type Fit, fitted, floatingAt, inCube, showTextures, standingAt } from './prepare';
import { createStage } from './stage';
import { Surface } from './Surface';
import { type OnReady, useModel } from './useModel';

/** Where a model appears in the camera picture. With `height`, it is scaled to this height. */
export type Standing = { height: number } | 'ground' | 'air' | 'sky';

const MODEL_SIZE = 2.5;

function getFit(standing: Standing): Fit {
  if (typeof standing === 'object') return asHighAs(standing.height);
  if (standing === 'ground') return standingAt(MODEL_SIZE, -MODEL_SIZE / 2);
  return standing === 'sky' ? floatingAt(MODEL_SIZE, 3) : inCube(MODEL_SIZE);
}

export interface CameraSceneProps {
  uri: string;
  view: ModelView;
  standing: Standing;
  /** The speed of the automatic rotation, in radians per second. */
  speed: number;
  /** The colours of the light from above and from the side. */
  light: readonly [above: string, side: string];
  dust: readonly DustName[];
  onReady?: OnReady;
}

/** A model over the camera picture, with particles around it. */
export function CameraScene({ uri, view, standing, speed, light, dust, onReady }: CameraSceneProps) {
  const [turntable] = useState(() =>
    createStage({
      view,
      lighting: outdoors(...light),
      speed,
      camera: standing === 'sky' ? { height: -1, targetHeight: 3 } : undefined,
    }),
  );
  useModel(turntable, uri, onReady, (model) => {
    showTextures(model);
    return fitted(model, getFit(standing));
  });
  useEffect(() => {
    const removals = dust.map((name) => turntable.addEffect(dusts[name]()));
    return () => removals.forEach((remove) => remove());
  }, [turntable, dust]);
  return <Surface turntable={turntable} />;
}
