import type { CardRarity } from '../cards/cardAttributes';

export type ItemType = 'instrument' | 'weapon' | 'amulet' | 'relic' | 'garment' | 'potion';

export interface MagicItem {
  readonly slug: string;
  readonly nameBg: string;
  readonly nameEn: string;
  readonly itemType: ItemType;
  readonly rarity: CardRarity;
  readonly relatedHeroSlug?: string;
  readonly relatedCreatureSlug?: string;
}

export const MAGIC_ITEMS: readonly MagicItem[] = [
  {
    slug: 'lirata-na-orfey',
    nameBg: 'Лирата на Орфей',
    nameEn: 'Lyre of Orpheus',
    itemType: 'instrument',
    rarity: 'mythic',
    relatedHeroSlug: 'orpheus',
  },
  {
    slug: 'mechut-na-krali-marko',
    nameBg: 'Боздуганът на Крали Марко',
    nameEn: 'Mace of Krali Marko',
    itemType: 'weapon',
    rarity: 'legendary',
    relatedHeroSlug: 'krali-marko',
    relatedCreatureSlug: 'lamya',
  },
  {
    slug: 'amulet-madarski-konnik',
    nameBg: 'Амулетът на Мадарския конник',
    nameEn: 'Amulet of the Madara Horseman',
    itemType: 'amulet',
    rarity: 'rare',
    relatedHeroSlug: 'asparuh',
  },
  {
    slug: 'chesankov-nozhche',
    nameBg: 'Чесънково ножче',
    nameEn: 'Garlic Knife',
    itemType: 'amulet',
    rarity: 'common',
    relatedCreatureSlug: 'karakondjul',
  },
  {
    slug: 'oganyat-na-perperikon',
    nameBg: 'Огънят на Перперикон',
    nameEn: 'Fire of Perperikon',
    itemType: 'relic',
    rarity: 'mythic',
    relatedHeroSlug: 'orpheus',
  },
  {
    slug: 'samodivska-riza',
    nameBg: 'Самодивска риза',
    nameEn: "Samodiva's Garment",
    itemType: 'garment',
    rarity: 'epic',
    relatedCreatureSlug: 'samodiva',
  },
  {
    slug: 'zhiva-voda',
    nameBg: 'Жива вода',
    nameEn: 'Living Water',
    itemType: 'potion',
    rarity: 'mythic',
    relatedCreatureSlug: 'lamya',
  },
  {
    slug: 'martva-voda',
    nameBg: 'Мъртва вода',
    nameEn: 'Dead Water',
    itemType: 'potion',
    rarity: 'epic',
    relatedCreatureSlug: 'zmeyitsa',
  },
  {
    slug: 'vampirski-kol',
    nameBg: 'Вампирски кол',
    nameEn: 'Vampire Stake',
    itemType: 'weapon',
    rarity: 'rare',
    relatedCreatureSlug: 'vampir',
  },
  {
    slug: 'yudino-ogledalo',
    nameBg: 'Юдино огледало',
    nameEn: "Yuda's Mirror",
    itemType: 'relic',
    rarity: 'epic',
    relatedCreatureSlug: 'yuda',
  },
  {
    slug: 'zduhachov-poyas',
    nameBg: 'Здухачов пояс',
    nameEn: "Zduhach's Belt",
    itemType: 'garment',
    rarity: 'rare',
    relatedCreatureSlug: 'hala',
  },
  {
    slug: 'navyashka-lyulka',
    nameBg: 'Навяшка люлка',
    nameEn: "Navyak's Cradle",
    itemType: 'amulet',
    rarity: 'uncommon',
    relatedCreatureSlug: 'talasam',
  },
];

const bySlug = new Map(MAGIC_ITEMS.map((item) => [item.slug, item]));

export const getItemBySlug = (slug: string): MagicItem | undefined => bySlug.get(slug);
