import type { MythCard } from '@/data/myths/cards';
import { MYSTICAL_PLACES } from '@/data/myths/places';
import { drawCreature } from '../creatures/creature';
import {
  placeDrawing,
  drawCircle,
  fillPath,
  taperedStroke,
  paletteColors,
  rayStrokes,
  rectPath,
  createRandom,
  hashToSeed,
} from '../kit';
import { drawMythicalPlace } from '../mythPlaces';
import { wingedHorseBehind, donkeyBehind } from '../people/companions';
import { furCloak, sheepskinCoat, embroideredShirt, gentlemanSuit } from '../people/dress';
import { heldCoinBag } from '../people/emblems';
import { beardStyles } from '../people/hair';
import { furCap, turban, type Headgear } from '../people/headgear';
import { portraitBackgrounds, drawPairPortrait, drawPortrait, type PortraitPerson } from '../people/person';
import { withMirrorImage, drawOutlinedShape } from '../people/strands';
import { horseBehind } from '../people/backdrops';
import { drawFist, heldGoblet, type PortraitObject } from '../people/heldObjects';
import { heldSabre } from '../people/weapons';
import { skinColors } from '../people/skinAndHairColors';
import { markoMace } from '../treasure/arms';
import { drawArtifactOnRays } from '../treasure/artifacts';
import { getBorderPatternSeed, type CardFace } from './frame';

const { ink, parchmentLight } = paletteColors;

const maceInHand: PortraitObject = (skin, random) =>
  placeDrawing(176, 60, 0.62, markoMace(random)) + drawFist(skin, 150, 190, 1.15, 38);

const marko: PortraitPerson = {
  ground: 'sky',
  skin: 'weathered',
  hair: 'black',
  face: { brow: 2.2, stern: 2, jaw: 1.14, chin: 6, noseWidth: 1.2, nose: 2 },
  back: 'long',
  moustache: 'hanging',
  hat: furCap({ fur: '#4A2C1E', cut: '#A97848', height: -16 }),
  dress: furCloak(),
  held: maceInHand,
  shift: -28,
  build: [1.1, 1.02],
};

const petar: PortraitPerson = {
  ground: 'wheat',
  skin: 'tan',
  hair: 'chestnut',
  face: { brow: 1.2, stern: -1, mouth: 'smile', nose: 8, noseWidth: 1.15, look: 4, jaw: 0.94 },
  back: 'short',
  moustache: 'thin',
  hat: furCap({ fur: '#5B4030', cut: '#B98A5E', height: -34 }),
  dress: sheepskinCoat('#A97848'),
  behind: donkeyBehind,
  shift: -42,
};

const horns: Headgear = () =>
  withMirrorImage(
    drawOutlinedShape('M40 -128Q54 -200 116 -214Q96 -176 84 -108Z', '#3A2A2E', ink) +
      fillPath(taperedStroke(58, -140, -1.1, 60, 5), '#8A6660') +
      drawOutlinedShape('M84 -30Q120 -62 146 -96Q142 -20 90 22Z', '#A04E48', ink, 5),
  );

const devil: PortraitPerson = {
  ground: 'wheat',
  skin: 'bloated',
  hair: 'black',
  face: { brow: 2, stern: 1.6, mouth: 'smile', nose: 8, jaw: 0.86, chin: 8, iris: '#F8D068', look: -4 },
  back: 'short',
  top: 'wild',
  beard: beardStyles.pointed,
  moustache: 'curled',
  hat: horns,
  dress: embroideredShirt('#2B2A33', 9, '#7A1F1A'),
};

const innkeeper: PortraitPerson = {
  ground: 'wheat',
  skin: 'tan',
  hair: 'grizzled',
  face: { brow: 1.4, stern: 1.8, jaw: 1.16, noseWidth: 1.4, age: 0.5, look: -4 },
  back: 'short',
  top: 'bald',
  moustache: 'bushy',
  dress: gentlemanSuit({ cloth: parchmentLight, cut: '#D9C79C', neck: 'cravat', waistcoat: '#7A1F1A' }),
  build: [1.1, 0.97],
};

const nastradin: PortraitPerson = {
  ground: 'sea',
  skin: 'weathered',
  hair: 'white',
  face: { brow: 1.2, stern: -1, mouth: 'smile', age: 0.9, nose: 4, noseWidth: 1.1, lid: 2 },
  back: false,
  beard: beardStyles.full(16),
  moustache: 'drooping',
  hat: turban(parchmentLight, '#3F5A36'),
  dress: embroideredShirt('#3F5A36', 17),
  held: heldCoinBag,
  shift: -28,
};

const drawFlyingHorse = (): string => {
  const random = createRandom(6);
  const [color, cut] = portraitBackgrounds.indigo;
  return (
    fillPath(rectPath(-420, -470, 840, 900), color) +
    fillPath(rayStrokes(0, -30, 140, 520, 70, 6.5, random), cut) +
    drawCircle(-150, -240, 52, '#F4E9CC', `stroke="${ink}" stroke-width="6"`) +
    wingedHorseBehind(skinColors.tan, random)
  );
};

/** Myth cards that show neither a place nor a creature of the catalogue. */
const taleDrawings: Record<string, () => string> = {
  'myth-krali-marko': () => drawPortrait(marko, 4),
  'myth-sharkolia': drawFlyingHorse,
  'myth-bozdugan': () => drawArtifactOnRays('ochre', markoMace, 5),
  'myth-bonus-marko': () =>
    drawPortrait(
      {
        ...marko,
        ground: 'madder',
        behind: horseBehind('#E9DBB8', '#C3A678', '#3E2723'),
        held: heldSabre(-200, -2, 0.9),
        shift: -34,
      },
      8,
    ),
  'myth-hitar-petar': () => drawPortrait(petar, 4),
  'myth-hp-dqvola': () => drawPairPortrait({ ...petar, behind: undefined }, devil, 5),
  'myth-hp-gostilnichar': () =>
    drawPairPortrait({ ...petar, ground: 'moss', behind: undefined, held: heldGoblet() }, innkeeper, 5),
  'myth-nastardin': () => drawPortrait(nastradin, 4),
};

/** Cards of these places show the whole place. Other cards show the face of the creature that lives there. */
const cardsOfPlaces =
  /^myth-(madara|baba-vida|pliska|magura|sozopol|bolata|aladja|vihren|rilski|stobski|melnishki|vratsata|bozhiya)/;

function drawCardPicture({ id, placeSlug, creatureSlug }: MythCard): string {
  const tale = taleDrawings[id];
  if (tale) return placeDrawing(0, 14, 1.06, tale());
  if (cardsOfPlaces.test(id) || !creatureSlug)
    return placeDrawing(0, 0, 0.94, placeDrawing(-600, -500, 1, drawMythicalPlace(placeSlug)));
  return placeDrawing(0, 14, 1.06, drawCreature(creatureSlug));
}

export function getMythCardFace(card: MythCard): CardFace {
  const { id, name, placeSlug } = card;
  const place = MYSTICAL_PLACES.find(({ slug }) => slug === placeSlug);
  return {
    rarity: 'tale',
    name,
    title: place && place.nameBg !== name ? place.nameBg : 'Митове и легенди',
    smallText: place?.region ?? '',
    picture: drawCardPicture(card),
    seed: getBorderPatternSeed(hashToSeed(id)),
  };
}
