import type { NamesOf } from '../names';

export const levels: NamesOf<'levels'> = {
  levels: {
    1: { titleBg: 'Turist' },
    2: { titleBg: 'Călător' },
    3: { titleBg: 'Explorator' },
    4: { titleBg: 'Istoric' },
    5: { titleBg: 'Erou' },
    6: { titleBg: 'Păstrător al istoriei bulgare' },
    7: { titleBg: 'Han' },
    8: { titleBg: 'Țar' },
    9: { titleBg: 'Legendă' },
  },
  skins: {
    warrior: {
      nameBg: 'Cruciat',
      descriptionBg: 'Pornește pe drumul unui cavaler medieval, de la recrut la cruciat legendar.',
      levelNamesBg: {
        1: 'Recrut',
        2: 'Soldat instruit',
        3: 'Cavaler ușor',
        4: 'Cavaler',
        5: 'Cavaler de elită',
        6: 'Comandant',
        7: 'Căpetenie de război',
        8: 'Cavaler legendar',
      },
    },
  },
  time: {
    minutes: 'min',
    hours: 'ore',
    hour: 'oră',
  },
};
