import {
  archPath,
  drawTextOnArc,
  placeDrawing,
  drawCircle,
  clipDrawing,
  fillPath,
  fitFontSize,
  taperedStroke,
  strokePath,
  polygonPath,
  rectPath,
  createArray,
  drawText,
  type Point,
} from '../../kit';
import { drawWalkingLion } from '../../lion';
import {
  copperColor,
  copperHighlight,
  cream,
  darkStrokeColor,
  goldColor,
  goldHighlight,
  inkColor,
  paleStoneColor,
  red,
  shadeColor,
  stoneColor,
  roofTileColor,
  white,
  woodColor,
  woodHighlight,
} from '../colors';
import { drawBust } from '../../people/person';
import { localPeople } from '../../people/localPeople';
import { sofiaCathedral } from '../churches';
import { drawFir } from '../nature';
import {
  createFigure,
  markAsSmallFigure,
  createSmallFigure,
  combineFigures,
  type FigureDrawing,
} from '../figure';
import { revivalHouse } from '../houses';
import { heroBust } from '../monuments';
import { drawColumn, drawStonework, drawInkOutlinedShape, drawRoof, drawWindows } from '../parts';
import { drawCliff, rockColors } from '../rocks';
import { drawLedge, drawStoneBase, drawVeranda, drawShadedWall } from './walls';

const lettering = (
  x: number,
  y: number,
  text: string,
  width: number,
  largest: number,
  color: string = inkColor,
) => drawText(x, y, text, { size: fitFontSize(text, width, largest), color, weight: 900 });

/** The tall stone cross on Okolchitsa, which can be seen from far away. */
export const okolchitsaCross = (): FigureDrawing =>
  createFigure(250, 440, (random) => {
    const form = 'M-34 -56L-22 -300H-92V-340H-20V-430H20V-340H92V-300H22L34 -56Z';
    return (
      drawInkOutlinedShape(rectPath(-112, -14, 224, 14) + rectPath(-92, -28, 184, 14), stoneColor, 3) +
      drawInkOutlinedShape(rectPath(-66, -62, 132, 34), paleStoneColor) +
      drawInkOutlinedShape(form, white, 6) +
      clipDrawing(
        form,
        fillPath('M6 -430H30V-340H100V-316H10L22 -40H50Z', shadeColor(white)) +
          drawStonework(-36, -290, 50, 230, shadeColor(white, 0.3), random, {
            step: 18,
            stone: 20,
            most: 0.5,
          }),
      ) +
      fillPath(archPath(0, -28, 26, 34), inkColor)
    );
  });

/** The Konak of Veliko Tarnovo, where the first constitution was adopted: a curved porch between rows of windows. */
export const tarnovoKonak = (): FigureDrawing =>
  createFigure(560, 250, (random) => {
    const lime = '#F0D9A8';
    const side = (left: number, right: number) =>
      drawWindows(7, left, right, -26, 15, 44, { frame: white, round: true }) +
      drawWindows(7, left, right, -108, 15, 48, { frame: white, round: true });
    return (
      drawShadedWall(-260, 0, 520, 172, lime, 0.05) +
      fillPath(rectPath(-260, -12, 520, 12), stoneColor) +
      side(-254, -84) +
      side(84, 242) +
      drawLedge(-264, -84, 528, white, 8) +
      drawRoof(-280, 280, -170, 46, 60, random, {}, 13) +
      drawShadedWall(-78, 0, 156, 190, white, 0.1) +
      drawInkOutlinedShape(
        'M-92 -186Q-52 -190 -36 -214Q0 -246 36 -214Q52 -190 92 -186L86 -174H-86Z',
        roofTileColor,
        4,
      ) +
      fillPath('M-66 -178Q-40 -182 -26 -200Q0 -222 26 -200Q40 -182 66 -178Z', white) +
      drawCircle(0, -194, 8, red) +
      drawWindows(5, -70, 66, -104, 17, 52, { frame: lime, round: true }) +
      fillPath(rectPath(-78, -84, 156, 70), inkColor) +
      drawLedge(-90, -84, 180, white, 10) +
      [-80, -48, -16, 16, 48, 80].map((x) => drawColumn(x, -8, 10, 66, { stone: white })).join('') +
      fillPath(rectPath(-100, -10, 200, 10), paleStoneColor) +
      fillPath(rectPath(-100, -1, 200, 2.4), inkColor)
    );
  });

/**
 * The monument of the Unification in Plovdiv: a woman with a wreath between two wings, one for each half of the
 * country.
 */
export const unificationMonument = (): FigureDrawing =>
  createFigure(300, 430, () => {
    const granite = '#D9CDB4';
    const wing = (side: 1 | -1) =>
      placeDrawing(
        0,
        0,
        [side, 1],
        drawInkOutlinedShape(
          'M22 -96Q40 -200 60 -262Q84 -340 142 -386Q136 -300 124 -244Q104 -160 74 -96Z',
          copperColor,
        ) +
          fillPath(
            createArray(6, (i) =>
              taperedStroke(44 + i * 6, -110 - i * 4, -1.36 + i * 0.05, 170 + i * 14, 5),
            ).join(''),
            copperHighlight,
          ),
      );
    return (
      drawInkOutlinedShape(rectPath(-120, -14, 240, 14) + rectPath(-104, -28, 208, 14), stoneColor, 3) +
      drawInkOutlinedShape('M-84 -28L-76 -100H76L84 -28Z', paleStoneColor) +
      fillPath('M46 -28L42 -100H76L84 -28Z', shadeColor(paleStoneColor)) +
      lettering(-12, -56, '1885', 90, 40) +
      wing(1) +
      wing(-1) +
      drawInkOutlinedShape(
        'M-38 -98L-28 -186Q-36 -222 -30 -250L-46 -320L-34 -326L-14 -274H14L34 -326L46 -320L30 -250Q36 -222 28 -186L38 -98Z',
        granite,
      ) +
      fillPath(
        'M10 -272L14 -274L34 -326L46 -320L30 -250Q36 -222 28 -186L38 -98H14Q22 -180 10 -272Z',
        shadeColor(granite),
      ) +
      fillPath(
        createArray(5, (i) => taperedStroke(-24 + i * 8, -190, 1.6 - i * 0.04, 84, 3.4)).join(''),
        shadeColor(granite, 0.5),
      ) +
      drawCircle(0, -292, 17, granite, `stroke="${inkColor}" stroke-width="4"`) +
      fillPath(
        'M-18 -290Q-20 -314 0 -314Q20 -314 18 -290Q10 -304 0 -304Q-10 -304 -18 -290Z',
        shadeColor(granite, 0.7),
      ) +
      `<ellipse cx="0" cy="-340" rx="40" ry="22" fill="none" stroke="${inkColor}" stroke-width="17"/>` +
      `<ellipse cx="0" cy="-340" rx="40" ry="22" fill="none" stroke="${goldColor}" stroke-width="10"/>` +
      fillPath(
        createArray(12, (i) => {
          const a = (i / 12) * 2 * Math.PI;
          return taperedStroke(Math.cos(a) * 40, -340 + Math.sin(a) * 22, a + 1.2, 17, 4);
        }).join(''),
        goldHighlight,
      )
    );
  });

/** The memorial above Batak: three tall marble slabs with people carved at their feet. */
export const batakMemorial = (): FigureDrawing =>
  createFigure(400, 400, (random) => {
    const pylon = (x: number, width: number, height: number) => {
      const form = `M${x - width / 2} -40L${x - width * 0.42} ${-height}L${x + width * 0.42} ${-height + 26}L${x + width / 2} -40Z`;
      const carved = (i: number) => {
        const px = x - width * 0.26 + i * width * 0.26;
        const y = -62 - (i % 2) * 12;
        return (
          drawCircle(px, y - 62, 9, shadeColor(paleStoneColor, 0.7)) +
          fillPath(
            `M${px - 13} ${y + 20}L${px - 11} ${y - 40}Q${px} ${y - 54} ${px + 11} ${y - 40}L${px + 13} ${y + 20}Z`,
            shadeColor(paleStoneColor, 0.7),
          )
        );
      };
      return (
        drawInkOutlinedShape(form, white) +
        clipDrawing(
          form,
          fillPath(
            `M${x + width * 0.2} ${-height - 10}H${x + width}V0H${x + width * 0.26}Z`,
            shadeColor(white),
          ) +
            drawStonework(
              x - width * 0.4,
              -height + 20,
              width * 0.6,
              height - 170,
              shadeColor(white, 0.25),
              random,
              {
                step: 26,
                stone: 22,
                most: 0.4,
              },
            ) +
            createArray(3, carved).join(''),
        )
      );
    };
    return (
      drawInkOutlinedShape(
        rectPath(-196, -14, 392, 14) + rectPath(-176, -28, 352, 14) + rectPath(-158, -42, 316, 14),
        stoneColor,
        3,
      ) +
      pylon(-100, 88, 290) +
      pylon(100, 88, 320) +
      pylon(0, 96, 390) +
      lettering(-106, -218, '1876', 62, 30) +
      lettering(94, -240, '1944', 62, 30)
    );
  });

/** The monument of the soldiers from Preslav who fell at Slivnitsa: a pyramid without its top. */
export const slivnitsaMonument = (): FigureDrawing =>
  createFigure(270, 330, (random) => {
    const form = 'M-92 -52L-58 -300H58L92 -52Z';
    return (
      drawInkOutlinedShape('M-134 0L-120 -26H120L134 0ZM-112 -26V-54H112V-26Z', stoneColor) +
      drawInkOutlinedShape(form, paleStoneColor, 5) +
      clipDrawing(
        form,
        fillPath('M34 -310H70L104 -40H56Z', shadeColor(paleStoneColor)) +
          drawStonework(-90, -296, 130, 60, shadeColor(paleStoneColor, 0.3), random, {
            step: 17,
            stone: 24,
            most: 0.5,
          }) +
          drawStonework(-90, -104, 140, 50, shadeColor(paleStoneColor, 0.3), random, {
            step: 17,
            stone: 24,
            most: 0.5,
          }),
      ) +
      drawInkOutlinedShape(rectPath(-68, -314, 136, 18), paleStoneColor) +
      lettering(-12, -206, '1885', 96, 46) +
      lettering(-12, -168, 'СЛИВНИЦА', 104, 34) +
      lettering(-12, -136, '7 НОЕМВРИЙ', 104, 34) +
      fillPath('M-8 -236H8V-248H20V-262H8V-276H-8V-262H-20V-248H-8Z', inkColor)
    );
  });

/** The seal ring of Tsar Kaloyan, with a lynx and an inscription around it. */
export const kaloyanRing = (): FigureDrawing =>
  createSmallFigure(
    250,
    300,
    () =>
      `<ellipse cx="0" cy="-66" rx="78" ry="62" fill="none" stroke="${inkColor}" stroke-width="36"/>` +
      `<ellipse cx="0" cy="-66" rx="78" ry="62" fill="none" stroke="${goldColor}" stroke-width="26"/>` +
      fillPath(taperedStroke(-84, -70, 1.2, 60, 6) + taperedStroke(-50, -18, 0.4, 60, 5), goldHighlight) +
      drawCircle(0, -176, 122, goldColor, `stroke="${inkColor}" stroke-width="6"`) +
      drawCircle(0, -176, 78, '#B98A2E', `stroke="${inkColor}" stroke-width="4"`) +
      placeDrawing(
        0,
        -176,
        1,
        drawTextOnArc('КАЛОЯНОВ', 87, 'top', { size: 30, color: inkColor, weight: 900, spacing: 0.02 }) +
          drawTextOnArc('ПРЪСТЕН', 108, 'foot', { size: 30, color: inkColor, weight: 900, spacing: 0.04 }),
      ) +
      placeDrawing(
        2,
        -128,
        0.62,
        drawWalkingLion({ coat: goldHighlight, dark: goldColor, cut: inkColor, ink: inkColor }),
      ),
  );

/** Borimechka, a rebel of Klisura who carried a cherry-wood cannon on his shoulders. */
export const rebelCarryingCannon = (): FigureDrawing => {
  const body = heroBust('borimechka');
  return markAsSmallFigure(
    createFigure(400, 400, (random) => {
      const barrel =
        drawInkOutlinedShape('M-196 -30L176 -38V38L-196 30Z', '#7A4630', 5) +
        fillPath(
          createArray(7, (i) => taperedStroke(-180 + (i % 3) * 90, -20 + i * 7, 0, 130, 3)).join(''),
          woodHighlight,
        ) +
        fillPath(createArray(5, (i) => rectPath(-172 + i * 78, -36, 14, 72)).join(''), '#3A3430') +
        drawCircle(178, 0, 37, '#3A3430', `stroke="${inkColor}" stroke-width="5"`) +
        drawCircle(178, 0, 19, inkColor);
      return placeDrawing(0, -212, 1, barrel, -14) + body.draw(random);
    }),
  );
};

/** A standing book with a title on its cover. */
export const titledBook = (title: readonly string[], cover: string = red): FigureDrawing =>
  createSmallFigure(220, 280, () => {
    const longest = title.reduce((a, b) => (b.length > a.length ? b : a));
    const size = fitFontSize(longest, 122, 46);
    return (
      drawInkOutlinedShape('M-96 0V-262L92 -272L108 -262V-10Z', '#E6CF9C') +
      drawInkOutlinedShape(rectPath(-104, -270, 196, 270), cover, 5) +
      fillPath(rectPath(-104, -270, 20, 270), darkStrokeColor(cover, 0.5)) +
      strokePath(rectPath(-74, -256, 152, 242), goldHighlight, 4) +
      title
        .map((row, i) =>
          drawText(2, -140 + (i - (title.length - 1) / 2) * size * 1.05, row, {
            size,
            color: goldHighlight,
            weight: 900,
          }),
        )
        .join('') +
      fillPath(rectPath(-30, -70, 64, 5) + rectPath(-16, -56, 36, 5), goldColor)
    );
  });

/** The Wheel of Life, a wall painting in Arbanasi: the sun, the seasons, and people who rise and fall. */
export const wheelOfLife = (): FigureDrawing =>
  createSmallFigure(300, 330, () => {
    const centre = -166;
    const sector = (i: number, count: number, r0: number, r1: number) => {
      const corner = (k: number, r: number): Point => {
        const a = ((i + k) / count) * 2 * Math.PI;
        return [Math.cos(a) * r, centre + Math.sin(a) * r];
      };
      return polygonPath([
        corner(0, r0),
        corner(0, r1),
        corner(0.5, r1 * 1.01),
        corner(1, r1),
        corner(1, r0),
      ]);
    };
    const seasons = ['#4F7B4A', '#DDAA52', '#B9603C', '#6F93A8'];
    const person = (i: number) => {
      const a = (i / 8) * 2 * Math.PI - Math.PI / 2;
      const cloth = ['#B3402C', '#3C5F86', '#4F6B3C', '#8A5A7A'][i % 4]!;
      return placeDrawing(
        Math.cos(a) * 118,
        centre + Math.sin(a) * 118,
        1,
        drawInkOutlinedShape('M-11 16Q-13 -6 0 -9Q13 -6 11 16Z', cloth, 3) +
          drawCircle(0, -15, 8, '#E0A878', `stroke="${inkColor}" stroke-width="2.6"`),
        (a * 180) / Math.PI + 90,
      );
    };
    return (
      drawInkOutlinedShape(rectPath(-148, -322, 296, 322), woodColor, 5) +
      fillPath(rectPath(-134, -308, 268, 294), '#23406A') +
      drawCircle(0, centre, 98, cream, `stroke="${inkColor}" stroke-width="4"`) +
      createArray(12, (i) => fillPath(sector(i, 12, 68, 96), i % 2 ? '#E9CF9A' : '#C9694A')).join('') +
      createArray(4, (i) => fillPath(sector(i, 4, 0, 66), seasons[i]!)).join('') +
      strokePath(
        createArray(
          4,
          (i) =>
            `M0 ${centre}L${Math.cos((i * Math.PI) / 2) * 66} ${centre + Math.sin((i * Math.PI) / 2) * 66}`,
        ).join(''),
        inkColor,
        3,
      ) +
      drawCircle(0, centre, 66, 'none', `stroke="${inkColor}" stroke-width="3"`) +
      fillPath(
        createArray(12, (i) => taperedStroke(0, centre, (i / 12) * 6.283, 44, 7)).join(''),
        goldHighlight,
      ) +
      drawCircle(0, centre, 21, goldColor, `stroke="${inkColor}" stroke-width="3"`) +
      drawCircle(-7, centre - 3, 2.6, inkColor) +
      drawCircle(7, centre - 3, 2.6, inkColor) +
      strokePath(`M-7 ${centre + 7}Q0 ${centre + 12} 7 ${centre + 7}`, inkColor, 2.6) +
      createArray(8, person).join('')
    );
  });

/** The rock monastery of Basarbovo: stairs up a white cliff to a chapel in front of a cave. */
export const basarbovoMonastery = (): FigureDrawing =>
  createFigure(560, 400, (random) => {
    const rock: readonly Point[] = [
      [-280, 0],
      [-270, -150],
      [-230, -250],
      [-150, -330],
      [-40, -372],
      [80, -392],
      [190, -372],
      [262, -300],
      [280, -140],
      [280, 0],
    ];
    const step = (i: number) => rectPath(-232 + i * 17, -8 - i * 11, 30, 11);
    return (
      drawCliff(rock, rockColors.white, random, { slab: [40, 90] }) +
      // stairs, and the terrace above them
      fillPath('M-232 0L20 -164H70L-170 0Z', shadeColor(rockColors.white.rock, 0.5)) +
      fillPath(createArray(15, step).join(''), white) +
      fillPath(createArray(15, (i) => rectPath(-232 + i * 17, -8 - i * 11 + 8, 30, 3)).join(''), inkColor) +
      drawInkOutlinedShape('M16 -164H268V-146H16Z', stoneColor, 3) +
      fillPath(
        createArray(12, (i) => rectPath(24 + i * 21, -188, 4, 26)).join('') + rectPath(20, -190, 248, 5),
        woodColor,
      ) +
      // white front of the chapel
      drawInkOutlinedShape('M70 -164V-268L138 -314L206 -268V-164Z', white) +
      fillPath('M180 -164V-284L206 -268V-164Z', shadeColor(white)) +
      drawInkOutlinedShape('M58 -262L138 -322L218 -262L210 -252L138 -304L66 -252Z', roofTileColor, 3) +
      fillPath(archPath(138, -164, 36, 66), inkColor) +
      fillPath(archPath(138, -164, 24, 54), woodColor) +
      drawCircle(138, -258, 11, '#3C5F86', `stroke="${inkColor}" stroke-width="4"`) +
      fillPath(rectPath(135, -356, 6, 36) + rectPath(125, -346, 26, 6), inkColor) +
      // cells of hermits
      fillPath(
        archPath(-96, -214, 34, 46) + archPath(-34, -250, 30, 42) + archPath(28, -286, 26, 36),
        inkColor,
      ) +
      fillPath(archPath(240, -196, 24, 40), inkColor)
    );
  });

/** The stone river of Vitosha: boulders with golden lichen that cover a slope between firs. */
export const stoneRiver = (): FigureDrawing =>
  createFigure(860, 400, (random) => {
    const boulder = (x: number, y: number, r: number) => {
      const top = r * (0.8 + random() * 0.24);
      const lean = (random() - 0.5) * r * 0.4;
      const form = `M${x - r} ${y}Q${x - r * 1.12} ${y - top * 0.6} ${x - r * 0.5 + lean} ${y - top}Q${x + r * 0.5 + lean} ${y - top * 1.16} ${x + r * 0.94} ${y - top * 0.5}Q${x + r * 1.14} ${y} ${x + r * 0.7} ${y + r * 0.2}H${x - r * 0.7}Z`;
      const grey = ['#A79E8C', '#B9AF98', '#938B7D'][Math.floor(random() * 3)]!;
      const shadow = `M${x + r * 0.36 + lean} ${y - top * 1.3}L${x + r * 0.1} ${y + r}H${x + r * 2}V${y - top * 1.3}Z`;
      const lichen = createArray(3, () =>
        taperedStroke(
          x - r * 0.8 + random() * r * 0.6,
          y - top * (0.4 + random() * 0.5),
          -0.3,
          r * 0.8,
          r * 0.12,
        ),
      ).join('');
      return (
        drawInkOutlinedShape(form, grey, Math.max(2, r * 0.08)) +
        clipDrawing(form, fillPath(shadow, shadeColor(grey, 0.5)) + fillPath(lichen, '#E6B93E'))
      );
    };
    // the river winds down the slope and gets wider towards the viewer
    const middle = (t: number) => 60 - 110 * t + Math.sin(t * 5) * 46 * (1 - t);
    const half = (t: number) => 26 + t * t * 230;
    const height = (t: number) => -330 + 336 * t;
    const spots = createArray(190, (i) => (i / 189) ** 0.72).map((t) => ({ t, side: random() * 2 - 1 }));
    const slope = 'M-430 0Q-400 -150 -250 -240Q-90 -350 40 -356Q190 -344 300 -220Q410 -110 430 0Z';
    const trees = createArray(46, (i) => {
      const t = 0.04 + (i / 45) * 0.86;
      const x = middle(t) + (i % 2 ? 1 : -1) * (half(t) + 30 + random() * (60 + t * 120));
      return placeDrawing(x, height(t) + 12, 1, drawFir(50 + t * 96, '#33502F', '#C07A34', random));
    });
    return (
      fillPath(slope, '#7C7A44') +
      clipDrawing(
        slope,
        fillPath(
          createArray(110, () =>
            taperedStroke(-400 + random() * 800, -330 + random() * 320, 1 + random(), 26, 3),
          ).join(''),
          '#A89A54',
        ),
      ) +
      trees.slice(0, 30).join('') +
      spots
        .map(({ t, side }) =>
          boulder(middle(t) + side * half(t), height(t), (8 + t * t * 40) * (0.8 + random() * 0.4)),
        )
        .join('') +
      trees.slice(30).join('')
    );
  });

/** The dark opening through which a river disappears into the rock. */
export const undergroundRiverEntrance = (): FigureDrawing =>
  createFigure(
    190,
    210,
    () =>
      fillPath(
        'M-92 0Q-96 -120 -50 -180Q-10 -216 34 -196Q92 -150 92 0Z',
        shadeColor(rockColors.white.rock, 0.5),
      ) +
      fillPath('M-74 0Q-78 -110 -38 -162Q-6 -190 26 -174Q72 -130 74 0Z', inkColor) +
      fillPath(
        taperedStroke(-80, -30, -1.4, 100, 5) + taperedStroke(-30, -172, 0, 60, 4),
        rockColors.white.light,
      ),
  );

/** The stone church on the cape of Vasiliko. */
export const capeChurch = (): FigureDrawing =>
  createFigure(230, 150, (random) => {
    return (
      drawStoneBase(-100, 190, 70, random, '#D9BC8C') +
      drawWindows(4, -90, 60, -22, 10, 26, { round: true }) +
      drawRoof(-110, 100, -68, 34, 20, random) +
      drawInkOutlinedShape('M60 0V-72L86 -100L112 -72V0Z', '#E3C99A', 3) +
      fillPath(archPath(86, 0, 20, 36), inkColor) +
      fillPath(rectPath(84, -126, 4, 28) + rectPath(76, -118, 20, 4), inkColor)
    );
  });

/** A soldier of 1885 on guard, close up. */
export const soldierOnGuard = (): FigureDrawing =>
  createSmallFigure(420, 560, (random) =>
    placeDrawing(
      0,
      -250,
      0.8,
      clipDrawing('M-330 -330H330V320H-330Z', drawBust(localPeople.soldier, random)),
    ),
  );

/** The roofs of Sofia around the golden cathedral, along the lower edge of a picture. */
export const sofiaRoofs = (): FigureDrawing => {
  const walls = ['#F1DDAE', '#E3B48E', '#C9694A', '#F7EBCB', '#9DB0A0'];
  return combineFigures(
    ...createArray(
      7,
      (i) =>
        [
          revivalHouse({
            width: 130 + (i % 3) * 20,
            floors: 1 + (i % 2),
            wall: walls[i % 5],
            jut: 6,
            ground: 30,
          }),
          i * 150 - 400,
          -60 - (i % 2) * 24,
          0.8,
        ] as const,
    ),
    [sofiaCathedral(), 30, -10, 1.05],
  );
};

/** A harbour wall along the lower edge of a picture, on which sea finds are shown. */
export const harbourWall = (): FigureDrawing =>
  createFigure(
    1260,
    96,
    (random) => drawStoneBase(-630, 1260, 84, random) + drawLedge(-634, -82, 1268, '#D9BC8C', 14),
  );

/** The nearest roofs of a town that lies below the viewer. */
export const townRoofs = (): FigureDrawing =>
  combineFigures(
    ...createArray(
      4,
      (i) =>
        [
          revivalHouse({
            width: 140 + (i % 2) * 30,
            floors: 1,
            wall: ['#F1DDAE', '#E3B48E', '#F7EBCB', '#C9694A'][i],
            ground: 30,
          }),
          i * 170 - 255,
          (i % 2) * 26,
          0.9,
        ] as const,
    ),
  );

/**
 * The house where Vasil Levski was born: one low storey under a wide roof, with an open porch and a stone yard wall.
 */
export const levskiBirthHouse = (): FigureDrawing =>
  createFigure(470, 190, (random) => {
    const lime = '#F7EBCB';
    return (
      drawShadedWall(-150, 0, 300, 92, lime, 0.08) +
      fillPath(rectPath(-150, -14, 300, 14), stoneColor) +
      drawVeranda(-146, -14, 150, 74, 5) +
      fillPath(archPath(-40, -14, 30, 58), '#7A4A2C') +
      drawWindows(2, 20, 130, -32, 26, 34, { frame: woodColor, lit: 1, random }) +
      fillPath(rectPath(70, -176, 26, 40), lime) +
      fillPath(rectPath(64, -180, 38, 8), roofTileColor) +
      drawRoof(-186, 186, -88, 62, 60, random, {}, 12) +
      drawStoneBase(-232, 74, 46, random, '#B7A68C') +
      drawStoneBase(158, 74, 46, random, '#B7A68C') +
      fillPath(rectPath(-238, -54, 86, 9) + rectPath(152, -54, 86, 9), roofTileColor)
    );
  });

/** A dark row of spruces along the lower edge of a picture. */
export const spruceRow = (): FigureDrawing =>
  createFigure(1240, 220, (random) =>
    createArray(24, (i) =>
      placeDrawing(
        i * 42 - 380 + (i % 3) * 8,
        (i % 2) * -14,
        1,
        drawFir(110 + random() * 90, '#24382E', '#7F9A6A', random),
      ),
    ).join(''),
  );

/** A vine on wooden posts with the dark grapes of Melnik. */
export const vineArbour = (): FigureDrawing =>
  createFigure(330, 330, (random) => {
    const bunch = (x: number, y: number) =>
      [0, 1, 2, 3]
        .flatMap((row) =>
          createArray(4 - row, (i) =>
            drawCircle(
              x + (i - (3 - row) / 2) * 13,
              y + row * 12,
              7.4,
              '#5E2F52',
              `stroke="${inkColor}" stroke-width="2"`,
            ),
          ),
        )
        .join('');
    return (
      fillPath(
        rectPath(-140, -250, 11, 250) +
          rectPath(130, -250, 11, 250) +
          rectPath(-60, -250, 8, 236) +
          rectPath(56, -250, 8, 236),
        woodColor,
      ) +
      fillPath(rectPath(-164, -260, 330, 13), woodColor) +
      strokePath('M-134 0Q-116 -90 -136 -160Q-150 -220 -110 -262', '#4A3328', 9) +
      fillPath(
        createArray(130, () => {
          const x = -160 + random() * 320;
          return taperedStroke(x, -286 + random() * 48, random() * 6.28, 26 + random() * 14, 9);
        }).join(''),
        '#3F5A36',
      ) +
      fillPath(
        createArray(50, () =>
          taperedStroke(-156 + random() * 300, -290 + random() * 46, random() * 6.28, 20, 5),
        ).join(''),
        '#9DB072',
      ) +
      [-110, -34, 30, 104].map((x, i) => bunch(x, -232 + (i % 2) * 10)).join('')
    );
  });

/** The stream that runs through Koprivshtitsa, from under its bridge towards the viewer. */
export const koprivshtitsaStream = (): FigureDrawing =>
  createFigure(560, 210, (random) => {
    const water = 'M-84 -204Q-100 -130 -170 -70Q-230 -30 -250 10H250Q230 -30 170 -70Q100 -130 84 -204Z';
    return (
      drawInkOutlinedShape(water, '#6FA39A', 12) +
      strokePath(water, stoneColor, 7) +
      clipDrawing(
        water,
        fillPath(
          createArray(46, () => {
            const t = random();
            return taperedStroke(
              (random() - 0.6) * (150 + t * 330),
              -200 + t * 205,
              0,
              30 + t * 70,
              2 + t * 3,
            );
          }).join(''),
          '#F4E9CC',
        ),
      )
    );
  });

/** Two marble apostles from Tsepina, each with a book. */
export const marbleApostles = (): FigureDrawing =>
  createFigure(260, 250, () => {
    const marble = '#E4DAC2';
    const fold = shadeColor(marble, 0.5);
    const apostle = (x: number) =>
      drawCircle(x, -150, 42, shadeColor(marble, 0.16), `stroke="${inkColor}" stroke-width="3"`) +
      drawInkOutlinedShape(
        `M${x - 52} -22Q${x - 56} -92 ${x - 20} -104H${x + 20}Q${x + 56} -92 ${x + 52} -22Z`,
        marble,
        3,
      ) +
      fillPath(
        createArray(5, (i) => taperedStroke(x - 38 + i * 14, -92, 1.5 + i * 0.05, 58, 3)).join(''),
        fold,
      ) +
      drawInkOutlinedShape(
        `M${x - 24} -152Q${x - 24} -184 ${x} -184Q${x + 24} -184 ${x + 24} -152L${x + 18} -122Q${x} -92 ${x - 18} -122Z`,
        marble,
        3,
      ) +
      fillPath(
        `M${x - 24} -150Q${x - 26} -186 ${x} -186Q${x + 26} -186 ${x + 24} -150Q${x + 16} -170 ${x} -170Q${x - 16} -170 ${x - 24} -150ZM${x - 18} -134Q${x} -144 ${x + 18} -134Q${x + 14} -104 ${x} -98Q${x - 14} -104 ${x - 18} -134Z`,
        fold,
      ) +
      fillPath(
        rectPath(x - 13, -154, 8, 3.4) + rectPath(x + 5, -154, 8, 3.4) + rectPath(x - 6, -130, 12, 2.6),
        inkColor,
      ) +
      drawInkOutlinedShape(rectPath(x - 4, -70, 38, 46), marble, 3) +
      fillPath(rectPath(x + 13, -62, 4, 30) + rectPath(x + 5, -50, 20, 4), fold);
    return (
      drawInkOutlinedShape(rectPath(-126, -236, 252, 236), shadeColor(marble, 0.3), 5) +
      fillPath(rectPath(-114, -224, 228, 202), shadeColor(marble, 0.12)) +
      apostle(-56) +
      apostle(56) +
      fillPath(rectPath(-114, -22, 228, 12), marble)
    );
  });
