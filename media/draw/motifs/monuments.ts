import { arch, circle, clipped, disc, fill, gouge, n, polygon, rect, times } from '../kit';
import {
  brick,
  copper,
  copperCut,
  cream,
  darkCut,
  glow,
  gold,
  goldCut,
  ink,
  iron,
  ironCut,
  paleStone,
  red,
  rose,
  shade,
  slate,
  stone,
  white,
} from './colours';
import { figure, together, type Figure } from './figure';
import { courses, cross, dome, openings, roof, windows } from './parts';

/** Steps of a plinth, widest below. */
const steps = (width: number, count: number, height = 9, colour = stone) =>
  times(count, (i) => {
    const w = width - i * 18;
    return (
      fill(rect(-w / 2, -(i + 1) * height, w, height), colour) +
      fill(rect(-w / 2, -(i + 1) * height + height - 2.5, w, 2.5), shade(colour, 0.6))
    );
  }).join('');

/** The tower of freedom on the Shipka pass, a lion over its door. */
export const freedomTower = (): Figure =>
  figure(210, 300, (random) => {
    const body = polygon([
      [-62, -18],
      [-46, -262],
      [46, -262],
      [62, -18],
    ]);
    return (
      steps(200, 2) +
      fill(body, paleStone) +
      clipped(
        body,
        courses(-60, -250, 110, 230, shade(paleStone, 0.26), random, { step: 13, stone: 18, most: 0.7 }) +
          fill(
            polygon([
              [22, -262],
              [46, -262],
              [62, 0],
              [30, 0],
            ]),
            shade(paleStone),
          ),
      ) +
      fill(
        polygon([
          [-86, -18],
          [-78, -74],
          [78, -74],
          [86, -18],
        ]),
        paleStone,
      ) +
      fill(
        polygon([
          [50, -18],
          [46, -74],
          [78, -74],
          [86, -18],
        ]),
        shade(paleStone),
      ) +
      fill(rect(-54, -274, 108, 14), paleStone) +
      times(5, (i) => fill(rect(-54 + i * 23.6, -288, 13, 16), paleStone)).join('') +
      fill(rect(-54, -262, 108, 3), ink) +
      fill(openings(3, -34, 24, (x) => arch(x, -206, 11, 34)) + arch(-4, -18, 28, 46), ink) +
      `<g transform="translate(-4 -78) scale(.62)">${lionBody}</g>`
    );
  });

const lionBody =
  fill(
    'M-66 0V-10L-54 -14L-50 -44Q-58 -54 -52 -66Q-44 -88 -22 -86Q-2 -84 0 -64Q22 -62 44 -54Q64 -46 62 -16L66 -10V0H42L40 -22Q24 -30 8 -26L10 -10L18 -6V0H-8L-14 -28L-28 -30L-30 -10L-24 -6V0Z',
    '#7B5A2E',
  ) +
  fill('M58 -34Q84 -40 80 -66Q78 -78 90 -80Q92 -54 62 -24Z', '#7B5A2E') +
  fill(
    gouge(-42, -80, 1.9, 34, 3) +
      gouge(-30, -84, 1.75, 46, 3.4) +
      gouge(-18, -84, 1.6, 46, 3.2) +
      gouge(-8, -78, 1.5, 38, 2.6) +
      gouge(14, -56, 0.3, 34, 2.4) +
      gouge(-46, -60, 0.2, 10, 2),
    goldCut,
  );

export const lion = (): Figure =>
  figure(170, 130, () => steps(160, 2, 14) + `<g transform="translate(0 -28)">${lionBody}</g>`);

/** The saucer of concrete on Buzludzha with its starred tower. */
export const saucer = (): Figure =>
  figure(
    400,
    250,
    () =>
      fill(
        polygon([
          [96, 0],
          [102, -232],
          [146, -232],
          [152, 0],
        ]),
        paleStone,
      ) +
      fill(
        polygon([
          [130, 0],
          [130, -232],
          [146, -232],
          [152, 0],
        ]),
        shade(paleStone),
      ) +
      fill(star5(124, -198, 17), red) +
      fill(
        polygon([
          [-110, -2],
          [-128, -40],
          [92, -40],
          [74, -2],
        ]),
        shade(paleStone, 0.5),
      ) +
      fill('M-196 -74Q-196 -62 -128 -38H92Q160 -62 160 -74Z', shade(paleStone, 0.3)) +
      fill('M-196 -74Q-190 -92 -150 -96H114Q154 -92 160 -74Z', paleStone) +
      fill('M-128 -96Q-18 -140 92 -96Z', paleStone) +
      fill('M-18 -118Q50 -118 92 -96H30Z', shade(paleStone)) +
      fill(
        openings(15, -180, 144, (x) => rect(x - 7, -88, 13, 12)),
        ink,
      ) +
      fill(times(11, (i) => gouge(-150 + i * 26, -68, 0.5 - Math.abs(i - 5) * 0.02, 26, 2)).join(''), cream) +
      fill(rect(-34, -38, 32, 38), ink),
  );

export const star5 = (x: number, y: number, r: number) =>
  polygon(
    times(10, (i) => [
      x + Math.sin((i * Math.PI) / 5) * (i % 2 ? r * 0.42 : r),
      y - Math.cos((i * Math.PI) / 5) * (i % 2 ? r * 0.42 : r),
    ]),
  );

export const obelisk = ({
  height = 210,
  crest = 'star',
  wall = white,
}: { height?: number; crest?: 'star' | 'cross' | 'flame' | 'wreath'; wall?: string } = {}): Figure =>
  figure(
    130,
    height + 40,
    () =>
      steps(124, 3) +
      fill(rect(-30, -62, 60, 36), wall) +
      fill(rect(12, -62, 18, 36), shade(wall)) +
      fill(
        polygon([
          [-21, -62],
          [-13, -height],
          [0, -height - 22],
          [13, -height],
          [21, -62],
        ]),
        wall,
      ) +
      fill(
        polygon([
          [5, -62],
          [4, -height],
          [0, -height - 22],
          [13, -height],
          [21, -62],
        ]),
        shade(wall),
      ) +
      (crest === 'star'
        ? fill(star5(-5, -height * 0.74, 9), red)
        : crest === 'cross'
          ? cross(0, -height - 18, 30, gold, 4)
          : crest === 'flame'
            ? fill(
                `M0 ${-height - 54}Q16 ${-height - 30} 8 ${-height - 16}Q0 ${-height - 8} -8 ${-height - 16}Q-14 ${-height - 32} 0 ${-height - 54}Z`,
                gold,
              )
            : `<circle cx="-5" cy="${n(-height * 0.72)}" r="9" fill="none" stroke="${gold}" stroke-width="4"/>`) +
      fill(rect(-22, -52, 30, 3) + rect(-22, -46, 24, 3) + rect(-22, -40, 28, 3), ink),
  );

/** The white cross above Vratsa, seen from half the Danube plain. */
export const greatCross = (): Figure =>
  figure(200, 290, (random) => {
    const form = 'M-24 -26L-20 -154H-66V-198H-20V-262H20V-198H66V-154H20L24 -26Z';
    return (
      steps(190, 3) +
      fill(form, white) +
      clipped(
        form,
        courses(-66, -262, 130, 240, shade(white, 0.3), random, { step: 14, stone: 18 }) +
          fill(rect(7, -262, 18, 240) + rect(50, -198, 16, 46), shade(white)),
      ) +
      fill(rect(-20, -60, 28, 3) + rect(-20, -52, 22, 3), ink)
    );
  });

type Pose = 'speaker' | 'flag' | 'soldier' | 'book' | 'gladiator' | 'sabre';

/** A person of bronze on a stone block; what is held tells who it is. */
export const statue = (pose: Pose = 'speaker', { block = 84 }: { block?: number } = {}): Figure =>
  figure(120, block + 160, () => {
    const metal = copper;
    const held: Record<Pose, string> = {
      speaker: fill('M16 -96L46 -116L50 -110L20 -82Z', metal),
      flag:
        fill(rect(28, -176, 5, 176), metal) +
        fill('M32 -176Q54 -186 74 -172Q92 -162 106 -174V-122Q88 -112 70 -122Q52 -132 32 -124Z', red) +
        fill(gouge(40, -164, 0.15, 56, 3) + gouge(42, -144, 0.1, 56, 3), lightOn),
      soldier: fill('M30 -150L34 -150L36 0H29Z', metal) + fill('M30 -150L32 -182L35 -150Z', iron),
      book:
        fill('M10 -84L40 -92L46 -66L16 -58Z', white) +
        fill(gouge(18, -80, -0.24, 20, 1.6) + gouge(20, -73, -0.24, 20, 1.6), ink),
      gladiator:
        fill('M14 -92L48 -132L54 -127L22 -82Z', metal) +
        fill('M46 -122L62 -164L68 -162L56 -120Z', iron) +
        circle(-30, -62, 22, metal) +
        circle(-30, -62, 15, copperCut),
      sabre:
        fill('M14 -92L40 -124L46 -120L22 -82Z', metal) +
        fill('M40 -118Q44 -156 70 -172Q58 -146 48 -116Z', ironCut),
    };
    return (
      steps(116, 2) +
      fill(
        polygon([
          [-34, -18],
          [-30, -block],
          [30, -block],
          [34, -18],
        ]),
        paleStone,
      ) +
      fill(
        polygon([
          [12, -18],
          [11, -block],
          [30, -block],
          [34, -18],
        ]),
        shade(paleStone),
      ) +
      fill(rect(-36, -block - 6, 72, 8), paleStone) +
      fill(rect(-24, -block * 0.6, 28, 3) + rect(-24, -block * 0.5, 22, 3), ink) +
      `<g transform="translate(0 ${-block - 6})">` +
      held[pose] +
      fill(
        'M-18 0L-14 -46L-22 -52L-24 -88Q-20 -104 -4 -104H8Q22 -102 24 -88L20 -52L14 -46L20 0H6L1 -40L-4 0Z',
        metal,
      ) +
      fill('M-24 -92Q-36 -62 -28 -40L-20 -42Q-22 -64 -14 -84Z', metal) +
      circle(2, -118, 13, metal) +
      fill('M-11 -120Q-8 -136 4 -134Q17 -132 15 -118Q6 -126 -11 -120Z', shade(metal, 0.5)) +
      fill(
        gouge(-14, -96, 1.5, 40, 2.6) + gouge(-10, -44, 1.7, 38, 2.2) + gouge(-6, -122, 1.4, 10, 2),
        copperCut,
      ) +
      '</g>'
    );
  });
const lightOn = '#E58A62';

/** A low memorial of stone slabs with a flame before it. */
export const memorialWall = ({ figures = true }: { figures?: boolean } = {}): Figure =>
  figure(
    300,
    190,
    (random) =>
      steps(290, 2) +
      fill('M-120 -18V-120L-70 -168L-22 -124V-18Z', paleStone) +
      fill('M-22 -18V-124L32 -180L52 -92V-18Z', shade(paleStone, 0.24)) +
      fill('M52 -18V-92L112 -126L124 -18Z', paleStone) +
      fill('M98 -18L100 -120L112 -126L124 -18Z', shade(paleStone)) +
      courses(-114, -110, 84, 88, shade(paleStone, 0.4), random, { most: 0.4 }) +
      (figures
        ? times(4, (i) => {
            const x = -92 + i * 42;
            const y = -32 - (i % 2) * 8;
            return (
              circle(x, y - 46, 7, shade(paleStone, 0.6)) +
              fill(
                `M${x - 10} ${y}L${x - 9} ${y - 34}Q${x} ${y - 42} ${x + 9} ${y - 34}L${x + 10} ${y}Z`,
                shade(paleStone, 0.6),
              )
            );
          }).join('')
        : '') +
      fill(rect(-16, -32, 32, 14), iron) +
      fill('M0 -76Q16 -52 10 -38Q0 -28 -10 -38Q-16 -54 0 -76Z', glow) +
      fill('M0 -58Q7 -46 4 -38Q0 -34 -4 -38Q-7 -46 0 -58Z', red),
  );

/** Bells of all countries hung in a half circle round tall pylons: the Banner of Peace. */
export const bellsOfPeace = (): Figure =>
  figure(340, 250, () => {
    const bell = (x: number, y: number, s: number) =>
      `<g transform="translate(${n(x)} ${n(y)}) scale(${s})">${fill('M-12 0Q-9 -8 -9 -18Q-8 -28 0 -28Q8 -28 9 -18Q9 -8 12 0Z', gold) + fill(gouge(-4, -24, 1.7, 20, 2), goldCut) + circle(0, 2, 3, ink)}</g>`;
    const pylon = (x: number, h: number) =>
      fill(
        polygon([
          [x - 13, 0],
          [x - 9, -h],
          [x + 9, -h - 12],
          [x + 13, 0],
        ]),
        white,
      ) +
      fill(
        polygon([
          [x + 3, 0],
          [x + 2, -h - 7],
          [x + 9, -h - 12],
          [x + 13, 0],
        ]),
        shade(white),
      );
    return (
      pylon(-34, 220) +
      pylon(34, 220) +
      pylon(-76, 150) +
      pylon(76, 150) +
      [-190, -150, -110, -70]
        .map((y) => fill(rect(-36, y, 72, 4), iron) + bell(-14, y + 32, 1) + bell(16, y + 32, 1))
        .join('') +
      fill(
        'M-166 0Q-160 -58 -90 -62V-54Q-150 -50 -156 0ZM166 0Q160 -58 90 -62V-54Q150 -50 156 0Z',
        paleStone,
      ) +
      [-150, -126, -102, 102, 126, 150].map((x) => bell(x, -14 - (170 - Math.abs(x)) * 0.3, 0.9)).join('')
    );
  });

/** The steel sign in the meadows of Uzana: the very middle of Bulgaria. */
export const middleMark = (): Figure =>
  figure(
    150,
    230,
    () =>
      steps(140, 2) +
      fill('M-44 -18L-8 -150L-2 -150L-26 -18ZM44 -18L8 -150L2 -150L26 -18Z', iron) +
      fill(gouge(-36, -22, -1.3, 120, 2.4) + gouge(30, -22, -1.82, 120, 2.4), ironCut) +
      circle(0, -172, 32, red) +
      fill('M-32 -172a32 32 0 0 1 9 -22Q0 -182 23 -194a32 32 0 0 1 9 22Q0 -160 -32 -172Z', white) +
      fill('M-30 -162Q0 -150 30 -162a32 32 0 0 1 -60 0Z', copper) +
      fill(rect(-3, -226, 6, 26), gold),
  );

/** The television tower above the firs of Pamporovo. */
export const televisionTower = (): Figure =>
  figure(
    130,
    330,
    () =>
      fill('M-11 0L-7 -190H7L11 0Z', white) +
      fill('M2 0L2 -190H7L11 0Z', shade(white)) +
      fill('M-46 -206H46L32 -176H-32Z', paleStone) +
      fill(rect(-50, -220, 100, 16), ink) +
      fill(
        openings(9, -48, 48, (x) => rect(x - 4, -217, 8, 10)),
        glow,
      ) +
      fill('M-42 -220H42L30 -238H-30Z', paleStone) +
      fill('M-18 -238H18L12 -258H-12Z', white) +
      times(5, (i) => fill(rect(-4, -328 + i * 14, 8, 14), i % 2 ? white : red)).join('') +
      fill('M-50 0V-26H50V0Z', stone) +
      fill(
        openings(5, -46, 46, (x) => rect(x - 5, -19, 10, 11)),
        ink,
      ),
  );

/** Two white balls of a radar station on a round summit. */
export const radarDomes = (): Figure =>
  figure(260, 170, () => {
    const ball = (x: number, y: number, r: number) =>
      circle(x, y, r, white) +
      clipped(
        disc(x, y, r),
        fill(
          `M${n(x + r * 0.2)} ${n(y - r)}Q${n(x + r * 0.9)} ${n(y)} ${n(x)} ${n(y + r)}H${n(x + r)}V${n(y - r)}Z`,
          shade(white),
        ) +
          times(
            3,
            (i) =>
              `<path d="M${n(x - r)} ${n(y - r * 0.5 + i * r * 0.5)}q${n(r)} ${n(r * 0.18)} ${n(2 * r)} 0" fill="none" stroke="${darkCut(white, 0.5)}" stroke-width="2"/>`,
          ).join(''),
      );
    return (
      fill(rect(-100, -48, 84, 48) + rect(24, -64, 70, 64), paleStone) +
      fill(rect(-40, -48, 24, 48) + rect(70, -64, 24, 64), shade(paleStone)) +
      fill(
        openings(4, -98, -42, (x) => rect(x - 5, -36, 9, 14)) +
          openings(3, 28, 68, (x) => rect(x - 5, -48, 9, 14)),
        ink,
      ) +
      ball(-58, -84, 42) +
      ball(58, -106, 48) +
      fill(rect(-4, -130, 4, 130) + rect(-14, -120, 24, 3) + rect(-11, -106, 18, 3), iron)
    );
  });

/** A weather station on a summit: a stone house, a mast, instruments. */
export const weatherStation = ({ storeys = 2 }: { storeys?: number } = {}): Figure =>
  figure(210, 90 + storeys * 40, (random) => {
    const h = storeys * 40;
    return (
      fill(rect(70, -h - 86, 4, h + 86) + rect(58, -h - 74, 28, 3) + rect(62, -h - 56, 20, 3), iron) +
      circle(58, -h - 76, 4, red) +
      fill(rect(-80, -h, 130, h), stone) +
      courses(-80, -h, 104, h, '#7E6149', random, { step: 10, stone: 14, most: 0.7 }) +
      fill(rect(22, -h, 28, h), shade(stone, 0.5)) +
      times(storeys, (i) =>
        windows(4, -76, 20, -12 - i * 40, 13, 18, { frame: white, random, lit: 0.4 }),
      ).join('') +
      roof(-90, 60, -h + 2, 30, 20, random, { roof: slate, cut: white }) +
      fill(rect(-56, -h - 48, 12, 24), stone)
    );
  });

/** The telescopes of Rozhen under their white domes. */
export const observatory = (): Figure =>
  figure(300, 210, () => {
    const cupola = (x: number, r: number, h: number) =>
      fill(rect(x - r * 0.86, -h, r * 1.72, h), white) +
      fill(rect(x + r * 0.3, -h, r * 0.56, h), shade(white)) +
      fill(`M${n(x - r)} ${-h}A${r} ${r} 0 0 1 ${n(x + r)} ${-h}Z`, paleStone) +
      fill(
        `M${n(x + r * 0.28)} ${n(-h - r * 0.96)}A${r} ${r} 0 0 1 ${n(x + r)} ${-h}H${n(x + r * 0.46)}Q${n(x + r * 0.5)} ${n(-h - r * 0.6)} ${n(x + r * 0.28)} ${n(-h - r * 0.96)}Z`,
        shade(paleStone),
      ) +
      fill(
        `M${n(x - r * 0.46)} ${n(-h - r * 0.88)}L${n(x - r * 0.1)} ${n(-h - r * 0.995)}L${n(x + r * 0.02)} ${n(-h - r * 0.2)}H${n(x - r * 0.3)}Z`,
        ink,
      ) +
      fill(rect(x - r - 4, -h - 3, 2 * r + 8, 6), ink);
    const tube = `<g transform="translate(-58 -150) rotate(-24)">${fill(rect(-9, -44, 18, 50), ironCut) + fill(rect(1, -44, 8, 50), iron)}</g>`;
    return (
      cupola(92, 38, 62) +
      cupola(-54, 76, 74) +
      tube +
      fill(rect(-10, -40, 80, 40), white) +
      fill(
        openings(4, -6, 62, (x) => rect(x - 5, -28, 10, 16)),
        glow,
      ) +
      fill(arch(-62, 0, 22, 40), ink)
    );
  });

/** The planetarium of Smolyan: a low shell round a ball full of stars. */
export const planetarium = (): Figure =>
  figure(
    290,
    180,
    () =>
      fill('M-84 -52A84 92 0 0 1 84 -52Z', '#5F82C4') +
      fill(
        [
          [-50, -84, 5],
          [-16, -118, 7],
          [22, -92, 5],
          [48, -76, 4],
          [-30, -70, 3.4],
          [6, -66, 3],
          [30, -122, 3.4],
          [-58, -64, 3],
        ]
          .map(([x, y, r]) => star5(x!, y!, r!))
          .join(''),
        '#FBE7A0',
      ) +
      fill('M-138 0V-34Q-138 -52 -118 -52H118Q138 -52 138 -34V0Z', white) +
      fill('M104 0V-52H118Q138 -52 138 -34V0Z', shade(white)) +
      fill(
        openings(9, -130, 100, (x) => arch(x, 0, 20, 36)),
        ink,
      ) +
      `<ellipse cx="0" cy="-96" rx="132" ry="20" fill="none" stroke="${gold}" stroke-width="5" transform="rotate(-14 0 -96)"/>` +
      circle(112, -130, 9, rose),
  );

/** The Panorama of Pleven: rings of concrete raised on bayonets. */
export const panorama = (): Figure =>
  figure(
    300,
    210,
    () =>
      fill(
        openings(11, -116, 116, (x) =>
          polygon([
            [x - 4, 0],
            [x - 2, -52],
            [x + 2, -52],
            [x + 4, 0],
          ]),
        ),
        iron,
      ) +
      fill('M-128 -30L-142 -56H142L128 -30Z', paleStone) +
      fill('M-118 -56L-132 -84H132L118 -56Z', white) +
      fill('M-108 -84L-122 -112H122L108 -84Z', paleStone) +
      fill('M-98 -112L-112 -140H112L98 -112Z', white) +
      [-30, -56, -84, -112]
        .map((y, i) =>
          fill(
            `M${60 - i * 8} ${y}L${74 - i * 8} ${y - 27}H${142 - i * 10}L${128 - i * 10} ${y}Z`,
            shade(white),
          ),
        )
        .join('') +
      fill(
        rect(-128, -32, 256, 4) +
          rect(-120, -58, 240, 4) +
          rect(-110, -86, 220, 4) +
          rect(-100, -114, 200, 4),
        ink,
      ) +
      fill(
        polygon([
          [-8, -140],
          [0, -206],
          [8, -140],
        ]),
        iron,
      ) +
      fill(rect(-22, -30, 44, 30), ink),
  );

/** Stone arches over a river; one high span for a humpback. */
export const bridge = ({
  width = 420,
  arches = 3,
  hump = 34,
  height = 78,
  wall = stone,
}: { width?: number; arches?: number; hump?: number; height?: number; wall?: string } = {}): Figure =>
  figure(width, height + hump, (random) => {
    const half = width / 2;
    const top = (x: number) => -height - hump * Math.cos((x / half) * (Math.PI / 2));
    const deck = times(17, (i) => [-half + (width * i) / 16, top(-half + (width * i) / 16)] as const);
    const body = polygon([[-half, 0], ...deck, [half, 0]]);
    const span = (x: number, grow: number) => {
      const share = 1 - Math.abs(x / half) * 0.42;
      const w = (width / arches) * 0.8 * (arches === 1 ? 0.72 : share) + grow;
      const h = Math.min(-top(x) - 14, w * (arches === 1 ? 0.54 : 1.1)) + grow;
      return `M${n(x - w / 2)} 1V${n(-Math.max(0, h - w / 2))}A${n(w / 2)} ${n(Math.min(w / 2, h))} 0 0 1 ${n(x + w / 2)} ${n(-Math.max(0, h - w / 2))}V1Z`;
    };
    return (
      fill(body, wall) +
      clipped(
        body,
        courses(-half, -height - hump, width, height + hump, shade(wall, 0.3), random, {
          step: 11,
          stone: 16,
          most: 0.6,
        }),
      ) +
      fill(
        openings(arches, -half, half, (x) => span(x, 12)),
        shade(wall, 0.3),
      ) +
      fill(
        openings(arches, -half, half, (x) => span(x, 0)),
        '#34505A',
      ) +
      `<path d="${'M' + deck.map(([x, y]) => `${n(x)} ${n(y)}`).join('L')}" fill="none" stroke="${darkCut(wall, 0.6)}" stroke-width="6"/>`
    );
  });

/** The covered bridge of Lovech, a street with roofs over the Osam. */
export const coveredBridge = (): Figure =>
  together(
    [bridge({ width: 440, arches: 4, hump: 0, height: 54 }), 0],
    [
      figure(
        440,
        110,
        (random) =>
          fill(rect(-214, -62, 428, 62), cream) +
          fill(
            openings(11, -210, 210, (x) => arch(x, -8, 24, 42)),
            ink,
          ) +
          fill(rect(-214, -8, 428, 8), brick) +
          roof(-224, 224, -60, 30, 22, random, {}, 12) +
          fill(rect(-40, -108, 80, 48), cream) +
          fill(
            openings(3, -38, 38, (x) => arch(x, -68, 14, 26)),
            ink,
          ) +
          roof(-50, 50, -106, 26, 24, random),
      ),
      0,
      -54,
    ],
  );

/** The synagogue of Sofia: an octagon under a great dome between small turrets. */
export const synagogue = (): Figure =>
  figure(
    260,
    260,
    () =>
      fill('M-92 -126L-70 -160H70L92 -126Z', white) +
      `<path d="M-70 -158Q-66 -232 0 -240Q66 -232 70 -158Z" fill="${slate}"/>` +
      fill(times(7, (i) => gouge(-12 + i * 4, -232, 2.25 - i * 0.23, 66, 2.6)).join(''), '#B9B0A0') +
      fill(rect(-2, -262, 4, 24), gold) +
      fill(star5(0, -262, 0.1), gold) +
      fill(rect(-112, -128, 224, 128), cream) +
      fill(times(6, (i) => rect(-112, -120 + i * 20, 224, 6)).join(''), brick) +
      fill(rect(78, -128, 34, 128), shade(cream)) +
      [-104, 104]
        .map(
          (x) =>
            fill(rect(x - 17, -150, 34, 150), cream) +
            fill(times(7, (i) => rect(x - 17, -142 + i * 20, 34, 6)).join(''), brick) +
            dome(x, -150, 19, { roof: copper, cut: copperCut, top: 'ball' }),
        )
        .join('') +
      circle(0, -92, 27, white, `stroke="${ink}" stroke-width="4"`) +
      fill(
        polygon([
          [0, -114],
          [19, -81],
          [-19, -81],
        ]) +
          polygon([
            [0, -70],
            [19, -103],
            [-19, -103],
          ]),
        blueGlass,
      ) +
      fill(
        openings(3, -62, 62, (x) => arch(x, 0, 32, 50)),
        ink,
      ) +
      fill(
        openings(3, -62, 62, (x) => arch(x, -2, 12, 28)),
        glow,
      ),
  );
const blueGlass = '#2C4F86';

/** A mosque beside its minaret. */
export const mosque = (): Figure =>
  figure(
    260,
    260,
    (random) =>
      fill(rect(70, -214, 22, 214), paleStone) +
      fill(rect(84, -214, 8, 214), shade(paleStone)) +
      times(5, (i) => fill(rect(70, -190 + i * 36, 22, 7), brick)).join('') +
      fill(rect(62, -170, 38, 8), paleStone) +
      fill('M66 -214L81 -256L96 -214Z', slate) +
      dome(-40, -112, 44, { roof: slate, cut: '#B9B0A0', top: 'ball' }) +
      dome(30, -92, 24, { roof: slate, cut: '#B9B0A0', top: 'none' }) +
      dome(-104, -92, 20, { roof: slate, cut: '#B9B0A0', top: 'none' }) +
      fill(rect(-124, -92, 186, 92), paleStone) +
      courses(-124, -92, 150, 90, brick, random, { step: 12, stone: 18, most: 0.8 }) +
      fill(rect(38, -92, 24, 92), shade(paleStone)) +
      fill(openings(4, -116, 36, (x) => arch(x, -40, 13, 30)) + arch(-40, 0, 30, 34), ink),
  );

/** Post mill of the coast with its sails of laths. */
export const windmill = (): Figure =>
  figure(
    190,
    230,
    () =>
      fill('M-36 0L-30 -132H30L36 0Z', '#8A5A3C') +
      fill(times(9, (i) => gouge(-28 + i * 7, -128, Math.PI / 2, 122, 1.6)).join(''), '#C99A6A') +
      fill('M14 0L12 -132H30L36 0Z', shade('#8A5A3C', 0.5)) +
      fill('M-42 -128L0 -176L42 -128Z', slate) +
      fill(arch(-6, 0, 22, 38), ink) +
      `<g transform="translate(0 -128) rotate(20)">` +
      times(
        4,
        (i) =>
          `<g transform="rotate(${i * 90})">${fill(rect(-2.5, -98, 5, 98), ink) + fill(rect(2, -96, 24, 72), cream) + fill(times(6, (k) => rect(2, -96 + k * 14, 24, 2)).join('') + rect(13, -96, 2, 72), ink)}</g>`,
      ).join('') +
      circle(0, 0, 8, ink) +
      '</g>',
  );

export const lighthouse = (): Figure =>
  figure(
    110,
    250,
    () =>
      fill('M-28 0L-18 -186H18L28 0Z', white) +
      fill('M-27 -22L-24.5 -62H24.5L27 -22ZM-22 -104L-20 -144H20L22 -104Z', red) +
      fill('M8 0L6 -186H18L28 0Z', shade(white)) +
      fill(rect(-26, -192, 52, 7), ink) +
      fill(rect(-15, -220, 30, 28), glow) +
      fill(rect(-1.5, -220, 3, 28) + rect(-15, -220, 3, 28) + rect(12, -220, 3, 28), ink) +
      fill('M-22 -219L0 -244L22 -219Z', red) +
      fill(arch(-4, 0, 16, 28) + arch(-3, -82, 8, 14), ink),
  );

/** A mill wheel turned by a chute of water, beside its workshop. */
export const waterMill = (): Figure =>
  figure(330, 210, (random) => {
    const spokes = times(
      12,
      (i) =>
        `<g transform="rotate(${i * 30})">${fill(rect(-3, -78, 6, 78), '#8A5A3C') + fill(rect(-13, -86, 26, 12), '#5A3628')}</g>`,
    ).join('');
    return (
      fill(rect(-150, -64, 190, 64), stone) +
      courses(-150, -64, 190, 64, '#7E6149', random, { step: 11, stone: 16, most: 0.6 }) +
      fill(rect(-158, -132, 206, 68), white) +
      fill(rect(-158, -132, 206, 6) + rect(-158, -70, 206, 7), '#5A3628') +
      windows(4, -150, 30, -78, 20, 36, { frame: '#8A5A3C', random, lit: 0.5 }) +
      fill(arch(-96, 0, 32, 50), ink) +
      roof(-176, 66, -130, 48, 40, random, { roof: slate, cut: '#A99A86' }, 12) +
      fill('M44 -176L164 -164V-154L44 -166Z', '#5A3628') +
      fill('M44 -178L164 -166V-170L44 -184Z', '#BFE0DC') +
      `<g transform="translate(96 -74)"><circle r="76" fill="none" stroke="#5A3628" stroke-width="11"/><circle r="76" fill="none" stroke="#A9744C" stroke-width="3"/>${spokes}${circle(0, 0, 12, ink)}</g>` +
      fill(
        times(9, (i) => gouge(150 + i * 3.4, -164 + i * 3, 1.55, 110 + random() * 40, 3.4)).join(''),
        '#E4F2EA',
      )
    );
  });

/** Planks on two ropes between walls of rock. */
export const footbridge = (): Figure =>
  figure(
    340,
    70,
    () =>
      `<path d="M-170 -62Q0 -24 170 -62" fill="none" stroke="#5A3628" stroke-width="4"/>` +
      fill(
        times(23, (i) => {
          const x = -165 + i * 15;
          const y = -26 + (1 - (x / 170) ** 2) * 22;
          return polygon([
            [x - 6, y],
            [x + 6, y + 0.6],
            [x + 6, y + 7],
            [x - 6, y + 6],
          ]);
        }).join(''),
        '#A9744C',
      ) +
      fill(
        times(12, (i) => {
          const x = -160 + i * 29;
          const y = 1 - (x / 170) ** 2;
          return rect(x, -62 + y * 19, 2.4, 36 + y * 4);
        }).join(''),
        '#5A3628',
      ),
  );
