import { caveScene, type CaveLook } from '../../landscapes/caveScene';
import { gorgeScene, type GorgeLook } from '../../landscapes/gorges';
import type { HourName } from '../../landscapes/hourColors';
import type { OpenLandLook } from '../../landscapes/openLand';
import * as animals from '../../motifs/animals';
import { leafColor, leafHighlight } from '../../motifs/colors';
import { createFigure, combineFigures, type FigureDrawing } from '../../motifs/figure';
import { drawFir } from '../../motifs/nature';
import type { ViewMotif } from './createView';

/** Landscapes that many gallery views share. */
export const mountainLand: OpenLandLook = { behind: 'ridge', trees: 'firs', ground: 'meadow', front: 'firs' };
export const woodedLand: OpenLandLook = {
  behind: 'hills',
  trees: 'leaves',
  ground: 'meadow',
  front: 'leaves',
};
export const villageLand: OpenLandLook = {
  behind: 'village',
  trees: 'leaves',
  ground: 'meadow',
  front: 'branch',
};
export const wheatField: OpenLandLook = {
  behind: 'plain',
  trees: 'poplars',
  ground: 'wheat',
  front: 'wheat',
};
export const excavationSite: OpenLandLook = {
  behind: 'plain',
  trees: 'poplars',
  ground: 'dig',
  front: 'grass',
};
export const steppeLand: OpenLandLook = { behind: 'hills', trees: 'none', ground: 'steppe', front: 'grass' };
export const lakeShore: OpenLandLook = { behind: 'hills', trees: 'leaves', ground: 'lake', front: 'reeds' };

export const viewInCave = (subject: FigureDrawing, look: CaveLook): ViewMotif => ({
  figure: subject,
  scene: caveScene(look),
  hour: 'noon',
});
export const viewInGorge = (subject: FigureDrawing, hour: HourName, look: GorgeLook): ViewMotif => ({
  figure: subject,
  scene: gorgeScene(look),
  hour,
});

export const sheepFlock = () =>
  combineFigures(
    [animals.sheep(), -150],
    [animals.sheep(), 40, -6],
    [animals.sheep(), -50, 12],
    [animals.sheep(), 150, 8],
  );

export const firTree = (height: number): FigureDrawing =>
  createFigure(height * 0.5, height, (random) => drawFir(height, leafColor, leafHighlight, random));
