import {
  placeDrawing,
  drawCircle,
  fillPath,
  taperedStroke,
  strokePath,
  formatSvgNumber,
  rectPath,
  createArray,
} from '../../kit';
import { cream, darkStrokeColor, goldColor, inkColor, lightStrokeColor, white, woodColor } from '../colors';
import { createFigure, markAsSmallFigure, createSmallFigure, type FigureDrawing } from '../figure';
import { sheep } from '../animals';
import { drawInkOutlinedShape } from '../parts';

const sleeper = 'M-9 0L-7 14Q-26 20 -28 70Q-24 120 0 138Q24 120 28 70Q26 20 7 14L9 0Z';

/** Bats that hang close together, wrapped in their wings. */
export const sleepingBats = (count = 9): FigureDrawing =>
  markAsSmallFigure(
    createFigure(
      count * 44 + 40,
      230,
      (random) =>
        fillPath(
          `M${formatSvgNumber(-count * 22 - 30)} -236H${formatSvgNumber(count * 22 + 30)}L${formatSvgNumber(count * 22 + 10)} -196Q0 -176 ${formatSvgNumber(-count * 22 - 10)} -200Z`,
          '#4E443E',
        ) +
        createArray(count, (i) => {
          const x = (i - (count - 1) / 2) * 44 + (random() - 0.5) * 12;
          const s = 0.86 + random() * 0.3;
          return placeDrawing(
            x,
            -200 + (i % 3) * 8,
            s,
            drawInkOutlinedShape(sleeper, i % 2 ? '#4A3A36' : '#5E4A42', 3) +
              fillPath(taperedStroke(-14, 30, 1.5, 76, 5) + taperedStroke(13, 30, 1.64, 76, 5), inkColor) +
              drawInkOutlinedShape('M-14 124Q-16 150 0 156Q16 150 14 124L10 138H-10Z', '#7A5E50', 2.6) +
              drawCircle(-5, 140, 2, white) +
              drawCircle(5, 140, 2, white),
          );
        }).join(''),
    ),
  );

/** The locks of a mane from the ears down the neck. */
const maneLocks = createArray(13, (i) => {
  const t = i / 12;
  return [-30 - 150 * t ** 0.8, -392 + 400 * t, 2.42 - 0.4 * t, 170 + 40 * Math.sin(i * 2.1)] as const;
});

const wings =
  'M0 -6Q-14 -30 -8 -44L-4 -38H4L8 -44Q14 -30 0 -6ZM0 -4Q-18 -28 -14 -34Q-54 -70 -98 -46Q-76 -38 -76 -14Q-56 -28 -42 -6Q-22 -20 0 10Q22 -20 42 -6Q56 -28 76 -14Q76 -38 98 -46Q54 -70 14 -34Q18 -28 0 -4Z';

/** Bats that leave their cave in a long ribbon at dusk. */
export const batSwarm = (count = 26): FigureDrawing =>
  createFigure(700, 420, (random) =>
    createArray(count, (i) => {
      const t = i / count;
      const x = -320 + t * 640;
      const y = -60 - Math.sin(t * 3.6) * 190 - t * 110 + (random() - 0.5) * 90;
      return placeDrawing(
        x,
        y,
        0.2 + t * 0.5 * random() + 0.08,
        fillPath(wings, inkColor),
        (random() - 0.5) * 60,
      );
    }).join(''),
  );

/** A bear standing upright on its hind legs. */
export const standingBear = (coat = '#6E4B33'): FigureDrawing =>
  createSmallFigure(
    230,
    380,
    (random) =>
      drawInkOutlinedShape(
        'M-66 0Q-70 -40 -58 -80Q-96 -160 -70 -236Q-60 -262 -40 -272Q-48 -300 -34 -316Q-40 -340 -24 -344Q-14 -344 -10 -334H18Q22 -346 34 -344Q48 -336 40 -316L66 -296Q72 -284 60 -278L40 -270Q64 -262 74 -232Q98 -220 96 -176L78 -150L64 -170L66 -190Q92 -130 62 -80Q72 -40 68 0H14L8 -44H-6L-12 0Z',
        coat,
      ) +
      fillPath(
        'M-30 -240Q0 -256 30 -240Q54 -170 30 -96Q0 -80 -26 -96Q-50 -170 -30 -240Z',
        lightStrokeColor(coat, 0.26),
      ) +
      fillPath(
        createArray(34, () =>
          taperedStroke(-60 + random() * 110, -240 + random() * 200, 1.3 + random() * 0.5, 24, 3.4),
        ).join(''),
        darkStrokeColor(coat, 0.5),
      ) +
      fillPath(createArray(4, (i) => taperedStroke(62 + i * 8, -166, 1.4, 18, 3)).join(''), cream) +
      drawCircle(10, -314, 5, inkColor) +
      drawCircle(11, -315, 1.8, white) +
      drawCircle(62, -288, 7, inkColor) +
      fillPath(taperedStroke(28, -282, 0.1, 30, 3), inkColor),
  );

export const bearWithCub = (): FigureDrawing =>
  createSmallFigure(400, 210, (random) => {
    const one = (coat: string) =>
      drawInkOutlinedShape(
        'M-110 0Q-118 -40 -112 -80Q-106 -140 -40 -146Q10 -150 40 -130L56 -150Q54 -170 68 -170Q78 -170 80 -160Q100 -160 108 -138L134 -120Q138 -106 120 -104L92 -92Q86 -74 84 -50L86 0H46L40 -40Q10 -30 -36 -38L-40 0H-78L-80 -40L-74 0Z',
        coat,
      ) +
      fillPath(
        createArray(30, () =>
          taperedStroke(-96 + random() * 140, -126 + random() * 70, 0.5 + random() * 0.5, 20, 3),
        ).join(''),
        lightStrokeColor(coat),
      ) +
      drawCircle(92, -138, 4, inkColor) +
      drawCircle(128, -114, 6, inkColor);
    return placeDrawing(-66, 0, 1, one('#5E3E2C')) + placeDrawing(122, 6, 0.46, one('#8A5E40'));
  });

/** The head of a stag over a bush. Like the other heads it continues below the ground, where the frame cuts it off. */
export const stagHead = (coat = '#8A5A3C'): FigureDrawing =>
  createSmallFigure(400, 470, () => {
    const antler = (side: 1 | -1) =>
      `<g transform="scale(${side} 1)">${strokePath('M26 -250Q70 -300 110 -330Q170 -370 150 -460M84 -312Q90 -370 76 -410M128 -346Q190 -350 196 -400M56 -284Q110 -280 130 -296', inkColor, 19, 'stroke-linecap="round"') + strokePath('M26 -250Q70 -300 110 -330Q170 -370 150 -460M84 -312Q90 -370 76 -410M128 -346Q190 -350 196 -400M56 -284Q110 -280 130 -296', '#B98A5E', 11, 'stroke-linecap="round"')}</g>`;
    return (
      antler(1) +
      antler(-1) +
      drawInkOutlinedShape('M-130 160L-120 0Q-110 -120 -54 -150H54Q110 -120 120 0L130 160Z', coat) +
      drawInkOutlinedShape(
        'M-52 -226Q-110 -260 -130 -230Q-116 -196 -56 -196ZM52 -226Q110 -260 130 -230Q116 -196 56 -196Z',
        coat,
      ) +
      drawInkOutlinedShape(
        'M-56 -232Q-40 -262 0 -262Q40 -262 56 -232Q58 -180 34 -130Q30 -94 0 -92Q-30 -94 -34 -130Q-58 -180 -56 -232Z',
        coat,
      ) +
      fillPath('M-22 -120Q0 -134 22 -120Q20 -98 0 -96Q-20 -98 -22 -120Z', inkColor) +
      fillPath('M-14 -250Q0 -256 14 -250L8 -140H-8Z', lightStrokeColor(coat, 0.35)) +
      drawCircle(-36, -202, 8, inkColor) +
      drawCircle(36, -202, 8, inkColor) +
      drawCircle(-34, -205, 2.6, white) +
      drawCircle(38, -205, 2.6, white) +
      fillPath(
        createArray(11, (i) => taperedStroke(-80 + i * 16, -110 + Math.abs(i - 5) * 12, 1.57, 60, 5)).join(
          '',
        ),
        lightStrokeColor(coat, 0.3),
      )
    );
  });

export const doeAndFawn = (coat = '#A06A44'): FigureDrawing =>
  createSmallFigure(380, 250, () => {
    const one = (spots: boolean) =>
      fillPath(
        'M-66 0L-62 -70L-78 -96Q-84 -130 -56 -136H30Q50 -150 56 -190L66 -214Q58 -238 48 -244Q66 -246 76 -226Q92 -240 98 -230Q96 -216 86 -210L112 -188Q110 -178 96 -180L82 -182Q78 -140 58 -110L54 -70L58 0H46L38 -74Q0 -66 -34 -76L-48 -60L-54 0Z',
        coat,
      ) +
      fillPath('M-80 -126Q-96 -120 -90 -100Q-78 -104 -74 -114Z', white) +
      fillPath(
        taperedStroke(-56, -126, 0.04, 70, 4) + taperedStroke(60, -190, 1.7, 50, 4),
        lightStrokeColor(coat),
      ) +
      drawCircle(88, -202, 3.4, inkColor) +
      (spots
        ? createArray(9, (i) =>
            drawCircle(-52 + (i % 5) * 18, -118 + Math.floor(i / 5) * 18, 4.4, cream),
          ).join('')
        : '');
    return placeDrawing(-60, 0, 1, one(false)) + placeDrawing(124, 6, 0.6, one(true));
  });

/** The leading ram of a flock, with its bell. */
export const leadingRam = (): FigureDrawing =>
  createSmallFigure(
    340,
    320,
    (random) =>
      drawInkOutlinedShape('M-170 140L-160 0Q-170 -160 -90 -176H60Q140 -150 140 0L150 140Z', white) +
      fillPath(
        createArray(46, () => {
          const [x, y] = [-140 + random() * 240, -150 + random() * 140];
          return `M${formatSvgNumber(x - 14)} ${formatSvgNumber(y)}q14 -18 28 0q-14 -6 -28 0Z`;
        }).join(''),
        '#B9A98A',
      ) +
      drawInkOutlinedShape(
        'M0 -230Q10 -286 70 -288Q128 -280 132 -224Q120 -150 76 -130Q30 -150 0 -230Z',
        '#4A3A36',
      ) +
      [1, -1]
        .map((side) => {
          const curl = `M${66 + side * 20} -280Q${66 + side * 110} -330 ${66 + side * 130} -240Q${66 + side * 130} -170 ${66 + side * 80} -180Q${66 + side * 56} -196 ${66 + side * 82} -216`;
          return (
            strokePath(curl, inkColor, 40, 'stroke-linecap="round"') +
            strokePath(curl, '#D8B98A', 30, 'stroke-linecap="round"') +
            strokePath(curl, '#A98458', 4, 'stroke-dasharray="4 13"')
          );
        })
        .join('') +
      drawCircle(40, -228, 7, '#E8CF83') +
      drawCircle(92, -228, 7, '#E8CF83') +
      fillPath(rectPath(36, -229, 9, 3) + rectPath(88, -229, 9, 3), inkColor) +
      fillPath(taperedStroke(54, -152, 0.2, 24, 5), '#D9A070') +
      strokePath('M10 -130Q70 -90 120 -130', '#8E2F26', 11) +
      drawInkOutlinedShape('M46 -108H88L98 -46H36Z', '#C8A84E') +
      fillPath(rectPath(62, -46, 10, 12), inkColor),
  );

/** A shepherd in his cloak with a dog, behind his flock. */
export const shepherdWithFlock = ({ count = 9 }: { count?: number } = {}): FigureDrawing =>
  createSmallFigure(
    560,
    210,
    (random) =>
      createArray(count, (i) =>
        placeDrawing(
          -250 + (i % 5) * 62 + Math.floor(i / 5) * 26,
          -26 + Math.floor(i / 5) * 26,
          0.8,
          sheep().draw(random),
        ),
      ).join('') +
      drawInkOutlinedShape('M140 0Q120 -110 160 -146H200Q240 -110 226 0Z', '#5A4A42') +
      fillPath(
        createArray(11, (i) => taperedStroke(146 + i * 7, -120 + (i % 3) * 14, 1.57, 100, 3.4)).join(''),
        '#8A7462',
      ) +
      drawCircle(180, -162, 19, '#D9A070', `stroke="${inkColor}" stroke-width="3"`) +
      drawInkOutlinedShape('M158 -166Q158 -206 180 -206Q202 -206 202 -166Q180 -176 158 -166Z', inkColor, 2) +
      strokePath('M244 4L232 -180Q232 -200 250 -196', woodColor, 7) +
      placeDrawing(
        80,
        4,
        1,
        fillPath(
          'M-36 0L-32 -30Q-50 -46 -58 -66Q-40 -52 -26 -50H14L24 -66L34 -60L48 -52L44 -44L30 -40L24 -26L26 0H16L12 -24H-20L-26 0Z',
          '#8A7A64',
        ),
      ),
  );

/** A horse with its head down in the grass. */
export const grazingHorse = (coat = '#8A5A3C'): FigureDrawing =>
  createSmallFigure(
    270,
    170,
    () =>
      fillPath('M-70 -70L-56 0H-70L-84 -60ZM40 -70L50 0H38L26 -60Z', darkStrokeColor(coat, 0.5)) +
      fillPath(
        'M-96 -130Q-126 -110 -118 -50Q-110 -30 -102 -24Q-100 -60 -92 -90ZM70 -130Q110 -110 122 -60L104 -70Q90 -100 64 -112Z',
        darkStrokeColor(coat, 0.72),
      ) +
      fillPath(
        'M-90 0L-86 -40L-100 -80Q-104 -132 -70 -142Q-30 -150 20 -136Q70 -140 96 -104L126 -50Q136 -24 126 -6Q112 0 104 -12L96 -40Q84 -70 66 -78L58 -60L56 0H42L38 -62Q-10 -52 -54 -66L-70 -40L-76 0Z',
        coat,
      ) +
      fillPath(
        taperedStroke(-80, -130, 0.05, 90, 4.4) +
          taperedStroke(-88, -100, 0.4, 40, 4) +
          taperedStroke(80, -110, 0.9, 50, 4),
        lightStrokeColor(coat),
      ) +
      drawCircle(112, -36, 3.4, inkColor),
  );

/** The head and neck of a horse with its mane in the wind. */
export const horseHead = (coat = '#8A4A30', mane = '#33241F'): FigureDrawing =>
  createSmallFigure(
    400,
    430,
    () =>
      drawInkOutlinedShape(
        'M-200 180L-180 0Q-170 -190 -60 -300Q-46 -360 -30 -384L-10 -424L10 -376Q50 -360 74 -310L150 -210Q164 -170 140 -156Q110 -146 90 -176L40 -200Q30 -120 66 0L90 180Z',
        coat,
        5,
      ) +
      fillPath(
        'M-14 -392Q-96 -400 -150 -290Q-214 -170 -222 180H-150Q-150 -60 -96 -196Q-66 -270 -14 -392Z',
        mane,
      ) +
      fillPath(
        maneLocks.map(([x, y, angle, length]) => taperedStroke(x, y, angle, length, 36, -30)).join(''),
        mane,
      ) +
      fillPath(taperedStroke(-16, -396, 0.9, 84, 15, -8) + taperedStroke(-12, -398, 1.3, 66, 12, -6), mane) +
      fillPath(
        maneLocks
          .map(([x, y, angle, length]) => taperedStroke(x + 14, y + 12, angle - 0.06, length * 0.8, 5, -24))
          .join(''),
        lightStrokeColor(mane, 0.3),
      ) +
      fillPath(
        taperedStroke(-20, -300, 1.9, 190, 9) +
          taperedStroke(10, -240, 1.7, 150, 8) +
          taperedStroke(60, -300, 0.9, 90, 6),
        lightStrokeColor(coat, 0.4),
      ) +
      drawCircle(34, -308, 10, inkColor) +
      drawCircle(37, -311, 3.4, white) +
      fillPath(taperedStroke(122, -186, 1.2, 18, 7), inkColor) +
      strokePath('M84 -180Q104 -220 90 -276M20 -360Q40 -280 88 -250', '#C8A84E', 8),
  );

/** Trout above pebbles. */
export const troutShoal = (count = 5, color = '#7A8A62'): FigureDrawing =>
  createSmallFigure(560, 280, () =>
    createArray(count, (i) => {
      const [x, y, s] = [
        -170 + (i % 3) * 170 + Math.floor(i / 3) * 80,
        -70 - Math.floor(i / 3) * 110 + (i % 3) * -18,
        0.8 + (i % 2) * 0.3,
      ] as const;
      return placeDrawing(
        x,
        y,
        s,
        fillPath('M-66 0L-98 -30Q-88 0 -98 30Z', darkStrokeColor(color, 0.4)) +
          `<path d="M-74 0Q-20 -44 40 -28Q74 -18 86 2Q70 22 30 28Q-24 34 -74 0Z" fill="${color}" stroke="${inkColor}" stroke-width="3"/>` +
          fillPath('M-60 8Q0 24 80 6Q60 24 30 28Q-20 32 -60 8Z', cream) +
          fillPath(
            createArray(9, (k) => `M${-36 + k * 11} ${-14 + (k % 3) * 8}a3 3 0 1 0 6 0a3 3 0 1 0 -6 0Z`).join(
              '',
            ),
            '#A33A2A',
          ) +
          drawCircle(64, -6, 5, inkColor),
      );
    }).join(''),
  );

/** A bird of prey with its wings spread, seen from below. */
export const soaringEagle = (feathers = '#4A3A32', head = cream): FigureDrawing =>
  createSmallFigure(
    520,
    200,
    () =>
      drawInkOutlinedShape(
        'M0 -60Q-60 -130 -150 -136L-258 -184L-230 -150L-256 -146L-222 -124L-246 -112L-206 -100L-224 -84L-180 -84Q-90 -60 -24 -34L-30 0L0 -14L30 0L24 -34Q90 -60 180 -84L224 -84L206 -100L246 -112L222 -124L256 -146L230 -150L258 -184L150 -136Q60 -130 0 -60Z',
        feathers,
      ) +
      fillPath(
        createArray(16, (i) =>
          taperedStroke((i < 8 ? -1 : 1) * (40 + (i % 8) * 20), -72 - (i % 8) * 7, i < 8 ? 2.5 : 0.64, 40, 5),
        ).join(''),
        lightStrokeColor(feathers, 0.4),
      ) +
      drawInkOutlinedShape('M-13 -60Q-16 -96 0 -98Q16 -96 13 -60Z', head, 3.4) +
      fillPath('M-5 -96L0 -116L5 -96Z', '#D9A93A'),
  );

/** A stag with large antlers, standing or lying in the grass. */
export const stagWithAntlers = ({
  coat = '#8A5A3C',
  lying = false,
}: { coat?: string; lying?: boolean } = {}): FigureDrawing =>
  createSmallFigure(360, lying ? 330 : 420, () => {
    const antler = (x: number, far: boolean) => {
      const path = `M${x} -262Q${x - 46} -306 ${x - 22} -392M${x - 26} -304Q${x - 60} -316 ${x - 74} -350M${x - 32} -344Q${x + 4} -356 ${x + 14} -396M${x - 12} -278Q${x + 26} -282 ${x + 40} -316`;
      return (
        strokePath(path, inkColor, 17, 'stroke-linecap="round"') +
        strokePath(path, far ? '#A98458' : '#D8B98A', 9, 'stroke-linecap="round"')
      );
    };
    const neck =
      'M10 -150Q52 -170 62 -222Q54 -250 62 -262Q84 -284 104 -258L140 -228Q144 -214 126 -212L104 -212Q104 -150 70 -96L20 -90Z';
    const front =
      antler(104, true) +
      drawInkOutlinedShape(neck, coat, 4) +
      drawInkOutlinedShape('M66 -256Q40 -276 26 -264Q36 -244 64 -244Z', coat, 3.4) +
      fillPath(
        taperedStroke(52, -196, 1.9, 92, 15) + taperedStroke(70, -190, 1.8, 84, 10),
        darkStrokeColor(coat, 0.5),
      ) +
      drawCircle(100, -240, 4.4, inkColor) +
      drawCircle(137, -221, 5, inkColor) +
      antler(84, false);
    return lying
      ? placeDrawing(
          0,
          66,
          1,
          drawInkOutlinedShape('M-160 -66Q-176 -150 -100 -164H40Q96 -150 84 -66Z', coat, 4) +
            drawInkOutlinedShape(
              'M-150 -66Q-120 -110 -60 -92L-20 -66ZM44 -66Q70 -100 110 -88L150 -78V-66Z',
              coat,
              4,
            ) +
            fillPath(taperedStroke(-120, -148, 0.04, 140, 6), lightStrokeColor(coat)) +
            fillPath('M-160 -100Q-178 -96 -172 -78L-156 -82Z', white) +
            front,
        )
      : drawInkOutlinedShape(
          'M-104 0L-98 -70L-70 -80L-84 0ZM50 0L44 -84H72L68 0Z',
          darkStrokeColor(coat, 0.45),
          3.4,
        ) +
          drawInkOutlinedShape(
            'M-134 0L-126 -76L-142 -112Q-150 -160 -104 -166H20Q76 -150 66 -96L40 -74L34 0H14L8 -76Q-40 -62 -84 -78L-108 -50L-112 0Z',
            coat,
            4,
          ) +
          fillPath('M-144 -142Q-160 -136 -152 -112L-138 -120Z', white) +
          fillPath(
            taperedStroke(-112, -152, 0.04, 120, 6) + taperedStroke(-118, -120, 1.2, 40, 5),
            lightStrokeColor(coat),
          ) +
          front;
  });

/** A flock of sheep seen from above. */
export const sheepFromAbove = (count = 11): FigureDrawing =>
  createFigure(960, 640, (random) =>
    createArray(count, (i) => {
      const [x, y] = [-390 + (i % 4) * 250 + (Math.floor(i / 4) % 2) * 90, -540 + Math.floor(i / 4) * 220];
      const one =
        drawInkOutlinedShape(
          'M70 -24Q92 -34 118 -24Q142 -12 142 0Q142 12 118 24Q92 34 70 24Z',
          '#33272A',
          3,
        ) +
        fillPath('M104 -20L92 -52L118 -34ZM104 20L92 52L118 34Z', '#33272A') +
        drawInkOutlinedShape(
          `M-76 0${createArray(12, (k) => {
            const a = Math.PI + ((k + 1) / 12) * 2 * Math.PI;
            const [px, py] = [Math.cos(a) * 76, Math.sin(a) * 48];
            const b = a - 0.26;
            return `Q${formatSvgNumber(Math.cos(b) * 98)} ${formatSvgNumber(Math.sin(b) * 66)} ${formatSvgNumber(px)} ${formatSvgNumber(py)}`;
          }).join('')}Z`,
          white,
          3.4,
        ) +
        fillPath(
          createArray(12, () => {
            const [px, py] = [-54 + random() * 92, -28 + random() * 56];
            return `M${formatSvgNumber(px - 9)} ${formatSvgNumber(py)}q9 -13 18 0q-9 -5 -18 0Z`;
          }).join(''),
          '#B9A98A',
        );
      return placeDrawing(
        x + (random() - 0.5) * 70,
        y + (random() - 0.5) * 60,
        i === count - 1 ? 0.56 : 0.9 + random() * 0.16,
        one,
        -24 + (random() - 0.5) * 70,
      );
    }).join(''),
  );

/** Terns on the islet where they breed. */
export const ternColony = (): FigureDrawing =>
  createFigure(760, 400, (random) => {
    const sitting = (x: number, y: number, s: number) =>
      placeDrawing(
        x,
        y,
        [s, Math.abs(s)],
        fillPath(rectPath(-10, -18, 4, 18) + rectPath(8, -18, 4, 18), inkColor) +
          drawInkOutlinedShape(
            'M-112 -34L-40 -66Q-10 -84 26 -76Q50 -74 58 -56Q40 -16 0 -14Q-40 -14 -112 -34Z',
            white,
            3,
          ) +
          fillPath('M-108 -35L-36 -60Q0 -62 14 -46Q-30 -30 -108 -35Z', '#B9B6AC') +
          fillPath('M16 -78L4 -90L30 -86Q58 -86 60 -66L26 -70Z', inkColor) +
          fillPath('M58 -66L92 -58L58 -56Z', inkColor) +
          fillPath('M84 -60L92 -58L84 -56Z', goldColor) +
          drawCircle(46, -69, 2, white),
      );
    const flying = (x: number, y: number, s: number) =>
      placeDrawing(
        x,
        y,
        [s, Math.abs(s)],
        drawInkOutlinedShape(
          'M-130 -8L-60 -10L-20 -16Q-40 -70 -96 -110Q-20 -92 16 -26Q66 -80 136 -90Q84 -56 50 -8Q30 12 -20 8L-60 0Z',
          white,
          3,
        ) +
          fillPath('M26 -24Q52 -30 60 -10L34 -12Z', inkColor) +
          fillPath('M58 -12L88 0L56 -3Z', inkColor) +
          fillPath('M-96 -110L-66 -96L-78 -90ZM136 -90L108 -80L116 -72Z', '#8A857C'),
      );
    return (
      drawInkOutlinedShape('M-370 6Q-330 -50 -180 -54Q40 -70 230 -50Q350 -40 372 6Z', '#D9BE8A', 4) +
      fillPath(
        createArray(60, () =>
          taperedStroke(-300 + random() * 580, -40 + random() * 36, 0, 16 + random() * 20, 6),
        ).join(''),
        '#A98A5C',
      ) +
      sitting(-230, -40, 0.8) +
      sitting(-70, -50, -0.76) +
      sitting(90, -50, 0.8) +
      sitting(250, -36, -0.84) +
      sitting(-150, -12, 1) +
      sitting(20, -8, -0.96) +
      sitting(170, -6, 1) +
      flying(-200, -250, 1.05) +
      flying(60, -320, -0.8) +
      flying(240, -220, 0.9)
    );
  });
