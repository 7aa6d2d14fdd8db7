import {
  arch,
  at,
  circle,
  clipped,
  fill,
  gouge,
  n,
  polygon,
  rect,
  times,
  type Point,
  type Random,
  scattered,
} from '../kit';
import { cream, darkCut, glow, ink, leaf, paleStone, red, shade, white } from './colours';
import { figure, together, type Figure } from './figure';
import { hollow, openings } from './parts';
import { fir, mountain } from './nature';

export interface RockColours {
  rock: string;
  dark: string;
  light: string;
}

const colours = (rock: string, light = 0.4): RockColours => ({
  rock,
  dark: shade(rock, 0.55),
  light: lighter(rock, light),
});
const lighter = (rock: string, share: number) => {
  const c = [1, 3, 5].map((i, k) =>
    Math.round(parseInt(rock.slice(i, i + 2), 16) * (1 - share) + [248, 226, 176][k]! * share),
  );
  return '#' + c.map((v) => v.toString(16).padStart(2, '0')).join('');
};

export const stones = {
  grey: colours('#8A7E70'),
  brown: colours('#8C5B42'),
  red: colours('#A8502F'),
  sand: colours('#D2A566', 0.5),
  white: colours('#CFC2A4', 0.5),
  dark: colours('#5E534C', 0.3),
} satisfies Record<string, RockColours>;

/** Where a vertical line enters and leaves an outline. */
function crossing(outline: readonly Point[], x: number): [top: number, foot: number] | undefined {
  const ys: number[] = [];
  outline.forEach(([ax, ay], i) => {
    const [bx, by] = outline[(i + outline.length - 1) % outline.length]!;
    if (ax > x !== bx > x) ys.push(ay + ((by - ay) * (x - ax)) / (bx - ax));
  });
  return ys.length > 1 ? [Math.min(...ys), Math.max(...ys)] : undefined;
}

/**
 * Rock within an outline: upright slabs, each with a lit and a shaded half, ended by cracks. Cuts scattered
 * singly look like claw marks instead.
 */
export function cliff(
  outline: readonly Point[],
  { rock, dark, light }: RockColours,
  random: Random,
  { slab = [24, 70] as readonly [number, number], crack = ink } = {},
): string {
  const xs = outline.map((p) => p[0]);
  const right = Math.max(...xs);
  let shaded = '';
  let litFaces = '';
  let cracks = '';
  let cuts = '';
  for (let x = Math.min(...xs) + 4; x < right - 6;) {
    const width = slab[0] + random() * (slab[1] - slab[0]);
    const near = crossing(outline, x);
    const far = crossing(outline, Math.min(right - 2, x + width));
    if (near && far) {
      const middle = x + width * (0.42 + random() * 0.2);
      const edge = crossing(outline, Math.min(right - 2, middle)) ?? near;
      const height = near[1] - near[0];
      const y = (span: readonly [number, number], t: number) => span[0] + (span[1] - span[0]) * t;
      for (let t = 0; t < 0.98;) {
        const part = 0.26 + random() * 0.4;
        const end = Math.min(1, t + part);
        const shift = (random() - 0.5) * width * 0.3;
        shaded += polygon([
          [middle + shift, y(edge, t) + 2],
          [x + width, y(far, Math.min(1, t + 0.03))],
          [x + width - 3, y(far, end)],
          [middle - shift * 0.6, y(edge, Math.max(t, end - 0.05))],
        ]);
        if (random() < 0.6)
          litFaces += polygon([
            [x + 2, y(near, t) + 3],
            [middle + shift - 3, y(edge, t) + 3],
            [middle + shift - width * 0.12, y(edge, t + part * 0.45)],
            [x + 5, y(near, t + part * 0.3)],
          ]);
        if (random() < 0.8)
          cracks += gouge(
            x + width,
            y(far, t),
            Math.PI / 2 + 0.08 * (random() - 0.5),
            Math.max(12, (far[1] - far[0]) * part * 0.9),
            width * 0.06 + random(),
            (random() - 0.5) * 9,
          );
        if (random() < 0.5)
          cracks += gouge(
            middle - width * 0.3,
            y(edge, end * 0.97),
            -0.15 + random() * 0.3,
            width * 0.8,
            2 + random() * 1.2,
            3,
          );
        if (height > 30)
          for (let k = 0; k < 2; k++)
            cuts += gouge(
              x + 4 + random() * width * 0.4,
              y(near, t) + random() * height * part * 0.6,
              Math.PI / 2 + (random() - 0.5) * 0.25,
              10 + height * 0.1 * random(),
              1.4 + random(),
            );
        t += part;
      }
    }
    x += width;
  }
  const path = polygon(outline);
  return (
    fill(path, rock) +
    clipped(path, fill(litFaces, light) + fill(shaded, dark) + fill(cracks, crack) + fill(cuts, light))
  );
}

const rockFigure = (
  width: number,
  height: number,
  outline: readonly Point[],
  colour: RockColours,
  slab: readonly [number, number] = [14, 34],
) => figure(width, height, (random) => cliff(outline, colour, random, { slab }));

/** One earth pyramid: a fluted cone of sand with its own cap of rock or firs. */
const sandCone = (width: number, height: number, colour: RockColours, tree: boolean): Figure =>
  figure(width, height + (tree ? 40 : 0), (random) => {
    const half = width / 2;
    const outline: Point[] = [
      [-half, 0],
      [-half * 0.7, -height * 0.4],
      [-half * 0.42, -height * 0.66],
      [-half * 0.2, -height * 0.94],
      [0, -height],
      [half * 0.24, -height * 0.88],
      [half * 0.4, -height * 0.6],
      [half * 0.74, -height * 0.34],
      [half, 0],
    ];
    const flutes = times(8, (i) =>
      gouge(
        -half * 0.2 + i * half * 0.06,
        -height * (0.92 - random() * 0.1),
        1.95 - i * 0.11,
        height * (0.6 + random() * 0.3),
        3 + random() * 2,
      ),
    ).join('');
    return (
      (tree ? at(0, -height * 0.95, 1, fir(44, leaf, '#9DB072', random)) : '') +
      fill(polygon(outline), colour.light) +
      clipped(
        polygon(outline),
        fill(
          polygon([
            [half * 0.1, -height],
            [half * 0.04, -height * 0.5],
            [half * 0.3, 0],
            [half, 0],
            [half, -height],
          ]),
          colour.rock,
        ) + fill(flutes, colour.dark),
      )
    );
  });

export const sandPyramids = ({
  tone = 'sand',
  trees = true,
}: { tone?: keyof typeof stones; trees?: boolean } = {}): Figure => {
  const c = stones[tone];
  return together(
    [sandCone(150, 236, c, trees), -118],
    [sandCone(140, 250, c, false), 96],
    [sandCone(150, 300, c, trees), -14],
    [sandCone(130, 170, c, false), -180],
    [sandCone(130, 180, c, trees), 170],
    [sandCone(120, 130, c, false), 60],
    [sandCone(120, 120, c, false), -70],
  );
};

/** Stone mushrooms of Beli Plast: pink feet, green-grey caps. */
export const mushrooms = (): Figure => {
  const one = (h: number, w: number): Figure =>
    figure(w, h, (random) => {
      const cap = `M${n(-w / 2)} ${n(-h * 0.62)}Q${n(-w * 0.48)} ${n(-h * 0.95)} 0 ${-h}Q${n(w * 0.5)} ${n(-h * 0.94)} ${n(w / 2)} ${n(-h * 0.6)}Q${n(w * 0.2)} ${n(-h * 0.52)} 0 ${n(-h * 0.56)}Q${n(-w * 0.24)} ${n(-h * 0.52)} ${n(-w / 2)} ${n(-h * 0.62)}Z`;
      const foot = `M${n(-w * 0.26)} 0Q${n(-w * 0.12)} ${n(-h * 0.3)} ${n(-w * 0.2)} ${n(-h * 0.6)}H${n(w * 0.22)}Q${n(w * 0.12)} ${n(-h * 0.3)} ${n(w * 0.3)} 0Z`;
      return (
        fill(foot, '#E3B48E') +
        clipped(
          foot,
          fill(rect(w * 0.06, -h, w, h), shade('#E3B48E', 0.45)) +
            fill(
              times(7, (i) =>
                gouge(-w * 0.18 + i * w * 0.05, -h * 0.54, 1.57, h * 0.4 * (0.5 + random() * 0.5), 1.8),
              ).join(''),
              '#8C5B42',
            ),
        ) +
        fill(cap, '#8C8468') +
        clipped(
          cap,
          fill(rect(w * 0.12, -h, w, h), shade('#8C8468', 0.5)) +
            fill(
              times(14, () =>
                gouge(-w * 0.42 + random() * w * 0.6, -h * (0.66 + random() * 0.28), 0.1, w * 0.14, 2.2),
              ).join(''),
              '#D2C496',
            ),
        )
      );
    });
  return together(
    [one(170, 150), 120, -8],
    [one(250, 200), -50],
    [one(110, 96), 34, 6],
    [one(120, 110), -170, 4],
  );
};

/** Hollow pillars standing in sand: a forest turned to stone. */
export const stonePillars = (): Figure =>
  figure(460, 230, (random) => {
    const pillar = (x: number, y: number, w: number, h: number) => {
      const body = `M${n(x - w / 2)} ${n(y)}L${n(x - w * 0.42)} ${n(y - h * 0.96)}Q${n(x)} ${n(y - h * 1.05)} ${n(x + w * 0.42)} ${n(y - h * 0.95)}L${n(x + w / 2)} ${n(y)}Z`;
      return (
        fill(body, paleStone) +
        clipped(
          body,
          fill(rect(x + w * 0.12, y - h * 1.1, w, h * 1.1), shade(paleStone, 0.5)) +
            fill(
              times(7, () =>
                gouge(x - w * 0.4 + random() * w * 0.7, y - h * (0.1 + random() * 0.85), 0.05, w * 0.3, 2),
              ).join(''),
              darkCut(paleStone, 0.6),
            ),
        )
      );
    };
    return [
      [-190, -30, 30, 110],
      [-96, -34, 34, 150],
      [10, -36, 30, 128],
      [120, -32, 34, 168],
      [196, -26, 28, 96],
      [-150, -8, 42, 176],
      [-40, -6, 48, 212],
      [62, -4, 44, 150],
      [168, 0, 46, 124],
      [-214, 0, 34, 70],
    ]
      .map(([x, y, w, h]) => pillar(x!, y!, w!, h!))
      .join('');
  });

/** People turned to stone on their wedding day. */
export const stoneWedding = (): Figure =>
  figure(420, 230, (random) => {
    const guest = (x: number, y: number, s: number, veil: boolean) => {
      const body = veil
        ? 'M-34 0Q-28 -60 -22 -92Q-26 -116 -12 -128Q0 -138 12 -128Q28 -112 24 -88Q36 -40 42 0Z'
        : 'M-26 0Q-20 -60 -26 -96Q-16 -104 -12 -110Q-18 -130 0 -138Q18 -132 14 -112Q18 -104 28 -98Q22 -50 28 0Z';
      const c = veil ? '#EAD9C0' : '#C4A58C';
      return `<g transform="translate(${x} ${y}) scale(${s})">${fill(body, c) + clipped(body, fill('M8 0L4 -140H60V0Z', shade(c, 0.5)) + fill(times(9, () => gouge(-24 + random() * 34, -118 + random() * 96, 1.5, 18 + random() * 14, 2)).join(''), darkCut(c, 0.5)))}</g>`;
    };
    return (
      guest(-170, -18, 0.9, false) +
      guest(-118, -26, 1, false) +
      guest(150, -20, 0.96, false) +
      guest(102, -28, 0.84, false) +
      guest(186, 0, 0.72, false) +
      guest(-74, 0, 0.8, false) +
      guest(-16, 0, 1.5, true) +
      guest(50, 0, 1.42, false)
    );
  });

/** Natural bridge: a wall of marble with a hole a church would fit in. */
export const naturalArch = ({
  tone = 'grey',
  width = 460,
  height = 290,
}: { tone?: keyof typeof stones; width?: number; height?: number } = {}): Figure =>
  figure(width, height, (random) => {
    const w = width / 2;
    const h = height;
    const outline: Point[] = [
      [-w, 0],
      [-w, -h * 0.72],
      [-w * 0.7, -h * 0.9],
      [-w * 0.3, -h * 0.86],
      [0, -h],
      [w * 0.4, -h * 0.9],
      [w * 0.72, -h * 0.95],
      [w, -h * 0.74],
      [w, 0],
    ];
    const hole = `M${n(-w * 0.46)} 2L${n(-w * 0.5)} ${n(-h * 0.3)}Q${n(-w * 0.42)} ${n(-h * 0.62)} ${n(-w * 0.04)} ${n(-h * 0.66)}Q${n(w * 0.38)} ${n(-h * 0.62)} ${n(w * 0.44)} ${n(-h * 0.28)}L${n(w * 0.38)} 2Z`;
    return (
      cliff(outline, stones[tone], random, { slab: [16, 46] }) +
      `<path d="${hole}" fill="${shade(stones[tone].rock, 0.75)}"/>` +
      `<path d="${hole}" fill="#BFD3B8" transform="translate(6 0) scale(.86 .88)"/>`
    );
  });

/** The red giants of Belogradchik, shoulder to shoulder. */
export const redGiants = (): Figure => {
  const c = stones.red;
  const giant = (w: number, h: number): Figure =>
    rockFigure(
      w,
      h,
      [
        [-w / 2, 0],
        [-w * 0.46, -h * 0.6],
        [-w * 0.34, -h * 0.7],
        [-w * 0.36, -h * 0.9],
        [-w * 0.14, -h],
        [w * 0.2, -h * 0.97],
        [w * 0.34, -h * 0.82],
        [w * 0.28, -h * 0.68],
        [w * 0.46, -h * 0.56],
        [w / 2, 0],
      ],
      c,
    );
  return together(
    [giant(110, 250), -176],
    [giant(100, 300), 150],
    [giant(120, 330), -74],
    [giant(96, 210), 60],
    [giant(90, 150), -226],
    [giant(90, 180), 226],
    [giant(80, 130), 4],
  );
};

/** Three pointed rocks side by side. */
export const threeBrothers = (): Figure => {
  const one = (w: number, h: number) =>
    rockFigure(
      w,
      h,
      [
        [-w / 2, 0],
        [-w * 0.4, -h * 0.5],
        [-w * 0.18, -h * 0.86],
        [0, -h],
        [w * 0.16, -h * 0.84],
        [w * 0.42, -h * 0.44],
        [w / 2, 0],
      ],
      stones.white,
    );
  return together([one(150, 200), -130], [one(170, 260), 0], [one(150, 214), 134]);
};

/** The tomb of Tatul: a trapezoid of rock with a grave on its top and niches in its side. */
export const rockTomb = (): Figure =>
  figure(400, 240, (random) => {
    const outline: Point[] = [
      [-196, 0],
      [-170, -58],
      [-120, -74],
      [-86, -150],
      [-66, -206],
      [60, -206],
      [82, -140],
      [120, -80],
      [172, -60],
      [196, 0],
    ];
    return (
      cliff(outline, stones.sand, random, { slab: [22, 54] }) +
      fill(
        polygon([
          [-58, -206],
          [-48, -222],
          [44, -222],
          [54, -206],
        ]),
        paleStone,
      ) +
      fill(
        polygon([
          [-40, -210],
          [-34, -219],
          [30, -219],
          [36, -210],
        ]),
        ink,
      ) +
      fill(arch(-16, -84, 52, 74), shade('#D2A566', 0.6)) +
      fill(arch(-16, -84, 36, 60), ink) +
      fill(times(7, (i) => rect(56 + i * 9, -70 - i * 15 + 60, 26, 5)).join(''), cream)
    );
  });

/** Perperikon: a stair cut in rock leads past halls without roofs to a throne. */
export const rockCity = (): Figure =>
  figure(460, 290, (random) => {
    const outline: Point[] = [
      [-226, 0],
      [-214, -70],
      [-160, -96],
      [-150, -150],
      [-90, -170],
      [-70, -230],
      [10, -246],
      [60, -222],
      [76, -176],
      [140, -160],
      [160, -100],
      [214, -84],
      [226, 0],
    ];
    const steps = times(14, (i) => rect(-30 - i * 3 + (i % 2) * 2, -8 - i * 13, 74 - i * 3, 5)).join('');
    return (
      cliff(outline, stones.sand, random, { slab: [20, 56] }) +
      fill(
        polygon([
          [-40, 0],
          [-82, -196],
          [-30, -196],
          [56, 0],
        ]),
        shade('#D2A566', 0.3),
      ) +
      fill(steps, cream) +
      fill(rect(-128, -150, 46, 46) + rect(84, -148, 52, 50), shade('#D2A566', 0.7)) +
      fill(arch(-104, -106, 20, 34) + arch(110, -100, 24, 36), ink) +
      fill('M-2 -246V-284Q14 -292 30 -284V-262H52V-240H-2Z', paleStone) +
      fill('M30 -262H52V-240H40V-252H30Z', shade(paleStone, 0.5))
    );
  });

/** The rider of Madara, carved a hundred steps up a cliff: horse, dog, lion under the spear. */
export const horseman = (): Figure =>
  figure(430, 330, (random) => {
    const outline: Point[] = [
      [-214, 0],
      [-214, -300],
      [-150, -318],
      [-60, -310],
      [30, -326],
      [120, -312],
      [214, -320],
      [214, 0],
    ];
    const c = '#E9CFA0';
    const carved = (d: string) =>
      `<path d="${d}" fill="${c}" stroke="${ink}" stroke-width="4.5" stroke-linejoin="round"/>`;
    const relief =
      // cloak and far arm, spear, horse, near leg and body, lion, dog
      carved('M-22 -120Q-60 -132 -84 -168Q-50 -166 -18 -176Z') +
      carved('M40 -214L124 -22L116 -18L33 -211Z') +
      carved(
        'M-80 0L-70 -44L-90 -70Q-98 -116 -60 -120H14Q36 -128 46 -156Q54 -180 72 -184L80 -198L88 -182Q104 -168 118 -146L106 -134L82 -146Q74 -110 62 -90L96 -72L104 -34L94 -32L86 -60L50 -66L40 0H28L30 -62Q-4 -56 -36 -64L-54 -42L-62 0Z',
      ) +
      carved('M-86 -114Q-124 -112 -128 -52L-116 -60Q-112 -92 -80 -98Z') +
      carved(
        'M-24 -122Q-26 -176 -10 -186H14Q30 -180 46 -168L70 -162L68 -151L42 -154L24 -162L20 -122L30 -96L34 -48L48 -42V-34H24L12 -90Z',
      ) +
      carved('M-12 -208Q-14 -232 4 -234Q22 -232 20 -208Q16 -192 4 -190Q-8 -192 -12 -208Z') +
      carved(
        'M70 -8Q62 -30 84 -38Q90 -54 110 -54Q132 -52 132 -32Q146 -22 142 -6L126 -10L118 -2H98L92 -12L82 -2Z',
      ) +
      carved(
        'M-190 -34Q-178 -58 -152 -52L-138 -66L-126 -56L-132 -44L-136 -16H-146L-148 -32L-168 -30L-176 -14H-186L-180 -36L-198 -54Z',
      ) +
      fill(
        gouge(54, -176, 1.9, 40, 3) +
          gouge(62, -180, 1.8, 36, 3) +
          gouge(-58, -108, 0.05, 60, 3) +
          gouge(102, -46, 1.3, 18, 3) +
          gouge(112, -48, 1.4, 18, 3),
        ink,
      );
    return (
      cliff(outline, stones.brown, random, { slab: [40, 80] }) +
      fill('M-206 -6V-248Q-20 -276 170 -248V-6Z', shade('#8C5B42', 0.3)) +
      at(-6, -12, 1.04, relief)
    );
  });

/** Cells of hermits in a cliff, with doors, balconies and a long stair. */
export const cliffMonastery = ({
  tone = 'white',
  chapelDoor = false,
}: { tone?: keyof typeof stones; chapelDoor?: boolean } = {}): Figure =>
  figure(480, 310, (random) => {
    const outline: Point[] = [
      [-240, 0],
      [-240, -250],
      [-170, -286],
      [-80, -280],
      [10, -304],
      [120, -290],
      [200, -268],
      [240, -230],
      [240, 0],
    ];
    const cells = [
      [-150, -170, 34, 44],
      [-92, -176, 30, 40],
      [-30, -170, 36, 48],
      [36, -180, 30, 40],
      [96, -172, 34, 44],
      [158, -182, 28, 36],
      [-120, -84, 40, 52],
      [-40, -78, 34, 46],
      [130, -88, 40, 54],
    ] as const;
    const ledge = rect(-182, -168, 370, 7) + rect(-160, -80, 110, 7) + rect(96, -84, 80, 7);
    const stair = polygon([
      [-40, -76],
      [-30, -76],
      [92, -168],
      [82, -168],
    ]);
    return (
      cliff(outline, stones[tone], random, { slab: [26, 70] }) +
      fill(cells.map(([x, y, w, h]) => arch(x, y, w + 12, h + 8)).join(''), shade(stones[tone].rock, 0.6)) +
      fill(cells.map(([x, y, w, h]) => arch(x, y, w, h)).join(''), ink) +
      fill(
        cells
          .filter((_, i) => i % 3 === 1)
          .map(([x, y]) => arch(x, y, 12, 22))
          .join(''),
        glow,
      ) +
      fill(ledge + stair, '#5A3628') +
      fill(
        times(30, (i) => rect(-180 + i * 12.4, -184, 2.4, 17)).join('') + rect(-182, -186, 370, 3),
        '#5A3628',
      ) +
      (chapelDoor
        ? fill(rect(-10, -60, 76, 60), white) +
          fill(arch(28, 0, 28, 44), ink) +
          fill(
            polygon([
              [-18, -58],
              [28, -92],
              [74, -58],
            ]),
            red,
          ) +
          fill(rect(26, -116, 4, 26) + rect(20, -110, 16, 4), ink)
        : '')
    );
  });

/** Slabs balanced on a bare plateau, with a cut basin and a stair. */
export const plateau = (): Figure =>
  figure(470, 190, (random) => {
    const outline: Point[] = [
      [-234, 0],
      [-224, -70],
      [-176, -104],
      [-100, -112],
      [-60, -146],
      [20, -150],
      [60, -118],
      [150, -120],
      [204, -86],
      [234, 0],
    ];
    return (
      cliff(outline, stones.grey, random, { slab: [34, 80] }) +
      `<ellipse cx="-22" cy="-146" rx="34" ry="7" fill="${ink}"/><ellipse cx="-22" cy="-145" rx="24" ry="4" fill="#8FB8B4"/>` +
      fill(times(6, (i) => rect(70 + i * 13, -106 + i * 11, 26, 5)).join(''), cream) +
      fill('M-176 -104L-168 -150L-136 -156L-124 -110Z', stones.grey.rock) +
      fill('M-146 -108L-146 -155L-136 -156L-124 -110Z', stones.grey.dark)
    );
  });

/** A rock with hundreds of niches, cut by people who worshipped the sun. */
export const nicheRock = (): Figure =>
  figure(330, 320, (random) => {
    const outline: Point[] = [
      [-150, 0],
      [-132, -110],
      [-106, -190],
      [-60, -286],
      [-10, -310],
      [52, -290],
      [92, -220],
      [120, -120],
      [156, 0],
    ];
    const niches =
      openings(5, -74, 78, (x, i) =>
        polygon([
          [x - 11, -178 + (i % 2) * 22],
          [x - 7, -212 + (i % 2) * 22],
          [x + 7, -212 + (i % 2) * 22],
          [x + 11, -178 + (i % 2) * 22],
        ]),
      ) +
      openings(6, -96, 96, (x, i) =>
        polygon([
          [x - 11, -96 + (i % 2) * 24],
          [x - 7, -130 + (i % 2) * 24],
          [x + 7, -130 + (i % 2) * 24],
          [x + 11, -96 + (i % 2) * 24],
        ]),
      );
    return (
      cliff(outline, stones.grey, random, { slab: [26, 60] }) +
      hollow(niches) +
      circle(0, -252, 17, shade('#8A7E70', 0.7))
    );
  });

/** A mountain as a figure of its own, for stamps. */
export const massif = (
  form: 'horn' | 'twins' | 'dome' | 'wall' = 'horn',
  top?: Figure,
  snow = true,
): Figure => {
  const look = {
    lit: '#857A74',
    shade: '#5E5560',
    cut: '#D8CDB0',
    litCut: white,
    snow: snow ? white : undefined,
  };
  const forms: Record<typeof form, readonly (readonly [x: number, halfWidth: number, rise: number])[]> = {
    horn: [
      [-110, 110, 130],
      [120, 110, 120],
      [0, 190, 270],
    ],
    twins: [
      [-76, 150, 220],
      [80, 160, 260],
    ],
    dome: [
      [-60, 210, 130],
      [70, 220, 150],
    ],
    wall: [
      [-170, 100, 170],
      [170, 100, 160],
      [-86, 110, 220],
      [86, 110, 210],
      [0, 120, 250],
    ],
  };
  const peaks = forms[form];
  const [topX, , rise] = peaks.reduce((a, b) => (b[2] > a[2] ? b : a));
  return figure(
    400,
    rise + (top ? 64 : 0),
    (random) =>
      (top ? at(topX, -rise * 0.96, 70 / top.height, top.draw(random)) : '') +
      peaks.map(([x, w, h]) => mountain(x, 0, w, h, { ...look, cuts: Math.round(h / 5) }, random)).join(''),
  );
};

/** A river of boulders that a glacier left. */
export const boulders = (): Figure =>
  figure(460, 190, (random) => {
    const one = (x: number, y: number, r: number) => {
      const path = `M${n(x - r)} ${n(y)}Q${n(x - r * 1.05)} ${n(y - r * 0.9)} ${n(x - r * 0.2)} ${n(y - r)}Q${n(x + r * 0.9)} ${n(y - r * 0.96)} ${n(x + r)} ${n(y)}Z`;
      return (
        fill(path, '#A39A88') +
        clipped(
          path,
          fill(
            `M${n(x + r * 0.2)} ${n(y - r * 1.1)}Q${n(x + r * 0.1)} ${n(y - r * 0.4)} ${n(x + r * 0.5)} ${n(y)}H${n(x + r * 1.2)}V${n(y - r * 1.2)}Z`,
            shade('#A39A88', 0.6),
          ) +
            fill(
              scattered(
                4,
                [x - r * 0.8, y - r * 0.8, x, y - r * 0.2],
                [-0.3, 0.2],
                [r * 0.2, r * 0.5],
                2.4,
                random,
              ),
              '#E3D6B4',
            ),
        ) +
        `<path d="${path}" fill="none" stroke="${ink}" stroke-width="2.5"/>`
      );
    };
    return [
      [-150, -96, 34],
      [-60, -110, 40],
      [40, -104, 36],
      [130, -98, 40],
      [-190, -56, 44],
      [-100, -60, 50],
      [0, -64, 54],
      [104, -58, 50],
      [190, -54, 40],
      [-150, 0, 58],
      [-40, 0, 66],
      [84, 0, 64],
      [186, 0, 46],
    ]
      .map(([x, y, r]) => one(x!, y!, r!))
      .join('');
  });

/** The mouth of a mine, with rails and timber. */
export const mineMouth = (): Figure =>
  figure(330, 230, (random) => {
    const rock: Point[] = [
      [-164, 0],
      [-150, -110],
      [-104, -180],
      [-30, -222],
      [50, -216],
      [120, -166],
      [154, -92],
      [164, 0],
    ];
    return (
      cliff(rock, stones.dark, random, { slab: [26, 54] }) +
      fill(
        polygon([
          [-74, 0],
          [-62, -126],
          [62, -126],
          [74, 0],
        ]),
        '#5A3628',
      ) +
      hollow(
        polygon([
          [-56, 0],
          [-46, -108],
          [46, -108],
          [56, 0],
        ]),
      ) +
      fill(
        polygon([
          [-22, 0],
          [-5, -70],
          [-1, -70],
          [-14, 0],
        ]) +
          polygon([
            [22, 0],
            [5, -70],
            [1, -70],
            [14, 0],
          ]) +
          times(5, (i) => rect(-26 + i * 4, -8 - i * 13, 52 - i * 8, 4)).join(''),
        '#A9B0B4',
      ) +
      fill('M0 -96Q9 -84 4 -76Q0 -72 -4 -76Q-9 -84 0 -96Z', glow) +
      fill(times(4, (i) => gouge(-58 + i * 32, -118, 0.05, 24, 2)).join(''), '#A9744C')
    );
  });

/** A dome held up from within by one pillar that opens like a mushroom: the tomb by Pomorie. */
export const hollowDome = (): Figure =>
  figure(380, 230, (random) => {
    const mound = 'M-190 0Q-140 -180 0 -216Q140 -180 190 0Z';
    return (
      fill(mound, leaf) +
      clipped(
        mound,
        fill(scattered(60, [-180, -210, 160, -10], [0.8, 2.2], [12, 26], 2.4, random), '#9DB072'),
      ) +
      fill('M-136 0Q-110 -130 0 -158Q110 -130 136 0Z', paleStone) +
      fill('M-112 0Q-92 -112 0 -132Q92 -112 112 0Z', ink) +
      fill('M-18 0V-52Q-34 -92 -78 -104Q0 -136 78 -104Q34 -92 18 -52V0Z', paleStone) +
      fill('M4 0V-52Q14 -96 78 -104Q34 -92 18 -52V0Z', shade(paleStone)) +
      fill(times(6, (i) => rect(-16, -10 - i * 12, 30, 2)).join(''), shade(paleStone, 0.6))
    );
  });

/** Warm water that steams out of a dead volcano's foot. */
export const hotSprings = (): Figure =>
  figure(
    330,
    190,
    () =>
      fill('M-160 0Q-150 -26 -100 -24H110Q150 -26 162 0Z', '#8A7E70') +
      `<ellipse cx="0" cy="-20" rx="124" ry="14" fill="#6FB4AC"/>` +
      fill(gouge(-90, -22, 0, 90, 3) + gouge(10, -16, 0, 80, 3), white) +
      [-70, -10, 56]
        .map(
          (x, i) =>
            `<path d="M${x} -34Q${x - 26} -70 ${x} -98T${x + 4} -${150 + i * 16}" fill="none" stroke="${white}" stroke-width="${13 - i * 2}" stroke-linecap="round"/>`,
        )
        .join(''),
  );

/** What people painted on the wall of the Magura with the droppings of bats: dancers, hunters, the sun. */
export const caveDrawings = (): Figure =>
  figure(360, 220, (random) => {
    const wall = 'M-176 0L-170 -150L-110 -206L10 -216L120 -202L172 -140L176 0Z';
    const paint = '#3A1D16';
    const dancer = (x: number, y: number, s: number, turn: number) =>
      at(
        x,
        y,
        s,
        circle(0, -62, 8, paint) +
          fill(
            'M-11 -52H11L4 -30L15 -6H-15L-4 -30ZM-11 -52L-30 -72L-26 -76L-6 -54ZM11 -52L30 -72L26 -76L6 -54ZM-11 -8L-14 16H-9L-5 -8ZM11 -8L14 16H9L5 -8Z',
            paint,
          ),
        turn,
      );
    const sun =
      circle(96, -150, 15, paint) +
      fill(
        times(12, (i) =>
          gouge(96 + Math.cos(i * 0.5236) * 19, -150 + Math.sin(i * 0.5236) * 19, i * 0.5236, 17, 2.4),
        ).join(''),
        paint,
      );
    const hunter =
      fill('M-6 -30L-2 -58H4L7 -30L14 0H8L1 -24L-6 0H-12ZM4 -52L34 -50V-46L4 -46Z', paint) +
      circle(1, -65, 7, paint) +
      `<path d="M34 -76Q52 -48 34 -20" fill="none" stroke="${paint}" stroke-width="4"/>` +
      fill(rect(10, -50, 52, 3), paint);
    const beast = fill(
      'M-40 0L-36 -26Q-38 -44 -10 -44H20Q30 -52 34 -60L42 -50L52 -42L46 -36L34 -34L30 -22L34 0H28L22 -20H-22L-32 0ZM36 -58Q30 -76 44 -84Q40 -72 46 -58Z',
      paint,
    );
    return (
      fill(wall, '#E6B77A') +
      clipped(
        wall,
        fill(scattered(60, [-170, -210, 160, -6], [-0.3, 0.3], [20, 60], 2.6, random), '#C98A4E'),
      ) +
      sun +
      dancer(-130, -104, 0.72, -6) +
      dancer(-86, -116, 0.72, 0) +
      dancer(-42, -112, 0.72, 5) +
      dancer(2, -120, 0.72, -3) +
      at(-100, -12, 1, hunter) +
      at(30, -14, 1, beast) +
      at(118, -20, 0.8, beast)
    );
  });

/** A bare wall of limestone, for water to fall over. */
export const naturalCliff = ({ tone = 'white' }: { tone?: keyof typeof stones } = {}): Figure =>
  rockFigure(
    330,
    270,
    [
      [-164, 0],
      [-160, -190],
      [-120, -236],
      [-50, -258],
      [40, -264],
      [110, -244],
      [156, -200],
      [164, 0],
    ],
    stones[tone],
    [26, 60],
  );

/** Two red capes that hold a small beach between them. */
export const redBay = (): Figure =>
  together(
    [
      rockFigure(
        190,
        180,
        [
          [-95, 0],
          [-95, -160],
          [-30, -176],
          [30, -150],
          [70, -80],
          [95, 0],
        ],
        stones.red,
      ),
      -150,
    ],
    [
      rockFigure(
        190,
        200,
        [
          [-95, 0],
          [-66, -90],
          [-30, -160],
          [30, -190],
          [95, -176],
          [95, 0],
        ],
        stones.red,
      ),
      150,
    ],
    [figure(150, 60, () => fill('M-74 0Q0 -34 74 0Z', white)), 0, 4],
  );

/** Columns of dripstone that ring when struck. */
export const stoneOrgan = (): Figure =>
  figure(330, 250, (random) =>
    times(11, (i) => {
      const x = -145 + i * 29;
      const h = 120 + Math.sin(i * 1.1) * 50 + random() * 50;
      const body = `M${x - 15} 0Q${x - 8} ${n(-h * 0.5)} ${x - 11} ${n(-h)}Q${x} ${n(-h - 16)} ${x + 11} ${n(-h)}Q${x + 8} ${n(-h * 0.5)} ${x + 15} 0Z`;
      return (
        `<path d="${body}" fill="#E9C08E" stroke="${ink}" stroke-width="3"/>` +
        fill(gouge(x + 5, -h * 0.95, 1.56, h * 0.9, 4), shade('#E9C08E', 0.6)) +
        fill(times(4, () => gouge(x - 9, -h * (0.1 + random() * 0.8), 0.1, 12, 1.8)).join(''), '#8C5B42')
      );
    }).join(''),
  );

/** A face of rock with two eyes of sky. */
export const godsEyes = (): Figure =>
  figure(330, 290, (random) => {
    const rock: Point[] = [
      [-164, 0],
      [-160, -150],
      [-120, -236],
      [-40, -282],
      [50, -280],
      [124, -230],
      [160, -140],
      [164, 0],
    ];
    const eye = (x: number) => `M${x - 50} -168Q${x} -222 ${x + 50} -168Q${x} -128 ${x - 50} -168Z`;
    return (
      cliff(rock, stones.dark, random, { slab: [24, 54] }) +
      `<path d="${eye(-68) + eye(68)}" fill="#BFE0DC" stroke="${white}" stroke-width="6"/>` +
      fill('M-52 0Q-50 -84 0 -90Q50 -84 52 0Z', '#BFE0DC') +
      fill(arch(8, 0, 12, 34), ink)
    );
  });

/** Two walls that almost touch, and the thread of water that cut them apart. */
export const narrowPass = ({ tone = 'grey' }: { tone?: keyof typeof stones } = {}): Figure =>
  together(
    [
      rockFigure(
        150,
        290,
        [
          [-75, 0],
          [-75, -260],
          [-30, -284],
          [30, -266],
          [62, -220],
          [46, -130],
          [74, -60],
          [60, 0],
        ],
        stones[tone],
        [22, 44],
      ),
      -92,
    ],
    [
      rockFigure(
        150,
        270,
        [
          [-62, 0],
          [-74, -70],
          [-48, -140],
          [-66, -210],
          [-24, -254],
          [40, -264],
          [75, -240],
          [75, 0],
        ],
        stones[tone],
        [22, 44],
      ),
      92,
    ],
    [
      figure(
        70,
        120,
        () =>
          fill('M-4 -120Q10 -70 -6 -40Q-26 -16 -34 0H34Q24 -20 10 -40Q22 -70 6 -120Z', white) +
          fill(gouge(-8, -30, 0, 20, 2.4) + gouge(-16, -12, 0, 30, 2.6), ink),
      ),
      0,
      4,
    ],
  );

/** Basins of dripstone filled with clear water, one over the other. */
export const stoneLake = (): Figure =>
  figure(340, 190, (random) =>
    (
      [
        [-20, -140, 90],
        [40, -92, 130],
        [-30, -40, 170],
      ] as const
    )
      .map(
        ([x, y, r]) =>
          `<path d="M${x - r} ${y}Q${x - r * 0.9} ${y + 46} ${x - r * 0.6} ${y + 44}H${x + r * 0.6}Q${x + r * 0.9} ${y + 46} ${x + r} ${y}Z" fill="#E9C08E" stroke="${ink}" stroke-width="3"/>` +
          fill(
            times(12, () => gouge(x - r * 0.8 + random() * r * 1.5, y + 10, 1.6, 26, 2.6)).join(''),
            '#8C5B42',
          ) +
          `<ellipse cx="${x}" cy="${y}" rx="${r}" ry="${r * 0.17}" fill="#4FA3A8" stroke="${white}" stroke-width="5"/>` +
          fill(gouge(x - r * 0.6, y, 0, r * 0.8, 2.4), white),
      )
      .join(''),
  );

/** The stone girl who gave the cave its name. */
export const snowMaiden = (): Figure =>
  figure(170, 260, (random) => {
    const body =
      'M-74 0Q-50 -90 -30 -140Q-34 -170 -20 -184Q-26 -232 0 -240Q26 -232 20 -184Q34 -170 30 -140Q50 -90 74 0Z';
    return (
      `<path d="${body}" fill="#EAF2EE" stroke="${ink}" stroke-width="4"/>` +
      clipped(
        body,
        fill('M14 0Q24 -120 6 -250H90V0Z', '#8FB8C6') +
          fill(
            times(12, () =>
              gouge(-44 + random() * 60, -150 + random() * 90, 1.5, 40 + random() * 30, 3),
            ).join(''),
            '#8FB8C6',
          ),
      ) +
      fill(gouge(-10, -210, 0, 8, 2) + gouge(3, -210, 0, 8, 2), ink)
    );
  });

/** A boulder that rests on a point of rock and has not fallen yet. */
export const balancedRock = (): Figure =>
  together(
    [
      rockFigure(
        230,
        130,
        [
          [-110, 0],
          [-84, -70],
          [-34, -112],
          [0, -126],
          [40, -108],
          [92, -60],
          [112, 0],
        ],
        stones.grey,
      ),
      0,
    ],
    [
      rockFigure(
        270,
        130,
        [
          [-60, 0],
          [-130, -40],
          [-126, -92],
          [-60, -126],
          [50, -128],
          [124, -90],
          [132, -36],
          [40, 2],
        ],
        stones.sand,
        [26, 60],
      ),
      14,
      -112,
    ],
  );

/** Stones set up in a ring to meet the sun. */
export const stoneCircle = (): Figure =>
  figure(440, 190, (random) =>
    times(15, (i) => {
      const angle = (i / 15) * 2 * Math.PI - Math.PI / 2;
      return { x: Math.cos(angle) * 180, y: -60 + Math.sin(angle) * 56, near: Math.sin(angle) };
    })
      .sort((a, b) => a.y - b.y)
      .map(({ x, y, near }) => {
        const h = 84 + near * 26 + random() * 22;
        const w = 25 + near * 6;
        const body = `M${n(x - w)} ${n(y)}L${n(x - w * 0.8)} ${n(y - h * 0.9)}L${n(x - w * 0.1)} ${n(y - h)}L${n(x + w * 0.8)} ${n(y - h * 0.86)}L${n(x + w)} ${n(y)}Z`;
        return (
          `<path d="${body}" fill="#A39A88" stroke="${ink}" stroke-width="3"/>` +
          fill(
            polygon([
              [x + w * 0.2, y],
              [x + w * 0.1, y - h * 0.94],
              [x + w * 0.8, y - h * 0.86],
              [x + w, y],
            ]),
            shade('#A39A88', 0.6),
          )
        );
      })
      .join(''),
  );
