import { SCRATCH_CELL_SIZE, SCRATCH_GRID_SIZE } from './tables/hero';

/** Squared reach of a finger, three and a half cells. */
const REACH = 948.64;

/** The coating of a hero's portrait, cell by cell; true where it is gone. */
export type Coating = boolean[];
export const freshCoating = (): Coating => Array<boolean>(SCRATCH_GRID_SIZE ** 2).fill(false);

/** Rubs at a point of the portrait and tells how many cells that cleared. */
export function scratchAt(coating: Coating, x: number, y: number): number {
  let cleared = 0;
  for (const [cell, gone] of coating.entries()) {
    if (gone) continue;
    const across = x - ((cell % SCRATCH_GRID_SIZE) + 0.5) * SCRATCH_CELL_SIZE;
    const down = y - (Math.floor(cell / SCRATCH_GRID_SIZE) + 0.5) * SCRATCH_CELL_SIZE;
    if (across ** 2 + down ** 2 >= REACH) continue;
    coating[cell] = true;
    cleared += 1;
  }
  return cleared;
}

/** What is left in a row, as [first cell, number of cells]: a few strips are quicker to draw than 25 squares. */
export function stripsOf(coating: Coating, row: number): [number, number][] {
  const strips: [number, number][] = [];
  for (let column = 0; column < SCRATCH_GRID_SIZE; column++) {
    if (coating[row * SCRATCH_GRID_SIZE + column]) continue;
    const last = strips.at(-1);
    if (last && last[0] + last[1] === column) last[1] += 1;
    else strips.push([column, 1]);
  }
  return strips;
}
