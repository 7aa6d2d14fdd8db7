import type { StampInk } from '../kit';
import type { HourName } from '../landscapes/hours';
import type { Scene } from '../landscapes/view';
import type { Figure } from '../motifs/figure';
import type { Outline, StampGround } from '../stamps';

/** What the main picture and the stamp of a site show. */
export interface SiteMotif {
  title: string;
  place: string;
  figure: Figure;
  /** What the stamp shows, if not the figure of the landscape. */
  emblem?: Figure;
  stamp: readonly [ground: StampGround, ink: StampInk, outline: Outline];
  /** Another seed for the wear of the stamp, where the usual one removes something important. */
  wear?: number;
  hour: HourName;
  scene: Scene;
}

export type SiteMotifs = Readonly<Record<number, SiteMotif>>;
