import { arch, at, circle, fill, gouge, line, polygon, rect, times } from '../../kit';
import {
  cream,
  darkCut,
  ink,
  leaf,
  paleStone,
  red,
  shade,
  slate,
  slateCut,
  stone,
  tiles,
  tilesCut,
  white,
  wood,
  woodCut,
} from '../colours';
import { figure, type Figure } from '../figure';
import { openings, roof, windows } from '../parts';
import { ledge, masonry, veranda, wall } from './walls';

const tulip = (x: number, y: number, scale: number, colour: string) =>
  at(
    x,
    y,
    scale,
    line('M0 0Q-3 -12 0 -22', leaf, 2.6) +
      fill('M0 -6Q-12 -8 -13 -18Q-3 -16 0 -6ZM0 -6Q12 -8 13 -18Q3 -16 0 -6Z', leaf) +
      fill('M0 -20Q-11 -24 -8 -38L-3 -31L0 -40L3 -31L8 -38Q11 -24 0 -20Z', colour),
  );

/** The house of the painter Velyan in Bansko: thick walls below, painted flowers and birds above. */
export const paintedHouse = (): Figure =>
  figure(380, 280, (random) => {
    const bird = (side: 1 | -1) =>
      at(
        side * 104,
        -190,
        [side * 0.9, 0.9],
        fill('M-20 6Q-14 -12 4 -10Q8 -20 16 -18L22 -14L14 -11Q14 4 0 8L-34 22Q-44 18 -46 8Z', '#3C5F86') +
          fill(gouge(-14, 2, 2.8, 26, 2) + gouge(-12, -2, 2.9, 22, 1.6), cream) +
          circle(15, -14, 1.6, ink),
      );
    return (
      masonry(-150, 300, 112, random) +
      fill(
        arch(-70, 0, 50, 72) + arch(0, -54, 14, 26) + arch(50, -54, 14, 26) + arch(100, -54, 14, 26),
        ink,
      ) +
      fill(rect(-90, -46, 18, 46) + rect(-69, -46, 18, 46), wood) +
      wall(-164, -112, 328, 106, white) +
      fill(rect(-52, -206, 104, 92), ink) +
      times(4, (i) => {
        const x = -48 + i * 32;
        return (
          fill(rect(x - 6, -206, 12, 94), cream) +
          fill(times(5, (k) => `M${x - 6} ${-196 + k * 18}l12 -8v7l-12 8Z`).join(''), k2(i)) +
          fill(rect(x - 9, -208, 18, 6), red)
        );
      }).join('') +
      fill(rect(-52, -140, 104, 5) + openings(14, -52, 52, (x) => rect(x - 1.2, -138, 2.4, 26)), woodCut) +
      windows(2, -158, -56, -122, 24, 34, { frame: '#8E2F26' }) +
      windows(2, 56, 150, -122, 24, 34, { frame: '#8E2F26' }) +
      bird(-1) +
      bird(1) +
      [-146, -66, 66, 142].map((x, i) => tulip(x, -168, 0.9, i % 2 ? '#C9583C' : red)).join('') +
      ledge(-168, -108, 336, wood, 7) +
      roof(-188, 188, -216, 62, 52, random, { roof: slate, cut: slateCut }, 12)
    );
  });
const k2 = (i: number) => (i % 2 ? '#C9583C' : '#3C5F86');

/** A house of the Strandzha region: a stone stable below, rooms behind upright oak boards above. */
export const boardedHouse = ({
  wall: colour = '#7A5A44',
  width = 250,
}: { wall?: string; width?: number } = {}): Figure =>
  figure(width + 70, 228, (random) => {
    const half = width / 2;
    const boards = Math.round((width + 24) / 11);
    return (
      masonry(-half, width, 78, random) +
      fill(arch(-half * 0.4, 0, 46, 62) + rect(half * 0.3, -52, 20, 18), ink) +
      wall(-half - 12, -78, width + 24, 92, colour) +
      fill(
        openings(boards, -half - 12, half + 12, (x) => rect(x - 0.9, -168, 1.8, 88)),
        darkCut(colour, 0.6),
      ) +
      fill(
        times(boards, (i) => gouge(-half - 6 + i * 11, -164 + random() * 30, 1.57, 30, 1.3)).join(''),
        '#B08A68',
      ) +
      windows(4, -half, half, -104, 24, 36, { frame: white, random, lit: 0.2 }) +
      ledge(-half - 16, -76, width + 32, wood, 7) +
      roof(-half - 34, half + 34, -168, 58, 50, random, {}, 12)
    );
  });

/** The marble gable of the tomb at Mishkova Niva, with a disc and two raised hands. */
export const handsGable = (): Figure =>
  figure(254, 124, () => {
    const hand = (side: 1 | -1) =>
      at(
        side * 56,
        -52,
        [side * 0.92, 0.92],
        fill(
          'M-12 16L-14 -8L-10 -9L-8 -2L-8 -22L-4 -22L-3 -3L-2 -27L3 -27L3 -3L6 -23L10 -22L8 2L14 -8L18 -5L10 16Z',
          shade(paleStone, 0.62),
        ),
      );
    const body = polygon([
      [-122, -26],
      [0, -122],
      [122, -26],
    ]);
    return (
      fill(rect(-112, -18, 224, 18), stone) +
      fill(rect(-112, -4, 224, 4), ink) +
      `<path d="${body}" fill="${paleStone}" stroke="${ink}" stroke-width="5" stroke-linejoin="round"/>` +
      fill(
        polygon([
          [-94, -32],
          [0, -106],
          [94, -32],
        ]),
        white,
      ) +
      hand(-1) +
      hand(1) +
      circle(0, -58, 19, shade(paleStone, 0.5)) +
      circle(0, -58, 12, white) +
      circle(0, -58, 6, shade(paleStone, 0.5)) +
      fill(rect(-126, -30, 252, 12), paleStone) +
      fill(rect(-126, -19, 252, 3), ink)
    );
  });

/**
 * A merchant's house in Arbanasi, protected against robbers by a stone wall, a roofed gate and small barred windows.
 */
export const fortifiedHouse = (): Figure =>
  figure(520, 270, (random) => {
    const bars = (x: number) =>
      fill(rect(x - 13, -172, 26, 32), white) +
      fill(rect(x - 10, -169, 20, 26), ink) +
      fill(rect(x - 5, -169, 2, 26) + rect(x + 2, -169, 2, 26) + rect(x - 10, -158, 20, 2), paleStone);
    return (
      masonry(-170, 350, 132, random, '#C4A57C') +
      wall(-178, -132, 366, 64, white) +
      times(8, (i) => bars(-150 + i * 43)).join('') +
      ledge(-182, -130, 374, wood, 7) +
      roof(-212, 222, -194, 66, 66, random, {}, 13) +
      fill(rect(96, -262, 26, 40), white) +
      fill(rect(90, -268, 38, 8), tiles) +
      // the yard wall stands in front of the house and hides its foot
      masonry(-250, 500, 76, random, '#A88A66') +
      roof(-258, 258, -74, 14, 6, random, {}, 13) +
      fill(rect(-60, -104, 108, 104), '#C4A57C') +
      fill(rect(32, -104, 16, 104), shade('#C4A57C')) +
      fill(arch(-6, 0, 74, 84), ink) +
      fill(rect(-40, -52, 33, 52) + rect(-5, -52, 33, 52), wood) +
      fill(times(8, (i) => rect(-36 + i * 8.4, -48, 2, 46)).join(''), woodCut) +
      fill(times(12, (i) => dotPath(-34 + (i % 6) * 11.6, i < 6 ? -40 : -16)).join(''), ink) +
      roof(-84, 72, -102, 30, 22, random, {}, 11)
    );
  });
const dotPath = (x: number, y: number) => rect(x - 1.6, y - 1.6, 3.2, 3.2);

/** The old teachers' school of Elena: long and white, with a projecting bay over the door. */
export const teachersSchool = (): Figure =>
  figure(450, 264, (random) => {
    const half = 190;
    return (
      masonry(-half, 2 * half, 84, random, '#D8C49A') +
      windows(3, -half + 6, -56, -26, 26, 34, { frame: white }) +
      windows(3, 56, half - 16, -26, 26, 34, { frame: white }) +
      wall(-half - 8, -84, 2 * half + 16, 98, white) +
      windows(4, -half, -52, -102, 24, 56, { frame: wood, random, lit: 0.2 }) +
      windows(4, 52, half - 8, -102, 24, 56, { frame: wood, random, lit: 0.2 }) +
      ledge(-half - 10, -82, 2 * half + 20, wood, 7) +
      roof(-half - 34, half + 34, -180, 50, 46, random, {}, 12) +
      fill(arch(0, 0, 64, 66), ink) +
      fill(rect(-46, -78, 7, 78) + rect(39, -78, 7, 78), wood) +
      wall(-56, -78, 112, 122, cream) +
      windows(3, -50, 46, -100, 22, 62, { frame: wood, random }) +
      ledge(-60, -76, 120, wood, 7) +
      fill(`M-78 -196C-50 -196 -34 -244 0 -244C34 -244 50 -196 78 -196Z`, white) +
      circle(0, -212, 9, ink) +
      fill(
        `M-84 -196C-54 -202 -38 -262 0 -262C38 -262 54 -202 84 -196L72 -192C46 -196 34 -246 0 -246C-34 -246 -46 -196 -72 -192Z`,
        tiles,
      ) +
      fill(
        times(6, (i) =>
          gouge(-40 + i * 15, -216 - (20 - Math.abs(i - 2.5) * 8), 1.2 + i * 0.14, 14, 1.8),
        ).join(''),
        tilesCut,
      )
    );
  });

/** An old inn of the Balkan Mountains: long and low, with posts along its porch and one lit lamp. */
export const inn = (): Figure =>
  figure(440, 192, (random) => {
    return (
      masonry(-190, 380, 34, random, '#B99A74') +
      wall(-184, -34, 368, 76, '#E9DBB8') +
      windows(2, 60, 170, -58, 26, 34, { frame: wood, random, lit: 1 }) +
      veranda(-180, -34, 226, 76, 6, woodCut) +
      fill(rect(-96, -96, 30, 60), '#FFD56B') +
      fill(rect(-82, -96, 2, 60), wood) +
      fill(rect(-30, -34, 60, 34), stone) +
      fill(times(3, (i) => rect(-30, -30 + i * 11, 60, 2.4)).join(''), ink) +
      roof(-216, 216, -108, 62, 60, random, {}, 13) +
      fill(rect(110, -186, 26, 40), stone) +
      fill(rect(106, -190, 34, 6), ink)
    );
  });

/** The clay house of Leshten, with round walls, round windows and a curved roof. */
export const clayHouse = (): Figure =>
  figure(420, 222, (random) => {
    const clay = '#CF9A62';
    const wallOf = 'M-176 0Q-196 -70 -160 -112Q-90 -150 -10 -128Q70 -162 140 -112Q190 -76 172 0Z';
    const thatch =
      'M-206 -84Q-190 -140 -130 -166Q-70 -206 -6 -172Q40 -236 96 -196Q178 -178 204 -84Q150 -128 92 -126Q40 -140 -6 -112Q-70 -142 -120 -118Q-170 -112 -206 -84Z';
    const hole = (x: number, y: number, r: number) =>
      circle(x, y, r + 7, shade(clay, 0.3)) +
      circle(x, y, r, '#FFD56B') +
      fill(rect(x - 1.6, y - r, 3.2, 2 * r) + rect(x - r, y - 1.6, 2 * r, 3.2), wood);
    return (
      fill(wallOf, clay) +
      fill('M110 0Q140 -70 118 -124L140 -112Q190 -76 172 0Z', shade(clay)) +
      fill(
        times(40, () =>
          gouge(-150 + random() * 270, -90 + random() * 80, (random() - 0.5) * 0.5, 24, 2),
        ).join(''),
        '#E8BE88',
      ) +
      hole(-112, -56, 19) +
      hole(-40, -62, 14) +
      hole(104, -58, 20) +
      fill('M10 0V-48Q12 -84 38 -84Q64 -84 66 -48V0Z', wood) +
      fill(times(4, (i) => gouge(20 + i * 12, -70, 1.57, 62, 1.6)).join(''), woodCut) +
      `<path d="${thatch}" fill="${slate}" stroke="${ink}" stroke-width="4"/>` +
      fill(
        times(46, (i) =>
          gouge(
            -176 + i * 7.8,
            -122 - Math.sin((i / 46) * 3.1) * 46 + random() * 12,
            1.2 + random() * 0.7,
            22,
            2.4,
          ),
        ).join(''),
        slateCut,
      ) +
      fill('M-92 -160L-88 -214Q-76 -222 -64 -214L-60 -170Z', clay) +
      fill('M-94 -212H-58V-220H-94Z', ink)
    );
  });

/** A house by the sea in Sozopol: a stone cellar, brown boards and a projecting bay. */
export const seasideHouse = ({
  boards = '#6B4632',
  width = 170,
}: { boards?: string; width?: number } = {}): Figure =>
  figure(width + 70, 220, (random) => {
    const half = width / 2;
    return (
      masonry(-half, width, 82, random, paleStone) +
      fill(arch(-half * 0.3, 0, 34, 54), ink) +
      wall(-half - 14, -82, width + 28, 88, boards) +
      fill(times(11, (i) => rect(-half - 14, -92 - i * 7.4, width + 28, 1.7)).join(''), '#A9744C') +
      windows(4, -half - 4, half - 6, -102, 21, 44, { frame: white, random, lit: 0.3 }) +
      fill(
        times(4, (i) => `M${-half + 8 + i * (width / 4)} -82h9q0 12 8 18h-8q-9 -8 -9 -18Z`).join(''),
        wood,
      ) +
      roof(-half - 34, half + 34, -168, 48, 44, random, {}, 12)
    );
  });

/** The house of the merchant Hindliyan in Plovdiv: pale blue, with painted garlands and a fountain. */
export const merchantHouse = (): Figure =>
  figure(430, 300, (random) => {
    const sky = '#8FB9C9';
    const garland = (x: number) =>
      line(`M${x - 26} -236Q${x} -214 ${x + 26} -236`, white, 4) +
      circle(x, -226, 5, red) +
      circle(x - 15, -231, 3.4, '#DDAA52') +
      circle(x + 15, -231, 3.4, '#DDAA52');
    return (
      wall(-176, 0, 352, 96, '#E9CF9A') +
      windows(3, -170, -46, -24, 26, 44, { frame: white }) +
      windows(3, 46, 156, -24, 26, 44, { frame: white }) +
      wall(-190, -96, 380, 152, sky) +
      windows(3, -182, -56, -118, 28, 72, { frame: white }) +
      windows(3, 56, 166, -118, 28, 72, { frame: white }) +
      [-162, -119, -77, 77, 114, 150].map(garland).join('') +
      fill([-186, -54, 48, 180].map((x) => rect(x, -244, 6, 148)).join(''), white) +
      ledge(-194, -94, 388, white, 7) +
      roof(-214, 214, -246, 44, 48, random, {}, 13) +
      wall(-48, 0, 96, 250, sky, 0.1) +
      fill(rect(-48, -96, 96, 96), '#E9CF9A') +
      fill(arch(0, 0, 50, 72), ink) +
      fill(rect(-40, -70, 8, 70) + rect(32, -70, 8, 70), white) +
      windows(2, -40, 36, -118, 26, 72, { frame: white }) +
      garland(0) +
      fill('M-66 -246C-40 -246 -28 -290 0 -290C28 -290 40 -246 66 -246Z', sky) +
      line('M-72 -246C-44 -246 -30 -294 0 -294C30 -294 44 -246 72 -246', tiles, 13) +
      circle(0, -262, 8, white)
    );
  });

/** A marble basin with a small jet of water. */
export const fountain = (): Figure =>
  figure(
    180,
    130,
    () =>
      fill('M-84 0L-92 -34H92L84 0Z', paleStone) +
      fill('M52 0L58 -34H92L84 0Z', shade(paleStone)) +
      fill('M-96 -44H96V-32H-96Z', white) +
      fill('M-8 -44L-6 -84H6L8 -44Z', paleStone) +
      fill('M-30 -92H30L18 -78H-18Z', white) +
      line('M0 -92Q-4 -124 -26 -96M0 -92Q4 -124 26 -96M0 -92V-118', '#BFDCE4', 4.4) +
      fill(rect(-96, -33, 192, 3), ink),
  );

/** A house of the Balkan Mountains with a heavy roof of stone slabs, white chimneys and flowers on its porch. */
export const slateHouse = ({ width = 200 }: { width?: number } = {}): Figure =>
  figure(width + 80, 256, (random) => {
    const half = width / 2;
    const slabs = times(4, (row) =>
      times(Math.round(width / 13), (i) => {
        const t = (row + 0.5) / 4;
        const left = -half - 34 + t * 44;
        const span = width + 68 - t * 88;
        return gouge(
          left + ((i + (row % 2) * 0.5) / Math.round(width / 13)) * span,
          -158 - row * 18,
          0.1,
          15,
          3,
        );
      }).join(''),
    ).join('');
    const pots = times(Math.round(width / 34), (i) => {
      const x = -half + 16 + i * 34;
      return (
        fill(rect(x - 6, -84, 12, 9), '#B9683F') +
        circle(x - 4, -89, 5, '#C4261E') +
        circle(x + 4, -91, 5, '#C4261E')
      );
    }).join('');
    return (
      fill([-0.5, 0.28].map((t) => rect(width * t, -252, 22, 60)).join(''), white) +
      fill(
        [-0.5, 0.28]
          .map((t) => `M${width * t - 5} -250L${width * t + 11} -264L${width * t + 27} -250Z`)
          .join(''),
        slate,
      ) +
      masonry(-half, width, 68, random, '#C4A57C') +
      fill(arch(-half * 0.45, 0, 42, 56), ink) +
      fill(arch(-half * 0.45, 0, 32, 48), wood) +
      wall(-half - 10, -68, width + 20, 84, white) +
      veranda(-half - 4, -70, width * 0.52, 76, 4, woodCut) +
      windows(2, half * 0.12, half * 0.84, -90, 24, 38, { frame: wood, random, lit: 0.4 }) +
      pots +
      ledge(-half - 14, -66, width + 28, wood, 7) +
      fill(
        polygon([
          [-half - 40, -150],
          [-half + 8, -226],
          [half - 8, -226],
          [half + 40, -150],
        ]),
        slate,
      ) +
      fill(slabs, slateCut) +
      fill(rect(-half - 42, -152, width + 84, 5), ink)
    );
  });
