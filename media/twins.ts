/**
 * Counts the pictures that could be taken for one of another site: `npx tsx media/twins.ts`, with `--list` for each
 * pair.
 *
 * Each picture is made as small as a stamp (48 by 36 points) and a little blurred, so that only masses are left. What
 * counts is where it is lighter or darker than its surroundings: a wall of another colour changes nothing. The middle,
 * where the subject stands, weighs seven times as much as the corners. Two pictures are laid over each other as they
 * are and mirrored, and the better fit is taken: 1 is the same picture, 0 has nothing in common. Colours that agree
 * add up to a tenth. From 0.8 on, two pictures are twins: chosen by looking at pairs on both sides. Above it stand the
 * same thing twice, or two things of one size in the same room; below it, one sees at once that they differ.
 */
import { availableParallelism } from 'node:os';
import sharp from 'sharp';
import { NTO_GALLERY } from '@/data/sites/gallery';
import { NTO_MAIN_IMAGES } from '@/data/sites/media';
import { mediaCatalogue } from './catalogue';
import { Pool } from './pool';

const [width, height] = [48, 36];
export const alike = 0.8;

interface Masses {
  light: Float64Array;
  mirrored: Float64Array;
  colours: Float64Array;
  coloursMirrored: Float64Array;
}

const points = Array.from({ length: width * height }, (_, i) => [i % width, Math.floor(i / width)] as const);
const weights = points.map(([x, y]) => {
  const [across, down] = [(x + 0.5) / width - 0.5, (y + 0.5) / height - 0.53];
  return 0.15 + Math.exp(-(across ** 2 + down ** 2) / 0.07);
});
const whole = weights.reduce((sum, weight) => sum + weight);

const weighed = (value: (point: number) => number) =>
  weights.reduce((sum, weight, i) => sum + weight * value(i), 0) / whole;

const mirror = (values: Float64Array, each: number) =>
  values.map((_, i) => {
    const [point, channel] = [Math.floor(i / each), i % each];
    return values[(point + width - 1 - 2 * (point % width)) * each + channel]!;
  });

/** What is left of a picture for one who only glances at it. */
export async function masses(picture: Uint8Array): Promise<Masses> {
  const small = await sharp(picture).removeAlpha().resize(width, height, { fit: 'fill' }).png().toBuffer();
  const fine = await sharp(small).blur(1.1).raw().toBuffer();
  const around = await sharp(small).blur(5).raw().toBuffer();
  const lightness = (pixels: Buffer, i: number) =>
    0.3 * pixels[i * 3]! + 0.59 * pixels[i * 3 + 1]! + 0.11 * pixels[i * 3 + 2]!;
  const contrast = points.map((_, i) => lightness(fine, i) - lightness(around, i));
  const mean = weighed((i) => contrast[i]!);
  const spread = Math.sqrt(weighed((i) => (contrast[i]! - mean) ** 2)) || 1;
  const light = Float64Array.from(contrast, (value) => (value - mean) / spread);
  const colours = Float64Array.from(around);
  return { light, mirrored: mirror(light, 1), colours, coloursMirrored: mirror(colours, 3) };
}

/** How well two pictures fit, from 0 to 1.1. */
export function likeness(a: Masses, b: Masses): number {
  const fit = (light: Float64Array) => weighed((i) => a.light[i]! * light[i]!);
  const [straight, turned] = [fit(b.light), fit(b.mirrored)];
  const shapes = Math.max(straight, turned);
  if (shapes < alike - 0.1) return shapes;
  const colours = straight > turned ? b.colours : b.coloursMirrored;
  const apart = weighed((i) =>
    [0, 1, 2].reduce((sum, c) => sum + Math.abs(a.colours[i * 3 + c]! - colours[i * 3 + c]!) / 3, 0),
  );
  return shapes + 0.1 * Math.max(0, 1 - apart / 40);
}

interface Seen {
  path: string;
  site: number;
  masses: Masses;
}

function twins(pictures: readonly Seen[]): (readonly [a: Seen, b: Seen, likeness: number])[] {
  return pictures.flatMap((a, i) =>
    pictures
      .slice(i + 1)
      .filter((b) => b.site !== a.site)
      .map((b) => [a, b, likeness(a.masses, b.masses)] as const)
      .filter(([, , value]) => value >= alike),
  );
}

async function count(): Promise<void> {
  const main = new Set(Object.values(NTO_MAIN_IMAGES));
  const shown = new Set(Object.values(NTO_GALLERY).flatMap((gallery) => gallery.map(({ image }) => image)));
  const pool = new Pool(availableParallelism());
  const seen = await Promise.all(
    [...mediaCatalogue()].flatMap(([path, item]) =>
      item.kind === 'landscape' && (main.has(path) || shown.has(path))
        ? [
            pool
              .make({ path, item })
              .then(async (body) => ({ path, site: item.site, masses: await masses(body) })),
          ]
        : [],
    ),
  );
  pool.close();
  for (const [name, kind] of [
    ['galleries', shown],
    ['main pictures', main],
  ] as const) {
    const pictures = seen.filter(({ path }) => kind.has(path));
    const pairs = twins(pictures);
    const doubled = new Set(pairs.flatMap(([a, b]) => [a, b]));
    console.log(`${name}: ${doubled.size} of ${pictures.length} have a twin at another site`);
    if (process.argv.includes('--list'))
      for (const [a, b, value] of pairs.sort((p, q) => q[2] - p[2]))
        console.log(`  ${value.toFixed(2)}  ${a.path}  ${b.path}`);
  }
}

if (require.main === module) void count();
