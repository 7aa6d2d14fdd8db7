/*
 * Composes large printed-looking sheets: a certificate, two wide sunrise pictures that differ only
 * in their lettering, and a poster for a completed era. Each builds one long SVG string in which
 * later parts cover earlier ones, so the order of the terms is the order of the layers. Each also
 * makes one random source from a fixed seed and passes it from part to part; adding or moving a
 * part that draws from it changes the strokes of what follows. The finished string goes through
 * createSvg and renderSvg, and then its edges are roughened.
 */
import {
  placeDrawing,
  drawCircle,
  getDistinctStitchMotif,
  drawStitches,
  drawText,
  fillPath,
  createStitchBorder,
  taperedStroke,
  addPaperGrain,
  strokePath,
  paletteColors,
  rayStrokes,
  rectPath,
  renderSvg,
  createRandom,
  createSvg,
  createArray,
  wobbleEdges,
  type Picture,
} from './kit';
import { drawLogoStar, logoStarPath } from './interface/logoStar';
import { tintWithLight } from './motifs/colors';
import { combineFigures } from './motifs/figure';
import * as churches from './motifs/churches';
import * as fortresses from './motifs/fortresses';
import * as monuments from './motifs/monuments';
import { drawMountain } from './motifs/nature';

/**
 * Draws the star around the origin, so callers must place it. The dark star beneath is 3 units
 * larger and has a stroke of a tenth of the radius: for radius 84 that means a star of 87 with a
 * stroke 8.4 wide. The two discs at the centre, 11.76 and 8.4 in radius, leave a dark ring around
 * a red core.
 */
const drawGoldStar = (radius: number) =>
  `<path d="${logoStarPath(radius + 3)}" fill="${paletteColors.ink}" stroke="${paletteColors.ink}" stroke-width="${radius * 0.1}" stroke-linejoin="round"/>` +
  drawLogoStar(radius, ['#F4E9CC', paletteColors.gold], [paletteColors.goldLight, paletteColors.goldDark]) +
  drawCircle(0, 0, radius * 0.14, paletteColors.ink) +
  drawCircle(0, 0, radius * 0.1, '#C4301F');

/** Draws an embroidered border with another motif in the corners. */
/** Shared pictures go to people who do not have the app. */
const drawAppName = (x: number, y: number, size: number, color: string) =>
  drawText(x, y, 'VELMORA', { size, color, spacing: 0.2 });

/**
 * Lays four strips along a rectangle that lies inset from the edges, then sets the same motif on
 * its four corners. The strips and the corner motif get the same seed, so they change together.
 * The inset is the line on which the strips are centred, not their outer edge.
 */
function drawStitchedBorder(
  width: number,
  height: number,
  inset: number,
  cell: number,
  threads: readonly string[],
  seed: number,
): string {
  // Gives the largest odd whole number that is not above n: 94.2 becomes 94 - 1 = 93, and 93 stays
  // 93.
  const odd = (n: number) => Math.floor(n) - ((Math.floor(n) + 1) % 2);
  // For the certificate, (1000 - 152) / 9 is 94.2, which gives 93 and then 83; the long side gives
  // 137 and then 127. Ten is even, so the lengths stay odd after it is taken off.
  const across = createStitchBorder(seed, odd((width - 2 * inset) / cell) - 10, 3);
  const down = createStitchBorder(seed, odd((height - 2 * inset) / cell) - 10, 3);
  const corner = getDistinctStitchMotif(seed, 4, 3);
  // The side strips are drawn without a position, because their group moves them to the middle of
  // the side and turns them upright. The corners come last and so lie over any strip that reaches
  // them.
  return (
    [inset, height - inset].map((y) => drawStitches(across, cell, threads, width / 2, y)).join('') +
    [inset, width - inset]
      .map(
        (x) =>
          `<g transform="translate(${x} ${height / 2}) rotate(90)">${drawStitches(down, cell, threads)}</g>`,
      )
      .join('') +
    [inset, width - inset]
      .flatMap((x) => [inset, height - inset].map((y) => drawStitches(corner, cell, threads, x, y)))
      .join('')
  );
}

/**
 * The certificate for visiting all 219 sites, 1:1.4. The app writes its text into the middle, and leaves 38 % of the
 * width free at the top and 20 % at the foot.
 */
export function renderCertificate(): Picture {
  // All coordinates below belong to a sheet of 1000 by 1400, which is scaled by 0.9 at the end to
  // fit the SVG of 900 by 1260. A new size here needs a new size there as well.
  const width = 1000;
  const height = 1400;
  const random = createRandom(21);
  const threads = [paletteColors.madder, paletteColors.goldDark, paletteColors.forest];
  // The two laurel branches are one branch drawn twice, at x 372 and 628, with a horizontal scale
  // of -1 for the left one. Its leaves follow a shallow curve: y is 30 at i = 0, falls to 12 at i
  // = 6 and is 14 at i = 8. The twenty strokes of the seal turn by 0.314 each, 6.28 in all, which
  // closes the circle.
  const drawing =
    fillPath(rectPath(0, 0, width, height), '#F4E9CC') +
    placeDrawing(500, 210, 1, fillPath(rayStrokes(0, 0, 160, 900, 90, 7, random), '#EADBB4')) +
    strokePath(`M24 24H${width - 24}V${height - 24}H24Z`, paletteColors.ink, 6) +
    strokePath(`M36 36H${width - 36}V${height - 36}H36Z`, paletteColors.gold, 5) +
    drawStitchedBorder(width, height, 76, 9, threads, 12) +
    strokePath(`M116 116H${width - 116}V${height - 116}H116Z`, paletteColors.goldDark, 3) +
    placeDrawing(
      500,
      238,
      1,
      drawCircle(0, 0, 116, paletteColors.ink) +
        drawCircle(0, 0, 109, paletteColors.gold) +
        drawCircle(0, 0, 94, '#7A1F1A') +
        fillPath(rayStrokes(0, 0, 30, 92, 48, 3, random), paletteColors.madder) +
        drawGoldStar(84),
    ) +
    [-1, 1]
      .map((side) =>
        placeDrawing(
          500 + side * 128,
          250,
          [side, 1],
          fillPath(
            createArray(
              9,
              (i) =>
                taperedStroke(i * 15, 30 - i * 6 + (i * i) / 2, -1.1 + i * 0.1, 36, 8) +
                taperedStroke(i * 15, 34 - i * 6 + (i * i) / 2, 0.7 + i * 0.08, 30, 7),
            ).join(''),
            paletteColors.goldDark,
          ),
        ),
      )
      .join('') +
    drawAppName(500, 412, 38, paletteColors.goldDark) +
    placeDrawing(
      500,
      1236,
      0.62,
      fillPath('M-90 30L-60 -40L-30 30L-60 14ZM30 30L60 -40L90 30L60 14Z', paletteColors.madder) +
        drawCircle(0, -20, 56, paletteColors.madder, `stroke="${paletteColors.ink}" stroke-width="5"`) +
        fillPath(
          createArray(20, (i) =>
            taperedStroke(Math.cos(i * 0.314) * 44, -20 + Math.sin(i * 0.314) * 44, i * 0.314, 20, 5),
          ).join(''),
          paletteColors.madder,
        ) +
        placeDrawing(
          0,
          -20,
          1,
          drawLogoStar(
            34,
            [paletteColors.goldLight, paletteColors.gold],
            [paletteColors.goldLight, paletteColors.gold],
          ),
        ),
    );
  // Without paper grain, which would double the size of this large file.
  return wobbleEdges(renderSvg(createSvg(900, 1260, placeDrawing(0, 0, 0.9, drawing))), {
    scale: 3,
    frequency: 0.024,
  });
}

/** The picture that a player shares after a visit, 1200 by 630. Its lower half is left to the text. */
export const renderShareTemplate = () => renderSunrise(drawAppName(600, 54, 44, paletteColors.ink));

/** What a messenger shows beside a link to the web app, 1200 by 630. */
export const renderLinkPreview = () => renderSunrise(drawAppName(600, 510, 130, paletteColors.goldLight));

/**
 * Expects finished SVG markup as lettering. The seed is fixed and the source is new on each call,
 * so both callers get the same landscape under their words.
 */
function renderSunrise(lettering: string): Picture {
  const width = 1200;
  const height = 630;
  const random = createRandom(5);
  let drawing = fillPath(rectPath(0, 0, width, height), '#B4503E');
  // The discs must run from the largest to the smallest, or a later one would hide those before
  // it. The strokes start 26 units inside the rim and are 50 to 130 long, so they reach 24 to 104
  // units past it and break up the edge. 110 steps of 0.0571 make about one full turn.
  for (const [radius, color] of [
    [620, '#C8623F'],
    [440, '#DC8448'],
    [310, '#EBA95C'],
    [200, '#F3CB82'],
  ] as const)
    drawing +=
      drawCircle(600, 190, radius, color) +
      fillPath(
        createArray(110, (i) =>
          taperedStroke(
            600 + Math.cos(i * 0.0571) * (radius - 26),
            190 + Math.sin(i * 0.0571) * (radius - 26),
            i * 0.0571,
            50 + random() * 80,
            6,
          ),
        ).join(''),
        color,
      );
  drawing += fillPath(rayStrokes(600, 190, 150, 760, 100, 4, random), '#F8E0A6');
  const far = { lit: '#6A3C4C', shade: '#472C48', cut: '#9A5656' };
  for (const [x, w, h] of [
    [80, 420, 250],
    [1120, 460, 270],
    [330, 330, 160],
    [880, 340, 170],
  ] as const)
    drawing += drawMountain(x, 360, w, h, far, random);
  // The offsets are counted from the middle of the group, which is later placed at x 600: the hill
  // at -370 lands at 230 and the bridge at 970.
  const skyline = combineFigures(
    [fortresses.tsarevetsHill(), -370, 0, 0.56],
    [churches.domedChurch({ stripes: '#9B3A2B' }), -170, 4, 0.66],
    [monuments.shipkaFreedomTower(), 190, 0, 0.54],
    [monuments.stoneBridge({ width: 300 }), 370, 4, 0.7],
  );
  // The dark ground follows the skyline to cover its feet. Its upper edge is at 326 on the sides
  // and 316 in the middle, while the buildings stand at 330 or 334.
  drawing +=
    placeDrawing(600, 330, 1, tintWithLight(skyline.draw(random), '#E8C8B8')) +
    fillPath('M-10 326Q600 306 1210 326V640H-10Z', '#1F1829') +
    fillPath(
      createArray(90, () =>
        taperedStroke(
          random() * 1180,
          344 + random() * 270,
          (random() - 0.5) * 0.12,
          40 + random() * 100,
          2.4,
        ),
      ).join(''),
      '#2E2439',
    );
  // The dark edge of the star reaches 87 + 4.2 = 91.2 and so just fits into the red disc of 92. A
  // larger star needs larger discs.
  drawing += placeDrawing(
    600,
    186,
    1,
    drawCircle(0, 0, 112, paletteColors.ink) +
      drawCircle(0, 0, 106, paletteColors.gold) +
      drawCircle(0, 0, 92, '#7A1F1A') +
      drawGoldStar(84),
  );
  // The words are added last so that nothing covers them, but before the edges are roughened, so
  // they get the same treatment as the drawing.
  drawing += lettering;
  return addPaperGrain(
    wobbleEdges(renderSvg(createSvg(width, height, drawing)), { scale: 4, frequency: 0.024 }),
    8,
  );
}

/** The picture for collecting all cards of an era: buildings of several centuries under one star, 3:4. */
export function renderCompletedEra(): Picture {
  const width = 900;
  const height = 1200;
  const random = createRandom(7);
  // Listed from back to front: y grows from 830 to 1030, and a building that stands lower on the
  // sheet is painted over those behind it.
  const ages = [
    [fortresses.tsarevetsHill(), 300, 830, 0.95],
    [churches.sofiaCathedral(), 620, 850, 0.74],
    [fortresses.vidinCastle(), 230, 985, 0.86],
    [monuments.shipkaFreedomTower(), 700, 1010, 0.84],
    [churches.domedChurch({ domes: 3, stripes: '#9B3A2B' }), 455, 1030, 1.1],
  ] as const;
  // Each building is drawn twice, first in a group with a thick dark stroke and then plainly on
  // top, which leaves an outline around it. The strokes of the large ring run from radius 194 to
  // 211 and so stay on the gold between 186 and 216. The dark ground rises to 1005 in the middle
  // and hides the foot of the church at 1030. The five small medals take their colours by index,
  // so a sixth position needs a sixth colour.
  const drawing =
    fillPath(rectPath(0, 0, width, height), '#6E1A16') +
    fillPath(rayStrokes(450, 360, 190, 1100, 96, 9, random), '#9B2D20') +
    fillPath(rayStrokes(450, 360, 200, 620, 60, 5, random), paletteColors.goldDark) +
    drawCircle(450, 360, 226, paletteColors.ink) +
    drawCircle(450, 360, 216, paletteColors.gold) +
    drawCircle(450, 360, 186, '#23345A') +
    fillPath(
      createArray(40, (i) =>
        taperedStroke(450 + Math.cos(i * 0.157) * 194, 360 + Math.sin(i * 0.157) * 194, i * 0.157, 17, 4),
      ).join(''),
      '#6F5316',
    ) +
    placeDrawing(450, 360, 1, drawGoldStar(172)) +
    fillPath('M-10 800Q240 700 450 730T910 780V1210H-10Z', '#3F5A36') +
    fillPath(
      createArray(70, () =>
        taperedStroke(random() * 880, 760 + random() * 150, -0.3, 30 + random() * 40, 3),
      ).join(''),
      '#6F8A4F',
    ) +
    ages
      .map(([part, x, y, s]) =>
        placeDrawing(
          x,
          y,
          s,
          `<g stroke="${paletteColors.ink}" stroke-width="5">${part.draw(random)}</g>${part.draw(random)}`,
        ),
      )
      .join('') +
    fillPath('M-10 1020Q450 990 910 1020V1210H-10Z', '#1F2A22') +
    [120, 285, 450, 615, 780]
      .map(
        (x, i) =>
          drawCircle(x, 1110, 52, paletteColors.ink) +
          drawCircle(x, 1110, 46, paletteColors.gold) +
          drawCircle(x, 1110, 36, ['#6E1A16', '#23345A', '#3F5A36', '#7A5A24', '#4A2748'][i]!) +
          placeDrawing(
            x,
            1110,
            1,
            drawLogoStar(
              30,
              [paletteColors.goldLight, paletteColors.gold],
              [paletteColors.goldLight, paletteColors.gold],
            ),
          ),
      )
      .join('') +
    strokePath('M16 16H884V1184H16Z', paletteColors.ink, 14) +
    strokePath('M27 27H873V1173H27Z', paletteColors.gold, 8);
  return addPaperGrain(
    wobbleEdges(renderSvg(createSvg(width, height, drawing)), { scale: 4, frequency: 0.024 }),
    9,
  );
}
