export interface LightSource {
  /** From the model to the light. */
  direction: readonly [x: number, y: number, z: number];
  /** The brightness at the model. */
  intensity: number;
  color: string;
}

export interface SceneLighting {
  /** Light from all directions. */
  ambientColor: string;
  lights: readonly LightSource[];
}

/** Warm light from all sides, with a golden light from behind. */
export const SHOWCASE_LIGHTING: SceneLighting = {
  ambientColor: '#E4DFD6',
  lights: [
    { direction: [4, 6, 4], intensity: 3, color: '#FFFFFF' },
    { direction: [-4, 3, -2], intensity: 2, color: '#FFF5E0' },
    { direction: [0, 2, 5], intensity: 2, color: '#FFFFFF' },
    { direction: [4, 2, 0], intensity: 1.5, color: '#FFFFFF' },
    { direction: [0, 2, -5], intensity: 1.5, color: '#FFD700' },
    { direction: [0, -4, 0], intensity: 1, color: '#FFF5E0' },
    { direction: [0, 3, 0], intensity: 0.2, color: '#FFE4B5' },
  ],
};

/** Lighting for models over the camera picture, with the given colors from above and from the side. */
export const createARLighting = (above: string, side: string): SceneLighting => ({
  ambientColor: '#C4C4C4',
  lights: [
    { direction: [4, 6, 4], intensity: 3, color: '#FFFFFF' },
    { direction: [-4, 3, -2], intensity: 2, color: side },
    { direction: [0, 2, 5], intensity: 2, color: '#FFFFFF' },
    { direction: [0, 3, 0], intensity: 0.3, color: above },
  ],
});
