import { at, circle, disc, fill, gouge, n, polygon, rect, times, type Random } from '../kit';
import { darkCut, ink, leaf, leafCut, petal, shade, white, wood, woodCut } from './colours';
import { figure, small, type Figure } from './figure';
import { edged } from './parts';

const bark = '#7A5A46';
const barkCut = '#A58264';

interface Foliage {
  leaf?: string;
  cut?: string;
}

/** A tree with one large crown of leaves and light strokes on its left. */
export const tree = ({
  leaf: colour = leaf,
  cut = leafCut,
  height = 170,
  width = 130,
}: Foliage & { height?: number; width?: number } = {}): Figure =>
  figure(width, height, (random) => {
    const middle = -height * 0.62;
    const rx = width / 2;
    const ry = height * 0.38;
    const lobes = times(13, (i) => {
      const angle = (i / 13) * 2 * Math.PI + random() * 0.2;
      return [
        Math.cos(angle) * rx * (0.82 + random() * 0.14),
        middle + Math.sin(angle) * ry * (0.84 + random() * 0.14),
      ] as const;
    });
    const crown =
      `M${n(lobes[0]![0])} ${n(lobes[0]![1])}` +
      lobes
        .map((from, i) => {
          const to = lobes[(i + 1) % lobes.length]!;
          const mx = (from[0] + to[0]) / 2;
          const my = (from[1] + to[1]) / 2;
          return `Q${n(mx + mx * 0.34)} ${n(my + (my - middle) * 0.34)} ${n(to[0])} ${n(to[1])}`;
        })
        .join('') +
      'Z';
    const lights = times(16, () =>
      gouge(
        -rx * 0.66 + random() * rx * 1.1,
        middle - ry * 0.66 + random() * ry * 1.1,
        -0.5 - random() * 0.5,
        width * (0.08 + random() * 0.1),
        width * 0.02 + 0.8,
      ),
    ).join('');
    const darks = times(9, () =>
      gouge(
        rx * 0.1 + random() * rx * 0.6,
        middle + random() * ry * 0.6,
        -0.3,
        width * 0.14,
        width * 0.024 + 0.8,
      ),
    ).join('');
    return (
      fill(
        `M${n(-width * 0.06)} 0L${n(-width * 0.035)} ${n(-height * 0.4)}H${n(width * 0.035)}L${n(width * 0.07)} 0Z`,
        wood,
      ) +
      fill(gouge(-width * 0.02, -height * 0.3, 1.6, height * 0.26, 1.4), woodCut) +
      fill(crown, colour) +
      fill(darks, darkCut(colour, 0.5)) +
      fill(lights, cut)
    );
  });

export const poplar = (height = 210, { leaf: colour = leaf, cut = leafCut }: Foliage = {}): Figure =>
  figure(height * 0.22, height, (random) => {
    const w = height * 0.1;
    return (
      fill(rect(-2.5, -height * 0.14, 5, height * 0.14), wood) +
      fill(
        `M0 ${-height}Q${n(w * 1.1)} ${n(-height * 0.6)} ${n(w)} ${n(-height * 0.26)}Q${n(w * 0.7)} ${n(-height * 0.08)} 0 ${n(-height * 0.07)}Q${n(-w * 0.7)} ${n(-height * 0.08)} ${n(-w)} ${n(-height * 0.26)}Q${n(-w * 1.1)} ${n(-height * 0.6)} 0 ${-height}Z`,
        colour,
      ) +
      fill(
        times(12, () =>
          gouge(-w * 0.5 + random() * w * 0.8, -height * (0.2 + random() * 0.62), -1.4, height * 0.08, 1.8),
        ).join(''),
        cut,
      )
    );
  });

export const cypress = (height = 190): Figure => poplar(height, { leaf: '#2F4A38', cut: '#7F9A6A' });

/** An umbrella pine of the coast. */
export const pine = (height = 190): Figure =>
  figure(height * 0.8, height, (random) => {
    const h = height;
    return (
      fill(
        `M${n(-h * 0.03)} 0Q${n(h * 0.04)} ${n(-h * 0.4)} ${n(-h * 0.02)} ${n(-h * 0.76)}H${n(h * 0.03)}Q${n(h * 0.08)} ${n(-h * 0.4)} ${n(h * 0.04)} 0Z`,
        wood,
      ) +
      fill(
        `M${n(-h * 0.38)} ${n(-h * 0.7)}Q${n(-h * 0.36)} ${n(-h * 0.86)} ${n(-h * 0.16)} ${n(-h * 0.88)}Q${n(-h * 0.04)} ${n(-h * 1.03)} ${n(h * 0.14)} ${n(-h * 0.94)}Q${n(h * 0.4)} ${n(-h * 0.9)} ${n(h * 0.38)} ${n(-h * 0.7)}Q${n(h * 0.1)} ${n(-h * 0.62)} ${n(-h * 0.38)} ${n(-h * 0.7)}Z`,
        '#2F4A38',
      ) +
      fill(
        times(15, () =>
          gouge(-h * 0.3 + random() * h * 0.5, -h * (0.72 + random() * 0.17), -0.3, h * 0.08, 2),
        ).join(''),
        '#7F9A6A',
      )
    );
  });

/** A tree without leaves, in winter or after a lightning strike. */
export const bareTree = (height = 190, colour = wood): Figure =>
  figure(height * 0.7, height, (random) => {
    let path = '';
    const grow = (x: number, y: number, angle: number, length: number, width: number, depth: number) => {
      const ex = x + Math.cos(angle) * length;
      const ey = y + Math.sin(angle) * length;
      const nx = -Math.sin(angle);
      const ny = Math.cos(angle);
      path += polygon([
        [x - nx * width, y - ny * width],
        [ex - nx * width * 0.6, ey - ny * width * 0.6],
        [ex + nx * width * 0.6, ey + ny * width * 0.6],
        [x + nx * width, y + ny * width],
      ]);
      if (!depth) return;
      grow(ex, ey, angle - 0.3 - random() * 0.35, length * (0.66 + random() * 0.12), width * 0.6, depth - 1);
      grow(ex, ey, angle + 0.25 + random() * 0.4, length * (0.6 + random() * 0.14), width * 0.6, depth - 1);
    };
    grow(0, 0, -Math.PI / 2, height * 0.34, height * 0.03, 4);
    return fill(path, colour);
  });

/** A palm, an agave and a prickly pear. */
export const cacti = (): Figure =>
  figure(230, 190, (random) => {
    const green = '#4F7A52';
    const arm = (x: number, y: number, w: number, h: number) =>
      `M${n(x - w / 2)} ${n(y)}V${n(y - h + w / 2)}a${n(w / 2)} ${n(w / 2)} 0 0 1 ${n(w)} 0V${n(y)}Z`;
    return (
      fill(
        arm(-20, 0, 42, 184) +
          arm(-58, -56, 24, 70) +
          rect(-60, -74, 30, 22) +
          arm(22, -74, 24, 66) +
          rect(-4, -92, 28, 22),
        green,
      ) +
      fill(
        times(4, (i) => gouge(-34 + i * 9, -166, Math.PI / 2, 160, 1.8)).join('') +
          gouge(-58, -112, 1.57, 50, 1.6) +
          gouge(22, -126, 1.57, 46, 1.6),
        leafCut,
      ) +
      [
        [74, -22, 24],
        [62, -62, 20],
        [92, -60, 19],
        [78, -96, 16],
        [-94, -16, 20],
        [-104, -48, 16],
      ]
        .map(
          ([x, y, r]) =>
            `<ellipse cx="${x}" cy="${y}" rx="${r! * 0.8}" ry="${r}" fill="${green}" stroke="${ink}" stroke-width="2.5"/>` +
            fill(
              times(5, () =>
                gouge(x! - r! * 0.4 + random() * r! * 0.7, y! - r! * 0.5 + random() * r!, 1, 5, 1.3),
              ).join(''),
              leafCut,
            ),
        )
        .join('') +
      circle(78, -114, 7, '#C8402E') +
      circle(-104, -66, 6, '#C8402E') +
      circle(-20, -186, 9, '#E8A0A0')
    );
  });

/** A rosebush with flowers large enough to show their petals. */
export const rosebush = (blooms = 5): Figure =>
  figure(190, 170, (random) => {
    const green = '#3F6A42';
    const bloom = (x: number, y: number, r: number) =>
      circle(x, y, r, petal, `stroke="${ink}" stroke-width="2.5"`) +
      fill(
        times(6, (i) =>
          gouge(
            x + Math.cos(i * 1.05) * r * 0.3,
            y + Math.sin(i * 1.05) * r * 0.3,
            i * 1.05 + 1.3,
            r * 0.8,
            r * 0.12,
          ),
        ).join(''),
        '#8C2A3E',
      ) +
      fill(gouge(x - r * 0.5, y - r * 0.5, -0.4, r * 0.7, r * 0.12), '#F6C3C0');
    const places = [
      [-46, -70],
      [34, -92],
      [-8, -128],
      [66, -52],
      [-70, -112],
      [18, -46],
    ] as const;
    return (
      fill('M-84 -20Q-96 -74 -62 -108Q-40 -150 0 -146Q52 -148 72 -104Q96 -60 84 -18Q40 4 -84 -20Z', green) +
      fill(
        times(34, () =>
          gouge(-72 + random() * 140, -124 + random() * 108, -0.6 - random() * 1.4, 14, 2.6),
        ).join(''),
        leafCut,
      ) +
      places
        .slice(0, blooms)
        .map(([x, y]) => bloom(x, y, 16 + random() * 6))
        .join('')
    );
  });

/** Reeds and bulrushes at the edge of water. */
export const reeds = (
  width: number,
  height: number,
  random: Random,
  colour = '#3F5A36',
  cut = '#B79A5A',
): string => {
  let blades = '';
  let heads = '';
  for (let i = 0; i < width / 9; i++) {
    const x = random() * width - width / 2;
    const h = height * (0.55 + random() * 0.45);
    const lean = (random() - 0.5) * 0.3;
    blades += gouge(x, 0, -Math.PI / 2 + lean, h, 2.6, 6 * lean);
    if (i % 3 === 0)
      heads += gouge(
        x + Math.sin(lean) * h * 0.86,
        -h * 0.86 * Math.cos(lean),
        -Math.PI / 2 + lean,
        h * 0.17,
        4.5,
      );
  }
  return fill(blades, colour) + fill(heads, cut);
};

/** A field of lavender, roses, wheat or vines, planted in rows that run towards the vanishing point (vx, vy). */
export function rows(
  [left, top, right, foot]: readonly [number, number, number, number],
  [vx, vy]: readonly [number, number],
  {
    earth,
    crop,
    light,
    bloom,
    tuft = 10,
  }: { earth: string; crop: string; light: string; bloom?: string; tuft?: number },
  random: Random,
  count = 15,
): string {
  let dark = '';
  let bright = '';
  let blooms = '';
  const spread = (right - left) * 1.7;
  for (let i = 0; i <= count; i++) {
    const fx = (left + right) / 2 - spread / 2 + (spread * i) / count;
    for (let t = (top - vy) / (foot - vy); t < 1.05; t += 0.016 + t * 0.024) {
      const x = vx + (fx - vx) * t;
      const y = vy + (foot - vy) * t;
      if (x < left - 30 || x > right + 30) continue;
      const size = tuft * (0.25 + t * 1.5);
      if (bloom && random() < 0.75)
        blooms += disc(x + (random() - 0.5) * size, y - size * 0.35, Math.max(1.4, size * 0.34));
      dark += gouge(x - size, y + size * 0.3, -0.1 + random() * 0.2, size * 2.1, size * 0.6);
      bright += gouge(x - size * 0.6, y - size * 0.1, -0.9 + random() * 0.5, size * 0.9, size * 0.16);
      if (random() < 0.6)
        bright += gouge(x + size * 0.1, y - size * 0.1, -1.3 + random() * 0.5, size * 0.8, size * 0.14);
    }
  }
  return (
    fill(rect(left, top, right - left, foot - top), earth) +
    fill(dark, crop) +
    fill(bright, light) +
    fill(blooms, bloom ?? light)
  );
}

/** Ears of wheat along the lower edge of a picture. */
export const wheat = (
  width: number,
  height: number,
  random: Random,
  colour = '#B07F2E',
  light = '#F0CD78',
): string =>
  times(width / 16, () => {
    const x = random() * width - width / 2;
    const h = height * (0.6 + random() * 0.4);
    const lean = (random() - 0.5) * 0.3;
    const ear = times(5, (k) => gouge(0, -h + k * 7, -0.9, 9, 2) + gouge(0, -h + k * 7, -2.24, 9, 2)).join(
      '',
    );
    return at(
      x,
      0,
      1,
      fill(gouge(0, 0, -Math.PI / 2, h, 1.6), colour) + fill(ear, light),
      (lean * 180) / Math.PI,
    );
  }).join('');

export const sunflower = (height = 150): Figure =>
  figure(90, height, (random) => {
    const y = -height + 34;
    return (
      fill(gouge(0, 0, -Math.PI / 2, height - 30, 4), leaf) +
      fill(
        `M0 ${n(y + 60)}Q-40 ${n(y + 40)} -44 ${n(y + 66)}Q-24 ${n(y + 80)} 0 ${n(y + 68)}ZM0 ${n(y + 84)}Q36 ${n(y + 60)} 44 ${n(y + 84)}Q24 ${n(y + 100)} 0 ${n(y + 92)}Z`,
        leaf,
      ) +
      fill(
        times(16, (i) =>
          gouge(Math.cos(i * 0.3927) * 13, y + Math.sin(i * 0.3927) * 13, i * 0.3927, 21 + random() * 4, 5),
        ).join(''),
        '#E8B53C',
      ) +
      circle(0, y, 15, '#5A3628') +
      fill(times(8, () => gouge(-9 + random() * 15, y - 8 + random() * 14, 0.5, 4, 1.4)).join(''), '#B98558')
    );
  });

/** Water lilies, two of them in flower. */
export const lilyPads = (): Figure =>
  figure(290, 70, (random) =>
    times(7, (i) => {
      const x = (i - 3) * 40 + (random() - 0.5) * 24;
      const y = -30 + (i % 3) * 15;
      const r = 22 + random() * 10;
      return (
        `<ellipse cx="${n(x)}" cy="${n(y)}" rx="${n(r)}" ry="${n(r * 0.34)}" fill="#4F7A52" stroke="${ink}" stroke-width="2"/>` +
        fill(gouge(x - r * 0.7, y - 1, 0, r * 1.2, 1.6), leafCut) +
        (i % 3 === 1
          ? fill(times(7, (k) => gouge(x, y, -0.3 - k * 0.42, 20, 4.6)).join(''), '#F7EBCB') +
            circle(x, y - 4, 4, '#E8B53C')
          : '')
      );
    }).join(''),
  );

/** The foot of an ash in a flooded wood: its roots reach down into the water. */
export const floodedTrunk = (): Figure =>
  small(
    figure(
      380,
      700,
      (random) =>
        edged(
          'M-46 -1100Q-40 -330 -62 -170Q-84 -70 -186 -6L-132 2Q-96 -20 -78 -34Q-84 -10 -100 8L-44 12Q-26 -40 -8 -48Q14 -40 26 12L82 10Q72 -16 72 -34Q104 -12 138 4L190 -4Q92 -70 70 -170Q44 -330 52 -1100Z',
          bark,
          5,
        ) +
        fill(
          'M14 -1100Q10 -300 30 -150Q40 -60 82 10Q72 -16 72 -34Q104 -12 138 4L190 -4Q92 -70 70 -170Q44 -330 52 -1100Z',
          shade(bark),
        ) +
        fill(
          times(40, () =>
            gouge(-30 + random() * 40, -1060 + random() * 880, 1.57, 60 + random() * 70, 4),
          ).join(''),
          barkCut,
        ) +
        fill(
          gouge(-66, -130, 2.2, 120, 7) + gouge(-44, -120, 1.9, 110, 6) + gouge(-10, -150, 1.7, 90, 6),
          barkCut,
        ) +
        fill(times(14, (i) => gouge(-250 + i * 34, 6 + (i % 3) * 13, 0, 60, 5)).join(''), white),
    ),
  );
