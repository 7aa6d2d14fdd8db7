/*
 * Describes creatures with a human face as data and draws some of the clothes, headgear and
 * objects they wear or hold. An entry of humanLikeCreatures names colors and face proportions and
 * passes functions for parts such as hat, dress, behind and held. creature.ts hands the entry to
 * drawBust, and paints behind before the bust and held after it. The satisfies check holds the
 * entries to PortraitPerson and still preserves their keys.
 */
import { placeDrawing, drawCircle, fillPath, strokePath, paletteColors, createArray } from '../kit';
import { furCloak, plainRobe, embroideredShirt, drapedCloth, type ClothesDrawing } from '../people/dress';
import { moonBehind, stagBehind, wingsBehind } from '../people/companions';
import { beardStyles } from '../people/hair';
import { flowerWreath, furCap, monkHood, type Headgear } from '../people/headgear';
import type { PortraitPerson } from '../people/person';
import { withMirrorImage, drawOutlinedShape, drawStrands } from '../people/strands';
import { drawFist, combinePortraitObjects, heldStaff, type PortraitObject } from '../people/heldObjects';

const { ink, gold, goldDark, parchmentLight } = paletteColors;

/**
 * The gems follow the curved lower edge of the crown: the middle one is at y -112, those at x -62
 * and 62 about 10 lower.
 */
const blackCrown: Headgear = (random) =>
  drawOutlinedShape(
    'M-102 -62L-124 -210L-92 -150L-70 -236L-42 -156L0 -262L42 -156L70 -236L92 -150L124 -210L102 -62Q0 -104 -102 -62Z',
    '#3A3A4A',
    ink,
  ) +
  fillPath('M40 -92L42 -156L70 -236L92 -150L122 -204L100 -66Q72 -84 40 -92Z', '#22222E') +
  fillPath(drawStrands(random, [-100, -170, 20, -190], [-92, -90, 20, -110], 7, 3.4), '#7A7A92') +
  [-62, 0, 62]
    .map((x) => drawCircle(x, -112 + Math.abs(x) * 0.16, 10, '#5AD0C0', `stroke="${ink}" stroke-width="4.5"`))
    .join('');

const blueFlames: PortraitObject = () => {
  const flame = (x: number, y: number, s: number) =>
    placeDrawing(
      x,
      y,
      s,
      drawOutlinedShape(
        'M-44 20Q-66 -50 -22 -96Q-24 -62 -6 -60Q-14 -120 26 -156Q16 -106 42 -80Q68 -36 44 20Z',
        '#2F8B9A',
        ink,
        5,
      ) + fillPath('M-22 20Q-36 -20 -8 -50Q-4 -26 6 -30Q10 -62 22 -76Q18 -44 30 -28Q38 0 22 20Z', '#A0E8DC'),
    );
  // On each side the small flame comes after the large one and stands in front of it. A flame has
  // its foot at y 20 of its own drawing, so the scale moves the foot, too: the first one ends at
  // 120 + 20 * 1.2 = 144.
  return flame(-226, 120, 1.2) + flame(-160, 150, 0.9) + flame(220, 130, 1.25) + flame(150, 150, 0.8);
};

/**
 * The shaft is one line painted twice, 21 wide in ink and 11 wide in grey, which leaves an outline
 * of 5 on both sides. The fist comes last to close over the shaft. It is placed apart from the
 * fork, so moving the weapon means changing both positions and both turns of -3.
 */
const bident: PortraitObject = (skin) =>
  placeDrawing(
    -188,
    0,
    1,
    strokePath('M0 -60V330', ink, 21) +
      strokePath('M0 -60V330', '#596268', 11) +
      drawOutlinedShape(
        'M-7 -50V-90Q-46 -100 -44 -150L-52 -210L-26 -160Q-26 -116 0 -112Q26 -116 26 -160L52 -210L44 -150Q46 -100 7 -90V-50Z',
        '#8E979B',
        ink,
        5,
      ),
    -3,
  ) + drawFist(skin, -186, 196, 1.15, -3);

/** The feathered body of a creature that is half bird, half child. */
const feathers: ClothesDrawing = () =>
  drawOutlinedShape(
    'M-250 330Q-240 200 -130 160Q-60 140 0 140Q60 140 130 160Q240 200 250 330Z',
    '#DDE6E0',
    ink,
  ) +
  fillPath(
    createArray(6, (row) =>
      createArray(13, (i) => {
        // Odd rows shift by 16, about half the spacing of 33, so that their feathers sit below the
        // gaps of the row above.
        const x = -198 + i * 33 + (row % 2) * 16;
        const y = 186 + row * 26;
        // The limit widens with the body, by 22 on each side per row: row 0 keeps the 7 feathers
        // from -99 to 99, row 5 all 13. A feather outside gives an empty string, which adds
        // nothing to the path.
        return Math.abs(x) < 120 + row * 22 ? `M${x - 14} ${y}q14 20 28 0l-4 -1q-10 13 -20 0Z` : '';
      }).join(''),
    ).join(''),
    '#7E9CA4',
  );

/**
 * The ring is painted twice, ink under gold, for an outline of 4.5 inside and outside. The keys
 * turn around their upper end at (-190, 182), near the lowest point of the ring, so they fan out
 * from one place. The fist comes last and covers the top of the ring.
 */
const keys: PortraitObject = (skin) =>
  strokePath('M-190 130V190', ink, 5) +
  drawCircle(-190, 150, 34, 'none', `stroke="${ink}" stroke-width="17"`) +
  drawCircle(-190, 150, 34, 'none', `stroke="${goldDark}" stroke-width="8"`) +
  [-26, 0, 26]
    .map((turn) =>
      placeDrawing(-190, 182, 1, drawOutlinedShape('M-6 0H6V74H26V86H6V92H-6Z', gold, ink, 4), turn),
    )
    .join('') +
  drawFist(skin, -190, 122, 1.05, 4);

/**
 * Worn as a hat, this adds both ears and two teeth in one piece. It takes no skin, so the ears
 * keep their color when the skin of the creature changes.
 */
const pointedEars: Headgear = () =>
  withMirrorImage(drawOutlinedShape('M-84 -30Q-120 -70 -142 -110Q-140 -20 -88 24Z', '#A04E48', ink, 5)) +
  fillPath(
    'M-22 84L-14 108L-6 85ZM6 85L14 108L22 84Z',
    parchmentLight,
    `stroke="${ink}" stroke-width="3" stroke-linejoin="round"`,
  );

/** Creatures with a human face. */
export const humanLikeCreatures = {
  samodiva: {
    ground: 'forest',
    skin: 'fair',
    hair: 'fair',
    face: {
      soft: true,
      ears: false,
      jaw: 0.87,
      chin: -6,
      brow: 0.6,
      stern: 0.2,
      nose: -5,
      eyes: 1.12,
      iris: '#4E9163',
    },
    back: 'flowing',
    top: 'middle',
    hat: flowerWreath('#F4E9CC', '#B4587E'),
    dress: embroideredShirt('#4E7A4A', 21, '#E8CF83'),
    behind: stagBehind,
    shift: -30,
  },
  yuda: {
    ground: 'night',
    skin: 'moonlit',
    hair: 'water',
    face: {
      soft: true,
      ears: false,
      jaw: 0.86,
      brow: 1,
      stern: 2,
      nose: -3,
      eyes: 1.1,
      iris: '#B3261C',
      mouth: 'firm',
    },
    back: 'flowing',
    top: 'middle',
    dress: plainRobe('#3A2A4A', '#6E5490'),
    behind: wingsBehind('#4A4263', '#9A90BC'),
  },
  nav: {
    ground: 'indigo',
    skin: 'moonlit',
    hair: 'white',
    face: {
      soft: true,
      jaw: 0.94,
      chin: -14,
      brow: 0.5,
      stern: -1.4,
      nose: -10,
      noseWidth: 0.8,
      eyes: 1.36,
      iris: '#3E5688',
      mouth: 'calm',
    },
    back: false,
    top: 'wild',
    dress: feathers,
    behind: combinePortraitObjects(moonBehind, wingsBehind('#DDE6E0', '#8FB0B4')),
    build: [0.92, 0.9],
  },
  vampir: {
    ground: 'blood',
    skin: 'bloated',
    hair: 'black',
    face: { brow: 2, stern: 2.6, jaw: 1.14, chin: 2, noseWidth: 1.3, iris: '#F8D068', eyes: 1.1, age: 0.6 },
    back: false,
    top: 'bald',
    hat: pointedEars,
    dress: furCloak('#1E1A20', '#5B5060', '#4A1010'),
    build: [1.1, 0.98],
  },
  hades: {
    ground: 'sea',
    skin: 'moonlit',
    hair: 'black',
    face: { brow: 2, stern: 2.8, nose: 5, iris: '#2F8B9A', lid: 2, age: 0.5 },
    back: 'long',
    beard: beardStyles.forked,
    moustache: 'drooping',
    hat: blackCrown,
    dress: drapedCloth('#2B2A3A', '#5E5C78', '#2F8B9A', '#8FB0B4'),
    behind: blueFlames,
    held: bident,
    shift: 16,
  },
  bolyarin: {
    ground: 'moss',
    skin: 'drowned',
    hair: 'white',
    face: { brow: 1.4, stern: 0.6, nose: 6, iris: '#F8F0C0', age: 1, lid: 3 },
    back: 'long',
    beard: beardStyles.full(30),
    moustache: 'hanging',
    hat: furCap({ fur: '#3C4A44', cut: '#8FB09C', height: 26 }),
    dress: furCloak('#55685E', '#A9C4B4', '#2E4A40'),
    held: keys,
    shift: 18,
  },
  'cherniq-starec': {
    ground: 'stone',
    skin: 'dark',
    hair: 'white',
    face: { brow: 2, stern: 1.6, nose: 6, iris: '#F8F0C0', age: 1.2, lid: 3 },
    back: false,
    wrap: monkHood('#17141A', '#4A4450'),
    beard: beardStyles.full(70),
    moustache: 'drooping',
    dress: plainRobe('#17141A', '#4A4450'),
    held: heldStaff(-190, true),
    shift: 20,
  },
} satisfies Record<string, PortraitPerson>;
