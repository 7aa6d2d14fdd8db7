import type { RouteSummary } from './types';

/**
 * The twelve routes without their long texts, in the order of all screens. The app loads this file at every start, so
 * it must stay small.
 */
export const ROUTE_SUMMARIES: readonly RouteSummary[] = [
  {
    id: 'april-uprising',
    name: 'Априлското въстание',
    icon: 'local-fire-department',
    color: '#C62828',
    period: '1876',
    siteIds: [81, 103, 144, 82, 105, 106, 107, 94, 85, 104, 83, 108, 109, 73, 67],
    badge: {
      name: 'Априлско въстание',
      icon: 'local-fire-department',
    },
  },
  {
    id: 'levski-path',
    name: 'Пътят на Левски',
    icon: 'flag',
    color: '#1565C0',
    period: '1868–1873',
    siteIds: [97, 95, 67, 71, 73, 90, 35, 27, 91, 103, 68],
    badge: {
      name: 'Апостол на свободата',
      icon: 'flag',
    },
  },
  {
    id: 'heroes-revolution',
    name: 'Хайдути и революционери',
    icon: 'whatshot',
    color: '#C62828',
    period: '1762–1876',
    siteIds: [98, 81, 82, 103, 95, 97, 36, 37],
    badge: {
      name: 'Бунтовник',
      icon: 'whatshot',
    },
  },
  {
    id: 'medieval-bulgaria',
    name: 'Крепостите на България',
    icon: 'castle',
    color: '#78909C',
    siteIds: [25, 26, 27, 29, 32, 12, 55, 139, 208, 207, 84, 209, 150, 52],
    badge: {
      name: 'Щит на защитника',
      icon: 'shield',
    },
  },
  {
    id: 'monasteries',
    name: 'Светите места на България',
    icon: 'church',
    color: '#1565C0',
    siteIds: [64, 193, 71, 213, 212, 45, 10, 54, 5],
    badge: {
      name: 'Поклонник',
      icon: 'church',
    },
  },
  {
    id: 'revival',
    name: 'Българско Възраждане',
    icon: 'auto-stories',
    color: '#2E7D32',
    period: 'XVIII–XIX в.',
    siteIds: [1, 2, 3, 44, 39, 43, 95, 28, 9],
    badge: {
      name: 'Възрожденец',
      icon: 'auto-stories',
    },
  },
  {
    id: 'liberation-war',
    name: 'Руско-турска война 1877–78',
    icon: 'military-tech',
    color: '#D84315',
    period: '1877–1878',
    siteIds: [88, 89, 90, 127, 128],
    badge: {
      name: 'Освободител',
      icon: 'military-tech',
    },
  },
  {
    id: 'thracian-heritage',
    name: 'Мистичният свят на траките',
    icon: 'auto-awesome',
    color: '#7B1FA2',
    period: 'XV в. пр.н.е. – I в.',
    siteIds: [211, 55, 206, 177, 23, 93, 99, 100, 101],
    badge: {
      name: 'Тракийски жрец',
      icon: 'auto-awesome',
    },
  },
  {
    id: 'nature-wonders',
    name: 'Чудесата на България',
    icon: 'landscape',
    color: '#2E7D32',
    siteIds: [32, 66, 205, 202, 201, 6, 65, 31, 34, 46, 74, 52, 86, 76],
    badge: {
      name: 'Природен изследовател',
      icon: 'landscape',
    },
  },
  {
    id: 'ilinden-preobrazhenie',
    name: 'Илинденско-Преображенско въстание',
    icon: 'whatshot',
    color: '#6A1B9A',
    period: '1903',
    siteIds: [19, 18, 21, 113, 99, 100, 61, 62],
    badge: {
      name: 'Странджански борец',
      icon: 'whatshot',
    },
  },
  {
    id: 'bulgarian-tsars',
    name: 'Българските царе',
    icon: 'shield',
    color: '#8B6914',
    period: '681–1396',
    siteIds: [123, 124, 121, 122, 125, 126, 25, 26, 27, 52, 150, 29],
    badge: {
      name: 'Царска титла',
      icon: 'workspace-premium',
    },
  },
  {
    id: 'black-sea-odyssey',
    name: 'Черноморска одисея',
    icon: 'sailing',
    color: '#1E3A5F',
    siteIds: [185, 187, 20, 13, 14, 15, 16, 22, 130, 129, 131, 24, 50, 51],
    badge: {
      name: 'Морски вълк',
      icon: 'sailing',
    },
  },
];

/** The routes that include a site. */
export const getRouteSummariesForSite = (siteId: number): RouteSummary[] =>
  ROUTE_SUMMARIES.filter((route) => route.siteIds.includes(siteId));
