/** How deep the light cuts into the dark, by height from the upper to the lower rim. */
const CUTS = [
  [-0.78, 0.16],
  [-0.64, 0.3],
  [-0.5, 0.2],
  [-0.36, 0.42],
  [-0.22, 0.26],
  [-0.08, 0.36],
  [0.07, 0.2],
  [0.2, 0.44],
  [0.34, 0.28],
  [0.48, 0.36],
  [0.62, 0.18],
  [0.76, 0.22],
] as const;

/** The seas of the moon: where their middle lies, and how wide they are. */
const SEAS = [
  [0.42, -0.35, 0.13],
  [0.3, 0.38, 0.19],
  [0.68, 0.08, 0.08],
  [-0.3, -0.1, 0.16],
  [-0.5, 0.36, 0.1],
] as const;

/**
 * The light of a waxing moon, as an SVG path around the middle of a disc with radius 1, and the seas that lie in it.
 * The edge of the light is half an ellipse: before half moon it bends towards the light, then towards the dark.
 */
export function moonlight(share: number) {
  const bend = 1 - 2 * share;
  const edge = (y: number) => bend * Math.sqrt(1 - y * y);
  const cuts = CUTS.map(([y, length]) => {
    const x = edge(y);
    const dark = x + Math.sqrt(1 - y * y) - 0.07;
    const tip = x - Math.min(length, dark);
    return dark < 0.1
      ? ''
      : `M${x + 0.07} ${y - 0.035}Q${(x + tip) / 2} ${y - 0.03} ${tip} ${y}Q${(x + tip) / 2} ${y + 0.03} ${x + 0.07} ${y + 0.035}Z`;
  });
  return {
    light: `M0 -1A1 1 0 0 1 0 1A${Math.abs(bend)} 1 0 0 ${bend > 0 ? 0 : 1} 0 -1Z${cuts.join('')}`,
    seas: SEAS.filter(([x, y, width]) => x - width > edge(y)),
  };
}
