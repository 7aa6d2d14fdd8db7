import type { WindOrBowInstrument } from './kit/windAndBow';
import type { DanceRhythm, MusicalMode } from './musicTheory';

/** The music of a region. */
interface Tradition {
  mode: MusicalMode;
  measure: DanceRhythm;
  voice: WindOrBowInstrument;
  /** The key number in which its instruments are tuned. */
  tonic: number;
  /** Length of a short beat in seconds. */
  beat: number;
}

export const regionalMusicStyles = {
  pirin: { mode: 'hijaz', measure: 'chetvorno', voice: 'kaval', tonic: 62, beat: 0.1 },
  rhodope: { mode: 'rhodope', measure: 'pravo', voice: 'gaida', tonic: 59, beat: 0.125 },
  thrace: { mode: 'minor', measure: 'rachenitsa', voice: 'gadulka', tonic: 62, beat: 0.098 },
  shop: { mode: 'phrygian', measure: 'krivo', voice: 'gadulka', tonic: 64, beat: 0.082 },
  north: { mode: 'mixolydian', measure: 'daychovo', voice: 'kaval', tonic: 62, beat: 0.088 },
  dobrudzha: { mode: 'dorian', measure: 'grancharsko', voice: 'gaida', tonic: 60, beat: 0.1 },
  strandzha: { mode: 'dorian', measure: 'paydushko', voice: 'gaida', tonic: 57, beat: 0.115 },
} satisfies Record<string, Tradition>;

type TraditionName = keyof typeof regionalMusicStyles;

/** Bulgarian provinces, spelled as in the table of sites. */
const provinces: Record<TraditionName, readonly string[]> = {
  pirin: ['Благоевград', 'Кюстендил'],
  rhodope: ['Смолян', 'Кърджали'],
  thrace: ['Пловдив', 'Пазарджик', 'Стара Загора', 'Хасково', 'Сливен', 'Ямбол'],
  shop: ['София', 'Софийска', 'Перник'],
  north: ['Видин', 'Враца', 'Монтана', 'Плевен', 'Ловеч', 'Габрово', 'В. Търново', 'Велико Търново', 'Русе'],
  dobrudzha: ['Добрич', 'Силистра', 'Шумен', 'Разград', 'Търговище'],
  strandzha: ['Бургас', 'Варна'],
};

const traditionNames = Object.keys(provinces) as TraditionName[];

export const getMusicRegion = (province: string): TraditionName =>
  traditionNames.find((name) => provinces[name].includes(province)) ?? 'thrace';
