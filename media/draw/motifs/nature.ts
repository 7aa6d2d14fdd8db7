import {
  randomOffset,
  placeDrawing,
  randomBetween,
  fillPath,
  taperedStroke,
  lerp,
  polygonPath,
  rectPath,
  createArray,
  type Point,
  type Random,
} from '../kit';

/** Flat bands of color from top to bottom. Long horizontal strokes blend each band into the next. */
export function drawSky(
  width: number,
  colors: readonly string[],
  edges: readonly number[],
  random: Random,
  { cuts = 70, reach = 70 } = {},
): string {
  let drawing = fillPath(rectPath(-10, -10, width + 20, 2400), colors[0]!);
  for (let i = 1; i < colors.length; i++) {
    const y = edges[i - 1]!;
    drawing += fillPath(rectPath(-10, y, width + 20, 2400), colors[i]!);
    let above = '';
    let below = '';
    for (let k = 0; k < cuts; k++) {
      const distance = Math.pow(random(), 2.2) * reach;
      const length = 40 + random() * 190 * (1 - distance / 140);
      const x = random() * (width + 100) - 80;
      const thickness = 2.2 + random() * 3.2;
      const tilt = randomOffset(random, 0.03);
      const bend = randomOffset(random, 5);
      if (k % 2) above += taperedStroke(x, y - distance, tilt, length, thickness, bend);
      else below += taperedStroke(x, y + distance, tilt, length, thickness, bend);
    }
    drawing += fillPath(above, colors[i]!) + fillPath(below, colors[i - 1]!);
  }
  return drawing;
}

export interface MountainLook {
  lit: string;
  shade: string;
  /** Color of the strokes on the shaded side. */
  cut?: string;
  /** Color of the strokes on the lit side. The default is the color of the shaded side. */
  litCut?: string;
  snow?: string;
  cuts?: number;
}

/** A peak with a lit and a shaded face, divided by a zigzag ridge. (x, y) is the middle of its foot. */
export function drawMountain(
  x: number,
  y: number,
  halfWidth: number,
  height: number,
  { lit, shade, cut = lit, litCut = shade, snow, cuts = 26 }: MountainLook,
  random: Random,
): string {
  const top: Point = [x, y - height];
  const slope = (side: 1 | -1) =>
    createArray(7, (i): Point => {
      const t = (i + 1) / 7;
      const rough = i < 6 ? (random() - 0.3) * height * 0.07 : 0;
      return [
        x + side * halfWidth * Math.pow(t, 1.12) + randomOffset(random, halfWidth * 0.07),
        y - height * (1 - t) - rough,
      ];
    });
  const left = slope(-1);
  const right = slope(1);
  const ridge = createArray(7, (i): Point => {
    const t = (i + 1) / 7;
    const zigzag = (i % 2 ? 1 : -1) * halfWidth * 0.075 * t;
    return [x + zigzag + halfWidth * 0.1 * t + randomOffset(random, halfWidth * 0.05), y - height * (1 - t)];
  });
  let litCuts = '';
  for (let i = 0; i < cuts; i++) {
    const t = Math.pow(random(), 0.8) * 0.86;
    const u = random();
    litCuts += taperedStroke(
      lerp(x - halfWidth * Math.pow(t, 1.12), x + halfWidth * 0.08 * t, u),
      y - height * (1 - t) + height * 0.03,
      Math.PI / 2 + 0.5 - u * 0.35 + random() * 0.1,
      height * (0.06 + random() * 0.13),
      height * 0.008 + 1,
    );
  }
  let shadeCuts = '';
  for (let i = 0; i < cuts * 0.8; i++) {
    const t = Math.pow(random(), 0.8) * 0.84;
    shadeCuts += taperedStroke(
      lerp(x + halfWidth * 0.13 * t, x + halfWidth * 0.92 * Math.pow(t, 1.12), random()),
      y - height * (1 - t) + height * 0.05,
      Math.PI / 2 - 0.45 - random() * 0.25,
      height * (0.05 + random() * 0.13),
      height * 0.007 + 1,
    );
  }
  const flake = (...points: [across: number, down: number][]) =>
    polygonPath([top, ...points.map(([a, d]): Point => [x + halfWidth * a, y - height * (1 - d)])]);
  return (
    fillPath(polygonPath([top, ...right, ...left.reverse()]), lit) +
    fillPath(polygonPath([top, ...right, ...ridge.reverse()]), shade) +
    fillPath(litCuts, litCut) +
    fillPath(shadeCuts, cut) +
    (snow
      ? fillPath(
          flake([0.03, 0.148], [0.055, 0.094], [0.085, 0.252], [0.11, 0.206], [0.19, 0.2]) +
            flake([-0.17, 0.18], [-0.11, 0.15], [-0.08, 0.28], [-0.03, 0.18], [0.02, 0.3], [0.03, 0.16]),
          snow,
        )
      : '')
  );
}

/** A fir standing on the origin, with a few light strokes along its branches. */
export function drawFir(height: number, color: string, cut: string, random: Random): string {
  const layers = 5 + Math.floor(random() * 3);
  const reach = height * 0.27;
  const left: Point[] = [];
  const right: Point[] = [];
  for (let i = 1; i <= layers; i++) {
    const t = i / layers;
    const y = -height + height * 0.93 * t;
    const notch = y - height * 0.015;
    const bough = () => reach * (0.18 + 0.82 * t) * (0.85 + random() * 0.3);
    const l = bough();
    left.push([-l, y + random() * 3], [-l * 0.5, notch]);
    const r = bough();
    right.push([r, y + random() * 3], [r * 0.5, notch]);
  }
  const trunk: Point[] = [
    [-2, -height * 0.07],
    [-2.5, 0],
    [2.5, 0],
    [2, -height * 0.07],
  ];
  let cuts = '';
  for (let i = 1; i < layers; i++) {
    const t = i / layers;
    const y = -height + height * 0.9 * t;
    cuts += taperedStroke(
      -reach * 0.08,
      y - height * 0.08,
      2.45 + random() * 0.2,
      reach * t * 0.95,
      height * 0.009 + 0.6,
    );
    if (random() < 0.5)
      cuts += taperedStroke(reach * 0.1, y - height * 0.03, 0.8, reach * t * 0.5, height * 0.006 + 0.4);
  }
  return (
    fillPath(polygonPath([[0, -height], ...left, ...trunk, ...right.reverse()]), color) + fillPath(cuts, cut)
  );
}

/** Firs scattered along a line. Those farther away are drawn first. */
export function drawFirs(
  count: number,
  place: (random: Random) => Point,
  heights: readonly [low: number, high: number],
  color: string,
  cut: string,
  random: Random,
): string {
  return createArray(count, () => place(random))
    .sort((a, b) => a[1] - b[1])
    .map(([x, y]) =>
      placeDrawing(x, y, 1, drawFir(randomBetween(random, heights[0], heights[1]), color, cut, random)),
    )
    .join('');
}

export interface WaterLook {
  water: string;
  deep: string;
  light: string;
  glitter: string;
}

/** Water with strokes that grow towards the viewer, and the reflection of the sun below `sunX`. */
export function drawSea(
  width: number,
  top: number,
  bottom: number,
  { water, deep, light, glitter }: WaterLook,
  random: Random,
  sunX?: number,
): string {
  let dark = '';
  let bright = '';
  let sunPath = '';
  for (let y = top + 5; y < bottom; y += 4 + (y - top) * 0.05) {
    const near = (y - top) / (bottom - top);
    for (let i = 0; i < Math.round(14 - 8 * near); i++) {
      const length = (26 + random() * 60) * (0.5 + near * 1.7);
      const cut = taperedStroke(
        random() * (width + 160) - 100,
        y + random() * 3,
        randomOffset(random, 0.04),
        length,
        1.4 + near * 4.6,
        randomOffset(random, 6 * near),
      );
      if (random() < 0.55) dark += cut;
      else bright += cut;
    }
    if (sunX === undefined) continue;
    const reach = (34 + near * 115) * (0.6 + random() * 0.6);
    for (let j = 0; j < 2; j++)
      sunPath += taperedStroke(
        sunX - reach / 2 + randomOffset(random, reach * 0.7),
        y + random() * 2,
        0,
        reach * (0.5 + random() * 0.6),
        1.8 + near * 5,
        randomOffset(random, 3),
      );
  }
  return (
    fillPath(rectPath(-10, top, width + 20, bottom - top + 20), water) +
    fillPath(dark, deep) +
    fillPath(bright, light) +
    fillPath(sunPath, glitter)
  );
}

const drawBird = (color: string) =>
  fillPath('M-40 -8Q-18 -22 0 0Q18 -22 40 -10Q16 -12 0 8Q-16 -12 -40 -8Z', color);

export const drawBirdFlock = (
  places: readonly (readonly [x: number, y: number, scale: number])[],
  color: string,
) => places.map(([x, y, scale]) => placeDrawing(x, y, scale, drawBird(color))).join('');
