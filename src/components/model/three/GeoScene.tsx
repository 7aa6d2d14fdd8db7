import { useState } from 'react';

import type { Point } from '@/rules/placement';

import type { ModelView } from '../view';

import { outdoors } from './lamps';
import { fitted, showTextures } from './prepare';
import { createStage } from './stage';
import { Surface } from './Surface';
import { type OnReady, useModel } from './useModel';

/** Metres from the ground to the phone in one's hands. */
const HANDS = 1.5;

interface Props {
  uri: string;
  view: ModelView;
  position: Point;
  scale: number;
  onReady?: OnReady;
}

/** A model that stands on the ground somewhere around the eye. */
export function GeoScene({ uri, view, position: [x, , z], scale, onReady }: Props) {
  const [stage] = useState(() => createStage({ view, room: outdoors('#FFE4B5', '#FFF5E0'), speed: 0 }));
  useModel(stage, uri, onReady, (model) => {
    showTextures(model);
    const holder = fitted(model, ({ y }) => ({ scale, height: (y * scale) / 2 - HANDS }));
    holder.position.x += x;
    holder.position.z += z;
    return holder;
  });
  return <Surface stage={stage} />;
}
