import { SCRATCH_CELL_SIZE, SCRATCH_GRID_SIZE } from './tables/hero';

/** The square of the radius that a finger clears, which is 3.5 cells. */
const SQUARED_RADIUS = 948.64;

/** The cells of the coating over a hero's portrait: true where it has been scratched away. */
export type ScratchedCellFlags = boolean[];
export const createUnscratchedCells = (): ScratchedCellFlags =>
  Array<boolean>(SCRATCH_GRID_SIZE ** 2).fill(false);

/** Clears the cells around a point of the portrait and returns how many were cleared. */
export function scratchAt(coating: ScratchedCellFlags, x: number, y: number): number {
  let cleared = 0;
  for (const [cell, isCleared] of coating.entries()) {
    if (isCleared) continue;
    const distanceX = x - ((cell % SCRATCH_GRID_SIZE) + 0.5) * SCRATCH_CELL_SIZE;
    const distanceY = y - (Math.floor(cell / SCRATCH_GRID_SIZE) + 0.5) * SCRATCH_CELL_SIZE;
    if (distanceX ** 2 + distanceY ** 2 >= SQUARED_RADIUS) continue;
    coating[cell] = true;
    cleared += 1;
  }
  return cleared;
}

type Strip = [firstCell: number, cellCount: number];

/** The coating that is left in a row. A few strips are faster to draw than 25 cells. */
export function getUnscratchedStrips(coating: ScratchedCellFlags, row: number): Strip[] {
  const strips: Strip[] = [];
  for (let column = 0; column < SCRATCH_GRID_SIZE; column++) {
    if (coating[row * SCRATCH_GRID_SIZE + column]) continue;
    const last = strips.at(-1);
    if (last && last[0] + last[1] === column) last[1] += 1;
    else strips.push([column, 1]);
  }
  return strips;
}
