import { museumHallScene, type HallLook } from '../../landscapes/museumHallScene';
import type { HourName } from '../../landscapes/hourColors';
import { openLandScene, type OpenLandLook } from '../../landscapes/openLand';
import type { Scene } from '../../landscapes/scene';
import type { FigureDrawing } from '../../motifs/figure';

export interface ViewMotif {
  figure: FigureDrawing;
  scene: Scene;
  hour: HourName;
}

export const createView = (figure: FigureDrawing, scene: Scene, hour: HourName = 'noon'): ViewMotif => ({
  figure,
  scene,
  hour,
});

/** A thing in a room of an old house. */
export const viewInRoom = (
  figure: FigureDrawing,
  wall: HallLook['wall'],
  look: HallLook = {},
): ViewMotif => ({
  figure,
  scene: museumHallScene({ wall, style: 'panels', placement: 'room', ...look }),
  hour: 'noon',
});
export const viewInOpenLand = (
  figure: FigureDrawing,
  hour: HourName,
  look: OpenLandLook = {},
): ViewMotif => ({
  figure,
  scene: openLandScene(look),
  hour,
});

/** The views of the galleries, by the id of the site and the name of the file. */
export type GalleryViews = Readonly<Record<number, Readonly<Record<string, ViewMotif>>>>;
