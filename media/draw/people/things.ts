import {
  at,
  circle,
  disc,
  embroider,
  fill,
  frieze,
  gouge,
  line,
  palette,
  rect,
  times,
  words,
  type Random,
} from '../kit';
import { lionBody, lionCrown, lionDetails, lionFace, lionMane, lionTailLine } from '../lion';
import { cross } from './headgear';
import { outlined, strands } from './strands';
import type { Skin } from './tones';

const {
  ink,
  gold,
  goldDark,
  goldLight,
  madder,
  madderLight,
  forest,
  forestDark,
  parchment,
  parchmentLight,
  oak,
} = palette;

/** Something a person holds, or that stands behind: one large thing that tells who it is. */
export type Thing = (skin: Skin, random: Random) => string;

const wood = '#6B4630';
const woodCut = '#B58452';
const steel = '#C9CEC8';
const steelShade = '#7D878B';

/** A closed hand about a rod: four fingers from the front. */
export const fist = (skin: Skin, x: number, y: number, scale = 1, turn = 0) =>
  at(
    x,
    y,
    scale,
    fill('M-30 -34Q-36 -6 -28 30Q0 42 26 30Q36 0 28 -34Q0 -44 -30 -34Z', ink) +
      times(
        4,
        (i) =>
          fill(
            `M-26 ${-32 + i * 16}Q-4 ${-39 + i * 16} 22 ${-31 + i * 16}Q29 ${-24 + i * 16} 22 ${-19 + i * 16}Q0 ${-23 + i * 16} -24 ${-19 + i * 16}Q-32 ${-26 + i * 16} -26 ${-32 + i * 16}Z`,
            skin.light,
          ) + fill(gouge(2, -25 + i * 16, 0.05, 22, 2.4), skin.shade),
      ).join(''),
    turn,
  );

/** A hand that carries something from below, thumb over its edge. */
const palm = (skin: Skin, x: number, y: number, scale = 1, turn = 0) =>
  at(
    x,
    y,
    scale,
    outlined(
      'M-44 -8Q-20 6 18 0Q44 -8 48 -24Q58 -18 54 0Q46 30 22 44L26 90H-28L-26 48Q-48 30 -44 -8Z',
      skin.light,
      ink,
      5,
    ) +
      fill('M24 40Q48 26 53 -4Q40 14 14 18Q18 60 14 88H24Z', skin.shade) +
      fill(gouge(-30, 12, 0.3, 40, 2.4) + gouge(-22, 24, 0.25, 34, 2.2), skin.deep),
    turn,
  );

const lyreFrame = 'M-44 100Q-98 10 -56 -66Q-44 -104 -78 -122M44 100Q98 10 56 -66Q44 -104 78 -122M-70 -70H70';

/** The lyre of Orpheus, without the hand that plays it. */
export const lyreAlone =
  line(lyreFrame, ink, 28, 'stroke-linecap="round"') +
  line(lyreFrame, gold, 17, 'stroke-linecap="round"') +
  line(lyreFrame, goldLight, 6, 'stroke-linecap="round" transform="translate(-3 -2)"') +
  [-30, -15, 0, 15, 30].map((x) => line(`M${x} -66V92`, ink, 3.4)).join('') +
  outlined('M-56 84Q0 70 56 84L48 132Q0 146 -48 132Z', gold, ink, 6) +
  fill('M-30 96Q0 88 30 96L26 120Q0 128 -26 120Z', goldDark) +
  circle(0, 108, 9, madder, `stroke="${ink}" stroke-width="3"`) +
  circle(-80, -124, 11, goldLight, `stroke="${ink}" stroke-width="5"`) +
  circle(80, -124, 11, goldLight, `stroke="${ink}" stroke-width="5"`);

export const lyre =
  (x = 146, y = 142, scale = 1, turn = 12): Thing =>
  (skin) =>
    at(x, y, scale, lyreAlone, turn) + fist(skin, x + 62, y + 80, 1.1, turn);

/** The horse-tail on a spear that went before a khan. */
export const horsetail =
  (x = -184): Thing =>
  (skin, random) =>
    outlined(`M${x - 7} -236H${x + 7}L${x + 16} 330H${x}Z`, wood, ink, 5) +
    fill(gouge(x + 2, -220, 1.55, 520, 2.4), woodCut) +
    outlined(`M${x} -292L${x + 15} -250L${x} -222L${x - 15} -250Z`, steel, ink, 5) +
    outlined(
      `M${x - 12} -214H${x + 14}Q${x + 60} -170 ${x + 58} -90Q${x + 66} -30 ${x + 40} 26L${x + 34} 2L${x + 20} 40L${x + 12} 8L${x - 4} 34L${x - 10} 0L${x - 30} 14Q${x - 44} -60 ${x - 34} -130Q${x - 30} -180 ${x - 12} -214Z`,
      parchmentLight,
      ink,
      5,
    ) +
    fill(strands(random, [x - 10, -200, x + 14, -200], [x - 24, 0, x + 42, 6], 10, 3.6, -10), '#A88A5C') +
    circle(x + 1, -214, 15, gold, `stroke="${ink}" stroke-width="5"`) +
    fist(skin, x + 6, 206, 1.15, -3);

/** A silver-mounted cup raised in a toast. */
export const goblet =
  (x = 176, y = 132, metal = '#BFC6C8', shade = '#7D878B'): Thing =>
  (skin, random) =>
    at(
      x,
      y,
      1.15,
      outlined(
        'M-60 -92Q0 -112 60 -92Q64 -26 18 -4L14 34Q40 42 42 58H-42Q-40 42 -14 34L-18 -4Q-64 -26 -60 -92Z',
        metal,
        ink,
      ) +
        fill('M22 -98Q44 -98 58 -91Q62 -28 16 -6L12 32L4 32V-4Q34 -30 22 -98Z', shade) +
        fill('M-56 -88Q0 -108 56 -88Q0 -70 -56 -88Z', '#6E1A16') +
        fill('M-58 -66Q0 -46 58 -66L56 -50Q0 -30 -56 -50Z', gold) +
        [-34, 0, 34]
          .map((gx) => circle(gx, -50 + (gx ? -3 : 4), 6.5, madder, `stroke="${ink}" stroke-width="2.5"`))
          .join('') +
        fill(strands(random, [-46, -44, -20, -36], [-26, -10, -14, -8], 3, 3), parchmentLight),
      4,
    ) + fist(skin, x, y + 46, 1.1, 6);

/** A staff that ends in a cross. */
export const sceptre: Thing = (skin) =>
  at(
    206,
    110,
    1,
    outlined('M-6 -40H6V230H-6Z', goldLight, ink, 5) +
      `<g stroke="${ink}" stroke-width="11" stroke-linejoin="round">${cross(0, -34, 92, gold, 15)}</g>` +
      cross(0, -34, 92, goldLight, 15),
    7,
  ) + fist(skin, 200, 216, 1.15, 8);

/** The globe with a cross: all the land is his. */
export const orb =
  (x = 160, y = 164, r = 56): Thing =>
  (skin) =>
    palm(skin, x + 4, y + r - 4, 1.2) +
    `<g stroke="${ink}" stroke-width="11" stroke-linejoin="round">${cross(x, y - r + 8, 74, gold, 13)}</g>` +
    cross(x, y - r + 8, 74, goldLight, 13) +
    circle(x, y, r, palette.indigoLight, `stroke="${ink}" stroke-width="6"`) +
    fill(
      `M${x + r * 0.3} ${y - r * 0.92}Q${x + r * 0.55} ${y} ${x - r * 0.1} ${y + r * 0.95}Q${x + r} ${y + r * 0.7} ${x + r * 0.95} ${y}Q${x + r * 0.9} ${y - r * 0.7} ${x + r * 0.3} ${y - r * 0.92}Z`,
      palette.indigo,
    ) +
    fill(
      `M${x - r} ${y - 9}Q${x} ${y + 16} ${x + r} ${y - 9}V${y + 9}Q${x} ${y + 34} ${x - r} ${y + 9}Z`,
      gold,
    ) +
    fill(`M${x - 9} ${y - r + 2}H${x + 9}V${y + 6}H${x - 9}Z`, gold) +
    fill(gouge(x - r * 0.66, y - r * 0.3, -0.9, r * 0.55, 6, -4), parchmentLight) +
    circle(x, y + 9, 8, madder, `stroke="${ink}" stroke-width="3"`);

export const sword =
  (x = -186, turn = -8, blade = 344): Thing =>
  (skin) =>
    at(
      x,
      200,
      1,
      outlined(`M-14 -40V${-blade + 60}Q-4 ${-blade + 14} 10 ${-blade}L14 -40Z`, steel, ink) +
        fill(`M2 -44V${-blade + 20}L10 ${-blade + 4}L11 -44Z`, steelShade) +
        outlined('M-54 -50H54V-30H-54Z', gold, ink) +
        circle(0, 46, 14, gold, `stroke="${ink}" stroke-width="5"`),
      turn,
    ) + fist(skin, x + 2, 204, 1.15, turn);

/** Two swords that cross high over the heads of brothers in arms. */
export const crossedSwords: Thing = () => {
  const blade =
    outlined('M-15 320V-250L0 -286L15 -250V320Z', steel, ink) + fill('M2 320V-274L12 -248V320Z', steelShade);
  return at(0, -20, 1, blade, 38) + at(0, -20, 1, blade, -38);
};

/** A curved sabre, raised. */
export const sabre =
  (x = -188, turn = -4, scale = 0.94): Thing =>
  (skin) =>
    at(
      x,
      196,
      scale,
      outlined('M-12 -36Q-34 -190 24 -372Q34 -220 16 -36Z', steel, ink) +
        fill('M4 -40Q-6 -190 24 -350Q26 -210 14 -40Z', steelShade) +
        line('M-34 -34Q-58 20 -14 52', ink, 15) +
        line('M-34 -34Q-58 20 -14 52', gold, 7) +
        outlined('M-44 -48H38L32 -28H-40Z', gold, ink),
      turn,
    ) + fist(skin, x + 2, 204, 1.15, turn);

/** A round or pointed shield held before the breast, with a sign on it. */
export const shield =
  (sign: string, field: string = madder, cut: string = madderLight, x = 132, y = 176): Thing =>
  (_, random) =>
    at(
      x,
      y,
      1,
      outlined('M-96 -96Q0 -124 96 -96Q104 30 0 122Q-104 30 -96 -96Z', gold, ink, 7) +
        fill('M-80 -82Q0 -106 80 -82Q86 20 0 100Q-86 20 -80 -82Z', field) +
        fill(
          times(16, () => gouge(-66 + random() * 110, -76 + random() * 100, 1.4, 34 + random() * 20, 3)).join(
            '',
          ),
          cut,
        ) +
        sign,
      6,
    );

/** The golden lion, painted: on shields, flags and towers. */
export const lionRampant = (colour: string, cut: string = goldDark, scale = 1) =>
  at(
    0,
    0,
    scale,
    lionTailLine(colour, ink) +
      lionBody.map((part) => outlined(part, colour, ink, 5)).join('') +
      outlined(lionMane, cut, ink, 5) +
      outlined(lionFace, colour, ink, 5) +
      outlined(lionCrown, goldLight, ink, 4) +
      lionDetails(ink, colour),
  );

const letters = (x: number, y: number, rows: number, width: number, colour: string = ink, gap = 15) =>
  fill(
    times(rows, (i) => {
      let path = '';
      for (let at = 0; at < width - 8;) {
        const w = 9 + ((i * 7 + at) % 5) * 5;
        path += rect(x + at, y + i * gap, Math.min(w, width - at), 4.4);
        at += w + 6;
      }
      return path;
    }).join(''),
    colour,
  );

/** A closed book with a word or sign on its cover. */
export const closedBook =
  (title: string, cover = '#7A1F1A', x = 150, y = 176): Thing =>
  (skin) =>
    at(
      x,
      y,
      1.12,
      outlined('M-62 -84H66V92H-62Z', parchmentLight, ink, 6) +
        outlined('M-72 -92H56V84H-72Z', cover, ink, 7) +
        line('M-58 -78H42V70H-58Z', gold, 4) +
        (title
          ? title
              .split('\n')
              .map((row, i, rows) =>
                words(-8, -6 + (i - (rows.length - 1) / 2) * 30, row, {
                  size: Math.min(30, 128 / row.length),
                  colour: goldLight,
                  weight: 900,
                }),
              )
              .join('')
          : cross(-8, 48, 92, goldLight, 12)),
      10,
    ) + fist(skin, x - 56, y + 66, 1.05, -14);

/** The first letter of the oldest Slavonic script: a cross with feet at its arms. */
const az = 'M-62 -54V22M-90 -24H-34M-94 -24V-10M-30 -24V-10M-78 22H-46';

/** An open book turned to the reader. */
export const openBook =
  (letter: string | 'glagolitic' = 'А', x = 100, y = 196, scale = 0.96): Thing =>
  (skin) =>
    at(
      x,
      y,
      scale,
      outlined('M-132 -64L0 -40L132 -64V72L0 100L-132 72Z', '#7A1F1A', ink, 6) +
        outlined(
          'M-120 -78Q-52 -92 0 -56V84Q-52 50 -120 60ZM120 -78Q52 -92 0 -56V84Q52 50 120 60Z',
          parchmentLight,
          ink,
          5,
        ) +
        (letter === 'glagolitic'
          ? line(az, madder, 9, 'stroke-linecap="round" stroke-linejoin="round"')
          : words(-62, 12, letter, { size: 74, colour: madder, weight: 900 })) +
        fill(times(6, (i) => gouge(20, -42 + i * 17, -0.16, 82, 2.6)).join(''), ink) +
        fill(gouge(-104, 30, 0.14, 88, 2.6) + gouge(-104, 46, 0.14, 88, 2.6), ink),
      -6,
    ) + fist(skin, x + 92 * scale, y + 66 * scale, 1, 18);

/** A goose quill about to write. */
export const quill =
  (x = -166, y = 196, turn = 18): Thing =>
  (skin, random) =>
    at(
      x,
      y,
      1.2,
      outlined('M-4 60L-8 -40Q-50 -140 6 -230Q48 -150 14 -40L4 60Z', parchmentLight, ink, 5) +
        fill(
          gouge(0, 60, -1.55, 270, 3) +
            strands(random, [2, -50, 6, -200], [26, -90, 22, -196], 9, 1.8) +
            strands(random, [-2, -50, 2, -200], [-26, -90, -14, -196], 9, 1.8),
          '#8A6A4A',
        ),
      turn,
    ) + fist(skin, x + 4, y + 20, 1.1, turn);

/** A flag on a pole behind the head, with words along its upper edge. */
export const flag =
  (text: string, cloth: string = forest, cut: string = forestDark, sign = ''): Thing =>
  (skin, random) =>
    outlined(
      'M-214 -262Q-120 -300 -20 -256T190 -262Q250 -280 330 -262V46Q230 20 170 40T-20 44Q-120 10 -196 44Z',
      cloth,
      ink,
      7,
    ) +
    fill(
      times(44, () =>
        gouge(
          -190 + random() * 470,
          -250 + random() * 270,
          1.5 + (random() - 0.5) * 0.2,
          30 + random() * 60,
          3,
        ),
      ).join(''),
      cut,
    ) +
    (text
      ? '<defs><path id="flagWords" d="M-186 -192Q-110 -226 -20 -188T190 -192Q240 -208 300 -194"/></defs>' +
        `<text font-family="Alegreya" font-weight="900" font-size="33" fill="${goldLight}" letter-spacing="1"><textPath href="#flagWords" startOffset="6">${text}</textPath></text>` +
        line('M-212 -246Q-120 -284 -20 -240T190 -246Q250 -264 330 -246', gold, 5)
      : '') +
    sign +
    outlined('M-222 -330H-206L-186 330H-204Z', wood, ink) +
    fill(gouge(-212, -290, 1.54, 570, 2.4), woodCut);

/** The hand on the pole of a flag. */
export const flagHand: Thing = (skin) => fist(skin, -196, 196, 1.2, -4);

/** A letter with a seal, and marks no ink has made. */
export const bloodyLetter: Thing = (skin, random) =>
  at(
    146,
    160,
    1,
    outlined('M-88 -104L84 -96L92 96L-80 104L-76 40L-86 0Z', parchmentLight, ink, 6) +
      letters(-64, -78, 8, 130, '#7A1F1A') +
      fill(
        'M-50 22Q-24 4 8 16Q40 8 56 30Q66 52 40 62L44 84L34 62Q10 74 -8 62L-10 92L-20 60Q-56 52 -50 22Z',
        '#A3211A',
      ) +
      fill(
        times(7, () => disc(-60 + random() * 120, 60 + random() * 30, 3 + random() * 3)).join(''),
        '#A3211A',
      ) +
      fill(gouge(-30, 28, 0.1, 44, 4), '#D8604A'),
    8,
  ) + fist(skin, 82, 226, 1.1, 24);

const globeLands =
  'M-40 -52Q-16 -66 6 -54L16 -36L-2 -28L-8 -8L-30 -14L-50 -26ZM-34 8L-14 6L-4 28L-18 58L-30 40ZM26 -34L56 -40Q70 -14 66 10L44 20L34 -2L20 -10Z';

/** A school globe on its foot. */
export const globe: Thing = (skin) =>
  palm(skin, 156, 280, 1.1) +
  at(
    150,
    160,
    1.02,
    outlined('M-50 104H50L38 84H8V70H-8V84H-38Z', wood, ink, 5) +
      line('M-58 -58A84 84 0 0 0 54 66', ink, 17) +
      line('M-58 -58A84 84 0 0 0 54 66', gold, 8) +
      circle(4, -6, 74, palette.seaLight, `stroke="${ink}" stroke-width="6"`) +
      fill('M34 -72Q64 0 10 66Q70 62 76 -2Q74 -50 34 -72Z', palette.sea) +
      at(4, -6, 1, fill(globeLands, '#E3BE6E', `stroke="${ink}" stroke-width="3"`)) +
      line('M-68 -6Q4 18 78 -6M4 -80Q-34 -6 4 68', ink, 2.4) +
      fill(gouge(-48, -36, -0.8, 34, 5, -3), parchmentLight),
    6,
  );

/** The head of a horse looks over the shoulder. */
export const horseBehind =
  (coat = '#EFE0BD', shade = '#C3A678', mane = '#8A6A4A'): Thing =>
  (_, random) =>
    at(
      128,
      -52,
      1.08,
      outlined(
        'M-92 240Q-84 60 -38 -36Q-30 -92 0 -118L2 -156L24 -128L42 -150L46 -112Q66 -84 74 -44L110 54Q120 90 96 102Q70 112 54 92L30 50Q24 130 60 240Z',
        coat,
        ink,
        7,
      ) +
        fill(
          'M30 50Q4 40 -8 6Q0 90 10 240H60Q24 130 30 50ZM84 -10L110 54Q120 90 96 102Q92 60 70 20Z',
          shade,
        ) +
        outlined(
          'M0 -118Q-74 -110 -110 0Q-140 90 -134 240H-84Q-84 60 -38 -36Q-30 -92 0 -118Z',
          mane,
          ink,
          6,
        ) +
        fill(strands(random, [-14, -108, -44, -20], [-128, 60, -96, 200], 12, 4.4, -10), '#D9B882') +
        fill('M24 -58Q38 -68 52 -54Q46 -42 34 -44Q26 -48 24 -58Z', ink) +
        circle(36, -57, 3, parchmentLight) +
        fill(disc(98, 74, 6) + gouge(74, 92, -0.2, 34, 3), ink) +
        line('M-26 -50Q30 -14 64 -66M22 44Q60 42 92 16M34 -24L50 40', '#7A1F1A', 10) +
        circle(48, 38, 9, gold, `stroke="${ink}" stroke-width="4"`),
    );

/** The bell that called the villages to rise. */
export const bellBehind: Thing = (skin, random) =>
  at(
    176,
    -110,
    1.12,
    outlined('M-12 -96H12V-70H-12Z', wood, ink, 5) +
      outlined(
        'M0 -78Q44 -74 46 -24Q48 28 84 58L80 74H-80L-84 58Q-48 28 -46 -24Q-44 -74 0 -78Z',
        gold,
        ink,
        6,
      ) +
      fill('M14 -74Q44 -66 46 -24Q48 28 84 58L80 74H30Q32 20 20 -20Z', goldDark) +
      fill('M-50 6Q0 22 50 6L54 20Q0 38 -54 20Z', ink) +
      fill(strands(random, [-30, -50, -10, -64], [-60, 50, -26, 60], 4, 4, 6), goldLight) +
      circle(4, 86, 15, ink),
    -14,
  ) +
  line('M198 -10Q214 90 198 330', ink, 15) +
  line('M198 -10Q214 90 198 330', '#C9A66B', 7) +
  fist(skin, 206, 150, 1.15, 4);

/** A halo of gold with short cuts along its rim. */
export const halo: Thing = () =>
  circle(0, -40, 196, gold, `stroke="${ink}" stroke-width="6"`) +
  circle(0, -40, 180, 'none', `stroke="${madder}" stroke-width="7"`) +
  fill(
    times(72, (i) => {
      const angle = (i / 72) * Math.PI * 2;
      return gouge(Math.cos(angle) * 150, -40 + Math.sin(angle) * 150, angle, 22, 2.4);
    }).join(''),
    goldDark,
  );

/** Towers on a hill, and fire over them. */
export const burningTowers: Thing = (_, random) => {
  const tower = (x: number, y: number, w: number, h: number) =>
    outlined(
      `M${x - w / 2} ${y}V${y - h}H${x - w / 2 + w * 0.2}V${y - h + 12}H${x - w * 0.1}V${y - h}H${x + w * 0.1}V${y - h + 12}H${x + w * 0.3}V${y - h}H${x + w / 2}V${y}Z`,
      '#5B2A24',
      ink,
      5,
    ) + fill(rect(x - 5, y - h * 0.6, 10, 22), '#F2B84E');
  const flame = (x: number, y: number, s: number) =>
    at(
      x,
      y,
      s,
      fill('M-40 10Q-58 -40 -22 -76Q-24 -50 -8 -50Q-14 -96 22 -126Q14 -90 36 -70Q60 -36 38 10Z', '#E0702C') +
        fill('M-22 10Q-32 -20 -10 -42Q-6 -26 4 -28Q6 -54 18 -64Q16 -40 26 -28Q34 -8 22 10Z', '#F8D068'),
    );
  return (
    flame(-214, -60, 1.2) +
    flame(-150, -92, 1) +
    flame(196, -84, 1.3) +
    flame(250, -40, 1) +
    tower(-236, 140, 74, 190) +
    tower(-160, 140, 62, 236) +
    tower(168, 140, 66, 230) +
    tower(244, 140, 76, 180) +
    fill(
      times(22, () => gouge(-280 + random() * 560, -260 + random() * 120, -1.2, 12 + random() * 12, 3)).join(
        '',
      ),
      '#F8D068',
    )
  );
};

/** Mountains and a sun behind a wanderer. */
export const peaks =
  (snow = parchmentLight, rock = '#3F6A64', shade = '#28494A'): Thing =>
  (_, random) =>
    outlined('M-340 200L-250 20L-214 44L-150 -96L-108 -40L-60 -70L40 200Z', rock, ink, 5) +
    fill('M-150 -96L-108 -40L-60 -70L40 200H-60L-110 60L-90 20L-130 -10L-118 -50Z', shade) +
    outlined('M60 200L150 -20L196 -120L250 -30L340 120V200Z', rock, ink, 5) +
    fill('M196 -120L250 -30L340 120V200H250L212 80L230 30L196 -20Z', shade) +
    fill(
      'M-150 -96L-180 -28L-164 -36L-150 -14L-136 -40L-122 -26L-116 -50ZM196 -120L164 -44L180 -54L194 -30L208 -56L226 -40L232 -60Z',
      snow,
    ) +
    fill(
      strands(random, [-250, 40, -170, -20], [-290, 190, -140, 190], 8, 3.6) +
        strands(random, [150, 0, 190, -20], [100, 190, 200, 190], 6, 3.4),
      '#7FA39A',
    );

/** A long staff in the hand. */
export const staff =
  (x = -208, crook = false): Thing =>
  (skin) =>
    (crook
      ? line(
          `M${x} 330L${x - 6} -120Q${x - 10} -206 ${x + 44} -206Q${x + 92} -200 ${x + 76} -150`,
          ink,
          25,
          'stroke-linecap="round"',
        ) +
        line(
          `M${x} 330L${x - 6} -120Q${x - 10} -206 ${x + 44} -206Q${x + 92} -200 ${x + 76} -150`,
          wood,
          14,
          'stroke-linecap="round"',
        ) +
        line(`M${x - 4} 330L${x - 10} -120Q${x - 12} -210 ${x + 44} -210`, woodCut, 3)
      : outlined(`M${x - 10} -190Q${x} -206 ${x + 10} -190L${x + 14} 330H${x - 4}Z`, wood, ink, 5) +
        fill(gouge(x - 2, -180, 1.55, 490, 2.6), woodCut)) + fist(skin, x + 4, 190, 1.15, -3);

/** A white bird with open wings. */
export const birdBeside =
  (x = 190, y = -150, scale = 1.1, colour: string = parchmentLight): Thing =>
  () =>
    at(
      x,
      y,
      scale,
      outlined(
        'M84 -18Q62 -32 46 -16Q10 -30 -36 -72Q-26 -30 4 -2Q-40 24 -98 18L-52 32L-88 52Q-36 46 12 22Q26 44 16 70Q52 42 54 4Q70 0 84 -18Z',
        colour,
        ink,
        5.5,
      ) +
        circle(66, -14, 3.4, ink) +
        fill('M82 -20L100 -14L82 -8Z', '#C8602E') +
        fill(
          gouge(-14, -42, 0.75, 50, 3) + gouge(-26, 22, -0.2, 50, 3) + gouge(22, 40, -1.1, 30, 2.6),
          '#A88A5C',
        ),
    );

/** A sheaf of ripe wheat in the arm. */
export const sheaf: Thing = (skin, random) => {
  const ear = (angle: number, length: number) => {
    const grains = times(7, (i) => {
      const y = -length - i * 15;
      return gouge(0, y + 12, -1.57 - 0.5, 26, 6) + gouge(0, y + 12, -1.57 + 0.5, 26, 6);
    }).join('');
    return at(
      170,
      250,
      1,
      line(`M0 0V${-length}`, ink, 8) +
        line(`M0 0V${-length}`, '#C9963C', 4) +
        `<g stroke="${ink}" stroke-width="5" stroke-linejoin="round">${fill(grains, '#E3B44E')}</g>` +
        fill(grains, '#E3B44E') +
        fill(times(3, (i) => gouge(0, -length - 80, -1.57 + (i - 1) * 0.2, 46, 1.8)).join(''), ink),
      angle,
    );
  };
  return (
    [-12, 34, 0, 24, 12].map((angle, i) => ear(angle, 128 + (i % 3) * 24 + random() * 10)).join('') +
    outlined('M112 236Q170 260 232 232L236 262Q170 290 110 264Z', madder, ink, 5) +
    fist(skin, 150, 262, 1.1, 50)
  );
};

/** A notebook and a pencil: what was seen is written down. */
export const notebook =
  (title = 'ЗАПИСКИ'): Thing =>
  (skin) =>
    at(
      136,
      176,
      1.02,
      outlined('M-78 -84L78 -92L86 88L-70 96Z', oak, ink, 7) +
        outlined('M-64 -74L68 -80L74 76L-58 82Z', parchment, ink, 4) +
        words(0, -36, title, { size: 22, colour: madder, weight: 900 }) +
        letters(-44, -14, 5, 104, ink, 17),
      8,
    ) +
    fist(skin, 70, 236, 1.1, 30) +
    at(
      226,
      138,
      0.9,
      outlined('M-9 -96H9V44L0 68L-9 44Z', '#D9A93A', ink, 4) +
        fill('M-9 44H9L0 68Z', '#F1DDAE') +
        fill('M-4 57H4L0 68Z', ink) +
        fill(rect(-9, -96, 18, 16), madder),
      28,
    );

/** A loaf-round drum of names: a scroll hanging open with rows of writing and a seal. */
export const scroll =
  (colour: string = ink, seal: string = madder): Thing =>
  (skin) =>
    at(
      172,
      176,
      1.12,
      outlined('M-70 -104H74V112Q40 96 0 110T-70 112Z', parchmentLight, ink, 6) +
        letters(-50, -74, 9, 104, colour, 16) +
        outlined('M-84 -126H88V-98H-84Z', '#D9C79C', ink, 5) +
        outlined('M-94 -130H-80V-94H-94ZM84 -130H98V-94H84Z', wood, ink, 4) +
        line('M2 104V134', madder, 7) +
        circle(2, 140, 21, seal, `stroke="${ink}" stroke-width="5"`) +
        cross(2, 152, 24, '#E9A878', 5),
      4,
    ) + fist(skin, 96, 72, 1, 80);

/** A stitched ribbon under a portrait of somebody modest, who needs no thing. */
export const nothing: Thing = () => '';

/** A pair of storeyed smoke clouds and an engine: the railway comes. */
export const engineBehind: Thing = (_, random) =>
  at(
    176,
    60,
    1.35,
    times(5, (i) =>
      circle(10 + i * 26, -130 - i * 18, 22 + i * 7, parchmentLight, `stroke="${ink}" stroke-width="5"`),
    ).join('') +
      times(5, (i) => circle(10 + i * 26, -130 - i * 18, 19 + i * 7, parchmentLight)).join('') +
      outlined('M-12 -60L-18 -106H26L20 -60Z', '#2F3336', ink, 5) +
      circle(10, 0, 66, '#3F4A50', `stroke="${ink}" stroke-width="7"`) +
      circle(10, 0, 49, '#596268', `stroke="${gold}" stroke-width="6"`) +
      fill(strands(random, [-26, -26, 0, -36], [-30, 20, -10, 30], 4, 4), '#AEB5B2') +
      circle(10, -4, 13, goldLight, `stroke="${ink}" stroke-width="5"`) +
      outlined('M-70 74H92L104 120H-82Z', madder, ink, 6) +
      fill(times(7, (i) => rect(-60 + i * 23, 80, 8, 34)).join(''), madderLight) +
      circle(-46, 58, 12, goldLight, `stroke="${ink}" stroke-width="4"`) +
      circle(66, 58, 12, goldLight, `stroke="${ink}" stroke-width="4"`),
  );

/** A band of stitches across the foot of a picture. */
export const stitchedFoot =
  (seed: number, threads: readonly string[]): Thing =>
  () =>
    embroider(frieze(seed, 77, 3, 3), 7.5, threads, 0, 272, 'cross');

export const several =
  (...things: readonly Thing[]): Thing =>
  (skin, random) =>
    things.map((thing) => thing(skin, random)).join('');

export const placed =
  (thing: Thing, x: number, y: number, scale = 1, turn = 0): Thing =>
  (skin, random) =>
    at(x, y, scale, thing(skin, random), turn);
