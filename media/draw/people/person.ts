import {
  at,
  fill,
  grain,
  palette,
  rays,
  rect,
  render,
  seeded,
  svg,
  tremble,
  type Picture,
  type Random,
} from '../kit';
import type { Dress } from './dress';
import { beardedMouth, face, type FaceLook } from './face';
import { behind, moustaches, tops, type HairPart } from './hair';
import type { Headgear } from './headgear';
import type { Thing } from './things';
import { hairs, skins, type Skin } from './tones';

const { ink } = palette;

/** The background colour of a portrait, and the colour of the rays on it. */
export const grounds = {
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

export type Ground = keyof typeof grounds;

/** The features, clothes and things of one person. The seed of a drawing only moves its strokes. */
export interface Person {
  ground: Ground;
  skin?: keyof typeof skins;
  hair?: keyof typeof hairs;
  face?: FaceLook;
  /** Hair that hangs behind the neck. False leaves it out. */
  back?: keyof typeof behind | false;
  top?: keyof typeof tops;
  beard?: HairPart;
  moustache?: keyof typeof moustaches;
  /** Worn under the beard, like a hood or kerchief. */
  wrap?: Headgear;
  /** Worn over the hair. */
  hat?: Headgear;
  dress: Dress;
  /** Drawn between the background and the person. */
  behind?: Thing;
  /** A braid or lock of hair that falls in front. */
  lock?: HairPart;
  held?: Thing;
  /** Moves the person sideways, to make room for what is held. */
  shift?: number;
  /** Tilts the head, in degrees. */
  tilt?: number;
  /** Width and height of the head, relative to the usual ones. */
  build?: readonly [number, number];
}

const neck = (skin: Skin, bare: boolean) =>
  bare
    ? fill('M-44 84V150Q0 196 44 150V84Z', skin.light) +
      fill('M-44 92Q-18 128 6 130Q30 124 44 100V152Q34 168 16 174Q30 150 10 146Q-22 142 -44 112Z', skin.shade)
    : fill('M-46 84V150Q0 190 46 150V84Z', skin.shade) +
      fill('M-46 96Q0 152 46 96V122Q20 156 -6 150Q-36 140 -46 118Z', ink);

/** Head and shoulders about the origin, without the background and the things held. */
export function bust(person: Person, random: Random): string {
  const skin = skins[person.skin ?? 'tan'];
  const hair = hairs[person.hair ?? 'black'];
  const look = person.face ?? {};
  const back = person.back === false ? '' : behind[person.back ?? 'short'](hair, random);
  const inHead = (drawing: string) =>
    person.tilt || person.build
      ? `<g transform="translate(0 120) rotate(${person.tilt ?? 0}) scale(${(person.build ?? [1, 1]).join(' ')}) translate(0 -120)">${drawing}</g>`
      : drawing;
  return (
    inHead(back) +
    person.dress(random) +
    neck(skin, !person.beard) +
    inHead(
      face(look, skin, random, !!person.beard) +
        (person.wrap?.(random) ?? '') +
        (person.beard ? person.beard(hair, random) + beardedMouth(look, skin) : '') +
        (person.moustache ? at(look.turn ?? 0, 0, 1, moustaches[person.moustache](hair, random)) : '') +
        (person.top ? tops[person.top](hair, random) : '') +
        (person.hat?.(random) ?? ''),
    ) +
    (person.lock?.(hair, random) ?? '')
  );
}

/** A person in front of rays, about the origin. It fills a circle of radius 290 and the window of a card. */
export function portraitDrawing(person: Person, seed: number): string {
  const random = seeded(seed);
  const [ground, cut] = grounds[person.ground];
  const skin = skins[person.skin ?? 'tan'];
  return (
    fill(rect(-420, -470, 840, 900), ground) +
    fill(rays(0, -30, 140, 480, 56 + Math.floor(random() * 24), 6.5, random), cut) +
    (person.behind?.(skin, random) ?? '') +
    at(person.shift ?? 0, 0, 1, bust(person, random)) +
    (person.held?.(skin, random) ?? '')
  );
}

export const portrait = (drawing: string): Picture =>
  grain(
    tremble(render(svg(600, 600, drawing, { viewBox: '-300 -300 600 600' })), { scale: 5, frequency: 0.028 }),
  );

/** Two people side by side, the second in front. */
export function pair(left: Person, right: Person, seed: number): string {
  const random = seeded(seed);
  const [ground, cut] = grounds[left.ground];
  return (
    fill(rect(-420, -470, 840, 900), ground) +
    fill(rays(0, -30, 140, 480, 66, 6.5, random), cut) +
    (left.behind?.(skins.tan, random) ?? '') +
    at(-106, 6, 0.9, bust(left, random)) +
    at(104, 66, 0.92, bust(right, random))
  );
}
