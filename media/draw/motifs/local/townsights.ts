import { arch, at, circle, disc, fill, gouge, line, polygon, rect, times, words } from '../../kit';
import {
  brick,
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
  shade,
  stone,
  wood,
  woodCut,
} from '../colours';
import { figure, small, type Figure } from '../figure';
import { fir } from '../nature';
import { edged, openings } from '../parts';

/** A tram of the capital on its rails, which run on to both sides. */
export const tram = (): Figure =>
  figure(430, 150, () => {
    const yellow = '#E3B43A';
    return (
      fill(rect(-900, -2, 1800, 5), iron) +
      line('M-30 -122L10 -146L50 -122', ink, 4) +
      edged('M-206 -16V-104Q-204 -122 -186 -122H186Q204 -122 206 -104V-16Z', yellow, 5) +
      fill(rect(-204, -52, 408, 8) + rect(-204, -20, 408, 6), red) +
      fill(
        openings(8, -192, 192, (x) => rect(x - 19, -108, 38, 46)),
        '#BFDCD8',
      ) +
      fill(rect(-58, -108, 34, 90) + rect(70, -108, 34, 90), '#6F8E8C') +
      fill(rect(-42, -108, 3, 90) + rect(86, -108, 3, 90), ink) +
      fill([-150, -112, 124, 162].map((x) => disc(x, -8, 14)).join(''), ink)
    );
  });

/** The pumps that nod over the cliffs of Tyulenovo. */
export const pumpJack = (): Figure =>
  figure(
    250,
    170,
    () =>
      fill(rect(-112, -10, 224, 10), iron) +
      line('M-34 -8L0 -112L34 -8M-18 -56H18', iron, 9) +
      edged('M-92 -96L88 -136L92 -120L-88 -80Z', red, 4) +
      edged('M82 -150Q120 -140 116 -92L98 -96L80 -118Z', red, 4) +
      line('M112 -92V-6', ink, 4) +
      edged('M-116 -84L-74 -94L-66 -52L-108 -44Z', iron, 4) +
      line('M-78 -74L-70 -14', ink, 6),
  );

/** At New Year cavers dress a fir deep under the ground. */
export const newYearTree = (): Figure =>
  figure(240, 330, (random) => {
    const balls = times(
      17,
      (i) =>
        [Math.sin(i * 2.4) * (18 + i * 4.6), -268 + i * 14, ['#C43A26', gold, '#5E97A6'][i % 3]!] as const,
    );
    return (
      fir(300, '#2F5A3C', '#8FB07A', random) +
      line('M-34 -214Q0 -190 40 -206M-56 -150Q0 -118 62 -142M-78 -88Q0 -50 84 -78', goldCut, 5) +
      balls.map(([x, y, colour]) => circle(x, y, 9, colour, `stroke="${ink}" stroke-width="2.4"`)).join('') +
      fill(
        polygon(
          times(10, (i) => [
            Math.sin((i * Math.PI) / 5) * (i % 2 ? 10 : 25),
            -300 - Math.cos((i * Math.PI) / 5) * (i % 2 ? 10 : 25),
          ]),
        ),
        glow,
        `stroke="${ink}" stroke-width="3"`,
      )
    );
  });

/** The round shield and short sword of a gladiator, leaned against stone. */
export const gladiatorArms = (): Figure =>
  small(
    figure(
      240,
      230,
      () =>
        edged('M58 -4L46 -170L58 -206L70 -170Z', ironCut, 4) +
        edged('M30 -18H88V-6H30Z', gold, 3) +
        edged('M52 -8H66V26H52Z', wood, 3) +
        circle(-26, -92, 92, brick, `stroke="${ink}" stroke-width="6"`) +
        circle(-26, -92, 76, gold, `stroke="${ink}" stroke-width="3"`) +
        circle(-26, -92, 62, brick) +
        fill(times(8, (i) => gouge(-26, -92, (i * Math.PI) / 4, 58, 8)).join(''), goldCut) +
        circle(-26, -92, 20, gold, `stroke="${ink}" stroke-width="4"`),
    ),
  );

/** White dripstone in Saeva Dupka: a castle of it, between columns that reach the roof. */
export const whiteCastle = (): Figure =>
  figure(560, 480, (random) => {
    const lime = '#F1E4CC';
    const spire = (x: number, w: number, h: number) =>
      edged(
        `M${x - w / 2} 0Q${x - w * 0.3} ${-h * 0.4} ${x - w * 0.34} ${-h * 0.7}Q${x - w * 0.12} ${-h * 0.8} ${x} ${-h}Q${x + w * 0.12} ${-h * 0.8} ${x + w * 0.34} ${-h * 0.7}Q${x + w * 0.3} ${-h * 0.4} ${x + w / 2} 0Z`,
        lime,
        3.4,
      ) +
      fill(gouge(x + w * 0.16, -h * 0.72, 1.5, h * 0.66, w * 0.12), shade(lime, 0.5)) +
      fill(
        times(5, () => gouge(x - w * 0.3, -h * (0.08 + random() * 0.56), 0.1, w * 0.4, 3)).join(''),
        darkCut(lime, 0.3),
      );
    const column = (x: number, w: number) =>
      edged(
        `M${x - w} 0Q${x - w * 0.3} -120 ${x - w * 0.36} -300Q${x - w * 0.5} -520 ${x - w * 1.3} -860H${x + w * 1.3}Q${x + w * 0.5} -520 ${x + w * 0.36} -300Q${x + w * 0.3} -120 ${x + w} 0Z`,
        lime,
        4,
      ) +
      fill(gouge(x + w * 0.1, -640, 1.56, 600, w * 0.14), shade(lime, 0.5)) +
      fill(
        times(12, () => gouge(x - w * 0.3, -30 - random() * 560, 0.1, w * 0.5, 3)).join(''),
        darkCut(lime, 0.3),
      );
    return (
      column(-250, 46) +
      column(250, 52) +
      spire(-110, 70, 220) +
      spire(104, 76, 250) +
      spire(0, 110, 350) +
      spire(-60, 64, 200) +
      spire(58, 60, 180) +
      spire(-154, 50, 110) +
      spire(154, 54, 130)
    );
  });

/** Choirs and cellos sound well under the ground. */
export const cello = (): Figure =>
  small(
    figure(
      160,
      330,
      () =>
        fill(rect(-3, -14, 6, 22), ink) +
        edged(
          'M0 -12Q-66 -12 -66 -62Q-62 -96 -42 -106Q-62 -126 -52 -158Q-36 -186 0 -184Q36 -186 52 -158Q62 -126 42 -106Q62 -96 66 -62Q66 -12 0 -12Z',
          '#A8532A',
          5,
        ) +
        fill(gouge(-44, -90, 1.5, 54, 6) + gouge(-38, -160, 1.7, 34, 5), '#E39A5E') +
        edged('M-8 -70L-7 -300H7L8 -70Z', ink, 2) +
        edged('M-12 -300Q-20 -326 0 -328Q20 -326 12 -300Z', wood, 3) +
        fill(rect(-16, -74, 32, 6), cream) +
        line('M-28 -116Q-18 -96 -30 -74M28 -116Q18 -96 30 -74', ink, 4) +
        line('M52 -204L96 -20', woodCut, 6),
    ),
  );

/** A block of flats with a guitar up its whole wall: Kavarna, the town of rock. */
export const paintedBlock = (): Figure =>
  figure(330, 470, () => {
    const guitar =
      edged(
        'M-4 -40Q-62 -34 -62 -92Q-58 -122 -36 -132Q-58 -150 -62 -196Q-40 -176 -16 -182Q10 -176 34 -208Q36 -156 22 -132Q48 -116 48 -84Q42 -36 -4 -40Z',
        red,
        6,
      ) +
      edged('M-13 -110L-9 -376H9L5 -110Z', '#F1DDAE', 4) +
      edged('M-12 -370L-26 -424L16 -410L10 -370Z', ink, 3) +
      fill(rect(-24, -104, 36, 9) + rect(-24, -76, 36, 9), ink) +
      fill(times(11, (i) => rect(-10, -352 + i * 20, 19, 2.6)).join(''), ink) +
      fill('M-66 -300L-30 -336L-40 -306L-18 -310L-60 -258L-50 -292Z', glow);
    return (
      fill(rect(-150, -456, 300, 456), '#C9C2AE') +
      fill(rect(18, -456, 132, 456), '#DDD4BC') +
      fill(
        times(9, (row) => times(3, (i) => rect(30 + i * 40, -436 + row * 48, 26, 28)).join('')).join(''),
        ink,
      ) +
      fill(times(9, (row) => rect(22, -404 + row * 48, 122, 5)).join(''), shade('#DDD4BC')) +
      fill(rect(-144, -450, 156, 444), '#27405E') +
      at(-64, 8, 1.04, guitar) +
      fill(rect(-156, -464, 312, 10), stone)
    );
  });

/** A wooden arrow where a path begins. */
export const pathSign = (lines: readonly string[]): Figure =>
  small(
    figure(300, 300, () => {
      const board = (y: number, text: string) =>
        edged(`M-130 ${y}H96L132 ${y + 32}L96 ${y + 64}H-130Z`, woodCut, 5) +
        fill(gouge(-120, y + 12, 0, 190, 2.4) + gouge(-110, y + 54, 0, 170, 2.4), wood) +
        words(-10, y + 45, text, { size: Math.min(42, 310 / text.length), colour: ink, weight: 900 });
      return (
        edged('M-12 0V-292H12V0Z', wood, 4) + lines.map((text, i) => board(-280 + i * 78, text)).join('')
      );
    }),
  );

/** Two lines of arches on piers that lead to the half dome of an altar: what stands of the basilica over Belovo. */
export const archedNave = (): Figure =>
  figure(760, 330, (random) => {
    const mortar = '#E3B48E';
    const bricks = (left: number, top: number, width: number, height: number) =>
      fill(
        times(Math.floor((width * height) / 420), () =>
          rect(left + random() * (width - 18), top + random() * (height - 6), 17, 3.4),
        ).join(''),
        mortar,
      );
    const arches = (y: number, height: number, count: number, step: number, left: number) => {
      const top = y - height;
      const width = count * step;
      const holes = times(count, (i) =>
        arch(left + step * (i + 0.5), y + 4, step * 0.64, height * 0.78),
      ).join('');
      return (
        `<path d="M${left} ${y}V${top + 10}L${left + 40} ${top - 14}L${left + 110} ${top + 4}L${left + width * 0.6} ${top - 8}L${left + width} ${top + 16}V${y}Z${holes}" fill-rule="evenodd" fill="${brick}"/>` +
        bricks(left, top + 6, width, height * 0.16) +
        fill(
          times(count + 1, (i) => rect(left + step * i - step * 0.17, y - 10, step * 0.34, 10)).join(''),
          paleStone,
        )
      );
    };
    return (
      // the apse at the east end, with its three windows
      fill('M170 -20V-220Q176 -318 262 -322Q352 -318 360 -220V-20Z', brick) +
      fill('M192 -20V-208Q200 -290 262 -296Q328 -290 338 -208V-20Z', '#7A3B2C') +
      fill(arch(222, -110, 24, 66) + arch(264, -110, 26, 74) + arch(306, -110, 24, 66), '#BFD8D0') +
      bricks(172, -300, 186, 60) +
      arches(-46, 150, 5, 96, -330) +
      fill('M-360 -46H380V0H-360Z', '#C9B07A') +
      arches(0, 190, 5, 112, -370)
    );
  });
