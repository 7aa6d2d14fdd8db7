import type { NamesOf } from '../names';

export const levels: NamesOf<'levels'> = {
  levels: {
    1: { titleBg: 'Touriste' },
    2: { titleBg: 'Voyageur' },
    3: { titleBg: 'Explorateur' },
    4: { titleBg: 'Historien' },
    5: { titleBg: 'Héros' },
    6: { titleBg: 'Gardien de l’histoire bulgare' },
    7: { titleBg: 'Khan' },
    8: { titleBg: 'Tsar' },
    9: { titleBg: 'Légende' },
  },
  skins: {
    warrior: {
      nameBg: 'Croisé',
      descriptionBg: 'Suis la route d’un chevalier du Moyen Âge, de la jeune recrue au croisé légendaire.',
      levelNamesBg: {
        1: 'Jeune recrue',
        2: 'Soldat entraîné',
        3: 'Chevalier léger',
        4: 'Chevalier',
        5: 'Chevalier d’élite',
        6: 'Commandant',
        7: 'Chef de guerre',
        8: 'Chevalier légendaire',
      },
    },
  },
  time: {
    minutes: 'min',
    hours: 'heures',
    hour: 'heure',
  },
};
