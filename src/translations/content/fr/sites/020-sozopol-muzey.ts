import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Apollonia du Pont, la plus ancienne ville grecque de la côte bulgare, tient dans quelques salles près du port de Sozopol. Voici des amphores tirées de la mer, des vases peints de la nécropole et les petites choses qu’on emportait dans l’au-delà. Beaucoup de ces récipients ont coulé avec des cargaisons entières de vin et d’huile, c’est pourquoi certains portent encore des coquillages.',
    workingHours: '09:00–18:00 (été), 09:00–17:00 (hiver)',
    admission: '6 leva (3 €)',
    tips: 'Combine le musée avec une promenade le long du rempart et des vieilles maisons de bois. Entre avant la plage : c’est à midi que les salles sont les plus pleines.',
  },
  content: {
    heroSubtitle: 'La ville d’Apollon tient dans une amphore',
    fullDescription:
      'Que reste-t-il d’une ville quand la mer s’y est servie pendant des milliers d’années ? Des vases avec des danseuses, des ancres de pierre, de petits flacons de parfum et des amphores couvertes de moules. Le musée de Sozopol est petit, mais chaque objet a voyagé plus que la plupart des visiteurs. Entre avant de mettre ta crème solaire : les vitrines t’en sauront gré.',
  },
};
