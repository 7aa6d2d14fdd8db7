import {
  at,
  circle,
  disc,
  distinctMotif,
  embroider,
  fill,
  gouge,
  n,
  palette,
  polygon,
  rect,
  times,
  type Point,
} from '../kit';
import {
  blue,
  brick,
  copper,
  cream,
  darkCut,
  gold,
  goldCut,
  ink,
  iron,
  ironCut,
  leaf,
  leafCut,
  paleStone,
  petal,
  red,
  rose,
  shade,
  stone,
  white,
  wood,
  woodCut,
} from './colours';
import { figure, type Figure } from './figure';
import { star5 } from './monuments';

/** What the museums are proud of. Each stands alone, large enough for a plinth or a stamp. */

const edged = (d: string, colour: string, width = 4) =>
  `<path d="${d}" fill="${colour}" stroke="${ink}" stroke-width="${width}" stroke-linejoin="round"/>`;

export const jug = ({
  metal = '#B9BEC0',
  cut = white,
  band = gold,
}: { metal?: string; cut?: string; band?: string } = {}): Figure =>
  figure(
    150,
    220,
    () =>
      `<path d="M34 -176Q84 -170 72 -118Q64 -86 44 -78" fill="none" stroke="${ink}" stroke-width="17"/><path d="M34 -176Q84 -170 72 -118Q64 -86 44 -78" fill="none" stroke="${metal}" stroke-width="9"/>` +
      edged(
        'M-28 -208H40L30 -180Q22 -158 40 -138Q62 -104 50 -58Q40 -18 24 -14L30 0H-30L-24 -14Q-42 -18 -52 -58Q-64 -104 -38 -138Q-20 -158 -26 -180L-44 -212Z',
        metal,
      ) +
      fill('M-54 -96H53L54 -70H-55Z', band) +
      fill(
        times(7, (i) =>
          polygon([
            [-50 + i * 15, -72],
            [-43 + i * 15, -94],
            [-36 + i * 15, -72],
          ]),
        ).join(''),
        ink,
      ) +
      fill(gouge(-22, -200, 1.5, 40, 4) + gouge(-36, -130, 1.75, 36, 5) + gouge(-44, -62, 1.3, 40, 5), cut) +
      fill(gouge(36, -128, 1.45, 30, 5) + gouge(38, -62, 1.8, 40, 5), darkCut(metal, 0.6)),
  );

export const amphora = ({ clay = '#B9683F' }: { clay?: string } = {}): Figure =>
  figure(
    150,
    240,
    () =>
      `<path d="M-20 -206Q-66 -204 -50 -148M20 -206Q66 -204 50 -148" fill="none" stroke="${ink}" stroke-width="17"/><path d="M-20 -206Q-66 -204 -50 -148M20 -206Q66 -204 50 -148" fill="none" stroke="${clay}" stroke-width="9"/>` +
      edged(
        'M-24 -232H24L18 -204L20 -176Q64 -156 56 -104Q44 -44 12 -18V0H-12V-18Q-44 -44 -56 -104Q-64 -156 -20 -176L-18 -204Z',
        clay,
      ) +
      fill('M-57 -128H57L55 -106H-56Z', ink) +
      fill(times(8, (i) => rect(-50 + i * 13, -122, 7, 9)).join(''), cream) +
      fill(
        gouge(-10, -220, 1.57, 40, 3) + gouge(-40, -156, 1.8, 24, 4) + gouge(-42, -98, 1.1, 60, 5),
        '#EBB07C',
      ),
  );

/** A drinking horn of gold that ends in the head of a stag. */
export const rhyton = (): Figure =>
  figure(
    220,
    230,
    () =>
      edged(
        'M-82 -222H6L0 -150Q-2 -104 40 -90L52 -104Q66 -112 78 -98L104 -72Q108 -58 92 -54L60 -50Q10 -36 -36 -74Q-72 -110 -82 -222Z',
        gold,
      ) +
      edged(
        'M56 -106Q44 -132 52 -156Q62 -142 68 -146Q66 -130 72 -112ZM40 -96Q20 -118 28 -142L40 -126L52 -132Q46 -114 56 -104Z',
        gold,
        3.5,
      ) +
      fill('M-84 -226H8V-212H-84Z', goldCut) +
      fill('M-78 -196H4L3 -186H-77Z', ink) +
      circle(78, -80, 4, ink) +
      fill(
        gouge(-66, -178, 1.35, 90, 6) + gouge(-48, -178, 1.3, 100, 5) + gouge(-26, -66, 0.35, 60, 4),
        goldCut,
      ) +
      fill(times(5, (i) => disc(-46 + i * 10, -164, 4)).join(''), darkCut(gold, 0.7)) +
      edged('M-46 0L-34 -44Q-20 -60 -4 -48L24 0Z', wood, 3),
  );

export const wreath = (): Figure =>
  figure(
    230,
    210,
    () =>
      times(26, (i) => {
        const side = i % 2 ? 1 : -1;
        const t = Math.floor(i / 2) / 13;
        const a = Math.PI / 2 + side * (0.25 + t * 2.6);
        const x = Math.cos(a) * 84;
        const y = -104 + Math.sin(a) * 84;
        return (
          `<g stroke="${ink}" stroke-width="2.6">${fill(gouge(x, y, a + side * 1.9, 44, 13), gold) + fill(gouge(x, y, a + side * 1.1, 38, 11), gold)}</g>` +
          fill(gouge(x, y, a + side * 1.9, 30, 2.5), goldCut)
        );
      }).join('') + circle(0, -20, 12, red, `stroke="${ink}" stroke-width="3"`),
  );

export const ring = (): Figure =>
  figure(
    190,
    220,
    () =>
      circle(0, -74, 72, gold, `stroke="${ink}" stroke-width="5"`) +
      circle(0, -74, 50, paleStone, `stroke="${ink}" stroke-width="5"`) +
      edged('M-50 -190L-34 -212H34L50 -190L40 -136H-40Z', gold) +
      edged(disc(0, -172, 28), red) +
      fill('M-14 -164L-10 -178L-16 -186L-4 -184L4 -190L12 -182L16 -166L8 -160L4 -168L-4 -160Z', goldCut) +
      fill(gouge(-58, -104, 1.2, 60, 5) + gouge(-30, -200, 0, 50, 3), goldCut),
  );

export const helmet = (): Figure =>
  figure(
    180,
    230,
    () =>
      edged(
        'M0 -222L10 -196Q66 -170 66 -96L62 -30L34 -14V-78Q20 -96 0 -78Q-20 -96 -34 -78V-14L-62 -30L-66 -96Q-66 -170 -10 -196Z',
        iron,
      ) +
      fill('M-5 -196H5V-60L0 -44L-5 -60Z', gold) +
      fill('M-66 -110Q0 -136 66 -110V-96Q0 -120 -66 -96Z', gold) +
      fill(
        gouge(-20, -184, 2.1, 60, 5) + gouge(-50, -88, 1.5, 54, 5) + gouge(-30, -176, 2.2, 50, 3),
        ironCut,
      ) +
      fill(times(7, (i) => disc(-54 + i * 18, -105 - Math.sin((i / 6) * Math.PI) * 12, 2.6)).join(''), ink),
  );

/** A saint on a golden board. */
export const icon = ({ robe = red }: { robe?: string } = {}): Figure =>
  figure(
    190,
    240,
    () =>
      edged(rect(-88, -236, 176, 236), wood, 5) +
      fill(rect(-72, -220, 144, 204), gold) +
      fill(times(22, (i) => gouge(0, -134, (i / 22) * 2 * Math.PI, 70, 2)).join(''), goldCut) +
      fill('M-64 -16Q-60 -78 -22 -88H22Q60 -78 64 -16Z', robe) +
      fill('M-14 -88H14L20 -16H-20Z', white) +
      fill(gouge(-44, -70, 1.7, 50, 4) + gouge(44, -70, 1.4, 50, 4), '#E9A878') +
      circle(0, -134, 46, goldCut, `stroke="${ink}" stroke-width="4"`) +
      edged(
        'M-22 -146Q-22 -176 0 -176Q22 -176 22 -146L20 -118Q14 -92 0 -88Q-14 -92 -20 -118Z',
        '#D9A070',
        3,
      ) +
      fill(
        'M-24 -144Q-24 -182 0 -180Q24 -182 24 -144Q14 -162 0 -162Q-14 -162 -24 -144ZM-20 -120Q-16 -84 0 -80Q16 -84 20 -120Q8 -106 0 -108Q-8 -106 -20 -120Z',
        ink,
      ) +
      fill(gouge(-14, -136, 0, 10, 2.4) + gouge(5, -136, 0, 10, 2.4) + gouge(0, -134, 1.57, 16, 1.8), ink),
  );

/** An open book of old letters. */
export const book = ({ letter = 'А' }: { letter?: string } = {}): Figure =>
  figure(
    260,
    170,
    () =>
      edged('M-126 -120L0 -96L126 -120V-8L0 20L-126 -8Z', red, 5) +
      edged(
        'M-114 -134Q-50 -146 0 -112V4Q-50 -26 -114 -18ZM114 -134Q50 -146 0 -112V4Q50 -26 114 -18Z',
        white,
      ) +
      fill(
        times(6, (i) => gouge(22, -98 + i * 14, -0.18, 74, 2)).join('') +
          times(4, (i) => gouge(-54, -78 + i * 14, 0.14, 40, 2)).join(''),
        ink,
      ) +
      `<text x="-78" y="-66" font-family="Alegreya" font-weight="900" font-size="58" text-anchor="middle" fill="${brick}">${letter}</text>` +
      fill(gouge(-98, -34, 0.12, 80, 2), ink),
  );

/** A mosaic: small stones about a picture. */
const mosaic = (picture: string): Figure =>
  figure(240, 240, () => {
    const tesserae = (r: number, count: number, colour: string) =>
      fill(
        times(count, (i) => {
          const a = (i / count) * 2 * Math.PI;
          return `M${n(Math.cos(a) * r - 4)} ${n(-120 + Math.sin(a) * r - 4)}h8v8h-8z`;
        }).join(''),
        colour,
      );
    return (
      circle(0, -120, 117, ink) +
      circle(0, -120, 112, white) +
      tesserae(104, 60, red) +
      tesserae(93, 54, blue) +
      tesserae(82, 46, '#D9A93A') +
      circle(0, -120, 75, cream, `stroke="${ink}" stroke-width="3"`) +
      `<g transform="translate(0 -120)">${picture}</g>`
    );
  });

export const medusa = (): Figure =>
  mosaic(
    fill(
      times(14, (i) => {
        const a = -0.5 - (i / 13) * 2.15 - 0.25;
        return `M${n(Math.cos(a) * 30)} ${n(Math.sin(a) * 34)}Q${n(Math.cos(a + 0.3) * 58)} ${n(Math.sin(a + 0.3) * 58)} ${n(Math.cos(a) * 68)} ${n(Math.sin(a) * 68)}L${n(Math.cos(a + 0.16) * 66)} ${n(Math.sin(a + 0.16) * 66)}Q${n(Math.cos(a + 0.4) * 50)} ${n(Math.sin(a + 0.4) * 50)} ${n(Math.cos(a + 0.3) * 30)} ${n(Math.sin(a + 0.3) * 34)}Z`;
      }).join(''),
      copper,
    ) +
      edged('M-32 -18Q-30 -46 0 -46Q30 -46 32 -18L28 18Q18 46 0 50Q-18 46 -28 18Z', '#E3B48E', 3) +
      fill(
        gouge(-24, -8, -0.1, 20, 4) +
          gouge(5, -10, 0.1, 20, 4) +
          gouge(0, -6, 1.57, 24, 2) +
          gouge(-11, 30, 0, 22, 3) +
          gouge(-26, -18, -0.2, 24, 3) +
          gouge(3, -22, 0.2, 24, 3),
        ink,
      ),
  );

export const peaceFace = (): Figure =>
  mosaic(
    edged('M-44 60Q-40 26 -22 24H22Q40 26 44 60Q0 74 -44 60Z', blue, 3) +
      edged('M-28 -14Q-28 -44 0 -44Q28 -44 28 -14L24 14Q14 36 0 38Q-14 36 -24 14Z', '#E3B48E', 3) +
      fill('M-32 -6Q-42 -54 0 -58Q42 -54 32 -6Q26 -32 0 -34Q-26 -32 -32 -6Z', '#5A3628') +
      fill(times(9, (i) => gouge(0, -30, Math.PI + 0.3 + i * 0.32, 38, 5)).join(''), leaf) +
      fill(
        gouge(-20, -8, 0, 14, 3) +
          gouge(6, -8, 0, 14, 3) +
          gouge(0, -6, 1.57, 18, 1.8) +
          gouge(-8, 20, 0, 16, 2.4),
        ink,
      ) +
      circle(-30, 12, 4, gold) +
      circle(30, 12, 4, gold),
  );

export const mosaicBird = (): Figure =>
  mosaic(
    fill('M-50 12Q-40 -26 4 -28Q22 -50 40 -42Q48 -34 60 -32L44 -24Q40 10 4 24Q-24 30 -38 22L-66 34Z', blue) +
      fill('M-24 2Q0 -18 22 -8Q10 16 -24 2Z', '#D9A93A') +
      circle(36, -34, 3, white) +
      fill('M0 24L-2 44H2L6 24ZM14 20L16 42H20L18 18Z', red) +
      fill(times(5, (i) => gouge(-54 + i * 24, 50, -1.2 - i * 0.1, 18, 4)).join(''), leaf),
  );

export const mosaicStag = (): Figure =>
  mosaic(
    `<g transform="translate(-4 54) scale(.52)">${fill('M-62 0L-58 -50L-70 -70Q-74 -104 -44 -106H14Q30 -116 38 -142L54 -152L72 -138L70 -128L54 -126Q50 -96 40 -80L36 -54L40 0H30L24 -52Q-6 -50 -32 -56L-46 -38L-52 0Z', brick) + fill('M46 -150Q40 -176 22 -186Q28 -198 16 -212Q36 -202 36 -188Q46 -182 50 -166Q56 -188 48 -208Q62 -196 60 -180Q74 -188 74 -204Q84 -186 62 -168L54 -148Z', wood)}</g>` +
      fill(gouge(-60, 58, 0, 118, 5), blue),
  );

/** The sun of Tryavna, carved into a ceiling on a wager. */
export const carvedSun = (): Figure =>
  figure(
    250,
    250,
    () =>
      edged(rect(-122, -246, 244, 244), wood, 5) +
      fill(times(8, (i) => rect(-114, -240 + i * 30, 228, 2.4)).join(''), woodCut) +
      times(24, (i) => {
        const a = (i / 24) * 2 * Math.PI;
        return (
          `<g stroke="${ink}" stroke-width="2">${fill(gouge(Math.cos(a) * 40, -124 + Math.sin(a) * 40, a, i % 2 ? 62 : 74, 11), '#D89A52')}</g>` +
          fill(gouge(Math.cos(a + 0.04) * 46, -124 + Math.sin(a + 0.04) * 46, a, 50, 2.4), '#FBE0A8')
        );
      }).join('') +
      circle(0, -124, 38, '#D89A52', `stroke="${ink}" stroke-width="4"`) +
      fill(times(12, (i) => gouge(0, -124, (i / 12) * 2 * Math.PI, 30, 4)).join(''), wood) +
      circle(0, -124, 10, '#FBE0A8') +
      [
        [-96, -220],
        [96, -220],
        [-96, -28],
        [96, -28],
      ]
        .map(([x, y]) => fill(times(6, (i) => gouge(x!, y!, i * 1.047, 18, 5)).join(''), '#D89A52'))
        .join(''),
  );

/** The plate of Troyan with its running drops. */
export const plate = (): Figure =>
  figure(
    240,
    240,
    () =>
      circle(0, -120, 116, '#7A3B22', `stroke="${ink}" stroke-width="5"`) +
      circle(0, -120, 98, '#C98A3C') +
      fill(
        times(20, (i) => {
          const a = (i / 20) * 2 * Math.PI;
          return gouge(Math.cos(a) * 92, -120 + Math.sin(a) * 92, a + Math.PI, 34, 7);
        }).join(''),
        white,
      ) +
      `<circle cx="0" cy="-120" r="56" fill="${copper}" stroke="${ink}" stroke-width="3"/>` +
      fill(
        times(12, (i) => {
          const a = (i / 12) * 2 * Math.PI;
          return gouge(Math.cos(a) * 52, -120 + Math.sin(a) * 52, a + Math.PI, 26, 5);
        }).join(''),
        '#F1DDAE',
      ) +
      circle(0, -120, 22, '#7A3B22') +
      fill(times(8, (i) => gouge(0, -120, i * 0.785, 18, 4)).join(''), white),
  );

/** A carpet of Chiprovtsi on its bar. */
export const carpet = ({ seed = 6 }: { seed?: number } = {}): Figure =>
  figure(
    230,
    250,
    () =>
      fill(rect(-112, -248, 224, 9), wood) +
      edged(rect(-92, -240, 184, 222), red) +
      fill(rect(-80, -228, 160, 198), ink) +
      [-184, -128, -72]
        .map(
          (y, i) =>
            embroider(
              distinctMotif(seed + i, 5, 3),
              5.4,
              [palette.gold, palette.madderLight, palette.parchment],
              -40,
              y,
              'square',
            ) +
            embroider(
              distinctMotif(seed + i, 5, 3),
              5.4,
              [palette.gold, palette.madderLight, palette.parchment],
              40,
              y,
              'square',
            ),
        )
        .join('') +
      fill(times(23, (i) => gouge(-88 + i * 8, -18, 1.57, 18, 1.8)).join(''), cream),
  );

/** The mask of a kuker, who chases winter out with bells. */
export const kuker = (): Figure =>
  figure(
    220,
    260,
    (random) =>
      fill(
        times(70, (i) => {
          const a = Math.PI * 0.9 + (i / 69) * Math.PI * 1.2;
          return gouge(
            Math.cos(a) * 50,
            -130 + Math.sin(a) * 56,
            a + (random() - 0.5) * 0.3,
            46 + random() * 20,
            6,
          );
        }).join(''),
        white,
      ) +
      edged('M-50 -180Q-92 -210 -88 -256Q-62 -238 -30 -206ZM50 -180Q92 -210 88 -256Q62 -238 30 -206Z', wood) +
      edged('M-60 -150Q-60 -212 0 -212Q60 -212 60 -150L52 -84Q30 -50 0 -46Q-30 -50 -52 -84Z', red) +
      circle(-25, -150, 17, white, `stroke="${ink}" stroke-width="4"`) +
      circle(25, -150, 17, white, `stroke="${ink}" stroke-width="4"`) +
      circle(-25, -150, 7, ink) +
      circle(25, -150, 7, ink) +
      edged('M0 -146L14 -106H-14Z', '#D9A93A', 3) +
      edged('M-34 -92H34L26 -66H-26Z', white, 3) +
      fill(times(6, (i) => rect(-27 + i * 10, -92, 2.4, 26)).join(''), ink) +
      [-58, 0, 58]
        .map((x, i) =>
          edged(
            `M${x - 24} 0Q${x - 17} -12 ${x - 17} -26Q${x - 14} -${i === 1 ? 50 : 44} ${x} -${i === 1 ? 50 : 44}Q${x + 14} -44 ${x + 17} -26Q${x + 17} -12 ${x + 24} 0Z`,
            gold,
            3,
          ),
        )
        .join(''),
  );

export const crystal = ({ tone = '#9A86B8' }: { tone?: string } = {}): Figure =>
  figure(230, 240, () => {
    const shard = (x: number, lean: number, w: number, h: number) => {
      const tip: Point = [x + lean, -h];
      return (
        `<g stroke="${ink}" stroke-width="4" stroke-linejoin="round">${fill(polygon([[x - w, 0], [x - w + lean * 0.8, -h * 0.8], tip, [x + lean * 0.8, -h * 0.84], [x + 2, 0]]), white) + fill(polygon([[x + 2, 0], [x + lean * 0.8, -h * 0.84], tip, [x + w + lean * 0.8, -h * 0.78], [x + w, 0]]), tone)}</g>` +
        fill(gouge(x - w * 0.5 + lean * 0.6, -h * 0.7, Math.PI / 2, h * 0.5, 3), tone)
      );
    };
    return (
      shard(-52, -36, 22, 150) +
      shard(56, 40, 22, 140) +
      shard(-20, -8, 28, 200) +
      shard(26, 12, 26, 232) +
      shard(-76, -30, 15, 80) +
      shard(82, 24, 15, 84) +
      shard(2, 0, 20, 104)
    );
  });

export const easel = ({ motif = 'girl' }: { motif?: 'girl' | 'icon' | 'hills' } = {}): Figure =>
  figure(
    200,
    270,
    (random) =>
      fill('M-70 0L-8 -262H8L-54 0ZM70 0L8 -262H-8L54 0Z', wood) +
      fill(rect(-84, -66, 168, 9), woodCut) +
      edged(rect(-76, -224, 152, 156), white, 5) +
      fill(rect(-66, -214, 132, 136), motif === 'hills' ? '#BCC8AC' : '#D9A93A') +
      (motif === 'hills'
        ? fill('M-66 -120Q-30 -170 0 -136Q30 -172 66 -130V-78H-66Z', leaf) +
          circle(30, -186, 13, red) +
          fill(times(10, () => gouge(-56 + random() * 100, -110 + random() * 26, 0, 16, 2)).join(''), leafCut)
        : fill('M-50 -78Q-46 -116 -16 -120H16Q46 -116 50 -78Z', white) +
          edged(
            'M-20 -166Q-20 -188 0 -188Q20 -188 20 -166Q18 -130 0 -126Q-18 -130 -20 -166Z',
            '#C98A60',
            2.5,
          ) +
          fill(
            'M-30 -122Q-40 -204 0 -206Q40 -204 30 -122L20 -146Q24 -178 0 -180Q-24 -178 -20 -146Z',
            motif === 'girl' ? red : ink,
          ) +
          [
            [-50, -196],
            [-54, -160],
            [52, -190],
            [50, -150],
            [-48, -126],
          ]
            .map(([x, y]) => circle(x!, y!, 9, '#C8402E', `stroke="${ink}" stroke-width="2"`))
            .join('') +
          fill(gouge(-12, -160, 0, 9, 2) + gouge(4, -160, 0, 9, 2), ink)),
  );

export const bell = ({ metal = gold }: { metal?: string } = {}): Figure =>
  figure(
    190,
    230,
    () =>
      fill(rect(-92, -226, 184, 13), wood) +
      fill(rect(-5, -216, 10, 24), iron) +
      circle(0, -16, 15, ink) +
      edged('M-82 -24Q-56 -46 -54 -104Q-54 -176 0 -192Q54 -176 54 -104Q56 -46 82 -24Z', metal, 5) +
      fill(rect(-57, -104, 114, 9) + rect(-64, -56, 128, 7), ink) +
      fill(
        gouge(-30, -166, 1.8, 52, 6) + gouge(-46, -88, 1.7, 28, 5) + gouge(-22, -164, 1.7, 50, 3),
        goldCut,
      ),
  );

/** The banner sewn for the rising of April. */
export const banner = ({ cloth = leaf }: { cloth?: string } = {}): Figure =>
  figure(
    270,
    270,
    () =>
      fill(rect(-122, -262, 9, 262), wood) +
      edged('M-118 -270L-106 -286L-110 -262Z', gold, 2) +
      edged(
        'M-112 -252Q-60 -268 0 -250Q60 -232 128 -252L112 -176L130 -98Q60 -78 0 -96Q-60 -114 -112 -98Z',
        cloth,
        5,
      ) +
      `<g transform="translate(8 -128) scale(.94)">${fill('M-66 0V-10L-54 -14L-50 -44Q-58 -54 -52 -66Q-44 -88 -22 -86Q-2 -84 0 -64Q22 -62 44 -54Q64 -46 62 -16L66 -10V0H42L40 -22Q24 -30 8 -26L10 -10L18 -6V0H-8L-14 -28L-28 -30L-30 -10L-24 -6V0Z', goldCut) + fill('M58 -34Q84 -40 80 -66Q78 -78 90 -80Q92 -54 62 -24Z', goldCut)}</g>` +
      fill(times(14, (i) => gouge(122 - (i % 2) * 4, -246 + i * 10.6, 0.3, 13, 3)).join(''), gold),
  );

/** Cross, dagger and revolver on a book: what the rebels swore upon. */
export const oath = (): Figure =>
  figure(
    250,
    200,
    () =>
      edged('M-112 -46L-84 -78H112L92 -46V0H-112Z', ink) +
      edged('M-84 -78H112L92 -46H-112Z', red) +
      fill(rect(-106, -36, 192, 26), cream) +
      fill(times(4, (i) => rect(-106, -32 + i * 6, 192, 1.6)).join(''), ink) +
      edged('M-7 -196H7V-160H34V-146H7V-68H-7V-146H-34V-160H-7Z', gold) +
      `<g transform="rotate(-32 -40 -90)">${edged('M-104 -94L-40 -104V-84Z', ironCut, 3) + edged(rect(-40, -108, 8, 28), gold, 2.5) + edged(rect(-32, -100, 34, 12), wood, 2.5)}</g>` +
      `<g transform="translate(48 -92) rotate(24)">${edged('M-46 -12H46V2H10L4 30L-14 26L-10 2H-46Z', iron, 3) + circle(6, -5, 10, ironCut, `stroke="${ink}" stroke-width="2.5"`)}</g>`,
  );

/** Hat, moustache and carpet-bag: everybody knows whose they are. */
export const bayGanyo = (): Figure =>
  figure(
    230,
    240,
    () =>
      edged('M-76 -176Q-60 -188 -52 -192L-48 -232H48L52 -192Q60 -188 76 -176Q0 -158 -76 -176Z', ink) +
      fill(rect(-50, -200, 100, 11), red) +
      edged(
        'M0 -152Q-22 -166 -46 -152Q-66 -142 -88 -160Q-82 -122 -44 -122Q-16 -122 0 -140Q16 -122 44 -122Q82 -122 88 -160Q66 -142 46 -152Q22 -166 0 -152Z',
        ink,
      ) +
      `<path d="M-34 -86Q0 -124 34 -86" fill="none" stroke="${ink}" stroke-width="8"/>` +
      edged('M-84 -84H84L96 0H-96Z', red) +
      embroider(
        distinctMotif(3, 5, 3),
        5.6,
        [palette.gold, palette.parchment, '#2B1F22'],
        -44,
        -42,
        'square',
      ) +
      embroider(
        distinctMotif(3, 5, 3),
        5.6,
        [palette.gold, palette.parchment, '#2B1F22'],
        44,
        -42,
        'square',
      ) +
      fill(rect(-10, -88, 20, 14), gold),
  );

/** The still in which roses become oil. */
export const still = (): Figure =>
  figure(
    270,
    240,
    () =>
      edged(
        'M-112 -10V-96Q-112 -130 -70 -138L-60 -176Q-40 -200 -18 -176L-6 -138Q36 -130 36 -96V-10Z',
        '#C0693C',
      ) +
      fill(rect(-114, -96, 152, 8) + rect(-114, -30, 152, 8), ink) +
      fill(
        gouge(-94, -84, 1.6, 50, 6) + gouge(-64, -130, 1.9, 26, 5) + gouge(-46, -180, 2.2, 30, 4),
        '#F3C08A',
      ) +
      `<path d="M-40 -186Q20 -232 74 -186L92 -70" fill="none" stroke="${ink}" stroke-width="21"/><path d="M-40 -186Q20 -232 74 -186L92 -70" fill="none" stroke="#C0693C" stroke-width="13"/>` +
      edged('M62 -74H122L114 0H70Z', white) +
      fill('M66 -44H118L114 -4H70Z', petal) +
      fill('M-98 0Q-92 -22 -80 -10Q-72 -34 -58 -8Q-46 -30 -34 -8Q-24 -28 -12 -10Q0 -26 8 0Z', '#E39A54'),
  );

/** A miner's lamp before crossed picks. */
export const minersLamp = (): Figure =>
  figure(
    230,
    240,
    () =>
      [1, -1]
        .map((side) =>
          at(
            0,
            -110,
            [side, 1],
            `<g transform="rotate(42)">${fill(rect(-6, -100, 12, 210), wood) + edged('M-72 -84Q0 -124 72 -84Q0 -106 -72 -84Z', iron, 4)}</g>`,
          ),
        )
        .join('') +
      `<circle cx="0" cy="-206" r="17" fill="none" stroke="${iron}" stroke-width="7"/>` +
      edged('M-40 -168L-20 -190H20L40 -168Z', iron) +
      edged(rect(-34, -168, 68, 96), goldCut) +
      fill('M0 -154Q20 -122 10 -100Q0 -88 -10 -100Q-20 -122 0 -154Z', '#E39A54') +
      fill(
        rect(-34, -168, 5, 96) + rect(29, -168, 5, 96) + rect(-14, -168, 4, 96) + rect(10, -168, 4, 96),
        ink,
      ) +
      edged('M-48 -72H48L54 -30H-54Z', iron) +
      fill(gouge(-40, -60, 1.5, 26, 5), ironCut),
  );

/** A carved slab: a goddess with her bow and a god with his lyre. */
export const relief = (): Figure =>
  figure(240, 250, (random) => {
    const person = (x: number, extra: string) =>
      circle(x, -176, 14, paleStone) +
      fill(
        `M${x - 20} -30L${x - 17} -100L${x - 20} -146Q${x} -164 ${x + 20} -146L${x + 17} -100L${x + 20} -30Z`,
        paleStone,
      ) +
      fill(times(4, (i) => gouge(x - 12 + i * 8, -104, 1.57, 66, 1.8)).join(''), darkCut(stone, 0.6)) +
      extra;
    return (
      edged('M-112 0V-200L0 -246L112 -200V0Z', shade(stone, 0.3), 5) +
      fill('M-100 -196L0 -236L100 -196Z', paleStone) +
      circle(0, -208, 9, shade(stone, 0.4)) +
      person(
        -46,
        `<path d="M-82 -170Q-104 -126 -82 -84" fill="none" stroke="${white}" stroke-width="5"/>` +
          fill(rect(-84, -170, 2.4, 86), white),
      ) +
      person(
        46,
        `<path d="M76 -150Q70 -110 84 -100Q98 -110 92 -150" fill="none" stroke="${white}" stroke-width="5"/>` +
          fill(rect(80, -146, 2, 42) + rect(86, -146, 2, 42), white),
      ) +
      fill(rect(-104, -26, 208, 20), paleStone) +
      fill(times(9, () => gouge(-96 + random() * 170, -16, 0, 18, 1.8)).join(''), ink)
    );
  });

/** The painted dome of Kazanlak: chariots and horses about a table for two. */
export const paintedDome = (): Figure =>
  figure(260, 260, () => {
    const horse =
      'M-16 10L-14 0L-18 -4Q-18 -12 -10 -12H6Q10 -20 16 -22L24 -16L22 -13L14 -13L10 -4L12 10H8L4 0H-8L-12 10Z';
    return (
      circle(0, -130, 127, ink) +
      circle(0, -130, 121, red) +
      times(
        9,
        (i) =>
          `<g transform="translate(0 -130) rotate(${i * 40}) translate(0 -94) scale(1.25)">${fill(horse, i % 3 === 2 ? '#D9A93A' : white)}</g>`,
      ).join('') +
      circle(0, -130, 66, '#D9A93A', `stroke="${ink}" stroke-width="4"`) +
      circle(0, -130, 58, cream) +
      fill(times(10, (i) => gouge(0, -130, i * 0.628, 54, 6)).join(''), blue) +
      circle(0, -130, 17, ink)
    );
  });

/** School things: abacus, chalk and a hand bell. */
export const abacus = (): Figure =>
  figure(
    230,
    210,
    () =>
      edged(rect(-108, -206, 216, 204), wood, 5) +
      fill(rect(-92, -190, 184, 172), cream) +
      times(5, (i) => {
        const y = -170 + i * 33;
        return (
          fill(rect(-92, y - 1.5, 184, 3), ink) +
          times(
            8,
            (k) =>
              `<ellipse cx="${n(-80 + k * 15 + (k > 3 + (i % 3) ? 44 : 0))}" cy="${y}" rx="7" ry="12" fill="${[red, '#D9A93A', blue, leaf, rose][i]}" stroke="${ink}" stroke-width="2"/>`,
          ).join('')
        );
      }).join(''),
  );

/** A skull of the bear that slept in the caves before people came. */
export const skull = (): Figure =>
  figure(
    260,
    170,
    () =>
      edged(
        'M-112 -60Q-118 -130 -46 -142Q8 -150 34 -112L110 -88Q124 -74 112 -58L40 -52Q10 -30 -40 -32Q-104 -34 -112 -60Z',
        white,
        5,
      ) +
      fill('M-8 -104a21 18 0 1 1 42 4Q14 -84 -8 -104ZM84 -84L106 -80L96 -70Z', ink) +
      edged('M-84 -30Q-10 -14 60 -46L112 -48L100 -26Q30 14 -70 0Z', white) +
      fill('M92 -58L100 -30L106 -56ZM66 -56L70 -42L76 -56Z', white) +
      fill(gouge(-92, -86, -0.7, 60, 4) + gouge(-80, -62, 0.1, 60, 3), shade(white, 0.4)),
  );

export const telescope = (): Figure =>
  figure(
    240,
    240,
    () =>
      fill('M-8 -120L-70 0H-56L0 -108ZM8 -120L70 0H56L0 -108ZM-4 -120H4V0H-4Z', wood) +
      `<g transform="translate(0 -132) rotate(-30)">${edged(rect(-104, -22, 66, 44), gold) + edged(rect(-40, -27, 132, 54), iron) + edged(rect(88, -34, 22, 68), gold) + fill(gouge(-30, -14, 0, 110, 5), ironCut)}</g>` +
      fill(star5(-70, -200, 13) + star5(-20, -226, 8) + star5(-100, -160, 7), gold),
  );

/** The cap of a volunteer of 1877 on his drum. */
export const drum = (): Figure =>
  figure(
    210,
    230,
    () =>
      edged('M-88 -104V-12Q0 22 88 -12V-104Z', red) +
      fill(
        times(8, (i) =>
          polygon([
            [-88 + i * 22, -100],
            [-77 + i * 22, -4],
            [-66 + i * 22, -100],
            [-72 + i * 22, -100],
            [-77 + i * 22, -30],
            [-82 + i * 22, -100],
          ]),
        ).join(''),
        cream,
      ) +
      `<ellipse cx="0" cy="-104" rx="88" ry="24" fill="${white}" stroke="${ink}" stroke-width="4"/>` +
      edged('M-56 -118Q-62 -190 -40 -200H40Q62 -190 56 -118Q0 -100 -56 -118Z', ink) +
      edged('M-56 -124Q0 -104 56 -124L64 -112Q0 -88 -64 -112Z', iron, 3) +
      fill('M-5 -192H5V-176H18V-166H5V-140H-5V-166H-18V-176H-5Z', gold),
  );

export const barrel = (): Figure =>
  figure(
    220,
    190,
    () =>
      edged('M-92 -170Q0 -192 92 -170Q112 -94 92 -16Q0 8 -92 -16Q-112 -94 -92 -170Z', wood, 5) +
      fill(times(9, (i) => gouge(-80 + i * 20, -170, 1.57, 150, 2)).join(''), woodCut) +
      fill(
        'M-100 -142Q0 -162 100 -142V-130Q0 -150 -100 -130ZM-100 -56Q0 -38 100 -56V-44Q0 -26 -100 -44Z',
        iron,
      ) +
      edged(disc(0, -92, 15), '#D9A93A', 3),
  );

/** Copper pots on hot sand. */
export const coffeePots = (): Figure =>
  figure(
    260,
    180,
    (random) =>
      edged('M-120 -44H120L104 0H-104Z', wood) +
      fill(rect(-112, -52, 224, 14), '#D2A566') +
      fill(
        times(24, () => gouge(-108 + random() * 200, -48 + random() * 6, 0, 12, 1.6)).join(''),
        '#8C5B42',
      ) +
      [-62, 34]
        .map(
          (x, i) =>
            `<g transform="translate(${x} -46) scale(${i ? 1.1 : 0.9})">${fill('M26 -66L88 -96L92 -88L28 -54Z', wood) + edged('M-26 -92H26L20 -74Q36 -44 32 -4H-32Q-36 -44 -20 -74Z', '#C0693C') + fill(gouge(-14, -70, 1.9, 50, 5), '#F3C08A')}</g>`,
        )
        .join(''),
  );

export const loom = (): Figure =>
  figure(
    250,
    230,
    () =>
      fill(
        rect(-116, -226, 13, 226) +
          rect(103, -226, 13, 226) +
          rect(-122, -214, 244, 14) +
          rect(-122, -54, 244, 15),
        wood,
      ) +
      fill(times(30, (i) => rect(-96 + i * 6.5, -200, 2, 90)).join(''), white) +
      fill(rect(-100, -112, 200, 58), red) +
      fill(
        times(5, (i) =>
          polygon([
            [-80 + i * 40, -104],
            [-64 + i * 40, -84],
            [-80 + i * 40, -64],
            [-96 + i * 40, -84],
          ]),
        ).join(''),
        '#D9A93A',
      ) +
      fill(rect(-104, -130, 208, 9), woodCut) +
      edged('M-30 -146L0 -154L30 -146L0 -138Z', cream, 2.5),
  );

/** A press of iron for the first newspapers. */
export const press = (): Figure =>
  figure(
    210,
    240,
    () =>
      edged('M-84 0L-70 -150Q-66 -200 0 -204Q66 -200 70 -150L84 0H58L46 -140H-46L-58 0Z', iron) +
      fill(rect(-7, -196, 14, 96), gold) +
      edged(rect(-52, -108, 104, 15), iron, 3) +
      edged(rect(-96, -76, 192, 17), wood, 3) +
      fill(rect(-46, -90, 92, 13), white) +
      `<path d="M6 -160L84 -178" stroke="${wood}" stroke-width="11"/>` +
      edged('M-26 -206Q0 -252 26 -206Z', gold, 3) +
      fill(gouge(-62, -150, 1.64, 130, 5), ironCut),
  );

/** The lyre that moved stones. */
export const lyre = (): Figure =>
  figure(
    190,
    220,
    () =>
      fill(times(6, (i) => rect(-27 + i * 10, -172, 2.6, 120)).join(''), white) +
      edged(
        'M-40 -46Q-96 -90 -78 -150Q-70 -186 -88 -204Q-56 -212 -52 -176Q-50 -150 -54 -124Q-56 -90 -22 -66ZM40 -46Q96 -90 78 -150Q70 -186 88 -204Q56 -212 52 -176Q50 -150 54 -124Q56 -90 22 -66Z',
        gold,
      ) +
      edged('M-56 -184H56V-168H-56Z', wood, 3) +
      edged('M-44 -62Q0 -84 44 -62Q54 -14 0 0Q-54 -14 -44 -62Z', gold) +
      fill(gouge(-70, -140, 1.5, 60, 4) + gouge(-26, -54, 1.3, 30, 5), goldCut),
  );

/** A pot that a plough turned up, full of coins. */
export const coinPot = (): Figure =>
  figure(260, 200, () => {
    const coin = (x: number, y: number) =>
      `<ellipse cx="${x}" cy="${y}" rx="17" ry="12" fill="${gold}" stroke="${ink}" stroke-width="2.5"/>` +
      fill(gouge(x - 9, y - 3, 0, 16, 2.4), goldCut);
    return (
      edged('M-78 -118Q-116 -66 -74 -8Q0 12 74 -8Q116 -66 78 -118Z', '#B9683F') +
      fill(gouge(-74, -96, 1.75, 66, 6) + gouge(-58, -104, 1.65, 74, 4), '#EBB07C') +
      fill('M-92 -74H92V-62H-92Z', ink) +
      fill(
        times(11, (i) =>
          polygon([
            [-86 + i * 16, -63],
            [-78 + i * 16, -73],
            [-70 + i * 16, -63],
          ]),
        ).join(''),
        cream,
      ) +
      (
        [
          [-50, -126],
          [-16, -132],
          [20, -134],
          [54, -126],
          [-34, -146],
          [2, -152],
          [38, -146],
          [-14, -166],
          [20, -168],
          [4, -184],
        ] as const
      )
        .map(([x, y]) => coin(x, y))
        .join('') +
      edged('M-84 -122H84L78 -106H-78Z', '#B9683F', 3) +
      (
        [
          [-112, -6],
          [-94, 6],
          [104, -4],
          [118, 8],
          [88, 10],
        ] as const
      )
        .map(([x, y]) => coin(x, y))
        .join('')
    );
  });
