/*
 * Draws churches, a fortress bridge and a grave as SVG markup. The exported functions hand
 * createFigure two size numbers and a callback, and the callback joins strings of shapes into one
 * picture. SVG paints in document order, so a piece later in the sum covers what came before it;
 * moving a piece changes what hides what. X is 0 in the middle and y grows downward, so buildings
 * stand near y 0 and rise into negative numbers. Where a callback takes `random`, its helpers
 * share that one generator, so reordering those calls can change the irregular details of later
 * ones.
 */
import {
  archPath,
  placeDrawing,
  drawCircle,
  fillPath,
  taperedStroke,
  formatSvgNumber,
  cutHole,
  polygonPath,
  rectPath,
  createArray,
  drawText,
  type Random,
} from '../../kit';
import { cream, litWindowColor, goldColor, inkColor, red, white, woodColor, woodHighlight } from '../colors';
import { furCap } from '../../people/headgear';
import { createFigure, type FigureDrawing } from '../figure';
import {
  drawStonework,
  drawDome,
  drawDomeDrum,
  drawInkOutlinedShape,
  repeatInRow,
  drawRoof,
  drawWindows,
} from '../parts';
import { drawLedge, drawShadedWall } from './walls';

/** An arch of stones in alternating colors, in the style of the masters of Samokov. */
const paintedArch = (
  x: number,
  y: number,
  width: number,
  height: number,
  colors: readonly [string, string],
) => {
  const r = width / 2;
  // The height includes the half circle, so the curve starts one radius below the top. On the Rila
  // porch, y -4, height 84 and width 40 give r 20 and spring -68. A height under half the width
  // would put the spring below the foot.
  const spring = y - height + r;
  // An odd count gives both ends and the middle stone the same color: stones 0, 2, 4, 6 and 8 take
  // colors[0], and the four between them take colors[1].
  const stones = 9;
  const stone = (i: number) => {
    // Angles run from PI at the left foot through 1.5 PI at the top to 2 PI at the right, because
    // y points down. Each stone spans 20 degrees and ends at the angle where the next begins, so
    // neighbours share an edge.
    const a = Math.PI + (i / stones) * Math.PI;
    const b = Math.PI + ((i + 1) / stones) * Math.PI;
    const at = (angle: number, reach: number) =>
      [x + Math.cos(angle) * reach, spring + Math.sin(angle) * reach] as const;
    // Two corners lie on the edge of the opening and two lie 9 units farther out, so the ring adds
    // to the width: an opening of 40 takes up 58. The sides between corners are straight, not
    // curved.
    return polygonPath([at(a, r), at(a, r + 9), at(b, r + 9), at(b, r)]);
  };
  return (
    fillPath(createArray(stones, (i) => (i % 2 ? '' : stone(i))).join(''), colors[0]) +
    fillPath(createArray(stones, (i) => (i % 2 ? stone(i) : '')).join(''), colors[1])
  );
};

/** The church of the Rila Monastery: a porch of striped arches with painted saints, five domes and an old tower. */
export const rilaChurch = (): FigureDrawing =>
  createFigure(560, 360, (random) => {
    const lead = { roof: '#6A5A5E', cut: '#B9A9A4' };
    // A stripe is half a step thick, so stripe and gap match: a step of 14 gives 7 and 7. The
    // width is given apart from the wall's own; the upper wall is 352 wide but gets stripes of
    // 306, which leaves its right-hand part plain.
    const bands = (left: number, width: number, top: number, count: number, step = 14) =>
      fillPath(
        createArray(count, (i) => rectPath(left, top + i * step, width, step * 0.5)).join(''),
        '#B3402C',
      );
    // Stacks a drum, two thin stripes and a dome on the base line y. The dome starts at y - h, the
    // top of the drum: for the middle one, -184 - 62 = -246. The stripes start at the drum's left
    // edge and cover 72% of its width.
    const drumDome = (x: number, y: number, w: number, h: number, slits: number) =>
      drawDomeDrum(x, y, w, h, slits, white) +
      bands(x - w / 2, w * 0.72, y - h + 2, 2, 8) +
      drawDome(x, y - h, w * 0.58, lead);
    // Built before the returned sum, so its stonework gets `random` ahead of the two roofs. The
    // battlements reach from -318 down to -298 and the ledge starts at -302, so they overlap by 4
    // and no gap shows between them.
    const tower =
      drawShadedWall(-262, 0, 84, 300, '#C4A57C') +
      drawStonework(-258, -290, 66, 280, '#8E7250', random, { most: 0.7 }) +
      createArray(5, (i) => fillPath(rectPath(-266 + i * 19, -318, 12, 20), '#C4A57C')).join('') +
      fillPath(rectPath(-266, -302, 92, 7), '#C4A57C') +
      fillPath(
        archPath(-226, -214, 18, 40) + archPath(-226, -120, 14, 34) + rectPath(-230, -60, 8, 24),
        inkColor,
      );
    // These are offsets, and each use adds 12 to get the centre of an arch: -120, -68, and so on
    // to 192. The pillar row divides -172 to 244 into 8 slots of 52, the same pitch, so the two
    // must change together to stay in step.
    const arches = createArray(7, (i) => -132 + i * 52);
    // Painted from back to front. The upper wall and its roof come after the domes and cover the
    // feet of the drums; the porch wall, 112 high, then covers the foot of the upper wall, which
    // starts at -96.
    return (
      tower +
      drumDome(-66, -176, 56, 44, 4) +
      drumDome(150, -176, 56, 44, 4) +
      drumDome(42, -184, 92, 62, 6) +
      drawShadedWall(-136, -96, 352, 84, white) +
      bands(-136, 306, -176, 6) +
      drawWindows(6, -124, 164, -112, 18, 44, { round: true, frame: white }) +
      drawRoof(-150, 230, -176, 22, 22, random, {}, 12) +
      // the porch
      drawShadedWall(-160, 0, 400, 112, white) +
      fillPath(arches.map((x) => archPath(x + 12, -4, 40, 84)).join(''), '#2C4F7A') +
      arches
        .map((x, i) => {
          const cx = x + 12;
          // Two painted figures share a bay, meeting at cx, and their colors swap between odd and
          // even bays. In the middle bay, i 3, the door goes over them; it is 26 wide against
          // their 32, so their outer edges still show.
          return (
            drawCircle(cx - 8, -56, 6, goldColor) +
            drawCircle(cx + 8, -56, 6, goldColor) +
            fillPath(`M${cx - 16} -6V-40Q${cx - 8} -50 ${cx} -40V-6Z`, i % 2 ? '#8E2F26' : '#DDAA52') +
            fillPath(`M${cx} -6V-40Q${cx + 8} -50 ${cx + 16} -40V-6Z`, i % 2 ? '#4F6B3C' : '#8E2F26') +
            (i === 3
              ? fillPath(archPath(cx, -4, 26, 62), inkColor) +
                fillPath(archPath(cx, -4, 14, 40), litWindowColor)
              : '')
          );
        })
        .join('') +
      arches.map((x) => paintedArch(x + 12, -4, 40, 84, [inkColor, white])).join('') +
      fillPath(
        repeatInRow(8, -172, 244, (x) => createArray(5, (k) => rectPath(x - 5, -8 - k * 14, 10, 7)).join('')),
        inkColor,
      ) +
      fillPath(rectPath(-164, -112, 408, 9), red) +
      drawRoof(-174, 254, -110, 20, 18, random, {}, 12)
    );
  });

/** A church in Blagoevgrad with a black and white chequered wall over its porch and a clock on its tower. */
export const chequeredChurch = (): FigureDrawing =>
  createFigure(420, 300, (random) => {
    const check = (left: number, top: number, across: number, down: number, size: number) =>
      fillPath(rectPath(left, top, across * size, down * size), white) +
      fillPath(
        createArray(across * down, (i) => {
          // Turns a running index into column and row. With 35 across, i 37 is column 2 of row 1.
          const [cx, cy] = [i % across, Math.floor(i / across)];
          // Only odd sums are drawn in ink; the others leave the white sheet below visible, so the
          // top left square is white. Testing i alone would give upright stripes on the tower,
          // where 8 across makes i and i + 8 equally odd or even.
          return (cx + cy) % 2 ? rectPath(left + cx * size, top + cy * size, size, size) : '';
        }).join(''),
        inkColor,
      );
    // The main body comes first, then the tower, then the porch across the front of both. The
    // check sizes are fitted to the walls: 8 squares of 11 make the tower's 88, and 35 of 10.9
    // make 381.5 for a porch of 380. The clock shows three, with the long hand up and the short
    // one to the right. Arch 2 is the door, so it gets a brown filling and no saint.
    return (
      drawShadedWall(-170, 0, 340, 150, cream) +
      drawWindows(6, -160, 130, -104, 16, 28, { round: true, frame: '#8E2F26' }) +
      drawRoof(-190, 190, -148, 50, 56, random, {}, 12) +
      drawShadedWall(-44, -150, 88, 110, '#E3B48E') +
      check(-44, -262, 8, 2, 11) +
      fillPath(archPath(-18, -166, 20, 44) + archPath(18, -166, 20, 44), inkColor) +
      drawCircle(0, -222, 15, white, `stroke="${inkColor}" stroke-width="3"`) +
      fillPath(rectPath(-1.6, -234, 3.2, 13) + rectPath(-1.6, -223, 9, 3.2), inkColor) +
      drawDome(0, -262, 48, { form: 'flat' }) +
      drawShadedWall(-190, 0, 380, 84, cream) +
      check(-190, -104, 35, 2, 10.9) +
      createArray(
        6,
        (i) =>
          fillPath(archPath(-150 + i * 58, 0, 42, 66), i === 2 ? '#6A3A24' : '#3C5F86') +
          paintedArch(-150 + i * 58, 0, 42, 66, [red, white]),
      ).join('') +
      createArray(6, (i) =>
        i === 2
          ? ''
          : drawCircle(-150 + i * 58, -38, 8, goldColor) +
            fillPath(`M${-162 + i * 58} 0V-20Q${-150 + i * 58} -34 ${-138 + i * 58} -20V0Z`, '#DDAA52'),
      ).join('') +
      drawLedge(-196, -102, 392, woodColor, 5)
    );
  });

/** The bridge between the two rocks of the Ovech fortress, with walls on both. */
export const ovechBridge = (): FigureDrawing =>
  createFigure(620, 110, () => {
    const planks = createArray(34, (i) => rectPath(-300 + i * 18, -12, 13, 8)).join('');
    // The beam starts at -5, one unit above the lower edge of the planks, and so closes the line
    // under them. The braces hang below y 0: each is a V drawn as one outline, down the outer side
    // to 26 and back along the inner side from 18, which leaves the middle open.
    return (
      fillPath(planks, woodHighlight) +
      fillPath(rectPath(-304, -5, 608, 4), inkColor) +
      fillPath(
        createArray(18, (i) => rectPath(-300 + i * 35, -52, 3.4, 46)).join('') +
          rectPath(-304, -52, 608, 4) +
          rectPath(-304, -32, 608, 3),
        woodColor,
      ) +
      fillPath(
        createArray(
          9,
          (i) =>
            `M${formatSvgNumber(-280 + i * 70)} -2L${formatSvgNumber(-262 + i * 70)} 26L${formatSvgNumber(-244 + i * 70)} -2H${formatSvgNumber(-249 + i * 70)}L${formatSvgNumber(-262 + i * 70)} 18L${formatSvgNumber(-275 + i * 70)} -2Z`,
        ).join(''),
        woodColor,
      )
    );
  });

/** The grave of Botev's men at Skravena, with their rifles and a cap on the slab. */
export const skravenaGrave = (): FigureDrawing =>
  createFigure(300, 340, (random: Random) => {
    // Drawn upright around its own origin, then turned 56 degrees to one side, so the two cross at
    // (0, -176). It is turned and not mirrored, so the stock keeps the same shape on both. The
    // wood is painted after the metal and covers the lower end of the barrel.
    const rifle = (side: 1 | -1) =>
      placeDrawing(
        0,
        -176,
        1,
        fillPath('M-4 -120H3V10H-4Z', '#4A4E58') + fillPath('M-7 -46H6L9 40Q8 74 -9 84L-16 54Z', woodColor),
        side * 56,
      );
    // The top of the slab peaks at -316, halfway between its shoulders at -276 and the control
    // point at -356. The darker strip on the right follows that curve, so a new slab shape needs a
    // new strip. The cap comes after the rifles and lies over their crossing.
    return (
      drawInkOutlinedShape(rectPath(-146, -18, 292, 18), '#B99A74', 4) +
      drawInkOutlinedShape('M-128 -18V-276Q0 -356 128 -276V-18Z', cream, 5) +
      fillPath('M106 -18V-290L128 -276V-18Z', '#C4A57C') +
      rifle(1) +
      rifle(-1) +
      placeDrawing(0, -168, 0.44, furCap({ band: '#3F7A52', sign: true, plume: true })(random)) +
      drawText(-8, -82, 'РАШОВ ДОЛ', { size: 34, color: inkColor, weight: 900 }) +
      drawText(-8, -44, '1876', { size: 36, color: inkColor, weight: 900 })
    );
  });

/** The inside of the rock church of Ivanovo: a Last Supper on the vault and a balcony over the river. */
export const ivanovoRockChurch = (): FigureDrawing =>
  createFigure(640, 460, (random: Random) => {
    // Used both as the shape of the cut and as the line around it, so the two stay matched.
    const opening = 'M-104 -40V-150Q-96 -236 0 -240Q96 -236 104 -150V-40Z';
    const vault = 'M-320 0V-230Q-300 -440 0 -456Q300 -440 320 -230V0Z';
    const guest = (i: number) => {
      // Spreads 11 guests over the vault from 198 degrees at i 0 to 342 at i 10, in steps of 14.4.
      // Guest 5 is at 270 degrees, the top, which gives x 0 and y -364, inside the blue band.
      const a = Math.PI * (1.1 + i * 0.08);
      const [x, y] = [Math.cos(a) * 224, -150 + Math.sin(a) * 214];
      const cloth = ['#B3402C', '#4F6B3C', '#DDAA52', '#7A4A6A', '#C98A60'][i % 5]!;
      // The turn of a + 90 degrees points each head away from the centre of the arc: guest 5 gets
      // 360 and stands upright, guest 0 gets 288 and leans 72 degrees to the left.
      return placeDrawing(
        x,
        y,
        1.1,
        drawCircle(0, -32, 25, goldColor, `stroke="${inkColor}" stroke-width="3"`) +
          fillPath('M-26 24Q-28 -8 0 -14Q28 -8 26 24Z', cloth, `stroke="${inkColor}" stroke-width="3"`) +
          fillPath('M-15 -34Q-15 -52 0 -52Q15 -52 15 -34Q13 -14 0 -12Q-13 -14 -15 -34Z', '#E8B98C') +
          fillPath(
            'M-17 -34Q-18 -55 0 -55Q18 -55 17 -34Q11 -46 0 -46Q-11 -46 -17 -34ZM-12 -26Q0 -18 12 -26Q10 -8 0 -6Q-10 -8 -12 -26Z',
            i % 3 ? '#4A2C24' : '#D8CFC0',
          ) +
          drawCircle(-6, -34, 2.6, inkColor) +
          drawCircle(6, -34, 2.6, inkColor),
        (a * 180) / Math.PI + 90,
      );
    };
    // The vault, guests, rock strokes and outline all go through the cut, so nothing of them fills
    // the opening. The balcony is added after it, because its rail crosses the opening and would
    // be cut away too.
    return (
      cutHole(
        opening,
        fillPath(vault, '#D9A869') +
          fillPath(
            'M-292 -60V-226Q-274 -414 0 -430Q274 -414 292 -226V-60H150V-170Q140 -276 0 -280Q-140 -276 -150 -170V-60Z',
            '#2C4F7A',
          ) +
          `<path d="M-292 -60V-226Q-274 -414 0 -430Q274 -414 292 -226V-60M-150 -60V-170Q-140 -276 0 -280Q140 -276 150 -170V-60" fill="none" stroke="#8E2F26" stroke-width="9"/>` +
          createArray(11, (i) => guest(i)).join('') +
          fillPath(
            createArray(40, () =>
              taperedStroke(-300 + random() * 600, -50 + random() * 44, (random() - 0.5) * 0.3, 36, 3),
            ).join(''),
            '#8A5E34',
          ) +
          `<path d="${opening}" fill="none" stroke="#6A4428" stroke-width="12"/>`,
      ) +
      fillPath(
        rectPath(-108, -104, 216, 7) + createArray(11, (i) => rectPath(-102 + i * 20, -100, 5, 62)).join(''),
        woodColor,
      )
    );
  });

/**
 * The Church of Christ Pantocrator in Nesebar: layers of brick and white stone, blind arches and rows of green clay
 * flowers.
 */
export const pantocratorChurch = (): FigureDrawing =>
  createFigure(330, 300, (random) => {
    const stone = '#EBDDB8';
    const bands = (left: number, width: number, top: number, count: number) =>
      fillPath(createArray(count, (i) => rectPath(left, top + i * 15, width, 6)).join(''), '#B5523A');
    // Rounding the count keeps the spacing near 15 while still filling the whole row: -118 to 88
    // is 206 wide, which gives 14 flowers about 14.7 apart.
    const flowers = (left: number, right: number, y: number) =>
      repeatInRow(Math.round((right - left) / 15), left, right, (x) => rectPath(x - 3.4, y, 6.8, 6.8));
    // Paints three layers, each over the last: brick arches, darker and smaller arches, then
    // window slits. With 6 bays from -114 to 84 a bay is 33, so the arches are 28 and 20 wide and
    // leave a brick rim of 4 at each side. A bay must be wider than 13, or the inner arch has no
    // width.
    const blind = (count: number, left: number, right: number, y: number, height: number) => {
      const bay = (right - left) / count;
      return (
        fillPath(
          repeatInRow(count, left, right, (x) => archPath(x, y, bay - 5, height)),
          '#B5523A',
        ) +
        fillPath(
          repeatInRow(count, left, right, (x) => archPath(x, y, bay - 13, height - 5)),
          '#7A3B2C',
        ) +
        fillPath(
          repeatInRow(count, left, right, (x) =>
            rectPath(x - bay * 0.1, y - height * 0.62, bay * 0.2, height * 0.4),
          ),
          inkColor,
        )
      );
    };
    // The apse overlaps the right end of the main wall, from 92 to 120, so the flowers stop at 88
    // and the blind arches at 84. The bell tower and drum come after the main roof and start above
    // its lower edge, at -186 and -184 against -168, so they seem to stand on it.
    return (
      drawShadedWall(-120, 0, 240, 170, stone) +
      bands(-120, 209, -166, 11) +
      blind(6, -114, 84, -66, 84) +
      fillPath(flowers(-118, 88, -164), '#4E8A72') +
      fillPath(flowers(-118, 88, -50), '#4E8A72') +
      // three-sided apse at the east end
      drawShadedWall(92, 0, 52, 118, stone, 0.4) +
      bands(92, 32, -114, 7) +
      fillPath(archPath(110, -30, 12, 44), inkColor) +
      drawRoof(84, 152, -116, 20, 24, random, {}, 10) +
      fillPath(archPath(-92, 0, 32, 48), inkColor) +
      drawRoof(-134, 134, -168, 26, 30, random, {}, 11) +
      // bell tower over the west door, dome over the middle
      drawShadedWall(-112, -186, 58, 50, stone) +
      bands(-112, 50, -232, 3) +
      fillPath(archPath(-83, -190, 18, 34), inkColor) +
      drawRoof(-120, -46, -234, 22, 26, random, {}, 10) +
      drawDomeDrum(28, -184, 78, 54, 5, stone) +
      bands(-11, 52, -238, 2) +
      drawDome(28, -238, 42)
    );
  });
