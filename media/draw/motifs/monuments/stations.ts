import { arch, circle, clipped, disc, fill, n, rect, times } from '../../kit';
import {
  darkCut,
  glow,
  gold,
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
} from '../colours';
import { figure, type Figure } from '../figure';
import { courses, openings, roof, windows } from '../parts';
import { star5 } from './memorials';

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

/** Two white radar domes on a round summit. */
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

/** A weather station on a summit: a stone house, a mast and instruments. */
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

/** The observatory of Rozhen with its white domes. */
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

/** The planetarium of Smolyan: a low building around a ball with stars. */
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
