import type { Rarity } from '../rarity';

// The texts and pictures of the AR gallery. The models are in `models.ts`. Pictures are paths in the media set.

export interface GalleryArtifact {
  /** Without a name the gallery shows the artifact only after the player has found it. */
  nameBg?: string;
  rarity?: Rarity;
  /** A visit to this site also unlocks it, in addition to the places of its `ArtifactDef`. */
  siteId?: number;
  picture: string;
}

export interface GalleryScene {
  slug: string;
  nameBg: string;
  siteId: number;
  picture: string;
  hintBg: string;
}

export interface GalleryCreature {
  slug: string;
  nameBg: string;
  model: string;
  picture: string;
}

export interface GalleryReward {
  nameBg: string;
  picture: string;
}

/** The sites to visit for a reward: all of `siteIds`, and all sites of the route. */
export interface RewardSites {
  siteIds: readonly number[];
  routeId: string;
}

export interface UniqueReward extends GalleryReward {
  /** The last reward has none. It needs all other rewards and visits to `LAST_REWARD_VISITS` sites. */
  sites?: RewardSites;
  hintBg: string;
}

/** Artifacts that the gallery shows only after a check-in has unlocked them. */
export const HIDDEN_ARTIFACTS: Readonly<Record<string, { picture: string; model: string }>> = {
  'trakiyski-riton': {
    picture: 'assets/images/artifacts/trakiyski-riton.webp',
    model: 'assets/images/artifacts/trakiyski-riton.glb',
  },
  'narodna-nosiya-etara': {
    picture: 'assets/images/artifacts/narodna-nosiya-etara.webp',
    model: 'assets/images/artifacts/narodna-nosiya-etara.glb',
  },
  'shipka-zname': {
    picture: 'assets/images/artifacts/shipka-zname.webp',
    model: 'assets/images/artifacts/shipka-zname.glb',
  },
};

/** Artifacts that every player has from the start. */
export const STARTER_ARTIFACTS: readonly string[] = ['uniforma-opalchenec', 'chereshova-topka'];

export const LAST_REWARD_VISITS = 200;

export const GALLERY_ARTIFACTS: Readonly<Record<string, GalleryArtifact>> = {
  'bust-sevt-iii': {
    nameBg: 'Бюстът на Севт III',
    rarity: 'legendary',
    picture: 'assets/images/artifacts/maskata na sewt III.webp',
  },
  'zlaten-riton': {
    nameBg: 'Златен ритон',
    rarity: 'legendary',
    picture: 'assets/images/artifacts/zlaten-riton.webp',
  },
  'dionisii-fire': {
    nameBg: 'Огънят на Дионис',
    rarity: 'epic',
    picture: 'assets/images/artifacts/dionisii-fire.webp',
  },
  'orfej-lira': {
    nameBg: 'Лирата на Орфей',
    rarity: 'legendary',
    siteId: 55,
    picture: 'assets/images/artifacts/myths/orfej-lira.webp',
  },
  'rodopski-kristal': {
    nameBg: 'Родопски кристал',
    rarity: 'epic',
    picture: 'assets/images/artifacts/kristal-rodopski.webp',
  },
  'trakijski-jrec': {
    nameBg: 'Тракийски воин',
    rarity: 'rare',
    picture: 'assets/images/artifacts/trakijski-voyn.webp',
  },
  'mech-kubrat': {
    nameBg: 'Мечът на Кубрат',
    rarity: 'epic',
    siteId: 123,
    picture: 'assets/images/artifacts/mech-kubrat.webp',
  },
  'krumova-chasha': {
    nameBg: 'Чашата на Крум',
    rarity: 'epic',
    siteId: 121,
    picture: 'assets/images/artifacts/krum-chasa.webp',
  },
  'tsar-samuil-korona': {
    nameBg: 'Короната на Самуил',
    rarity: 'legendary',
    siteId: 12,
    picture: 'assets/images/artifacts/corona-samoil.webp',
  },
  'prasten-kaloyan': {
    nameBg: 'Пръстенът на Калоян',
    rarity: 'epic',
    siteId: 25,
    picture: 'assets/images/artifacts/kaloqn-ring.webp',
  },
  'skiptar-simeon': {
    nameBg: 'Скиптърът на Симеон',
    rarity: 'legendary',
    siteId: 125,
    picture: 'assets/images/artifacts/skiptar-simeon-veliki.webp',
  },
  'preslav-zlatna-tsarkva': {
    nameBg: 'Златна църква Преслав',
    rarity: 'epic',
    siteId: 125,
    picture: 'assets/images/artifacts/zlaten-medalion-preslav.webp',
  },
  glagolitsa: { nameBg: 'Глаголицата', rarity: 'rare', picture: 'assets/images/artifacts/glagolitsa.webp' },
  'krast-boris-i': {
    nameBg: 'Кръстът на Борис I',
    rarity: 'epic',
    siteId: 123,
    picture: 'assets/images/artifacts/krast boris-i.webp',
  },
  'baba-vida-kluch': {
    nameBg: 'Ключът на Баба Вида',
    rarity: 'rare',
    picture: 'assets/images/artifacts/baba-vid-key.webp',
  },
  'coin-tsar-ivan-asen': { rarity: 'rare', picture: 'assets/images/artifacts/coin-tsarevets.webp' },
  'istoriq-slawqnobylgarska': {
    nameBg: 'Историята на Паисий',
    rarity: 'legendary',
    picture: 'assets/images/artifacts/istoriq-slavianobalgarska.webp',
  },
  'rafailov-krast': {
    nameBg: 'Рафаиловият кръст',
    rarity: 'legendary',
    siteId: 64,
    picture: 'assets/images/artifacts/rafailoviq-krast.webp',
  },
  'narodna-nosiya': {
    nameBg: 'Народна носия',
    rarity: 'rare',
    picture: 'assets/images/artifacts/nosia-etara.webp',
  },
  'ivan-rilski-ikona': { picture: 'assets/images/artifacts/ivan-rilski-ikona.webp' },
  'levski-pistolet': {
    nameBg: 'Пистолетът на Левски',
    rarity: 'epic',
    picture: 'assets/images/artifacts/levski-gun.webp',
  },
  'levski-apostol': {
    nameBg: 'Апостолът на свободата',
    rarity: 'legendary',
    picture: 'assets/images/artifacts/levski-apostol.webp',
  },
  'pechat-BRCK': {
    nameBg: 'Печатът на БРЦК',
    rarity: 'epic',
    picture: 'assets/images/artifacts/pechat-brck.webp',
  },
  shtit: { picture: 'assets/images/artifacts/shtit.webp' },
  'chereshova-topka': {
    nameBg: 'Черешовото топче',
    rarity: 'rare',
    picture: 'assets/images/artifacts/chereshovo-topce.webp',
  },
  'samarsko-zname': {
    nameBg: 'Самарското знаме',
    rarity: 'epic',
    siteId: 128,
    picture: 'assets/images/artifacts/samarsko-zname.webp',
  },
  'rev-orajia': {
    nameBg: 'Революционно оръжие',
    rarity: 'rare',
    picture: 'assets/images/artifacts/orajia.webp',
  },
  'radetzky-korab': {
    nameBg: 'Корабът Радецки',
    rarity: 'epic',
    siteId: 37,
    picture: 'assets/images/artifacts/parahod-radetski.webp',
  },
  'uniforma-opalchenec': {
    nameBg: 'Униформа на опълченец',
    rarity: 'rare',
    picture: 'assets/images/artifacts/uniforma-upalchenec.webp',
  },
  botev: { picture: 'assets/images/artifacts/botev.webp' },
  'botev-sabya': {
    nameBg: 'Сабята на Ботев',
    rarity: 'rare',
    picture: 'assets/images/artifacts/botev-sabya.webp',
  },
  'vazov-pero': {
    nameBg: 'Перото на Вазов',
    rarity: 'epic',
    picture: 'assets/images/artifacts/vazov-pero.webp',
  },
};

export const GALLERY_SCENES: readonly GalleryScene[] = [
  {
    slug: 'oborishte-scene',
    nameBg: 'Събранието на Оборище',
    siteId: 81,
    picture: 'assets/images/artifacts/oborishte-scene.webp',
    hintBg: '📍 Посети Историческа местност „Оборище" – Панагюрище',
  },
  {
    slug: 'botev-kozloduy',
    nameBg: 'Слизането в Козлодуй',
    siteId: 37,
    picture: 'assets/images/artifacts/botev-kozloduy.webp',
    hintBg: '📍 Посети Музей „Параход Радецки" – Козлодуй',
  },
  {
    slug: 'zalavyaneto-levski',
    nameBg: 'Залавянето на Левски',
    siteId: 68,
    picture: 'assets/images/artifacts/zalavyaneto-levski.webp',
    hintBg: '📍 Посети Къкринското ханче – Ловеч',
  },
  {
    slug: 'batak-scene',
    nameBg: 'Баташкото клане',
    siteId: 104,
    picture: 'assets/images/scenes/batak-scene.webp',
    hintBg: '📍 Посети Историческа църква „Св. Неделя" – Батак',
  },
];

export const GALLERY_CREATURES: readonly GalleryCreature[] = [
  {
    slug: 'zmeyitsa',
    nameBg: 'Змейица',
    model: 'assets/images/artifacts/zmejca.glb',
    picture: 'assets/images/myths/monster/Zmeica/zmeyitsa-banner.webp',
  },
  {
    slug: 'sura-lamia',
    nameBg: 'Сура ламия',
    model: 'assets/images/artifacts/sura-lamia.glb',
    picture: 'assets/images/myths/monster/sura-lamia/sura-lamia.webp',
  },
  {
    slug: 'samodiva',
    nameBg: 'Самодива',
    model: 'assets/images/artifacts/samodiva.glb',
    picture: 'assets/images/myths/monster/Samodiva/samodiva.webp',
  },
  {
    slug: 'karakondjul',
    nameBg: 'Караконджул',
    model: 'assets/images/artifacts/karakondjul.glb',
    picture: 'assets/images/myths/monster/karakondjul/karakondjul.webp',
  },
  {
    slug: 'lamya',
    nameBg: 'Ламя',
    model: 'assets/images/artifacts/lamia.glb',
    picture: 'assets/images/myths/monster/lamia/lamia-portrait.webp',
  },
  {
    slug: 'talasam',
    nameBg: 'Таласъм',
    model: 'assets/images/artifacts/talasam.glb',
    picture: 'assets/images/myths/monster/talasam/talasam.webp',
  },
  {
    slug: 'hala',
    nameBg: 'Хала',
    model: 'assets/images/artifacts/hala.glb',
    picture: 'assets/images/myths/monster/hala/hala-portrait.webp',
  },
  {
    slug: 'hades',
    nameBg: 'Хадес',
    model: 'assets/3d/myths/hades.glb',
    picture: 'assets/images/myths/monster/hades/hades.webp',
  },
  {
    slug: 'zmey',
    nameBg: 'Змей',
    model: 'assets/images/artifacts/zmej.glb',
    picture: 'assets/images/myths/monster/zmey/zmey-banner.webp',
  },
  {
    slug: 'bolyarin',
    nameBg: 'Болярски дух',
    model: 'assets/images/artifacts/bolyarin-carevets.glb',
    picture: 'assets/images/myths/monster/bolyarin/bolyarin-portrait.webp',
  },
  {
    slug: 'vampir',
    nameBg: 'Вампир',
    model: 'assets/3d/myths/vampir.glb',
    picture: 'assets/images/myths/monster/vampir/vampir-portrait.webp',
  },
  {
    slug: 'yuda',
    nameBg: 'Юда',
    model: 'assets/3d/myths/yuda.glb',
    picture: 'assets/images/myths/monster/yuda/yuda-portrait.webp',
  },
  {
    slug: 'cherniq-starec',
    nameBg: 'Черният старец',
    model: 'assets/3d/myths/cherniq-starec.glb',
    picture: 'assets/images/myths/monster/cherniq-starec/cherniq-starec.webp',
  },
  {
    slug: 'nav',
    nameBg: 'Нав',
    model: 'assets/3d/myths/nav.glb',
    picture: 'assets/images/myths/monster/nav/nav-banner.webp',
  },
];

export const GALLERY_UNIQUE_REWARDS: Readonly<Record<string, UniqueReward>> = {
  'oganqt-na-shipka': {
    nameBg: 'Огънят на Шипка',
    picture: 'assets/images/Nagradi/UNIQUE-AR/oganqt-na-shipka.webp',
    sites: { siteIds: [88, 89, 90, 127, 128], routeId: 'april-uprising' },
    hintBg: '🏆 Посети обектите от Руско-турската война (Плевен + Шипка) и завърши мисия Априлско въстание',
  },
  'tarnovska-korona': {
    nameBg: 'Търновска корона',
    picture: 'assets/images/Nagradi/UNIQUE-AR/tarnowska-korona.webp',
    sites: { siteIds: [25, 26, 27, 123, 124, 125, 126], routeId: 'bulgarian-tsars' },
    hintBg: '🏆 Посети Царевец, Плиска, Преслав и завърши мисия „Българските царе"',
  },
  'salzata-na-rila': {
    nameBg: 'Сълзата на Рила',
    picture: 'assets/images/Nagradi/UNIQUE-AR/tears-of-rila.webp',
    sites: { siteIds: [64, 65, 66], routeId: 'monasteries' },
    hintBg: '🏆 Посети Рилски манастир, Стобски пирамиди, Рилски езера и завърши мисия „Светите места"',
  },
  'zlatoto-na-trakite': {
    nameBg: 'Златото на траките',
    picture: 'assets/images/Nagradi/UNIQUE-AR/zlatoto-na-trakite.webp',
    sites: { siteIds: [55, 56, 121, 122, 177, 206, 211], routeId: 'thracian-heritage' },
    hintBg: '🏆 Посети двата обекта в Мадара и музея в Кърджали и завърши мисия „Мистичният свят на траките"',
  },
  'pazitel-na-balgariq': {
    nameBg: 'Пазител на България',
    picture: 'assets/images/Nagradi/UNIQUE-AR/pazitel-na-balgariq.webp',
    hintBg: '🏆 Посети 200 обекта и отключи всички 4 уникални награди',
  },
};

/** By route id. */
export const GALLERY_ROUTE_REWARDS: Readonly<Record<string, GalleryReward>> = {
  'bulgarian-tsars': { nameBg: 'Българските царе', picture: 'assets/images/artifacts/bulgarski-tsare.webp' },
  'medieval-bulgaria': {
    nameBg: 'Крепостите на България',
    picture: 'assets/images/artifacts/medieval-bulgaria.webp',
  },
  monasteries: { nameBg: 'Светите места', picture: 'assets/images/artifacts/svetite-mesta.webp' },
  'ilinden-preobrazhenie': {
    nameBg: 'Илинденско въстание',
    picture: 'assets/images/artifacts/ilinden-preobrazhenie.webp',
  },
  'liberation-war': { nameBg: 'Паметник Шипка', picture: 'assets/images/artifacts/pametnik-shipka.webp' },
  'levski-path': { nameBg: 'Пътят на Левски', picture: 'assets/images/artifacts/levski-path.webp' },
  'nature-wonders': {
    nameBg: 'Чудесата на България',
    picture: 'assets/images/artifacts/nature-wonders.webp',
  },
  revival: { nameBg: 'Българско Възраждане', picture: 'assets/images/artifacts/paisiy-hilendarski.webp' },
  'thracian-heritage': {
    nameBg: 'Мистичният свят на траките',
    picture: 'assets/images/artifacts/thracian-heritage.webp',
  },
  'black-sea-odyssey': {
    nameBg: 'Черноморска одисея',
    picture: 'assets/images/artifacts/black-sea-odyssey.webp',
  },
  'heroes-revolution': {
    nameBg: 'Хайдути и революционери',
    picture: 'assets/images/artifacts/heroes-revolution.webp',
  },
  'april-uprising': { nameBg: 'Априлското въстание', picture: 'assets/images/artifacts/april-uprising.webp' },
};
