import { arch, circle, fill, gouge, polygon, rect, times } from '../../kit';
import {
  brick,
  copper,
  copperCut,
  cream,
  glow,
  gold,
  ink,
  paleStone,
  shade,
  slate,
  stone,
  white,
} from '../colours';
import { figure, type Figure } from '../figure';
import { courses, dome, openings, roof, windows } from '../parts';
import { star5 } from './memorials';

/** The synagogue of Sofia: an octagon under a large dome between small turrets. */
export const synagogue = (): Figure =>
  figure(
    260,
    260,
    () =>
      fill('M-92 -126L-70 -160H70L92 -126Z', white) +
      `<path d="M-70 -158Q-66 -232 0 -240Q66 -232 70 -158Z" fill="${slate}"/>` +
      fill(times(7, (i) => gouge(-12 + i * 4, -232, 2.25 - i * 0.23, 66, 2.6)).join(''), '#B9B0A0') +
      fill(rect(-2, -262, 4, 24), gold) +
      fill(star5(0, -262, 0.1), gold) +
      fill(rect(-112, -128, 224, 128), cream) +
      fill(times(6, (i) => rect(-112, -120 + i * 20, 224, 6)).join(''), brick) +
      fill(rect(78, -128, 34, 128), shade(cream)) +
      [-104, 104]
        .map(
          (x) =>
            fill(rect(x - 17, -150, 34, 150), cream) +
            fill(times(7, (i) => rect(x - 17, -142 + i * 20, 34, 6)).join(''), brick) +
            dome(x, -150, 19, { roof: copper, cut: copperCut, top: 'ball' }),
        )
        .join('') +
      circle(0, -92, 27, white, `stroke="${ink}" stroke-width="4"`) +
      fill(
        polygon([
          [0, -114],
          [19, -81],
          [-19, -81],
        ]) +
          polygon([
            [0, -70],
            [19, -103],
            [-19, -103],
          ]),
        blueGlass,
      ) +
      fill(
        openings(3, -62, 62, (x) => arch(x, 0, 32, 50)),
        ink,
      ) +
      fill(
        openings(3, -62, 62, (x) => arch(x, -2, 12, 28)),
        glow,
      ),
  );

const blueGlass = '#2C4F86';

/** A mosque beside its minaret. */
export const mosque = (): Figure =>
  figure(
    260,
    260,
    (random) =>
      fill(rect(70, -214, 22, 214), paleStone) +
      fill(rect(84, -214, 8, 214), shade(paleStone)) +
      times(5, (i) => fill(rect(70, -190 + i * 36, 22, 7), brick)).join('') +
      fill(rect(62, -170, 38, 8), paleStone) +
      fill('M66 -214L81 -256L96 -214Z', slate) +
      dome(-40, -112, 44, { roof: slate, cut: '#B9B0A0', top: 'ball' }) +
      dome(30, -92, 24, { roof: slate, cut: '#B9B0A0', top: 'none' }) +
      dome(-104, -92, 20, { roof: slate, cut: '#B9B0A0', top: 'none' }) +
      fill(rect(-124, -92, 186, 92), paleStone) +
      courses(-124, -92, 150, 90, brick, random, { step: 12, stone: 18, most: 0.8 }) +
      fill(rect(38, -92, 24, 92), shade(paleStone)) +
      fill(openings(4, -116, 36, (x) => arch(x, -40, 13, 30)) + arch(-40, 0, 30, 34), ink),
  );

/** A wooden windmill of the coast. */
export const windmill = (): Figure =>
  figure(
    190,
    230,
    () =>
      fill('M-36 0L-30 -132H30L36 0Z', '#8A5A3C') +
      fill(times(9, (i) => gouge(-28 + i * 7, -128, Math.PI / 2, 122, 1.6)).join(''), '#C99A6A') +
      fill('M14 0L12 -132H30L36 0Z', shade('#8A5A3C', 0.5)) +
      fill('M-42 -128L0 -176L42 -128Z', slate) +
      fill(arch(-6, 0, 22, 38), ink) +
      `<g transform="translate(0 -128) rotate(20)">` +
      times(
        4,
        (i) =>
          `<g transform="rotate(${i * 90})">${fill(rect(-2.5, -98, 5, 98), ink) + fill(rect(2, -96, 24, 72), cream) + fill(times(6, (k) => rect(2, -96 + k * 14, 24, 2)).join('') + rect(13, -96, 2, 72), ink)}</g>`,
      ).join('') +
      circle(0, 0, 8, ink) +
      '</g>',
  );

/** A mill wheel driven by a water chute, beside its workshop. */
export const waterMill = (): Figure =>
  figure(330, 210, (random) => {
    const spokes = times(
      12,
      (i) =>
        `<g transform="rotate(${i * 30})">${fill(rect(-3, -78, 6, 78), '#8A5A3C') + fill(rect(-13, -86, 26, 12), '#5A3628')}</g>`,
    ).join('');
    return (
      fill(rect(-150, -64, 190, 64), stone) +
      courses(-150, -64, 190, 64, '#7E6149', random, { step: 11, stone: 16, most: 0.6 }) +
      fill(rect(-158, -132, 206, 68), white) +
      fill(rect(-158, -132, 206, 6) + rect(-158, -70, 206, 7), '#5A3628') +
      windows(4, -150, 30, -78, 20, 36, { frame: '#8A5A3C', random, lit: 0.5 }) +
      fill(arch(-96, 0, 32, 50), ink) +
      roof(-176, 66, -130, 48, 40, random, { roof: slate, cut: '#A99A86' }, 12) +
      fill('M44 -176L164 -164V-154L44 -166Z', '#5A3628') +
      fill('M44 -178L164 -166V-170L44 -184Z', '#BFE0DC') +
      `<g transform="translate(96 -74)"><circle r="76" fill="none" stroke="#5A3628" stroke-width="11"/><circle r="76" fill="none" stroke="#A9744C" stroke-width="3"/>${spokes}${circle(0, 0, 12, ink)}</g>` +
      fill(
        times(9, (i) => gouge(150 + i * 3.4, -164 + i * 3, 1.55, 110 + random() * 40, 3.4)).join(''),
        '#E4F2EA',
      )
    );
  });
