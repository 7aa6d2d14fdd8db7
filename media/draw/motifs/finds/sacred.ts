import { arch, circle, clipped, fill, gouge, line, n, rays, rect, seeded, times } from '../../kit';
import { cream, darkCut, glow, gold, goldCut, ink, lightCut, wood, woodCut } from '../colours';
import { thing, type Figure } from '../figure';
import { edged } from '../parts';

export interface VisageLook {
  robe?: string;
  hair?: string;
  beard?: 'none' | 'short' | 'long' | 'white';
  veil?: string;
  ground?: string;
}

/** The face of a saint as it looks at whoever stands before the wall: large eyes, a long nose, a halo. */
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

/** The middle of an icon screen: doors that only the priest goes through, in carved vines. */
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

/** A panel of carving: a bird among grapes, cut so deep that light falls through. */
export const carvedVine = ({ bird = true }: { bird?: boolean } = {}): Figure =>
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
    return (
      edged(rect(-216, -316, 432, 312), wood, 5) +
      fill(rect(-196, -296, 392, 272), '#33201B') +
      line('M-190 -40Q-120 -60 -110 -140Q-100 -260 0 -250Q90 -240 80 -160Q76 -70 190 -80', '#C58A50', 15) +
      line('M-190 -40Q-120 -60 -110 -140Q-100 -260 0 -250Q90 -240 80 -160Q76 -70 190 -80', '#E8B87A', 4) +
      foliage(-150, -170, -30) +
      foliage(150, -190, 24) +
      foliage(30, -112, 160) +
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

/** An oil lamp on three chains, before an icon. */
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

/** One candle, and the darkness about it. */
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

/** A tall brass stand, full of candles that people have lit and left. */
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

/** What lies over a grave in a church: a slab with a name, worn by steps. */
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

/** A saint within the ring of a dome, and the painted bands about him. */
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
