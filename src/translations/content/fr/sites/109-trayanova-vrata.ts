import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'L’empereur byzantin Basile II s’échappe de justesse de ce défilé le 17 août 986, battu par l’armée de Samuel. La forteresse qui le domine, appelée Sténos, gardait la frontière entre la Thrace et l’Illyrie dès l’époque romaine. Il reste de gros murs de brique et de pierre, une entrée et des tours envahies par la végétation. L’autoroute passe tout près, mais là-haut on n’entend que la forêt.',
    workingHours: 'Toute l’année',
    admission: 'Gratuit',
  },
  content: {
    heroSubtitle: 'Le défilé qui fit peur à un empereur',
    fullDescription:
      'L’autoroute passe la Porte de Trajan en une minute, alors que des armées y perdaient des jours, des chevaux et leur assurance. La forteresse se cache dans la forêt, un peu au-dessus de la route : gros murs de brique et de pierre, une porte envahie par les herbes, quelques marches. Il y règne un tel silence qu’on a du mal à imaginer toute une armée impériale en panique. Puis le vent souffle, et cela devient plus facile.',
  },
};
