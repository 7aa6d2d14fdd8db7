import { hall, type HallLook } from '../../landscapes/halls';
import type { HourName } from '../../landscapes/hours';
import { open, type OpenLook } from '../../landscapes/open';
import type { Scene } from '../../landscapes/view';
import type { Figure } from '../../motifs/figure';

export interface ViewMotif {
  figure: Figure;
  scene: Scene;
  hour: HourName;
}

export const seen = (figure: Figure, scene: Scene, hour: HourName = 'noon'): ViewMotif => ({
  figure,
  scene,
  hour,
});

/** A thing in a room of an old house. */
export const room = (figure: Figure, wall: HallLook['wall'], look: HallLook = {}): ViewMotif => ({
  figure,
  scene: hall({ wall, style: 'panels', shown: 'room', ...look }),
  hour: 'noon',
});
/** A thing on a plinth in a museum. */
export const shown = (figure: Figure, wall: HallLook['wall'], look: HallLook = {}): ViewMotif => ({
  figure,
  scene: hall({ wall, ...look }),
  hour: 'noon',
});
export const outside = (figure: Figure, hour: HourName, look: OpenLook = {}): ViewMotif => ({
  figure,
  scene: open(look),
  hour,
});

/** The views of the galleries, by the id of the site and the name of the file. */
export type GalleryViews = Readonly<Record<number, Readonly<Record<string, ViewMotif>>>>;
