import type { ComponentType } from 'react';

/** A vector animation in the Lottie format, created by `media/writeLottieAnimations.ts`. */
export type LottieDocument = { layers: { nm: string; shapes?: { it: object[] }[] }[] };

export type Lottie = ComponentType<{ source: LottieDocument; speed: number }>;
