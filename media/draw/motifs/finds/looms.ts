import { circle, fill, gouge, line, n, polygon, rect, times } from '../../kit';
import { cream, gold, ink, white, wood, woodCut } from '../colours';
import { thing, type Figure } from '../figure';
import { edged } from '../parts';

const wools = ['#8E2F26', '#2B1F22', '#3C5F86', '#D9A93A', '#4E6B3C'];

/** A horizontal loom seen from the side: cloth on the front beam, threads on the back one. */
export const loomFromSide = (): Figure =>
  thing(620, 430, () => {
    const post = (x: number, top: number) => edged(rect(x - 14, top, 28, -top), wood, 4);
    return (
      post(250, -250) +
      post(-250, -200) +
      edged(rect(-270, -92, 540, 24), '#6E4432', 4) +
      fill(gouge(-250, -80, 0, 500, 5), woodCut) +
      times(13, (i) => line(`M-206 ${-206 + i * 2}L232 ${-236 + i * 3}`, i % 2 ? white : cream, 2.6)).join(
        '',
      ) +
      edged('M-230 -214L30 -226V-198L-230 -178Z', wools[0]!, 4) +
      fill(
        times(8, (i) =>
          polygon([
            [-206 + i * 30, -196 - i * 1.3],
            [-191 + i * 30, -211 - i * 1.3],
            [-176 + i * 30, -197 - i * 1.3],
            [-191 + i * 30, -184 - i * 1.3],
          ]),
        ).join(''),
        gold,
      ) +
      post(40, -410) +
      post(130, -410) +
      edged(rect(10, -424, 150, 26), wood, 4) +
      [66, 104]
        .map(
          (x, i) =>
            line(`M${x} -398V${-300 + i * 16}M${x} ${-150 + i * 16}L${x - 30} -26`, ink, 3.6) +
            edged(rect(x - 8, -300 + i * 16, 16, 12), woodCut, 3) +
            fill(times(4, (k) => rect(x - 6 + k * 4, -290 + i * 16, 1.8, 132)).join(''), cream) +
            edged(rect(x - 8, -162 + i * 16, 16, 12), woodCut, 3),
        )
        .join('') +
      circle(250, -238, 38, woodCut, `stroke="${ink}" stroke-width="4"`) +
      circle(250, -238, 26, cream, `stroke="${ink}" stroke-width="3"`) +
      circle(250, -238, 8, wood) +
      circle(-250, -186, 36, wools[0]!, `stroke="${ink}" stroke-width="4"`) +
      line('M-250 -186m-22 0a22 22 0 1 1 22 22a14 14 0 1 1 -12 -20', gold, 5) +
      edged('M-20 -20L100 -44L106 -32L-14 -4Z', woodCut, 3.4) +
      edged('M-300 -112H-190V-96H-300Z', woodCut, 3.4) +
      fill(rect(-290, -96, 14, 96) + rect(-214, -96, 14, 96), wood)
    );
  });

/** An unfinished carpet on the loom, close up. */
export const weaving = (): Figure =>
  thing(700, 520, (random) => {
    const cell = 26;
    const rows = 10;
    const colour = (column: number, row: number) => {
      // diamonds in squares of 8 by 8 cells, with a different background in each square
      const fromCentre = Math.abs((column % 8) - 3.5) + Math.abs((row % 8) - 3.5);
      if (fromCentre < 2) return wools[3]!;
      if (fromCentre < 3.5) return wools[0]!;
      if (fromCentre < 5) return wools[1]!;
      return wools[(Math.floor(column / 8) + 2) % 5]!;
    };
    return (
      fill(rect(-320, -520, 640, 520), '#4A2C24') +
      times(49, (i) => line(`M${n(-312 + i * 13)} -520V0`, i % 2 ? white : '#DCCBA0', 5)).join('') +
      times(rows, (row) =>
        times(24, (column) =>
          fill(rect(-312 + column * cell, -(row + 1) * cell, cell, cell), colour(column, row)),
        ).join(''),
      ).join('') +
      fill(
        times(rows * 2, (row) => rect(-312, -row * (cell / 2) - 2, 624, 2)).join('') +
          times(130, () => gouge(-306 + random() * 590, -random() * rows * cell, 1.57, 10, 2.4)).join(''),
        '#2B1F22',
        'opacity=".4"',
      ) +
      fill(rect(-312, -rows * cell - 12, 350, 12), wools[0]!) +
      line(`M38 ${-rows * cell - 6}Q90 -300 130 -322`, wools[0]!, 7) +
      edged('M110 -330Q210 -380 318 -330Q210 -286 110 -330Z', woodCut, 5) +
      edged('M160 -331Q212 -352 266 -331Q212 -310 160 -331Z', wools[0]!, 3.4) +
      edged(rect(-350, -524, 36, 528), wood, 5) +
      edged(rect(314, -524, 36, 528), wood, 5) +
      edged(rect(-350, -468, 700, 26), woodCut, 4.4)
    );
  });
