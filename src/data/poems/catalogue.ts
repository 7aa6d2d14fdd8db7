import type { IconName } from '@/data/icons';
import { HEROES } from '@/data/heroes';

/** A poem, song or tale on the poetry tab. Its text (`POEM_TEXTS`) loads when the player opens it. */
export interface Poem {
  /** Phones store it, so it never changes. */
  readonly id: string;
  /** The author: a hero, or one of `AUTHOR_COLORS`. */
  readonly heroSlug: string;
  readonly titleBg: string;
  /** Empty if the author is unknown. */
  readonly authorBg: string;
  readonly yearWritten: string;
  readonly type: 'poem' | 'prose' | 'song';
  /** Tales are in a separate section. */
  readonly section?: 'myths';
  readonly icon: IconName;
  /** The length of the recording, or 0 without one. */
  readonly durationSec: number;
  readonly color: string;
}

/** Authors who are not in `HEROES`. */
const AUTHOR_COLORS: Readonly<Record<string, string>> = {
  'april-heroes': '#C62828',
  debelyanov: '#5C6BC0',
  smirnenski: '#D84315',
  yavorov: '#6A1B9A',
  'hitar-petar': '#EF6C00',
  'krali-marko': '#5D4037',
  'narodni-prikazki': '#2E7D32',
};

const colors = new Map([
  ...HEROES.map((hero) => [hero.slug, hero.color] as const),
  ...Object.entries(AUTHOR_COLORS),
]);

type Row = [
  id: string,
  heroSlug: string,
  titleBg: string,
  authorBg: string,
  yearWritten: string,
  kind: Poem['type'] | 'myth',
  icon: IconName,
  durationSec?: number,
];

// Each visit to a place of an author unlocks the next piece in this order. The first piece is free, so an author can
// have one piece more than places. With more pieces the last one could never be unlocked.
// prettier-ignore
const ROWS: Row[] = [
  ['zhiv-e-botev', 'botev', 'Хаджи Димитър', 'Христо Ботев', '1873', 'poem', 'local-fire-department', 180],
  ['na-proshtavane', 'botev', 'На прощаване в 1868 г.', 'Христо Ботев', '1868', 'poem', 'local-fire-department'],
  ['moyata-molitva', 'botev', 'Моята молитва', 'Христо Ботев', '1873', 'poem', 'local-fire-department'],
  ['boyat-nastana', 'botev', 'Боят настана', '', '', 'song', 'music-note', 200],
  ['botev-elegiya', 'botev', 'Елегия', 'Христо Ботев', '1870', 'poem', 'gavel'],
  ['botev-majce-si', 'botev', 'Майце си', 'Христо Ботев', '1867', 'poem', 'favorite-border'],
  ['botev-do-moeto-parvo-libe', 'botev', 'До моето първо либе', 'Христо Ботев', '1871', 'poem', 'favorite'],
  ['borba', 'botev', 'Борба', 'Христо Ботев', '1871', 'poem', 'gavel'],
  ['na-hayduti-bashta-i-sin', 'botev', 'Хайдути — баща и син', 'Христо Ботев', '1871', 'poem', 'local-fire-department'],

  ['az-sam-balgarche', 'vazov', 'Аз съм българче', 'Иван Вазов', '', 'poem', 'favorite'],
  ['opulchentsite', 'vazov', 'Опълченците на Шипка', 'Иван Вазов', '1883', 'poem', 'local-fire-department'],
  ['paisiy-vazov', 'vazov', 'Паисий', 'Иван Вазов', '1881–1884', 'poem', 'local-fire-department'],
  ['ot-batak-sam', 'vazov', 'От Батак съм, чичо', 'Иван Вазов', '', 'poem', 'favorite-border', 150],
  ['levski-epopeya', 'vazov', 'Левски (из „Епопея на забравените")', 'Иван Вазов', '1881–1884', 'poem', 'local-fire-department'],
  ['pod-igoto', 'vazov', 'Под игото — глава I (откъс)', 'Иван Вазов', '1888', 'prose', 'local-fire-department'],
  ['vazov-edna-bulgarka', 'vazov', 'Една българка', 'Иван Вазов', '1899', 'prose', 'favorite-border'],
  ['vazov-otechestvo-ljubezno', 'vazov', 'Отечество любезно, как хубаво си ти!', 'Иван Вазов', '1882', 'poem', 'favorite'],
  ['tih-byal-dunav', 'vazov', 'Радецки', 'Иван Вазов', '1876', 'song', 'music-note', 165],

  ['obesvaneto-na-levski', 'levski', 'Обесването на Васил Левски', 'Христо Ботев', '1875', 'poem', 'gavel'],
  ['levski-pismo', 'levski', 'Писмо до Любен Каравелов', 'Васил Левски', '', 'prose', 'local-fire-department'],
  ['koga-zashumyat', 'levski', 'Кога зашумят шумите', 'Народна песен', '', 'song', 'music-note', 170],

  ['paisiy-predgovor', 'paisiy', 'Из „История славянобългарска" (предговор)', 'Паисий Хилендарски', '1762', 'prose', 'favorite'],
  ['karvavoto-pismo', 'kableshkov', 'Кървавото писмо', 'Тодор Каблешков', '1876', 'prose', 'local-fire-department'],
  ['gorski-patnik', 'rakovski', 'Горски пътник (откъс)', 'Георги Раковски', '1857', 'poem', 'local-fire-department'],
  ['hvyrkovatata-cheta', 'benkovski', 'С Хвърковатата чета', 'Захари Стоянов, „Записки по българските въстания"', '1884–1892', 'prose', 'local-fire-department'],
  ['volov-oborishte', 'volov', 'Събранието на Оборище', 'Из Захари Стоянов, „Записки по българските въстания"', '1884–1892', 'prose', 'local-fire-department'],
  ['stambolov-ne-shtem', 'stambolov', 'Не щеме ний богатство', 'Стефан Стамболов', '', 'poem', 'gavel'],
  ['kliment-pohvalno', 'kliment', 'Похвално слово за Климент Римски', 'Свети Климент Охридски', '', 'prose', 'favorite'],
  ['rayna-zname', 'rayna', 'Песен за Райна Княгиня', 'Народна песен', '', 'song', 'music-note', 160],
  ['otkoga-se-e-zora', 'ivan-shishman', 'Откога се е зора зазорила', 'Народна песен', '', 'song', 'music-note', 175],

  ['bay-ganyo', 'konstantinov', 'Бай Ганьо пътува (откъс)', 'Алеко Константинов', '1895', 'prose', 'favorite'],
  ['do-chikago', 'konstantinov', 'До Чикаго и назад (откъс)', 'Алеко Константинов', '1894', 'prose', 'favorite'],
  ['razni-hora', 'konstantinov', 'Разни хора, разни идеали (откъс)', 'Алеко Константинов', '1897', 'prose', 'gavel'],
  ['jovkov-shibil', 'jovkov', 'Шибил (откъс)', 'Йордан Йовков', '', 'prose', 'favorite'],
  ['jovkov-po-zhitsata', 'jovkov', 'По жицата (откъс)', 'Йордан Йовков', '', 'prose', 'favorite-border'],
  ['debelyanov-bashtinata-kushta', 'debelyanov', 'Да се завърнеш в бащината къща', 'Димчо Дебелянов', '1912', 'poem', 'favorite-border'],
  ['debelyanov-cherna-pesen', 'debelyanov', 'Черна песен', 'Димчо Дебелянов', '1910', 'poem', 'favorite-border'],
  ['smirnenski-da-bade-den', 'smirnenski', 'Да бъде ден!', 'Христо Смирненски', '1922', 'poem', 'local-fire-department'],
  ['yavorov-dve-hubavi-ochi', 'yavorov', 'Две хубави очи', 'Пейо Яворов', '', 'poem', 'favorite'],
  ['yavorov-zatochenici', 'yavorov', 'Заточеници', 'Пейо Яворов', '', 'poem', 'favorite-border'],
  ['po-patya-dreven', 'april-heroes', 'По пътя древен', '', '', 'song', 'music-note', 150],

  ['orpheus-evridika', 'orpheus', 'Орфей и Евридика', 'Тракийски мит', '', 'myth', 'favorite'],
  ['hitar-petar-parata', 'hitar-petar', 'Хитър Петър и парата от гърнето', 'Народна приказка', '', 'myth', 'favorite'],
  ['hitar-petar-sultana', 'hitar-petar', 'Как Петър надхитрил султана', 'Народна приказка', '', 'myth', 'favorite'],
  ['hitar-petar-nasradin', 'hitar-petar', 'Хитър Петър и Настрадин Ходжа', 'Народна приказка', '', 'myth', 'favorite'],
  ['krali-marko-robite', 'krali-marko', 'Крали Марко освобождава робите', 'Народна приказка', '', 'myth', 'local-fire-department'],
  ['krali-marko-sultana', 'krali-marko', 'Как Марко надхитрил Жълтия великан', 'Народна приказка', '', 'myth', 'local-fire-department'],
  ['krali-marko-silata', 'krali-marko', 'Как Марко получил силата си', 'Народна приказка', '', 'myth', 'local-fire-department'],
  ['zlatnoto-momiche', 'narodni-prikazki', 'Златното момиче', 'Народна приказка', '', 'myth', 'favorite'],
  ['trimata-bratya', 'narodni-prikazki', 'Тримата братя и златната ябълка', 'Народна приказка', '', 'myth', 'favorite'],
];

export const POEMS: readonly Poem[] = ROWS.map(
  ([id, heroSlug, titleBg, authorBg, yearWritten, kind, icon, durationSec = 0]) => ({
    id,
    heroSlug,
    titleBg,
    authorBg,
    yearWritten,
    ...(kind === 'myth' ? { type: 'prose', section: 'myths' } : { type: kind }),
    icon,
    durationSec,
    color: colors.get(heroSlug)!,
  }),
);

const byId = new Map(POEMS.map((poem) => [poem.id, poem]));

export const getPoemById = (id: string): Poem | undefined => byId.get(id);

export const getPoemsByHero = (heroSlug: string): Poem[] =>
  POEMS.filter((poem) => poem.heroSlug === heroSlug);

/** The song that a check-in at each of these sites unlocks. */
export const NTO_SONG_MAP: Readonly<Record<number, string>> = {
  44: 'otkoga-se-e-zora',
  82: 'rayna-zname',
  95: 'tih-byal-dunav',
  97: 'koga-zashumyat',
  98: 'boyat-nastana',
};

/** The song that a check-in at any other site unlocks. */
export const DEFAULT_SITE_SONG = 'po-patya-dreven';
