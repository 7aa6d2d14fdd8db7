import type { ComponentType } from 'react';

import type { TurntableScene } from './turntableScene';

/** Renders a scene with a transparent background and fills its parent. */
export type SceneCanvas = ComponentType<{ turntable: TurntableScene }>;
