import {
  at,
  between,
  circle,
  distinctMotif,
  embroider,
  fill,
  frieze,
  gouge,
  grain,
  line,
  palette,
  polygon,
  rays,
  rect,
  render,
  seeded,
  svg,
  times,
  tremble,
  type Picture,
} from './kit';
import { star, starOutline } from './interface/star';
import { lit } from './motifs/colours';
import { together } from './motifs/figure';
import * as churches from './motifs/churches';
import * as fortresses from './motifs/fortresses';
import * as monuments from './motifs/monuments';
import { mountain } from './motifs/nature';

const drawGoldStar = (radius: number) =>
  `<path d="${starOutline(radius + 3)}" fill="${palette.ink}" stroke="${palette.ink}" stroke-width="${radius * 0.1}" stroke-linejoin="round"/>` +
  star(radius, ['#F4E9CC', palette.gold], [palette.goldLight, palette.goldDark]) +
  circle(0, 0, radius * 0.14, palette.ink) +
  circle(0, 0, radius * 0.1, '#C4301F');

/** Draws an embroidered border with another motif in the corners. */
function drawStitchedBorder(
  width: number,
  height: number,
  inset: number,
  cell: number,
  threads: readonly string[],
  seed: number,
): string {
  const odd = (n: number) => Math.floor(n) - ((Math.floor(n) + 1) % 2);
  const across = frieze(seed, odd((width - 2 * inset) / cell) - 10, 3);
  const down = frieze(seed, odd((height - 2 * inset) / cell) - 10, 3);
  const corner = distinctMotif(seed, 4, 3);
  return (
    [inset, height - inset].map((y) => embroider(across, cell, threads, width / 2, y)).join('') +
    [inset, width - inset]
      .map(
        (x) =>
          `<g transform="translate(${x} ${height / 2}) rotate(90)">${embroider(down, cell, threads)}</g>`,
      )
      .join('') +
    [inset, width - inset]
      .flatMap((x) => [inset, height - inset].map((y) => embroider(corner, cell, threads, x, y)))
      .join('')
  );
}

/**
 * The certificate for visiting all 219 sites, 1:1.4. The app writes its text between 38 % of the width from the top and
 * 20 % from the foot.
 */
export function certificate(): Picture {
  const width = 1000;
  const height = 1400;
  const random = seeded(21);
  const threads = [palette.madder, palette.goldDark, palette.forest];
  const drawing =
    fill(rect(0, 0, width, height), '#F4E9CC') +
    at(500, 210, 1, fill(rays(0, 0, 160, 900, 90, 7, random), '#EADBB4')) +
    line(`M24 24H${width - 24}V${height - 24}H24Z`, palette.ink, 6) +
    line(`M36 36H${width - 36}V${height - 36}H36Z`, palette.gold, 5) +
    drawStitchedBorder(width, height, 76, 9, threads, 12) +
    line(`M116 116H${width - 116}V${height - 116}H116Z`, palette.goldDark, 3) +
    at(
      500,
      238,
      1,
      circle(0, 0, 116, palette.ink) +
        circle(0, 0, 109, palette.gold) +
        circle(0, 0, 94, '#7A1F1A') +
        fill(rays(0, 0, 30, 92, 48, 3, random), palette.madder) +
        drawGoldStar(84),
    ) +
    [-1, 1]
      .map((side) =>
        at(
          500 + side * 128,
          250,
          [side, 1],
          fill(
            times(
              9,
              (i) =>
                gouge(i * 15, 30 - i * 6 + (i * i) / 2, -1.1 + i * 0.1, 36, 8) +
                gouge(i * 15, 34 - i * 6 + (i * i) / 2, 0.7 + i * 0.08, 30, 7),
            ).join(''),
            palette.goldDark,
          ),
        ),
      )
      .join('') +
    at(
      500,
      1236,
      0.62,
      fill('M-90 30L-60 -40L-30 30L-60 14ZM30 30L60 -40L90 30L60 14Z', palette.madder) +
        circle(0, -20, 56, palette.madder, `stroke="${palette.ink}" stroke-width="5"`) +
        fill(
          times(20, (i) =>
            gouge(Math.cos(i * 0.314) * 44, -20 + Math.sin(i * 0.314) * 44, i * 0.314, 20, 5),
          ).join(''),
          palette.madder,
        ) +
        at(0, -20, 1, star(34, [palette.goldLight, palette.gold], [palette.goldLight, palette.gold])),
    );
  // Without paper grain, which would double the size of this large file.
  return tremble(render(svg(900, 1260, at(0, 0, 0.9, drawing))), { scale: 3, frequency: 0.024 });
}

/** The picture that a player shares after a visit, 1200 by 630. Its lower half is left to the text. */
export function shareTemplate(): Picture {
  const width = 1200;
  const height = 630;
  const random = seeded(5);
  let drawing = fill(rect(0, 0, width, height), '#B4503E');
  for (const [radius, colour] of [
    [620, '#C8623F'],
    [440, '#DC8448'],
    [310, '#EBA95C'],
    [200, '#F3CB82'],
  ] as const)
    drawing +=
      circle(600, 190, radius, colour) +
      fill(
        times(110, (i) =>
          gouge(
            600 + Math.cos(i * 0.0571) * (radius - 26),
            190 + Math.sin(i * 0.0571) * (radius - 26),
            i * 0.0571,
            50 + random() * 80,
            6,
          ),
        ).join(''),
        colour,
      );
  drawing += fill(rays(600, 190, 150, 760, 100, 4, random), '#F8E0A6');
  const far = { lit: '#6A3C4C', shade: '#472C48', cut: '#9A5656' };
  for (const [x, w, h] of [
    [80, 420, 250],
    [1120, 460, 270],
    [330, 330, 160],
    [880, 340, 170],
  ] as const)
    drawing += mountain(x, 360, w, h, far, random);
  const skyline = together(
    [fortresses.royalHill(), -370, 0, 0.56],
    [churches.domedChurch({ stripes: '#9B3A2B' }), -170, 4, 0.66],
    [monuments.freedomTower(), 190, 0, 0.54],
    [monuments.bridge({ width: 300 }), 370, 4, 0.7],
  );
  drawing +=
    at(600, 330, 1, lit(skyline.draw(random), '#E8C8B8')) +
    fill('M-10 326Q600 306 1210 326V640H-10Z', '#1F1829') +
    fill(
      times(90, () =>
        gouge(random() * 1180, 344 + random() * 270, (random() - 0.5) * 0.12, 40 + random() * 100, 2.4),
      ).join(''),
      '#2E2439',
    );
  drawing += at(
    600,
    186,
    1,
    circle(0, 0, 112, palette.ink) +
      circle(0, 0, 106, palette.gold) +
      circle(0, 0, 92, '#7A1F1A') +
      drawGoldStar(84),
  );
  return grain(tremble(render(svg(width, height, drawing)), { scale: 4, frequency: 0.024 }), 8);
}

/** Old paper with an embroidered edge, for the summary of a visit. */
export function songSheet(): Picture {
  const width = 900;
  const height = 1400;
  const random = seeded(9);
  const stains = times(9, () => {
    const x = random() * width;
    const y = random() * height;
    const r = 90 + random() * 170;
    return polygon(
      times(17, (i) => [
        x + Math.cos(i * 0.37) * r * between(random, 0.8, 1.2),
        y + Math.sin(i * 0.37) * r * between(random, 0.7, 1.1),
      ]),
    );
  }).join('');
  const drawing =
    fill(rect(0, 0, width, height), palette.parchment) +
    fill(stains, '#E4D3AC') +
    at(450, 470, 1, fill(rays(0, 0, 120, 900, 80, 6, random), '#EFE4C6')) +
    line(`M30 30H${width - 30}V${height - 30}H30Z`, palette.goldDark, 6) +
    line(`M44 44H${width - 44}V${height - 44}H44Z`, palette.madder, 3) +
    drawStitchedBorder(width, height, 88, 9, [palette.madder, palette.goldDark, palette.oak], 6);
  return grain(tremble(render(svg(width, height, drawing)), { scale: 3, frequency: 0.024 }), 10);
}

/** For an era whose cards are complete: buildings of every age under one star, about 3:4. */
export function eraComplete(): Picture {
  const width = 900;
  const height = 1200;
  const random = seeded(7);
  const ages = [
    [fortresses.royalHill(), 300, 830, 0.95],
    [churches.cathedral(), 620, 850, 0.74],
    [fortresses.castle(), 230, 985, 0.86],
    [monuments.freedomTower(), 700, 1010, 0.84],
    [churches.domedChurch({ domes: 3, stripes: '#9B3A2B' }), 455, 1030, 1.1],
  ] as const;
  const drawing =
    fill(rect(0, 0, width, height), '#6E1A16') +
    fill(rays(450, 360, 190, 1100, 96, 9, random), '#9B2D20') +
    fill(rays(450, 360, 200, 620, 60, 5, random), palette.goldDark) +
    circle(450, 360, 226, palette.ink) +
    circle(450, 360, 216, palette.gold) +
    circle(450, 360, 186, '#23345A') +
    fill(
      times(40, (i) =>
        gouge(450 + Math.cos(i * 0.157) * 194, 360 + Math.sin(i * 0.157) * 194, i * 0.157, 17, 4),
      ).join(''),
      '#6F5316',
    ) +
    at(450, 360, 1, drawGoldStar(172)) +
    fill('M-10 800Q240 700 450 730T910 780V1210H-10Z', '#3F5A36') +
    fill(
      times(70, () => gouge(random() * 880, 760 + random() * 150, -0.3, 30 + random() * 40, 3)).join(''),
      '#6F8A4F',
    ) +
    ages
      .map(([part, x, y, s]) =>
        at(
          x,
          y,
          s,
          `<g stroke="${palette.ink}" stroke-width="5">${part.draw(random)}</g>${part.draw(random)}`,
        ),
      )
      .join('') +
    fill('M-10 1020Q450 990 910 1020V1210H-10Z', '#1F2A22') +
    [120, 285, 450, 615, 780]
      .map(
        (x, i) =>
          circle(x, 1110, 52, palette.ink) +
          circle(x, 1110, 46, palette.gold) +
          circle(x, 1110, 36, ['#6E1A16', '#23345A', '#3F5A36', '#7A5A24', '#4A2748'][i]!) +
          at(x, 1110, 1, star(30, [palette.goldLight, palette.gold], [palette.goldLight, palette.gold])),
      )
      .join('') +
    line('M16 16H884V1184H16Z', palette.ink, 14) +
    line('M27 27H873V1173H27Z', palette.gold, 8);
  return grain(tremble(render(svg(width, height, drawing)), { scale: 4, frequency: 0.024 }), 9);
}
