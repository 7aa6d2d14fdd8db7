/** The picture of a completed route. Three folders have another name than their route. */
export const ROUTE_HERO_IMAGES: Readonly<Record<string, string>> = {
  'april-uprising': 'assets/images/Nagradi/april-uprising/mission-hero.webp',
  'levski-path': 'assets/images/Nagradi/levski-path/mission-hero.webp',
  'heroes-revolution': 'assets/images/Nagradi/heroes-revolution/mission-hero.webp',
  'medieval-bulgaria': 'assets/images/Nagradi/fortresses/mission-hero.webp',
  monasteries: 'assets/images/Nagradi/holy-places/mission-hero.webp',
  revival: 'assets/images/Nagradi/revival/mission-hero.webp',
  'liberation-war': 'assets/images/Nagradi/liberation-war/mission-hero.webp',
  'thracian-heritage': 'assets/images/Nagradi/thracian-heritage/mission-hero.webp',
  'nature-wonders': 'assets/images/Nagradi/nature-wonders/mission-hero.webp',
  'ilinden-preobrazhenie': 'assets/images/Nagradi/ilinden/mission-hero.webp',
  'bulgarian-tsars': 'assets/images/Nagradi/bulgarian-tsars/mission-hero.webp',
  'black-sea-odyssey': 'assets/images/Nagradi/black-sea-odyssey/mission-hero.webp',
};

/** The picture at the top of a route's page. */
export const ROUTE_HEADER_IMAGES: Readonly<Record<string, string>> = {
  'april-uprising': 'assets/images/Nagradi/april-uprising/april-uprising-hero.webp',
  'levski-path': 'assets/images/Nagradi/levski-path/patqt-levski.webp',
  'heroes-revolution': 'assets/images/Nagradi/heroes-revolution/banner.webp',
  'medieval-bulgaria': 'assets/images/Nagradi/fortresses/banner.webp',
  monasteries: 'assets/images/Nagradi/holy-places/banner.webp',
  revival: 'assets/images/Nagradi/revival/banner.webp',
  'liberation-war': 'assets/images/Nagradi/liberation-war/rusko-turska.webp',
  'thracian-heritage': 'assets/images/Nagradi/thracian-heritage/banner.webp',
  'nature-wonders': 'assets/images/Nagradi/nature-wonders/banner.webp',
  'ilinden-preobrazhenie': 'assets/images/Nagradi/ilinden/ilind-preobr-vazstanie.webp',
  'bulgarian-tsars': 'assets/images/Nagradi/bulgarian-tsars/banner.webp',
  'black-sea-odyssey': 'assets/images/Nagradi/black-sea-odyssey/black-sea-odyssey-hero.webp',
};
