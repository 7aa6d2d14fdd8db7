import { COUNTRY_MAP_BOUNDS } from '@/data/countryMapBounds';
import {
  randomOffset,
  placeDrawing,
  clipDrawing,
  fillPath,
  taperedStroke,
  strokePath,
  formatSvgNumber,
  paletteColors,
  polygonPath,
  renderSvg,
  scatterStrokes,
  createRandom,
  createSvg,
  createArray,
  wobbleEdges,
  type Picture,
  type Point,
} from './kit';
import { drawFir, drawMountain } from './motifs/nature';
import { sailboat } from './motifs/vessels';

/** The border, clockwise from the mouth of the Timok, as latitude and longitude. */
// prettier-ignore
const border: readonly Point[] = [
  [44.21, 22.67], [44.09, 22.86], [43.99, 22.89], [43.83, 22.84], [43.83, 23.24], [43.85, 23.45], [43.79, 23.73], [43.74, 23.96],
  [43.69, 24.3], [43.72, 24.6], [43.71, 24.9], [43.65, 25.1], [43.62, 25.35], [43.69, 25.6], [43.86, 25.97], [44, 26.3],
  [44.06, 26.62], [44.13, 26.95], [44.12, 27.26], [44.02, 27.4], [44.03, 27.64], [43.96, 27.95], [43.84, 28.02], [43.76, 28.25], [43.74, 28.58],
  [43.54, 28.61], [43.36, 28.46], [43.41, 28.16], [43.33, 28.06], [43.2, 27.94], [43.05, 27.89], [42.87, 27.9], [42.7, 27.9],
  [42.66, 27.7], [42.56, 27.64], [42.49, 27.47], [42.42, 27.69], [42.27, 27.76], [42.12, 27.92], [41.98, 28.03],
  [41.93, 27.8], [41.96, 27.55], [42.08, 27.3], [42.07, 27.05], [41.98, 26.8], [41.93, 26.56], [41.82, 26.54], [41.72, 26.35],
  [41.6, 26.15], [41.35, 26.12], [41.33, 25.9], [41.31, 25.55], [41.24, 25.25], [41.38, 24.95], [41.42, 24.8], [41.55, 24.52],
  [41.56, 24.2], [41.45, 24.06], [41.52, 23.9], [41.41, 23.65], [41.4, 23.4], [41.33, 23.2], [41.34, 22.94],
  [41.65, 23], [41.87, 22.9], [42.05, 22.82], [42.15, 22.51], [42.31, 22.36], [42.48, 22.55], [42.6, 22.44], [42.8, 22.44],
  [42.89, 22.74], [43.05, 22.88], [43.19, 22.99], [43.29, 22.82], [43.45, 22.64], [43.64, 22.48], [43.79, 22.37], [44, 22.42], [44.08, 22.52],
];
const danube = border.slice(0, 20);
const shore = border.slice(24, 40);

/** Mountain ranges from west to east: the crest, the number of peaks, their height, and whether they have snow. */
// prettier-ignore
const ranges: readonly (readonly [crest: readonly Point[], peaks: number, height: number, snow?: boolean])[] = [
  [[[43.4, 22.85], [42.98, 23.35], [42.78, 24.2], [42.72, 25], [42.76, 25.9], [42.8, 26.9]], 19, 46],
  [[[42.18, 23.2], [42.12, 23.62]], 4, 66, true],
  [[[41.8, 23.38], [41.56, 23.55]], 3, 66, true],
  [[[41.95, 23.95], [41.72, 24.3], [41.66, 24.8], [41.5, 25.35]], 9, 42],
  [[[42.56, 23.28], [42.42, 22.75]], 3, 38],
  [[[42.5, 24.4], [42.52, 25.2]], 4, 28],
  [[[42.1, 27.25], [42.2, 27.55]], 3, 26],
];

const woods: readonly (readonly [lat: number, lon: number, trees: number])[] = [
  [42.05, 27.45, 14],
  [41.85, 24.1, 9],
  [43.75, 26.6, 14],
  [42.95, 25.5, 8],
  [43, 27.3, 9],
  [43.55, 23.1, 7],
  [41.45, 25.7, 6],
];

// prettier-ignore
const rivers: readonly (readonly Point[])[] = [
  [[42.1, 23.5], [42.2, 24.2], [42.14, 24.75], [42.05, 25.5], [41.85, 26.1], [41.72, 26.4]],
  [[42.3, 23.5], [42.75, 23.35], [43.2, 23.7], [43.5, 24.2], [43.76, 24.5]],
  [[42.75, 25.1], [43.1, 25.65], [43.4, 25.6], [43.62, 25.6]],
  [[42.55, 23.2], [42.2, 23.05], [41.8, 23.15], [41.4, 23.3]],
  [[42.75, 26.4], [42.6, 26.6], [42.1, 26.55]],
  [[42.95, 26.6], [43.05, 27.3], [43.18, 27.8]],
];

const { north, south, west, east, width, height } = COUNTRY_MAP_BOUNDS;
const toMapPoint = ([lat, lon]: Point): Point => [
  ((lon - west) / (east - west)) * width,
  ((north - lat) / (north - south)) * height,
];

const smoothPath = (points: readonly Point[]) =>
  points
    .map(([x, y], i) => {
      const [px, py] = points[i - 1] ?? [x, y];
      return i
        ? `Q${formatSvgNumber(px)} ${formatSvgNumber(py)} ${formatSvgNumber((px + x) / 2)} ${formatSvgNumber((py + y) / 2)}`
        : `M${formatSvgNumber(x)} ${formatSvgNumber(y)}`;
    })
    .join('');

const pointAlong = (points: readonly Point[], share: number): Point => {
  const t = share * (points.length - 1);
  const i = Math.min(points.length - 2, Math.floor(t));
  const [a, b] = [points[i]!, points[i + 1]!];
  return [a[0] + (b[0] - a[0]) * (t - i), a[1] + (b[1] - a[1]) * (t - i)];
};

/** The map of the country on a transparent ground, with hills, firs and water but no names. */
export function renderCountryMap(): Picture {
  const random = createRandom(12);
  const land = `${smoothPath([...border, border[0]!].map(toMapPoint))}Z`;
  const coast = shore.map(toMapPoint);
  const sea = polygonPath([
    [width + 10, -10],
    [coast[0]![0] + 16, -10],
    ...coast.map(([x, y]): Point => [x - 30, y]),
    [coast.at(-1)![0] + 14, coast.at(-1)![1] + 90],
    [coast.at(-1)![0] + 130, coast.at(-1)![1] + 180],
    [width + 10, coast.at(-1)![1] + 200],
  ]);
  const slopes = { lit: '#CDB483', shade: '#8A6B48', cut: '#B99C6C', litCut: '#A98A5C', cuts: 7 };
  const peaks = ranges.flatMap(([crest, count, high, snow]) =>
    createArray(count, (i) => {
      const [x, y] = toMapPoint(pointAlong(crest, i / Math.max(1, count - 1)));
      const rise = high * (0.75 + random() * 0.5);
      const look = { ...slopes, snow: snow ? '#FBF4E1' : undefined };
      return [y, drawMountain(x, y + rise * 0.4, rise * 0.86, rise, look, random)] as const;
    }),
  );
  const trees = woods.flatMap(([lat, lon, count]) =>
    createArray(count, () => {
      const [x, y] = toMapPoint([lat + randomOffset(random, 0.26), lon + randomOffset(random, 0.5)]);
      return [y, placeDrawing(x, y, 1, drawFir(20 + random() * 8, '#6E7E50', '#96A06C', random))] as const;
    }),
  );
  const drawing =
    fillPath(sea, '#A9C2AE') +
    clipDrawing(
      sea,
      fillPath(
        createArray(170, () =>
          taperedStroke(
            1040 + random() * 150,
            random() * 680,
            randomOffset(random, 0.05),
            24 + random() * 46,
            2.2,
          ),
        ).join(''),
        '#7FA49A',
      ),
    ) +
    placeDrawing(1128, 330, 0.42, sailboat().draw(random)) +
    `<g stroke="#7A5A38" stroke-width="9" stroke-linejoin="round">${fillPath(land, '#F6EBCB')}</g>` +
    fillPath(land, '#F6EBCB') +
    clipDrawing(
      land,
      fillPath(scatterStrokes(230, [60, 60, 1140, 780], [-0.2, 0.2], [14, 46], 1.6, random), '#E6D6AC'),
    ) +
    strokePath(
      smoothPath(danube.map(toMapPoint)),
      '#4F8489',
      8,
      'stroke-linecap="round" stroke-linejoin="round"',
    ) +
    strokePath(land, paletteColors.madder, 2.6, 'stroke-dasharray="9 7" opacity="0.75"') +
    rivers
      .map((river) => strokePath(smoothPath(river.map(toMapPoint)), '#5F9296', 4.5, 'stroke-linecap="round"'))
      .join('') +
    [...peaks, ...trees]
      .sort((a, b) => a[0] - b[0])
      .map(([, shape]) => shape)
      .join('');
  return wobbleEdges(renderSvg(createSvg(width, height, drawing)), { scale: 4, frequency: 0.03, seed: 5 });
}
