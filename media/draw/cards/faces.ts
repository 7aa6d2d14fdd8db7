import { HERO_CARDS } from '@/data/cards/catalogue';
import { ERAS } from '@/data/cards/vocabulary';
import { CARD_YEARS } from '@/data/cards/years';
import { MYTH_CARDS } from '@/data/myths/cards';
import type { ItemOf } from '../../items';
import { at, grain, render, seedOf, svg, tremble, type Picture } from '../kit';
import { youthOfStars } from '../levels';
import { heroDrawing } from '../people/heroes';
import { legendDrawing } from '../people/legends';
import type { Ground } from '../people/person';
import { lyreAlone } from '../people/things';
import * as arms from '../treasure/arms';
import { onRays } from '../treasure/finds';
import * as folk from '../treasure/folk';
import type { Find } from '../treasure/metalwork';
import * as wonders from '../treasure/wonders';
import * as writing from '../treasure/writing';
import { eventDrawing } from './events';
import { cardDrawing, clothOf, height, width, type CardFace } from './frame';
import { mythFace } from './myths';

/** The hero of a card whose id is not the hero's own. */
const heroIdByCard: Record<string, string> = {
  'ivan-asen-ii': 'ivan-asen',
  'kliment-ohridski': 'kliment',
  'neofit-rilski': 'neofit',
  'aleko-konstantinov': 'konstantinov',
  'zahari-stoyanov-hero': 'zahari-stoyanov',
};

/** Cards that show a thing instead of a person. */
const thingsOnCards: Record<string, readonly [Ground, Find]> = {
  'bonus-orpheus': ['plum', () => at(0, 0, 1.62, lyreAlone, 8)],
  'krumovi-zakoni': ['ochre', writing.lawScroll],
  pokrastvane: ['sky', folk.font],
  'preslavska-kultura': ['sea', folk.tileIcon],
  glagolitsata: ['forest', writing.letterSlab],
  'bonus-kliment': ['indigo', writing.bookPile],
  'bonus-kaloyan': ['madder', arms.fallenHelm],
  'bonus-ivan-asen': ['forest', writing.treaty],
  'bonus-rayna': ['wheat', folk.samaraFlag],
  'istoriya-slavyanobulgarska': ['forest', writing.boundBook('ИСТОРИЯ\nСЛАВЯНО-\nБЪЛГАРСКА')],
  'parvo-kiliyno-uchilishte': ['ochre', writing.firstLetters],
  'bonus-paisiy': ['madder', writing.openBook('А')],
  'bonus-levski': ['forest', writing.secretMap],
  radetski: ['sky', wonders.steamer],
  'bonus-april': ['madder', arms.cherryCannon],
  'bonus-vazov': ['wheat', writing.fivePens],
  'do-chicago-i-nazad': ['indigo', wonders.ferrisWheel],
  'bonus-konstantinov': ['sky', folk.rucksack],
  saedinenie: ['wheat', arms.unionShield],
  'saedinenie-event': ['sea', folk.captains],
  'bonus-stambolov': ['ochre', wonders.engine],
  'era-revival': ['forest', folk.bell],
  'zapiski-po-vastaniyata': ['ochre', writing.notes],
};

function drawCardPicture(id: string, seed: number): string {
  const thing = thingsOnCards[id];
  if (thing) return at(0, 16, 1.12, onRays(thing[0], thing[1], seed));
  if (id === 'pazitel-na-bulgaria') return at(0, 14, 1.06, youthOfStars());
  const event = eventDrawing(id, seed);
  if (event) return event;
  return at(0, 14, 1.06, legendDrawing(id, seed) ?? heroDrawing(heroIdByCard[id] ?? id));
}

function getHeroCardFace(id: string): CardFace {
  const card = HERO_CARDS.find((known) => known.id === id);
  if (!card) throw new Error(`There is no card ${id}`);
  const series = [...new Set(HERO_CARDS.map(({ seriesId }) => seriesId))].indexOf(card.seriesId);
  return {
    rarity: card.rarity,
    name: card.nameBg,
    title: card.titleBg,
    small: CARD_YEARS[id] ?? ERAS[card.era].labelBg,
    picture: drawCardPicture(id, seedOf(id)),
    seed: clothOf(series),
  };
}

/** Draws a whole card, of a hero or of a myth. */
export function cardOf(id: string): string {
  const tale = MYTH_CARDS.find((known) => known.id === id);
  return cardDrawing(tale ? mythFace(tale) : getHeroCardFace(id));
}

export const card = ({ card: id }: ItemOf<'card'>): Picture =>
  grain(tremble(render(svg(width, height, cardOf(id))), { scale: 4, frequency: 0.03, seed: 6 }), 6);
