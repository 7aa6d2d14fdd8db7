import type { Rarity } from '../rarity';
import type { RegionKey } from '../regions';

/**
 * All badges except those of the heroes. Phones store their ids, and screens show the first ones as previews, so never
 * change the ids or the order.
 */

/** A badge with a required number (`value`) of visits, points or churches. For `SINGLE_SITE_BADGES` it is a site id. */
export type BadgeWithThreshold = readonly [
  id: string,
  nameBg: string,
  descBg: string,
  rarity: Rarity,
  value: number,
];

// prettier-ignore
export const VISIT_BADGES: readonly BadgeWithThreshold[] = [
  ['v-1', 'Първи печат', 'Посети първото си място', 'common', 1],
  ['v-10', 'Любопитен', 'Посети 10 места', 'common', 10],
  ['v-30', 'Изследовател', 'Посети 30 места', 'uncommon', 30],
  ['v-75', 'Пътешественик', 'Посети 75 места', 'uncommon', 75],
  ['v-100', 'Ветеран', 'Посети 100 места', 'rare', 100],
  ['v-170', 'Майстор', 'Посети 170 места', 'epic', 170],
  ['v-200', 'Пълен комплект', 'Посети всички 200 места', 'legendary', 200],
];

/** Its description is "Посети всички", the number of sites, and `descTailBg`. */
export type RegionBadge = readonly [id: string, nameBg: string, regionKey: RegionKey, descTailBg: string];

// prettier-ignore
export const REGION_BADGES: readonly RegionBadge[] = [
  ['r-rodopi', 'Пазител на Родопите', 'rodopi', 'обекта в Родопите'],
  ['r-stara', 'Сърцето на Балкана', 'stara-planina', 'обекта в Стара планина'],
  ['r-trakia', 'Тракийски наследник', 'trakia', 'обекта в Тракия'],
  ['r-dobrudzha', 'Пазител на Добруджа', 'dobrudzha', 'обекта в Добруджа'],
  ['r-dunav', 'Дунавски изследовател', 'dunav', 'обекта по Дунава'],
  ['r-strandzha', 'Страж на Странджа', 'strandzha', 'обекта в Странджа'],
  ['r-rila', 'Владетел на Рила', 'rila', 'обекта в Рила'],
  ['r-pirin', 'Пазител на Пирин', 'pirin', 'обекта в Пирин'],
  ['r-sofia', 'Хронист на София', 'sofia', 'обекта в София'],
  ['r-makedonia', 'Страж на Македония', 'makedonia', 'обекта в Македония'],
  ['r-cherno', 'Повелител на морето', 'chernomorie', 'обекта по Черноморието'],
  ['r-sredna', 'Пазител на Средна гора', 'sredna-gora', 'обекта в Средна гора'],
];

// prettier-ignore
export const POINTS_BADGES: readonly BadgeWithThreshold[] = [
  ['p-1000', '1000 точки', 'Събери 1000 точки', 'common', 1000],
  ['p-3500', '3500 точки', 'Събери 3500 точки', 'uncommon', 3500],
  ['p-7000', '7000 точки', 'Събери 7000 точки', 'rare', 7000],
  ['p-13000', '13000 точки', 'Събери 13000 точки', 'epic', 13000],
  ['p-20000', '20000 точки', 'Събери 20000 точки', 'legendary', 20000],
  ['p-50000', '50000 точки', 'Събери 50000 точки', 'legendary', 50000],
];

// prettier-ignore
export const SINGLE_SITE_BADGES: readonly BadgeWithThreshold[] = [
  ['site-shipka', 'Защитник на Шипка', 'Посети Паметника на свободата на връх Шипка', 'legendary', 128],
  ['site-rila', 'Рилски поклонник', 'Посети Рилския манастир — ЮНЕСКО наследство', 'epic', 64],
  ['site-troyan', 'Троянски богомолец', 'Посети Троянския манастир — третият по големина в България', 'rare', 71],
  ['site-bachkovo', 'Бачковски поклонник', 'Посети Бачковския манастир — вторият по големина в България', 'rare', 193],
  ['site-dryanovo', 'Дряновски бранител', 'Посети Дряновския манастир — крепост на Априлското въстание', 'uncommon', 45],
  ['site-rozhen', 'Роженски странник', 'Посети Роженския манастир — най-голямата обител в Пирин', 'uncommon', 10],
  ['site-preobrazhenski', 'Св. Йоан Предтеча', 'Посети Манастирския комплекс „Св. Йоан Предтеча"', 'uncommon', 54],
  ['site-ivanovo', 'Ивановски скитник', 'Посети Ивановските скални манастири — ЮНЕСКО наследство', 'epic', 148],
  ['site-basarbovo', 'Басарбовски отшелник', 'Посети Скалния манастир „Св. Димитър Басарбовски"', 'uncommon', 149],
  ['site-aladja', 'Аладжа тайнство', 'Посети Скалния манастир „Аладжа" край Варна', 'uncommon', 129],
  ['site-glozhene', 'Гложенски катерач', 'Посети Гложенския манастир „Св. Георги Победоносец"', 'uncommon', 213],
  ['site-cherepish', 'Черепишки мирянин', 'Посети Черепишкия манастир „Успение Богородично"', 'uncommon', 214],
  ['site-chiprovtsi', 'Чипровски бунтовник', 'Посети Чипровския манастир', 'uncommon', 198],
  ['site-zemen', 'Земенски летописец', 'Посети Земенския манастир „Св. Йоан Богослов"', 'uncommon', 212],
  ['site-kuklen', 'Кукленски лечител', 'Посети Кукленския манастир „Св. св. Козма и Дамян"', 'uncommon', 181],
  ['site-nevski', 'Невски поклонник', 'Посети Катедралния храм „Св. Александър Невски" в София', 'rare', 172],
  ['site-sv-nedelya', 'Софийски богомолец', 'Посети Църква „Света Неделя" в София', 'uncommon', 173],
  ['site-rotonda', 'Римски следотърсач', 'Посети Ротондата „Св. Георги" — най-старата сграда в София', 'rare', 191],
  ['site-sv-sofia', 'Патрон на Сердика', 'Посети Църква „Света София" — дала името на столицата', 'rare', 192],
  ['site-40-martyrs', 'Царски летописец', 'Посети Църква „Св. 40 мъченици" — тук е обявена Независимостта', 'rare', 215],
  ['site-arbanasi', 'Арбанашки иконописец', 'Посети Църква „Архангел Михаил" в Арбанаси', 'uncommon', 136],
  ['site-dobarsko', 'Добърски мистик', 'Посети църквата в Добърско с тайнствените стенописи', 'rare', 7],
  ['site-red-church', 'Червен кръстоносец', 'Посети Червената църква — раннохристиянска базилика от V в.', 'uncommon', 180],
  ['site-basilica', 'Филипополски археолог', 'Посети Епископската базилика на Филипопол', 'rare', 162],
  ['site-pliska', 'Плисковски книжовник', 'Посети Голямата базилика в Плиска', 'uncommon', 124],
  ['site-golden-church', 'Преславски златар', 'Посети Кръглата (Златна) църква в Преслав', 'rare', 126],
  ['site-momchilovtsi', 'Родопски вярващ', 'Посети Църква „Св. Константин и Елена" в Момчиловци', 'uncommon', 135],
  ['site-sunken', 'Потопен странник', 'Посети Потопената църква край язовир Жребчево', 'rare', 174],
];

// prettier-ignore
export const MONASTERY_BADGES: readonly BadgeWithThreshold[] = [
  ['monastery-5', 'Начинаещ поклонник', 'Посети 5 манастира или църкви', 'uncommon', 5],
  ['monastery-10', 'Благочестив пътник', 'Посети 10 манастира или църкви', 'rare', 10],
  ['monastery-20', 'Духовен водач', 'Посети 20 манастира или църкви', 'epic', 20],
  ['monastery-master', 'Свещен поклонник', 'Посети всички 36 манастира и църкви на картата — легендарно постижение!', 'legendary', 36],
];

// prettier-ignore
export const BATAK_BADGE: BadgeWithThreshold = ['site-batak', 'Баташкото клане', 'Посети Историческа църква „Св. Неделя" в Батак — паметник на жертвите от 1876 г.', 'legendary', 104];

export const SECRET_DESCRIPTION = 'Тайна значка';

export type SecretBadge = readonly [id: string, nameBg: string, rarity: Rarity, hintBg: string];

// prettier-ignore
export const SECRET_BADGES = [
  ['s-dawn', 'Пробуденият', 'rare', 'Ранобудните пътешественици виждат повече... Опитай между 8 и 9 сутринта.'],
  ['s-rain', 'Първата искра', 'epic', 'Всяко пътешествие започва с една малка стъпка. Изпълни първата си мисия.'],
  ['s-photo', 'Ловец на спомени', 'rare', 'Обективът е твоят най-добър спътник. Направи 5 фото задачи.'],
  ['s-quiz', 'Пазител на знанието', 'epic', 'Знанието е сила! Отговори правилно на 5 въпроса от мисиите на обектите.'],
  ['s-speed', 'Покорител на пътищата', 'epic', 'Един ден, много места... Посети 5 обекта за един ден.'],
  ['s-week', 'Седмичен странник', 'epic', 'Постоянството се отплаща. Изследвай в 7 различни дни.'],
  ['s-all-heroes', 'Ключът на България', 'legendary', 'Само истински познавач на историята може да открие всички герои...'],
  ['s-easter', 'Скритото съкровище', 'legendary', 'Някои тайни чакат търпеливо да бъдат открити...'],
] as const satisfies readonly SecretBadge[];

/** Monasteries and churches. */
// prettier-ignore
export const MONASTERY_SITE_IDS: readonly number[] = [5, 7, 10, 17, 45, 54, 60, 64, 71, 79, 96, 99, 104, 124, 126, 127, 129, 135, 136, 148, 149, 162, 167, 172, 173, 174, 180, 181, 191, 192, 193, 198, 212, 213, 214, 215];
