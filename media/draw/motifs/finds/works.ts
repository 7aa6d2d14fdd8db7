import {
  at,
  circle,
  clipped,
  distinctMotif,
  embroider,
  fill,
  gouge,
  line,
  n,
  polygon,
  rays,
  rect,
  seeded,
  times,
} from '../../kit';
import { walkingLion } from '../../lion';
import {
  cream,
  darkCut,
  gold,
  goldCut,
  ink,
  iron,
  ironCut,
  lightCut,
  white,
  wood,
  woodCut,
} from '../colours';
import { thing, type Figure } from '../figure';
import { edged } from '../parts';

/** A spinning wheel with a stool and a basket of wool. */
export const spinningWheel = (): Figure =>
  thing(
    430,
    370,
    () =>
      line('M-130 0L-60 -190M60 0L-10 -190M-150 -110H120', ink, 19) +
      line('M-130 0L-60 -190M60 0L-10 -190M-150 -110H120', woodCut, 11) +
      circle(-36, -212, 132, 'none', `stroke="${ink}" stroke-width="27"`) +
      circle(-36, -212, 132, 'none', `stroke="${woodCut}" stroke-width="17"`) +
      times(10, (i) =>
        line(
          `M-36 -212L${n(-36 + Math.cos(i * 0.628) * 124)} ${n(-212 + Math.sin(i * 0.628) * 124)}`,
          wood,
          7,
        ),
      ).join('') +
      circle(-36, -212, 20, wood, `stroke="${ink}" stroke-width="4"`) +
      line('M90 -240L-36 -344M90 -230L-20 -84', cream, 3) +
      edged('M70 -250H126V-220H70Z', white, 3.4) +
      edged('M120 -70H210L198 0H132Z', woodCut) +
      ['#8E2F26', gold, '#3C5F86']
        .map(
          (c, i) =>
            circle(140 + i * 26, -76 - (i % 2) * 14, 23, c, `stroke="${ink}" stroke-width="3.4"`) +
            fill(gouge(124 + i * 26, -80 - (i % 2) * 14, 0.3, 32, 4), lightCut(c, 0.5)),
        )
        .join(''),
  );

/** Rolled and folded carpets on a bench. */
export const carpetPile = (seed = 2): Figure =>
  thing(
    460,
    330,
    () =>
      ['#8E2F26', '#2B1F22', '#4E6B3C', '#3C5F86', '#A8533A']
        .map((colour, i) => {
          const y = -30 - i * 56;
          const w = 210 - i * 9 + (i % 2) * 12;
          return (
            edged(
              `M${-w} ${y}Q${-w - 20} ${y - 28} ${-w} ${y - 54}H${w}Q${w + 22} ${y - 28} ${w} ${y}Z`,
              colour,
            ) +
            times(5, (k) =>
              embroider(
                distinctMotif(seed + i, 3, 3),
                6.4,
                [goldCut, cream, ink],
                -w + 50 + (k * (2 * w - 100)) / 4,
                y - 27,
                'square',
              ),
            ).join('') +
            line(`M${w - 6} ${y - 44}Q${w + 6} ${y - 27} ${w - 6} ${y - 10}`, lightCut(colour, 0.5), 4)
          );
        })
        .join('') +
      edged(rect(-230, -30, 460, 16), woodCut) +
      fill(rect(-200, -16, 18, 16) + rect(182, -16, 18, 16), wood),
  );

type FlagSign = 'lion' | 'cross' | 'stripes' | 'none';

function flagSign(sign: FlagSign, text: string): string {
  switch (sign) {
    case 'lion':
      return at(
        10,
        text ? -266 : -244,
        1.2,
        walkingLion({ coat: goldCut, dark: '#E0B04A', cut: '#A8533A', ink }),
      );
    case 'cross':
      return fill('M-12 -410H16V-350H80V-322H16V-230H-12V-322H-76V-350H-12Z', gold);
    default:
      return '';
  }
}

export const flag = ({
  cloth = '#3F5A36',
  sign = 'lion',
  text = '',
  fringe = gold,
}: {
  cloth?: string;
  sign?: FlagSign;
  text?: string;
  fringe?: string;
} = {}): Figure =>
  thing(520, 470, () => {
    const shape = 'M-190 -440Q-90 -490 20 -440T240 -430L226 -180Q120 -150 10 -190T-190 -180Z';
    return (
      fill(rect(-206, -450, 15, 450), wood) +
      edged('M-198 -490L-214 -450H-184Z', gold, 3) +
      edged(shape, cloth, 5) +
      clipped(
        shape,
        (sign === 'stripes'
          ? fill('M-190 -360Q-90 -410 20 -360T240 -350V-264Q120 -234 10 -274T-190 -264Z', '#3F5A36') +
            fill('M-190 -270Q-90 -320 20 -270T240 -260V-100H-190Z', '#A12C1E')
          : '') +
          fill(
            times(9, (i) => gouge(-170 + i * 46, -430 + (i % 3) * 20, 1.5, 210, 9)).join(''),
            darkCut(cloth, 0.3),
            'opacity=".5"',
          ),
      ) +
      `<path d="${shape}" fill="none" stroke="${fringe}" stroke-width="8" stroke-dasharray="4 9"/>` +
      flagSign(sign, text) +
      (text
        ? `<text x="20" y="-214" font-family="Alegreya" font-weight="800" font-size="${Math.min(46, 640 / text.length)}" text-anchor="middle" fill="${goldCut}" transform="rotate(2 20 -214)">${text}</text>`
        : '')
    );
  });

export const muzzle = (metal = '#5A5E58'): Figure =>
  thing(440, 330, () => {
    const round = (x: number) =>
      circle(x, -118, 108, wood, `stroke="${ink}" stroke-width="6"`) +
      circle(x, -118, 82, 'none', `stroke="${woodCut}" stroke-width="5"`) +
      times(8, (i) =>
        line(
          `M${x} -118L${n(x + Math.cos(i * 0.785) * 92)} ${n(-118 + Math.sin(i * 0.785) * 92)}`,
          woodCut,
          10,
        ),
      ).join('') +
      circle(x, -118, 20, iron, `stroke="${ink}" stroke-width="4"`);
    return (
      `<g transform="translate(-150 0) scale(.42 1)">${round(0)}</g><g transform="translate(150 0) scale(.42 1)">${round(0)}</g>` +
      fill(rect(-150, -130, 300, 22), wood) +
      circle(0, -190, 104, metal, `stroke="${ink}" stroke-width="6"`) +
      circle(0, -190, 80, darkCut(metal, 0.3), `stroke="${lightCut(metal, 0.4)}" stroke-width="6"`) +
      circle(0, -190, 50, ink) +
      fill(gouge(-78, -220, -0.9, 76, 8), ironCut) +
      [-40, 0, 40, -20, 20, 0]
        .map(
          (x, i) =>
            circle(
              x,
              -20 - Math.floor(i / 3) * 32 - (i === 5 ? 32 : 0),
              21,
              iron,
              `stroke="${ink}" stroke-width="3.4"`,
            ) + circle(x - 7, -28 - Math.floor(i / 3) * 32 - (i === 5 ? 32 : 0), 5, ironCut),
        )
        .join('')
    );
  });

/** A sabre and two pistols, crossed. */
export const arms = (): Figure =>
  thing(430, 400, () => {
    const sabre = at(
      0,
      -200,
      1,
      edged('M-12 150L-16 -40Q-10 -150 60 -200Q20 -130 14 -40L12 150Z', '#C4C9CA', 4) +
        edged('M-34 150H34V164H-34Z', gold, 3.4) +
        edged(rect(-11, 164, 22, 44), wood, 3.4) +
        line('M24 160Q44 190 10 210', gold, 7),
      40,
    );
    const pistol = at(
      0,
      -200,
      1,
      edged('M-9 -170H11V10Q40 40 44 96L14 110Q0 60 -14 40Z', woodCut, 4) +
        edged(rect(-9, -170, 20, 130), '#8A9094', 3.4) +
        edged('M14 10L34 -6L38 10Z', gold, 3) +
        circle(30, 100, 13, gold, `stroke="${ink}" stroke-width="3"`),
      -42,
    );
    return sabre + pistol;
  });

/** Three sheep bells of different sizes on their straps. */
export const sheepBells = (): Figure =>
  thing(
    470,
    330,
    () =>
      line('M-230 -306H230', ink, 20) +
      line('M-230 -306H230', woodCut, 12) +
      [
        [-150, 1],
        [0, 1.3],
        [150, 0.8],
      ]
        .map(([x, s]) =>
          at(
            x!,
            -296,
            s!,
            line('M-34 0Q-40 60 -24 76M34 0Q40 60 24 76', '#8E2F26', 13) +
              edged('M-34 70Q0 50 34 70L54 170Q0 190 -54 170Z', '#C8983E') +
              fill(gouge(-24, 84, 1.75, 74, 8), goldCut) +
              fill('M-50 152Q0 172 50 152L52 162Q0 182 -52 162Z', darkCut('#C8983E', 0.5)) +
              edged('M-8 178H8L12 200H-12Z', iron, 3),
          ),
        )
        .join(''),
  );

/** A large bell between its beams, seen from below, with its rope. */
export const bellFromBelow = (metal = '#B98A34', posts = true): Figure =>
  thing(
    420,
    430,
    () =>
      (posts
        ? fill(rect(-226, -420, 30, 620) + rect(196, -420, 30, 620), wood) +
          fill(gouge(-216, -380, 1.57, 330, 5) + gouge(206, -380, 1.57, 330, 5), woodCut)
        : '') +
      fill(rect(-240, -420, 480, 34), wood) +
      fill(times(5, (i) => gouge(-190 + i * 80, -404, 0, 70, 5)).join(''), woodCut) +
      edged('M-26 -390H26V-350H-26Z', iron) +
      edged(
        'M-70 -350Q0 -376 70 -350Q84 -230 160 -120L150 -84Q0 -150 -150 -84L-160 -120Q-84 -230 -70 -350Z',
        metal,
        5,
      ) +
      `<ellipse cx="0" cy="-96" rx="158" ry="48" fill="${darkCut(metal, 0.7)}" stroke="${ink}" stroke-width="5"/>` +
      `<ellipse cx="0" cy="-92" rx="118" ry="32" fill="${ink}"/>` +
      line('M0 -150V-74', iron, 15) +
      circle(0, -66, 27, iron, `stroke="${ink}" stroke-width="4"`) +
      fill(gouge(-54, -330, 1.75, 170, 15) + gouge(-30, -320, 1.7, 90, 7), lightCut(metal, 0.6)) +
      line('M-78 -262Q0 -284 78 -262M-92 -232Q0 -256 92 -232', darkCut(metal, 0.5), 5) +
      line('M0 -44Q10 -20 0 0', cream, 7),
  );

export const helm = (): Figure =>
  thing(
    400,
    400,
    () =>
      times(8, (i) =>
        at(
          0,
          -200,
          1,
          edged(rect(-9, -190, 18, 180), woodCut, 4) +
            edged('M-12 -150Q-16 -176 0 -196Q16 -176 12 -150Z', wood, 4),
          i * 45,
        ),
      ).join('') +
      circle(0, -200, 120, 'none', `stroke="${ink}" stroke-width="34"`) +
      circle(0, -200, 120, 'none', `stroke="#8A5A3C" stroke-width="24"`) +
      circle(0, -200, 120, 'none', `stroke="${gold}" stroke-width="4"`) +
      circle(0, -200, 40, gold, `stroke="${ink}" stroke-width="5"`) +
      circle(0, -200, 14, wood),
  );

export const compass = (): Figure =>
  thing(
    360,
    360,
    () =>
      circle(0, -180, 172, gold, `stroke="${ink}" stroke-width="6"`) +
      circle(0, -180, 142, '#F4EBD2', `stroke="${ink}" stroke-width="4"`) +
      times(32, (i) => at(0, -180, 1, fill(rect(-1.6, -136, 3.2, i % 4 ? 10 : 20), ink), i * 11.25)).join(
        '',
      ) +
      times(8, (i) =>
        at(
          0,
          -180,
          i % 2 ? 0.6 : 1,
          fill('M0 -104L16 -16H0Z', i % 2 ? '#8A6A24' : '#3C5F86') + fill('M0 -104L-16 -16H0Z', '#C9B88E'),
          i * 45,
        ),
      ).join('') +
      at(0, -180, 1, edged('M0 -112L13 0H-13Z', '#A12C1E', 3) + edged('M0 112L13 0H-13Z', cream, 3), 24) +
      circle(0, -180, 11, gold, `stroke="${ink}" stroke-width="3"`),
  );

/** A painter's palette with brushes. */
export const palette0 = (): Figure =>
  thing(
    430,
    330,
    () =>
      times(4, (i) =>
        at(
          -70 + i * 12,
          -150,
          1,
          edged(rect(-5, -210, 10, 180), woodCut, 3) +
            edged('M-9 -210Q-12 -250 0 -262Q12 -250 9 -210Z', ['#8E2F26', '#3C5F86', gold, '#4E6B3C'][i]!, 3),
          20 + i * 12,
        ),
      ).join('') +
      edged(
        'M-200 -130Q-190 -270 0 -276Q196 -270 206 -140Q200 -60 120 -66Q80 -70 76 -36Q60 0 -30 -4Q-190 -20 -200 -130Z',
        '#B07C4E',
        5,
      ) +
      `<ellipse cx="-70" cy="-150" rx="36" ry="26" fill="#E3D0A2" stroke="${ink}" stroke-width="4"/>` +
      [
        [-140, -90, '#8E2F26'],
        [-84, -50, '#D9A93A'],
        [-10, -44, '#C9694A'],
        [10, -230, '#3C5F86'],
        [80, -220, '#4E7A68'],
        [140, -180, white],
        [160, -116, '#5A3628'],
      ]
        .map(([x, y, c]) =>
          edged(
            `M${Number(x) - 26} ${y}q4 -26 28 -22q30 4 24 26q-10 22 -32 18q-20 -2 -20 -22Z`,
            String(c),
            3,
          ),
        )
        .join(''),
  );

/** A desk with a lamp, papers and a pen. */
export const writingDesk = ({ lamp = true }: { lamp?: boolean } = {}): Figure =>
  thing(
    560,
    360,
    () =>
      fill(
        polygon([
          [-240, -150],
          [-250, 0],
          [-226, 0],
          [-210, -150],
        ]) +
          polygon([
            [240, -150],
            [250, 0],
            [226, 0],
            [210, -150],
          ]),
        wood,
      ) +
      edged('M-270 -150L-220 -212H220L270 -150Z', '#8A5A3C') +
      edged(rect(-270, -152, 540, 44), wood) +
      fill(rect(-96, -144, 192, 28), woodCut) +
      circle(0, -130, 7, gold) +
      edged(
        polygon([
          [-110, -160],
          [-80, -206],
          [50, -204],
          [44, -158],
        ]),
        white,
        3,
      ) +
      fill(times(4, (i) => gouge(-76 + i * 3, -194 + i * 10, 0, 100 - i * 8, 2.6)).join(''), ink) +
      edged('M86 -176H126L122 -206H90Z', '#2C3E5E', 3.4) +
      at(106, -204, 1, edged('M-3 0L-8 -110Q24 -90 12 -30L5 0Z', cream, 3), 24) +
      edged('M-210 -170L-196 -226H-130L-140 -170Z', '#7A3B22', 3.4) +
      edged('M-202 -226L-190 -250H-126L-132 -226Z', '#3F5A36', 3.4) +
      (lamp
        ? fill(rays(188, -290, 40, 110, 30, 6, seeded(7)), '#F3D684') +
          edged('M160 -176H216L206 -206H170Z', gold, 3.4) +
          edged('M166 -206Q160 -270 180 -330H196Q216 -270 210 -206Z', '#FBEFC8', 3.4) +
          fill('M188 -296Q204 -246 188 -220Q172 -246 188 -296Z', '#EE9A3E')
        : ''),
  );

/** Rows of school benches in front of the teacher's desk. */
export const classroom = (): Figure =>
  thing(760, 330, () =>
    times(3, (row) => {
      const s = 0.6 + row * 0.2;
      const y = -190 + row * 95;
      return [-1, 1]
        .map((side) =>
          at(
            side * 190 * s,
            y,
            s,
            edged('M-150 -70L-130 -110H130L150 -70Z', woodCut) +
              edged(rect(-150, -70, 300, 16), wood) +
              fill(rect(-130, -54, 14, 54) + rect(116, -54, 14, 54), wood) +
              edged(rect(-130, -34, 260, 14), '#8A5A3C', 3) +
              (row + side > 0
                ? edged('M-50 -88L0 -82L50 -88V-104Q20 -110 0 -100Q-20 -110 -50 -104Z', white, 3)
                : ''),
          ),
        )
        .join('');
    }).join(''),
  );

/** A row of casks that gets smaller into the distance. */
export const casks = (count = 4): Figure =>
  thing(count * 150 + 40, 330, () =>
    times(count, (i) => {
      const k = 1 - (count - 1 - i) * 0.17;
      const x = (i - (count - 1) / 2) * 150;
      return at(
        x,
        -20 - (count - 1 - i) * 16,
        k,
        circle(0, -120, 118, '#7A4A30', `stroke="${ink}" stroke-width="6"`) +
          circle(0, -120, 94, woodCut, `stroke="${iron}" stroke-width="11"`) +
          fill(times(6, (j) => rect(-80 + j * 28, -206, 4, 172)).join(''), wood) +
          edged('M-12 -50H12V-26H-12Z', gold, 3.4) +
          fill(rect(-100, -8, 200, 12), wood),
      );
    }).join(''),
  );

/** Crystals that grow out of a rock. */
export const ore = (crystal = '#9A86B8'): Figure =>
  thing(
    420,
    330,
    () =>
      times(13, (i) => {
        const x = -130 + i * 22;
        const h = 90 + ((i * 53) % 130);
        return at(
          x,
          -50,
          1,
          edged(`M-21 0L-25 ${-h}L0 ${-h - 34}L25 ${-h}L21 0Z`, i % 3 ? crystal : lightCut(crystal, 0.4), 4) +
            fill(`M4 ${-h - 20}L25 ${-h}L21 0H6Z`, darkCut(crystal, 0.3)) +
            fill(gouge(-12, -h + 4, 1.57, h * 0.7, 5), white),
          (i - 6) * 7,
        );
      }).join('') +
      edged('M-190 0Q-200 -60 -140 -70L-60 -50L30 -76L130 -56Q200 -50 190 0Z', '#6E625A', 5) +
      fill(times(14, (i) => gouge(-160 + i * 23, -40 + (i % 3) * 10, 0.4, 26, 5)).join(''), '#A39684'),
  );

/** Skis and poles against a log wall. */
export const skis = (): Figure =>
  thing(
    330,
    460,
    () =>
      [-90, -40, 50, 100]
        .map((x, i) =>
          at(
            x,
            0,
            1,
            edged(
              'M-13 0V-380Q-10 -430 8 -444Q22 -430 13 -380V0Z',
              ['#A12C1E', '#A12C1E', '#3C5F86', '#3C5F86'][i]!,
              4,
            ) +
              fill(gouge(-2, -340, 1.57, 280, 5), cream) +
              edged(rect(-16, -190, 32, 34), iron, 3),
            i % 2 ? 3 : -3,
          ),
        )
        .join('') +
      [-4, 150]
        .map(
          (x) =>
            line(`M${x} 0L${x + 10} -360`, ink, 8) +
            line(`M${x} 0L${x + 10} -360`, '#C9CED0', 4) +
            circle(x + 1, -40, 19, 'none', `stroke="${wood}" stroke-width="7"`),
        )
        .join(''),
  );

/** A hiking signpost with painted trail marks. */
export const signpost = (signs: readonly string[] = ['хижа', 'връх']): Figure =>
  thing(
    400,
    430,
    () =>
      edged(rect(-14, -420, 28, 420), woodCut) +
      signs
        .map((text, i) => {
          const y = -390 + i * 92;
          const d = i % 2 ? -1 : 1;
          return (
            edged(
              `M${-d * 60} ${y}H${d * 140}L${d * 186} ${y + 34}L${d * 140} ${y + 68}H${-d * 60}Z`,
              ['#E3C078', '#D6AE66'][i % 2]!,
            ) +
            `<text x="${d * 48}" y="${y + 46}" font-family="Alegreya" font-weight="800" font-size="${Math.min(42, 250 / text.length)}" text-anchor="middle" fill="${ink}">${text}</text>`
          );
        })
        .join('') +
      fill(rect(-14, -150, 28, 14) + rect(-14, -108, 28, 14), '#A12C1E') +
      fill(rect(-14, -136, 28, 28), white),
  );

/** A telescope on a tripod for watching birds and ships. */
export const fieldGlass = (): Figure =>
  thing(
    430,
    400,
    () =>
      line('M0 -220L-130 0M0 -220L130 0M0 -220L16 0', ink, 19) +
      line('M0 -220L-130 0M0 -220L130 0M0 -220L16 0', woodCut, 11) +
      at(
        0,
        -240,
        1,
        edged(rect(-150, -34, 210, 68), '#33504E', 5) +
          edged('M60 -46H190V46H60Z', '#33504E', 5) +
          edged(rect(-196, -22, 50, 44), iron, 4) +
          fill(rect(40, -46, 22, 92) + rect(176, -46, 14, 92) + rect(-150, -34, 14, 68), gold) +
          fill(gouge(-120, -16, 0, 150, 8), '#8FB0A8'),
        -8,
      ) +
      edged(rect(-22, -226, 44, 30), iron, 4),
  );

/** A large framed painting of another figure in a landscape. */
export const painting = (
  subject: Figure,
  { sky = '#E3B46A', land = '#7A6A44', width = 640, height = 400 } = {},
): Figure =>
  thing(width, height, (random) => {
    const inner = rect(-width / 2 + 26, -height + 26, width - 52, height - 52);
    const scale = Math.min((width - 110) / subject.width, (height - 120) / subject.height);
    return (
      edged(rect(-width / 2, -height, width, height), wood, 5) +
      fill(rect(-width / 2 + 12, -height + 12, width - 24, height - 24), gold) +
      fill(inner, sky) +
      clipped(
        inner,
        fill(
          times(16, () =>
            gouge(-width / 2 + random() * width * 0.8, -height + 40 + random() * height * 0.4, 0, 90, 7),
          ).join(''),
          lightCut(sky, 0.6),
        ) +
          fill(
            `M${-width / 2} -140Q${-width / 4} ${-height * 0.62} 0 -150Q${width / 4} ${-height * 0.7} ${width / 2} -130V0H${-width / 2}Z`,
            darkCut(sky, 0.4),
          ) +
          fill(`M${-width / 2} -110Q0 -130 ${width / 2} -104V0H${-width / 2}Z`, land) +
          at(0, -54, scale, subject.draw(random)),
      ) +
      line(inner, ink, 4)
    );
  });

/** The bell of the leading ram on its wide leather collar. */
export const collarBell = (): Figure =>
  thing(
    330,
    420,
    () =>
      line('M-118 -214Q-150 -400 0 -404Q150 -400 118 -214', ink, 50) +
      line('M-118 -214Q-150 -400 0 -404Q150 -400 118 -214', '#8E4A2E', 40) +
      line('M-118 -226Q-146 -398 0 -402Q146 -398 118 -226', '#E3B45A', 7, 'stroke-dasharray="5 15"') +
      edged('M-134 -226H134L126 -192H-126Z', '#6E3A26', 4.5) +
      edged('M-34 -200H34V-172H-34Z', iron, 4) +
      edged('M-84 -172Q0 -196 84 -172L122 -26Q0 8 -122 -26Z', '#C8A84E', 5) +
      fill(gouge(-66, -156, 1.74, 120, 13) + gouge(-36, -160, 1.66, 110, 6), goldCut) +
      fill(gouge(70, -156, 1.4, 120, 10), '#8A6A24') +
      line('M-114 -52Q0 -22 114 -52', '#8A6A24', 7) +
      circle(0, 0, 19, iron, `stroke="${ink}" stroke-width="4"`),
  );
