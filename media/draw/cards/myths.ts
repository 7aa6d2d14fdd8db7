import type { MythCard } from '@/data/myths/cards';
import { MYSTICAL_PLACES } from '@/data/myths/places';
import { creatureDrawing } from '../creatures/creature';
import { at, circle, fill, gouge, palette, rays, rect, seeded, seedOf } from '../kit';
import { legendaryPlace } from '../mythPlaces';
import { wingedHorse, donkeyBehind } from '../people/companions';
import { furCloak, sheepskin, shirt, suit } from '../people/dress';
import { coinBag } from '../people/emblems';
import { beards } from '../people/hair';
import { furCap, turban, type Headgear } from '../people/headgear';
import { grounds, pair, portraitDrawing, type Person } from '../people/person';
import { mirrored, outlined } from '../people/strands';
import { horseBehind } from '../people/backdrops';
import { fist, goblet, type Thing } from '../people/things';
import { sabre } from '../people/weapons';
import { skins } from '../people/tones';
import { mace } from '../treasure/arms';
import { onRays } from '../treasure/finds';
import { clothOf, type CardFace } from './frame';

const { ink, parchmentLight } = palette;

const maceInHand: Thing = (skin, random) => at(176, 60, 0.62, mace(random)) + fist(skin, 150, 190, 1.15, 38);

const marko: Person = {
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

const petar: Person = {
  ground: 'wheat',
  skin: 'tan',
  hair: 'chestnut',
  face: { brow: 1.2, stern: -1, mouth: 'smile', nose: 8, noseWidth: 1.15, look: 4, jaw: 0.94 },
  back: 'short',
  moustache: 'thin',
  hat: furCap({ fur: '#5B4030', cut: '#B98A5E', height: -34 }),
  dress: sheepskin('#A97848'),
  behind: donkeyBehind,
  shift: -42,
};

const horns: Headgear = () =>
  mirrored(
    outlined('M40 -128Q54 -200 116 -214Q96 -176 84 -108Z', '#3A2A2E', ink) +
      fill(gouge(58, -140, -1.1, 60, 5), '#8A6660') +
      outlined('M84 -30Q120 -62 146 -96Q142 -20 90 22Z', '#A04E48', ink, 5),
  );

const devil: Person = {
  ground: 'wheat',
  skin: 'bloated',
  hair: 'black',
  face: { brow: 2, stern: 1.6, mouth: 'smile', nose: 8, jaw: 0.86, chin: 8, iris: '#F8D068', look: -4 },
  back: 'short',
  top: 'wild',
  beard: beards.pointed,
  moustache: 'curled',
  hat: horns,
  dress: shirt('#2B2A33', 9, '#7A1F1A'),
};

const innkeeper: Person = {
  ground: 'wheat',
  skin: 'tan',
  hair: 'grizzled',
  face: { brow: 1.4, stern: 1.8, jaw: 1.16, noseWidth: 1.4, age: 0.5, look: -4 },
  back: 'short',
  top: 'bald',
  moustache: 'bushy',
  dress: suit({ cloth: parchmentLight, cut: '#D9C79C', neck: 'cravat', waistcoat: '#7A1F1A' }),
  build: [1.1, 0.97],
};

const nastradin: Person = {
  ground: 'sea',
  skin: 'weathered',
  hair: 'white',
  face: { brow: 1.2, stern: -1, mouth: 'smile', age: 0.9, nose: 4, noseWidth: 1.1, lid: 2 },
  back: false,
  beard: beards.full(16),
  moustache: 'drooping',
  hat: turban(parchmentLight, '#3F5A36'),
  dress: shirt('#3F5A36', 17),
  held: coinBag,
  shift: -28,
};

const drawFlyingHorse = (): string => {
  const random = seeded(6);
  const [colour, cut] = grounds.indigo;
  return (
    fill(rect(-420, -470, 840, 900), colour) +
    fill(rays(0, -30, 140, 520, 70, 6.5, random), cut) +
    circle(-150, -240, 52, '#F4E9CC', `stroke="${ink}" stroke-width="6"`) +
    wingedHorse(skins.tan, random)
  );
};

/** Myth cards that show neither a place nor a creature of the catalogue. */
const taleDrawings: Record<string, () => string> = {
  'myth-krali-marko': () => portraitDrawing(marko, 4),
  'myth-sharkolia': drawFlyingHorse,
  'myth-bozdugan': () => onRays('ochre', mace, 5),
  'myth-bonus-marko': () =>
    portraitDrawing(
      {
        ...marko,
        ground: 'madder',
        behind: horseBehind('#E9DBB8', '#C3A678', '#3E2723'),
        held: sabre(-200, -2, 0.9),
        shift: -34,
      },
      8,
    ),
  'myth-hitar-petar': () => portraitDrawing(petar, 4),
  'myth-hp-dqvola': () => pair({ ...petar, behind: undefined }, devil, 5),
  'myth-hp-gostilnichar': () =>
    pair({ ...petar, ground: 'moss', behind: undefined, held: goblet() }, innkeeper, 5),
  'myth-nastardin': () => portraitDrawing(nastradin, 4),
};

/** Cards of these places show the whole place. Other cards show the face of the creature that lives there. */
const cardsOfPlaces =
  /^myth-(madara|baba-vida|pliska|magura|sozopol|bolata|aladja|vihren|rilski|stobski|melnishki|vratsata|bozhiya)/;

function drawCardPicture({ id, placeSlug, creatureSlug }: MythCard): string {
  const tale = taleDrawings[id];
  if (tale) return at(0, 14, 1.06, tale());
  if (cardsOfPlaces.test(id) || !creatureSlug)
    return at(0, 0, 0.94, at(-600, -500, 1, legendaryPlace(placeSlug)));
  return at(0, 14, 1.06, creatureDrawing(creatureSlug));
}

export function mythFace(card: MythCard): CardFace {
  const { id, name, placeSlug } = card;
  const place = MYSTICAL_PLACES.find(({ slug }) => slug === placeSlug);
  return {
    rarity: 'tale',
    name,
    title: place && place.nameBg !== name ? place.nameBg : 'Митове и легенди',
    small: place?.region ?? '',
    picture: drawCardPicture(card),
    seed: clothOf(seedOf(id)),
  };
}
