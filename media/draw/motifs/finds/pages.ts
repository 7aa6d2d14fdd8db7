import { at, circle, distinctMotif, embroider, fill, gouge, line, polygon, rect, times } from '../../kit';
import { walkingLion } from '../../lion';
import { cream, darkCut, gold, goldCut, ink, lightCut, white, wood, woodCut } from '../colours';
import { thing, type Figure } from '../figure';
import { edged } from '../parts';

const word = (text: string, x: number, y: number, size: number, colour = ink, more = '') =>
  `<text x="${x}" y="${y}" font-family="Alegreya" font-weight="800" font-size="${size}" text-anchor="middle" fill="${colour}" ${more}>${text}</text>`;

const lines = (
  x: number,
  y: number,
  width: number,
  count: number,
  gap: number,
  colour: string,
  random: () => number,
) =>
  fill(
    times(count, (i) =>
      rect(x, y + i * gap, width * (i % 5 === 4 ? 0.5 : 0.86 + random() * 0.14), gap * 0.24),
    ).join(''),
    colour,
  );

/** A page of a manuscript with a large ornamented initial and red headings. */
export const leaf = ({ letter = 'Б', ornament = 3 }: { letter?: string; ornament?: number } = {}): Figure =>
  thing(280, 380, (random) => {
    const page = 'M-134 -4L-138 -190L-130 -374L20 -380L136 -370L132 -200L138 -6L10 2Z';
    return (
      `<path d="${page}" fill="#EBD6A0" stroke="${ink}" stroke-width="4"/>` +
      fill(rect(-104, -344, 208, 52), '#8E2F26') +
      times(5, (i) =>
        embroider(distinctMotif(ornament, 3, 2), 6, [goldCut, cream], -82 + i * 41, -318, 'square'),
      ).join('') +
      edged(rect(-104, -272, 84, 96), '#2C4268', 3) +
      word(letter, -62, -196, 88, goldCut) +
      lines(-8, -268, 112, 4, 24, ink, random) +
      lines(-104, -154, 208, 5, 24, ink, random) +
      lines(-104, -34, 150, 1, 24, '#8E2F26', random) +
      fill(gouge(90, -60, -1.4, 50, 9) + gouge(110, -14, 3.6, 50, 7), '#C8A060')
    );
  });

type CoverMark = 'cross' | 'lion' | 'title' | 'sun';

function coverSign(mark: CoverMark, title: string, cover: string): string {
  switch (mark) {
    case 'cross':
      return (
        edged('M-7 -260H27V-210H74V-178H27V-80H-7V-178H-54V-210H-7Z', gold, 3.4) +
        circle(10, -194, 13, '#8E2F26', `stroke="${ink}" stroke-width="3"`)
      );
    case 'sun':
      return (
        fill(times(14, (i) => gouge(8, -180, (i / 14) * 6.283, 76, 11)).join(''), gold) +
        circle(8, -180, 20, goldCut)
      );
    case 'title':
      return (
        word(title, 8, -206, Math.min(46, 250 / title.length), goldCut) +
        fill(rect(-40, -180, 96, 4) + rect(-20, -168, 56, 4), gold)
      );
    default:
      return at(4, -130, 0.8, walkingLion({ coat: gold, dark: '#B98A34', cut: cover, ink }));
  }
}

/** A closed leather book with clasps and a sign on its cover. */
export const bound = (
  { cover = '#7A3B22', mark = 'cross' }: { cover?: string; mark?: CoverMark } = {},
  title = '',
): Figure =>
  thing(290, 360, (random) => {
    const shine = lightCut(cover, 0.4);
    return (
      edged(
        polygon([
          [-128, 0],
          [-128, -340],
          [120, -352],
          [138, -340],
          [138, -8],
        ]),
        '#E6CF9C',
      ) +
      fill(
        times(8, (i) => rect(122 + (i % 2) * 4, -330 + i * 40, 14, 3)).join('') + rect(124, -340, 3, 330),
        darkCut('#E6CF9C'),
      ) +
      edged(rect(-138, -350, 262, 350), cover) +
      fill(rect(-138, -350, 30, 350), darkCut(cover, 0.5)) +
      fill(times(4, (i) => rect(-138, -310 + i * 84, 30, 9)).join(''), gold) +
      line(rect(-92, -330, 198, 310), shine, 4) +
      line(rect(-80, -318, 174, 286), gold, 3) +
      coverSign(mark, title, cover) +
      edged(rect(96, -280, 50, 17), gold, 3) +
      edged(rect(96, -92, 50, 17), gold, 3) +
      fill(times(12, () => gouge(-60 + random() * 130, -330 + random() * 300, 1.5, 20, 2)).join(''), shine)
    );
  });

/** A handwritten letter with a seal, and a quill across it. */
export const letter = ({ seal = '#8E2F26' }: { seal?: string } = {}): Figure =>
  thing(330, 300, (random) => {
    const hand = times(9, (row) => {
      let path = `M-130 ${-250 + row * 25}`;
      for (let x = 0; x < (row === 8 ? 120 : 244); x += 14)
        path += `q4 ${-12 - random() * 8} 7 0t7 ${Math.round(random() * 2)}`;
      return path;
    }).join('');
    return (
      edged(
        polygon([
          [-158, -6],
          [-150, -290],
          [140, -296],
          [156, -10],
          [10, 0],
        ]),
        white,
        3.4,
      ) +
      fill(
        polygon([
          [0, -294],
          [6, -294],
          [10, -2],
          [4, -2],
        ]),
        darkCut(white, 0.2),
      ) +
      line(hand, '#33304C', 3.4) +
      circle(104, -38, 22, seal, `stroke="${ink}" stroke-width="3"`) +
      circle(104, -38, 12, lightCut(seal, 0.3)) +
      `<g transform="translate(40 -90) rotate(38)">${edged('M-4 60L0 -150Q34 -120 24 -40L6 10Z', cream, 3) + fill(times(7, (i) => gouge(2, -110 + i * 20, 0.7, 20, 3)).join(''), '#A99A86')}</g>`
    );
  });

export const newspaper = (title = 'НЕЗАВИСИМОСТ'): Figure =>
  thing(
    320,
    400,
    (random) =>
      edged(
        polygon([
          [-152, 0],
          [-156, -392],
          [150, -398],
          [156, -6],
        ]),
        '#EFE4C4',
        3.4,
      ) +
      word(title, 0, -340, Math.min(46, 430 / title.length)) +
      fill(rect(-134, -326, 268, 4) + rect(-134, -318, 268, 2), ink) +
      lines(-134, -300, 78, 18, 15, '#4A4440', random) +
      lines(-40, -180, 78, 10, 15, '#4A4440', random) +
      lines(54, -300, 80, 18, 15, '#4A4440', random) +
      edged(rect(-40, -300, 80, 106), '#C9B88E', 2.4) +
      circle(0, -258, 18, '#4A4440') +
      fill('M-34 -196Q-30 -236 0 -238Q30 -236 34 -196Z', '#4A4440'),
  );

/** Sheets of wet paper that dry on a line. */
export const sheets = (): Figure =>
  thing(
    460,
    230,
    (random) =>
      line('M-230 -214Q0 -180 230 -214', ink, 4) +
      times(5, (i) => {
        const x = -176 + i * 88;
        const y = -200 + (i % 4 ? 8 : 0);
        return (
          `<g transform="translate(${x} ${y}) rotate(${(random() - 0.5) * 8})">` +
          edged(`M-34 0H34L32 130Q10 138 -8 128Q-26 136 -36 126Z`, i % 2 ? '#F3E7C6' : '#E6D6AE', 3) +
          fill(
            times(6, () => gouge(-24 + random() * 30, 20 + random() * 90, random() * 3, 18, 3)).join(''),
            ['#C9583C', '#4E6B3C', '#D9A93A'][i % 3]!,
          ) +
          fill(rect(-28, -12, 8, 24) + rect(18, -12, 8, 24), wood) +
          '</g>'
        );
      }).join(''),
  );

/** A blackboard with the first letters of the alphabet. */
export const blackboard = (text = 'А Б В'): Figure =>
  thing(
    360,
    300,
    () =>
      fill(
        polygon([
          [-110, -20],
          [-130, 0],
          [-116, 0],
          [-94, -20],
        ]) +
          polygon([
            [110, -20],
            [130, 0],
            [116, 0],
            [94, -20],
          ]),
        wood,
      ) +
      edged(rect(-176, -290, 352, 216), woodCut) +
      fill(rect(-160, -274, 320, 184), '#2B3A36') +
      word(text, 0, -164, 90, white) +
      fill(gouge(-120, -122, 0, 240, 4), white) +
      fill(rect(-100, -74, 12, 60) + rect(88, -74, 12, 60), wood) +
      fill(rect(30, -84, 40, 8), white),
  );

/** A small slate on which pupils wrote sums and letters. */
export const slate = (): Figure =>
  thing(
    250,
    300,
    () =>
      edged(rect(-120, -290, 240, 290), woodCut) +
      fill(rect(-98, -268, 196, 246), '#33403E') +
      word('АЗЪ', 0, -186, 70, white) +
      word('2+3=5', 0, -106, 52, '#D9DCC8') +
      fill(gouge(-80, -60, 0, 150, 4), '#D9DCC8') +
      `<g transform="translate(60 -40) rotate(-30)">${edged(rect(-50, -6, 110, 12), '#B9BEC0', 2.4)}</g>`,
  );

/** An open notebook, half filled, with a pen on it. */
export const notebook = (): Figure =>
  thing(560, 380, (random) => {
    const hand = (x: number, rows: number) =>
      times(rows, (row) => {
        let path = `M${x} ${-318 + row * 32}`;
        for (let w = 0; w < 190; w += 14)
          path += `q4 ${-11 - random() * 8} 7 0t7 ${Math.round(random() * 2)}`;
        return path;
      }).join('');
    return (
      edged('M-276 -370H276V6H-276Z', '#6E3A26', 5) +
      edged('M-262 -360Q-130 -378 0 -352Q130 -378 262 -360V-6Q130 -24 0 0Q-130 -24 -262 -6Z', white, 4) +
      fill('M-5 -352H5V-2H-5Z', darkCut(white, 0.3)) +
      line(hand(-234, 9) + hand(34, 5), '#33304C', 4) +
      line('M-234 -222H-120M-200 -126H-60', '#9B2D20', 5) +
      at(
        160,
        -70,
        1,
        edged('M-6 0L-14 -150Q36 -130 18 -40L8 0Z', cream, 4) + line('M0 4V-130', '#8A6A4C', 4),
        58,
      )
    );
  });

/** A pot of ink with a quill in it. */
export const inkwell = (): Figure =>
  thing(130, 270, () =>
    [
      at(
        8,
        -80,
        1,
        edged('M-4 0L-12 -180Q44 -150 22 -50L8 0Z', white, 4) + line('M0 0V-160', '#B9A98A', 4),
        16,
      ),
      edged('M-44 -92H44L36 -76Q62 -60 58 0H-58Q-62 -60 -36 -76Z', '#2C4268', 4.5),
      fill(gouge(-38, -56, 1.5, 44, 8), '#7C9AC0'),
      edged(rect(-30, -104, 60, 16), gold, 3.4),
    ].join(''),
  );
