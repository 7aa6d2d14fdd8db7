import type { NamesOf } from '../names';

export const routes: NamesOf<'routes'> = {
  routes: {
    'levski-path': { name: 'Путь Левского', badge: { name: 'Апостол свободы' } },
    'heroes-revolution': { name: 'Гайдуки и революционеры', badge: { name: 'Бунтарь' } },
    'medieval-bulgaria': { name: 'Крепости Болгарии', badge: { name: 'Щит защитника' } },
    monasteries: { name: 'Святые места Болгарии', badge: { name: 'Паломник' } },
    revival: { period: 'XVIII–XIX вв.', badge: { name: 'Деятель Возрождения' } },
    'liberation-war': { name: 'Русско-турецкая война 1877–78', badge: { name: 'Освободитель' } },
    'thracian-heritage': { name: 'Мистический мир фракийцев', period: 'XV в. до н.э. – I в.' },
    'nature-wonders': { name: 'Чудеса Болгарии', badge: { name: 'Исследователь природы' } },
    'ilinden-preobrazhenie': {
      name: 'Илинденско-Преображенское восстание',
      badge: { name: 'Странджанский боец' },
    },
    'bulgarian-tsars': { name: 'Болгарские цари', badge: { name: 'Царский титул' } },
    'black-sea-odyssey': { name: 'Черноморская одиссея', badge: { name: 'Морской волк' } },
  },
};
