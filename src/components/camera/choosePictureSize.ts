/** Pixels on the longer side: enough to recognise a building, and small enough for a slow connection. */
const MIN_LONG_SIDE = 1200;

/** The smallest of the camera's picture sizes, such as "1600x1200", that is large enough. */
export function choosePictureSize(sizes: readonly string[]): string | undefined {
  let smallest: { size: string; longSide: number } | undefined;
  for (const size of sizes) {
    const match = /^(\d+)x(\d+)$/.exec(size);
    if (!match) continue;
    const longSide = Math.max(Number(match[1]), Number(match[2]));
    if (longSide >= MIN_LONG_SIDE && longSide < (smallest?.longSide ?? Infinity)) {
      smallest = { size, longSide };
    }
  }
  return smallest?.size;
}
