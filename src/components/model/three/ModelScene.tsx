import { useEffect, useState } from 'react';

import type { ModelViewState } from '../modelViewState';

import { createFireEffect } from './createFireEffect';
import { createGodRaysEffect } from './createGodRaysEffect';
import { SHOWCASE_LIGHTING } from './lighting';
import { createFittedGroup, createCubeFit, prepareMaterials } from './prepareModel';
import { createTurntableScene, type AnimatedEffect, type TurntableScene } from './turntableScene';
import { SceneCanvas } from './SceneCanvas';
import { type OnModelReady, useModelInScene } from './useModelInScene';

const RADIANS_PER_SECOND = 0.4;

export interface ModelSceneProps {
  uri: string;
  view: ModelViewState;
  tint?: string;
  showGodRays?: boolean;
  showFire?: boolean;
  onReady?: OnModelReady;
}

/** A rotating model with studio lighting. */
export function ModelScene({ uri, view, tint, showGodRays, showFire, onReady }: ModelSceneProps) {
  const [turntable] = useState(() =>
    createTurntableScene({ view, lighting: SHOWCASE_LIGHTING, speed: RADIANS_PER_SECOND }),
  );
  useModelInScene(turntable, uri, onReady, (model) => {
    prepareMaterials(model, tint);
    return createFittedGroup(model, createCubeFit(2));
  });
  useSceneEffect(turntable, showGodRays && createGodRaysEffect);
  useSceneEffect(turntable, showFire && createFireEffect);
  return <SceneCanvas turntable={turntable} />;
}

function useSceneEffect(
  turntable: TurntableScene,
  createEffect: (() => AnimatedEffect) | false | undefined,
): void {
  useEffect(() => {
    if (createEffect) return turntable.addEffect(createEffect());
  }, [turntable, createEffect]);
}
