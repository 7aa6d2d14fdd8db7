import { arch, circle, fill, gouge, polygon, rect, times } from '../../kit';
import {
  brick,
  cream,
  darkCut,
  glow,
  ink,
  iron,
  lightCut,
  paleStone,
  printing,
  red,
  slate,
  slateCut,
  stone,
  tiles,
  white,
  wood,
  woodCut,
} from '../colours';
import { figure, type Figure } from '../figure';
import { column, courses, dome, roof, windows } from '../parts';
import { arcade, ledge, masonry, pointedArcade, veranda, wall } from './walls';

const lead = { roof: printing('#7E8A8C', 'ink'), cut: printing('#C2CCC8', 'paper') };

/** The Konak museum of Vidin: red stripes on cream, and a wooden watch room on the roof. */
export const konak = (): Figure =>
  figure(390, 316, (random) => {
    const bands = (left: number, width: number, top: number, height: number) =>
      fill(times(Math.floor(height / 17), (i) => rect(left, top + 8 + i * 17, width, 6)).join(''), '#C9694A');
    return (
      wall(-170, 0, 340, 158, cream) +
      bands(-170, 296, -158, 158) +
      windows(4, -164, -44, -24, 20, 42, { frame: white, round: true }) +
      windows(4, 44, 150, -24, 20, 42, { frame: white, round: true }) +
      windows(4, -164, -44, -98, 20, 42, { frame: white, round: true }) +
      windows(4, 44, 150, -98, 20, 42, { frame: white, round: true }) +
      ledge(-174, -80, 348, white) +
      roof(-192, 192, -156, 44, 40, random, {}, 12) +
      wall(-44, 0, 88, 206, white) +
      fill(arch(0, 0, 46, 62) + arch(-18, -96, 18, 44) + arch(18, -96, 18, 44), ink) +
      fill(arch(0, -158, 26, 34), red) +
      veranda(-50, -206, 100, 48, 6, woodCut) +
      ledge(-56, -204, 112, wood) +
      fill('M-76 -252Q-34 -262 -18 -292L0 -316L18 -292Q34 -262 76 -252Z', tiles) +
      fill(times(7, (i) => gouge(-6 + i * 2, -296, 2.25 - i * 0.23, 36, 2)).join(''), '#E08E58') +
      fill(rect(-78, -254, 156, 4), ink)
    );
  });

/** The museum of Kardzhali, built as a school for Muslim clerics: three wings with pointed arches. */
export const medrese = (): Figure =>
  figure(560, 240, (random) => {
    const front = (x: number, w: number, h: number) =>
      wall(x - w / 2, 0, w, h, '#E6C486') +
      courses(x - w / 2 + 4, -h + 8, w * 0.82, h - 20, '#C99E62', random, { most: 0.4 }) +
      fill(rect(x - w / 2 - 4, -h - 8, w + 8, 12), white) +
      fill(
        times(Math.round(w / 15), (i) => `M${x - w / 2 + i * 15} ${-h - 6}l7.5 -13l7.5 13Z`).join(''),
        '#C98A60',
      );
    return (
      wall(-250, 0, 500, 150, '#D8B070') +
      pointedArcade(8, -196, -48, -2, 62, 5) +
      pointedArcade(8, 48, 196, -2, 62, 5) +
      pointedArcade(8, -196, -48, -80, 56, 5) +
      pointedArcade(8, 48, 196, -80, 56, 5) +
      ledge(-250, -72, 500, white) +
      roof(-256, 256, -148, 28, 22, random, {}, 12) +
      front(-226, 76, 176) +
      front(226, 76, 176) +
      [-226, 226]
        .map(
          (x) => pointedArcade(2, x - 30, x + 24, -8, 64, 8) + pointedArcade(2, x - 30, x + 24, -92, 58, 8),
        )
        .join('') +
      front(0, 118, 196) +
      `<path d="M-40 0V-104Q-40 -152 0 -178Q40 -152 40 -104V0Z" fill="#C98A60"/>` +
      `<path d="M-31 0V-100Q-31 -144 0 -166Q31 -144 31 -100V0Z" fill="${ink}"/>` +
      fill(rect(-26, -78, 52, 5), '#C98A60') +
      windows(3, -26, 26, -84, 10, 38, { round: true, lit: 1, random }) +
      dome(-226, -194, 24, { ...lead, top: 'ball' }) +
      dome(226, -194, 24, { ...lead, top: 'ball' })
    );
  });

/** The old Turkish bath of Kavarna: walls without windows, and low domes with small glass openings. */
export const bathhouse = (): Figure =>
  figure(330, 176, (random) => {
    const eyes = (x: number, y: number, r: number) =>
      fill(
        times(7, (i) => rect(x - r * 0.6 + (i % 4) * r * 0.36, y - r * (i < 4 ? 0.42 : 0.72), 5, 5)).join(''),
        glow,
      );
    return (
      dome(-84, -82, 50, { ...lead, top: 'none' }) +
      dome(78, -78, 42, { ...lead, top: 'none' }) +
      masonry(-150, 300, 82, random, '#CDB388') +
      fill(
        times(16, (i) => rect(-150 + i * 19, -60, 12, 5) + rect(-144 + i * 19, -32, 12, 5)).join(''),
        brick,
      ) +
      wall(-40, 0, 84, 104, '#CDB388') +
      dome(2, -104, 46, { ...lead, top: 'ball' }) +
      fill(arch(0, 0, 44, 66), ink) +
      fill(arch(0, 0, 30, 52), wood) +
      eyes(-84, -88, 50) +
      eyes(80, -84, 42) +
      eyes(4, -112, 46) +
      fill(rect(-154, -86, 110, 5) + rect(46, -86, 108, 5), slate)
    );
  });

/**
 * The mosque of Ahmed Bey in Kyustendil, which has lost its minaret: layers of brick and stone, and a porch with three
 * domes.
 */
export const domedMosque = (): Figure =>
  figure(330, 264, () => {
    const striped = (left: number, width: number, top: number, height: number) =>
      fill(times(Math.ceil(height / 13), (i) => rect(left, top + i * 13, width, 5)).join(''), brick);
    return (
      wall(-92, 0, 184, 150, '#E2CCA0') +
      striped(-92, 160, -150, 150) +
      wall(-66, -150, 132, 30, '#E2CCA0') +
      windows(4, -62, 56, -154, 13, 20, { round: true }) +
      dome(0, -180, 66, { ...lead, top: 'ball' }) +
      windows(2, -70, 60, -96, 20, 34, { frame: white, round: true }) +
      [-92, 0, 92].map((x) => dome(x, -92, 44, { ...lead, top: 'none' })).join('') +
      fill(rect(-146, -92, 292, 92), '#E2CCA0') +
      striped(-146, 292, -92, 30) +
      pointedArcade(3, -142, 142, 0, 74, 16) +
      [-146, -48, 48, 146].map((x) => column(x, 0, 11, 48, { stone: white })).join('')
    );
  });

type Crown = 'frieze' | 'steps' | 'tower' | 'arches';

/** A concrete museum of the socialist years. The museum of each town has a different top. */
export const concreteMuseum = ({
  crown = 'frieze',
  colour = white,
  accent = red,
}: { crown?: Crown; colour?: string; accent?: string } = {}): Figure =>
  figure(430, { frieze: 190, steps: 226, tower: 250, arches: 190 }[crown], (random) => {
    const glass = (left: number, width: number, foot: number, height: number) =>
      fill(rect(left, foot - height, width, height), '#35525C') +
      fill(
        times(
          Math.floor(width / 20),
          (i) =>
            `M${left + i * 20 + 3} ${foot - 4}L${left + i * 20 + 14} ${foot - height + 4}V${foot - height * 0.5}L${left + i * 20 + 8} ${foot - 4}Z`,
        ).join(''),
        '#8FB0AC',
      ) +
      fill(
        times(Math.floor(width / 20) + 1, (i) => rect(left + i * 20 - 1.5, foot - height, 3, height)).join(
          '',
        ),
        ink,
      );
    const block = (left: number, foot: number, width: number, height: number) =>
      wall(left, foot, width, height, colour) +
      fill(
        times(Math.floor(width / 13), (i) =>
          rect(left + 6 + i * 13, foot - height + 6, 1.8, height - 12),
        ).join(''),
        darkCut(colour, 0.26),
      ) +
      fill(rect(left, foot - 2.5, width, 2.5), ink);
    const base =
      glass(-190, 380, 0, 62) + fill(rect(-34, -50, 60, 50), ink) + fill(rect(-3, -50, 3, 50), iron);
    switch (crown) {
      case 'arches':
        return (
          block(-206, 0, 412, 172) +
          arcade(7, -200, 196, 0, 138, 14) +
          fill(rect(-192, -64, 384, 7), colour) +
          fill(rect(-216, -186, 432, 18), accent) +
          fill(rect(-216, -169, 432, 3), ink)
        );
      case 'frieze':
        return (
          base +
          block(-206, -62, 412, 96) +
          fill(rect(-150, -140, 270, 56), accent) +
          times(
            7,
            (i) =>
              fill(
                `M${-136 + i * 38} -88V-112Q${-128 + i * 38} -122 ${-120 + i * 38} -112V-88Z`,
                lightCut(accent, 0.6),
              ) + circle(-128 + i * 38, -126, 6, lightCut(accent, 0.6)),
          ).join('')
        );
      case 'steps':
        return (
          base +
          block(-206, -62, 412, 52) +
          block(-150, -114, 330, 46) +
          block(-70, -160, 220, 46) +
          roof(-84, 164, -204, 22, 24, random, { roof: slate, cut: slateCut }, 12) +
          roof(-162, -70, -158, 18, 14, random, { roof: slate, cut: slateCut }, 12) +
          windows(8, -190, 170, -76, 22, 24, { random, lit: 0.25 }) +
          windows(6, -136, 150, -124, 22, 22, { random, lit: 0.25 })
        );
      case 'tower':
        return (
          base +
          block(-206, -62, 412, 70) +
          fill(rect(-190, -112, 250, 28), accent) +
          block(96, 0, 84, 250) +
          fill(rect(118, -226, 30, 150), accent) +
          fill(times(5, (i) => rect(124, -214 + i * 28, 18, 10)).join(''), lightCut(accent, 0.6))
        );
    }
  });

/** A hall that a town built between the world wars, with tall arches and a stepped gable. */
export const memorialHall = ({
  colour = white,
  trim = '#C98A60',
}: { colour?: string; trim?: string } = {}): Figure =>
  figure(350, 236, (random) => {
    return (
      wall(-150, 0, 300, 138, colour) +
      windows(2, -142, -64, -30, 24, 78, { frame: trim, round: true }) +
      windows(2, 62, 132, -30, 24, 78, { frame: trim, round: true }) +
      fill(rect(-154, -14, 308, 14), stone) +
      roof(-168, 168, -136, 40, 36, random, {}, 12) +
      wall(-58, 0, 116, 176, colour) +
      fill(
        polygon([
          [-62, -176],
          [-62, -190],
          [-40, -190],
          [-40, -208],
          [-18, -208],
          [-18, -228],
          [18, -228],
          [18, -208],
          [40, -208],
          [40, -190],
          [62, -190],
          [62, -176],
        ]),
        trim,
      ) +
      fill(
        polygon([
          [-50, -176],
          [-50, -182],
          [-30, -182],
          [-30, -200],
          [-10, -200],
          [-10, -218],
          [10, -218],
          [10, -200],
          [30, -200],
          [30, -182],
          [50, -182],
          [50, -176],
        ]),
        colour,
      ) +
      fill(rect(-64, -178, 128, 5), ink) +
      arcade(3, -50, 50, -14, 108, 9) +
      fill(arch(0, -14, 22, 70), wood) +
      circle(0, -150, 12, trim) +
      circle(0, -150, 7, ink) +
      fill(rect(-44, -8, 88, 8), paleStone)
    );
  });

/** The town hall or school of a small town, with a clock over the door. */
export const clockHouse = ({
  colour = '#DDAA52',
  trim = white,
}: { colour?: string; trim?: string } = {}): Figure =>
  figure(380, 276, (random) => {
    return (
      wall(-170, 0, 340, 142, colour) +
      windows(4, -160, -48, -18, 20, 40, { frame: trim }) +
      windows(4, 48, 150, -18, 20, 40, { frame: trim }) +
      windows(4, -160, -48, -84, 20, 40, { frame: trim, round: true }) +
      windows(4, 48, 150, -84, 20, 40, { frame: trim, round: true }) +
      ledge(-174, -70, 348, trim) +
      roof(-188, 188, -140, 38, 34, random, {}, 12) +
      wall(-44, 0, 88, 214, colour) +
      fill(rect(-48, -216, 96, 8) + rect(-48, -150, 96, 5), trim) +
      fill(arch(0, 0, 44, 62), ink) +
      windows(2, -34, 34, -88, 18, 46, { frame: trim, round: true }) +
      circle(0, -180, 22, trim, `stroke="${ink}" stroke-width="4"`) +
      fill(rect(-1.8, -197, 3.6, 18) + rect(-1.8, -181, 14, 3.6), ink) +
      roof(-56, 56, -214, 52, 50, random, {}, 10)
    );
  });
