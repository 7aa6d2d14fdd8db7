import {
  at,
  circle,
  distinctMotif,
  embroider,
  fill,
  frieze,
  gouge,
  grain,
  line,
  palette,
  rays,
  rect,
  render,
  seeded,
  svg,
  times,
  tremble,
  type Picture,
  type Stitches,
} from '../kit';
import { star, starOutline } from './star';

/** One repeat of the embroidered band. It tiles sideways and is shown 16 wide and 14 high. */
export function band(threads: readonly string[]): Picture {
  const half = 3;
  const cell = 8;
  const period = 2 * half + 2;
  const repeat: Stitches = new Map();
  for (const [key, thread] of frieze(5, period * 5 + 1, half)) {
    const x = parseInt(key, 10);
    if (x >= -period / 2 && x < period / 2) repeat.set(key, thread);
  }
  const width = period * cell;
  const height = (2 * half + 1) * cell;
  return render(
    svg(width, height, embroider(repeat, cell, threads, cell / 2, 0), {
      viewBox: `${-width / 2} ${-height / 2} ${width} ${height}`,
    }),
  );
}

/** The lower edge of a picture as strokes of ink, so that text can stand on it without a gradient. */
export function cutEdge(): Picture {
  const random = seeded(21);
  const cuts = times(620, () => {
    const near = Math.pow(random(), 0.62);
    return gouge(
      random() * 1400 - 160,
      30 + near * 330,
      (random() - 0.5) * 0.05,
      70 + near * 260 + random() * 100,
      2.5 + near * 9,
    );
  }).join('');
  return render(
    svg(
      1170,
      600,
      fill(cuts, palette.ink) + fill('M-20 296Q200 284 420 300T860 292T1200 300V620H-20Z', palette.ink),
    ),
  );
}

/** A half circle of rays behind the logo and the pictures of the onboarding. */
export function sunrise(colour: string): Picture {
  const random = seeded(5);
  const cuts = times(62, (i) => {
    const angle = -Math.PI + ((i + 0.5) / 62) * Math.PI + (random() - 0.5) * 0.02;
    const start = 275 + random() * 40;
    const end = (i % 2 ? 430 : 560) + random() * 40;
    return gouge(
      600 + Math.cos(angle) * start,
      600 + Math.sin(angle) * start,
      angle,
      end - start,
      i % 2 ? 5 : 8,
    );
  }).join('');
  return render(svg(1200, 1200, fill(cuts, colour)));
}

/** Dark carved wood, the ground of the podium and of the slot machine. */
export function panel(): Picture {
  const random = seeded(5);
  const spread = (count: number, near: number, far: number, length: () => number, width: () => number) =>
    times(count, (i) => {
      const angle = (i / count) * 2 * Math.PI + random() * 0.05;
      const start = near + random() * (far - near);
      return gouge(Math.cos(angle) * start, Math.sin(angle) * start, angle, length(), width());
    }).join('');
  const drawing =
    fill(rect(0, 0, 900, 1400), '#2E1A14') +
    at(
      450,
      250,
      1,
      fill(
        spread(
          150,
          150,
          270,
          () => 300 + random() * 700,
          () => 7 + random() * 6,
        ),
        '#44281D',
      ) +
        fill(
          spread(
            60,
            190,
            390,
            () => 160 + random() * 200,
            () => 4,
          ),
          '#6B4322',
        ),
    );
  return tremble(render(svg(900, 1400, drawing)), { scale: 5, frequency: 0.03, seed: 6 });
}

export interface CardBackLook {
  cloth: string;
  field: string;
  fieldCut: string;
  threads: readonly string[];
  seed: number;
  /** Drawn in the middle, centred on the origin, with a radius of some 240. */
  emblem: string;
}

const emblemStar =
  `<path d="${starOutline(236)}" fill="${palette.ink}" stroke="${palette.ink}" stroke-width="26" stroke-linejoin="round"/>` +
  star(232, ['#F0DC97', palette.gold], ['#D8B95C', palette.goldDark]) +
  line(starOutline(232), palette.ink, 7, 'stroke-linejoin="round"') +
  circle(0, 0, 34, palette.ink) +
  circle(0, 0, 25, '#C4301F');

export const heroCardBack: CardBackLook = {
  cloth: '#3A1512',
  field: palette.madderDark,
  fieldCut: '#8C2A20',
  threads: [palette.gold, '#A8402E', palette.parchment],
  seed: 12,
  emblem: emblemStar,
};

/** Draws the back of a card, 800 by 1200 with transparent corners. */
export function cardBack(look: CardBackLook): Picture {
  const width = 800;
  const height = 1200;
  const random = seeded(3);
  const plate = (inset: number, radius: number, more: string) =>
    `<rect x="${inset}" y="${inset}" width="${width - 2 * inset}" height="${height - 2 * inset}" rx="${radius}" ${more}/>`;
  const long = frieze(look.seed, 127, 4);
  const short = frieze(look.seed, 77, 4);
  const corner = distinctMotif(3, 4, 3);
  const upright = (x: number) =>
    `<g transform="translate(${x} ${height / 2}) rotate(90)">${embroider(long, 8, look.threads)}</g>`;
  const drawing =
    plate(6, 40, `fill="${palette.ink}"`) +
    plate(14, 34, `fill="${palette.gold}"`) +
    plate(18, 31, `fill="${palette.goldDark}"`) +
    plate(24, 27, `fill="${look.cloth}"`) +
    embroider(short, 8, look.threads, width / 2, 68) +
    embroider(short, 8, look.threads, width / 2, height - 68) +
    upright(68) +
    upright(width - 68) +
    [68, width - 68]
      .flatMap((x) =>
        [68, height - 68].map(
          (y) => fill(rect(x - 42, y - 42, 84, 84), look.cloth) + embroider(corner, 8, look.threads, x, y),
        ),
      )
      .join('') +
    plate(118, 18, `fill="${look.field}" stroke="${palette.ink}" stroke-width="16"`) +
    `<clipPath id="field">${plate(122, 14, '')}</clipPath><g clip-path="url(#field)">` +
    at(400, 600, 1, fill(rays(0, 0, 150, 620, 90, 7, random), look.fieldCut)) +
    '</g>' +
    plate(118, 18, `fill="none" stroke="${palette.gold}" stroke-width="8"`) +
    at(400, 600, 1, look.emblem);
  return grain(tremble(render(svg(width, height, drawing)), { scale: 4, frequency: 0.03, seed: 6 }), 8);
}
