import { useState } from 'react';

import type { Point } from '@/rules/placement';

import type { ModelView } from '../view';

import { outdoors } from './lamps';
import { fitted, showTextures } from './prepare';
import { createStage } from './stage';
import { Surface } from './Surface';
import { type OnReady, useModel } from './useModel';

/** The usual height of a phone in the user's hands. */
const PHONE_HEIGHT_METRES = 1.5;

interface Props {
  uri: string;
  view: ModelView;
  position: Point;
  scale: number;
  onReady?: OnReady;
}

/** A model on the ground at a point around the camera. */
export function GeoScene({ uri, view, position: [x, , z], scale, onReady }: Props) {
  const [turntable] = useState(() =>
    createStage({ view, lighting: outdoors('#FFE4B5', '#FFF5E0'), speed: 0 }),
  );
  useModel(turntable, uri, onReady, (model) => {
    showTextures(model);
    const holder = fitted(model, ({ y }) => ({ scale, height: (y * scale) / 2 - PHONE_HEIGHT_METRES }));
    holder.position.x += x;
    holder.position.z += z;
    return holder;
  });
  return <Surface turntable={turntable} />;
}
