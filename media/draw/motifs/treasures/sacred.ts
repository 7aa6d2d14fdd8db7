import {
  arch,
  circle,
  clipped,
  distinctMotif,
  embroider,
  fill,
  gouge,
  line,
  rays,
  rect,
  seeded,
  times,
} from '../../kit';
import {
  blue,
  brick,
  cream,
  gold,
  goldCut,
  ink,
  leaf,
  leafCut,
  red,
  shade,
  white,
  wood,
  woodCut,
} from '../colours';
import { figure, type Figure } from '../figure';
import { edged } from '../parts';

const skin = '#D9A070';
const mantle = '#7A2A35';

const halo = (x: number, y: number, r: number) =>
  circle(x, y, r, goldCut, `stroke="${ink}" stroke-width="${r > 30 ? 4 : 3}"`);

/** A bearded saint from the waist up, with a halo around (0, -134). */
const saint = (robe: string) =>
  fill('M-64 -16Q-60 -78 -22 -88H22Q60 -78 64 -16Z', robe) +
  fill('M-14 -88H14L20 -16H-20Z', white) +
  fill(gouge(-44, -70, 1.7, 50, 4) + gouge(44, -70, 1.4, 50, 4), '#E9A878') +
  halo(0, -134, 46) +
  edged('M-22 -146Q-22 -176 0 -176Q22 -176 22 -146L20 -118Q14 -92 0 -88Q-14 -92 -20 -118Z', skin, 3) +
  fill(
    'M-24 -144Q-24 -182 0 -180Q24 -182 24 -144Q14 -162 0 -162Q-14 -162 -24 -144ZM-20 -120Q-16 -84 0 -80Q16 -84 20 -120Q8 -106 0 -108Q-8 -106 -20 -120Z',
    ink,
  ) +
  fill(gouge(-14, -136, 0, 10, 2.4) + gouge(5, -136, 0, 10, 2.4) + gouge(0, -134, 1.57, 16, 1.8), ink);

/** The Mother of God with her head bent to the child on her arm. */
const motherWithChild =
  halo(-14, -152, 57) +
  edged(
    'M-16 -196Q-52 -194 -52 -152Q-52 -122 -64 -98Q-72 -60 -70 -16H66Q66 -66 46 -94Q24 -112 22 -150Q20 -194 -16 -196Z',
    mantle,
    3,
  ) +
  fill('M-34 -104Q-14 -84 10 -104L16 -60L-8 -16H-46Z', blue) +
  edged('M-36 -154Q-36 -180 -14 -181Q9 -180 9 -152Q8 -124 -10 -114Q-33 -124 -36 -154Z', skin, 2.6) +
  fill('M-38 -150Q-38 -184 -14 -184Q10 -184 11 -152Q2 -172 -14 -172Q-32 -170 -38 -150Z', blue) +
  fill(gouge(-28, -148, 0.12, 11, 2.4) + gouge(-8, -147, 0.12, 11, 2.4) + gouge(-11, -146, 1.5, 16, 2), ink) +
  fill(gouge(-16, -124, 0.05, 10, 2.4), '#A03A30') +
  line('M-17 -197Q-52 -192 -50 -150Q-50 -122 -30 -102M20 -150Q24 -116 44 -96', goldCut, 3) +
  fill('M-18 -192l3 -7l3 7l7 2l-7 3l-3 7l-3 -7l-7 -3Z', goldCut) +
  halo(38, -112, 25) +
  edged('M16 -84Q36 -100 58 -84L66 -34Q40 -18 12 -34Z', '#DDAA52', 3) +
  fill(gouge(26, -80, 1.7, 40, 3) + gouge(44, -82, 1.4, 40, 3), brick) +
  circle(37, -109, 15, skin, `stroke="${ink}" stroke-width="2.6"`) +
  fill('M21 -110Q21 -128 37 -128Q53 -128 53 -110Q46 -118 37 -118Q28 -118 21 -110Z', '#6E4B2C') +
  fill(gouge(28, -109, 0, 6, 2) + gouge(39, -109, 0, 6, 2), ink) +
  edged('M-46 -46Q-8 -56 20 -44L22 -34Q-10 -34 -44 -30Z', mantle, 3) +
  edged('M18 -46L40 -44L42 -37L20 -34Z', skin, 2.4);

/** Saint George on his white horse, with the dragon under its hooves. */
const dragonSlayer =
  fill('M-100 -16V-44Q-40 -66 20 -52Q70 -44 100 -56V-16Z', leaf) +
  edged(
    'M-90 -22Q-98 -54 -66 -48Q-44 -42 -26 -52Q0 -64 24 -50Q38 -42 46 -54L72 -64L68 -52L82 -46L58 -36Q40 -18 14 -26Q-10 -32 -26 -24Q-54 -12 -90 -22Z',
    '#3F7A62',
    3,
  ) +
  edged('M-34 -48L-40 -76L-22 -64L-10 -78L-6 -54Z', '#3F7A62', 3) +
  circle(64, -55, 2.8, goldCut) +
  fill('M78 -45L94 -42L84 -38L92 -32L76 -38Z', red) +
  fill(times(7, (i) => gouge(-74 + i * 17, -42 + (i % 2) * 5, 0.9, 12, 2.6)).join(''), leafCut) +
  edged('M-62 -24L-68 -12L-58 -14L-54 -10L-50 -24ZM18 -28L14 -14L24 -17L29 -12L32 -28Z', '#3F7A62', 2.4) +
  `<g transform="translate(-2 -62) rotate(-10) scale(.74)">` +
  edged('M-16 -176Q-64 -190 -108 -158Q-92 -148 -106 -122Q-60 -136 -20 -126Z', red, 4) +
  edged(
    'M-78 0L-72 -46L-86 -70Q-92 -112 -58 -116H16Q34 -122 44 -150Q50 -172 66 -176L72 -186L78 -174Q92 -158 104 -140L94 -128L72 -138Q66 -106 56 -88L66 -66L92 -48L84 -38L54 -54L32 -58Q0 -54 -34 -62L-50 -40L-60 0ZM-82 -108Q-110 -100 -104 -50L-94 -56Q-94 -88 -76 -96Z',
    white,
    4,
  ) +
  fill('M66 -176Q36 -166 28 -120L38 -118Q46 -150 66 -166Z', '#B99A74') +
  circle(80, -160, 3, ink) +
  halo(-4, -198, 27) +
  edged('M-26 -118L-24 -168Q-6 -184 14 -170L18 -118Z', '#3C5F86', 4) +
  fill(rect(-24, -134, 40, 7), goldCut) +
  edged('M-14 -122L10 -120L22 -84L20 -58L36 -52H10L4 -82L-14 -104Z', brick, 4) +
  circle(-3, -196, 15, skin, `stroke="${ink}" stroke-width="3"`) +
  fill('M-20 -194Q-20 -216 -2 -216Q14 -216 14 -198Q4 -206 -6 -204Q-12 -198 -14 -184Z', '#6E4B2C') +
  fill(gouge(-4, -197, 0.1, 7, 2.2) + gouge(5, -197, 0, 6, 2.2) + gouge(-1, -187, 0.1, 8, 2), ink) +
  line('M6 -226L74 26', ink, 8) +
  line('M6 -226L74 26', goldCut, 4) +
  edged('M6 -166L34 -146L28 -134L2 -146Z', '#3C5F86', 4) +
  circle(32, -139, 6, skin) +
  '</g>';

/** The Nativity in a cave: mother, manger, ox, donkey and star. */
const nativity =
  fill(rect(-100, -226, 200, 210), '#2C4F7A') +
  fill(
    times(
      16,
      (i) => `M${-90 + ((i * 53) % 180)} ${-216 + ((i * 31) % 60)}l2 5l5 2l-5 2l-2 5l-2 -5l-5 -2l5 -2Z`,
    ).join(''),
    goldCut,
  ) +
  edged(
    'M-100 -16V-100L-74 -128L-52 -120L-26 -160L0 -172L30 -158L52 -124L78 -132L100 -96V-16Z',
    '#C98F52',
    3,
  ) +
  fill(
    gouge(-80, -112, 1.9, 50, 5) +
      gouge(-50, -112, 2.1, 40, 4) +
      gouge(66, -118, 1.2, 56, 5) +
      gouge(84, -108, 1.4, 60, 4),
    cream,
  ) +
  fill('M-74 -24Q-80 -112 -6 -134Q74 -116 74 -24Z', ink) +
  fill(
    'M-5 -224L0 -206L5 -224L22 -212L8 -200L32 -196L8 -192L22 -180L4 -188L14 -76L-2 -188L-20 -180L-8 -192L-32 -196L-8 -200L-22 -212Z',
    '#FBE7A0',
  ) +
  edged('M24 -96Q14 -104 18 -112L28 -106H44L54 -114Q56 -104 48 -96L44 -72H30Z', '#8A5634', 2.6) +
  edged('M52 -90L50 -112L58 -98H64L72 -112L70 -90L66 -68H56Z', '#A9A090', 2.6) +
  halo(-30, -94, 22) +
  edged('M-66 -22Q-64 -62 -50 -86Q-44 -112 -28 -112Q-10 -110 -10 -88Q-8 -60 10 -44L22 -22Z', mantle, 3) +
  circle(-26, -92, 11, skin, `stroke="${ink}" stroke-width="2.4"`) +
  fill(gouge(-32, -92, 0.2, 5, 2) + gouge(-24, -91, 0.2, 5, 2), ink) +
  halo(22, -62, 15) +
  edged('M18 -50Q14 -68 26 -70Q36 -68 44 -58L66 -48Q60 -38 40 -40Z', white, 2.6) +
  circle(24, -62, 7, skin) +
  fill(gouge(36, -58, 1.9, 16, 2.4) + gouge(46, -54, 1.9, 13, 2.4), brick) +
  edged('M8 -46H74L66 -18H16Z', woodCut, 3) +
  fill(gouge(14, -36, 0, 54, 3) + gouge(18, -27, 0, 46, 3), wood);

/** The Transfiguration: Christ in white on a mountain, in a pointed glow. */
const transfiguration =
  fill(rect(-84, -256, 168, 240), '#2C4F7A') +
  fill('M-84 -16V-46L-56 -62L-30 -48L0 -66L30 -48L58 -64L84 -44V-16Z', '#C98F52') +
  clipped(rect(-84, -256, 168, 240), fill(rays(0, -150, 60, 130, 26, 5, seeded(3)), '#8FB4C4')) +
  edged(
    'M0 -252Q52 -196 54 -132Q54 -86 36 -58L62 -24L22 -36L0 -22L-22 -36L-62 -24L-36 -58Q-54 -86 -54 -132Q-52 -196 0 -252Z',
    '#C9694A',
    4,
  ) +
  fill(
    'M0 -234Q42 -186 43 -132Q43 -90 26 -60L40 -38L14 -46L0 -36L-14 -46L-40 -38L-26 -60Q-43 -90 -43 -132Q-42 -186 0 -234Z',
    goldCut,
  ) +
  fill('M0 -216Q31 -176 32 -132Q32 -92 16 -56H-16Q-32 -92 -32 -132Q-31 -176 0 -216Z', '#9CC4D0') +
  halo(0, -168, 21) +
  edged('M-10 -150H10Q26 -142 24 -108L20 -46H-20L-24 -108Q-26 -142 -10 -150Z', white, 3) +
  fill(
    gouge(-10, -136, 1.7, 80, 3.4) + gouge(6, -132, 1.5, 76, 3.4) + gouge(14, -124, 2.2, 34, 3),
    '#A9B9BC',
  ) +
  edged('M-10 -174Q-10 -186 0 -186Q10 -186 10 -174L8 -158Q4 -148 0 -147Q-4 -148 -8 -158Z', skin, 2.2) +
  fill(
    'M-12 -166Q-14 -190 0 -190Q14 -190 12 -166Q9 -180 0 -180Q-9 -180 -12 -166ZM-8 -160Q0 -152 8 -160Q6 -142 0 -142Q-6 -142 -8 -160Z',
    '#5A3628',
  ) +
  fill(gouge(-7, -172, 0.1, 5, 1.8) + gouge(2, -172, 0, 5, 1.8) + gouge(0, -171, 1.57, 8, 1.4), ink) +
  edged('M14 -128L30 -146L36 -142L24 -116Z', white, 2.6) +
  circle(34, -148, 4.5, skin);

/** An icon of a saint on a golden board. */
export const icon = ({ robe = red }: { robe?: string } = {}): Figure =>
  onGold(190, 240, () => saint(robe), 0, -134);

const onGold = (width: number, height: number, painting: () => string, x: number, y: number): Figure =>
  figure(
    width,
    height,
    () =>
      edged(rect(7 - width / 2, 4 - height, width - 14, height - 4), wood, 5) +
      fill(rect(23 - width / 2, 20 - height, width - 46, height - 36), gold) +
      fill(times(22, (i) => gouge(x, y, (i / 22) * 2 * Math.PI, 70, 2)).join(''), goldCut) +
      painting(),
  );

export const motherOfGod = (): Figure => onGold(190, 240, () => motherWithChild, -10, -150);
export const saintGeorge = (): Figure => onGold(246, 290, () => dragonSlayer, 0, -200);

/** A wall painting inside a red border. */
const fresco = (width: number, height: number, painting: string): Figure =>
  figure(
    width + 24,
    height + 24,
    () =>
      edged(rect(-width / 2 - 12, -height - 24, width + 24, height + 24), brick, 4) +
      `<g transform="translate(0 4)">${painting}</g>` +
      line(`M${-width / 2} -12V${-height - 12}H${width / 2}V-12Z`, cream, 4),
  );
export const nativityFresco = (): Figure => fresco(200, 210, nativity);
export const transfigurationFresco = (): Figure => fresco(168, 240, transfiguration);

/** The dome of a church seen from below: Christ in the middle, windows around him. */
export const churchDome = (): Figure =>
  figure(260, 260, () => {
    const round = (count: number, drawing: string, turn = 0) =>
      times(count, (i) => `<g transform="rotate(${(i * 360) / count + turn})">${drawing}</g>`).join('');
    return `<g transform="translate(0 -130)">${
      circle(0, 0, 127, ink) +
      circle(0, 0, 121, '#2C4F7A') +
      round(12, fill('M-9 -84V-106A9 9 0 0 1 9 -106V-84Z', '#FBE7A0')) +
      round(12, halo(0, -104, 8) + fill('M-9 -80Q-8 -96 0 -97Q8 -96 9 -80Z', red), 15) +
      circle(0, 0, 76, gold, `stroke="${ink}" stroke-width="4"`) +
      fill(rays(0, 0, 40, 74, 30, 3, seeded(2)), goldCut)
    }<g transform="translate(0 78) scale(.74)">${saint(shade(red, 0.3))}${
      edged('M14 -64H54V-22H14Z', goldCut, 3) + fill('M31 -60H37V-48H49V-42H37V-26H31V-42H19V-48H31Z', red)
    }</g></g>`;
  });

/** A low bench with cushions along the wall of an old room, with a round table in front of it. */
export const lowBench = (): Figure =>
  figure(
    400,
    190,
    () =>
      edged(rect(-196, -74, 392, 66), wood) +
      fill(times(9, (i) => rect(-192 + i * 43.6, -70, 3, 58)).join(''), woodCut) +
      edged('M-200 -96H200V-60H-200Z', '#8E2F26') +
      times(8, (i) =>
        embroider(distinctMotif(7, 3, 3), 4.6, [cream, '#D9A93A', '#3F7A62'], -175 + i * 50, -78, 'square'),
      ).join('') +
      times(5, (i) => {
        const x = -158 + i * 79;
        const cloth = ['#DDAA52', '#3C5F86', '#C9694A', '#4F6B3C', '#DDAA52'][i]!;
        return (
          edged(
            `M${x - 36} -96Q${x - 40} -134 ${x - 34} -164Q${x} -172 ${x + 34} -164Q${x + 40} -134 ${x + 36} -96Z`,
            cloth,
          ) + embroider(distinctMotif(5 + i, 4, 3), 5, [white, ink, '#8E2F26'], x, -131, 'square')
        );
      }).join('') +
      fill(rect(-40, -28, 10, 36) + rect(30, -28, 10, 36), ink) +
      `<ellipse cx="0" cy="-34" rx="92" ry="17" fill="${woodCut}" stroke="${ink}" stroke-width="4"/>` +
      edged('M-30 -36Q-34 -62 -16 -66H4Q20 -62 16 -36Q-8 -28 -30 -36Z', '#B5713A', 3) +
      edged('M34 -40H58L54 -28H38Z', white, 2.6) +
      fill(gouge(-22, -56, 1.5, 18, 3), leafCut),
  );

/** The guest room of a merchant: a bench with cushions along three windows, and coffee on a tray. */
export const windowSeat = (): Figure =>
  figure(
    460,
    300,
    () =>
      [-150, 0, 150]
        .map(
          (x) =>
            edged(arch(x, -106, 118, 176), wood, 4) +
            fill(arch(x, -112, 98, 158), '#A9CBC4') +
            fill(`M${x - 49} -112V-150Q${x} -190 ${x + 49} -146V-112Z`, '#6F8A5F') +
            fill(rect(x - 3, -270, 6, 160) + rect(x - 49, -196, 98, 5), wood) +
            fill(
              `M${x - 49} -112V-250Q${x - 14} -230 ${x - 36} -112ZM${x + 49} -112V-250Q${x + 14} -230 ${x + 36} -112Z`,
              '#F1DDAE',
            ),
        )
        .join('') +
      edged(rect(-226, -76, 452, 76), brick, 4.4) +
      fill(times(15, (i) => `M${-212 + i * 30} -8l15 -26l15 26Z`).join(''), gold) +
      edged(rect(-230, -88, 460, 24), red, 4) +
      [-184, -112, 112, 184]
        .map(
          (x, i) =>
            edged(
              `M${x - 34} -88Q${x - 40} -148 ${x - 28} -152H${x + 28}Q${x + 40} -148 ${x + 34} -88Z`,
              [blue, gold][i % 2]!,
              3.6,
            ) + fill(`M${x} -142L${x + 17} -120L${x} -98L${x - 17} -120Z`, cream),
        )
        .join('') +
      `<ellipse cx="0" cy="-92" rx="62" ry="15" fill="${gold}" stroke="${ink}" stroke-width="3.6"/>` +
      edged('M-36 -98L-32 -120H-12L-8 -98ZM12 -98L16 -116H34L38 -98Z', white, 3),
  );
