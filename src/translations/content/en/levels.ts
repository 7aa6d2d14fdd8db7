import type { NamesOf } from '../names';

export const levels: NamesOf<'levels'> = {
  levels: {
    1: { titleBg: 'Tourist' },
    2: { titleBg: 'Traveler' },
    3: { titleBg: 'Explorer' },
    4: { titleBg: 'Historian' },
    5: { titleBg: 'Hero' },
    6: { titleBg: 'Guardian of History' },
    7: { titleBg: 'Khan' },
    8: { titleBg: 'Tsar' },
    9: { titleBg: 'Legend' },
  },
  skins: {
    warrior: {
      nameBg: 'Crusader',
      descriptionBg: 'Follow the road of a medieval knight, from raw recruit to legendary crusader.',
      levelNamesBg: {
        1: 'Raw Recruit',
        2: 'Trained Soldier',
        3: 'Light Knight',
        4: 'Knight',
        5: 'Elite Knight',
        6: 'Commander',
        7: 'Warlord',
        8: 'Legendary Knight',
      },
    },
  },
  time: {
    minutes: 'min',
    hours: 'hours',
    hour: 'hour',
  },
};
