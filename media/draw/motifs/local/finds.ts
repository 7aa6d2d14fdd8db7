import { at, circle, disc, fill, gouge, line, polygon, rect, times } from '../../kit';
import { gold, goldCut, ink, printing } from '../colours';
import { figure, type Figure } from '../figure';
import { edged } from '../parts';

const bone = printing('#EBDDB6', 'paper');

/** The oldest gold of the world where it was found: a chief of Varna on his back, sceptre in hand. Seen from above. */
export const goldenGrave = (): Figure =>
  figure(520, 480, (random) => {
    const coin = (x: number, y: number, r: number) =>
      circle(x, y, r + 1.6, ink) +
      circle(x, y, r, gold) +
      circle(x - r * 0.25, y - r * 0.25, r * 0.34, goldCut);
    const limb = (path: string, width: number) =>
      line(path, ink, width + 5, 'stroke-linecap="round"') +
      line(path, bone, width, 'stroke-linecap="round"');
    const ribs = times(6, (i) =>
      limb(
        `M${-112 + i * 17} 0Q${-122 + i * 17} -22 ${-104 + i * 17} -30M${-112 + i * 17} 0Q${-122 + i * 17} 22 ${-104 + i * 17} 30`,
        4,
      ),
    ).join('');
    const ring = (x: number, y: number) =>
      `<ellipse cx="${x}" cy="${y}" rx="7" ry="11" fill="none" stroke="${ink}" stroke-width="9"/><ellipse cx="${x}" cy="${y}" rx="7" ry="11" fill="none" stroke="${gold}" stroke-width="6"/>`;
    const body =
      // the pit
      fill(
        'M-250 -84Q-252 -104 -226 -106L222 -108Q250 -106 250 -82L252 84Q250 106 224 106L-228 108Q-252 104 -250 80Z',
        '#5B3A28',
      ) +
      fill(
        'M-234 -74Q-234 -92 -214 -92L210 -94Q234 -92 234 -72L236 72Q234 92 210 92L-214 94Q-236 92 -234 70Z',
        '#8A5E3E',
      ) +
      fill(
        times(60, () =>
          gouge(-220 + random() * 420, -84 + random() * 164, (random() - 0.5) * 0.6, 22, 1.8),
        ).join(''),
        '#A97C54',
      ) +
      // spine, ribs, hips, limbs
      limb('M-136 0H8', 8) +
      ribs +
      limb('M-126 -34L-60 -54L-18 -24M-126 34L-60 54L-6 30', 9) +
      edged('M0 -26Q24 -34 34 -12Q24 0 34 12Q24 34 0 26Q10 0 0 -26Z', bone, 4) +
      limb('M26 -18L104 -26L186 -20M26 18L104 26L186 20', 10) +
      limb('M186 -20L204 -32M186 20L204 32', 8) +
      edged('M-146 0Q-150 -24 -176 -28Q-208 -28 -208 0Q-208 28 -176 28Q-150 24 -146 0Z', bone, 4) +
      fill(disc(-172, -11, 6.4) + disc(-172, 11, 6.4) + 'M-160 0L-152 -4V4Z', ink) +
      fill(times(4, (i) => rect(-151, -8 + i * 5, 5, 1.6)).join(''), ink) +
      // gold: on the brow, about the neck, on arms and chest, and strewn over him
      coin(-200, 0, 8) +
      coin(-196, -18, 6) +
      coin(-196, 18, 6) +
      times(7, (i) => coin(-134 + Math.abs(i - 3) * 3, -27 + i * 9, 4.6)).join('') +
      ring(-66, -53) +
      ring(-54, -49) +
      ring(-64, 53) +
      ring(-52, 49) +
      fill('M-96 -16H-58V16H-96Z', ink) +
      fill('M-92 -12H-62V12H-92Z', gold) +
      fill(gouge(-88, -4, 0, 22, 3), goldCut) +
      times(12, (i) => coin(-30 + i * 19, (i % 2 ? 1 : -1) * (66 + (i % 3) * 6), 5)).join('') +
      coin(104, -26, 9) +
      coin(104, 26, 9) +
      // the sceptre: an axe of stone on a staff sheathed in gold
      line('M-22 -20L-150 -74', ink, 12) +
      line('M-22 -20L-150 -74', gold, 7) +
      edged('M-166 -92L-146 -58L-132 -64L-140 -98Z', '#6E7A80', 4) +
      fill(
        polygon([
          [40, 62],
          [92, 58],
          [96, 80],
          [44, 84],
        ]),
        '#6A3A24',
      );
    return at(0, -240, [1, 2.1], body);
  });

/** The golden cross of Pliska: three crosses one in the other, scenes in black upon gold. */
export const pliskaCross = (): Figure =>
  figure(210, 290, () => {
    const form = 'M-24 0L-18 -96L-92 -90V-156L-18 -148L-26 -236H26L18 -148L92 -156V-90L18 -96L24 0Z';
    const saint = (x: number, y: number, s: number) =>
      at(
        x,
        y,
        s,
        circle(0, -26, 11, 'none', `stroke="${ink}" stroke-width="3"`) +
          fill(disc(0, -26, 6), ink) +
          line('M-11 12V-8Q0 -18 11 -8V12M0 -12V12', ink, 3),
      );
    return (
      line('M0 -236V-280', ink, 9) +
      line('M0 -236V-280', gold, 5) +
      circle(0, -256, 13, 'none', `stroke="${ink}" stroke-width="11"`) +
      circle(0, -256, 13, 'none', `stroke="${gold}" stroke-width="6"`) +
      edged(form, gold, 6) +
      `<path d="M-15 -10L-10 -104L-82 -99V-147L-10 -140L-16 -226H16L10 -140L82 -147V-99L10 -104L15 -10Z" fill="none" stroke="${goldCut}" stroke-width="4"/>` +
      saint(0, -186, 1) +
      saint(0, -114, 1.1) +
      saint(-58, -114, 0.8) +
      saint(58, -114, 0.8) +
      saint(0, -46, 1)
    );
  });

/** A floor of many colours in a church that has lost its walls. */
export const basilicaFloor = (): Figure =>
  figure(560, 156, () => {
    // squares in rows that narrow away from us
    const tones = ['#8E2F26', '#E9DBB8', '#3C5F86', '#D9A93A'];
    let floor = '';
    for (let row = 0; row < 5; row++) {
      const [near, far] = [1 - row * 0.13, 1 - (row + 1) * 0.13];
      const [y0, y1] = [-row * 40 + row * row * 2.4, -(row + 1) * 40 + (row + 1) ** 2 * 2.4];
      for (let i = -4; i < 4; i++) {
        const corner = (u: number, k: number) => (i + u) * 66 * k;
        const middle = corner(0.5, (near + far) / 2);
        const y = (y0 + y1) / 2;
        floor +=
          fill(
            polygon([
              [corner(0, near), y0],
              [corner(1, near), y0],
              [corner(1, far), y1],
              [corner(0, far), y1],
            ]),
            tones[(i + row + 8) % 2 ? 1 : (i + 2 * row + 12) % 3 ? 0 : 2]!,
          ) +
          fill(
            polygon([
              [middle - 20 * near, y],
              [middle, y1 + 6],
              [middle + 20 * near, y],
              [middle, y0 - 6],
            ]),
            tones[(i + row + 8) % 2 ? 2 : 3]!,
          );
      }
    }
    return edged('M-272 4L-94 -148H94L272 4Z', '#8A6A4A', 8) + floor;
  });
