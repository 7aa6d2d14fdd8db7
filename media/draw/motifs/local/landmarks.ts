import {
  arch,
  arcWords,
  at,
  circle,
  clipped,
  fill,
  fittingSize,
  gouge,
  line,
  polygon,
  rect,
  times,
  words,
  type Point,
} from '../../kit';
import { walkingLion } from '../../lion';
import {
  copper,
  copperCut,
  cream,
  darkCut,
  gold,
  goldCut,
  ink,
  paleStone,
  red,
  shade,
  stone,
  tiles,
  white,
  wood,
  woodCut,
} from '../colours';
import { bust } from '../../people/person';
import { townsfolk } from '../../people/townsfolk';
import { cathedral } from '../churches';
import { fir } from '../nature';
import { figure, small, thing, together, type Figure } from '../figure';
import { house } from '../houses';
import { heroBust } from '../monuments';
import { column, courses, edged, roof, windows } from '../parts';
import { cliff, stones } from '../rocks';
import { ledge, masonry, veranda, wall } from './walls';

const lettering = (
  x: number,
  y: number,
  text: string,
  width: number,
  largest: number,
  colour: string = ink,
) => words(x, y, text, { size: fittingSize(text, width, largest), colour, weight: 900 });

/** The tall stone cross on Okolchitsa, which can be seen from far away. */
export const volunteersCross = (): Figure =>
  figure(250, 440, (random) => {
    const form = 'M-34 -56L-22 -300H-92V-340H-20V-430H20V-340H92V-300H22L34 -56Z';
    return (
      edged(rect(-112, -14, 224, 14) + rect(-92, -28, 184, 14), stone, 3) +
      edged(rect(-66, -62, 132, 34), paleStone) +
      edged(form, white, 6) +
      clipped(
        form,
        fill('M6 -430H30V-340H100V-316H10L22 -40H50Z', shade(white)) +
          courses(-36, -290, 50, 230, shade(white, 0.3), random, { step: 18, stone: 20, most: 0.5 }),
      ) +
      fill(arch(0, -28, 26, 34), ink)
    );
  });

/** The Konak of Veliko Tarnovo, where the first constitution was adopted: a curved porch between rows of windows. */
export const assemblyHouse = (): Figure =>
  figure(560, 250, (random) => {
    const lime = '#F0D9A8';
    const side = (left: number, right: number) =>
      windows(7, left, right, -26, 15, 44, { frame: white, round: true }) +
      windows(7, left, right, -108, 15, 48, { frame: white, round: true });
    return (
      wall(-260, 0, 520, 172, lime, 0.05) +
      fill(rect(-260, -12, 520, 12), stone) +
      side(-254, -84) +
      side(84, 242) +
      ledge(-264, -84, 528, white, 8) +
      roof(-280, 280, -170, 46, 60, random, {}, 13) +
      wall(-78, 0, 156, 190, white, 0.1) +
      edged('M-92 -186Q-52 -190 -36 -214Q0 -246 36 -214Q52 -190 92 -186L86 -174H-86Z', tiles, 4) +
      fill('M-66 -178Q-40 -182 -26 -200Q0 -222 26 -200Q40 -182 66 -178Z', white) +
      circle(0, -194, 8, red) +
      windows(5, -70, 66, -104, 17, 52, { frame: lime, round: true }) +
      fill(rect(-78, -84, 156, 70), ink) +
      ledge(-90, -84, 180, white, 10) +
      [-80, -48, -16, 16, 48, 80].map((x) => column(x, -8, 10, 66, { stone: white })).join('') +
      fill(rect(-100, -10, 200, 10), paleStone) +
      fill(rect(-100, -1, 200, 2.4), ink)
    );
  });

/**
 * The monument of the Unification in Plovdiv: a woman with a wreath between two wings, one for each half of the
 * country.
 */
export const unification = (): Figure =>
  figure(300, 430, () => {
    const granite = '#D9CDB4';
    const wing = (side: 1 | -1) =>
      at(
        0,
        0,
        [side, 1],
        edged('M22 -96Q40 -200 60 -262Q84 -340 142 -386Q136 -300 124 -244Q104 -160 74 -96Z', copper) +
          fill(
            times(6, (i) => gouge(44 + i * 6, -110 - i * 4, -1.36 + i * 0.05, 170 + i * 14, 5)).join(''),
            copperCut,
          ),
      );
    return (
      edged(rect(-120, -14, 240, 14) + rect(-104, -28, 208, 14), stone, 3) +
      edged('M-84 -28L-76 -100H76L84 -28Z', paleStone) +
      fill('M46 -28L42 -100H76L84 -28Z', shade(paleStone)) +
      lettering(-12, -56, '1885', 90, 40) +
      wing(1) +
      wing(-1) +
      edged(
        'M-38 -98L-28 -186Q-36 -222 -30 -250L-46 -320L-34 -326L-14 -274H14L34 -326L46 -320L30 -250Q36 -222 28 -186L38 -98Z',
        granite,
      ) +
      fill(
        'M10 -272L14 -274L34 -326L46 -320L30 -250Q36 -222 28 -186L38 -98H14Q22 -180 10 -272Z',
        shade(granite),
      ) +
      fill(times(5, (i) => gouge(-24 + i * 8, -190, 1.6 - i * 0.04, 84, 3.4)).join(''), shade(granite, 0.5)) +
      circle(0, -292, 17, granite, `stroke="${ink}" stroke-width="4"`) +
      fill(
        'M-18 -290Q-20 -314 0 -314Q20 -314 18 -290Q10 -304 0 -304Q-10 -304 -18 -290Z',
        shade(granite, 0.7),
      ) +
      `<ellipse cx="0" cy="-340" rx="40" ry="22" fill="none" stroke="${ink}" stroke-width="17"/>` +
      `<ellipse cx="0" cy="-340" rx="40" ry="22" fill="none" stroke="${gold}" stroke-width="10"/>` +
      fill(
        times(12, (i) => {
          const a = (i / 12) * 2 * Math.PI;
          return gouge(Math.cos(a) * 40, -340 + Math.sin(a) * 22, a + 1.2, 17, 4);
        }).join(''),
        goldCut,
      )
    );
  });

/** The memorial above Batak: three tall marble slabs with people carved at their feet. */
export const threePylons = (): Figure =>
  figure(400, 400, (random) => {
    const pylon = (x: number, width: number, height: number) => {
      const form = `M${x - width / 2} -40L${x - width * 0.42} ${-height}L${x + width * 0.42} ${-height + 26}L${x + width / 2} -40Z`;
      const carved = (i: number) => {
        const px = x - width * 0.26 + i * width * 0.26;
        const y = -62 - (i % 2) * 12;
        return (
          circle(px, y - 62, 9, shade(paleStone, 0.7)) +
          fill(
            `M${px - 13} ${y + 20}L${px - 11} ${y - 40}Q${px} ${y - 54} ${px + 11} ${y - 40}L${px + 13} ${y + 20}Z`,
            shade(paleStone, 0.7),
          )
        );
      };
      return (
        edged(form, white) +
        clipped(
          form,
          fill(`M${x + width * 0.2} ${-height - 10}H${x + width}V0H${x + width * 0.26}Z`, shade(white)) +
            courses(x - width * 0.4, -height + 20, width * 0.6, height - 170, shade(white, 0.25), random, {
              step: 26,
              stone: 22,
              most: 0.4,
            }) +
            times(3, carved).join(''),
        )
      );
    };
    return (
      edged(rect(-196, -14, 392, 14) + rect(-176, -28, 352, 14) + rect(-158, -42, 316, 14), stone, 3) +
      pylon(-100, 88, 290) +
      pylon(100, 88, 320) +
      pylon(0, 96, 390) +
      lettering(-106, -218, '1876', 62, 30) +
      lettering(94, -240, '1944', 62, 30)
    );
  });

/** The monument of the soldiers from Preslav who fell at Slivnitsa: a pyramid without its top. */
export const soldiersStone = (): Figure =>
  figure(270, 330, (random) => {
    const form = 'M-92 -52L-58 -300H58L92 -52Z';
    return (
      edged('M-134 0L-120 -26H120L134 0ZM-112 -26V-54H112V-26Z', stone) +
      edged(form, paleStone, 5) +
      clipped(
        form,
        fill('M34 -310H70L104 -40H56Z', shade(paleStone)) +
          courses(-90, -296, 130, 60, shade(paleStone, 0.3), random, { step: 17, stone: 24, most: 0.5 }) +
          courses(-90, -104, 140, 50, shade(paleStone, 0.3), random, { step: 17, stone: 24, most: 0.5 }),
      ) +
      edged(rect(-68, -314, 136, 18), paleStone) +
      lettering(-12, -206, '1885', 96, 46) +
      lettering(-12, -168, 'СЛИВНИЦА', 104, 34) +
      lettering(-12, -136, '7 НОЕМВРИЙ', 104, 34) +
      fill('M-8 -236H8V-248H20V-262H8V-276H-8V-262H-20V-248H-8Z', ink)
    );
  });

/** The seal ring of Tsar Kaloyan, with a lynx and an inscription around it. */
export const kaloyanRing = (): Figure =>
  thing(
    250,
    300,
    () =>
      `<ellipse cx="0" cy="-66" rx="78" ry="62" fill="none" stroke="${ink}" stroke-width="36"/>` +
      `<ellipse cx="0" cy="-66" rx="78" ry="62" fill="none" stroke="${gold}" stroke-width="26"/>` +
      fill(gouge(-84, -70, 1.2, 60, 6) + gouge(-50, -18, 0.4, 60, 5), goldCut) +
      circle(0, -176, 122, gold, `stroke="${ink}" stroke-width="6"`) +
      circle(0, -176, 78, '#B98A2E', `stroke="${ink}" stroke-width="4"`) +
      at(
        0,
        -176,
        1,
        arcWords('КАЛОЯНОВ', 87, 'top', { size: 30, colour: ink, weight: 900, spacing: 0.02 }) +
          arcWords('ПРЪСТЕН', 108, 'foot', { size: 30, colour: ink, weight: 900, spacing: 0.04 }),
      ) +
      at(2, -128, 0.62, walkingLion({ coat: goldCut, dark: gold, cut: ink, ink })),
  );

/** Borimechka, a rebel of Klisura who carried a cherry-wood cannon on his shoulders. */
export const borimechka = (): Figure => {
  const body = heroBust('borimechka');
  return small(
    figure(400, 400, (random) => {
      const barrel =
        edged('M-196 -30L176 -38V38L-196 30Z', '#7A4630', 5) +
        fill(times(7, (i) => gouge(-180 + (i % 3) * 90, -20 + i * 7, 0, 130, 3)).join(''), woodCut) +
        fill(times(5, (i) => rect(-172 + i * 78, -36, 14, 72)).join(''), '#3A3430') +
        circle(178, 0, 37, '#3A3430', `stroke="${ink}" stroke-width="5"`) +
        circle(178, 0, 19, ink);
      return at(0, -212, 1, barrel, -14) + body.draw(random);
    }),
  );
};

/** A standing book with a title on its cover. */
export const titled = (title: readonly string[], cover: string = red): Figure =>
  thing(220, 280, () => {
    const longest = title.reduce((a, b) => (b.length > a.length ? b : a));
    const size = fittingSize(longest, 122, 46);
    return (
      edged('M-96 0V-262L92 -272L108 -262V-10Z', '#E6CF9C') +
      edged(rect(-104, -270, 196, 270), cover, 5) +
      fill(rect(-104, -270, 20, 270), darkCut(cover, 0.5)) +
      line(rect(-74, -256, 152, 242), goldCut, 4) +
      title
        .map((row, i) =>
          words(2, -140 + (i - (title.length - 1) / 2) * size * 1.05, row, {
            size,
            colour: goldCut,
            weight: 900,
          }),
        )
        .join('') +
      fill(rect(-30, -70, 64, 5) + rect(-16, -56, 36, 5), gold)
    );
  });

/** The Wheel of Life, a wall painting in Arbanasi: the sun, the seasons, and people who rise and fall. */
export const wheelOfLife = (): Figure =>
  thing(300, 330, () => {
    const centre = -166;
    const sector = (i: number, count: number, r0: number, r1: number) => {
      const corner = (k: number, r: number): Point => {
        const a = ((i + k) / count) * 2 * Math.PI;
        return [Math.cos(a) * r, centre + Math.sin(a) * r];
      };
      return polygon([corner(0, r0), corner(0, r1), corner(0.5, r1 * 1.01), corner(1, r1), corner(1, r0)]);
    };
    const seasons = ['#4F7B4A', '#DDAA52', '#B9603C', '#6F93A8'];
    const person = (i: number) => {
      const a = (i / 8) * 2 * Math.PI - Math.PI / 2;
      const cloth = ['#B3402C', '#3C5F86', '#4F6B3C', '#8A5A7A'][i % 4]!;
      return at(
        Math.cos(a) * 118,
        centre + Math.sin(a) * 118,
        1,
        edged('M-11 16Q-13 -6 0 -9Q13 -6 11 16Z', cloth, 3) +
          circle(0, -15, 8, '#E0A878', `stroke="${ink}" stroke-width="2.6"`),
        (a * 180) / Math.PI + 90,
      );
    };
    return (
      edged(rect(-148, -322, 296, 322), wood, 5) +
      fill(rect(-134, -308, 268, 294), '#23406A') +
      circle(0, centre, 98, cream, `stroke="${ink}" stroke-width="4"`) +
      times(12, (i) => fill(sector(i, 12, 68, 96), i % 2 ? '#E9CF9A' : '#C9694A')).join('') +
      times(4, (i) => fill(sector(i, 4, 0, 66), seasons[i]!)).join('') +
      line(
        times(
          4,
          (i) =>
            `M0 ${centre}L${Math.cos((i * Math.PI) / 2) * 66} ${centre + Math.sin((i * Math.PI) / 2) * 66}`,
        ).join(''),
        ink,
        3,
      ) +
      circle(0, centre, 66, 'none', `stroke="${ink}" stroke-width="3"`) +
      fill(times(12, (i) => gouge(0, centre, (i / 12) * 6.283, 44, 7)).join(''), goldCut) +
      circle(0, centre, 21, gold, `stroke="${ink}" stroke-width="3"`) +
      circle(-7, centre - 3, 2.6, ink) +
      circle(7, centre - 3, 2.6, ink) +
      line(`M-7 ${centre + 7}Q0 ${centre + 12} 7 ${centre + 7}`, ink, 2.6) +
      times(8, person).join('')
    );
  });

/** The rock monastery of Basarbovo: stairs up a white cliff to a chapel in front of a cave. */
export const stairMonastery = (): Figure =>
  figure(560, 400, (random) => {
    const rock: readonly Point[] = [
      [-280, 0],
      [-270, -150],
      [-230, -250],
      [-150, -330],
      [-40, -372],
      [80, -392],
      [190, -372],
      [262, -300],
      [280, -140],
      [280, 0],
    ];
    const step = (i: number) => rect(-232 + i * 17, -8 - i * 11, 30, 11);
    return (
      cliff(rock, stones.white, random, { slab: [40, 90] }) +
      // stairs, and the terrace above them
      fill('M-232 0L20 -164H70L-170 0Z', shade(stones.white.rock, 0.5)) +
      fill(times(15, step).join(''), white) +
      fill(times(15, (i) => rect(-232 + i * 17, -8 - i * 11 + 8, 30, 3)).join(''), ink) +
      edged('M16 -164H268V-146H16Z', stone, 3) +
      fill(times(12, (i) => rect(24 + i * 21, -188, 4, 26)).join('') + rect(20, -190, 248, 5), wood) +
      // white front of the chapel
      edged('M70 -164V-268L138 -314L206 -268V-164Z', white) +
      fill('M180 -164V-284L206 -268V-164Z', shade(white)) +
      edged('M58 -262L138 -322L218 -262L210 -252L138 -304L66 -252Z', tiles, 3) +
      fill(arch(138, -164, 36, 66), ink) +
      fill(arch(138, -164, 24, 54), wood) +
      circle(138, -258, 11, '#3C5F86', `stroke="${ink}" stroke-width="4"`) +
      fill(rect(135, -356, 6, 36) + rect(125, -346, 26, 6), ink) +
      // cells of hermits
      fill(arch(-96, -214, 34, 46) + arch(-34, -250, 30, 42) + arch(28, -286, 26, 36), ink) +
      fill(arch(240, -196, 24, 40), ink)
    );
  });

/** The stone river of Vitosha: boulders with golden lichen that cover a slope between firs. */
export const stoneRiver = (): Figure =>
  figure(860, 400, (random) => {
    const boulder = (x: number, y: number, r: number) => {
      const top = r * (0.8 + random() * 0.24);
      const lean = (random() - 0.5) * r * 0.4;
      const form = `M${x - r} ${y}Q${x - r * 1.12} ${y - top * 0.6} ${x - r * 0.5 + lean} ${y - top}Q${x + r * 0.5 + lean} ${y - top * 1.16} ${x + r * 0.94} ${y - top * 0.5}Q${x + r * 1.14} ${y} ${x + r * 0.7} ${y + r * 0.2}H${x - r * 0.7}Z`;
      const grey = ['#A79E8C', '#B9AF98', '#938B7D'][Math.floor(random() * 3)]!;
      const shadow = `M${x + r * 0.36 + lean} ${y - top * 1.3}L${x + r * 0.1} ${y + r}H${x + r * 2}V${y - top * 1.3}Z`;
      const lichen = times(3, () =>
        gouge(x - r * 0.8 + random() * r * 0.6, y - top * (0.4 + random() * 0.5), -0.3, r * 0.8, r * 0.12),
      ).join('');
      return (
        edged(form, grey, Math.max(2, r * 0.08)) +
        clipped(form, fill(shadow, shade(grey, 0.5)) + fill(lichen, '#E6B93E'))
      );
    };
    // the river winds down the slope and gets wider towards the viewer
    const middle = (t: number) => 60 - 110 * t + Math.sin(t * 5) * 46 * (1 - t);
    const half = (t: number) => 26 + t * t * 230;
    const height = (t: number) => -330 + 336 * t;
    const spots = times(190, (i) => (i / 189) ** 0.72).map((t) => ({ t, side: random() * 2 - 1 }));
    const slope = 'M-430 0Q-400 -150 -250 -240Q-90 -350 40 -356Q190 -344 300 -220Q410 -110 430 0Z';
    const trees = times(46, (i) => {
      const t = 0.04 + (i / 45) * 0.86;
      const x = middle(t) + (i % 2 ? 1 : -1) * (half(t) + 30 + random() * (60 + t * 120));
      return at(x, height(t) + 12, 1, fir(50 + t * 96, '#33502F', '#C07A34', random));
    });
    return (
      fill(slope, '#7C7A44') +
      clipped(
        slope,
        fill(
          times(110, () => gouge(-400 + random() * 800, -330 + random() * 320, 1 + random(), 26, 3)).join(''),
          '#A89A54',
        ),
      ) +
      trees.slice(0, 30).join('') +
      spots
        .map(({ t, side }) =>
          boulder(middle(t) + side * half(t), height(t), (8 + t * t * 40) * (0.8 + random() * 0.4)),
        )
        .join('') +
      trees.slice(30).join('')
    );
  });

/** The dark opening through which a river disappears into the rock. */
export const darkMouth = (): Figure =>
  figure(
    190,
    210,
    () =>
      fill('M-92 0Q-96 -120 -50 -180Q-10 -216 34 -196Q92 -150 92 0Z', shade(stones.white.rock, 0.5)) +
      fill('M-74 0Q-78 -110 -38 -162Q-6 -190 26 -174Q72 -130 74 0Z', ink) +
      fill(gouge(-80, -30, -1.4, 100, 5) + gouge(-30, -172, 0, 60, 4), stones.white.light),
  );

/** The stone church on the cape of Vasiliko. */
export const capeChurch = (): Figure =>
  figure(230, 150, (random) => {
    return (
      masonry(-100, 190, 70, random, '#D9BC8C') +
      windows(4, -90, 60, -22, 10, 26, { round: true }) +
      roof(-110, 100, -68, 34, 20, random) +
      edged('M60 0V-72L86 -100L112 -72V0Z', '#E3C99A', 3) +
      fill(arch(86, 0, 20, 36), ink) +
      fill(rect(84, -126, 4, 28) + rect(76, -118, 20, 4), ink)
    );
  });

/** A soldier of 1885 on guard, close up. */
export const sentry = (): Figure =>
  thing(420, 560, (random) =>
    at(0, -250, 0.8, clipped('M-330 -330H330V320H-330Z', bust(townsfolk.soldier, random))),
  );

/** The roofs of Sofia around the golden cathedral, along the lower edge of a picture. */
export const sofiaRoofs = (): Figure => {
  const walls = ['#F1DDAE', '#E3B48E', '#C9694A', '#F7EBCB', '#9DB0A0'];
  return together(
    ...times(
      7,
      (i) =>
        [
          house({ width: 130 + (i % 3) * 20, floors: 1 + (i % 2), wall: walls[i % 5], jut: 6, ground: 30 }),
          i * 150 - 400,
          -60 - (i % 2) * 24,
          0.8,
        ] as const,
    ),
    [cathedral(), 30, -10, 1.05],
  );
};

/** A harbour wall along the lower edge of a picture, on which sea finds are shown. */
export const quay = (): Figure =>
  figure(1260, 96, (random) => masonry(-630, 1260, 84, random) + ledge(-634, -82, 1268, '#D9BC8C', 14));

/** The nearest roofs of a town that lies below the viewer. */
export const roofs = (): Figure =>
  together(
    ...times(
      4,
      (i) =>
        [
          house({
            width: 140 + (i % 2) * 30,
            floors: 1,
            wall: ['#F1DDAE', '#E3B48E', '#F7EBCB', '#C9694A'][i],
            ground: 30,
          }),
          i * 170 - 255,
          (i % 2) * 26,
          0.9,
        ] as const,
    ),
  );

/**
 * The house where Vasil Levski was born: one low storey under a wide roof, with an open porch and a stone yard wall.
 */
export const levskiHome = (): Figure =>
  figure(470, 190, (random) => {
    const lime = '#F7EBCB';
    return (
      wall(-150, 0, 300, 92, lime, 0.08) +
      fill(rect(-150, -14, 300, 14), stone) +
      veranda(-146, -14, 150, 74, 5) +
      fill(arch(-40, -14, 30, 58), '#7A4A2C') +
      windows(2, 20, 130, -32, 26, 34, { frame: wood, lit: 1, random }) +
      fill(rect(70, -176, 26, 40), lime) +
      fill(rect(64, -180, 38, 8), tiles) +
      roof(-186, 186, -88, 62, 60, random, {}, 12) +
      masonry(-232, 74, 46, random, '#B7A68C') +
      masonry(158, 74, 46, random, '#B7A68C') +
      fill(rect(-238, -54, 86, 9) + rect(152, -54, 86, 9), tiles)
    );
  });

/** A dark row of spruces along the lower edge of a picture. */
export const spruces = (): Figure =>
  figure(1240, 220, (random) =>
    times(24, (i) =>
      at(
        i * 42 - 380 + (i % 3) * 8,
        (i % 2) * -14,
        1,
        fir(110 + random() * 90, '#24382E', '#7F9A6A', random),
      ),
    ).join(''),
  );

/** A vine on wooden posts with the dark grapes of Melnik. */
export const vineArbour = (): Figure =>
  figure(330, 330, (random) => {
    const bunch = (x: number, y: number) =>
      [0, 1, 2, 3]
        .flatMap((row) =>
          times(4 - row, (i) =>
            circle(
              x + (i - (3 - row) / 2) * 13,
              y + row * 12,
              7.4,
              '#5E2F52',
              `stroke="${ink}" stroke-width="2"`,
            ),
          ),
        )
        .join('');
    return (
      fill(
        rect(-140, -250, 11, 250) +
          rect(130, -250, 11, 250) +
          rect(-60, -250, 8, 236) +
          rect(56, -250, 8, 236),
        wood,
      ) +
      fill(rect(-164, -260, 330, 13), wood) +
      line('M-134 0Q-116 -90 -136 -160Q-150 -220 -110 -262', '#4A3328', 9) +
      fill(
        times(130, () => {
          const x = -160 + random() * 320;
          return gouge(x, -286 + random() * 48, random() * 6.28, 26 + random() * 14, 9);
        }).join(''),
        '#3F5A36',
      ) +
      fill(
        times(50, () => gouge(-156 + random() * 300, -290 + random() * 46, random() * 6.28, 20, 5)).join(''),
        '#9DB072',
      ) +
      [-110, -34, 30, 104].map((x, i) => bunch(x, -232 + (i % 2) * 10)).join('')
    );
  });

/** The stream that runs through Koprivshtitsa, from under its bridge towards the viewer. */
export const stream = (): Figure =>
  figure(560, 210, (random) => {
    const water = 'M-84 -204Q-100 -130 -170 -70Q-230 -30 -250 10H250Q230 -30 170 -70Q100 -130 84 -204Z';
    return (
      edged(water, '#6FA39A', 12) +
      line(water, stone, 7) +
      clipped(
        water,
        fill(
          times(46, () => {
            const t = random();
            return gouge((random() - 0.6) * (150 + t * 330), -200 + t * 205, 0, 30 + t * 70, 2 + t * 3);
          }).join(''),
          '#F4E9CC',
        ),
      )
    );
  });

/** Two marble apostles from Tsepina, each with a book. */
export const apostles = (): Figure =>
  figure(260, 250, () => {
    const marble = '#E4DAC2';
    const fold = shade(marble, 0.5);
    const apostle = (x: number) =>
      circle(x, -150, 42, shade(marble, 0.16), `stroke="${ink}" stroke-width="3"`) +
      edged(`M${x - 52} -22Q${x - 56} -92 ${x - 20} -104H${x + 20}Q${x + 56} -92 ${x + 52} -22Z`, marble, 3) +
      fill(times(5, (i) => gouge(x - 38 + i * 14, -92, 1.5 + i * 0.05, 58, 3)).join(''), fold) +
      edged(
        `M${x - 24} -152Q${x - 24} -184 ${x} -184Q${x + 24} -184 ${x + 24} -152L${x + 18} -122Q${x} -92 ${x - 18} -122Z`,
        marble,
        3,
      ) +
      fill(
        `M${x - 24} -150Q${x - 26} -186 ${x} -186Q${x + 26} -186 ${x + 24} -150Q${x + 16} -170 ${x} -170Q${x - 16} -170 ${x - 24} -150ZM${x - 18} -134Q${x} -144 ${x + 18} -134Q${x + 14} -104 ${x} -98Q${x - 14} -104 ${x - 18} -134Z`,
        fold,
      ) +
      fill(rect(x - 13, -154, 8, 3.4) + rect(x + 5, -154, 8, 3.4) + rect(x - 6, -130, 12, 2.6), ink) +
      edged(rect(x - 4, -70, 38, 46), marble, 3) +
      fill(rect(x + 13, -62, 4, 30) + rect(x + 5, -50, 20, 4), fold);
    return (
      edged(rect(-126, -236, 252, 236), shade(marble, 0.3), 5) +
      fill(rect(-114, -224, 228, 202), shade(marble, 0.12)) +
      apostle(-56) +
      apostle(56) +
      fill(rect(-114, -22, 228, 12), marble)
    );
  });
