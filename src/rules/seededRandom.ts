/** A pseudo-random number from 0 to 1 that is always the same for the same `n`. */
export function seededRandom(n: number): number {
  const x = Math.sin(n * 9301 + 49297) * 49297;
  return x - Math.floor(x);
}
