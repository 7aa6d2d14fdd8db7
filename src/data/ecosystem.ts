import { XP_REWARDS } from './levels';

/** A mission to visit a few sites that belong together. Historical routes and site missions are separate tables. */
export interface EcosystemMission {
  readonly id: string;
  readonly nameBg: string;
  readonly heroSlug: string | null;
  readonly placeIds: readonly number[];
  readonly xpReward: number;
}

export const ECOSYSTEM_MISSIONS: readonly EcosystemMission[] = [
  {
    id: 'patyat-na-levski',
    nameBg: 'Пътят на Левски',
    heroSlug: 'levski',
    placeIds: [97, 67],
    xpReward: 300,
  },
  {
    id: 'po-stapkite-na-botev',
    nameBg: 'По стъпките на Ботев',
    heroSlug: 'botev',
    placeIds: [98, 36, 37, 156],
    xpReward: 400,
  },
  {
    id: 'vazrazhdenska-razhodka',
    nameBg: 'Възрожденска разходка',
    heroSlug: null,
    placeIds: [97, 98, 95],
    xpReward: 200,
  },
  {
    id: 'dolinata-na-rozite',
    nameBg: 'Долината на розите',
    heroSlug: null,
    placeIds: [97, 98, 95, 103],
    xpReward: 300,
  },
  {
    id: 'tarnovska-slava',
    nameBg: 'Търновска слава',
    heroSlug: null,
    placeIds: [25, 26, 27, 133],
    xpReward: 350,
  },
  {
    id: 'purvo-tsarstvo',
    nameBg: 'Първото царство',
    heroSlug: null,
    placeIds: [123, 124, 121, 122, 125, 126],
    xpReward: 500,
  },
  {
    id: 'aprilsko-vastanie',
    nameBg: 'Априлското въстание',
    heroSlug: null,
    placeIds: [103, 81, 82],
    xpReward: 350,
  },
  {
    id: 'po-stapkite-na-paisiy',
    nameBg: 'По стъпките на Паисий',
    heroSlug: 'paisiy',
    placeIds: [1, 2, 3],
    xpReward: 250,
  },
];

export interface EcosystemSeries {
  readonly cardIds: readonly string[];
  readonly bonusCardId: string;
  /** By card id, the site group with the place of the card. The place is the main site of the group. */
  readonly unlockPlaces: Readonly<Record<string, string>>;
}

/** The cards related to a hero. Some of them do not exist in `HERO_CARDS` yet, and some have no place. */
export const ECOSYSTEM_SERIES: Readonly<Record<string, EcosystemSeries>> = {
  asparuh: {
    cardIds: ['asparuh', 'kubrat', 'tervel', 'pliska-founding'],
    bonusCardId: 'bonus-asparuh',
    unlockPlaces: { asparuh: 'pliska', tervel: 'madara', 'pliska-founding': 'pliska' },
  },
  krum: {
    cardIds: ['krum', 'omurtag', 'krum-zakoni'],
    bonusCardId: 'bonus-krum',
    unlockPlaces: { krum: 'madara' },
  },
  simeon: {
    cardIds: ['simeon', 'kiril-metodiy', 'joan-ekzarh', 'chernorizets-hrabar'],
    bonusCardId: 'bonus-simeon',
    unlockPlaces: { simeon: 'preslav' },
  },
  samuil: {
    cardIds: ['samuil', 'gavril-radomir', 'ivan-vladislav', 'bitkata-pri-belasitsa'],
    bonusCardId: 'bonus-samuil',
    unlockPlaces: { samuil: 'petrich' },
  },
  kliment: {
    cardIds: ['kliment-ohridski', 'naum-ohridski', 'boris-pokrastitel', 'glagolitsata', 'ohridska-shkola'],
    bonusCardId: 'bonus-kliment',
    unlockPlaces: { 'kliment-ohridski': 'pliska' },
  },
  'asen-petar': {
    cardIds: ['asen-petar', 'teodor-petar', 'vastanichesko-zname'],
    bonusCardId: 'bonus-asen-petar',
    unlockPlaces: { 'asen-petar': 'tsarevets' },
  },
  kaloyan: {
    cardIds: ['kaloyan', 'despot-slav', 'odrinsko-srazhenie'],
    bonusCardId: 'bonus-kaloyan',
    unlockPlaces: { kaloyan: 'tsarevets' },
  },
  'ivan-asen': {
    cardIds: ['ivan-asen', 'sev-ivan-rilski', 'klokotnitsa'],
    bonusCardId: 'bonus-ivan-asen',
    unlockPlaces: { 'ivan-asen': 'tsarevets' },
  },
  'ivan-shishman': {
    cardIds: ['ivan-shishman', 'patriarch-evtimiy', 'bayezid-i', 'padaneto-na-tarnovo'],
    bonusCardId: 'bonus-ivan-shishman',
    unlockPlaces: { 'ivan-shishman': 'tsarevets', 'padaneto-na-tarnovo': 'tsarevets' },
  },
  paisiy: {
    cardIds: ['paisiy', 'neofit-rilski', 'istoriya-slavyanob'],
    bonusCardId: 'bonus-paisiy',
    unlockPlaces: { paisiy: 'bansko' },
  },
  rakovski: {
    cardIds: ['rakovski', 'hadji-dimitar', 'stefan-karadja', 'legiya-rakovksi'],
    bonusCardId: 'bonus-rakovski',
    unlockPlaces: { rakovski: 'kotel' },
  },
  levski: {
    cardIds: ['levski', 'karavelov', 'pop-krastyu', 'hristo-ivanov-golemiya', 'dimitar-obshti'],
    bonusCardId: 'bonus-levski',
    unlockPlaces: { levski: 'karlovo-levski' },
  },
  botev: {
    cardIds: ['botev', 'nikola-voynovksi', 'georgi-apostolov', 'radetski'],
    bonusCardId: 'bonus-botev',
    unlockPlaces: { botev: 'kalofer', radetski: 'kozloduy' },
  },
  kableshkov: {
    cardIds: ['kableshkov', 'benkovski', 'volov', 'karvavoto-pismo'],
    bonusCardId: 'bonus-kableshkov',
    unlockPlaces: { kableshkov: 'koprivshtitsa', benkovski: 'koprivshtitsa' },
  },
  rayna: {
    cardIds: ['rayna', 'petar-gorbankov', 'zname-na-vastanieto'],
    bonusCardId: 'bonus-rayna',
    unlockPlaces: { rayna: 'panagyurishte' },
  },
  vazov: {
    cardIds: ['vazov', 'petko-slaveykov', 'pencho-slaveykov', 'pod-igoto'],
    bonusCardId: 'bonus-vazov',
    unlockPlaces: { vazov: 'sopot' },
  },
  konstantinov: {
    cardIds: ['aleko-konstantinov', 'bai-ganyo-konstantinov', 'cherni-vrah-izkachwane', 'do-chicago-i-nazad'],
    bonusCardId: 'bonus-konstantinov',
    unlockPlaces: { 'aleko-konstantinov': 'svishtov', 'cherni-vrah-izkachwane': 'cherni-vrah' },
  },
  stambolov: {
    cardIds: ['stambolov', 'aleko-konstantinov', 'saedienieto'],
    bonusCardId: 'bonus-stambolov',
    unlockPlaces: { stambolov: 'veliko-tarnovo' },
  },
};

export const ECOSYSTEM_XP = {
  CHECKIN: XP_REWARDS.VISIT,
  FIRST_VISIT_BONUS: XP_REWARDS.FIRST_VISIT_BONUS,
  REVIEW: XP_REWARDS.REVIEW,
  PHOTO: XP_REWARDS.PHOTO,
  QUIZ: XP_REWARDS.QUIZ_CORRECT,
  PLACE_TIER: [25, 40, 60, 80, 120],
  HERO_BADGE: [25, 40, 60, 80, 120],
} as const;

/** Whether the stamp of a site is part of the ecosystem graph. */
export const isStampInEcosystem = (siteId: number): boolean => siteId >= 1 && siteId <= 100 && siteId !== 6;
