/** What one measured, beside its limit. The command fails when it is missed, also when there is no number at all. */
export function tell(
  what: string,
  value: number,
  unit: string,
  { atMost = Infinity, atLeast = -Infinity }: { atMost?: number; atLeast?: number },
): void {
  const isFine = value <= atMost && value >= atLeast;
  const limit = atMost < Infinity ? `at most ${atMost}` : `at least ${atLeast}`;
  const digits = value < 3 ? 2 : value < 10 ? 1 : 0;
  console.log(`${what}: ${value.toFixed(digits)} ${unit} (${limit})${isFine ? '' : '  MISSED'}`);
  if (!isFine) process.exitCode = 1;
}

/** Other programs can only make it slower, so the best of a few showings counts. */
export async function fastest(
  measure: () => Promise<number>,
  atLeast: number,
  showings = 3,
): Promise<number> {
  let best = 0;
  for (let showing = 0; showing < showings && best < atLeast; showing++) {
    best = Math.max(best, await measure());
  }
  return best;
}
