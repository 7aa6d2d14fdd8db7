import { HERO_CARDS } from '@/data/cards/catalogue';
import { ERAS } from '@/data/cards/cardAttributes';
import { CARD_YEARS } from '@/data/cards/years';
import { MYTH_CARDS } from '@/data/myths/cards';
import type { MediaItemOf } from '../../mediaItems';
import {
  placeDrawing,
  addPaperGrain,
  renderSvg,
  hashToSeed,
  createSvg,
  wobbleEdges,
  type Picture,
} from '../kit';
import { drawLastLevelTraveller } from '../levels';
import { drawHeroPortrait } from '../people/heroes';
import { drawCardPortrait } from '../people/legends';
import type { PortraitBackground } from '../people/person';
import { lyreDrawing } from '../people/heldObjects';
import * as arms from '../treasure/arms';
import { drawArtifactOnRays } from '../treasure/artifacts';
import * as folk from '../treasure/folk';
import type { ArtifactDrawing } from '../treasure/metalwork';
import * as wonders from '../treasure/wonders';
import * as writing from '../treasure/writing';
import { drawHistoricEvent } from './events';
import { drawCardFace, getBorderPatternSeed, CARD_HEIGHT, CARD_WIDTH, type CardFace } from './frame';
import { getMythCardFace } from './myths';

/** The hero of a card whose id is not the hero's own. */
const heroIdByCard: Record<string, string> = {
  'ivan-asen-ii': 'ivan-asen',
  'kliment-ohridski': 'kliment',
  'neofit-rilski': 'neofit',
  'aleko-konstantinov': 'konstantinov',
  'zahari-stoyanov-hero': 'zahari-stoyanov',
};

/** Cards that show a thing instead of a person. */
const thingsOnCards: Record<string, readonly [PortraitBackground, ArtifactDrawing]> = {
  'bonus-orpheus': ['plum', () => placeDrawing(0, 0, 1.62, lyreDrawing, 8)],
  'krumovi-zakoni': ['ochre', writing.krumLawScroll],
  pokrastvane: ['sky', folk.baptismalFont],
  'preslavska-kultura': ['sea', folk.saintTheodoreTiles],
  glagolitsata: ['forest', writing.glagoliticSlab],
  'bonus-kliment': ['indigo', writing.bookPile],
  'bonus-kaloyan': ['madder', arms.helmetInReeds],
  'bonus-ivan-asen': ['forest', writing.treatyOnSpear],
  'bonus-rayna': ['wheat', folk.samaraFlag],
  'istoriya-slavyanobulgarska': ['forest', writing.boundManuscript('ИСТОРИЯ\nСЛАВЯНО-\nБЪЛГАРСКА')],
  'parvo-kiliyno-uchilishte': ['ochre', writing.monasterySchoolSupplies],
  'bonus-paisiy': ['madder', writing.openManuscript('А')],
  'bonus-levski': ['forest', writing.committeeMap],
  radetski: ['sky', wonders.radetzkyShip],
  'bonus-april': ['madder', arms.cherryCannon],
  'bonus-vazov': ['wheat', writing.fivePensInInkwell],
  'do-chicago-i-nazad': ['indigo', wonders.ferrisWheel],
  'bonus-konstantinov': ['sky', folk.rucksackAndHat],
  saedinenie: ['wheat', arms.unificationShield],
  'saedinenie-event': ['sea', folk.captainCapAndSabres],
  'bonus-stambolov': ['ochre', wonders.steamLocomotive],
  'era-revival': ['forest', folk.uprisingBell],
  'zapiski-po-vastaniyata': ['ochre', writing.rebelNotes],
};

function drawCardPicture(id: string, seed: number): string {
  const thing = thingsOnCards[id];
  if (thing) return placeDrawing(0, 16, 1.12, drawArtifactOnRays(thing[0], thing[1], seed));
  if (id === 'pazitel-na-bulgaria') return placeDrawing(0, 14, 1.06, drawLastLevelTraveller());
  const event = drawHistoricEvent(id, seed);
  if (event) return event;
  return placeDrawing(0, 14, 1.06, drawCardPortrait(id, seed) ?? drawHeroPortrait(heroIdByCard[id] ?? id));
}

function getHeroCardFace(id: string): CardFace {
  const card = HERO_CARDS.find((known) => known.id === id);
  if (!card) throw new Error(`There is no card ${id}`);
  const series = [...new Set(HERO_CARDS.map(({ seriesId }) => seriesId))].indexOf(card.seriesId);
  return {
    rarity: card.rarity,
    name: card.nameBg,
    title: card.titleBg,
    smallText: CARD_YEARS[id] ?? ERAS[card.era].labelBg,
    picture: drawCardPicture(id, hashToSeed(id)),
    seed: getBorderPatternSeed(series),
  };
}

/** Draws a whole card, of a hero or of a myth. */
export function drawCard(id: string): string {
  const tale = MYTH_CARDS.find((known) => known.id === id);
  return drawCardFace(tale ? getMythCardFace(tale) : getHeroCardFace(id));
}

export const renderCard = ({ card: id }: MediaItemOf<'card'>): Picture =>
  addPaperGrain(
    wobbleEdges(renderSvg(createSvg(CARD_WIDTH, CARD_HEIGHT, drawCard(id))), {
      scale: 4,
      frequency: 0.03,
      seed: 6,
    }),
    6,
  );
