/**
 * Counts pictures of sites that look like a picture of another site: `npx tsx media/similarPictures.ts`. With `--list` it prints
 * each pair.
 *
 * Each picture is reduced to 48 by 36 points and blurred, so that only large shapes are left. Two pictures are compared
 * by where they are lighter or darker than their surroundings, so another background color makes no difference. The
 * middle, where the subject is, counts seven times as much as the corners. They are also compared mirrored, and the
 * higher value counts: 1 is the same picture, 0 has nothing in common. Similar colors add up to 0.1. The threshold of
 * 0.8 was chosen by looking at pairs: above it most pairs show the same thing or things of the same size in the same
 * room, below it the difference is obvious.
 */
import { availableParallelism } from 'node:os';
import sharp from 'sharp';
import { NTO_GALLERY } from '@/data/sites/gallery';
import { NTO_MAIN_IMAGES } from '@/data/sites/media';
import { getMediaCatalogue } from './catalogue';
import type { MediaItemOf } from './mediaItems';
import { WorkerPool } from './workerPool';

const [width, height] = [48, 36];
export const SIMILARITY_THRESHOLD = 0.8;

interface PictureFeatures {
  contrast: Float64Array;
  contrastMirrored: Float64Array;
  colors: Float64Array;
  colorsMirrored: Float64Array;
}

const points = Array.from({ length: width * height }, (_, i) => [i % width, Math.floor(i / width)] as const);
const weights = points.map(([x, y]) => {
  const [across, down] = [(x + 0.5) / width - 0.5, (y + 0.5) / height - 0.53];
  return 0.15 + Math.exp(-(across ** 2 + down ** 2) / 0.07);
});
const totalWeight = weights.reduce((sum, weight) => sum + weight);

const weightedMean = (value: (point: number) => number) =>
  weights.reduce((sum, weight, i) => sum + weight * value(i), 0) / totalWeight;

const mirror = (values: Float64Array, channels: number) =>
  values.map((_, i) => {
    const [point, channel] = [Math.floor(i / channels), i % channels];
    return values[(point + width - 1 - 2 * (point % width)) * channels + channel]!;
  });

/** Reduces a picture to the values by which it is compared. */
export async function getPictureFeatures(picture: Uint8Array): Promise<PictureFeatures> {
  const small = await sharp(picture).removeAlpha().resize(width, height, { fit: 'fill' }).png().toBuffer();
  const fine = await sharp(small).blur(1.1).raw().toBuffer();
  const blurred = await sharp(small).blur(5).raw().toBuffer();
  const lightness = (pixels: Buffer, i: number) =>
    0.3 * pixels[i * 3]! + 0.59 * pixels[i * 3 + 1]! + 0.11 * pixels[i * 3 + 2]!;
  const differences = points.map((_, i) => lightness(fine, i) - lightness(blurred, i));
  const mean = weightedMean((i) => differences[i]!);
  const deviation = Math.sqrt(weightedMean((i) => (differences[i]! - mean) ** 2)) || 1;
  const contrast = Float64Array.from(differences, (value) => (value - mean) / deviation);
  const colors = Float64Array.from(blurred);
  return { contrast, contrastMirrored: mirror(contrast, 1), colors, colorsMirrored: mirror(colors, 3) };
}

/** How similar two pictures are, from 0 to 1.1. */
export function getSimilarity(a: PictureFeatures, b: PictureFeatures): number {
  const correlation = (contrast: Float64Array) => weightedMean((i) => a.contrast[i]! * contrast[i]!);
  const [straight, mirrored] = [correlation(b.contrast), correlation(b.contrastMirrored)];
  const shapes = Math.max(straight, mirrored);
  // colors add at most 0.1, so they could not lift this pair over the threshold
  if (shapes < SIMILARITY_THRESHOLD - 0.1) return shapes;
  const colors = straight > mirrored ? b.colors : b.colorsMirrored;
  const colorDistance = weightedMean((i) =>
    [0, 1, 2].reduce((sum, c) => sum + Math.abs(a.colors[i * 3 + c]! - colors[i * 3 + c]!) / 3, 0),
  );
  return shapes + 0.1 * Math.max(0, 1 - colorDistance / 40);
}

interface SitePicture {
  path: string;
  site: number;
  features: PictureFeatures;
}

function findTwins(
  pictures: readonly SitePicture[],
): (readonly [a: SitePicture, b: SitePicture, likeness: number])[] {
  return pictures.flatMap((a, i) =>
    pictures
      .slice(i + 1)
      .filter((b) => b.site !== a.site)
      .map((b) => [a, b, getSimilarity(a.features, b.features)] as const)
      .filter(([, , value]) => value >= SIMILARITY_THRESHOLD),
  );
}

async function printTwins(): Promise<void> {
  const mainPaths = new Set(Object.values(NTO_MAIN_IMAGES));
  const galleryPaths = new Set(
    Object.values(NTO_GALLERY).flatMap((gallery) => gallery.map(({ image }) => image)),
  );
  const pool = new WorkerPool(availableParallelism());
  const load = async (path: string, item: MediaItemOf<'landscape'>): Promise<SitePicture> => {
    const picture = await pool.make({ path, item });
    return { path, site: item.site, features: await getPictureFeatures(picture) };
  };
  const loading: Promise<SitePicture>[] = [];
  for (const [path, item] of getMediaCatalogue())
    if (item.kind === 'landscape' && (mainPaths.has(path) || galleryPaths.has(path)))
      loading.push(load(path, item));
  const loaded = await Promise.all(loading);
  pool.close();
  for (const [name, paths] of [
    ['galleries', galleryPaths],
    ['main pictures', mainPaths],
  ] as const) {
    const pictures = loaded.filter(({ path }) => paths.has(path));
    const pairs = findTwins(pictures);
    const withTwin = new Set(pairs.flatMap(([a, b]) => [a, b]));
    console.log(`${name}: ${withTwin.size} of ${pictures.length} have a twin at another site`);
    if (process.argv.includes('--list'))
      for (const [a, b, value] of pairs.sort((p, q) => q[2] - p[2]))
        console.log(`  ${value.toFixed(2)}  ${a.path}  ${b.path}`);
  }
}

if (require.main === module) void printTwins();
