import { cave, type CaveLook } from '../../landscapes/caves';
import { gorge, type GorgeLook } from '../../landscapes/gorges';
import type { HourName } from '../../landscapes/hours';
import type { OpenLook } from '../../landscapes/open';
import * as animals from '../../motifs/animals';
import { leaf, leafCut } from '../../motifs/colours';
import { figure, together, type Figure } from '../../motifs/figure';
import { fir } from '../../motifs/nature';
import type { ViewMotif } from './view';

/** Landscapes that many gallery views share. */
export const mountain: OpenLook = { behind: 'ridge', trees: 'firs', ground: 'meadow', front: 'firs' };
export const woodland: OpenLook = { behind: 'hills', trees: 'leaves', ground: 'meadow', front: 'leaves' };
export const town: OpenLook = { behind: 'town', trees: 'none', ground: 'square', front: 'leaves' };
export const village: OpenLook = { behind: 'village', trees: 'leaves', ground: 'meadow', front: 'branch' };
export const field: OpenLook = { behind: 'plain', trees: 'poplars', ground: 'wheat', front: 'wheat' };
export const dig: OpenLook = { behind: 'plain', trees: 'poplars', ground: 'dig', front: 'grass' };
export const steppe: OpenLook = { behind: 'hills', trees: 'none', ground: 'steppe', front: 'grass' };
export const lake: OpenLook = { behind: 'hills', trees: 'leaves', ground: 'lake', front: 'reeds' };

export const inCave = (subject: Figure, look: CaveLook): ViewMotif => ({
  figure: subject,
  scene: cave(look),
  hour: 'noon',
});
export const inGorge = (subject: Figure, hour: HourName, look: GorgeLook): ViewMotif => ({
  figure: subject,
  scene: gorge(look),
  hour,
});

export const flock = () =>
  together(
    [animals.sheep(), -150],
    [animals.sheep(), 40, -6],
    [animals.sheep(), -50, 12],
    [animals.sheep(), 150, 8],
  );

export const firTree = (height: number): Figure =>
  figure(height * 0.5, height, (random) => fir(height, leaf, leafCut, random));
