/*
 * Draws a round portrait medallion for each of nine levels, from two tables of people in level
 * order. The level, counted from 1, selects the person, the rim colours and the random seed, so
 * the tables and the colour list must stay equally long and in step. A medallion is composed
 * around the point 0, 0: first the rim, then the background field, then the person, partly over
 * the rim. The finished drawing becomes a picture whose edges are roughened before paper grain is
 * added. The last traveller can also be drawn as a separate portrait, which takes the same table
 * entry but skips the medallion.
 */
import {
  placeDrawing,
  drawCircle,
  clipDrawing,
  circlePath,
  fillPath,
  taperedStroke,
  addPaperGrain,
  strokePath,
  paletteColors,
  polygonPath,
  rayStrokes,
  rectPath,
  renderSvg,
  createRandom,
  createSvg,
  createArray,
  wobbleEdges,
  type Picture,
} from './kit';
import { braidedCoat, furCloak, chainMailShirt, royalRobe, plainRobe, gentlemanSuit } from './people/dress';
import type { FaceLook } from './people/face';
import { beardStyles } from './people/hair';
import {
  goldenCirclet,
  chainMailHood,
  drawWideningCross,
  domedCrown,
  furCap,
  glasses,
  pointedHelmet,
  laurelWreath,
  steppeCap,
} from './people/headgear';
import {
  heldCamera,
  eagleOnShoulder,
  explorerHat,
  headscarf,
  hikingJacket,
  heldKey,
  heldMagnifier,
  heldMap,
  starryCloak,
  strawHat,
} from './people/modern';
import {
  quiltedCap,
  crusaderHelmet,
  ironHat,
  nasalHelmet,
  heldRoundShield,
  heldSpear,
  crusaderSurcoat,
  heldWoodenSword,
} from './people/knights';
import { drawBust, portraitBackgrounds, drawPortrait, type PortraitPerson } from './people/person';
import { heldClosedBook } from './people/papers';
import {
  heldGoblet,
  heldHorsetailSpear,
  heldOrb,
  heldSceptre,
  combinePortraitObjects,
  heldStaff,
} from './people/heldObjects';
import { drawLionEmblem, heldSabre, heldShield, heldSword } from './people/weapons';
import { skinColors } from './people/skinAndHairColors';

const { ink, gold, goldLight, madder, madderLight, forest, indigo, parchmentLight } = paletteColors;

/** The same traveller appears on all nine levels, in other clothes. */
const youngFace: FaceLook = {
  soft: true,
  jaw: 0.95,
  chin: -7,
  brow: 0.9,
  stern: -0.5,
  nose: -5,
  eyes: 1.12,
  mouth: 'smile',
  iris: '#5A3A22',
};
/**
 * Entries spread this first and then override fields, so the order inside them matters. The const
 * assertion keeps values such as 'fair' as literal types; as plain strings they could not stand in
 * for a fixed set of names.
 */
const traveller = { skin: 'fair', hair: 'chestnut', back: 'short', top: 'parted', face: youngFace } as const;
/**
 * Used for levels 5 to 8. Level 9 goes back to the smile, with another iris.
 */
const seriousFace: FaceLook = { ...youngFace, mouth: 'calm', stern: 0.5 };

/**
 * Level n is at index n - 1. The sixth entry sets top to undefined on purpose: merely omitting it
 * would keep the parted hair from the spread. A shift moves the bust but not the held object,
 * which makes room between them.
 */
const levelPeople: readonly PortraitPerson[] = [
  { ...traveller, ground: 'sky', hat: strawHat, dress: hikingJacket('#E3BE6E', '#C9963C'), held: heldCamera },
  {
    ...traveller,
    ground: 'moss',
    hat: headscarf(),
    dress: hikingJacket('#5E7F8A', '#8FB0B4', '#E3BE6E'),
    held: heldStaff(-190),
    shift: 16,
  },
  {
    ...traveller,
    ground: 'ochre',
    hat: explorerHat,
    dress: hikingJacket('#8F8A58', '#B9B27C'),
    held: heldMap(134, 160),
    shift: -16,
  },
  {
    ...traveller,
    ground: 'indigo',
    hat: glasses,
    dress: gentlemanSuit({ cloth: '#6B4A3C', cut: '#9A7058', neck: 'tie', waistcoat: '#5D6B3E' }),
    held: combinePortraitObjects(heldMagnifier(-176, 180), heldClosedBook('', '#7A1F1A', 158, 190)),
  },
  {
    ...traveller,
    ground: 'madder',
    face: seriousFace,
    hat: furCap({ band: forest, sign: true, plume: true }),
    dress: braidedCoat('#2F4A2C', '#5D7D50'),
    held: heldSabre(),
    shift: 14,
  },
  {
    ...traveller,
    ground: 'plum',
    face: seriousFace,
    wrap: chainMailHood(),
    top: undefined,
    hat: goldenCirclet(paletteColors.indigoLight),
    dress: chainMailShirt(indigo, 21),
    held: combinePortraitObjects(
      heldKey(-176),
      heldShield(drawLionEmblem(goldLight, gold, 0.76), paletteColors.plum, '#7E4F6B', 150, 190),
    ),
  },
  {
    ...traveller,
    ground: 'forest',
    face: seriousFace,
    back: 'long',
    hat: steppeCap(),
    dress: furCloak(),
    held: combinePortraitObjects(
      heldHorsetailSpear(-176),
      heldGoblet(170, 150, gold, paletteColors.goldDark),
    ),
  },
  {
    ...traveller,
    ground: 'madder',
    face: seriousFace,
    back: 'long',
    hat: domedCrown(),
    dress: royalRobe('#2E1830', '#5E3A5C'),
    held: combinePortraitObjects(heldSceptre, heldOrb(-160, 170, 52)),
  },
  {
    ...traveller,
    ground: 'night',
    face: { ...youngFace, iris: '#B98A1C' },
    hat: laurelWreath(),
    dress: starryCloak,
    held: combinePortraitObjects(heldStaff(-182), eagleOnShoulder),
    shift: -10,
  },
];

const knight = {
  skin: 'tan',
  hair: 'black',
  back: 'short',
  face: { brow: 1.2, stern: 1.2, jaw: 1.02 },
} as const;
/**
 * Serves ranks 5 to 8. The last rank starts from knight again and so has no beard or moustache.
 */
const olderKnight = { ...knight, beard: beardStyles.trimmed, moustache: 'drooping' } as const;
/**
 * Made once when the module loads and shared by the shields of ranks 5 and 7.
 */
const lion = drawLionEmblem(goldLight, gold, 0.76);

/** The nine ranks of a knight. */
const warriorPeople: readonly PortraitPerson[] = [
  {
    ...knight,
    ground: 'stone',
    wrap: quiltedCap,
    dress: plainRobe('#8A6A4A', '#B58F66'),
    held: heldWoodenSword,
    shift: 14,
  },
  {
    ...knight,
    ground: 'moss',
    hat: ironHat,
    dress: plainRobe('#5B3A2A', '#8A5E42'),
    held: combinePortraitObjects(heldSpear(), heldRoundShield('#3F5A36', '#7D8A52')),
  },
  {
    ...knight,
    ground: 'sky',
    back: false,
    wrap: chainMailHood(),
    hat: nasalHelmet(),
    dress: chainMailShirt(forest, 9),
    held: heldSword(),
    shift: 14,
  },
  {
    ...knight,
    ground: 'wheat',
    moustache: 'drooping',
    back: false,
    wrap: chainMailHood(),
    hat: nasalHelmet(goldLight),
    dress: crusaderSurcoat(indigo, '#3E5688', goldLight),
    held: heldSword(),
    shift: 14,
  },
  {
    ...olderKnight,
    ground: 'sea',
    back: false,
    wrap: chainMailHood(),
    hat: nasalHelmet(goldLight, true),
    dress: crusaderSurcoat('#6E1A16', '#A33A2C', goldLight),
    held: combinePortraitObjects(heldSword(), heldShield(lion, indigo, paletteColors.indigoLight, 150, 190)),
  },
  {
    ...olderKnight,
    ground: 'ochre',
    back: 'long',
    hat: pointedHelmet({ crest: madder }),
    dress: crusaderSurcoat('#2F4A2C', '#5D7D50', goldLight, madder),
    held: heldSpear(madder),
    shift: 14,
  },
  {
    ...olderKnight,
    ground: 'plum',
    hair: 'grizzled',
    back: 'long',
    hat: pointedHelmet({ crest: goldLight }),
    dress: furCloak('#4A5459', '#AEB5B2', madder),
    held: combinePortraitObjects(heldSabre(), heldShield(lion, madder, madderLight, 150, 190)),
  },
  {
    ...olderKnight,
    ground: 'madder',
    hair: 'grey',
    back: 'long',
    hat: pointedHelmet({ crowned: true }),
    dress: crusaderSurcoat('#1D2742', '#3E5688', goldLight, madder),
    held: heldSword(),
    shift: 14,
  },
  {
    ...knight,
    ground: 'night',
    back: false,
    hat: crusaderHelmet,
    dress: crusaderSurcoat(parchmentLight, '#C9B083', madder, madder),
    held: combinePortraitObjects(
      heldSword(),
      heldShield(drawWideningCross(0, 84, 160, madder, 34), parchmentLight, '#C9B083', 160, 196),
    ),
  },
];

/**
 * Dark, mid and light tone for each level, in that order. Levels 1 and 2 get identical rims, while
 * later pairs with the same metal still differ in their number of studs.
 */
const rimColors = [
  ['#6B4A30', '#9A6E48', '#C99A68'],
  ['#6B4A30', '#9A6E48', '#C99A68'],
  ['#5A3A24', '#A8673A', '#E0A06A'],
  ['#5A3A24', '#A8673A', '#E0A06A'],
  ['#4E565E', '#98A2A8', '#EEF0E8'],
  ['#4E565E', '#98A2A8', '#EEF0E8'],
  ['#7A5B1E', '#C8A040', '#F6E29A'],
  ['#7A5B1E', '#C8A040', '#F6E29A'],
  ['#7A4B10', '#E0AE36', '#FFF0B0'],
] as const;

/** The inner radius of the rim. It is smaller on the last level, whose rim has rays. */
const getInnerRadius = (level: number) => (level === 9 ? 244 : 272);

/** Draws the metal rim, which gets richer with each level. */
function drawRim(level: number): string {
  // The exclamation mark only quiets the type checker. A level outside 1 to 9 finds no row, and
  // the destructuring throws.
  const [dark, mid, light] = rimColors[level - 1]!;
  const r = getInnerRadius(level);
  const corner = (angle: number, reach: number) =>
    [Math.cos(angle) * reach, Math.sin(angle) * reach] as const;
  // Shades by direction as if light came from the upper left. The cosine peaks at an angle of
  // -2.2, which points up and left because y grows downwards. At angle 0, the right edge, it is
  // about -0.59, so that part is dark.
  const tone = (angle: number) => {
    const side = Math.cos(angle + 2.2);
    if (side > 0.45) return light;
    return side > -0.4 ? mid : dark;
  };
  const facets = createArray(48, (i) => {
    const a = (i / 48) * 2 * Math.PI;
    const b = ((i + 1) / 48) * 2 * Math.PI;
    const color = tone((a + b) / 2);
    const path = polygonPath([corner(a, r), corner(b, r), corner(b, r + 26), corner(a, r + 26)]);
    // The stroke in the facet's own colour covers the hairline gaps that could show between
    // adjoining shapes.
    return `<path d="${path}" fill="${color}" stroke="${color}" stroke-width="1"/>`;
  }).join('');
  const sun =
    level === 9
      ? createArray(20, (i) => {
          const a = (i / 20) * 2 * Math.PI;
          const half = Math.PI / 20;
          // Long and short rays alternate. With the smaller radius of 244 the long tips reach 316,
          // just within the picture's half width of 320; at 272 they would be cut off.
          const tip = corner(a, r + (i % 2 ? 56 : 72));
          return (
            `<path d="${polygonPath([corner(a - half, r + 20), tip, corner(a + half, r + 20)])}" fill="${tone(a)}" stroke="${ink}" stroke-width="7" stroke-linejoin="round"/>` +
            fillPath(polygonPath([corner(a, r + 20), tip, corner(a + half * 0.8, r + 22)]), dark)
          );
        }).join('')
      : '';
  // Levels 1 and 2 have none, level 3 has 6 and level 9 has 18. The added quarter turn puts the
  // first stud at the bottom, and from level 7 they are red instead of the light metal tone.
  const studs = createArray(level < 3 ? 0 : level * 2, (i) => {
    const [x, y] = corner((i / (level * 2)) * 2 * Math.PI + Math.PI / 2, r + 13);
    return drawCircle(x, y, 8, level > 6 ? madder : light, `stroke="${ink}" stroke-width="3.5"`);
  }).join('');
  // Levels 1 and 2 have this slanted pattern in place of studs; for the others the string is
  // empty.
  const rope = createArray(level < 3 ? 64 : 0, (i) => {
    const angle = (i / 64) * 2 * Math.PI;
    return taperedStroke(...corner(angle, r + 3), angle + 0.75, 26, 3.6);
  }).join('');
  // Rays go first so that the ring hides their bases. The ink ring is 40 wide and the facets 26,
  // which leaves an outline of 7 on both sides.
  return (
    sun +
    drawCircle(0, 0, r + 13, 'none', `stroke="${ink}" stroke-width="40"`) +
    facets +
    fillPath(rope, ink) +
    studs
  );
}

/** Draws a person in a medallion. Hat and sword may reach over the rim, the chest stays inside. */
function drawMedallion(person: PortraitPerson, level: number, seed: number): string {
  // A fixed seed makes the drawing repeatable. The figure takes its values before the background
  // rays, so swapping those steps would alter both.
  const random = createRandom(seed);
  const [ground, cut] = portraitBackgrounds[person.ground];
  const skin = skinColors[person.skin ?? 'tan'];
  const r = getInnerRadius(level);
  // The bust alone is shifted. A person without a held object adds an empty string, and skin falls
  // back to 'tan'.
  const figure =
    placeDrawing(person.shift ?? 0, 0, 1, drawBust(person, random)) + (person.held?.(skin, random) ?? '');
  const field = circlePath(0, 0, r);
  // The last clip joins the circle with a rectangle over the upper half, from -330 to 0. Above the
  // centre a hat or blade may therefore cross the rim, while below it the figure stays inside. The
  // scale follows the radius: 1.05 on the usual rim and about 0.94 on level 9.
  return (
    drawRim(level) +
    clipDrawing(
      field,
      fillPath(field, ground) +
        fillPath(rayStrokes(0, -30, 140, 400, 60, 6.5, random), cut) +
        (level === 9 ? fillPath(rayStrokes(0, -40, 150, 290, 44, 9, random), goldLight) : ''),
    ) +
    strokePath(field, ink, 6) +
    clipDrawing(
      circlePath(0, 0, r - 3) + rectPath(-330, -330, 660, 330),
      placeDrawing(0, 22, (1.05 * r) / 272, figure),
    )
  );
}

/** The figure of a level, of the usual set or of another skin. */
export function renderLevelFigure(level: number, skin?: string): Picture {
  // Any other skin name, or none, gives the usual set without an error.
  const people = skin === 'warrior' ? warriorPeople : levelPeople;
  // The seed depends on the level alone, 41 for level 1, so both sets share it.
  const drawing = drawMedallion(people[level - 1]!, level, 40 + level);
  // The view box starts at -320 because the medallion is drawn around 0, 0; this puts that point
  // in the middle.
  const picture = renderSvg(createSvg(640, 640, drawing, { viewBox: '-320 -320 640 640' }));
  return addPaperGrain(wobbleEdges(picture, { scale: 4, frequency: 0.028 }));
}

/** The traveller of the last level, for a card. */
export function drawLastLevelTraveller(): string {
  // Takes the ninth entry of the usual set, whatever skin is in use elsewhere, so reordering that
  // table changes the card too.
  return drawPortrait(levelPeople[8]!, 9);
}
