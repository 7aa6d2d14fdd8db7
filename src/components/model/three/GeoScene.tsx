import { useState } from 'react';

import type { ScenePoint } from '@/rules/placement';

import type { ModelViewState } from '../modelViewState';

import { createARLighting } from './lighting';
import { createFittedGroup, prepareTextures } from './prepareModel';
import { createTurntableScene } from './turntableScene';
import { SceneCanvas } from './SceneCanvas';
import { type OnModelReady, useModelInScene } from './useModelInScene';

/** The usual height of a phone in the user's hands. */
const PHONE_HEIGHT_METRES = 1.5;

interface Props {
  uri: string;
  view: ModelViewState;
  position: ScenePoint;
  scale: number;
  onReady?: OnModelReady;
}

/** A model on the ground at a point around the camera. */
export function GeoScene({ uri, view, position: [x, , z], scale, onReady }: Props) {
  const [turntable] = useState(() =>
    createTurntableScene({ view, lighting: createARLighting('#FFE4B5', '#FFF5E0'), speed: 0 }),
  );
  useModelInScene(turntable, uri, onReady, (model) => {
    prepareTextures(model);
    const holder = createFittedGroup(model, ({ y }) => ({
      scale,
      height: (y * scale) / 2 - PHONE_HEIGHT_METRES,
    }));
    holder.position.x += x;
    holder.position.z += z;
    return holder;
  });
  return <SceneCanvas turntable={turntable} />;
}
