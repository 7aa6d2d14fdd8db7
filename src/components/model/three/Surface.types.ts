import type { ComponentType } from 'react';

import type { Stage } from './stage';

/** Fills its parent with the picture of a stage, transparent where nothing stands. */
export type Surface = ComponentType<{ stage: Stage }>;
