import {
  placeDrawing,
  fillPath,
  taperedStroke,
  strokePath,
  formatSvgNumber,
  polygonPath,
  rectPath,
  createArray,
  type Point,
} from '../../kit';
import {
  inkColor,
  leafColor,
  leafHighlight,
  paleStoneColor,
  registerPrintColor,
  shadeColor,
  stoneColor,
  white,
} from '../colors';
import { createFigure, type FigureDrawing } from '../figure';
import { drawStonework } from '../parts';
import { drawCliff, rockColors } from '../rocks';

/** The Ustra fortress: walls and towers along the edge of a sharp peak. */
export const ustraFortress = (): FigureDrawing =>
  createFigure(640, 470, (random) => {
    const peak: readonly Point[] = [
      [-320, 0],
      [-268, -96],
      [-190, -170],
      [-120, -270],
      [-50, -330],
      [60, -336],
      [120, -270],
      [200, -190],
      [262, -90],
      [320, 0],
    ];
    const curtain = ([x0, y0]: Point, [x1, y1]: Point, height: number) => {
      const teeth = createArray(5, (i): Point[] => {
        const along = (t: number): Point => [x0 + (x1 - x0) * t, y0 + (y1 - y0) * t - height];
        const [a, b] = [along(i / 5), along((i + 0.55) / 5)];
        return [[a[0], a[1] - 12], [b[0], b[1] - 12], b, along((i + 1) / 5)];
      }).flat();
      return fillPath(polygonPath([[x0, y0 + 16], ...teeth, [x1, y1 + 16]]), paleStoneColor);
    };
    const tower = (x: number, y: number, w: number, h: number) =>
      fillPath(
        polygonPath([
          [x - w / 2, y + 14],
          [x - w / 2, y - h],
          [x - w * 0.2, y - h - 14],
          [x, y - h + 8],
          [x + w * 0.24, y - h - 8],
          [x + w / 2, y - h + 16],
          [x + w / 2, y + 14],
        ]),
        paleStoneColor,
      ) +
      fillPath(rectPath(x + w * 0.2, y - h + 14, w * 0.3, h), shadeColor(paleStoneColor)) +
      drawStonework(x - w / 2, y - h + 10, w * 0.7, h, shadeColor(paleStoneColor, 0.4), random, {
        stone: 11,
        most: 0.7,
      }) +
      fillPath(rectPath(x - 5, y - h * 0.66, 9, 24), inkColor);
    return (
      drawCliff(peak, rockColors.grey, random, { slab: [26, 64] }) +
      curtain([-194, -166], [-116, -270], 46) +
      curtain([-60, -328], [66, -334], 50) +
      curtain([118, -268], [206, -184], 46) +
      tower(-206, -160, 58, 92) +
      tower(-84, -306, 62, 118) +
      tower(92, -306, 58, 96) +
      tower(212, -176, 54, 84)
    );
  });

/** The round cove of Bolata between red cliffs, seen from above. */
export const bolataBay = (): FigureDrawing =>
  createFigure(1240, 440, (random) => {
    const sea = registerPrintColor('#2F8A98', 'paper');
    const plateau = '#8E9A54';
    const left: readonly Point[] = [
      [-104, -386],
      [-160, -346],
      [-290, -326],
      [-386, -264],
      [-430, -176],
      [-640, -130],
      [-640, 0],
      [-420, -46],
      [-330, -130],
      [-280, -200],
      [-190, -250],
      [-92, -320],
    ];
    const right: readonly Point[] = [
      [150, -392],
      [196, -344],
      [300, -330],
      [392, -276],
      [452, -170],
      [640, -140],
      [640, -10],
      [430, -40],
      [340, -140],
      [270, -212],
      [196, -250],
      [136, -330],
    ];
    const boat = (x: number, y: number, color: string) =>
      placeDrawing(
        x,
        y,
        0.5,
        fillPath('M-70 -20Q0 -6 72 -24L54 14H-50Z', color) + fillPath(rectPath(-46, -8, 90, 5), white),
      );
    return (
      fillPath(rectPath(-640, -436, 1280, 400), sea) +
      fillPath(
        createArray(90, () =>
          taperedStroke(-600 + random() * 1160, -430 + random() * 330, 0, 30 + random() * 60, 2.6),
        ).join(''),
        '#9CD0CC',
      ) +
      fillPath('M-640 -424L-130 -408L-104 -386L-160 -346L-290 -326L-386 -264L-430 -176L-640 -130Z', plateau) +
      fillPath('M640 -430L170 -412L150 -392L196 -344L300 -330L392 -276L452 -170L640 -140Z', plateau) +
      drawCliff(left, rockColors.red, random, { slab: [26, 60] }) +
      drawCliff(right, rockColors.red, random, { slab: [26, 60] }) +
      fillPath('M-400 -50Q-210 -112 0 -108Q220 -114 410 -46L420 20H-420Z', '#EBD7A2') +
      strokePath('M-392 -56Q-206 -118 0 -114Q216 -120 402 -52', white, 7) +
      boat(-150, -60, '#3C5F86') +
      boat(-40, -44, '#B3402C') +
      boat(120, -58, '#F1DDAE') +
      fillPath('M-640 20V-24Q-420 -56 -250 -24Q0 12 260 -24Q440 -56 640 -30V20Z', '#6F8444') +
      fillPath(
        createArray(80, () =>
          taperedStroke(-620 + random() * 1240, 16, -1.57 + (random() - 0.5) * 0.6, 40, 3.4),
        ).join(''),
        leafHighlight,
      )
    );
  });

/** Perperikon: a rocky hill with streets, roofless halls and a stair to the palace cut into it. */
export const perperikonHill = (): FigureDrawing =>
  createFigure(860, 400, (random) => {
    const sand = rockColors.sand;
    const dark = shadeColor(sand.rock, 0.62);
    const terrace = (left: number, right: number, foot: number, top: number) =>
      drawCliff(
        [
          [left, foot],
          [left + 16, top + 18],
          [left + 46, top],
          [right - 60, top + 4],
          [right - 12, top + 20],
          [right, foot],
        ],
        sand,
        random,
        { slab: [34, 84] },
      );
    const hall = (x: number, y: number, w: number, h: number) =>
      fillPath(rectPath(x, y - h, w, h), dark) +
      fillPath(rectPath(x - 5, y - h - 6, w + 10, 7), sand.light) +
      fillPath(rectPath(x + w * 0.36, y - h * 0.74, w * 0.28, h * 0.74), inkColor);
    const bushes = createArray(26, (i) =>
      placeDrawing(
        -400 + i * 32 + random() * 14,
        [-2, -96, -190, -268][i % 4]! + 8,
        1,
        fillPath('M-20 0Q-24 -24 0 -28Q24 -24 20 0Z', leafColor) +
          fillPath(taperedStroke(-10, -16, 0.3, 16, 3), leafHighlight),
      ),
    ).filter((_, i) => i % 4 === 0 || (i > 7 && i < 20));
    return (
      fillPath('M-430 0Q-380 -150 -230 -230Q-120 -330 20 -336Q170 -330 260 -230Q390 -140 430 0Z', '#8C8A4E') +
      terrace(-60, 250, -240, -336) +
      // palace wall on the top of the hill
      fillPath('M-14 -332V-386H30V-366H84V-400H132V-360H176V-374H214V-332Z', paleStoneColor) +
      drawStonework(-10, -364, 214, 30, shadeColor(paleStoneColor, 0.4), random, { stone: 14, most: 0.7 }) +
      fillPath(rectPath(98, -374, 18, 42), inkColor) +
      terrace(-210, 350, -166, -262) +
      terrace(-390, 330, -70, -176) +
      terrace(-430, 430, 0, -84) +
      bushes.join('') +
      hall(150, -262, 70, 40) +
      hall(-20, -258, 54, 34) +
      hall(-176, -172, 88, 56) +
      hall(206, -176, 96, 60) +
      hall(120, -172, 50, 36) +
      hall(-346, -80, 104, 66) +
      hall(-210, -78, 54, 40) +
      hall(150, -78, 66, 44) +
      hall(250, -84, 112, 58) +
      // stair
      fillPath(
        'M-130 0Q-60 -80 -66 -130Q-60 -190 30 -262H72Q0 -190 -6 -130Q10 -70 -40 0Z',
        shadeColor(sand.rock, 0.34),
      ) +
      fillPath(
        createArray(19, (i) =>
          rectPath(
            [-118, -96, -78, -64, -56, -54, -55, -56, -57, -58, -54, -48, -38, -26, -12, 2, 16, 30, 40][i]!,
            -10 - i * 13.4,
            62,
            5,
          ),
        ).join(''),
        sand.light,
      )
    );
  });

/** The long cliff of Madara with a hollow at its foot, where people sit at concerts. */
export const madaraCliff = (): FigureDrawing =>
  createFigure(1300, 560, (random) => {
    const rock = rockColors.sand;
    const hollow = 'M-470 0Q-500 -120 -380 -186Q-200 -262 40 -256Q300 -250 420 -176Q520 -110 490 0Z';
    const nymph = (x: number) =>
      placeDrawing(
        x,
        -54,
        0.9,
        fillPath('M-13 0Q-10 -34 -6 -46H8Q14 -30 15 0Z', white) +
          fillPath('M-8 -56a8 8 0 1 1 17 0a8 8 0 1 1 -17 0Z', white) +
          strokePath('M-6 -44L-22 -62M8 -44L24 -62', white, 5),
      );
    return (
      drawCliff(
        [
          [-650, 0],
          [-650, -500],
          [-520, -520],
          [-360, -506],
          [-200, -532],
          [20, -520],
          [220, -540],
          [400, -516],
          [560, -530],
          [650, -512],
          [650, 0],
        ],
        rock,
        random,
        { slab: [40, 100] },
      ) +
      fillPath(
        createArray(24, (i) => taperedStroke(-640 + i * 54, -512 + (i % 3) * 6, 0, 60, 16)).join(''),
        leafColor,
      ) +
      fillPath(hollow, shadeColor(rock.rock, 0.6)) +
      fillPath('M-430 0Q-450 -96 -340 -150Q-180 -214 40 -210Q280 -204 390 -140Q470 -88 446 0Z', '#4A342C') +
      fillPath(
        createArray(17, (i) =>
          taperedStroke(-340 + i * 42, -170 - Math.sin((i / 16) * 3.1) * 30, 1.57, 40 + (i % 3) * 24, 3),
        ).join(''),
        '#9CC4C4',
      ) +
      fillPath('M-190 -44Q0 -70 190 -44L210 -22H-210Z', '#4F8A98') +
      [-60, 0, 60].map(nymph).join('') +
      // rows of benches with an audience
      createArray(3, (row) =>
        fillPath(rectPath(-250 - row * 34, -26 + row * 14, 500 + row * 68, 8), paleStoneColor),
      ).join('')
    );
  });

/** The Three Brothers, rocks near Aytos. In the legend they were men who defended the town. */
export const aytosBrotherRocks = (): FigureDrawing =>
  createFigure(600, 420, (random) => {
    const brother = (x: number, y: number, s: number) => {
      const place = (px: number, py: number): Point => [x + px * s, y + py * s];
      const body: readonly Point[] = (
        [
          [-92, 0],
          [-84, -120],
          [-88, -210],
          [-58, -246],
          [-30, -256],
          [-36, -300],
          [-28, -338],
          [2, -352],
          [32, -336],
          [38, -298],
          [30, -256],
          [62, -242],
          [86, -204],
          [82, -110],
          [96, 0],
        ] as const
      ).map(([px, py]) => place(px, py));
      const mark = (px: number, py: number, w: number, h: number) => {
        const [mx, my] = place(px, py);
        return rectPath(mx, my, w * s, h * s);
      };
      return (
        drawCliff(body, rockColors.brown, random, { slab: [30, 60] }) +
        // forehead, nose and beard
        fillPath(
          mark(-24, -312, 20, 6) + mark(6, -312, 20, 6) + mark(-3, -306, 8, 22) + mark(-14, -276, 30, 6),
          inkColor,
        )
      );
    };
    return (
      brother(-170, -8, 0.94) +
      brother(176, -4, 0.88) +
      brother(0, 0, 1.16) +
      fillPath(`M-300 8Q-200 ${formatSvgNumber(-34)} -60 -16Q80 ${formatSvgNumber(-36)} 300 8Z`, '#7C8A4E')
    );
  });

/** A statue of Orpheus with his lyre on a rock. */
export const orpheusStatue = (): FigureDrawing =>
  createFigure(190, 250, () => {
    const skin = '#E0A878';
    const cloth = '#F4E9CC';
    const edge = `stroke="${inkColor}" stroke-width="5" stroke-linejoin="round"`;
    return (
      fillPath('M-84 0L-74 -58L-10 -70L46 -56L56 0Z', stoneColor, edge) +
      fillPath('M-46 -60Q-60 -130 -34 -164H10Q34 -130 24 -92L66 -76L72 -10H50L44 -50L-20 -50Z', cloth, edge) +
      fillPath('M52 -12H76V0H46Z', skin, edge) +
      fillPath('M-36 -160L30 -122L24 -108L-40 -130Z', skin, edge) +
      fillPath('M-34 -186a22 24 0 1 1 44 0a22 24 0 1 1 -44 0Z', skin, edge) +
      fillPath('M-38 -182Q-44 -220 -10 -218Q16 -216 12 -190Q-2 -204 -18 -198Q-22 -170 -42 -158Z', '#4A2C24') +
      fillPath(
        createArray(7, (i) => taperedStroke(-36 + i * 7, -202 - (i % 2) * 6, -0.6, 14, 5)).join(''),
        leafColor,
      ) +
      strokePath('M34 -104Q14 -150 34 -176M74 -104Q94 -150 74 -176M30 -162H78', inkColor, 13) +
      strokePath('M34 -104Q14 -150 34 -176M74 -104Q94 -150 74 -176M30 -162H78', '#D9A93A', 7) +
      fillPath('M30 -108H78Q74 -86 54 -84Q34 -86 30 -108Z', '#D9A93A', edge) +
      fillPath(createArray(5, (i) => rectPath(40 + i * 6.4, -160, 2, 54)).join(''), white)
    );
  });

/** Hotalich: the low walls of an excavated town on a wooded ridge, with crosses on its graves. */
export const hotalichRuins = (): FigureDrawing =>
  createFigure(900, 380, (random) => {
    const leaves = ['#B9683F', '#C98A3A', '#8A6A34', '#A8502F'];
    const oak = (x: number, y: number, s: number, i: number) =>
      placeDrawing(
        x,
        y,
        s,
        fillPath(rectPath(-6, -40, 12, 42), '#4A2C24') +
          fillPath(
            'M-44 -30Q-62 -70 -30 -92Q-10 -124 22 -104Q60 -96 48 -56Q44 -26 0 -28Q-30 -18 -44 -30Z',
            leaves[i % 4]!,
          ) +
          fillPath(
            createArray(7, () => taperedStroke(-34 + random() * 60, -90 + random() * 50, 0.5, 16, 3)).join(
              '',
            ),
            '#E8B870',
          ),
      );
    const low = (points: readonly Point[], height: number) =>
      points
        .slice(1)
        .map(([x, y], i) => {
          const [px, py] = points[i]!;
          return (
            fillPath(
              polygonPath([
                [px, py],
                [px, py - height],
                [x, y - height],
                [x, y],
              ]),
              i % 2 ? shadeColor(paleStoneColor, 0.2) : paleStoneColor,
              `stroke="${inkColor}" stroke-width="2.6"`,
            ) +
            fillPath(
              createArray(Math.round(Math.abs(x - px) / 14), () => {
                const t = random();
                return rectPath(
                  px + (x - px) * t - 5,
                  py + (y - py) * t - height * (0.2 + random() * 0.6),
                  11,
                  3,
                );
              }).join(''),
              shadeColor(paleStoneColor, 0.5),
            )
          );
        })
        .join('');
    const grave = (x: number, y: number) =>
      fillPath(
        `M${x - 5} ${y}V${y - 22}H${x - 16}V${y - 32}H${x - 5}V${y - 46}H${x + 5}V${y - 32}H${x + 16}V${y - 22}H${x + 5}V${y}Z`,
        white,
        `stroke="${inkColor}" stroke-width="3"`,
      );
    const ridge = 'M-450 0Q-420 -150 -270 -212Q-120 -300 40 -300Q210 -290 310 -210Q430 -130 450 0Z';
    const at0 = (count: number, y: (t: number) => number, s: number) =>
      createArray(count, (i) => {
        const t = (i + 0.5) / count;
        return oak(-430 + t * 860, y(t), s * (0.8 + random() * 0.4), i);
      }).join('');
    return (
      at0(17, (t) => -30 - Math.sin(t * 3.14) * 270, 0.72) +
      fillPath(ridge, '#9A8A4A') +
      fillPath(
        createArray(90, () => taperedStroke(-330 + random() * 660, -30 - random() * 180, 0.2, 24, 3)).join(
          '',
        ),
        '#C9A85A',
      ) +
      low(
        [
          [-250, -196],
          [-120, -246],
          [40, -262],
          [190, -236],
          [290, -176],
        ],
        30,
      ) +
      // church without a roof, with its apse to the east
      low(
        [
          [70, -176],
          [170, -166],
          [206, -186],
          [170, -208],
          [70, -214],
        ],
        20,
      ) +
      [-200, -160, -120].map((x, i) => grave(x, -150 - (i % 2) * 18)).join('') +
      [-80, -40, 0].map((x, i) => grave(x, -196 - (i % 2) * 14)).join('') +
      low(
        [
          [-420, -40],
          [-300, -92],
          [-70, -104],
        ],
        52,
      ) +
      low(
        [
          [70, -104],
          [280, -92],
          [420, -36],
        ],
        52,
      ) +
      // open gate between two ruined towers
      fillPath(
        rectPath(-86, -190, 54, 96) + rectPath(32, -190, 54, 96),
        paleStoneColor,
        `stroke="${inkColor}" stroke-width="4"`,
      ) +
      drawStonework(-84, -186, 48, 90, shadeColor(paleStoneColor, 0.5), random, { stone: 13, most: 0.8 }) +
      drawStonework(34, -186, 48, 90, shadeColor(paleStoneColor, 0.5), random, { stone: 13, most: 0.8 }) +
      fillPath('M-32 -96H32L90 0H-70Z', '#E3CBA0') +
      oak(-340, -20, 0.9, 1) +
      oak(350, -14, 0.95, 0) +
      oak(-170, -10, 0.7, 3)
    );
  });
