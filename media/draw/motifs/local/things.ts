import { arch, at, circle, disc, fill, gouge, line, n, polygon, rect, times, type Point } from '../../kit';
import {
  copper,
  cream,
  darkCut,
  gold,
  ink,
  iron,
  ironCut,
  leaf,
  leafCut,
  lightCut,
  paleStone,
  printing,
  red,
  shade,
  stone,
  white,
  wood,
  woodCut,
} from '../colours';
import { figure, small, type Figure } from '../figure';
import { edged, openings } from '../parts';
import { tree } from '../plants';
import { cliff, stones } from '../rocks';

/** A toothed machine wheel, for the poet Vaptsarov, who worked as a mechanic. */
export const cogwheel = (): Figure =>
  figure(210, 210, () => {
    const teeth = times(14, (i) => {
      const a = (i / 14) * 2 * Math.PI;
      const at = (r: number, d: number): Point => [Math.cos(a + d) * r, -104 + Math.sin(a + d) * r];
      return polygon([at(78, -0.15), at(102, -0.1), at(102, 0.1), at(78, 0.15)]);
    }).join('');
    const spokes = times(6, (i) => {
      const a = (i / 6) * 2 * Math.PI;
      return gouge(Math.cos(a) * 18, -104 + Math.sin(a) * 18, a, 46, 9);
    }).join('');
    return (
      `<g stroke="${ink}" stroke-width="6" stroke-linejoin="round">${fill(teeth + disc(0, -104, 84), iron)}</g>` +
      fill(teeth + disc(0, -104, 84), iron) +
      circle(0, -104, 60, '#8E9A9C') +
      fill(spokes, iron) +
      circle(0, -104, 22, iron) +
      circle(0, -104, 9, gold) +
      fill(times(9, (i) => gouge(-68 + i * 3, -136 + i * -4, -1.2 + i * 0.16, 12, 2.4)).join(''), ironCut)
    );
  });

/** A white swallow among dark ones on a telegraph wire, from a well-known story. */
export const wireSwallows = (): Figure =>
  figure(560, 330, () => {
    const pole = (x: number) =>
      fill(rect(x - 6, -320, 12, 320), wood) +
      fill(gouge(x - 2, -300, 1.57, 260, 1.8), woodCut) +
      fill(rect(x - 34, -300, 68, 8) + rect(x - 26, -268, 52, 7), wood) +
      [-28, 28].map((d) => fill(rect(x + d - 4, -312, 8, 12), white)).join('');
    const wire = (y: number, sag: number) =>
      line(`M-300 ${y - 8}Q-270 ${y} -240 ${y}Q0 ${y + sag} 240 ${y}Q270 ${y} 300 ${y - 8}`, ink, 3.4);
    const perched = (x: number, y: number, scale: number, colour: string) =>
      at(
        x,
        y,
        scale,
        `<g stroke="${ink}" stroke-width="4" stroke-linejoin="round">` +
          fill(
            'M-8 2L-26 44L-14 34L-8 48L4 6ZM-12 6Q-20 -24 2 -40Q4 -56 20 -56Q32 -54 32 -44L42 -38L30 -34Q26 -4 4 8Z',
            colour,
          ) +
          '</g>' +
          circle(22, -46, 2.8, ink),
      );
    return (
      pole(-240) +
      pole(240) +
      wire(-312, 44) +
      wire(-276, 40) +
      [-130, -86, 88, 134].map((x) => perched(x, -296 + 8 * (1 - Math.abs(x) / 240), 0.62, ink)).join('') +
      perched(0, -292, 1.5, white)
    );
  });

/** Pumpkins, for which Sevlievo is known. */
export const pumpkins = (): Figure =>
  small(
    figure(300, 150, () => {
      const skin = printing('#DB7A2A', 'paper');
      const one = (x: number, y: number, r: number) =>
        at(
          x,
          y,
          r / 60,
          `<g stroke="${ink}" stroke-width="5" stroke-linejoin="round">` +
            fill('M-4 -88Q-8 -112 8 -118L18 -108Q8 -104 8 -86Z', leaf) +
            fill('M0 -92Q-70 -104 -74 -46Q-74 0 0 0Q74 0 74 -46Q70 -104 0 -92Z', skin) +
            '</g>' +
            line(
              'M0 -90Q-34 -50 0 -2M0 -90Q34 -50 0 -2M-24 -92Q-64 -50 -30 -2M24 -92Q64 -50 30 -2',
              '#A5501C',
              4,
            ) +
            fill(gouge(-54, -66, 1.5, 34, 4) + gouge(-24, -74, 1.5, 30, 3), '#F7C078'),
        );
      return one(-84, -10, 54) + one(86, -14, 50) + one(4, 0, 74);
    }),
  );

const cherry = printing('#C4261E', 'ink');

/** A cherry tree, for Kyustendil, which is known for its cherries. */
export const cherryTree = ({ height = 240, width = 200 }: { height?: number; width?: number } = {}): Figure =>
  figure(width, height, (random) => {
    const crown = tree({ height, width, leaf: '#4E7A44', cut: '#A5C27E' }).draw(random);
    const pairs = times(15, () => {
      const a = random() * 2 * Math.PI;
      const r = 0.3 + 0.6 * Math.sqrt(random());
      const x = Math.cos(a) * r * width * 0.42;
      const y = -height * 0.62 + Math.sin(a) * r * height * 0.31;
      return (
        line(
          `M${n(x)} ${n(y - 12)}L${n(x - 6)} ${n(y)}M${n(x)} ${n(y - 12)}L${n(x + 7)} ${n(y + 1)}`,
          leafCut,
          1.8,
        ) +
        fill(disc(x - 7, y + 3, 6.4) + disc(x + 8, y + 4, 6.4), cherry) +
        fill(disc(x - 9, y + 1, 1.7) + disc(x + 6, y + 2, 1.7), '#F6C3B4')
      );
    });
    return crown + pairs.join('');
  });

/** A leaping wolf. `lift` is how high it jumps above the ground. */
export const leapingWolf = ({ lift = 0 }: { lift?: number } = {}): Figure =>
  figure(300, 130 + lift, () => {
    const coat = '#3E3A40';
    return (
      `<g transform="translate(${lift ? 96 : 0} ${-lift})">` +
      fill(
        'M-64 -72L-104 -36L-142 -22L-140 -10L-98 -20L-50 -50ZM60 -74L104 -66L138 -76L142 -66L106 -50L56 -52Z',
        darkCut(coat, 0.5),
      ) +
      fill(
        'M-78 -92Q-116 -104 -150 -84Q-120 -82 -86 -66Q-96 -40 -126 -32L-150 -8L-140 0L-112 -18Q-76 -28 -58 -52Q-10 -34 34 -52Q64 -38 102 -42L128 -28L134 -40L108 -58Q84 -62 72 -72Q92 -80 104 -90L140 -94L146 -102L118 -116L110 -132L102 -118L92 -130L88 -112Q66 -104 48 -96Q-20 -112 -78 -92Z',
        coat,
      ) +
      fill(
        gouge(-66, -88, 0.02, 70, 3.4) +
          gouge(4, -92, 0.05, 50, 3) +
          gouge(-40, -72, 0.1, 46, 2.4) +
          gouge(-134, -84, 0.2, 40, 3) +
          gouge(60, -92, -0.3, 30, 2.6),
        '#A9A4A0',
      ) +
      circle(116, -106, 2.6, gold) +
      '</g>'
    );
  });

/** White doves in flight. Peristera, the name of the fortress, means dove. */
export const doves = (): Figure =>
  figure(420, 170, () => {
    const one = (x: number, y: number, s: number, side: 1 | -1) =>
      at(
        x,
        y,
        [s * side, s],
        `<g stroke="${ink}" stroke-width="5" stroke-linejoin="round">` +
          fill('M-10 -30Q-40 -90 -84 -96Q-70 -74 -72 -54Q-50 -36 -22 -20Z', white) +
          fill(
            'M-96 8L-70 -14Q-30 -36 20 -30Q36 -52 56 -44L76 -38L58 -30Q48 0 8 6Q-36 8 -66 -2L-88 18Z',
            white,
          ) +
          fill('M10 -24Q8 -84 -20 -112Q-44 -84 -46 -52Q-36 -22 -6 -16Z', white) +
          '</g>' +
          fill(
            gouge(-20, -98, 1.5, 60, 3) + gouge(-32, -76, 1.35, 46, 2.6) + gouge(-66, -80, 0.9, 44, 2.4),
            shade(white, 0.4),
          ) +
          circle(52, -38, 2.8, ink) +
          fill('M68 -40L78 -38L66 -33Z', '#DB7A2A'),
      );
    return one(-110, -40, 0.86, 1) + one(96, -60, 0.7, -1) + one(10, 0, 0.5, 1);
  });

/** The silver greave of Vratsa: a woman's face with gold stripes on one cheek and ivy in her hair. */
export const greave = (): Figure =>
  figure(200, 300, () => {
    const silver = printing('#B9C4C8', 'paper');
    return (
      edged(
        'M-50 0Q-66 -90 -76 -140Q-96 -230 -50 -280Q0 -306 50 -280Q96 -230 76 -140Q66 -90 50 0Q0 14 -50 0Z',
        silver,
        6,
      ) +
      fill('M40 -2Q58 -90 68 -140Q84 -226 48 -272Q60 -200 40 -130Q26 -60 22 4Z', '#7F8C92') +
      // curled hair and a wreath
      fill(
        times(9, (i) => gouge(-58 + i * 14, -232 + Math.abs(i - 4) * 5, -1.9 + i * 0.08, 36, 6)).join(''),
        '#6E7A80',
      ) +
      times(9, (i) => {
        const a = Math.PI * (1.12 + i * 0.095);
        return at(
          Math.cos(a) * 66,
          -196 + Math.sin(a) * 74,
          1,
          fill('M0 -14Q13 -10 10 3L0 13L-10 3Q-13 -10 0 -14Z', gold),
          (a * 180) / Math.PI + 90,
        );
      }).join('') +
      fill(
        'M-46 -200Q-38 -214 -14 -204L-12 -198Q-34 -206 -46 -194ZM46 -200Q38 -214 14 -204L12 -198Q34 -206 46 -194Z',
        ink,
      ) +
      fill('M-42 -182Q-28 -198 -12 -182Q-28 -172 -42 -182ZM42 -182Q28 -198 12 -182Q28 -172 42 -182Z', white) +
      circle(-27, -183, 6, ink) +
      circle(27, -183, 6, ink) +
      line('M-4 -196L-8 -152Q0 -146 8 -152', ink, 4) +
      fill('M-18 -130Q0 -142 18 -130Q0 -116 -18 -130Z', ink) +
      fill(times(6, (i) => rect(16 + i * 1.5, -168 + i * 9, 44 - i * 4, 4)).join(''), gold) +
      fill('M-40 -80Q0 -104 40 -80L36 -64Q0 -86 -36 -64Z', gold) +
      line('M-24 -52Q0 -76 22 -50Q34 -28 8 -24Q-14 -22 -8 -38', gold, 7) +
      fill(gouge(-62, -230, 1.4, 110, 4) + gouge(-48, -100, 1.4, 80, 3.4), white)
    );
  });

/** A marble statue of Hermes that was found in a Roman drain. */
export const marbleHermes = (): Figure =>
  figure(170, 300, () => {
    const dark = shade(white, 0.42);
    return (
      fill(rect(-50, -16, 100, 16), paleStone) +
      fill(rect(-50, -3, 100, 3), ink) +
      `<g stroke="${ink}" stroke-width="5" stroke-linejoin="round">` +
      fill('M26 -14L22 -96H44L48 -14Z', paleStone) +
      fill(
        'M-30 -16L-26 -88Q-36 -130 -30 -160Q-38 -200 -32 -214Q-20 -228 0 -228H8Q34 -226 42 -206L54 -160L40 -126L30 -130L36 -158L28 -180Q32 -140 24 -116L20 -70L22 -16H2L0 -80L-4 -96L-12 -16Z',
        white,
      ) +
      fill('M-32 -212Q-54 -190 -56 -150L-48 -112H-34L-40 -150L-26 -186Z', white) +
      fill(
        'M-46 -216Q-20 -238 8 -228Q-8 -206 -34 -196Q-50 -150 -44 -96Q-40 -60 -54 -30L-70 -36Q-60 -80 -64 -120Q-68 -180 -46 -216Z',
        '#E3D3AE',
      ) +
      circle(2, -250, 20, white) +
      '</g>' +
      fill('M-19 -252Q-20 -278 4 -278Q26 -276 23 -250Q14 -264 2 -262Q-10 -262 -19 -252Z', dark) +
      fill(
        gouge(-58, -180, 1.6, 110, 3.6) +
          gouge(-48, -180, 1.7, 90, 3) +
          gouge(-8, -206, 1.3, 40, 3) +
          gouge(8, -70, 1.5, 46, 2.6),
        dark,
      ) +
      fill(disc(-6, -252, 2) + disc(9, -252, 2), ink)
    );
  });

/** The white building with a spire in the centre of Sofia, behind the glass domes over the ruins of Serdica. */
export const largo = (): Figure =>
  figure(560, 330, () => {
    const colour = '#EADDBC';
    const block = (left: number, width: number, height: number) =>
      fill(rect(left, -height, width, height), colour) +
      fill(rect(left + width * 0.86, -height, width * 0.14, height), shade(colour)) +
      fill(rect(left - 4, -height - 5, width + 8, 7), white) +
      fill(rect(left - 4, -height + 2, width + 8, 2.4), ink) +
      fill(
        times(3, (row) =>
          openings(Math.round(width / 17), left + 5, left + width - 5, (x) =>
            rect(x - 4, -height + 18 + row * 32, 8, 20),
          ),
        ).join(''),
        ink,
      );
    return (
      block(-270, 180, 122) +
      block(90, 180, 122) +
      fill('M-92 0V-150H92V0Z', colour) +
      fill(rect(64, -150, 28, 150), shade(colour)) +
      fill(rect(-84, -142, 168, 104), ink) +
      fill(
        openings(7, -90, 90, (x) => rect(x - 6, -144, 12, 108)),
        white,
      ) +
      fill(
        openings(7, -90, 90, (x) => rect(x + 2, -144, 4, 108)),
        shade(white),
      ) +
      fill(rect(-100, -158, 200, 12) + rect(-96, -38, 192, 9), white) +
      fill(
        openings(3, -60, 60, (x) => arch(x, 0, 24, 30)),
        ink,
      ) +
      fill(rect(-48, -196, 96, 40), colour) +
      fill(
        openings(5, -44, 44, (x) => rect(x - 4, -190, 8, 28)),
        ink,
      ) +
      fill(rect(-53, -201, 106, 7), white) +
      fill(rect(-24, -232, 48, 32), colour) +
      fill(
        openings(3, -20, 20, (x) => rect(x - 3, -227, 6, 22)),
        ink,
      ) +
      fill('M-12 -232L0 -304L12 -232Z', '#C9B88E') +
      fill(rect(-1.6, -330, 3.2, 40), ink) +
      fill('M2 -328H40V-320H2Z', white) +
      fill('M2 -320H40V-312H2Z', '#3F7A52') +
      fill('M2 -312H40V-304H2Z', '#B3402C')
    );
  });

/** A glass dome over an excavation in the middle of a town. */
export const glassDome = (): Figure =>
  figure(230, 110, () => {
    const ribs = times(7, (i) => `M0 -104Q${n((i - 3) * 34)} -92 ${n((i - 3) * 36)} 0`).join('');
    return (
      `<path d="M-108 0Q-104 -104 0 -104Q104 -104 108 0Z" fill="#9CC4C4" stroke="${ink}" stroke-width="5"/>` +
      fill('M-84 -6Q-78 -70 -26 -92Q-52 -50 -50 -6Z', '#D6E8DC') +
      line(ribs + 'M-100 -34Q0 -46 100 -34M-80 -70Q0 -82 80 -70', iron, 3.4) +
      fill(rect(-114, -6, 228, 8), paleStone)
    );
  });

/** The two tubes of a motorway tunnel with cars. */
export const tunnel = (): Figure =>
  figure(520, 210, () => {
    const mouth = (x: number) =>
      edged(arch(x, 0, 178, 164), '#C9BCA0', 6) +
      fill(arch(x, 0, 138, 140), ink) +
      fill(times(5, (i) => rect(x - 4, -128 + i * 5, 8, 2)).join(''), gold);
    const car = (x: number, y: number, scale: number, colour: string) =>
      at(
        x,
        y,
        scale,
        `<g stroke="${ink}" stroke-width="4" stroke-linejoin="round">` +
          fill('M-38 -10V-34L-28 -38L-22 -60H22L28 -38L38 -34V-10Z', colour) +
          '</g>' +
          fill('M-18 -55H18L23 -38H-23Z', '#9CC4C4') +
          fill(rect(-34, -12, 14, 12) + rect(20, -12, 14, 12), ink) +
          fill(disc(-28, -24, 5) + disc(28, -24, 5), '#FFE9A0'),
      );
    return (
      fill('M-260 0V-120Q-240 -190 -120 -196H120Q240 -190 260 -120V0Z', '#A89A80') +
      fill(
        times(26, (i) => rect(-244 + (i % 13) * 38, i < 13 ? -180 + Math.abs(i - 6) * 2 : -30, 24, 3)).join(
          '',
        ),
        '#7E715C',
      ) +
      mouth(-112) +
      mouth(112) +
      car(-104, 0, 0.9, '#C43A26') +
      car(120, -4, 0.66, white)
    );
  });

/** A copper cauldron and a copper jug. */
export const coppers = (): Figure =>
  small(
    figure(260, 170, () => {
      const metal = printing('#B8632F', 'ink');
      const light = printing('#F0B47C', 'paper');
      return (
        edged('M-116 -84Q-122 -2 -48 0Q30 -2 24 -84Z', metal, 5) +
        edged('M-124 -96H32V-82H-124Z', metal, 5) +
        line('M-112 -94Q-46 -190 20 -94', ink, 7) +
        line('M-112 -94Q-46 -190 20 -94', '#8A7A64', 3) +
        fill(gouge(-100, -74, 1.3, 60, 6) + gouge(-80, -74, 1.4, 62, 4), light) +
        edged('M54 0Q40 -34 62 -62Q74 -84 66 -120H100Q94 -84 108 -62Q126 -34 114 0Z', metal, 5) +
        line('M100 -112Q140 -104 112 -52', ink, 7) +
        fill(gouge(66, -50, 1.5, 42, 5), light) +
        fill(rect(60, -128, 46, 10), ink)
      );
    }),
  );

/** The Ring, a hole in the crest of the Blue Rocks above Sliven. */
export const ringRock = (): Figure =>
  figure(460, 250, (random) => {
    const rock = '#6F7F94';
    const body =
      'M-230 0L-190 -60L-150 -84L-120 -150L-84 -170L-62 -222L-20 -246L26 -240L60 -206L84 -150L120 -128L150 -70L196 -50L230 0Z';
    const hole = 'M-30 -62L-44 -112L-24 -156L14 -162L38 -124L30 -70Z';
    return (
      `<path d="${body}${hole}" fill-rule="evenodd" fill="${rock}" stroke="${ink}" stroke-width="4"/>` +
      fill(
        'M26 -240L60 -206L84 -150L120 -128L150 -70L196 -50L230 0H110L70 -70L50 -120L38 -170Z',
        darkCut(rock, 0.4),
      ) +
      fill(
        times(22, () => gouge(-180 + random() * 120, -70 + random() * 50, 1.3, 40, 3.4)).join('') +
          times(8, (i) => gouge(-100 + i * 9, -170 - i * 6, 1.4, 44, 3.4)).join(''),
        lightCut(rock),
      )
    );
  });

/** A pedal boat in the shape of a white swan. */
export const swanBoat = (): Figure =>
  figure(
    230,
    190,
    () =>
      `<g stroke="${ink}" stroke-width="5" stroke-linejoin="round">` +
      fill(
        'M-104 -40Q-110 0 -60 0H56Q92 0 96 -40L60 -34Q50 -60 66 -96Q84 -130 74 -156Q64 -180 40 -172Q22 -162 28 -142L12 -136L30 -130Q46 -136 48 -120Q46 -96 26 -76Q10 -56 -10 -50Q-60 -76 -104 -40Z',
        white,
      ) +
      '</g>' +
      circle(44, -156, 4, ink) +
      fill('M30 -146L8 -138L30 -132Z', '#DB7A2A') +
      fill(
        gouge(-88, -34, 0.1, 90, 5) + gouge(-80, -20, 0.05, 90, 4) + gouge(-60, -48, 0.15, 50, 4),
        shade(white, 0.4),
      ) +
      fill(rect(-84, -112, 4, 66) + rect(-10, -112, 4, 66), ink) +
      edged('M-100 -104Q-46 -136 8 -104Z', red, 4) +
      fill(gouge(-70, -112, -0.2, 40, 4), '#E58A62'),
  );

/** The cable car of Bansko. */
export const gondolas = (): Figure =>
  figure(620, 300, () => {
    const cabin = (x: number, y: number, s: number, colour: string) =>
      at(
        x,
        y,
        s,
        line('M0 -10V14', ink, 5) +
          edged('M-34 22Q-34 12 -24 12H24Q34 12 34 22V66Q34 78 22 78H-22Q-34 78 -34 66Z', colour, 5) +
          fill('M-26 22H26V48H-26Z', '#BFDCD8') +
          fill(rect(-2, 22, 4, 26), ink),
      );
    return (
      fill('M-14 0L-6 -250H6L14 0Z', iron) +
      fill(rect(-50, -256, 100, 12), iron) +
      fill(gouge(-4, -230, 1.57, 200, 2.4), ironCut) +
      line('M-400 -123L0 -258L320 -330', ink, 4) +
      cabin(-210, -178, 1, '#C43A26') +
      cabin(160, -286, 0.8, '#E8B53C')
    );
  });

/** A memorial stone for the Jews who were saved from deportation: a star and an olive branch. */
export const starStone = (): Figure =>
  figure(170, 200, () => {
    const triangle = (turn: 1 | -1) =>
      polygon(
        times(3, (i): Point => [
          Math.sin((i * 2 * Math.PI) / 3) * 44,
          -112 - turn * Math.cos((i * 2 * Math.PI) / 3) * 44,
        ]),
      );
    return (
      edged('M-70 0V-150Q-66 -190 0 -194Q66 -190 70 -150V0Z', white, 5) +
      fill('M46 0V-178Q68 -170 70 -150V0Z', shade(white)) +
      `<path d="${triangle(1)}${triangle(-1)}" fill="none" stroke="#3C5F86" stroke-width="8" stroke-linejoin="round"/>` +
      line('M-44 -24Q0 -50 44 -30', leaf, 4) +
      fill(
        times(7, (i) => gouge(-38 + i * 12, -28 - Math.sin(i / 2) * 9, i % 2 ? -1 : 1, 18, 5)).join(''),
        leaf,
      ) +
      fill(rect(-78, -8, 156, 8), stone)
    );
  });

/** The rock above the Ropotamo River that looks like a resting lion. */
export const lionRock = (): Figure =>
  figure(510, 334, (random) => {
    const rock = '#D2A566';
    const dark = '#8E6238';
    const crag: readonly Point[] = [
      [-250, 0],
      [-240, -110],
      [-206, -190],
      [-150, -250],
      [-96, -312],
      [-20, -330],
      [70, -322],
      [140, -270],
      [200, -200],
      [230, -120],
      [256, 0],
    ];
    const locks = times(40, (i) => {
      const a = (i / 39 - 0.5) * 1.64 * Math.PI;
      return gouge(Math.sin(a) * 112, -150 - Math.cos(a) * 100, a - Math.PI / 2, 46 + (i % 3) * 10, 7);
    }).join('');
    const both = (path: string, colour: string, width = 0) =>
      [1, -1]
        .map((side) => at(0, 0, [side, 1], width ? edged(path, colour, width) : fill(path, colour)))
        .join('');
    return (
      cliff(crag, stones.brown, random, { slab: [40, 90] }) +
      fill(locks, dark) +
      both('M56 -236Q66 -284 104 -270Q122 -240 92 -212Z', rock, 5) +
      edged(
        'M0 -258Q74 -258 96 -196Q104 -150 78 -112Q72 -44 34 -24Q0 -12 -34 -24Q-72 -44 -78 -112Q-104 -150 -96 -196Q-74 -258 0 -258Z',
        rock,
        5,
      ) +
      // brows over the eyes, a broad nose and the cheeks
      both('M20 -186Q50 -208 84 -186L78 -172Q50 -190 24 -170Z', ink) +
      both('M28 -162Q50 -180 72 -160Q50 -148 28 -162Z', ink) +
      fill('M14 -176L30 -112H-30L-14 -176Z', lightCut(rock)) +
      fill('M-34 -114Q0 -126 34 -114Q24 -84 0 -80Q-24 -84 -34 -114Z', ink) +
      line('M0 -84V-62M0 -62Q-26 -40 -52 -62M0 -62Q26 -40 52 -62', ink, 6) +
      both(disc(38, -80, 3.4) + disc(52, -86, 3.4) + disc(48, -72, 3.4), ink)
    );
  });

/** A caver on a rope, with a lamp on the helmet. */
export const caver = (rope = 330): Figure =>
  figure(
    90,
    rope + 60,
    () =>
      line(`M0 ${-rope - 60}V20`, white, 5) +
      line(`M0 ${-rope - 60}V20`, ink, 1.6) +
      fill('M-14 -30L-44 -12L-40 0L-4 -14ZM10 -26L38 0L30 10L0 -12Z', ink) +
      fill('M-22 -84Q0 -100 20 -84L16 -26H-16Z', '#C43A26') +
      fill('M14 -78L6 -120L14 -122L26 -76Z', '#C43A26') +
      circle(-4, -100, 13, '#E0A878') +
      fill('M-20 -102Q-18 -124 -2 -124Q14 -122 12 -102Z', '#E8B53C') +
      fill('M-20 -112L-96 -140L-92 -88Z', '#FFE9A0', 'opacity=".75"') +
      circle(-17, -112, 5, white),
  );

/** Salt pans: shallow square basins with white heaps of salt. */
export const saltworks = (): Figure =>
  figure(1000, 240, (random) => {
    // where a point of the flat ground lies in the picture, seen from a dyke
    const seen = (x: number, z: number): Point => [(x * 300) / z, -232 + 232 / z];
    const tones = ['#E8A9A0', '#9CC8C8', '#F1DCC4', '#7FB2BE'];
    let pans = '';
    let shine = '';
    for (let row = 0; row < 4; row++)
      for (let col = -4; col < 4; col++) {
        const z = 1 + row * 0.62;
        const corner = (u: number, v: number) => seen(col * 0.9 + u * 0.82, z + v * 0.52);
        pans += fill(
          polygon([corner(0, 0), corner(1, 0), corner(1, 1), corner(0, 1)]),
          tones[(row * 3 + col + 8) % 4]!,
        );
        const [x, y] = corner(0.2, 0.3 + random() * 0.3);
        shine += gouge(x, y, 0, 90 / z, 2.6 / z + 0.8);
      }
    const heap = (x: number, y: number, s: number) =>
      at(
        x,
        y,
        s,
        `<path d="M-70 0Q-30 -64 0 -84Q30 -64 70 0Z" fill="${white}" stroke="${ink}" stroke-width="4"/>` +
          fill('M4 -80Q30 -60 66 -2H26Q24 -44 4 -80Z', shade(white, 0.3)) +
          fill(gouge(-18, -56, 2.1, 44, 3), shade(white, 0.3)),
      );
    return (
      fill('M-1100 6L-316 -170H316L1100 6Z', '#8A6A4A') +
      pans +
      fill(shine, white) +
      heap(-190, -132, 0.5) +
      heap(-60, -134, 0.55) +
      heap(80, -132, 0.5) +
      heap(210, -130, 0.56) +
      heap(-270, -64, 1) +
      heap(290, -60, 1.1)
    );
  });

/** The transmitter station on Botev Peak: a concrete block with aerials and a tall red and white mast. */
export const mastStation = (): Figure =>
  figure(
    190,
    330,
    () =>
      edged(rect(-88, -62, 130, 62), paleStone, 4) +
      fill(rect(12, -62, 30, 62), shade(paleStone)) +
      fill(
        openings(5, -82, 10, (x) => rect(x - 5, -46, 10, 16)),
        ink,
      ) +
      times(7, (i) =>
        fill(
          polygon([
            [46 + i * 1.6, -i * 44],
            [48 + i * 1.6 + 1.6, -(i + 1) * 44],
            [76 - i * 1.6 - 1.6, -(i + 1) * 44],
            [78 - i * 1.6, -i * 44],
          ]),
          i % 2 ? white : '#B3402C',
        ),
      ).join('') +
      fill(rect(60, -330, 4, 26), ink) +
      fill('M-60 -62Q-76 -90 -50 -96Q-34 -84 -44 -62Z', white) +
      circle(40, -190, 13, white) +
      circle(86, -150, 13, white),
  );

/** The fallen cross and bell of a burnt church. */
export const brokenWall = (): Figure =>
  figure(330, 230, (random) => {
    const colour = white;
    return (
      `<path d="M-150 0V-120L-130 -128L-126 -170L-92 -180L-80 -214L-40 -206L-20 -226L16 -196L40 -200L58 -150L90 -138L96 -96L140 -84L150 0Z" fill="${colour}" stroke="${ink}" stroke-width="4" stroke-linejoin="round"/>` +
      fill('M96 -96L140 -84L150 0H92Z', shade(colour)) +
      fill(arch(-84, -36, 36, 80) + arch(-8, -36, 36, 80) + arch(60, -36, 30, 60), '#5B4640') +
      fill('M-110 -130Q-84 -190 -58 -130ZM-34 -130Q-8 -196 18 -130Z', shade(colour, 0.6)) +
      fill(times(18, () => rect(-140 + random() * 260, -28 + random() * 22, 16, 3)).join(''), stone) +
      copperCross()
    );
  });
const copperCross = () => fill(rect(-11, -262, 6, 44) + rect(-24, -250, 32, 6), copper);

/** The cart in the swamp from the story of Andreshko, who leaves a bailiff behind in it. */
export const stuckCart = (): Figure =>
  figure(
    380,
    170,
    () =>
      // the cart stands in the mud up to its axles, without its horse
      fill('M-180 0Q-120 -26 0 -22Q130 -26 190 0Q120 16 0 14Q-130 16 -180 0Z', '#5B4640') +
      edged(
        polygon([
          [-120, -50],
          [-134, -96],
          [120, -96],
          [104, -50],
        ]),
        woodCut,
        5,
      ) +
      fill(times(6, (i) => rect(-118 + i * 40, -94, 4, 42)).join(''), wood) +
      [-74, 66]
        .map(
          (x) =>
            circle(x, -34, 34, 'none', `stroke="${ink}" stroke-width="9"`) +
            line(`M${x - 32} -34H${x + 32}M${x} -66V-2`, ink, 5),
        )
        .join('') +
      fill('M-130 -6Q0 -30 130 -6V14H-130Z', '#5B4640') +
      fill(gouge(-120, -2, 0, 90, 4) + gouge(20, -6, 0, 100, 4), '#9A8068') +
      line('M112 -64L196 -40', wood, 8) +
      edged('M-34 -96Q-36 -140 -8 -142Q24 -140 22 -96Z', ink, 3) +
      circle(-8, -154, 15, '#E0A878') +
      fill('M-34 -160H18L8 -164V-178H-24V-164Z', cream),
  );

/** The large bagpipe of the Rhodopes: a whole goatskin, a chanter and a drone. */
export const bagpipe = (): Figure =>
  small(
    figure(330, 290, (random) => {
      const hide = '#E9D6B0';
      const pipe = (d: string, width: number) =>
        line(d, ink, width + 7, 'stroke-linecap="round"') +
        line(d, '#5A3628', width, 'stroke-linecap="round"');
      const rings = (points: readonly Point[]) =>
        points.map(([x, y]) => circle(x, y, 9, white, `stroke="${ink}" stroke-width="2.4"`)).join('');
      return (
        pipe('M70 -130L150 -274', 15) +
        rings([
          [92, -170],
          [118, -216],
          [140, -256],
        ]) +
        pipe('M-30 -150L-56 -250', 10) +
        rings([[-42, -196]]) +
        edged(
          'M-148 -70Q-120 -78 -108 -108Q-88 -160 -20 -162Q64 -166 96 -124Q124 -88 146 -84L150 -66Q116 -60 100 -42Q60 -6 0 -8Q-70 -8 -104 -46Q-124 -56 -150 -52Z',
          hide,
          6,
        ) +
        fill('M-148 -70L-168 -80L-164 -42L-150 -52ZM146 -84L164 -92V-58L150 -66Z', '#8E2F26') +
        fill(
          times(60, () =>
            gouge(-96 + random() * 180, -140 + random() * 100, 1.3 + random() * 0.6, 22, 3),
          ).join(''),
          '#B9915E',
        ) +
        pipe('M-40 -60L-110 14', 14) +
        rings([[-52, -48]]) +
        fill(times(5, (i) => disc(-64 - i * 9, -36 + i * 9.5, 3)).join(''), white)
      );
    }),
  );

export const raspberries = (): Figure =>
  small(
    figure(230, 170, () => {
      const berry = (x: number, y: number, s: number) =>
        at(
          x,
          y,
          s,
          `<g stroke="${ink}" stroke-width="4">${fill('M-24 -22Q-28 6 0 22Q28 6 24 -22Q0 -38 -24 -22Z', cherry)}</g>` +
            fill(
              times(9, (i) => disc(-13 + (i % 3) * 13, -18 + Math.floor(i / 3) * 12, 5)).join(''),
              '#E8657A',
            ) +
            fill('M-16 -26L0 -44L16 -26L0 -20Z', leaf),
        );
      return (
        line('M-92 -66Q0 -190 92 -66', ink, 13) +
        line('M-92 -66Q0 -190 92 -66', woodCut, 7) +
        berry(-54, -84, 1) +
        berry(-4, -98, 1.1) +
        berry(48, -86, 1) +
        edged('M-104 -74H104L82 0H-82Z', woodCut, 5) +
        fill(
          times(12, (i) => rect(-92 + (i % 6) * 32 + (i > 5 ? 12 : 0), i < 6 ? -62 : -34, 20, 9)).join(''),
          wood,
        ) +
        berry(112, 4, 0.7) +
        berry(-116, 6, 0.7)
      );
    }),
  );

export const plums = (): Figure =>
  small(
    figure(250, 170, (random) => {
      const plum = (x: number, y: number) =>
        edged(
          `M${n(x - 22)} ${n(y)}Q${n(x - 20)} ${n(y - 32)} ${n(x)} ${n(y - 32)}Q${n(x + 22)} ${n(y - 30)} ${n(x + 22)} ${n(y)}Q${n(x + 16)} ${n(y + 26)} ${n(x)} ${n(y + 26)}Q${n(x - 18)} ${n(y + 24)} ${n(x - 22)} ${n(y)}Z`,
          '#4A3A78',
          4,
        ) + fill(gouge(x - 12, y - 20, 1.5, 32, 5), '#9A90C8');
      return (
        times(11, (i) =>
          plum(-84 + (i % 5) * 42 + (i > 4 ? 20 : 0), -84 - Math.floor(i / 5) * 26 + random() * 6),
        ).join('') +
        fill('M70 -120Q96 -150 126 -140Q110 -112 70 -120Z', leaf) +
        edged('M-116 -76H116L88 0H-88Z', woodCut, 5) +
        fill(
          times(12, (i) => rect(-100 + (i % 6) * 34 + (i > 5 ? 12 : 0), i < 6 ? -62 : -34, 21, 9)).join(''),
          wood,
        )
      );
    }),
  );

/** The bell of the Church of Saint Sofia, which hangs in a tree because the church has no tower. */
export const bellTree = (): Figure =>
  figure(
    300,
    390,
    (random) =>
      tree({ height: 390, width: 300 }).draw(random) +
      line('M6 -150Q60 -176 100 -170', wood, 11) +
      at(
        84,
        -34,
        1,
        fill(rect(-3, -142, 6, 30), ink) +
          edged('M-52 -22Q-40 -46 -38 -76Q-34 -112 0 -114Q34 -112 38 -76Q40 -46 52 -22Z', gold, 6) +
          circle(0, -14, 9, ink) +
          fill(gouge(-22, -98, 1.75, 68, 6), '#FBE7A0') +
          fill(rect(-42, -40, 84, 5), ink),
      ),
  );

/** The train in the gorge of the Iskar. */
export const train = (): Figure =>
  figure(640, 120, () => {
    const car = (x: number, colour: string) =>
      edged(`M${x} -14V-78Q${x} -88 ${x + 12} -88H${x + 148}Q${x + 160} -88 ${x + 160} -78V-14Z`, colour, 5) +
      fill(
        openings(5, x + 10, x + 150, (cx) => rect(cx - 10, -74, 20, 24)),
        '#BFDCD8',
      ) +
      fill(rect(x + 4, -40, 152, 7), cream) +
      fill([30, 52, 110, 132].map((d) => disc(x + d, -8, 11)).join(''), ink);
    return (
      // the bank continues beyond the edges of the picture
      fill(rect(-900, 6, 1800, 26), stone) +
      fill(times(70, (i) => rect(-896 + i * 26, 12 + (i % 3) * 6, 15, 3)).join(''), '#7E6149') +
      fill(rect(-900, -3, 1800, 6), iron) +
      fill(times(72, (i) => rect(-896 + i * 25, 3, 12, 6)).join(''), wood) +
      car(-310, '#3F7A52') +
      car(-142, '#3F7A52') +
      edged('M30 -14V-80Q30 -92 42 -92H214Q262 -88 286 -40L290 -14Z', '#C43A26', 5) +
      fill('M196 -80H214Q240 -76 254 -50H196Z', '#BFDCD8') +
      fill(
        openings(4, 44, 184, (cx) => rect(cx - 11, -76, 22, 24)),
        '#BFDCD8',
      ) +
      fill(rect(34, -40, 240, 7), cream) +
      fill([64, 88, 210, 234].map((x) => disc(x, -8, 11)).join(''), ink) +
      line('M90 -92L120 -116L150 -92', ink, 5)
    );
  });
