import { rect, times } from '../../kit';
import { copper, copperCut, gold, goldCut, slate, slateCut, wood, woodCut } from '../colours';
import { type Covering } from '../parts';

/** Roof colours for domes that are covered with gold or copper. */
export const coverings = {
  gold: { roof: gold, cut: goldCut },
  copper: { roof: copper, cut: copperCut },
  slate: { roof: slate, cut: slateCut },
  wood: { roof: wood, cut: woodCut },
} satisfies Record<string, Covering>;

/** Horizontal stripes across a wall. */
export const bands = (left: number, right: number, top: number, count: number, step: number, width: number) =>
  times(count, (i) => rect(left, top + i * step, right - left, width)).join('');
