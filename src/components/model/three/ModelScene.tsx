import { useEffect, useState } from 'react';

import type { ModelView } from '../view';

import { fire } from './fire';
import { godRays } from './godRays';
import { SHOWCASE } from './lamps';
import { fitted, inCube, polish } from './prepare';
import { createStage, type Moving, type Stage } from './stage';
import { Surface } from './Surface';
import { type OnReady, useModel } from './useModel';

const TURN = 0.4;

export interface ModelSceneProps {
  uri: string;
  view: ModelView;
  tint?: string;
  showGodRays?: boolean;
  showFire?: boolean;
  onReady?: OnReady;
}

/** A thing in the showcase, turning. */
export function ModelScene({ uri, view, tint, showGodRays, showFire, onReady }: ModelSceneProps) {
  const [stage] = useState(() => createStage({ view, room: SHOWCASE, speed: TURN }));
  useModel(stage, uri, onReady, (model) => {
    polish(model, tint);
    return fitted(model, inCube(2));
  });
  usePart(stage, showGodRays && godRays);
  usePart(stage, showFire && fire);
  return <Surface stage={stage} />;
}

export function usePart(stage: Stage, make: (() => Moving) | false | undefined): void {
  useEffect(() => (make ? stage.add(make()) : undefined), [stage, make]);
}
