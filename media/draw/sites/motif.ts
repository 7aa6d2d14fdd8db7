import type { StampInk } from '../kit';
import type { HourName } from '../landscapes/hours';
import type { Scene } from '../landscapes/view';
import type { Figure } from '../motifs/figure';
import type { Outline, StampGround } from '../stamps';

/** What only this site has: its silhouette, where it stands, in which light, and what its stamp says. */
export interface SiteMotif {
  title: string;
  place: string;
  figure: Figure;
  /** What the stamp shows where the figure of the landscape would not tell enough. */
  emblem?: Figure;
  stamp: readonly [ground: StampGround, ink: StampInk, outline: Outline];
  /** Another wear of the block, where the usual one eats what matters. */
  wear?: number;
  hour: HourName;
  scene: Scene;
}

export type SiteMotifs = Readonly<Record<number, SiteMotif>>;
