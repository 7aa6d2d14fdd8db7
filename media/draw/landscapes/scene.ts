import { placeDrawing, fillPath, taperedStroke, outlineDrawing, type Random } from '../kit';
import { inkColor, tintWithLight } from '../motifs/colors';
import type { FigureDrawing } from '../motifs/figure';
import type { HourColors } from './hourColors';

/** Everything a scene needs to draw itself. */
export interface SceneContext {
  hour: HourColors;
  random: Random;
  subject: FigureDrawing;
}

export type Scene = (view: SceneContext) => string;

export const SCENE_WIDTH = 1200;
export const SCENE_HEIGHT = 900;

/** Draws a figure as large as fits into `room`. A thin ink outline separates pale walls from the sky. */
export function drawFigureToFit(
  { hour, random }: SceneContext,
  part: FigureDrawing,
  {
    x,
    y,
    room,
    edge = 4,
  }: { x: number; y: number; room: readonly [width: number, height: number]; edge?: number },
): string {
  const scale = Math.min(room[0] / part.width, room[1] / part.height);
  return drawFigure(hour, random, part, x, y, scale, edge);
}

export function drawFigure(
  hour: HourColors,
  random: Random,
  part: FigureDrawing,
  x: number,
  y: number,
  scale: number,
  edge = 4,
): string {
  const drawing = tintWithLight(part.draw(random), hour.light);
  return placeDrawing(
    x,
    y,
    scale,
    edge ? outlineDrawing(drawing, inkColor, tintWithLight(inkColor, hour.light), 0, edge / scale) : drawing,
  );
}

/** A small traveller with a red pack, seen from behind. He is in nearly every landscape, for children to find. */
export const drawTraveller = (x: number, y: number, scale: number, { light, hidesTraveller }: HourColors) =>
  hidesTraveller
    ? ''
    : placeDrawing(
        x,
        y,
        scale,
        tintWithLight(
          fillPath('M-9 0L-6 -34L-11 -36Q-13 -58 -6 -62H7Q14 -58 11 -34L9 0H4L1 -28L-3 0Z', '#2B1F22') +
            fillPath('M-7 -60H8V-38Q0 -34 -7 -38Z', '#C43A26') +
            fillPath('M-6 -70a6 7 0 1 1 12 0a6 7 0 1 1 -12 0Z', '#5A3A2A') +
            fillPath('M-12 -71Q-7 -74 -6 -79Q0 -84 6 -79Q7 -74 12 -71Q0 -67 -12 -71Z', '#F4E3B4') +
            fillPath('M16 -52L19 -52L21 0H19Z', '#2B1F22') +
            fillPath('M8 -54L18 -42L16 -38L6 -46Z', '#2B1F22') +
            fillPath(taperedStroke(-3, -56, 1.57, 14, 1.2), '#F08A5E'),
          light,
        ),
      );

export type TravellerCorner = 'left' | 'right';

/** Where the traveller stands among things no taller than a person: close to the viewer, cut off by the frame. */
export const travellerCorners: Readonly<
  Record<TravellerCorner, readonly [x: number, y: number, scale: number]>
> = {
  left: [96, 976, 4.2],
  right: [1104, 976, 4.2],
};
