import { SERIES_DESCRIPTIONS } from './seriesTexts';
import type { CardEra } from './cardAttributes';

export interface HeroSeries {
  readonly id: string;
  /** The player gets the first card with a visit to any place of this hero. */
  readonly heroSlug: string;
  readonly nameBg: string;
  readonly descriptionBg: string;
  readonly era: CardEra;
  readonly color: string;
  readonly bonusCardId: string;
  /** In the order on screens, without the bonus card. */
  readonly cardIds: readonly string[];
}

type Row = [
  id: string,
  heroSlug: string,
  nameBg: string,
  era: CardEra,
  color: string,
  bonusCardId: string,
  cardIds: string[],
];

// prettier-ignore
const ROWS: Row[] = [
  ['series-orpheus', 'orpheus', 'Серия „Орфей"', 'thracian', '#7B1FA2', 'bonus-orpheus', ['orpheus', 'evridika', 'dionysus', 'sevt-iii']],
  ['series-asparuh', 'asparuh', 'Серия „Хан Аспарух"', 'first_kingdom', '#8B6914', 'bonus-asparuh', ['asparuh', 'kubrat', 'tervel', 'pliska-founding']],
  ['series-krum', 'krum', 'Серия „Хан Крум"', 'first_kingdom', '#5D4037', 'bonus-krum', ['krum', 'nikifor-rival', 'omurtag', 'krumovi-zakoni']],
  ['series-simeon', 'simeon', 'Серия „Цар Симеон Велики"', 'first_kingdom', '#C8A84E', 'bonus-simeon', ['simeon', 'kiril-metodiy', 'joan-ekzarh', 'chernorizets-hrabar', 'pokrastvane', 'preslavska-kultura']],
  ['series-samuil', 'samuil', 'Серия „Цар Самуил"', 'first_kingdom', '#1565C0', 'bonus-samuil', ['samuil', 'vasiliy-ii', 'gavril-radomir', 'nikola-kavhan', 'bitkata-pri-belasitsa']],
  ['series-kliment', 'kliment', 'Серия „Свети Климент Охридски"', 'first_kingdom', '#C8A84E', 'bonus-kliment', ['kliment-ohridski', 'naum-ohridski', 'boris-pokrastitel', 'glagolitsata', 'ohridska-shkola']],
  ['series-asen', 'asen-petar', 'Серия „Асеневци"', 'second_kingdom', '#B71C1C', 'bonus-asen', ['asen-petar', 'kaloyan', 'ivan-asen-ii', 'balduin', 'sv-40-muchenitsi', 'bonus-kaloyan', 'bonus-ivan-asen']],
  ['series-ivan-shishman', 'ivan-shishman', 'Серия „Цар Иван Шишман"', 'second_kingdom', '#8B0000', 'bonus-ivan-shishman', ['ivan-shishman', 'patriarch-evtimiy', 'bayezid-i', 'padaneto-na-tarnovo']],
  ['series-paisiy', 'paisiy', 'Серия „Паисий Хилендарски"', 'revival', '#4E342E', 'bonus-paisiy', ['paisiy', 'sofroniy', 'istoriya-slavyanobulgarska', 'neofit-rilski', 'parvo-kiliyno-uchilishte']],
  ['series-rakovski', 'rakovski', 'Серия „Георги Раковски"', 'revival', '#2E7D32', 'bonus-rakovski', ['rakovski', 'hadji-dimitar', 'stefan-karadja', 'filip-totyu', 'legiya-rakovski']],
  ['series-levski', 'levski', 'Серия „Васил Левски"', 'revival', '#1B5E20', 'bonus-levski', ['levski', 'karavelov', 'pop-krastyu', 'hristo-ivanov-golemiya', 'dimitar-obshti']],
  ['series-botev', 'botev', 'Серия „Христо Ботев"', 'revival', '#BF360C', 'bonus-botev', ['botev', 'nikola-voynovksi', 'georgi-apostolov', 'radetski']],
  ['series-april', 'kableshkov', 'Серия „Априлско въстание"', 'liberation', '#C62828', 'bonus-april', ['benkovski', 'kableshkov', 'rayna', 'volov', 'batak-tragedy', 'bonus-rayna']],
  ['series-vazov', 'vazov', 'Серия „Поетите"', 'modern', '#4527A0', 'bonus-vazov', ['vazov', 'yavorov', 'pencho-slaveykov', 'smirnenski', 'debelyanov']],
  ['series-konstantinov', 'konstantinov', 'Серия „Алеко Константинов"', 'modern', '#00897B', 'bonus-konstantinov', ['aleko-konstantinov', 'bai-ganyo-konstantinov', 'cherni-vrah-izkachwane', 'do-chicago-i-nazad']],
  ['series-stambolov', 'stambolov', 'Серия „Стефан Стамболов"', 'modern', '#37474F', 'bonus-stambolov', ['stambolov', 'knyaz-ferdinand', 'saedinenie', 'kapitan-petko-voyvoda', 'saedinenie-event']],
  ['series-zahari-stoyanov', 'zahari-stoyanov', 'Серия „Захари Стоянов"', 'liberation', '#6D4C41', 'duhat-na-letopiseca', ['zahari-stoyanov-hero', 'zapiski-po-vastaniyata', 'hvarkovatata-cheta', 'saedinenieto-1885']],
];

export const HERO_SERIES: readonly HeroSeries[] = ROWS.map(
  ([id, heroSlug, nameBg, era, color, bonusCardId, cardIds]) => ({
    id,
    heroSlug,
    nameBg,
    descriptionBg: SERIES_DESCRIPTIONS[id]!,
    era,
    color,
    bonusCardId,
    cardIds,
  }),
);

export const getSeries = (id: string): HeroSeries | undefined =>
  HERO_SERIES.find((series) => series.id === id);
