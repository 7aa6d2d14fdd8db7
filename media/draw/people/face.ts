import {
  placeDrawing,
  clipDrawing,
  circlePath,
  fillPath,
  taperedStroke,
  paletteColors,
  createArray,
  type Random,
} from '../kit';
import { drawOutlinedShape, drawStrands } from './strands';
import { eyeWhiteColor, type SkinColors } from './skinAndHairColors';

const { ink } = paletteColors;

/** The features of one face. The defaults give the calm face of a grown man. */
export interface FaceLook {
  /** For women and young people: softer strokes, rosy cheeks and a clean chin. */
  soft?: boolean;
  jaw?: number;
  chin?: number;
  brow?: number;
  stern?: number;
  lid?: number;
  nose?: number;
  /** Width of the nostrils. Above 1 the nose is strong and has a hump. */
  noseWidth?: number;
  eyes?: number;
  /** Eyes closed in sleep, prayer or song. */
  closed?: boolean;
  /** Where the eyes look, in pixels. Negative is to the viewer's left. */
  look?: number;
  iris?: string;
  age?: number;
  ears?: boolean;
  mouth?: 'calm' | 'smile' | 'open' | 'firm';
  /** How far the head is turned, in pixels. Negative is to the viewer's left, 16 is already a lot. */
  turn?: number;
}

const closedEye = (skin: SkinColors) =>
  fillPath('M-24 2Q-8 -12 8 -11Q20 -8 27 2Q10 14 -4 13Q-16 12 -24 2Z', skin.shade) +
  fillPath('M-25 2Q-10 15 4 15Q18 14 28 1Q18 9 4 9.5Q-10 9 -25 2Z', ink) +
  fillPath(
    taperedStroke(-12, 12, 1.9, 10, 2) + taperedStroke(3, 14, 1.6, 10, 2) + taperedStroke(17, 11, 1.2, 10, 2),
    ink,
  );

const eye = (look: FaceLook, side: 1 | -1, skin: SkinColors) => {
  if (look.closed) return closedEye(skin);
  const lid = look.lid ?? 0;
  const gaze = (look.look ?? 0) * side;
  return (
    fillPath('M-20 3Q-8 -11 7 -10Q17 -6 22 3Q8 11 -5 10Q-14 8 -20 3Z', eyeWhiteColor) +
    fillPath(circlePath(1 + gaze, -1, 8.6), look.iris ?? ink) +
    fillPath(circlePath(1 + gaze, -1, 4.4), ink) +
    fillPath(circlePath(1 + gaze - 3.5 * side, -4.5, 2.4), eyeWhiteColor) +
    fillPath(
      `M-25 6Q-9 ${-16 + lid} 8 ${-14 + lid}Q21 -10 28 2Q16 ${-5 + lid} 7 ${-6.5 + lid}Q-8 ${-7 + lid} -25 6Z`,
      ink,
    ) +
    fillPath(
      taperedStroke(-13, 13, 0.02, 32, 1.5, 2.5) + taperedStroke(-17, -16 + lid * 0.5, -0.12, 38, 1.3, -6),
      ink,
    )
  );
};

const brow = ({ brow: thick = 1, stern = 0 }: FaceLook) =>
  `M-30 ${-18 + stern * 5}Q-26 ${-29 + stern * 3} -16 -30Q8 ${-37 - stern} 32 ${-20 - stern * 2}` +
  `Q8 ${-30 + 5 * thick} -14 ${-23 + 3 * thick}Q-24 ${-19 + 2 * thick} -30 ${-18 + stern * 5}Z`;

function wrinkles(age: number): string {
  const lines =
    taperedStroke(-50, -92, 0.04, 92, 2.4 * age, -7) +
    taperedStroke(-42, -76, 0.05, 78, 2 * age, -6) +
    taperedStroke(-66, -2, 2.6, 16, 2) +
    taperedStroke(-66, 3, 3, 17, 2) +
    taperedStroke(64, -2, 0.5, 16, 2.4) +
    taperedStroke(64, 4, 0.15, 17, 2.2) +
    taperedStroke(-8, -44, 1.7, 22, 2.4) +
    taperedStroke(8, -44, 1.45, 22, 2.4) +
    taperedStroke(-24, 34, 1.95, 30, 2.6, -4) +
    taperedStroke(30, 34, 1.15, 30, 3, 4) +
    taperedStroke(-52, 18, 0.5, 24, 2, 3) +
    taperedStroke(50, 24, 2.6, 22, 2.2, -3);
  return fillPath(lines, ink);
}

function nose({ nose: length = 0, noseWidth = 1 }: FaceLook, skin: SkinColors): string {
  const l = length;
  return placeDrawing(
    0,
    0,
    [noseWidth, 1],
    fillPath(
      `M4 -26Q11 -4 13 14L25 ${34 + l}Q24 ${46 + l} 8 ${46 + l}L0 ${48 + l}Q6 ${34 + l} 4 14Z`,
      skin.shade,
    ) +
      fillPath(
        `M12 -22Q17 0 19 16Q29 ${26 + l} 27 ${38 + l}Q24 ${47 + l} 15 ${45 + l}Q9 ${53 + l} 0 ${51 + l}` +
          `Q-7 ${53 + l} -12 ${46 + l}Q-20 ${46 + l} -20 ${35 + l}Q-15 ${42 + l} -10 ${41 + l}` +
          `Q-2 ${48 + l} 9 ${43 + l}Q14 ${38 + l} 19 ${40 + l}Q21 ${28 + l} 14 18Q11 2 12 -22Z`,
        ink,
      ),
  );
}

const mouths: Record<NonNullable<FaceLook['mouth']>, (skin: SkinColors) => string> = {
  calm: (skin) =>
    fillPath('M-26 76Q-12 66 -4 69Q0 71 4 69Q13 66 28 76Q12 79 0 78Q-12 79 -26 76Z', skin.lipDark) +
    fillPath('M-20 78Q0 80 22 78Q14 92 0 92Q-13 92 -20 78Z', skin.lip) +
    fillPath(taperedStroke(-30, 75, 0.03, 61, 1.6, 2) + taperedStroke(-13, 99, 0, 28, 2.4, 3), ink),
  firm: (skin) =>
    fillPath('M-28 79Q-12 71 -4 73Q0 75 4 73Q13 71 30 79Q12 82 0 81Q-12 82 -28 79Z', skin.lipDark) +
    fillPath('M-18 81Q0 83 20 81Q12 90 0 90Q-11 90 -18 81Z', skin.lip) +
    fillPath(taperedStroke(-34, 80, 0, 68, 2, -1) + taperedStroke(-15, 99, 0, 32, 2.6, 3), ink),
  smile: (skin) =>
    fillPath('M-32 70Q-12 68 -4 71Q0 73 4 71Q13 68 34 69Q20 94 0 95Q-20 94 -32 70Z', skin.lip) +
    fillPath('M-27 73Q0 79 29 72Q16 85 0 85Q-16 85 -27 73Z', eyeWhiteColor) +
    fillPath(
      taperedStroke(-37, 66, 0.16, 40, 2.4, 7) +
        taperedStroke(38, 65, 2.98, 40, 2.4, -7) +
        taperedStroke(-12, 103, 0, 26, 2.2, 3) +
        taperedStroke(-46, 48, 1.25, 26, 2, 5) +
        taperedStroke(48, 46, 1.9, 26, 2.2, -5),
      ink,
    ),
  /** Open as in singing. */
  open: (skin) =>
    fillPath('M-21 79Q-12 69 -4 71Q0 73 4 71Q13 69 23 79Q18 98 1 99Q-16 98 -21 79Z', skin.lip) +
    fillPath('M-15 80Q0 75 17 80Q13 91 1 92Q-11 91 -15 80Z', '#3A1512') +
    fillPath(taperedStroke(-12, 106, 0, 26, 2.4, 3), ink),
};

const outline = ({ jaw = 1, chin = 0 }: FaceLook) =>
  `M-84 -66C-93 -14 ${-88 * jaw} 36 ${-64 * jaw} ${80 + chin * 0.5}C${-46 * jaw} ${110 + chin} -20 ${127 + chin} 0 ${128 + chin}` +
  `C20 ${127 + chin} ${46 * jaw} ${110 + chin} ${64 * jaw} ${80 + chin * 0.5}C${88 * jaw} 36 93 -14 84 -66C80 -136 -80 -136 -84 -66Z`;

/** Light comes from the left. The right side of the face is a shaded area with strokes that lead into the light. */
function modelling(look: FaceLook, skin: SkinColors, random: Random): string {
  const fromPlane = createArray(15, (i) => {
    const x = i < 4 ? 46 - i * 2 : i < 8 ? 70 : i < 12 ? 54 : 26;
    return taperedStroke(x + 8, -108 + i * 15.5, Math.PI + 0.18, 22 + random() * 16, 2.3, 3);
  }).join('');
  const fromEdge = createArray(20, (i) =>
    taperedStroke(
      96 - Math.max(0, i - 12) * 5.2,
      -104 + i * 11.5,
      Math.PI + 0.2,
      18 + random() * 24 - (i % 2) * 6,
      3.1,
      4,
    ),
  ).join('');
  const onLightSide = createArray(6, (i) =>
    taperedStroke(-88 + i * 2.2, 14 + i * 12, 0.15, 13 + random() * 12, 2.2, -2),
  ).join('');
  return (
    fillPath(
      'M34 -140L46 -92L62 -62L50 -40L74 -26L70 0L40 12L62 26L58 46L44 62L40 84L22 96L18 140H120V-140Z',
      skin.shade,
    ) +
    fillPath(
      'M-62 -26Q-40 -36 -14 -26L-10 -8L-22 -18Q-42 -26 -58 -12ZM62 -26Q40 -36 12 -28L8 -10L22 -18Q42 -26 60 -10Z',
      skin.shade,
    ) +
    fillPath(fromPlane, skin.shade) +
    fillPath(fromEdge, look.soft ? skin.deep : ink) +
    (look.soft
      ? fillPath(
          'M-70 40Q-62 24 -40 30Q-30 44 -46 54Q-64 58 -70 40ZM44 40Q58 26 72 38Q70 56 54 56Q42 52 44 40Z',
          skin.blush,
        )
      : '') +
    fillPath(onLightSide, skin.shade) +
    fillPath(drawStrands(random, [40, 34, 62, 8], [30, 58, 50, 40], 4, 1.8), skin.light)
  );
}

/** Where a point of the face moves when the head turns by this many pixels, and how wide things appear there. */
const turnedAt = (x: number, turn: number): readonly [x: number, width: number] => {
  const across = x / 104;
  const depth = Math.sqrt(1 - across * across);
  return [x + turn * depth, 1 - (turn * across) / (104 * depth)];
};

/** A head without hair, 170 wide and centred on x = 0. The eyes are at y = -10, the mouth at 80, the chin at 128. */
export function drawFace(look: FaceLook, skin: SkinColors, random: Random, bearded: boolean): string {
  const shape = outline(look);
  const ears =
    look.ears === false
      ? ''
      : fillPath('M-88 -16Q-104 -26 -103 0Q-100 28 -84 30Z', skin.light) +
        fillPath('M88 -16Q104 -26 103 0Q100 28 84 30Z', skin.shade) +
        fillPath(taperedStroke(-97, -6, 1.3, 24, 2, 3) + taperedStroke(97, -6, 1.8, 24, 2, -3), ink);
  const size = look.eyes ?? 1;
  const turn = look.turn ?? 0;
  const [leftX, leftWidth] = turnedAt(-38, turn);
  const [rightX, rightWidth] = turnedAt(38, turn);
  const arch = fillPath(brow(look), ink);
  return (
    ears +
    drawOutlinedShape(shape, skin.light, ink) +
    clipDrawing(
      shape,
      modelling(look, skin, random) + (look.age ? placeDrawing(turn, 0, 1, wrinkles(look.age)) : ''),
    ) +
    placeDrawing(turn, 0, 1, nose(look, skin)) +
    placeDrawing(leftX, -10, [-size * leftWidth, size], eye(look, -1, skin)) +
    placeDrawing(rightX, -10, [size * rightWidth, size], eye(look, 1, skin)) +
    placeDrawing(leftX, -10, [-leftWidth, 1], arch) +
    placeDrawing(rightX, -10, [rightWidth, 1], arch) +
    (bearded ? '' : placeDrawing(turn, 0, 1, mouths[look.mouth ?? 'calm'](skin)))
  );
}

/** Lips between moustache and beard. They are drawn after the beard. */
export const drawBeardedMouth = ({ mouth, turn = 0 }: FaceLook, skin: SkinColors) =>
  placeDrawing(
    turn,
    0,
    1,
    mouth === 'open'
      ? fillPath('M-19 80Q0 72 20 80Q16 106 0 106Q-16 106 -19 80Z', skin.lip) +
          fillPath('M-15 82Q0 76 16 82Q13 101 0 101Q-13 101 -15 82Z', '#3A1512')
      : fillPath('M-15 82Q0 78 16 82Q8 93 0 93Q-9 93 -15 82Z', skin.lip),
  );
