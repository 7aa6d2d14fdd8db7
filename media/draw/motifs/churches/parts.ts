import { rectPath, times } from '../../kit';
import {
  copperColour,
  copperHighlight,
  goldColour,
  goldHighlight,
  slateColour,
  slateHighlight,
  woodColour,
  woodHighlight,
} from '../colours';
import { type RoofColours } from '../parts';

/** Roof colours for domes that are covered with gold or copper. */
export const domeRoofColours = {
  gold: { roof: goldColour, cut: goldHighlight },
  copper: { roof: copperColour, cut: copperHighlight },
  slate: { roof: slateColour, cut: slateHighlight },
  wood: { roof: woodColour, cut: woodHighlight },
} satisfies Record<string, RoofColours>;

/** Horizontal stripes across a wall. */
export const horizontalStripes = (
  left: number,
  right: number,
  top: number,
  count: number,
  step: number,
  width: number,
) => times(count, (i) => rectPath(left, top + i * step, right - left, width)).join('');
