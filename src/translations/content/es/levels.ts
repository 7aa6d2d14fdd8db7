import type { NamesOf } from '../names';

export const levels: NamesOf<'levels'> = {
  levels: {
    1: { titleBg: 'Turista' },
    2: { titleBg: 'Viajero' },
    3: { titleBg: 'Explorador' },
    4: { titleBg: 'Historiador' },
    5: { titleBg: 'Héroe' },
    6: { titleBg: 'Guardián de la historia búlgara' },
    7: { titleBg: 'Kan' },
    8: { titleBg: 'Zar' },
    9: { titleBg: 'Leyenda' },
  },
  skins: {
    warrior: {
      nameBg: 'Cruzado',
      descriptionBg: 'Recorre el camino de un caballero medieval: de recluta novato a cruzado legendario.',
      levelNamesBg: {
        1: 'Recluta novato',
        2: 'Soldado entrenado',
        3: 'Caballero ligero',
        4: 'Caballero',
        5: 'Caballero de élite',
        6: 'Comandante',
        7: 'Caudillo',
        8: 'Caballero legendario',
      },
    },
  },
  time: {
    minutes: 'min',
    hours: 'horas',
    hour: 'hora',
  },
};
