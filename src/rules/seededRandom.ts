/** From 0 up to 1, the same for the same number: what looks scattered lies where it lay yesterday. */
export function seededRandom(n: number): number {
  const x = Math.sin(n * 9301 + 49297) * 49297;
  return x - Math.floor(x);
}
