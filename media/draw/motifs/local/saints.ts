import { at, circle, clipped, fill, gouge, rect, times, type Random } from '../../kit';
import { mail, regalia, robe, vestment } from '../../people/dress';
import { beards } from '../../people/hair';
import { clericCap, crown, hood } from '../../people/headgear';
import { bust, type Person } from '../../people/person';
import { blue, gold, goldCut, ink, ironCut, red, white, wood } from '../colours';
import { figure, type Figure } from '../figure';
import { edged } from '../parts';
import { motherOfGod } from '../treasures';

type Sitter = readonly [person: Person, x: number, y: number, scale: number];

interface Board {
  width?: number;
  height?: number;
  /** Drawn behind the saints, on the golden ground. */
  behind?: string;
  held?: string;
}

/** An icon of saints from the waist up on a golden board. */
const board = (
  sitters: readonly Sitter[],
  { width = 220, height = 280, behind = '', held = '' }: Board = {},
): Figure =>
  figure(width, height, (random: Random) => {
    const inner = rect(20 - width / 2, 18 - height, width - 40, height - 36);
    return (
      edged(rect(4 - width / 2, 4 - height, width - 8, height - 4), wood, 5) +
      clipped(
        inner,
        fill(inner, gold) +
          fill(
            times(30, (i) => gouge(0, -height * 0.6, (i / 30) * 2 * Math.PI, 130, 2.4)).join(''),
            goldCut,
          ) +
          behind +
          sitters
            .map(([, x, y, scale]) =>
              circle(x, y - 10 * scale, 168 * scale, goldCut, `stroke="${ink}" stroke-width="4"`),
            )
            .join('') +
          sitters.map(([person, x, y, scale]) => at(x, y, scale, bust(person, random))).join('') +
          held,
      ) +
      `<path d="${inner}" fill="none" stroke="${red}" stroke-width="5"/>`
    );
  });

const wings = (colour: string, cut: string) =>
  [-1, 1]
    .map((side) =>
      at(
        0,
        0,
        [side, 1],
        edged('M30 -60Q60 -190 118 -250Q146 -150 128 -10H30Z', colour, 4) +
          fill(times(6, (i) => gouge(66 + i * 10, -96 - i * 20, 1.45, 100, 4.6)).join(''), cut),
      ),
    )
    .join('');

/** An icon of an archangel with wings and a drawn sword. */
export const archangelIcon = (): Figure =>
  board(
    [
      [
        {
          ground: 'gold',
          hair: 'chestnut',
          skin: 'fair',
          face: { soft: true, brow: 0.8, jaw: 0.92 },
          back: 'flowing',
          top: 'middle',
          dress: mail('#9B2D20', 11),
        },
        0,
        -158,
        0.46,
      ],
    ],
    {
      width: 300,
      behind: wings('#6E3B2A', '#D9A93A'),
      held:
        edged('M58 -40L62 -226L70 -248L78 -226L80 -40Z', ironCut, 4) +
        edged('M42 -52H96V-42H42Z', gold, 3) +
        fill(rect(66, -44, 8, 34), ink),
    },
  );

/** An icon of John the Baptist in camel's hair, with wings. */
export const forerunnerIcon = (): Figure =>
  board(
    [
      [
        {
          ground: 'gold',
          hair: 'brown',
          skin: 'weathered',
          face: { brow: 1.4, stern: 0.6, jaw: 0.9, nose: 5, age: 0.6 },
          back: 'flowing',
          top: 'wild',
          beard: beards.full(30),
          moustache: 'drooping',
          dress: robe('#6E5A34', '#B99A5A'),
        },
        0,
        -158,
        0.44,
      ],
    ],
    { width: 300, behind: wings('#4F6B3C', '#D9C98A') },
  );

/** An icon of Constantine and his mother Helena with the cross between them. */
export const crossFinders = (): Figure =>
  board(
    [
      [
        {
          ground: 'gold',
          hair: 'brown',
          face: { brow: 1.2, stern: 0.6 },
          back: 'long',
          beard: beards.trimmed,
          moustache: 'drooping',
          hat: crown(),
          dress: regalia(),
        },
        -72,
        -124,
        0.32,
      ],
      [
        {
          ground: 'gold',
          hair: 'brown',
          skin: 'fair',
          face: { soft: true, brow: 0.7, jaw: 0.9, ears: false },
          back: false,
          wrap: hood('#F4E9CC', '#D8C49A'),
          hat: crown({ pearls: true }),
          dress: regalia('#23345A', '#3E5688'),
        },
        72,
        -124,
        0.32,
      ],
    ],
    {
      width: 300,
      height: 270,
      held: `<g stroke="${ink}" stroke-width="6" stroke-linejoin="round">${fill('M-7 0V-176H-34V-192H-7V-226H7V-192H34V-176H7V0Z', '#8E5A34')}</g>${fill('M-7 0V-176H-34V-192H-7V-226H7V-192H34V-176H7V0Z', '#8E5A34')}`,
    },
  );

/** An icon of the two holy physicians, each with a box of medicines. */
export const healersIcon = (): Figure => {
  const healer = (cloth: string, cut: string, hair: Person['hair']): Person => ({
    ground: 'gold',
    hair,
    face: { brow: 1, stern: 0, jaw: 0.94 },
    back: 'short',
    top: 'curls',
    beard: beards.trimmed,
    moustache: 'thin',
    dress: vestment(cloth, cut),
  });
  const box = (x: number) =>
    edged(rect(x - 17, -52, 34, 26), white, 3) +
    fill(rect(x - 17, -44, 34, 4), gold) +
    fill(`M${x} -40Q${x + 9} -36 ${x} -28Q${x - 9} -36 ${x} -40Z`, blue);
  return board(
    [
      [healer('#8E2F26', '#C9583C', 'brown'), -70, -136, 0.35],
      [healer('#3F5A36', '#7F9A6A', 'black'), 70, -136, 0.35],
    ],
    { width: 300, height: 270, held: box(-70) + box(70) },
  );
};

/** An icon of Cyril and Methodius with the letters that they gave to the Slavs. */
export const brothersIcon = (): Figure =>
  board(
    [
      [
        {
          ground: 'gold',
          hair: 'black',
          face: { brow: 1.2, stern: 0.4, nose: 3 },
          back: false,
          wrap: hood('#28211F', '#5E4E48'),
          beard: beards.full(20),
          moustache: 'drooping',
          dress: robe('#28211F', '#5E4E48'),
        },
        -74,
        -150,
        0.33,
      ],
      [
        {
          ground: 'gold',
          hair: 'white',
          face: { brow: 1.2, stern: 0.2, nose: 4, age: 0.8 },
          back: 'short',
          beard: beards.full(34),
          moustache: 'drooping',
          hat: clericCap({ cloth: '#E9DBB8', cut: '#B99A5A', sign: true }),
          dress: vestment('#E9DBB8', '#B99A5A'),
        },
        74,
        -142,
        0.33,
      ],
    ],
    {
      width: 310,
      height: 280,
      held:
        edged('M-78 -26V-88H78V-26Z', white, 4) +
        `<text x="0" y="-42" text-anchor="middle" font-family="Alegreya" font-weight="800" font-size="48" fill="${blue}">АБВГ</text>`,
    },
  );

/** The icon of Saint Theodore from Preslav, made of twenty clay tiles. */
export const tiledSaint = (): Figure =>
  figure(220, 280, (random) => {
    const person: Person = {
      ground: 'gold',
      hair: 'brown',
      skin: 'weathered',
      face: { brow: 1.5, stern: 0.8, nose: 8, jaw: 0.86, lid: 2, age: 0.4 },
      back: 'full',
      top: 'curls',
      beard: beards.pointed,
      moustache: 'drooping',
      dress: robe('#E3C79A', '#A0683F'),
    };
    const inner = rect(-100, -266, 200, 256);
    return (
      edged(rect(-106, -274, 212, 272), '#8A6A4A', 5) +
      clipped(
        inner,
        fill(inner, '#F1E2BE') +
          circle(0, -150, 84, '#DDAA52', `stroke="${ink}" stroke-width="5"`) +
          at(0, -146, 0.5, bust(person, random)),
      ) +
      fill(
        times(3, (i) => rect(-52 + i * 50, -266, 4, 256)).join('') +
          times(4, (i) => rect(-100, -217 + i * 51, 200, 4)).join(''),
        '#8A6A4A',
      )
    );
  });

/** The icon of the Mother of God in Troyan, which has a third hand of silver. */
export const threeHands = (): Figure => {
  const painted = motherOfGod();
  const silver = '#C9D2D4';
  return figure(painted.width, painted.height, (random) => {
    const hand = edged(
      'M-30 -8L-26 -34L-34 -52L-27 -56L-19 -42L-19 -66L-12 -67L-9 -44L-6 -70L1 -70L2 -44L8 -64L14 -62L10 -38L12 -8Z',
      silver,
      3,
    );
    return painted.draw(random) + at(-28, -18, 0.86, hand, -16);
  });
};
