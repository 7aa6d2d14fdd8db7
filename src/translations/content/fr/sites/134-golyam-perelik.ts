import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Le Goliam Pérélik, avec ses 2 191 mètres, est le toit des Rhodopes et l’un des rares sommets qui ne se livrent pas jusqu’au bout. Tout en haut se trouve une installation militaire, les promeneurs s’arrêtent donc un peu en dessous. La vue n’y perd rien : forêts douces, prairies et rangées de montagnes jusqu’à la mer Égée. Les pentes sont longues et arrondies, bonnes pour une marche tranquille et des myrtilles.',
    workingHours: 'Toute l’année (été pour la randonnée)',
    admission: 'Gratuit',
    tips: 'Pars du refuge Pérélik et suis le balisage sans franchir les clôtures. En hiver, le parcours convient aux raquettes.',
  },
  content: {
    heroSubtitle: 'Un toit qui garde sa calotte pour lui',
    fullDescription:
      'Le Goliam Pérélik est le plus haut sommet des Rhodopes et celui qui s’en vante le moins. Ni pointe aiguë, ni crêtes dentelées, seulement un long dos vert jusqu’à 2 191 mètres. Tout en haut, il y a une installation militaire, alors le promeneur s’arrête plus bas et regarde de là. Il ne perd rien. Les crêtes se succèdent jusqu’en Grèce, et des prés monte une odeur de thym et de sandwich oublié.',
  },
};
