import type { ComponentType } from 'react';

import type { PlacementTarget } from '@/rules/placement';

export interface GeoARProps extends PlacementTarget {
  modelUrl: string;
  /** Along x, y and z. The models have a size of one metre. */
  scale?: readonly [x: number, y: number, z: number];
  title: string;
  /** Called when the phone tracks its own movement. */
  onTrackingReady?: () => void;
  /** Called when the model could not be placed at the right position. */
  onError?: (text: string) => void;
}

/** Shows a model at a position on earth in the camera picture. */
export type GeoARNavigator = ComponentType<GeoARProps>;
