/** Enough to recognise a tower by, and little enough for one bar of signal. */
const ENOUGH = 1200;

/** The smallest of the camera's picture sizes, such as "1600x1200", that still shows enough. */
export function sizeToSend(sizes: readonly string[]): string | undefined {
  const known = sizes.flatMap((size) => {
    const [, width, height] = /^(\d+)x(\d+)$/.exec(size) ?? [];
    return width && height ? [{ size, long: Math.max(+width, +height) }] : [];
  });
  return known.filter(({ long }) => long >= ENOUGH).sort((a, b) => a.long - b.long)[0]?.size;
}
