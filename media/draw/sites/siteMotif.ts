import type { StampInk } from '../kit';
import type { HourName } from '../landscapes/hourColors';
import type { Scene } from '../landscapes/scene';
import type { FigureDrawing } from '../motifs/figure';
import type { StampOutline, StampSurroundings } from '../stamps';

/** What the main picture and the stamp of a site show. */
export interface SiteMotif {
  title: string;
  place: string;
  figure: FigureDrawing;
  /** What the stamp shows, if not the figure of the landscape. */
  emblem?: FigureDrawing;
  stamp: readonly [ground: StampSurroundings, ink: StampInk, outline: StampOutline];
  /** Another seed for the wear of the stamp, where the usual one removes something important. */
  wearSeed?: number;
  hour: HourName;
  scene: Scene;
}

export type SiteMotifs = Readonly<Record<number, SiteMotif>>;
