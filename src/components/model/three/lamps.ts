type Place = readonly [x: number, y: number, z: number];

/** `power` is what arrives of its light where the thing stands. */
export interface Lamp {
  to: Place;
  power: number;
  color: string;
}

/** Where a thing stands, as far as it can be seen on the thing. */
export interface Room {
  /** Light from everywhere. */
  walls: string;
  lamps: readonly Lamp[];
}

/** Warm from all sides, with a golden edge from behind. */
export const SHOWCASE: Room = {
  walls: '#E4DFD6',
  lamps: [
    { to: [4, 6, 4], power: 3, color: '#FFFFFF' },
    { to: [-4, 3, -2], power: 2, color: '#FFF5E0' },
    { to: [0, 2, 5], power: 2, color: '#FFFFFF' },
    { to: [4, 2, 0], power: 1.5, color: '#FFFFFF' },
    { to: [0, 2, -5], power: 1.5, color: '#FFD700' },
    { to: [0, -4, 0], power: 1, color: '#FFF5E0' },
    { to: [0, 3, 0], power: 0.2, color: '#FFE4B5' },
  ],
};

/** Over the picture of a camera, with the colour of the mood from above and from the side. */
export const outdoors = (above: string, side: string): Room => ({
  walls: '#C4C4C4',
  lamps: [
    { to: [4, 6, 4], power: 3, color: '#FFFFFF' },
    { to: [-4, 3, -2], power: 2, color: side },
    { to: [0, 2, 5], power: 2, color: '#FFFFFF' },
    { to: [0, 3, 0], power: 0.3, color: above },
  ],
});
