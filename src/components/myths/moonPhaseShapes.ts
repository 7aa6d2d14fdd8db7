/** Light rays at the edge of the shadow, in the style of a woodcut: their y coordinate and their length. */
const RAYS = [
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

/** Dark areas of the moon: x, y and radius. */
const SEAS = [
  [0.42, -0.35, 0.13],
  [0.3, 0.38, 0.19],
  [0.68, 0.08, 0.08],
  [-0.3, -0.1, 0.16],
  [-0.5, 0.36, 0.1],
] as const;

/**
 * The bright part of the moon as an SVG path, and the dark areas inside it. The moon has the radius 1 and its centre at 0.
 * The edge of the shadow is half an ellipse. It curves towards the bright side before half moon, and away from it after.
 */
export function getMoonPhaseShapes(share: number) {
  const curvature = 1 - 2 * share;
  const getShadowEdge = (y: number) => curvature * Math.sqrt(1 - y * y);
  const rays = RAYS.map(([y, length]) => {
    const edge = getShadowEdge(y);
    const shadowWidth = edge + Math.sqrt(1 - y * y) - 0.07;
    if (shadowWidth < 0.1) return '';
    const base = edge + 0.07;
    const tip = edge - Math.min(length, shadowWidth);
    const middle = (edge + tip) / 2;
    return `M${base} ${y - 0.035}Q${middle} ${y - 0.03} ${tip} ${y}Q${middle} ${y + 0.03} ${base} ${y + 0.035}Z`;
  });
  return {
    light: `M0 -1A1 1 0 0 1 0 1A${Math.abs(curvature)} 1 0 0 ${curvature > 0 ? 0 : 1} 0 -1Z${rays.join('')}`,
    seas: SEAS.filter(([x, y, radius]) => x - radius > getShadowEdge(y)),
  };
}
