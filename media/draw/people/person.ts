import {
  placeDrawing,
  fillPath,
  addPaperGrain,
  paletteColors,
  rayStrokes,
  rectPath,
  renderSvg,
  createRandom,
  createSvg,
  wobbleEdges,
  type Picture,
  type Random,
} from '../kit';
import type { ClothesDrawing } from './dress';
import { drawBeardedMouth, drawFace, type FaceLook } from './face';
import { backHairStyles, moustacheStyles, topHairStyles, type HairPart } from './hair';
import type { Headgear } from './headgear';
import type { PortraitObject } from './heldObjects';
import { hairColors, skinColors, type SkinColors } from './skinAndHairColors';

const { ink } = paletteColors;

/** The background color of a portrait, and the color of the rays on it. */
export const portraitBackgrounds = {
  madder: ['#A33425', '#C9583C'],
  blood: ['#7E2320', '#A4402F'],
  indigo: ['#23345A', '#3E5688'],
  night: ['#1B2338', '#33415F'],
  gold: ['#D9A94F', '#EFD08C'],
  wheat: ['#E2B765', '#F3D998'],
  ochre: ['#B8692F', '#DB9450'],
  forest: ['#38553A', '#5D7D50'],
  moss: ['#6B7440', '#939C60'],
  plum: ['#57304C', '#7E4F6B'],
  sea: ['#2F6570', '#5A9290'],
  sky: ['#5E93A0', '#8FBDBE'],
  stone: ['#8A7B68', '#AE9F88'],
} satisfies Record<string, readonly [string, string]>;

export type PortraitBackground = keyof typeof portraitBackgrounds;

/** The features, clothes and things of one person. The random seed changes only the strokes, not the person. */
export interface PortraitPerson {
  ground: PortraitBackground;
  skin?: keyof typeof skinColors;
  hair?: keyof typeof hairColors;
  face?: FaceLook;
  /** Hair that hangs behind the neck. False leaves it out. */
  back?: keyof typeof backHairStyles | false;
  top?: keyof typeof topHairStyles;
  beard?: HairPart;
  moustache?: keyof typeof moustacheStyles;
  /** Worn under the beard, like a hood or kerchief. */
  wrap?: Headgear;
  /** Worn over the hair. */
  hat?: Headgear;
  dress: ClothesDrawing;
  /** Drawn between the background and the person. */
  behind?: PortraitObject;
  /** A braid or lock of hair that falls in front. */
  lock?: HairPart;
  held?: PortraitObject;
  /** Moves the person sideways, to make room for what is held. */
  shift?: number;
  /** Tilts the head, in degrees. */
  tilt?: number;
  /** Width and height of the head, relative to the usual ones. */
  build?: readonly [number, number];
}

const neck = (skin: SkinColors, bare: boolean) =>
  bare
    ? fillPath('M-44 84V150Q0 196 44 150V84Z', skin.light) +
      fillPath(
        'M-44 92Q-18 128 6 130Q30 124 44 100V152Q34 168 16 174Q30 150 10 146Q-22 142 -44 112Z',
        skin.shade,
      )
    : fillPath('M-46 84V150Q0 190 46 150V84Z', skin.shade) +
      fillPath('M-46 96Q0 152 46 96V122Q20 156 -6 150Q-36 140 -46 118Z', ink);

/** Head and shoulders, centred on the origin, without the background and the held objects. */
export function drawBust(person: PortraitPerson, random: Random): string {
  const skin = skinColors[person.skin ?? 'tan'];
  const hair = hairColors[person.hair ?? 'black'];
  const look = person.face ?? {};
  const back = person.back === false ? '' : backHairStyles[person.back ?? 'short'](hair, random);
  const inHead = (drawing: string) =>
    person.tilt || person.build
      ? `<g transform="translate(0 120) rotate(${person.tilt ?? 0}) scale(${(person.build ?? [1, 1]).join(' ')}) translate(0 -120)">${drawing}</g>`
      : drawing;
  return (
    inHead(back) +
    person.dress(random) +
    neck(skin, !person.beard) +
    inHead(
      drawFace(look, skin, random, !!person.beard) +
        (person.wrap?.(random) ?? '') +
        (person.beard ? person.beard(hair, random) + drawBeardedMouth(look, skin) : '') +
        (person.moustache
          ? placeDrawing(look.turn ?? 0, 0, 1, moustacheStyles[person.moustache](hair, random))
          : '') +
        (person.top ? topHairStyles[person.top](hair, random) : '') +
        (person.hat?.(random) ?? ''),
    ) +
    (person.lock?.(hair, random) ?? '')
  );
}

/** A person in front of rays, about the origin. It fills a circle of radius 290 and the window of a card. */
export function drawPortrait(person: PortraitPerson, seed: number): string {
  const random = createRandom(seed);
  const [ground, cut] = portraitBackgrounds[person.ground];
  const skin = skinColors[person.skin ?? 'tan'];
  return (
    fillPath(rectPath(-420, -470, 840, 900), ground) +
    fillPath(rayStrokes(0, -30, 140, 480, 56 + Math.floor(random() * 24), 6.5, random), cut) +
    (person.behind?.(skin, random) ?? '') +
    placeDrawing(person.shift ?? 0, 0, 1, drawBust(person, random)) +
    (person.held?.(skin, random) ?? '')
  );
}

export const renderPortrait = (drawing: string): Picture =>
  addPaperGrain(
    wobbleEdges(renderSvg(createSvg(600, 600, drawing, { viewBox: '-300 -300 600 600' })), {
      scale: 5,
      frequency: 0.028,
    }),
  );

/** Two people side by side, the second in front. */
export function drawPairPortrait(left: PortraitPerson, right: PortraitPerson, seed: number): string {
  const random = createRandom(seed);
  const [ground, cut] = portraitBackgrounds[left.ground];
  return (
    fillPath(rectPath(-420, -470, 840, 900), ground) +
    fillPath(rayStrokes(0, -30, 140, 480, 66, 6.5, random), cut) +
    (left.behind?.(skinColors.tan, random) ?? '') +
    placeDrawing(-106, 6, 0.9, drawBust(left, random)) +
    placeDrawing(104, 66, 0.92, drawBust(right, random))
  );
}
