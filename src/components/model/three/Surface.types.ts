import type { ComponentType } from 'react';

import type { Stage } from './stage';

/** Renders a scene with a transparent background and fills its parent. */
export type Surface = ComponentType<{ turntable: Stage }>;
