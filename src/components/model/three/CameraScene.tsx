import { useEffect, useState } from 'react';

import type { ModelView } from '../view';

import { type DustName, dusts } from './dust';
import { outdoors } from './lamps';
import { asHighAs, type Fit, fitted, floatingAt, inCube, showTextures, standingAt } from './prepare';
import { createStage } from './stage';
import { Surface } from './Surface';
import { type OnReady, useModel } from './useModel';

/** How a model stands over the camera's picture: as high as told, on the ground, in the air, or in the sky. */
export type Standing = { height: number } | 'ground' | 'air' | 'sky';

const SIDE = 2.5;

function fitOf(standing: Standing): Fit {
  if (typeof standing === 'object') return asHighAs(standing.height);
  if (standing === 'ground') return standingAt(SIDE, -SIDE / 2);
  return standing === 'sky' ? floatingAt(SIDE, 3) : inCube(SIDE);
}

export interface CameraSceneProps {
  uri: string;
  view: ModelView;
  standing: Standing;
  /** Radians a second while it turns by itself. */
  speed: number;
  /** The light from above, and from the side. */
  light: readonly [above: string, side: string];
  dust: readonly DustName[];
  onReady?: OnReady;
}

/** One thing over the picture of a camera, with dust around it. */
export function CameraScene({ uri, view, standing, speed, light, dust, onReady }: CameraSceneProps) {
  const [stage] = useState(() =>
    createStage({
      view,
      room: outdoors(...light),
      speed,
      eye: standing === 'sky' ? { height: -1, looksAt: 3 } : undefined,
    }),
  );
  useModel(stage, uri, onReady, (model) => {
    showTextures(model);
    return fitted(model, fitOf(standing));
  });
  useEffect(() => {
    const removals = dust.map((name) => stage.add(dusts[name]()));
    return () => removals.forEach((remove) => remove());
  }, [stage, dust]);
  return <Surface stage={stage} />;
}
