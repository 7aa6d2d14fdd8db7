import { rect, times } from '../../kit';
import { copper, copperCut, gold, goldCut, slate, slateCut, wood, woodCut } from '../colours';
import { type Covering } from '../parts';

/** A gilded or copper covering, where tiles will not do. */
export const coverings = {
  gold: { roof: gold, cut: goldCut },
  copper: { roof: copper, cut: copperCut },
  slate: { roof: slate, cut: slateCut },
  wood: { roof: wood, cut: woodCut },
} satisfies Record<string, Covering>;

/** Level stripes over a wall. */
export const bands = (left: number, right: number, top: number, count: number, step: number, width: number) =>
  times(count, (i) => rect(left, top + i * step, right - left, width)).join('');
