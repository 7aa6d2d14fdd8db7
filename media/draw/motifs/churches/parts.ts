import { rectPath, createArray } from '../../kit';
import {
  copperColor,
  copperHighlight,
  goldColor,
  goldHighlight,
  slateColor,
  slateHighlight,
  woodColor,
  woodHighlight,
} from '../colors';
import { type RoofColors } from '../parts';

/** Roof colors for domes that are covered with gold or copper. */
export const domeRoofColors = {
  gold: { roof: goldColor, cut: goldHighlight },
  copper: { roof: copperColor, cut: copperHighlight },
  slate: { roof: slateColor, cut: slateHighlight },
  wood: { roof: woodColor, cut: woodHighlight },
} satisfies Record<string, RoofColors>;

/** Horizontal stripes across a wall. */
export const horizontalStripes = (
  left: number,
  right: number,
  top: number,
  count: number,
  step: number,
  width: number,
) => createArray(count, (i) => rectPath(left, top + i * step, right - left, width)).join('');
