import type { CardRarity } from '../cards/cardAttributes';

export type CreatureType =
  'zmey' | 'lamya' | 'samodiva' | 'karakondjul' | 'talasam' | 'vampir' | 'yuda' | 'other';

export interface Creature {
  readonly slug: string;
  readonly nameBg: string;
  readonly nameEn: string;
  readonly creatureType: CreatureType;
  readonly rarity: CardRarity;
  /** A visit to one of these sites reveals the creature. */
  readonly siteIds: readonly number[];
  readonly relatedPlaceSlugs: readonly string[];
}

export const CREATURES: readonly Creature[] = [
  {
    slug: 'zmey',
    nameBg: 'Змей',
    nameEn: 'Zmey (Dragon)',
    creatureType: 'zmey',
    rarity: 'legendary',
    siteIds: [123],
    relatedPlaceSlugs: ['perperikon', 'belinatash', 'begliktash', 'madara-portal'],
  },
  {
    slug: 'lamya',
    nameBg: 'Ламя',
    nameEn: 'Lamya (Hydra)',
    creatureType: 'lamya',
    rarity: 'epic',
    siteIds: [11],
    relatedPlaceSlugs: ['dyavolsko-garlo', 'rupite-vanga'],
  },
  {
    slug: 'samodiva',
    nameBg: 'Самодива',
    nameEn: 'Samodiva (Wood Nymph)',
    creatureType: 'samodiva',
    rarity: 'epic',
    siteIds: [197],
    relatedPlaceSlugs: [
      'vihren-duh',
      'rayskoto-praskalo',
      'krushunski-vodopadi',
      'etara-legendi',
      'shiroka-laka',
      'karadzhov-kamak',
      'chudnite-mostove',
    ],
  },
  {
    slug: 'karakondjul',
    nameBg: 'Караконджул',
    nameEn: 'Karakondjul (Night Demon)',
    creatureType: 'karakondjul',
    rarity: 'rare',
    siteIds: [32],
    relatedPlaceSlugs: ['belogradchik-skali', 'magura-peshtera'],
  },
  {
    slug: 'talasam',
    nameBg: 'Таласъм',
    nameEn: 'Talasam (Phantom)',
    creatureType: 'talasam',
    rarity: 'rare',
    siteIds: [120],
    relatedPlaceSlugs: [
      'tsarevets-taen',
      'trapezitsa',
      'baba-vida-legenda',
      'asenova-krepost',
      'krepost-cherven',
    ],
  },
  {
    slug: 'vampir',
    nameBg: 'Вампир (Обур)',
    nameEn: 'Vampire (Obur)',
    creatureType: 'vampir',
    rarity: 'epic',
    siteIds: [20],
    relatedPlaceSlugs: ['sozopol-apolionia', 'nesebar-potanali'],
  },
  {
    slug: 'yuda',
    nameBg: 'Юда',
    nameEn: 'Yuda (Dark Fairy)',
    creatureType: 'yuda',
    rarity: 'rare',
    siteIds: [52, 201],
    relatedPlaceSlugs: ['nos-kaliakra', 'pobiti-kamani', 'tyulenovo'],
  },
  {
    slug: 'sura-lamia',
    nameBg: 'Сура ламия',
    nameEn: 'Sura Lamia (Sea Serpent)',
    creatureType: 'lamya',
    rarity: 'epic',
    siteIds: [189],
    relatedPlaceSlugs: ['bolata', 'ropotamo', 'maslen-nos'],
  },
  {
    slug: 'zmeyitsa',
    nameBg: 'Змейица',
    nameEn: 'Zmeyitsa (She-Dragon)',
    creatureType: 'zmey',
    rarity: 'epic',
    siteIds: [66],
    relatedPlaceSlugs: [
      'sedemte-rilski-ezera',
      'stobski-piramidi',
      'melnishki-piramidi',
      'pliska-proklyatie',
    ],
  },
  {
    slug: 'hala',
    nameBg: 'Хала',
    nameEn: 'Hala (Storm Beast)',
    creatureType: 'lamya',
    rarity: 'legendary',
    siteIds: [128, 200],
    relatedPlaceSlugs: ['shipka-duhove', 'buzludzha'],
  },
  {
    slug: 'bolyarin',
    nameBg: 'Болярски дух',
    nameEn: 'Boyar Spirit',
    creatureType: 'other',
    rarity: 'mythic',
    siteIds: [25],
    relatedPlaceSlugs: ['tsarevets-taen', 'trapezitsa', 'asenova-krepost'],
  },
  {
    slug: 'hades',
    nameBg: 'Хадес',
    nameEn: 'Hades',
    creatureType: 'other',
    rarity: 'mythic',
    siteIds: [184],
    relatedPlaceSlugs: ['dyavolsko-garlo', 'tatul', 'perperikon'],
  },
  {
    slug: 'cherniq-starec',
    nameBg: 'Черният старец',
    nameEn: 'The Black Elder',
    creatureType: 'other',
    rarity: 'mythic',
    siteIds: [64],
    relatedPlaceSlugs: ['tsarevets-taen', 'trapezitsa', 'asenova-krepost', 'krepost-cherven'],
  },
  {
    slug: 'nav',
    nameBg: 'Нав',
    nameEn: 'Nav (Restless Spirit)',
    creatureType: 'vampir',
    rarity: 'rare',
    siteIds: [39],
    relatedPlaceSlugs: ['shipka-duhove', 'buzludzha', 'gluhite-kamani'],
  },
];

const bySlug = new Map(CREATURES.map((creature) => [creature.slug, creature]));

export const getCreatureBySlug = (slug: string): Creature | undefined => bySlug.get(slug);
