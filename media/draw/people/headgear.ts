import {
  placeDrawing,
  drawCircle,
  circlePath,
  drawStitches,
  fillPath,
  taperedStroke,
  strokePath,
  mixColors,
  formatSvgNumber,
  paletteColors,
  polygonPath,
  rectPath,
  createStitchMotif,
  createArray,
  type Random,
} from '../kit';
import { withMirrorImage, drawOutlinedShape, drawStrands } from './strands';

const { ink, gold, goldDark, goldLight, madder, forest, parchmentLight } = paletteColors;

export type Headgear = (random: Random) => string;

/** A cross with widening arms, standing on y. */
export const drawWideningCross = (x: number, y: number, height: number, color: string, width: number) => {
  const arm = height * 0.3;
  const w = width / 2;
  const beam = y - height * 0.64;
  return fillPath(
    `M${formatSvgNumber(x - w)} ${formatSvgNumber(y)}V${formatSvgNumber(beam + w)}H${formatSvgNumber(x - arm)}V${formatSvgNumber(beam - w)}H${formatSvgNumber(x - w)}V${formatSvgNumber(y - height)}H${formatSvgNumber(x + w)}V${formatSvgNumber(beam - w)}H${formatSvgNumber(x + arm)}V${formatSvgNumber(beam + w)}H${formatSvgNumber(x + w)}V${formatSvgNumber(y)}Z`,
    color,
  );
};

const edgedCross = (x: number, y: number, height: number, width: number) =>
  `<g stroke="${ink}" stroke-width="10" stroke-linejoin="round">${drawWideningCross(x, y, height, gold, width)}</g>` +
  drawWideningCross(x, y, height, goldLight, width);

const jewel = (x: number, y: number, r: number, color: string) =>
  drawCircle(x, y, r + 3, ink) +
  drawCircle(x, y, r, color) +
  drawCircle(x - r / 3, y - r / 3, r * 0.3, parchmentLight);

const sunburst = (points: number, outer: number, inner: number) =>
  polygonPath(
    createArray(points * 2, (i) => {
      const angle = (i / points) * Math.PI;
      const r = i % 2 ? inner : outer;
      return [Math.sin(angle) * r, -Math.cos(angle) * r] as const;
    }),
  );

/** The badge of the rebels: a golden sun with a cross. */
const badge = (x: number, y: number, scale = 1) =>
  placeDrawing(
    x,
    y,
    scale,
    drawCircle(0, 0, 27, ink) +
      fillPath(sunburst(8, 25, 16), gold) +
      drawCircle(0, 0, 10, madder) +
      drawWideningCross(0, 9, 18, goldLight, 4),
  );

const feather =
  (x: number, y: number, turn: number, color: string = parchmentLight, cut = '#8A6A4A') =>
  (random: Random) =>
    placeDrawing(
      x,
      y,
      1,
      drawOutlinedShape('M-8 0Q-24 -110 34 -170Q58 -114 24 -46Q12 -18 0 4Z', color, ink, 4) +
        fillPath(
          taperedStroke(-2, 0, -1.36, 156, 2.6, -10) +
            drawStrands(random, [4, -40, 26, -130], [-14, -56, 12, -150], 6, 1.5) +
            drawStrands(random, [8, -30, 32, -120], [26, -54, 46, -134], 6, 1.5),
          cut,
        ),
      turn,
    );

export interface FurCapLook {
  fur?: string;
  cut?: string;
  band?: string;
  sign?: boolean;
  plume?: boolean | 'red';
  height?: number;
}

/** The tall lambskin cap of rebels and shepherds. */
export const furCap =
  ({ fur = '#241614', cut = '#7A5642', band, sign, plume, height = 0 }: FurCapLook = {}): Headgear =>
  (random) => {
    const top = -188 - height;
    const curls = createArray(120 + height, () => {
      const x = (random() - 0.5) * 190;
      const y = top - 8 + random() * (108 + height) + Math.abs(x) * 0.16;
      const lit = x < 10 || random() < 0.35;
      return lit
        ? taperedStroke(x, y, 1.57 + (random() - 0.5) * 1.1 + x * 0.002, 10 + random() * 12, 1.6 + random())
        : '';
    }).join('');
    return (
      (plume
        ? feather(
            78,
            top + 40,
            18,
            plume === 'red' ? '#B23A28' : parchmentLight,
            plume === 'red' ? '#E8A070' : undefined,
          )(random)
        : '') +
      drawOutlinedShape(
        `M-102 -66Q-116 -130 -92 ${top}Q0 ${top - 34} 94 ${top + 2}Q116 -130 102 -66Q0 -104 -102 -66Z`,
        fur,
        ink,
        4,
      ) +
      fillPath(curls, cut) +
      (band
        ? fillPath('M-104 -64Q0 -104 104 -64L102 -88Q0 -126 -102 -88Z', band) +
          fillPath('M-103 -74Q0 -114 103 -74L103 -79Q0 -119 -103 -79Z', gold)
        : '') +
      (sign ? badge(0, -140 - height / 2) : '')
    );
  };

/** A pointed felt cap with a wide fur rim, as the riders of the steppe wore it. */
export const steppeCap =
  (felt = '#7A1F1A', fur = '#4A2C1E'): Headgear =>
  (random) =>
    drawOutlinedShape(
      'M-92 -88Q-84 -170 -30 -214Q-2 -236 16 -268Q30 -230 48 -204Q88 -160 92 -88Z',
      felt,
      ink,
    ) +
    fillPath(drawStrands(random, [-66, -110, 60, -116], [-16, -214, 28, -214], 7, 3.4), '#C9583C') +
    fillPath('M-6 -120L-2 -236H10L8 -120Z', gold) +
    drawCircle(14, -270, 11, ink) +
    drawCircle(14, -270, 7.5, goldLight) +
    drawOutlinedShape(
      'M-110 -54L-122 -72L-108 -84L-118 -104L-96 -106Q0 -146 96 -106L118 -104L108 -84L122 -72L110 -54Q0 -98 -110 -54Z',
      fur,
      ink,
      5,
    ) +
    fillPath(
      createArray(34, (i) => {
        const x = -108 + i * 6.5;
        return taperedStroke(
          x,
          -112 + Math.abs(x) * 0.22 - 12,
          1.4 + random() * 0.4,
          24 + random() * 10,
          2.4,
        );
      }).join(''),
      '#B98252',
    );

const pendants = withMirrorImage(
  createArray(7, (i) =>
    drawCircle(
      103 + Math.sin(i * 0.5) * 4,
      -58 + i * 17,
      i === 6 ? 10 : 7,
      i === 6 ? madder : parchmentLight,
      `stroke="${ink}" stroke-width="3.5"`,
    ),
  ).join(''),
);

const crownBand = (colors: readonly string[]) =>
  fillPath(
    'M-102 -84Q0 -124 102 -84L101 -92Q0 -132 -101 -92ZM-105 -118Q0 -160 105 -118L106 -126Q0 -168 -106 -126Z',
    ink,
  ) +
  (
    [
      [-76, -112],
      [-40, -124],
      [0, -130],
      [40, -124],
      [76, -112],
    ] as const
  )
    .map(([x, y], i) => jewel(x, y, 8.5, colors[i % colors.length]!))
    .join('');

/** The open crown of a tsar, with strings of pearls at the temples. */
export const pearlCrown =
  ({
    pearls = true,
    stones = [madder, forest],
  }: { pearls?: boolean; stones?: readonly string[] } = {}): Headgear =>
  () =>
    drawOutlinedShape(
      'M-100 -70L-108 -150Q-84 -170 -72 -146Q-56 -190 -32 -160Q-18 -206 0 -206Q18 -206 32 -160Q56 -190 72 -146Q84 -170 108 -150L100 -70Q0 -108 -100 -70Z',
      gold,
      ink,
    ) +
    fillPath('M40 -92L34 -156Q56 -184 72 -146Q84 -166 106 -148L98 -74Q70 -88 40 -92Z', goldDark) +
    crownBand(stones) +
    edgedCross(0, -200, 62, 12) +
    (pearls ? pendants : '');

/** A closed crown: a golden dome with ribs. */
export const domedCrown =
  (
    cap: string = paletteColors.madder,
    stones: readonly string[] = [paletteColors.indigoLight, madder],
  ): Headgear =>
  (random) =>
    drawOutlinedShape('M-100 -80Q-124 -190 0 -222Q124 -190 100 -80Z', cap, ink) +
    fillPath(
      drawStrands(random, [-80, -110, 80, -110], [-40, -200, 40, -200], 9, 3.4),
      paletteColors.madderLight,
    ) +
    drawOutlinedShape('M-15 -100L-11 -218H11L15 -100Z', gold, ink, 5) +
    withMirrorImage(drawOutlinedShape('M66 -96Q78 -166 26 -212L42 -204Q104 -168 92 -88Z', gold, ink, 5)) +
    [-190, -164, -138]
      .map((y) => drawCircle(0, y, 5, parchmentLight, `stroke="${ink}" stroke-width="2.5"`))
      .join('') +
    drawOutlinedShape('M-104 -66L-110 -132Q0 -172 110 -132L104 -66Q0 -106 -104 -66Z', gold, ink) +
    fillPath('M40 -92L42 -158Q80 -152 108 -131L102 -68Q72 -86 40 -92Z', goldDark) +
    crownBand(stones) +
    edgedCross(0, -214, 56, 12) +
    pendants;

/** A plain golden hoop around the head. */
export const goldenCirclet =
  (stone: string = madder): Headgear =>
  () =>
    drawOutlinedShape('M-98 -60Q0 -112 98 -60L97 -88Q0 -140 -97 -88Z', gold, ink, 5) +
    fillPath('M34 -92Q72 -82 96 -64L95 -84Q70 -104 34 -116Z', goldDark) +
    jewel(0, -110, 13, stone) +
    jewel(-48, -98, 6, forest) +
    jewel(48, -98, 6, forest);

/** A pointed steel helmet with chain mail below it. */
export const pointedHelmet =
  ({ crest, crowned }: { crest?: string; crowned?: boolean } = {}): Headgear =>
  (random) =>
    (crest
      ? drawOutlinedShape('M-6 -250Q-66 -326 -138 -292Q-96 -284 -80 -256Q-42 -230 6 -242Z', crest, ink, 5) +
        fillPath(
          taperedStroke(-108, -288, 0.5, 100, 4, -8) + taperedStroke(-86, -274, 0.45, 72, 3, -6),
          '#F0B080',
        )
      : '') +
    withMirrorImage(
      drawOutlinedShape('M80 -56L108 -66L114 40L98 96L78 70Z', '#6F797E', ink, 4) +
        fillPath(createArray(7, (i) => rectPath(84, -44 + i * 17, 24, 4)).join(''), ink),
    ) +
    drawOutlinedShape(
      'M-100 -62Q-108 -150 -40 -196L0 -262L40 -196Q108 -150 100 -62Q0 -98 -100 -62Z',
      '#8E979B',
      ink,
    ) +
    fillPath('M30 -84Q46 -150 24 -206L40 -194Q108 -150 98 -64Q66 -78 30 -84Z', '#596268') +
    fillPath(drawStrands(random, [-30, -188, -6, -220], [-84, -84, -20, -94], 5, 4, -8), '#DDE0D6') +
    (crowned
      ? drawOutlinedShape(
          'M-108 -58L-114 -134L-84 -120L-66 -152L-40 -128L0 -166L40 -128L66 -152L84 -120L114 -134L108 -58Q0 -100 -108 -58Z',
          gold,
          ink,
        ) +
        fillPath('M40 -92L42 -126L66 -148L84 -118L112 -130L106 -62Q72 -82 40 -92Z', goldDark) +
        jewel(0, -112, 10, madder) +
        jewel(-54, -102, 8, paletteColors.indigoLight) +
        jewel(54, -102, 8, paletteColors.indigoLight)
      : drawOutlinedShape('M-106 -56Q0 -98 106 -56L104 -84Q0 -126 -104 -84Z', gold, ink, 5)) +
    fillPath('M-10 -94H10L8 -20Q0 -12 -8 -20Z', ink) +
    fillPath('M-5.5 -90H5.5L3.5 -26Q0 -20 -3.5 -26Z', goldLight);

const mailHood =
  'M0 -160Q-132 -150 -126 0Q-130 110 -170 190H170Q130 110 126 0Q132 -150 0 -160ZM0 -112Q82 -106 86 -20Q88 60 56 116Q24 140 0 140Q-24 140 -56 116Q-88 60 -86 -20Q-82 -106 0 -112Z';

/** A hood of chain mail, closed under the chin. */
export const chainMailHood = (): Headgear => () => {
  const rings = createArray(26 * 20, (i) => {
    const row = Math.floor(i / 20);
    const x = -170 + (i % 20) * 17 + (row % 2 ? 8 : 0);
    return `M${x} ${-156 + row * 13}q8 13 16 0l-3 0q-5 7 -10 0Z`;
  }).join('');
  return (
    `<path fill-rule="evenodd" d="${mailHood}" fill="#4A5459" stroke="${ink}" stroke-width="6"/>` +
    `<clipPath id="coif"><path clip-rule="evenodd" d="${mailHood}"/></clipPath><g clip-path="url(#coif)">${fillPath(rings, '#AEB5B2')}</g>`
  );
};

/** A monk's hood, down to the shoulders. */
export const monkHood =
  (cloth = '#2B2526', cut = '#5E4E48'): Headgear =>
  (random) =>
    `<path fill-rule="evenodd" d="M0 -212Q-150 -196 -142 -20Q-146 90 -170 196H170Q146 90 142 -20Q150 -196 0 -212ZM0 -128Q84 -124 88 -30Q92 60 62 120H-62Q-92 60 -88 -30Q-84 -124 0 -128Z" fill="${cloth}" stroke="${ink}" stroke-width="6"/>` +
    fillPath(
      drawStrands(random, [-60, -186, -120, -110], [-156, 176, -128, 170], 7, 3.6, -10) +
        drawStrands(random, [104, -100, 126, -90], [112, 170, 152, 180], 5, 2.6, 8) +
        drawStrands(random, [-40, -190, 30, -198], [-70, -140, 20, -140], 6, 3.2),
      cut,
    );

/** The stiff round cap of the clergy with a veil behind. `sign` puts a cross on it. */
export const clericCap =
  ({
    cloth = '#28211F',
    cut = '#6B5A50',
    sign = false,
  }: { cloth?: string; cut?: string; sign?: boolean } = {}): Headgear =>
  (random) =>
    drawOutlinedShape('M-94 -70L-100 -196Q0 -226 100 -196L94 -70Q0 -112 -94 -70Z', cloth, ink) +
    drawOutlinedShape('M-108 -182Q0 -218 108 -182L106 -208Q0 -244 -106 -208Z', cloth, ink, 5) +
    fillPath(drawStrands(random, [-88, -180, -10, -192], [-84, -84, -10, -100], 8, 3), cut) +
    (sign ? edgedCross(0, -112, 70, 13) : '');

/** A bishop's mitre: a round crown with icons and a cross. */
export const bishopMitre = (): Headgear => (random) =>
  drawOutlinedShape(
    'M-98 -72Q-134 -196 -70 -226Q0 -250 70 -226Q134 -196 98 -72Q0 -110 -98 -72Z',
    '#E9DBB8',
    ink,
  ) +
  fillPath(drawStrands(random, [-108, -180, -40, -228], [-94, -90, -30, -100], 6, 3), gold) +
  drawOutlinedShape('M-98 -70Q0 -110 98 -70L104 -104Q0 -146 -104 -104Z', gold, ink, 5) +
  drawOutlinedShape('M-16 -130H16V-222H-16Z', gold, ink, 4) +
  withMirrorImage(
    drawOutlinedShape(circlePath(64, -164, 25), gold, ink, 5) +
      drawCircle(64, -164, 15, madder) +
      drawWideningCross(64, -150, 28, goldLight, 6),
  ) +
  jewel(0, -156, 9, forest) +
  jewel(0, -190, 8, madder) +
  [-66, 0, 66]
    .map((x) => jewel(x, -104 + Math.abs(x) * 0.17 - 11, 7, x ? paletteColors.indigoLight : madder))
    .join('') +
  edgedCross(0, -232, 48, 11);

export const fez =
  (cloth = '#8E2F26'): Headgear =>
  (random) =>
    drawOutlinedShape('M-92 -72L-76 -178Q0 -204 76 -178L92 -72Q0 -110 -92 -72Z', cloth, ink) +
    fillPath('M36 -94L30 -190Q56 -188 74 -178L90 -76Q64 -88 36 -94Z', mixColors(cloth, ink, 0.36)) +
    fillPath(
      drawStrands(random, [-66, -166, 10, -180], [-80, -90, 10, -104], 6, 3),
      mixColors(cloth, goldLight, 0.4),
    ) +
    strokePath('M0 -190Q70 -196 92 -150L98 -108', ink, 5) +
    fillPath('M90 -112H106L112 -62H86Z', ink) +
    fillPath(taperedStroke(96, -108, 1.5, 42, 2) + taperedStroke(102, -108, 1.5, 40, 2), '#8E8078');

/** A turban wound around a cap. */
export const turban =
  (cloth = parchmentLight, cap: string = madder): Headgear =>
  (random) =>
    drawOutlinedShape('M-40 -170Q-30 -236 0 -244Q30 -236 40 -170Z', cap, ink) +
    drawOutlinedShape(
      'M-112 -66Q-152 -120 -108 -164Q-60 -206 0 -200Q60 -206 108 -164Q152 -120 112 -66Q0 -112 -112 -66Z',
      cloth,
      ink,
    ) +
    fillPath(
      'M-120 -96Q-40 -160 60 -194L76 -188Q-30 -140 -112 -74ZM-60 -104Q30 -150 128 -140L130 -126Q40 -134 -34 -94Z',
      '#C3AC80',
    ) +
    fillPath(drawStrands(random, [-116, -120, -60, -180], [-40, -110, 60, -170], 8, 2.4, 4), '#A8905F') +
    jewel(0, -142, 13, paletteColors.forest) +
    feather(4, -152, -12)(random);

export interface HatLook {
  cloth?: string;
  cut?: string;
  band?: string;
  feather?: boolean;
}

/** A soft hat with a brim. */
export const brimmedHat =
  ({
    cloth = '#2B2A33',
    cut = '#6A6874',
    band = paletteColors.madder,
    feather: plumed,
  }: HatLook = {}): Headgear =>
  (random) =>
    (plumed ? feather(70, -120, 24, '#3F5A36', '#9DB072')(random) : '') +
    drawOutlinedShape('M-88 -96Q-96 -190 -50 -204Q0 -186 50 -204Q96 -190 88 -96Z', cloth, ink) +
    drawOutlinedShape(
      'M-158 -78Q-120 -116 0 -116Q120 -116 158 -78Q80 -74 0 -78Q-80 -74 -158 -78Z',
      cloth,
      ink,
    ) +
    fillPath('M-89 -108Q0 -126 89 -108V-130Q0 -148 -89 -130Z', band) +
    fillPath(
      drawStrands(random, [-70, -184, -20, -184], [-76, -140, -20, -146], 5, 3.4) +
        taperedStroke(-140, -84, -0.12, 120, 3),
      cut,
    );

export const topHat =
  (cloth = '#28252C', cut = '#77747F', band = '#55535E'): Headgear =>
  (random) =>
    drawOutlinedShape('M-88 -90L-98 -262Q0 -290 98 -262L88 -90Z', cloth, ink) +
    fillPath('M-90 -108Q0 -130 90 -108L92 -142Q0 -164 -92 -142Z', band) +
    fillPath(drawStrands(random, [-86, -254, -30, -266], [-80, -152, -30, -160], 6, 4), cut) +
    drawOutlinedShape(
      'M-146 -92Q-120 -120 0 -114Q120 -120 146 -92Q120 -70 0 -80Q-120 -70 -146 -92Z',
      cloth,
      ink,
    ) +
    fillPath(taperedStroke(-136, -92, -0.08, 130, 3.4), cut);

/** The peaked cap of a uniform. */
export const officerCap =
  (cloth: string = paletteColors.indigo, band: string = madder): Headgear =>
  (random) =>
    drawOutlinedShape('M-96 -92L-120 -166Q0 -212 120 -166L96 -92Z', cloth, ink) +
    fillPath(
      drawStrands(random, [-104, -158, 0, -186], [-88, -122, 0, -140], 7, 3),
      paletteColors.indigoLight,
    ) +
    drawOutlinedShape('M-98 -74Q0 -116 98 -74L98 -112Q0 -154 -98 -112Z', band, ink, 5) +
    drawOutlinedShape('M-88 -74Q0 -112 88 -74Q60 -40 0 -44Q-60 -40 -88 -74Z', ink, ink, 4) +
    fillPath(taperedStroke(-64, -70, -0.15, 84, 3, 3), '#8E8078') +
    badge(0, -130, 0.85);

export const kerchief =
  (cloth = '#8E2F26', pattern: readonly string[] = [parchmentLight, goldLight]): Headgear =>
  () =>
    `<path d="M0 -168Q-128 -160 -118 -10Q-116 76 -66 132L0 168L66 132Q116 76 118 -10Q128 -160 0 -168ZM0 -112Q82 -106 86 -20Q88 60 50 112Q24 134 0 134Q-24 134 -50 112Q-88 60 -86 -20Q-82 -106 0 -112Z" fill-rule="evenodd" fill="${cloth}" stroke="${ink}" stroke-width="6"/>` +
    createArray(9, (i) => {
      const angle = (i - 4) * 0.36;
      return placeDrawing(
        Math.sin(angle) * 103,
        -24 - Math.cos(angle) * 116,
        1,
        drawStitches(createStitchMotif(14, 2, 2), 5, pattern, 0, 0, 'cross'),
        angle * 57,
      );
    }).join('');

const flower = (petals: string, heart: string, size: number) =>
  `<g stroke="${ink}" stroke-width="2.5">${createArray(5, (k) =>
    drawCircle(Math.sin(k * 1.257) * size, -6 - Math.cos(k * 1.257) * size, size * 0.76, petals),
  ).join('')}</g>` + drawCircle(0, -6, size * 0.58, heart);

export const flowerWreath =
  (first: string = madder, second: string = parchmentLight): Headgear =>
  () =>
    createArray(9, (i) => {
      const angle = (i - 4) * 0.3;
      return placeDrawing(
        Math.sin(angle) * 104,
        -38 - Math.cos(angle) * 108,
        1,
        fillPath('M-16 6Q-30 -6 -22 -20Q-8 -12 -8 4ZM16 6Q30 -6 22 -20Q8 -12 8 4Z', forest) +
          (i % 2 ? flower(second, gold, 8.5) : flower(first, goldLight, 10.5)),
        angle * 57,
      );
    }).join('');

/** A laurel wreath of golden leaves for a singer or winner. */
export const laurelWreath =
  (light: string = goldLight, dark: string = gold): Headgear =>
  () =>
    [-1, 1]
      .flatMap((side) =>
        createArray(8, (i) => {
          const angle = -Math.PI / 2 + side * (0.16 + i * 0.2);
          return placeDrawing(
            Math.cos(angle) * 112,
            -26 + Math.sin(angle) * 116,
            1.15,
            drawOutlinedShape('M0 -24Q13 -4 0 17Q-13 -4 0 -24Z', i % 2 ? dark : light, ink, 4),
            angle * 57.3 + 90 + side * 62,
          );
        }),
      )
      .join('');

export const glasses: Headgear = () =>
  `<g fill="none" stroke="${ink}" stroke-width="5">` +
  `<circle cx="-38" cy="-8" r="29"/><circle cx="39" cy="-8" r="29"/><path d="M-9 -12Q0 -20 10 -12M-67 -12L-92 -18M68 -12L92 -18"/></g>`;

/** Glasses without arms, on a cord. */
export const pinceNez: Headgear = () =>
  `<g fill="none" stroke="${ink}" stroke-width="5"><circle cx="-38" cy="-4" r="27"/><circle cx="39" cy="-4" r="27"/>` +
  `<path d="M-12 -12Q0 -24 13 -12"/><path d="M66 0Q96 60 84 150" stroke-width="3"/></g>`;

/** Two pieces of headgear, one worn over the other. */
export const combineHeadgear =
  (...parts: readonly Headgear[]): Headgear =>
  (random) =>
    parts.map((part) => part(random)).join('');
