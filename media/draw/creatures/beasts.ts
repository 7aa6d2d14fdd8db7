/*
 * Builds seven beasts as strings of SVG shapes, joined in painting order, so a later part covers
 * an earlier one. The five serpents combine drawSerpentBody and drawDragonHead, and two of them
 * also get wings; the other two beasts have outlines of their own. One random generator runs
 * through a whole beast. Its numbers are used in the order of the calls, so moving, adding or
 * removing a call that draws from it changes the strokes that come after.
 */
import {
  placeDrawing,
  drawCircle,
  circlePath,
  fillPath,
  taperedStroke,
  strokePath,
  paletteColors,
  rectPath,
  createArray,
  type Point,
  type Random,
} from '../kit';
import { moustacheStyles } from '../people/hair';
import { flowerWreath, furCap } from '../people/headgear';
import { withMirrorImage, drawOutlinedShape, drawStrands } from '../people/strands';
import {
  drawSerpentBody,
  drawDragonHead,
  drawDragonWing,
  type DragonHeadLook,
  type SerpentColors,
} from './serpent';

const { ink, parchmentLight } = paletteColors;

/** Draws a beast centred on the origin, inside a circle of 290. Its body may go on below the picture. */
export type BeastDrawing = (random: Random) => string;

/**
 * Body and head of a serpent take the same set, so that the head matches the neck it sits on. The
 * crest color serves spikes, brow, beard and fins alike.
 */
const skinColors = {
  zmey: {
    skin: '#5F9150',
    shade: '#3A6238',
    light: '#A9C57A',
    belly: '#E3C26A',
    bellyShade: '#A07A34',
    crest: '#C4402E',
    eye: '#F8D068',
  },
  zmeyitsa: {
    skin: '#B4587E',
    shade: '#7C3358',
    light: '#E8A0B4',
    belly: '#F1DDAE',
    bellyShade: '#B98A5E',
    crest: '#2F8B8A',
    eye: '#8BE0C8',
  },
  lamya: {
    skin: '#C79A3C',
    shade: '#8C6420',
    light: '#F0D27C',
    belly: '#F1E4C4',
    bellyShade: '#B98A5E',
    crest: '#7A3A1E',
    eye: '#E0502C',
  },
  sura: {
    skin: '#6E8FA0',
    shade: '#405C70',
    light: '#BCD6DC',
    belly: '#E4E8DC',
    bellyShade: '#8CA0A4',
    crest: '#2F6570',
    eye: '#F8E068',
  },
  hala: {
    skin: '#5A5470',
    shade: '#36324A',
    light: '#A49CBC',
    belly: '#8C86A8',
    bellyShade: '#4E4866',
    crest: '#C9C4DC',
    eye: '#FFF0A0',
  },
} satisfies Record<string, SerpentColors>;

/** A winged dragon that breathes fire and protects a village from hail. */
const zmey: BeastDrawing = (random) =>
  placeDrawing(64, 40, [-0.86, 0.9], drawDragonWing('#B23A28', '#7E2320', '#5F9150')) +
  placeDrawing(84, 10, 0.86, drawDragonWing('#B23A28', '#7E2320', '#5F9150')) +
  drawSerpentBody(
    [
      [-190, 420],
      [-20, 330],
      [126, 268],
      [156, 170],
      [86, 78],
      [62, -10],
      [84, -70],
    ],
    [180, 92],
    skinColors.zmey,
    { belly: -1 },
  ) +
  placeDrawing(
    52,
    -84,
    0.92,
    drawDragonHead(skinColors.zmey, { horns: 'stag', beard: true, flame: true }, random),
  );

/** A female dragon of the mountain lakes. */
const zmeyitsa: BeastDrawing = (random) =>
  placeDrawing(70, 50, [-0.84, 0.9], drawDragonWing('#2F8B8A', '#1C5A62', '#B4587E')) +
  placeDrawing(90, 10, 0.84, drawDragonWing('#2F8B8A', '#1C5A62', '#B4587E')) +
  drawSerpentBody(
    [
      [230, 420],
      [60, 350],
      [-90, 280],
      [-60, 180],
      [60, 110],
      [80, 10],
      [70, -64],
    ],
    [150, 82],
    skinColors.zmeyitsa,
    { belly: -1, spikes: 0.8 },
  ) +
  placeDrawing(
    44,
    -80,
    0.94,
    drawDragonHead(skinColors.zmeyitsa, { horns: 'none', ears: true, lashes: true }, random),
  ) +
  placeDrawing(70, -84, 0.72, flowerWreath('#F4E9CC', '#F2B84E')(random), 8) +
  createArray(7, (i) =>
    drawCircle(
      36 + i * 16,
      66 + Math.sin((i / 6) * Math.PI) * 22,
      9,
      i === 3 ? '#C4402E' : '#E8CF83',
      `stroke="${ink}" stroke-width="4"`,
    ),
  ).join('');

/** A snake with three dog heads that keeps the springs shut. */
const lamya: BeastDrawing = (random) => {
  // All three heads start from this look; the middle one only adds a beard.
  const hound: DragonHeadLook = { horns: 'none', ears: true };
  const neck = (points: readonly Point[], width: readonly [number, number]) =>
    drawSerpentBody(points, width, skinColors.lamya, { belly: -1, spikes: 0.9 });
  // The middle neck comes last and so stands in front. It is also the largest, 190 wide at the
  // root against 130, with its head at 0.84 against 0.62. The right head has a negative horizontal
  // scale to face right, because drawDragonHead draws heads looking left. Each head follows its
  // own neck to cover the end of it.
  return (
    neck(
      [
        [120, 400],
        [150, 260],
        [196, 140],
        [170, 30],
        [150, -20],
      ],
      [130, 66],
    ) +
    placeDrawing(150, -30, [-0.62, 0.62], drawDragonHead(skinColors.lamya, hound, random), 14) +
    neck(
      [
        [-60, 400],
        [-90, 280],
        [-150, 190],
        [-130, 90],
        [-120, 50],
      ],
      [130, 66],
    ) +
    placeDrawing(-128, 44, 0.62, drawDragonHead(skinColors.lamya, hound, random), -10) +
    neck(
      [
        [20, 420],
        [40, 260],
        [96, 130],
        [44, 10],
        [54, -100],
      ],
      [190, 86],
    ) +
    placeDrawing(40, -112, 0.84, drawDragonHead(skinColors.lamya, { ...hound, beard: true }, random))
  );
};

/**
 * The surface hangs on y, and the shape runs from there down to 480, hiding what was painted
 * before it. The sea serpent relies on this: its rear coil begins and ends at 330, under the waves
 * at 190, while the front body passes before those and sinks behind the second waves at 246.
 */
const drawWaves = (y: number, color: string, crest: string, random: Random) =>
  drawOutlinedShape(
    `M-340 ${y}Q-300 ${y - 44} -250 ${y - 6}Q-220 ${y + 14} -180 ${y - 14}Q-130 ${y - 48} -80 ${y - 4}Q-40 ${y + 14} 0 ${y - 14}Q50 ${y - 46} 100 ${y - 4}Q140 ${y + 14} 180 ${y - 14}Q240 ${y - 44} 340 ${y}V480H-340Z`,
    color,
    ink,
    5,
  ) +
  fillPath(
    createArray(26, () =>
      taperedStroke(-320 + random() * 600, y + 20 + random() * 130, 0, 30 + random() * 50, 3.4),
    ).join(''),
    crest,
  );

/** A long grey sea serpent. */
const suraLamia: BeastDrawing = (random) =>
  drawSerpentBody(
    [
      [140, 330],
      [176, 190],
      [226, 140],
      [262, 220],
      [270, 330],
    ],
    [80, 60],
    skinColors.sura,
    { belly: 1 },
  ) +
  drawWaves(190, '#2F6570', '#6FA39A', random) +
  drawSerpentBody(
    [
      [-150, 420],
      [-130, 300],
      [10, 220],
      [110, 150],
      [76, 50],
      [60, -40],
    ],
    [190, 92],
    skinColors.sura,
    { belly: -1 },
  ) +
  placeDrawing(40, -60, 0.98, drawDragonHead(skinColors.sura, { horns: 'none', fins: true }, random)) +
  drawWaves(246, '#1C3F4E', '#5A9290', random);

const drawLightning = (x: number, y: number, scale: number, turn = 0) =>
  placeDrawing(
    x,
    y,
    scale,
    drawOutlinedShape('M-10 -70L34 -74L10 -18L40 -22L-26 78L-8 8L-36 10Z', '#F8E068', ink, 5),
    turn,
  );

const drawCloud = (x: number, y: number, scale: number, color: string, cut: string, random: Random) => {
  const puffs = [
    [-96, 0, 46],
    [-50, -30, 58],
    [10, -44, 66],
    [70, -18, 54],
    [112, 8, 40],
  ] as const;
  // The puffs are painted twice. The first pass has an outline of 12, half of it outside the
  // circle; the second, without outline, covers the inner halves and the lines that cross a
  // neighbouring puff. What remains is one rim, 6 wide before scaling, around the whole cloud. The
  // rectangle then fills the hollows between the lower puffs.
  return placeDrawing(
    x,
    y,
    scale,
    puffs.map(([px, py, r]) => drawCircle(px, py, r, color, `stroke="${ink}" stroke-width="12"`)).join('') +
      puffs.map(([px, py, r]) => drawCircle(px, py, r, color)).join('') +
      fillPath(rectPath(-110, 0, 230, 44), color) +
      fillPath(
        puffs
          .map(
            ([px, py, r]) =>
              taperedStroke(px - r * 0.6, py - r * 0.2, -0.9, r * 0.9, 5, -8) +
              taperedStroke(px - r * 0.3, py + 4, -0.5, r * 0.8, 4, -7),
          )
          .join(''),
        cut,
      ) +
      fillPath(
        createArray(5, () => taperedStroke(-90 + random() * 130, 14 + random() * 24, 0, 50, 4)).join(''),
        cut,
      ),
  );
};

/** A storm monster that eats crops and the sun. */
const hala: BeastDrawing = (random) =>
  drawCircle(-206, -96, 60, '#F2B84E', `stroke="${ink}" stroke-width="6"`) +
  fillPath(
    createArray(14, (i) =>
      taperedStroke(-206 + Math.cos(i * 0.449) * 66, -96 + Math.sin(i * 0.449) * 66, i * 0.449, 30, 6),
    ).join(''),
    '#F8D068',
  ) +
  drawCloud(170, -170, 0.9, '#8C86A8', '#C9C4DC', random) +
  drawSerpentBody(
    [
      [-120, 420],
      [-10, 320],
      [170, 260],
      [180, 140],
      [100, 50],
      [96, -50],
    ],
    [200, 108],
    skinColors.hala,
    { belly: -1, spikes: 1.2 },
  ) +
  placeDrawing(70, -66, 1, drawDragonHead(skinColors.hala, { horns: 'ram', beard: true }, random)) +
  drawCloud(-150, 200, 1.05, '#6E6888', '#A49CBC', random) +
  drawCloud(160, 250, 1.1, '#4E4866', '#8C86A8', random) +
  drawLightning(-40, 190, 0.9, 8) +
  drawLightning(226, 90, 0.74, -12);

/** Long hair over a woolly body. */
const drawShaggyBody = (color: string, cut: string, random: Random) =>
  fillPath(
    createArray(130, () => {
      // A strand takes four random numbers in this order: angle, radius, tilt, length.
      const angle = random() * 2 * Math.PI;
      const r = 60 + random() * 110;
      const x = Math.cos(angle) * r;
      const y = -20 + Math.sin(angle) * r * 1.05;
      // Math.PI / 2 points straight down, because y grows downwards. The x term spreads the hair
      // outwards: at x = 100 it takes off 0.4 radians and the strand leans right, at x = -100 it
      // adds 0.4 and the strand leans left. The random part shifts this by up to 0.25 either way.
      return taperedStroke(
        x,
        y,
        Math.PI / 2 - x * 0.004 + (random() - 0.5) * 0.5,
        30 + random() * 26,
        3.6,
        4,
      );
    }).join(''),
    cut,
  ) + fillPath('', color);

/** A hairy creature that comes on winter nights. */
const karakondjul: BeastDrawing = (random) => {
  // Returns a closed outline of pointed tufts around (0, -16). Each step adds a notch on radius r
  // and a tip further out, and Z joins the last tip to the first notch.
  const tufts = (r: number, length: number, count: number) =>
    createArray(count, (i) => {
      const angle = (i / count) * 2 * Math.PI;
      const next = ((i + 1) / count) * 2 * Math.PI;
      // The 0.06 tilts the tips clockwise. With 38 tufts a step is 0.165 radians, so a tip lies
      // 0.143 past its notch and still short of the next one. From 53 tufts on, it would pass the
      // next notch and the outline would fold over itself.
      const middle = (angle + next) / 2 + 0.06;
      // Odd tufts get the full length and even ones 0.6 of it: with r 158 and length 34, the tips
      // reach 192 and 178.4.
      const out = r + length * (i % 2 ? 1 : 0.6);
      return `${i ? 'L' : 'M'}${Math.round(Math.cos(angle) * r)} ${Math.round(-16 + Math.sin(angle) * r * 1.06)}L${Math.round(Math.cos(middle) * out)} ${Math.round(-16 + Math.sin(middle) * out * 1.06)}`;
    }).join('') + 'Z';
  const horn =
    drawOutlinedShape('M-96 -120Q-190 -150 -186 -262Q-150 -200 -56 -158Z', '#D9C79C', ink) +
    fillPath(
      createArray(6, (i) => taperedStroke(-110 - i * 13, -128 - i * 17, -0.9, 36 - i * 4, 3.4)).join(''),
      '#8A6A4A',
    );
  // Iris and pupil move 6 towards the nose, to -50 and 50 for the eyes at -56 and 56. The
  // highlight sits 12 to the left in both eyes, as if lit from one side, so the eyes are not
  // mirror images.
  const eye = (x: number) =>
    drawCircle(x, -50, 37, '#F8E068', `stroke="${ink}" stroke-width="7"`) +
    drawCircle(x + (x < 0 ? 6 : -6), -46, 15, '#B3261C', `stroke="${ink}" stroke-width="4"`) +
    fillPath(circlePath(x + (x < 0 ? 6 : -6), -46, 6), ink) +
    drawCircle(x - 12, -62, 6, '#FFFBEA');
  // The horns go under the head, whose fur hides their roots, and the features follow on top of
  // the shaggy hair. The teeth come after the mouth, because its fill would cover them.
  return (
    drawOutlinedShape('M-330 420Q-300 190 -150 150H150Q300 190 330 420Z', '#3A2A2E', ink) +
    fillPath(drawStrands(random, [-280, 210, 280, 210], [-300, 330, 300, 330], 30, 4.4, 6, 0.2), '#7A5A50') +
    withMirrorImage(horn) +
    drawOutlinedShape(tufts(158, 34, 38), '#4A343A', ink, 6) +
    drawShaggyBody('#4A343A', '#8A6660', random) +
    eye(-56) +
    eye(56) +
    fillPath(
      'M-102 -88Q-60 -112 -16 -76L-20 -62Q-60 -90 -100 -72ZM102 -88Q60 -112 16 -76L20 -62Q60 -90 100 -72Z',
      ink,
    ) +
    drawOutlinedShape('M-30 -18Q0 -40 30 -18Q44 22 0 26Q-44 22 -30 -18Z', '#8A4A44', ink, 6) +
    fillPath(circlePath(-12, 6, 6) + circlePath(12, 6, 6), ink) +
    fillPath(
      'M-92 46Q0 84 92 46Q78 118 0 122Q-78 118 -92 46Z',
      '#4A1414',
      `stroke="${ink}" stroke-width="7" stroke-linejoin="round"`,
    ) +
    drawOutlinedShape(
      'M-76 54L-64 84L-50 61ZM-34 66L-24 92L-12 70ZM12 70L24 92L34 66ZM50 61L64 84L76 54ZM-40 112L-30 88L-18 117ZM18 117L30 88L40 112Z',
      '#F8EED3',
      ink,
      3,
    ) +
    // bells from the belt of a masked dancer
    createArray(5, (i) => {
      const x = -112 + i * 56;
      // The sine lets the row of bells sag: y is 190 at both ends, about 208 next to them and 216
      // in the middle.
      const y = 190 + Math.sin((i / 4) * Math.PI) * 26;
      return (
        drawOutlinedShape(
          `M${x - 24} ${y + 26}Q${x - 20} ${y - 26} ${x} ${y - 28}Q${x + 20} ${y - 26} ${x + 24} ${y + 26}Z`,
          '#D2A93F',
          ink,
          5,
        ) + drawCircle(x, y + 30, 7, ink)
      );
    }).join('')
  );
};

/** The ghost of a mason who was walled into a building. */
const talasam: BeastDrawing = (random) => {
  const pale = '#C9DDD4';
  const bricks = createArray(7, (row) =>
    createArray(7, (i) => {
      // A brick is 90 wide and its joint 8. Odd rows move by 49, half of that, so that the joints
      // do not line up.
      const x = -330 + i * 98 + (row % 2) * 49;
      const y = 90 + row * 44;
      // x + 44 is about the middle of a brick. Leaving out bricks near the centre of the top three
      // rows opens a gap for the ghost: in row 0 the middles -90, 8 and 106 lie within 120, in row
      // 1 only -41 and 57 lie within 114. From row 3 down the wall is whole.
      return Math.abs(x + 44) < 120 - row * 6 && row < 3
        ? ''
        : drawOutlinedShape(`M${x} ${y}h90v38h-90Z`, (i + row) % 3 ? '#9A5A44' : '#B4714F', ink, 5);
    }).join(''),
  ).join('');
  // The wall is painted over the figure and hides its lower part except in the gap. The hands come
  // after the wall, since they reach down to the top edge of the bricks.
  return (
    strokePath('M-150 250Q-220 190 -196 90M150 250Q220 190 196 90', pale, 44, 'stroke-linecap="round"') +
    drawOutlinedShape(
      'M0 -232Q-128 -220 -132 -60Q-140 80 -176 200L-140 186L-126 226L-84 196L-56 240L-16 204L22 242L56 200L92 232L118 190L170 210Q140 80 132 -60Q128 -220 0 -232Z',
      pale,
      ink,
      7,
    ) +
    fillPath(
      'M40 -226Q124 -196 132 -60Q140 80 170 210L118 190L92 232Q96 40 70 -80Q70 -170 40 -226Z',
      '#8FB0AC',
    ) +
    fillPath(drawStrands(random, [-108, -60, 40, -40], [-130, 170, 60, 180], 12, 3.6, 8), '#8FB0AC') +
    fillPath(drawStrands(random, [-60, -210, 10, -222], [-112, -100, -80, -130], 5, 4, -8), parchmentLight) +
    fillPath(
      'M-74 -96Q-44 -120 -18 -88Q-22 -40 -50 -44Q-80 -50 -74 -96ZM74 -96Q44 -120 18 -88Q22 -40 50 -44Q80 -50 74 -96Z',
      ink,
    ) +
    drawCircle(-44, -76, 12, '#F8E068') +
    drawCircle(44, -76, 12, '#F8E068') +
    // a mason's moustache and cap
    fillPath('M-26 44Q0 32 26 44Q30 76 0 80Q-30 76 -26 44Z', ink) +
    placeDrawing(0, -44, 1.12, moustacheStyles.drooping({ mass: '#6C8E8A', cut: '#C9DDD4' }, random)) +
    placeDrawing(0, -66, 1.14, furCap({ fur: '#5E807C', cut: '#A9C8C0', height: -26 })(random)) +
    bricks +
    withMirrorImage(
      drawOutlinedShape(
        'M-214 60Q-240 36 -222 20L-208 34L-204 6L-188 8L-188 34L-176 12L-162 20L-170 46L-152 40L-146 54L-170 84Q-196 94 -214 60Z',
        pale,
        ink,
        5,
      ),
    )
  );
};

/**
 * The keys are the slugs by which creature.ts finds a beast. They also type beastGrounds there, so
 * a beast added here without a background fails the type check.
 */
export const beastDrawings = {
  zmey,
  zmeyitsa,
  lamya,
  'sura-lamia': suraLamia,
  hala,
  karakondjul,
  talasam,
} satisfies Record<string, BeastDrawing>;
