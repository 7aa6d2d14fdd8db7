import { useEffect, useState } from 'react';

import type { ModelView } from '../view';

import { fire } from './fire';
import { godRays } from './godRays';
import { SHOWCASE } from './lamps';
import { fitted, inCube, polish } from './prepare';
import { createStage, type Moving, type Stage } from './stage';
import { Surface } from './Surface';
import { type OnReady, useModel } from './useModel';

const RADIANS_PER_SECOND = 0.4;

export interface ModelSceneProps {
  uri: string;
  view: ModelView;
  tint?: string;
  showGodRays?: boolean;
  showFire?: boolean;
  onReady?: OnReady;
}

/** A rotating model with studio lighting. */
export function ModelScene({ uri, view, tint, showGodRays, showFire, onReady }: ModelSceneProps) {
  const [turntable] = useState(() => createStage({ view, lighting: SHOWCASE, speed: RADIANS_PER_SECOND }));
  useModel(turntable, uri, onReady, (model) => {
    polish(model, tint);
    return fitted(model, inCube(2));
  });
  usePart(turntable, showGodRays && godRays);
  usePart(turntable, showFire && fire);
  return <Surface turntable={turntable} />;
}

export function usePart(turntable: Stage, createEffect: (() => Moving) | false | undefined): void {
  useEffect(() => {
    if (createEffect) return turntable.addEffect(createEffect());
  }, [turntable, createEffect]);
}
