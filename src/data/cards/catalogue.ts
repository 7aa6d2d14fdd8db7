import { getSiteById } from '@/data/sites';

import { CARD_NAMES } from './names';
import { PLACE_SLUG_TO_NTO_IDS } from './places';
import { CARD_QUIZ_LENGTHS } from './quizzes/counts';
import type { CardEra, CardRarity, CardType } from './cardAttributes';

/** How the player gets a card. The quiz of a "visit" card is optional. */
export type CardUnlockCondition =
  | {
      readonly type: 'visit';
      readonly placeSlug: string;
      /** The name of the first site whose visit counts. */
      readonly placeName: string;
      readonly quizMinCorrect?: number;
    }
  | { readonly type: 'quiz'; readonly quizMinCorrect: number }
  | {
      readonly type: 'series_complete' | 'era_complete' | 'collect_all';
      readonly requiredCards: readonly string[];
      readonly quizMinCorrect?: number;
    };

/** A card with what lists and rules need. Its story (`CARD_LORE`) and quiz (`CARD_QUIZZES`) load when it is opened. */
export interface HeroCard {
  readonly id: string;
  readonly seriesId: string;
  readonly nameBg: string;
  readonly titleBg: string;
  readonly type: CardType;
  readonly rarity: CardRarity;
  readonly era: CardEra;
  readonly unlockCondition: CardUnlockCondition;
  /** The number of questions in its quiz, or 0 without a quiz. */
  readonly quizLength: number;
}

const getPlaceName = (placeSlug: string) =>
  getSiteById(PLACE_SLUG_TO_NTO_IDS[placeSlug]?.[0] ?? 0)?.name ?? 'Оборище';

const visit = (placeSlug: string, quizMinCorrect?: number): CardUnlockCondition => ({
  type: 'visit',
  placeSlug,
  placeName: getPlaceName(placeSlug),
  quizMinCorrect,
});

const quiz = (quizMinCorrect: number): CardUnlockCondition => ({ type: 'quiz', quizMinCorrect });

const complete = (
  type: 'series_complete' | 'era_complete' | 'collect_all',
  requiredCards: string[],
  quizMinCorrect?: number,
): CardUnlockCondition => ({ type, requiredCards, quizMinCorrect });

type Row = [
  id: string,
  seriesId: string,
  type: CardType,
  rarity: CardRarity,
  era: CardEra,
  unlockCondition: CardUnlockCondition,
];

// A check-in offers the first quiz that the player has not passed, so this order matters.
// prettier-ignore
const ROWS: Row[] = [
  ['orpheus', 'series-orpheus', 'hero', 'legendary', 'thracian', visit('trigrad', 5)],
  ['evridika', 'series-orpheus', 'ally', 'rare', 'thracian', quiz(2)],
  ['dionysus', 'series-orpheus', 'enigma', 'epic', 'thracian', visit('perperikon', 3)],
  ['sevt-iii', 'series-orpheus', 'hero', 'epic', 'thracian', visit('kazanlak', 3)],
  ['bonus-orpheus', 'series-orpheus', 'artifact', 'mythic', 'thracian', complete('series_complete', ['orpheus', 'evridika', 'dionysus', 'sevt-iii'], 7)],

  ['asparuh', 'series-asparuh', 'hero', 'legendary', 'first_kingdom', visit('pliska', 5)],
  ['kubrat', 'series-asparuh', 'ally', 'epic', 'first_kingdom', quiz(3)],
  ['tervel', 'series-asparuh', 'ally', 'epic', 'first_kingdom', visit('madara', 3)],
  ['pliska-founding', 'series-asparuh', 'event', 'rare', 'first_kingdom', visit('pliska')],
  ['bonus-asparuh', 'series-asparuh', 'event', 'mythic', 'first_kingdom', complete('series_complete', ['asparuh', 'kubrat', 'tervel', 'pliska-founding'])],

  ['krum', 'series-krum', 'hero', 'legendary', 'first_kingdom', visit('pliska', 5)],
  ['nikifor-rival', 'series-krum', 'rival', 'rare', 'first_kingdom', quiz(2)],
  ['omurtag', 'series-krum', 'ally', 'epic', 'first_kingdom', quiz(3)],
  ['krumovi-zakoni', 'series-krum', 'artifact', 'rare', 'first_kingdom', quiz(3)],
  ['bonus-krum', 'series-krum', 'event', 'mythic', 'first_kingdom', complete('series_complete', ['krum', 'nikifor-rival', 'omurtag', 'krumovi-zakoni'])],

  ['simeon', 'series-simeon', 'hero', 'legendary', 'first_kingdom', visit('preslav', 5)],
  ['kiril-metodiy', 'series-simeon', 'strategist', 'epic', 'first_kingdom', quiz(3)],
  ['joan-ekzarh', 'series-simeon', 'ally', 'rare', 'first_kingdom', quiz(2)],
  ['chernorizets-hrabar', 'series-simeon', 'ally', 'epic', 'first_kingdom', quiz(3)],
  ['pokrastvane', 'series-simeon', 'event', 'mythic', 'first_kingdom', quiz(7)],
  ['preslavska-kultura', 'series-simeon', 'artifact', 'rare', 'first_kingdom', visit('preslav')],
  ['bonus-simeon', 'series-simeon', 'event', 'mythic', 'first_kingdom', complete('series_complete', ['simeon', 'kiril-metodiy', 'joan-ekzarh', 'chernorizets-hrabar', 'pokrastvane', 'preslavska-kultura'])],

  ['samuil', 'series-samuil', 'hero', 'legendary', 'first_kingdom', visit('ohrid', 5)],
  ['vasiliy-ii', 'series-samuil', 'rival', 'epic', 'first_kingdom', quiz(3)],
  ['gavril-radomir', 'series-samuil', 'ally', 'rare', 'first_kingdom', quiz(2)],
  ['nikola-kavhan', 'series-samuil', 'ally', 'epic', 'first_kingdom', quiz(3)],
  ['bitkata-pri-belasitsa', 'series-samuil', 'event', 'epic', 'first_kingdom', quiz(3)],
  ['bonus-samuil', 'series-samuil', 'event', 'mythic', 'first_kingdom', complete('series_complete', ['samuil', 'vasiliy-ii', 'gavril-radomir', 'nikola-kavhan', 'bitkata-pri-belasitsa'])],

  ['kliment-ohridski', 'series-kliment', 'hero', 'legendary', 'first_kingdom', visit('pliska', 5)],
  ['naum-ohridski', 'series-kliment', 'ally', 'epic', 'first_kingdom', quiz(3)],
  ['boris-pokrastitel', 'series-kliment', 'ally', 'epic', 'first_kingdom', quiz(3)],
  ['glagolitsata', 'series-kliment', 'artifact', 'rare', 'first_kingdom', quiz(2)],
  ['ohridska-shkola', 'series-kliment', 'event', 'rare', 'first_kingdom', quiz(2)],
  ['bonus-kliment', 'series-kliment', 'event', 'mythic', 'first_kingdom', complete('series_complete', ['kliment-ohridski', 'naum-ohridski', 'boris-pokrastitel', 'glagolitsata', 'ohridska-shkola'])],

  ['asen-petar', 'series-asen', 'hero', 'legendary', 'second_kingdom', visit('tsarevets', 5)],
  ['kaloyan', 'series-asen', 'hero', 'legendary', 'second_kingdom', visit('tsarevets', 5)],
  ['ivan-asen-ii', 'series-asen', 'hero', 'legendary', 'second_kingdom', visit('tsarevets', 5)],
  ['balduin', 'series-asen', 'rival', 'rare', 'second_kingdom', quiz(2)],
  ['sv-40-muchenitsi', 'series-asen', 'artifact', 'rare', 'second_kingdom', visit('veliko-tarnovo')],
  ['bonus-asen', 'series-asen', 'event', 'mythic', 'second_kingdom', complete('series_complete', ['asen-petar', 'kaloyan', 'ivan-asen-ii', 'balduin', 'sv-40-muchenitsi'])],

  ['ivan-shishman', 'series-ivan-shishman', 'hero', 'legendary', 'second_kingdom', visit('tsarevets', 5)],
  ['patriarch-evtimiy', 'series-ivan-shishman', 'ally', 'epic', 'second_kingdom', quiz(3)],
  ['bayezid-i', 'series-ivan-shishman', 'rival', 'rare', 'second_kingdom', quiz(2)],
  ['padaneto-na-tarnovo', 'series-ivan-shishman', 'event', 'epic', 'second_kingdom', visit('tsarevets')],
  ['bonus-ivan-shishman', 'series-ivan-shishman', 'event', 'mythic', 'second_kingdom', complete('series_complete', ['ivan-shishman', 'patriarch-evtimiy', 'bayezid-i', 'padaneto-na-tarnovo'])],

  ['bonus-kaloyan', 'series-asenevtsi', 'event', 'legendary', 'second_kingdom', complete('series_complete', ['kaloyan', 'balduin'])],
  ['bonus-ivan-asen', 'series-asenevtsi', 'event', 'legendary', 'second_kingdom', complete('series_complete', ['ivan-asen-ii', 'sv-40-muchenitsi'])],

  ['bonus-rayna', 'series-april', 'event', 'legendary', 'liberation', complete('series_complete', ['rayna'])],

  ['paisiy', 'series-paisiy', 'hero', 'legendary', 'revival', visit('bansko', 5)],
  ['sofroniy', 'series-paisiy', 'ally', 'epic', 'revival', quiz(3)],
  ['istoriya-slavyanobulgarska', 'series-paisiy', 'artifact', 'epic', 'revival', quiz(3)],
  ['neofit-rilski', 'series-paisiy', 'ally', 'rare', 'revival', visit('rila')],
  ['parvo-kiliyno-uchilishte', 'series-paisiy', 'event', 'rare', 'revival', quiz(2)],
  ['bonus-paisiy', 'series-paisiy', 'event', 'mythic', 'revival', complete('series_complete', ['paisiy', 'sofroniy', 'istoriya-slavyanobulgarska', 'neofit-rilski', 'parvo-kiliyno-uchilishte'])],

  ['rakovski', 'series-rakovski', 'hero', 'legendary', 'revival', visit('kotel', 5)],
  ['hadji-dimitar', 'series-rakovski', 'ally', 'epic', 'revival', quiz(3)],
  ['stefan-karadja', 'series-rakovski', 'ally', 'rare', 'revival', quiz(2)],
  ['filip-totyu', 'series-rakovski', 'ally', 'rare', 'revival', quiz(2)],
  ['legiya-rakovski', 'series-rakovski', 'event', 'epic', 'revival', quiz(3)],
  ['bonus-rakovski', 'series-rakovski', 'event', 'mythic', 'revival', complete('series_complete', ['rakovski', 'hadji-dimitar', 'stefan-karadja', 'filip-totyu', 'legiya-rakovski'])],

  ['levski', 'series-levski', 'hero', 'legendary', 'revival', visit('karlovo-levski', 5)],
  ['karavelov', 'series-levski', 'strategist', 'epic', 'revival', quiz(3)],
  ['pop-krastyu', 'series-levski', 'enigma', 'epic', 'revival', quiz(3)],
  ['hristo-ivanov-golemiya', 'series-levski', 'ally', 'rare', 'revival', quiz(2)],
  ['dimitar-obshti', 'series-levski', 'enigma', 'rare', 'revival', quiz(2)],
  ['bonus-levski', 'series-levski', 'event', 'mythic', 'revival', complete('series_complete', ['levski', 'karavelov', 'pop-krastyu', 'hristo-ivanov-golemiya', 'dimitar-obshti'])],

  ['botev', 'series-botev', 'hero', 'legendary', 'revival', visit('kalofer', 5)],
  ['nikola-voynovksi', 'series-botev', 'ally', 'rare', 'revival', quiz(2)],
  ['georgi-apostolov', 'series-botev', 'ally', 'rare', 'revival', quiz(2)],
  ['radetski', 'series-botev', 'artifact', 'epic', 'revival', visit('kozloduy')],
  ['bonus-botev', 'series-botev', 'event', 'mythic', 'revival', complete('series_complete', ['botev', 'nikola-voynovksi', 'georgi-apostolov', 'radetski'])],

  ['benkovski', 'series-april', 'hero', 'legendary', 'liberation', visit('koprivshtitsa', 5)],
  ['kableshkov', 'series-april', 'ally', 'epic', 'liberation', visit('koprivshtitsa', 3)],
  ['rayna', 'series-april', 'ally', 'epic', 'liberation', visit('panagyurishte', 3)],
  ['volov', 'series-april', 'ally', 'rare', 'liberation', quiz(2)],
  ['batak-tragedy', 'series-april', 'event', 'epic', 'liberation', visit('batak', 3)],
  ['bonus-april', 'series-april', 'event', 'mythic', 'liberation', complete('series_complete', ['benkovski', 'kableshkov', 'rayna', 'volov', 'batak-tragedy'])],

  ['vazov', 'series-vazov', 'hero', 'legendary', 'modern', visit('sopot', 5)],
  ['smirnenski', 'series-vazov', 'ally', 'epic', 'modern', quiz(3)],
  ['debelyanov', 'series-vazov', 'enigma', 'rare', 'modern', quiz(2)],
  ['pencho-slaveykov', 'series-vazov', 'ally', 'rare', 'modern', quiz(2)],
  ['yavorov', 'series-vazov', 'enigma', 'epic', 'modern', quiz(3)],
  ['bonus-vazov', 'series-vazov', 'event', 'mythic', 'modern', complete('series_complete', ['vazov', 'pencho-slaveykov', 'yavorov', 'smirnenski', 'debelyanov'])],

  ['aleko-konstantinov', 'series-konstantinov', 'hero', 'legendary', 'modern', visit('svishtov', 5)],
  ['bai-ganyo-konstantinov', 'series-konstantinov', 'enigma', 'epic', 'modern', quiz(3)],
  ['cherni-vrah-izkachwane', 'series-konstantinov', 'event', 'rare', 'modern', visit('cherni-vrah')],
  ['do-chicago-i-nazad', 'series-konstantinov', 'artifact', 'rare', 'modern', quiz(2)],
  ['bonus-konstantinov', 'series-konstantinov', 'event', 'mythic', 'modern', complete('series_complete', ['aleko-konstantinov', 'bai-ganyo-konstantinov', 'cherni-vrah-izkachwane', 'do-chicago-i-nazad'])],

  ['stambolov', 'series-stambolov', 'hero', 'legendary', 'modern', visit('veliko-tarnovo', 5)],
  ['knyaz-ferdinand', 'series-stambolov', 'rival', 'epic', 'modern', quiz(3)],
  ['saedinenie', 'series-stambolov', 'event', 'epic', 'modern', visit('plovdiv', 3)],
  ['kapitan-petko-voyvoda', 'series-stambolov', 'ally', 'epic', 'modern', quiz(3)],
  ['saedinenie-event', 'series-stambolov', 'event', 'epic', 'modern', quiz(3)],
  ['bonus-stambolov', 'series-stambolov', 'event', 'mythic', 'modern', complete('series_complete', ['stambolov', 'knyaz-ferdinand', 'saedinenie', 'kapitan-petko-voyvoda', 'saedinenie-event'])],

  ['era-first-kingdom', 'special', 'event', 'mythic', 'first_kingdom', complete('era_complete', ['bonus-asparuh', 'bonus-krum', 'bonus-simeon', 'bonus-samuil'])],
  ['era-second-kingdom', 'special', 'event', 'mythic', 'second_kingdom', complete('era_complete', ['bonus-asen', 'bonus-ivan-shishman'])],
  ['era-revival', 'special', 'event', 'mythic', 'revival', complete('era_complete', ['bonus-paisiy', 'bonus-rakovski', 'bonus-levski', 'bonus-botev'])],
  ['era-liberation', 'special', 'event', 'mythic', 'liberation', complete('era_complete', ['bonus-april', 'bonus-kliment'])],
  ['era-modern', 'special', 'event', 'mythic', 'modern', complete('era_complete', ['bonus-vazov', 'bonus-stambolov'])],
  ['pazitel-na-bulgaria', 'special', 'hero', 'mythic', 'first_kingdom', complete('collect_all', ['era-first-kingdom', 'era-second-kingdom', 'era-revival', 'era-liberation', 'era-modern'])],

  ['zahari-stoyanov-hero', 'series-zahari-stoyanov', 'hero', 'legendary', 'liberation', visit('koprivshtitsa')],
  ['zapiski-po-vastaniyata', 'series-zahari-stoyanov', 'artifact', 'epic', 'liberation', quiz(3)],
  ['hvarkovatata-cheta', 'series-zahari-stoyanov', 'event', 'rare', 'liberation', visit('oborishte')],
  ['saedinenieto-1885', 'series-zahari-stoyanov', 'event', 'epic', 'liberation', visit('plovdiv', 2)],
  ['duhat-na-letopiseca', 'series-zahari-stoyanov', 'enigma', 'legendary', 'liberation', complete('series_complete', ['zahari-stoyanov-hero', 'zapiski-po-vastaniyata', 'hvarkovatata-cheta', 'saedinenieto-1885'])],
];

export const HERO_CARDS: readonly HeroCard[] = ROWS.map(
  ([id, seriesId, type, rarity, era, unlockCondition]) => ({
    id,
    seriesId,
    ...CARD_NAMES[id]!,
    type,
    rarity,
    era,
    unlockCondition,
    quizLength: CARD_QUIZ_LENGTHS[id] ?? 0,
  }),
);

const byId = new Map(HERO_CARDS.map((card) => [card.id, card]));

export const getCard = (id: string): HeroCard | undefined => byId.get(id);
