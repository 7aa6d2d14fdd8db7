import { arch, circle, clipped, fill, gouge, line, mix, n, rays, rect, seeded, times } from '../../kit';
import {
  cream,
  darkCut,
  glow,
  gold,
  goldCut,
  ink,
  lightCut,
  recoloured,
  white,
  wood,
  woodCut,
} from '../colours';
import { thing, type Figure } from '../figure';
import { edged } from '../parts';

export interface VisageLook {
  robe?: string;
  hair?: string;
  beard?: 'none' | 'short' | 'long' | 'white';
  veil?: string;
  ground?: string;
}

/** The painted face of a saint from close up: large eyes, a long nose and a halo. */
export const visage = ({
  robe = '#8E2F26',
  hair = '#5A3628',
  beard = 'short',
  veil,
  ground = gold,
}: VisageLook = {}): Figure =>
  thing(400, 480, () => {
    const skin = '#D2A070';
    const grey = beard === 'white' ? '#D8D2C2' : hair;
    return (
      circle(0, -280, 180, ground, `stroke="${ink}" stroke-width="6"`) +
      fill(rays(0, -280, 120, 172, 44, 6, seeded(4)), lightCut(ground, 0.5)) +
      `<circle cx="0" cy="-280" r="166" fill="none" stroke="#9B2D20" stroke-width="7"/>` +
      edged('M-190 0Q-186 -110 -80 -146H80Q186 -110 190 0Z', robe, 5) +
      fill(
        times(9, (i) => gouge(-140 + i * 34, -96 + Math.abs(i - 4) * 12, 1.57 + (4 - i) * 0.06, 84, 7)).join(
          '',
        ),
        lightCut(robe, 0.4),
      ) +
      fill('M-44 -190H44L60 -120Q0 -84 -60 -120Z', darkCut(skin, 0.25)) +
      (veil
        ? edged(
            'M-150 -110Q-140 -420 0 -424Q140 -420 150 -110L70 -130Q96 -340 0 -372Q-96 -340 -70 -130Z',
            veil,
            5,
          )
        : edged(
            'M-104 -250Q-116 -410 0 -412Q116 -410 104 -250L84 -190L72 -330Q0 -380 -72 -330L-84 -190Z',
            grey,
            5,
          )) +
      edged(
        'M-76 -310Q-84 -200 -34 -160Q0 -140 34 -160Q84 -200 76 -310Q60 -372 0 -376Q-60 -372 -76 -310Z',
        skin,
        4.5,
      ) +
      fill('M12 -360Q74 -350 74 -296Q76 -210 34 -164Q60 -240 30 -300Z', darkCut(skin, 0.3)) +
      (beard === 'none'
        ? ''
        : edged(
            beard === 'short'
              ? 'M-76 -246Q-80 -150 0 -126Q80 -150 76 -246Q60 -206 30 -212Q0 -222 -30 -212Q-60 -206 -76 -246Z'
              : 'M-76 -246Q-90 -120 -30 -70L0 -46L30 -70Q90 -120 76 -246Q60 -206 30 -212Q0 -222 -30 -212Q-60 -206 -76 -246Z',
            grey,
            4.5,
          ) +
          fill(
            times(9, (i) =>
              gouge(-48 + i * 12, -196, 1.57 + (4 - i) * 0.07, beard === 'short' ? 46 : 96, 5),
            ).join(''),
            lightCut(grey, 0.45),
          )) +
      [-34, 34]
        .map(
          (x) =>
            fill(`M${x - 25} -282Q${x} -304 ${x + 25} -282Q${x} -266 ${x - 25} -282Z`, cream) +
            circle(x + 3, -284, 9, ink) +
            fill(gouge(x - 28, -284, -0.24, 56, 7, -10) + gouge(x - 30, -308, -0.2, 60, 7, -8), ink),
        )
        .join('') +
      line('M-4 -300Q-6 -250 -12 -238Q0 -228 12 -238', ink, 4.5) +
      fill(gouge(-20, -206, 0, 40, 7), '#A33A2A') +
      fill(gouge(-60, -330, 0.6, 50, 4) + gouge(-64, -250, 1.2, 40, 4), lightCut(skin, 0.6))
    );
  });

/** The carved doors in the middle of an iconostasis. */
export const royalDoors = ({ ground = '#8E2F26' }: { ground?: string } = {}): Figure =>
  thing(420, 480, () => {
    const vine = (x: number, dir: 1 | -1) =>
      line(
        `M${x} 0${times(5, () => `q${dir * 34} -46 0 -92`)
          .map((p, i) => (i % 2 ? p.replace(`q${dir * 34}`, `q${dir * -34}`) : p))
          .join('')}`,
        gold,
        9,
      ) +
      times(5, (i) => {
        const [px, py] = [x + (i % 2 ? -1 : 1) * dir * 6, -46 - i * 92];
        return (
          fill(times(5, (k) => gouge(px, py, -2.6 + k * 0.5, 32, 10)).join(''), goldCut) +
          times(5, (k) => circle(px + (k - 2) * 7, py + 16 + (k % 2) * 8, 6, '#84608A')).join('')
        );
      }).join('');
    const door = (dir: 1 | -1) => {
      const x = dir * 52;
      return (
        edged(`M${x - 48} 0V-300Q${x} ${dir > 0 ? -330 : -330} ${x + 48} -300V0Z`, gold, 4.5) +
        fill(arch(x, -150, 72, 140), '#2C4268') +
        circle(x, -236, 18, goldCut) +
        circle(x, -234, 11, '#D2A070') +
        fill(
          `M${x - 24} -152Q${x - 22} -212 ${x} -220Q${x + 22} -212 ${x + 24} -152Z`,
          dir > 0 ? '#A33A2A' : '#4E6B3C',
        ) +
        fill(times(8, (i) => gouge(x, -76, (i / 8) * 6.283, 42, 11)).join(''), '#8A6A24') +
        circle(x, -76, 12, ground)
      );
    };
    return (
      edged('M-206 0V-330Q-190 -470 0 -478Q190 -470 206 -330V0Z', wood, 5) +
      fill('M-112 0V-310Q0 -400 112 -310V0Z', ground) +
      fill(times(13, (i) => gouge(0, -330, Math.PI + (i / 12) * Math.PI, 130, 9)).join(''), gold) +
      circle(0, -350, 32, goldCut, `stroke="${ink}" stroke-width="4"`) +
      fill('M-20 -344Q0 -376 20 -344Q8 -334 0 -346Q-8 -334 -20 -344Z', cream) +
      door(-1) +
      door(1) +
      vine(-156, 1) +
      vine(156, -1)
    );
  });

/** A carved wooden panel with a bird among grapes. */
export const carvedVine = ({
  bird = true,
  roses = false,
}: { bird?: boolean; roses?: boolean } = {}): Figure =>
  thing(440, 320, () => {
    const grape = (x: number, y: number) =>
      times(10, (i) => {
        const row = i < 4 ? 0 : i < 7 ? 1 : i < 9 ? 2 : 3;
        const k = i - [0, 4, 7, 9][row]!;
        return circle(
          x + (k - (3 - row) / 2) * 19,
          y + row * 16,
          10.5,
          '#D89A52',
          `stroke="${wood}" stroke-width="3"`,
        );
      }).join('');
    const foliage = (x: number, y: number, turn: number) =>
      `<g transform="translate(${x} ${y}) rotate(${turn})">${edged('M0 0L-30 -14L-22 -34L-40 -54L-14 -58L0 -84L14 -58L40 -54L22 -34L30 -14Z', woodCut, 3.4) + fill(gouge(0, -4, -1.57, 70, 5) + gouge(0, -30, -0.8, 26, 4) + gouge(0, -30, -2.3, 26, 4), wood)}</g>`;
    const bloom = (x: number, y: number, turn: number) =>
      roses
        ? times(7, (i) => {
            const a = (i / 7) * 6.283;
            return circle(
              x + Math.cos(a) * 25,
              y - 34 + Math.sin(a) * 25,
              17,
              woodCut,
              `stroke="${wood}" stroke-width="3.4"`,
            );
          }).join('') +
          circle(x, y - 34, 17, '#E8B87A', `stroke="${wood}" stroke-width="3"`) +
          fill(gouge(x - 9, y - 36, 0.4, 18, 4), wood)
        : foliage(x, y, turn);
    return (
      edged(rect(-216, -316, 432, 312), wood, 5) +
      fill(rect(-196, -296, 392, 272), '#33201B') +
      line('M-190 -40Q-120 -60 -110 -140Q-100 -260 0 -250Q90 -240 80 -160Q76 -70 190 -80', '#C58A50', 15) +
      line('M-190 -40Q-120 -60 -110 -140Q-100 -260 0 -250Q90 -240 80 -160Q76 -70 190 -80', '#E8B87A', 4) +
      bloom(-150, -170, -30) +
      bloom(150, -190, 24) +
      bloom(30, roses ? -150 : -112, 160) +
      grape(-40, -210) +
      grape(140, -150) +
      grape(-140, -110) +
      (bird
        ? edged(
            'M-30 -76Q-20 -130 40 -130Q60 -152 78 -140L96 -132L80 -124Q80 -80 30 -62L-44 -44L-86 -58Q-50 -66 -30 -76Z',
            '#E3A860',
            4,
          ) +
          fill(gouge(-10, -92, 0.2, 50, 7) + gouge(-4, -78, 0.2, 44, 6), wood) +
          circle(68, -134, 4, ink)
        : '')
    );
  });

/** An oil lamp on three chains. */
export const iconLamp = (glass = '#A33A2A'): Figure =>
  thing(
    170,
    400,
    () =>
      line('M0 -396L-58 -150M0 -396L58 -150M0 -396V-160', gold, 4) +
      circle(0, -390, 9, gold) +
      fill(rays(0, -176, 30, 84, 26, 5, seeded(9)), '#E8CF83') +
      fill('M0 -220Q20 -180 0 -158Q-20 -180 0 -220Z', glow) +
      edged('M-62 -154H62Q58 -90 30 -72L12 -60L0 -30L-12 -60L-30 -72Q-58 -90 -62 -154Z', gold) +
      edged('M-40 -166H40L34 -120H-34Z', glass, 3.4) +
      fill(times(7, (i) => gouge(-40 + i * 13, -112, 1.57, 34, 4)).join(''), darkCut(gold, 0.6)) +
      line('M0 -30V-4', '#9B2D20', 6),
  );

export const oneCandle = (): Figure =>
  thing(
    200,
    330,
    () =>
      fill(rays(0, -262, 40, 130, 36, 6, seeded(3)), '#E8B860') +
      fill('M0 -320Q30 -264 12 -232Q0 -222 -12 -232Q-30 -264 0 -320Z', '#E8763A') +
      fill('M0 -292Q14 -256 6 -236Q0 -230 -6 -236Q-14 -256 0 -292Z', glow) +
      edged('M-19 -228Q0 -240 19 -228L20 -50H-20Z', cream) +
      fill(gouge(-8, -210, 1.57, 120, 6), '#FFFDF0') +
      fill('M12 -226Q22 -180 16 -160Q8 -180 10 -226Z', '#FFFDF0') +
      edged('M-74 -36Q0 -66 74 -36Q60 -4 0 0Q-60 -4 -74 -36Z', gold) +
      edged('M-30 -52H30V-30H-30Z', gold, 3),
  );

/** A tall brass stand full of candles. */
export const candleStand = (): Figure =>
  thing(
    300,
    420,
    () =>
      fill('M-10 -200H10L14 -40L70 0H-70L-14 -40Z', gold) +
      edged('M-132 -230Q0 -170 132 -230L120 -196Q0 -150 -120 -196Z', gold) +
      `<ellipse cx="0" cy="-232" rx="134" ry="26" fill="#D8C08C" stroke="${ink}" stroke-width="4"/>` +
      times(15, (i) => {
        const x = -112 + i * 16;
        const y = -232 + Math.sin(i * 2.1) * 12;
        const h = 60 + ((i * 37) % 50);
        return (
          fill(rect(x - 3.5, y - h, 7, h), i % 3 ? '#E8C878' : cream) +
          fill(
            `M${n(x)} ${n(y - h - 26)}Q${n(x + 9)} ${n(y - h - 8)} ${n(x)} ${n(y - h)}Q${n(x - 9)} ${n(y - h - 8)} ${n(x)} ${n(y - h - 26)}Z`,
            glow,
          )
        );
      }).join(''),
  );

/** A worn gravestone in the floor of a church. */
export const slab = (text = 'ИС ХС'): Figure =>
  thing(
    300,
    400,
    (random) =>
      clipped(rect(-150, -400, 300, 400), edged(rect(-146, -396, 292, 392), '#CFC2A4', 5)) +
      line(rect(-122, -372, 244, 344), '#8A7E6A', 5) +
      fill('M-11 -330H11V-290H52V-268H11V-190H-11V-268H-52V-290H-11Z', '#8A7E6A') +
      `<text x="0" y="-140" font-family="Alegreya" font-weight="800" font-size="52" text-anchor="middle" fill="#6E6252">${text}</text>` +
      fill(times(4, (i) => rect(-86 + i * 6, -110 + i * 20, 172 - i * 12, 6)).join(''), '#A3967E') +
      fill(
        times(14, () => gouge(-130 + random() * 240, -380 + random() * 360, random() * 3, 30, 3)).join(''),
        '#EDE3C8',
      ),
  );

/** A saint in the ring of a dome, with painted bands around him. */
export const medallion = (look: VisageLook = {}): Figure =>
  thing(560, 560, (random) => {
    const ring = (r: number) => `M${-r} -280a${r} ${r} 0 1 1 ${2 * r} 0a${r} ${r} 0 1 1 ${-2 * r} 0Z`;
    return (
      fill(ring(278), ink) +
      fill(ring(270), '#8E2F26') +
      fill(
        times(24, (i) => {
          const a = (i / 24) * 6.283;
          return `M${n(Math.cos(a) * 250 - 9)} ${n(-280 + Math.sin(a) * 250)}l9 -13l9 13l-9 13Z`;
        }).join(''),
        goldCut,
      ) +
      fill(ring(230), gold) +
      fill(ring(220), '#2C4F7A') +
      clipped(ring(220), `<g transform="translate(0 -18)">${visage(look).draw(random)}</g>`)
    );
  });

/** A wall painting in a red frame. Its scene stands on y = 0. */
const painted = (w: number, h: number, sky: string, scene: string) =>
  edged(rect(-w / 2, -h, w, h), '#9B2D20', 5) +
  line(rect(-w / 2 + 12, -h + 12, w - 24, h - 24), cream, 5) +
  clipped(rect(-w / 2 + 16, -h + 16, w - 32, h - 32), fill(rect(-w / 2, -h, w, h), sky) + scene);

const head = (x: number, y: number, r: number, hair: string, beard = true) =>
  circle(x, y, r * 1.75, goldCut, `stroke="${ink}" stroke-width="3.4"`) +
  circle(x, y, r, '#D2A070', `stroke="${ink}" stroke-width="3"`) +
  fill(
    `M${n(x - r * 1.08)} ${n(y)}Q${n(x - r)} ${n(y - r * 1.3)} ${n(x)} ${n(y - r * 1.26)}Q${n(x + r)} ${n(y - r * 1.3)} ${n(x + r * 1.08)} ${n(y)}Q${n(x)} ${n(y - r * 1.1)} ${n(x - r * 1.08)} ${n(y)}Z` +
      (beard
        ? `M${n(x - r * 0.9)} ${n(y + r * 0.3)}Q${n(x)} ${n(y + r * 0.6)} ${n(x + r * 0.9)} ${n(y + r * 0.3)}Q${n(x + r * 0.6)} ${n(y + r * 1.6)} ${n(x)} ${n(y + r * 1.7)}Q${n(x - r * 0.6)} ${n(y + r * 1.6)} ${n(x - r * 0.9)} ${n(y + r * 0.3)}Z`
        : ''),
    hair,
  ) +
  fill(gouge(x - r * 0.6, y, 0, r * 0.5, 2.6) + gouge(x + r * 0.16, y, 0, r * 0.5, 2.6), ink);

/** The Last Supper, as a wall painting. */
export const supper = (): Figure =>
  thing(760, 430, () => {
    const robes = ['#8E2F26', '#3C6A6E', '#B9783F', '#6C4A7A', '#4E6B3C', '#2C4F7A'];
    const hairs = ['#4A2C24', '#B9B2A0', '#7A4A30', '#2B1F22'];
    const friend = (i: number) => {
      const side = i < 6 ? -1 : 1;
      const k = i % 6;
      const [x, y] = [side * (98 + Math.floor(k / 2) * 92 + (k % 2) * 44), k % 2 ? -262 : -218];
      return (
        edged(
          `M${x - 42} -120Q${x - 40} ${y + 34} ${x} ${y + 24}Q${x + 40} ${y + 34} ${x + 42} -120Z`,
          robes[(i * 5) % 6]!,
          3,
        ) + head(x, y, 19, hairs[(i * 3) % 4]!, i % 5 !== 0)
      );
    };
    return painted(
      760,
      430,
      '#2C4268',
      fill('M-380 -330Q0 -420 380 -330V-300H-380Z', '#B9783F') +
        [1, 3, 5, 7, 9, 11, 0, 2, 4, 6, 8, 10].map(friend).join('') +
        edged('M-66 -120Q-70 -236 0 -246Q70 -236 66 -120Z', '#8E2F26', 4) +
        edged('M10 -240Q74 -226 66 -120H20Z', '#2C4F7A', 3) +
        head(0, -288, 30, '#5A3628') +
        edged('M-350 -140H350L364 -60H-364Z', white, 4) +
        fill(times(15, (i) => gouge(-340 + i * 49, -66, 1.57, 44, 8)).join(''), '#B9A98A') +
        times(7, (i) => {
          const x = -270 + i * 90;
          return `<ellipse cx="${x}" cy="-112" rx="27" ry="12" fill="${i % 2 ? '#C58A45' : '#8E2F26'}" stroke="${ink}" stroke-width="3"/>`;
        }).join(''),
    );
  });

/** A wall painting of three youths in a burning furnace, protected by the wings of an archangel. */
export const furnace = (): Figure =>
  thing(470, 470, () =>
    painted(
      470,
      470,
      '#8E2F26',
      fill(
        times(13, (i) => {
          const x = -216 + i * 36;
          const h = 230 + (i % 3) * 60;
          return `M${x - 34} 0Q${x - 30} ${-h * 0.5} ${x} ${-h}Q${x + 34} ${-h * 0.5} ${x + 34} 0Z`;
        }).join(''),
        '#E08E3E',
      ) +
        fill(
          times(12, (i) => {
            const x = -198 + i * 36;
            const h = 120 + (i % 4) * 34;
            return `M${x - 24} 0Q${x - 20} ${-h * 0.5} ${x} ${-h}Q${x + 24} ${-h * 0.5} ${x + 24} 0Z`;
          }).join(''),
          '#F3D684',
        ) +
        edged(
          'M-40 -330Q-190 -400 -216 -190Q-210 -100 -176 -60Q-150 -190 -50 -250ZM40 -330Q190 -400 216 -190Q210 -100 176 -60Q150 -190 50 -250Z',
          cream,
          4,
        ) +
        fill(
          times(12, (i) => {
            const side = i < 6 ? -1 : 1;
            return gouge(side * (70 + (i % 6) * 22), -318 + (i % 6) * 14, 1.57 - side * 0.2, 110, 8);
          }).join(''),
          '#B9783F',
        ) +
        edged('M-56 -60Q-70 -300 0 -320Q70 -300 56 -60Z', '#3C6A6E', 4) +
        head(0, -352, 32, '#7A4A30', false) +
        [
          [-96, '#4E6B3C'],
          [96, '#6C4A7A'],
          [0, '#B9603C'],
        ]
          .map(
            ([x, robe]) =>
              edged(
                `M${Number(x) - 40} 0Q${Number(x) - 44} -110 ${x} -122Q${Number(x) + 44} -110 ${Number(x) + 40} 0Z`,
                robe as string,
                4,
              ) +
              head(Number(x), -156, 23, '#4A2C24', false) +
              edged(
                `M${Number(x) - 25} -168Q${Number(x) - 6} -216 ${Number(x) + 24} -202Q${Number(x) + 12} -186 ${Number(x) + 25} -168Z`,
                '#D9A93A',
                3,
              ),
          )
          .join(''),
    ),
  );

/** A wall painting of the three wise men with their gifts. */
export const wiseMen = (): Figure =>
  thing(330, 246, () =>
    painted(
      330,
      246,
      '#2C4F7A',
      fill('M-170 0V-50Q-60 -90 60 -56T170 -64V0Z', '#C98F52') +
        fill(times(9, (i) => gouge(-140 + i * 34, -210 + (i % 3) * 16, 0.7, 12, 4)).join(''), goldCut) +
        [
          [-96, '#8E2F26', '#B9B2A0'],
          [0, '#4E6B3C', '#4A2C24'],
          [94, '#6C4A7A', '#2B1F22'],
        ]
          .map(([at0, robe, hair]) => {
            const x = Number(at0);
            return (
              edged(
                `M${x - 34} -14Q${x - 34} -110 ${x} -124Q${x + 30} -110 ${x + 34} -14Z`,
                robe as string,
                3,
              ) +
              head(x, -148, 17, hair as string, x < 50) +
              edged(
                `M${x - 18} -160L${x - 20} -186L${x - 8} -174L${x} -192L${x + 8} -174L${x + 20} -186L${x + 18} -160Z`,
                gold,
                2.6,
              ) +
              edged(`M${x + 12} -100L${x + 44} -104V-80H${x + 14}Z`, gold, 3)
            );
          })
          .join(''),
    ),
  );

const faces = ['#D9A070', '#2B1F22', '#A03A30'];
/** An icon under a silver cover that leaves only faces and hands visible. */
export const silvered = (board: Figure): Figure => ({
  ...board,
  draw: (random) =>
    recoloured(board.draw(random), (colour) =>
      faces.includes(colour.toUpperCase()) ? colour : mix(greyed(colour), '#CFD2CE', 0.4),
    ),
});
function greyed(colour: string): string {
  const [r, g, b] = [1, 3, 5].map((i) => parseInt(colour.slice(i, i + 2), 16));
  const tone = Math.round(0.3 * r! + 0.59 * g! + 0.11 * b!)
    .toString(16)
    .padStart(2, '0');
  return `#${tone}${tone}${tone}`;
}

/** A carving covered with gold leaf. Its painted saints keep their colours. */
export const gilded = (carving: Figure): Figure => ({
  ...carving,
  draw: (random) =>
    recoloured(
      carving.draw(random),
      (colour) => ({ [wood]: '#B98A34', [woodCut]: goldCut, '#4A2C24': '#B98A34' })[colour] ?? colour,
    ),
});
