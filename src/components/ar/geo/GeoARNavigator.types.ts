import type { ComponentType } from 'react';

import type { PlacementTarget } from '@/rules/placement';

export interface GeoARProps extends PlacementTarget {
  modelUrl: string;
  /** Along x, y and z. Models are a metre large. */
  scale?: readonly [x: number, y: number, z: number];
  title: string;
  /** The phone knows where it looks. */
  onTrackingReady?: () => void;
  /** The thing stands somewhere else than it should. */
  onError?: (text: string) => void;
}

/** Sets a model on a spot of the earth, in the picture of the camera. */
export type GeoARNavigator = ComponentType<GeoARProps>;
